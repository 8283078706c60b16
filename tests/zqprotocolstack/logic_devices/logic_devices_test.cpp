/*
 * Plays both sides of the talk with the manager of logical devices: a test fills a request,
 * compares the text it sends, then hands a literal reply to the same object and reads the output.
 * Several inputs and outputs are arrays of the test, passed as a pointer with a count, so they
 * have to live as long as the request uses them. Read, Write and the matrix camera conversions are
 * also checked without a request around them.
 */
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/logic_devices/add_cameras.h"
#include "zqprotocolstack/logic_devices/camera_states.h"
#include "zqprotocolstack/logic_devices/device_channels.h"
#include "zqprotocolstack/logic_devices/matrix_cameras.h"

// Builds the expected text of a call: the manager's name, the method, a space, and the parameters
// passed through Line, so that the literals in the tests may be laid out freely.
static std::string Text(const char* method, const std::string& params) {
  return "LogicDeviceManager." + std::string(method) + " " + Line(params);
}

TEST(LogicDevices, Manager) {
  CReqLogicDevMngerIns instance;
  EXPECT_EQ(Sent(instance),
            Line(R"({"id":0,"session":0,"method":"LogicDeviceManager.factory.instance","params":null})"));
  // The bare number in result is the handle that GetObject returns, not a success flag.
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);
  // The device's code 268632064 is translated to 0x8000043e. The cast makes the unsigned literal
  // comparable with the int returned.
  EXPECT_EQ(instance.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
}

TEST(LogicDevices, StateSubscription) {
  // Static because the callback below captures nothing and can still write to it.
  static std::string told;
  int32_t channels[] = {3, 4};
  CReqLogicDevAttach attach;
  // The 5 goes out as proc. The 9 comes back as the callback's user value, and 7 and 8 as its
  // first two arguments.
  attach.SetRequest({1, 2, 5},
                    {0,
                     channels,
                     {2},
                     [](uint64_t first, uint64_t second, const CameraStateNotice* r, uint32_t size, uint64_t user) {
                       told = Values(first, second, size, user, r->dwSize, r->channel, r->connectionState);
                     },
                     9},
                    7, 8);
  EXPECT_EQ(Call(attach), Text("attachCameraState", R"({"channel":[3,4],"proc":5})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  // A notice gives state 4 for "Changed" and 255 for "Disable" as well as for a missing state. A
  // missing channel is told as 0.
  const struct {
    const char *state, *told;
  } cases[] = {{R"({"channel":3,"connectionState":"Changed"})", "7 8 12 9 12 3 4"},
               {R"({"channel":3,"connectionState":"Disable"})", "7 8 12 9 12 3 255"},
               {"{}", "7 8 12 9 12 0 255"}};
  for (const auto& c : cases) {
    EXPECT_TRUE(
        Accepts(attach, R"({"method":"client.notifyCameraState","params":{"state":)" + std::string(c.state) + "}}"));
    EXPECT_EQ(told, c.told);
  }
  // The same object takes both the reply and the notices: the result was 1 after the reply and is
  // 2 once notices have been read.
  EXPECT_EQ(attach.GetResult(), 2);
  CReqLogicDevDetach detach;
  // Detaching repeats the proc 5 from the attach request, which names the subscription to end.
  detach.SetRequestInfo({1, 2, 5});
  EXPECT_EQ(Call(detach), Text("detachCameraState", R"({"proc":5})"));
}

TEST(LogicDevices, States) {
  const auto get = std::make_unique<CReqLogicGetCameraState>();
  get->m_stuIn.uniqueChannelNum = 2;
  // Two channels are announced but one is set, so the untouched second entry is sent as 0.
  get->m_stuIn.uniqueChannels[0] = 6;
  EXPECT_EQ(Call(*get), Text("getCameraState", R"({"uniqueChannels":[6,0]})"));
  // With all set, the channel list is ignored and a single -1 is sent instead.
  get->m_stuIn.all = true;
  EXPECT_EQ(Call(*get), Text("getCameraState", R"({"uniqueChannels":[-1]})"));
  CameraStateItem room[2];
  // Replies are written to room, which has space for two states, so the third one in the reply is
  // dropped.
  get->m_stuOut = {sizeof get->m_stuOut, 0, 2, room};
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"states":[{"channel":"3","connectionState":"Disable"},
                                {"channel":4,"capsState":true},{}]}})"));
  // The channel "3" is a string, not a number, and reads as -1. "Disable" is 5 here, unlike the
  // 255 in a notice. HasCapsState tells a missing capsState from one that was sent.
  EXPECT_EQ(Values(get->m_stuOut.stateNum, room[0].channel, room[0].connectionState, room[0].HasCapsState,
                   room[1].channel, room[1].HasCapsState, room[1].capsState),
            "2 -1 5 0 4 1 1");
}

