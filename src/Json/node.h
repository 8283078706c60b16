// How arrays and objects lie in memory. A node has chunks of values, which never move, and the keys to them. An array
// whose elements were made in their order needs no keys.
//
// All of a tree lies in one document, the memory of its outermost node. It goes with that node, without a look at each
// value unless somebody had access to change one. A value that comes from elsewhere brings its own document.
//
// The elements of a list are mostly alike. Objects share their keys as long as they have the same members in the same
// order: each uses the first of them, as many as it has values.
#pragma once
#include <cstring>
#include <new>
#include <utility>

#include "Json/value.h"

namespace Quorin::Json {

// memcmp without a call for the usual names.
inline bool isSame(const char* a, const char* b, size_t length) {
  const auto differ = [=]<class Word>(size_t at, Word) {
    Word x, y;
    std::memcpy(&x, a + at, sizeof x);
    std::memcpy(&y, b + at, sizeof y);
    return x ^ y;
  };
  if (length > 16) return std::memcmp(a, b, length) == 0;
  if (length >= 8) return (differ(0, uint64_t()) | differ(length - 8, uint64_t())) == 0;
  if (length >= 4) return (differ(0, uint32_t()) | differ(length - 4, uint32_t())) == 0;
  return !length || (differ(0, char()) | differ(length / 2, char()) | differ(length - 1, char())) == 0;
}

struct Value::Document {
  Node* root = nullptr;
  bool changed = false;  // something in it may have memory of its own

  static Document* create(size_t size);
  static void destroy(Document* document);
  void* allocate(size_t size) {
    size = (size + 7) & ~size_t(7);
    if (size > size_t(end_ - at_)) grow(size);
    return std::exchange(at_, at_ + size);
  }
  const char* copy(std::string_view text);

 private:
  struct Block {
    Block* next;
    size_t size;
  };
  static Block* block(size_t size, Block* next);
  void grow(size_t size);
  Block* blocks_;
  char *at_, *end_;
};

struct Value::Key {
  const char* name;  // null for an element
  uint32_t length;   // of the name; the index of an element
  uint32_t mark;     // of the name
  uint32_t place = 0;
  const char* literal = nullptr;  // that it was asked for with
  struct {
    const char *text = nullptr, *names = nullptr;
    int32_t code = 0;
  } lastName;  // the last text in a document that stood for a code of these names

  bool is(const Name& other) const {
    return mark == other.mark() && length == other.length && isSame(name, other.text, length);
  }
  bool is(const Key& other) const {
    return mark == other.mark && length == other.length && (!name || isSame(name, other.name, length));
  }
  bool operator<(const Key& other) const {
    return name ? std::string_view(name, length) < std::string_view(other.name, other.length) : length < other.length;
  }
  bool isErased() const { return length == ~0u; }
};

struct alignas(8) Value::Keys {
  uint32_t room, count = 0, erased = 0;
  bool isSorted = false, isShared = false;

  explicit Keys(uint32_t room) : room(room) {}

  static Keys* create(uint32_t room, Document& document);
  Key* all() { return reinterpret_cast<Key*>(this + 1); }
  uint32_t* sorted() { return reinterpret_cast<uint32_t*>(all() + room); }  // their places in the order of the keys
  void sort();
  uint32_t add(const Key& key);  // gives its place
  void erase(Key& key);

  Key* find(uint32_t index) { return search({nullptr, index, 0}); }
  Key* find(const Name& name);
  // A look-up that gives up where the names would have to be compared. Only for objects that tell their groups.
  enum Known : uint8_t { Unsure, Absent, Found };
  Known findKnown(const Name& name, Key*& key) {
    bool mayBe = false;
    for (uint32_t i = name.group(); slots_[i]; i = (i + 1) % Slots) {
      key = &all()[slots_[i] - 1];
      if (key->literal == name.text) return Found;  // it was asked for with this literal before
      mayBe |= key->mark == name.mark();
    }
    return mayBe ? Unsure : Absent;
  }
  // For each group of names: 0 when it has surely no member. Null when nothing is sure.
  const uint8_t* groups() const { return count > Few ? nullptr : slots_; }

 private:
  static constexpr uint32_t Slots = Name::Groups, Few = 96;  // more than a few are searched in their order
  void index(uint32_t place);
  Key* search(const Key& key);

  uint8_t slots_[Slots] = {};  // a hash table of places + 1
};

struct Value::Node {
  struct Chunk {
    explicit Chunk(uint32_t room) : room(room) {}
    Value* values() { return reinterpret_cast<Value*>(this + 1); }

    Chunk* next = nullptr;
    uint32_t room;
  };

  Document& document;
  Keys* keys = nullptr;
  Node* like = nullptr;  // one that this one is expected to resemble
  uint32_t count = 0;    // of values, also erased ones
  uint32_t length = 0;   // of an array: the highest index + 1
  Chunk first;

  Node(uint32_t room, Document& document) : document(document), first(room) {}
  static Node* create(uint32_t room, Document& document) {
    return new (document.allocate(sizeof(Node) + room * sizeof(Value))) Node(room, document);
  }
  static Node* createDocument(uint32_t room, size_t size);
  static void destroy(Node* node);
  Node* copy(Document& document);
  Node* modelOf(const Value& value);  // that of a value in this node

  uint32_t size() const { return count - (keys ? keys->erased : 0); }
  Value& at(uint32_t place) {
    Chunk* chunk = &first;
    for (; place >= chunk->room; chunk = chunk->next) place -= chunk->room;
    return chunk->values()[place];
  }
  uint32_t ordered(uint32_t i) {  // the place of the i-th in order
    if (!keys) return i;
    if (keys->count != count) ownKeys(count);
    if (!keys->isSorted) keys->sort();
    return keys->sorted()[i];
  }
  Key key(uint32_t place) const { return keys ? keys->all()[place] : Key{nullptr, place, 0}; }

  Value* find(const Name& name) {
    const Key* const key = keys ? keys->find(name) : nullptr;
    return key && key->place < count ? &at(key->place) : nullptr;
  }
  Value* find(uint32_t index) {
    if (!keys) return index < count ? &at(index) : nullptr;
    const Key* const key = keys->find(index);
    return key ? &at(key->place) : nullptr;
  }
  Value& make(const Name& name);  // unless it is there
  Value& make(uint32_t index);
  void erase(uint32_t place);
  void eraseRepeated();  // the last of equal names stays

 private:
  Value& add(uint32_t place);
  void ownKeys(uint32_t room);
};

}  // namespace Quorin::Json
