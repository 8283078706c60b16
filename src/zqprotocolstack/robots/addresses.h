// Requests that tell a robot the addresses from which it downloads files and to which it uploads its own, and a request
// that makes it upload a file.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ROBOT_SETUPLOADSERVERURL {
  uint32_t dwSize;
  char URL[256];
};
void Map(Fields f, NET_IN_ROBOT_SETUPLOADSERVERURL& r);
struct CReqRobotSetUploadServerURL : Request<"Robot.setUploadServerUrl", NET_IN_ROBOT_SETUPLOADSERVERURL> {};

struct NET_IN_ROBOT_SETDOWNLOADSERVERURL {
  uint32_t dwSize;
  char URL[256];
  int32_t Version;
};
void Map(Fields f, NET_IN_ROBOT_SETDOWNLOADSERVERURL& r);
struct CReqRobotSetDownloadServerURL : Request<"Robot.setDownloadServerUrl", NET_IN_ROBOT_SETDOWNLOADSERVERURL> {};

struct NET_IN_ROBOT_SETLOADMODELURL {
  uint32_t dwSize, Size;
  char URL[256], Md5[40];
};
static_assert(sizeof(NET_IN_ROBOT_SETLOADMODELURL) == 304);
void Map(Fields f, NET_IN_ROBOT_SETLOADMODELURL& r);
using NET_IN_ROBOT_SETSECURITYCONFIGURL = NET_IN_ROBOT_SETLOADMODELURL;
struct CReqRobotSetLoadModelUrl : Request<"Robot.setLoadModelUrl", NET_IN_ROBOT_SETLOADMODELURL> {};
struct CReqSetSecurityConfigUrl : Request<"Robot.setSecurityConfigUrl", NET_IN_ROBOT_SETSECURITYCONFIGURL> {};

struct NET_IN_ROBOTDEBUG_UPLOADFILE {
  uint32_t dwSize;
  char localFileName[256], url[256];
};
void Map(Fields f, NET_IN_ROBOTDEBUG_UPLOADFILE& r);
struct CReqRobotUploadFile : Order<"RobotDebug.uploadFile", NET_IN_ROBOTDEBUG_UPLOADFILE> {};

}  // namespace Quorin
