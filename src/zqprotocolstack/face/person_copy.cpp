#include "zqprotocolstack/face/person_copy.h"

#include <algorithm>
#include <cstring>

#include "Utils/text.h"

namespace Quorin {

static void CopyBuffer(const char* from, size_t fromSize, char* to, size_t toSize) {
  if (!to || !toSize) return;
  if (from && fromSize) CopyText(from, to, std::min(fromSize, toSize));
  else to[0] = 0;
}
static size_t SizeOrZero(int32_t size) { return size > 0 ? size_t(size) : 0; }

ImageRefPath* CopyFaceDbPicture(const ImageRefPath* from, ImageRefPath* to) {
  const ImageRefPath own = *to;
  *to = *from;
  to->FilePath = own.FilePath;
  to->nFilePathLen = own.nFilePathLen;
  to->QulityScore = own.QulityScore;
  to->IndexInData = own.IndexInData;
  CopyBuffer(from->FilePath, SIZE_MAX, to->FilePath, SizeOrZero(to->nFilePathLen));
  return to;
}

ImageRefFeature* CopyFaceDbPictureEx(const ImageRefFeature* from, ImageRefFeature* to) {
  const ImageRefFeature own = *to;
  *to = *from;
  to->FilePath = own.FilePath;
  to->nFilePathLen = own.nFilePathLen;
  CopyBuffer(from->FilePath, SIZE_MAX, to->FilePath, SizeOrZero(to->nFilePathLen));
  return to;
}

// `to` was overwritten with a copy of `from`, pointers included. So this function first restores the caller's pictures
// (`own`). Then it calls `copy` for each of them: first with the `count` pictures of `from`, then with an empty one.
template <class Picture, size_t N, class Count>
static void CopyPictures(const Picture (&from)[N], const Picture (&own)[N], Picture (&to)[N], Count& count,
                         Picture* copy(const Picture*, Picture*)) {
  std::memcpy(to, own, sizeof to);
  count = Count(std::min<size_t>(count, N));
  const Picture none = {};
  for (size_t i = 0; i < N; ++i) copy(i < count ? &from[i] : &none, &to[i]);
}

FaceDbPersonInfoBasic* CopyFaceDbPersonInfo(const FaceDbPersonInfoBasic* from, FaceDbPersonInfoBasic* to) {
  const FaceDbPersonInfoBasic own = *to;
  *to = *from;
  CopyPictures(from->stuFacePicInfo, own.stuFacePicInfo, to->stuFacePicInfo, to->wFacePicNum, CopyFaceDbPicture);
  const auto copy = [&](char* FaceDbPersonInfoBasic::*text, uint8_t FaceDbPersonInfoBasic::*size) {
    to->*text = own.*text;
    to->*size = own.*size;
    CopyBuffer(from->*text, from->*size, to->*text, to->*size);
  };
  copy(&FaceDbPersonInfoBasic::pszComment, &FaceDbPersonInfoBasic::byCommentLen);
  copy(&FaceDbPersonInfoBasic::pszGroupID, &FaceDbPersonInfoBasic::byGroupIDLen);
  copy(&FaceDbPersonInfoBasic::pszGroupName, &FaceDbPersonInfoBasic::byGroupNameLen);
  copy(&FaceDbPersonInfoBasic::pszFeatureValue, &FaceDbPersonInfoBasic::byFeatureValueLen);
  return to;
}

FaceDbPersonInfo* CopyFaceDbPersonInfoEx(const FaceDbPersonInfo* from, FaceDbPersonInfo* to) {
  const FaceDbPersonInfo own = *to;
  *to = *from;
  CopyPictures(from->stuFacePicInfo, own.stuFacePicInfo, to->stuFacePicInfo, to->wFacePicNum, CopyFaceDbPicture);
  CopyPictures(from->stuFacePicInfoEx, own.stuFacePicInfoEx, to->stuFacePicInfoEx, to->nFacePicNumEx,
               CopyFaceDbPictureEx);
  to->nCustomPersonInfoNum = std::min(to->nCustomPersonInfoNum, 4u);
  const auto copy = [&](auto FaceDbPersonInfo::*block) {
    to->*block = own.*block;
    if (!(to->*block)) return;
    if (from->*block) *(to->*block) = *(from->*block);
    else *(to->*block) = {};
  };
  copy(&FaceDbPersonInfo::pstuPasserbyInfo);
  copy(&FaceDbPersonInfo::pstuExamineeInfo);
  copy(&FaceDbPersonInfo::pstuResidentsInfo);
  copy(&FaceDbPersonInfo::pstuPersonInfoExtra);
  return to;
}

template <class Candidate, class Person>
static Candidate* CopyCandidate(const Candidate* from, Candidate* to, Person* copy(const Person*, Person*)) {
  const Person own = to->stPersonInfo;
  *to = *from;
  to->stPersonInfo = own;
  copy(&from->stPersonInfo, &to->stPersonInfo);
  return to;
}
FaceCandidate* CopyFaceCandidate(const FaceCandidate* from, FaceCandidate* to) {
  return CopyCandidate(from, to, CopyFaceDbPersonInfo);
}
FaceCandidateEx* CopyFacePersonInfo(const FaceCandidateEx* from, FaceCandidateEx* to) {
  return CopyCandidate(from, to, CopyFaceDbPersonInfoEx);
}

}  // namespace Quorin
