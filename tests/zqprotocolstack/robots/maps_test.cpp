/*
 * Checks the text that the robot requests send, using one table of requests and expected messages.
 * Call yields the method name, a blank and the parameters as JSON, and the loop at the end
 * compares this with the table. Requests that need more than a short initialiser are filled first,
 * above the table.
 */
#include "zqprotocolstack/robots/maps.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/robots/addresses.h"
#include "zqprotocolstack/robots/charging.h"
#include "zqprotocolstack/robots/control.h"
#include "zqprotocolstack/robots/factory_tests.h"
#include "zqprotocolstack/robots/location.h"
#include "zqprotocolstack/robots/media_files.h"

TEST(Maps, Sent) {
  NET_ROBOT_ISSUE_MAP_INFO map = {"n", "v", "u", "m", 1, "5"};
  const auto file = std::make_unique<CReqRobotAddFile>();
  // The list is written by count, so FileCount has to go with the entries filled below.
  file->m_stuIn.FileCount = 1;
  file->m_stuIn.Files[0] = {1, "u", "l", "p"};
  CReqUploadFile upload;
  // The 2 in the second field is written as autoDelete true. The values follow the order of the
  // structure, not that of the JSON: targetType, for instance, is the 6 near the end.
  upload.m_stuIn = {0, {2}, {"f", {2024, 1, 2, 3, 4, 5}, {}, "s", "t", "k", {}, "v", {1, 2, 3, 4}, "r", "a", 6, {}}};
  CReqRobotDeleteFile remove;
  remove.m_stuIn = {0, 2, {"a", "b"}, "p", 3};
  // Besides plain requests the table holds values at the edge. A map count of -1 turns the
  // parameters into null. Light operation 3 is written as Flicker, but 4 has no word and gives an
  // empty string, as does dock answer 5, while 0 gives UnknownDevice. Work mode and calibration
  // direction accept -1 and send it as a number.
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
    // Position just after the first blank, which ends the method name: in
    // "RobotMapManager.IssueMaps null" the blank has index 25, so this is 26. In a text without a
    // blank, npos + 1 wraps to 0 and the whole text would count as JSON.
    const size_t blank = text.find(' ') + 1;
    // Only the JSON part goes through Line, since some expected texts run over several source
    // lines; the method name is compared as it stands.
    EXPECT_EQ(sent, text.substr(0, blank) + Line(text.substr(blank)));
  }
}
