#include "config/device/streaming.h"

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

// Returns 0, the main stream, for the codes whose name is empty, and any other code as it is.
static int32_t StreamType(int32_t code) { return code == 6 || (code > 10 && code < 14) ? 0 : code; }
static void MapStreamType(Fields f, int32_t& type) {
  if (f.isBeyondRecord(&type)) return;
  int32_t code = StreamType(type);
  f.name(code, AnyCase("Main,Extra1,Extra2,Extra3,Snapshot,Object,,Extra4,Extra5,Extra6,Extra7,,,,Extra8,Extra9,"
                       "Extra10,Extra11,Extra12")
                   .writeUnnamedAs(0));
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
  f("TS", r.pstuTS, r.nTSCount);
  f("RTP", r.pstuRTP, r.nRTPCount);
  f("ZEZI", r.pstuZEZI, r.nZEZICount);
  f("RTPAudio", r.pstuRTPAudio, r.nRTPAudioCount);
}

// Returns the command `row` with another command for writing (see Command::packer). Reading ignores the dwSize of the
// caller's record.
static constexpr Command ReadInPlace(const Command& row, const Command& packer) {
  Command command = InPlace(row);
  command.packer = &packer;
  return command;
}
static constexpr Command WriteMulticast = Row<CFG_MULTICAST_PACKET_INFO>("Multicast", {}, {.clearsBuffer = false});
static constexpr Command WriteRTSP = Row<CFG_RTSP_INFO>("RTSP", {}, {.clearsBuffer = false});

extern const Rows<Command> StreamingCommands = {
    ReadInPlace(
        Row<CFG_MULTICAST_INFO>("Multicast", OneOrEmpty.withAnyResult().withoutClearing(), {.clearsBuffer = false}),
        WriteMulticast),
    ReadInPlace(ReadRow<CFG_RTSP_INFO>("RTSP", OneOrEmpty.withAnyResult()), WriteRTSP),
};

}  // namespace Quorin
