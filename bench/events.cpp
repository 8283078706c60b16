// A notification of 20 traffic events, as structures through the callback, beside RapidJSON's bare parse of its text.
#include <rapidjson/document.h>

#include <string>

#include "client.h"
#include "measure.h"

// Used twice in Event, for Object and for Vehicle, and expanded separately in each place. In both
// boxes the first two numbers come from a range below that of the last two, so they are always
// smaller.
static const std::string Object = R"({ "Action" : "Appear",
  "BoundingBox" : [ <0-4000>, <0-4000>, <4001-8191>, <4001-8191> ], "Category" : "<Motor|Bus|MidTruck|SUV>",
  "Center" : [ <2000-6000>, <2000-6000> ], "Confidence" : <60-100>, "CurrentSequence" : <1000000-1999999>,
  "Image" : { "Height" : <200-900>, "Length" : <9000-90000>, "Offset" : <0-999999>, "Width" : <200-1900> },
  "MainColor" : [ <0-255>, <0-255>, <0-255>, 0 ], "ObjectID" : <1-9999>, "ObjectType" : "<Plate|Vehicle>",
  "OriginalBoundingBox" : [ <0-900>, <0-900>, <901-1920>, <901-1920> ], "RelativeID" : 0, "Speed" : <5-140>,
  "Text" : "<Volkswagen|Toyota|Ford|Hyundai>" })";

// Vary writes no leading zeros, so the minutes and seconds of CapTime start at 10 to keep two
// digits. Adjacent placeholders can make one value: <3-12>.<0-9> becomes a real such as 7.4.
static const std::string Car = R"({ "CapTime" : "2024-06-20 08:<10-59>:<10-59>",
  "CarType" : "<NormalCar|TrustCar|SuspiciousCar>", "Country" : "", "CustomParkNo" : "",
  "DefendCode" : "7f3a<1000-9999>d04b<1000-9999>aa", "DetailedAddress" : "",
  "DeviceAddress" : "Ring road <1-9>, north", "Direction" : <0-7>,
  "DrivingDirection" : [ "<Approach|Leave>", "North", "South" ], "Event" : "TrafficOverSpeed", "Lane" : <0-5>,
  "LowerSpeedLimit" : 0, "MachineAddress" : "Ring road <1-9>", "MachineGroup" : "", "MachineName" : "cam-<10-99>",
  "OverSpeedMargin" : <0-20>, "PhysicalLane" : <0-5>, "PlateColor" : "<Blue|Yellow|White>",
  "PlateNumber" : "A<1000-9999>K<10-99>", "PlateType" : "Normal", "RoadwayNo" : "000<1-9>", "SnapshotMode" : 0,
  "Speed" : <5-140>, "SubBrand" : <0-99>, "UnderSpeedMargin" : 0, "UpperSpeedLimit" : <30-120>,
  "VehicleColor" : "<White|Black|Red|Gray>", "VehicleLength" : <3-12>.<0-9>,
  "VehicleSign" : "<Volkswagen|Toyota|Ford|Hyundai>", "VehicleSize" : "<Light-duty|Medium|Oversize>",
  "ViolationCode" : "<1000-1999>", "ViolationDesc" : "<Speeding|Red light|Wrong lane>" })";

// Object and Car are joined in with their placeholders unexpanded, so they must be defined above,
// and one call of Vary fills the whole event. A fixed prefix before a five-digit range keeps a
// number's length: PTS lies from 4294910000.0 to 4294999999.0, partly beyond the 32-bit limit of
// 4294967295.
static const std::string Event = R"({ "Action" : "Pulse",
  "Code" : "<TrafficRunRedLight|TrafficOverLine|TrafficOverSpeed|TrafficTurnLeft|TrafficParkingSpaceParking>",
  "Index" : 0, "Data" : { "Class" : "Traffic", "CommInfo" : {
  "Attachment" : [ { "Conf" : <50-100>, "Rect" : [ <0-4000>, <0-4000>, <4001-8191>, <4001-8191> ],
  "Type" : "<Pendant|TissueBox>" } ], "Country" : "CN", "NTPCheckTime" : "Successful",
  "Seat" : [ { "SafeBelt" : "<WithSafeBelt|WithoutSafeBelt>", "Status" : [ "<NotSmoking|Smoking>", "NotCalling" ],
  "SunShade" : "<WithSunShade|WithoutSunShade>", "Type" : "Main" }, { "SafeBelt" : "<WithSafeBelt|WithoutSafeBelt>",
  "SunShade" : "<WithSunShade|WithoutSunShade>", "Type" : "Slave" } ], "SnapCategory" : "Motor" },
  "CountInGroup" : 3, "EventID" : <10000-99999>, "GroupID" : <1-9999>, "IndexInGroup" : <1-3>, "LightState" : <0-2>,
  "Lane" : <0-5>, "Mark" : 0, "Name" : "Junction <1-40> <north|south|east|west>", "Object" : )" +
                                 Object + R"(, "PTS" : 42949<10000-99999>.0, "RealUTC" : 17188<10000-99999>,
  "Sequence" : 1, "Speed" : <5-140>, "SpeedLimit" : [ 0, <30-120> ], "TrafficCar" : )" +
                                 Car + R"(, "UTC" : 17188<10000-99999>, "UTCMS" : <0-999>, "Vehicle" : )" + Object +
                                 " } }";

static void Count(uint32_t, void*, uint32_t, void*, int32_t, void* user) { ++*static_cast<int*>(user); }

void MeasureEvents() {
  // Static and built once, since the tasks run after this function has returned.
  static const std::string text = [] {
    std::string events;
    for (int i = 0; i < 20; ++i) events += (i ? ", " : "") + Vary(Event);
    return R"({ "EventList" : [ )" + events + " ] }";
  }();
  Measure("Events/Quorin", text.size(), [] {
    int events = 0;
    CLIENT_ParseAnalyzerEventData(text.c_str(), int32_t(text.size()), Count, &events);
    // `events` is read right after the call, so every event must have reached Count by then. The
    // number must match the loop that builds the text, or the task counts as failed.
    return events == 20;
  });
  // Stops at the document: no members are read and no structures filled, unlike in the task above.
  Measure("Events/RapidJSON, parsed only", text.size(), [] {
    rapidjson::Document document;
    return !document.Parse(text.c_str()).HasParseError();
  });
}
