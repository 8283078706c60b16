/*
 * Covers what alarm panels report about zones, faults, users and services, along with plain
 * numeric alarms and staff hours. Inputs are the data members of an event; Structure returns the
 * parsed value, while Large returns a pointer for structures such as the zone list. Some tests
 * read one text into two types to show that each picks its own members from it.
 */
#include "zqprotocolstack/stream/access/doors.h"
#include "zqprotocolstack/stream/access/intercoms.h"
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/alarm_hosts.h"
#include "zqprotocolstack/stream/devices/alarm_inputs.h"
#include "zqprotocolstack/stream/devices/alarm_lines.h"
#include "zqprotocolstack/stream/devices/homes.h"
#include "zqprotocolstack/stream/devices/system.h"
#include "zqprotocolstack/stream/people/crowds.h"
#include "zqprotocolstack/stream/people/duty.h"
#include "zqprotocolstack/stream/people/movements.h"

TEST(AlarmPanels, Zones) {
  // Nests 70 areas in each of 300 zones, so the inner and the outer limit are exceeded at once.
  const std::string zone = R"({"Index":5,"Mode":"Away","Areas":)" + ListOf(70, "6") + "}";
  const auto zones =
      Large<ZoneModeChange>("ZoneModeChange", R"("TriggerMode":"ZAZAVE","UserCode":4,"Status":)" + ListOf(300, zone));
  // Refers into the structure that zones holds, so it must not outlive it. Index 255 is the last
  // of the 256 zones kept from 300.
  const ZoneModeChange::Zone& last = zones->Status[255];
  EXPECT_EQ(Values(zones->Index, zones->Action, zones->TriggerMode, zones->UserCode, zones->StatusNum, last.Index,
                   last.AreasNum, last.Areas[63], last.Mode),
            "9 2 9 4 256 5 64 6 Away");
  // Upper and lower case are separate modes, "T" being 1 and "t" 5. A bare "p" is unknown and
  // gives 0, although "p1" and "P" are both known.
  for (const auto& [mode, expected] : {std::pair{"T", 1}, {"p1", 2}, {"P", 4}, {"t", 5}, {"p", 0}})
    EXPECT_EQ(Structure<ArmingFailure>("ArmingFailure", "\"Mode\":\"" + std::string(mode) + "\"").Mode, expected);
}

TEST(AlarmPanels, Faults) {
  // Shared by two types: the temperature alarm is checked for Type and the Wi-Fi failure for
  // ErrorCode. The empty first area has to keep its place, or the second would not be found at
  // index 1.
  const char* const areas = R"("SN":"s","Name":"n","Type":3,"ErrorCode":4,"AreaInfo":[{},{"Name":"a","Index":5}])";
  const auto hot = Structure<OverTemperatureAlarm>("OverTemperatureAlarm", areas);
  const auto wifi = Structure<WifiFailure>("WifiFailure", areas);
  EXPECT_EQ(Values(hot.SN, hot.Name, hot.Type, hot.AreaInfoNum, hot.AreaInfo[1].Index), "s n 3 2 5");
  EXPECT_EQ(Values(wifi.SN, wifi.Name, wifi.ErrorCode, wifi.AreaInfoNum, wifi.AreaInfo[1].Name), "s n 4 2 a");

  const auto test = Large<ManualTest>("ManualTest", R"("Model":"m","FilesInfo":{"VideoCount":2},"RealUTC":172800)");
  // FilesInfo was sent, so its pointer can be followed.
  EXPECT_EQ(Values(test->Model, test->RealUTC.Day, test->pstuFilesInfo->VideoCount), "m 3 2");
  // An object that wasn't sent leaves a null pointer, so users of ManualTest must test it before
  // following it.
  EXPECT_FALSE(test->pstuAreaInfo);
  const auto call = Structure<PhoneCalling>("PhoneCalling", R"("Phonenum":"123")");
  EXPECT_EQ(Values(call.dwSize, call.Phonenum), "1160 123");
}

TEST(AlarmPanels, Changes) {
  // Carries both DeviceType and UserType; the device event takes "Card" and the user event
  // "Keypad", and in their own fields both give 1.
  const char* const change = R"("User":"u","Type":"Modify","DeviceType":"Card","UserType":"Keypad")";
  const auto device = Structure<DeviceModified>("DeviceModified", change);
  const auto user = Structure<UserModified>("UserModified", change);
  EXPECT_EQ(Values(device.User, device.Type, device.DeviceType, user.User, user.Type, user.UserType), "u 3 1 u 3 1");
}

TEST(AlarmServices, States) {
  // An unsupported status of 5 gives -1, not the number sent.
  EXPECT_EQ(Structure<AlarmServiceStart>("AlarmServiceStart", "\"ServiceStatus\":5").ServiceStatus, -1);
  const auto doors = Structure<AlarmDoubleDoor>("AlarmDoubleDoor", R"("DoubleDoorStatus":2,"RealUTC":172800)");
  EXPECT_EQ(Values(doors.DoubleDoorStatus, doors.RealUTC.Day), "2 3");
  const auto areas = Structure<AlarmDefenseChange>("AlarmDefenseChange", R"("Class":"c","SourceFlag":4,
      "DefenseState":[{"State":"Disarming","DefenseID":3}])");
  EXPECT_EQ(Values(areas.Class, areas.SourceFlag, areas.DefenseStateNum, areas.DefenseState[0].State,
                   areas.DefenseState[0].DefenseID),
            "c 4 1 2 3");
  const auto sound = Structure<AlarmAudioState>("AlarmAudioState", R"("Channel":7,"State":1)");
  EXPECT_EQ(Values(sound.Channel, sound.State), "7 1");
  const auto siren = Structure<LeFunctionStatusSync>("LeFunctionStatusSync", R"("Function":"Siren","Status":true)");
  EXPECT_EQ(Values(siren.Function, siren.Status), "2 1");
  const auto read =
      Structure<PublishInfoConfirm>("PublishInfoConfirm", R"("DeviceIP":"1.2.3.4","ReadInfoID":["a","b"])");
  EXPECT_EQ(Values(read.DeviceIP, read.ReadInfoIDNum, read.ReadInfoID[1]), "1.2.3.4 2 b");
}

TEST(PlainAlarms, Numbers) {
  // A sent 0 becomes 1, which keeps it apart from a missing Type, the 0 on the next line.
  EXPECT_EQ(Structure<DevFactoryReset>("DevFactoryReset", "\"Type\":0").Type, 1);
  EXPECT_EQ(Structure<DevFactoryReset>("DevFactoryReset", "").Type, 0);
  // Any expectation on this flag must use 1: the 7 is reduced to it, not stored as sent.
  EXPECT_EQ(Structure<PersonAlarm>("PersonAlarm", "\"HasPerson\":7").HasPerson.value, 1);
  EXPECT_EQ(Structure<FallAlarm>("FallAlarm", "").Index, 9);
}

TEST(Staff, Hours) {
  // Type is absent from the data and reads -1, and OverTime keeps its fraction.
  const auto hours = Structure<ReqWorkTimeCalc>("ReqWorkTimeCalc", R"("OverTime":1.5,
      "WorkStartTime":"2024-05-06 07:08:09")");
  EXPECT_EQ(Values(hours.Type, hours.OverTime, hours.WorkStartTime.Hour), "-1 1.5 7");
  EXPECT_EQ(Structure<UWOperateInfo>("UWOperateInfo", "").ResultCode, -1);
}
