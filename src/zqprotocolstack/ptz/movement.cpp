#include "zqprotocolstack/ptz/movement.h"

#include "Utils/log.h"

namespace Quorin {

// SentPan, SentTilt and SentZoom return the number that is sent for a position, or 0 if the position is out of range.
static float SentPan(int32_t pan) {
  if (pan < 0 || pan > 3600) return 0;
  return float(pan < 1800 ? pan : pan - 3600) / 1800;
}
static float SentTilt(int32_t tilt) { return tilt >= -1800 && tilt <= 1800 ? float(tilt) / -1800 : 0; }
static float SentZoom(int32_t zoom) { return zoom >= 1 && zoom <= 128 ? float(zoom) / 128 : 0; }
void Map(Fields f, NET_IN_PTZ_MOVE_ABSOLUTELY& r) {
  float position[] = {SentPan(r.Pan), SentTilt(r.Tilt), SentZoom(r.Zoom)};
  f.all("position", position);
  f.all("speed", r.Speed);
}

void Map(Fields f, NET_IN_PTZ_MOVE_CONTINUOUSLY& r) {
  f.all("speed", r.Speed);
  f("timeout", r.timeout);
}

static float ShareOf(uint32_t number, uint32_t maximum) {
  if (number <= maximum) return float(number) * (1 / float(maximum));
  LOG(LogError, "Invalid param.");
  return 0;
}
void Map(Fields f, NET_IN_PTZ_FOCUS_ABSOLUTELY& r) {
  f["value"].store(double(ShareOf(r.Position, 8191)));
  f["speed"].store(double(ShareOf(r.Speed, 7)));
}

void Map(Fields f, NET_IN_PTZ_MOVE_DIRECTLY& r) {
  f.all("screen", r.Screen);
  f.all("speed", r.Speed);
}
void Map(Fields f, PtzRelativeMove& r) {
  for (int i = 0; i < 3; ++i) {
    const float distance = r.move.Screen[i], speed = r.move.Speed[i];
    if (distance >= -1 && distance <= 1) f["translation"][i].store(double(distance));
    if (speed >= 0 && speed <= 1) f["speed"][i].store(double(speed));
  }
}

void Map(Fields f, PtzDirection& r) { f("direction", r.direction, ",East,South,West,North"); }
void Map(Fields f, PtzChannelMode& r) {
  f("channel", r.channel);
  f("mode", r.mode);
}

void Map(Fields f, NET_OUT_PTZ_ZOOM_VALUE& r) { f("value", r.value); }

void Map(Fields f, NET_IN_PTZ_START_STOP& r) {
  f("code", r.code);
  f("arg1", r.arg1);
  f("arg2", r.arg2);
  f("arg3", r.arg3);
  f("arg4", r.arg4);
}

void Map(Fields f, PtzAuxSwitch& r) {
  f("function", r.control.function);
  f("open", r.open);
}

void Map(Fields f, PtzCommand& r) {
  const Fields command = f["command"];
  f("channel", r.channel);
  command("code", r.code, Names("Up,Down,Left,Right,SetPreset,ClearPreset,GotoPreset").omitUnnamed());
  command("arg1", r.arg1);
  command("arg2", r.arg2);
  command("arg3", r.arg3);
}

}  // namespace Quorin
