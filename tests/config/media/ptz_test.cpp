/*
 * Checks camera movement settings: the serial link, presets, tours, automatic and idle movement,
 * and the capabilities a device reports. Most tests parse a reply into a Buffer, compare the
 * converted numbers, then change fields and look at what pack writes or refuses. Presets and
 * automatic movements go to arrays of the caller, which must be linked with their capacity before
 * a parse can fill them.
 */
#include "config/media/ptz.h"

#include "config/check_command.h"
#include "config/media/ptz_caps.h"

TEST(Ptz, Link) {
  Buffer<PtzInfo> r("Ptz");
  EXPECT_TRUE(
      r.parse(R"({"params":{"table":{"ControlMode":"coaxial","PTZType":5,"Attribute":[9600,8,"Even","1.5"]}}})"));
  // Without "Homing" the preset is -1. PTZType 5 is stored as 1, and 9600 baud as index 5.
  EXPECT_EQ(
      Values(r.length, r->HomingPreset, r->ControlMode, r->PTZType, r->HasNumberInMatrixs, r->Attribute.baudRateIndex),
      "176 -1 1 1 0 5");
  // Values out of range are handled by field: the preset is written as -1, while ControlMode is
  // left out altogether.
  r->HomingPreset = -7;
  r->ControlMode = 2;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Homing":[-1,0],"ControlMode":"absent","PTZType":1,"NumberInMatrixs":"absent",
                                      "Attribute":[9600,8,"Even","1.5"]})"));
  // The table must be there and be a single object, not a list.
  for (const char* refused : {R"({"params":{}})", R"({"params":{"table":[{"Enable":true}]}})"})
    EXPECT_FALSE(r.parse(refused));
}

TEST(Ptz, PresetPositions) {
  std::vector<PtzPresetInfo> presets(4);
  Buffer<PtzPresetList> r("PtzPreset", 1, 0);
  // No array is linked yet, so parsing fails and packing gives an empty text, not "failed".
  EXPECT_FALSE(r.parse(Reply("[]")));
  EXPECT_EQ(r.pack(), "");
  r->Presets = presets.data();
  r->MaxCount = 4;
  const struct {
    const char *position, *read, *written;
  } cases[] = {
      {"[0.5,0.5,0.5]", "900 -900 64", "[0.5,0.5,0.5]"}, {"[-0.5,-0.5,1]", "2700 900 128", "[-0.5,-0.5,1.0]"},
      {"[1.5,2,-0.1]", "0 0 0", "[0.0,0.0,0]"},          {"[1,0]", "0 0 0", "[0.0,0.0,0]"},
      {"[-0.0001,1,0]", "3600 -1800 0", nullptr},        {"[-0.1266667,1,0]", "3372 -1800 0", nullptr},
  };
  for (const auto& c : cases) {
    EXPECT_TRUE(r.parse(Reply(ListOf(10, std::string(R"({"Enable":true,"Position":)") + c.position + "}"))));
    EXPECT_EQ(Values(r->RetCount, presets[3].Pan, presets[3].Tilt, presets[3].Zoom), std::string("4 ") + c.read);
    if (c.written) { EXPECT_EQ(Json::Write(Tree(r.pack())[3]["Position"]), Line(c.written)); }
  }
  // Values beyond a full turn of 3600, or far below the lowest tilt of -1800, are not clamped; the
  // position is written as zeros.
  presets[0].Pan = 3601;
  presets[0].Tilt = -3600;
  EXPECT_EQ(Json::Write(Tree(r.pack())[0]["Position"]), Line("[0,0,0]"));
  EXPECT_EQ(r.length, -1);
  // One more than MaxCount, which must not be followed into the array.
  r->RetCount = 5;
  EXPECT_EQ(r.pack(), "failed");
}

TEST(Ptz, Tour) {
  Buffer<PtzTourListInfo> r("PtzTour");
  EXPECT_TRUE(r.parse(Reply(R"([{"Enable":true,"Name":"Yard","Presets":)" + ListOf(70, "[5,10,15]") + "}]")));
  EXPECT_EQ(Values(r.length, r->Tours[0].PointNum.value, r->Tours[0].Points[63].Values[2]), "70148 64 15");
  // Writing goes by the count, so one of the 64 stored points remains. Its fourth value was never
  // sent and is written as false.
  r->Tours[0].PointNum.value = 1;
  EXPECT_EQ(r.pack(), Line(R"([{"Enable":true,"Name":"Yard","Presets":[[5,10,15,false]]}])"));
  r.size = 100;
  EXPECT_EQ(r.pack(), "failed");
}

