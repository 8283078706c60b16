// What a vehicle's own cameras and sensors tell of its driver, its surroundings, its load and its tank.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t HandsOffState, AlarmFlag, ReportFlag, PhoneAlarmFlag, PhoneReportFlag, NobeltFlag, NobeltReportFlag,
      PhoneLocalFlag;
  // Image is the one picture read by itself; ImageOther holds up to 16 more, of which
  // ImageOtherNum are filled.
  SCENE_IMAGE_INFO_EX Image, ImageOther[16];
  int32_t ImageOtherNum, VideosNum;
  RelatingVideoItem Videos[16];
  char VideoPath[256];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved1[4];
  // Besides Pictures this is the second object the record owns directly, so both have to be
  // released with it and neither may be shared by a plain copy.
  GpsInfo* GPS;  // owned, and there whatever was sent
  // A new field is paid for from here: an int32_t put in front would leave 740 bytes and keep the
  // total at 20808.
  uint8_t Reserved2[744];
};
static_assert(sizeof(DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO) == 20808);

struct DEV_EVENT_BLIND_SPOT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t AlarmLevel;
  int32_t ObjectInfoNum;
  // Lies in the record itself, 32 times over, which makes up most of its size. Only the first
  // ObjectInfoNum entries describe a neighbour.
  struct Neighbour {
    float LateralDistance;
    ZQ_MSG_OBJECT Object;
    uint8_t Reserved[256];
  } ObjectInfo[32];
  char VideoPath[256];
  GpsInfo GPS;
  int32_t TargetCount;
  uint32_t EventType;
  uint8_t Reserved[760];
};
static_assert(sizeof(DEV_EVENT_BLIND_SPOT_DETECTION_INFO) == 33992);

// UTCMS and EventID stand before PTS here but after it in the first record above. The records
// share names and not offsets, so one must not be read through a pointer to another.
struct DEV_EVENT_BLIND_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t UTCMS;
  int32_t EventID;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char VideoPath[256];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_BLIND_ALARM_INFO) == 2264);

struct DEV_EVENT_VEHICLE_STATE_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t UTCMS, ACK;
  char Status[32], TaskID[64];
  uint32_t OilTankage, CurrentFuel, ConsumptionOil, TotalUsedFuel, TotalDistance;
  int32_t ServiceDistance;
  int32_t AlarmFlag;    // from 0 to 2; -1 for any other
  int32_t CurrentGear;  // -1 when there was none
  uint32_t Speed;
  int32_t CoverStatus;  // 1 or 2; 0 for any other, as the next two
  int32_t LiftStatus, LoadStatus;
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_STATE_INFO) == 2152);

// With pointers of eight bytes Pictures starts at 200: 1040 less 512 reserved, 320 for the three
// texts and 8 for the pointer itself. PicturesNum fills the four bytes before it, so no reserved
// ones are needed.
struct DEV_EVENT_UNATTENDED_DETENTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  char VideoPath[256], PlateNumber[32], SN[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(DEV_EVENT_UNATTENDED_DETENTION_INFO) == 1040);

struct DEV_EVENT_ILLEGAL_CARRIAGE_INFO {
  int32_t Channel, Action;
  char Name[128], Class[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  // Brings PTS to a multiple of eight: 8 + 256 + 12 bytes come before, which is 276, and these
  // four make it 280.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved2[4];
  uint32_t UTCMS;
  int32_t EventID;
  VideoObjectFull Vehicle[10];
  // Both counts stand between the two arrays: VehicleNum is for the one before them, ObjectNum for
  // the one after. Each array has room for 10.
  int32_t VehicleNum, ObjectNum;
  VideoObjectFull Object[10];
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[52];
  uint32_t BusDoorStatus, IsTrunk;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  // PicturesNum counts what lies behind the pointer above, DetectRegionNum the points in use in
  // the array below.
  int32_t PicturesNum, DetectRegionNum;
  PointU16 DetectRegion[20];
  uint8_t Reserved4[1928];
};
static_assert(sizeof(DEV_EVENT_ILLEGAL_CARRIAGE_INFO) == 58848);

struct DEV_EVENT_ENCLOSURE_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  DateTimeMs CurrentTime;
  uint8_t Reserved1[8];
  // A list and not a set of flags: the first AlarmTypeNum entries each hold one number, so a speed
  // limit where loading is meant may read 1, 4. AlarmDetail works the same way with
  // AlarmDetailNum.
  int32_t AlarmType[9];    // 1 a speed limit, 2 and 3 where to drive, 4 and 5 where to load, 6 to 9 where to fly
  int32_t AlarmDetail[6];  // 1 in, 2 out, 3 too fast, 4 no longer, 5 near, 6 too high
  int32_t AlarmTypeNum, AlarmDetailNum, DriverNo, EnclosureID, LimitSpeed, CurrentSpeed;
  uint8_t Reserved2[4];
  GpsInfo GPS;
  int32_t PicturesNum;
  // Fills up the eight bytes begun by PicturesNum, ahead of the pointer.
  uint8_t Reserved3[4];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  uint8_t Reserved4[1008];
};
static_assert(sizeof(DEV_EVENT_ENCLOSURE_ALARM_INFO) == 3032);

// Holds no pointer among its own fields, unlike the record above, so nothing declared here has to
// be released.
struct DEV_EVENT_STEAL_OIL_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  Bool EventConfirm;
  int32_t DataType;  // 1 of now, 2 of before
  char CarNo[12];
  uint32_t CurOil;
  GpsInfo GPS;
  uint32_t OilTankage, OilDecreased, TimeZone, DSTTune;
  uint8_t Reserved[512];
};
// EventHeaderBlock counts towards this size as well, so a change to that shared base can stop the
// build here though no line of this record was touched.
static_assert(sizeof(DEV_EVENT_STEAL_OIL_INFO) == 2440);

}  // namespace Quorin
