#include "zqprotocolstack/system/all_in_one.h"

namespace Quorin {

static constexpr Names StatusNames = Names("Begin,Uploading,End").from(1), TypeNames = Names("upSystem,upApp").from(1);

void Map(Fields f, AIOFileNotifyInfo& r) {
  const Fields info = f["info"];
  info("length", r.length);
  info("status", r.status, StatusNames);
  info("type", r.type, TypeNames);
}

void Map(Fields f, AIOAndroidAdbInput& r) { f("Enable", r.Enable); }

void Map(Fields f, AIOScreenOutput& r) { f("name", r.name); }

void Map(Fields f, AIOAdvertInput& r) {
  f("action", r.action, Names("start,stop").from(1).omitUnnamed());
  f("speed", r.speed);
  f("Position", r.Position, Names("top,middle,bottom").from(1).omitUnnamed());
}

bool Map(Fields f, AIOUpload& r) {
  if (!r.file.text || !r.file.text[0]) return false;
  f("length", r.file.length);
  f("status", r.status, StatusNames.omitUnnamed());
  f("type", r.file.type, TypeNames.omitUnnamed());
  return true;
}

}  // namespace Quorin
