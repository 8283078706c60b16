#include "zqprotocolstack/video/video_input.h"

namespace Quorin {

void Map(Fields f, NET_IN_SET_FISHEYE_EPTZ& r) {
  if (!r.cmd) return;
  f("winID", r.winID);
  f.orNull("cmd", r.cmd, FishEyeEPtzNames.omitUnnamed());
  f("arg1", r.arg1);
  f("arg2", r.arg2);
  f("arg3", r.arg3);
  f("arg4", r.arg4);
}
void Map(Fields f, NET_IN_GET_FISHEYE_WIN_INFO& r) { f("winIdSet", r.winIdSet, r.winIdSetNum); }
static void Map(Fields f, NET_FISHEYE_WIN_INFO& r) {
  f("winID", r.winID);
  f("focusX", r.focusX);
  f("focusY", r.focusY);
  f("hAngle", r.hAngle);
  f("vAngle", r.vAngle);
}
void Map(Fields f, NET_OUT_GET_FISHEYE_WIN_INFO& r) { f("winInfo", r.winInfo, r.winInfoNum); }

void Map(Fields f, NET_OUT_GET_VIDEOIN_COLLECT& r) { f("channels", r.channels); }

void Map(Fields f, NET_IN_GET_RAW_FRAME_DATA& r) {
  f("channel", r.channel);
  f("sensorID", r.sensorID);
  f("rawFrameType", r.rawFrameType);
}
void Map(Fields f, NET_OUT_GET_RAW_FRAME_DATA& r) {
  f("height", r.height);
  f("width", r.width);
  f("dataLen", r.dataLen);
}

void Map(Fields f, NET_OUT_GET_VIDEOIN_STATUS& r) {
  const Fields status = f["status"];
  status.all("Gain", r.Gain);
  status.all("Brightness", r.Brightness);
  status.all("ExposureValue", r.ExposureValue);
}

void Map(Fields f, NET_IN_FOCUS_REGION& r) {
  f("mode", r.mode, Names("Global,Auto,InROIRegion,OutROIRegion").omitUnnamed());
  f("rect", r.rect);
}

void Map(Fields f, NET_VIDEOIN_LIGHT_OPTION& r) {
  f["lightOpt"]("LightType", r.LightType, ",WhiteLight");
  f["lightOpt"]("Type", r.Type, ",On,Off,Flick");
}

void Map(Fields f, NET_IN_GET_VIDEOIN_CONFLICT_CAPS& r) {
  f("channel", r.channel);
  f("name", r.name, Names("VideoInConflict").omitUnnamed());
}
static void Map(Fields f, VideoInConflict& r) {
  for (int i = 0; i < 2; ++i) f[i].name(r.Items[i], VideoInputItemNames);
}
void Map(Fields f, NET_VIDEOIN_CONFLICT_CAPS& r) {
  const Fields conflict = f["caps"]["VideoInConflict"];
  r.HasIsConflict = conflict["IsConflict"].isBool();
  if (r.HasIsConflict) conflict("ConflictTable", r.ConflictTable, r.ConflictTableNum);
}

}  // namespace Quorin
