#include "Utils/rpc_error.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

// clang-format off
// Ranges of consecutive error codes of devices: `first` is the first code of the range, `count` the number of codes,
// and `code` the library's code for `first`. The library's codes for the rest of the range are consecutive, too.
static constexpr struct {
  uint32_t first, count, code;
} RpcErrorCodeTable[] = {
    {0, 1, 0}, {0x01003007, 1, 0x80000096}, {0x0100300f, 1, 0x80000207}, {0x10030000, 4, 0x8000043e},
    {0x10030006, 1, 0x80000472}, {0x10030007, 1, 0x8000046e}, {0x1003000d, 2, 0x80000442},
    {0x10030010, 1, 0x8000004f}, {0x10030011, 1, 0x80000068}, {0x10030019, 1, 0x80000063},
    {0x10030020, 1, 0x80000489}, {0x10030101, 1, 0x80000444}, {0x10030102, 1, 0x80000007},
    {0x10030103, 1, 0x80000445}, {0x10030104, 1, 0x8000043d}, {0x10030105, 1, 0x80000446},
    {0x10030106, 1, 0x8000004f}, {0x10030107, 2, 0x80000447}, {0x10030109, 1, 0x800004b4},
    {0x10030110, 2, 0x800004b5}, {0x10030201, 1, 0x80000449}, {0x10030202, 2, 0x800004b7},
    {0x10070001, 1, 0x80000400}, {0x10070002, 1, 0x8000004f}, {0x100e0000, 1, 0x8000052f},
    {0x11010022, 1, 0x80000208}, {0x11010029, 1, 0x80000019}, {0x1101002c, 2, 0x800003f8},
    {0x11010033, 1, 0x80000209}, {0x11020402, 1, 0x80000186}, {0x11020700, 1, 0x8000004f},
    {0x11020701, 2, 0x8000044a}, {0x11020801, 4, 0x8000044c}, {0x11030001, 1, 0x80000007},
    {0x11030002, 2, 0x80000198}, {0x11030004, 1, 0x80000018}, {0x1103001f, 14, 0x8000020c},
    {0x110d0001, 1, 0x8000053c}, {0x110d0101, 9, 0x8000046d}, {0x110d0110, 10, 0x80000476},
    {0x110d011a, 1, 0x80000406}, {0x110d011b, 1, 0x80000404}, {0x110d011c, 1, 0x80000408},
    {0x110d011d, 1, 0x80000405}, {0x110d011e, 1, 0x80000407}, {0x110d011f, 1, 0x8000040c},
    {0x110d0120, 1, 0x80000480}, {0x110d0121, 1, 0x80000092}, {0x110d0122, 2, 0x8000048a},
    {0x110d0124, 1, 0x8000052b}, {0x110d0125, 1, 0x800004b9}, {0x110d0126, 1, 0x80000528},
    {0x110d0127, 7, 0x800004ba}, {0x110d012e, 14, 0x800004c4}, {0x110d013d, 3, 0x800004c1},
    {0x110d0140, 8, 0x800004d2}, {0x110d0148, 3, 0x800004db}, {0x110f0000, 4, 0x8000019a},
    {0x110f000c, 1, 0x80000019}, {0x110f000d, 1, 0x8000021a}, {0x11100000, 2, 0x800001a0},
    {0x11100002, 1, 0x80000093}, {0x11100003, 1, 0x80000096}, {0x11100004, 3, 0x800001a2},
    {0x11100007, 1, 0x80000154}, {0x11100008, 1, 0x800001a5}, {0x11160001, 1, 0x800001a8},
    {0x111a0002, 1, 0x8000021b}, {0x111d0000, 3, 0x800003f4}, {0x11230001, 1, 0x800003fa},
    {0x11230002, 3, 0x80000454}, {0x11230005, 1, 0x800003fe}, {0x11230006, 3, 0x80000457},
    {0x11230009, 2, 0x800003fb}, {0x1123000b, 1, 0x800003ff}, {0x1123000c, 1, 0x80000401},
    {0x1123000d, 3, 0x80000450}, {0x11230014, 1, 0x8000053e}, {0x1124000c, 1, 0x8000045a},
    {0x11280000, 3, 0x800005dd}, {0x11280003, 2, 0x80000529}, {0x11280005, 12, 0x800005e2},
    {0x11330021, 11, 0x8000040d}, {0x11340000, 26, 0x80000419}, {0x1134002a, 4, 0x80000433},
    {0x1134002e, 9, 0x80000384}, {0x11340037, 1, 0x8000038e}, {0x11340038, 1, 0x8000038d},
    {0x11340300, 2, 0x8000020a}, {0x11340400, 12, 0x80000530}, {0x11340500, 18, 0x8000038f},
    {0x11350000, 1, 0xffffffff}, {0x11350001, 5, 0x80000404}, {0x11350006, 1, 0x8000040c},
    {0x11350007, 6, 0x80000514}, {0x1135000d, 10, 0x8000051b}, {0x11350017, 3, 0x8000052c},
    {0x1135001a, 1, 0x800004da}, {0x13050001, 2, 0x8000045b}, {0x13060001, 8, 0x80000497},
    {0x13070000, 4, 0x80000484}, {0x13070004, 1, 0x8000047f}, {0x13070005, 1, 0x80000488},
    {0x13070006, 1, 0x8000047e}, {0x130b0001, 1, 0x80000018}, {0x29050001, 3, 0x80000525},
    {0x2b000001, 9, 0x80000259}, {0x2b000201, 12, 0x800002bd}, {0xf0070000, 2, 0x80000437},
    {0xf0070002, 1, 0x8000004f}, {0xf0070003, 1, 0x80000007}, {0xf0070004, 4, 0x80000439},
    {0xf007ffff, 1, 0x8000043d},
};
// clang-format on

bool MapDeviceErrorCode(int32_t deviceCode, uint32_t* out, bool keepZero) {
  for (const auto& range : RpcErrorCodeTable) {
    const uint32_t offset = uint32_t(deviceCode) - range.first;  // huge when deviceCode is below first
    if (offset >= range.count) continue;
    *out = range.code || keepZero ? range.code + offset : uint32_t(ERR_DATA_INVALID);
    return true;
  }
  return false;
}

bool IsReply(const Json::Value& text) { return !text["result"].isNull() || !text["error"].isNull(); }
int ParseRpcError(const Json::Value& reply) {
  uint32_t error = uint32_t(ERR_DATA_INVALID);
  const Json::Value& code = reply["error"]["code"];
  if (code.isNull()) return int(error);
  MapDeviceErrorCode(code.asInt(), &error, false);
  LOG(LogError, "result : false, error code : 0x%08x", unsigned(code.asInt()));
  return int(error);
}

}  // namespace Quorin
