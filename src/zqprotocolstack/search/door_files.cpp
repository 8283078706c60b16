#include "zqprotocolstack/search/door_files.h"

#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

void Map(Fields f, MEDIAFILE_DOORCONTROL_CONDITION& r) {
  f("Channel", r.Channel);
  MapSoughtTimes(f, r);
  f("Types", r.Types, r.TypesNum, SoughtTypeNames);
  const Fields filter = f["DB"]["DoorControlRecordFilter"];
  if (r.Method != -1) filter("Method", r.Method);
  if (r.State != -1) filter("State", r.State);
}

static void Map(Fields f, DoorControlPerson& r) {
  f("UID", r.UID);
  f("GroupID", r.GroupID);
  f("GroupName", r.GroupName);
  f("GroupAttribute", r.GroupAttribute, GroupAttributeNames);
  f("Sex", r.Sex, SexNames);
  f("Image", r.Image, r.ImageNum);
  f("Name", r.Name);
  MapDate(f["Birthday"], r.Birthday);
  f("Country", r.Country);
  f("Province", r.Province);
  f("City", r.City);
  f("HomeAddress", r.HomeAddress);
  f("CertificateType", r.CertificateType, ",IC,Passport");
  f("ID", r.ID);
  f("Important", r.Important);
  f("Comment", r.Comment);
}
static void Map(Fields f, DoorControlCandidate& r) {
  f("Similarity", r.Similarity);
  f("Person", r.Person);
}

void Map(Fields f, MEDIAFILE_DOORCONTROL_RECORD_INFO& r) {
  MapFoundFile(f, r);
  if (!f.has("Partition")) {
    if (f.has("PicIndex")) f("PicIndex", r.Partition);
    else f("Repeat", r.Partition);
  }
  const Fields value = SummaryOf(f["SummaryNew"], "DoorControlRecord");
  if (value.has("Method")) value.inRange("Method", r.Method, 0, 1, -1);
  if (value.has("State")) value.inRange("State", r.State, 0, 1, -1);
  const Fields image = value["ImageInfo"], object = value["Object"], picture = object["Image"];
  image("Length", r.ImageLength);
  image("Width", r.ImageWidth);
  image("Height", r.ImageHeight);
  image("FilePath", r.ImagePath);
  value("SnapTime", r.SnapTime);
  object("BoundingBox", r.BoundingBox);
  picture("Length", r.ObjectLength);
  picture("Width", r.ObjectWidth);
  picture("Height", r.ObjectHeight);
  picture("FilePath", r.ObjectPath);
  value("Candidates", r.Candidates, r.CandidatesNum);
}

extern const Rows<FileKind> DoorFiles = {
    {0x5000e, TypeOf<MEDIAFILE_DOORCONTROL_CONDITION>, TypeOf<MEDIAFILE_DOORCONTROL_RECORD_INFO>},
};

}  // namespace Quorin
