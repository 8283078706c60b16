// Finds people and vehicles with their attributes in a picture, and searches for them in a device's database.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_STRUCTLIZE_PERSON_INFO {
  int32_t Sex;  // 1 male, 2 female
  uint8_t Reserved1, Call, Hat, Bag, Umbrella, Glasses;
  int32_t Emotion;  // code of FaceEmotionNames
  Color UpperBodyColor, LowerBodyColor;
  uint8_t Reserved2[256];
};

struct NET_STRUCTLIZE_VEHICLE_INFO {
  char PlateNumber[32];
  int32_t PlateCategory;  // code of PlateTypeNames
  Color PlateColor, VehicleColor;
  char VehicleLogo[32];
  uint16_t VehicleSubBrand, VehicleYearModel;
  int32_t VehicleWindowCount;
  Rect VehicleWindow[4];
  int32_t VehicleDirection;       // 1 head, 2 tail
  int32_t MasterBelt, SlaveBelt;  // 1 or 2, 0 any other or missing
  Rect MasterSunShield, SlaveSunShield;
  int32_t TagCount;
  Rect Tag[8];
  int32_t DropCount;
  Rect Drop[4];
  int32_t PaperBoxCount;
  Rect PaperBox[4];
  uint8_t Reserved[256];
};

struct NET_STRUCTLIZE_OBJECT_INFO {
  Point16 Point;
  uint32_t Width, Height;
  char ObjectType[16], Category[32];
  NET_STRUCTLIZE_PERSON_INFO Person;
  NET_STRUCTLIZE_VEHICLE_INFO Vehicle;
  uint8_t Reserved[512];
};

struct NET_STRUCTLIZE_DB_IMAGE {
  uint32_t Similarity;
  DateTime Time;
  uint32_t ObjectOffset, ObjectLength;
  char ObjectFilePath[260];
  uint32_t SceneOffset, SceneLength;
  char SceneFilePath[260];
  Rect ObjectRect;
  uint8_t Reserved[256];
};

struct NET_STRUCTLIZE_DB_OBJECT {
  uint32_t Channel;
  char ObjectType[16], Category[32];
  NET_STRUCTLIZE_PERSON_INFO Person;
  NET_STRUCTLIZE_VEHICLE_INFO Vehicle;
  int32_t ImageCount;
  NET_STRUCTLIZE_DB_IMAGE Images[4];
  uint8_t Reserved[512];
};

struct NET_STRUCTLIZE_RANGE {
  int32_t Lower, Upper;
};
struct NET_STRUCTLIZE_VEHICLE_CONDITION {
  char PlateNumber[32];
  int32_t PlateCategory;  // code of PlateTypeNames from 1 to 24; any other is written as ""
  Color PlateColor;
  uint32_t Reserved1;
  Color VehicleColor;
  char VehicleLogo[32];
  uint16_t VehicleSubBrand, VehicleYearModel;
  int32_t VehicleDirection;  // 1 head, 2 tail
  int32_t MasterBelt, SlaveBelt;
  uint8_t FindShield;  // with 1, SunShield is written; with 2, MasterShield and SlaveShield
  NET_STRUCTLIZE_RANGE SunShield;
  int32_t MasterShield, SlaveShield;
  Bool bDrop;  // whether Drop is written
  NET_STRUCTLIZE_RANGE Drop;
  Bool bPaperBox;  // whether PaperBox is written
  NET_STRUCTLIZE_RANGE PaperBox;
  Bool bTag;  // whether Tag is written
  NET_STRUCTLIZE_RANGE Tag;
  uint8_t Reserved2[256];
};

struct NET_STRUCTLIZE_IMAGE_CONDITION {
  int32_t ImageType;  // 1 GlobalSence, 2 Small
  uint32_t Offset, Length, Width, Height;
  Given32 bObjectRect;
  Rect ObjectRect;
  uint8_t Reserved[256];
};

struct NET_IN_OBJECTSTRUCTLIZE_DETECT_PIC {
  uint32_t dwSize;
  int32_t Width, Height;
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_IN_OBJECTSTRUCTLIZE_DETECT_PIC) == 32);
void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_DETECT_PIC& r);

struct NET_OUT_OBJECTSTRUCTLIZE_DETECT_PIC {
  uint32_t dwSize;
  int32_t count;
  NET_STRUCTLIZE_OBJECT_INFO objects[16];
};
static_assert(sizeof(NET_OUT_OBJECTSTRUCTLIZE_DETECT_PIC) == 25864);
void Map(Fields f, NET_OUT_OBJECTSTRUCTLIZE_DETECT_PIC& r);

