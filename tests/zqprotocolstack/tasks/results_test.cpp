#include "zqprotocolstack/tasks/results.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/events/access/inspection.h"
#include "zqprotocolstack/events/people/faces.h"
#include "zqprotocolstack/events/people/gestures.h"
#include "zqprotocolstack/events/scenes/algorithms.h"
#include "zqprotocolstack/events/scenes/crossings.h"
#include "zqprotocolstack/events/scenes/objects.h"
#include "zqprotocolstack/events/traffic/hazards.h"

static std::string Notice(const std::string& infos) {
  return R"({"method":"client.notifyTaskResult","params":{"SID":13,"Infos":)" + infos + "}}";
}

TEST(TaskResults, Subscription) {
  int32_t images[] = {2, 3};
  NET_IN_ATTACH_ANALYSE_TASK_RESULT in = {0, {3, 4000000000}, 2, {{26, 9999}, 2, -1, {}, 2, images, {}}};
  CReqAttachAnalyseTaskResult attach;
  EXPECT_EQ(attach.GetResult(), -1);
  attach.SetRequest({}, in);
  EXPECT_EQ(Call(attach), "analyseTaskManager.attachResult " +
                              Line(R"({"TaskID":[3,4000000000],"Filters":{"Events":["FaceDetection","All"],
                                   "ImageDataFlag":-1,"ImageDataType":["SceneImage",""]}})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":12}})"));
  EXPECT_EQ(Values(attach.m_nSID, attach.GetResult()), "12 0");
  EXPECT_EQ(Call<CReqDetachAnalyseTaskResult>({12}), "analyseTaskManager.detachResult " + Line(R"({"SID":12})"));
}

TEST(TaskResults, Notification) {
  CReqAttachAnalyseTaskResult attach;
  EXPECT_TRUE(Accepts(attach, Notice(R"([{"TaskID":1,"FileID":"f","FileState":7,"FileAnalyseMsg":"m","UserData":"u",
      "TaskUserData":"t","UserDefineData":"d","FailedFileSize":9,"TaskCustomData":{"ClientIP":"c","DeviceID":"i",
      "ActiveMqInfo":{"info":{"ip":"p","port":5,"endTime":86400}}},
      "Image":)" + ListOf(40, R"({"Type":"FaceImage","Path":"a.jpg","Offset":1,"Length":2,"Width":3,"Height":4})") +
                                     R"(,"Events":)" + ListOf(10, R"({"Code":"LeftDetection"})") + "},{}]")));
  const NET_ANALYSE_TASK_RESULT_LIST& list = attach.m_stuNotice;
  const NET_ANALYSE_TASK_RESULT_INFO& r = list.stuTaskResultInfos[0];
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, list.nTaskResultNum, r.nTaskID, r.szFileID, r.emFileState,
                   r.szFileAnalyseMsg, r.szUserData, r.szTaskUserData, r.szUserDefineData, r.nFailedFileSize),
            "1 13 2 1 f 7 m u t d 9");
  const NET_ANALYSE_TASK_ACTIVEMQ_INFO& mq = *r.stuTaskCustomData.pstuActiveMqInfo;
  EXPECT_EQ(Values(r.stuTaskCustomData.szClientIP, r.stuTaskCustomData.szDeviceID, mq.szIP, mq.nPort, mq.nChannelSeq,
                   mq.stuBeginTime.Year, mq.stuEndTime.Day),
            "c i p 5 -1 0 2");
  const NET_IMAGE_INFO_EX3& image = r.pstuImageInfo[31];
  EXPECT_EQ(Values(r.nImageNum, image.Type, image.Path, image.Offset, image.Length, image.Width, image.Height),
            "32 5 a.jpg 1 2 3 4");
  EXPECT_EQ(Values(r.nEventNum, r.nEventNumEx, r.stuEventInfos[7].emEventType, r.pstuEventInfosEx[9].emEventType),
            "8 10 23 23");
  EXPECT_EQ(r.stuEventInfos[7].pstEventInfo, r.pstuEventInfosEx[7].pstEventInfo);
  EXPECT_EQ(list.stuTaskResultInfos[1].emFileState, -1);

  // Reading stops at a result whose "Events" is not an array.
  EXPECT_NE(attach.Deserialize(Notice(R"([{"TaskID":1},{"TaskID":2,"Events":{}},{"TaskID":3}])").c_str(), 0), 0);
  EXPECT_EQ(Values(list.stuTaskResultInfos[1].nTaskID, list.stuTaskResultInfos[2].nTaskID), "2 0");
  EXPECT_NE(attach.Deserialize(Notice("{}").c_str(), 0), 0);
}

