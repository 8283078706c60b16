#include "zqprotocolstack/things/rules.h"

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <string>

#include "Json/value.h"

namespace Quorin {

static void MapCron(Fields f, NET_THINGS_CRON_INFO& r) {
  f("CronType", r.CronType, Names("quartz_cron,linux").from(1).omitUnnamed());
  const int first = r.CronType == 1 ? 0 : 1;  // only "quartz_cron" has a second and a year
  int end = 0;                                // a schedule of an unknown type stays empty
  if (r.CronType == 1) end = 7;
  if (r.CronType == 2) end = 6;
  if (f.writing()) {
    std::string text;
    for (int i = first; i < end; ++i) {
      if (i > first) text += ' ';
      text.append(r.Cron[i], strnlen(r.Cron[i], sizeof r.Cron[i]));
    }
    return f["Cron"].store(text.c_str());
  }
  const char* text = f["Cron"].asText();
  for (int i = first; i < end; ++i) {
    const size_t length = std::strcspn(text, " ");
    std::snprintf(r.Cron[i], sizeof r.Cron[i], "%.*s", int(length), text);
    text += length + (text[length] == ' ');
  }
}

static void MapValue(Fields f, char (&text)[32], int32_t& type) {
  if (f.writing()) WriteThingText(f, text, sizeof text, type);
  else ReadThingText(f, text, sizeof text, type);
}

static void MapTrigger(Fields f, NET_THINGS_RULE_TRIGGER_INFO& r, const char* uris) {
  const Fields params = f["Params"];
  f.create();
  if (f.reading()) r = {};
  else if (r.Uri != 1 && r.Uri != 2) return;
  f("Uri", r.Uri, uris);
  if (r.Uri == 1) {
    MapCron(params, r.Cron);
    params("TimezoneID", r.TimezoneID);
  }
  if (r.Uri != 2) return;
  params("ProductId", r.ProductId);
  params("DeviceName", r.DeviceName);
  params("PropertyName", r.PropertyName);
  params("CompareType", r.CompareType);
  MapValue(params["CompareValue"], r.CompareValue, r.CompareValueType);
}

static void MapAction(Fields f, NET_THINGS_RULE_ACTION_INFO& r, const char* uris) {
  const Fields params = f["Params"];
  f.create();
  if (f.reading()) r = {};
  else if (r.Uri != 1) return;
  f("Uri", r.Uri, uris);
  if (r.Uri != 1) return;
  params("ProductId", r.ProductId);
  params("DeviceName", r.DeviceName);
  params("PropertyName", r.PropertyName);
  MapValue(params["PropertyValue"], r.PropertyValue, r.PropertyValueType);
}

template <class Content> static void MapContent(Fields f, Content& r) {
  static constexpr const char* Triggers = ",trigger/timer,trigger/device/property";
  static constexpr const char* Conditions = ",condition/timeRange,condition/device/property";
  f("Type", r.Type, ",IFTTT");
  for (int32_t i = 0; r.Trigger && i < r.TriggerNum; ++i) MapTrigger(f["Trigger"][i], r.Trigger[i], Triggers);
  for (int32_t i = 0; r.Action && i < r.ActionNum; ++i)
    MapAction(f["Action"][i], r.Action[i], ",action/device/setProperty");
  for (int32_t i = 0; r.Condition && i < r.ConditionNum; ++i) MapTrigger(f["Condition"][i], r.Condition[i], Conditions);
}

void Map(Fields f, NET_THINGS_RULE_CONTENT_INFO& r) {
  Json::Value content;
  const Context context{false};
  if (r.Type == 1) MapContent(Fields(&content, context), r);
  f.store(Json::Write(content).c_str());
}

// Returns whether `written` contains what `read` contains. Members such as strings and numbers may be missing in
// `written`, since the record doesn't have a field for each of them.
static bool ComesBack(const Json::Value& read, const Json::Value& written) {
  if (read.type() == Json::TypeObject && written.type() == Json::TypeObject) {
    for (const char* name : read.getMemberNames())
      if ((written.isMember(name) || read[name].size()) && !ComesBack(read[name], written[name])) return false;
    return true;
  }
  // A "quartz_cron" schedule without a year is written with a blank at its end.
  if (read.isString() && written.isString() && written.asString() == read.asString() + ' ') return true;
  if (!read.isArray() || !written.isArray())
    return read.isDouble() ? read.asDouble() == written.asDouble() : Json::Write(read) == Json::Write(written);
  for (int i = 0; i < int(read.size()); ++i)
    if (!ComesBack(read[i], written[i])) return false;
  return true;
}

static void Count(Fields list, const void* items, int32_t capacity, int32_t& count) {
  count = items && list.isArray() ? std::min(int32_t(list.size()), std::max(capacity, 0)) : 0;
}
void Map(Fields f, NET_THINGS_RULE_CONTENT_OUT_INFO& r) {
  f.preserve(r.MaxTriggerNum, r.Trigger, r.MaxActionNum, r.Action, r.MaxConditionNum, r.Condition);
  Json::Value parsed, written;
  if (!Json::Parse(f.asText(), parsed)) return;
  const Fields content(parsed, f.context());
  Count(content["Trigger"], r.Trigger, r.MaxTriggerNum, r.TriggerNum);
  Count(content["Action"], r.Action, r.MaxActionNum, r.ActionNum);
  Count(content["Condition"], r.Condition, r.MaxConditionNum, r.ConditionNum);
  MapContent(content, r);
  const Context writing{false};
  MapContent(Fields(&written, writing), r);
  if (!ComesBack(parsed, written)) r.Type = 0;
}

}  // namespace Quorin
