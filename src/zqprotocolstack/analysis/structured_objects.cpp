#include "zqprotocolstack/analysis/structured_objects.h"

#include <cstdio>
#include <cstring>

#include "Json/value.h"
#include "zqprotocolstack/records/person.h"
#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

// Many conditions are arrays of an operator and one or two values: ["==", 3], or ["<>", 1, 5] for a range. This
// function writes the operator "==", and returns the element for the value.
static Fields Equal(Fields f) {
  f[0].store("==");
  return f[1];
}
static void Map(Fields f, NET_STRUCTLIZE_RANGE& r) {
  f[0].store("<>");
  f[1].store(r.Lower);
  f[2].store(r.Upper);
}
static void StoreColor(Fields f, const Color& c) {
  char text[32];
  std::snprintf(text, sizeof text, "#%02x%02x%02x", uint32_t(c.red), uint32_t(c.green), uint32_t(c.blue));
  f.store(text);
}

static void Map(Fields f, NET_STRUCTLIZE_PERSON_INFO& r) {
  f("Sex", r.Sex, ",Male,Female");
  f("Call", r.Call);
  f("Hat", r.Hat);
  f("Bag", r.Bag);
  f("Umbrella", r.Umbrella);
  f("Glasses", r.Glasses);
  if (f.reading()) {
    f("Emotion", r.Emotion, FaceEmotionNames);
    f("UpperBodyColor", r.UpperBodyColor);
    f("LowerBodyColor", r.LowerBodyColor);
  } else {
    Equal(f["Emotion"]).name(r.Emotion, FaceEmotionNames);
    StoreColor(Equal(f["UpperBodyColor"]), r.UpperBodyColor);
    StoreColor(Equal(f["LowerBodyColor"]), r.LowerBodyColor);
  }
}

static void Map(Fields f, NET_STRUCTLIZE_VEHICLE_INFO& r) {
  f("PlateNumber", r.PlateNumber);
  f("PlateCategory", r.PlateCategory, PlateTypeNames);
  f("PlateColor", r.PlateColor);
  f("VehicleColor", r.VehicleColor);
  f("VehicleLogo", r.VehicleLogo);
  f("VehicleSubBrand", r.VehicleSubBrand);
  f("VehicleYearModel", r.VehicleYearModel);
  f("VehicleWindow", r.VehicleWindow, r.VehicleWindowCount);
  f("VehicleDirection", r.VehicleDirection, "Unknow,Head,Tail");
  f.upTo("MasterBelt", r.MasterBelt, 2);
  f.upTo("SlaveBelt", r.SlaveBelt, 2);
  f("MasterSunShield", r.MasterSunShield);
  f("SlaveSunShield", r.SlaveSunShield);
  f("Tag", r.Tag, r.TagCount);
  f("Drop", r.Drop, r.DropCount);
  f("PaperBox", r.PaperBox, r.PaperBoxCount);
}

static void Map(Fields f, NET_STRUCTLIZE_OBJECT_INFO& r) {
  f("Point", r.Point);
  f("Width", r.Width);
  f("Height", r.Height);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category);
  f["Summary"]("person", r.Person);
  f["Summary"]("vehicle", r.Vehicle);
}

static void Map(Fields f, NET_STRUCTLIZE_DB_IMAGE& r) {
  f("Similarity", r.Similarity);
  f("Time", r.Time);
  f("ObjectOffset", r.ObjectOffset);
  f("ObjectLength", r.ObjectLength);
  f("ObjectFilePath", r.ObjectFilePath);
  f("SceneOffset", r.SceneOffset);
  f("SceneLength", r.SceneLength);
  f("SceneFilePath", r.SceneFilePath);
  f("ObjectRect", r.ObjectRect);
}

static void Map(Fields f, NET_STRUCTLIZE_DB_OBJECT& r) {
  f("Channel", r.Channel);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category);
  f["Summary"]("person", r.Person);
  f["Summary"]("vehicle", r.Vehicle);
  f("Image", r.Images, r.ImageCount);
}

