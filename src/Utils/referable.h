// Reference counting.
#pragma once
#include <atomic>
#include <cstdint>
#include <utility>

namespace Quorin {

namespace ZQTools {

// The base class of objects that count the references to them. A new object has no references.
class IReferable {
 public:
  IReferable() = default;
  IReferable(const IReferable&) = delete;
  IReferable& operator=(const IReferable&) = delete;
  virtual ~IReferable() = default;

  bool AddRef() { return ++count_ > 0; }
  bool ReleaseRef() { return --count_ == 0; }  // true for the last reference: the caller must delete the object then

 private:
  std::atomic<uint32_t> count_ = 0;
};

}  // namespace ZQTools

// A smart pointer to an object that is derived from IReferable, or null. A Ref that releases the last reference to an
// object deletes the object.
template <class T> class Ref {
 public:
  Ref(T* object = nullptr) : object_(object) {
    if (object_) object_->AddRef();
  }
  Ref(const Ref& other) : Ref(other.object_) {}
  ~Ref() {
    if (object_ && object_->ReleaseRef()) delete object_;
  }
  Ref& operator=(const Ref& other) { return Reset(other.object_); }
  Ref& Reset(T* object) {
    Ref old(object);  // references the new object before it releases the old one, which may own the new one
    std::swap(old.object_, object_);
    return *this;
  }

  T* get() const { return object_; }
  T* operator->() const { return object_; }
  explicit operator bool() const { return object_; }

 private:
  T* object_;
};

}  // namespace Quorin
