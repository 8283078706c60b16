// Copies people, their pictures, and the results of searches for people to the caller's records. The pointers and
// buffer sizes in the caller's records stay unchanged: as much data as fits is copied to the buffers. QulityScore and
// IndexInData of an ImageRefPath stay unchanged, too.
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
