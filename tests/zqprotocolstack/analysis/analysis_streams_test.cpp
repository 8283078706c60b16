#include "zqprotocolstack/analysis/analysis_streams.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/events/traffic/hazards.h"

TEST(AnalysisStreams, Tracks) {
  const auto attach = std::make_unique<CAttachVideoAnalyseTrackProc>();
  attach->m_stuIn.nChannel = 3;
  EXPECT_EQ(Call(*attach), "devVideoAnalyse.attachTrackProc " + Line(R"({"channel":3})"));
  EXPECT_TRUE(Accepts(*attach, R"({"result":true,"params":{"SID":7}})"));
  EXPECT_EQ(Values(attach->GetResult(), attach->m_nSID), "0 7");
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyVideoTrackInfo","params":{"channel":3,"SID":8,"TrackInfo":[{},
      {"ObjectUUID":"u","ObjectTypes":[3,4,"2",-1],"BoundingBox":[1,2,3,4],"Angle":[5,6,7,8],"Speed":9,"CenterPoints":[0.5],
       "AISFuseObject":{"ID":10,"Longitude":1.5,"ObjectPosition":[11,12]}}]}})"));
  const NET_VIDEO_TRACK_INFO& r = attach->m_stuNotice;
  const NET_VIDEO_TRACK_OBJECT& o = r.stuTrackObject[1];
  const NET_VIDEO_TRACK_OBJECT_EX& e = r.pstuTrackObjectEx[1];
  EXPECT_EQ(Values(attach->GetResult(), attach->m_nSID, r.nChannel, r.nTrackObjectNum, o.szObjectUUID, o.nObjectTypeNum,
                   o.nObjectTypes[0], o.nObjectTypes[1], o.nObjectTypes[2], o.nObjectTypes[3], o.stuBoundingBox.bottom),
            "1 8 3 2 u 4 3 -1 -1 -1 4");
  EXPECT_EQ(Values(e.nAngle[2], e.nSpeed, e.dbCenterPoints[0], e.stuAISFuseObject.nID, e.stuAISFuseObject.dbLongitude,
                   e.stuAISFuseObject.stuObjectPosition.y),
            "7 9 0.5 10 1.5 12");
}

TEST(AnalysisStreams, Objects) {
  const std::string notice =
      R"({"method":"client.notifyVideoAnalyse","params":{"channel":3,"packet":{"PTS":0.5,"UTC":86400,
      "Sequence":4,"ObjectList":[{"ObjectID":5,"ObjectType":"Human"}],"EventList":[{"Code":"VideoMotion"},
      {"Code":"CollisionConflict","Channel":6,"Action":"STOP","Data":{"Name":"n","UTC":172800,"EventID":7,"LeftTime":8}}]}}})";
  CAttachVideoAnalyseAnalyseProc attach;
  EXPECT_TRUE(Accepts(attach, notice));
  const NET_VIDEO_ANALYSE_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(r.nChannel, r.dbPTS, r.stuUTC.Day, r.nSequence, r.nObjectNum, r.pstuObjects->nObjectID,
                   r.pstuObjects->emObjectType, r.nEventNum, r.emEventType[0]),
            "3 0.5 2 4 1 5 1 1 1115");
  const auto& event = *static_cast<const NET_DEV_EVENT_COLLISION_CONFLICT_INFO*>(r.pstuEventList[0]);
  EXPECT_EQ(Values(event.Channel, event.Action, event.Name, event.UTC.Day, event.EventID, event.LeftTime),
            "6 2 n 3 7 8");

  CAttachVideoAnalyseAnalyseProcEx text;
  EXPECT_TRUE(Accepts(text, notice));
  const std::string params = Json::Write(Tree(notice)["params"]);
  EXPECT_EQ(Values(text.m_stuNotice.nTextLen, text.m_stuNotice.pszText), Values(params.size(), params));
  EXPECT_EQ(Call<CDetachVideoAnalyseAnalyseProc>({-1}), "devVideoAnalyse.detachAnalyseProc " + Line(R"({"SID":-1})"));
}
