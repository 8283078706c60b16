#include "zqprotocolstack/inspection/unpacking.h"

#include "zqprotocolstack/inspection/object_type.h"

namespace Quorin {

static void Map(Fields f, NET_XRAY_RELATED_IMAGE& r) {
  f("ImageType", r.ImageType);
  f("Offset", r.Offset);
  f("Length", r.Length);
}
void Map(Fields f, NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO& r) {
  const Fields info = f["CheckInfo"], identity = info["IdentityInfo"];
  info("UTC", r.UTC);
  info("UTCMS", r.UTCMS);
  info("PackageTag", r.PackageTag);
  info("RelatedImage", r.RelatedImage, r.RelatedImageCount);
  identity("CitizenIDNo", r.CitizenIDNo);
  identity("CitizenName", r.CitizenName);
  identity("Sex", r.Sex, ",Male,Female");
  identity("Age", r.Age);
  info("ContrabandClass", r.ContrabandClass, r.ContrabandClassCount, KnownObjectTypes);
  info("ProcessMode", r.ProcessMode, -1);
  info("Checker", r.Checker);
  info("AlarmLocation", r.AlarmLocation);
  info("AlarmTime", r.AlarmTime);
  info("PlaceOfDeparture", r.PlaceOfDeparture);
  info("Destination", r.Destination);
}

void Map(Fields f, XRayJudgementContent& r) { f["Content"]("PackageInfo", r.PackageInfo); }

void Map(Fields f, NET_IN_XRAY_SET_WAYBILL_INFO& r) { f("WaybillInfo", r.Waybills, r.WaybillCount); }
void Map(Fields f, NET_IN_XRAY_SET_WAYBILL_STATUS& r) {
  f("Flag", r.Flag);
  f("WaybillInfo", r.Waybills, r.WaybillCount);
}
void Map(Fields f, NET_IN_XRAY_SET_UNPACKING_RESULT& r) { f["Content"]("UnpackingResult", r.Package); }

}  // namespace Quorin
