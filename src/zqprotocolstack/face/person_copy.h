// Copies people, their pictures, and the results of searches for people to the caller's records. The pointers in these
// records must point to the caller's memory or be null. They stay unchanged, and so do the buffer sizes: a string
// that doesn't fit is cut. QulityScore and IndexInData of an ImageRefPath stay unchanged, too.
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
