// Requests to the terminal of a bus: they subscribe to its events, confirm them, and send it messages, the weather, and
// the addresses of servers.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// Receives an event. `number` is its BusEventType::number, and `record` points to the struct in bus_events.h that
// belongs to this number. The record is valid only during the call. `context` and `user` are the numbers that the
// caller gave to SetAttachInfo.
using BusEventCallback = void (*)(uint64_t context, uint32_t number, void* record, uint32_t size, uint64_t user);

struct BusAttachInput {
  uint32_t dwSize;
  BusEventCallback callback;
  uint64_t user;
};
static_assert(sizeof(BusAttachInput) == 24);

struct BusConfirmEventEntry {
  uint32_t dwSize;
  int32_t number;  // BusEventType::number of the event
  DateTime time;   // not written
  int32_t UTC;
};
static_assert(sizeof(BusConfirmEventEntry) == 36);
struct BusConfirmEventInput {
  uint32_t dwSize;
  int32_t count;
  BusConfirmEventEntry event[8];
};
static_assert(sizeof(BusConfirmEventInput) == 296);
void Map(Fields f, BusConfirmEventInput& r);

struct BusServerEntry {
  char IPAddress[64];
  int32_t Port;
  uint8_t Reserved[956];
};
struct BusServerListInput {
  uint32_t dwSize;
  int32_t count;
  BusServerEntry Address[4];
  char Token[128];
};
static_assert(sizeof(BusServerListInput) == 4232);
void Map(Fields f, BusServerListInput& r);

// A message about a traffic event, for the terminal to show.
struct BusEventInfoInput {
  uint32_t dwSize;
  char Text[256], URL[256];
  int32_t Channel;
  char PlateNumber[32];
  DateTime EventTime;
  uint8_t Reserved[452];
};
static_assert(sizeof(BusEventInfoInput) == 1028);
void Map(Fields f, BusEventInfoInput& r);

struct BusWeatherForecastInput {
  uint32_t dwSize;
  int32_t HighTemperature, LowTemperature, CurrentTemperature;
  char WeatherState[64];
  int32_t WeatherCode;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BusWeatherForecastInput) == 1108);
void Map(Fields f, BusWeatherForecastInput& r);

struct CReqBusInstance : Instance<"bus.factory.instance"> {};
struct CReqBusDestroy : Request<"bus.destroy"> {
 protected:
  bool ParseResult(const Json::Value& root) override { return ParseAnswer(root); }
};

class CReqBusAttach : public IREQ {
 public:
  CReqBusAttach() : IREQ("bus.attach", Envelope::WithObject) { m_stuIn.dwSize = sizeof m_stuIn; }
  void SetAttachInfo(const RequestInfo& info, const BusAttachInput& in, uint64_t context) {
    SetRequestInfo(info);
    m_stuIn = in;
    m_nContext = context;
  }
  int Deserialize(const char* text, int length) override;

  BusAttachInput m_stuIn = {};

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  uint64_t m_nContext = 0;
};
struct CReqBusDetach : Acknowledged<"bus.detach", One<"proc">> {
  CReqBusDetach() { m_stuIn.value = 1; }
};

struct CReqBusConfirmEvent : Order<"bus.confirmEvent", BusConfirmEventInput> {};
struct CReqBusDispatchHttpsServers : Order<"bus.dispatchHttpsServers", BusServerListInput> {};
struct CReqDispatchEventInfo : Order<"bus.dispatchEventInfo", BusEventInfoInput> {};
struct CReqBusPushWeatherForecast : Order<"bus.pushWeatherForecast", BusWeatherForecastInput> {};

}  // namespace Quorin
