/*
 * Gives the event parser short JSON fragments under an event code and checks the structure that
 * comes back. Values joins the chosen fields into one text with spaces between them, so a single
 * comparison covers them in order. Many cases hand in wrong types or leave members out, because
 * the fallback values are part of what callers rely on.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/scenes/picture_and_sound.h"
#include "zqprotocolstack/stream/vehicles/driving.h"
#include "zqprotocolstack/stream/vehicles/positions.h"
#include "zqprotocolstack/stream/vehicles/state.h"

TEST(StreamDrivers, Alarms) {
  const char* const data = R"("GPS":{"Speed":3},"RealUTC":172800,"EventID":4)";
  const auto smoking = Structure<TrafficDriverSmoking>("TrafficDriverSmoking", data);
  // Action 2 and Index 9 are not in the data, so they come from the entry around it. RealUTC
  // 172800 is exactly two days after 1970-01-01, which gives day 3.
  EXPECT_EQ(Values(smoking.Action, smoking.Index, smoking.EventID, smoking.GPS.Speed, smoking.RealUTC.Day),
            "2 9 4 3 3");
  EXPECT_EQ(Structure<TrafficDriverYawn>("TrafficDriverYawn", data).GPS.Speed, 3);

  const auto fast = Structure<HighSpeed>("HighSpeed", R"("SpeedLimit":80,"CurSpeed":"90","MaxSpeed":100,
      "StartTime":"2024-05-06 07:08:09.123")");
  // The quoted "90" is not turned into a number, so CurSpeed stays 0. Milliseconds are kept, while
  // the UTC member stays 0 for a time given as text.
  EXPECT_EQ(Values(fast.SpeedLimit, fast.CurSpeed, fast.MaxSpeed, fast.StartTime.Month, fast.StartTime.Millisecond,
                   fast.StartTime.UTC, fast.GPS.AntennasStatus),
            "80 0 100 5 123 0 0");
  // The number 1 does not count as true here; the next case shows that a JSON true does.
  EXPECT_EQ(Structure<AutoInspection>("AutoInspection", "\"CheckResult\":1").CheckResult, false);
  EXPECT_EQ(Structure<AutoInspection>("AutoInspection", "\"CheckResult\":true").CheckResult, true);
  EXPECT_EQ(Structure<BusSharpDecelerate>("BusSharpDecelerate", "").dwSize, 864u);
}

TEST(VehicleTerminals, Alarms) {
  for (const auto& [data, values] :
       {std::pair{R"("CurrentGear":3,"CoverStatus":2,"LiftStatus":3)", "3 2 0"}, {R"("Status":"?")", "-1 0 0"}}) {
    const auto r = Structure<VehicleState>("VehicleState", data);
    // LiftStatus 3 falls back to 0 although CoverStatus 2 is kept, and a missing CurrentGear gives
    // -1, not 0.
    EXPECT_EQ(Values(r.CurrentGear, r.CoverStatus, r.LiftStatus), values);
  }
  EXPECT_EQ(Structure<VideoLoss>("VideoLoss", "").ViFormat, -1);
  const auto place = Structure<TrafficVehiclePosition>("TrafficVehiclePosition", R"("OpenStrobeState":"auto",
      "Position":5,"VehicleDirection":"Tail","JunctionDirection":"Reverse")");
  EXPECT_EQ(Values(place.OpenStrobeState, place.Position, place.VehicleDirection, place.JunctionDirection), "2 5 2 2");
  EXPECT_EQ(Structure<LatestShutDown>("LatestShutDown", R"("Reason":"Crash")").Reason, 4);
}
