#include "zqprotocolstack/traffic/snapshot_subscriptions.h"

#include "zqprotocolstack/check_request.h"

static std::string heard;

TEST(SnapshotSubscriptions, Pictures) {
  CAttachParkingSpaceData attach;
  attach.SetRequest({}, {.pictureId = 3, .dwUser = 5}, 7);
  EXPECT_EQ(Call(attach), "trafficSnap.attachParkingSpaceData " + Line(R"({"pictureId":3,"proc":null})"));
  EXPECT_EQ(Call<CDetachParkingSpaceData>({.pictureId = 3}),
            "trafficSnap.detachParkingSpaceData " + Line(R"({"pictureId":3,"proc":null})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  attach.m_stuIn.cbNotify = [](uint64_t handle, const NET_PARKINGSPACE_SNAP_DATA* data, const char* buffer, int length,
                               uint64_t user) {
    heard = Values(handle, data->dwSize, std::string(data->data, data->length), data->data - buffer, length, user);
  };
  for (const auto& [told, data] : {std::pair{"4", "data"}, {"5000", "data!"}, {"null", ""}}) {
    const std::string text = std::string(R"({"method":"client.notifySnapData","params":{"length":)") + told + "}}";
    std::string buffer = text + '\0' + "data!";
    attach.m_nBinaryOffset = uint32_t(text.size() + 1);
    EXPECT_EQ(attach.Deserialize(buffer.data(), int(buffer.size())), 0);
    EXPECT_EQ(heard, Values(7, 24, data, text.size() + 1, buffer.size(), 5));
    EXPECT_EQ(attach.GetResult(), 2);
  }
}

TEST(SnapshotSubscriptions, Lanes) {
  CAttachLanesState attach;
  attach.SetRequest({}, {.LaneNumber = 3, .dwUser = 5}, 7);
  const std::string sent = Line(R"({"condition":{"LaneNumber":3},"proc":null})");
  EXPECT_EQ(Call(attach), "trafficSnap.attachLanesState " + sent);
  EXPECT_EQ(Call<CDetachLanesState>({.LaneNumber = 3}), "trafficSnap.detachLanesState " + sent);
  attach.m_stuIn.cbNotify = [](uint64_t handle, const NET_TRAFFICSNAP_LANES_STATE_INFO* state, uint64_t user, void*) {
    heard = Values(handle, state->LaneInfoNum, state->LaneInfo[0].JamState, state->LaneInfo[31].dwSize, user);
  };
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyLanesState","params":{"state":{"LaneInfo":[
                                  {"JamState":"Jammed"}]}}})"));
  EXPECT_EQ(heard, "7 1 2 64 5");
  heard = "";
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifyLanesState","params":{}})", 0), 0);
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifySnapData","params":{"state":{}}})", 0),
            int(ERR_DATA_INVALID));
  EXPECT_EQ(heard, "");
}

TEST(SnapshotSubscriptions, Cars) {
  CAttachCarPassInfo attach;
  attach.SetRequest({.session = 8}, {.dwUser = 5}, 7);
  const std::string sent = Line(R"({"condition":null,"proc":8})");
  EXPECT_EQ(Call(attach), "trafficSnap.attachCarPassInfo " + sent);
  CDetachCarPassInfo detach;
  detach.SetRequestInfo({.session = 8});
  EXPECT_EQ(Call(detach), "trafficSnap.detachCarPassInfo " + sent);
  attach.m_stuIn.cbNotify = [](uint64_t handle, const NET_TRAFFICSNAP_CAR_PASS_INFO* cars, uint32_t count,
                               uint64_t user) {
    heard = Values(handle, count, user);
    if (count)
      heard += " " + Values(cars->dwSize, cars->ID, cars->LaneNumber, cars->RoadwayNumber, cars->Speed, cars->Size,
                            cars->Action, cars->Time.Year, cars->Time.Second, cars->Time.Millisecond);
  };
  const std::string notice = R"({"method":"client.notifyCarPassInfo","params":)";
  EXPECT_TRUE(Accepts(attach, notice + R"({"info":[{"ID":1,"LaneNumber":2,"RoadwayNumber":3,"Speed":"4","Size":"big",
      "Action":"leave","Time":"2024-01-05 03:04:05.120"},{},{}]}})"));
  EXPECT_EQ(heard, "7 3 5 64 1 2 3 0 2 2 2024 5 120");
  EXPECT_EQ(attach.Deserialize((notice + R"({"x":1}})").c_str(), 0), 0);
  EXPECT_EQ(heard, "7 0 5");
}
