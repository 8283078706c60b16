#include "zqprotocolstack/events/scenes/algorithms.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/counts.h"
#include "zqprotocolstack/events/people/gestures.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"

TEST(AlgorithmEvents, Custom) {
  const auto anything =
      Structure<DEV_EVENT_ANYTHING_DETECT_INFO>(831, R"({"Class":6,"Objects":[{"GEObjectType":{"TypeName":"cup"}}]})");
  EXPECT_EQ(Values(anything->Class, anything->ObjectsNum, anything->Objects->TypeName), "0 1 cup");
  for (const int type : {774, 775}) {
    const auto custom = Structure<DEV_EVENT_YURN_CUSTOM_ONCE_INFO>(
        type, R"({"AppInfo":{"AppName":"n","AppVersion":"v"},"Class":"text","CustomData":")" + std::string(5000, 'x') +
                  "\"}");
    EXPECT_EQ(
        Values(custom->SourceIndex, custom->AppName, custom->AppVersion, custom->Class, strlen(custom->CustomData)),
        "-1 n v text 4095");
  }
}

TEST(AlgorithmEvents, OpenPayloads) {
  const auto read = [&](const std::string& rule, const std::string& data) {
    return Structure<DEV_EVENT_OPEN_INTELLI_INFO>(
        925,
        R"({"RuleType":")" + rule + R"(","OpenData":)" + data +
            R"(,"Objects":[{"BoundingBox":[1,2,3,4],"ObjectAttribute":[{"AttrValueName":"v"}]}],"UserData":{"AlarmId":5}})");
  };
  const auto unknown = read("audiosample", "{}");
  EXPECT_EQ(Values(unknown->pstuOpenData == nullptr, unknown->Channel, unknown->Objects[0].BoundingBox.bottom,
                   unknown->Objects[0].ObjectAttribute[0].AttrValueName, unknown->AlarmId),
            "1 3 4 v 5");

  const auto audio = read("AudioMutation", R"({"Type":"AudioScream","PTS":1.5,"MaxEnergyValue":2.5})");
  const auto* sound = static_cast<const NET_DEV_EVENT_AUDIO_MUTATION_INFO*>(audio->pstuOpenData);
  EXPECT_EQ(Values(sound->Channel, sound->Type, sound->PTS, sound->MaxEnergyValue), "0 5 1.5 2.5");

  const auto people = read("RegionNumStat", R"({"StatDetail":[{},{"Attribute":[{"AttrMap":[{"Value":"red"}]}]}]})");
  const auto* counts = static_cast<const NET_DEV_EVENT_REGIONNUM_STAT_INFO*>(people->pstuOpenData);
  EXPECT_EQ(Values(counts->StatDetailNum, counts->StatDetail[1].Attribute[0].AttrMap[0].Value), "2 red");

  const auto pose = read("GenealAttitude", R"({"AttitudeType":"Help","EventID":6})");
  const auto* attitude = static_cast<const DEV_EVENT_GENEAL_ATTITUDE_INFO*>(pose->pstuOpenData);
  EXPECT_EQ(Values(attitude->AttitudeType, attitude->EventID, attitude->Action, attitude->PicturesNum), "23 6 0 0");
}
