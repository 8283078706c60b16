// A notification of 20 traffic events, as structures through the callback, beside RapidJSON's bare parse of its text.
#include <benchmark/benchmark.h>
#include <rapidjson/document.h>

#include <string>

#include "client.h"

static std::string Object(int id, const char* type) {
  return R"({ "Action" : "Appear", "BoundingBox" : [ 2184, 3672, 4680, 6320 ], "Category" : "Motor", "Center" : [ 3432, )" +
         std::to_string(4996 + id) +
         R"( ], "Confidence" : 92, "CurrentSequence" : 1834711, "Image" : { "Height" : 612, )" +
         R"("Length" : 48211, "Offset" : 381204, "Width" : 1044 }, "MainColor" : [ 255, 255, 255, 0 ], "ObjectID" : )" +
         std::to_string(id) + R"(, "ObjectType" : ")" + type +
         R"(", "OriginalBoundingBox" : [ 812, 1204, 1740, 2080 ], "RelativeID" : 0, "Speed" : 64, "Text" : "Volkswagen" })";
}

static std::string Event(int i) {
  static const char* const Codes[] = {"TrafficRunRedLight", "TrafficOverLine", "TrafficOverSpeed", "TrafficTurnLeft",
                                      "TrafficParkingSpaceParking"};
  return R"({ "Action" : "Pulse", "Code" : ")" + std::string(Codes[i % 5]) +
         R"(", "Index" : 0, "Data" : { "Class" : "Traffic", "CommInfo" : { "Attachment" : [ { "Conf" : 88, "Rect" : [ 2904, 4120, )" +
         R"(3016, 4288 ], "Type" : "Pendant" } ], "Country" : "CN", "NTPCheckTime" : "Successful", "Seat" : [ { "SafeBelt" : )" +
         R"("WithSafeBelt", "Status" : [ "NotSmoking", "NotCalling" ], "SunShade" : "WithoutSunShade", "Type" : "Main" }, )" +
         R"({ "SafeBelt" : "WithoutSafeBelt", "SunShade" : "WithoutSunShade", "Type" : "Slave" } ], "SnapCategory" : "Motor" }, )" +
         R"("CountInGroup" : 3, "EventID" : )" + std::to_string(10211 + i) + R"(, "GroupID" : )" +
         std::to_string(514 + i) +
         R"(, "IndexInGroup" : 1, "LightState" : 1, "Lane" : 2, "Mark" : 0, "Name" : "Junction 4 north", "Object" : )" +
         Object(2 * i, "Plate") + R"(, "PTS" : 42949)" + std::to_string(67290 + 40 * i) +
         R"(.0, "RealUTC" : 1718870401, "Sequence" : 1, "Speed" : 64, "SpeedLimit" : [ 0, 60 ], "TrafficCar" : { "CapTime" : )" +
         R"("2024-06-20 08:00:01", "CarType" : "NormalCar", "Country" : "", "CustomParkNo" : "", "DefendCode" : )" +
         R"("7f3a9c2e51d04b6688aa", "DetailedAddress" : "", "DeviceAddress" : "Ring road 4, north", "Direction" : 2, )" +
         R"("DrivingDirection" : [ "Approach", "North", "South" ], "Event" : "TrafficOverSpeed", "Lane" : 2, )" +
         R"("LowerSpeedLimit" : 0, "MachineAddress" : "Ring road 4", "MachineGroup" : "", "MachineName" : "cam-17", )" +
         R"("OverSpeedMargin" : 10, "PhysicalLane" : 2, "PlateColor" : "Blue", "PlateNumber" : "A8K4)" +
         std::to_string(10 + i) +
         R"(", "PlateType" : "Normal", "RoadwayNo" : "0001", "SnapshotMode" : 0, "Speed" : 64, )" +
         R"("SubBrand" : 11, "UnderSpeedMargin" : 0, "UpperSpeedLimit" : 60, "VehicleColor" : "White", "VehicleLength" : 4.6, )" +
         R"("VehicleSign" : "Volkswagen", "VehicleSize" : "Light-duty", "ViolationCode" : "1352", "ViolationDesc" : "Speeding" }, )" +
         R"("UTC" : 1718870401, "UTCMS" : 120, "Vehicle" : )" + Object(2 * i + 1, "Vehicle") + " } }";
}

static const std::string& Notification() {
  static const std::string text = [] {
    std::string events;
    for (int i = 0; i < 20; ++i) events += (i ? ", " : "") + Event(i);
    return R"({ "EventList" : [ )" + events + " ] }";
  }();
  return text;
}

static void Count(uint32_t, void*, uint32_t, void*, int32_t, void* user) { ++*static_cast<int*>(user); }

static void Events(benchmark::State& state) {
  const std::string& text = Notification();
  int events = 0;
  for (auto _ : state) CLIENT_ParseAnalyzerEventData(text.c_str(), int32_t(text.size()), Count, &events);
  if (events != 20 * state.iterations()) state.SkipWithError("events are missing");
  state.SetBytesProcessed(int64_t(state.iterations() * text.size()));
}
BENCHMARK(Events);

static void EventsParsedByRapidJson(benchmark::State& state) {
  const std::string& text = Notification();
  for (auto _ : state) {
    rapidjson::Document document;
    document.Parse(text.c_str());
    if (document.HasParseError()) state.SkipWithError("no JSON");
    benchmark::DoNotOptimize(document);
  }
  state.SetBytesProcessed(int64_t(state.iterations() * text.size()));
}
BENCHMARK(EventsParsedByRapidJson);
