/*
 * Checks the robot services in both directions: the messages that requests send, the replies they
 * take and the notifications that reach them once attached. For sending, Call gives a text to
 * compare with a table. For receiving, Accepts passes a message to a request, after which the
 * values are read from m_stuOut for replies and m_stuNotice for notifications. The same cases also
 * stand in maps_test.cpp, control_test.cpp and location_test.cpp, so a change to the expected
 * texts or values concerns both places.
 */
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/robots/addresses.h"
#include "zqprotocolstack/robots/charging.h"
#include "zqprotocolstack/robots/control.h"
#include "zqprotocolstack/robots/factory_tests.h"
#include "zqprotocolstack/robots/location.h"
#include "zqprotocolstack/robots/maps.h"
#include "zqprotocolstack/robots/media_files.h"

// Supplies the result of true, so the tests below vary only params. These must be complete JSON,
// since nothing is quoted or escaped here.
static std::string Reply(const char* params) { return R"({"result":true,"params":)" + std::string(params) + "}"; }
// Puts a notification together from its full method name and its params. There is no result
// member, which sets it apart from a reply.
static std::string Notice(const char* method, const char* params) {
  return R"({"method":")" + std::string(method) + R"(","params":)" + params + "}";
}

TEST(RobotServices, Sent) {
  // Passed to the map request by pointer, so it has to stay alive while the table is built.
  NET_ROBOT_ISSUE_MAP_INFO map = {"n", "v", "u", "m", 1, "5"};
  const auto file = std::make_unique<CReqRobotAddFile>();
  // States how many entries of Files are in use; the expected message has exactly one.
  file->m_stuIn.FileCount = 1;
  file->m_stuIn.Files[0] = {1, "u", "l", "p"};
  CReqUploadFile upload;
  // Times left as {} are sent as a row of zeros, not left out. The structure is flat, but the
  // message puts everything from the serial number on into a fileDescription object within
  // fileInfo. The 2 before the file record becomes autoDelete true.
  upload.m_stuIn = {0, {2}, {"f", {2024, 1, 2, 3, 4, 5}, {}, "s", "t", "k", {}, "v", {1, 2, 3, 4}, "r", "a", 6, {}}};
  CReqRobotDeleteFile remove;
  // The leading 2 is the number of names given; both are sent in the FileName list, and the last
  // value, 3, as fileType.
  remove.m_stuIn = {0, 2, {"a", "b"}, "p", 3};
  // Each row pairs the text a request produces with the text expected. Order in the structure and
  // in the message can differ: uploadFile takes the local name first and the address second.
  // Numbers without a word of their own, such as light operation 4 or dock answer 5, are sent as
  // an empty string, and a map count of -1 sends null in place of a list.
  const std::pair<std::string, const char*> cases[] = {
      {Call<CReqRobotAddMap>({0, "n", 1, "v", {}}), R"(RobotMapManager.addMap {"Name":"n","Size":1,"Version":"v"})"},
      {Call<CReqRobotRemoveMap>({0, "n"}), R"(RobotMapManager.removeMap {"Name":"n"})"},
      {Call<CReqRobotIssuedMaps>({0, {1}, &map}), R"(RobotMapManager.IssueMaps {"Maps":[{"Name":"n","Version":"v",
          "URL":"u","Message":"m","Size":1,"Md5":"5"}]})"},
      {Call<CReqRobotIssuedMaps>({0, {-1}, &map}), "RobotMapManager.IssueMaps null"},
      {Call<CReqRobotUploadLocalMap>({0, "u"}), R"(RobotMapManager.uploadLocalMap {"url":"u"})"},
      {Call<CReqRobotSetWorkMode>({0, -1}), R"(Robot.setWorkMode {"Mode":-1})"},
      {Call<CReqRobotUploadFile>({0, "l", "u"}), R"(RobotDebug.uploadFile {"url":"u","localFileName":"l"})"},
      {Call<CReqLightControl>({0, 1, 3}), R"(Robot.lightControl {"LightType":1,"Operation":"Flicker"})"},
      {Call<CReqLightControl>({0, 1, 4}), R"(Robot.lightControl {"LightType":1,"Operation":""})"},
      {Call<CReqRobotConfirmInElevator>({0, 1, "i"}), R"(Robot.confirmInElevator {"ID":"i","State":1})"},
      {Call<CReqRobotSetUploadServerURL>({0, "u"}), R"(Robot.setUploadServerUrl {"URL":"u"})"},
      {Call<CReqRobotSetDownloadServerURL>({0, "u", 1}), R"(Robot.setDownloadServerUrl {"URL":"u","Version":1})"},
      {Call<CReqSetSecurityConfigUrl>({0, 1, "u", "5"}),
       R"(Robot.setSecurityConfigUrl {"URL":"u","Md5":"5","Size":1})"},
      {Call<CReqRobotACKChargingDock>({0, 0}), R"(RobotChargingStation.ackChargingDock {"Ack":"UnknownDevice"})"},
      {Call<CReqRobotACKChargingDock>({0, 5}), R"(RobotChargingStation.ackChargingDock {"Ack":""})"},
      {Call<CReqRobotControlLight>({0, 65535, 1, 2}),
       R"(RobotFactoryTester.controlLight {"mask":65535,"color":1,"intervalTime":2})"},
      {Call<CReqRobotControlVoice>({0, 1}), R"(RobotFactoryTester.controlVoice {"voiceId":1})"},
      {Call<CReqRobotAssignZone>({0, "z"}), R"(RobotSlam.assignZone {"ZoneName":"z"})"},
      {Call<CReqGetPointCloudData>({0, {1, 2}, 3, 640, 480}),
       R"(RobotSlam.getPointCloudData {"Position":[1,2],"Angle":3,"Range":{"Width":640,"Height":480}})"},
      {Call<CReqSetQRCalibParam>({0, -1, "i"}), R"(Robot.setQRClibParam {"Id":"i","Direction":-1})"},
      {Call(*file), R"(RobotMediaFileManager.addFile {"fileList":[{"fileType":1,"url":"u","localFileName":"l",
          "purposeDir":"p"}]})"},
      {Call(remove), R"(RobotMediaFileManager.deleteFile {"FileName":["a","b"],"fileType":3,"purposeDir":"p"})"},
      {Call(upload), R"(RobotMediaFileManager.uploadFile {"autoDelete":true,"fileInfo":{"fileName":"f",
          "startTime":"2024-01-02 03:04:05","endTime":"0000-00-00 00:00:00","fileDescription":{"serialNumber":"s",
          "targetID":"t","taskID":"k","taskEndTime":"0000-00-00 00:00:00","targetType":6,"targetViewID":"v",
          "targetAnalyseResult":"r","targetStatus":"a","targetRect":[1,2,3,4]}}})"},
      {Call<CReqDetachUploadState>({5}), R"(RobotMediaFileManager.detachUploadState {"proc":5})"},
  };
  for (const auto& [sent, expected] : cases) {
    const std::string text = expected;
    // The blank after the method name splits the text; adding 1 keeps the blank with the name, so
    // "Robot.setWorkMode " ends the first part and the brace begins the second. JSON with blanks
    // of its own is no trouble, as only the first one counts.
    const size_t blank = text.find(' ') + 1;
    // The expected JSON may contain source line breaks and indentation, so it passes through Line
    // before the comparison, and the name does not.
    EXPECT_EQ(sent, text.substr(0, blank) + Line(text.substr(blank)));
  }
}