TEST(LogicDevices, AddCameras) {
  CameraToAdd cameras[] = {{sizeof cameras[0], "a", 1}, {sizeof cameras[0], nullptr, 2}};
  CReqLogicDeviceManagerAdd add;
  int length;
  // Without SetRequest there are no cameras to send, and Serialize has to refuse.
  EXPECT_FALSE(add.Serialize(&length));
  add.SetRequest({}, {0, cameras, {2}});
  // A null deviceID is sent as an empty string rather than left out.
  EXPECT_EQ(Call(add), Text("addCamera", R"({"cameras":[{"deviceID":"a","channel":1},{"deviceID":"","channel":2}]})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"cameras":[{"deviceID":"a","channel":1,"uniqueChannel":8,
                                                                   "failedCode":9}]}})"));
  const CameraAdded& r = add.m_stuOut.items[0];
  EXPECT_EQ(Values(r.dwSize, r.deviceID, r.channel, r.uniqueChannel, r.failedCode), "144 a 1 8 9");
}

TEST(LogicDevices, AddDevice) {
  RemoteVideoInputDesc input = {};
  input.dwSize = sizeof input;
  std::strcpy(input.Name, "in");
  DeviceCamera camera = {sizeof camera, 5, 6};
  ReqLogicByDeviceManagerAdd add;
  DeviceToAdd& in = add.m_stuIn;
  std::strcpy(in.DeviceID, "id");
  // The password here takes precedence over ShortPassword while the flag behind it is 1.
  RemoteDeviceCredentialEx more = {"long one", {1}, {}, {}, {}};
  // Definition 1 is sent as "High" and ProtocolType 2 as "Onvif". Numbers and texts left unset
  // still go out, as 0 and "".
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
  // The request holds a pointer to more, so this change shows in the next Sent without setting
  // anything again. With the flag at 2, the short password is sent.
  more.HasPassword.value = 2;
  EXPECT_TRUE(Has(Tree(Sent(add))["params"]["DeviceInfo"], R"({"Password":"short"})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"deviceID":"id","cameras":[{"uniqueChannel":5,
                                                                                   "failedCode":3}]}})"));
  EXPECT_EQ(Values(add.m_stuOut.deviceID, add.m_stuOut.cameraNum, add.m_stuOut.cameras[0].failedCode), "id 1 3");
}

TEST(LogicDevices, AddGroups) {
  GroupCamera camera = {};
  camera.UniqueChannel = 5;
  const auto groups = std::make_unique<CameraGroup[]>(2);
  std::strcpy(groups[0].DeviceInfo.VendorAbbr, "v");
  // The second group claims one camera but has no array, so its cameras member must be left out
  // instead of being read through null.
  groups[0].CameraNum = groups[1].CameraNum = 1;
  groups[0].Cameras = &camera;
  GroupCameraAdded added = {};
  GroupAdded results[2] = {};
  // The first result has space for one camera. The second has none, and the reply for "b" brings
  // none.
  results[0].cameraNum = 1;
  results[0].cameras = &added;
  ReqLogicByGroupManagerAdd add;
  add.SetRequest({}, {0, {2}, groups.get()}, {0, 2, results});
  // A copy, because the tree returned by Tree is gone at the end of this statement and a reference
  // into it would dangle.
  const Json::Value group = Tree(Sent(add))["params"]["group"];
  EXPECT_TRUE(Has(group[0], R"({"cameras":[{"uniqueChannel":5,"channel":0}],"DeviceInfo":{"VendorAbbr":"v"}})"));
  EXPECT_TRUE(Has(group[1], R"({"DeviceID":"","cameras":"absent"})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"group":[{"deviceID":"a","cameras":[{"uniqueChannel":5,
                                                                  "failedCode":6}]},{"deviceID":"b"}]}})"));
  EXPECT_EQ(Values(results[0].deviceID, added.uniqueChannel, added.failedCode, results[1].deviceID), "a 5 6 b");
  // An empty list is accepted although two groups were sent, but neither one nor two empty objects
  // are.
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"group":[]}})"));
  EXPECT_FALSE(Accepts(add, R"({"result":true,"params":{"group":[{}]}})"));
  EXPECT_FALSE(Accepts(add, R"({"result":true,"params":{"group":[{},{}]}})"));
}

