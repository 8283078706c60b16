#include "zqprotocolstack/stream/access/inspection.h"

#include <bit>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ASGAlarm& r) {
  MapEvent(f, r);
  const uint32_t type = f["AlarmType"].asUInt();
  r.AlarmType = std::has_single_bit(type) && type <= 1024 ? int32_t(std::bit_width(type)) : 0;
}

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

static void Map(Fields f, ASGSelfCheck& r) {
  MapEvent(f, r);
  f("Result", r.Result);
  f["Infrared"]("Errorcode", r.InfraredErrorcode);
  f["Infrared"]("FaultNoList", r.FaultNoList, r.FaultNoListNum);
  f["Firmware"]("Errorcode", r.FirmwareErrorcode);
  f["Motor"]("Errorcode", r.MotorErrorcode);
}

static void Map(Fields f, EASAntiTheft& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
}

static void Map(Fields f, XRayMachineShellOpen& r) {
  MapEvent(f, r);
  f.inRange("Position", r.Position, r.PositionNum, 0, 4, -1);
}

static void Map(Fields f, XRaySourceAbnormity& r) {
  MapEvent(f, r);
  f.inRange("AbnormalDetail", r.AbnormalDetail, r.AbnormalDetailNum, 0, 18, -1);
}

extern const Rows<AlarmType> InspectionAlarms = {
    {"ASGAlarm", TypeOf<ASGAlarm>},
    {"ASGStay", EventOnly<ASGStay>},
    {"ASGFollowing", EventOnly<ASGFollowing>},
    {"ASGClimbOver", EventOnly<ASGClimbOver>},
    {"ASGBreakDown", TypeOf<ASGBreakDown>},
    {"ASGIntruded", TypeOf<ASGIntruded>},
    {"DrugExplosiveDetection", TypeOf<DrugExplosiveDetection>},
    {"LiquidDetection", TypeOf<LiquidDetection>},
    {"ASGAntiPinch", EventOnly<ASGAntiPinch>},
    {"ASGSelfCheck", TypeOf<ASGSelfCheck>},
    {"EASAntiTheft", TypeOf<EASAntiTheft>},
    {"EASTransmitCoil", TypeOf<EASTransmitCoil>},
    {"EASReceiveCoil", TypeOf<EASReceiveCoil>},
    {"EASTagResident", TypeOf<EASTagResident>},
    {"EASAntennaPowerFault", EventOnly<EASAntennaPowerFault>},
    {"XRayEmergencyAlarm", EventOnly<XRayEmergencyAlarm>},
    {"XRayPIPCommunicationAbnormity", EventOnly<XRayPIPCommunicationAbnormity>},
    {"XRayAcquisitionSystemAbnormity", EventOnly<XRayAcquisitionSystemAbnormity>},
    {"XRayEmergencyStop", EventOnly<XRayEmergencyStop>},
    {"XRayDetectorProtectionOpen", EventOnly<XRayDetectorProtectionOpen>},
    {"XRayMachineShellOpen", TypeOf<XRayMachineShellOpen>},
    {"XRayKeyboardAbnormity", EventOnly<XRayKeyboardAbnormity>},
    {"XRayTransmissionBeltAbnormity", EventOnly<XRayTransmissionBeltAbnormity>},
    {"PowerGroundDetectionAbnormal", EventOnly<PowerGroundDetectionAbnormal>},
    {"XRaySourceAbnormity", TypeOf<XRaySourceAbnormity>},
};

}  // namespace Quorin::Stream
