#include "zqprotocolstack/drones/parameters.h"

#include "zqprotocolstack/drones/check_frames.h"

static Bytes Name(const char* name) {
  Bytes bytes(16);
  std::memcpy(bytes.data(), name, std::strlen(name));
  return bytes;
}
static Bytes Value(float value, const char* name) { return Frame(22, Payload(value, 0) + Name(name) + Bytes(1)); }

TEST(DroneParameters, Read) {
  const int32_t params[] = {17, 99};
  CReqGetUAVParam request;
  request.SetRequest({}, {0, 1, 2, params, 2});
  const Bytes head = Payload(int16_t(-1), uint8_t(1), uint8_t(2));
  EXPECT_EQ(Frames(request), Frame(20, head + Name("RTL_ALT")));  // and none for the other one
  EXPECT_EQ(Call(request), "uavParams.get " + Line(R"({"length":28})"));
  EXPECT_TRUE(Accepts(request, R"({"result":true})"));

  NET_UAV_PARAM_INFO read[2] = {};
  NET_OUT_UAVPARAMS_GET out = {0, read, -1};
  Receive(request, Value(1.5, "WPNAV_LOIT_SPEED") + Value(2.5, "SPEED") + Value(3.5, "RTL_ALT"));
  request.GetResult(out);
  EXPECT_EQ(Values(out.nRetCount, read[0].nParam, read[0].fValue, read[1].nParam, read[1].fValue), "2 18 1.5 -1 2.5");
  Receive(request, Value(4.5, "RTL_ALT") + Bytes(33));  // the second is damaged
  request.GetResult(out);
  EXPECT_EQ(Values(out.nRetCount, read[0].nParam, read[0].fValue, read[1].nParam), "2 17 4.5 -1");

  request.SetRequest({}, {0, 1, 2, nullptr, 0});
  EXPECT_EQ(Call(request), "uavParams.get " + Line(R"({"length":0})"));
  request.SetRequest({}, {0, 1, 2, nullptr, 2});
  int length;
  EXPECT_EQ(request.Serialize(&length), nullptr);
}

TEST(DroneParameters, Written) {
  const NET_UAV_PARAM_INFO param = {23, 2.5, {}};
  CReqSetUAVParam request;
  request.SetRequest({}, {0, 1, 2, &param, 1});
  EXPECT_EQ(Frames(request), Frame(23, Payload(2.5f, uint8_t(1), uint8_t(2)) + Name("RTL_TYPE") + Bytes(1)));
  EXPECT_EQ(Call(request), "uavParams.set " + Line(R"({"length":31})"));
}

TEST(DroneParameters, Told) {
  CReqNotifyUAVParam request;
  ASSERT_TRUE(Accepts(request, R"({"method":"client.notifyUAVParams","params":{"length":66}})"));
  Bytes frames = Value(1.5, "FP_TYPE") + Value(2.5, "BOUNDARY_ON");
  EXPECT_FALSE(request.DecodeParams(frames.data(), 33));
  EXPECT_TRUE(request.DecodeParams(frames.data(), 66));
  int count;
  const NET_UAV_PARAM_INFO* read = request.GetParams(&count);
  EXPECT_EQ(Values(count, read[0].nParam, read[0].fValue, read[1].nParam, read[1].fValue), "2 12 1.5 26 2.5");
  frames[40] ^= 1;
  EXPECT_FALSE(request.DecodeParams(frames.data(), 66));
}
