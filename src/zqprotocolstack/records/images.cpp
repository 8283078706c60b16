#include "zqprotocolstack/records/images.h"

namespace Quorin {

template <class Image> static void MapPlace(Fields f, Image& r) {
  if constexpr (requires { r.Offset; }) f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}

void Map(Fields f, ImageRefIndexed& r) {
  MapPlace(f, r);
  f("IndexInData", r.IndexInData, -1);
}

void Map(Fields f, ImageInfoEx& r) {
  MapPlace(f, r);
  f("FilePath", r.FilePath);
  f("IndexInData", r.IndexInData, -1);
}

void Map(Fields f, ImageRefWithId& r) {
  MapPlace(f, r);
  f("FilePath", r.FilePath);
  f("ImageID", r.ImageID);
  f("IndexInData", r.IndexInData, -1);
}

void Map(Fields f, ImageRefPath& r) {
  MapPlace(f, r);
  if (f.writing()) return f["IsDetected"].store(int32_t(r.IsDetected));
  f.strict("IsDetected", r.IsDetected);
  f("FilePath", r.FilePath);
  f("IndexInData", r.IndexInData, -1);
}

void Map(Fields f, ImageRefFeature& r) {
  MapPlace(f, r);
  f.strict("IsDetected", r.IsDetected);
  f("PictureID", r.PictureID);
  f.plusOne("PicOperate", r.PicOperate);
  if (f.writing()) return;
  f("FilePath", r.FilePath);
  f("FeatureState", r.FeatureState);
  f("FeatureErrCode", r.FeatureErrCode);
}

void Map(Fields f, ImageInfoFeature& r) {
  MapPlace(f, r);
  f.strict("IsDetected", r.IsDetected);
  f("FilePath", r.FilePath);
  f("PictureID", r.PictureID);
  f("FeatureState", r.FeatureState);
  f("FeatureErrCode", r.FeatureErrCode);
  f("PicOperate", r.PicOperate);
  f("IndexInData", r.IndexInData, -1);
}

void Map(Fields f, ImageInfoShortPath& r) {
  MapPlace(f, r);
  f("FilePath", r.FilePath);
  f.strict("IsDetected", r.IsDetected);
}

void Map(Fields f, ImageInfo& r) {
  MapPlace(f, r);
  f("FilePath", r.FilePath);
  f.strict("IsDetected", r.IsDetected);
}

void Map(Fields f, AttributeImage& r) {
  MapPlace(f, r);
  f("FilePath", r.FilePath);
}

void Map(Fields f, HumanAttributeImage& r) {
  MapPlace(f, r);
  f("FilePath", r.FilePath);
}

void Map(Fields f, SCENE_IMAGE_INFO_EX& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f("FilePath", r.FilePath);
  f("IndexInData", r.IndexInData, -1);
  f.ifPresent("SnapTime", r.SnapTime);
}

}  // namespace Quorin
