/*
 * Reads JSON texts into many kinds of records, from GPS positions to storage points, and writes
 * some of them back. A Parsed record is zeroed before it is read, so an expected 0 can mean that
 * nothing was taken, while -1 was put there by the reader. Lists that are longer than the array of
 * a record are cut, and the count tells what was kept. The tests of GPS, ranges, mobile dialling
 * and status have twins in files of their own, so a changed expectation has to be changed there
 * too.
 */
#include "Mapping/resolution.h"
#include "Mapping/serial.h"
#include "zqprotocolstack/records/analysis_task.h"
#include "zqprotocolstack/records/check_record.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/mobile_dial.h"
#include "zqprotocolstack/records/ranges.h"
#include "zqprotocolstack/records/status.h"
#include "zqprotocolstack/records/storage_point.h"
#include "zqprotocolstack/records/vehicle.h"
#include "zqprotocolstack/records/x_ray.h"

TEST(Gps, Degrees) {
  const Context reading{true};
  // Each row has a text and what the two conversions make of it. For 30.5 minutes the whole result
  // is 120 + 30.5 / 60 = 120.508333 degrees, while the real one drops the half minute. A list of
  // two numbers, a bare number and negative degrees give 0. The last row checks that the whole
  // result stops at the largest uint32_t instead of wrapping.
  const std::tuple<const char*, uint32_t, double> lists[] = {{"[120,30,0]", 120500000, 120500000},
                                                             {"[120,30.5,0]", 120508333, 120500000},
                                                             {"[120,30]", 0, 0},
                                                             {"120.5", 0, 0},
                                                             {"[-10,0,0]", 0, 0},
                                                             {"[1e300,0,1e300]", 4294967295, 1e300 / 3600 * 1e6}};
  for (const auto& [text, whole, real] : lists) {
    const Json::Value tree = Tree(text);
    EXPECT_EQ(GpsDmsToMicrodegrees(Fields(tree, reading)), whole) << text;
    EXPECT_DOUBLE_EQ(GpsDmsToDouble(Fields(tree, reading)), real) << text;
  }
  const Context writing{false};
  Json::Value tree;
  // Takes degrees, whereas the conversions above return millionths of them.
  DoubleToGpsDms(Fields(&tree, writing), 120.5083);
  EXPECT_EQ(Json::Write(tree), Line("[120,30,29.88]"));
}

TEST(Gps, Position) {
  Parsed<GpsInfo> r("{\"AntennasStatus\":5,\"AlarmPoints\":" + ListOf(200, "25") +
                    R"(,"Time":[2024,1,2,3,4],"Source":"InertialNavigation","Longitude":[1,0,0]})");
  // Only 128 of the 200 alarm points fit, so index 127 is the last one. A Time of five numbers is
  // not taken and stays 0.
  EXPECT_EQ(Values(r->AntennasStatus, r->AlarmPointsNum, r->AlarmPoints[127], r->Time[0], r->Source, r->Longitude),
            "2 128 8473 0 1 1e+06");
}

TEST(Resolution, Names) {
  // Code and type are two numberings of the same names. The whole name has to match, so inner
  // spaces or a trailing ",1280" give 255 for both, and so does a null pointer.
  const std::tuple<const char*, int, int> names[] = {
      {"D1", 0, 0},          {"704x576", 1, 0},         {"720p", 27, 17},
      {"1600*1200", 24, 14}, {"1600 * 1200", 255, 255}, {"5_1M", 37, 27},
      {"960H", 38, 28},      {"DV720P", 41, 29},        {"3840x2160", 61, 49},
      {"", 255, 255},        {nullptr, 255, 255},       {"1280x720,1280", 255, 255}};
  for (const auto& [name, code, type] : names)
    EXPECT_EQ(Values(ResolutionCodeFromName(name), ResolutionTypeFromName(name)), Values(code, type)) << Values(name);
}

TEST(Serial, Attributes) {
  // The expected numbers are baud rate, data bits, parity and stop bits. The unknown rate 1234
  // gets code 10 and 9 data bits get code 4. A list of three is not read in part: all fields stay
  // 0.
  const std::pair<const char*, const char*> lines[] = {{R"([9600,8,"None","1"])", "5 3 0 0"},
                                                       {R"([115200,7,"Even","1.5"])", "9 2 2 1"},
                                                       {R"([1234,9,"none","3"])", "10 4 0 0"},
                                                       {R"([9600,8,"None"])", "0 0 0 0"}};
  for (const auto& [text, expected] : lines) {
    Parsed<SerialAttributes> r(text);
    EXPECT_EQ(Values(r->baudRateIndex, r->dataBitsIndex, r->parityIndex, r->stopBitsIndex), expected) << text;
  }
  // The initializer follows the order of declaration, which ends with the baud rate: 5 is written
  // as 9600, and 10, the code for unknown rates, as null.
  EXPECT_EQ(Written(SerialAttributes{3, 0, 0, 5}), Line(lines[0].first));
  EXPECT_EQ(Written(SerialAttributes{3, 0, 0, 10}), Line(R"([null,8,"None","1"])"));
}

