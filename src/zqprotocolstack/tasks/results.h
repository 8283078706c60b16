// Subscribes to the results of a device's analysis tasks: each notification has the events of some tasks.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ANALYSE_TASK_RESULT_FILTER {
  uint32_t nEventTypes[64];  // codes of event types; a code without a name is written as "All"
  uint32_t nEventTypeNum;
  int32_t nImageDataFlag;
  uint8_t Reserved1[4];
  int32_t nImageTypeNum;
  int32_t* pnImageTypes;  // the caller's array, with `nImageTypeNum` elements: 1 object pictures, 2 scene pictures
  uint8_t Reserved2[1032];
};
struct NET_IN_ATTACH_ANALYSE_TASK_RESULT {
  uint32_t dwSize;
  uint32_t nTaskIDs[64];
  uint32_t nTaskIDNum;
  NET_ANALYSE_TASK_RESULT_FILTER stuFilter;
};
static_assert(sizeof(NET_IN_ATTACH_ANALYSE_TASK_RESULT) == 1576);
void Map(Fields f, NET_IN_ATTACH_ANALYSE_TASK_RESULT& r);

inline constexpr Names TaskResultEventNames =
    ",All,FaceDetection,FaceRecognition,TrafficJunction,HumanTrait,XRayDetection,WorkClothesDetection,"
    "WorkStatDetection,CrossLineDetection,CrossRegionDetection,FeatureAbstract,ElectricGloveDetection,"
    "ElectricLadderDetection,ElectricCurtainDetection,ElectricFenceDetection,ElectricSignboardDetection,"
    "ElectricBeltDetection,BannerDetection,SmartKitchenClothesDetection,WaterStageMonitor,FloatingObjectDetection,"
    "RioterDetection,LeftDetection,ParkingDetection,WanderDetection,VideoAbnormalDetection,MoveDetection,"
    "VideoNormalDetection,ConveyorBeltBulk,ConveyorBeltNonLoad,ConveyorBeltRunOff,ConveyorBlockDetection,NumberStat,"
    "FightDetection,SmokeDetection,FireDetection,PhoneCallDetect,SmokingDetect,TumbleDetection,WaterLevelDetection,"
    "ClimbDetection,ManNumDetection,DialRecognition,ElectricFaultDetect,TrafficRoadBlock,TrafficRoadConstruction,"
    "TrafficFlowStat,TrafficOverSpeed,TrafficUnderSpeed,TrafficOverYellowLine,TrafficCrossLane,TrafficJam,"
    "TrafficPedestrain,TrafficThrow,TrafficRetrograde,TrafficAccident,TrafficBacking,FogDetection,"
    "CrossRegionDetection,TrafficParking,FinanceCashTransaction,LeaveDetection,LadleNoDetection,StayDetection,"
    "NearObjectDetect,CraneLoadStayDetection,PicCompareDetection,ConveyorArticleType,ConveyorBeltStatus,"
    "SignalLightOffDetection,SingleColorLightAlwaysOnDetection,SignalLightOnDetection,"
    "SignalLightNotBrightEnoughDetection,SignalLightBlockingDetection,SignalLightFlashYellowDetection,"
    "LEDScreenNotLightUpDetection,ObjectPlacementDetection,OpenIntelli,FireExtinguisherDetection,"
    "ObjectDisappearDetection,ObjectAppearDetection,MaterialFlowStatusDetection,TrafficRainDetection,"
    "TrafficSnowDetection,TrafficFogDetection,GroundThingDetection,OCRDetection,SleepDetect,CityNonMotorParking,"
    "HuddleMaterial,ShopPresence,FlowBusiness,Mosaic,TailDetection,RunDetection,FireLaneDetection,CityMotorParking,"
    "PlayMobilephone,RidingMotorCycle,WalkAroundDetect,CashBoxState,GoodsDetection,GenealAttitude,"
    "CrossFenceDetection,SignalLightSkewDetection,CropDetection,BreakRuleBuildingDetection";

