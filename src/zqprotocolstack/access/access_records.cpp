#include "zqprotocolstack/access/access_records.h"

#include <cstring>
#include <span>
#include <string>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

void AddService(Json::Value& root) { root["service"] = "ACS"; }

// Translates `count` consecutive error codes of the library, from `first` on, to codes for callers, from `code` on.
struct FailCodeRun {
  uint32_t first, count;
  int32_t code;
};
static constexpr FailCodeRun FailCodes[] = {
    {0, 1, 0},           {0x8000046d, 19, 2}, {0x80000404, 5, 21},  {0x8000040c, 1, 26},
    {0x80000480, 1, 27}, {0x80000519, 1, 28}, {0x8000048b, 1, 29},  {0x8000052b, 1, 30},
    {0x80000528, 1, 31}, {0x80000514, 5, 32}, {0x8000051b, 10, 37}, {0x8000052c, 4, 47},
    {0x8000053c, 1, 51}, {0x80000092, 1, 52}, {0x8000048a, 1, 53},  {0x800004b9, 1, 54},
};
static constexpr FailCodeRun MoreFailCodes[] = {{0x800004da, 1, 62}, {0x800004c1, 3, 63}, {0x800004d2, 2, 66}};
static constexpr FailCodeRun IrisFailCodes[] = {{0x800004ba, 7, 55}};

static int32_t FailCode(uint32_t error, std::span<const FailCodeRun> runs) {
  for (const FailCodeRun& run : runs)
    if (error - run.first < run.count) return run.code + int32_t(error - run.first);
  return 1;
}

int32_t ReadFailCodes(Fields reply, int32_t* codes, int32_t capacity, bool ofIrises) {
  int32_t n = 0;
  if (const Fields detail = reply["error"]["detail"]; detail.has("FailCodes"))
    detail.callersArray("FailCodes", codes, capacity, n);
  for (int32_t i = 0; i < n; ++i) {
    uint32_t error;
    const bool known = MapDeviceErrorCode(codes[i], &error, true);
    codes[i] = known ? FailCode(error, FailCodes) : 1;
    if (known && codes[i] == 1) codes[i] = ofIrises ? FailCode(error, IrisFailCodes) : FailCode(error, MoreFailCodes);
  }
  return n;
}

void ReadDeviceCodes(Fields reply, int32_t* codes, int32_t capacity, int32_t& count, const char* owner) {
  if (!codes) LOG(LogError, "%s.pFailCodes is NULL", owner);
  reply["error"]["detail"].callersArray("FailCodes", codes, capacity, count);
}
void ReadLibraryCodes(Fields reply, int32_t* codes, int32_t capacity, int32_t& count, const char* owner) {
  ReadDeviceCodes(reply, codes, capacity, count, owner);
  for (int32_t i = 0; i < count; ++i) {
    uint32_t error;
    codes[i] = MapDeviceErrorCode(codes[i], &error, true) ? int32_t(error) : ERR_DATA_INVALID;
  }
}

void Map(Fields f, ACS_FAIL_OUT& r) {
  f.preserve(r.nMaxRetNum, r.pFailCodes);
  if (!f["result"].asBool()) ReadFailCodes(f, r.pFailCodes, r.nMaxRetNum);
}
void Map(Fields f, ACS_FAIL_EXTRA_OUT& r) {
  f.preserve(r.nMaxRetNum, r.pFailCodes);
  if (f["result"].asBool()) return;
  ReadFailCodes(f, r.pFailCodes, r.nMaxRetNum);
  f["error"]["detail"]("ExtraInfo", r.szExtraInfo, r.nExtraInfoNum);
}

void Map(Fields f, ACS_ID_LIST_IN& r) {
  if (r.bUserIDEx) f("UserIDList", r.szUserIDEx, r.nNum);
  else f("UserIDList", r.szUserID, r.nNum);
}

void Map(Fields f, AccessSearch& r) {
  const Fields params = f["params"];
  params("Token", r.Token);
  params("Total", r.Total);
  params("Caps", r.Caps);
  f("ErrCode", r.ErrCode);
}
void AddCondition(Json::Value& root, const char* condition, size_t size) {
  const std::string text(condition, strnlen(condition, size));
  Json::Value parsed;
  if (Json::Parse(text.c_str(), parsed)) root["params"]["Condition"] = parsed;
}

}  // namespace Quorin
