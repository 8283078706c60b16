/*
 * Reads a lane's queue state, whose one JSON object fills both the outer record and its nested
 * Flow.
 */
#include "zqprotocolstack/records/traffic_flow.h"

#include "zqprotocolstack/records/check_record.h"

TEST(TrafficFlow, Lane) {
  Parsed<TrafficQueueState> r(R"({"DrivingDirection":["N"],"UTC":86400,"UTCMS":250,"Rank":"SubTrunk","Density":0.5,
      "VehicleTypeFlow":{"LargeTruckVehicles":4}})");
  // With no State key, Flow.State is -1 but the outer State is 0.
  EXPECT_EQ(Values(r->Flow.DrivingDirection[0], r->Flow.UTC.Day, r->Flow.UTC.Millisecond, r->Flow.State, r->State,
                   r->Rank, r->Flow.Density, r->Flow.LargeTruckVehicles),
            "N 2 250 -1 0 3 0.5 4");
}
