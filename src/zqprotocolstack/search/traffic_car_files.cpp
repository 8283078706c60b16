#include "zqprotocolstack/search/traffic_car_files.h"

#include <algorithm>

#include "Texts/dictionary.h"
#include "Texts/dictionary_names.h"
#include "Utils/date_time.h"
#include "Utils/text.h"
#include "config/rules/filters.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

static constexpr Names FileAttachmentNames = ",Unknown,Furniture,Pendant,TissueBox,Danger,PerfumeBox";

// Writes a comparison as an array of an operator and its operands, such as ["==", 5].
template <class... T> static void Compare(Fields f, const char* relation, T&... operands) {
  f[0].store(relation);
  int i = 0;
  (Map(f[++i], operands), ...);
}

static void MapSoughtTime(Fields f, TrafficCarCondition& r) {
  if (!r.Extra) {
    if (IsDateSet(r.StartTime, r.EndTime) && TimeIsNotAfter(r.StartTime, r.EndTime)) MapLocalTimes(f, r);
  } else if (r.Extra->TimeMode == 0) {
    MapLocalTimes(f, r);
  } else if (r.Extra->TimeMode == 1) {
    MapDateTimeUtcZ(f["StartTimeRealUTC"], r.Extra->StartTimeRealUTC);
    MapDateTimeUtcZ(f["EndTimeRealUTC"], r.Extra->EndTimeRealUTC);
  }
}

static void MapFlag(Fields f, const TrafficCarCondition& r) {
  static const char* const names[] = {"*", "Timing", "Manual", "Event", "Marked", "Mosaic", "BlackPlate"};
  if (r.Flag <= 5) f[0].store(names[r.Flag]);
  if (r.Flag != 255) return;
  if (r.FlagMask == -1) return f[0].store(names[0]);
  for (int bit = 0, n = 0; bit < 6; ++bit)
    if (r.FlagMask >> bit & 1) f[n++].store(names[bit + 1]);
}

static void MapEventTypes(Fields f, Fields car, const TrafficCarCondition& r) {
  const int32_t single = int32_t(r.EventType);
  const bool usesList = r.EventTypes && r.EventTypesNum > 0;
  const int32_t* const codes = usesList ? r.EventTypes : &single;
  const int count = usesList ? r.EventTypesNum : 1;
  int n = 0;
  for (int i = 0; i < count; ++i) {
    const char* name = EventTypeCodeToName(uint32_t(codes[i]));
    if (!StrCaseCompare(name, "All")) continue;
    f["Events"][n++].store(name);
    for (const char* key : {"Events", "Event"}) {
      car[key][0].store("||");
      car[key][n].store(name);
    }
  }
}

static void MapOffences(Fields f, const TrafficCarCondition& r) {
  static const char* const junction[] = {"RunRedLight", "WrongLane", "Retrograde", "U-Trun", "Overline"};
  static const char* const gate[] = {"Retrograde", "Overline", "Overspeed", "Underpeed", "RunRedLight"};
  if (!r.Breaking) return;
  f[0].store("||");
  const bool isJunction = r.EventType == EventCode("TrafficJunction");
  const bool isGate = r.EventType == EventCode("TrafficGate");
  if (!isJunction && !isGate) return;
  const char* const* const names = isJunction ? junction : gate;
  for (int bit = 0, n = 1; bit < 5; ++bit)
    if (r.Breaking >> bit & 1) f[n++].store(names[bit]);
}

