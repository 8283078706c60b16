#include "zqprotocolstack/traffic/vehicle_register.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/traffic/vehicle_register_search.h"

static const std::string vehicle = R"({"UID":1,"GroupID":"g","GroupName":"gn","PlateNumber":"p","PlateCountry":"CHN",
    "PlateType":2,"Type":3,"Brand":4,"Serie":5,"CarSeriesModelYearIndex":6,"VehicleColor":[7,8,9,10],
    "PlateColor":[11,12,13,14],"Name":"n","Sex":"Female","CertificateType":"IC","ID":"i","Country":"DEU","Province":"pr",
    "City":"c","HomeAddress":"h","Email":"e","PhoneNo":"ph","VehicleColorState":15,"PlateColorState":16,"UUID":"u",
    "ModifyTime":"2024-01-02 03:04:05","RegisterStorageTime":"2025-01-02 03:04:05"})";

static NET_VEHICLE_REGISTER_INFO Vehicle() {
  NET_VEHICLE_REGISTER_INFO r = {};
  Read(Tree(vehicle), r);
  return r;
}

TEST(VehicleRegister, Vehicles) {
  EXPECT_EQ(Call<CReqModifyVehicleForVehicleRegisterDB>({.vehicle = Vehicle()}),
            "VehicleRegisterDB.modifyVehicle " + Line("{\"vehicle\":" + vehicle + "}"));
  NET_VEHICLE_REGISTER_INFO r = Vehicle();
  Read(Tree(R"({"VehicleColor":[1,2,3],"Sex":"male"})"), r);
  EXPECT_EQ(Values(r.VehicleColor[0], r.Sex, r.CertificateType), "7 3 4");
  EXPECT_EQ(Call<CReqDeleteVehicleFromVehicleRegisterDB>({.UID = 1, .groupID = "g", .plateNumber = "p"}),
            "VehicleRegisterDB.deleteVehicle " + Line(R"({"vehicle":{"UID":1,"groupID":"g","plateNumber":"p"}})"));
}

TEST(VehicleRegister, Groups) {
  CReqVehicleRegisterDBCreateGroup create;
  create.m_stuIn = {.GroupName = "n", .GroupDetail = "d", .IsBlackList = {7}};
  EXPECT_EQ(Call(create), "VehicleRegisterDB.createGroup " +
                              Line(R"({"group":{"GroupName":"n","GroupDetail":"d","GroupType":"BlackListDB"}})"));
  EXPECT_FALSE(Accepts(create, R"({"result":false,"error":{"code":5,"message":"m"}})"));
  EXPECT_EQ(Values(create.m_stuOut.ErrorCode, create.m_stuOut.ErrorMessage), "5 m");
  EXPECT_NE(create.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(create.m_stuOut.ErrorCode, -1);
  EXPECT_TRUE(Accepts(create, R"({"result":true,"params":{"groupID":"g"}})"));
  EXPECT_STREQ(create.m_stuOut.groupID, "g");

  EXPECT_EQ(Call<CReqVehicleRegisterDBDeleteGroup>({.groupID = "g"}),
            "VehicleRegisterDB.deleteGroup " + Line(R"({"groupID":"g"})"));
  EXPECT_EQ(
      Call<CReqModifyGroupForVehicleRegisterDB>({.GroupID = "g", .GroupName = "n", .GroupDetail = "d", .GroupType = 2}),
      "VehicleRegisterDB.modifyGroup " +
          Line(R"({"group":{"GroupID":"g","GroupName":"n","GroupDetail":"d","GroupType":"WhiteListDB"}})"));

  CReqFindGroupFormVehicleRegisterDB find;
  EXPECT_EQ(Call(find), "VehicleRegisterDB.findGroup " + Line(R"({"groupID":""})"));
  const auto out = std::make_unique<NET_OUT_VEHICLE_REGISTER_DB_FIND_GROUP>();
  find.m_stuOut = {out.get()};
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"GroupList":)" +
                                ListOf(130, R"({"groupID":"g","groupName":"n","groupDetail":"d",
      "groupType":"BlackListDB","groupSize":3,"channels":[4,5]})") +
                                "}}"));
  const NET_VEHICLE_REGISTER_GROUP_INFO& r = out->GroupList[127];
  EXPECT_EQ(Values(out->GroupListNum, r.groupID, r.groupName, r.groupDetail, r.groupType, r.groupSize, r.channelsNum,
                   r.channels[1]),
            "128 g n d 1 3 2 5");
}

