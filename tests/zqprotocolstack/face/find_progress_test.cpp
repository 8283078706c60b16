#include "zqprotocolstack/face/find_progress.h"

#include "zqprotocolstack/check_request.h"

TEST(FaceFindProgress, State) {
  std::string states;
  uint32_t tokens[] = {7, 9};
  NET_IN_ATTACH_FACE_FIND_STATE in = {
      sizeof in, 2, tokens,
      [](uint64_t first, uint64_t second, const NET_FACE_FIND_STATE* state, int32_t count, uint64_t user) {
        *reinterpret_cast<std::string*>(user) =
            Values(first, second, count, state[count - 1].dwSize, state[count - 1].Token, state[count - 1].Progress,
                   state[count - 1].CurrentCount);
      },
      reinterpret_cast<uint64_t>(&states)};
  CReqFaceFindState attach;
  attach.SetRequestInfo({305, 7, 0}, in, 1, 2);
  tokens[0] = 0;  // SetRequestInfo has copied them
  const std::string head = R"({"id":7,"method":"faceRecognitionServer.attachFindState","object":0,"session":305,)";
  EXPECT_EQ(Sent(attach), Line(head + R"("params":{"proc":305,"tokens":[7,9]}})"));
  const std::string notice = R"({"method":"client.notifyFaceFindState","params":{"state":)";
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_TRUE(Accepts(attach, notice + R"([{},{"Token":7,"Progress":50,"CurrentCount":3}]}})"));
  EXPECT_EQ(states, "1 2 2 16 7 50 3");
  EXPECT_EQ(attach.GetResult(), 2);
  EXPECT_EQ(attach.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), ERR_DATA_INVALID);
  in.nTokens = 0;
  in.cbNotify = nullptr;
  attach.SetRequestInfo({305, 7, 0}, in, 1, 2);
  EXPECT_EQ(Sent(attach), Line(head + R"("params":{"proc":305,"tokens":null}})"));
  EXPECT_TRUE(Accepts(attach, notice + "[{}]}}"));
}

static const std::string Found =
    R"({"method":"client.notifyFindHistoryResult","params":{"SID":6,"Token":7,"Progress":50,
    "CurrentCount":1,"Detail":[{"SmallID":2,"PictureID":3,"Candidates":[{"Similarity":80,"Channel":4,
    "Time":"2024-01-05 03:04:05","TimeRealUTC":"2024-01-05T03:04:05Z","SceneImage":{"Length":9,"FilePath":"p"},
    "Person":{"UID":"u","Sex":"Female","Emotion":"Anger","Eye":0,"Image":[{"Height":8}]},"Human":{"Age":30},
    "TrafficCar":{"PlateNumber":"P"},"Address":"a","EventUUID":5000000000,
    "TimeRecord":{"ObjLeaveTime":"2024-01-05 03:04:06"}}]}]}})";

TEST(FaceFindProgress, History) {
  CReqResultOfHistoryByPicAttach faces;
  faces.m_stuIn.Token = 7;
  EXPECT_EQ(Json::Write(Tree(Sent(faces))["params"]), Line(R"({"Token":7})"));
  for (const char* uid : {"u", ""}) {  // the second notification must clear the person of the first
    EXPECT_EQ(faces.Deserialize(uid[0] ? Found.c_str() : R"({"method":"client.notifyFindHistoryResult","params":
        {"SID":6,"Detail":[{"Candidates":[{}]}]}})",
                                0),
              0);
    const NET_FIND_HISTORY_PERSON& person = faces.m_stuNotice->Detail[0].Candidates[0].Person;
    EXPECT_EQ(Values(faces.m_nSID, person.UID, person.Sex, person.Emotion, person.Eye, person.Attractive,
                     person.ImageCount, person.Image[0].Height),
              uid[0] ? "6 u 2 3 1 -1 1 8" : "6  0 0 0 -1 0 0");
  }
  EXPECT_TRUE(Accepts(faces, Found));
  FindHistorySubscription subscription = {6, 7};
  EXPECT_EQ(Call<CReqResultOfHistoryByPicDetach>(subscription),
            "faceRecognitionServer.detachFindResultHistory " + Line(R"({"SID":6,"Token":7})"));

  CReqResultOfHumanHistoryByPicAttach attach;
  EXPECT_EQ(Call(attach), "faceRecognitionServer.attachFindResultHistory " + Line(R"({"Token":0})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":6}})"));
  EXPECT_EQ(attach.m_nSID, 6u);

  CHumanHistoryResultBuffer people;
  EXPECT_TRUE(people.ParseNotify(Found.c_str()));
  people.AllocBuffer();
  EXPECT_TRUE(people.ParseNotify(Found.c_str()));
  const NET_FIND_HUMAN_HISTORY_CANDIDATE& human = people.GetBuffer()->Detail[0].Candidates[0];
  EXPECT_EQ(Values(people.GetBuffer()->Progress, human.Similarity, human.Human.Age, human.Address, human.EventUUID,
                   human.HasTimeRealUTC, human.TimeRecord.ObjLeaveTime.Second, human.SceneImage.FilePath),
            "50 80 30 a 5000000000 1 6 p");
  EXPECT_FALSE(people.ParseNotify(R"({"method":"client.notifyOther"})") || people.ParseNotify("no"));

  CVehicleHistoryResultBuffer vehicles;
  vehicles.AllocBuffer();
  EXPECT_TRUE(vehicles.ParseNotify(Found.c_str()));
  const auto& detail = vehicles.GetBuffer()->Detail[0];
  EXPECT_EQ(Values(detail.CandidateCount, detail.Candidates[0].TrafficCar.PlateNumber, detail.Candidates[0].Time.Hour),
            "1 P 3");
}