TEST(TaskResults, LargeStructures) {  // of 67 MB each
  CReqAttachAnalyseTaskResult attach;
  const std::string event = R"({"Code":"OpenIntelli","Data":{"RuleType":"RegionNumStat"}})";
  EXPECT_EQ(attach.Deserialize(Notice(R"([{"Events":)" + ListOf(9, event) + "}]").c_str(), 0), 0);
  const NET_ANALYSE_TASK_RESULT_INFO& r = attach.m_stuNotice.stuTaskResultInfos[0];
  EXPECT_EQ(r.nEventNumEx, 9);
  for (int i = 0; i < r.nEventNumEx; ++i)
    EXPECT_TRUE(static_cast<DEV_EVENT_OPEN_INTELLI_INFO*>(r.pstuEventInfosEx[i].pstEventInfo)->pstuOpenData);
}

template <class T = void>
static const T* Found(CReqAttachAnalyseTaskResult& attach, uint32_t code, const std::string& event) {
  EXPECT_EQ(attach.Deserialize(Notice(R"([{"Events":[)" + event + "]}]").c_str(), 0), 0);
  const NET_ANALYSE_TASK_EVENT_INFO& r = attach.m_stuNotice.stuTaskResultInfos[0].stuEventInfos[0];
  EXPECT_EQ(r.emEventType, code) << event;
  return static_cast<const T*>(r.pstEventInfo);
}

TEST(TaskResults, Events) {
  CReqAttachAnalyseTaskResult attach;
  const auto* left = Found<DEV_EVENT_LEFT_DETECTION_INFO>(
      attach, 23, R"({"Code":"LeftDetection","Action":"start","Data":{"Name":"n","PTS":2.5,"EventID":7}})");
  EXPECT_EQ(Values(left->Common.Channel, left->Common.Name, left->Common.PTS, left->Common.EventID, left->Action),
            "0 n 2.5 7 1");
  const std::string line = R"({"Code":"CrossLineDetection","Data":{"PresetID":4,)";
  EXPECT_EQ(Found<DEV_EVENT_CROSSLINE_OBJECTS_INFO>(attach, 2000, line + R"("Objects":[{}]}})")->ObjectsNum, 1);
  EXPECT_EQ(Found<DEV_EVENT_CROSSLINE_INFO>(attach, 9, line + R"("Object":{}}})")->PresetID, 4);
  EXPECT_TRUE(Found(attach, 13, R"({"Code":"ElectricLadderDetection"})"));  // only analysis tasks send this event
  attach.SetBinaryDataLength(500);
  const std::string xRay = R"({"Code":"XRayDetection","Data":{}})";
  EXPECT_EQ(Found<DEV_EVENT_XRAY_DETECTION_INFO>(attach, 6, xRay)->ImageInfo[0].Length, 500u);
  EXPECT_FALSE(Found(attach, 0, R"({"Code":"leftdetection"})"));
  EXPECT_FALSE(Found(attach, 1, R"({"Code":"All"})"));

  const auto* accident = Found<DEV_EVENT_TRAFFICACCIDENT_INFO>(
      attach, 56, R"({"Code":"TrafficAccident","Data":{"TrafficCar":{"PlateNumber":"A1","Category":"Bus"}}})");
  EXPECT_EQ(Values(accident->PlateNumber, accident->Category), "A1 Bus");
  const auto* banner =
      Found<DEV_EVENT_BANNER_INFO>(attach, 18, R"({"Code":"BannerDetection","Data":{"PictureType":9}})");
  EXPECT_EQ(Values(banner->FileInfo.CountInGroup, banner->FileInfo.PictureType), "1 9");

  const std::string face = R"({"Code":"FaceRecognition","Data":{"Candidates":[{},{}]}})";
  EXPECT_EQ(Found<DEV_EVENT_FACERECOGNITION_INFO>(attach, 3, face)->CandidatesNum, 2);
  SetTaskResultStructVariant({0, 3, 2});
  EXPECT_EQ(Found<DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO>(attach, 3, face)->CandidatesNum, 2);
  SetTaskResultStructVariant({0, 3, 0});
}