TEST(LogicDevices, CameraGroups) {
  GroupCamera cameras[1];
  const auto group = std::make_unique<CameraGroup>();
  group->CameraNum = 1;
  group->Cameras = cameras;
  // There is space for one group, and the count is 1 after reading two of them below.
  CameraGroupList list = {sizeof list, 1, 0, group.get()};
  // The arena ends with each turn while group keeps its pointer to the inputs. The second Read
  // therefore has to replace that pointer, not write through it, and the name is checked before
  // the arena goes.
  for (int i = 0; i < 2; ++i) {  // the second list of inputs doesn't go where the first one was
    Arena arena;
    Read(Tree(R"({"group":[{"DeviceInfo":{"VideoInputs":[{"Name":"in"}]}}]})"), list, &arena);
    EXPECT_STREQ(group->DeviceInfo.VideoInputs[0].Name, "in");
  }
  // CameraNum is the space before reading and the count afterwards. The reads above brought no
  // cameras, so it is set again. Of the two cameras below, one fits.
  group->CameraNum = 1;
  Read(Tree(R"({"group":[{"DeviceID":"a","DeviceInfo":{"Port":4},"Cameras":[{"UniqueChannel":1,"Channel":2,
                "Type":"Compose","VideoStream":"Auto","ControlID":"c"},{}]},{}]})"),
       list);
  // In a group "Compose" is type 6 and "Auto" is stream 5. Matrix camera records number "Compose"
  // differently, as 3.
  EXPECT_EQ(Values(list.groupNum, group->DeviceID, group->DeviceInfo.Port, group->CameraNum, cameras[0].UniqueChannel,
                   cameras[0].Channel, cameras[0].Type, cameras[0].VideoStream, cameras[0].ControlID),
            "1 a 4 1 1 2 6 5 c");
  Json::Value text;
  Write(text, CameraQueryCondition{0, 3});
  EXPECT_EQ(Json::Write(text), Line(R"({"condition":{"Type":"Reserved32"}})"));
  CameraGroupChannels channels = {"a", {2}, {7, 8}};
  // Assigning {} empties the text first, otherwise the condition written above would remain beside
  // the group.
  Write(text = {}, CameraGroupChannelsList{0, {1}, &channels});
  EXPECT_EQ(Json::Write(text), Line(R"({"group":[{"DeviceID":"a","uniqueChannels":[7,8]}]})"));
}

