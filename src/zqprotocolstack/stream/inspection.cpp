#include "zqprotocolstack/stream/inspection.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, XRayEmergencyStop& r) { MapEvent(f, r); }
void Map(Fields f, XRayTransmissionBeltAbnormity& r) { MapEvent(f, r); }

void Map(Fields f, XRayMachineShellOpen& r) {
  MapEvent(f, r);
  MapCodes(f["Position"], r.Position, r.PositionNum, 0, 4, -1);
}

void Map(Fields f, XRaySourceAbnormity& r) {
  MapEvent(f, r);
  MapCodes(f["AbnormalDetail"], r.AbnormalDetail, r.AbnormalDetailNum, 0, 18, -1);
}

void Map(Fields f, ASGSelfCheck& r) {
  MapEvent(f, r);
  f("Result", r.Result);
  f["Infrared"]("Errorcode", r.InfraredErrorcode);
  f["Infrared"]("FaultNoList", r.FaultNoList, r.FaultNoListNum);
  f["Firmware"]("Errorcode", r.FirmwareErrorcode);
  f["Motor"]("Errorcode", r.MotorErrorcode);
}

void Map(Fields f, SecurityInspectorOverTimeOnDuty& r) {
  MapEvent(f, r);
  f("UserName", r.UserName);
}

void Map(Fields f, EASAntiTheft& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
}

void Map(Fields f, EASAntennaPowerFault& r) { MapEvent(f, r); }

extern const Rows<AlarmType> InspectionAlarms = {
    {13439, TypeOf<SecurityInspectorOverTimeOnDuty>},
    {13440, TypeOf<SecurityInspectorNotConfirmPackage>},
    {13448, TypeOf<ASGSelfCheck>},
    {13482, TypeOf<EASAntiTheft>},
    {13483, TypeOf<EASTransmitCoil>},
    {13484, TypeOf<EASReceiveCoil>},
    {13485, TypeOf<EASTagResident>},
    {13486, TypeOf<EASAntennaPowerFault>},
    {28673, TypeOf<XRayPIPCommunicationAbnormity>},
    {28674, TypeOf<XRayAcquisitionSystemAbnormity>},
    {28675, TypeOf<XRayEmergencyStop>},
    {28676, TypeOf<XRayDetectorProtectionOpen>},
    {28677, TypeOf<XRayMachineShellOpen>},
    {28678, TypeOf<XRayKeyboardAbnormity>},
    {28679, TypeOf<XRayTransmissionBeltAbnormity>},
    {28680, TypeOf<PowerGroundDetectionAbnormal>},
    {28681, TypeOf<XRaySourceAbnormity>},
};

}  // namespace Quorin::Stream
