#include "zqprotocolstack/events/notices.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PASSCHANGE_INFO& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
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
    {562, TypeOf<DEV_EVENT_PASSCHANGE_INFO>},           {566, TypeOf<DEV_EVENT_POSEXCHANGE_INFO>},
    {604, TypeOf<DEV_EVENT_RADARSPEEDLIMITALARM_INFO>}, {632, TypeOf<DEV_EVENT_PANORAMASHOT_INFO>},
    {773, TypeOf<DEV_EVENT_DOORSTATUS_INFO>},           {1080, TypeOf<DEV_EVENT_REMOTE_APPROVAL_INFO>},
};

}  // namespace Quorin
