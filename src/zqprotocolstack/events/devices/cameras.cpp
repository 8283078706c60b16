/*
 * Fills the records of camera events from JSON: presets, snapshots, panoramas, day and night
 * switching, clock changes. A Map for an event starts with MapEvent or MapSceneEvent for the
 * shared part and then adds its own fields, while the Maps of SourceEventInfo and LinkSource serve
 * only the nested source of a linked event. The table at the end joins event names to record
 * types, and its EventOnly rows belong to records that have no Map here.
 */
#include "zqprotocolstack/events/devices/cameras.h"

#include "Texts/dictionary.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_PIC_INFO_INFO& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["Time"], r.Time);
  r.Type = EventTypeNameToCode(f["Type"].asText());
  f("Speed", r.Speed);
  f("SpeedHighLine", r.SpeedHighLine);
  f("Disk", r.Disk);
  f("Cluster", r.Cluster);
  f("Partition", r.Partition);
  f("HappenAddress", r.HappenAddress);
  f("PicID", r.PicID);
  f("Plate", r.Plate);
}

static void Map(Fields f, DEV_EVENT_PTZ_PRESET_INFO& r) {
  MapSceneEvent(f, r);
  // The array must hold at least three numbers, one for each float of the target. With [10, 20]
  // the size is 2, so Position is left as it was.
  if (f["Position"].isArray() && f["Position"].size() > 2) f.all("Position", r.Position);
}

void Map(Fields f, SourceEventInfo& r) {
  f("SrcEvent", r.SrcEvent);
  MapTimeWithMs(f["SrcTime"], r.SrcTime);
  f("SrcChannel", r.SrcChannel);
}

// LinkSource adds only reserved bytes, so the Map of its base does all the work. The cast selects
// that overload; without it this function would call itself without end.
static void Map(Fields f, LinkSource& r) { Map(f, static_cast<SourceEventInfo&>(r)); }

static void Map(Fields f, DEV_EVENT_LINK_SD_INFO& r) {
  MapSceneEvent(f, r);
  // Source is a pointer and stays null without SrcInfo, so whoever uses the record must test it
  // first.
  f.ifPresent("SrcInfo", r.Source);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["EndTime"], r.EndTime);
}

static void Map(Fields f, DEV_EVENT_PASSCHANGE_INFO& r) {
  MapSceneEvent(f, r);
  f("PictureType", r.PictureType, ",Pass,Real");
}

static void Map(Fields f, DEV_EVENT_PANORAMASHOT_INFO& r) {
  MapEvent(f, r);
  f("StationID", r.StationID);
  f("PictureID", r.PictureID);
  MapTimeWithMs(f["Time"], r.Time);
  f("Pitch", r.Pitch);
  f("Heading", r.Heading);
  f("TriggerSource", r.TriggerSource, ",PtzPreset,FireWarning,MoveAbsolutely");
  f("FSID", r.FSID);
  f("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, DEV_EVENT_SNAP_TASK_INFO& r) {
  MapEvent(f, r);
  f("CameraID", r.CameraID);
  f("TaskID", r.TaskID);
}

static void Map(Fields f, DEV_EVENT_IRCUT_MODE_SWITCH_INFO& r) {
  MapEvent(f, r);
  // Mode and State count in different lists: "Night" is 3 as a Mode but 2 as a State, so the two
  // codes must not be compared directly.
  f("Mode", r.Mode, ",Auto,Day,Night");
  f("State", r.State, ",Day,Night");
}

static void Map(Fields f, DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO& r) {
  MapEvent(f, r);
  f("BeforeModifyTime", r.BeforeModifyTime);
  f("ModifiedTime", r.ModifiedTime);
  f("SN", r.SN);
}

static void Map(Fields f, DEV_EVENT_VIDEO_OUT_SNAP_INFO& r) {
  MapEvent(f, r);
  f("Height", r.Height);
  f("Width", r.Width);
}

extern const Rows<EventType> CameraEvents = {
    {"MultiSceneSwitch", EventOnly<DEV_EVENT_MULTISCENESWITCH_INFO>},
    {"VideoTiming", EventOnly<DEV_EVENT_VIDEOTIMING_INFO>},
    {"PicInfo", TypeOf<DEV_EVENT_PIC_INFO_INFO>},
    {"PtzPreset", TypeOf<DEV_EVENT_PTZ_PRESET_INFO>},
    {"LinkSD", TypeOf<DEV_EVENT_LINK_SD_INFO>},
    {"SnapManual", EventOnly<DEV_EVENT_SNAP_MANUAL_INFO>},
    {"PassChange", TypeOf<DEV_EVENT_PASSCHANGE_INFO>},
    {"PanoramaShot", TypeOf<DEV_EVENT_PANORAMASHOT_INFO>},
    {"SnapTask", TypeOf<DEV_EVENT_SNAP_TASK_INFO>},
    {"IRCUTModeSwitch", TypeOf<DEV_EVENT_IRCUT_MODE_SWITCH_INFO>},
    {"TimeChangeForQkSDK", TypeOf<DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO>},
    {"VideoOutSnap", TypeOf<DEV_EVENT_VIDEO_OUT_SNAP_INFO>},
};

}  // namespace Quorin
