// How arrays and objects lie in memory.
//
// Node: Each array and object has a Node, which holds its values in chunks that never move. Each value has a place
// there, a number from 0. A new value gets the next number, or the place of an erased value.
//
// Keys: The Keys of a node hold the name of each member, or the index of each element, by place. An array has no Keys
// as long as its elements are added in the order of their indexes, without a gap: the place is then the index.
//
// Document: An array or object lies in the memory of a Document, together with the values in it. When the outermost
// node, the root, is destroyed, this memory is freed as a whole. If a value may have been changed, the values are first
// destroyed one by one, since they may own other memory. An array that was moved in from elsewhere, for example, may
// have kept its own Document.
//
// Shared Keys: The elements of an array are mostly objects with the same members in the same order. Such objects can
// share their Keys. An object that has fewer members than the shared Keys uses only their beginning. A new object finds
// Keys to share in the `recentKeys` of a Key or of the Document.
#pragma once
#include <cstddef>
#include <cstring>
#include <new>
#include <utility>

#include "Json/value.h"

namespace Quorin::Json {

// Returns whether the bytes are equal. For speed, compares up to 24 bytes without memcmp, in parts that may overlap.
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

// A name of an enumeration that Fields has read from a certain member. Devices send the same few names again and again:
// with a list of them, Fields needn't search all names of the enumeration each time.
struct KnownName {
  const KnownName* next;
  const char* all;   // the names of the enumeration: Names::all
  const char* name;  // points into all, so it may have no terminator
  uint32_t length;
  uint8_t rules;  // Names::rules
  int32_t index;  // the name's number in the enumeration, from 0
};

struct Value::Document {
  Node* root = nullptr;        // the outermost node; the document is freed with it
  Keys* recentKeys = nullptr;  // the Keys of an earlier object, which a new object may share, or null
  bool changed = false;        // a value may own memory outside of the document

  static Document* create(size_t size);
  static void destroy(Document* document);
  void* allocate(size_t size) {
    size = (size + 7) & ~size_t(7);
    if (size > size_t(end_ - at_)) grow(size);
    return std::exchange(at_, at_ + size);
  }
  const char* copy(std::string_view text, size_t zeros = 1);  // returns a copy with this many zero bytes behind it

 private:
  struct Block {
    Block* next;
    size_t size;
  };
  static Block* block(size_t size, Block* next);
  void grow(size_t size);
  Block* blocks_;
  char *at_, *end_;  // the free memory of *blocks_, the newest block
};

struct Value::Key {
  const char* name;  // null for an element
  uint32_t length;   // length of the name; for an element, its index instead
  uint32_t hash;     // of the name
  // A string literal that equals the name, or null. Comparing its address is faster than comparing the names.
  const char* literal = nullptr;
  Keys* recentKeys = nullptr;             // Keys that a new object in this member may share
  const KnownName* knownNames = nullptr;  // a list of names that Fields has read from this member
  // Only for Reader: the JSON text before the value of this member, such as `, "Name" : `. It begins behind the
  // previous value, or with the "{" of the object.
  const char* prefix = nullptr;
  uint32_t prefixLength = 0;

  bool is(const Name& other) const {
    return hash == other.hash() && length == other.length && isSame(name, other.text, length);
  }
  bool is(const Key& other) const {
    return hash == other.hash && length == other.length && (!name || isSame(name, other.name, length));
  }
  // Returns whether the names are equal. If they are and `other` is a string literal, also stores its address in
  // `literal`.
  bool isAndRemember(const Name& other) {
    if (literal == other.text) return literal;
    if (!is(other)) return false;
    if (other.isLiteral()) literal = other.text;
    return true;
  }
  bool operator<(const Key& other) const {
    return name ? std::string_view(name, length) < std::string_view(other.name, other.length) : length < other.length;
  }
  bool isErased() const { return length == ~0u; }
};

// The names or indexes of the values in a node. Two arrays follow this struct in memory: all() has the keys by place,
// and sort() fills sorted() with the places in the order of their keys. Both have space for `capacity` elements.
struct alignas(8) Value::Keys {
  // A hash table to find names. A slot holds a place + 1, or 0 when it is free. The search for a name begins at the
  // slot of its group and ends at the name or at a free slot. So when the slot of a group is free, no name in the table
  // belongs to that group.
  //
  // Only names at the first 96 places are in the table. A binary search over sorted() finds the others.
  static constexpr uint32_t Slots = Name::Groups, HashedKeys = 96;
  uint8_t slots[Slots] = {};

  // Only for CompactWriter: the texts before the values, such as `, "Name" : `, in the order of the names. Null before
  // makePrefixes creates them, and again after a name is added or erased.
  struct Prefix {
    const char* text;
    uint32_t length, place;
  };
  const Prefix* prefixes = nullptr;

  uint32_t capacity, count = 0;
  uint32_t erased = 0;    // how many of the `count` keys are erased
  bool isSorted = false;  // whether sorted() is up to date
  bool isShared = false;  // other objects may use these keys, so none of them may be erased

