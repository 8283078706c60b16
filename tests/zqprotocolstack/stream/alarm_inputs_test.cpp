/*
 * Runs a broad set of device, storage and gate events through Structure, or Large for the course
 * record, and checks the limits of their fields. The cases cover lists cut to capacity, texts cut
 * to length, names or numbers mapped to codes, and the values left when a member is missing or
 * unusable. Missing does not mean the same everywhere: some codes fall to 0, others to -1.
 */
#include "zqprotocolstack/stream/devices/alarm_inputs.h"

#include "zqprotocolstack/stream/access/inspection.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/network.h"
#include "zqprotocolstack/stream/devices/sensors.h"
#include "zqprotocolstack/stream/devices/system.h"
#include "zqprotocolstack/stream/places/stations.h"
#include "zqprotocolstack/stream/scenes/picture_and_sound.h"
#include "zqprotocolstack/stream/storage/disks.h"
#include "zqprotocolstack/stream/storage/recordings.h"

TEST(AlarmInputs, Alarms) {
  // Both lists are longer than their arrays, 70 against 64 and 300 against 256; the last slots are
  // checked to show that the arrays are filled to the end.
  const auto clear = Structure<AlarmClear>(
      "AlarmClear", R"("Type":"AlarmLocal","Areas":)" + ListOf(70, "3") + ",\"Zones\":" + ListOf(300, "4"));
  EXPECT_EQ(Values(clear.dwSize, clear.Type, clear.AreasNum, clear.Areas[63], clear.ZonesNum, clear.Zones[255]),
            "1328 3 64 3 256 4");
  EXPECT_EQ(Structure<PSTNBreakLine>("PSTNBreakLine", "").Stopped, 1);
  const auto sia = Structure<SIAEvent>("SIAEvent", R"("Format":3,"UserInfo":{"ID":"i","Name":"n"})");
  // Format 3 is not kept and gives 0. The ID and Name nested in UserInfo become the flat UserID
  // and UserName.
  EXPECT_EQ(Values(sia.Format, sia.UserID, sia.UserName), "0 i n");
  EXPECT_EQ(Structure<ResidentAlarm>("ResidentAlarm", "").TriggerType, -1);
  // The spelling must match exactly: "rs-485" gives 2, but "RS485" gives 0.
  for (const auto& [type, code] : {std::pair{"rs-485", 2}, {"RS485", 0}}) {
    const auto lost = Structure<ModuleLost>("ModuleLost", "\"Addr\":" + ListOf(300, "3") + ",\"Type\":\"" + type + '"');
    EXPECT_EQ(Values(lost.Type, lost.AddrNum, lost.Addr[255]), Values(code, 256, 3));
  }
  // A bare number is not treated as a list of one, so the count is 0.
  EXPECT_EQ(Structure<ModuleLost>("ModuleLost", "\"Addr\":3").AddrNum, 0);
  EXPECT_EQ(Structure<KeypadLock>("KeypadLock", "\"RealUTC\":172800").RealUTC.Day, 3);
}

TEST(DeviceHealth, Alarms) {
  // Fractions are dropped towards zero, so -3.7 gives -3 and not -4. The total is above 4294967295
  // to show that it isn't squeezed into 32 bits.
  const auto space = Structure<StorageLowSpace>("StorageLowSpace", "\"Total\":5000000000.9,\"Free\":-3.7");
  EXPECT_EQ(Values(space.Total, space.Free), "5000000000 -3");
  const auto conflict = Structure<IPConflict>("IPConflict", "\"Mac\":" + ListOf(10, "\"12345678901234567890\""));
  // Ten addresses are cut to 8, and a 20-character text to 17, the length of a MAC address written
  // with separators.
  EXPECT_EQ(Values(conflict.MacNum, conflict.Mac[7]), "8 12345678901234567");
  // This event reports 10 where others, such as DrugExplosiveDetection below, report 9, so its
  // index is one higher.
  EXPECT_EQ(Structure<NetMonitorAbort>("NetMonitorAbort", "").Index, 10);
  EXPECT_EQ(Structure<VideoLossAlarm>("VideoLossAlarm", "").ViFormat, -1);
  // The Action inside the data fills Change and doesn't disturb Stopped.
  const auto plug = Structure<HotPlug>("HotPlug", R"("Action":"Remove")");
  EXPECT_EQ(Values(plug.Stopped, plug.Change), "1 2");
  EXPECT_EQ(Structure<StorageFailure>("StorageFailure", R"("Error":"ReadData")").Error, 3);
  EXPECT_EQ(Structure<TemperatureAlarm>("TemperatureAlarm", "").UTCEx.Day, 2);
}

TEST(StreamGates, Alarms) {
  for (const auto& [sent, kept] : {std::pair{64, 7}, {3, 0}, {0, 0}, {1, 1}, {1024, 11}, {2048, 0}})
    EXPECT_EQ(Structure<ASGAlarm>("ASGAlarm", "\"AlarmType\":" + std::to_string(sent)).AlarmType, kept);
  // The two requests read the same CollectMode differently: 3 is dropped to 0 for the snapshot but
  // becomes 4 for the recording, while 2 becomes 3 in both.
  for (const auto& [data, snap, recording] :
       {std::tuple{"\"CollectMode\":3", 0, 4}, {"\"CollectMode\":2", 3, 3}, {"", 0, 0}}) {
    EXPECT_EQ(Structure<ReqSnap>("ReqSnap", data).CollectMode, snap);
    EXPECT_EQ(Structure<ReqRecord>("ReqRecord", data).CollectMode, recording);
  }
  EXPECT_EQ(Structure<ASGIntruded>("ASGIntruded", "\"ASGRole\":3").ASGRole, 0);
  const auto drugs = Structure<DrugExplosiveDetection>(
      "DrugExplosiveDetection", R"("Grade":0,"Objects":)" + ListOf(20, R"({"Concentration":3})"));
  EXPECT_EQ(Values(drugs.Index, drugs.Grade, drugs.ObjectsNum, drugs.Objects[15].Concentration), "9 1 16 3");
  const auto course =
      Large<CourseRecordUpload>("CourseRecordUpload", R"("Status":3,"FileInfo":[{"ErrorCode":7,"Status":4,
      "FileLength":5000000000}])");
  // The outer Status keeps 3, but a file's Status of 4 falls to 0 and its ErrorCode of 7 to -1.
  // FileLength needs more than 32 bits.
  EXPECT_EQ(Values(course->Status, course->Files[0].ErrorCode, course->Files[0].Status, course->Files[0].FileLength),
            "3 -1 0 5000000000");
  EXPECT_EQ(Structure<LiftState>("LiftState", "\"Faults\":3").Direction, -1);
}
