// Events of security checks: what X-ray machines and security gates find, and what is found when a package is unpacked.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

struct XRayViewPicture {
  int32_t ViewType, ImageType;  // the numbers in the JSON (0 or 1), otherwise -1
  uint32_t Offset, Length;
  uint8_t Reserved[1024];
};
struct XRayRelatedPicture {
  // The number in the JSON (0 to 2, but only 0 or 1 in DEV_EVENT_XRAY_DETECT_PACKAGE_INFO), otherwise -1.
  int32_t ImageType;
  uint32_t Offset, Length;
  uint8_t Reserved[64];
};
struct XRayCustomInfo {
  int32_t ViewType;  // the number in the JSON (0 or 1), otherwise -1
  char SerialNumber[128];
  uint8_t Reserved[124];
};
struct XRayBarCode {
  int32_t CodeNum;
  char Code[32][128];
  uint32_t ImageOffset, ImageLength;
  uint8_t Reserved[504];
};

struct DEV_EVENT_XRAY_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Class;
  int32_t Grade;  // the number in the JSON (0 to 2), otherwise -1
  uint8_t Reserved1[132];
  int32_t FirstInsideNum;
  XRayObjectItem FirstInside[32];  // the first elements of pstuInside
  int32_t FirstSlaveViewInsideNum;
  XRayObjectItem FirstSlaveViewInside[32];  // the first elements of pstuSlaveViewInside
  int32_t ImageInfoNum;
  // If "ImageInfo" is missing, one element with ImageType 1, for the notification's binary data, decrypted if needed.
  XRayViewPicture ImageInfo[8];
  int32_t XRayCustomInfoNum;
  struct XRayCustomInfo XRayCustomInfo[4];
  char PackageTag[32];
  int32_t PackageModel;  // the number in the JSON (0 or 1), otherwise -1
  int32_t RelatedImageInfoNum;
  XRayRelatedPicture RelatedImageInfo[8];
  int32_t BarCodeInfoNum;
  XRayBarCode BarCodeInfo[32];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  int32_t JudgeRemotely;  // the number in the JSON (0 or 1), otherwise -1
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint64_t CutTimeMS;
  uint8_t Reserved4[56];
  int32_t InChannel, OutChannel;  // -1 if missing in "RelatedChannel", 0 if "RelatedChannel" itself is missing
  uint8_t Reserved5[32];
  uint32_t InsideNum, SlaveViewInsideNum;
  XRayObjectItem *pstuInside, *pstuSlaveViewInside;
  WaybillInfo* pstuWaybillInfo;
  int32_t WaybillInfoNum;
  uint8_t Reserved6[220];
};
static_assert(sizeof(DEV_EVENT_XRAY_DETECTION_INFO) == 168064);

struct GateCandidate {
  char UID[32], GroupID[64];
  int32_t Sex;  // code of GenderNames
  char Name[64];
  CalendarDate Birthday;
  uint8_t Reserved1[12];
  char Country[3], Province[64], City[64], HomeAddress[128];
  uint8_t Reserved2;
  int32_t CertificateType;  // 1 identity card, 2 passport, 3 military, 4 student, 5 police, 6 lawyer
  char ID[32], ExamineeNumber[64], ExamineeRoomNumber[64], ExamineeSeatNumber[64];
  uint8_t Reserved3[828];
  uint32_t Similarity;
  uint8_t Reserved4[260];
};
static_assert(sizeof(GateCandidate) == 1768);

struct GateAlarmInfo {
  uint32_t Position, ObjectType;
  uint8_t Reserved[128];
};
struct GatePosition {
  int32_t Code;  // the number in the JSON (0 to 17), otherwise -1
};
struct GatePicture {
  uint32_t Offset, Length;
  uint8_t Reserved[24];
};

