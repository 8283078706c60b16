#include "zqprotocolstack/devices/peripheral_chips.h"

namespace Quorin {

static void Map(Fields f, NET_PERIPHERAL_CHIP_CAP& r) {
  f("type", r.type, ",MOVIDIUS,TX1,AI1");
  f("count", r.count);
  f("model", r.model, "Unknown");
  f("chipType", r.chipType);
}
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_CAPS& r) { f("caps", r.caps, r.capsNum); }

void Map(Fields f, NET_IN_PERIPHERAL_CHIP_USAGE& r) { f("chip", r.chip); }
static void Map(Fields f, NET_PERIPHERAL_CHIP_USAGE& r) {
  f("chip", r.chip);
  f("functionalState", r.functionalState, FunctionalStateNames);
  f["compressUsageInfo"]("compressUsagePercent", r.compressUsagePercent);
  f["intelliUsageInfo"]("videoChannel", r.videoChannel, r.videoChannelNum);
}
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_USAGE& r) { f("info", r.info, r.infoNum); }

void Map(Fields f, NET_IN_PERIPHERAL_CHIP_LIST& r) { f("list", r.list, r.listNum); }
static void Map(Fields f, NET_PERIPHERAL_CHIP_STATE& r) {
  f("chip", r.chip);
  f("state", r.state, "Unknown,Normal,Exception,NotRunning");
}
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_STATES& r) { f("states", r.states, r.statesNum); }

void Map(Fields f, NET_IN_PERIPHERAL_CHIP_VERSION& r) { f("type", r.type, ",MOVIDIUS,Rarovor,TX1,Proto,Blob"); }
static void Map(Fields f, NET_PERIPHERAL_CHIP_VERSION& r) {
  f("hardwareVersion", r.hardwareVersion);
  f("softwareVersion", r.softwareVersion);
  f("isMatching", r.isMatching, -1);
}
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_VERSIONS& r) { f("versions", r.versions, r.versionsNum); }

static void Map(Fields f, NET_PERIPHERAL_CHIP_PERFORMANCE& r) {
  f("chip", r.chip);
  f("power", r.power);
  f("memTotal", r.memTotal);
  f("memFree", r.memFree);
  f("cpuUsagePercent", r.cpuUsagePercent);
  f("gpuUsagePercent", r.gpuUsagePercent);
  f("cpuTemperature", r.cpuTemperature);
  f("gpuTemperature", r.gpuTemperature);
  f.plusOne("encryChipState", r.encryChipState);
  f("transSpeed", r.transSpeed);
}
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_PERFORMANCE& r) { f("info", r.info, r.infoNum); }

}  // namespace Quorin
