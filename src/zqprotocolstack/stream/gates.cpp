#include "zqprotocolstack/stream/gates.h"

#include <bit>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ASGAlarm& r) {
  MapEvent(f, r);
  const uint32_t type = f["AlarmType"].asUInt();
  r.AlarmType = std::has_single_bit(type) && type <= 1024 ? int32_t(std::bit_width(type)) : 0;
}

static void Map(Fields f, ASGStay& r) { MapEvent(f, r); }

static void Map(Fields f, ASGBreakDown& r) {
  MapEvent(f, r);
  f.upTo("AlarmType", r.AlarmType, 3);
}

static void Map(Fields f, ASGIntruded& r) {
  MapEvent(f, r);
  f("ASGChannel", r.ASGChannel);
  const int32_t role = f["ASGRole"].asInt();
  r.ASGRole = role == 1 || role == 2 ? role : 0;
}

static void Map(Fields f, ASGAntiPinch& r) { MapEvent(f, r); }

static void Map(Fields f, DrugExplosiveDetection::Substance& r) {
  f("Name", r.Name);
  f("Concentration", r.Concentration);
}

static void Map(Fields f, DrugExplosiveDetection& r) {
  MapEvent(f, r);
  f("UserName", r.UserName);
  f.plusOne("Grade", r.Grade);
  f("Objects", r.Objects, r.ObjectsNum);
}

static void Map(Fields f, LiquidDetection::Liquid& r) {
  f.plusOne("Type", r.Type);
  f.plusOne("Grade", r.Grade);
}

static void Map(Fields f, LiquidDetection& r) {
  MapEvent(f, r);
  f.plusOne("Grade", r.Grade);
  f("Objects", r.Objects, r.ObjectsNum);
}

static void Map(Fields f, CourseRecordUpload::File& r) {
  f("FilePath", r.FilePath);
  f("FileTime", r.FileTime);
  f("FileLength", r.FileLength);
  f("Index", r.Index);
  f("FileUploadProcess", r.FileUploadProcess);
  f.inRange("Status", r.Status, 1, 3, 0);
  f.inRange("ErrorCode", r.ErrorCode, 0, 6, -1);
}

static void Map(Fields f, CourseRecordUpload& r) {
  MapEvent(f, r);
  f("UploadResult", r.UploadResult);
  f("FileInfo", r.Files, r.FilesNum);
  f("Id", r.Id);
  f("FileStartTime", r.FileStartTime);
  f("FileEndTime", r.FileEndTime);
  f.inRange("Status", r.Status, 1, 3, 0);
  f("FileId", r.FileId);
  f("Channel", r.Channel);
  f("CallID", r.CallID);
  f.inRange("RecordType", r.RecordType, 1, 3, 0);
}

static void Map(Fields f, ReqRecord& r) {
  MapEvent(f, r);
  if (f.has("CollectMode")) MapOneMore(f["CollectMode"], r.CollectMode, 3);
  f("Interval", r.Interval);
  f("Duration", r.Duration);
}

static void Map(Fields f, ReqSnap& r) {
  MapEvent(f, r);
  if (f.has("CollectMode")) MapOneMore(f["CollectMode"], r.CollectMode, 2);
  f("Interval", r.Interval);
}

static void Map(Fields f, SmartHomeGetAuthorized& r) {
  MapEvent(f, r);
  f("IsTest", r.IsTest);
}

static void Map(Fields f, ReqSmartHomeSceneUpdate& r) { MapEvent(f, r); }

static void Map(Fields f, KeltoUserInformation::Parameter& r) {
  f("Name", r.Name);
  f("Value", r.Value);
}

static void Map(Fields f, KeltoUserInformation& r) {
  MapEvent(f, r);
  f("Paramter", r.Paramter, r.ParamterNum);
}

static void Map(Fields f, KeltoServiceAlarm& r) {
  MapEvent(f, r);
  f("ServiceAlarm", r.ServiceAlarm);
}

static void Map(Fields f, VellundLightingState& r) { MapEvent(f, r); }

static void Map(Fields f, LiftState& r) {
  MapEvent(f, r);
  f("CurFloor", r.CurFloor);
  f("Direction", r.Direction, -1);
  f("Faults", r.Faults, -1);
}

extern const Rows<AlarmType> GateAlarms = {
    {8614, TypeOf<KeltoUserInformation>},
    {8615, TypeOf<KeltoServiceAlarm>},
    {8623, TypeOf<LiftState>},
    {12301, TypeOf<VellundLightingState>},
    {12312, TypeOf<SmartHomeGetAuthorized>},
    {12313, TypeOf<ReqSmartHomeSceneUpdate>},
    {12320, TypeOf<ASGAlarm>},
    {12321, TypeOf<ASGStay>},
    {12322, TypeOf<ASGStay>},
    {12323, TypeOf<ASGStay>},
    {12324, TypeOf<ASGBreakDown>},
    {12328, TypeOf<ASGIntruded>},
    {12331, TypeOf<CourseRecordUpload>},
    {12332, TypeOf<ReqRecord>},
    {12333, TypeOf<ReqSnap>},
    {12336, TypeOf<DrugExplosiveDetection>},
    {12337, TypeOf<LiquidDetection>},
    {12338, TypeOf<ASGAntiPinch>},
};

}  // namespace Quorin::Stream
