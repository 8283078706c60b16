#include "zqprotocolstack/face/find.h"

#include <algorithm>
#include <cstring>

#include "Mapping/binary.h"
#include "Utils/log.h"
#include "zqprotocolstack/face/person_copy.h"

namespace Quorin {

static void MapBirthdays(Fields f, DateTime (&days)[2]) {
  for (int i = 0; i < 2; ++i) {
    if (IsSet(days[i])) MapDate(f[i], days[i]);
    else f[i].store("");
  }
}
static void MapEmotions(Fields f, NET_FACE_FIND_CONDITION& r) {
  int32_t* end = r.Emotion + std::min(uint32_t(r.EmotionCount), 8u);
  if (std::find(r.Emotion, end, 0) != end) f["Emotion"][0].store("*");
  else f("Emotion", r.Emotion, r.EmotionCount, FaceEmotionNames);
}

void Map(Fields f, NET_FACE_FIND_CONDITION& r) {
  f("MachineAddress", r.MachineAddress);
  f("Range", r.Range, r.RangeCount, FaceDbTypeNames.omitUnnamed());
  if (r.RealUTCEnable) {
    MapDateTimeUtcZ(f["StartTimeRealUTC"], r.StartTimeRealUTC);
    MapDateTimeUtcZ(f["EndTimeRealUTC"], r.EndTimeRealUTC);
  } else {
    f("StartTime", r.StartTime);
    f("EndTime", r.EndTime);
  }
  f("StartRegisterStorageTime", r.StartRegisterStorageTime, r.RegisterStorageTimeEnable);
  f("EndRegisterStorageTime", r.EndRegisterStorageTime, r.RegisterStorageTimeEnable);
  f("StartModifyTime", r.StartModifyTime, r.ModifyTimeEnable);
  f("EndModifyTime", r.EndModifyTime, r.ModifyTimeEnable);
  f("Type", r.Type, Names("All,RecSuccess,RecFail").from(1).omitUnnamed());
  f("GroupID", r.GroupID, r.GroupIDCount);
  MapBirthdays(f["BirthdayRange"], r.BirthdayRange);
  f.all("Age", r.Age);
  MapEmotions(f, r);
  f("UIDs", r.UIDs, r.UIDCount);
  f("UUIDs", r.UUIDs, r.UUIDCount);
  f("FindObjRecord", r.FindObjRecord);
}

static void MapFewerMembers(Fields f, NET_FACE_FIND_CONDITION& r, const char* typeKey) {
  f("MachineAddress", r.MachineAddress);
  f("Range", r.Range, r.RangeCount, FaceDbTypeNames);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f(typeKey, r.Type, ",All,RecSuccess,RecFail");
  f("GroupID", r.GroupID, r.GroupIDCount);
  MapBirthdays(f["BirthdayRange"], r.BirthdayRange);
}
void PacketFaceFindConditionB(Fields f, NET_FACE_FIND_CONDITION& r) {
  MapFewerMembers(f, r, "type");
  f.all("Age", r.Age);
  MapEmotions(f, r);
}
void PacketFaceFindConditionC(Fields f, NET_FACE_FIND_CONDITION& r) { MapFewerMembers(f, r, "Type"); }

static constexpr Names ModeNames = Names("Normal,Area,Auto").from(1);
static constexpr Names AreaNames = Names("Eyebrow,Eye,Nose,Mouth,Cheek").from(1);

static void MapNumbers(Fields f, NET_FACE_FIND_OPTIONS& r) {
  f("Important", r.Important);
  f("Accuracy", r.Accuracy);
  f("Similarity", r.Similarity);
  f("MaxCandidate", r.MaxCandidate);
}
void Map(Fields f, NET_FACE_FIND_OPTIONS& r) {
  MapNumbers(f, r);
  f("Mode", r.Mode, ModeNames.omitUnnamed());
  f("Areas", r.Areas, r.AreaCount, AreaNames.omitUnnamed());
  if (r.QueryMode == 1 || r.QueryMode == 2) f.plusOne("QueryMode", r.QueryMode);
  f("Ordered", r.Ordered);
}
void PacketFaceFindOptionsB(Fields f, NET_FACE_FIND_OPTIONS& r) {
  MapNumbers(f, r);
  f("Mode", r.Mode, ModeNames);
  f("Areas", r.Areas, r.AreaCount, AreaNames);
}

template <class In> static void MapSearch(Fields f, In& r) {
  f("condition", r.Condition);
  f("options", r.Options);
  if (r.ObjectType != -1) f("ObjectType", r.ObjectType);
}
// If both flags are set, Person is written first, and then PersonEx to the same JSON object.
template <class In> static void MapPerson(Fields f, const char* key, In& r) {
  if (r.PersonEnable) f(key, r.Person);
  if (r.PersonExEnable) f(key, r.PersonEx);
}

void Map(Fields f, NET_IN_STARTFIND_FACEDB& r) {
  MapPerson(f, "person", r);
  MapSearch(f, r);
  f("channel", r.Channel);
  f("SmallID", r.SmallID, r.SmallIDCount);
  f("ChannelString", r.ChannelString);
}

void Map(Fields f, NET_IN_STARTMULTIFIND_FACE& r) {
  MapPerson(f, "person", r);
  MapSearch(f, r);
  f("channel", r.Channels, r.ChannelCount);
  f("ChannelString", r.ChannelString, r.ChannelStringCount);
  if (r.ProcessType != -1) f("ProcessType", r.ProcessType);
  if (!r.TaskIDEnable) return;
  if (r.TaskIDCount) f("TaskID", r.TaskID, r.TaskIDCount);
  else f["TaskID"][0].create();
}

void Map(Fields f, NET_IN_STARTMULTIFIND_FACE_EX& r) {
  MapSearch(f, r);
  f("channel", r.Channels, r.ChannelCount);
  f("person", r.PersonImage, r.PersonEnable);
}
static void Map(Fields f, NET_OUT_STARTMULTIFIND_FACE_EX::FoundByPicture& r) {
  f("PictureID", r.PictureID);
  f("count", r.Count);
}
void Map(Fields f, NET_OUT_STARTMULTIFIND_FACE_EX& r) {
  f("token", r.Token);
  f("totalCount", r.TotalCount);
  f("countDetail", r.Detail, r.DetailCount);
}

void Map(Fields f, NET_IN_STARTMULTIPERSONFIND_FACE& r) {
  MapSearch(f, r);
  f("channel", r.Channels, r.ChannelCount);
  f("TaskID", r.TaskIDs, r.TaskIDCount);
  f("smallID", r.SmallID, r.SmallIDCount);
}

void Map(Fields f, NET_IN_STARTRECOGFIND_FACE& r) {
  f("channel", r.Channels, r.ChannelCount);
  f("MachineAddress", r.MachineAddress);
  f("AlarmType", r.AlarmType, ",All,BlackList,WhiteList");
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  MapPerson(f, "Person", r);
  f("GroupID", r.GroupID, r.GroupIDCount);
}

template <class Page> static Fields MapPage(Fields f, Page& r, uint32_t token) {
  const Fields condition = f["condition"];
  condition("beginNumber", r.beginNumber);
  condition("count", r.count);
  condition["token"].store(token);
  return condition;
}
static int32_t NeedData(int32_t mode) { return mode >= 1 && mode <= 3 ? mode : 0; }

void Map(Fields f, FaceFindPage& r) { MapPage(f, r, r.token)["NeedData"].store(NeedData(r.NeedData)); }
void Map(Fields f, FaceFindPageEx& r) {
  const Fields condition = MapPage(f, r.Page, r.token);
  condition["NeedData"].store(NeedData(r.Page.NeedData));
  condition("PictureID", r.Page.PictureID, r.Page.HasPictureID);
}
void Map(Fields f, FaceRecordPage& r) { MapPage(f, r, r.token); }

template <class T> static void Allocate(Fields f, T*& block) { block = static_cast<T*>(f.allocateRecord(sizeof(T))); }

bool Map(Fields f, FoundFaces& r) {
  const Fields results = f["results"], candidates = results["candidates"];
  results("found", r.found);
  r.CandidatesNum = 0;
  for (int i = 0; candidates.isArray() && i < int(std::min(candidates.size(), 20u)); ++i) {
    if (candidates[i].isNull()) continue;
    FaceCandidate& face = r.Candidates[r.CandidatesNum];
    AllocateTexts(f, face.stPersonInfo);
    Map(candidates[i], face);

    FaceCandidateEx& faceEx = r.CandidatesEx[r.CandidatesNum++];
    Allocate(f, faceEx.stPersonInfo.pstuPasserbyInfo);
    Allocate(f, faceEx.stPersonInfo.pstuExamineeInfo);
    Allocate(f, faceEx.stPersonInfo.pstuResidentsInfo);
    Allocate(f, faceEx.stPersonInfo.pstuPersonInfoExtra);
    Map(candidates[i], faceEx);
  }
  return !results.isNull();
}

void CopyFoundFaces(const FoundFaces& from, NET_OUT_DOFIND_FACE_DB* to) {
  const auto reaches = [&](const void* end) {
    return CallersSize(*to) >= size_t(static_cast<const char*>(end) - reinterpret_cast<const char*>(to));
  };
  if (reaches(to->Candidates + 20)) {
    to->CandidatesNum = uint32_t(from.CandidatesNum);
    for (int i = 0; i < from.CandidatesNum; ++i) CopyFaceCandidate(&from.Candidates[i], &to->Candidates[i]);
  }
  if (reaches(to->CandidatesEx + 20)) {
    to->CandidatesExNum = uint32_t(from.CandidatesNum);
    for (int i = 0; i < from.CandidatesNum; ++i) CopyFacePersonInfo(&from.CandidatesEx[i], &to->CandidatesEx[i]);
  }
}

static void Map(Fields f, NET_OUT_DOFIND_FACE_DB_EX& r) {
  f.callersArray("candidates", r.pstuCandidates, r.nMaxCandidateNum, r.nCandidateNum);
}
bool Map(Fields f, FoundFacesEx& r) {
  const Fields results = f["results"];
  f.preserve(r.Candidates.pstuCandidates, r.Candidates.nMaxCandidateNum);
  if (results.isNull()) return false;
  results("found", r.m_nFound);
  if (results.has("found")) LOG(LogInfo, "m_nFound = %d", r.m_nFound);
  MapAny<NET_OUT_DOFIND_FACE_DB_EX>(results, &r.Candidates);
  return true;
}

static void Map(Fields f, NET_RECOG_IMAGE& r) {
  f("Length", r.Length);
  f("FilePath", r.FilePath);
}
static void Map(Fields f, NET_FACE_RECOGNITION_RECORD& r) {
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("MachineAddress", r.MachineAddress);
  f("IsGlobalScene", r.IsGlobalScene);
  f("ImageInfo", r.ImageInfo);
  f("Object", r.Object);
  f["Object"]("Image", r.ObjectImage);
  f("Candidates", r.Candidates, r.CandidatesNum);
  for (int i = 0; i < r.CandidatesNum; ++i)
    f["Candidates"][i]["Person"]("Image", r.CandidateImages[i].Image, r.CandidateImages[i].ImageNum);
}
bool Map(Fields f, NET_FACE_RECOGNITION_RESULTS& r) {
  const Fields results = f["results"];
  const int32_t found = results["found"].asInt();
  results("recognition", r.stuResults, r.nResultNum);
  r.nResultNum = std::min(r.nResultNum, std::max(found, 0));
  return !results.isNull() && found >= 0;
}

template <class Result, class Candidate>
static void CopyResult(const Result& from, Result& to, Candidate* copy(const Candidate*, Candidate*)) {
  const ImageRefPath own = to.Object.Image;
  std::memcpy(&to, &from, offsetof(Result, Candidates));
  to.Object.Image = own;
  CopyFaceDbPicture(&from.Object.Image, &to.Object.Image);
  to.CandidatesNum = std::clamp(from.CandidatesNum, 0, 50);
  for (int i = 0; i < to.CandidatesNum; ++i) copy(&from.Candidates[i], &to.Candidates[i]);
  std::memcpy(to.CandidateImages, from.CandidateImages, sizeof to - offsetof(Result, CandidateImages));
}
template <class List, class Candidate>
static void CopyResults(const List* from, List* to, Candidate* copy(const Candidate*, Candidate*)) {
  if (!from || !to || CallersSize(*from) < sizeof(List) || CallersSize(*to) < sizeof(List)) return;
  const bool areThere = from->stuResults && to->stuResults;
  to->nResultNum = areThere ? int32_t(std::min<uint32_t>(std::max(from->nResultNum, 0), to->nMaxResultNum)) : 0;
  for (int i = 0; i < to->nResultNum; ++i) CopyResult(from->stuResults[i], to->stuResults[i], copy);
}
void CopyFaceRecognitionResultListBySize(const FaceRecognitionResultList* from, FaceRecognitionResultList* to) {
  CopyResults(from, to, CopyFaceCandidate);
}
void CopyFaceRecognitionResultListExBySize(const NET_FACE_RECOGNITION_RESULTS* from, NET_FACE_RECOGNITION_RESULTS* to) {
  CopyResults(from, to, CopyFacePersonInfo);
}

void Map(Fields f, NET_IN_SET_SEARCH_IMAGE_INFO& r) {
  f("channel", r.channel);
  f("filePath", r.filePath);
}

static void Map(Fields f, NET_MATCH_FACE_IMAGE& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
}
bool Map(Fields f, NET_IN_MATCH_TWO_FACE& r) {
  f.all("imageinfo", r.imageinfo);
  f.plusOne("Type", r.Type);
  for (int i = 0; r.Type == 2 && i < 2; ++i)
    if (!SetJsonBase64Binary(f["Feature"][i], r.Feature[i], int32_t(std::min(r.FeatureLen[i], 1023u)))) {
      LOG(LogError, "PacketBase64Encode szFeature[%d] ERROR", i);
      return false;
    }
  return true;
}
void Map(Fields f, NET_OUT_MATCH_TWO_FACE& r) { f("similarity", r.similarity); }

}  // namespace Quorin
