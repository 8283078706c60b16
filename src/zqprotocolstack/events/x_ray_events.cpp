#include "zqprotocolstack/events/x_ray_events.h"

namespace Quorin {

static void Map(Fields f, XRayViewPicture& r) {
  f.inRange("ViewType", r.ViewType, 0, 1, -1);
  f.inRange("ImageType", r.ImageType, 0, 1, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, XRayRelatedPicture& r) {
  f.inRange("ImageType", r.ImageType, 0, 2, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, XRayCustomInfo& r) {
  f.inRange("ViewType", r.ViewType, 0, 1, -1);
  f("SerialNumber", r.SerialNumber);
}

static void Map(Fields f, XRayBarCode& r) {
  f("Code", r.Code, r.CodeNum);
  if (!r.CodeNum) return;
  f["Image"]("Offset", r.ImageOffset);
  f["Image"]("Length", r.ImageLength);
}

void Map(Fields f, DEV_EVENT_XRAY_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f["Packet"].inRange("Grade", r.Grade, 0, 2, -1);
  f("Inside", r.FirstInside, r.FirstInsideNum);
  f("Inside", r.pstuInside, r.InsideNum);
  f("SlaveViewInside", r.FirstSlaveViewInside, r.FirstSlaveViewInsideNum);
  f("SlaveViewInside", r.pstuSlaveViewInside, r.SlaveViewInsideNum);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  if (!f.has("ImageInfo")) {  // then all that came along is one picture
    r.ImageInfoNum = 1;
    r.ImageInfo[0] = {0, 1, 0, EventOf(f).PayloadSize, {}};
  }
  f("XRayCustomInfo", r.XRayCustomInfo, r.XRayCustomInfoNum);
  f("PackageTag", r.PackageTag);
  f.inRange("PackageModel", r.PackageModel, 0, 1, -1);
  f("RelatedImageInfo", r.RelatedImageInfo, r.RelatedImageInfoNum);
  f("BarCodeInfo", r.BarCodeInfo, r.BarCodeInfoNum);
  f.inRange("JudgeRemotely", r.JudgeRemotely, 0, 1, -1);
  f["CutInfo"]("TimeMS", r.CutTimeMS);
  if (f.has("RelatedChannel")) {
    f["RelatedChannel"]("InChannel", r.InChannel, -1);
    f["RelatedChannel"]("OutChannel", r.OutChannel, -1);
  }
  f("WaybillInfo", r.pstuWaybillInfo, r.WaybillInfoNum);
}

static void Map(Fields f, XRayPackagePicture& r) {
  f("Type", r.Type, ",Energy,Color,ColorOverLay,VisibleLight");
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("WorkDirID", r.WorkDirID);
  f("Path", r.Path);
  f("FileID", r.FileID);
  f("Width", r.Width);
  f("Height", r.Height);
  f("XOffset", r.XOffset);
  f("YOffset", r.YOffset);
}

static void Map(Fields f, XRayPackageChannel::Item& r) {
  f("ID", r.ID);
  f("BoundingBox", r.BoundingBox);
  f.inRange("Grade", r.Grade, 0, 2, -1);
  f("Similarity", r.Similarity);
  f("Type", r.Type, XRayObjectTypeNames);
  f("SubType", r.SubType, XRayObjectTypeNames);
  f("GroupType", r.GroupType, XRayObjectTypeNames);
}

static void Map(Fields f, XRayPackageChannel& r) {
  f("Channel", r.Channel);
  f("ImageList", r.ImageList, r.ImageListNum);
  const Fields background = f["Background"];
  background("Offset", r.Background.Offset);
  background("Length", r.Background.Length);
  background("Width", r.Background.Width);
  background("Height", r.Background.Height);
  f("Inside", r.Inside, r.InsideNum);
  const Fields appeared = f["AppearInfo"];
  appeared("Rect", r.Rect);
  appeared("TimeMS", r.TimeMS);
  appeared("UTCTimeMS", r.UTCTimeMS);
  if (f.has("PartFlag")) r.PartFlag = uint8_t(f["PartFlag"].asUInt() + 1);
}

void Map(Fields f, DEV_EVENT_XRAY_DETECT_PACKAGE_INFO& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("PackageID", r.PackageID);
  f("ModelName", r.ModelName);
  f("ChannelInfoList", r.ChannelInfoList, r.ChannelInfoListNum);
  f("RelatedImageInfo", r.RelatedImageInfo, r.RelatedImageInfoNum);
  for (XRayRelatedPicture& image : r.RelatedImageInfo)
    if (image.ImageType == 2) image.ImageType = -1;  // packages don't have it
  f["AllChannelInfoList"]("ImageList", r.ImageList, r.ImageListNum);
}

extern const Rows<EventType> XRayEvents = {
    {547, TypeOf<DEV_EVENT_XRAY_DETECTION_INFO>},
    {1099, TypeOf<DEV_EVENT_XRAY_DETECT_PACKAGE_INFO>},
};

}  // namespace Quorin
