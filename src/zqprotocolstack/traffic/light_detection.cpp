#include "zqprotocolstack/traffic/light_detection.h"

#include <algorithm>

#include "Mapping/short_and_long.h"

namespace Quorin {

static void Map(Fields f, NET_TRAFFICLIGHT_CAMERA_INFO& r) {
  f.wholeOrEmpty("IP", r.IP);
  f("Port", r.Port);
  f.wholeOrEmpty("UserName", r.UserName);
  if (f.reading() || (r.UseLongPassword ? r.LongPassword : r.Password)[0])
    MapShortAndLong(f, "Password", r.Password, r.LongPassword, r.UseLongPassword);
}
void Map(Fields f, NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG& r) {
  f("CameraNo", r.CameraNo);
  f("CameraInfo", r.CameraInfo);
}

// Entry types are 0 to 4. Reading turns any other number into 0. Writing turns any other number into null, or leaves it
// out at the end of the array.
template <size_t N> static void MapEntryTypes(Fields f, int32_t (&types)[N], int32_t& count) {
  if (f.reading()) {
    f("EntryType", types, count);
    for (int32_t& type : types) type = type >= 0 && type <= 4 ? type : 0;
  }
  for (uint32_t i = 0; f.writing() && i < N && i < uint32_t(count); ++i)
    if (types[i] >= 0 && types[i] <= 4) f["EntryType"][int(i)].store(types[i]);
}
static void Map(Fields f, NET_TRAFFICLIGHT_CHANNEL_INFO& r) {
  const Fields more = f["ExpandCameraNo"];
  f("CameraNo", r.CameraNo);
  if (f.reading()) {
    const uint32_t count = 1 + (more.isArray() ? more.size() : 0);
    r.CameraNos = static_cast<int32_t*>(f.allocate(count * sizeof(int32_t)));
    r.CameraNosMax = r.CameraNosNum = r.CameraNos ? int32_t(count) : 0;
    for (int i = 0; i < r.CameraNosNum; ++i) r.CameraNos[i] = i ? more[i - 1].asInt() : r.CameraNo;
  }
  if (f.writing() && r.CameraNos && r.CameraNosMax > 0) {
    int32_t* const others = r.CameraNos + 1;
    int32_t count = std::max(r.CameraNosNum - 1, 0);
    f("CameraNo", r.CameraNos[0]);
    f.callersArrayWithAdded("ExpandCameraNo", others, r.CameraNosMax - 1, count);
  }
  if (f.reading() || (r.EntryDirection >= 1 && r.EntryDirection <= 8)) f.upTo("EntryDirection", r.EntryDirection, 8);
  MapEntryTypes(f, r.EntryType, r.EntryTypeNum);
  f("LaneNo", r.LaneNo);
}
void Map(Fields f, NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG& r) {
  f("ChannelNo", r.ChannelNo);
  f("ChannelInfo", r.ChannelInfo);
}
void CReqGetChannelCfg::GetOutput(NET_OUT_TRAFFICLIGHT_GET_CHANNEL_CFG& out) const {
  const uint32_t size = out.dwSize;
  int32_t* const cameras = out.ChannelInfo.CameraNos;
  const int32_t capacity = out.ChannelInfo.CameraNosMax;
  out = m_stuOut;
  out.dwSize = size;
  out.ChannelInfo.CameraNos = cameras;
  out.ChannelInfo.CameraNosMax = capacity;
  for (int i = 0; cameras && i < capacity; ++i)
    cameras[i] = i < m_stuOut.ChannelInfo.CameraNosNum ? m_stuOut.ChannelInfo.CameraNos[i] : 0;
}

void Map(Fields f, NET_IN_TRAFFICLIGHT_SET_DETECT_MODE& r) {
  f("DetectTimeout", r.DetectTimeout);
  if (f.reading() || uint32_t(r.Mode) < 2) f.inRange("Mode", r.Mode, 0, 1, -1);
}

static void ReadState(Fields f, int32_t& state) {
  const int32_t sent = f.asInt();
  state = sent >= -1 && sent <= 1 ? sent : -1;
}
static void Map(Fields f, NET_TRAFFICLIGHT_LIGHT_INFO& r) {
  f("LightNo", r.LightNo);
  ReadState(f["LightState"], r.LightState);
}
void Map(Fields f, NET_OUT_TRAFFICLIGHT_GET_CAMERA_INFO& r) {
  f("CameraNo", r.CameraNo);
  ReadState(f["ConnectState"], r.ConnectState);
  f("LightInfo", r.LightInfo, r.LightInfoNum);
}

static void Map(Fields f, NET_TRAFFICLIGHT_CHANNEL_STATE& r) {
  f("ChannelNo", r.ChannelNo);
  f.inRange("EntryDirection", r.EntryDirection, 1, 8, 0);
  MapEntryTypes(f, r.EntryType, r.EntryTypeNum);
  f.inRange("LightState", r.LightState, -1, 1, -1);
}
void Map(Fields f, NET_TRAFFICLIGHT_INFO& r) {
  MapUtcSeconds(f["EventTime"], r.EventTime);
  f("ChannelInfo", r.ChannelInfo, r.ChannelInfoNum);
  f("ChangeChannelGrp", r.ChangeChannelGrp, r.ChangeChannelGrpNum);
}

}  // namespace Quorin
