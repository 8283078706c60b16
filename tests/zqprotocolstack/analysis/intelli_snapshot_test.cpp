#include "zqprotocolstack/analysis/intelli_snapshot.h"

#include "zqprotocolstack/check_request.h"

TEST(IntelliSnapshot, Snapshot) {
  for (const auto& [code, name] : {std::pair{0, "ShopSignAbnormal"}, {1, "ChangeDetection"}, {2, ""}, {-1, ""}})
    EXPECT_EQ(Call<CReqManualSnapByEvent>({.Channel = 4, .PresetID = 5, .EventCode = code, .Times = 6}),
              "IntelliSnapshot.manualSnapByEvent " +
                  Line(R"({"Channel":4,"Info":{"PresetID":5,"Times":6,"EventCode":")" + std::string(name) + "\"}}"));
}
