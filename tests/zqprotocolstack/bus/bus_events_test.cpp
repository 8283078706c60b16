#include "zqprotocolstack/bus/bus_events.h"

#include "zqprotocolstack/bus/bus_service.h"
#include "zqprotocolstack/check_request.h"

// The events that one notification brings.
struct Reports {
  struct Event {
    uint32_t number;
    std::vector<uint64_t> record;
    template <class T> const T& as() const {
      EXPECT_EQ(record.size(), sizeof(T) / 8);
      return *reinterpret_cast<const T*>(record.data());
    }
  };
  std::vector<Event> all;

  explicit Reports(const std::string& elements) {
    CReqBusAttach attach;
    const BusAttachInput in = {sizeof in,
                               [](uint64_t context, uint32_t number, void* record, uint32_t size, uint64_t user) {
                                 EXPECT_EQ(context, 7u);
                                 const auto* words = static_cast<const uint64_t*>(record);
                                 reinterpret_cast<Reports*>(user)->all.push_back({number, {words, words + size / 8}});
                               },
                               reinterpret_cast<uint64_t>(this)};
    attach.SetAttachInfo({}, in, 7);
    Json::Value root = Tree(R"({"method":"client.notifyBusInfo","params":{"info":)" + elements + "}}");
    Mistreat(root["params"]["info"][0]["Data"], [&] { attach.Deserialize(Json::Write(root).c_str(), 0); });
    all.clear();
    EXPECT_EQ(attach.Deserialize(Json::Write(root).c_str(), 0), 0);
  }
};

static Reports::Event Report(const std::string& code, const std::string& data, const std::string& more = "") {
  const Reports events(R"([{"Code":")" + code + "\",\"Data\":{" + data + "}" + more + "}]");
  EXPECT_EQ(events.all.size(), 1u) << code;
  return events.all.empty() ? Reports::Event{0, std::vector<uint64_t>(sizeof(BusExportSiteInfo) / 8)} : events.all[0];
}
static const std::string Utc = R"("UTC":1704424545,"GPS":{"Speed":3.5},"EventConfirm":true)";  // 2024-01-05 03:15:45

TEST(BusEvents, Order) {
  const Reports events(R"([{"Code":"curoil"},{"Code":"x"},{},{"Code":"LOWOIL"}])");
  ASSERT_EQ(events.all.size(), 2u);
  EXPECT_EQ(Values(events.all[0].number, events.all[0].as<CurOilInfo>().dwSize, events.all[1].number,
                   events.all[1].as<LowOilInfo>().dwSize),
            "7 4304 8 864");
}

TEST(BusEvents, Sites) {
  const std::string site =
      R"("SiteID":"s","SiteNum":1,"LineDirection":"around","LineID":"l","State":"Legal","SiteCount":2,"SiteName":"n",
         "Designation":"d","DataType":"realtime","FromMileage":3,"TotalMileage":4,"FromCostTime":5,"TotalCostTime":6,
         "ScheduleUniqueId":"u",)";
  const auto event = Report("BusImportSite", site + R"("ImportTime":"2023-02-03 04:05:06","ImportType":"GPS",)" + Utc);
  const auto& r = event.as<BusImportSiteInfo>();
  EXPECT_EQ(Values(r.SiteID, r.SiteNum, r.LineDirection, r.LineID, r.State, r.SiteCount, r.SiteName, r.Designation),
            "s 1 3 l 2 2 n d");
  EXPECT_EQ(Values(r.DataType, r.FromMileage, r.TotalMileage, r.FromCostTime, r.TotalCostTime, r.ScheduleUniqueId),
            "1 3 4 5 6 u");
  EXPECT_EQ(Values(r.RecordType, r.SiteTime.Year, r.SiteTime.UTC, r.UTC, r.GPS.Speed, r.EventConfirm),
            "2 2024 0 1704424545 3.5 1");

  const auto left = Report("BusExportSite", R"("ExportTime":"2023-02-03 04:05:06","ExportType":"Manual","TotalIn":7,
      "TotalOut":8,"CurrentPeople":9,"Subtotal":)" +
                                                ListOf(40, R"({"DevNum":1,"Inside":2,"Exited":3})"));
  const auto& e = left.as<BusExportSiteInfo>();
  EXPECT_EQ(Values(e.SiteTime.Year, e.SiteTime.Second, e.RecordType, e.TotalIn, e.TotalOut, e.CurrentPeople,
                   e.SubtotalNum, e.Subtotal[31].DevNum, e.Subtotal[31].Inside, e.Subtotal[31].Exited),
            "2023 6 1 7 8 9 32 1 2 3");
}