TEST(Ptz, AutoMovement) {
  auto channels = std::make_unique<PtzAutoMovementChannel[]>(2);
  Buffer<PtzAutoMovementList> r("PtzAutoMovement", 1, 0);
  r->Channels = channels.get();
  EXPECT_TRUE(r.parse(Reply("[{},{}]")));  // no room, and nothing written
  // The flat list belongs to one channel, so 1 is reported as needed although MaxChannels is 0.
  EXPECT_EQ(Values(r->ChannelNum, channels[0].EntryNum), "1 0");
  r->MaxChannels = 2;
  EXPECT_TRUE(r.parse(Reply(R"([{"Function":"preset","PresetId":3},{"Function":"Home"}])")));
  EXPECT_EQ(
      Values(r->ChannelNum, channels[0].EntryNum, channels[0].Entries[0].Function, channels[0].Entries[1].Function),
      "1 2 2 4");
  // "Home" is read as 4, and an entry with 4 is written as "None".
  EXPECT_TRUE(Has(Tree(r.pack())[1], R"({"Function":"None","AutoHoming":{"Enable":0,"Time":0},"SnapshotEnable":0})"));
  EXPECT_TRUE(r.parse(Reply("[[{}],[],[{}]]")));
  // ChannelNum tells how many channels were sent, 3, even if only 2 were stored. Packing then
  // fails until the count is brought back within the capacity.
  EXPECT_EQ(Values(r->ChannelNum, channels[0].EntryNum, channels[1].EntryNum), "3 1 0");
  EXPECT_EQ(r.pack(), "failed");
  r->ChannelNum = 2;
  // A channel without entries is written as the word "none", and reading that word gives 0 entries
  // again.
  EXPECT_EQ(Json::Write(Tree(r.pack())[1]), Line("\"none\""));
  EXPECT_TRUE(r.parse(Reply(R"(["none",[{}]])")));
  EXPECT_EQ(Values(r->ChannelNum, channels[0].EntryNum, channels[1].EntryNum), "2 0 1");
  EXPECT_FALSE(r.parse(Reply("[]")));
}

TEST(Ptz, IdleMotion) {
  Buffer<IdleMotionInfo> r("IdleMotion", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Function":"autopangroup","Timer":5},{"Function":"Home"},{}])")));
  // Two of three entries fit, 2 * 32 = 64 bytes.
  EXPECT_EQ(Values(r.length, r[0].Function, r[0].Timer, r[1].Function, r[1].Timer), "64 5 5 0 0");
  EXPECT_EQ(Tree(r.pack()).size(), 2u);
  EXPECT_FALSE(r.parse(Reply("5")));
}

TEST(Ptz, ProtocolCapabilities) {
  const auto caps = [](const std::string& of) { return R"({"result":true,"params":{"caps":)" + of + "}}"; };
  Buffer<PtzProtocolCapsInfo> r("ptz.getCurrentProtocolCaps");
  EXPECT_TRUE(
      r.parse(caps(R"({"AutoScanMax":70000,"PtzMotionRange":{"HorizontalAngle":[0,360,1],"VerticalAngle":[-5,90]},
      "SupportFocusMode":["Plate","Face","car"],"SupportViewRangeType":["Other"],"SDMeasureDistance":{"OsdEnable":false},
      "MoveContinuously":{"PtzSupport":["Zoom"],"Type":["Extra"]},"UnSupportDirections":["UP","up","RIGHTDOWN"]})")));
  // 70000 keeps its low 16 bits, 4464. The angle range with three numbers is not taken, the one
  // with two is. FocusModes is a set of bits, 10 = 8 + 2, for the two names that are known.
  EXPECT_EQ(Values(r.length, r->AutoScanMax, r->HorizontalAngle[1], r->VerticalAngle[1], r->FocusModes),
            "5864 4464 0 90 10");
  // Without a "Move" list the ways to move count as supported; the next two replies show that a
  // list allows just what it names and that null allows nothing.
  EXPECT_EQ(Values(r->MoveRelatively, r->MoveDirectly, r->SupportViewRangeType, r->ViewRangeTypes), "1 1 1 0");
  EXPECT_EQ(Values(r->SDMeasureDistance.Support, r->SDMeasureDistance.OsdEnable, r->HasContinuousMove,
                   r->ContinuousMove.Zoom, r->ContinuousMove.Pan, r->ContinuousMove.Other),
            "1 0 1 1 0 1");
  // An unknown direction keeps its place as 0, so the count stays 3.
  EXPECT_EQ(
      Values(r->UnSupportDirectionNum, r->UnSupportDirections[0], r->UnSupportDirections[1], r->UnSupportDirections[2]),
      "3 1 0 8");
  EXPECT_TRUE(r.parse(caps(R"({"Move":["Directly"]})")));
  EXPECT_EQ(Values(r->MoveRelatively, r->MoveAbsolutely, r->MoveDirectly), "0 0 1");
  EXPECT_TRUE(r.parse(caps(R"({"Move":null,"Auxs":["a",null,"c"],"TourMin":-1})")));
  // The null between two names leaves an empty place, so "c" is still at index 2. A negative
  // TourMin becomes 0.
  EXPECT_EQ(Values(r->MoveRelatively, r->Auxs[0], r->Auxs[2], r->TourMin), "0 a  0");
  EXPECT_FALSE(r.parse(R"({"result":true})"));

  Buffer<PtzProtocolListInfo> list("ptz.getProtocol");
  // The result has to be the boolean true; the number 1 is refused like false.
  for (const char* refused :
       {"no text", R"({"result":1,"params":{"info":{}}})", R"({"result":false,"params":{"info":{}}})"}) {
    EXPECT_FALSE(list.parse(refused));
    EXPECT_EQ(list.length, 0);
  }
  EXPECT_TRUE(list.parse(R"({"result":true,"params":{"info":{"RS":)" + ListOf(40, "\"PELCOD\"") + "}}}"));
  EXPECT_EQ(Values(list.length, list->RSNum, list->RS[31], list->CoaxialNum), "2060 32 PELCOD 0");

  Buffer<PtzFactoryInstance> made("ptz.factory.instance");
  for (const char* result : {"23", "true", "false", "0"}) {
    EXPECT_TRUE(made.parse(std::string(R"({"result":)") + result + "}"));
    // A nonzero number or true means created. The other two are valid replies too, so parse
    // succeeds and only Created is false.
    EXPECT_EQ(bool(made->Created), *result == '2' || *result == 't') << result;
  }
}
