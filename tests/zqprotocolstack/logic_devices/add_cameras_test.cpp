#include "zqprotocolstack/logic_devices/add_cameras.h"

#include "zqprotocolstack/logic_devices/check_logic_devices.h"

TEST(AddCameras, AddCameras) {
  CameraToAdd cameras[] = {{sizeof cameras[0], "a", 1}, {sizeof cameras[0], nullptr, 2}};
  CReqLogicDeviceManagerAdd add;
  int length;
  EXPECT_FALSE(add.Serialize(&length));
  add.SetRequest({}, {0, cameras, {2}});
  EXPECT_EQ(Call(add), Text("addCamera", R"({"cameras":[{"deviceID":"a","channel":1},{"deviceID":"","channel":2}]})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"cameras":[{"deviceID":"a","channel":1,"uniqueChannel":8,
                                                                   "failedCode":9}]}})"));
  const CameraAdded& r = add.m_stuOut.items[0];
  EXPECT_EQ(Values(r.dwSize, r.deviceID, r.channel, r.uniqueChannel, r.failedCode), "144 a 1 8 9");
}

TEST(AddCameras, AddDevice) {
  RemoteVideoInputDesc input = {};
  input.dwSize = sizeof input;
  std::strcpy(input.Name, "in");
  DeviceCamera camera = {sizeof camera, 5, 6};
  ReqLogicByDeviceManagerAdd add;
  DeviceToAdd& in = add.m_stuIn;
  std::strcpy(in.DeviceID, "id");
  RemoteDeviceCredentialEx more = {"long one", {1}, {}, {}, {}};
  in.DeviceInfo = {.Enable = {1},
                   .Address = "10.0.0.1",
                   .ShortUserName = "me",
                   .ShortPassword = "short",
                   .Port = 80,
                   .Definition = 1,
                   .ProtocolType = 2,
                   .VideoInputNum = {1},
                   .VideoInputs = &input,
                   .CredentialEx = &more};
  in.cameraNum = 1;
  in.cameras = &camera;
  EXPECT_EQ(Call(add), Text("addCameraByDevice", R"({"DeviceID":"id","cameras":[{"uniqueChannel":5,"channel":6}],
      "DeviceInfo":{"Enable":true,"Address":"10.0.0.1","UserName":"me","Password":"long one","Port":80,
        "VideoInputChannels":0,"AudioInputChannels":0,"RtspPort":0,"HttpPort":0,"Definition":"High",
        "ProtocolType":"Onvif","DeviceClass":"","DeviceType":"","Name":"","MachineAddress":"","SerialNo":"",
        "VideoInputs":[{"Enable":false,"Name":"in","ControlID":"","MainStreamUrl":"","ExtraStreamUrl":""}]}})"));
  more.HasPassword.value = 2;
  EXPECT_TRUE(Has(Tree(Sent(add))["params"]["DeviceInfo"], R"({"Password":"short"})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"deviceID":"id","cameras":[{"uniqueChannel":5,
                                                                                   "failedCode":3}]}})"));
  EXPECT_EQ(Values(add.m_stuOut.deviceID, add.m_stuOut.cameraNum, add.m_stuOut.cameras[0].failedCode), "id 1 3");
}

TEST(AddCameras, AddGroups) {
  GroupCamera camera = {};
  camera.UniqueChannel = 5;
  const auto groups = std::make_unique<CameraGroup[]>(2);
  std::strcpy(groups[0].DeviceInfo.VendorAbbr, "v");
  groups[0].CameraNum = groups[1].CameraNum = 1;
  groups[0].Cameras = &camera;
  GroupCameraAdded added = {};
  GroupAdded results[2] = {};
  results[0].cameraNum = 1;
  results[0].cameras = &added;
  ReqLogicByGroupManagerAdd add;
  add.SetRequest({}, {0, {2}, groups.get()}, {0, 2, results});
  const Json::Value group = Tree(Sent(add))["params"]["group"];
  EXPECT_TRUE(Has(group[0], R"({"cameras":[{"uniqueChannel":5,"channel":0}],"DeviceInfo":{"VendorAbbr":"v"}})"));
  EXPECT_TRUE(Has(group[1], R"({"DeviceID":"","cameras":"absent"})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"group":[{"deviceID":"a","cameras":[{"uniqueChannel":5,
                                                                  "failedCode":6}]},{"deviceID":"b"}]}})"));
  EXPECT_EQ(Values(results[0].deviceID, added.uniqueChannel, added.failedCode, results[1].deviceID), "a 5 6 b");
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"group":[]}})"));
  EXPECT_FALSE(Accepts(add, R"({"result":true,"params":{"group":[{}]}})"));
  EXPECT_FALSE(Accepts(add, R"({"result":true,"params":{"group":[{},{}]}})"));
}

TEST(AddCameras, CameraGroups) {
  GroupCamera cameras[1];
  const auto group = std::make_unique<CameraGroup>();
  group->CameraNum = 1;
  group->Cameras = cameras;
  CameraGroupList list = {sizeof list, 1, 0, group.get()};
  for (int i = 0; i < 2; ++i) {  // the second list of inputs doesn't go where the first one was
    Arena arena;
    Read(Tree(R"({"group":[{"DeviceInfo":{"VideoInputs":[{"Name":"in"}]}}]})"), list, &arena);
    EXPECT_STREQ(group->DeviceInfo.VideoInputs[0].Name, "in");
  }
  group->CameraNum = 1;
  Read(Tree(R"({"group":[{"DeviceID":"a","DeviceInfo":{"Port":4},"Cameras":[{"UniqueChannel":1,"Channel":2,
                "Type":"Compose","VideoStream":"Auto","ControlID":"c"},{}]},{}]})"),
       list);
  EXPECT_EQ(Values(list.groupNum, group->DeviceID, group->DeviceInfo.Port, group->CameraNum, cameras[0].UniqueChannel,
                   cameras[0].Channel, cameras[0].Type, cameras[0].VideoStream, cameras[0].ControlID),
            "1 a 4 1 1 2 6 5 c");
  Json::Value text;
  Write(text, CameraQueryCondition{0, 3});
  EXPECT_EQ(Json::Write(text), Line(R"({"condition":{"Type":"Reserved32"}})"));
  CameraGroupChannels channels = {"a", {2}, {7, 8}};
  Write(text = {}, CameraGroupChannelsList{0, {1}, &channels});
  EXPECT_EQ(Json::Write(text), Line(R"({"group":[{"DeviceID":"a","uniqueChannels":[7,8]}]})"));
}
