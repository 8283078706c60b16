#include "zqprotocolstack/ptz/status.h"

#include "zqprotocolstack/check_request.h"

const char Status[] = R"({"status":{"Postion":[0.5,-0.5,1],"MoveStatus":"Moving","Action":"Restart","ActionID":1,
  "Focus":{"Status":"Focusing","FocusPosition":0.25},"IsEffectiveInTimeSection":true,"PresetID":2,"ZoomStatus":"Zooming",
  "Sequence":3,"UTC":4,"PresetStatus":"Unreach","ZoomValue":5,"AbsPosition":[6,7,8],"FocusMapValue":9,
  "ZoomMapValue":10,"PanTiltStatus":"Moving"}})";
static std::string ValuesOf(const NET_PTZ_STATUS_INFO& r) {
  return Values(r.Pan, r.Tilt, r.Zoom, r.MoveStatus, r.Action, r.ActionID, r.FocusStatus, r.FocusPosition,
                r.IsEffectiveInTimeSection, r.PresetID, r.ZoomStatus, r.Sequence, r.UTC, r.PresetStatus, r.ZoomValue,
                r.AbsPosition[2], r.FocusMapValue, r.ZoomMapValue, r.PanTiltStatus);
}
const char StatusValues[] = "900 900 128 1 12 1 1 0.25 1 2 1 3 4 2 5 8 9 10 2";

TEST(PtzStatus, Get) {
  CReqPtzStatus get;
  EXPECT_EQ(Call(get), "ptz.getStatus null\n");
  EXPECT_TRUE(Accepts(get, std::string(R"({"params":)") + Status + "}"));
  EXPECT_EQ(ValuesOf(get.m_stuOut), StatusValues);
  EXPECT_EQ(get.Deserialize(R"({"params":{"status":{}}})", 0), 0);  // nothing of the last reply stays
  EXPECT_EQ(ValuesOf(get.m_stuOut), "0 0 0 0 255 0 0 0 0 0 0 0 0 0 0 0 0 0 0");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  const struct {
    const char *position, *values;
  } cases[] = {{"[-0.25,0,0]", "3150 0 0"},
               {"[-1,1,0.5]", "1800 -1800 64"},
               {"[-0.0001,2,2]", "3600 0 0"},
               {"[1.2,0,0]", "0 0 0"},
               {"[0.5,0.5]", "0 0 0"}};
  for (const auto& c : cases) {
    get.Deserialize(
        (std::string(R"({"params":{"status":{"MoveStatus":"Idle now","Postion":)") + c.position + "}}}").c_str(), 0);
    EXPECT_EQ(Values(get.m_stuOut.Pan, get.m_stuOut.Tilt, get.m_stuOut.Zoom, get.m_stuOut.MoveStatus),
              std::string(c.values) + " 2");
  }
}

static std::string told;
template <class Notice> static std::string TextOf(const Notice& r) {
  if constexpr (std::is_same_v<Notice, NET_PTZ_STATUS_INFO>) return ValuesOf(r);
  else if constexpr (std::is_same_v<Notice, NET_PTZ_VIEW_RANGE_STATUS>)
    return Values(r.dwSize, r.Distance, r.AngelH, r.AzimuthH, r.InclinationH, r.AngelV, r.AzimuthV, r.Pan, r.Tilt,
                  r.Zoom);
  else return Values(r.WindSpeed, r.Temperature, r.Humidity, r.Light, r.WindDirection, r.AirPressure, r.Rainfall);
}
template <class Attach, class Notice>
static void Follow(const std::string& method, const std::string& notice, const std::string& values) {
  Attach attach;
  attach.SetRequest({5, 3, 0},
                    {.cbNotify = [](uint64_t first, uint64_t second, const Notice* r, uint32_t size,
                                    uint64_t user) { told = Values(first, second, size, user, TextOf(*r)); },
                     .dwUser = 9},
                    7, 8);
  EXPECT_EQ(Call(attach), method + " " + Line("{\"proc\":" + std::to_string(int32_t(attach.GetProc())) + "}"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  EXPECT_TRUE(Accepts(attach, notice));
  EXPECT_EQ(attach.GetResult(), 2);
  EXPECT_EQ(told, "7 8 " + std::to_string(sizeof(Notice)) + " 9 " + values);
}

const char ViewRange[] = R"({"status":{"Distance":1.5,"AngelH":60.5,"AzimuthH":-0.5,"InclinationH":-1,"AngelV":-2.25,
  "AzimuthV":1,"Pan":1234,"Tilt":2,"Zoom":3}})";
