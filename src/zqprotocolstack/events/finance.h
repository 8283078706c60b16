// Alarms of a bank: at the counter, of a cabinet, and of valuables.
#pragma once
#include "zqprotocolstack/events/monitored_people.h"

namespace Quorin {

struct BankCounterHead : MonitoredRegionHead {
  int32_t HumanDetectRegionNum;
  Point16 HumanDetectRegion[20];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
};

struct DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO : BankCounterHead {
  uint8_t Reserved1[4];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO) == 96160);

struct DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO : BankCounterHead {
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint8_t Reserved[216];
};
static_assert(sizeof(DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO) == 96152);

struct CabinetSensor {
  double Value;
  char Unit[8];
  uint8_t Reserved[256];
};

struct DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO : SceneEventHead {
  char UserID[32], AlarmType[32];
  uint32_t Voltage, Percent;  // of a weak battery
  uint8_t Reserved1[256];
  CabinetSensor TempSensor, HumiditySensor;
  uint8_t Reserved2[1024];
  uint32_t AlarmLevel;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO) == 3104);

struct DEV_EVENT_GOODS_DETECTION_INFO : SceneEventHead {
  uint32_t RuleID, PresetID;
  EventFileInfo FileInfo;
  SCENE_IMAGE_INFO_EX SceneImage;
  Bool HasSceneImage;
  int32_t ObjectType;  // 1 money, 2 key, 3 seal, 4 card
  Bool MisReport;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_GOODS_DETECTION_INFO) == 2056);

}  // namespace Quorin