void Map(Fields f, TrafficCarCondition& r) {
  const Fields car = f["DB"]["TrafficCar"];
  if (!r.Extra || !r.Extra->WithoutChannel) f("Channel", r.Channel);
  MapSoughtTime(f, r);
  MapSoughtType(f, r.Types);
  if (r.Dirs) MapDirectories(f["Dirs"], r.Dirs);
  MapFlag(f["Flags"], r);
  MapEventTypes(f, car, r);
  MapOffences(car["Breaking"], r);
  if (r.HasSpeed) Compare(car["Speed"], "<>", r.LowerSpeed, r.UpperSpeed);
  const auto text = [&](Json::Name key, auto& value) {
    if (value[0]) Compare(car[key], "==", value);
  };
  text("PlateNumber", r.PlateNumber);
  text("PlateType", r.PlateType);
  text("PlateColor", r.PlateColor);
  text("VehicleColor", r.VehicleColor);
  text("VehicleSize", r.VehicleSize);
  if (r.GroupID >= 0) Compare(car["GroupID"], "==", r.GroupID);
  if (r.Lane >= 0) Compare(car["Lane"], "==", r.Lane);
  if (r.Direction >= 0) Compare(car["Direction"], "==", r.Direction);
  if (!r.Extra || !r.Extra->WithoutRandomAccess) f["RandomAccess"].store(r.RandomAccess == 1);
  if (r.DeviceAddress) car["DeviceAddress"].store(r.DeviceAddress);
  if (r.MachineAddress) car["MachineAddress"].store(r.MachineAddress);
  if (r.VehicleSign) car["VehicleSign"].store(r.VehicleSign);
  if (r.SubBrand) car("SubBrand", r.SubBrand);
  if (r.BrandYear) car("BrandYear", r.BrandYear);
  if (r.SafeBelt) car("SafeBelt", r.SafeBelt, ",Unknow,WithSafeBelt,WithoutSafeBelt ");
  if (r.Calling) car("Calling", r.Calling);
  if (r.Attachment) {
    car["Attachment"][0].store("==");
    car["Attachment"][1].name(r.Attachment, FileAttachmentNames);
  }
  if (r.Category) car("Category", r.Category, VehicleTypeNameTable);
  if (!r.Extra) return;
  if (r.Extra->HasViolationCode) Compare(car["ViolationCode"], "==", r.Extra->ViolationCode);
  if (r.Extra->HasCountry) car("Country", r.Extra->Country);
  if (r.Extra->HasPlateCode) car("PlateCode", r.Extra->PlateCode);
}

void Map(Fields f, TrafficCarChannelsCondition& r) {
  Map(f, r.Car);
  f("Channels", r.Channels, r.ChannelsNum);
}

// Reads the array "Events" or, if it is missing, the string "Event".
static void MapEvents(Fields f, TrafficCarFileInfo& r) {
  const Fields all = f["Events"];
  const bool several = all.isArray() && f.has("Events");
  r.EventsNum = several ? int32_t(std::min(all.size(), 32u)) : f.has("Event");
  for (int i = 0; i < r.EventsNum; ++i)
    r.Events[i] = int32_t(EventTypeNameToCode((several ? all[i] : f["Event"]).asText()));
}
static uint32_t OffencesOf(Fields f) {
  static const char* const names[] = {"Retrograde", "Overline", "Overspeed", "Underpeed"};
  uint32_t mask = 0;
  for (uint32_t i = 0; f.isArray() && i < f.size(); ++i)
    for (int bit = 0; bit < 4; ++bit)
      if (!StrCaseCompare(f[int(i)].asText(), names[bit])) mask |= 1u << bit;
  return mask;
}
static void MapPictureType(Fields f, uint8_t& type) {
  int32_t code = 0;
  f["Flags"][0].name(code, AnyCase("Mosaic,Cutout").from(1));
  if (f.has("PictureType")) f("PictureType", type);
  else type = uint8_t(code);
}

