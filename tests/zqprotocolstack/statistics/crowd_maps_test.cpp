/*
 * Checks the heat map query and the crowd map requests by comparing the text they send and the
 * records they fill from replies. The heat map request works on a record owned by the caller,
 * which serves as both input and output, while the crowd requests keep their results in their own
 * members. Lists are read up to a fixed capacity, and the stored count tells how many entries are
 * valid.
 */
#include "zqprotocolstack/statistics/crowd_maps.h"

#include "zqprotocolstack/check_request.h"

TEST(CrowdMaps, Heat) {
  CReqQueryHeatMap heat;
  int length;
  EXPECT_FALSE(heat.Serialize(&length));
  NET_QUERY_HEAT_MAP_INFO r = {.StartTime = {2024, 1, 2, 3, 4, 5, 6}, .EndTime = {2024}, .Type = 1, .PtzPresetId = 7};
  heat.SetRequest({}, &r);
  const std::string times = R"("StartTime":"2024-01-02 03:04:05","EndTime":"2024-00-00 00:00:00")";
  EXPECT_EQ(Call(heat), "HeatMap.getPicByTime " + Line(R"({"info":{"PtzPresetId":7,)" + times + "}}"));
  // The request kept the address of r, so these edits reach the next Call without another
  // SetRequest. PlanId was left out while it was 0, and Type 1 wrote no Type at all.
  r.PlanId = 8;
  r.Type = 2;
  EXPECT_EQ(Call(heat), "HeatMap.getPicByTime " +
                            Line(R"({"Type":"Sourcedata","info":{"PlanId":8,"PtzPresetId":7,)" + times + "}}"));
  EXPECT_TRUE(Accepts(heat, R"({"params":{"width":3,"height":4,"dataInfo":{"Average":5,"PlanId":6,"Type":"Sourcedata",
      "Max":7,"Min":8,"PtzPresetId":300}}})"));
  // Reply values go to the separate Data members, so the query's own StartTime and PlanId 8
  // survive. The preset number is kept in eight bits: 300 - 256 = 44.
  EXPECT_EQ(Values(r.Width, r.Height, r.Average, r.DataPlanId, r.DataType, r.Max, r.Min, r.DataPtzPresetId,
                   r.StartTime.Day, r.PlanId),
            "3 4 5 6 2 7 8 44 2 8");
  // A reply without dataInfo resets the type to 1 instead of keeping the earlier 2.
  EXPECT_TRUE(Accepts(heat, R"({"params":{}})"));
  EXPECT_EQ(r.DataType, 1);

  NET_OUT_HEAT_MAP_GET_CAPS caps;
  Read(Tree(R"({"caps":{"SupportSourcedata":true}})"), caps);
  EXPECT_TRUE(caps.bSupportSourcedata);
}

TEST(CrowdMaps, Crowds) {
  CReqAttachCrowdDistriMap attach;
  attach.SetRequest({}, {.channel = 4});
  EXPECT_EQ(Call(attach), "crowdDistriMap.attach " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyCrowdDistriStream","params":{"SID":5,"CrowdStatData":)" +
                                  ListOf(10, R"({"Channel":6,"RegionPeopleList":[{"RegionName":"r","RegionPeopleNum":7,
      "Region":[[1,2],[3,4]]}]})") +
                                  "}}"));
  const NET_CROWD_STAT_DATA& s = attach.m_stuNotice->CrowdStatData[7];
  const NET_CROWD_REGION_PEOPLE_INFO& region = s.RegionPeopleList[0];
  // Ten channels arrive and eight are kept, so index 7 read above is the last slot.
  EXPECT_EQ(Values(attach.m_nSID, attach.m_stuNotice->CrowdStatDataNum, s.Channel, s.RegionPeopleListNum,
                   region.RegionName, region.RegionPeopleNum, region.RegionNum, region.Region[1].y),
            "5 8 6 1 r 7 2 4");
  EXPECT_EQ(Call<CReqDetachCrowdDistriMap>({5, 4}), "crowdDistriMap.detach " + Line(R"({"SID":5,"channel":4})"));

  const auto summary = std::make_unique<CReqGetSummaryCrowdDistriMap>();
  summary->m_stuIn.channel = 4;
  EXPECT_EQ(Call(*summary), "crowdDistriMap.getSummary " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(*summary, R"({"params":{"CrowdStatData":[{"RegionPeopleList":[{"RegionPeopleNum":5}],
      "CrowdList":[{"Center":[6,7],"Radius":8}],"RegionList":[{},{"PeopleNum":9}]}]}})"));
  const NET_CROWD_SUMMARY_DATA& r = summary->m_stuOut.CrowdStatData[0];
  // An empty entry still takes a slot: RegionListNum is 2 and the 9 sits at index 1.
  EXPECT_EQ(Values(r.RegionPeopleList[0].PeopleNum, r.CrowdList[0].Center.y, r.CrowdList[0].Radius, r.RegionListNum,
                   r.RegionList[1].PeopleNum),
            "5 7 8 2 9");
  CReqGetCrowdDistriMapCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"params":{"CrowdCapsList":[{},{"channel":4,"Support":true}]}})"));
  EXPECT_EQ(Values(caps.m_stuOut.CrowdCapsListNum, caps.m_stuOut.CrowdCapsList[1].channel,
                   caps.m_stuOut.CrowdCapsList[1].Support),
            "2 4 1");
}
