#include "zqprotocolstack/things/smart_home_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(SmartHomeManager, Devices) {
  CReqSmartHomeGetDeviceList get;
  EXPECT_EQ(Call(get), "SmartHomeManager.getDeviceList " + Line(R"({"Type":"All"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Devices":{"Projector":[{"DeviceID":"a","Name":"n"},null,{}],
                               "Lamp":[{}],"SequencePower":{"DeviceID":"b"},"Other":5}}})"));
  const NET_SMARTHOME_DEVICE_INFO* r = get.m_stuOut.Devices;
  ASSERT_EQ(get.m_stuOut.DevicesNum, 3);
  EXPECT_EQ(Values(r[0].dwSize, r[0].Type, r[1].Type, r[1].DeviceID, r[1].Name, r[2].Type), "264 0 1 a n 1");
  EXPECT_EQ(Call<CReqSmartHomeInstance>({}), "SmartHomeManager.factory.instance null\n");
  EXPECT_EQ(Call<CReqSmartHomeDestroy>({}), "SmartHomeManager.destroy null\n");
}

TEST(SmartHomeManager, Confirmations) {
  EXPECT_EQ(Call<CReqConfirmSceneChangeResult>({.SceneID = "s", .Result = {1}}),
            "SmartHomeManager.confirmSceneChangeResult " + Line(R"({"SceneID":"s","Result":0})"));
  char code[] = "q";
  NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT in = {
      .TriggerResult = 1, .QRCode = code, .IsTest = {2}, .Timeout = 3, .ExpiryTime = 4};
  const std::string call = "SmartHomeManager.confirmAuthorizedResult ";
  const std::string rest = R"("TriggerResult":1,"IsTest":true,"Timeout":3,"ExpiryTime":4})";
  EXPECT_EQ(Call<CReqConfirmAuthorizedResult>(in), call + Line(R"({"QRCode":"q",)" + rest));
  in.QRCode = nullptr;
  EXPECT_EQ(Call<CReqConfirmAuthorizedResult>(in), call + Line(R"({"QRCode":null,)" + rest));
}
