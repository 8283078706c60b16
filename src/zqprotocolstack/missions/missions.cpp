#include "zqprotocolstack/missions/missions.h"

#include <algorithm>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static int32_t ZeroOrOne(Fields f) { return uint32_t(f.asInt()) < 2 ? f.asInt() : -1; }

static void Map(Fields f, NET_MISSION_HDD_PARTITION& r) {
  f(f.has("State") ? "State" : "Status", r.Status, AnyCase("OK,ERR"));
  f("Total", r.Total);
  f("Remain", r.Remain);
}

static void Map(Fields f, NET_MISSION_HDD_STATE& r) {
  f("State", r.State, AnyCase("OK,ERR,FULL"));
  f("Capacity", r.Capacity);
  f("Partitions", r.Partitions, r.PartitionsNum);
}

static void Map(Fields f, NET_MISSION_CHANNEL_STATE& r) {
  f("RecState", r.RecState);
  f("VideoInState", r.VideoInState);
}

void Map(Fields f, NET_MISSION_SELFCHECK_INFO& r) {
  f("AlarmIn", r.AlarmIn);
  f("AlarmOut", r.AlarmOut);
  f("Time", r.Time);
  f("CarNo", r.CarNo);
  f("ICCID", r.ICCID);
  f("ICCID", r.ICCIDEx);
  f("Orientation", r.Orientation);
  f("ACCState", r.ACCState);
  f("ConstantElec", r.ConstantElec);
  f("Antenna", r.Antenna);
  const Fields peripheral = f["Peripheral"];
  peripheral("ReportStation", r.ReportStation);
  peripheral("ControlScreen", r.ControlScreen);
  peripheral("POS", r.POS);
  peripheral("CoinMachine", r.CoinMachine);
  const Fields caps = f["Caps"];
  r.TimerSnap = caps["TimerSnap"].asInt() == 1;
  r.ElectronEnclosure = caps["ElectronEnclosure"].asInt() == 1;
  r.TeleUpgrade = caps["TeleUpgrade"].asInt() == 1;
  f("HDDState", r.HDDState, r.HDDStateNum);
  f.preserve(r.ChannelState, r.ChannelStateRoom);
  if (r.ChannelState && r.ChannelStateRoom > 0) {
    f.callersArray("ChannelState", r.ChannelState, r.ChannelStateRoom, r.ChannelStateNum);
  } else {
    f("ChannelState", r.ChannelState, r.ChannelStateNum);
    r.ChannelStateRoom = 0;  // the array isn't the caller's: the next notification must not be read into it
  }
  f.plusOne("ConnState", r.ConnState, 1);
  f.plusOne("HomeState", r.HomeState, 1);
  f("3GState", r.State3G);
  f("WifiState", r.WifiState);
  f("GpsState", r.GpsState);
  f("BlackBoxState", r.BlackBoxState);
  f("CpuUsage", r.CpuUsage);
  f("Temperature", r.Temperature);
  f("Vendor", r.Vendor);
  f("FirmwareVersion", r.FirmwareVersion);
  f("SecurityBaseLineVersion", r.SecurityBaseLineVersion);
  f("GPS", r.GPS);
  f("NetworkOperName", r.NetworkOperName);
  r.EmergencyStatus = ZeroOrOne(f["EmergencyStatus"]);
  r.TamperAletStatus = ZeroOrOne(f["TamperAletStatus"]);
  f("IMEI", r.IMEI);
  f("GSMsignalStrength", r.GSMsignalStrength);
  f("MCC", r.MCC);
  f("MNC", r.MNC);
  f("LAC", r.LAC);
  f("CI", r.CI);
  f("AlarmInStatus", r.AlarmInStatus, r.AlarmInStatusNum);
  f("AlarmOutStatus", r.AlarmOutStatus, r.AlarmOutStatusNum);
  f("MasterSvrAddr", r.MasterSvrAddr);
  f("SlaveSvrAddr", r.SlaveSvrAddr);
  f("SerialNo", r.SerialNo);
  f("GPSSignalStrength", r.GPSSignalStrength);
  f("DataType", r.DataType, ",Realtime,History");
}

