#include "zqprotocolstack/events/terminal.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_FCC_INFO& r) {
  MapEvent(f, r);
  f("TriggerID", r.Common.TriggerID);
  f("Num", r.Num);
  f("Litre", r.Litre);
  f("Type", r.Type, AnyCase(",98#,97#,95#,93#,90#,10#,5#,0#,-10#,-20#,-35#,-50#"));
  f("Money", r.Money);
  f("Text", r.Text);
  f("Time", r.Time);
  const Fields image = f["Object"]["Image"];
  image("Offset", r.ImageOffset);
  image("Length", r.ImageLength);
  image("Width", r.ImageWidth);
  image("Height", r.ImageHeight);
}

void Map(Fields f, DEV_EVENT_SCENE_CHANGE_INFO& r) { MapEvent(f, r); }

static void Map(Fields f, LinkSource& r) { Map(f, static_cast<SourceEventInfo&>(r)); }

void Map(Fields f, DEV_EVENT_LINK_SD_INFO& r) {
  MapSceneEvent(f, r);
  f.ifPresent("SrcInfo", r.Source);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["EndTime"], r.EndTime);
}

void Map(Fields f, DEV_EVENT_OIL_4G_FLOW_RATE_INFO& r) {
  MapEvent(f, r);
  f("FlowRate", r.FlowRate);
}

void Map(Fields f, DEV_EVENT_SNAP_MANUAL_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_ELE_TAG_INFO& r) {
  MapEvent(f, r);
  f("RFIDEleTagInfo", r.RFIDEleTagInfo);
  f("LinkChannel", r.LinkChannels, r.LinkChannelsNum);
}

void Map(Fields f, DEV_EVENT_INSTALL_CARD_READER_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_NOT_CLEAR_CAR_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("CommInfo", r.CommInfo);
}

void Map(Fields f, DEV_EVENT_DRIVING_WITHOUT_CARD_INFO& r) { MapEvent(f, r); }

extern const Rows<EventType> TerminalEvents = {
    {363, TypeOf<DEV_EVENT_TRAFFIC_FCC_INFO>},
    {365, TypeOf<DEV_EVENT_SCENE_CHANGE_INFO>},
    {513, TypeOf<DEV_EVENT_LINK_SD_INFO>},
    {515, TypeOf<DEV_EVENT_OIL_4G_FLOW_RATE_INFO>},
    {517, TypeOf<DEV_EVENT_SNAP_MANUAL_INFO>},
    {518, TypeOf<DEV_EVENT_TRAFFIC_ELE_TAG_INFO>},
    {544, TypeOf<DEV_EVENT_INSTALL_CARD_READER_INFO>},
    {546, TypeOf<DEV_EVENT_ACC_OFF_SNAP_INFO>},
    {548, TypeOf<DEV_EVENT_NOT_CLEAR_CAR_INFO>},
    {549, TypeOf<DEV_EVENT_SOS_ALERT_INFO>},
    {550, TypeOf<DEV_EVENT_OVER_LOAD_INFO>},
    {551, TypeOf<DEV_EVENT_NON_WORKING_TIME_INFO>},
    {554, TypeOf<DEV_EVENT_DRIVING_WITHOUT_CARD_INFO>},
};

}  // namespace Quorin
