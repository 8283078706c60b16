#include "zqprotocolstack/record_sets/record_sets.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/record_sets/access_cards.h"
#include "zqprotocolstack/record_sets/access_logs.h"
#include "zqprotocolstack/record_sets/access_passages.h"
#include "zqprotocolstack/record_sets/device_records.h"
#include "zqprotocolstack/record_sets/record_fields.h"
#include "zqprotocolstack/record_sets/traffic_records.h"

struct Kept {  // a record that was read from JSON
  Kept(int32_t type, const Json::Value& sent) : set(*FindRecordSet(type, 0)), record(memory.allocate(set.record.size)) {
    const Context context{true, &memory};
    isGood = ReadRecord(set, {sent, context}, record);
  }
  Kept(int32_t type, const char* text) : Kept(type, Tree(text)) {}
  template <class T> T& as() { return *static_cast<T*>(record); }
  Json::Value sentBack(uint32_t keys = 0) {
    Json::Value written;
    const RecordKeys context(keys);
    set.record.map({&written, context}, record);
    return written;
  }

  const RecordSet& set;
  Arena memory;
  void* record;
  bool isGood;
};

TEST(RecordSets, Mistreated) {
  for (int32_t type = 1; type < 35; ++type) {
    if (!FindRecordSet(type, 0)) continue;
    SCOPED_TRACE(type);
    Kept kept(type, "{}");
    const Context context{true, &kept.memory};
    Json::Value all = Explore([&](Json::Value& tree) {
      const Filling filling(tree, kept.memory);
      kept.set.record.map({tree, context}, kept.record);
    });
    Mistreat(all, [&] { Kept(type, all).sentBack(); });
  }
}