static void Map(Fields f, NET_MISSION_HOSPITAL_ALARM& r) {
  if (r.HasRoomNumberEx) f("RoomNumber", r.RoomNumberEx);
  else f("RoomNumber", r.RoomNumber);
  if (r.HasBedNumberEx) f("BedNumber", r.BedNumberEx);
  else f("BedNumber", r.BedNumber);
  f("DeviceCode", r.DeviceCode);
  f("UTC", r.UTC);
  f("CallNumber", r.CallNumber);
  f("LightMode", r.LightMode);
  f("HandledUTC", r.HandledUTC);
}

static void Map(Fields f, NET_MISSION_POLICE_VEHICLE_DATA& r) {
  MapPoliceVehicleRecord(f, r, true);
  if (r.Alert) Map(f, *r.Alert);
}

static void Map(Fields f, NET_MISSION_HOSPITAL_APPRAISE& r) {
  f("DevID", r.DevID);
  f.plusOne("Status", r.Status);
  f("AppraiseRequestID", r.AppraiseRequestID);
  MapUtcSeconds(f["AppraiseUTC"], r.AppraiseUTC);
  MapUtcSeconds(f["DeliveryUTC"], r.DeliveryUTC);
  f("TemplateID", r.TemplateID);
  f.orEmptyList("AppraiseLists", r.AppraiseLists, r.AppraiseListsNum);
}

static void Map(Fields f, NET_MISSION_PATIENT_SIGN& r) {
  f("RoomNumber", r.RoomNumber);
  f("BedNumber", r.BedNumber);
  f("DeviceCode", r.DeviceCode);
  MapUtcSeconds(f["UTC"], r.UTC);
  f("HeartbeatRate", r.HeartbeatRate);
  f("BreathingRate", r.BreathingRate);
  f("DepartureData", r.DepartureData);
}

static void Map(Fields f, NET_MISSION_PATIENT_MEDICAL& r) {
  f("DevID", r.DevID);
  f("PatientMedicalID", r.PatientMedicalID);
  f("Data", r.Data);
  f["PatientMedicalUTC"].store(DateTimeToUtcSeconds(r.PatientMedicalUTC));
  f.plusOne("PatientMedicalEventType", r.PatientMedicalEventType);
  f("PageId", r.PageId);
  f("PageMaxSize", r.PageMaxSize);
  f("TotalPages", r.TotalPages);
  f("HasNext", r.HasNext);
}

void Map(Fields f, NET_IN_ADD_MISSION& r) {
  const Fields mission = f["mission"];
  mission("Title", r.Title);
  mission("ID", r.ID);
  if (r.HasCommentEx) mission("Comment", r.CommentEx);
  else mission("Comment", r.Comment);
  mission["FeedBack"].store(r.FeedBack == 1 ? "Yes" : "No");
  mission("Type", r.Type);
  mission.orNull("Channel", r.Channel, r.ChannelNum);
  mission("Duration", r.Duration);
  mission("HospitalAlarms", r.HospitalAlarms, r.HospitalAlarmsNum);
  if (r.Type == 22) mission("PoliceVehicleData", r.PoliceVehicleData);
  if (r.Type == 23) mission("HospitalAppraises", r.HospitalAppraises);
  if (r.Type == 26) mission("PatientSigns", r.PatientSigns, r.PatientSignsNum);
  if (r.Type != 27) return;
  if (!r.pstuPatientMedical) LOG(LogError, "m_stuAddMis.pstuPatientMedical == NULL");
  CountOrNone count = {std::min(r.PatientMedicalNum, r.PatientMedicalRoom)};
  mission("PatientMedical", r.pstuPatientMedical, count);
}

bool Map(Fields f, MissionSubscription& r) {
  if (r.mission != 1) return false;
  f["mission"].store("SelfCheck");
  f("proc", r.proc);
  return true;
}
bool CReqMissionAttach::ReadNotice(const Json::Value& params) {
  return !params["info"].isNull() && Attach::ReadNotice(params["info"]);
}

}  // namespace Quorin
