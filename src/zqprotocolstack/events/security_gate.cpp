#include "zqprotocolstack/events/security_gate.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/face.h"

namespace Quorin {

static void Map(Fields f, GateCandidate& r) {
  const Fields person = f["Person"];
  person("UID", r.UID);
  person("GroupID", r.GroupID);
  person("Sex", r.Sex, GenderNames);
  person("Name", r.Name);
  person("Birthday", r.Birthday);
  person("Country", r.Country);
  person("Province", r.Province);
  person("City", r.City);
  person("HomeAddress", r.HomeAddress);
  person("CertificateType", r.CertificateType, "Unknown,IC,Passport,Military,Student,Police,Lawyer");
  person("ID", r.ID);
  const Fields examinee = person["CustomExamineeInfo"];
  examinee("ExamineeNumber", r.ExamineeNumber);
  examinee("ExamineeRoomNumber", r.ExamineeRoomNumber);
  examinee("ExamineeSeatNumber", r.ExamineeSeatNumber);
  f("Similarity", r.Similarity);
}

static void Map(Fields f, GateAlarmInfo& r) {
  f("Position", r.Position);
  f("ObjectType", r.ObjectType);
}

static void Map(Fields f, GatePosition& r) { r.Code = f.isInt() && f.asInt() >= 0 && f.asInt() <= 17 ? f.asInt() : -1; }

static void Map(Fields f, GatePicture& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static int32_t OneMore(Fields f) { return int32_t(f.asUInt() + 1); }

static void MapFace(Fields f, DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO& r) {
  f("Sex", r.FaceInfo.Sex, "Man,Woman,Unknown");
  f("Age", r.FaceInfo.Age);
  f.inRange("Emotion", r.FaceInfo.Emotion, 0, 11, -1);
  f.inRange("Glass", r.FaceInfo.Glass, 0, 2, -1);
  r.FaceInfo.Mask = OneMore(f["Mask"]);
  r.FaceInfo.Beard = OneMore(f["Beard"]);
  f("Attractive", r.FaceInfo.Attractive);
  r.FaceInfo.Mouth = OneMore(f["Mouth"]);
  r.FaceInfo.Eye = OneMore(f["Eye"]);
  f("Temperature", r.FaceInfo.Temperature);
  f.inRange("TempUnit", r.FaceInfo.TempUnit, 0, 2, -1);
  f.inRange("TempType", r.FaceInfo.TempType, 0, 3, -1);
}

void Map(Fields f, DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f.plusOne("Direction", r.Direction);
  f.plusOne("Level", r.Level);
  f("ChannelIn", r.ChannelIn);
  f("ChannelOut", r.ChannelOut);
  f("FaceImage", r.FaceImage);
  f("Position", r.FirstPositions, r.FirstPositionsNum);
  f("Position", r.Position, r.PositionNum);
  if (f.has("FaceInfo")) {
    MapFace(f["FaceInfo"], r);
    f("Candidates", r.Candidates, r.CandidatesNum);
  }
  f("DoorRegion", r.DoorRegion);
  f("AlarmPosition", r.FirstAlarmPositions, r.FirstAlarmPositionsNum);
  f("AlarmPosition", r.AlarmPosition, r.AlarmPositionNum);
  f("AlarmInfo", r.FirstAlarmInfos, r.FirstAlarmInfosNum);
  f("AlarmInfo", r.AlarmInfo, r.AlarmInfoNum);
  f("PartitionRow", r.PartitionRow);
  f("PartitionColumn", r.PartitionColumn);
  f("CandidateImages", r.CandidateImages, r.CandidateImagesNum);
}

extern const Rows<EventType> SecurityGateEvents = {{623, TypeOf<DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO>}};

}  // namespace Quorin
