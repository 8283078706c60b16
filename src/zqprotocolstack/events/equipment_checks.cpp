#include "zqprotocolstack/events/equipment_checks.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_DIALRECOGNITION_INFO::Picture& r) {
  f("PicType", r.PicType);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("FilePath", r.FilePath);
}

static void Map(Fields f, DEV_EVENT_DIALRECOGNITION_INFO::DialObject& r) {
  f("ObjectType", r.ObjectType);
  f("ObjectDialResult", r.ObjectDialResult);
  f.exactly("ObjectBoundingBox", r.ObjectBoundingBox);
  f("ObjectConfidence", r.ObjectConfidence);
}

void Map(Fields f, DEV_EVENT_DIALRECOGNITION_INFO& r) {
  MapSceneEvent(f, r);
  f("Channel", r.DataChannel);
  f("TaskID", r.TaskID);
  f("Type", r.Type, DialTypeNames);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("DialResult", r.DialResult);
  f["OriginalImageInfo"]("Offset", r.Offset);
  f["OriginalImageInfo"]("Length", r.Length);
  f("AlarmType", r.AlarmType);
  f("DialSubType", r.DialSubType);
  f("UpperThreshold", r.UpperThreshold);
  f("LowerThreshold", r.LowerThreshold);
  f("BoundingBox", r.BoundingBox, r.BoundingBoxNum);
  f("Unit", r.Unit);
  f("DialCustomResult", r.DialCustomResult);
  f("DialObjects", r.pstuDialObjects, r.pstuDialObjectsNum);
  if (r.pstuDialObjectsNum > 100) r.pstuDialObjectsNum = 100;
}

static void Map(Fields f, FaultBox& r) { f("BoundingBox", r.BoundingBox); }

static void MapStates(Fields f, FaultState (&states)[8], int32_t& count, Names names, Json::Name key = "State") {
  count = f.size() < 8 ? f.size() : 8;
  for (int i = 0; i < count; ++i) {
    f[i](key, states[i].State, names);
    f[i]("BoundingBox", states[i].BoundingBox);
  }
}

static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO::Corrosion& r) { f("BoundingBox", r.BoundingBox); }

static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO::Wear& r) {
  f("BoundingBox", r.BoundingBox);
  f("State", r.State, "Unknown,WorkClothes,Helmet");
}

static void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO::Fault& r) {
  f("FaultType", r.FaultType);
  f("BoundingBox", r.BoundingBox);
  f("ObjectID", r.ObjectID);
}

void Map(Fields f, DEV_EVENT_ELECTRICFAULTDETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("EnableRules", r.EnableRules, r.EnableRulesNum, FaultRuleNames);
  MapStates(f["AirborneDetect"], r.AirborneDetect, r.AirborneDetectNum, ",PlasticBag,Textile,Kite", "Type");
  f("NestDetect", r.NestDetect, r.NestDetectNum);
  MapStates(f["DialDetect"], r.DialDetect, r.DialDetectNum, DialStateNames);
  f("LeakageDetect", r.LeakageDetect, r.LeakageDetectNum);
  MapStates(f["DoorDetect"], r.DoorDetect, r.DoorDetectNum, ",Open,Close");
  MapStates(f["RespiratorDetect"], r.RespiratorDetect, r.RespiratorDetectNum, RespiratorStateNames);
  f("SmokingDetect", r.SmokingDetect, r.SmokingDetectNum);
  MapStates(f["InsulatorDetect"], r.InsulatorDetect, r.InsulatorDetectNum, ",Normal,Broken");
  MapStates(f["CoverPlateDetect"], r.CoverPlateDetect, r.CoverPlateDetectNum, ",Normal,Broken");
  MapStates(f["PressingPlateDetect"], r.PressingPlateDetect, r.PressingPlateDetectNum, ",Disconnect,Close");
  f("MetalCorrosion", r.MetalCorrosion, r.MetalCorrosionNum);
  f("WearDetect", r.WearDetect, r.WearDetectNum);
  if (r.ObjectsNum > 10) r.ObjectsNum = 10;
}

extern const Rows<EventType> EquipmentCheckEvents = {
    {882, TypeOf<DEV_EVENT_ELECTRICFAULTDETECT_INFO>},
    {920, TypeOf<DEV_EVENT_DIALRECOGNITION_INFO>},
};

}  // namespace Quorin
