/*
 * Decodes road, radar, crowd and camera events whose structures come from several headers. Each
 * test passes JSON fragments to Structure or Large and compares the fields as one line of text.
 * The cases concentrate on the edges: regions with broken points, lists that overflow, numbers
 * just outside their range, and the same key at two levels of nesting.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/people/crowds.h"
#include "zqprotocolstack/stream/scenes/crossings.h"
#include "zqprotocolstack/stream/scenes/objects.h"
#include "zqprotocolstack/stream/traffic/car_parks.h"
#include "zqprotocolstack/stream/traffic/flow.h"
#include "zqprotocolstack/stream/traffic/offences.h"
#include "zqprotocolstack/stream/traffic/parking.h"
#include "zqprotocolstack/stream/traffic/signals.h"
#include "zqprotocolstack/stream/vehicles/passages.h"

TEST(StreamRoads, Rules) {
  // substr(1) drops the opening bracket of the generated list, so its 40 points continue the list
  // that starts with the broken point [5].
  const auto jam = Structure<CongestionDetection>("CongestionDetection", R"("Class":"Traffic","RuleID":3,"GroupID":4,
      "CountInGroup":5,"PresetName":"p","CrowdRankResult":6,"DetectRegion":[[5],)" +
                                                                             ListOf(40, "[1,2]").substr(1));
  EXPECT_EQ(Values(jam.Class, jam.RuleID, jam.GroupID, jam.CountInGroup, jam.PresetName, jam.CrowdRankResult),
            "6 3 4 5 p 6");
  // [5] is skipped before anything is counted, so the first point kept is [1,2] and the 40 good
  // ones are cut to 32.
  EXPECT_EQ(Values(jam.DetectRegionNum, jam.DetectRegion[0].y), "32 2");
  const auto full = Structure<VehicleLimitDetection>("VehicleLimitDetection", R"("VehicleQuantity":3,"AreaModeInfo":[
      {"Name":"a","SpaceType":6},{"Count":4,"SpaceType":5,"RemainCnt":7}])");
  // SpaceType 5 is kept and 6 reads as -1, and a Count or RemainCnt may be left out of an entry.
  EXPECT_EQ(
      Values(full.VehicleQuantity, full.AreaModeInfoNum, full.AreaModeInfo[0].Name, full.AreaModeInfo[0].SpaceType,
             full.AreaModeInfo[1].Count, full.AreaModeInfo[1].SpaceType, full.AreaModeInfo[1].RemainCnt),
      "3 2 a -1 4 5 7");
}

TEST(StreamRoads, Junctions) {
  // The first lane and its sibling coil list are left empty on purpose, so that the filled entries
  // have to land at index 1 and not at 0.
  const auto state =
      Large<TrafficXinKong>("TrafficXinKong", R"("PedestrationNum":3,"LaneInfo":[{},{"Lane":4,"CarSpeed":5.5,
      "Coils":[[],[{"CarId":6},{"CarId":7,"CarType":36,"Direction":0},{"CarId":8}]],"SolidLaneNum":[1,2],
      "VehicleNumByType":[3]}])");
  const auto& lane = state->LaneInfo[1];
  EXPECT_EQ(Values(state->PedestrationNum, state->LaneInfoNum, lane.Lane, lane.CarSpeed, lane.CoilsNum,
                   lane.SolidLaneNumNum, lane.SolidLaneNum[1], lane.VehicleNumByType[0]),
            "3 2 4 5.5 2 2 2 3");
  // Direction is stored one higher than sent: 0 becomes 1, which leaves 0 for a car that sends
  // none. CarType 36 reads as 0. Coils[2][0] staying 0 shows that the third car, 8, does not spill
  // into the next row.
  EXPECT_EQ(Values(lane.Coils[1][0].CarId, lane.Coils[1][0].Direction, lane.Coils[1][1].CarId, lane.Coils[1][1].CarType,
                   lane.Coils[1][1].Direction, lane.Coils[2][0].CarId),
            "6 0 7 0 1 0");
  const auto parked =
      Structure<TrafficParkingTimeout>("TrafficParkingTimeout", R"("InParkTime":0,"OutParkTime":86400)");
  // A time sent as 0 is the epoch itself, Year 1970, unlike an absent time, which leaves Year at 0
  // in other events.
  EXPECT_EQ(Values(parked.InParkTime.Year, parked.OutParkTime.Day), "1970 2");
  EXPECT_EQ(Structure<TrafficPLKTQueue>("TrafficPLKTQueue", R"("Info":[{},{"Lane":3}])").Info[1].Lane, 3u);
  const char* const faults = R"("PeripheralType":"RFIDOutage","AbnormalPeripheralList":["CameraOffLine","?"])";
  const auto fault = Structure<DeviceAbnormal>("DeviceAbnormal", faults);
  // The unknown name "?" still counts, so the list has 2 entries.
  EXPECT_EQ(Values(fault.PeripheralType, fault.AbnormalPeripheralListNum, fault.AbnormalPeripheralList[0]), "2 2 8");
  // PeripheralType must decode the same when no list comes with it.
  EXPECT_EQ(Structure<DeviceAbnormal>("DeviceAbnormal", R"("PeripheralType":"RFIDOutage")").PeripheralType, 2);
}

TEST(RadarRegions, Alarms) {
  // The text stops after the Objects key so that each event below can append its own value, a list
  // or something else.
  const std::string data = R"("AlarmType":"Warning","AlarmLevel":"Warning","ObjectType":5,"DetectRegion":[[1,2],[3]],
      "RFIDCardInfo":[{"CardId":"c"}],"Objects":)";
  const auto region =
      Large<ALARM_RADAR_REGIONDETECTION_INFO>("RadarRegionDetection", data + R"([{"ObjectType":"Vehicle"}])");
  // "Warning" becomes 2 as an AlarmType but 1 as an AlarmLevel, so the two keys need separate
  // tables. The point [3] is dropped, leaving one.
  EXPECT_EQ(Values(region->AlarmType, region->AlarmLevel, region->ObjectType, region->DetectRegionNum,
                   region->RFIDCardInfo[0].CardId, region->ObjectsNum, region->Objects[0].ObjectType),
            "2 1 5 1 c 1 2");
  const auto line = Large<ALARM_RADAR_LINEDETECTION_INFO>("RadarLineDetection", data + "{\"a\":1}");
  // Objects is a JSON object here and not a list, so nothing is read from it and the count is 0.
  EXPECT_EQ(Values(line->AlarmType, line->AlarmLevel, line->ObjectsNum), "2 1 0");
  const auto crowd =
      Structure<CrowdDetection>("CrowdDetection", R"("AlarmMask":7,"CrowdList":[{"Center":[1,2],"Radius":3}],
      "RegionList":[{"RegionID":4,"PeopleNum":5}])");
  EXPECT_EQ(Values(crowd.AlarmMask, crowd.CrowdListNum, crowd.CrowdList[0].Center.y, crowd.CrowdList[0].Radius,
                   crowd.RegionList[0].PeopleNum),
            "3 1 2 3 5");
  const auto stay = Structure<StayDetection>("StayDetection", R"("GroupID":3,"Count":4,"RealUTC":172800)");
  // 172800 seconds are two full days, so the date is the third.
  EXPECT_EQ(Values(stay.GroupID, stay.Count, stay.RealUTC.Day), "3 4 3");
}

TEST(TrafficCameras, Alarms) {
  // SpeedLimit lists the lower limit first, and both speed events must put 60 into LowerLimit and
  // 120 into UpperLimit.
  const char* const speeds = R"("Speed":130,"SpeedLimit":[60,120],"Lane":3)";
  const auto fast = Structure<TrafficOverSpeed>("TrafficOverSpeed", speeds);
  EXPECT_EQ(Values(fast.Speed, fast.UpperLimit, fast.LowerLimit, fast.Lane), "130 120 60 3");
  const auto slow = Structure<TrafficUnderSpeed>("TrafficUnderSpeed", speeds);
  EXPECT_EQ(Values(slow.Speed, slow.UpperLimit, slow.LowerLimit, slow.Lane), "130 120 60 3");
  // 15 is the highest reason shown to be kept. 16 falls back to 0, and so does a number sent as
  // text.
  for (const auto& [reason, kept] : {std::pair{"15", 15}, {"16", 0}, {"\"3\"", 0}}) {
    const std::string data = std::string(R"("State":"StrobeStop","StrobeActionReason":)") + reason;
    const auto gate = Structure<TrafficStrobeState>("TrafficStrobeState", data);
    EXPECT_EQ(Values(gate.Action, gate.State, gate.StrobeActionReason), Values(2, 5, kept));
  }
  const auto picture =
      Structure<TrafficPictureAnalyse>("TrafficPictureAnalyse", R"("Object":{"ObjectID":3},"AnalyseInfo":{
      "Object":{"ObjectID":4},"Vehicle":{"ObjectID":5}})");
  // Object appears at both levels and each copy keeps its own id. Vehicle is sent only inside
  // AnalyseInfo, so the outer one stays 0 and the 5 goes to AnalysedVehicle.
  EXPECT_EQ(Values(picture.Object.ObjectID, picture.Vehicle.ObjectID, picture.AnalysedObject.ObjectID,
                   picture.AnalysedVehicle.ObjectID),
            "3 0 4 5");
  const auto car = Structure<TrafficSuspiciousCar>("TrafficSuspiciousCar", R"("CarInfo":{"PlateNumber":"p"})");
  EXPECT_EQ(Values(car.State, car.CarInfo.szPlateNumber), "-1 p");
  const auto standing = Structure<VehicleStandingOverTime>("VehicleStandingOverTime", R"("Time":"2020-1-2 3:4:5",
      "EnclosureStatus":3)");
  // The date is read without leading zeros. EnclosureStatus 3 becomes 0, and dwSize must be 904
  // although the fragment does not send it.
  EXPECT_EQ(Values(standing.dwSize, standing.Time.Second, standing.UTCSeconds, standing.EnclosureStatus),
            "904 5 86400 0");
}
