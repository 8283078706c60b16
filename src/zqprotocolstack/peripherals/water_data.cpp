#include "zqprotocolstack/peripherals/water_data.h"

namespace Quorin {

void Map(Fields f, WaterMeasures& r) {
  f("PH", r.PH);
  f("NTU", r.NTU);
  f("NH3-N", r.NH3N);
  f("TN", r.TN);
  f("SD", r.SD);
  f("COD", r.COD);
  f("NN", r.NN);
  f("DO", r.DO);
  f("Chl-a", r.ChlA);
  f("TP", r.TP);
  f("CODMn", r.CODMn);
  f("SS", r.SS);
  f("BOD5", r.BOD5);
  f("NO3-N", r.NO3N);
  f("TSI", r.TSI);
  f("BlackSmellyLevel", r.BlackSmellyLevel, ",Normal,Light,Heavy");
}

void Map(Fields f, NET_OUT_WATER_DATA_CAPS& r) {
  f.inRange("Support", r.Support, 0, 1, -1);
  f.inRange("SupportLocalDataStore", r.SupportLocalDataStore, 0, 1, -1);
}
void Map(Fields f, NET_IN_GET_WATER_DATA& r) { f("Type", r.Type, r.TypeCount, WaterDataTypeNames); }
void Map(Fields f, NET_OUT_GET_WATER_DATA& r) {
  f.inRange("Quality", r.Quality, 1, 5, 0);
  Map(f["UploadInfo"], r.Measures);
  f("FlunkType", r.FlunkType, r.FlunkTypeCount, WaterDataTypeNames);
}

void Map(Fields f, NET_IN_WATER_DATA_START_FIND& r) {
  const Fields condition = f["condition"];
  MapTimeWithMs(condition["StartTime"], r.StartTime);
  MapTimeWithMs(condition["EndTime"], r.EndTime);
  condition("Type", r.Type, r.TypeCount, WaterDataTypeNames);
  condition("PresetID", r.PresetID, r.PresetIDCount);
}
void Map(Fields f, NET_OUT_WATER_DATA_START_FIND& r) {
  f("token", r.Token);
  f("totalCount", r.TotalCount);
}
void Map(Fields f, NET_IN_WATER_DATA_DO_FIND& r) {
  f("token", r.Token);
  f("beginNumber", r.BeginNumber);
  f("count", r.Count);
}
static void Map(Fields f, NET_WATER_DATA_RECORD& r) {
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f.inRange("Quality", r.Quality, 1, 5, 0);
  Map(f, r.Measures);
}
void Map(Fields f, NET_OUT_WATER_DATA_DO_FIND& r) {
  f("found", r.Found);
  f("info", r.Info, r.InfoCount);
}

}  // namespace Quorin
