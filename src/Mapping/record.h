// What Fields needs besides the JSON value: the type of the record, and the context of the conversion. To write a Map
// function, include fields.h instead.
#pragma once
#include <cassert>
#include <cstddef>
#include <cstdint>

#include "Mapping/types.h"

namespace Quorin {

namespace Json {
class Value;
struct Name;
}  // namespace Json
class Arena;
class Fields;
struct Names;

// ---- Kinds of types ----

// A record that begins with its size.
template <class T> concept HasDwSize = requires(T& r) { r.dwSize; };
// Returns the size of the caller's record: dwSize, or the current size if dwSize is 0.
template <HasDwSize T> uint32_t CallersSize(const T& r) { return r.dwSize ? uint32_t(r.dwSize) : uint32_t(sizeof r); }

template <class T> concept Integer = requires(T& n) { n++, n % 2; };
template <class T> concept Counter = Integer<T> || __is_base_of(CountOrNone, T);
template <class Int, bool exact> using Presence = Flag<Int, true, exact>;  // Given, Given32 or ExactGiven

template <class T, class... Types> concept OneOf = (__is_same(T, Types) || ...);
// Numbers and flags that Fields can read without a Map function.
template <class T> concept Plain =
    OneOf<T, Bool, float, double, int64_t, uint64_t, int32_t, uint32_t, int16_t, uint16_t, uint8_t>;

// If this is true for a type, a missing member reads as zeros, and no Map function has to be called for it.
template <class T> inline constexpr bool ReadsMissingAsZeros = Plain<T>;
template <class Int, bool exact> inline constexpr bool ReadsMissingAsZeros<Flag<Int, false, exact>> = true;
template <class T> inline constexpr bool ReadsMissingAsZeros<Packed<T>> = Plain<T>;

// ---- Types at run time ----

// Describes the type of a record or of a single field to code that isn't a template.
struct RecordType {
  uint32_t size;
  bool hasDwSize;
  bool (*map)(const Fields&, void* record);                 // mostly MapAny<T>
  bool (*read)(const Json::Value&, void* field) = nullptr;  // ReadPlain<T>, or null when T isn't Plain
};
template <class T> bool MapAny(const Fields& f, void* record);
template <class T> bool ReadPlain(const Json::Value& from, void* field);
template <class T> constexpr auto PlainReader() -> bool (*)(const Json::Value&, void*) {
  if constexpr (Plain<T>) return ReadPlain<T>;
  else return nullptr;
}
template <class T> constexpr RecordType TypeOf{sizeof(T), HasDwSize<T>, MapAny<T>, PlainReader<T>()};

// ---- The running conversion ----

// A record that was zeroed before reading, and the bytes from which Fields::preserve restores its fields.
struct ZeroedRecord {
  char* record;
  const char* before;
  size_t size;
};

// A Fields object passes its context on to its members and elements. Some Map functions need to know more than their
// JSON value: they get it in a class derived from Context, whose constructor sets `family` to &Family<Derived>.
struct Context {
  bool reading;
  Arena* arena = nullptr;        // for what reading allocates; may be null if it allocates nothing
  const void* family = nullptr;  // identifies the derived class; null for Context itself
  size_t taken = 0;  // how much of Arena::Budget earlier records of the same message have taken; ReadNew adds to it
  mutable const ZeroedRecord* zeroed = nullptr;  // for Fields::preserve, which does nothing if this is null
  // Where the caller's older record ends, and where a current one would end. Both are null unless such a record is
  // being written.
  mutable const char *olderEnd = nullptr, *currentEnd = nullptr;

  template <class Derived> static constexpr char Family = 0;
  // Returns this context as a Derived. Call this only if the context is of that class.
  template <class Derived> const Derived& as() const {
    assert(family == &Family<Derived>);
    return static_cast<const Derived&>(*this);
  }
  // Returns this context as a Derived, or null if it is of another class.
  template <class Derived> const Derived* find() const {
    return family == &Family<Derived> ? static_cast<const Derived*>(this) : nullptr;
  }
};

// For tests that find out what the Map functions read: see tests/explore.h. While `current` isn't null, reading calls
// its functions, which may add what is missing: callersArray always, the others only for JSON values with a comment.
struct Explorer {
  // These two return the member or element to read, in place of the search by Json::Value.
  virtual const Json::Value& member(const Json::Value& object, Json::Name key) = 0;
  virtual const Json::Value& element(const Json::Value& array, int index) = 0;
  // Called before the value is compared with the names of an enumeration.
  virtual void name(const Json::Value& value, const Names& names) = 0;
  // Called when the pointer to a caller's array is null. `items` and `capacity` are the addresses of the two fields.
  virtual void callersArray(const void* items, const void* capacity, size_t itemSize) = 0;

  static Explorer* current;
};

// While this object lives, Fields::isBeyondRecord returns true for the fields that a caller's older record lacks, so
// that they aren't written. `record` points to memory of the current size, mostly a copy of the caller's record.
//
// MapAny creates an OlderRecord for each record that begins with dwSize. Other code must create one only if it writes
// the members of such a record without MapAny.
class OlderRecord {
 public:
  OlderRecord(const Context& context, const void* record, uint32_t callersSize, uint32_t currentSize)
      : context_(context), outerOlderEnd_(context.olderEnd), outerCurrentEnd_(context.currentEnd) {
    if (context.reading || !callersSize || callersSize >= currentSize) return;
    context.olderEnd = static_cast<const char*>(record) + callersSize;
    context.currentEnd = static_cast<const char*>(record) + currentSize;
  }
  OlderRecord(const OlderRecord&) = delete;
  ~OlderRecord() {
    context_.olderEnd = outerOlderEnd_;
    context_.currentEnd = outerCurrentEnd_;
  }

 private:
  const Context& context_;
  const char *const outerOlderEnd_, *const outerCurrentEnd_;
};

}  // namespace Quorin