TEST(VehicleRegister, Batches) {
  NET_VEHICLE_REGISTER_INFO record = Vehicle();
  NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND in = {.vehicleNum = {1}, .vehicle = &record, .replace = {2}};
  int32_t codes[5] = {9, 9, 9, 9, 9};
  NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND out = {.ErrCodeMax = 4, .ErrCode = codes};
  CReqVehicleRegisterDBMultiAppend append;
  append.SetRequest({}, {&in}, {&out});
  // The codes 0x11340202 and 0x11340206.
  const std::string reply = R"({"result":true,"params":{"ErrCode":[0,288621058,288621062,7,0],"UID":[4,5,6]}})";
  EXPECT_EQ(Json::Write(Tree(Sent(append))["params"]), Line("{\"replace\":true,\"vehicle\":[" + vehicle + "]}"));
  EXPECT_TRUE(Accepts(append, reply));
  EXPECT_EQ(Values(out.ErrCodeNum, codes[0], codes[1], codes[2], codes[3], codes[4]), "4 1 3 0 0 9");
  EXPECT_NE(append.Deserialize(R"({"result":true})", 0), 0);

  NET_IN_VEHICLE_REGISTER_DB_MULTI_APPEND_EX more = {.VehicleNum = {-1}, .Vehicle = &record, .Token = 3, .State = 4};
  uint32_t numbers[2];
  NET_OUT_VEHICLE_REGISTER_DB_MULTI_APPEND_EX results = {
      .ErrCodeMax = 5, .ErrCode = codes, .UIDMax = 2, .UID = numbers};
  CReqVehicleRegisterDBMultiAppendEx appendMore;
  appendMore.SetRequest({}, {&more}, {&results});
  EXPECT_EQ(Json::Write(Tree(Sent(appendMore))["params"]),
            Line(R"({"Replace":false,"Info":{"Token":3,"State":"Cancle"}})"));
  EXPECT_TRUE(Accepts(appendMore, reply));
  EXPECT_EQ(Values(results.ErrCodeNum, codes[2], codes[4], results.UIDNum, numbers[1]), "5 5 1 2 5");
}

TEST(VehicleRegister, Deletion) {
  const auto in = std::make_unique<NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_UUID>();
  in->UUIDNum = 1, std::strcpy(in->UUID[0], "u");
  CDeleteVehicleRegisterDBByUUID remove;
  int length;
  EXPECT_FALSE(remove.Serialize(&length));
  remove.SetRequest({}, {in.get()});
  EXPECT_EQ(Json::Write(Tree(Sent(remove))["params"]), Line(R"({"UUID":["u"]})"));
  EXPECT_TRUE(Accepts(remove, R"({"result":true,"params":{"ErrCode":[4000000000],"UID":[4,5]}})"));
  EXPECT_EQ(
      Values(remove.m_stuOut.ErrCodeNum, remove.m_stuOut.ErrCode[0], remove.m_stuOut.UIDNum, remove.m_stuOut.UID[1]),
      "1 4000000000 2 5");

  const auto condition = std::make_unique<NET_IN_VEHICLE_REGISTER_DB_DELETE_BY_CONDITION>();
  std::strcpy(condition->groupID, "g");
  condition->filterCondition = {"CHN", "p", 1, 2, {3, 4, 5}, {0}, "n", "i", "ph", "e", "h", {}};
  condition->UIDNum = 1, std::strcpy(condition->UID[0], "7");
  condition->UUIDNum = 1, std::strcpy(condition->UUID[0], "u");
  CReqVehicleRegisterDBDeleteByCondition all;
  all.SetRequest({}, {condition.get()});
  EXPECT_EQ(Json::Write(Tree(Sent(all))["params"]), Line(R"({"groupID":"g","UID":["7"],"UUID":["u"],"filterCondition":{
      "PlateCountry":"CHN","PlateNumber":"p","Type":1,"Brand":2,"VehicleColor":[3,4,5,255],"Name":"n","ID":"i",
      "PhoneNo":"ph","Email":"e","HomeAddress":"h"}})"));
}