TEST(BusEvents, Oil) {
  const auto oil = Report("CurOil", Utc + R"(,"StartUTC":1672531200,"StartGPS":{"Speed":4.5},"CurOil":1,"OilTankage":2,
      "OilChange":-3,"CarNo":"c","SubOilList":[{"CurOilSub":4,"OilTankageSub":5,"OilChangeSub":6}])");
  const auto& r = oil.as<CurOilInfo>();
  EXPECT_EQ(Values(r.Time.Year, r.GPS.Speed, r.EventConfirm, r.StartTime.Year, r.StartGPS.Speed, r.CurOil, r.OilTankage,
                   r.OilChange, r.CarNo),
            "2024 3.5 1 2023 4.5 1 2 -3 c");
  EXPECT_EQ(
      Values(r.SubOilListNum, r.SubOilList[0].CurOilSub, r.SubOilList[0].OilTankageSub, r.SubOilList[0].OilChangeSub),
      "1 4 5 6");
  const auto low = Report("LowOil", R"("CurOil":1,"OilLine":2,"OilTankage":3,"CarNo":"c")");
  const auto& l = low.as<LowOilInfo>();
  EXPECT_EQ(Values(l.CurOil, l.OilLine, l.OilTankage, l.CarNo), "1 2 3 c");
  const auto stolen = Report("StealOil", R"("CurOil":1,"OilTankage":2,"CarNo":"c","OilDecreased":3,"RealUTC":1704424545,
                                         "UTCMS":120)");
  const auto& s = stolen.as<StealOilInfo>();
  EXPECT_EQ(
      Values(s.CurOil, s.OilTankage, s.CarNo, s.OilDecreased, s.HasRealUTC, s.RealUTC.Year, s.RealUTC.Millisecond),
      "1 2 c 3 1 2024 120");
  const auto added = Report("AddOil", Utc + R"(,"DataType":"realtime","CarNo":"c","AddOilVolume":4,
      "StartTime":"2023-02-03 04:05:06","EndTime":"2022-02-03 04:05:06")",
                            R"(,"Action":"Stop")");
  const auto& a = added.as<AddOilInfo>();
  EXPECT_EQ(Values(a.State, a.EventConfirm, a.Time.Year, a.DataType, a.CarNo, a.AddOilVolume, a.StartTime.Year,
                   a.EndTime.Year),
            "2 1 2024 0 c 4 2023 2022");
}

TEST(BusEvents, Drivers) {
  const auto check = Report("BusDriverCheck", R"("CarNo":"c","DriverName":"n","DriverID":"i","Organize":"o",
      "UsefulLife":1704424545,"Time":1672531200,"Method":"hand","Type":"Signin")");
  const auto& d = check.as<BusDriverCheckInfo>();
  EXPECT_EQ(Values(d.CarNo, d.DriverName, d.DriverID, d.Organize, d.UsefulLife.Year, d.Time.Year, d.Method, d.Type),
            "c n i o 2024 2023 2 1");
  const struct {
    const char *mac, *read;
  } cases[] = {{"", "0000"}, {R"("Mac":null,)", ""}, {R"("Mac":"12345678",)", "1234567"}};
  for (const auto& c : cases) {
    const auto card = Report("PassengerCardCheck", c.mac + Utc + R"(,"CardNum":"n","Type":"Normal")");
    const auto& r = card.as<PassengerCardCheckInfo>();
    EXPECT_EQ(Values(r.CardNum, r.Type, r.Time.Year, r.UTC, r.Mac), Values("n 3 2024 1704424545", c.read));
  }
  const auto tired = Report("TiredDriveCheck", Utc + R"(,"DriveTime":5)", R"(,"Action":"Stop")");
  const auto& t = tired.as<TiredDriveCheckInfo>();
  EXPECT_EQ(Values(t.Stop, t.DriveTime, t.EventConfirm, t.Time.Year), "1 5 1 2024");
  EXPECT_FALSE(Report("TiredDriveCheck", "", R"(,"Action":"stop")").as<TiredDriveCheckInfo>().Stop);
  const auto after = Report("DriveAfterWork", Utc);
  EXPECT_EQ(after.as<DriveAfterWorkInfo>().Time.Year, 2024);
}

