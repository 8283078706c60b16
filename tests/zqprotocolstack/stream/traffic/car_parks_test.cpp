#include "zqprotocolstack/stream/traffic/car_parks.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamCarParks, Spaces) {
  const std::string places = R"("ParkingInfo":[{"ParkingNo":"a"},{"ParkingNo":"b","PlateNumber":["1","2"]}])";
  const auto full = Large<ParkingOverload>("ParkingOverload", "\"ParkingCapacity\":100," + places);
  EXPECT_EQ(Values(full->ParkingCapacity, full->ParkingInfo[1].PlateNumberNum, full->ParkingInfo[1].PlateNumber[1]),
            "64 2 2");
  EXPECT_STREQ(Large<ParkingOverload>("ParkingOverload", "\"ParkingCapacity\":1," + places)->ParkingInfo[1].ParkingNo,
               "");
  for (const auto& [reason, kept] : {std::pair{"15", 15}, {"16", 0}, {"\"3\"", 0}}) {
    const std::string data = std::string(R"("State":"StrobeStop","StrobeActionReason":)") + reason;
    const auto gate = Structure<TrafficStrobeState>("TrafficStrobeState", data);
    EXPECT_EQ(Values(gate.Action, gate.State, gate.StrobeActionReason), Values(2, 5, kept));
  }
  const auto state = Structure<ALARM_AUXILIARY_DEV_STATE_INFO>("AuxiliaryDevState", R"("CarDetector":"LoopOffLine",
      "LED":"Offline","ICCardStatus":"FullCards","WorkMode":"Online")");
  EXPECT_EQ(Values(state.dwSize, state.CarDetector, state.LED, state.ICDetectBoard, state.ICCardStatus, state.WorkMode),
            "28 2 -1 0 3 2");
  const char* const parked = R"("InParkTime":86400,"OutParkTime":172800,"InParkRegion":"r","TriggerSource":0)";
  const auto late = Structure<RegionParkingTimeout>("RegionParkingTimeout", parked);
  const auto out = Structure<RegionParkingNoEntryRecord>("RegionParkingNoEntryRecord", parked);
  EXPECT_EQ(Values(late.InParkTime.Day, late.InParkRegion, out.OutParkTime.Day), "2 r 3");
  EXPECT_EQ(Structure<ParkingSpaceDetectorState>("ParkingSpaceDetectorState", parked).TriggerSource, 1);
  const auto lots = Large<ParkingLotStatusDetection>("ParkingLotStatusDetection", R"("Class":"Traffic","ParkingStatus":
      [{"Name":"a","ParkedNumber":3,"ChangeStatus":2},{"ChangeStatus":"1"}])");
  EXPECT_EQ(Values(lots->Class, lots->ParkingStatus[0].ParkedNumber, lots->ParkingStatus[0].ChangeStatus,
                   lots->ParkingStatus[1].ChangeStatus),
            "6 3 2 -1");
}
