// Events about payments, goods on shelves and scales, stacked material, and cigarettes.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct PosItem {
  char Name[32];
  double Price, Quantity, Amount;
  char Unit[8];
  uint8_t Reserved[256];
};
static_assert(sizeof(PosItem) == 320);
void Map(Fields f, PosItem& r);  // for reading only

struct DEV_EVENT_POSEXCHANGE_INFO : PlainEventHead {
  char DealNum[16], CardID[16];
  uint8_t Reserved1[4];
  int32_t ItemListNum;
  PosItem* ItemList;
  struct Rect Rect;
  Color FrontColor;
  uint32_t FontSize;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_POSEXCHANGE_INFO) == 1288);

struct DEV_EVENT_DEPOSIT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t EventID;
  PointList DetectRegion;
  char RegionName[64];
  uint32_t StackThreshold, GridState;
  ImageRefIndexed ImageInfo;
  uint8_t Reserved1[44];
  ImageRefIndexed DepositImageInfo;
  uint8_t Reserved2[1068];
  uint32_t MaskOffset, MaskLength;
  uint8_t Reserved3[1016];
  int32_t SceneType;  // the number in the JSON (0 or 1), otherwise -1
  uint8_t Reserved4[4];
};
static_assert(sizeof(DEV_EVENT_DEPOSIT_DETECTION_INFO) == 2568);

struct PlatformImage {
  uint32_t Offset, Length, Width, Height;
  char FilePath[260];
  uint8_t Reserved[512];
};
struct DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO : PlainEventHead {
  int32_t Class, PresetID;
  uint8_t Reserved1[124];
  int32_t CandidatesNum;
  struct Candidate {
    uint32_t Similarity;
    int32_t Type;  // the number in the JSON (0 to 27), otherwise 0
    uint8_t Reserved[1024];
  } Candidates[100];
  PlatformImage ImageInfo, FruitImage;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_WEIGHING_PLATFORM_DETECTION_INFO) == 106120);

struct DEV_EVENT_INTELLI_SHELF_INFO : PlainEventHead {
  int32_t Class;
  uint32_t AreaID, PresetID;
  int32_t Percent;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint8_t Reserved[1016];
};
static_assert(sizeof(DEV_EVENT_INTELLI_SHELF_INFO) == 2016);

struct DEV_EVENT_CONSUMPTION_EVENT_INFO : PlainEventHead {
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint32_t RecNo, BlockId;
  int32_t Type;      // 1 entry, 2 exit
  int32_t Status;    // the number in the JSON (0 or 1), otherwise -1
  int32_t CardType;  // the number in the JSON (0 to 19), otherwise -1
  int32_t UserType;  // the number in the JSON (0 to 8), otherwise -1
  uint32_t CardStatus;
  int32_t Method;  // the number in the JSON (1 to 48), otherwise 0
  char CardNo[16], ReaderID[32], UserID[12];
  int32_t ErrorCode;
  char SnapURL[128];
  uint32_t Similarity;
  int32_t EventType;  // the number in the JSON (0 to 3), otherwise -1
  uint32_t ConsumptionAmount, RechargeAmount;
  char TransactionSerialNumber[128];
  int32_t ImageInfoNum;
  struct Image {
    int32_t Type;  // the number in the JSON (0 to 5), otherwise -1
    uint32_t Offset, Length, Width, Height;
    uint8_t Reserved[64];
  } ImageInfo[6];
  char LastTransactionSerialNumber[128];
  uint8_t Reserved[900];
};
static_assert(sizeof(DEV_EVENT_CONSUMPTION_EVENT_INFO) == 2128);

struct DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO : EventHeaderBlock {
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  int32_t Class;
  uint32_t UTCMS;
  uint32_t EventID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t CigaretteCaseNum;
  struct Case {
    char CigaretteType[128];
    uint32_t CigaretteNum;
    uint8_t Reserved[1020];
  } CigaretteCase[50];
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_CIGARETTE_CASE_DETECTION_INFO) == 59904);

}  // namespace Quorin
