// Searches for packages that an X-ray machine has scanned, and gets the path of a recording to download.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/inspection/statistics.h"

namespace Quorin {

struct NET_IN_XRAY_PACKAGE_START_FIND {
  uint32_t dwSize;
  int32_t TimeOrder;                         // the number in the JSON plus 1: 1 or 2; any other is not written
  DateTime StartTime, EndTime;               // only written if both are set
  int32_t SimilarityRange[2];                // 0 to 255
  int32_t ObjectTypeCount, ObjectTypes[32];  // codes of XRayObjectTypeNames; 0 is written as ""
  int32_t ObjectTypeNameCount;
  char ObjectTypeNames[32][288];  // further types, by their names
};
static_assert(sizeof(NET_IN_XRAY_PACKAGE_START_FIND) == 9416);
void Map(Fields f, NET_IN_XRAY_PACKAGE_START_FIND& r);

struct XRayPackageOffset {
  uint32_t Token, Offset;
};
void Map(Fields f, XRayPackageOffset& r);

struct NET_XRAY_PACKAGE_OBJECT_INFO {
  int32_t Type;   // code of XRayObjectTypeNames; 0 if only TypeName names the type
  int32_t Grade;  // 0 to 2, -1 any other or missing
  uint32_t Similarity;
  char TypeName[32];
  uint8_t Reserved[100];
};
static_assert(sizeof(NET_XRAY_PACKAGE_OBJECT_INFO) == 144);
struct NET_XRAY_PACKAGE_VIEW_INFO {
  int32_t ViewType;  // 0 to 2; 0 any other or missing
  uint32_t EnergyLength;
  char EnergyPath[128];
  uint32_t ColorLength;
  char ColorPath[128];
  uint32_t ColorOverlayLength;
  char ColorOverlayPath[128];
  NET_XRAY_PACKAGE_OBJECT_INFO Objects[32];
  int32_t ObjectCount;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_PACKAGE_VIEW_INFO) == 6036);
struct NET_XRAY_PACKAGE_FIND_INFO {
  DateTime Time;
  int32_t ChannelIn, ChannelOut;
  char User[128];
  NET_XRAY_PACKAGE_VIEW_INFO View[2];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_PACKAGE_FIND_INFO) == 13256);
struct NET_OUT_XRAY_PACKAGE_FIND_NEXT {
  uint32_t dwSize;
  int32_t MaxCount, RetCount;
  uint8_t Reserved[4];
  NET_XRAY_PACKAGE_FIND_INFO* Records;  // the caller's array, with `MaxCount` elements
};
static_assert(sizeof(NET_OUT_XRAY_PACKAGE_FIND_NEXT) == 24);
void Map(Fields f, NET_OUT_XRAY_PACKAGE_FIND_NEXT& r);

struct CReqStartFindXRayPkg : Request<"XRayPackageFind.startFind", NET_IN_XRAY_PACKAGE_START_FIND, StatisticsToken> {};
struct CReqSetFindXRayPkgOffset : Request<"XRayPackageFind.setFindOffset", XRayPackageOffset> {};
struct CReqDoFindXRayPkg : NeedsParams<"XRayPackageFind.findNext", StatisticsPage, NET_OUT_XRAY_PACKAGE_FIND_NEXT> {};
struct CReqStopFindXRayPkg : Request<"XRayPackageFind.stopFind", One<"Token", uint32_t>> {};

struct NET_IN_XRAY_DOWNLOAD_RECORD {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t Channel;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_IN_XRAY_DOWNLOAD_RECORD) == 1076);
void Map(Fields f, NET_IN_XRAY_DOWNLOAD_RECORD& r);
struct NET_OUT_XRAY_DOWNLOAD_RECORD {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  char Path[128];
  uint64_t Size;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_OUT_XRAY_DOWNLOAD_RECORD) == 1168);
void Map(Fields f, NET_OUT_XRAY_DOWNLOAD_RECORD& r);
struct CReqXRayDownloadRecord
    : Request<"XRayRecordDownload.getRecord", NET_IN_XRAY_DOWNLOAD_RECORD, NET_OUT_XRAY_DOWNLOAD_RECORD> {};

}  // namespace Quorin
