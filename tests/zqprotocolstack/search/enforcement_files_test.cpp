/*
 * Checks the searches for police files, mobile devices and police vehicles, first the JSON that a
 * condition is written to, then the record read from a reply. Each test uses its own CReqSearch,
 * and one kind number picks both the request's layout and the record's. The vehicle test also
 * covers a condition that can't be written.
 */
#include "zqprotocolstack/search/enforcement_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(EnforcementFiles, Police) {
  // VideoStream 13 is written as "Extra12", one less than the code. CrimeType 0 and the empty SN
  // are still sent.
  EXPECT_EQ(
      Json::Write(Sought(
          0x5000a, PoliceFileCondition{.Types = 1, .VideoStream = 13, .Policeman = "p", .CrimeTag = 2, .TimeMode = 2})),
      Line(R"({"Channel":0,"VideoStream":"Extra12","Types":["jpg"],
                "DB":{"Police":{"Policeman":"p","CrimeType":0,"CrimeTag":2,"SN":""}}})"));
  CReqSearch search;
  const auto& file = Found<PoliceFileInfo>(search, 0x5000a, R"([{"StartTimeRealUTC":"2024-01-02T03:04:05Z",
      "EndTimeRealUTC":"2024-01-02T03:04:06Z","StartTime":"2024-01-02 05:04:05",
      "Summary":{"Police":{"CrimeType":1,"CrimeTag":2,"Comment":"c"}}}])");
  // The reply also has a local StartTime at 05, but with the real UTC times present StartTime.Hour
  // stays 0 and only StartTimeRealUTC is filled, with hour 3.
  EXPECT_EQ(Values(file.HasRealUTC, file.StartTimeRealUTC.Hour, file.StartTime.Hour, file.CrimeType, file.CrimeTag,
                   file.Comment),
            "1 3 0 1 2 c");
}

TEST(EnforcementFiles, MobileDevices) {
  const auto r = std::make_unique<MobileEnforceCondition>();
  // With this value the request has no key for the upload flag.
  r->uploadFlag = UINT32_MAX;
  r->TypesNum = 2;
  r->Types[0] = 6;
  r->Types[1] = 9;
  // The count alone decides the length of the list, so an unset serial number goes out as [""].
  r->SerialNoNum = 1;
  r->HasCollectTime = r->CollectTimeIsUTC = true;
  r->TimeMode = 2;
  // Flags[0] is left at 0, which is written as "Timing".
  r->FlagsNum = 1;
  std::strcpy(r->PoliceID, "p");
  EXPECT_EQ(Json::Write(Sought(0x5001c, *r)), Line(R"({"Channel":0,"Types":["mp4",""],"SerialNo":[""],
      "CollectStartTimeRealUTC":"0000-00-00 00:00:00","CollectEndTimeRealUTC":"0000-00-00 00:00:00",
      "Flags":["Timing"],"PoliceID":"p"})"));
  CReqSearch search;
  const auto& file = Found<MEDIAFILE_MOBILE_ENFORCE_INFO>(search, 0x5001c, R"([{"Length":1,"FileType":"m4v",
      "CollectTimeRealUTC":"2024-01-02T03:04:05Z","Flags":["Timing","?","Card"],"Uid":"u","CaseCode":"c","Md5":"m",
      "Attachments":["1","2","3","4","5","6"]}])");
  // An unknown flag keeps its place as -1, so "Card" stays third. Six attachments come in and five
  // are kept, the last being "5".
  EXPECT_EQ(
      Values(file.Length, file.FileType, file.CollectTimeRealUTC.Hour, file.FlagsNum, file.Flags[0], file.Flags[1],
             file.Flags[2], file.Uid, file.CaseCode, file.Md5, file.AttachmentsNum, file.Attachments[4]),
      "1 14 3 3 0 -1 14 u c m 5 5");
}

TEST(EnforcementFiles, Vehicles) {
  const auto r = std::make_unique<PoliceVehicleCondition>();
  r->TimeMode = 2;
  r->EventsNum = 1;
  r->Events[0] = 1;
  std::strcpy(r->PoliceVehicleData.Uid, "u");
  const std::string numbers = R"("RecordStartTime":0,"EventTime":0,"RecordStartUTC":0,"RecordEndUTC":0,
      "UploadStartUTC":0,"UploadEndUTC":0,"FileLength":0,"RecNo":0)";
  EXPECT_EQ(Json::Write(Sought(0x50025, *r)), Line(R"({"Channel":0,"Flags":["*"],"Events":["*"],
      "PoliceVehicleData":{"Uid":"u",)" + numbers + "}}"));
  // The alert is held by pointer. Without one the request above has no alert keys; with one they
  // join the PoliceVehicleData object itself, and the empty FileName is left out.
  PoliceAlertInfo alert = {.AlertLevel = 3, .AlertTel = "t"};
  r->PoliceVehicleData.Alert = &alert;
  EXPECT_TRUE(Has(Sought(0x50025, *r),
                  R"({"PoliceVehicleData":{"AlertTime":0,"AlertLevel":3,"AlertTel":"t","FileName":"absent"}})"));
  // A negative count makes Serialize fail: it returns null and sets the length to 0, which is why
  // length starts at 1.
  r->EventsNum = -1;
  CReqSearch search;
  search.SetCondition({}, 0x50025, r.get());
  int length = 1;
  EXPECT_EQ(search.Serialize(&length), nullptr);
  EXPECT_EQ(length, 0);

  const auto& file = Found<MEDIAFILE_POLICE_VEHICLE_INFO>(search, 0x50025, R"([{"CutLength":10,"Length":20,
      "HighLength":1,"Repeat":2,"Uid":"v","VideoKeyEncryptionKeyIds":["k"],"PoliceVehicleData":{"Uid":"u","RecNo":3,
      "AlertLevel":4,"VideoKeyEncryptionKeyIds":["a"]}}])");
  // CutLength 10 wins over Length 20, and HighLength counts units of 2^32, so FileLength is
  // 4294967296 + 10 = 4294967306. The file's key ids and the alert's stay apart.
  EXPECT_EQ(Values(file.Length, file.FileLength, file.Repeat, file.Uid, file.VideoKeyEncryptionKeyIds[0],
                   file.PoliceVehicleData.Uid, file.PoliceVehicleData.RecNo, file.Alert.AlertLevel,
                   file.Alert.VideoKeyEncryptionKeyIds[0]),
            "10 4294967306 2 v k u 3 4 a");
}
