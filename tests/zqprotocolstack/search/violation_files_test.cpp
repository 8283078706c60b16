/*
 * Checks the conditions and records for traffic offences and city management. List conditions hold
 * an operator code, the values and their count: 1 is written as "==" and 2 as "||", in front of
 * the values. Codes are turned into names on the way out and back on the way in, some of them
 * shifted by one.
 */
#include "zqprotocolstack/search/violation_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(ViolationFiles, Offences) {
  const auto r = std::make_unique<TrafficIllegalCondition>();
  r->TimeMode = 2;
  EXPECT_EQ(Json::Write(Sought(0x50014, *r)), Line(R"({"Channel":0,"DB":{"TrafficIllegal":null}})"));
  // A lone empty value drops the whole member, while the empty string among several colours keeps
  // its place.
  r->PlateNumber = {1, {""}, 1, {}};
  r->PlateColor = {2, {"A", "", "B"}, 3, {}};
  r->Event = {2, {1, 7, 3, 8}, 4, {}};
  r->Type = {1, {4}, 1, {}};
  // These names are not ASCII; they must match byte for byte, in the request as in the reply.
  const std::string parking = "\xCE\xA5\xB7\xA8\xCD\xA3\xB3\xB5", classB = "B\xC0\xE0" + parking;
  // Of the codes 1, 7, 3 and 8, code 7 becomes null in its place and 8 is dropped. Type is sent
  // one lower, 4 as 3.
  EXPECT_TRUE(Has(Sought(0x50014, *r), R"({"DB":{"TrafficIllegal":{"PlateNumber":"absent",
      "PlateColor":["||","A","","B"],"Event":["||",")" +
                                           parking + "\",null,\"" + classB + R"("],"Type":["==",3]}}})"));

  // On its own, code 7 leaves no name to search for, so the member is left out.
  r->Event = {1, {7}, 1, {}};
  EXPECT_TRUE(Has(Sought(0x50014, *r), R"({"DB":{"TrafficIllegal":{"Event":"absent"}}})"));

  CReqSearch search;
  const auto& file = Found<MEDIAFILE_TRAFFIC_ILLEGAL_INFO>(search, 0x50014, R"([{"FilePath":"p","Summary":
      {"TrafficIllegal":{"Channel":2,"Type":3,"Event":")" + classB + R"(","EventDate":60,"GroupID":4,"Md5":"m",
      "PlateNumber":"P"}}}])");
  // Type 3 is read back as 4, the reverse of the condition, and 60 seconds gives minute 1.
  EXPECT_EQ(Values(file.FilePath, file.Channel, file.Type, file.Event, file.EventDate.Minute, file.GroupID, file.Md5,
                   file.PlateNumber),
            "p 2 4 3 1 4 m P");
}

TEST(ViolationFiles, City) {
  const auto r = std::make_unique<IntelliCityMgrCondition>();
  r->TimeMode = 2;
  // Unlike the offence filter, which is null as a whole, this one keeps its members and writes
  // each as null.
  EXPECT_EQ(Json::Write(Sought(0x5001a, *r)),
            Line(R"({"Channel":0,"DB":{"IntelliCityMgr":{"Event":null,"PlateNumber":null}}})"));
  r->Event = {2, {1, 2}, 2, {}};
  r->PlateNumber = {1, {"P"}, 1, {}};
  EXPECT_TRUE(Has(Sought(0x5001a, *r),
                  R"({"DB":{"IntelliCityMgr":{"Event":["||","*","CrossLineDetection"],"PlateNumber":["==","P"]}}})"));
  CReqSearch search;
  const auto& file = Found<MEDIAFILE_INTELLIGENT_CITY_MANAGER_INFO>(
      search, 0x5001a,
      R"([{"SummaryNew":{"Value":{"Event":"CrossLineDetection","EventCode":"c",
      "MosaicPicInfo":)" +
          ListOf(17, R"({"MosaicPicPath":"m","GroupID":2})") +
          R"(,"OriginalPicInfo":[{"OriginalPicLength":3}],"TrafficCar":{"ParkingDuration":4},
      "PresetName":"n","ViolationDuration":5}}}])");
  // Seventeen pictures are sent and 16 kept, so index 15 is the last one. HasTrafficCar is set
  // because the reply holds that object.
  EXPECT_EQ(Values(file.Event, file.Type, file.EventCode, file.MosaicPicInfoNum, file.MosaicPicInfo[15].PicPath,
                   file.MosaicPicInfo[15].GroupID, file.OriginalPicInfo[0].PicLength, file.HasTrafficCar,
                   file.TrafficCar.ParkingDuration, file.PresetName, file.ViolationDuration),
            "2 1 c 16 m 2 3 1 4 n 5");
}