TEST(Vehicle, Measured) {
  Parsed<WeighAndRadarInfo> r(R"({"MeasureTemper":{"LeftTemperature":36.5,"TemperatureUnit":"centigrade"},
      "RadarFreeStream":{"ABSTime":5000000000}})");
  // The unit "centigrade" is not recognised and gives -1. ABSTime is above 2^32, so its field must
  // be wider than 32 bits.
  EXPECT_EQ(Values(r->leftTemperature, r->temperatureUnit, r->radarAbsTime), "36.5 -1 5000000000");
  Parsed<AxleWeightInfo> axles(R"({"AxleNum":3,"AxleWeightInfo":[1,2,3,4],"AxleLengthInfo":[5,6,7]})");
  // Three axles have three weights and two lengths between them, so the fourth weight and the
  // third length are dropped.
  EXPECT_EQ(Values(axles->axleNum, axles->axleWeights[2], axles->axleWeights[3], axles->axleLengths[1],
                   axles->axleLengths[2]),
            "3 3 0 6 0");
  Parsed<VehicleMeasureInfo> measured(R"({"Dir":-1,"VehType":10})");
  EXPECT_EQ(Values(measured->Dir, measured->VehType), "2 0");
}

TEST(XRay, Package) {
  Parsed<XRayPackageInfo> r(R"({"PackageTag":"t","MainViewInside":)" +
                            ListOf(40, R"({"Type":"Gun","Grade":3,"CommonGrade":0,"BoundingBox":[1,2,3,4]})") +
                            R"(,"SlaveViewInside":[{"Type":"Sword"}]})");
  // The fixed array holds 32 items, while AllMainViewInside has all 40. "Sword" has no code of its
  // own, so TypeText is what keeps it for writing.
  EXPECT_EQ(Values(r->MainViewInsideNum, r->MainViewTotal, r->AllMainViewInside[39].Type, r->MainViewInside[0].Grade,
                   r->MainViewInside[0].CommonGrade, r->SlaveViewInside[0].Type, r->SlaveViewInside[0].TypeText),
            "32 40 3 -1 1 0 Sword");
  // The record is still as it was read, so the full list is written.
  EXPECT_EQ(TreeOf(*r)["MainViewInside"].size(), 40u);
  // After a change in the fixed array that array is written, which keeps the change but limits the
  // output to 32 items.
  r->MainViewInside[0].Grade = 1;
  EXPECT_EQ(TreeOf(*r)["MainViewInside"].size(), 32u);
  // UseLists selects the full lists even though the fixed array was changed.
  r->UseLists = 1;
  const Json::Value text = TreeOf(*r);
  EXPECT_EQ(text["MainViewInside"].size(), 40u);
  EXPECT_TRUE(Has(text["MainViewInside"][39], R"({"Type":"Gun","CommonGrade":0,"Grade":"absent"})"));
  EXPECT_TRUE(Has(text["SlaveViewInside"][0], R"({"Type":"Sword","CommonGrade":"absent"})"));
}

TEST(XRay, Waybill) {
  Parsed<WaybillInfo> r("{\"Number\":\"7\",\"IDCardInfo\":" + ListOf(20, "{\"Image\":" + ListOf(10, "{}") + "}") + "}");
  // Both levels are cut: 20 cards to 16, and 10 images of a card to 8.
  EXPECT_EQ(Values(r->IDCardInfoNum, r->IDCardInfo[15].ImageNum, r->IDCardInfo[0].Gender), "16 8 -1");
  // A count of -1 does not mean an empty list: all 16 entries are written.
  r->IDCardInfoNum = -1;
  const Json::Value text = TreeOf(*r);
  EXPECT_EQ(text["IDCardInfo"].size(), 16u);
  EXPECT_TRUE(Has(text["IDCardInfo"][0], R"({"Gender":"absent","Name":"absent"})"));
}