TEST(LogicDevices, MatrixCameras) {
  CReqMatrixGetCameraAll get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"camera":[{"Name":"n","DeviceID":"d","ControlID":"c","Channel":1,
      "UniqueChannel":2,"VideoStream":"Extra1","Type":"Compose","Enable":true,
      "DeviceInfo":{"Name":"cam","UserName":"me","VideoInputs":[{"Name":"in"}]}},null,{"Type":"local"}]}})"));
  // The null between the two cameras is skipped, so r[1] below is the third entry of the reply.
  // ASSERT stops the test here if the count is off, before the items are read.
  ASSERT_EQ(get.m_stuOut.count, 2);
  MatrixCameraRecord* r = get.m_stuOut.items;
  // "Extra1" sets both StreamType and VideoStream to 2.
  EXPECT_EQ(Values(r->Name, r->HasDeviceInfo, r->DeviceInfo.Name, r->StreamType, r->VideoStream, r->Type, r[1].Type),
            "n 1 cam 2 2 3 0");

  // The caller provides the array for the inputs: its capacity goes in, and VideoInputNum comes
  // out as the number filled.
  RemoteVideoInputDesc room = {};
  room.dwSize = sizeof room;
  MatrixCameraInfo info = {};
  info.DeviceInfo = {.dwSize = sizeof info.DeviceInfo, .VideoInputCapacity = {{1}}, .VideoInputs = &room};
  ConvertMatrixCameraToInfo(r, &info);
  EXPECT_EQ(Values(info.Name, info.UniqueChannel, info.DeviceInfo.UserName, info.DeviceInfo.VideoInputNum, room.Name),
            "n 2 me 1 in");
  // Declared before back and shared by both conversions, so it lasts until the final request has
  // been written.
  Arena arena;
  MatrixCameraRecord back = {};
  ConvertMatrixCameraFromInfo(&info, &back, arena);
  CReqMatrixSetCamera set;
  // The request keeps the address of back. Each later Sent shows what back holds at that time,
  // without another SetRequest.
  set.SetRequest({}, {&back, {1}});
  const Json::Value sent = Tree(Sent(set))["params"]["cameras"][0];
  EXPECT_TRUE(Has(sent, R"({"Name":"n","Type":"Compose","VideoStream":"Extra1","Enable":true})"));
  EXPECT_TRUE(Has(sent["DeviceInfo"], R"({"Name":"cam","UserName":"me"})"));
  EXPECT_TRUE(Has(sent["DeviceInfo"]["VideoInputs"][0], R"({"Name":"in"})"));
  // VideoInputNum is still 1 from the first conversion, yet a null array is enough to leave the
  // inputs out of the message.
  info.DeviceInfo.VideoInputs = nullptr;  // what callers don't tell the device keeps
  ConvertMatrixCameraFromInfo(&info, &back, arena);
  EXPECT_TRUE(Has(Tree(Sent(set))["params"]["cameras"][0]["DeviceInfo"],
                  R"({"Name":"cam","VideoInputs":"absent","Vendor":"absent","Hint":"absent"})"));
  // A fresh record has its type, stream and device info marked as unset, so these are absent
  // instead of being sent as 0.
  back = {};
  EXPECT_TRUE(Has(Tree(Sent(set))["params"]["cameras"][0],
                  R"({"Type":"absent","DeviceInfo":"absent","VideoStream":"absent"})"));
}

TEST(LogicDevices, Users) {
  CReqMatrixGetCameraUsers users;
  users.SetRequest({}, {1, 2});
  EXPECT_EQ(Call(users), Text("getCameraUsers", R"({"ChannelOffset":1,"Count":2})"));
  const CameraUsers& r = users.m_stuOut;
  // The null user is skipped but still counts as a position: the remaining user has index 1 in a
  // list of one.
  EXPECT_TRUE(Accepts(users, R"({"result":true,"params":{"Users":[null,{"Name":"a","Password":"b"}]}})"));
  EXPECT_EQ(Values(r.count, r.items[0].index, r.items[0].Name, r.items[0].Password), "1 1 a b");
  // A single object in place of a list is read as one user with index 0.
  EXPECT_TRUE(Accepts(users, R"({"result":true,"params":{"Users":{"Name":"a"}}})"));
  EXPECT_EQ(Values(r.count, r.items[0].index, r.items[0].Name), "1 0 a");
  // A reply without params succeeds and must clear the user left from the previous one.
  EXPECT_TRUE(Accepts(users, R"({"result":true})"));
  EXPECT_EQ(r.count, 0);
}

