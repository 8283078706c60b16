// Plays recordings, which the device sends over a separate connection.
#pragma once
#include <string>

#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

void NameMediaService(Json::Value& root);  // adds the name of the device's service that handles the request
template <class Base> class ToMediaService : public Base {
 protected:
  bool PacketParams(Json::Value& root) override {
    NameMediaService(root);
    return Base::PacketParams(root);
  }
};

struct NET_IN_RECORDSTREAM_PLAY {
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Direction, Reserved;
  int32_t StreamType;   // the number in the JSON plus 1
  int32_t Flag[128];    // codes of RecordFlagNames (zqprotocolstack/search/file_fields.h)
  CountOrNone FlagNum;  // 0 any flag
  int32_t Event[256];   // 1 any event, or codes of event types
  CountOrNone EventNum;
  int32_t PlayFramerate;
};
static_assert(sizeof(NET_IN_RECORDSTREAM_PLAY) == 403 * 4);
void Map(Fields f, NET_IN_RECORDSTREAM_PLAY& r);
struct NET_OUT_RECORDSTREAM_PLAY {
  char SSID[64];  // the identifier of the playback
  char ServerIP[128];
  int32_t ServerPort;
  uint32_t DataSize;
  int32_t Timeout;
};
void Map(Fields f, NET_OUT_RECORDSTREAM_PLAY& r);
class CReqRecordStreamPlay
    : public ToMediaService<NeedsNoResult<"RecordStream.play", NET_IN_RECORDSTREAM_PLAY, NET_OUT_RECORDSTREAM_PLAY>> {
 public:
  // Set the address and the port that replace 0.0.0.0 and port 0 in the device's reply.
  void SetDefaultServerIP(const char* address) { m_strServerIP = address ? address : ""; }
  void SetDefaultServerPort(int32_t port) { m_nServerPort = port; }

 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  std::string m_strServerIP;
  int32_t m_nServerPort = 0;
};

using PlaybackName = One<"SSID", char[64]>;
struct CReqRecordStreamPause : ToMediaService<Order<"RecordStream.pause", PlaybackName>> {};
struct CReqRecordStreamResume : ToMediaService<Order<"RecordStream.resume", PlaybackName>> {};
struct CReqRecordStreamTearDown : ToMediaService<Order<"RecordStream.teardown", PlaybackName>> {};
struct RecordSeekInput {
  char SSID[64], SeekTime[64];
};
void Map(Fields f, RecordSeekInput& r);
struct CReqRecordStreamSeek
    : ToMediaService<NeedsNoResult<"RecordStream.seek", RecordSeekInput, One<"DataSize", uint32_t>>> {};
struct RecordSpeedInput {
  char SSID[64];
  int32_t Speed, Mode, Direction;
};
void Map(Fields f, RecordSpeedInput& r);
struct CReqRecordStreamSetSpeed : ToMediaService<Order<"RecordStream.setSpeed", RecordSpeedInput>> {};

}  // namespace Quorin
