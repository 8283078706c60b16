#include "config/legacy/serial.h"

#include <algorithm>
#include <string>
#include <utility>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

static constexpr int32_t Rates[] = {300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200};
static uint8_t IndexOf(int32_t rate) { return uint8_t(std::find(Rates, std::end(Rates), rate) - Rates); }
static constexpr Names Parities = Names("None,Odd,Even,Mark,Space").orMinusOne();
static constexpr Names StopBits = Names("1,1.5,2").orMinusOne();

static void Code(const Fields& f, uint8_t& code, Names names) {
  int32_t wide = code;
  f.name(wide, names);
  if (f.reading()) code = uint8_t(wide);
}

static void Port(const Fields& f, LegacySerialPort& r, const char (*protocols)[16], uint32_t count) {
  const Fields line = f["Attribute"], protocol = f["ProtocolName"];
  const bool isSent = f.reading() ? !line.isNull() : r.BaudRate || r.DataBits || r.Parity || r.StopBits;
  if (isSent && f.writing()) {
    if (r.BaudRate < std::size(Rates)) line[0].store(Rates[r.BaudRate]);
    line[1].store(r.DataBits + 5);
  } else if (isSent) {
    r.BaudRate = IndexOf(line[0].asInt());
    r.DataBits = uint8_t(uint32_t(line[1].asInt()) - 5);
  }
  if (isSent) {
    Code(line[2], r.Parity, Parities);
    if (f.reading() || r.StopBits < 3)
      Code(line[3], r.StopBits, StopBits);  // an unknown number of stop bits is left out
  }
  const auto name = [&](uint32_t i) { return std::string(protocols[i], strnlen(protocols[i], 16)); };
  if (f.writing()) {
    if (r.Protocol < count) protocol.store(name(r.Protocol).c_str());
  } else if (!protocol.isNull()) {
    r.Protocol = 255;
    for (uint32_t i = count; i-- > 0;)
      if (!StrCaseCompare(protocol.asText(), name(i).c_str())) r.Protocol = uint8_t(i);
  }
}

static bool Drive(const Fields& f, const ProtocolFixParam& param) {
  auto* r = LegacyRecord<LegacyPtzConfig>(f, param);
  if (!r) return false;
  if (f.reading() && !f.isObject()) return true;
  if (param.Channel < 0 || param.Channel > 15) return false;
  LegacySerialPort& drive = r->Drives[param.Channel];
  f.ifPresent("Address", drive.Address);
  f.ifPresent("NumberInMatrixs", drive.NumberInMatrixs);
  Port(f, drive, r->Protocols, std::min(r->ProtocolCount, 100u));
  return true;
}

static void Ports(const Fields& f, LegacyPtzConfig& r) {
  if (f.reading() && !f.isArray()) return;
  const uint32_t count = std::min(f.reading() ? f.size() : r.PortCount, 16u);
  for (uint32_t i = 0; i < count; ++i) Port(f[int(i)], r.Ports[i], r.Functions, std::min(r.FunctionCount, 10u));
}

// In legacy JSON, the protocol is an index into a list of protocols.
static void DriveToDevice(const LegacyText& t, const Json::Value& protocols) {
  const auto line = [&](int i) -> Json::Value& { return (*t.to)["Attribute"][i]; };
  const Json::Value &protocol = t.from["ProName"], &rate = t.from["BaudBase"], &bits = t.from["DataBits"],
                    &parity = t.from["Parity"];
  if (!protocol.isNull() && protocols.isArray()) (*t.to)["ProtocolName"] = protocols[protocol.asInt()]["name"];
  if (!rate.isNull() && uint32_t(rate.asInt()) < std::size(Rates)) line(0) = Rates[rate.asInt()];
  if (!bits.isNull()) line(1) = int64_t(bits.asInt()) + 5;
  if (!parity.isNull()) line(2) = TranslateName(parity, false, Parities);
  if (t.from["StopBits"].isNull()) return;
  const Json::Value stopBits = TranslateName(t.from["StopBits"], false, StopBits);
  if (!stopBits.isNull()) line(3) = stopBits;
}
static bool DriveText(const LegacyText& t, const ProtocolFixParam& param) {
  if (t.toLegacy && !t.from.isObject()) return true;
  if (param.Channel == -1) return false;
  t.copy("Address");
  t.copy("NumberInMatrixs", "MartixID");
  const Json::Value& protocols = (t.toLegacy ? std::as_const(*t.to) : t.from)["DecProName"];
  if (!t.toLegacy) {
    DriveToDevice(t, protocols);
    return true;
  }
  const Json::Value &line = t.from["Attribute"], &name = t.from["ProtocolName"];
  if (!line.isNull()) {
    (*t.to)["BaudBase"] = int32_t(IndexOf(line[0].asInt()));
    (*t.to)["DataBits"] = int64_t(line[1].asInt()) - 5;
    const Json::Value parity = TranslateName(line[2], true, Parities),
                      stopBits = TranslateName(line[3], true, StopBits);
    if (!parity.isNull()) (*t.to)["Parity"] = parity;
    if (!stopBits.isNull()) (*t.to)["StopBits"] = stopBits;
  }
  if (!name.isNull()) (*t.to)["ProName"] = Json::Value();  // stays null if the list has no such protocol
  for (int i = 0; !name.isNull() && protocols.isArray() && i < int(protocols.size()); ++i) {
    if (StrCaseCompare(protocols[i]["name"].asText(), name.asText())) continue;
    (*t.to)["ProName"] = i;
    break;
  }
  return true;
}

static const LegacySetting Settings[] = {{"Ptz", Drive, DriveText}, {"Comm", AsRecord<LegacyPtzConfig, Ports>}};
const LegacySettings LegacySerialSettings = Settings;

}  // namespace Quorin
