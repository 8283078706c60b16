#include "zqprotocolstack/split/outputs.h"

#include "zqprotocolstack/split/window_manager.h"

namespace Quorin {

void Map(Fields f, SplitBackground& r) {
  f("enable", r.enable);
  f("name", r.name);
}

void Map(Fields f, SplitBackgroundInput& r) {
  f("enable", r.enable);
  f["name"].create();
  if (r.name) f["name"].store(r.name);
}

static constexpr Names AudioOutputModeNames =
    Names("Auto,DisableAll,ForceOne,EnableOne,DisableOne,Multi").writeUnnamedAs(0);

void Map(Fields f, SplitAudioOutput& r) {
  f("mode", r.mode, AudioOutputModeNames);
  f("window", r.window);
}

void Map(Fields f, SplitAudioOutputEx& r) {
  f("mode", r.mode, AudioOutputModeNames);
  f("window", r.windows, r.returned);
  r.capacity = uint32_t(r.returned);
  if (r.mode == 2 && r.returned) r.window = r.windows[0];
}

void Map(Fields f, SplitAudioOutputInput& r) {
  f("window", r.window);
  f("mode", r.mode, AudioOutputModeNames);
}

bool Map(Fields f, SplitTourStatus& r) {
  const Fields info = f["info"];
  if (info.isNull()) return false;
  info("window", r.window);
  info("status", r.status, WindowTourStatusNames);
  info("source", r.source);
  return true;
}

void Map(Fields f, SplitCollectionInput& r) { f["name"].store(r.name); }

void Map(Fields f, SplitCollectionNameInput& r) {
  f["oldName"].store(r.oldName);
  f["newName"].store(r.newName);
}

void Map(Fields f, SplitCollectionName& r) {
  if (f.writing()) return f.store(r.text);
  char* text = nullptr;
  Map(f, text);
  r.text = text ? text : "";
}

void Map(Fields f, SplitCollectionNamesInput& r) { f.orNull("names", r.names, r.nameNum); }

}  // namespace Quorin
