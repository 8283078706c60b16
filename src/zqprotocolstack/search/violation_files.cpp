#include "zqprotocolstack/search/violation_files.h"

#include <algorithm>

#include "zqprotocolstack/records/event_type.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

// Devices send these names in Chinese, in the encoding GBK.
#define ILLEGAL_PARKING "\xCE\xA5\xB7\xA8\xCD\xA3\xB3\xB5"
static constexpr Names OffenceNames = Names(ILLEGAL_PARKING ",A\xC0\xE0" ILLEGAL_PARKING ",B\xC0\xE0" ILLEGAL_PARKING
                                                            ",C\xC0\xE0" ILLEGAL_PARKING ",D\xC0\xE0" ILLEGAL_PARKING)
                                          .from(1)
                                          .omitUnnamed();
#undef ILLEGAL_PARKING

static bool IsNothing(const char* text) { return !text[0]; }
static bool IsNothing(int32_t code) { return !code; }
// Writes a comparison as an array of an operator and its operands, such as ["==", 5]. `store` writes one operand.
template <class T, int N, int reserved, class Store>
static void MapComparison(Fields f, FileComparison<T, N, reserved>& r, Store store) {
  uint32_t count = 0;
  if (r.Relation == 1 && r.OperandsNum > 0) count = 1;
  if (r.Relation == 2) count = uint32_t(r.OperandsNum);
  if (!count || (r.Relation == 1 && IsNothing(r.Operands[0]))) return;
  f[0].store(r.Relation == 1 ? "==" : "||");
  for (int i = 0; i < int(std::min(count, uint32_t(N))); ++i) store(f, i + 1, r.Operands[i]);
}
template <int N, int M, int reserved> static void Map(Fields f, FileComparison<char[M], N, reserved>& r) {
  MapComparison(f, r, [](Fields f, int i, char(&text)[M]) { Map(f[i], text); });
}

void Map(Fields f, TrafficIllegalCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  const Fields filter = f["DB"]["TrafficIllegal"];
  filter.create();
  filter("PlateNumber", r.PlateNumber);
  const auto isOffence = [](int32_t code) { return code >= 1 && code <= 5; };
  const bool hasEvent = r.Event.Relation != 1 || isOffence(r.Event.Operands[0]);
  if (hasEvent)
    MapComparison(filter["Event"], r.Event, [&](Fields f, int i, int32_t& code) {
      if (isOffence(code)) f[i].name(code, OffenceNames);
    });
  filter("PlateColor", r.PlateColor);
  filter("VehicleColor", r.VehicleColor);
  filter("VehicleType", r.VehicleType);
  filter("VehicleLogo", r.VehicleLogo);
  filter("VehicleSeries", r.VehicleSeries);
  filter("EventCode", r.EventCode);
  filter("Md5", r.Md5);
  MapComparison(filter["Type"], r.Type,
                [](Fields f, int i, int32_t& type) { f[i].store(int32_t(uint32_t(type) - 1)); });
}

void Map(Fields f, MEDIAFILE_TRAFFIC_ILLEGAL_INFO& r) {
  MapFoundFile(f, r, true);
  const Fields summary = f["Summary"]["TrafficIllegal"];
  summary("Channel", r.Channel);
  summary.plusOne("Type", r.Type);
  summary("Event", r.Event, OffenceNames);
  summary("EventCode", r.EventCode);
  MapUtcSeconds(summary["EventDate"], r.EventDate);
  summary("EventScene", r.EventScene);
  summary("GroupID", r.GroupID);
  summary("IndexInGroup", r.IndexInGroup);
  summary("EventTime", r.EventTime);
  summary("VehicleColor", r.VehicleColor);
  summary("MachineName", r.MachineName);
  summary("Md5", r.Md5);
  summary("PlateColor", r.PlateColor);
  summary("PlateNumber", r.PlateNumber);
  summary("VehicleLogo", r.VehicleLogo);
  summary("VehicleSeries", r.VehicleSeries);
  summary("VehicleType", r.VehicleType);
}

void Map(Fields f, IntelliCityMgrCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  MapSoughtType(f, r.Types);
  const Fields filter = f["DB"]["IntelliCityMgr"];
  filter["Event"].create();
  filter["PlateNumber"].create();
  MapComparison(filter["Event"], r.Event, [](Fields f, int i, int32_t& code) { MapSoughtEvent(f[i], code); });
  filter("PlateNumber", r.PlateNumber);
}

static void MapPicture(Fields f, Fields path, Fields length, CityPicInfo& r) {
  Map(path, r.PicPath);
  Map(length, r.PicLength);
  f("GroupID", r.GroupID);
  f("CountInGroup", r.CountInGroup);
  f("IndexInGroup", r.IndexInGroup);
  f("Md5", r.Md5);
}
static int32_t CountOfPictures(Fields f) { return f.isArray() ? int32_t(std::min(f.size(), 16u)) : 0; }
static void Map(Fields f, CityTrafficCarInfo& r) {
  f("PlateColor", r.PlateColor);
  f("PlateNumber", r.PlateNumber);
  f("VehicleColor", r.VehicleColor);
  f("VehicleLogo", r.VehicleLogo);
  f("VehicleSeries", r.VehicleSeries);
  f("VehicleType", r.VehicleType);
  f("ParkingDuration", r.ParkingDuration);
}
void Map(Fields f, MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO& r) {
  MapFoundPicture(f, r);
  const Fields value = f["SummaryNew"]["Value"], mosaic = value["MosaicPicInfo"], original = value["OriginalPicInfo"];
  EventTypeCode event;
  value("Event", event);
  r.Event = int32_t(event.value);
  value("EventDate", r.EventDate);
  value("EventCode", r.EventCode);
  value("EventAddress", r.EventAddress);
  value("SourceID", r.SourceID);
  r.MosaicPicInfoNum = CountOfPictures(mosaic);
  for (int i = 0; i < r.MosaicPicInfoNum; ++i)
    MapPicture(mosaic[i], mosaic[i]["MosaicPicPath"], mosaic[i]["MosaicPicLength"], r.MosaicPicInfo[i]);
  r.OriginalPicInfoNum = CountOfPictures(original);
  for (int i = 0; i < r.OriginalPicInfoNum; ++i)
    MapPicture(original[i], original[i]["OriginalPicPath"], original[i]["OriginalPicLength"], r.OriginalPicInfo[i]);
  value("TrafficCar", r.TrafficCar, r.HasTrafficCar);
  value("PresetID", r.PresetID);
  value("ShopAddress", r.ShopAddress);
  value("PresetName", r.PresetName);
  value("ViolationDuration", r.ViolationDuration);
}

extern const Rows<FileKind> ViolationFiles = {
    {0x50014, TypeOf<TrafficIllegalCondition>, TypeOf<MEDIAFILE_TRAFFIC_ILLEGAL_INFO>},
    {0x5001a, TypeOf<IntelliCityMgrCondition>, TypeOf<MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO>},
};

}  // namespace Quorin
