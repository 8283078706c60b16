// Rules for things, which run on the device: what triggers them, under which conditions, and what they do.
#pragma once
#include "zqprotocolstack/things/properties.h"

namespace Quorin {

struct NET_THINGS_CRON_INFO {
  char Cron[7][8];  // second, minute, hour, day of the month, month, day of the week, year
  uint8_t Reserved[256];
  int32_t CronType;  // 1 "quartz_cron", 2 "linux", which has no second and no year
};

struct NET_THINGS_RULE_TRIGGER_INFO {  // or a condition
  int32_t Uri;                         // 1 a time, 2 a property
  NET_THINGS_CRON_INFO Cron;
  char TimezoneID[64];
  uint8_t Reserved1[256];
  char ProductId[64], DeviceName[32], PropertyName[32], CompareType[8], CompareValue[32];
  int32_t CompareValueType;  // as in a property
  uint8_t Reserved2[1280];
};
struct NET_THINGS_RULE_ACTION_INFO {
  int32_t Uri;  // 1 sets a property
  char ProductId[64], DeviceName[32], PropertyName[32], PropertyValue[32];
  int32_t PropertyValueType;
  uint8_t Reserved[1280];
};

// The arrays are the caller's.
struct NET_THINGS_RULE_CONTENT_INFO {
  int32_t Type;  // 1 "IFTTT"; nothing is sent for any other
  int32_t TriggerNum;
  NET_THINGS_RULE_TRIGGER_INFO* Trigger;
  NET_THINGS_RULE_ACTION_INFO* Action;
  int32_t ActionNum, ConditionNum;
  NET_THINGS_RULE_TRIGGER_INFO* Condition;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_THINGS_RULE_CONTENT_INFO) == 1064);
struct NET_THINGS_RULE_CONTENT_OUT_INFO {
  int32_t Type;  // 1 "IFTTT"; 0 also for a rule that the record and its arrays can't hold as a whole
  int32_t MaxTriggerNum, TriggerNum;
  NET_THINGS_RULE_TRIGGER_INFO* Trigger;
  int32_t MaxActionNum, ActionNum;
  NET_THINGS_RULE_ACTION_INFO* Action;
  int32_t MaxConditionNum, ConditionNum;
  NET_THINGS_RULE_TRIGGER_INFO* Condition;
  uint8_t Reserved[1024];
};
// The content travels as a text of its own.
void Map(Fields f, NET_THINGS_RULE_CONTENT_INFO& r);
void Map(Fields f, NET_THINGS_RULE_CONTENT_OUT_INFO& r);

}  // namespace Quorin
