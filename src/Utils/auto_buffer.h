#pragma once
#include <memory>

#include "Utils/referable.h"

namespace Quorin {

// Bytes that several holders share.
class CAutoBuffer : public ZQTools::IReferable {
 public:
  // Null without a size or memory. Without the copy flag, the buffer owns the source, which delete[] frees.
  static CAutoBuffer* CreateBuffer(int32_t size, const char* source, bool copy);
  static CAutoBuffer* CreateCopy(int32_t size, const char* source) { return CreateBuffer(size, source, true); }

  // Without a source these give zeros. False when there is no memory for them.
  bool SetBuffer(uint32_t size, char* data);
  bool SetCopy(uint32_t size, const char* source);  // with a zero behind it

  char* GetBuffer() const { return data_.get(); }
  uint32_t GetLength() const { return length_; }

 private:
  std::unique_ptr<char[]> data_;
  uint32_t length_ = 0;
};

}  // namespace Quorin
