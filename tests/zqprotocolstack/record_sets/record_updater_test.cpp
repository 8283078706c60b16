#include "zqprotocolstack/record_sets/record_updater.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/record_sets/access_cards.h"
#include "zqprotocolstack/record_sets/access_passwords.h"
#include "zqprotocolstack/record_sets/accounts.h"
#include "zqprotocolstack/record_sets/device_records.h"
#include "zqprotocolstack/record_sets/record_changes.h"
#include "zqprotocolstack/record_sets/record_fields.h"
#include "zqprotocolstack/records/traffic_list.h"

static const std::string Service = "RecordUpdater.";

static RecordSetOperateParam Operate(int32_t type, void* record, int32_t length = 0) {
  return {sizeof(RecordSetOperateParam), type, record, length};
}

TEST(RecordUpdater, Instance) {
  for (const auto& [type, name] : {std::pair(1, "TrafficRedList"), {34, "HospitalVisitationRec"}, {6, ""}, {-1, ""}}) {
    CReqRecordUpdaterInstance instance(type);
    EXPECT_STREQ(Tree(Sent(instance))["params"]["name"].asText(), name);
    EXPECT_EQ(instance.Deserialize(R"({"result":7})", 0), 0);
    EXPECT_EQ(instance.GetObject(), 7u);
    EXPECT_EQ(instance.Deserialize(R"({"result":0})", 0), ERR_DATA_INVALID);
  }
  EXPECT_EQ(Call<CReqRecordUpdaterDestroy>({}), Service + "destroy " + Line("null"));
  EXPECT_EQ(Call<CReqRecordUpdaterClear>({}), Service + "clear " + Line("null"));
}

TEST(RecordUpdater, OneRecord) {
  AccessBlueToothInfo account = {sizeof account, -5, "u", "p", "m", "n"};
  const std::string record = R"("record":{"Mac":"m","Note":"n","UserName":"u","UserPassword":"p"})";
  CReqRcordUpdaterInsert insert;
  insert.SetRequest({}, {Operate(22, &account), 0});
  insert.SetMethod("RecordUpdater.other");
  EXPECT_EQ(Call(insert), Service + "other " + Line("{" + record + "}"));
  EXPECT_TRUE(Accepts(insert, R"({"result":true,"params":{"recno":8}})"));
  EXPECT_EQ(insert.m_stuOut.nRecNo, 8);
  EXPECT_EQ(Call<CReqRcordUpdaterInsert>({Operate(17, &account), 0}), Service + "insert " + Line("null"));
  EXPECT_EQ(Call<CReqRecordUpdaterUpdate>({Operate(22, &account), 0}),
            Service + "update " + Line("{\"recno\":-5," + record + "}"));
  AccessCommonPasswordRecord password = {sizeof password, 0x80000000};
  BurnCaseRecord burnt = {.nNum = 6, .szSuspect = {"s"}};
  CReqRecordUpdaterUpdate update;
  update.SetRequest({}, {Operate(25, &password), 0});
  EXPECT_TRUE(Has(Tree(Sent(update))["params"], R"({"recno":2147483648})"));
  update.SetRequest({}, {Operate(3, &burnt), RecordKeys::Suspects});
  EXPECT_TRUE(Has(Tree(Sent(update))["params"], R"({"recno":6,"record":{"TitleInfo":{"ArgXYF":["s"]}}})"));
  int32_t number = 9;
  EXPECT_EQ(Call<CReqRecordUpdaterRemove>({Operate(0, &number)}), Service + "remove " + Line(R"({"recno":9})"));

  CReqRcordUpdaterGet get;
  get.SetRequest({}, {Operate(22, &account)});
  EXPECT_EQ(Call(get), Service + "get " + Line(R"({"recno":-5})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"record":{"RecNo":1,"UserName":"v"}}})"));
  EXPECT_EQ(Values(account.RecNo, account.UserName, account.Mac), "1 v ");
  // An older record, and the caller's memory behind it.
  account = {offsetof(AccessBlueToothInfo, Mac), 1, "", "", "other"};
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"record":{"UserName":"w","Mac":"m"}}})"));
  EXPECT_EQ(Values(account.dwSize, account.RecNo, account.UserName, account.Mac), "264 1 w other");
  EXPECT_EQ(Call<CReqRecordUpdaterUpdate>({Operate(22, &account), 0}),
            Service + "update " + Line(R"({"recno":1,"record":{"UserName":"w","UserPassword":""}})"));
  AccessCustomPasswordRecord code = {offsetof(AccessCustomPasswordRecord, ValidDateStart)};
  update.SetRequest({}, {Operate(5, &code), 0});
  EXPECT_TRUE(Has(Tree(Sent(update))["params"]["record"], R"({"UserID":"","ValidDateStart":"absent"})"));
  const auto card = std::make_unique<AccessCardRecord>();
  card->RecNo = 5, card->CardType = 3;
  get.SetRequest({}, {Operate(4, card.get())});
  get.SetCardValue(7);
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"record":{}}})", 0), 0);
  // The record number and the members that the caller sets keep their values.
  EXPECT_EQ(Values(card->RecNo, card->CardType, card->FingerprintPacket.CardValue), "5 0 7");
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  std::memcpy(card->Floors[0], "1001", 4), card->FloorsNum = 1;  // without a terminating 0
  card->dwSize = offsetof(AccessCardRecord, Birthday);
  update.SetRequest({}, {Operate(4, card.get()), 0});
  EXPECT_TRUE(Has(Tree(Sent(update))["params"]["record"], R"({"Floors":["1001"],"Birthday":"absent"})"));
  get.SetRequest({}, {Operate(12, card.get())});
  EXPECT_EQ(Values(Json::Write(Tree(Sent(get))["params"]), get.Deserialize(R"({"result":true})", 0)),
            Line("null") + " 0");
}

