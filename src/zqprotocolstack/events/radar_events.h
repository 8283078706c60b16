// What radars, sonars and roadside sensors find, alone or together with a camera.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/stay.h"
#include "zqprotocolstack/records/analysed_object.h"

namespace Quorin {

struct DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t UTCMS;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, AlarmFlag;
  int32_t UpDownGoing;  // -1 when there was none
  struct Track {
    int32_t TrackID, Speed, Longitude, Latitude;
    char TargetUUID[32];
  } TrackObject;
  uint8_t Reserved2[224];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2044];
};
static_assert(sizeof(DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO) == 2576);

struct NET_DEV_EVENT_COLLISION_CONFLICT_INFO : EventHeaderBlock {
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID;
  float Position[3];
  uint8_t Reserved1[28];
  double GPSPosition[3];
  uint8_t Reserved2[128];
  NET_VIDEO_ANALYSE_OBJECT Objects[4];
  int32_t ObjectsNum;
  uint32_t LeftTime, Type;
  float ConflictLevel, Confidence;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NET_DEV_EVENT_COLLISION_CONFLICT_INFO) == 83784);

struct DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  DateTime LocaleTime, RadarStartTime;
  struct Link : EventLinkInfo {
    uint32_t LinkDayNightState;
    char RadarLinkState[32];
  } LinkInfo;
  uint8_t Reserved1[108];
  VideoObjectFull Objects[32];
  int32_t ObjectsNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO) == 92680);

struct DEV_EVENT_SONAR_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t AlarmType;
  char DeviceCode[128], DeviceName[128], AlarmDate[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SONAR_ALARM_INFO) == 2520);

}  // namespace Quorin
