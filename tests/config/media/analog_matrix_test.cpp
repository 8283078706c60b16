/*
 * Parses analog matrix settings from JSON into fixed records and packs them back, comparing both
 * sides. The input list sits in an array the test owns; the record points at it, so pointer and
 * capacity must be set before the first parse.
 */
#include "config/media/analog_matrix.h"

#include "config/check_command.h"

TEST(AnalogMatrix, Names) {
  AnalogMatrixInput inputs[4] = {};
  Buffer<AnalogMatrix> r("AnalogMatrix", 2, 0);
  r->inputs = inputs;
  r->inputCapacity = 4;
  EXPECT_TRUE(r.parse(Reply(R"({"M2":{},"M1":{"Name":"Hall","CommPort":{"PortIndex":1,"Attribute":[9600,8,"None","1"]},
                                "InputChannelSource":[{"Active":5}]}})")));
  EXPECT_EQ(Values(r.length, r[0].id, r[1].id, r[0].serial.baudRateIndex, r[0].inputCount, inputs[0].active.value),
            "1168 M1 M2 5 1 5");
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text["M1"]["InputChannelSource"].size(), 4u);
  EXPECT_TRUE(Has(text["M1"]["InputChannelSource"][0], R"({"Active":true,"Format":"VGA"})"));
  EXPECT_TRUE(text["M2"]["InputChannelSource"].isNull());
  // An entry without inputs resets the count and clears the old array element, while commPortIndex
  // keeps the 1 of the first reply.
  EXPECT_TRUE(r.parse(Reply(R"({"M1":{}})")));
  EXPECT_EQ(Values(r->inputCount, inputs[0].active.value, r->commPortIndex), "0 0 1");
  EXPECT_TRUE(r.parse(Reply("[]")));
  EXPECT_EQ(r.length, 0);
  EXPECT_EQ(Json::Write(Echo("AnalogMatrixProtocol", R"({"P":{"Protocol":"X"}})")), Line(R"({"P":{"Protocol":"X"}})"));
}

TEST(AnalogMatrix, LowerMatrices) {
  EXPECT_TRUE(Has(Echo("LowerMatrix", R"([[{"Mode":"PIP2","In":[7]}],[]])")[0][0], R"({"Mode":"PIP2","In":[7]})"));
}