TEST(RobotServices, Replies) {
  NET_ROBOT_MAP_VERSION_INFO versions[2] = {};
  CReqRobotGetMapVersions maps;
  // Attaches the caller's array with room for two entries. Without this step the request would
  // have nowhere to put the versions it reads.
  maps.m_stuOut = {24, 2, 0, versions};
  EXPECT_TRUE(Accepts(maps, Reply(R"({"Versions":[{"Name":"a","Version":"1"}]})")));
  EXPECT_EQ(Values(maps.m_stuOut.RetCount, versions[0].Name, versions[0].Version), "1 a 1");
  CReqRobotGetCurrentMap current;
  EXPECT_TRUE(Accepts(current, Reply(R"({"Infos":[{"Name":"a","Version":"1234567890"}]})")));
  // The version text is longer than its field: 1234567890 is cut to 1234567, and the reply still
  // counts as accepted.
  EXPECT_EQ(Values(current.m_stuOut.MapCount, current.m_stuOut.Maps[0].Name, current.m_stuOut.Maps[0].Version),
            "1 a 1234567");

  CReqRobotGetBlockInfo blocks;
  EXPECT_TRUE(Accepts(blocks, Reply(R"({"BlockInfos":[[1,2],[3]]})")));
  const RobotPosition* b = blocks.m_stuOut.BlockInfos;
  // Both blocks are counted although the second has only an x; the coordinate it lacks reads as 0.
  EXPECT_EQ(Values(blocks.m_stuOut.BlockInfosNum, b[0].y, b[1].x, b[1].y), "2 2 3 0");
  NET_ROBOT_NET_DEVICE_INFO devices[1] = {};
  CReqRobot_GetNetDevices net;
  // Here the count of results comes before the room, the other way round from the map versions
  // above. With room for 1, the second device in the reply is left out.
  net.m_stuOut = {24, 0, 1, devices};
  EXPECT_TRUE(Accepts(net, R"({"params":{"Devices":[{"Name":"a","Class":"b","Type":"c","IP":"d","Port":1,
      "SerialNo":"e"},{}]}})"));
  const NET_ROBOT_NET_DEVICE_INFO& d = devices[0];
  EXPECT_EQ(Values(net.m_stuOut.RetCount, d.Name, d.Class, d.Type, d.IP, d.Port, d.SerialNo), "1 a b c d 1 e");
  // A negative room together with empty params leads to rejection.
  net.m_stuOut.MaxCount = -1;
  EXPECT_FALSE(Accepts(net, Reply("{}")));
  CReqRobotGetWorkMode mode;
  EXPECT_TRUE(Accepts(mode, Reply(R"({"Mode":3})")));
  EXPECT_EQ(mode.m_stuOut.Mode, 3u);
  // The same request accepted Mode 3 just before, so the missing key alone makes this reply fail.
  EXPECT_FALSE(Accepts(mode, Reply("{}")));
  CReqRobotGetEnvInfo air;
  EXPECT_TRUE(Accepts(air, Reply(R"({"Humiture":1.5,"Temperature":21.5})")));
  EXPECT_EQ(Values(air.m_stuOut.Humiture, air.m_stuOut.Temperature), "1.5 21.5");
  CReqRobotGetArmPoseInfo arm;
  EXPECT_TRUE(Accepts(arm, Reply(R"({"x":1,"y":2,"z":3,"rx":4,"ry":5,"rz":6.5})")));
  const NET_OUT_ROBOT_GETARMPOSEINFO& p = arm.m_stuOut;
  EXPECT_EQ(Values(p.x, p.y, p.z, p.rx, p.ry, p.rz), "1 2 3 4 5 6.5");

  CReqRobotGetChargingInfo charge;
  EXPECT_TRUE(Accepts(charge, Reply(R"({"State":"Docked","Mode":"Manual","ErrorCode":3,"PowerOutput":{"Voltage":24.5,
      "Current":1.25}})")));
  const NET_OUT_ROBOTCHARGINGSTATION_GETCHARGINGINFO& c = charge.m_stuOut;
  // State and Mode are numbered separately, which is why Docked and Manual can both be 2. Voltage
  // and Current come from the nested PowerOutput.
  EXPECT_EQ(Values(c.State, c.Mode, c.ErrorCode, c.Voltage, c.Current), "2 2 3 24.5 1.25");
  CReqRobotGetPreventFallingInfo falls;
  EXPECT_TRUE(Accepts(falls, Reply(R"({"value":[1,2,3,4,5]})")));
  // The fifth value is dropped, and the count follows what was stored, not what was sent.
  EXPECT_EQ(Values(falls.m_stuOut.Count, falls.m_stuOut.Value[3]), "4 4");
  CReqRobotGetUSBList usb;
  EXPECT_TRUE(Accepts(usb, Reply(R"({"infos":[{"Vid":1,"Pid":2}]})")));
  EXPECT_EQ(Values(usb.m_stuOut.Count, usb.m_stuOut.Devices[0].Vid, usb.m_stuOut.Devices[0].Pid), "1 1 2");
  CReqRobotGetMediaFileCaps files;
  EXPECT_TRUE(Accepts(files, Reply(R"({"caps":{"MaxPageSize":9}})")));
  EXPECT_EQ(files.m_stuOut.MaxPageSize, 9u);
  CReqGetPointCloudData cloud;
  EXPECT_TRUE(Accepts(cloud, Reply(R"({"Angle":1,"Result":2,"Position":[3,4],"PointCloudPositions":[[5,6]]})")));
  const NET_OUT_ROBOTSLAM_GETPOINTCLOUDDATA& o = cloud.m_stuOut;
  // Position and cloud points are arrays of two numbers in the message and x and y here.
  EXPECT_EQ(Values(o.Angle, o.Result, o.Position.x, o.PointCount, o.Points[0].y), "1 2 3 1 6");
}