  explicit Keys(uint32_t capacity) : capacity(capacity) {
    static_assert(offsetof(Keys, slots) == 0, "Fields casts a pointer to slots to a pointer to Keys");
  }

  static Keys* create(uint32_t capacity, Document& document);
  Key* all() { return reinterpret_cast<Key*>(this + 1); }
  const Key* all() const { return reinterpret_cast<const Key*>(this + 1); }
  uint32_t* sorted() { return reinterpret_cast<uint32_t*>(all() + capacity); }
  void sort();
  uint32_t add(const Key& key);  // returns its place, which may be that of an erased key
  // Sets all keys. Returns false when two of them have the same name, or when there are more than HashedKeys.
  bool fill(const Key* keys, uint32_t count);
  void erase(Key& key);

  static constexpr uint32_t NoPlace = ~0u;
  uint32_t find(const Name& name);                                       // returns the place of a member, or NoPlace
  uint32_t find(uint32_t index) { return search({nullptr, index, 0}); }  // returns the place of an element, or NoPlace

 private:
  bool addToTable(uint32_t place);  // returns false when the table has this name already
  uint32_t search(const Key& key);  // a binary search over sorted()
};

struct Value::Node {
  struct Chunk {
    explicit Chunk(uint32_t capacity) : capacity(capacity) {}
    Value* values() { return reinterpret_cast<Value*>(this + 1); }  // they follow the chunk in memory

    Chunk* next = nullptr;
    uint32_t capacity;
  };

  Document& document;
  Keys* keys = nullptr;
  // Points to the recentKeys of a Key or of the document. An object that gets new Keys can store them there, so that
  // later objects can share them.
  Keys** recentKeys = &document.recentKeys;
  uint32_t count = 0;   // number of places, including those of erased values
  uint32_t length = 0;  // of an array: the highest index + 1
  // Set when a value is erased. New values then keep their contents outside of the document, so that erasing them frees
  // the memory.
  bool hasErased = false;
  Chunk first;  // must be the last member, since its values follow in memory

  Node(uint32_t capacity, Document& document) : document(document), first(capacity) {}
  static Node* create(uint32_t capacity, Document& document) {
    return new (document.allocate(sizeof(Node) + capacity * sizeof(Value))) Node(capacity, document);
  }
  // Creates a document with `size` bytes of memory. Returns its root.
  static Node* createDocument(uint32_t capacity, size_t size);
  static void destroy(Node* node);
  Node* copy(Document& document);
  // Returns the recentKeys for `value`, a value in this node that is about to become an array or object.
  Keys** recentKeysOf(const Value& value);

  uint32_t size() const { return count - (keys ? keys->erased : 0); }
  Value& at(uint32_t place) {
    Chunk* chunk = &first;
    for (; place >= chunk->capacity; chunk = chunk->next) place -= chunk->capacity;
    return chunk->values()[place];
  }
  // Returns the place of the i-th value (from 0) in the order of the names or indexes.
  uint32_t ordered(uint32_t i) {
    if (!keys) return i;
    if (keys->count != count) copyKeys(count);
    if (!keys->isSorted) keys->sort();
    return keys->sorted()[i];
  }
  Key key(uint32_t place) const { return keys ? keys->all()[place] : Key{nullptr, place, 0}; }

  Value* find(const Name& name) {
    const uint32_t place = keys ? keys->find(name) : Keys::NoPlace;
    return place < count ? &at(place) : nullptr;  // shared keys may have more members than this object
  }
  Value* find(uint32_t index) {
    const uint32_t place = keys ? keys->find(index) : index;
    return place < count ? &at(place) : nullptr;
  }
  // Returns whether the shared Keys have this name at the next place: then add() is enough to create the member. The
  // result may be false although they have it, since only the addresses of string literals are compared.
  bool expects(const Name& name) const {
    return keys && count < keys->count && name.text && keys->all()[count].literal == name.text;
  }
  // Appends a null value.
  Value& add() {
    if (count >= first.capacity) addChunk();
    return *new (&at(count++))
        Value(TypeNull, {.node = hasErased ? nullptr : this}, 0, hasErased ? Static : InDocument);
  }
  Value& findOrAdd(const Name& name);  // adds a null value when the member is missing
  Value& findOrAdd(uint32_t index);    // adds a null value when the element is missing
  void erase(uint32_t place);
  void eraseRepeated();  // when members have the same name, erases all but the last of them

 private:
  // Returns the value at `place`, which is either `count` or the place of an erased value. If it is `count`, appends a
  // null value.
  Value& addAt(uint32_t place) { return place < count ? at(place) : add(); }
  [[gnu::noinline]] void addChunk();  // does nothing when the last chunk has space for another value
  void copyKeys(uint32_t capacity);   // gives this node Keys of its own, which no other object shares yet
};

}  // namespace Quorin::Json