TEST(RecordUpdater, Import) {
  struct Newer : TrafficListRecord {
    char more[96];
  };
  const auto vehicles = std::make_unique<Newer[]>(2);
  vehicles[0].dwSize = vehicles[1].dwSize = sizeof(Newer);
  std::strcpy(vehicles[1].szPlateNumber, "p");
  CReqRcordUpdaterImport import;
  import.SetRequest({}, {Operate(1, vehicles.get(), 2 * sizeof(Newer))});
  const Json::Value records = Tree(Sent(import))["params"]["records"];
  EXPECT_EQ(Values(records.size(), records[1]["PlateNumber"].asText()), "2 p");
  GPSLocationRecord place = {0, 1, 1.5, 2.5, "p", "r"};
  EXPECT_EQ(
      Call<CReqRcordUpdaterImport>({Operate(17, &place, 300)}),
      Service + "import " + Line(R"({"records":[{"Latitude":2.5,"Longitude":1.5,"PlaceName":"p","Radius":"r"}]})"));
  EXPECT_EQ(Call<CReqRcordUpdaterImport>({Operate(17, &place, 100)}), Service + "import " + Line("null"));
}

TEST(RecordUpdater, RemoveMany) {
  const auto condition = std::make_unique<RecordRemoveCondition>();
  RecordRemoveCondition& c = *condition;
  c = {.bCreateTimeEnable = {1},
       .stuStartTime = {2024, 1, 2, 3, 4, 5},
       .stuEndTime = {2024, 1, 2, 3, 4, 6},
       .bTrafficConditionEnable = {1},
       .bRecNoEnable = {1},
       .nRecNoCount = 2,
       .nRecNo = {5, 7},
       .nPlateNumberCount = 1,
       .szPlateNumber = {"p"}};
  const std::string numbers = R"("condition":{"RecNo":["||",5,7]})";
  EXPECT_EQ(Call<CReqRecordUpdaterRemoveEx>({Operate(1, &c)}), Service + "removeEx " + Line("{" + numbers + "}"));
  EXPECT_EQ(Call<CReqRecordUpdaterRemoveEx>({Operate(16, &c)}),
            Service + "removeEx " + Line(R"({"condition":{"CreateTime":[1704164645,1704164646]}})"));
  CReqRecordUpdaterRemoveEx cards;  // no condition selects cards
  int length;
  cards.SetRequest({}, {Operate(4, &c)});
  EXPECT_EQ(cards.Serialize(&length), nullptr);
  RemoteRecordRemoveParam remote = {sizeof remote, 2, &c, 0, 3, "n"};
  EXPECT_EQ(Call<CReqRemoteRecordUpdaterRemoveEx>(remote),
            "RemoteRecordUpdater.removeEx " + Line(R"({"channel":3,"name":"n",)" + numbers + "}"));
  c.bRecNoEnable = false;
  c.bPlateNumberEnable = true;
  EXPECT_EQ(Call<CReqRecordUpdaterRemoveEx>({Operate(1, &c)}),
            Service + "removeEx " + Line(R"({"condition":{"PlateNumber":["||","p"]}})"));
}

