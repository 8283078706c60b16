// Where a robot is, and the data by which it finds its position, such as laser measurements and QR codes.
#pragma once
#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

struct RobotScanPoint {  // sent as [x, y]; a shorter array is invalid
  int32_t x, y;
};
bool Map(Fields f, RobotScanPoint& r);

struct NET_NOTIFY_RAWDATA {
  uint64_t time;
  int32_t odom[3];
  uint8_t Reserved1[132];
  int32_t LidarCount, lidar[1024];
  char SerialNumber[32];
  uint8_t Reserved2[484];
};
void Map(Fields f, NET_NOTIFY_RAWDATA& r);
struct CReqRobotRawDataAttach : RobotAttach<"RobotSlam.attachRawData", "client.notifyRawData", NET_NOTIFY_RAWDATA> {};

struct NET_NOTIFY_LIDARBARRIER {
  RobotScanPoint Position;
  int32_t Angle, PointCount;
  RobotScanPoint Points[1024];
  char SerialNumber[32];
  uint8_t Reserved[480];
};
void Map(Fields f, NET_NOTIFY_LIDARBARRIER& r);
struct CReqRobotLidarBarrierAttach
    : RobotAttach<"RobotSlam.attachLidarBarrier", "client.notifyLidarBarrier", NET_NOTIFY_LIDARBARRIER> {};

struct NET_IN_ROBOTSLAM_ASSIGNZONE {
  uint32_t dwSize;
  char ZoneName[32];
};
void Map(Fields f, NET_IN_ROBOTSLAM_ASSIGNZONE& r);
struct CReqRobotAssignZone : Request<"RobotSlam.assignZone", NET_IN_ROBOTSLAM_ASSIGNZONE> {};

struct NET_IN_ROBOTSLAM_GETPOINTCLOUDDATA {
  uint32_t dwSize;
  RobotPosition Position;
  int32_t Angle;
  uint32_t Width, Height;
};
static_assert(sizeof(NET_IN_ROBOTSLAM_GETPOINTCLOUDDATA) == 24);
void Map(Fields f, NET_IN_ROBOTSLAM_GETPOINTCLOUDDATA& r);
struct NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA {
  uint32_t dwSize;
  int32_t Result, PointCount;
  RobotScanPoint Points[1024], Position;
  int32_t Angle;
};
static_assert(sizeof(NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA) == 8216);
void Map(Fields f, NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA& r);
struct CReqGetPointCloudData : NeedsParams<"RobotSlam.getPointCloudData", NET_IN_ROBOTSLAM_GETPOINTCLOUDDATA,
                                           NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA> {};

struct NET_IN_ROBOT_SETQRCLIBPARAM {
  uint32_t dwSize;
  int32_t Direction;
  char Id[64];
};
static_assert(sizeof(NET_IN_ROBOT_SETQRCLIBPARAM) == 72);
void Map(Fields f, NET_IN_ROBOT_SETQRCLIBPARAM& r);
struct CReqSetQRCalibParam : Request<"Robot.setQRClibParam", NET_IN_ROBOT_SETQRCLIBPARAM> {};

struct NET_NOTIFY_CALIBQRINFO {
  char SerialNumber[32], Id[64];
  int32_t X, Y, Angle;
  uint8_t Reserved[764];
};
void Map(Fields f, NET_NOTIFY_CALIBQRINFO& r);
struct CReqAttachQRCalib : Attach<"Robot.attachCalibQRInfo", "client.notifyCalibQRInfo", NET_NOTIFY_CALIBQRINFO> {};
struct CReqDetachQRCalib : Request<"Robot.detachCalibQRInfo", One<"SID", uint32_t>> {};

struct NET_NOTIFY_LOCATION {
  uint32_t SID;
  int32_t X, Y, Angle;
  uint8_t Reserved[512];
};
void Map(Fields f, NET_NOTIFY_LOCATION& r);
struct CReqAttachLocation : Attach<"MountedRobot.attachLocation", "client.notifyLocation", NET_NOTIFY_LOCATION> {};
struct CReqDetachLocation : Request<"MountedRobot.detachLocation", One<"SID", uint32_t>> {};

}  // namespace Quorin
