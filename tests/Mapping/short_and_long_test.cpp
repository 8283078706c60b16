/*
 * Checks fields held in a short and a long copy, where a flag says which copy counts when the
 * struct is written. Each row reads the same JSON, changes copies or flags, and compares the
 * output. With the flag set the long copy is written; with it cleared the short one is.
 */
#include "Mapping/short_and_long.h"

#include "check.h"

struct Keyholder {
  char Name[6], LongName[32];
  Bool HasLongName;
  int32_t Doors[2], DoorNum, AllDoors[6], AllDoorNum;
  Bool HasAllDoors;
  // Greenhouse is longer than the five characters that fit into a short key. When the short copy
  // counts and this entry is unchanged, the full text must still be written, as the row with Shed
  // shows.
  char Keys[2][6], LongKeys[3][32];
  int32_t KeyNum, LongKeyNum;
  Bool HasLongKeys;
};
static void Map(Fields f, Keyholder& r) {
  MapShortAndLongFlagged(f, "Name", r.Name, r.LongName, r.HasLongName);
  MapShortAndLongFlagged(f, "Doors", r.Doors, r.DoorNum, r.AllDoors, r.AllDoorNum, r.HasAllDoors);
  MapShortAndLongFlagged(f, "Keys", r.Keys, r.KeyNum, r.LongKeys, r.LongKeyNum, r.HasLongKeys);
}

TEST(ShortAndLong, TheFlagTellsWhichCounts) {
  const struct {
    void (*change)(Keyholder& r);
    const char* written;
  } cases[] = {
      {[](Keyholder&) {}, R"({"Name":"Annabella","Doors":[1,2,3]})"},
      {[](Keyholder& r) { std::strcpy(r.LongName, "Bob"), r.AllDoorNum = 1; }, R"({"Name":"Bob","Doors":[1]})"},
      {[](Keyholder& r) { std::strcpy(r.Name, "Bob"), r.HasLongName = false; }, R"({"Name":"Bob"})"},
      {[](Keyholder& r) { r.HasLongName = r.HasAllDoors = false; }, R"({"Name":"Annabella","Doors":[1,2,3]})"},
      {[](Keyholder& r) { r.Doors[0] = 5, r.HasAllDoors = false; }, R"({"Doors":[5,2,3]})"},
      {[](Keyholder& r) { r.DoorNum = 1, r.HasAllDoors = false; }, R"({"Doors":[1]})"},
      {[](Keyholder& r) { std::strcpy(r.Keys[1], "Shed"), r.HasLongKeys = false; },
       R"({"Keys":["Greenhouse","Shed"]})"},
      {[](Keyholder& r) { r = {.Name = "Bob"}; }, R"({"Name":"Bob","Doors":"absent"})"},
  };
  for (const auto& c : cases) {
    Keyholder r = {};
    Read(Tree(R"({"Name":"Annabella","Doors":[1,2,3],"Keys":["Greenhouse","Garage"]})"), r);
    c.change(r);
    EXPECT_TRUE(Has(TreeOf(r), c.written));
  }
  Keyholder added = {};
  // Without the fields in the JSON the flags stay false, so the short name is written.
  Read(Tree("{}"), added);
  std::strcpy(added.Name, "Bob");
  EXPECT_TRUE(Has(TreeOf(added), R"({"Name":"Bob"})"));
  // Empty fields do set the flags, so here the long copies count.
  Read(Tree(R"({"Name":"","Doors":[]})"), added = {});
  std::strcpy(added.LongName, "Annabella"), added.AllDoorNum = 1;
  EXPECT_TRUE(Has(TreeOf(added), R"({"Name":"Annabella","Doors":[0]})"));
}
