#include "zqprotocolstack/split/scenes.h"

#include <algorithm>

#include "Mapping/callers_array.h"
#include "config/media/split_mode.h"

namespace Quorin {

static void MapStream(Fields f, int32_t& stream, Names names) {  // a number in the JSON is the code itself
  if (f.reading() && f.isInt()) stream = f.asInt();
  else f.name(stream, names);
}
static bool HasAddress(const RemoteDeviceDesc& r) {
  return r.Address[0] || (r.CredentialEx && r.CredentialEx->HasAddress && r.CredentialEx->Address[0]);
}
static void MapSource(Fields f, Display::SplitWindow& r) {
  MapStream(f["VideoStream"], r.VideoStream, Names("Main,Extra1,Extra2,Extra3,Auto,Preview").orMinusOne());
  MapStream(f["AudioStream"], r.AudioStream, Names("Main,Extra1,Extra2,Extra3,Auto").orMinusOne());
  if (f.reading() || HasAddress(r.DeviceInfo)) MapTableEntry(f["DeviceInfo"], r.DeviceInfo);
}

static void WriteWindow(Fields f, Display::SplitWindow& r) {
  f["Enable"].store(r.Enable > 0);
  const Fields position = f["FreePosition"], source = f["Source"];
  position.exactly("Rect", r.Rect);
  position["Directable"].store(r.Directable > 0);
  position("Zorder", r.Zorder);
  if (r.SourceEnable <= 0) return;
  source["Enable"].store(true);
  source["Device"].create();
  source.unlessEmpty("Device", r.Device);
  source("VideoChannel", r.VideoChannel);
  source("AudioChannel", r.AudioChannel);
  source("Interval", r.Interval);
  MapSource(source, r);
}

void Map(Fields f, WindowWithDevice& r) {
  Display::Map(f, r);
  MapSource(f["Source"], r);
}

void Map(Fields f, SceneInfo& r) {
  MapSplitMode(f["Mode"], r.Mode);
  f("Screen", r.Screen);
  f("Windows", r.Windows, r.WindowNum);
}

void Map(Fields f, NET_IN_SPLIT_SETSCENE& r) {
  const Fields infos = f["infos"], windows = infos["Windows"];
  Display::SplitScene& scene = r.scene;
  infos("Screen", scene.Screen);
  MapSplitMode(infos["Mode"], scene.Mode);
  const bool usesAllWindows = scene.AllWindows && scene.AllWindowsReturned > scene.WindowNum;
  const int32_t capacity = usesAllWindows ? scene.AllWindowsCapacity.value : 128;
  const int32_t used = usesAllWindows ? scene.AllWindowsReturned : scene.WindowNum;
  const int32_t count = used < 0 ? capacity : std::min(used, capacity);
  CallersArray<Display::SplitWindow> list(usesAllWindows ? scene.AllWindows : scene.Windows);
  for (int32_t i = 0; i < count; ++i) WriteWindow(windows[i], usesAllWindows ? list[uint32_t(i)] : scene.Windows[i]);
}

}  // namespace Quorin
