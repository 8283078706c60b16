// Copies people and those that a search found into the caller's records. Pointers and the sizes of buffers stay the
// caller's: what they point to is copied as far as both sides have it and it fits.
#pragma once
#include "zqprotocolstack/records/candidate.h"

namespace Quorin {

ImageRefPath* CopyFaceDbPicture(const ImageRefPath* from, ImageRefPath* to);
ImageRefFeature* CopyFaceDbPictureEx(const ImageRefFeature* from, ImageRefFeature* to);
FaceDbPersonInfoBasic* CopyFaceDbPersonInfo(const FaceDbPersonInfoBasic* from, FaceDbPersonInfoBasic* to);
FaceDbPersonInfo* CopyFaceDbPersonInfoEx(const FaceDbPersonInfo* from, FaceDbPersonInfo* to);
FaceCandidate* CopyFaceCandidate(const FaceCandidate* from, FaceCandidate* to);
FaceCandidateEx* CopyFacePersonInfo(const FaceCandidateEx* from, FaceCandidateEx* to);

}  // namespace Quorin
