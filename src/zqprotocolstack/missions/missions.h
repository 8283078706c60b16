// Missions that the caller gives to a device, and the results of the device's self-checks.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/appraisal.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/police_vehicle.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_MISSION_HDD_PARTITION {
  uint32_t dwSize;
  int32_t Status;  // 0 good, 1 faulty
  double Total, Remain;
};
static_assert(sizeof(NET_MISSION_HDD_PARTITION) == 24);

struct NET_MISSION_HDD_STATE {
  uint32_t dwSize;
  int32_t State;  // 0 good, 1 faulty, 2 full
  double Capacity;
  NET_MISSION_HDD_PARTITION Partitions[32];
  int32_t PartitionsNum;
};
static_assert(sizeof(NET_MISSION_HDD_STATE) == 792);

struct NET_MISSION_CHANNEL_STATE {
  uint32_t dwSize;
  uint8_t RecState, VideoInState;
};
static_assert(sizeof(NET_MISSION_CHANNEL_STATE) == 8);

struct NET_MISSION_SELFCHECK_INFO {
  uint32_t dwSize;
  int32_t AlarmIn, AlarmOut;
  DateTime Time;
  char CarNo[32], ICCID[16];
  uint8_t Orientation, ACCState, ConstantElec, Antenna, ReportStation, ControlScreen, POS, CoinMachine;
  Bool TimerSnap, ElectronEnclosure, TeleUpgrade;
  NET_MISSION_HDD_STATE HDDState[256];
  int32_t HDDStateNum;
  // The caller may set ChannelState to an array of his own, and ChannelStateRoom to its capacity. Otherwise the library
  // allocates ChannelState, and it is valid until the next notification.
  NET_MISSION_CHANNEL_STATE* ChannelState;
  int32_t ChannelStateNum, ChannelStateRoom;
  int32_t ConnState, HomeState;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 any other
  char ICCIDEx[256];
  uint8_t State3G, WifiState, GpsState, BlackBoxState;
  int32_t CpuUsage, Temperature;
  char Vendor[32], FirmwareVersion[128], SecurityBaseLineVersion[8];
  GpsInfo GPS;
  char NetworkOperName[32];
  int32_t EmergencyStatus, TamperAletStatus;  // 0 or 1; 0 if missing, -1 any other
  char IMEI[16];
  uint32_t GSMsignalStrength, MCC, MNC, LAC, CI;
  int32_t AlarmInStatusNum;
  uint32_t AlarmInStatus[32];
  int32_t AlarmOutStatusNum;
  uint32_t AlarmOutStatus[32];
  char MasterSvrAddr[128], SlaveSvrAddr[128], SerialNo[48];
  int32_t GPSSignalStrength;
  int32_t DataType;  // 1 real-time data, 2 historical data
};
static_assert(sizeof(NET_MISSION_SELFCHECK_INFO) == 204760);
void Map(Fields f, NET_MISSION_SELFCHECK_INFO& r);

struct NET_MISSION_HOSPITAL_ALARM {
  char RoomNumber[16], BedNumber[8], DeviceCode[64];
  uint32_t UTC;
  char CallNumber[32];
  int32_t LightMode;
  Bool HasRoomNumberEx;  // if set, RoomNumberEx is written instead of RoomNumber
  char RoomNumberEx[64];
  Bool HasBedNumberEx;  // if set, BedNumberEx is written instead of BedNumber
  char BedNumberEx[64];
  uint32_t HandledUTC;
  uint8_t Reserved[12];
};
static_assert(sizeof(NET_MISSION_HOSPITAL_ALARM) == 280);

using NET_MISSION_POLICE_ALERT = PoliceAlertInfo;
struct NET_MISSION_POLICE_VEHICLE_DATA : PoliceVehicleRecord {
  NET_MISSION_POLICE_ALERT* Alert;  // caller's record; may be null
};

using NET_MISSION_APPRAISE_ITEM = AppraiseItem;
struct NET_MISSION_HOSPITAL_APPRAISE {
  char DevID[64];
  int32_t Status;  // the number in the JSON plus 1; 0 is not written
  char AppraiseRequestID[128];
  DateTime AppraiseUTC, DeliveryUTC;  // in local time
  char TemplateID[128];
  int32_t AppraiseListsNum;
  NET_MISSION_APPRAISE_ITEM AppraiseLists[32];
};

struct NET_MISSION_PATIENT_SIGN {
  char RoomNumber[64], BedNumber[64], DeviceCode[64];
  DateTime UTC;  // in local time
  int32_t HeartbeatRate, BreathingRate;
  Bool DepartureData;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_MISSION_PATIENT_SIGN) == 480);

struct NET_MISSION_PATIENT_MEDICAL {
  char DevID[64], PatientMedicalID[128], Data[4096];
  DateTime PatientMedicalUTC;       // in local time
  int32_t PatientMedicalEventType;  // the number in the JSON plus 1; 0 is not written
  uint32_t PageId, PageMaxSize, TotalPages;
  Bool HasNext;
  uint8_t Reserved[196];
};
static_assert(sizeof(NET_MISSION_PATIENT_MEDICAL) == 4528);

struct NET_IN_ADD_MISSION {
  uint32_t dwSize;
  char Title[256], ID[256], Comment[256];
  int32_t FeedBack;  // 1 yes, any other value no
  int32_t Type;
  Bool HasCommentEx;  // if set, CommentEx is written instead of Comment
  char CommentEx[2048];
  int32_t Channel[16], Duration;
  CountOrNone ChannelNum;
  int32_t HospitalAlarmsNum;
  NET_MISSION_HOSPITAL_ALARM HospitalAlarms[64];
  NET_MISSION_POLICE_VEHICLE_DATA PoliceVehicleData;  // written only if Type is 22
  uint8_t Reserved1[280];
  NET_MISSION_HOSPITAL_APPRAISE HospitalAppraises;  // written only if Type is 23
  uint8_t Reserved2[256];
  int32_t PatientSignsNum;
  NET_MISSION_PATIENT_SIGN PatientSigns[128];       // written only if Type is 26
  int32_t PatientMedicalNum, PatientMedicalRoom;    // count and capacity of pstuPatientMedical
  NET_MISSION_PATIENT_MEDICAL* pstuPatientMedical;  // the caller's array; written only if Type is 27
};
static_assert(sizeof(NET_IN_ADD_MISSION) == 105808);
void Map(Fields f, NET_IN_ADD_MISSION& r);

struct MissionSubscription {
  int32_t mission;  // 1 self-check; with any other value Serialize returns null
  uint32_t proc;
};
bool Map(Fields f, MissionSubscription& r);

struct CReqMissionCenterInstance : Instance<"MissionCenter.factory.instance"> {};
struct CReqMissionCenterDestroy : Order<"MissionCenter.destroy"> {};
class CReqMissionAttach : public Attach<"MissionCenter.attach", "client.notifyMission",
                                        LargeRecord<NET_MISSION_SELFCHECK_INFO>, MissionSubscription> {
 public:
  CReqMissionAttach() { m_bAnyCase = true; }

 protected:
  bool ReadNotice(const Json::Value& params) override;
};
struct CReqMissionAdd : Order<"MissionCenter.add", NET_IN_ADD_MISSION> {};

}  // namespace Quorin
