#include "zqprotocolstack/events/notices.h"

#include "zqprotocolstack/events/dictionary.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PIC_INFO_INFO& r) {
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

void Map(Fields f, DEV_EVENT_NET_PLAY_CHECK_INFO& r) {
  MapEvent(f, r);
  r.Time = EventOf(f).FileInfo.Time;
  f("IC", r.IC);
  f("NetBarName", r.NetBarName);
  f("NetBarID", r.NetBarID);
  f("Address", r.Address);
}

void Map(Fields f, DEV_EVENT_PTZ_PRESET_INFO& r) {
  MapSceneEvent(f, r);
  if (f["Position"].isArray() && f["Position"].size() > 2) f.all("Position", r.Position);
}

void Map(Fields f, DEV_EVENT_RFID_INFO_INFO& r) {
  MapEvent(f, r);
  f("RFID", r.RFID, r.RFIDNum);
}

void Map(Fields f, DEV_EVENT_ALARM_IPC_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_PASSCHANGE_INFO& r) {
  MapSceneEvent(f, r);
  f("PictureType", r.PictureType, ",Pass,Real");
}

void Map(Fields f, DEV_EVENT_POSEXCHANGE_INFO& r) {
  MapEvent(f, r);
  f("DealNum", r.DealNum);
  f("CardID", r.CardID);
  f("ItemList", r.ItemList, r.ItemListNum);
  f("Rect", r.Rect);
  f("FrontColor", r.FrontColor);
  f("FontSize", r.FontSize);
}

void Map(Fields f, DEV_EVENT_RADARSPEEDLIMITALARM_INFO& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  f("Speed", r.Speed);
}

void Map(Fields f, DEV_EVENT_PANORAMASHOT_INFO& r) {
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

void Map(Fields f, DEV_EVENT_DOORSTATUS_INFO& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("Status", r.Status, ",Open,Close,CloseAlways,OpenAlways");
}

void Map(Fields f, DEV_EVENT_REMOTE_APPROVAL_INFO& r) {
  MapEvent(f, r);
  f("ApprovalNo", r.ApprovalNo);
  f("Type", r.Type, -1);
  f("Timeout", r.Timeout);
  f("CabinList", r.CabinList, r.CabinListNum);
  f("AccessorID", r.AccessorID);
  f("AccessorName", r.AccessorName);
  f("ReviewerID", r.ReviewerID);
  f("ReviewerName", r.ReviewerName);
}

extern const Rows<EventType> NoticeEvents = {
    {353, TypeOf<DEV_EVENT_PIC_INFO_INFO>},         {354, TypeOf<DEV_EVENT_NET_PLAY_CHECK_INFO>},
    {357, TypeOf<DEV_EVENT_PTZ_PRESET_INFO>},       {358, TypeOf<DEV_EVENT_RFID_INFO_INFO>},
    {370, TypeOf<DEV_EVENT_ALARM_IPC_INFO>},        {562, TypeOf<DEV_EVENT_PASSCHANGE_INFO>},
    {566, TypeOf<DEV_EVENT_POSEXCHANGE_INFO>},      {604, TypeOf<DEV_EVENT_RADARSPEEDLIMITALARM_INFO>},
    {632, TypeOf<DEV_EVENT_PANORAMASHOT_INFO>},     {773, TypeOf<DEV_EVENT_DOORSTATUS_INFO>},
    {1080, TypeOf<DEV_EVENT_REMOTE_APPROVAL_INFO>},
};

}  // namespace Quorin
