#include "zqprotocolstack/analysis/dial_recognition.h"

#include "zqprotocolstack/events/works/electricity.h"

namespace Quorin {

static void Map(Fields f, NET_DIAL_IMAGE_INFO& r) {
  f.inRange("PicType", r.nPicType, 0, 0, -1);
  f("Offset", r.nOffset);
  f("Length", r.nLength);
  f("FilePath", r.szFilePath);
}
static void Map(Fields f, NET_DIAL_RECOGNITION_INFO& r) {
  for (NET_DIAL_IMAGE_INFO& image : r.stuImages) image.nPicType = -1;
  f("Channel", r.nChannel);
  f("PresetID", r.nPresetID);
  f("Type", r.emType, DialTypeNames);
  f("ImageInfo", r.stuImages, r.nImageNum);
  f("DialResult", r.szDialResult);
}

template <class Result> static void MapHead(Fields f, Result& r) {
  f("Class", r.emClass, SceneClassNames);
  f("Index", r.nIndex);
  f("Name", r.szName);
  f("PTS", r.dbPTS);
  f("UTC", r.stuUTC);
  f("EventID", r.nEventID);
  f("PresetID", r.nPresetID);
}

static void Map(Fields f, ElectricFaultBox& r) { f("BoundingBox", r.stuBoundingBox); }
static void Map(Fields f, ElectricFaultState& r) { f("BoundingBox", r.stuBoundingBox); }
static void MapStates(Fields list, ElectricFaultState (&items)[8], int32_t& count, Json::Name key, Names names) {
  list.list(items, count);
  for (int i = 0; i < count; ++i) list[i](key, items[i].emState, names);
}
static void Map(Fields f, NET_ELECTRIC_FAULT_INFO& r) {
  MapHead(f, r);
  f("EnableRules", r.emEnableRules, r.nEnableRuleNum, FaultRuleNames);
  MapStates(f["AirborneDetect"], r.stuAirborne, r.nAirborneNum, "Type", ",PlasticBag,Textile,Kite");
  f("NestDetect", r.stuNest, r.nNestNum);
  MapStates(f["DialDetect"], r.stuDial, r.nDialNum, "State", DialStateNames);
  f("LeakageDetect", r.stuLeakage, r.nLeakageNum);
  MapStates(f["DoorDetect"], r.stuDoor, r.nDoorNum, "State", ",Open,Close");
  MapStates(f["RespiratorDetect"], r.stuRespirator, r.nRespiratorNum, "State", RespiratorStateNames);
  f("SceneImage", r.stuSceneImage);
  f("SmokingDetect", r.stuSmoking, r.nSmokingNum);
  MapStates(f["InsulatorDetect"], r.stuInsulator, r.nInsulatorNum, "State", ",Normal,Broken");
  MapStates(f["CoverPlateDetect"], r.stuCoverPlate, r.nCoverPlateNum, "State", ",Normal,Broken");
  MapStates(f["PressingPlateDetect"], r.stuPressingPlate, r.nPressingPlateNum, "State", ",Disconnect,Close");
}

static void Map(Fields f, NET_QRCODE_CHECK_INFO& r) {
  MapHead(f, r);
  f("QRCode", r.szQRCode);
}

template <class Result> static void* ReadResult(Fields info) {
  Result* result = nullptr;
  Map(info, result);
  return result;
}
void Map(Fields f, NET_DIAL_TASK_STATE_INFO& r) {
  f("TaskID", r.szTaskID);
  f["StateInfo"]("State", r.emState, ",Failed,Succeeded");
  f["StateInfo"]("ErrorCode", r.emErrorCode, "UnknownError,Normal,GetPictureError,AlgoError");
  f("Code", r.emCode, ",DialRecognition,ElectricFaultDetect,QRCodeCheck");
  if (!f.has("Code")) r.emCode = 1;
  const Fields info = f["Info"];
  r.pResult = nullptr;
  if (r.emCode == 1) {
    Map(info, r.stuDialRecognition);
    r.pResult = ReadResult<NET_DIAL_RECOGNITION_INFO>(info);
  }
  if (r.emCode == 2) r.pResult = ReadResult<NET_ELECTRIC_FAULT_INFO>(info);
  if (r.emCode == 3) r.pResult = ReadResult<NET_QRCODE_CHECK_INFO>(info);
}
CReqTaskProc::CReqTaskProc() {
  for (NET_DIAL_IMAGE_INFO& image : m_stuNotice.stuDialRecognition.stuImages) image.nPicType = -1;
}

void Map(Fields f, NET_IN_DIAL_ADD_TASK& r) {
  f("channel", r.nChannel);
  f("PresetID", r.nPresetID);
}
void Map(Fields f, NET_IN_DIAL_ADD_TASK_EX& r) {
  f("channel", r.nChannel);
  f("PresetID", r.nPresetID);
  if (r.emTaskType) f["TaskInfo"]("Type", r.emTaskType, ",DialCheck,QRCodeCheck");
}
void Map(Fields f, NET_OUT_DIAL_ADD_TASK& r) {
  static constexpr int32_t Results[] = {1, 0, 2};  // indexed by the number that the device sends
  const int32_t sent = f["addResult"].asInt();
  if (f.has("addResult") && sent >= 0 && sent <= 2) r.emAddResult = Results[sent];
  f("TaskID", r.szTaskID);
}

}  // namespace Quorin
