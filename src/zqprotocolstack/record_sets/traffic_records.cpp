#include "zqprotocolstack/record_sets/traffic_records.h"

#include "config/rules/filters.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

void Map(Fields f, TrafficFlowRecord& r) {
  f("Channel", r.nChannel);
  f("Lane", r.nLane);
  f("Vehicles", r.nVehicles);
  f("AverageSpeed", r.fAverageSpeed);
  f("TimeOccupyRatio", r.fTimeOccupyRatio);
  f("SpaceOccupyRatio", r.fSpaceOccupyRatio);
  f("SpaceHeadway", r.fSpaceHeadway);
  f("TimeHeadway", r.fTimeHeadway);
  f("LargeVehicles", r.nLargeVehicles);
  f("MediumVehicles", r.nMediumVehicles);
  f("SmallVehicles", r.nSmallVehicles);
  f("BackOfQueue", r.fBackOfQueue);
  if (f.writing()) return;
  f("RecNo", r.nRecordNo);
  f("PasserbyVehicles", r.nPasserbyVehicles);
}

void Map(Fields f, TrafficEleTagRecord& r) {
  if (f.reading()) {
    f("RecNo", r.nRecordNo);
    r.bMatch = f["Match"].asInt() == 1;
  } else {
    f["Match"].store(int32_t(bool(r.bMatch)));
  }
  f("DevID", r.nDevID);
  f("CardID", r.szCardID);
  f("CardType", r.nCardType);
  f("CardProvince", r.nCardProvince);
  f("PlateNumber", r.szPlateNumber);
  f("ProductionDate", r.szProductionDate);
  f("CarType", r.nCarType);
  f("Power", r.nPower);
  f("Displacement", r.nDisplacement);
  f("AntennaID", r.nAntennaID);
  f("PlateType", r.nPlateType);
  f("InspectionValidity", r.szInspectionValidity);
  f("InspectionFlag", r.nInspectionFlag);
  f("MandatoryRetirement", r.nMandatoryRetirement);
  f("CarColor", r.nCarColor);
  f("ApprovedCapacity", r.nApprovedCapacity);
  f("ApprovedTotalQuality", r.nApprovedTotalQuality);
  f("ThroughTime", r.stuThroughTime);
  f("UseProperty", r.nUseProperty);
  f("PlateCode", r.szPlateCode);
  f("PlateSN", r.szPlateSN);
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
  f("SnapSource", r.emSnapSource, Names("Video,Coil,Manual").readUnknownAs(-1));
  f.inRange("Helmet", r.nHelmet, 1, 2, 0);
  f("HumanNum", r.nHumanNum);
}

}  // namespace Quorin