// Reads each record and writes it. The members in the last column are written differently; those with "absent" are not
// written.
TEST(RecordSets, ThereAndBack) {
  struct Case {
    int32_t type;
    const char *record, *others;
  };
  const Case cases[] = {
      {1, R"({"RecNo":1,"MasterOfCar":"m","PlateNumber":"p","PlateType":"Other","PlateColor":"Blue","VehicleType":"Bus",
          "VehicleColor":"Red","BeginTime":"2024-01-02 03:04:05","CancelTime":"2025-01-02 03:04:05","Province":"z",
          "AuthorityList":{"OpenGate":true},"Location":3,"CustomParkNo":"c","CardID":"d"})",
       R"({"RecNo":"absent","CardID":"absent","PlateType":"Unknown"})"},
      {2, R"({"ControlledType":"FocalCar","ControlledRouteID":4})",
       R"({"MasterOfCar":"","PlateNumber":"","PlateType":"Unknown","PlateColor":"Other","VehicleType":"Other",
           "VehicleColor":"Other","BeginTime":"0000-00-00 00:00:00","CancelTime":"0000-00-00 00:00:00","Province":""})"},
      {3, R"({"Channel":1,"StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 04:04:05","TitleInfo":{"no":2,"num":3,
          "discNum":4,"name":"n","place":"p","police":["a","b"],"suspect":["c"],"memo":"m","videoName":"v",
          "clonePerson":"e"}})",
       "{}"},
      {5, R"({"RecNo":1,"CreateTime":1704164645,"UserID":"u","OpenDoorPassword":"o","AlarmPassword":"a","Doors":[1,2],
          "VTOPosition":"v","TimeSections":[3],"ValidDateStart":"20240102 030405","ValidDateEnd":"20250102 030405",
          "ValidCounts":4,"CitizenIDNo":"c"})",
       R"({"RecNo":"absent"})"},
      {7, R"({"RecNo":1,"Doors":[1,2],"DateStart":"2024-01-02 03:04:05","DateEnd":"2025-01-02 03:04:05","Enable":true,
          "HolidayNo":"h","Name":"n"})",
       R"({"RecNo":"absent"})"},
      {8,
       R"({"RecNo":1,"Channel":2,"Lane":3,"Vehicles":4,"AverageSpeed":0.5,"TimeOccupyRatio":1.5,"SpaceOccupyRatio":2.5,
          "SpaceHeadway":3.5,"TimeHeadway":4.5,"LargeVehicles":5,"MediumVehicles":6,"SmallVehicles":7,"BackOfQueue":5.5,
          "PasserbyVehicles":8})",
       R"({"RecNo":"absent","PasserbyVehicles":"absent"})"},
      {9,
       R"({"RecNo":1,"CreateTime":1704164645,"CallType":"outgoing","EndState":"Missed","PeerNumber":"p","PeerType":"VTS",
          "LocalNumber":"l","TalkTime":2,"MessageTime":3,"PicturePath":"q"})",
       R"({"RecNo":"absent","CallType":"Outgoing"})"},
      {10, R"({"RecNo":1,"CreateTime":1704164645,"UserID":"u","Online":true,"Address":"a","Port":2,"VideoTalkState":5,
          "OnlineTime":1704164645,"OfflineTime":"2025-01-02 03:04:05","DevType":"DigitVTO","SupportLock":0,
          "MonitorState":1})",
       R"({"RecNo":"absent","Online":1,"VideoTalkState":"Talking","OnlineTime":"2024-01-02 03:04:05",
          "MonitorState":"absent"})"},
      {11,
       R"({"RecNo":1,"CreateTime":1704164645,"FirstName":"a","FamilyName":"b","VTShortNumber":"c","VTMiddleNumber":"d",
          "VTLongNumber":"e","VTNetAddress":"f","VTOPosition":"g","VTSlaveBindMode":1,"VTSlaveAddress":"h","NickName":"i",
          "Notes":"j","Type":"VTO","RegisterType":"local","VTHPassword":"k","VTOBuilding":"l","VTOUnit":"m",
          "GroupNumber":"n","VTSlaveId":2,"VTSlavePort":3,"MemberNames":["o","p"]})",
       R"({"RecNo":"absent","Nickname":"i"})"},
      {12, R"({"RecNo":1,"CreateTime":1704164645,"IssueTime":"2024-01-02 03:04:05","Title":"t","Content":"c","User":"u",
          "ExpirTime":"2025-01-02 03:04:05","State":5,"ReadFlag":1,"BackgroundPicture":2,"Type":"y"})",
       R"({"RecNo":"absent","State":3})"},
      {13,
       R"({"RecNo":1,"CreateTime":1704164645,"Channel":2,"SenseMethod":"CarbonMonoxideAlarm","RoomNumber":"r","ReadFlag":1,
          "Notes":"n"})",
       R"({"RecNo":"absent"})"},
      {14,
       R"({"RecNo":1,"SaleTime":"2024-01-02 03:04:05","Name":"n","Source":"Restaurant","URL":"u","Price":12,"ID":"i",
          "Bargain":0})",
       R"({"RecNo":"absent","Price":12.0})"},
      {15, R"({"RecNo":1,"StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 04:04:05","Hospital":"h",
          "Office":"Stomatology","OfficeNumber":"o","DoctorName":"d","ID":"i"})",
       R"({"RecNo":"absent"})"},
      {17, R"({"Longitude":1.5,"Latitude":2.5,"PlaceName":"p","Radius":"r"})", "{}"},
      {18, R"({"RecNo":1,"ResidentName":"r","CardNo":"c","ValidDateStart":"2024-01-02 03:04:05",
          "ValidDateEnd":"2025-01-02 03:04:05","IC":"i"})",
       R"({"RecNo":"absent"})"},
      {20, R"({"RecNo":1,"QRCode":"q","LeftTimes":2,"ValidDateStart":"20240102 030405","ValidDateEnd":"20250102 030405",
          "RoomNumber":"r","UserID":"u"})",
       R"({"RecNo":"absent"})"},
      {21, R"({"RecNo":1,"Match":true,"DevID":2,"CardID":"a","CardType":3,"CardProvince":4,"PlateNumber":"b",
          "ProductionDate":"c","CarType":5,"Power":6,"Displacement":7,"AntennaID":8,"PlateType":9,"InspectionValidity":"d",
          "InspectionFlag":10,"MandatoryRetirement":11,"CarColor":12,"ApprovedCapacity":13,"ApprovedTotalQuality":14,
          "ThroughTime":1704164645,"UseProperty":15,"PlateCode":"e","PlateSN":"f"})",
       R"({"RecNo":"absent","Match":1})"},
      {22, R"({"RecNo":1,"UserName":"u","UserPassword":"p","Mac":"m","Note":"n"})", R"({"RecNo":"absent"})"},
      {25, R"({"RecNo":1,"CreateTime":1704164645,"UserID":"u","CommonPassword":"c","VTONumber":"v","Doors":[2,3],
          "ValidFrom":"2024-01-02 03:04:05","ValidTo":"2025-01-02 03:04:05","UseTimes":4,"LeftTimes":5})",
       R"({"RecNo":"absent"})"},
      {27, R"({"RecNo":1,"ID":"a","DoctorID":["b","c"],"CitizenID":"d","Name":"e","Sex":2,"Age":3,"Type":4,
          "RoomNumber":"12345678901234567890","BedNumber":"g","Level":5,"InUTC":1704164645,"OutUTC":1704164646,
          "AdviceInfo":"h","ExpenseInfo":"i","SurgeryInfo":"j","DeviceCode":"k","Intro":"l","CareLabels":["m"],
          "DietLabels":["n"],"DiagnosisInfo":"o","AllergyInfo":"p","UserLabelColor":"q","UserTypeName":"r","AgeStr":"s",
          "UserOrder":"t","UserQrcode":"u","UserCards":["v"],"DepartmentName":"w"})",
       "{}"},
      {28,
       R"({"RecNo":1,"DeviceCode":"a","DeviceName":"b","CallNumber":"c","RoomNumber":"d","BedNumber":"e","DeviceType":2,
          "Address":"f","UserName":"g","Password":"h","HostCode":["i"],"OnlineStatus":3,"DeviceOrder":"j",
          "DeviceColorLabel":"k","DeviceLevel":0})",
       "{}"},
      {29, R"({"RecNo":1,"BlockId":2,"CreateTime":"2024-01-02 03:04:05","CardNo":"a","CardName":"b","CardType":25,
          "UserID":"c","Type":"Exit","Status":true,"Method":48,"Door":3,"ReaderID":"d","ErrorCode":4,"Similarity":5,
          "SnapFaceURL":"e","RecordType":2,"ConsumptionAmount":6,"RechargeAmount":7,"TransactionSerialNumber":"f"})",
       R"({"RecNo":"absent","BlockId":"absent","CreateTime":1704164645,"CardType":"absent","Type":2,
          "Status":"absent"})"},
      {32, R"({"RecNo":1,"IP_SIP":"i","UserName":"u","Password":"p","URL":"r"})", R"({"RecNo":"absent"})"},
      {33,
       R"({"RecNo":1,"DeviceNumber":"a","DeviceName":"b","URL":"c","UserName":"d","Password":"e","Display":2,"UTC":3})",
       R"({"RecNo":"absent"})"},
      {34, R"({"RecNo":1,"VideoUrlSrc":"a","VideoUrlDst":"","ActiveCallName":"c","PassiveCallName":"d","CallUTC":2,
          "HandleUTC":0,"HandleMethod":4,"DuringCallTime":0,"UUID":"e"})",
       R"({"RecNo":"absent","VideoUrlDst":"absent","HandleUTC":"absent"})"},
  };
  for (const Case& c : cases) {
    Json::Value expected = Json::TypeObject;
    for (const Json::Value& from : {Tree(c.record), Tree(c.others)})
      for (const char* name : from.getMemberNames())
        if (Tree(c.others).isMember(name) ? Json::Write(Tree(c.others)[name]) != "\"absent\"\n" : true)
          expected[name] = from[name];
    EXPECT_EQ(Json::Write(Kept(c.type, c.record).sentBack()), Json::Write(expected)) << c.type;
  }
  EXPECT_EQ(Values(Kept(7, "null").isGood, Kept(8, "null").isGood), "0 1");
}

