#include "zqprotocolstack/devices/collect_devices.h"

#include "zqprotocolstack/check_request.h"

TEST(CollectDevices, Slots) {
  for (const int32_t count : {6, -1})
    EXPECT_EQ(Call<CReqGetCollectDeviceManagerBodyInfo>({0, count, {1, 2, 3, 4}}),
              "CollectDeviceManager.getBodyInfo " + Line(R"({"SlotBodyIndex":[1,2,3,4]})"));
  EXPECT_EQ(Call<CReqGetCollectDeviceManagerBodyInfo>({}), "CollectDeviceManager.getBodyInfo null\n");
  CReqGetCollectDeviceManagerBodyInfo bodies;
  EXPECT_TRUE(Accepts(bodies, R"({"result":true,"params":{"BodyInfo":[{},{"Exist":true,"SlotNum":7}]}})"));
  EXPECT_EQ(Values(bodies.m_stuOut.nBodyNum, bodies.m_stuOut.stuBody[1].bExist, bodies.m_stuOut.stuBody[1].nSlotNum),
            "2 1 7");

  CReqGetCollectDeviceManagerInfo slots;
  slots.m_stuIn.nSlotNum = 1;
  slots.m_stuIn.stuSlotID[0] = {2, 3, {}};
  EXPECT_EQ(Call(slots), "CollectDeviceManager.getInfo " + Line(R"({"SlotID":[{"SlotBodyIndex":2,"SlotIndex":3}]})"));
  EXPECT_TRUE(Accepts(slots, R"({"result":true,"params":{"SlotInfo":)" + ListOf(10, R"({"SlotID":{"SlotIndex":1},
      "State":2,"PriorityCollectEnable":"x","CollectBindwith":3,"Lock":4,"DeviceInfo":{"Serial":"s","Name":"n",
      "Battery":5},"LoginTryCount":6,"LoginLockLeftSeconds":7,"UpgradeInfo":{"Process":8},
      "VideoFileInfo":{"FileTotal":9},"PicFileInfo":{"FileFailTotalLength":10}})") +
                                 "}}"));
  const NET_COLLECT_DEVICE_SLOT& r = slots.m_stuOut.stuSlot[7];
  EXPECT_EQ(
      Values(slots.m_stuOut.nSlotNum, r.stuSlotID.nSlotIndex, r.nState, r.bPriorityCollectEnable, r.nCollectBindwith,
             r.nLock, r.szSerial, r.szName, r.nBattery, r.nLoginTryCount, r.nLoginLockLeftSeconds, r.nUpgradeProcess,
             r.stuVideoFile.nFileTotal, r.stuPicFile.nFileFailTotalLength),
      "8 1 2 1 3 4 s n 5 6 7 8 9 10");
}

TEST(CollectDevices, Changes) {
  CAttachCollectDeviceManager attach;
  EXPECT_EQ(Call(attach), "CollectDeviceManager.attach null\n");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyCollectDeviceManager","params":{"SID":4,
      "SlotInfo":{"State":5}}})"));
  EXPECT_EQ(Values(attach.m_nSID, attach.m_stuNotice.value.nState), "4 5");
  EXPECT_EQ(Call<CDetachCollectDeviceManager>({4}), "CollectDeviceManager.detach " + Line(R"({"SID":4})"));
  CReqGetAvailableMobile mobiles;
  EXPECT_TRUE(Accepts(mobiles, R"({"result":true,"params":{"Count":3}})"));
  EXPECT_NE(mobiles.Deserialize(R"({"result":false,"params":{"Count":4}})", 0), 0);
  EXPECT_EQ(mobiles.m_stuOut.nCount, 3u);
}