TEST(Ranges, WholeAndReal) {
  Parsed<ValueRange> r(R"({"Max":99.99,"Min":0,"Step":0.5,"Default":null})");
  EXPECT_EQ(Values(r->HasStep, r->HasDefault), "1 0");
  // The values are held as float, so 99.99 comes back as the nearest float. A null Default counts
  // as missing.
  EXPECT_TRUE(Has(TreeOf(*r), R"({"Max":99.98999786376953,"Step":0.5,"Default":"absent"})"));
  Json::Value whole;
  const Context writing{false};
  PacketRangeMaxMinDefaultStep(*r, Fields(&whole, writing));
  EXPECT_EQ(Json::Write(whole), Line(R"({"Max":99,"Min":0,"Step":0})"));
}

TEST(AnalysisTask, Files) {
  Parsed<NET_EMERGENCY_FILE_INFO> r(
      "{\"FileType\":\"jpg\",\"Format\":4,\"Uid\":\"u\",\"Flags\":" + ListOf(70, "\"Card\"") +
      ",\"VideoKeyEncryptionKeyIds\":" + ListOf(10, "\"k\"") + "}");
  // Of 70 flags 64 are kept, so index 63 is the last, and of 10 key ids 8. The uid and the key ids
  // are reached through extension.
  EXPECT_EQ(Values(r->fileType, r->format, r->flags[63], r->extension->uid, r->extension->keyIdCount), "5 0 4 u 8");
  Parsed<RuleIdentity> rule(R"({"Type":"CrossLineDetection","Class":"Normal"})");
  EXPECT_EQ(Values(rule->ruleType, rule->eventTypeCode), "CrossLineDetection 2");
}

TEST(MobileDial, BothWays) {
  Parsed<MobileDialConfig> r(R"({"Enable":true,"APN":"mine","AuthMode":"PAP","3GFluxTactic":1,"WorkMode":"LTE",
      "TimeSection":[["1 08:00:00-18:30:00"]],"SIM2":{"APN":"CMNET"}})");
  // The codes differ from the numbers in the JSON: 3GFluxTactic 1 is held as 2, and must be
  // written as 1 again.
  EXPECT_EQ(Values(r->Enable, r->AccessPoint.APN, r->AccessPoint.APNText, r->FluxTactic, r->WorkMode,
                   r->TimeSection[0][0].EndMinute, r->SIM2.AccessPoint.APN),
            "1 0 mine 2 14 30 2");
  EXPECT_TRUE(Has(TreeOf(*r), R"({"Enable":true,"APN":"mine","AuthMode":"PAP","3GFluxTactic":1,"WorkMode":"LTE",
      "Index":"absent","Day3GFluxTactic":"absent","SIM2":{"APN":"CMNET","AuthMode":"absent"}})"));
}

TEST(StoragePoint, BothWays) {
  Parsed<StoragePoint> r(R"({"Order":"Descent","FTP":true,"Remote":"NAS"})");
  EXPECT_EQ(Values(r->Local, r->Order, r->FTP, r->CompressBefore), "-1 2 1 -1");
  // Local and CompressBefore are held as -1 and left out, but the other switches that the input
  // lacked are written as false.
  EXPECT_EQ(Written(*r), Line(R"({"AutoSync":false,"Custom":false,"FTP":true,"LocalForEmergency":false,
      "Order":"Descent","Remote":"NAS","USB":false})"));
}

TEST(Status, Small) {
  Parsed<DiskHealthItem> disk(R"({"Sync":-3,"Raw":"r"})");
  // A negative Sync such as -3 becomes -1.
  EXPECT_EQ(Values(disk->Sync, disk->Raw), "-1 r");
  Parsed<PassengerInfo> passenger(R"({"DepartureTime":"2024/03/01 08:15:00"})");
  EXPECT_EQ(Values(passenger->DepartureTime.Day, passenger->DepartureTime.Minute), "1 15");

  const Json::Value names = Tree(R"(["SystemConfig","UserAccount","Storage","system","SystemLog","EventPlayback",
      "RecordConfig","Storage"])");
  const Context reading{true};
  int32_t list[10], count;
  // The result counts all 8 names, count only those stored. "system" in lower case is unknown and
  // the second "Storage" is a duplicate, so 6 remain, in the order of the input.
  EXPECT_EQ(ParseKeywordCategoryList(Fields(names, reading), list, 10, &count), 8);
  EXPECT_EQ(Values(count, list[0], list[1], list[2], list[3], list[4], list[5]), "6 1 6 3 7 8 5");
}
