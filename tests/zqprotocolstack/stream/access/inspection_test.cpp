/*
 * Feeds JSON members to Structure for gate, X-ray and tag events and compares the fields that come
 * back, several at a time through the text Values builds. The inputs mix accepted numbers with
 * ones that are out of range or of the wrong type.
 */
#include "zqprotocolstack/stream/access/inspection.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamInspection, Gates) {
  // A single bit becomes its position plus one: 64 is bit 6 and gives 7. The 3 has two bits set
  // and 2048 lies one bit past 1024, so both give 0.
  for (const auto& [sent, kept] : {std::pair{64, 7}, {3, 0}, {0, 0}, {1, 1}, {1024, 11}, {2048, 0}})
    EXPECT_EQ(Structure<ASGAlarm>("ASGAlarm", "\"AlarmType\":" + std::to_string(sent)).AlarmType, kept);
  EXPECT_EQ(Structure<ASGIntruded>("ASGIntruded", "\"ASGRole\":3").ASGRole, 0);
  const auto drugs = Structure<DrugExplosiveDetection>(
      "DrugExplosiveDetection", R"("Grade":0,"Objects":)" + ListOf(20, R"({"Concentration":3})"));
  EXPECT_EQ(Values(drugs.Index, drugs.Grade, drugs.ObjectsNum, drugs.Objects[15].Concentration), "9 1 16 3");
}

TEST(StreamInspection, Machines) {
  // The 5 and the string "1" read as -1 but keep their slots, so the count stays 4; slot 4 was not
  // sent and holds 0.
  const auto shell = Structure<XRayMachineShellOpen>("XRayMachineShellOpen", R"("Name":"n","Position":[0,4,5,"1"])");
  EXPECT_EQ(
      Values(shell.Name, shell.PositionNum, shell.Position[1], shell.Position[2], shell.Position[3], shell.Position[4]),
      "n 4 4 -1 -1 0");
  EXPECT_EQ(Structure<XRayKeyboardAbnormity>("XRayKeyboardAbnormity", "\"RealUTC\":172800").RealUTC.Day, 3);
  const auto gate = Structure<ASGSelfCheck>("ASGSelfCheck", R"("Result":1,"Infrared":{"Errorcode":2,"FaultNoList":[3]},
      "Firmware":{"Errorcode":4},"Motor":{"Errorcode":5})");
  EXPECT_EQ(
      Values(gate.Result, gate.InfraredErrorcode, gate.FaultNoList[0], gate.FirmwareErrorcode, gate.MotorErrorcode),
      "1 2 3 4 5");
  const auto tag = Structure<EASTagResident>("EASTagResident", R"("Name":null,"alarmChannel":4)");
  EXPECT_EQ(Values(tag.Name, tag.alarmChannel), " 4");
}
