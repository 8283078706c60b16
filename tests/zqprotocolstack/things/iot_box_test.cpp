#include "zqprotocolstack/things/iot_box.h"

#include "zqprotocolstack/check_request.h"

static const std::string Box = R"([{"ChannelName":"c","ChannelStatusValue":1.5,"Devices":[{"DeviceName":"d",
    "DeviceControlValue":2.5,"Tags":[{},{"TagName":"t","Value":3.5,"Unity":"u","ValueType":2,"AlarmName":"a",
    "QualityStamp":4}]}]}])";
static const std::string Notice =
    R"({"method":"client.notifyIotboxRealdata","params":{"SID":5,"Deviceinfo":)" + Box + "}}";

template <class Channel> static std::string Points(const Channel& channel) {
  const auto& device = channel.Devices[0];
  const auto& tag = device.Tags[1];
  return Values(channel.ChannelName, channel.ChannelStatusValue, channel.DevicesNum, device.DeviceName,
                device.DeviceControlValue, device.TagsNum, tag.TagName, tag.Value, tag.Unity, tag.ValueType,
                tag.AlarmName, tag.QualityStamp);
}
static const char* const Expected = "c 1.5 1 d 2.5 2 t 3.5 u 2 a 4";

TEST(IotBox, Subscriptions) {
  CAttachIotboxComm all;
  EXPECT_EQ(Call(all), "IotboxComm.attach null\n");
  EXPECT_EQ(all.Deserialize(Notice.c_str(), 0), 0);
  EXPECT_EQ(Values(all.GetResult(), all.m_nSID, all.m_stuNotice->DeviceinfoNum), "1 5 1");
  EXPECT_EQ(Points(all.m_stuNotice->Deviceinfo[0]), Expected);

  CAttachIotboxCommEx text;
  EXPECT_TRUE(Accepts(text, Notice));
  EXPECT_EQ(text.m_stuNotice.pszOutBuf, Tree(Box).toStyledString());
  EXPECT_EQ(size_t(text.m_stuNotice.nLen), std::strlen(text.m_stuNotice.pszOutBuf));

  const auto some = std::make_unique<CReqAttachIotboxCommByCond>();
  some->SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(*some), "IotboxComm.attachByCond " + Line(R"({"filter":null,"NotifyPeriod":0,"proc":7})"));
  NET_IOTBOX_CHANNEL_FILTER& filter = some->m_stuIn.filter[0];
  some->m_stuIn.filterNum = filter.DevicesNum = filter.Devices[0].TagsNum = 1;
  std::strcpy(filter.Devices[0].Tags[0].TagName, "t");
  EXPECT_TRUE(Has(Tree(Sent(*some)), R"({"params":{"filter":[{"ChannelName":"","Devices":[{"DeviceName":"",
      "Tags":[{"TagName":"t"}]}]}]}})"));
  EXPECT_EQ(some->Deserialize(Notice.c_str(), 0), 0);
  EXPECT_EQ(Points(some->m_stuNotice->Deviceinfo[0]), Expected);
  EXPECT_EQ(Call<CReqDetachIotboxCommByCond>({5}), "IotboxComm.detachByCond " + Line(R"({"SID":5})"));
}

TEST(IotBox, Points) {
  CReqFindIotboxCommAll find;
  EXPECT_EQ(Call(find), "IotboxComm.findAll null\n");
  std::string reply = R"({"result":true,"params":{"Deviceinfo":)" + Box + "}}";
  reply.insert(reply.size() - 3, R"(,{"Devices":[]})");  // needs no place
  EXPECT_FALSE(Accepts(find, reply));
  const auto device = std::make_unique<NET_IOTBOX_DEVICE_DATA>();
  find.m_stuOut.Deviceinfo[0].Devices = device.get();
  find.m_stuOut.Deviceinfo[0].DevicesRoom.value = 1;
  EXPECT_EQ(find.Deserialize(reply.c_str(), 0), 0);
  EXPECT_EQ(Points(find.m_stuOut.Deviceinfo[0]), Expected);

  const std::string values[] = {"[null,null,null,null,null]", "[null,true,null,null,null]", "[null,null,1.5,null,null]",
                                "[null,null,null,-2,null]", R"([null,null,null,null,"t"])"};
  for (uint32_t type = 0; type < 5; ++type) {
    CReqWriteIotboxCommSensorValue write;
    write.m_stuIn.TagValuesNum = 1;
    write.m_stuIn.TagValues[0] = {
        .ChannelName = "c", .ValueType = type, .BoolValue = {2}, .TextValue = "t", .RealValue = 1.5, .IntValue = -2};
    EXPECT_EQ(Call(write), "IotboxComm.writeSensorValue " + Line(R"({"TagValues":[{"ChannelName":"c","DeviceName":"",
        "TagName":"","ValueType":)" + std::to_string(type) +
                                                                 ",\"Value\":" + values[type] + "}]}"));
  }

  const auto history = std::make_unique<CReqGetIotboxCommHistoryData>();
  history->m_stuIn = {.TagName = "t", .TargetType = "x"};
  EXPECT_EQ(Call(*history), "IotboxComm.getHistoryData " + Line(R"({"condition":{"ChannelName":"","DeviceName":"",
      "TagName":"t","StartTime":"","EndTime":"","TargetType":"x"}})"));
  EXPECT_TRUE(Accepts(*history, R"({"result":true,"params":{"data":)" +
                                    ListOf(200, R"({"SystemTime":5000000000,"MaxValue":1.5})") + "}}"));
  const NET_OUT_GET_IOTBOX_HISTORY_DATA& r = history->m_stuOut;
  EXPECT_EQ(Values(r.dataNum, r.data[127].SystemTime, r.data[127].MaxValue), "128 5000000000 1.5");
}
