#include "zqprotocolstack/peripherals/comm_port.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(CommPort, DeviceCount) {
  EXPECT_EQ(Call<CReqGetDeviceCount>({340}), "commPort.getDeviceCount " + Line(R"({"type":"AlarmKeyboard"})"));
  EXPECT_EQ(Call<CReqGetDeviceCount>({3}), "commPort.getDeviceCount null\n");
  CReqGetDeviceCount get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"count":6}})"));
  EXPECT_EQ(Values(get.m_stuOut.dwSize, get.m_stuOut.count), "8 6");
  EXPECT_EQ(get.Deserialize(R"({"params":{"count":7}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(get.m_stuOut.count, 6);
  EXPECT_EQ(Call<CReqGetDeviceCountInstance>({}), "commPort.factory.instance null\n");
  EXPECT_EQ(Call<CReqGetDeviceCountDestroy>({}), "commPort.destroy null\n");
}

TEST(CommPort, Records) {
  const std::string port = R"({"Type":"RS-485/422","Count":3})";
  Parsed<CommPortInfoList> ports(R"({"info":[{"Type":"RS-1"},)" + ListOf(9, port).substr(1) + "}");
  EXPECT_EQ(Values(ports->count, ports->info[0].Type, ports->info[7].Type, ports->info[7].Count), "8 0 4 3");

  EXPECT_EQ(Written(DeviceCountType{0, 4}), Line(R"({"type":"ExAlarmBox"})"));
  EXPECT_EQ(Written(DeviceCountType{0, 5}), Line(R"({"type":""})"));

  int32_t indexes[5] = {};
  const Json::Value reply = Tree(R"({"count":9,"index":[1,2,3,4,5,6]})");
  for (int32_t* index : {indexes, static_cast<int32_t*>(nullptr)}) {
    DeviceCountIndexList list = {.capacity = 4, .index = index};
    Read(reply, list);
    EXPECT_EQ(Values(list.count, list.indexNum, indexes[3], indexes[4]), "9 4 4 0");
  }
}