TEST(RecordSets, Cards) {
  const std::string card =
      R"({"CreateTime":1704164645,"CardNo":"a","UserID":"b","CardStatus":1,"CardType":2,"Password":"c",
      "Doors":)" +
      ListOf(40, "7") + R"(,"TimeSections":[3],"UseTime":4,"ValidDateStart":"2024-01-02 03:04:05",
      "ValidDateEnd":"2025-01-02 03:04:05","IsValid":true,"FirstEnter":true,"CardName":"d","VTOPosition":"e","Handicap":true,
      "FaceData":["f"],"DynamicCheckCode":"g","RepeatEnterRoute":[5],"RepeatEnterRouteTimeout":6,"CitizenIDNo":"h",
      "SpecialDaysSchedule":[7],"UserType":8,"Floors":["12","123"],"Section":"i","Score":9,"CompanyName":"j","SectionID":10,
      "Sex":"Female","Role":"k","ProjNo":"l","ProjName":"m","BuilderName":"n","BuilderID":"o","BuilderType":"p",
      "BuilderTypeID":"q","PictureID":"r","ContractID":"s","WorkerTypeID":"t","WorkerTypeName":"u","PersonStatus":true,
      "Authority":2,"CompanionName":"v","CompanionCompany":"w","TempAuthDateStart":"2024-01-02 03:04:06",
      "TempAuthDateStop":"2024-01-02 03:04:07","SubUserID":"x","PhoneNumber":"y","PhotoPath":"z","Cause":"A",
      "CompanionCard":"B","CitizenAddress":"C","Birthday":"1990-02-03","DefaultFloor":"D","UserTimeSections":["E"],
      "WorkClass":"F","StartTimeInPeriodOfValidity":"2024-01-02 03:04:08","TestItems":11,"AuthOverdueTime":12,
      "GreenCNHealthStatus":3,"AllowPermitFlag":1,"RentState":5,"ConsumptionTimeSections":["1 08:00:00-17:30:00 2"],
      "MultiTimeSections":[{"Door":13,"TimeSections":[14]}]})";
  Kept kept(4, card.c_str());
  auto& r = kept.as<AccessCardRecord>();
  EXPECT_EQ(Values(r.Doors.Num, r.DoorsEx.Num, r.GreenCNHealthStatus, r.RentState), "32 40 4 6");
  r.UseDoorsEx = true;
  EXPECT_EQ(Json::Write(kept.sentBack()), Line(card));
  EXPECT_TRUE(Has(Kept(4, R"({"Floors":["12","1234"]})").sentBack(), R"({"Floors":"absent"})"));

  AccessCardFloors floors = {2, {"1", "1234567"}};
  r = {};
  r.pstuFloorsEx2 = &floors;
  r.UseFloorsEx2 = r.HasFingerprintPacket = true;
  r.FingerprintPacket.Length = 4;
  r.Authority = 5;
  EXPECT_TRUE(
      Has(kept.sentBack(), R"({"Doors":null,"RepeatEnterRoute":[],"MultiTimeSections":[],"Floors":["1","1234567"],
      "FingerprintPacket":{"Length":4,"Count":0,"DuressIndex":0},"FaceData":"absent","Authority":"absent",
      "AllowPermitFlag":"absent","RentState":"absent"})"));
  r.pstuFloorsEx2 = nullptr;
  EXPECT_TRUE(Has(kept.sentBack(), R"({"Floors":"absent"})"));
}

