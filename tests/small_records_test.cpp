// Records for requests that the library has no classes for.
#include "config/check_record.h"
#include "config/device/cabin_led.h"
#include "config/device/faults.h"
#include "config/device/parameters.h"
#include "config/device/police.h"
#include "config/media/thermography.h"
#include "zqprotocolstack/audio/audio_channels.h"
#include "zqprotocolstack/parking/space_status.h"
#include "zqprotocolstack/ptz/intelli_tracker.h"
#include "zqprotocolstack/ptz/master_slave_tracker.h"
#include "zqprotocolstack/ptz/movement.h"
#include "zqprotocolstack/ptz/ptz_intelli.h"

TEST(SmallRecords, ComeBack) {
  const struct {
    std::string (*again)(const std::string&);
    const char* text;
  } cases[] = {
      {Again<ChannelList>, R"({"channel":[4,5]})"},
      {Again<ParkingSpaceStatus>, R"({"channel":1,"ParkingNum":"n","PresetNum":2,"HaveCar":true,"ParkingFault":false,
                                      "SnapTimes":3,"SnapInterval":4})"},
      {Again<PtzCommand>, R"({"channel":1,"command":{"code":"GotoPreset","arg1":2,"arg2":3,"arg3":4}})"},
      {Again<TargetDisplay>, R"({"channel":1,"displayTargetBox":1,"displayTrackBox":0,"displayTargetNumber":1})"},
      {Again<TrackMode>, R"({"channel":1,"mode":3})"},
      {Again<BallCameraPosition>, R"({"channel":1,"ballip":"10.0.0.1","x":2,"y":65535,"zoom":0.5})"},
      {Again<LinkList>, R"({"linkList":[4,5]})"},
      {Again<AudioInputCaps>, R"({"caps":{"Mic":1,"LineIn":2}})"},
      {Again<RegionModeRect>, R"({"mode":"InROIRegion","rect":[1,2,3,4]})"},
      {Again<ThermographyPresetInfo>, R"({"presetInfo":{"Brightness":1,"Sharpness":2,"EZoom":3,"ThermographyGamma":4,
          "Colorization":"Ironbow2","SmartOptimizer":5,"Agc":6,"AgcMaxGain":7,"AgcPlateau":8,
          "OptimizedRegion":{"Enable":true,"Type":"Sky","Regions":[[1,2,3,4]]}}})"},
      {Again<ThermographyOptimizedRegion>, R"({"optimizedRegion":{"Enable":true,"Type":"Custom"}})"},
      {Again<ThermographySysInfo>,
       R"({"sysInfo":{"SerialNumber":"a","SoftwareVersion":"b","FirmwareVersion":"c","LibVersion":"d"}})"},
      {Again<ThermographyPresetMode>, R"({"mode":"Indoor"})"},
      {Again<ThermographyEnable>, R"({"enable":true})"},
      {Again<ThermographyLinkVideo>, R"({"linkVideoChannel":[1,2],"speed":0.5})"},
      {Again<PageRange>, R"({"offset":3,"count":4})"},
      {Again<ReportDeleteCaps>, R"({"SupportReport":true,"SupportDelInfo":false,"SupportDelAllInfo":true})"},
      {Again<DeduplicateCaps>, R"({"Support":1,"SupportOptimization":2,"DeduplicatePeriod":[3,4]})"},
      {Again<ContentText>, R"({"content":"c"})"},
      {Again<TypeValue>, R"({"type":3})"},
      {Again<NameList>, R"({"names":["a","b"]})"},
      {Again<NameValueTable>, R"({"table":{"a":"1","b":"2"}})"},
      {Again<CabinLedCommand>, R"({"content":{"Cmd":1,"MsgId":2,"Effect":3,"Speed":4,"Duration":5,"Text":"t"}})"},
      {Again<CabinLedMessage>, R"({"content":{"MsgId":2,"Effect":3,"Speed":4,"Duration":5,"Text":"t"}})"},
      {Again<CabinLedEncoding>, R"({"CharacterEncoding":3})"},
      {Again<CrimeTagRecord>, R"({"Channel":1,"StartTime":"2024-01-05 03:04:05","EndTime":"2024-01-06 00:00:00",
                                  "Types":["jpg","dav"],"Comment":"c","Custom":{"CrimeType":2,"CrimeTag":3}})"},
  };
  for (const auto& c : cases) EXPECT_EQ(c.again(c.text), Line(c.text));
}

TEST(SmallRecords, Oddities) {
  EXPECT_EQ(Written(PatrolStatusEvent{0, 2}),
            Line(R"({"code":"PatrolStatus","action":"Pulse","index":0,"param":null,"data":{"Status":"End"}})"));
  EXPECT_EQ(Written(PtzCommand{0, 1, 7, 2, 3, 4}), Line(R"({"channel":1,"command":{"arg1":2,"arg2":3,"arg3":4}})"));
  EXPECT_EQ(ReadNew<TrackMode>(R"({"mode":4})")->mode, -1);
  EXPECT_EQ(ReadNew<TargetDisplay>(R"({"displayTrackBox":2})")->displayTrackBox.value, 0);
  SwitchStateList switches;
  EXPECT_TRUE(Refuses("{}", switches));
  EXPECT_FALSE(Refuses(R"({"state":)" + ListOf(20, R"({"Switch":"OnFault"})") + "}", switches));
  EXPECT_EQ(Values(switches.count, switches.Switch[15]), "16 3");
  const auto table = ReadNew<LinkListTable>(R"({"linkList":[[],)" + ListOf(600, "7") + "]}");
  EXPECT_EQ(Values(table->count, table->counts[0], table->counts[1], table->linkList[1][511]), "2 0 512 7");
  auto crime = ReadNew<CrimeTagRecord>("{}");
  crime->TypesNum = 4;
  crime->Types[0] = 1;
  crime->Types[1] = 7;
  crime->Types[2] = 2;
  EXPECT_TRUE(Has(Tree(Written(*crime)), R"({"Types":["jpg",null,"dav",""]})"));
}
