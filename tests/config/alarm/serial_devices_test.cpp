/*
 * Checks the tables for serial keyboards and alarm boxes, slot bonds and keyboard users. Serial
 * settings are kept as indexes into lists of permitted values, so the tests check both directions
 * of that mapping. Keyboards and boxes share a record type but differ in their JSON form and in
 * what happens to missing members.
 */
#include "config/alarm/serial_devices.h"

#include "config/check_command.h"

TEST(SerialDevices, Attributes) {
  Buffer<AlarmSerialDevice> r("AlarmKeyboard", 1, 0);
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Attribute":"absent"})"));
  EXPECT_TRUE(r.parse(Reply(R"({"Attribute":[9600,8,"Even","1.5"]})")));
  // The indexes start at 1, because 0 means not set: the cleared record above is written without
  // "Attribute".
  EXPECT_EQ(Values(r->BaudRateIndex, r->DataBitsIndex, r->ParityIndex, r->StopBitsIndex), "5 3 2 1");
  EXPECT_TRUE(r.parse(Reply(R"({"Attribute":[14400,9,"Full",1]})")));
  // None of the four values 14400, 9, "Full" and 1 is accepted, so the settings of the previous
  // reply remain.
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Attribute":[9600,8,"Even","1.5"]})"));
  r->BaudRateIndex = 10;
  r->StopBitsIndex = 3;
  // An index past the end gives null for the baud rate, while the last element, the stop bits, is
  // left out.
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Attribute":[null,8,"Even"]})"));
}

TEST(SerialDevices, KeyboardsAndBoxes) {
  Buffer<AlarmSerialDevice> keyboard("AlarmKeyboard"), box("ExAlarmBox");
  EXPECT_TRUE(keyboard.parse(Reply("[{}]")) && box.parse(Reply("[{}]")));
  // A missing Port becomes 0 for the keyboard; for the box it keeps the filler 0x55555555, which
  // is 1431655765.
  EXPECT_EQ(Values(keyboard.length, keyboard->Port, box->Port), "48 0 1431655765");
  EXPECT_EQ(Values(Tree(keyboard.pack()).isObject(), Tree(box.pack()).size()), "1 1");
  EXPECT_TRUE(box.parse(Reply("5")));
  // For the box, a table of the wrong type is no error, but the length of -1 tells that nothing
  // was converted.
  EXPECT_EQ(box.length, -1);
  EXPECT_FALSE(box.parse("no text"));
}

TEST(SerialDevices, Bonds) {
  Buffer<CFG_ALARM_SLOT_BOND_INFO> r("AlarmSlotBond", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Type":"comm"},{"Type":"?"},{}])")));
  EXPECT_EQ(Values(r.length, r[0].emType, r[1].emType), "16 1 0");
  // A record has 8 bytes, so 12 bytes hold one whole record and a half.
  r.size = 12;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Type":"Comm"})"));
  r[0].emType = 3;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Type":null})"));
  EXPECT_FALSE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, 0);
}

TEST(SerialDevices, KeyboardUsers) {
  Buffer<KbuserPasswordConfig> r("KbuserPassword");
  EXPECT_TRUE(
      r.parse(Reply(R"({"Servers":[{"UserCode":4,"Password":"123456"},{"UserCode":5,"Password":"12345678"}]})")));
  // Eight characters were sent; the password is cut to six.
  EXPECT_STREQ(r->Servers[1].Password, "123456");
  EXPECT_EQ(r.pack(), Line(R"({"Servers":[{"UserCode":4,"Password":"123456"},{"UserCode":5}]})"));
  EXPECT_TRUE(r.parse(Reply("{}")));
  // Without servers there is nothing to write, so the result is null and not an empty list.
  EXPECT_EQ(r.pack(), "null\n");
}