TEST(RecordSets, Passages) {
  const char* const shared =
      R"({"RecNo":1,"CardNo":"a","Password":"b","CreateTime":1704164645,"Status":1,"Method":8,"Door":2,
      "UserID":"c","URL":"d","AttendanceState":3,"Type":"Exit","ClassNumber":"e","PhoneNumber":"f","CardName":"g",
      "CitizenIDResult":true,"CitizenIDName":"h","CitizenIDSex":9,"CitizenIDEthnicity":4,"CitizenIDBirth":"1990-02-03",
      "CitizenIDAddress":"i","CitizenIDAuthority":"j","CitizenIDStart":"2020-01-02","CitizenIDEnd":"Endless",
      "SnapFaceURL":"k","CitizenPictureURL":"l","CitizenIDNo":"m","Sex":"Male","Role":"n","ProjNo":"o","ProjName":"p",
      "BuilderName":"q","BuilderID":"r","BuilderType":"s","BuilderTypeID":"t","PictureID":"u","ContractID":"v",
      "WorkerTypeID":"w","WorkerTypeName":"x","PersonStatus":true,"CompanionNames":["y","z"],"CompanionCards":["A","B"],
      "Mask":1,"FaceIndex":5,"LiftNo":6,"QRCode":"C","HSJCResult":7,"VaccinateFlag":8,"VaccineName":"D",
      "VaccinateDate":["E"],"TravelCodeColor":"Orange","PassingCity":["F"],"TrafficPlate":"G","HSJCReportDate":"H",
      "HSJCExpiresIn":9,"AntigenReportDate":"I","AntigenStatus":10,"AntigenExpiresIn":11,"CreateTimeRealUTC":12,
      "LocationName":"J","LocationAddress":"K","LocationType":"L","PassResult":13,"CustomerPWDType":0})";
  Kept kept(16, shared);
  auto& r = kept.as<AccessEventRecord>();
  Json::Value expected = Tree(shared);
  expected["DateTime"] = expected["CreateTime"];
  EXPECT_EQ(Json::Write(kept.sentBack(RecordKeys::Ethnicity)), Json::Write(expected));
  EXPECT_EQ(Values(r.Method, r.CitizenIDSex, r.Mask, r.CardType, r.TestItems, r.UserIDEx), "10 3 2 -1 -1 c");
  EXPECT_TRUE(Has(kept.sentBack(), R"({"CitizenIDMinzu":4,"CitizenIDEthnicity":"absent"})"));

  Kept told(16,
            R"({"DateTime":1704164645,"Method":0,"ReaderID":"a","CardType":1,"ErrorCode":2,"RecordURL":"b","Numbers":3,
      "SN":"c","HatType":4,"HatColor":"Brown","CurrentTemperature":36.5,"TemperatureUnit":1,"IsOverTemperature":true,
      "Score":5,"FaceCheck":6,"QRCodeIsExpired":2,"QRCodeState":"Not Cleared","QRCodeValidTo":"2024-01-02 03:04:05",
      "LiftCaller":4,"BlockId":7,"Section":"d","WorkClass":"e","TestItems":0,"HandValue":8,"LeftFootValue":9,
      "RightFootValue":10,"ESDResult":6,"RecordLocalUrl":"f","CheckOutType":"g","CheckOutCause":"h",
      "CompanionCards":["i","j"],"CitizenIDEnd":"2030-01-02","ObjectProperties":{"RedScarfResult":0}})");
  const auto& t = told.as<AccessEventRecord>();
  EXPECT_EQ(
      Values(t.CreateTime.Second, t.Method, t.ReaderID, t.CardType, t.ErrorCode, t.RecordURL, t.Numbers, t.SN,
             t.HatType, t.HatColor, t.CurrentTemperature, t.TemperatureUnit, t.IsOverTemperature, t.Score, t.FaceCheck),
      "5 1 a 1 2 b 3 c 4 11 36.5 1 1 5 6");
  EXPECT_EQ(
      Values(t.QRCodeIsExpired, t.QRCodeState, t.QRCodeValidTo.Second, t.LiftCaller, t.BlockId, t.Section, t.WorkClass,
             t.TestItems, t.HandValue, t.LeftFootValue, t.RightFootValue, t.ESDResult, t.RecordLocalUrl, t.CheckOutType,
             t.CheckOutCause, t.CompanionsNum, t.Companions[1].CompanionCards, t.CitizenIDEnd.Year, t.RedScarfResult),
      "2 2 5 4 7 d e 0 8 9 10 6 f g h 2 j 2030 1");
  EXPECT_TRUE(
      Has(told.sentBack(), R"({"RedScarfResult":0,"Mask":0,"CitizenIDEnd":"2030-01-02","CustomerPWDType":"absent",
      "ReaderID":"absent"})"));
}

