#include "zqprotocolstack/talk/conferences.h"

#include "zqprotocolstack/check_request.h"

static const char* const Conference = R"({"Id":"1","Name":"n","Password":"p","Type":"t","State":"s","Time":5,
    "StartTime":"2024-01-05 03:04:05.120","EndTime":"2024-01-05 04:04:05.0","CreatorId":"2","CreatorName":"c","Member":
    [{"TerminalId":"3","Name":"m","Appeared":true,"Creator":false,"Chairman":true,"Presented":false,"MicOpen":true}]})";

TEST(Conferences, Conference) {
  const auto get = std::make_unique<CReqGetVideoMcuConference>();
  get->m_stuIn = {.szConferenceId = "1", .szTerminalId = "3", .bIsParticipating = {1}};
  EXPECT_EQ(Call(*get),
            "VideoMcuConferenceManager.getConference " +
                Line(R"({"Conference":{"ConferenceId":"1"},"Terminal":{"IsParticipating":true,"TerminalId":"3"}})"));
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"Conference":[)" + std::string(Conference) + "]}}"));
  const NET_VIDEO_MCU_CONFERENCE_INFO& r = get->m_stuOut.stuConferences[0];
  EXPECT_EQ(Values(get->m_stuOut.nConferenceCount, r.stuStartTime.Millisecond, r.nMemberCount, r.stuMembers[0].szName,
                   r.stuMembers[0].bCreator, r.stuMembers[0].bMicOpen),
            "1 120 1 m 0 1");

  const auto create = std::make_unique<CReqCreateVideoMcuConference>();  // sends it as it was read
  create->m_stuIn.stuConference = r;
  std::strcpy(create->m_stuIn.szHandlers, "h");
  EXPECT_EQ(Call(*create), "VideoMcuConferenceManager.createConference " +
                               Line(R"({"Handlers":"h","Conference":)" + std::string(Conference) + "}"));
}

TEST(Conferences, Calls) {
  EXPECT_EQ(
      Call<CReqOpenMicVideoMcuConference>({.szConferenceId = "1", .szTerminalIds = {"2", "3"}, .nTerminalCount = 2}),
      "VideoMcuConferenceManager.openMic " + Line(R"({"ConferenceId":"1","Handlers":"","TerminalId":["2","3"]})"));
  EXPECT_EQ(
      Call<CReqExitVideoMcuConference>({0, "1", "2", "3"}),
      "VideoMcuConferenceManager.exitConference " + Line(R"({"ConferenceId":"1","Handlers":"3","TerminalId":"2"})"));
  CReqStartQueryVideoMcuConference query;
  query.m_stuIn.stuStartTime = {2024, 1, 5, 3, 4, 5, 6};
  EXPECT_TRUE(Has(Tree(Sent(query)), R"({"params":{"StartTime":"2024-01-05 03:04:05.6"}})"));
  EXPECT_TRUE(Accepts(query, R"({"result":true,"params":{"Total":7,"FindId":8}})"));
  EXPECT_EQ(Values(query.m_stuOut.nTotal, query.m_stuOut.nFindId), "7 8");
  EXPECT_EQ(Call<CReqQueryVideoMcuConference>({0, 8, 16, 16}),
            "VideoMcuConferenceManager.queryConference " + Line(R"({"Count":16,"FindId":8,"Offset":16})"));
}

TEST(Conferences, Terminals) {
  const std::string terminal = R"({"Id":"1","Name":"n","Online":true,"Password":"p"})";
  EXPECT_EQ(Call<CReqAddVideoMcuTerminal>({0, {"1", "n", "p", {5}, {}}}),
            "VideoMcuTerminalManager.addTerminal " + Line(terminal));
  CReqGetVideoMcuTerminal one;
  EXPECT_TRUE(Accepts(one, R"({"result":true,"params":)" + terminal + "}"));
  CReqGetAllVideoMcuTerminal all;
  EXPECT_TRUE(Accepts(all, R"({"result":true,"params":{"Info":[)" + terminal + "]}}"));
  EXPECT_EQ(all.m_stuOut.nCount, 1);
  for (const NET_VIDEO_MCU_TERMINAL_INFO* r : {&one.m_stuOut.stuTerminal, all.m_stuOut.stuTerminals})
    EXPECT_EQ(Values(r->szId, r->szName, r->szPassword, r->bOnline), "1 n p 1");

  CReqGetParticipatingConference conference;
  EXPECT_TRUE(
      Accepts(conference, R"({"result":true,"params":{"ConferenceInfo":{"Id":"1","StartTime":"2024-01-05 03:04:05",
      "ChairmanID":"2","IsAutoLayout":true,"Bandwidth":3}}})"));
  const NET_OUT_GET_PARTICIPATING_CONFERENCE& r = conference.m_stuOut;
  EXPECT_EQ(Values(r.szId, r.stuStartTime.Second, r.szChairmanID, r.bIsAutoLayout, r.nBandwidth), "1 5 2 1 3");
}
