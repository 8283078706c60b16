// An object that a video analysis tracks, with details such as its position, speed, size and plate.
#pragma once
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

struct NET_LOCATED_AREA {
  char szIDStr[16];
  int32_t nType;
  uint8_t Reserved[60];
};
static_assert(sizeof(NET_LOCATED_AREA) == 80);

struct NET_ORIGINAL_OBJECT {
  int32_t nID, nChannel;
  RectU16 stuBoundingBox;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_ORIGINAL_OBJECT) == 272);

struct NET_LAST_DETECTED_OBJECT {
  int32_t nID, nChannel;
  uint64_t nTimeStamp;
  uint8_t Reserved[48];
};
static_assert(sizeof(NET_LAST_DETECTED_OBJECT) == 64);

struct NET_VIDEO_ANALYSE_OBJECT {
  uint32_t nObjectID;
  int32_t emObjectType;  // code of ObjectTypeNames
  float fSpeed;
  uint8_t Reserved1[4];
  double dbGPSPosition[3];
  uint8_t Reserved2[128];
  ZQ_MSG_OBJECT stuPlate, stuVehicle;
  NonMotorObject stuNonMotor;
  int32_t nLaneID;
  float fAcceleration, fPosition[3];
  uint8_t Reserved3[28];
  float fSize[3];
  uint8_t Reserved4[28];
  float fYaw, fPitch, fRoll;
  uint8_t Reserved5[28];
  float fVelocity[3];
  uint8_t Reserved6[28];
  char szBrandYearText[64];
  NET_LOCATED_AREA stuLocatedAreas[4];
  int32_t nLocatedAreaNum, nOriginalObjectNum;
  NET_ORIGINAL_OBJECT stuOriginalObjects[8];
  NET_LAST_DETECTED_OBJECT stuLastDetected[8];
  int32_t nLastDetectedNum;
  uint8_t Reserved7[260];
  int32_t nObjectSource;
  uint8_t Reserved8[580];
};
static_assert(sizeof(NET_VIDEO_ANALYSE_OBJECT) == 20328);
void Map(Fields f, NET_VIDEO_ANALYSE_OBJECT& r);  // for reading only

}  // namespace Quorin
