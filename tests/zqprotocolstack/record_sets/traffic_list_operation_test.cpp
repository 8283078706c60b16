#include "zqprotocolstack/record_sets/traffic_list_operation.h"

#include "zqprotocolstack/check_request.h"

TEST(TrafficListOperation, OneVehicle) {
  TrafficListRecord vehicle = {.nRecordNo = 4,
                               .szPlateNumber = "p",
                               .nAuthrityNum = 3,
                               .stAuthrityTypes = {{12, 0, {1}}, {12, 5, {1}}, {12, 1, {0}}},
                               .nControlledRouteID = 5};
  TrafficListRecordParam record = {sizeof record, &vehicle};
  TrafficListOperateParam in = {sizeof in, 0, 1, &record};
  TrafficListInsertResult inserted = {};
  CReqIntelliOperateList operation;
  operation.SetRequestInfo({305, 7, 9});
  operation.m_nSubType = CReqIntelliOperateList::Update;
  operation.m_pRecord = &in;
  EXPECT_EQ(Sent(operation),
            Line(R"({"id":7,"method":"RecordUpdater.update","object":9,"session":305,"params":{"recno":4,
      "record":{"AuthorityList":{"Unknow":true,"OpenGate":false},"BeginTime":"0000-00-00 00:00:00",
      "CancelTime":"0000-00-00 00:00:00","ControlledRouteID":5,"CustomParkNo":"","MasterOfCar":"","PlateColor":"Other",
      "PlateNumber":"p","PlateType":"Unknown","Province":"","VehicleColor":"Other","VehicleType":"Unknown"}}})"));
  EXPECT_EQ(operation.Deserialize(R"({"result":true})", 0), 1);
  for (const char* refusal : {R"({"result":false})", R"({"error":{"code":1}})"})
    EXPECT_EQ(operation.Deserialize(refusal, 0), ERR_DATA_INVALID);
  operation.m_nSubType = CReqIntelliOperateList::Insert;
  EXPECT_EQ(operation.Deserialize(R"({"result":true,"params":{"recno":88}})", 0), 0);
  operation.m_pInserted = &inserted;
  EXPECT_EQ(Values(operation.Deserialize(R"({"result":true,"params":{"recno":88}})", 0), inserted.nRecordNo), "1 88");
  TrafficListRemoveParam remove = {sizeof remove, 12};
  in.pOperateInfo = &remove;
  operation.m_nSubType = CReqIntelliOperateList::Remove;
  EXPECT_TRUE(Has(Tree(Sent(operation)), R"({"method":"RecordUpdater.remove","params":{"recno":12}})"));
}