static void Map(Fields f, NET_STRUCTLIZE_VEHICLE_CONDITION& r) {
  Map(Equal(f["PlateNumber"]), r.PlateNumber);
  int32_t category = r.PlateCategory > 0 && r.PlateCategory < 25 ? r.PlateCategory : -1;
  Equal(f["PlateCategory"]).name(category, PlateTypeNames);
  StoreColor(Equal(f["PlateColor"]), r.PlateColor);
  StoreColor(Equal(f["VehicleColor"]), r.VehicleColor);
  Map(Equal(f["VehicleLogo"]), r.VehicleLogo);
  Map(Equal(f["VehicleSubBrand"]), r.VehicleSubBrand);
  Map(Equal(f["VehicleYearModel"]), r.VehicleYearModel);
  f("VehicleDirection", r.VehicleDirection, ",Head,Tail");
  f("MasterBelt", r.MasterBelt);
  f("SlaveBelt", r.SlaveBelt);
  f("FindShield", r.FindShield);
  if (r.FindShield == 1) f("SunShield", r.SunShield);
  if (r.FindShield == 2) {
    f("MasterShield", r.MasterShield);
    f("SlaveShield", r.SlaveShield);
  }
  if (r.bDrop) f("Drop", r.Drop);
  if (r.bPaperBox) f("PaperBox", r.PaperBox);
  if (r.bTag) f("Tag", r.Tag);
}

static void Map(Fields f, NET_STRUCTLIZE_IMAGE_CONDITION& r) {
  f("ImageType", r.ImageType, ",GlobalSence,Small");
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f("ObjectRect", r.ObjectRect, r.bObjectRect);
}

void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_DETECT_PIC& r) {
  f["imageinfo"]("Width", r.Width);
  f["imageinfo"]("Height", r.Height);
}

void Map(Fields f, NET_OUT_OBJECTSTRUCTLIZE_DETECT_PIC& r) { f("objectinfo", r.objects, r.count); }

void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_ATTACH_FIND_STATE& r) { f.orNull("tokens", r.tokens, r.tokenCount); }

void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_START_DB_FIND& r) {
  f("Channel", r.Channel, r.channelCount);
  f("StartTime", r.StartTime, r.bTime);
  f("EndTime", r.EndTime, r.bTime);
  const Fields condition = f["condition"];
  condition("ObjectType", r.ObjectType);
  condition.unlessEmpty("Category", r.Category);
  condition("Similarity", r.Similarity);
  condition["Summary"]("person", r.Person);
  condition["Summary"]("vehicle", r.Vehicle);
  condition("ObjectImage", r.ObjectImage);
  condition("ObjectFeatureRects", r.ObjectFeatureRects, r.featureRectCount);
}

void Map(Fields f, NET_OUT_OBJECTSTRUCTLIZE_START_DB_FIND& r) {
  f("token", r.token);
  f("totalCount", r.totalCount);
}

void Map(Fields f, NET_IN_OBJECTSTRUCTLIZE_DO_DB_FIND& r) {
  f("beginNumber", r.beginNumber);
  f("count", r.count);
  f["NeedData"].store(r.NeedData > 0 && r.NeedData < 4 ? r.NeedData : 0);
}

bool Map(Fields f, NET_OUT_OBJECTSTRUCTLIZE_DO_DB_FIND& r) {
  const Fields results = f["results"];
  results("found", r.found);
  results("objectinfo", r.objects, r.count);
  return !results.isNull();
}

void Map(Fields f, StructuredObjectsPage& r) {
  Map(f["condition"], r.Page);
  f["condition"]("token", r.token);
}

static void Map(Fields f, NET_STRUCTLIZE_FIND_STATE& r) {
  f("Token", r.Token);
  f("Progress", r.Progress);
  f("CurrentCount", r.CurrentCount);
}
bool CReqObjectStructlizeAttachFindState::ParseResult(const Json::Value& root) {
  const char* method = root["method"].asText();
  if (!*method) {
    m_nResult = 1;
    return root["result"].asBool();
  }
  if (std::strcmp(method, "client.notifyStructlizeFindState") != 0) return true;
  if (root["params"].isNull() || !m_stuIn.cbNotify) return false;
  Arena arena;
  List<"state", NET_STRUCTLIZE_FIND_STATE> states = {};
  Read(root["params"], states, &arena);
  if (states.count) {
    m_nResult = 2;
    m_stuIn.cbNotify(m_nFirst, m_nSecond, states.items, uint32_t(states.count), m_stuIn.dwUser);
  }
  return !arena.exhausted();
}

}  // namespace Quorin
