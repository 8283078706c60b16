#include "config/alarm/arming.h"

#include "config/check_command.h"

TEST(Arming, ProfilesWithChannels) {
  Buffer<CommGlobalConfig> r("CommGlobal", 1, 0);
  int32_t channels[4];
  r->Profiles[0] = {.Type = 0, .AlarmInChannelCount = 4, .RetAlarmInChannelCount = 0, .AlarmInChannels = channels};
  EXPECT_TRUE(r.parse(Reply(R"({"CurrentProfile":"sleeping","Profiles":[
      {"Name":"Whole","AlarmInChannels":[1,2,3,4,5,6]},{"Name":"whole","AlarmInChannels":[1]}]})")));
  EXPECT_EQ(Values(r->CurrentProfile, r->Profiles[0].AlarmInChannelCount, r->Profiles[0].RetAlarmInChannelCount),
            "7 4 6");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"CurrentProfile":"Sleeping","Profiles":[
      {"AlarmInChannels":[1,2,3,4],"Name":"Whole"},{"AlarmInChannels":null,"Name":null}]})"));
  r->CurrentProfile = 12;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"CurrentProfile":null})"));
  r->CurrentProfile = 0;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"CurrentProfile":""})"));
}
