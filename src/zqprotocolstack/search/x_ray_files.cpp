/*
 * Maps a search for X-ray pictures to a filter under DB, and each found picture from its Summary.
 * The table at the end ties both types to the search kind.
 */
#include "zqprotocolstack/search/x_ray_files.h"

#include "zqprotocolstack/records/x_ray.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

void Map(Fields f, XRayFileCondition& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  const Fields filter = f["DB"]["XRayDetection"];
  filter.create();
  // By selects one list. With any value other than 0 and 1, the filter stays empty.
  if (r.By == 0) filter("Grade", r.Grade, r.GradeNum);
  if (r.By == 1) filter("Inside", r.Inside, r.InsideNum, XRayObjectTypeNames);
}

void Map(Fields f, MEDIAFILE_XRAY_DETECTION_INFO& r) {
  MapFoundFile(f, r);
  const Fields parcel = f["Summary"]["XRayDetection"];
  parcel("OriginalPath", r.OriginalPath);
  parcel("OriginalLength", r.OriginalLength);
  parcel.inRange("Grade", r.Grade, 0, 2, -1);
  parcel("Inside", r.Inside, r.InsideNum, XRayObjectTypeNames);
}

extern const Rows<FileKind> XRayFiles = {
    {0x5000b, TypeOf<XRayFileCondition>, TypeOf<MEDIAFILE_XRAY_DETECTION_INFO>},
};

}  // namespace Quorin