TEST(BusEvents, Vehicles) {
  const auto abnormal = Report("BusAbnormal", Utc + R"(,"EventType":"help","CarNo":"c","LineID":"l",
                                                     "LineDirection":"Disperse")");
  const auto& b = abnormal.as<BusAbnormalInfo>();
  EXPECT_EQ(Values(b.EventType, b.CarNo, b.LineID, b.LineDirection, b.Time.Year), "20 c l 4 2024");
  const auto door = Report("VehicleDoorOpen", Utc + R"(,"State":"close","Num":3)");
  const auto& d = door.as<VehicleDoorOpenInfo>();
  EXPECT_EQ(Values(d.State, d.Num, d.Time.Year, d.EventConfirm), "2 3 2024 1");
  const auto mileage = Report("CurMileage", R"("StartUTC":1704424545,"Mileage":4,"DriverID":"i")");
  const auto& m = mileage.as<CurMileageInfo>();
  EXPECT_EQ(Values(m.StartTime.Year, m.Mileage, m.DriverID), "2024 4 i");
  const auto standing = Report("VehicleStandingOverTime", Utc + R"(,"Time":"2023-02-03 04:05:06")");
  const auto& s = standing.as<VehicleStandingOverTimeInfo>();
  EXPECT_EQ(Values(s.StandingTime.Year, s.Time.Year, s.EventConfirm), "2023 2024 1");
  const auto shift = Report("CircuitShift", Utc + R"(,"LineState":"Away","ShiftAndPark":true)");
  const auto& c = shift.as<CircuitShiftInfo>();
  EXPECT_EQ(Values(c.LineState, c.ShiftAndPark, c.EventConfirm, c.Time.Year), "2 1 1 2024");
  EXPECT_FALSE(Report("RouteOverTime", R"("EventConfirm":1)").as<RouteOverTimeInfo>().EventConfirm);  // is no switch
  for (const char* code : {"VehicleCarryAlarm", "VehiclePaulinAlarm", "VehicleLiftAlarm"})
    EXPECT_TRUE(Report(code, Utc, R"(,"Action":"Stop")").as<VehicleAlarmInfo>().Stop);
  const auto fire = Report("FirePressureAlarm", R"("FirePressureThreshold":1.5,"FirePressureValue":2.5)");
  const auto& f = fire.as<FirePressureAlarmInfo>();
  EXPECT_EQ(Values(f.FirePressureThreshold, f.FirePressureValue), "1.5 2.5");
  const auto shutdown = Report("PadShutdown", Utc + R"(,"DelayTime":6)");
  const auto& p = shutdown.as<PadShutdownInfo>();
  EXPECT_EQ(Values(shutdown.number, p.DelayTime, p.EventConfirm, p.Time.Year), "12 6 1 2024");
}

TEST(BusEvents, Lines) {
  const auto event = Report("lineevent", R"("UTC":1704424545,"RealUTC":1672531200,"UTCMS":120,"EventId":1,
      "Longitude":2.5,"Latitude":3.5,"State":4,"Speed":5,"StartTime":1640995200,"EndTime":1609459200,"PlanId":6,
      "SiteNumber":7)",
                            R"(,"Index":8,"Action":"Start")");
  const auto& r = event.as<BusLineEventInfo>();
  EXPECT_EQ(Values(event.number, r.Index, r.Action, r.HasRealUTC, r.RealUTC.Year, r.RealUTC.Millisecond, r.Time.Year,
                   r.Time.Millisecond),
            "13595 8 1 1 2023 120 2024 120");
  EXPECT_EQ(Values(r.EventId, r.Longitude, r.Latitude, r.State, r.Speed, r.StartTime.Year, r.EndTime.Year, r.PlanId,
                   r.SiteNumber),
            "1 2.5 3.5 4 5 2022 2021 6 7");
}
