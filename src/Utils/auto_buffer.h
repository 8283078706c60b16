// This header is for applications: the library itself doesn't use it.
#pragma once
#include <memory>

#include "Utils/referable.h"

namespace Quorin {

// A reference-counted buffer of bytes.
class CAutoBuffer : public ZQTools::IReferable {
 public:
  // If `copy` is true, the new buffer holds a copy of `source`. Otherwise it takes over `source`, which must come from
  // new char[]. If `source` is null, the buffer holds zeros. Returns null when `size` is below 1 or memory is short;
  // `source` still belongs to the caller then.
  static CAutoBuffer* CreateBuffer(int32_t size, const char* source, bool copy);
  static CAutoBuffer* CreateCopy(int32_t size, const char* source) { return CreateBuffer(size, source, true); }

  // Replaces the content by `data`, which must come from new char[] and belongs to the buffer from then on. If `data`
  // is null, the new content is zeros. Returns false when memory is short; the buffer is empty then.
  bool SetBuffer(uint32_t size, char* data);
  // Replaces the content by a copy of `source`, followed by a zero byte that GetLength doesn't count. If `source` is
  // null, the new content is zeros. Returns false when memory is short; the buffer is empty then.
  bool SetCopy(uint32_t size, const char* source);

  char* GetBuffer() const { return data_.get(); }
  uint32_t GetLength() const { return length_; }

 private:
  std::unique_ptr<char[]> data_;
  uint32_t length_ = 0;
};

}  // namespace Quorin
