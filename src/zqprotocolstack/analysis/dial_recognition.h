// Tasks in which a device reads meters, looks for faults of electrical equipment or checks QR codes, and the results.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/records/images.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_DIAL_IMAGE_INFO {
  int32_t nPicType;  // 0, -1 any other or missing
  uint32_t nOffset, nLength;
  char szFilePath[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_DIAL_IMAGE_INFO) == 1292);
struct NET_DIAL_RECOGNITION_INFO {
  uint32_t nChannel, nPresetID;
  int32_t emType;  // code of DialTypeNames
  NET_DIAL_IMAGE_INFO stuImages[8];
  int32_t nImageNum;
  char szDialResult[2048];
};
static_assert(sizeof(NET_DIAL_RECOGNITION_INFO) == 12400);

struct ElectricFaultBox {
  Rect stuBoundingBox;
};
struct ElectricFaultState {
  int32_t emState;
  Rect stuBoundingBox;
};
struct NET_ELECTRIC_FAULT_INFO {
  int32_t emClass;  // code of SceneClassNames
  uint32_t nIndex;
  char szName[128];
  double dbPTS;
  DateTimeEx stuUTC;
  int32_t nEventID, nPresetID;
  int32_t nEnableRuleNum, emEnableRules[16];  // codes of FaultRuleNames
  int32_t nAirborneNum;
  ElectricFaultState stuAirborne[8];  // emState: 1 plastic bag, 2 textile, 3 kite
  int32_t nNestNum;
  ElectricFaultBox stuNest[8];
  int32_t nDialNum;
  ElectricFaultState stuDial[8];  // emState: code of DialStateNames
  int32_t nLeakageNum;
  ElectricFaultBox stuLeakage[8];
  int32_t nDoorNum;
  ElectricFaultState stuDoor[8];  // emState: 1 open, 2 closed
  int32_t nRespiratorNum;
  ElectricFaultState stuRespirator[8];  // emState: code of RespiratorStateNames
  ImageRefIndexed stuSceneImage;
  uint8_t Reserved1[52];
  int32_t nSmokingNum;
  ElectricFaultBox stuSmoking[8];
  int32_t nInsulatorNum;
  ElectricFaultState stuInsulator[8];  // emState: 1 normal, 2 broken
  int32_t nCoverPlateNum;
  ElectricFaultState stuCoverPlate[8];  // emState: 1 normal, 2 broken
  int32_t nPressingPlateNum;
  ElectricFaultState stuPressingPlate[8];  // emState: 1 disconnected, 2 closed
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_ELECTRIC_FAULT_INFO) == 2896);

struct NET_QRCODE_CHECK_INFO {
  int32_t emClass;  // code of SceneClassNames
  uint32_t nIndex;
  char szName[128];
  double dbPTS;
  DateTimeEx stuUTC;
  int32_t nEventID, nPresetID;
  char szQRCode[512];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_QRCODE_CHECK_INFO) == 1728);

struct NET_DIAL_TASK_STATE_INFO {
  char szTaskID[64];
  int32_t emState;                               // 1 failed, 2 succeeded
  int32_t emErrorCode;                           // 0 unknown error, 1 no error, 2 no picture, 3 the algorithm failed
  NET_DIAL_RECOGNITION_INFO stuDialRecognition;  // only for emCode 1; the same as in pResult
  int32_t emCode;                                // 1 meter reading or missing, 2 electrical faults, 3 QR code
  // A NET_DIAL_RECOGNITION_INFO, NET_ELECTRIC_FAULT_INFO or NET_QRCODE_CHECK_INFO for the emCode 1, 2 or 3, otherwise
  // null. Valid until the next notification.
  void* pResult;
};
static_assert(sizeof(NET_DIAL_TASK_STATE_INFO) == 12488);
void Map(Fields f, NET_DIAL_TASK_STATE_INFO& r);

struct NET_IN_DIAL_ADD_TASK {
  uint32_t dwSize;
  uint32_t nChannel, nPresetID;
};
void Map(Fields f, NET_IN_DIAL_ADD_TASK& r);
struct NET_IN_DIAL_ADD_TASK_EX {
  uint32_t dwSize;
  uint32_t nChannel, nPresetID;
  int32_t emTaskType;  // 1 meter, 2 QR code; 0 is not written
};
void Map(Fields f, NET_IN_DIAL_ADD_TASK_EX& r);
struct NET_OUT_DIAL_ADD_TASK {
  uint32_t dwSize;
  int32_t emAddResult;  // 1 if the device sends 0, 2 if it sends 2, otherwise 0
  char szTaskID[64];
};
static_assert(sizeof(NET_OUT_DIAL_ADD_TASK) == 72);
void Map(Fields f, NET_OUT_DIAL_ADD_TASK& r);
using NET_OUT_DIAL_ADD_TASK_EX = NET_OUT_DIAL_ADD_TASK;

struct CReqTaskProc
    : Attach<"DialRecognition.attachTaskProc", "DialRecognition.notifyTaskState", NET_DIAL_TASK_STATE_INFO> {
  CReqTaskProc();
};
struct CReqDialRecognitionAddTask : Request<"DialRecognition.addTask", NET_IN_DIAL_ADD_TASK, NET_OUT_DIAL_ADD_TASK> {};
struct CReqDialRecognitionAddTaskEx
    : Request<"DialRecognition.addTaskEx", NET_IN_DIAL_ADD_TASK_EX, NET_OUT_DIAL_ADD_TASK_EX> {};

}  // namespace Quorin
