// Rules that the device applies to its things: what triggers a rule, its conditions, and its actions.
#pragma once
#include "zqprotocolstack/things/properties.h"

namespace Quorin {

struct NET_THINGS_CRON_INFO {
  char Cron[7][8];  // second, minute, hour, day of the month, month, day of the week, year
  uint8_t Reserved[256];
  int32_t CronType;  // 1 "quartz_cron", 2 "linux", which has no second and no year
};

struct NET_THINGS_RULE_TRIGGER_INFO {  // a trigger or a condition
  int32_t Uri;                         // 1 a time, with Cron and TimezoneID; 2 a property, with the other members
  NET_THINGS_CRON_INFO Cron;
  char TimezoneID[64];
  uint8_t Reserved1[256];
  char ProductId[64], DeviceName[32], PropertyName[32], CompareType[8], CompareValue[32];
  int32_t CompareValueType;  // the type of CompareValue: 1 number, 2 boolean, 3 string
  uint8_t Reserved2[1280];
};
struct NET_THINGS_RULE_ACTION_INFO {
  int32_t Uri;  // 1 sets a property
  char ProductId[64], DeviceName[32], PropertyName[32], PropertyValue[32];
  int32_t PropertyValueType;  // the type of PropertyValue: 1 number, 2 boolean, 3 string
  uint8_t Reserved[1280];
};

// The content of a rule, to be written. The caller provides the arrays.
struct NET_THINGS_RULE_CONTENT_INFO {
  int32_t Type;  // 1 "IFTTT"; a request with any other type isn't sent
  int32_t TriggerNum;
  NET_THINGS_RULE_TRIGGER_INFO* Trigger;
  NET_THINGS_RULE_ACTION_INFO* Action;
  int32_t ActionNum, ConditionNum;
  NET_THINGS_RULE_TRIGGER_INFO* Condition;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_THINGS_RULE_CONTENT_INFO) == 1064);
// The content of a rule that is read. The caller provides the arrays and sets their capacities: MaxTriggerNum,
// MaxActionNum and MaxConditionNum.
struct NET_THINGS_RULE_CONTENT_OUT_INFO {
  int32_t Type;  // 1 "IFTTT"; 0 the rule can't be written back, for example because it doesn't fit into the record
  int32_t MaxTriggerNum, TriggerNum;
  NET_THINGS_RULE_TRIGGER_INFO* Trigger;
  int32_t MaxActionNum, ActionNum;
  NET_THINGS_RULE_ACTION_INFO* Action;
  int32_t MaxConditionNum, ConditionNum;
  NET_THINGS_RULE_TRIGGER_INFO* Condition;
  uint8_t Reserved[1024];
};
// The content of a rule is a string in the JSON, and that string is itself a JSON text.
void Map(Fields f, NET_THINGS_RULE_CONTENT_INFO& r);
void Map(Fields f, NET_THINGS_RULE_CONTENT_OUT_INFO& r);

}  // namespace Quorin
