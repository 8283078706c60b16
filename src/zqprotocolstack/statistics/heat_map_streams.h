// Subscribes to heat maps: as raw data, and as grey values.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_HEATMAP_RAW_STREAM_INFO {
  int32_t width, height;
  DateTime StartTime, EndTime;
  uint8_t Reserved[528];
};
static_assert(sizeof(NET_HEATMAP_RAW_STREAM_INFO) == 584);
void Map(Fields f, NET_HEATMAP_RAW_STREAM_INFO& r);

struct NET_HEATMAP_GRAY_INFO {
  uint32_t Width, Height;
  DateTime StartTime, EndTime;
  uint32_t Max, Min, Average;
  uint8_t Reserved[524];
};
static_assert(sizeof(NET_HEATMAP_GRAY_INFO) == 592);
void Map(Fields f, NET_HEATMAP_GRAY_INFO& r);

struct NET_IN_ATTACH_HEATMAP_GRAY_INFO {
  uint32_t dwSize, Channel;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ATTACH_HEATMAP_GRAY_INFO) == 24);
void Map(Fields f, NET_IN_ATTACH_HEATMAP_GRAY_INFO& r);

struct CReqHeatMapRawStreamAttach : Subscribe<"HeatMapManager.attachRaw", One<"channel">> {
  CReqHeatMapRawStreamAttach() { m_stuIn = {-1}; }
};
struct HeatMapRawStream {
  int32_t SID, channel;
};
void Map(Fields f, HeatMapRawStream& r);
struct CReqHeatMapRawStreamDetach : Detach<"HeatMapManager.detachRaw", HeatMapRawStream> {
  CReqHeatMapRawStreamDetach() { m_stuIn = {-1, -1}; }
};
struct CReqHeatMapRawStreamNotityObject
    : Notified<"client.notifyRawHeatMapStream", One<"dataInfo", NET_HEATMAP_RAW_STREAM_INFO>> {};

struct CHeatMapGrayInfoAttach : Subscribe<"HeatMapManager.attachGrayInfo", NET_IN_ATTACH_HEATMAP_GRAY_INFO> {
  CHeatMapGrayInfoAttach() { m_emProc = Proc::IdXorSession; }
};
struct HeatMapGrayStream {
  uint32_t SID, proc;  // proc: the number that CHeatMapGrayInfoAttach::GetProc returned
};
void Map(Fields f, HeatMapGrayStream& r);
struct CHeatMapGrayInfoDetach : Detach<"HeatMapManager.detachGrayInfo", HeatMapGrayStream> {};
struct CNotifyHeatMapGrayInfo : Notified<"client.notifyHeatMapGrayData", NET_HEATMAP_GRAY_INFO> {};

}  // namespace Quorin