void Map(Fields f, TrafficCarFileInfo& r) {
  const Fields car = f["Summary"]["TrafficCar"];
  f("Channel", r.Channel);
  MapLocalTimes(f, r);
  f("Type", r.Type, FileTypeNames);
  MapRepeat(f, r.PicIndex);
  f("FilePath", r.FilePath);
  r.FileLength = ParseFileLength(f, false);
  r.Length = uint32_t(r.FileLength);
  MapPictureType(f, r.PictureType);
  f("WorkDirSN", r.WorkDirSN);
  f("Disk", r.Disk);
  f("Cluster", r.Cluster);
  f("VideoStream", r.VideoStream, FileStreamNames);
  f("Partition", r.Partition);
  car("PlateNumber", r.PlateNumber);
  car("PlateType", r.PlateType);
  car("PlateColor", r.PlateColor);
  car("VehicleColor", r.VehicleColor);
  car("Speed", r.Speed);
  MapEvents(car, r);
  r.Breaking = OffencesOf(car["Breaking"]);
  car("VehicleSize", r.VehicleSize);
  car("ChannelName", r.ChannelName);
  car("MachineName", r.MachineName);
  car("GroupID", r.GroupID);
  car("CountInGroup", r.CountInGroup);
  car("IndexInGroup", r.IndexInGroup);
  car("Lane", r.Lane);
  car("LowerSpeedLimit", r.LowerSpeedLimit);
  car("UpperSpeedLimit", r.UpperSpeedLimit);
  car("Direction", r.Direction, 8);
  car("MachineAddress", r.MachineAddress);
  MapUtcSeconds(car["UTC"], r.UTC);
}

static void MapUpload(Fields client, Fields flag, Fields time, TrafficCarUpload& r) {
  Map(client, r.ClientID);
  Map(flag, r.UploadFlag);
  MapUtcSeconds(time, r.UploadTime);
}
static void Map(Fields f, TrafficCarAttachment& r) { f("Type", r.Type, FileAttachmentNames); }
static void Map(Fields f, TrafficCarPicture& r) {
  f("FilePath", r.FilePath);
  f("Length", r.Length);
}
void Map(Fields f, TrafficCarFileInfoEx& r) {
  const Fields car = f["Summary"]["TrafficCar"];
  Map(f, r.Car);
  r.HasRealUTC = MapRealTimes(f, r.StartTimeRealUTC, r.EndTimeRealUTC);
  f("Flags", r.Flags, r.FlagsNum, RecordFlagNames);
  car("DeviceAddress", r.DeviceAddress);
  car("VehicleSign", r.VehicleSign);
  car("CustomParkNo", r.CustomParkNo);
  car("PlateCode", r.PlateCode);
  car("BrandYear", r.BrandYear);
  car("SubBrand", r.SubBrand);
  MapUtcSeconds(car["EleTagInfoUTC"], r.EleTagInfoUTC);
  car("SafeBelt", r.SafeBelt, ",Unknow,WithSafeBelt,WithoutSafeBelt");
  car.plusOne("Calling", r.Calling);
  car("Attachment", r.Attachment, r.AttachmentNum);
  car("Country", r.Country);
  car("Category", r.Category, VehicleTypeNameTable);
  car("SunShade", r.SunShade, ",WithSunShade,WithoutSunShade");
  car("Smoking", r.Smoking);
  car("AnnualInspection", r.AnnualInspection);
  car("PicIDHigh", r.PicIDHigh);
  car("PicIDLow", r.PicIDLow);
  MapUpload(car["ClientID1"], car["UploadFlag1"], car["UploadTime1"], r.Uploads[0]);
  MapUpload(car["ClientID2"], car["UploadFlag2"], car["UploadTime2"], r.Uploads[1]);
  car("ExtraPlateNumber", r.ExtraPlateNumber, r.ExtraPlateNumberNum);
  car("EntranceTime", r.EntranceTime);
  car("OilTime", r.OilTime);
  car("ExitTime", r.ExitTime);
  car("PlateImageInfo", r.PlateImage);
  car("ImageInfo", r.SceneImage);
}

extern const Rows<FileKind> TrafficCarFiles = {
    {0x50001, TypeOf<TrafficCarCondition>, TypeOf<TrafficCarFileInfo>},
    {0x50005, TypeOf<TrafficCarChannelsCondition>, TypeOf<TrafficCarFileInfoEx>},
};

}  // namespace Quorin
