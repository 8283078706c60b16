/*
 * Exercises the access control record, with its many optional nested objects, and then the door
 * and call events. A table of small inputs pins how numbers are remapped or rejected; one large
 * input then checks that values from nested objects land in flat fields of the same structure.
 * Expected values are compared as one text, so the order of the arguments to Values must match the
 * order in the string.
 */
#include "zqprotocolstack/stream/access/doors.h"
#include "zqprotocolstack/stream/access/intercoms.h"
#include "zqprotocolstack/stream/access/visitors.h"
#include "zqprotocolstack/stream/check_stream.h"

TEST(AccessPasses, Passes) {
  // Method is remapped, not copied: 8 becomes 10 and 17 becomes 18, while 10 and -1 become 0.
  // CardType 19 and UserType 5 are kept, but 9 and 6 turn to -1. Numbers is 1 when only SnapURL is
  // sent, and the explicit 4 wins over that.
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"("Status":0,"Method":8,"CardType":9,"UserType":6,"SnapURL":"u")", "0 10 -1 -1 1"},
      {R"("Status":5,"Method":10,"CardType":19,"UserType":5,"SnapURL":"u","Numbers":4)", "1 0 19 5 4"},
      {R"("Method":17)", "1 18 -1 -1 0"},
      {R"("Method":-1)", "1 0 -1 -1 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<AccessControl>("AccessControl", c.data);
    EXPECT_EQ(Values(r.Status, r.Method, r.CardType, r.UserType, r.Numbers), c.values) << c.data;
  }
  // RedScarfResult sits beside HatInfo, not in it, and the two lists are longer than their targets
  // on purpose.
  const auto r =
      Structure<AccessControl>("AccessControl", R"("ObjectProperties":{"HatInfo":{"HatColor":"Transparent"},
      "RedScarfResult":2},"Mask":1,"ManTemperatureInfo":{"TemperatureUnit":3},"TestResult":{"ESDResult":7},"CardName":"c",
      "HSJCInfo":{"HSJCExpiresIn":3},"TravelInfo":{"TravelCodeColor":"Orange","PassingCity":)" +
                                                    ListOf(20, "\"p\"") + "},\"CompanionCards\":" + ListOf(9, "\"q\""));
  // RedScarfResult and Mask come out one higher than sent, 2 as 3 and 1 as 2. Unit 3, ESDResult 7
  // and the colour "Transparent" give -1. HasTemperature is 1 although the unit was rejected.
  EXPECT_EQ(Values(r.HatColor, r.RedScarfResult, r.Mask, r.HasTemperature, r.TemperatureUnit, r.ESDResult, r.CardNameEx,
                   r.HSJCExpiresIn, r.HSJCInfoResult, r.AntigenStatus),
            "-1 3 2 1 -1 -1 c 3 -1 0");
  // 20 cities are cut to 16 and 9 companion cards to 6, so indexes 15 and 5 are the last filled.
  EXPECT_EQ(
      Values(r.TravelCodeColor, r.PassingCitiesNum, r.PassingCities[15], r.CompanionCardsNum, r.CompanionCards[5]),
      "4 16 p 6 q");
}

TEST(AccessPasses, Doors) {
  // Status is matched as text; the number 1 gives 0 and is not taken as a code.
  for (const auto& [status, code] : {std::pair{"\"OpenAlways\"", 6}, {"\"close\"", 2}, {"1", 0}})
    EXPECT_EQ(Structure<DoorStatus>("DoorStatus", std::string("\"Status\":") + status).Status, code);
  for (const auto& [type, code] : {std::pair{"Face", 8}, {"face", 0}})
    EXPECT_EQ(Structure<AccessSnap>("AccessSnap", std::string("\"Type\":\"") + type + '"').Type, code);
  // The 20 digits are cut to 11 in UserID, while UserIDEx keeps them whole.
  const auto duress = Structure<Duress>("Duress", R"("UserID":"12345678901234567890")");
  EXPECT_EQ(Values(duress.UserID, duress.UserIDEx), "12345678901 12345678901234567890");
  EXPECT_EQ(Structure<BankCardInsert>("BankCardInsert", "").Action, 1);
  const auto call =
      Structure<Invite>("Invite", R"("Caller":"Leader","RemoteDevice":{"Port":3,"ProtocolType":"hikvision"})");
  EXPECT_EQ(Values(call.Caller, call.Port, call.ProtocolType), "2 3 1");
  const auto state = Structure<VTSCallingState>("VTSCallingState", R"("Time":172800,"State":"Missed")");
  EXPECT_EQ(Values(state.Time.Day, state.State), "3 3");
}
