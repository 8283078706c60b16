#include "zqprotocolstack/events/traffic_passage.h"

#include <strings.h>

#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

using Junction = DEV_EVENT_TRAFFIC_JUNCTION_INFO;

void Map(Fields f, JunctionCard& r) { f("CardNumber", r.CardNumber); }

void MapOffences(Fields f, uint32_t& mask) {
  mask = 0;
  for (int i = 0; f.isArray() && i < int(f.size()); ++i) {
    int32_t bit;
    f[i].name(bit, AnyCase("RunRedLight,WrongLane,Retrograde,U-Trun,TrafficJam,TrafficIdle,Overline").unknown(32));
    if (bit < 32) mask |= 1u << bit;
  }
}

static void MapVehicle(Fields f, Junction& r) {
  const Fields plates = f["PlateInfo"];
  plates("FrontPlateNumber", r.FrontPlate.Number);
  plates("FrontPlateColor", r.FrontPlate.Color, NonMotorPlateColorNames);
  plates("BackPlateNumber", r.BackPlate.Number);
  plates("BackPlateColor", r.BackPlate.Color, NonMotorPlateColorNames);
  f.inRange("VehiclePosture", r.VehiclePosture, 0, 3, 0);
  f("VehicleSignConfidence", r.VehicleSignConfidence);
  f("CategoryConfidence", r.CategoryConfidence);
  f.inRange("CarDrivingDirection", r.CarDrivingDirection, 0, 2, 0);
  f.inRange("VehicleAction", r.VehicleAction, 0, 2, 0);
  if (strcasecmp(r.Vehicle.ObjectType, "Vehicle")) return;
  const Fields extra = f["Vehicle"]["VehicleExtra"];
  extra.strict("MuckHide", r.VehicleExtra.MuckHide);
  extra.strict("CarryType", r.VehicleExtra.CarryType);
  extra("HumanNum", r.VehicleExtra.HumanNum);
  extra("Direction", r.VehicleExtra.Direction);
}

void Map(Fields f, Junction& r) {
  MapJunction(f, r);
  r.HasSceneImage = f.has("SceneImage");
  if (f.has("Class") && !r.Class) r.Class = 6;  // any other is traffic
  f.ifPresent("Object", r.FullObject);
  f["CbirFeature"]("FeatureEnc", r.Custom.featureEnc);
  MapVehicle(f, r);
  f("Objects", r.pstObjects, r.ObjectsNum);
  f("Objects", r.pstuObjectsEx2, r.ObjectsNum);
  CopyPictures(f, r.HeaderPictures, r.HeaderPicturesNum);
  if (const PictureNotificationHeader* const header = EventOf(f).Header) {
    CopyText(header->RecordFile, r.RecordFile);
    r.Transfer = header->Transfer;
  }
  f["Extension"]("EventLongID", r.EventLongID);
  f("AlarmCompliance", r.AlarmCompliance);
  f("PresetID", r.PresetID);
  f("FeatureVersion", r.FeatureVersion);
  f("DetectMode", r.DetectMode);
  f("SourceID", r.SourceID);
  f("DirectionStatsResult", r.DirectionStatsResult);
  f("EventUUID", r.EventUUID);
}

void Map(Fields f, DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO& r) {
  f.ifPresent("CarWeightInfo", r.CarWeightInfo);
  Map(f, r.Junction);
}

static void MapStatus(Fields f, int32_t& status) { status = int32_t(f.asUInt() + 1); }

void Map(Fields f, DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO& r) {
  MapVehicleEvent(f, r);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  MapStatus(f["ParkingSpaceStatus"], r.ParkingSpaceStatus);
  MapStatus(f["CurrentParkingSpaceStatus"], r.CurrentParkingSpaceStatus);
  f["ParkingInfo"]("FeaturePicArea", r.FeaturePicArea, r.FeaturePicAreaNum);
}

extern const Rows<EventType> TrafficPassageEvents = {
    {23, TypeOf<DEV_EVENT_TRAFFIC_JUNCTION_INFO>},
    {360, TypeOf<DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO>},
    {368, TypeOf<DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO>},
};

}  // namespace Quorin
