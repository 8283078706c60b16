#include "zqprotocolstack/robots/location.h"

namespace Quorin {

bool Map(Fields f, RobotScanPoint& r) {
  if (f.reading() && (!f.isArray() || f.size() < 2)) return false;
  Map(f[0], r.x);
  Map(f[1], r.y);
  return true;
}

void Map(Fields f, NET_NOTIFY_RAWDATA& r) {
  f("time", r.time);
  f.all("odom", r.odom);
  f("lidar", r.lidar, r.LidarCount);
  f("SerialNumber", r.SerialNumber);
}
void Map(Fields f, NET_NOTIFY_LIDARBARRIER& r) {
  f("Position", r.Position);
  f("Angle", r.Angle);
  f("lidarBarrierPositions", r.Points, r.PointCount);
  f("SerialNumber", r.SerialNumber);
}
void Map(Fields f, NET_IN_ROBOTSLAM_ASSIGNZONE& r) { f("ZoneName", r.ZoneName); }

void Map(Fields f, NET_IN_ROBOTSLAM_GETPOINTCLOUDDATA& r) {
  f("Angle", r.Angle);
  f("Position", r.Position);
  f["Range"]("Height", r.Height);
  f["Range"]("Width", r.Width);
}
void Map(Fields f, NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA& r) {
  f("Angle", r.Angle);
  f("Result", r.Result);
  f("Position", r.Position);
  f("PointCloudPositions", r.Points, r.PointCount);
}

void Map(Fields f, NET_IN_ROBOT_SETQRCLIBPARAM& r) {
  f("Id", r.Id);
  f("Direction", r.Direction);
}
void Map(Fields f, NET_NOTIFY_CALIBQRINFO& r) {
  f("SerialNumber", r.SerialNumber);
  const Fields info = f["CalibQRInfo"];
  info("Id", r.Id);
  info("X", r.X);
  info("Y", r.Y);
  info("Angle", r.Angle);
}
void Map(Fields f, NET_NOTIFY_LOCATION& r) {
  f("SID", r.SID);
  const Fields location = f["Location"];
  location("X", r.X);
  location("Y", r.Y);
  location("Angle", r.Angle);
}

}  // namespace Quorin
