/*
 * Checks the fire and smoke records, above all the members that are found under more than one key
 * or in more than one form.
 */
#include "zqprotocolstack/events/works/fire.h"

#include "zqprotocolstack/events/check_event.h"

TEST(FireEvents, FireAndSmoke) {
  EventContext event = Notification();
  const auto fire = Structure<DEV_EVENT_FIRE_INFO>(
      12, event, R"({"Object":{"Speed":4},"TriggerType":3,"Sequence":1,"SceneImage":{"Width":5},"Position":[1,2],
                     "TrafficCar":{"Lane":2},"Custom":{"GPS":{"Longitude":[120,30,0],"Altitude":1.5}}})");
  EXPECT_EQ(Values(fire->FullObject->Speed, fire->TriggerType, fire->Sequence, fire->HasSceneImage), "4 -1 1 1");
  // Degrees, minutes and seconds become millionths of a degree: 120 + 30/60 = 120.5 gives
  // 120500000. The plain number -73 below is stored unchanged.
  EXPECT_EQ(
      Values(fire->HasPosition, fire->Position[1], fire->TrafficCar.Lane, fire->GPS.Longitude, fire->GPS.Altitude),
      "1 2 2 120500000 1.5");

  const auto smoke = Structure<DEV_EVENT_SMOKE_INFO>(
      13, event, R"({"RuleID":6,"Postion":[1,2,3],"SmokeColor":["Black","Blue"],"GPS":{"Longitude":-73}})");
  EXPECT_EQ(Values(smoke->Common.RuleID, smoke->Position[2], smoke->SmokeColorNum, smoke->SmokeColor[0],
                   smoke->SmokeColor[1], smoke->GPS.Longitude),
            "6 3 2 2 0 -73");
  // Position wins over Postion as soon as it is present, even though its two numbers are too few
  // here, so zeros remain.
  const auto both = Structure<DEV_EVENT_SMOKE_INFO>(13, event, R"({"Position":[1,2],"Postion":[4,5,6]})");
  EXPECT_EQ(Values(both->Position[0], both->HasSceneImage, both->SceneImage.IndexInData), "0 0 -1");
}
