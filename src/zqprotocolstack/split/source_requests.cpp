#include "zqprotocolstack/split/source_requests.h"

#include <algorithm>

#include "Mapping/versions.h"
#include "config/media/split_mode.h"

namespace Quorin {

void Map(Fields f, LoneSplitSource& r) {
  Map(f, static_cast<SplitSourceReply&>(r));
  if (!f.has("UniqueChannel")) r.UniqueChannel = -1;
}

void Map(Fields f, SplitSourceList& r) {
  const uint32_t count = f.isArray() ? f.size() : 0;
  r.items = count ? static_cast<SplitSourceReply*>(f.allocate(count * sizeof *r.items)) : nullptr;
  r.count = r.items ? int32_t(count) : 0;
  for (int32_t i = 0; i < r.count; ++i) Map(f[i], r.items[i]);
}

void Map(Fields f, WindowSourceLists& r) {
  f.preserve(r.all);
  if (r.all) return f("source", r.windows, r.windowNum);
  r.windows = static_cast<SplitSourceList*>(f.allocateRecord(sizeof *r.windows));
  r.windowNum = r.windows != nullptr;
  if (r.windows) Map(f["source"], *r.windows);
}

bool CReqSplitGetWinSource::ParseResult(const Json::Value& root) {
  m_stuOut.all = m_stuIn.value < 0;
  return RecordRequest::ParseResult(root);
}

void Map(Fields f, SetSourceInput& r) {
  f("window", r.window);
  f["source"].create();
  if (r.window < 0) f("source", r.source, r.sourceNum);
  else if (r.source) f["source"].mapCallersRecord(r.source, TypeOf<NET_SPLIT_SOURCE_INFO>);
}

bool Map(Fields f, SetWinSourceInput& r) {
  f("window", r.window);
  f("source", r.source, r.sourceNum);
  return r.window >= 0 && r.source && r.sourceNum;
}

bool Map(Fields f, SetMultiWindowSourceInput& r) {
  if (r.HasMode) {
    MapSplitMode(f["mode"], r.mode);
    f("group", r.group);
  }
  f("window", r.window, r.sourceNum);
  f("source", r.source, r.sourceNum);
  return r.window && r.source && r.sourceNum;
}

void Map(Fields f, SetBackupSourcesInput& r) { f.orNull("source", r.source, r.sourceNum); }

void Map(Fields f, NET_IN_SPLIT_SET_PREPULL_SOURCE& r) {
  f("window", r.window);
  f.orNull("source", r.source, r.sourceNum);
}

void Map(Fields f, PrepullSourceResults& r) {
  const Fields success = f["success"], fail = f["fail"], codes = f["code"];
  const uint32_t count = success.size() + fail.size();
  r.items = count ? static_cast<NET_PREPULL_SOURCE_RESULT*>(f.allocate(count * sizeof *r.items)) : nullptr;
  r.count = r.items ? count : 0;
  for (uint32_t i = 0; i < r.count; ++i) {
    const bool good = i < success.size();
    const int index = int(good ? i : i - success.size());
    const uint32_t source = (good ? success : fail)[index].asUInt();
    if (source >= r.count) continue;
    r.items[source] = {sizeof *r.items, {good}, 0};
    if (!good && !MapDeviceErrorCode(codes[index].asInt(), &r.items[source].code, false)) r.items[source].code = ~0u;
  }
}

bool CReqSplitSetPrepullSrc::GetPrepullSourceResult(NET_OUT_SPLIT_SET_PREPULL_SOURCE* out) const {
  if (!out) return false;
  const PrepullSourceResults& all = m_stuOut.value;
  out->dwSize = sizeof *out;
  out->count = out->results ? std::min(out->count, all.count) : 0;
  for (uint32_t i = 0; i < out->count; ++i)
    CopyElement(LayoutOf<NET_PREPULL_SOURCE_RESULT>, all.items + i, out->results, i);
  return true;
}

void Map(Fields f, NET_IN_SPLIT_SET_SOURCE_ATTRIBUTE& r) {
  f("window", r.window);
  const Fields attribute = f["Attribute"];
  attribute("Brightness", r.Brightness);
  attribute("Contrast", r.Contrast);
  attribute("Saturation", r.Saturation);
  attribute("EQ", r.EQ);
  attribute.all("Margin", r.Margin);
}

}  // namespace Quorin
