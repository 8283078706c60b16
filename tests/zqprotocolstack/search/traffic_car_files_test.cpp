/*
 * Checks the largest of the search conditions, that for passing cars, and the two records it can
 * return. The plain condition is also embedded in a second one that adds a list of channels and,
 * through pointers, event codes and extra fields. One reply text is read as both record types,
 * which shows what the extended record adds to the plain one.
 */
#include "zqprotocolstack/search/traffic_car_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(TrafficCarFiles, Condition) {
  TrafficCarCondition r = {};
  // Zero is a real value for group, lane and direction and is sent as a comparison; -1, used
  // below, leaves them out.
  EXPECT_EQ(Json::Write(Sought(0x50001, r)), Line(R"({"Channel":0,"Flags":["*"],"RandomAccess":false,
      "DB":{"TrafficCar":{"GroupID":["==",0],"Lane":["==",0],"Direction":["==",0]}}})"));
  r = {.StartTime = {2024, 1, 2, 3, 4, 5},
       .EndTime = {2024, 1, 2, 3, 4, 6},
       .Types = 1,
       .EventType = 24,
       .PlateNumber = "P",
       .UpperSpeed = 90,
       .LowerSpeed = 50,
       .HasSpeed = {1},
       .Breaking = 0x11,
       .GroupID = -1,
       .Lane = -1,
       .Flag = 255,
       .RandomAccess = 1,
       .FlagMask = 0x22,
       .Direction = -1,
       .Dirs = "a;b",
       .VehicleSign = "s",
       .BrandYear = 2020,
       .SafeBelt = 2,
       .Attachment = 6,
       .Category = 3};
  Json::Value sought = Sought(0x50001, r);
  // The filter is copied before DB is overwritten, so that it and the members around it can be
  // compared apart.
  const Json::Value car = sought["DB"]["TrafficCar"];
  sought["DB"] = 0;
  // Dirs is split at the semicolon. The two bits set in FlagMask 0x22 give two flag names.
  EXPECT_EQ(Json::Write(sought), Line(R"({"Channel":0,"StartTime":"2024-01-02 03:04:05",
      "EndTime":"2024-01-02 03:04:06","Types":["jpg"],"Dirs":["a","b"],"Flags":["Manual","BlackPlate"],"DB":0,
      "Events":["TrafficGate"],"RandomAccess":true})"));
  // The two bits of Breaking 0x11 give two names behind the "||" operator. Speed is a range with
  // the lower bound first. The event appears under two member names.
  EXPECT_EQ(Json::Write(car), Line(R"({"Events":["||","TrafficGate"],"Event":["||","TrafficGate"],
      "Breaking":["||","Retrograde","RunRedLight"],"PlateNumber":["==","P"],"Speed":["<>",50,90],"VehicleSign":"s",
      "BrandYear":2020,"SafeBelt":"WithSafeBelt","Attachment":["==","PerfumeBox"],"Category":"Bus"})"));

  const int32_t events[] = {9999, 2};
  TrafficCarConditionExtra extra = {
      .ViolationCode = "v", .TimeMode = 1, .HasViolationCode = {1}, .WithoutChannel = {1}};
  auto channels = std::make_unique<TrafficCarChannelsCondition>();
  channels->Car = r;
  // The condition only points at the event list and the extra fields, so both must outlive the
  // call that writes it.
  channels->Car.EventTypes = events;
  channels->Car.EventTypesNum = 2;
  channels->Car.Extra = &extra;
  channels->Channels[0] = 7;
  channels->ChannelsNum = 1;
  // The list replaces EventType 24, and its unknown code 9999 is dropped rather than sent empty.
  // TimeMode 1 switches to the real UTC members, and WithoutChannel removes the single Channel.
  EXPECT_TRUE(Has(Sought(0x50005, *channels), R"({"Channel":"absent","Channels":[7],"StartTime":"absent",
      "StartTimeRealUTC":"0000-00-00T00:00:00Z","Events":["CrossLineDetection"],
      "DB":{"TrafficCar":{"Events":["||","CrossLineDetection"],"ViolationCode":["==","v"],"Country":"absent"}}})"));
}

TEST(TrafficCarFiles, Found) {
  const std::string file = R"([{"Channel":1,"FilePath":"p","Type":"JPG","PicIndex":2,"Flags":["Mosaic"],"Partition":3,
      "Summary":{"TrafficCar":{"PlateNumber":"P","Speed":50,"Event":"TrafficJunction",
      "Breaking":["||","overline","Underpeed"],"Lane":4,"MachineAddress":"m","UTC":60,"DeviceAddress":"d",
      "SafeBelt":"Unknow","Calling":0,"Attachment":[{"Type":"Danger"}],"Category":"Bus","SunShade":"WithoutSunShade",
      "ClientID2":"c","UploadFlag2":5,"UploadTime2":61,"ExtraPlateNumber":["e"],"ExitTime":6,
      "ImageInfo":{"FilePath":"i","Length":7}}}}])";
  CReqSearch search;
  const auto& r = Found<TrafficCarFileInfo>(search, 0x50001, file);
  // The "||" in Breaking is skipped and the two names set one bit each, 8 + 2 = 10, whatever their
  // case. A missing Direction gives 8. UTC 60 is one minute past the epoch.
  EXPECT_EQ(Values(r.Channel, r.FilePath, r.Type, r.PicIndex, r.PictureType, r.Partition, r.PlateNumber, r.Speed,
                   r.EventsNum, r.Events[0], r.Breaking, r.Lane, r.Direction, r.MachineAddress, r.UTC.Minute),
            "1 p 1 2 1 3 P 50 1 23 10 4 8 m 1");
  const auto& ex = Found<TrafficCarFileInfoEx>(search, 0x50005, file);
  // Members ending in 2 fill the second upload slot, so 61 seconds shows there as second 1.
  // Calling is stored one higher than sent. The 4040 pins the size written to dwSize.
  EXPECT_EQ(Values(ex.dwSize, ex.Car.PlateNumber, ex.DeviceAddress, ex.SafeBelt, ex.Calling, ex.AttachmentNum,
                   ex.Attachment[0].Type, ex.Category, ex.SunShade, ex.Uploads[1].ClientID, ex.Uploads[1].UploadFlag,
                   ex.Uploads[1].UploadTime.Second, ex.ExtraPlateNumber[0], ex.ExitTime, ex.SceneImage.Length),
            "4040 P d 1 1 1 5 3 2 c 5 1 e 6 7");
}
