#include "zqprotocolstack/access/citizen_identity.h"

#include "zqprotocolstack/check_request.h"

static const std::string Citizen = R"({"CitizenID":"a","Citizen":"b","Sex":9,"Ethnicity":1,"Birth":"c","Address":"d",
    "ValidStart":"e","ValidEnd":"f","Time":2,"FaceNum":3,"PacketLen":4,
    "FaceInfo":[{"Offset":5,"Length":6,"Width":7,"Height":8}],"FingerprintInfo":[{"FingerprintData":"g"}],
    "CardInfo":[{"CardNo":"h"}]})";

TEST(CitizenIdentity, Records) {
  const auto citizens = std::make_unique<NET_CITIZEN_COLLECT_INFO[]>(2);
  CReqCollectInfoServiceDoFind find;
  find.SetRequest({}, {{0, 20, 2}, 5}, {.UserInfo = citizens.get(), .MaxUserInfoNum = 2});
  EXPECT_EQ(Call(find), "CitizenIdentityManager.doFindCollectInfo " + Line(R"({"Token":5,"Offset":20,"Count":2})"));
  EXPECT_TRUE(Accepts(
      find, R"({"result":true,"params":{"UserInfo":[)" + Citizen + R"(,{"Sex":1,"Minzu":7,"StudentNum":"s"},{}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.UserInfoNum, citizens[0].Sex, citizens[1].Sex, citizens[1].Ethnicity,
                   citizens[1].StudentNum),
            "2 3 1 7 s");
  EXPECT_NE(find.Deserialize(R"({"result":true,"params":{}})", 0), 0);

  CitizenBatch batch = {{0, 1, citizens.get(), {}}, 0};
  EXPECT_EQ(Call<COperateCitizenIdentifyManager_Insert>(batch),
            "CitizenIdentityManager.insertMultiCollectInfo " + Line(R"({"UserInfo":[)" + Citizen + "]}"));
  batch.nOptions = 2;
  COperateCitizenIdentifyManager_Update update;
  update.SetRequest({}, batch);
  EXPECT_TRUE(Has(Tree(Sent(update))["params"]["UserInfo"][0], R"({"Minzu":1,"Ethnicity":"absent"})"));
}

TEST(CitizenIdentity, Requests) {
  EXPECT_EQ(Call<CReqCollectInfoServiceStartFind>({0, "a", 2}),
            "CitizenIdentityManager.startFindCollectInfo " + Line(R"({"Condition":{"CitizenID":"a","Time":2}})"));
  EXPECT_EQ(Call<CReqCollectInfoServiceStartFind>({0, "a", 0}),
            "CitizenIdentityManager.startFindCollectInfo " + Line(R"({"Condition":null})"));
  EXPECT_EQ(Call<COperateCitizenIdentifyManager_Remove>({0, 1, {"a"}}),
            "CitizenIdentityManager.removeMultiCollectInfo " + Line(R"({"CitizenID":["a"]})"));
  CReqCitizenIdentifyGetCustomData data;
  data.SetRequest({}, {0, 1, "a", "b", "c"});
  EXPECT_EQ(Call(data), "CitizenIdentityManager.getCustomData " +
                            Line(R"({"requestInfo":{"CitizenID":"a","Type":1,"Name":"b","RandomNum":"c"}})"));
  EXPECT_TRUE(Accepts(data, R"({"result":true,"params":{"data":{"CitizenCheckData":"d"}}})"));
  EXPECT_STREQ(data.m_stuOut.CitizenCheckData, "d");
  COperateCitizenIdentifyManager_GetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"SupportSelfHelpCollect":true,"SupportOfflineExtract":true,
                                "MaxInsertNum":5}})"));
  const NET_OUT_CITIZEN_IDENTITY_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.SupportSelfHelpCollect, r.SupportJointCollect, r.SupportOfflineExtract, r.SupportVisitor,
                   r.MaxInsertNum),
            "1 0 1 0 5");
}
