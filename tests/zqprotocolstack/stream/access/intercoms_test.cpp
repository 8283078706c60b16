/*
 * Checks how call, phone and SIP events turn names into codes and times into date fields, by
 * parsing a few members with Structure and comparing the result.
 */
#include "zqprotocolstack/stream/access/intercoms.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamIntercoms, Calls) {
  const auto call =
      Structure<Invite>("Invite", R"("Caller":"Leader","RemoteDevice":{"Port":3,"ProtocolType":"hikvision"})");
  EXPECT_EQ(Values(call.Caller, call.Port, call.ProtocolType), "2 3 1");
  // 172800 seconds are exactly two days after 1 January 1970, hence Day 3.
  const auto state = Structure<VTSCallingState>("VTSCallingState", R"("Time":172800,"State":"Missed")");
  EXPECT_EQ(Values(state.Time.Day, state.State), "3 3");
  const auto phone = Structure<PhoneCalling>("PhoneCalling", R"("Phonenum":"123")");
  EXPECT_EQ(Values(phone.dwSize, phone.Phonenum), "1160 123");
  const auto sip =
      Structure<SIPRegisterResult>("SIPRegisterResult", R"("Success":true,"User":{"Online":true,"GroupNbr":"g"})");
  EXPECT_EQ(Values(sip.Success, sip.User.Online, sip.User.GroupNbr), "1 1 g");
  // Month, day and hour are accepted without a leading zero.
  const auto talk = Structure<VideoTalk>("VideoTalk", R"("Type":"Answer","Time":"2023-7-9 8:05:30","IP":"1.2.3.4")");
  EXPECT_EQ(Values(talk.Type, talk.Time.Day, talk.Time.Second, talk.IP), "3 9 30 1.2.3.4");
  // A number is no substitute for the text form of this Time and leaves Year at 0, unlike the Time
  // of VTSCallingState above.
  EXPECT_EQ(Structure<VideoTalk>("VideoTalk", R"("Time":5)").Time.Year, 0);
  EXPECT_EQ(Structure<TelephoneCheck>("TelephoneCheck", R"("Action":"ComeIn")").Action, 1);
}
