// How arrays and objects lie in memory: a node with chunks of entries, which never move.
//
// What is read from a text lies in one document, the memory of its outermost node, names and texts included. It goes
// with that node, without a look at each entry, unless somebody had access to change one.
#pragma once
#include <cstring>
#include <vector>

#include "Json/value.h"

namespace Quorin::Json {

struct Value::Entry {
  Value value;
  const char* name;  // null for an element
  uint32_t length;   // of the name; the index of an element
  uint32_t mark;     // names with different ones differ

  static constexpr uint32_t Erased = ~0u;
  static uint32_t markOf(const char* name, uint32_t length) {
    uint32_t first = 0, last = 0;
    if (length >= 4) {
      std::memcpy(&first, name, 4);
      std::memcpy(&last, name + length - 4, 4);
    } else {
      for (uint32_t i = 0; i < length; ++i) first = first << 8 | uint8_t(name[i]);
    }
    return first + last * 0x9e3779b1;
  }
  bool is(const Entry& key) const {
    return mark == key.mark && length == key.length && (!name || std::memcmp(name, key.name, length) == 0);
  }
  bool operator<(const Entry& other) const {
    return name ? std::string_view(name, length) < std::string_view(other.name, other.length) : length < other.length;
  }
};

struct Value::Document {
  Node* root = nullptr;
  bool changed = false;  // something in it may have memory of its own

  static Document* create(size_t size);
  static void destroy(Document* document);
  void* allocate(size_t size);
  const char* copy(const char* text, uint32_t length);

 private:
  struct Block {
    Block* next;
    size_t size;
  };
  static Block* block(size_t size, Block* next);
  Block* blocks_;
  char *at_, *end_;
};

struct Value::Node {
  struct Chunk {
    explicit Chunk(uint32_t room) : room(room) {}
    Entry* entries() { return reinterpret_cast<Entry*>(this + 1); }

    Chunk* next = nullptr;
    uint32_t room, used = 0;  // behind a chunk with room there are only empty ones
  };

  Document* document;
  std::vector<Entry*>* sorted = nullptr;  // made when somebody asks for the order
  uint32_t count = 0;
  uint32_t size = 0;  // of an array: the highest index + 1
  Chunk first;

  Node(uint32_t room, Document* document) : document(document), first(room) {}
  static Node* create(uint32_t room, Document* document = nullptr);
  static void destroy(Node* node);
  Node* copy(Document* document);
  Entry* find(uint32_t index);
  Entry* find(const Entry& key);
  Entry& add(const Entry& key);  // with its name in place
  void erase(Entry& entry);
  void eraseRepeated();  // the last of equal names stays
  const std::vector<Entry*>& order();
  template <class Do> void each(Do act) {
    for (Chunk* chunk = &first; chunk; chunk = chunk->next)
      for (uint32_t i = 0; i < chunk->used; ++i)
        if (chunk->entries()[i].length != Entry::Erased) act(chunk->entries()[i]);
  }

 private:
  static constexpr uint32_t Many = 32;  // from there on entries are searched in their order
  void forgetOrder();
};

}  // namespace Quorin::Json
