/*
 * Sends notifications to the attach requests for charging, uploads, raw data, barriers,
 * calibration and location, then reads the result from m_stuNotice. The method name in the message
 * is written out in full for each call. Where one request gets two notifications, the second shows
 * what happens to values already stored.
 */
#include "zqprotocolstack/robots/location.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/robots/charging.h"
#include "zqprotocolstack/robots/factory_tests.h"
#include "zqprotocolstack/robots/media_files.h"

// Both arguments are pasted in unescaped: method goes between quotes, params has to be JSON
// already.
static std::string Notice(const char* method, const char* params) {
  return R"({"method":")" + std::string(method) + R"(","params":)" + params + "}";
}

TEST(Location, Notifications) {
  CReqRobotChargingManagerAttach charge;
  EXPECT_TRUE(Accepts(charge, Notice("client.notifyRobotChargingState",
                                     R"({"State":"InitNotFinish","SerialNumber":"s","ErrorCode":3})")));
  // State is required, so this notice is rejected. ErrorCode 4 is stored nevertheless, while State
  // and SerialNumber keep the values of the first notice: a rejected notice does not leave the
  // structure untouched.
  EXPECT_FALSE(Accepts(charge, Notice("client.notifyRobotChargingState", R"({"ErrorCode":4})")));
  const NET_NOTIFY_ROBOTCHARGINGSTATE& c = charge.m_stuNotice;
  EXPECT_EQ(Values(c.State, c.SerialNumber, c.ErrorCode), "7 s 4");
  CReqRobotChargingModeManagerAttach mode;
  EXPECT_TRUE(Accepts(mode, Notice("client.notifyRobotChargingMode", R"({"Mode":"Auto","SerialNumber":"s"})")));
  EXPECT_EQ(Values(mode.m_stuNotice.Mode, mode.m_stuNotice.SerialNumber), "1 s");
  CReqRobotChargingPowerManagerAttach power;
  EXPECT_TRUE(
      Accepts(power, Notice("client.notifyRobotChargingPower", R"({"PowerOutput":{"Voltage":1,"Current":2}})")));
  // The PowerOutput object has no counterpart in the notice; its members sit there directly.
  EXPECT_EQ(Values(power.m_stuNotice.Voltage, power.m_stuNotice.Current), "1 2");
  CReqRobotKeyInfoManagerAttach key;
  EXPECT_TRUE(Accepts(key, Notice("client.notifyKeyInfo", R"({"keyInfo":{"KeyId":1,"Action":2}})")));
  EXPECT_EQ(Values(key.m_stuNotice.KeyId, key.m_stuNotice.Action), "1 2");

  CReqUploadStateAttach upload;
  // The description holds both TargetType 7 and targetType 3, and the capitalised key wins.
  // Members of fileDescription end up beside fileName in the one file record.
  EXPECT_TRUE(Accepts(upload, Notice("client.notifyUploadState", R"({"state":4,"fileInfo":{"fileName":"f",
      "startTime":"2024-01-02 03:04:05","fileDescription":{"TargetType":7,"targetType":3,"targetRect":[1,2,3,4],
      "taskEndTime":"2024-01-02 03:04:06","targetStatus":"a"}}})")));
  const NET_ROBOT_MEDIA_FILE_INFO& f = upload.m_stuNotice.fileInfo;
  EXPECT_EQ(Values(upload.m_stuNotice.state, f.fileName, f.startTime.Second, f.taskEndTime.Second, f.targetType,
                   f.targetRect[3], f.targetStatus),
            "4 f 5 6 7 4 a");
  // State 4 was taken over as it is, but 5 is stored as 0, and the notice is still accepted.
  EXPECT_TRUE(Accepts(upload, Notice("client.notifyUploadState", R"({"state":5,"fileInfo":{}})")));
  EXPECT_EQ(upload.m_stuNotice.state, 0);

  const auto raw = std::make_unique<CReqRobotRawDataAttach>();
  EXPECT_TRUE(Accepts(
      *raw, Notice("client.notifyRawData", R"({"time":4294967295,"odom":[1,2,3],"lidar":[4,5],"SerialNumber":"s"})")));
  // The time 4294967295 is the largest unsigned 32-bit number and would turn negative in a signed
  // field of that width. LidarCount comes from the length of the list.
  const NET_NOTIFY_RAWDATA& r = raw->m_stuNotice;
  EXPECT_EQ(Values(r.time, r.odom[2], r.LidarCount, r.lidar[1], r.SerialNumber), "4294967295 3 2 5 s");
  CReqRobotLidarBarrierAttach barrier;
  EXPECT_TRUE(Accepts(
      barrier, Notice("client.notifyLidarBarrier", R"({"Position":[1,2],"Angle":3,"lidarBarrierPositions":[[4,5]]})")));
  // A third coordinate does no harm, as y is still 2. The notice carries no barrier points, so
  // PointCount is 0 and the point sent before does not linger.
  EXPECT_TRUE(Accepts(barrier, Notice("client.notifyLidarBarrier", R"({"Position":[1,2,3],"Angle":4})")));
  const NET_NOTIFY_LIDARBARRIER& l = barrier.m_stuNotice;
  EXPECT_EQ(Values(l.Position.y, l.Angle, l.PointCount), "2 4 0");
  CReqAttachQRCalib code;
  EXPECT_TRUE(Accepts(code, Notice("client.notifyCalibQRInfo",
                                   R"({"SerialNumber":"s","CalibQRInfo":{"Id":"i","X":1,"Y":2,"Angle":3}})")));
  const NET_NOTIFY_CALIBQRINFO& q = code.m_stuNotice;
  EXPECT_EQ(Values(q.SerialNumber, q.Id, q.X, q.Y, q.Angle), "s i 1 2 3");
  CReqAttachLocation location;
  EXPECT_TRUE(Accepts(location, Notice("client.notifyLocation", R"({"SID":7,"Location":{"X":-5,"Y":9,"Angle":90}})")));
  const NET_NOTIFY_LOCATION& n = location.m_stuNotice;
  // Negative coordinates come through with their sign.
  EXPECT_EQ(Values(n.SID, n.X, n.Y, n.Angle), "7 -5 9 90");
}
