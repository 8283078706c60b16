// A vehicle that passes a junction.
#pragma once
#include "zqprotocolstack/events/junction.h"

namespace Quorin::Stream {

struct TrafficJunction {
  int32_t Action, Index;
  char Name[128];
  uint8_t MainSeat, SlaveSeat;                // of SafeBeltStateNames
  uint8_t VehicleDirection, OpenStrobeState;  // direction 1 head, 2 tail
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  ZQ_MSG_OBJECT Object;
  int32_t Lane;
  uint32_t Breaking;  // a mask of what it did wrong
  DateTimeEx RedLightUTC;
  EventFileInfo FileInfo;
  int32_t Sequence, Speed;
  uint8_t JunctionDirection;  // 1 obverse, 2 reverse
  uint8_t LightState;
  uint8_t Reserved2;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Vehicle;
  uint32_t Flags;
  PictureSize Resolution;
  char RecordFile[128];
  WeighAndRadarInfo Custom;
  uint8_t Reserved3[8];
  uint8_t TextSource;
  GpsPoint GPS;
  Bool8 HasNonMotorFeature;
  uint8_t Bag, Umbrella, CarrierBag, Hat, Helmet, Sex, Age;  // of the rider, down to the clothes; sex 1 male, 2 female
  Rect UpperBodyColor, LowerBodyColor;
  uint8_t UpClothes, DownClothes;
  uint8_t Reserved4[154];
  int32_t TriggerType;
  uint8_t Reserved5[4];
  TrafficCarInfo TrafficCar;
  int32_t CardInfoNum;
  JunctionCard CardInfo[16];
  uint8_t Reserved6[4];
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved7[4];
  NonMotorObject NonMotor;
  int32_t TrackStatus;  // 0 to 2
  char SerialNo[128];
  Bool HasRealUTC;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC;
  uint8_t Reserved9[1872];
};
static_assert(sizeof(TrafficJunction) == 24848);
void Map(Fields f, TrafficJunction& r);

}  // namespace Quorin::Stream
