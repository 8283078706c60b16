// Rules about things: left, taken, put somewhere, carried along, or inside of luggage.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct NET_OBJECT_APPEAR_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  uint32_t MinDuration, RepeatAlarmTime;
  int32_t Sensitivity;
  // Written only if it isn't 0.
  uint32_t DetectMode;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  int32_t FilterObjectListNum, FilterObjectList[16];  // 1 people, 2 vehicles, 3 bicycles
  Bool MovingTargetFilterEnable;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  uint32_t AlgId;
  char AlgName[128];
  uint32_t AlarmId;
};

struct NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t MinDuration;
  int32_t ReportInterval, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  // Up to 16 names in fixed slots of 32 bytes; ObjTypesNum tells how many are in use.
  char ObjTypes[16][32];
  int32_t ObjTypesNum;
};

// Declares its region itself, while NET_OBJECT_PLACEMENT_DETECTION_RULE_INFO derives from
// TaskRuleRegion. MapRegionRule is called for both kinds, so the member names matter to it as well
// as to the Map.
struct NET_ARTICLE_DETECTION_RULE_INFO {
  uint32_t MinDuration;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
  uint32_t Sensitivity;
  int32_t ActionNum, Action[8];  // 1 left, 2 taken away
};

struct NET_NEAR_OBJECT_DETECT_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t MinDuration, ReportInterval, Sensitivity;
  int32_t DetectObject;    // 1 a person, 2 an animal
  int32_t NearObjectType;  // 1 moving forklift, 2 silicon package, 3 a moving one, 4 one that is poured
};

// One of up to 64 regions of a rule, with an ID and points of its own.
struct NET_GROUND_THING_REGION {
  int32_t DetectRegionID;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint8_t Reserved[1024];
};
// 4 + 4 + 20 * 4 + 1024 = 1112. A new member has to take its bytes from Reserved, or the later
// elements of MultiDetectRegion move.
static_assert(sizeof(NET_GROUND_THING_REGION) == 1112);
struct NET_GROUND_THING_DETECTION_RULE_INFO {
  uint8_t Reserved[4];
  // Counts the elements of MultiDetectRegion, not points, and is also sent as a field.
  int32_t DetectRegionNum;
  NET_GROUND_THING_REGION MultiDetectRegion[64];
};

struct NET_MATERIAL_FLOW_STATUS_DETECTION_RULE_INFO : TaskRuleRegion<PointU16> {
  uint32_t MinDuration;
  int32_t ReportInterval;
  uint32_t Sensitivity;
};

struct NET_PIC_COMPARE_DETECTION_RULE_INFO {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t MinDuration, ReportInterval, Sensitivity;
  ExactGiven HasSizeFilter;
  NET_SIZE_FILTER_INFO SizeFilter;
  char ObjectType[16];
  // An empty name is a gap: it isn't written, but the names after it keep their index.
  char ObjectFilterType[32][32];
  CountOrNone ObjectFilterTypeNum;
};

struct NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO : TaskRuleRegion<RegionPoint> {
  uint32_t Sensitivity;
  // Any other number is left out when writing.
  int32_t Direction;  // 1 or 2, one more than the number sent
  // Any other number is written as 0, just like scheme 1.
  int32_t Scheme;     // 1 to 13, likewise
  // The number of elements in use in Objects, which has room for 128.
  uint32_t ObjectsNum;
  struct Object {
    int32_t Name;  // of XRayObjectTypeNames
    Bool Enable;
    int32_t Grade;
    Bool UploadEnable;
    uint32_t UploadSimilarity;
    uint8_t Reserved[640];
  } Objects[128];
  // Sent as it is, without the shift of Direction and Scheme; other numbers aren't written.
  int32_t ViewType;  // 0 or 1
};
// Five members of 4 bytes and 640 reserved ones make 660, which also fixes Bool at 4 bytes. The
// 128 objects lie back to back, so another size would move all but the first.
static_assert(sizeof(NET_XRAY_DETECTION_BY_OBJECT_RULE_INFO::Object) == 660);

}  // namespace Quorin
