#include "zqprotocolstack/events/access/inspection.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/face.h"

namespace Quorin {

static void Map(Fields f, XRayViewPicture& r) {
  f.inRange("ViewType", r.ViewType, 0, 1, -1);
  f.inRange("ImageType", r.ImageType, 0, 1, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, XRayRelatedPicture& r) {
  f.inRange("ImageType", r.ImageType, 0, 2, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, XRayCustomInfo& r) {
  f.inRange("ViewType", r.ViewType, 0, 1, -1);
  f("SerialNumber", r.SerialNumber);
}

static void Map(Fields f, XRayBarCode& r) {
  f("Code", r.Code, r.CodeNum);
  if (!r.CodeNum) return;
  f["Image"]("Offset", r.ImageOffset);
  f["Image"]("Length", r.ImageLength);
}

static void Map(Fields f, DEV_EVENT_XRAY_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["Packet"].inRange("Grade", r.Grade, 0, 2, -1);
  f("Inside", r.FirstInside, r.FirstInsideNum);
  f("Inside", r.pstuInside, r.InsideNum);
  f("SlaveViewInside", r.FirstSlaveViewInside, r.FirstSlaveViewInsideNum);
  f("SlaveViewInside", r.pstuSlaveViewInside, r.SlaveViewInsideNum);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  if (!f.has("ImageInfo")) {  // then the whole payload counts as one picture
    r.ImageInfoNum = 1;
    r.ImageInfo[0] = {0, 1, 0, EventOf(f).PayloadSize, {}};
  }
  f("XRayCustomInfo", r.XRayCustomInfo, r.XRayCustomInfoNum);
  f("PackageTag", r.PackageTag);
  f.inRange("PackageModel", r.PackageModel, 0, 1, -1);
  f("RelatedImageInfo", r.RelatedImageInfo, r.RelatedImageInfoNum);
  f("BarCodeInfo", r.BarCodeInfo, r.BarCodeInfoNum);
  f.inRange("JudgeRemotely", r.JudgeRemotely, 0, 1, -1);
  f["CutInfo"]("TimeMS", r.CutTimeMS);
  if (f.has("RelatedChannel")) {
    f["RelatedChannel"]("InChannel", r.InChannel, -1);
    f["RelatedChannel"]("OutChannel", r.OutChannel, -1);
  }
  f("WaybillInfo", r.pstuWaybillInfo, r.WaybillInfoNum);
}

static int32_t OneMore(Fields f) { return int32_t(f.asUInt() + 1); }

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

static void Map(Fields f, GatePosition& r) { r.Code = f.asIntIn(0, 17, -1); }

static void Map(Fields f, GatePicture& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
}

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

static void Map(Fields f, DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO& r) {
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

static void Map(Fields f, DEV_EVENT_XRAY_UNPACKING_CHECK_INFO::Image& r) {
  f("ImageType", r.ImageType);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, DEV_EVENT_XRAY_UNPACKING_CHECK_INFO& r) {
  MapEvent(f, r);
  const Fields check = f["CheckInfo"], identity = check["IdentityInfo"], contraband = check["ContrabandClass"];
  if (check.isNull()) return;
  check("UTC", r.CheckUTC);
  check("UTCMS", r.CheckUTCMS);
  check("PackageTag", r.PackageTag);
  check("RelatedImage", r.RelatedImage, r.RelatedImageNum);
  identity("CitizenName", r.CitizenName);
  identity("Sex", r.Sex, GenderNames);
  identity("CitizenIDNo", r.CitizenIDNo);
  identity("Age", r.Age);
  contraband.list(r.ContrabandClass, r.ContrabandClassNum, XRayObjectTypeNames);
  for (int i = 0; i < r.ContrabandClassNum; ++i)
    if (!r.ContrabandClass[i]) Map(contraband[i], r.OtherContraband[i].Text);
  check.inRange("ProcessMode", r.ProcessMode, 0, 5, -1);
  check("Checker", r.Checker);
  check("AlarmLocation", r.AlarmLocation);
  check("AlarmTime", r.AlarmTime);
}

static void Map(Fields f, XRayPackagePicture& r) {
  f("Type", r.Type, ",Energy,Color,ColorOverLay,VisibleLight");
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("WorkDirID", r.WorkDirID);
  f("Path", r.Path);
  f("FileID", r.FileID);
  f("Width", r.Width);
  f("Height", r.Height);
  f("XOffset", r.XOffset);
  f("YOffset", r.YOffset);
}

static void Map(Fields f, XRayPackageChannel::Item& r) {
  f("ID", r.ID);
  f("BoundingBox", r.BoundingBox);
  f.inRange("Grade", r.Grade, 0, 2, -1);
  f("Similarity", r.Similarity);
  f("Type", r.Type, XRayObjectTypeNames);
  f("SubType", r.SubType, XRayObjectTypeNames);
  f("GroupType", r.GroupType, XRayObjectTypeNames);
}

static void Map(Fields f, XRayPackageChannel& r) {
  f("Channel", r.Channel);
  f("ImageList", r.ImageList, r.ImageListNum);
  const Fields background = f["Background"];
  background("Offset", r.Background.Offset);
  background("Length", r.Background.Length);
  background("Width", r.Background.Width);
  background("Height", r.Background.Height);
  f("Inside", r.Inside, r.InsideNum);
  const Fields appeared = f["AppearInfo"];
  appeared("Rect", r.Rect);
  appeared("TimeMS", r.TimeMS);
  appeared("UTCTimeMS", r.UTCTimeMS);
  if (f.has("PartFlag")) r.PartFlag = uint8_t(f["PartFlag"].asUInt() + 1);
}

static void Map(Fields f, DEV_EVENT_XRAY_DETECT_PACKAGE_INFO& r) {
  MapSceneEvent(f, r);
  f("PackageID", r.PackageID);
  f("ModelName", r.ModelName);
  f("ChannelInfoList", r.ChannelInfoList, r.ChannelInfoListNum);
  f("RelatedImageInfo", r.RelatedImageInfo, r.RelatedImageInfoNum);
  for (XRayRelatedPicture& image : r.RelatedImageInfo)
    if (image.ImageType == 2) image.ImageType = -1;  // in this event, only 0 and 1 are valid
  f["AllChannelInfoList"]("ImageList", r.ImageList, r.ImageListNum);
}

extern const Rows<EventType> InspectionEvents = {
    {"XRayDetection", TypeOf<DEV_EVENT_XRAY_DETECTION_INFO>},
    {"SecurityGatePersonAlarm", TypeOf<DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO>},
    {"XRayUnpackingCheck", TypeOf<DEV_EVENT_XRAY_UNPACKING_CHECK_INFO>},
    {"XRayDetectPackage", TypeOf<DEV_EVENT_XRAY_DETECT_PACKAGE_INFO>},
};

}  // namespace Quorin
