#include "zqprotocolstack/missions/missions.h"

#include "zqprotocolstack/check_request.h"

TEST(Missions, SelfCheck) {
  CReqMissionAttach attach;
  int length;
  EXPECT_FALSE(attach.Serialize(&length));
  attach.SetRequest({}, {1, 7});
  EXPECT_EQ(Call(attach), "MissionCenter.attach " + Line(R"({"mission":"SelfCheck","proc":7})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":8}})"));
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID), "0 8");
  EXPECT_TRUE(
      Accepts(attach, R"({"method":"Client.NotifyMission","params":{"info":{"AlarmIn":4,"ICCID":"12345678901234567",
      "3GState":300,"Peripheral":{"POS":5},"Caps":{"TimerSnap":2,"TeleUpgrade":1},"HDDState":[{"State":"full",
      "Partitions":[{"Status":"x","State":"err","Remain":0.5}]}],"ChannelState":[{},{"RecState":6}],"ConnState":1,
      "GPS":{"AntennasStatus":1},"EmergencyStatus":-5,"TamperAletStatus":1,"AlarmInStatus":[7,8],"DataType":"History"}}})"));
  const NET_MISSION_SELFCHECK_INFO& r = *attach.m_stuNotice.record;
  EXPECT_EQ(
      Values(attach.GetResult(), r.dwSize, r.AlarmIn, r.ICCID, r.ICCIDEx, r.State3G, r.POS, r.TimerSnap, r.TeleUpgrade),
      "1 204760 4 123456789012345 12345678901234567 44 5 0 1");
  EXPECT_EQ(Values(r.HDDStateNum, r.HDDState[0].State, r.HDDState[0].Partitions[0].Status,
                   r.HDDState[0].Partitions[0].Remain, r.ChannelStateNum, r.ChannelState[1].RecState, r.ConnState,
                   r.HomeState, r.EmergencyStatus, r.TamperAletStatus, r.AlarmInStatus[1], r.DataType),
            "1 2 1 0.5 2 6 2 1 -1 1 8 2");
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifyMission","params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(attach.m_stuNotice.record, &r);

  // A capacity without an array: the library's array must not become the caller's.
  attach.m_stuNotice->ChannelState = nullptr;
  attach.m_stuNotice->ChannelStateRoom = 3;
  for (const int count : {1, 5}) {
    EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyMission","params":{"info":{"ChannelState":)" +
                                    ListOf(count, R"({"RecState":6})") + "}}}"));
    EXPECT_EQ(attach.m_stuNotice->ChannelStateNum, count);
  }

  const auto own = std::make_unique<NET_MISSION_SELFCHECK_INFO>();
  NET_MISSION_CHANNEL_STATE states[4] = {};
  own->ChannelState = states;
  own->ChannelStateRoom = 4;
  Read(Tree(R"({"ChannelState":)" + ListOf(10, R"({"VideoInState":5})") + "}"), *own);
  EXPECT_EQ(Values(own->ChannelStateNum, states[3].dwSize, states[3].VideoInState), "4 8 5");
}

TEST(Missions, Add) {
  const auto add = std::make_unique<CReqMissionAdd>();
  NET_IN_ADD_MISSION& in = add->m_stuIn;
  const auto expect = [&](const std::string& more) {
    EXPECT_EQ(Call(*add), "MissionCenter.add " + Line(R"({"mission":{"Title":"t","ID":"i","Comment":"c","FeedBack":"No",
        "Channel":null,"Duration":5,"Type":)" + std::to_string(in.Type) +
                                                      more + "}}"));
  };
  std::strcpy(in.Title, "t");
  std::strcpy(in.ID, "i");
  std::strcpy(in.CommentEx, "c");
  in.HasCommentEx = true;
  in.Duration = 5;
  in.HospitalAlarmsNum = 1;
  in.HospitalAlarms[0] = {
      .RoomNumber = "1", .BedNumber = "2", .UTC = 3, .LightMode = 4, .HasBedNumberEx = {1}, .BedNumberEx = "22"};
  expect(R"(,"HospitalAlarms":[{"RoomNumber":"1","BedNumber":"22","DeviceCode":"","UTC":3,"CallNumber":"","LightMode":4,
      "HandledUTC":0}])");
  in.HospitalAlarmsNum = 0;

  in.Type = 22;
  NET_MISSION_POLICE_ALERT alert = {
      .AlertTime = 6, .AlertTel = "7", .VideoKeyEncryptionKeyIds = {"k"}, .VideoKeyEncryptionKeyIdsNum = 1};
  in.PoliceVehicleData.Alert = &alert;
  in.PoliceVehicleData.RecNo = 8;
  EXPECT_TRUE(Has(Tree(Sent(*add))["params"]["mission"]["PoliceVehicleData"],
                  R"({"RecNo":8,"TerminalSn":"","AlertTime":6,"AlertTel":"7","AlertAddress":"absent",
                      "VideoKeyEncryptionKeyIds":["k"]})"));

  in.Type = 23;
  in.HospitalAppraises.Status = 1;
  expect(R"(,"HospitalAppraises":{"DevID":"","Status":0,"AppraiseRequestID":"","AppraiseUTC":0,"DeliveryUTC":0,
      "TemplateID":"","AppraiseLists":[]})");

  in.Type = 26;
  in.PatientSignsNum = 1;
  in.PatientSigns[0].HeartbeatRate = 70;
  expect(
      R"(,"PatientSigns":[{"RoomNumber":"","BedNumber":"","DeviceCode":"","UTC":0,"HeartbeatRate":70,"BreathingRate":0,
      "DepartureData":false}])");

  in.Type = 27;
  in.PatientMedicalNum = 5;
  in.PatientMedicalRoom = 1;
  expect("");
  NET_MISSION_PATIENT_MEDICAL medical = {.DevID = "d", .PageId = 4, .HasNext = {1}};
  in.pstuPatientMedical = &medical;
  expect(R"(,"PatientMedical":[{"DevID":"d","PatientMedicalID":"","Data":"","PatientMedicalUTC":0,"PageId":4,
      "PageMaxSize":0,"TotalPages":0,"HasNext":true}])");
}