const char ViewRangeValues[] = "48 1.5 605 2700 -900 -23 1800 1234 2 3";

TEST(PtzStatus, Subscriptions) {
  Follow<CReqPtzStatusProcAttach, NET_PTZ_STATUS_INFO>(
      "ptz.attachStatusProc", std::string(R"({"method":"client.notifyPtzStream","params":)") + Status + "}",
      StatusValues);
  Follow<CReqPtzViewRangeAttach, NET_PTZ_VIEW_RANGE_STATUS>(
      "ptz.attachViewRangeStatus",
      std::string(R"({"method":"client.notifyViewRangeStream","params":)") + ViewRange + "}", ViewRangeValues);
  Follow<CReqPtzWeatherInfoAttach, NET_PTZ_WEATHER_INFO>("ptz.attachWeatherInfo",
                                                         R"({"method":"client.notifyWeatherInfo","params":{"info":{
      "WindSpeed":1.5,"Temperature":2.5,"Humidity":3.5,"Light":4,"WindDirection":5.5,"AirPressure":6.5,"Rainfall":7}}})",
                                                         "1.5 2.5 3.5 4 5.5 6.5 7");
  EXPECT_EQ(Call<CReqPtzStatusProcDetach>({-5}), "ptz.detachStatusProc " + Line(R"({"proc":-5})"));
  CReqPtzViewRangeDetach viewRange;
  viewRange.SetRequestInfo({5, 3, 0});
  EXPECT_EQ(Call(viewRange), "ptz.detachViewRangeStatus " + Line(R"({"proc":6})"));
  CReqPtzWeatherInfoDetach weather;
  weather.SetRequestInfo({5, 3, 0});
  EXPECT_EQ(Call(weather), "ptz.detachWeatherInfo " + Line(R"({"proc":6})"));
}

TEST(PtzStatus, ViewRange) {
  CReqGetPtzViewRangeState get;
  EXPECT_EQ(Call(get), "ptz.getViewRangeStatus null\n");
  EXPECT_TRUE(Accepts(get, std::string(R"({"result":true,"params":)") + ViewRange + "}"));
  EXPECT_EQ(TextOf(get.m_stuOut), ViewRangeValues);
  EXPECT_NE(get.Deserialize(R"({"result":false,"params":{"status":{"Pan":5}}})", 0), 0);
  EXPECT_EQ(get.m_stuOut.Pan, 5);
  const struct {
    int32_t angle;
    const char* azimuth;
  } cases[] = {{900, "0.5"}, {1800, "1.0"}, {2700, "-0.5"}, {3600, "0.0"}, {3601, "0"}, {-1, "0"}};
  for (const auto& c : cases)
    EXPECT_EQ(Call<CReqPtzSetViewRange>({0, c.angle}),
              "ptz.setViewRange " + Line(std::string(R"({"viewRange":{"AzimuthH":)") + c.azimuth + "}}"));
  EXPECT_EQ(Call<CReqSetViewRangeByGPS>({0, 1, 2.5, 3.5}),
            "PtzViewRange.setViewRangeByGPS " + Line(R"({"Channel":1,"Latitude":3.5,"Longtitude":2.5})"));
  EXPECT_EQ(Call<CReqSetViewRangeByObject>({0, 1, 2, 3, 4}),
            "PtzViewRange.setViewRangeByObject " + Line(R"({"channel":1,"distance":2,"screenRatio":4,"width":3})"));
}
