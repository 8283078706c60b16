#include "zqprotocolstack/stream/people/wards.h"

#include "config/media/thermometry.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, FaceOverHeating& r) {
  MapEvent(f, r);
  f("RelativeID", r.RelativeID);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("TemperatureValue", r.TemperatureValue);
}

static void Map(Fields f, PatientDetection& r) {
  MapEvent(f, r);
  f("Action", r.PatientAction, ",CrossRegion,LightOff,StopDetection,StartDetection,Escape,EscapeRelease");
}

static void Map(Fields f, AnatomyTempDetect& r) {
  MapSceneEvent(f, r);
  f("ManTempInfo", r.ManTempInfo);
  f["ManTempInfo"]("IndexInData", r.ManTempInfo.IndexInData, -1);
  f("EventRelevanceID", r.EventRelevanceID);
  f("IsFaceRecognition", r.IsFaceRecognition);
}

static void Map(Fields f, AnatomyTempDetectToPhone& r) {
  MapEvent(f, r);
  f("ObjPath", r.ObjPath);
  f("VisSceneImagePath", r.VisSceneImagePath);
  f("HighTemp", r.HighTemp);
  f.plusOne("TempType", r.TempType, 2);
  f.plusOne("TempUnit", r.TempUnit, 2);
}

static void Map(Fields f, HospitalAlarm& r) {
  MapEvent(f, r);
  f.upTo("Type", r.Type, 12);
  f("RoomNumber", r.RoomNumber);
  f("BedNumber", r.BedNumber);
  f("DestPhone", r.DestPhone);
  f("SrcPhone", r.SrcPhone);
  f("DestDevCode", r.DestDevCode);
  f("SrcDevCode", r.SrcDevCode);
  f("UniqueID", r.UniqueID);
  f("UTC", r.DataUTC);
  f("UUID", r.UUID);
  f("BedNumber", r.LongBedNumber);
  f("RoomNumber", r.LongRoomNumber);
  f.ifPresent("Action", r.Action, AnyCase("Pulse,Start,Stop").ignoreUnknown());
}

static void Map(Fields f, MiniIndoorRadarAlarm& r) {
  MapEvent(f, r);
  f("BreatheAbnormal", r.BreatheAbnormal);
  f("HeartBeatAbnormal", r.HeartBeatAbnormal);
  f("AFBStatusAbnormal", r.AFBStatusAbnormal);
  f("FallAlarm", r.FallAlarm);
  f("NumAbnormal", r.NumAbnormal);
}

static void Map(Fields f, HospitalTalkControl::Image& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f.inRange("Type", r.Type, 0, 5, -1);
}
static void Map(Fields f, HospitalTalkControl& r) {
  MapEvent(f, r.Event);
  f("CitizenIDNo", r.CitizenIDNo);
  f("CitizenName", r.CitizenName);
  f("PatientIdentity", r.PatientIdentity);
  f("Mode", r.Mode);
  f("Status", r.Status);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("CardType", r.CardType);
}

static void Map(Fields f, HospitalAppraise& r) {
  MapEvent(f, r);
  MapAppraisal(f, r);
}

static void Map(Fields f, ClassroomBehavior& r) {
  MapSceneEvent(f, r);
  f("Action", r.DataAction);
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
  f("FaceImage", r.FaceImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

static void Map(Fields f, HeadLiftDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("FaceCount", r.FaceCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, AttendanceRateDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("TotalCount", r.TotalCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, SeatingRateDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("SeatCount", r.SeatCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, HospitalRound& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
  f("SrcDevCode", r.SrcDevCode);
}

extern const Rows<AlarmType> WardAlarms = {
    {"FaceOverHeating", TypeOf<FaceOverHeating>},
    {"PatientDetection", TypeOf<PatientDetection>},
    {"AnatomyTempDetect", TypeOf<AnatomyTempDetect>},
    {"AnatomyTempDetectToPhone", TypeOf<AnatomyTempDetectToPhone>},
    {"HospitalAlarm", TypeOf<HospitalAlarm>},
    {"MiniIndoorRadarAlarm", TypeOf<MiniIndoorRadarAlarm>},
    {"HospitalTalkControl", TypeOf<HospitalTalkControl>},
    {"HospitalAppraise", TypeOf<HospitalAppraise>},
    {"BreatheAbnormal", EventOnly<BreatheAbnormal>},
    {"HeartBeatAbnormal", EventOnly<HeartBeatAbnormal>},
    {"ClassroomBehavior", TypeOf<ClassroomBehavior>},
    {"HeadLiftDetection", TypeOf<HeadLiftDetection>},
    {"AttendanceRateDetection", TypeOf<AttendanceRateDetection>},
    {"SeatingRateDetection", TypeOf<SeatingRateDetection>},
    {"HospitalRound", TypeOf<HospitalRound>},
};

}  // namespace Quorin::Stream
