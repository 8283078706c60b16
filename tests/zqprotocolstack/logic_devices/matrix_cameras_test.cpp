/*
 * Follows matrix cameras from a reply to records, on to the caller's MatrixCameraInfo, and back
 * through a record to the set request. The caller's structures carry their own sizes and
 * capacities, which the conversions rely on. What the caller didn't give has to be missing from
 * the message, so that the device keeps it. Camera users are checked separately.
 */
#include "zqprotocolstack/logic_devices/matrix_cameras.h"

#include "zqprotocolstack/logic_devices/check_logic_devices.h"

TEST(MatrixCameras, MatrixCameras) {
  CReqMatrixGetCameraAll get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"camera":[{"Name":"n","DeviceID":"d","ControlID":"c","Channel":1,
      "UniqueChannel":2,"VideoStream":"Extra1","Type":"Compose","Enable":true,
      "DeviceInfo":{"Name":"cam","UserName":"me","VideoInputs":[{"Name":"in"}]}},null,{"Type":"local"}]}})"));
  // The null entry isn't counted, so the "local" camera is item 1. Its type reads as 0, and
  // "Compose" as 3.
  ASSERT_EQ(get.m_stuOut.count, 2);
  MatrixCameraRecord* r = get.m_stuOut.items;
  EXPECT_EQ(Values(r->Name, r->HasDeviceInfo, r->DeviceInfo.Name, r->StreamType, r->VideoStream, r->Type, r[1].Type),
            "n 1 cam 2 2 3 0");

  RemoteVideoInputDesc room = {};
  room.dwSize = sizeof room;
  MatrixCameraInfo info = {};
  // Capacity 1 with room behind it lets the conversion store one input, and VideoInputNum then
  // reports it.
  info.DeviceInfo = {.dwSize = sizeof info.DeviceInfo, .VideoInputCapacity = {{1}}, .VideoInputs = &room};
  ConvertMatrixCameraToInfo(r, &info);
  EXPECT_EQ(Values(info.Name, info.UniqueChannel, info.DeviceInfo.UserName, info.DeviceInfo.VideoInputNum, room.Name),
            "n 2 me 1 in");
  Arena arena;
  MatrixCameraRecord back = {};
  ConvertMatrixCameraFromInfo(&info, &back, arena);
  CReqMatrixSetCamera set;
  // The request points at back, so later conversions into back change what Sent gives.
  set.SetRequest({}, {&back, {1}});
  const Json::Value sent = Tree(Sent(set))["params"]["cameras"][0];
  EXPECT_TRUE(Has(sent, R"({"Name":"n","Type":"Compose","VideoStream":"Extra1","Enable":true})"));
  EXPECT_TRUE(Has(sent["DeviceInfo"], R"({"Name":"cam","UserName":"me"})"));
  EXPECT_TRUE(Has(sent["DeviceInfo"]["VideoInputs"][0], R"({"Name":"in"})"));
  // Another camera gets nothing of this one's, and keeps what is too long for the record.
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"camera":[{"DeviceInfo":{"Name":"other","UserName":"you",
      "Address":"2001:db8:85a3::8a2e:370:7334","Password":"a secret phrase of more than 31 characters"}}]}})"));
  // info still holds the first camera. Its input "in" must not go out with this one, and the
  // address and password are left out rather than sent cut short.
  ConvertMatrixCameraToInfo(get.m_stuOut.items, &info);
  ConvertMatrixCameraFromInfo(&info, &back, arena);
  EXPECT_TRUE(
      Has(Tree(Sent(set))["params"]["cameras"][0]["DeviceInfo"],
          R"({"Name":"other","UserName":"you","Address":"absent","Password":"absent","VideoInputs":"absent"})"));
  info.DeviceInfo.VideoInputs = nullptr;  // what callers don't tell the device keeps
  ConvertMatrixCameraFromInfo(&info, &back, arena);
  EXPECT_TRUE(Has(Tree(Sent(set))["params"]["cameras"][0]["DeviceInfo"],
                  R"({"Name":"other","VideoInputs":"absent","Vendor":"absent","Hint":"absent"})"));
  back = {};
  EXPECT_TRUE(Has(Tree(Sent(set))["params"]["cameras"][0],
                  R"({"Type":"absent","DeviceInfo":"absent","VideoStream":"absent"})"));
}

TEST(MatrixCameras, OlderDeviceInfo) {  // without CredentialEx, so all members behind it lie closer to the beginning
  // The bytes from CredentialEx to the end of the description. If they were 8, Type would lie 8
  // bytes earlier than in the full structure.
  constexpr size_t Missing = sizeof(RemoteDeviceDesc) - offsetof(RemoteDeviceDesc, CredentialEx);
  alignas(8) char older[sizeof(MatrixCameraInfo) - Missing] = {};
  auto* const info = reinterpret_cast<MatrixCameraInfo*>(older);
  info->dwSize = sizeof older;
  // This size tells the conversions where the description ends, and so where the members behind it
  // begin.
  info->DeviceInfo.dwSize = offsetof(RemoteDeviceDesc, CredentialEx);
  const MatrixCameraRecord camera = {.Type = 3, .VideoStream = 2};
  ConvertMatrixCameraToInfo(&camera, info);
  int32_t type;
  // info->Type would use the offset of the full structure, so the value is copied from the shifted
  // place by hand.
  std::memcpy(&type, older + offsetof(MatrixCameraInfo, Type) - Missing, sizeof type);
  EXPECT_EQ(type, 3);
  Arena arena;
  MatrixCameraRecord back = {};
  ConvertMatrixCameraFromInfo(info, &back, arena);
  EXPECT_EQ(Values(back.Type, back.VideoStream), "3 2");
}

TEST(MatrixCameras, Users) {
  CReqMatrixGetCameraUsers users;
  users.SetRequest({}, {1, 2});
  EXPECT_EQ(Call(users), Text("getCameraUsers", R"({"ChannelOffset":1,"Count":2})"));
  const CameraUsers& r = users.m_stuOut;
  EXPECT_TRUE(Accepts(users, R"({"result":true,"params":{"Users":[null,{"Name":"a","Password":"b"}]}})"));
  // The index is the position in the reply, where null takes place 0, while the count covers real
  // users.
  EXPECT_EQ(Values(r.count, r.items[0].index, r.items[0].Name, r.items[0].Password), "1 1 a b");
  EXPECT_TRUE(Accepts(users, R"({"result":true,"params":{"Users":{"Name":"a"}}})"));
  EXPECT_EQ(Values(r.count, r.items[0].index, r.items[0].Name), "1 0 a");
  // The user from the previous reply must not survive one without params.
  EXPECT_TRUE(Accepts(users, R"({"result":true})"));
  EXPECT_EQ(r.count, 0);
}
