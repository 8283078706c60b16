#include "zqprotocolstack/events/places/streets.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_SHOP_PRESENCE_INFO& r) {
  MapCity(f, r);
  f("Level", r.Level);
  if (!f.has("Object")) {
    r.Object = r.Objects[0];
  } else if (!f.has("Objects")) {
    r.Objects[0] = r.Object;
    r.ObjectsNum = 1;
  }
}

static void Map(Fields f, DEV_EVENT_FLOW_BUSINESS_INFO& r) { MapCity(f, r); }

static void Map(Fields f, DEV_EVENT_CITY_MOTOR_PARKING_INFO& r) {
  MapCity(f, r);
  f("ParkingDuration", r.ParkingDuration);
  r.HasPtzPosition = f["PtzPosition"].isArray() && f["PtzPosition"].size() > 2;
  if (r.HasPtzPosition) f.all("PtzPosition", r.PtzPosition);
  r.Status = f["Status"].asUInt() + 1;
  if (f.has("PreAlarm")) f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
  f("VehicleHeadDirection", r.VehicleHeadDirection);
  f("DetectRegionNumber", r.DetectRegionNumber);
  f("DetectRegionName", r.DetectRegionName);
}

static void Map(Fields f, DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO& r) {
  MapCity(f, r);
  f("AlarmNum", r.AlarmNum);
  f("NoMotorNum", r.NoMotorNum);
}

static void Map(Fields f, DEV_EVENT_MATERIALS_STAY_INFO& r) { MapCity(f, r); }
static void Map(Fields f, DEV_EVENT_HOLD_UMBRELLA_INFO& r) { MapCity(f, r); }
static void Map(Fields f, DEV_EVENT_DOOR_FRONT_DIRTY_INFO& r) { MapCity(f, r); }

static void Map(Fields f, DEV_EVENT_SHOP_WINDOW_POST_INFO& r) { MapCity(f, r); }
static void Map(Fields f, DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO& r) { MapCity(f, r); }

static void Map(Fields f, DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  const Fields camera = f["CameraPtz"];
  camera.exactly("Position", r.CameraPtz.Position);
  camera("AngelH", r.CameraPtz.AngelH);
  camera("AngelV", r.CameraPtz.AngelV);
  f("BoundingBox", r.BoundingBox);
  int32_t count = 0;
  f("Objects", r.pstuObjectsEx2, count);
}

static void Map(Fields f, DEV_EVENT_STREET_SUNCURE_INFO& r) { MapCity(f, r); }
static void Map(Fields f, DEV_EVENT_OUTDOOR_AD_INFO& r) { MapCity(f, r); }
static void Map(Fields f, DEV_EVENT_HUDDLE_MATERIAL_INFO& r) { MapCity(f, r); }

extern const Rows<EventType> StreetEvents = {
    {"ShopPresence", TypeOf<DEV_EVENT_SHOP_PRESENCE_INFO>},
    {"FlowBusiness", TypeOf<DEV_EVENT_FLOW_BUSINESS_INFO>},
    {"CityMotorParking", TypeOf<DEV_EVENT_CITY_MOTOR_PARKING_INFO>},
    {"CityNonMotorParking", TypeOf<DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO>},
    {"MaterialsStay", TypeOf<DEV_EVENT_MATERIALS_STAY_INFO>},
    {"HoldUmbrella", TypeOf<DEV_EVENT_HOLD_UMBRELLA_INFO>},
    {"DoorFrontDirty", TypeOf<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>},
    {"ShopWindowPost", TypeOf<DEV_EVENT_SHOP_WINDOW_POST_INFO>},
    {"ShopSignAbnormal", TypeOf<DEV_EVENT_SHOP_SIGN_ABNORMAL_INFO>},
    {"BreakRuleBuildingDetection", TypeOf<DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO>},
    {"StreetSuncure", TypeOf<DEV_EVENT_STREET_SUNCURE_INFO>},
    {"OutdoorAD", TypeOf<DEV_EVENT_OUTDOOR_AD_INFO>},
    {"HuddleMaterial", TypeOf<DEV_EVENT_HUDDLE_MATERIAL_INFO>},
    {"IllegalADBoardDetection", SceneOnly<DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO>},
};

}  // namespace Quorin
