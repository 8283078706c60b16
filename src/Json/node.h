// How arrays and objects lie in memory. A node has chunks of values, which never move, and the keys to them. An array
// whose elements were made in their order needs no keys.
//
// All of a tree lies in one document, the memory of its outermost node. It goes with that node, without a look at each
// value unless somebody had access to change one. A value that comes from elsewhere brings its own document.
//
// The elements of a list are mostly alike. So each place in a tree knows the keys of the last object there, and the
// next one shares them as long as it has the same members in the same order: it uses the first of them, as many as it
// has values.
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
  if (length > 24) return std::memcmp(a, b, length) == 0;
  if (length > 16 && differ(8, uint64_t())) return false;
  if (length >= 8) return (differ(0, uint64_t()) | differ(length - 8, uint64_t())) == 0;
  if (length >= 4) return (differ(0, uint32_t()) | differ(length - 4, uint32_t())) == 0;
  return !length || (differ(0, char()) | differ(length / 2, char()) | differ(length - 1, char())) == 0;
}

// A name that was read, and its place among all of its kind. Devices send the same few again and again.
struct KnownName {
  const KnownName* next;
  const char *all, *name;
  uint32_t length;
  uint8_t habits;
  int32_t place;
};

struct Value::Document {
  Node* root = nullptr;
  Keys* last = nullptr;  // of the last object in a list that is the root
  bool changed = false;  // something in it may have memory of its own

  static Document* create(size_t size);
  static void destroy(Document* document);
  void* allocate(size_t size) {
    size = (size + 7) & ~size_t(7);
    if (size > size_t(end_ - at_)) grow(size);
    return std::exchange(at_, at_ + size);
  }
  const char* copy(std::string_view text, size_t zeros = 1);  // with so many behind it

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
  const char* name;                  // null for an element
  uint32_t length;                   // of the name; the index of an element
  uint32_t mark;                     // of the name
  const char* literal = nullptr;     // that it was asked for with
  Keys* inside = nullptr;            // of the last object that stood here, or in a list here
  const KnownName* names = nullptr;  // that the value had
  const char* before = nullptr;      // for the reader: the text from the end of the value before on
  uint32_t beforeLength = 0;

  bool is(const Name& other) const {
    return mark == other.mark() && length == other.length && isSame(name, other.text, length);
  }
  bool is(const Key& other) const {
    return mark == other.mark && length == other.length && (!name || isSame(name, other.name, length));
  }
  bool operator<(const Key& other) const {
    return name ? std::string_view(name, length) < std::string_view(other.name, other.length) : length < other.length;
  }
  // The same for one who may ask again.
  bool answers(const Name& other) {
    if (literal == other.text) return literal;
    if (!is(other)) return false;
    if (other.isLiteral()) literal = other.text;
    return true;
  }
  bool isErased() const { return length == ~0u; }
};

// The keys themselves stand behind it, then their places in the order of the keys.
struct alignas(8) Value::Keys {
  // A hash table of places + 1: each group of names has its slot. 0 when surely no member is in that group. Only the
  // first few keys are in it; objects with more are searched in their order.
  static constexpr uint32_t Slots = Name::Groups, Few = 96;
  uint8_t slots[Slots] = {};
  // For the writer: what stands before each value, `, "Name" : `, in the order of the names. Null after changes.
  struct Head {
    const char* text;
    uint32_t length, place;
  };
  const Head* heads = nullptr;
  uint32_t room, count = 0, erased = 0;
  bool isSorted = false, isShared = false;

  explicit Keys(uint32_t room) : room(room) {}

  static Keys* create(uint32_t room, Document& document);
  Key* all() { return reinterpret_cast<Key*>(this + 1); }
  const Key* all() const { return reinterpret_cast<const Key*>(this + 1); }
  uint32_t* sorted() { return reinterpret_cast<uint32_t*>(all() + room); }
  void sort();
  uint32_t add(const Key& key);                // gives its place
  bool fill(const Key* keys, uint32_t count);  // new ones; false when some names may be the same
  void erase(Key& key);

  static constexpr uint32_t NoPlace = ~0u;
  uint32_t find(const Name& name);
  uint32_t find(uint32_t index) { return search({nullptr, index, 0}); }

 private:
  bool index(uint32_t place);  // false when the same name is there already
  uint32_t search(const Key& key);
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
  Keys** last = &document.last;  // where the keys of the last object in this place are
  uint32_t count = 0;            // of values, also erased ones
  uint32_t length = 0;           // of an array: the highest index + 1
  bool erases = false;           // so that what is made here now brings its own memory, which can go with it
  Chunk first;

  Node(uint32_t room, Document& document) : document(document), first(room) {}
  static Node* create(uint32_t room, Document& document) {
    return new (document.allocate(sizeof(Node) + room * sizeof(Value))) Node(room, document);
  }
  static Node* createDocument(uint32_t room, size_t size);
  static void destroy(Node* node);
  Node* copy(Document& document);
  Keys** lastOf(const Value& value);  // the same for a value in this node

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
    const uint32_t place = keys ? keys->find(name) : Keys::NoPlace;
    return place < count ? &at(place) : nullptr;
  }
  Value* find(uint32_t index) {
    const uint32_t place = keys ? keys->find(index) : index;
    return place < count ? &at(place) : nullptr;
  }
  bool expects(const Name& name) const {  // as the next member, like the object before
    return keys && count < keys->count && name.text && keys->all()[count].literal == name.text;
  }
  Value& add() {
    if (count >= first.room) addRoom();
    return *new (&at(count++)) Value(TypeNull, {.node = erases ? nullptr : this}, 0, erases ? Static : InDocument);
  }
  Value& make(const Name& name);  // unless it is there
  Value& make(uint32_t index);
  void erase(uint32_t place);
  void eraseRepeated();  // the last of equal names stays

 private:
  Value& add(uint32_t place) { return place < count ? at(place) : add(); }
  [[gnu::noinline]] void addRoom();
  void ownKeys(uint32_t room);
};

}  // namespace Quorin::Json
