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
    {12320, TypeOf<ASGAlarm>},
    {12321, EventOnly<ASGStay>},
    {12322, EventOnly<ASGFollowing>},
    {12323, EventOnly<ASGClimbOver>},
    {12324, TypeOf<ASGBreakDown>},
    {12328, TypeOf<ASGIntruded>},
    {12336, TypeOf<DrugExplosiveDetection>},
    {12337, TypeOf<LiquidDetection>},
    {12338, EventOnly<ASGAntiPinch>},
    {13448, TypeOf<ASGSelfCheck>},
    {13482, TypeOf<EASAntiTheft>},
    {13483, TypeOf<EASTransmitCoil>},
    {13484, TypeOf<EASReceiveCoil>},
    {13485, TypeOf<EASTagResident>},
    {13486, EventOnly<EASAntennaPowerFault>},
    {13534, EventOnly<XRayEmergencyAlarm>},
    {28673, EventOnly<XRayPIPCommunicationAbnormity>},
    {28674, EventOnly<XRayAcquisitionSystemAbnormity>},
    {28675, EventOnly<XRayEmergencyStop>},
    {28676, EventOnly<XRayDetectorProtectionOpen>},
    {28677, TypeOf<XRayMachineShellOpen>},
    {28678, EventOnly<XRayKeyboardAbnormity>},
    {28679, EventOnly<XRayTransmissionBeltAbnormity>},
    {28680, EventOnly<PowerGroundDetectionAbnormal>},
    {28681, TypeOf<XRaySourceAbnormity>},
};

}  // namespace Quorin::Stream
