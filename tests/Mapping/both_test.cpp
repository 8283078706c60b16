/*
 * Checks fields that JSON has once but the struct holds twice, in a short and a long copy. Each
 * row fills the struct from the same JSON, changes one copy or both, and writes it back. The
 * output must then follow the copy that was changed.
 */
#include "Mapping/both.h"

#include "check.h"

struct Keyholder {
  // The short copy has room for five characters and the terminator, so Annabella fits into the
  // long one alone. Likewise Doors holds two of the three numbers read.
  char Name[6], LongName[32];
  Bool HasLongName;
  int32_t Doors[2], DoorNum, AllDoors[4], AllDoorNum;
  Bool HasAllDoors;
};
static void Map(Fields f, Keyholder& r) {
  MapEither(f, "Name", r.Name, r.LongName, r.HasLongName);
  MapEither(f, "Doors", r.Doors, r.DoorNum, r.AllDoors, r.AllDoorNum, r.HasAllDoors);
}

TEST(BothCopies, Changes) {
  const struct {
    void (*change)(Keyholder& r, const Keyholder& read);
    const char* written;
  } cases[] = {
      {[](Keyholder&, const Keyholder&) {}, R"({"Name":"Annabella","Doors":[1,2,3]})"},
      {[](Keyholder& r, const Keyholder&) { std::strcpy(r.Name, "Bob"), r.Doors[0] = 5; },
       R"({"Name":"Bob","Doors":[5,2,3]})"},
      {[](Keyholder& r, const Keyholder&) { std::strcpy(r.LongName, "Bob"), r.AllDoorNum = 1; },
       R"({"Name":"Bob","Doors":[1]})"},
      {[](Keyholder& r, const Keyholder&) { std::strcpy(r.Name, "Josep"), std::strcpy(r.LongName, "Josephine"); },
       R"({"Name":"Josephine"})"},
      {[](Keyholder& r, const Keyholder&) { r.Name[0] = r.LongName[0] = 0; }, R"({"Name":""})"},
      {[](Keyholder& r, const Keyholder&) { std::memcpy(r.LongName, "Maria del Carmen Lopez de Anaya", 31); },
       R"({"Name":"Maria del Carmen Lopez de Anaya"})"},
      {[](Keyholder& r, const Keyholder&) { r = {.Name = "Bob"}; }, R"({"Name":"Bob","Doors":"absent"})"},
      {[](Keyholder& r, const Keyholder& read) {
         // Just the long copy and its flag are filled here, so the empty short copy must not win.
         r = {}, r.HasLongName = true;
         std::memcpy(r.LongName, read.LongName, sizeof r.LongName);
       },
       R"({"Name":"Annabella"})"},
  };
  Keyholder read = {};
  Read(Tree(R"({"Name":"Annabella","Doors":[1,2,3]})"), read);
  for (const auto& c : cases) {
    Keyholder r = read;
    c.change(r, read);
    EXPECT_TRUE(Has(TreeOf(r), c.written));
  }
}