// Several arrays of the JSON are in this record twice. The copy whose name begins with First has a smaller capacity.
struct DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  int32_t Direction, Level;  // the number in the JSON plus 1; 0 if missing
  int32_t ChannelIn, ChannelOut;
  GatePicture SceneImage;
  uint8_t Reserved2[32];
  int32_t FirstPositionsNum;
  GatePosition FirstPositions[18];
  GatePicture FaceImage;
  struct {        // all members are 0 if "FaceInfo" is missing
    int32_t Sex;  // 0 male or any other, 1 female, 2 unknown
    uint32_t Age;
    int32_t Emotion;      // the number in the JSON (0 to 11), otherwise -1
    int32_t Glass;        // the number in the JSON (0 to 2), otherwise -1
    int32_t Mask, Beard;  // the number in the JSON plus 1; 1 if missing or negative
    uint32_t Attractive;
    uint8_t Reserved1[4];
    int32_t Mouth, Eye;  // the number in the JSON plus 1; 1 if missing or negative
    float Temperature;
    int32_t TempUnit;  // the number in the JSON (0 to 2), otherwise -1
    int32_t TempType;  // the number in the JSON (0 to 3), otherwise -1
  } FaceInfo;
  uint8_t Reserved3[1028];
  int32_t CandidatesNum;
  GateCandidate Candidates[50];
  uint32_t DoorRegion;
  int32_t FirstAlarmPositionsNum;
  uint32_t FirstAlarmPositions[18];
  int32_t PositionNum;
  GatePosition Position[128];
  int32_t AlarmPositionNum;
  uint32_t AlarmPosition[128];
  int32_t FirstAlarmInfosNum;
  GateAlarmInfo FirstAlarmInfos[32];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
  uint32_t PartitionRow, PartitionColumn;
  GatePicture CandidateImages[16];
  int32_t CandidateImagesNum;
  int32_t AlarmInfoNum;
  GateAlarmInfo AlarmInfo[128];
  uint8_t Reserved6[500];
};
static_assert(sizeof(DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO) == 114824);

// If "CheckInfo" is missing, all members from CheckUTC to OtherContraband are 0.
struct DEV_EVENT_XRAY_UNPACKING_CHECK_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  uint32_t CheckUTC, CheckUTCMS;
  char PackageTag[32];
  struct Image {
    uint32_t ImageType, Offset, Length;
    uint8_t Reserved[128];
  } RelatedImage[64];
  int32_t RelatedImageNum;
  uint32_t AlarmTime;
  char CitizenName[128];
  int32_t Sex;  // code of GenderNames
  char CitizenIDNo[20];
  uint32_t Age;
  uint8_t Reserved1[1024];
  int32_t ContrabandClassNum;
  int32_t ProcessMode;  // the number in the JSON (0 to 5), otherwise -1
  char Checker[128], AlarmLocation[256];
  int32_t ContrabandClass[64];  // codes of XRayObjectTypeNames
  uint8_t Reserved2[512];
  struct Other {
    char Text[32];  // the name of the class if its code in ContrabandClass is 0
    uint8_t Reserved[256];
  } OtherContraband[64];
  uint8_t Reserved3[256];
  int32_t EventID;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(DEV_EVENT_XRAY_UNPACKING_CHECK_INFO) == 31224);

struct XRayPackagePicture {
  int32_t Type;  // 1 energy, 2 colour, 3 coloured overlay, 4 visible light
  uint32_t Offset, Length, WorkDirID;
  char Path[128];
  uint32_t FileID, Width, Height, XOffset, YOffset;
  uint8_t Reserved[128];
};
static_assert(sizeof(XRayPackagePicture) == 292);

struct XRayPackageChannel {
  uint32_t Channel;
  int32_t ImageListNum;
  XRayPackagePicture ImageList[16];
  struct {
    uint32_t Offset, Length, Width, Height;
  } Background;
  uint8_t Reserved1[128];
  int32_t InsideNum;
  struct Item {
    uint32_t ID;
    struct Rect BoundingBox;
    int32_t Grade;  // the number in the JSON (0 to 2), otherwise -1
    uint32_t Similarity;
    int32_t Type, SubType, GroupType;  // codes of XRayObjectTypeNames
    uint8_t Reserved[128];
  } Inside[16];
  uint8_t Reserved2[4];
  struct Rect Rect;  // Rect, TimeMS and UTCTimeMS say where and when the package appeared
  uint64_t TimeMS, UTCTimeMS;
  uint8_t Reserved3[128];
  uint8_t PartFlag;  // the number in the JSON plus 1; 0 if missing, 1 if negative
  uint8_t Reserved4[255];
};
static_assert(sizeof(XRayPackageChannel) == 7936);

struct DEV_EVENT_XRAY_DETECT_PACKAGE_INFO {
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Channel, EventID, Class;
  uint32_t PackageID;
  char ModelName[512];
  uint8_t Reserved1[4];
  XRayPackageChannel ChannelInfoList[32];
  int32_t ChannelInfoListNum;
  int32_t RelatedImageInfoNum;
  XRayRelatedPicture RelatedImageInfo[32];
  XRayPackagePicture ImageList[16];  // from "AllChannelInfoList" in the JSON
  int32_t ImageListNum;
  uint8_t Reserved2[256];
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1020];
  int32_t Action;
  uint32_t UTCMS;
  uint8_t Reserved5[1020];
};
static_assert(sizeof(DEV_EVENT_XRAY_DETECT_PACKAGE_INFO) == 264120);

}  // namespace Quorin
