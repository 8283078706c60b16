#include "zqprotocolstack/events/vehicles/drivers.h"

#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO& r) {
  MapNumberedEvent(f, r);
  f("MainSeat", r.MainSeat, SafeBeltStateNames);
  f("SlaveSeat", r.SlaveSeat, SafeBeltStateNames);
}

template <class T> static void MapTrafficDriver(Fields f, T& r) {
  MapNumberedEvent(f, r);
  f("DriverID", r.DriverID);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

static void Map(Fields f, DEV_EVENT_TRAFFICDRIVERSMOKING_INFO& r) { MapTrafficDriver(f, r); }
static void Map(Fields f, DEV_EVENT_TRAFFICDRIVERCALLING_INFO& r) { MapTrafficDriver(f, r); }

static void Map(Fields f, DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO& r) {
  MapEvent(f, r);
  MapDriver(f, r.Driver);
}

static void Map(Fields f, DEV_EVENT_INFRAREDBLOCK_INFO& r) {
  MapEvent(f, r);
  MapDriver(f, r.Driver);
}

static void Map(Fields f, DEV_EVENT_TRAFFICDRIVERABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
}

static void Map(Fields f, DEV_EVENT_TRAFFICDRIVERCHANGE_INFO& r) {
  MapEvent(f, r);
  f("PrevDriverID", r.PrevDriverID);
  f("CurDriverID", r.CurDriverID);
}

static void Map(Fields f, DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("HandsOffState", r.HandsOffState);
  f("AlarmFlag", r.AlarmFlag);
  f("ReportFlag", r.ReportFlag);
  f("PhoneAlarmFlag", r.PhoneAlarmFlag);
  f("PhoneReportFlag", r.PhoneReportFlag);
  f("NobeltFlag", r.NobeltFlag);
  f("NobeltReportFlag", r.NobeltReportFlag);
  f("PhoneLocalFlag", r.PhoneLocalFlag);
  f("Image", r.Image);
  f("ImageOther", r.ImageOther, r.ImageOtherNum);
  CopyRelatingVideos(f, r.Videos, r.VideosNum);
  f("GPS", r.GPS);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO& r) { MapNumberedEvent(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO& r) { MapDriver(f, r); }

static void Map(Fields f, DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
}

template <class T> static void MapMismatch(Fields f, T& r) {
  MapEvent(f, r);
  if constexpr (requires { r.DriverInfo; }) f("DriverInfo", r.DriverInfo);
  if constexpr (requires { r.CardInfo; }) f("CardInfo", r.CardInfo);
  if constexpr (requires { r.VehicleInfo; }) f("VehicleInfo", r.VehicleInfo);
}

static void Map(Fields f, DriverIdentity& r) {
  f("FaceID", r.FaceID);
  f("Organization", r.Organization);
}
static void Map(Fields f, CardIdentity& r) {
  f("CardID", r.CardID);
  f("Organization", r.Organization);
}

static void Map(Fields f, DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO& r) { MapMismatch(f, r); }
static void Map(Fields f, VehicleIdentity& r) { f("Organization", r.Organization); }
static void Map(Fields f, DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO& r) { MapMismatch(f, r); }
static void Map(Fields f, DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO& r) { MapMismatch(f, r); }

extern const Rows<EventType> DriverEvents = {
    {"TrafficWithoutSafeBelt", TypeOf<DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO>},
    {"TrafficDriverSmoking", TypeOf<DEV_EVENT_TRAFFICDRIVERSMOKING_INFO>},
    {"TrafficDriverCalling", TypeOf<DEV_EVENT_TRAFFICDRIVERCALLING_INFO>},
    {"TiredPhysiological", TypeOf<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>},
    {"TrafficDriverLowerHead", TypeOf<DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO>},
    {"TrafficDriverLookAround", TypeOf<DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO>},
    {"TrafficDriverLeavePost", TypeOf<DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO>},
    {"TrafficDriverYawn", TypeOf<DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO>},
    {"DrivingWithoutCard", EventOnly<DEV_EVENT_DRIVING_WITHOUT_CARD_INFO>},
    {"TrafficDriverAbnormal", TypeOf<DEV_EVENT_TRAFFICDRIVERABNORMAL_INFO>},
    {"TrafficDriverChange", TypeOf<DEV_EVENT_TRAFFICDRIVERCHANGE_INFO>},
    {"InfraredBlock", TypeOf<DEV_EVENT_INFRAREDBLOCK_INFO>},
    {"HandsOffSteeringWheelDetection", TypeOf<DEV_EVENT_HANDS_OFF_STEERING_WHEEL_DETECTION_INFO>},
    {"TrafficAssistantWithoutSafeBelt", TypeOf<DEV_EVENT_TRAFFIC_ASSISTANT_WITHOUT_SAFE_BELT_INFO>},
    {"TrafficDriverNobelt", TypeOf<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>},
    {"TrafficDriverIdentified", TypeOf<DEV_EVENT_TRAFFIC_DRIVER_IDENTIFIED_INFO>},
    {"DriverMismatchCertificate", TypeOf<DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>},
    {"DriverMismatchVehicle", TypeOf<DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>},
    {"CertificateMismatchVehicle", TypeOf<DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>},
    {"TrafficAssistantDriverSmoking", ViolationOnly<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_SMOKING_INFO>},
    {"TrafficAssistantDriverCalling", ViolationOnly<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO>},
    {"TrafficDriverSunVisor", ViolationOnly<DEV_EVENT_TRAFFIC_DRIVER_SUN_VISOR_INFO>},
};

}  // namespace Quorin