// pstEventInfo points to the record of the event (zqprotocolstack/events/). It is null if emEventType is 0 or 1. Some
// "CrossLineDetection" events have the emEventType CrossLineObjects: their record is a
// DEV_EVENT_CROSSLINE_OBJECTS_INFO.
struct NET_ANALYSE_TASK_EVENT_INFO {
  static constexpr uint32_t CrossLineObjects = 2000;

  uint32_t emEventType;  // code of TaskResultEventNames, or CrossLineObjects; 0 also if memory ran out
  void* pstEventInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ANALYSE_TASK_EVENT_INFO) == 1040);
void Map(Fields f, NET_ANALYSE_TASK_EVENT_INFO& r);

struct NET_ANALYSE_TASK_ACTIVEMQ_INFO {
  char szIP[64];
  int32_t nPort, nChannelSeq;  // nChannelSeq: -1 if missing
  char szDeviceCode[256], szImgUrl[512], szSceneImgUrl[512];
  DateTimeEx stuBeginTime, stuEndTime, stuCaptureTime;  // in UTC
  char szTaskCode[256], szPlateImgUrl[512], szHumanFaceUrl[512];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_ANALYSE_TASK_ACTIVEMQ_INFO) == 4788);

struct NET_ANALYSE_TASK_RESULT_INFO {
  uint32_t nTaskID;
  char szFileID[128];
  int32_t emFileState;  // 0 to 7; -1 any other or missing
  char szFileAnalyseMsg[256];
  NET_ANALYSE_TASK_EVENT_INFO stuEventInfos[8];  // the first 8 of pstuEventInfosEx
  int32_t nEventNum;
  uint8_t Reserved1[4];
  struct {
    char szClientIP[128], szDeviceID[128];
    NET_ANALYSE_TASK_ACTIVEMQ_INFO* pstuActiveMqInfo;
  } stuTaskCustomData;
  uint8_t Reserved2[248];
  char szUserData[64], szTaskUserData[256];
  NET_ANALYSE_TASK_EVENT_INFO* pstuEventInfosEx;  // all events
  int32_t nEventNumEx;
  char szUserDefineData[512];
  uint32_t nFailedFileSize;
  int32_t nImageNum;
  NET_IMAGE_INFO_EX3* pstuImageInfo;
  uint8_t Reserved3[168];
};
static_assert(sizeof(NET_ANALYSE_TASK_RESULT_INFO) == 10264);

struct NET_ANALYSE_TASK_RESULT_LIST {
  NET_ANALYSE_TASK_RESULT_INFO stuTaskResultInfos[64];
  uint32_t nTaskResultNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ANALYSE_TASK_RESULT_LIST) == 657928);
bool Map(Fields f, NET_ANALYSE_TASK_RESULT_LIST& r);

// Selects the record for "FaceRecognition" events, for all objects of CReqAttachAnalyseTaskResult. The caller sets
// `code` to 3, the code of these events. Variant 2 is DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO, any other variant is
// the usual record.
struct TaskResultStructVariant {
  uint32_t dwSize, code, variant;
};
void SetTaskResultStructVariant(const TaskResultStructVariant& wanted);
uint32_t GetTaskResultStructVariant(uint32_t code);

// Reading a notification frees the memory that the previous results point to.
class CReqAttachAnalyseTaskResult : public Attach<"analyseTaskManager.attachResult", "client.notifyTaskResult",
                                                  NET_ANALYSE_TASK_RESULT_LIST, NET_IN_ATTACH_ANALYSE_TASK_RESULT> {
 public:
  CReqAttachAnalyseTaskResult() { m_nResult = -1; }
  // Sets how many bytes of binary data follow the JSON text of a notification. Call it before each notification is
  // read.
  void SetBinaryDataLength(uint32_t length) { m_nBinaryDataLength = length; }

 protected:
  bool ReadNotice(const Json::Value& params) override;

 private:
  uint32_t m_nBinaryDataLength = 0;
};
struct CReqDetachAnalyseTaskResult : Detach<"analyseTaskManager.detachResult"> {};

}  // namespace Quorin
