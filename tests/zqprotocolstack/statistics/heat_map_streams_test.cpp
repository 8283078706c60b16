/*
 * Checks attaching to and detaching from the raw and gray heat map streams, and the reading of the
 * notices those streams deliver. The SID from an attach reply is what the matching detach sends
 * back, and a notice is taken only by the class that expects its method name.
 */
#include "zqprotocolstack/statistics/heat_map_streams.h"

#include "zqprotocolstack/check_request.h"

TEST(HeatMapStreams, Raw) {
  CReqHeatMapRawStreamAttach attach;
  EXPECT_EQ(Call(attach), "HeatMapManager.attachRaw " + Line(R"({"channel":-1})"));
  CReqHeatMapRawStreamDetach detach;
  EXPECT_EQ(Call(detach), "HeatMapManager.detachRaw " + Line(R"({"SID":-1,"channel":-1})"));
  CReqHeatMapRawStreamNotityObject notify;
  // The gray notice must be refused here, because the method name is what separates the two kinds
  // of stream data.
  EXPECT_FALSE(Accepts(notify, R"({"method":"client.notifyHeatMapGrayData","params":{}})"));
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyRawHeatMapStream","params":{"dataInfo":{"width":4,"height":5,
      "StartTime":6,"EndTime":"2024-01-02 03:04:05"}}})"));
  const NET_HEATMAP_RAW_STREAM_INFO& r = notify.m_stuOut.value;
  // A StartTime that is a number and not text leaves the time at zero, hence year 0.
  EXPECT_EQ(Values(r.width, r.height, r.StartTime.Year, r.EndTime.Second), "4 5 0 5");
}

TEST(HeatMapStreams, Gray) {
  CHeatMapGrayInfoAttach attach;
  attach.SetRequest({5, 3, 0}, {.Channel = 4});
  // The proc value is the exclusive or of the first two header numbers: 5 ^ 3 = 6.
  EXPECT_EQ(Call(attach), "HeatMapManager.attachGrayInfo " + Line(R"({"proc":6,"Channel":4})"));
  EXPECT_TRUE(Accepts(attach, R"({"params":{"SID":7}})"));
  EXPECT_EQ(attach.m_stuOut.value, 7u);
  EXPECT_EQ(Call<CHeatMapGrayInfoDetach>({7, 6}), "HeatMapManager.detachGrayInfo " + Line(R"({"SID":7,"proc":6})"));
  CNotifyHeatMapGrayInfo notify;
  EXPECT_TRUE(
      Accepts(notify, R"({"method":"client.notifyHeatMapGrayData","params":{"Width":4,"Height":5,"Max":6,"Min":7,
      "Average":8,"StartTime":"2024-01-02 03:04:05"}})"));
  const NET_HEATMAP_GRAY_INFO& r = notify.m_stuOut;
  EXPECT_EQ(Values(r.Width, r.Height, r.Max, r.Min, r.Average, r.StartTime.Hour), "4 5 6 7 8 3");
}
