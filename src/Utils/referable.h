// Objects that live as long as somebody holds them.
#pragma once
#include <atomic>
#include <cstdint>
#include <utility>

namespace Quorin {

namespace ZQTools {

class IReferable {
 public:
  IReferable() = default;
  IReferable(const IReferable&) = delete;
  IReferable& operator=(const IReferable&) = delete;
  virtual ~IReferable() = default;

  bool AddRef() { return ++count_ > 0; }
  bool ReleaseRef() { return --count_ == 0; }  // true for the last holder, who deletes the object

 private:
  std::atomic<uint32_t> count_ = 0;
};

}  // namespace ZQTools

// Holds one of them, or none.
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
    Ref old(object);  // takes the new one first: the old one may hold it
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
