#include "zqprotocolstack/stream/hardware_faults.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, BufDropFrame& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",DevBuf,ExtBuf,NetBuf,Extra1NetBuf");
}

static void Map(Fields f, BitRatesOverLimit& r) {
  MapEvent(f, r);
  f("LimitBps", r.LimitBps);
  f("CurrentBps", r.CurrentBps);
}

static void Map(Fields f, FibreOpticAbort& r) { MapEvent(f, r); }

static void Map(Fields f, DoubleDevVersionAbnormal& r) {
  MapEvent(f, r);
  f("Master", r.Master);
  f("Slave", r.Slave);
}

static void Map(Fields f, DCSSwtich& r) {
  MapEvent(f, r);
  f("Master", r.Master);
  f("Slave", r.Slave);
  MapTimeWithMs(f["StartTime"], r.StartTime);
}

static void Map(Fields f, RegisterReOnline& r) { MapEvent(f, r); }

static void Map(Fields f, AIOAppConfigEvent& r) {
  MapEvent(f, r);
  f("Address", r.Address);
}

static void Map(Fields f, SwitchScreen& r) { MapEvent(f, r); }

static void Map(Fields f, PtzDiagnoses& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Normal,PanOCFailed,TileOCFailed,OCFailed");
}

static void Map(Fields f, VideoUnFocus& r) { MapEvent(f, r); }

static void Map(Fields f, VideoStatic& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, AnyCase(",Indoor,Outdoor"));
}

static void Map(Fields f, FlashLightFault& r) {
  MapEvent(f, r);
  f("DevID", r.DevID, r.DevIDNum);
  f("Lane", r.Lane);
}

extern const Rows<AlarmType> HardwareFaultAlarms = {
    {12703, TypeOf<VideoStatic>},       {12704, TypeOf<RegisterReOnline>},         {12745, TypeOf<PtzDiagnoses>},
    {12746, TypeOf<FlashLightFault>},   {12747, TypeOf<FlashLightFault>},          {12749, TypeOf<BufDropFrame>},
    {12750, TypeOf<VideoUnFocus>},      {12751, TypeOf<DoubleDevVersionAbnormal>}, {12752, TypeOf<DCSSwtich>},
    {12795, TypeOf<AIOAppConfigEvent>}, {12814, TypeOf<FibreOpticAbort>},          {12816, TypeOf<BitRatesOverLimit>},
    {12832, TypeOf<SwitchScreen>},
};

}  // namespace Quorin::Stream
