#include "config/access/general.h"

#include "config/check_command.h"

TEST(AccessGeneral, SettingsThatWereNotSent) {
  Buffer<CFG_ACCESS_CONTROL_GENERAL_INFO> r("AccessControlGeneral");
  r->pstuABLockInfoEx = nullptr;
  EXPECT_TRUE(
      r.parse(Reply(R"({"PublicFloor":[300],"UnlockRecordType":["Face","Iris"],"AccessControlASG":{"PassMode":9},
                                "AccessProtocol":"local","AccessProperty":"BiDirect"})")));
  EXPECT_EQ(Values(r.length, r->nRemoteAuthTimeOut, r->emSensorType, r->nMethod, bool(r->bHasABLock)),
            "25024 5 -1 -1 0");
  EXPECT_EQ(Values(r->emAccessProperty, r->nPublicFloorCount, r->byPublicFloor[0], r->stuAccessControlASG.emPassMode),
            "1 1 44 -1");
  EXPECT_EQ(Values(r->emAccessProtocol, r->emUnlockRecordType[0], r->emUnlockRecordType[1], r->szICKey[0][0]),
            "0 8 0 85");
  EXPECT_EQ(Values(r->bDuressEnable.value, r->szDuressPassword), "0 ");  // a missing password reads as empty
}

TEST(AccessGeneral, SettingsAreWrittenAsTheyStand) {
  Buffer<CFG_ACCESS_CONTROL_GENERAL_INFO> r("AccessControlGeneral", 1, 0);
  r->bCustomPasswordEnable = r->bHasABLock = true;
  r->stuABLock = {.bEnable = {1}, .nDoorGroupCount = 2, .stuDoorGroups = {{2, {1, 2}}, {1, {3}}}};
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(
      Has(text, R"({"ABLock":{"Doors":[[1,2],[3]],"Enable":true},"UnlockRecordType":null,"ICKey":{"Enable":false,
                            "Value":null},"CommonPassword":"absent","PublicFloor":"absent","AccessVoice":"absent"})"));
  r->bABLockInfoEx = true;  // but pstuABLockInfoEx is null
  EXPECT_EQ(r.pack(), "failed");

  CFG_AB_LOCK_INFO_EX more = {};
  r->pstuABLockInfoEx = &more;
  EXPECT_TRUE(r.parse(Reply(R"({"ABLock":{"Enable":true,"Doors":[[1,2,3,4,5,6,7,8,9]]}})")));
  EXPECT_EQ(Values(r->stuABLock.stuDoorGroups[0].nDoorCount, more.stuDoorGroups[0].nDoorCount), "8 9");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"ABLock":{"Doors":[[1,2,3,4,5,6,7,8,9]],"Enable":true}})"));
}
