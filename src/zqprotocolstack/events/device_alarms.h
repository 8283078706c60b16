// What a device reports of its alarm inputs, its picture, its sound and its infrared filter.
#pragma once
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

// The place in the list is the stored number, with 0 for the empty first name, so new names go at
// the end. The words must match the incoming text letter for letter. Being inline, the list is one
// object for all files that include it.
inline constexpr Names DefenceAreaTypeNames =
    ",Intime,Delay,Fullday,Follow,Medical,Panic,Fire,FulldaySound,FulldaySlient,Entrance1,Entrance2,Inside,Outside,"
    "PeopleDetect,Robbery";

// Pictures and the communication record are stored inline, so this structure has no picture list
// to release separately.
struct DEV_EVENT_VIDEOMOTION_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  // A single byte before a 4-byte integer, so the compiler leaves three bytes of padding behind
  // it.
  uint8_t Action;
  int32_t SenseMethod;  // of SensorTypeNames
  int32_t DefenceAreaType;
  uint8_t Reserved2[4];
  GpsInfo GPS;
  char UserID[32], UserName[128], SN[32];
  Bool ExAlarmIn;
  NET_EVENT_PIC_INFO Pictures[32];
  // Must stay within the 32 entries above.
  int32_t PicturesNum;
  uint8_t Reserved3[7172];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1536];
};
static_assert(sizeof(DEV_EVENT_VIDEOMOTION_INFO) == 20776);

// Time is the moment of the picture, while RealUTC further down counts only when HasRealUTC is
// set.
struct DEV_EVENT_VIDEOBLIND_INFO {
  EventCommonInfo Common;
  DateTimeEx Time;  // of the picture
  char DriverID[32];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char VideoPath[256];
  // Describes one picture by index, offset and length. Each entry takes 16 bytes, and ImageInfoNum
  // says how many of the six are used.
  struct Image {
    int32_t IndexInData;
    uint32_t Offset, Length;
    int32_t Type;  // 0 or 1; -1 for any other
  } ImageInfo[6];
  int32_t ImageInfoNum;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  // Counts the entries of the next array, whose room is 16.
  int32_t RelatingVideoInfoNum;
  RelatingVideoItem RelatingVideoInfo[16];
  uint8_t Action;
  uint8_t Reserved2[7];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved3[980];
};
static_assert(sizeof(DEV_EVENT_VIDEOBLIND_INFO) == 17272);

// Holds the details of several kinds of alarm side by side, not in a union: Percent goes with
// LowerPower, AlarmInChannel with AlarmIn, and Value with Unit. AlarmType names the kind.
struct DEV_EVENT_PROFILEALARMTRANSMIT_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  int32_t Action;
  DateTimeEx UTC;
  int32_t SenseMethod;  // of SensorTypeNames
  int32_t DevSrcType;   // 1 digital, 2 analogue, 3 a smart lock
  char UserID[32];
  int32_t AlarmType;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  // Together with the fields after it, this leaves Value at offset 536, a multiple of 8, without
  // hidden padding.
  uint8_t Reserved1[4];
  int32_t Percent;  // of the power left
  uint8_t Reserved2[128];
  int32_t AlarmInChannel;
  uint8_t Reserved3[128];
  double Value;  // of the sensor
  char Unit[32];
  uint8_t Reserved4[256];
  char SN[32], SnapURL[128];
  uint32_t AlarmLevel;
  uint8_t Reserved5[252];
};
static_assert(sizeof(DEV_EVENT_PROFILEALARMTRANSMIT_INFO) == 1248);

struct DEV_EVENT_AUDIOABNORMAL_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  int32_t Decibel, Frequency;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  // Stands between Flags and AlarmType as 4 bytes, which the total of 1272 depends on.
  PictureSize Resolution;
  uint32_t AlarmType;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_AUDIOABNORMAL_INFO) == 1272);

struct DEV_EVENT_MULTISCENESWITCH_INFO {
  EventCommonInfo Common;
  uint8_t Action;
  uint8_t Reserved[1031];
};
// Action and Reserved make 1032 bytes, which leaves 184 for Common.
static_assert(sizeof(DEV_EVENT_MULTISCENESWITCH_INFO) == 1216);

struct DEV_EVENT_VIDEOSTATIC_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  // An unsigned integer of 4 bytes here, not the double of most neighbours, so fractions cannot be
  // kept.
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Mode;  // 1 indoor, 2 outdoor
  uint8_t Action;
  uint8_t Reserved2[1027];
};
static_assert(sizeof(DEV_EVENT_VIDEOSTATIC_INFO) == 1216);

// The same as the static picture structure but for Mode, and so 4 bytes shorter.
struct DEV_EVENT_VIDEOTIMING_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Action;
  uint8_t Reserved2[1027];
};
// Adds up as 4 + 128 + 8 + 4 + 36 + 4 + 1 + 1027, with 36 for the UTC time.
static_assert(sizeof(DEV_EVENT_VIDEOTIMING_INFO) == 1212);

struct DEV_EVENT_VIDEOUNFOCUS_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  // Follows the 8-byte PTS at offset 144 and takes 36 bytes, so Action falls on 180.
  DateTimeEx UTC;
  int32_t Action;
  uint8_t Reserved[4096];
};
static_assert(sizeof(DEV_EVENT_VIDEOUNFOCUS_INFO) == 4280);

// Has no Name, unlike the other structures here, so shared code cannot count on one.
struct DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO {
  int32_t Channel, Action, EventID;
  DateTimeEx UTC;
  double PTS;
  int32_t Type;  // the disorder that is over
  uint8_t Reserved[260];
};
static_assert(sizeof(DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO) == 320);

struct DEV_EVENT_IRCUT_MODE_SWITCH_INFO {
  int32_t Channel, Action;
  // Takes the 128 bytes that Name has in other events, so PTS stays at offset 136.
  uint8_t Reserved1[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t Mode;   // 1 automatic, 2 day, 3 night
  int32_t State;  // 1 day, 2 night
  uint8_t Reserved2[512];
};
// The fields up to State end at 192, and the 512 spare bytes make 704.
static_assert(sizeof(DEV_EVENT_IRCUT_MODE_SWITCH_INFO) == 704);

}  // namespace Quorin