TEST(RecordUpdater, Remote) {
  HttpPlanContactInfo contact = {sizeof contact, 1, "i", "u", "p", "r"};
  AccessBlueToothInfo account = {sizeof account, 1, "u", "p", "m", "n"};
  RemoteRecordInsertParam in = {sizeof in, 3, "n", Operate(32, &contact), {}};
  const std::string head = R"({"channel":3,"name":"n")";
  EXPECT_EQ(Call<CReqRemoteRecordUpdaterInsert>(in), "RemoteRecordUpdater.insert " + Line(head + "}"));
  in.stuIn = Operate(22, &account);
  EXPECT_EQ(Call<CReqRemoteRecordUpdaterInsert>(in),
            "RemoteRecordUpdater.insert " +
                Line(head + R"(,"record":{"Mac":"m","Note":"n","UserName":"u","UserPassword":"p"}})"));
}

TEST(RecordUpdater, Files) {
  CGetRecordSchema schema;
  EXPECT_TRUE(Accepts(schema, R"({"result":true,"params":{"key":)" + ListOf(40, "\"k\"") + "}}"));
  EXPECT_EQ(Values(schema.m_stuOut.nKeyCount, schema.m_stuOut.szKeys[31]), "32 k");
  CReqGetFileImportState state;
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{}})"));
  EXPECT_EQ(state.m_stuOut.nState, -1);
}

TEST(RecordUpdater, Changes) {
  std::string told;
  CReqRecordUpdaterAttach attach;
  RecordUpdaterAttachParam in = {
      sizeof in, 0,
      [](uint64_t first, uint64_t second, const RecordChangeInfo* changes, uint32_t size, uint64_t user) {
        *reinterpret_cast<std::string*>(user) +=
            Values(first, second, size, changes->dwSize, changes->nInsertCount, changes->nInsertRecNo[1],
                   changes->nDeleteCount, changes->nUpdateCount, changes->nUpdateRecNo[127], "");
      },
      reinterpret_cast<uint64_t>(&told)};
  attach.SetRequest({305, 7, 0}, in, 1, 2);
  const auto proc = int32_t(reinterpret_cast<uintptr_t>(in.cbRecordChange));
  EXPECT_EQ(Sent(attach), Line(R"({"id":7,"method":"RecordUpdater.attach","object":0,"params":{"proc":)" +
                               std::to_string(proc) + R"(},"session":305})"));
  const std::string notice =
      R"({"method":"client.notifyRecordChange","params":{"changeRec":{"insert":[1,2],"update":)" + ListOf(200, "4") +
      "}}}";
  EXPECT_TRUE(Accepts(attach, notice));
  told.clear();
  attach.Deserialize(notice.c_str(), 0);
  EXPECT_EQ(told, "1 2 1552 1552 2 2 0 128 4 1 2 1552 1552 0 0 0 72 0 ");
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifyRecordChange","params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqRecordUpdaterDetach>({proc}),
            Service + "detach " + Line("{\"proc\":" + std::to_string(proc) + "}"));
}