TEST(LogicDevices, Channels) {
  CReqLogicDevMgrGetVideoInChn counts;
  const ChannelCountInfo& n = counts.m_stuOut.value;
  EXPECT_TRUE(Accepts(counts, R"({"result":true,"params":{"channelCountInfo":{"MaxLocal":1,"CurLocal":2,"MaxRemote":3,
                                                                              "CurRemote":4,"CurTotal":9}}})"));
  // MaxTotal isn't in the reply and is added up as 1 + 3 = 4. CurTotal is, so its 9 stands
  // although 2 + 4 is 6.
  EXPECT_EQ(Values(n.MaxTotal, n.CurTotal, n.MaxLocal, n.CurLocal, n.MaxRemote, n.CurRemote), "4 9 1 2 3 4");

  VideoInputBandWidthInfo width = {};
  CReqLogicDeviceGetVideoInputInfo bandwidth;
  // Type 1 selects the name that is sent as Type and under which the reply holds its values. They
  // are written straight to width.
  bandwidth.SetRequest({}, {0, 1}, {0, &width});
  EXPECT_EQ(Call(bandwidth), Text("getVideoInputInfo", R"({"Type":"VideoInputBandWidthInfo"})"));
  EXPECT_TRUE(Accepts(bandwidth, R"({"result":true,"params":{"VideoInputBandWidthInfo":{"BandWidthLimit":2.5,
                                                                                        "BandWidthLeft":1.5}}})"));
  EXPECT_EQ(Values(width.BandWidthLimit, width.BandWidthLeft), "2.5 1.5");

  CGetActiveChannelInfo active;
  EXPECT_EQ(active.Deserialize(R"({"result":true,"params":{"Camera":[{"Channel":1,"Port":2,"Name":"a","SerialNo":"b",
                                   "Mac":"c","Address":"d","ProtocolType":"e"}]}})",
                               0),
            0);
  const ActiveChannelItem& r = active.m_stuOut->Camera[0];
  EXPECT_EQ(Values(active.m_stuOut->CameraNum, r.Channel, r.Port, r.Name, r.SerialNo, r.Mac, r.Address, r.ProtocolType),
            "1 1 2 a b c d e");

  const auto kinds = std::make_unique<ChannelKindInfo>();
  Read(Tree(R"({"info":{"Input":{"SD":[1,2],"PTZ":[3],"PureRadar":[4]},"Output":{"TV":[5]}}})"), *kinds);
  // PTZ channels appear in two lists of the structure, each with its own flag, though the reply
  // names them once.
  EXPECT_EQ(Values(kinds->SDNum, kinds->AllSD[1], kinds->PTZ[0], kinds->AllPTZ[0], kinds->PureRadar[0], kinds->TV[0],
                   kinds->HasPTZ, kinds->HasAllPTZ),
            "2 2 3 3 4 5 1 1");
  Json::Value text;
  Write(text, ChannelKindQuery{0, 3});
  EXPECT_EQ(Json::Write(text), Line(R"({"type":""})"));
}

TEST(LogicDevices, Orders) {
  EXPECT_EQ(Call<CReqControlCameraSleep>({0, 3, {2}}),
            Text("controlCameraSleep", R"({"IsSleepAllowed":true,"UniqueChannel":3})"));
  EXPECT_EQ(Call<CReqWakeUpCamera>({0, 3}), Text("wakeUpCamera", R"({"uniqueChannel":3})"));
  CReqLogicDeviceManagerModifyPassword password;
  password.SetRequest({}, {0, 3, "me", "new", "old"});
  EXPECT_EQ(Call(password),
            Text("modifyPassword", R"({"uniqueChannel":3,"userName":"me","password":"new","oldPassword":"old"})"));
  // The failed reply still fills the output: code holds the translated error, the detail gives 2
  // tries, and the missing lock time reads as -1.
  EXPECT_EQ(password.Deserialize(R"({"result":false,"error":{"code":268632064,"detail":{"remainModifyTimes":2}}})", 0),
            int(0x8000043e));
  const CameraPasswordOutput& r = password.m_stuOut;
  EXPECT_EQ(Values(r.code == 0x8000043e, r.remainModifyTimes, int32_t(r.remainLockSeconds)), "1 2 -1");
  // Leaving out result doesn't turn an error into success.
  EXPECT_NE(password.Deserialize(R"({"error":{"code":268632064}})", 0), 0);
}
