#include "zqprotocolstack/video/record_stream.h"

#include <cstdio>

#include "Json/value.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

void NameMediaService(Json::Value& root) { root["service"] = "MSS"; }

void Map(Fields f, NET_IN_RECORDSTREAM_PLAY& r) {
  const Fields record = f["RecordDesc"], transport = f["TransportDesc"];
  record("Channel", r.Channel);
  record["StreamType"].store(r.StreamType - 1);
  record("Flag", r.Flag, r.FlagNum, RecordFlagNames);
  if (!r.FlagNum) record["Flag"][0].store("*");
  if (r.EventNum) MapSoughtEvents(record["Event"], r.Event, r.EventNum);
  record("StartTime", r.StartTime);
  record("EndTime", r.EndTime);
  record("Direction", r.Direction);
  record("PlayFramerate", r.PlayFramerate);
  transport["Type"].store("tcp");
  transport["Mode"].store("pasv");
}

void Map(Fields f, NET_OUT_RECORDSTREAM_PLAY& r) {
  f("SSID", r.SSID);
  f["RecordDesc"]("DataSize", r.DataSize);
  const Fields transport = f["TransportDesc"];
  transport("ServerIP", r.ServerIP);
  transport("ServerPort", r.ServerPort);
  transport("Timeout", r.Timeout);
}

bool CReqRecordStreamPlay::ParseResult(const Json::Value& root) {
  if (!NeedsNoResult::ParseResult(root)) return false;
  if (!std::strcmp(m_stuOut.ServerIP, "0.0.0.0"))
    std::snprintf(m_stuOut.ServerIP, sizeof m_stuOut.ServerIP, "%s", m_strServerIP.c_str());
  if (!m_stuOut.ServerPort) m_stuOut.ServerPort = m_nServerPort;
  return true;
}

void Map(Fields f, RecordSeekInput& r) {
  f("SSID", r.SSID);
  f("SeekTime", r.SeekTime);
}

void Map(Fields f, RecordSpeedInput& r) {
  f("SSID", r.SSID);
  f("Speed", r.Speed);
  f("Mode", r.Mode);
  f("Direction", r.Direction);
}

}  // namespace Quorin