TEST(RobotServices, Notifications) {
  CReqRobotChargingManagerAttach charge;
  EXPECT_TRUE(Accepts(charge, Notice("client.notifyRobotChargingState",
                                     R"({"State":"InitNotFinish","SerialNumber":"s","ErrorCode":3})")));
  // Lacking its State, the notice is refused, but only after ErrorCode 4 has been stored. The
  // values checked below therefore mix both notices: state 7 and serial number s from the first,
  // the error code from the second.
  EXPECT_FALSE(Accepts(charge, Notice("client.notifyRobotChargingState", R"({"ErrorCode":4})")));
  const NET_NOTIFY_ROBOTCHARGINGSTATE& c = charge.m_stuNotice;
  EXPECT_EQ(Values(c.State, c.SerialNumber, c.ErrorCode), "7 s 4");
  CReqRobotChargingModeManagerAttach mode;
  EXPECT_TRUE(Accepts(mode, Notice("client.notifyRobotChargingMode", R"({"Mode":"Auto","SerialNumber":"s"})")));
  EXPECT_EQ(Values(mode.m_stuNotice.Mode, mode.m_stuNotice.SerialNumber), "1 s");
  CReqRobotChargingPowerManagerAttach power;
  EXPECT_TRUE(
      Accepts(power, Notice("client.notifyRobotChargingPower", R"({"PowerOutput":{"Voltage":1,"Current":2}})")));
  EXPECT_EQ(Values(power.m_stuNotice.Voltage, power.m_stuNotice.Current), "1 2");
  CReqRobotKeyInfoManagerAttach key;
  EXPECT_TRUE(Accepts(key, Notice("client.notifyKeyInfo", R"({"keyInfo":{"KeyId":1,"Action":2}})")));
  EXPECT_EQ(Values(key.m_stuNotice.KeyId, key.m_stuNotice.Action), "1 2");

  CReqUploadStateAttach upload;
  // With TargetType 7 and targetType 3 both present, 7 is the one stored. Only seconds differ
  // between the two times, so 5 and 6 tell startTime and taskEndTime apart.
  EXPECT_TRUE(Accepts(upload, Notice("client.notifyUploadState", R"({"state":4,"fileInfo":{"fileName":"f",
      "startTime":"2024-01-02 03:04:05","fileDescription":{"TargetType":7,"targetType":3,"targetRect":[1,2,3,4],
      "taskEndTime":"2024-01-02 03:04:06","targetStatus":"a"}}})")));
  const NET_ROBOT_MEDIA_FILE_INFO& f = upload.m_stuNotice.fileInfo;
  EXPECT_EQ(Values(upload.m_stuNotice.state, f.fileName, f.startTime.Second, f.taskEndTime.Second, f.targetType,
                   f.targetRect[3], f.targetStatus),
            "4 f 5 6 7 4 a");
  // An upload state of 5 is stored as 0, unlike the 4 before it, and an empty fileInfo does not
  // cause rejection.
  EXPECT_TRUE(Accepts(upload, Notice("client.notifyUploadState", R"({"state":5,"fileInfo":{}})")));
  EXPECT_EQ(upload.m_stuNotice.state, 0);

  const auto raw = std::make_unique<CReqRobotRawDataAttach>();
  // The time sent is 2^32 - 1, the top of the unsigned 32-bit range, and has to arrive without a
  // change of sign.
  EXPECT_TRUE(Accepts(
      *raw, Notice("client.notifyRawData", R"({"time":4294967295,"odom":[1,2,3],"lidar":[4,5],"SerialNumber":"s"})")));
  const NET_NOTIFY_RAWDATA& r = raw->m_stuNotice;
  // LidarCount is not in the message; it is the number of lidar values, here 2.
  EXPECT_EQ(Values(r.time, r.odom[2], r.LidarCount, r.lidar[1], r.SerialNumber), "4294967295 3 2 5 s");
  CReqRobotLidarBarrierAttach barrier;
  EXPECT_TRUE(Accepts(
      barrier, Notice("client.notifyLidarBarrier", R"({"Position":[1,2],"Angle":3,"lidarBarrierPositions":[[4,5]]})")));
  // This notice has one coordinate too many and no barrier points. It is accepted, y remains 2,
  // and PointCount is 0 although the notice before it brought a point.
  EXPECT_TRUE(Accepts(barrier, Notice("client.notifyLidarBarrier", R"({"Position":[1,2,3],"Angle":4})")));
  const NET_NOTIFY_LIDARBARRIER& l = barrier.m_stuNotice;
  EXPECT_EQ(Values(l.Position.y, l.Angle, l.PointCount), "2 4 0");
  CReqAttachQRCalib code;
  EXPECT_TRUE(Accepts(code, Notice("client.notifyCalibQRInfo",
                                   R"({"SerialNumber":"s","CalibQRInfo":{"Id":"i","X":1,"Y":2,"Angle":3}})")));
  const NET_NOTIFY_CALIBQRINFO& q = code.m_stuNotice;
  // The calibration values come from an object of their own, whereas the serial number lies next
  // to it in params; the notice holds them all on one level.
  EXPECT_EQ(Values(q.SerialNumber, q.Id, q.X, q.Y, q.Angle), "s i 1 2 3");
  CReqAttachLocation location;
  EXPECT_TRUE(Accepts(location, Notice("client.notifyLocation", R"({"SID":7,"Location":{"X":-5,"Y":9,"Angle":90}})")));
  const NET_NOTIFY_LOCATION& n = location.m_stuNotice;
  // SID stands outside the Location object in the message; X shows that negative positions are
  // kept.
  EXPECT_EQ(Values(n.SID, n.X, n.Y, n.Angle), "7 -5 9 90");
}
