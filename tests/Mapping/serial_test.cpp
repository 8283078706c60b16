/*
 * Translates serial port settings between a JSON list and indices, in both directions.
 */
#include "Mapping/serial.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Serial, Attributes) {
  const std::pair<const char*, const char*> lines[] = {{R"([9600,8,"None","1"])", "5 3 0 0"},
                                                       {R"([115200,7,"Even","1.5"])", "9 2 2 1"},
                                                       {R"([1234,9,"none","3"])", "10 4 0 0"},
                                                       {R"([9600,8,"None"])", "0 0 0 0"}};
  for (const auto& [text, expected] : lines) {
    Parsed<SerialAttributes> r(text);
    EXPECT_EQ(Values(r->baudRateIndex, r->dataBitsIndex, r->parityIndex, r->stopBitsIndex), expected) << text;
  }
  // The struct starts with the data bits and ends with the baud rate, unlike the list.
  EXPECT_EQ(Written(SerialAttributes{3, 0, 0, 5}), Line(lines[0].first));
  // Index 10, which the unlisted rate 1234 gave above, is written as null.
  EXPECT_EQ(Written(SerialAttributes{3, 0, 0, 10}), Line(R"([null,8,"None","1"])"));
}
