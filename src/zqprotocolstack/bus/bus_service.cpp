#include "zqprotocolstack/bus/bus_service.h"

#include "Json/value.h"
#include "zqprotocolstack/bus/bus_events.h"

namespace Quorin {

using Json::Value;

static void Map(Fields f, BusConfirmEventEntry& r) {
  f["Code"].store(BusEventCodeToName(uint32_t(r.number)));
  f("UTC", r.UTC);
}
void Map(Fields f, BusConfirmEventInput& r) { f.orEmptyList("event", r.event, r.count); }

static void Map(Fields f, BusServerEntry& r) {
  f("IPAddress", r.IPAddress);
  f("Port", r.Port);
}
void Map(Fields f, BusServerListInput& r) {
  f("Address", r.Address, r.count);
  f("Token", r.Token);
}

void Map(Fields f, BusEventInfoInput& r) {
  f("Text", r.Text);
  f("URL", r.URL);
  const Fields event = f["EventInfo"];
  event("Channel", r.Channel);
  event("PlateNumber", r.PlateNumber);
  event("EventTime", r.EventTime);
}

void Map(Fields f, BusWeatherForecastInput& r) {
  const Fields info = f["info"];
  info("HighTemperature", r.HighTemperature);
  info("LowTemperature", r.LowTemperature);
  info("CurrentTemperature", r.CurrentTemperature);
  info("WeatherState", r.WeatherState);
  info("WeatherCode", r.WeatherCode);
}

bool CReqBusAttach::PacketParams(Value& root) {
  Value& params = root["params"];
  params["event"][0] = "All";
  params["proc"] = int32_t(reinterpret_cast<uintptr_t>(m_stuIn.callback));
  return true;
}

int CReqBusAttach::Deserialize(const char* text, int length) {
  // Every failure counts as ERR_DATA_INVALID, even if the device sent an error code of its own.
  const int error = IREQ::Deserialize(text, length) ? ERR_DATA_INVALID : 0;
  m_nErrorCode = uint32_t(error);
  return error;
}
bool CReqBusAttach::ParseResult(const Value& root) {
  if (IsReply(root)) {
    m_nResult = root["result"].asBool();
    return m_nResult != 0;
  }
  if (std::strcmp(root["method"].asText(), "client.notifyBusInfo") != 0) return false;
  const Value& info = root["params"]["info"];
  const Context context{true};
  alignas(8) char record[sizeof(BusExportSiteInfo)];  // the largest record
  for (int i = 0; m_stuIn.callback && info.type() == Json::TypeArray && i < int(info.size()); ++i) {
    const BusEventType* event = FindBusEvent(info[i]["Code"].asText());
    if (!event) continue;
    std::memset(record, 0, event->record.size);
    event->record.map(Fields(info[i], context), record);
    m_stuIn.callback(m_nContext, event->number, record, event->record.size, m_stuIn.user);
  }
  return true;
}

}  // namespace Quorin
