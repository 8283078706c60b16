// Alarms about smart homes and buildings, for example about scenes, services, lights and sirens. Also confirmations of
// published information.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct KeltoUserInformation : EventHeaderBlock {
  struct Parameter {
    char Name[128];
    float Value;
    uint8_t Reserved[512];
  } Paramter[6];
  int32_t ParamterNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(KeltoUserInformation) == 5996);

struct KeltoServiceAlarm : EventHeaderBlock {
  char ServiceAlarm[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(KeltoServiceAlarm) == 2260);

struct VellundLightingState {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VellundLightingState) == 1068);

struct SmartHomeGetAuthorized : ActionTimeHead {
  Bool IsTest;
  uint8_t Reserved[1020];
};
static_assert(sizeof(SmartHomeGetAuthorized) == 1064);

struct ReqSmartHomeSceneUpdate : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(ReqSmartHomeSceneUpdate) == 1064);

struct HomeSceneChange {
  char SceneID[32], Name[128];
  Bool Online;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HomeSceneChange) == 1188);

struct JablotronAlarm {
  int32_t Index, Action;
  uint8_t Reserved1[128];
  int32_t AlarmType;  // 1 intrusion, 2 fire, 3 panic, 4 armed, 5 disarmed, 6 PG
  uint32_t DefenceZone;
  TimeOfDay JablotronTimestamp;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(JablotronAlarm) == 1180);

struct AlarmServiceStart {
  int32_t Action;
  int32_t ServiceStatus;  // the number in the JSON (0 to 4), otherwise -1
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx UTC, RealUTC;
  uint8_t Reserved2[128];
};
static_assert(sizeof(AlarmServiceStart) == 216);

struct PublishInfoConfirm {
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx UTC, RealUTC;
  char DeviceIP[64], DeviceUserID[64], ReadInfoID[256][32];
  int32_t ReadInfoIDNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(PublishInfoConfirm) == 8912);

struct LeFunctionStatusSync {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  int32_t Function;  // 1 white light, 2 siren, 3 lens mask, 4 "SupperLight", 5 "VlogState"
  Bool Status;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LeFunctionStatusSync) == 1204);

}  // namespace Quorin::Stream