TEST(RecordSets, Suspects) {
  Kept kept(3, R"({"TitleInfo":{"police":["","a"],"suspect":["b","c"],"ArgXYF":["d"]}})");
  EXPECT_TRUE(
      Has(kept.sentBack(RecordKeys::Suspects), R"({"TitleInfo":{"police":["a"],"suspect":"absent","ArgXYF":["d"]}})"));
  EXPECT_TRUE(Has(Kept(3, "{}").sentBack(), R"({"TitleInfo":{"police":null,"suspect":null,"ArgXYF":"absent"}})"));
}

TEST(RecordSets, OnlyRead) {
  Kept sensor(
      19, R"({"RecNo":1,"time":1704164645,"ID":16777217,"Status":300,"ExceptionCode":2,"SwitchOn":3,"PowerVoltage":4,
      "PowerCurrent":5,"PowerValue":6,"ActualValue":7.5,"Name":"n","SenseMethod":"DoorMagnetism","Unit":"Percent"})");
  const auto& s = sensor.as<SensorRecord>();
  EXPECT_EQ(Values(s.nRecordNo, s.stuTime.Second, s.nID, s.byStatus, s.byExceptionCode, s.bySwitchOn, s.nPowerVoltage,
                   s.nPowerCurrent, s.nPowerValue, s.dbActualValue, s.szName, s.emSenseMethod, s.emUnit),
            "1 5 16777217 44 2 3 4 5 6 7.5 n 0 3");
  Kept other(19, R"({"ID":33554433,"SenseMethod":"DoorMagnetism"})");
  EXPECT_EQ(other.as<SensorRecord>().emSenseMethod, -1);

  Kept alarm(23, R"({"RecNo":1,"UserID":"u","EventCode":"Duress","DevAddrs":2,"IndexNum":3,"Method":"Card",
      "Time":"2024-01-02 03:04:05","ReaderID":"r","CreateTimeRealUTC":1704164646})");
  const auto& a = alarm.as<AccessAlarmRecord>();
  EXPECT_EQ(Values(a.RecNo, a.UserID, a.EventCode, a.DevAddrs, a.IndexNum, a.Method, a.Time.Second, a.ReaderID,
                   a.CreateTimeRealUTC.Second),
            "1 u 4 2 3 3 5 r 6");

  Kept door(24, R"({"RecNo":1,"CreateTime":1704164645,"Status":"OpenAlways","URL":"u","DoorIndex":2})");
  const auto& d = door.as<DoorStatusRecord>();
  EXPECT_EQ(Values(d.RecNo, d.CreateTime.Second, d.Status, d.URL, d.DoorIndex), "1 5 4 u 2");

  Kept push(26, R"({"RecNo":1,"CreateTime":2,"ServerType":"Android","EventName":"e","Code":319356962,"Channel":3,
      "AppRegisterID":"r","AppID":"a","DevName":"d"})");
  const auto& p = push.as<AppPushRecord>();
  EXPECT_EQ(Values(p.nRecordNo, p.nCreateTime, p.emServerType, p.szEventName, p.emEventCode, p.nChannel,
                   p.szAppRegisterID, p.szAppID, p.szDevName),
            "1 2 2 e 10 3 r a d");
  EXPECT_EQ(Values(MapPushEventCode(0x130900ff), MapPushEventCode(0x13090008)), "25 0");

  Kept snap(30, R"({"RecNo":1,"CreateTime":2,"Time":3,"Event":4,"Lane":5,"PlateNumber":"a","DetailedAddress":"b",
      "Location":"c","Country":"d","PlateSize":"e","IP":"f","RedAttribute":2,"Category":"SUV","PlateColor":"Other",
      "VehicleColor":"","JunctionDirection":5,"SnapSource":"Coil","Helmet":2,"HumanNum":6})");
  const auto& t = snap.as<TrafficSnapRecord>();
  EXPECT_EQ(Values(t.nRecordNo, t.nCreateTime, t.nTime, t.nEvent, t.nLane, t.szPlateNumber, t.szDetailedAddress,
                   t.szLocation, t.szCountry, t.szPlateSize, t.szIP),
            "1 2 3 4 5 a b c d e f");
  EXPECT_EQ(Values(t.nRedAttribute, t.nBlackAttribute, t.emCategory, t.emPlateColor, t.emVehicleColor,
                   t.nJunctionDirection, t.emSnapSource, t.nHelmet, t.nHumanNum),
            "-1 0 27 29 0 2 1 2 6");

  Kept serial(31, R"({"RecNo":1,"CreateTime":2,"Serial":"s"})");
  const auto& n = serial.as<SerialRecord>();
  EXPECT_EQ(Values(n.nRecordNo, n.nCreateTime, n.szSerial), "1 2 s");
}
