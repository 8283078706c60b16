// What a mapping knows of a record's type, and beside the JSON value. Those who write a Map need only fields.h.
#pragma once
#include <cassert>
#include <cstddef>
#include <cstdint>

#include "Mapping/types.h"

namespace Quorin {

namespace Json {
class Value;
}
class Arena;
class Fields;

template <class T> concept SizeWorded = requires(T& r) { r.dwSize; };
// How much of a record its caller knows.
template <SizeWorded T> uint32_t KnownSize(const T& r) { return r.dwSize ? uint32_t(r.dwSize) : uint32_t(sizeof r); }
template <class T> concept Integer = requires(T& n) { n++, n % 2; };
template <class T> concept Counter = Integer<T> || __is_base_of(CountOrNone, T);
template <class Int, bool exact> using Presence = Flag<Int, true, exact>;

// What a mapping needs to know of a record's type.
struct RecordType {
  uint32_t size;
  bool sizeWorded;                                          // begins with its own size, which reading sets
  bool (*map)(const Fields&, void* record);                 // false for a value that is no such record
  bool (*read)(const Json::Value&, void* field) = nullptr;  // of a plain number or switch: true
};
template <class T> bool MapAny(const Fields& f, void* record);
template <class T> bool ReadPlain(const Json::Value& from, void* field);
template <class T, class... Types> concept OneOf = (__is_same(T, Types) || ...);
template <class T> concept Plain =
    OneOf<T, Bool, float, double, int64_t, uint64_t, int32_t, uint32_t, int16_t, uint16_t, uint8_t>;
template <class T> inline constexpr bool ReadsAbsentAsZero = Plain<T>;
template <class Int, bool exact> inline constexpr bool ReadsAbsentAsZero<Flag<Int, false, exact>> = true;
template <class T> inline constexpr bool ReadsAbsentAsZero<Packed<T>> = Plain<T>;
template <class T> constexpr auto PlainReader() -> bool (*)(const Json::Value&, void*) {
  if constexpr (Plain<T>) return ReadPlain<T>;
  else return nullptr;
}
template <class T> constexpr RecordType TypeOf{sizeof(T), SizeWorded<T>, MapAny<T>, PlainReader<T>()};

// A record that was emptied to be read anew, and a copy of what it held.
struct Renewed {
  char* record;
  const char* before;
  size_t size;
};

// What a conversion knows beside the JSON value. Families of records derive their own.
struct Context {
  bool reading;
  Arena* arena = nullptr;  // where reading takes the memory for lists and texts behind pointers
  const void* family = nullptr;
  // Reading creates the members that it asks for, and lends lists that have none: so tests learn a record's keys, names
  // and pointers.
  bool exploring = false;
  size_t taken = 0;  // of the budget that all new records of this context share
  mutable const Renewed* renewed = nullptr;
  mutable const char *unknown = nullptr, *end = nullptr;  // see Known

  template <class Derived> static constexpr char Family = 0;
  template <class Derived> const Derived& as() const {
    assert(family == &Family<Derived>);
    return static_cast<const Derived&>(*this);
  }
  template <class Derived> const Derived* find() const {  // null when it is another family's
    return family == &Family<Derived> ? static_cast<const Derived*>(this) : nullptr;
  }
};

// A size word that ends before the record does is that of a caller who doesn't know the rest. While this lives, writing
// leaves that out.
class Known {
 public:
  Known(const Context& context, const void* record, uint32_t known, uint32_t size)
      : context_(context), unknown_(context.unknown), end_(context.end) {
    if (context.reading || !known || known >= size) return;
    context.unknown = static_cast<const char*>(record) + known;
    context.end = static_cast<const char*>(record) + size;
  }
  Known(const Known&) = delete;
  ~Known() { context_.unknown = unknown_, context_.end = end_; }

 private:
  const Context& context_;
  const char *const unknown_, *const end_;
};

}  // namespace Quorin