TEST(VehicleRegister, Search) {
  NET_IN_VEHICLE_REGISTER_DB_START_FIND in = {};
  CReqStartFindVehicleRegisterDB start;
  EXPECT_TRUE(Has(Tree(Sent(start))["params"], R"({"condition":"absent",
      "vehicle":{"VehicleColor":[0,0,0,255],"PlateColor":[0,0,0,255]}})"));
  in.vehicle = Vehicle();
  in.UUIDsNum = 1, std::strcpy(in.UUIDs[0], "u");
  in.Times = {{1}, {2021, 1, 1}, {2022, 1, 1}, {1}, {2023, 1, 1}, {2024, 1, 1}};
  const std::string times = R"("StartRegisterStorageTime":"2021-01-01 00:00:00",
      "EndRegisterStorageTime":"2022-01-01 00:00:00","StartModifyTime":"2023-01-01 00:00:00",
      "EndModifyTime":"2024-01-01 00:00:00"}})";
  EXPECT_EQ(
      Call<CReqStartFindVehicleRegisterDB>(in),
      "VehicleRegisterDB.startFind " + Line("{\"vehicle\":" + vehicle + R"(,"condition":{"UUIDs":["u"],)" + times));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":7,"totalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 8");

  CReqDoFindVehicleRegisterDB find;
  find.m_stuIn = {.token = 7, .beginNumber = 8, .count = 9};
  EXPECT_EQ(Call(find), "VehicleRegisterDB.doFind " + Line(R"({"condition":{"token":7,"beginNumber":8,"count":9}})"));
  const auto out = std::make_unique<NET_OUT_VEHICLE_REGISTER_DB_DO_FIND>();
  find.m_stuOut = {out.get()};
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"results":{"found":5,"candidates":[{"Vehicle":)" + vehicle +
                                R"(,"DifferentAttributres":["PlateColor","x"]}]}}})"));
  const NET_VEHICLE_REGISTER_CANDIDATE& r = out->candidates[0];
  EXPECT_EQ(Values(out->found, out->candidatesNum, r.Vehicle.UUID, r.DifferentAttributresNum, r.DifferentAttributres[0],
                   r.DifferentAttributres[1]),
            "5 1 u 2 5 0");
  EXPECT_EQ(Call<CReqStopFindVehicleRegisterDB>({7}), "VehicleRegisterDB.stopFind " + Line(R"({"token":7})"));

  CReqFindVehicleRegisterDBUUID uuids;
  uuids.m_stuIn = {.GroupID = "g", .Times = in.Times};
  EXPECT_EQ(Call(uuids), "VehicleRegisterDB.findUUID " + Line(R"({"Condition":{"GroupID":"g",)" + times));
  char texts[2][64];
  NET_OUT_VEHICLE_REGISTER_DB_FIND_UUID found = {.UUID = texts, .UUIDMax = 2};
  uuids.m_stuOut = {&found};
  const std::string reply = R"({"result":true,"params":{"UUID":["a","b","c"]}})";
  EXPECT_TRUE(Accepts(uuids, reply));
  EXPECT_EQ(Values(found.UUIDNum, texts[1]), "2 b");
  found.UUID = nullptr;
  EXPECT_NE(uuids.Deserialize(reply.c_str(), 0), 0);
}
