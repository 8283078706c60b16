#include "zqprotocolstack/bus/bus_service.h"

#include "zqprotocolstack/check_request.h"

TEST(BusService, Subscription) {
  CReqBusAttach attach;
  EXPECT_EQ(Sent(attach), Line(R"({"id":0,"method":"bus.attach","object":0,"session":0,
                                   "params":{"event":["All"],"proc":0}})"));
  const std::string notice = R"({"method":"client.notifyBusInfo","params":{"info":)";
  const struct {
    std::string text;
    int error;
  } cases[] = {
      {R"({"result":true})", 0},
      {R"({"result":false,"error":{"code":268632064}})", ERR_DATA_INVALID},
      {notice + R"([{"Code":"CurOil"}]}})", 0},  // nobody to call
      {notice + "7}}", 0},
      {R"({"method":"client.notifybusinfo"})", ERR_DATA_INVALID},
      {"no", ERR_DATA_INVALID},
  };
  for (const auto& c : cases) EXPECT_EQ(attach.Deserialize(c.text.c_str(), 0), c.error) << c.text;
  EXPECT_EQ(Call<CReqBusDetach>({1}), "bus.detach " + Line(R"({"proc":1})"));
  EXPECT_EQ(CReqBusDetach().Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
  EXPECT_EQ(Call<CReqBusInstance>({}), "bus.factory.instance null\n");
  EXPECT_EQ(Call<CReqBusDestroy>({}), "bus.destroy null\n");
}

TEST(BusService, Messages) {
  BusConfirmEventInput confirm = {.event = {{.number = 13595, .UTC = 5}, {.number = 22, .UTC = 6}}};
  EXPECT_EQ(Call<CReqBusConfirmEvent>(confirm), "bus.confirmEvent " + Line(R"({"event":[]})"));
  confirm.count = 2;
  EXPECT_EQ(Call<CReqBusConfirmEvent>(confirm),
            "bus.confirmEvent " + Line(R"({"event":[{"Code":"LineEvent","UTC":5},{"Code":"","UTC":6}]})"));

  BusServerListInput servers = {.Address = {{"10.0.0.1", 443, {}}}, .Token = "t"};
  EXPECT_EQ(Call<CReqBusDispatchHttpsServers>(servers), "bus.dispatchHttpsServers " + Line(R"({"Token":"t"})"));
  servers.count = 1;
  EXPECT_EQ(Call<CReqBusDispatchHttpsServers>(servers),
            "bus.dispatchHttpsServers " + Line(R"({"Token":"t","Address":[{"IPAddress":"10.0.0.1","Port":443}]})"));

  EXPECT_EQ(Call<CReqDispatchEventInfo>({.Text = "t", .URL = "u", .Channel = 3, .PlateNumber = "p"}),
            "bus.dispatchEventInfo " + Line(R"({"Text":"t","URL":"u","EventInfo":{"Channel":3,"PlateNumber":"p",
                                                "EventTime":"0000-00-00 00:00:00"}})"));
  EXPECT_EQ(Call<CReqBusPushWeatherForecast>({0, 30, -5, 20, "sunny", 4, {}}),
            "bus.pushWeatherForecast " + Line(R"({"info":{"HighTemperature":30,"LowTemperature":-5,
                "CurrentTemperature":20,"WeatherState":"sunny","WeatherCode":4}})"));
}
