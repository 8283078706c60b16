// The maps by which a robot finds its way.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ROBOTMAPMANAGER_ADDMAP {
  uint32_t dwSize;
  char Name[64];
  uint32_t Size;
  char Version[32];
  uint8_t Reserved[8];
};
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_ADDMAP& r);
struct CReqRobotAddMap : Order<"RobotMapManager.addMap", NET_IN_ROBOTMAPMANAGER_ADDMAP> {};

struct NET_IN_ROBOTMAPMANAGER_REMOVEMAP {
  uint32_t dwSize;
  char Name[64];
};
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_REMOVEMAP& r);
struct CReqRobotRemoveMap : Order<"RobotMapManager.removeMap", NET_IN_ROBOTMAPMANAGER_REMOVEMAP> {};

struct NET_ROBOT_MAP_VERSION_INFO {
  char Name[64], Version[32];
  uint8_t Reserved[512];
};
struct NET_OUT_ROBOTMAPMANAGER_GETMAPVERSIONS {
  uint32_t dwSize;
  int32_t MaxCount, RetCount;            // capacity and count of Versions
  NET_ROBOT_MAP_VERSION_INFO* Versions;  // the caller's array, with `MaxCount` elements; must not be null
};
static_assert(sizeof(NET_OUT_ROBOTMAPMANAGER_GETMAPVERSIONS) == 24);
bool Map(Fields f, NET_OUT_ROBOTMAPMANAGER_GETMAPVERSIONS& r);
struct CReqRobotGetMapVersions
    : Request<"RobotMapManager.getMapVersions", NoRecord, NET_OUT_ROBOTMAPMANAGER_GETMAPVERSIONS> {};

struct NET_ROBOT_ISSUE_MAP_INFO {
  char Name[64], Version[32], URL[256], Message[256];
  int32_t Size;
  char Md5[544];
};
struct NET_IN_ROBOTMAPMANAGER_ISSUEMAPS {
  uint32_t dwSize;
  CountOrNone MapsNum;
  NET_ROBOT_ISSUE_MAP_INFO* Maps;
};
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_ISSUEMAPS& r);
struct CReqRobotIssuedMaps : Order<"RobotMapManager.IssueMaps", NET_IN_ROBOTMAPMANAGER_ISSUEMAPS> {};

struct NET_IN_ROBOTMAPMANAGER_UPLOADLOCALMAP {
  uint32_t dwSize;
  char url[256];
};
void Map(Fields f, NET_IN_ROBOTMAPMANAGER_UPLOADLOCALMAP& r);
struct CReqRobotQueryLocalMap : Order<"RobotMapManager.queryLocalMap"> {};
struct CReqRobotUploadLocalMap : Order<"RobotMapManager.uploadLocalMap", NET_IN_ROBOTMAPMANAGER_UPLOADLOCALMAP> {};
struct CReqRobotDeleteLocalMap : Order<"RobotMapManager.deleteLocalMap"> {};

struct NET_ROBOT_CURRENT_MAP_INFO {
  char Version[8], Name[32];
  uint8_t Reserved[512];
};
struct NET_OUT_ROBOTMAPMANAGER_GETCURRENTMAP {
  uint32_t dwSize;
  int32_t MapCount;
  NET_ROBOT_CURRENT_MAP_INFO Maps[8];
};
static_assert(sizeof(NET_OUT_ROBOTMAPMANAGER_GETCURRENTMAP) == 4424);
void Map(Fields f, NET_OUT_ROBOTMAPMANAGER_GETCURRENTMAP& r);
struct CReqRobotGetCurrentMap
    : NeedsParams<"RobotMapManager.getCurrentMap", NoRecord, NET_OUT_ROBOTMAPMANAGER_GETCURRENTMAP> {};

}  // namespace Quorin
