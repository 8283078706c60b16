#include "zqprotocolstack/record_sets/traffic_records.h"

#include "config/rules/filters.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

void Map(Fields f, TrafficFlowRecord& r) {
  f.ifPresent("Channel", r.nChannel);
  f.ifPresent("Lane", r.nLane);
  f.ifPresent("Vehicles", r.nVehicles);
  f.ifPresent("AverageSpeed", r.fAverageSpeed);
  f.ifPresent("TimeOccupyRatio", r.fTimeOccupyRatio);
  f.ifPresent("SpaceOccupyRatio", r.fSpaceOccupyRatio);
  f.ifPresent("SpaceHeadway", r.fSpaceHeadway);
  f.ifPresent("TimeHeadway", r.fTimeHeadway);
  f.ifPresent("LargeVehicles", r.nLargeVehicles);
  f.ifPresent("MediumVehicles", r.nMediumVehicles);
  f.ifPresent("SmallVehicles", r.nSmallVehicles);
  f.ifPresent("BackOfQueue", r.fBackOfQueue);
  if (f.writing()) return;
  f.ifPresent("RecNo", r.nRecordNo);
  f.ifPresent("PasserbyVehicles", r.nPasserbyVehicles);
}

void Map(Fields f, TrafficEleTagRecord& r) {
  if (f.reading()) {
    f.ifPresent("RecNo", r.nRecordNo);
    if (f.has("Match")) r.bMatch = f["Match"].asInt() == 1;
  } else {
    f["Match"].store(int32_t(bool(r.bMatch)));
  }
  f.ifPresent("DevID", r.nDevID);
  f.ifPresent("CardID", r.szCardID);
  f.ifPresent("CardType", r.nCardType);
  f.ifPresent("CardProvince", r.nCardProvince);
  f.ifPresent("PlateNumber", r.szPlateNumber);
  f.ifPresent("ProductionDate", r.szProductionDate);
  f.ifPresent("CarType", r.nCarType);
  f.ifPresent("Power", r.nPower);
  f.ifPresent("Displacement", r.nDisplacement);
  f.ifPresent("AntennaID", r.nAntennaID);
  f.ifPresent("PlateType", r.nPlateType);
  f.ifPresent("InspectionValidity", r.szInspectionValidity);
  f.ifPresent("InspectionFlag", r.nInspectionFlag);
  f.ifPresent("MandatoryRetirement", r.nMandatoryRetirement);
  f.ifPresent("CarColor", r.nCarColor);
  f.ifPresent("ApprovedCapacity", r.nApprovedCapacity);
  f.ifPresent("ApprovedTotalQuality", r.nApprovedTotalQuality);
  f.ifPresent("ThroughTime", r.stuThroughTime);
  f.ifPresent("UseProperty", r.nUseProperty);
  f.ifPresent("PlateCode", r.szPlateCode);
  f.ifPresent("PlateSN", r.szPlateSN);
}

void Map(Fields f, TrafficSnapRecord& r) {
  f("RecNo", r.nRecordNo);
  f("CreateTime", r.nCreateTime);
  f("Time", r.nTime);
  f("Event", r.nEvent);
  f("Lane", r.nLane);
  f("PlateNumber", r.szPlateNumber);
  f("DetailedAddress", r.szDetailedAddress);
  f("Location", r.szLocation);
  f("Country", r.szCountry);
  f("PlateSize", r.szPlateSize);
  f("IP", r.szIP);
  if (f.has("RedAttribute")) f.inRange("RedAttribute", r.nRedAttribute, 0, 1, -1);
  if (f.has("BlackAttribute")) f.inRange("BlackAttribute", r.nBlackAttribute, 0, 1, -1);
  f("Category", r.emCategory, VehicleTypeNameTable);
  f("PlateColor", r.emPlateColor, ObjectColorNames);
  f("VehicleColor", r.emVehicleColor, ObjectColorNames);
  if (f.has("JunctionDirection")) f.inRange("JunctionDirection", r.nJunctionDirection, 0, 2, 2);
  f.ifPresent("SnapSource", r.emSnapSource, Names("Video,Coil,Manual").unknown(-1));
  f.inRange("Helmet", r.nHelmet, 1, 2, 0);
  f("HumanNum", r.nHumanNum);
}

}  // namespace Quorin
