/*
 * Checks the lookups between names and numeric codes, both through plain functions and through
 * name tables applied by a JSON field reader. Much of it concerns names that do not match, since
 * the fallback value differs from one table to the next.
 */
#include "Texts/device_names.h"

#include "check.h"

TEST(DeviceNames, ReadAndWritten) {
  char name[4] = "abc";
  // An unknown code leaves the buffer as it was. The size counts the terminating zero, so "QN"
  // needs 3.
  DeviceProtocolCodeToName(55, name, sizeof name);
  EXPECT_STREQ(name, "abc");
  DeviceProtocolCodeToName(98, name, 3);
  EXPECT_STREQ(name, "QN");
  EXPECT_EQ(Values(DeviceProtocolNameToCode("onvif"), DeviceProtocolNameToCode("TJGS"), DeviceProtocolNameToCode("")),
            "22 66 0");

  const struct {
    int32_t (*code)(const char*);
    const char* name;
    int32_t expected;
  } cases[] = {
      {StatusNameToCode, "DeviceNotExist", 1003},
      {StatusNameToCode, nullptr, -1},
      {DiskGroupTypeNameToCode, "readwrite7", 4097},
      {DiskGroupTypeNameToCode, "ReadOnly7", 0},
      {DiskGroupTypeNameToCode, "NASCloud-3", 4106},
      {DiskGroupTypeNameToCode, nullptr, 0},
      {TourModeNameToCode, "Tour", 0},
      {TourModeNameToCode, "REALTIME", 1},
      {TourModeNameToCode, "", 2},
  };
  for (const auto& c : cases) EXPECT_EQ(c.code(c.name), c.expected) << (c.name ? c.name : "null");

  const struct {
    Names names;
    const char* name;
    int32_t code;
  } lists[] = {
      {StreamTypeNames, "snapshot", 5},    {StreamTypeNames, "Main2", 0},      {SensorTypeNames, "Duress", 65},
      {SensorTypeNames, "CO2", 38},        {SensorTypeNames, "Duress ", -1},   {SensorUnitNames, "m/s", 2},
      {VideoLossReasonNames, "NotSD", 13}, {VideoLossReasonNames, "Moon", 12},
  };
  for (const auto& c : lists) {
    // No case expects 99, so the reader must have stored something even for a name it does not
    // know: "Duress " with its trailing blank gives -1, while "Moon" gives 12.
    int32_t code = 99;
    const Context reading{true};
    Fields(Json::Value(c.name), reading).name(code, c.names);
    EXPECT_EQ(code, c.code) << c.name;
  }
}