struct NET_STRUCTLIZE_FIND_STATE {
  uint32_t dwSize;
  int32_t Token, Progress, CurrentCount;
};
static_assert(sizeof(NET_STRUCTLIZE_FIND_STATE) == 16);
struct NET_IN_OBJECTSTRUCTLIZE_ATTACH_FIND_STATE {
  uint32_t dwSize;
  int32_t tokenCount, tokens[8];
  void (*cbNotify)(uint64_t first, uint64_t second, const NET_STRUCTLIZE_FIND_STATE* states, uint32_t count,
                   uint64_t user);
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_OBJECTSTRUCTLIZE_ATTACH_FIND_STATE) == 56);
void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_ATTACH_FIND_STATE& r);

struct NET_IN_OBJECTSTRUCTLIZE_START_DB_FIND {
  uint32_t dwSize;
  int32_t channelCount, Channel[16];
  Given32 bTime;
  DateTime StartTime, EndTime;
  char ObjectType[16], Category[32];
  int32_t Similarity;
  NET_STRUCTLIZE_PERSON_INFO Person;
  NET_STRUCTLIZE_VEHICLE_CONDITION Vehicle;
  NET_STRUCTLIZE_IMAGE_CONDITION ObjectImage;
  int32_t featureRectCount;
  Rect ObjectFeatureRects[4];
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_IN_OBJECTSTRUCTLIZE_START_DB_FIND) == 1296);
void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_START_DB_FIND& r);

struct NET_OUT_OBJECTSTRUCTLIZE_START_DB_FIND {
  uint32_t dwSize;
  int32_t totalCount;
  uint8_t Reserved1[8];
  uint32_t token;
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_OUT_OBJECTSTRUCTLIZE_START_DB_FIND) == 24);
void Map(Fields f, NET_OUT_OBJECTSTRUCTLIZE_START_DB_FIND& r);

struct NET_IN_OBJECTSTRUCTLIZE_DO_DB_FIND {
  uint32_t dwSize;
  uint8_t Reserved1[12];
  int32_t beginNumber, count;
  int32_t NeedData;  // 0 to 3; any other is written as 0
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_IN_OBJECTSTRUCTLIZE_DO_DB_FIND) == 32);
void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_DO_DB_FIND& r);

struct NET_OUT_OBJECTSTRUCTLIZE_DO_DB_FIND {
  uint32_t dwSize;
  int32_t found, count;
  NET_STRUCTLIZE_DB_OBJECT objects[16];
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_OUT_OBJECTSTRUCTLIZE_DO_DB_FIND) == 79328);
bool Map(Fields f, NET_OUT_OBJECTSTRUCTLIZE_DO_DB_FIND& r);

struct StructuredObjectsPage {
  NET_IN_OBJECTSTRUCTLIZE_DO_DB_FIND Page;
  int32_t token;
};
void Map(Fields f, StructuredObjectsPage& r);

struct CReqObjectStructlizeDetectPic : NeedsParams<"ObjectStructlize.detectPic", NET_IN_OBJECTSTRUCTLIZE_DETECT_PIC,
                                                   NET_OUT_OBJECTSTRUCTLIZE_DETECT_PIC> {};

// Passes the progress of searches to cbNotify. GetResult returns 1 after the reply, and 2 after cbNotify was called.
class CReqObjectStructlizeAttachFindState
    : public Request<"ObjectStructlize.attachFindState", NET_IN_OBJECTSTRUCTLIZE_ATTACH_FIND_STATE> {
 public:
  CReqObjectStructlizeAttachFindState() { m_emProc = Proc::Session; }
  void SetRequest(const RequestInfo& info, const NET_IN_OBJECTSTRUCTLIZE_ATTACH_FIND_STATE& in, uint64_t first,
                  uint64_t second) {
    Request::SetRequest(info, in);
    m_nFirst = first;
    m_nSecond = second;
  }

 protected:
  bool ParseResult(const Json::Value& root) override;

  uint64_t m_nFirst = 0, m_nSecond = 0;
};

struct CReqObjectStructlizeAttachStartDBFind
    : ReadsRefusals<"ObjectStructlize.startDBFind", NET_IN_OBJECTSTRUCTLIZE_START_DB_FIND,
                    NET_OUT_OBJECTSTRUCTLIZE_START_DB_FIND> {};
struct CReqObjectStructlizeDoDBFind
    : Request<"ObjectStructlize.doDBFind", StructuredObjectsPage, NET_OUT_OBJECTSTRUCTLIZE_DO_DB_FIND> {};
struct CReqObjectStructlizeStopDBFind : Request<"ObjectStructlize.stopDBFind", One<"token", uint32_t>> {};

}  // namespace Quorin
