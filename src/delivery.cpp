#include "delivery.h"

#include "Json/value.h"
#include "config/analysis/counts.h"
#include "config/rules/rule_list.h"
#include "config/traffic/flow.h"
#include "zqprotocolstack/events/notification.h"
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/traffic_flow.h"
#include "zqprotocolstack/synopsis/rule.h"

namespace Quorin {

using Json::Value;

// Passes events to the receiver instead of collecting them in m_lstEvents.
class Delivery : public CReqRealPicture {
 public:
  explicit Delivery(const Receiver& receiver) : receiver_(receiver) {}

 protected:
  void PushEvent(EventRecord event) override { receiver_(event.type, event.structure.get(), event.size); }

 private:
  const Receiver& receiver_;
};

template <Key key> static bool DeliverEvents(const Value& root, const Receiver& receiver) {
  Delivery(receiver).ParseEventValue(root[key.name]);
  return true;
}

// Returns false when the rules can't be read, or when the device sent none. Without any rules, the receiver gets an
// empty list.
static bool DeliverRuleList(const Value& root, const Receiver& receiver) {
  const Context reading{true};
  const Fields rules(root["VideoAnalyseRule"], reading);
  RuleListInfo list = {};
  list.nRuleLen = int32_t(GetRuleBufferSize(rules));
  Arena buffer;
  if (list.nRuleLen) {
    list.pRuleBuf = static_cast<char*>(buffer.allocate(size_t(list.nRuleLen)));
    if (!list.pRuleBuf || !Map(rules, list)) return false;
  }
  receiver(0x1000001, &list, sizeof list);
  return list.nRuleLen;
}

static bool DeliverVideoStatSummary(const Value& root, const Receiver& receiver) {
  if (root["VideoStatSummary"].isNull()) return true;
  CFG_VIDEO_STAT_SUMMARY_INFO summary = {};
  Read(root["VideoStatSummary"], summary);
  receiver(0x1000000, &summary, sizeof summary);
  return true;
}

static bool DeliverTrafficFlowStat(const Value& root, const Receiver& receiver) {
  const Value& stat = root["TrafficFlowStat"];
  const uint32_t lanes = stat["Config"].isArray() ? stat["Config"].size() : 0;
  Arena memory;
  auto* config = static_cast<TrafficFlowStatConfig*>(memory.allocate(sizeof(TrafficFlowStatConfig)));
  if (!config) return false;
  if (lanes > 8) {  // the record itself has room for 8 lanes
    config->MaxMoreLanes = lanes - 8;
    config->MoreLanes = static_cast<TrafficFlowStatLane*>(memory.allocate((lanes - 8) * sizeof(TrafficFlowStatLane)));
    if (!config->MoreLanes) return false;
  }
  Read(stat, *config);
  receiver(0x1000004, config, sizeof *config);
  return true;
}

static bool DeliverVideoSynopsisRule(const Value& root, const Receiver& receiver) {
  Arena memory;
  NET_VIDEO_SYNOPSIS_ANALYSE_RULE rule = {.dwSize = sizeof rule, .DetailRuleLen = 4 << 20};
  rule.DetailRule = static_cast<char*>(memory.allocate(rule.DetailRuleLen));
  if (!rule.DetailRule) return false;
  ParseVideoSynopsisAnalyseRule(root["VideoSynopsisAnalyseRule"], rule);
  receiver(0x1000005, &rule, sizeof rule);
  return true;
}

enum class IfEmpty { Deliver, Skip };
template <Key key, class T, uint32_t type, IfEmpty ifEmpty>
static bool DeliverList(const Value& root, const Receiver& receiver) {
  if (!root[key.name].isArray()) return true;
  Arena arena;
  List<key, T> list = {};
  Read(root, list, &arena);
  if (arena.exhausted()) return false;
  if (list.count || ifEmpty == IfEmpty::Deliver) receiver(type, list.items, uint32_t(size_t(list.count) * sizeof(T)));
  return true;
}

bool ParseAnalyzerEventData(const char* json, const Receiver& receiver) {
  Value root;
  if (!Json::Parse(json, root)) return false;
  Delivery(receiver).ParseEventList(root);
  return true;
}

bool ParseDataByCallback(const char* json, const Receiver& receiver) {
  static constexpr struct {
    const char* name;
    bool (*deliver)(const Value& root, const Receiver& receiver);
  } Members[] = {
      {"VideoAnalyseRule", DeliverRuleList},
      {"Event", DeliverEvents<"Event">},
      {"EventList", DeliverEvents<"EventList">},
      {"ObjectList", DeliverList<"ObjectList", ZQ_MSG_OBJECT, 0x1000002, IfEmpty::Skip>},
      {"TrafficFlowStat", DeliverTrafficFlowStat},
      {"TrafficFlowStatInfo", DeliverList<"TrafficFlowStatInfo", TrafficQueueState, 0x1000003, IfEmpty::Deliver>},
      {"VideoStatSummary", DeliverVideoStatSummary},
      {"VideoSynopsisAnalyseRule", DeliverVideoSynopsisRule},
  };
  Value parsed;
  if (!Json::Parse(json, parsed)) return false;
  const Value& root = parsed;
  bool delivered = false;
  for (const auto& member : Members)
    if (root.isMember(member.name)) delivered = member.deliver(root, receiver);
  return delivered;
}

}  // namespace Quorin
