/*
 * Checks the three steps of a search for motion records: startFind gives a token and a total,
 * doFind reads a page by token, offset and count, and stopFind ends the search by the same token.
 */
#include "zqprotocolstack/search/smd_data_finder.h"

#include "zqprotocolstack/check_request.h"

TEST(MotionRecords, Search) {
  NET_IN_SMDDATAFINDER_STARTFIND in = {.Channel = 5, .Channels = {1, 3}, .StartTime = {2024, 1, 5, 8, 9, 10}};
  const std::string call = "SmdDataFinder.startFind ";
  // ChannelsNum is still 0, so the filled Channels array is ignored and the single Channel is
  // sent. An unset end time goes out as zeros, not left out.
  EXPECT_EQ(Call<CStartFindSMDData>(in), call + Line(R"({"Condition":{"Channel":5,"StartTime":"2024-01-05 08:09:10",
      "EndTime":"0000-00-00 00:00:00","Order":""}})"));
  in.ChannelsNum = 2;
  in.SmdType[0] = 1;
  in.SmdType[1] = 9;
  in.SmdTypeNum = 2;
  in.Order = 2;
  // Once ChannelsNum is set, the list replaces Channel. Type 9 has no name and is sent as an empty
  // string in its place.
  EXPECT_EQ(Call<CStartFindSMDData>(in), call + Line(R"({"Condition":{"Channels":[1,3],"SmdType":["smdTypeHuman",""],
      "StartTime":"2024-01-05 08:09:10","EndTime":"0000-00-00 00:00:00","Order":"descOrder"}})"));
  CStartFindSMDData start;
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":17,"Count":250}})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.Count), "17 250");

  const auto find = std::make_unique<CDoFindSMDData>();
  find->m_stuIn = {.Token = 17, .Offset = 2, .Count = 3};
  EXPECT_EQ(Call(*find), "SmdDataFinder.doFind " + Line(R"({"Token":17,"Offset":2,"Count":3})"));
  EXPECT_TRUE(Accepts(*find, R"({"result":true,"params":{"SmdInfo":[{"Channel":4,"Type":"smdTypeVehicle",
      "StartTime":"2024-01-05 08:09:10","EndTime":"2025-01-05 08:09:10"},{"Type":"Bicycle"}]}})"));
  const NET_SMD_INFO* r = find->m_stuOut.SmdInfo;
  // An entry of an unknown type still counts towards SmdInfoNum; its Type is 0.
  EXPECT_EQ(Values(find->m_stuOut.SmdInfoNum, r->Channel, r->Type, r->StartTime.Year, r->EndTime.Year, r[1].Type),
            "2 4 2 2024 2025 0");
  EXPECT_EQ(Call<CStopFindSMDData>({17}), "SmdDataFinder.stopFind " + Line(R"({"Token":17})"));
}
