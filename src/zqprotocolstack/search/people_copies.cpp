#include <algorithm>
#include <memory>
#include <new>

#include "Mapping/versions.h"
#include "zqprotocolstack/face/person_copy.h"
#include "zqprotocolstack/search/face_body_files.h"
#include "zqprotocolstack/search/face_files.h"
#include "zqprotocolstack/search/temperature_files.h"

namespace Quorin {

// Copies the record of a file to the caller's record. The people and pictures in that record contain pointers to the
// caller's memory, which the constructor overwrites. So call copy() for each person and picture: it restores the
// pointers, and copies the data to that memory.
template <class File> class CopyToCaller {
 public:
  CopyToCaller(const File* from, File* to) : to_(to) {
    if (!from || !to) return;
    before_.reset(new (std::nothrow) File);
    if (!before_) return;
    size_ = std::min<size_t>({CallersSize(*from), CallersSize(*to), sizeof(File)});
    std::memcpy(static_cast<void*>(before_.get()), to, size_);
    CopyVersion(LayoutOf<File>, from, to);
  }
  template <class Item> void copy(const Item& from, Item& to, Item* copyItem(const Item*, Item*)) const {
    const size_t offset = size_t(reinterpret_cast<char*>(&to) - reinterpret_cast<char*>(to_));
    if (offset + sizeof to > size_) return;
    std::memcpy(static_cast<void*>(&to), reinterpret_cast<char*>(before_.get()) + offset, sizeof to);
    copyItem(&from, &to);
  }
  template <class Item, size_t N>
  void copy(const Item (&from)[N], Item (&to)[N], Item* copyItem(const Item*, Item*)) const {
    for (size_t i = 0; i < N && size_; ++i) copy(from[i], to[i], copyItem);
  }
  explicit operator bool() const { return size_ != 0; }

 private:
  File* to_;
  std::unique_ptr<File> before_;
  size_t size_ = 0;
};

void CopyVersion(const MEDIAFILE_FACE_RECOGNITION_RECORD* from, MEDIAFILE_FACE_RECOGNITION_RECORD* to) {
  const CopyToCaller file(from, to);
  if (!file) return;
  file.copy(from->Object.Image, to->Object.Image, CopyFaceDbPicture);
  file.copy(from->Candidates, to->Candidates, CopyFaceCandidate);
  file.copy(from->CandidatesEx, to->CandidatesEx, CopyFacePersonInfo);
}
void CopyVersion(const MEDIAFILE_FACEBODY_ANALYSE_INFO* from, MEDIAFILE_FACEBODY_ANALYSE_INFO* to) {
  const CopyToCaller file(from, to);
  if (file) file.copy(from->Candidates, to->Candidates, CopyFacePersonInfo);
}
void CopyVersion(const MEDIAFILE_ANATOMY_TEMP_INFO* from, MEDIAFILE_ANATOMY_TEMP_INFO* to) {
  const CopyToCaller file(from, to);
  for (int i = 0; file && i < 50; ++i)
    file.copy(from->Recognition.Candidates[i].Person, to->Recognition.Candidates[i].Person, CopyFaceDbPersonInfoEx);
}

}  // namespace Quorin
