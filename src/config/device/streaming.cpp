#include "config/device/streaming.h"

#include "Mapping/callers_list.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_RTSP_INFO& r) {
  f("Enable", r.bEnable);
  f("Port", r.nPort);
  f["RTP"]("StartPort", r.nRtpStartPort);
  f["RTP"]("EndPort", r.nRtpEndPort);
  f["RtspOverHttp"]("Enable", r.bRtspOverHttpEnable);
  f["RtspOverHttp"]("Port", r.nRtspOverHttpPort);
}

static int32_t StreamType(int32_t code) { return code == 6 || (code > 10 && code < 14) ? 0 : code; }  // no gaps
static void MapStreamType(Fields f, int32_t& type) {
  if (f.isUnknown(&type)) return;
  int32_t code = StreamType(type);
  f.name(code, AnyCase(Names("Main,Extra1,Extra2,Extra3,Snapshot,Object,,Extra4,Extra5,Extra6,Extra7,,,,Extra8,Extra9,"
                             "Extra10,Extra11,Extra12")
                           .writeOthersAs(0)));
  if (f.reading()) type = StreamType(code);
}

void Map(Fields f, CFG_MULTICAST_ENTRY_INFO& r) {
  f("Enable", r.bEnable);
  f("MulticastAddr", r.szMulticastAddr);
  f("Port", r.nPort);
  f("LocalAddr", r.szLocalAddr);
  f("Channel", r.nChannel);
  MapStreamType(f["StreamType"], r.emStreamType);
}

static void MapGroup(Fields f, Json::Name key, CFG_MULTICAST_GROUP_INFO& r) {
  if (!r.dwSize || r.dwSize >= sizeof r) f(key, r.stuEntries, r.nCount);
}

static void Map(Fields f, CFG_MULTICAST_INFO& r) {
  MapGroup(f, "TS", r.stuTS);
  MapGroup(f, "RTP", r.stuRTP);
  MapGroup(f, "ZEZI", r.stuZEZI);
  MapGroup(f, "RTPAudio", r.stuRTPAudio);
}

static void Map(Fields f, CFG_MULTICAST_PACKET_INFO& r) {
  MapVersions(f, "TS", r.pstuTS, r.nTSCount);
  MapVersions(f, "RTP", r.pstuRTP, r.nRTPCount);
  MapVersions(f, "ZEZI", r.pstuZEZI, r.nZEZICount);
  MapVersions(f, "RTPAudio", r.pstuRTPAudio, r.nRTPAudioCount);
}

// Both are read in place, whatever size the caller's record gives, but written by it.
static constexpr Command ReadInPlace(const Command& row, const Command& packer) {
  Command both = InPlace(row);
  both.packer = &packer;
  return both;
}
static constexpr Command WriteMulticast = Row<CFG_MULTICAST_PACKET_INFO>("Multicast", {}, {.clears = false});
static constexpr Command WriteRTSP = Row<CFG_RTSP_INFO>("RTSP", {}, {.clears = false});

extern const Rows<Command> StreamingCommands = {
    ReadInPlace(Row<CFG_MULTICAST_INFO>("Multicast", Keeping(AnyResult(OneOrNone)), {.clears = false}), WriteMulticast),
    ReadInPlace(ReadRow<CFG_RTSP_INFO>("RTSP", AnyResult(OneOrNone)), WriteRTSP),
};

}  // namespace Quorin
