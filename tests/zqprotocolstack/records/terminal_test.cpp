/*
 * Reads terminal records from JSON and compares their fields, enum numbers and list counts.
 */
#include "zqprotocolstack/records/terminal.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Terminal, Records) {
  Parsed<FrontBackPlates> plates(R"({"FrontPlateNumber":"A1","FrontPlateColor":"Blue","BackPlateColor":"Purple"})");
  EXPECT_EQ(Values(plates->FrontPlateNumber, plates->FrontPlateColor, plates->BackPlateColor), "A1 1 1");
  // 86400 seconds after the epoch is 2 January, hence day 2. MediaType 0 in the text is stored as
  // 1, which leaves 0 for an absent key.
  Parsed<DeviceStatusInfo> status(R"({"Time":86400,"MediaInfo":[{"MediaID":5},{"MediaType":0}],"AlarmSequence":7})");
  EXPECT_EQ(Values(status->Time.Day, status->MediaInfoNum, status->MediaInfo[0].MediaType, status->MediaInfo[0].MediaID,
                   status->MediaInfo[1].MediaType, status->AlarmSequence),
            "2 2 0 5 1 7");
  Parsed<PosItem> item(R"({"Name":"tea","Price":1.5,"Quantity":2,"Amount":3,"Unit":"cup"})");
  EXPECT_EQ(Values(item->Name, item->Price, item->Quantity, item->Amount, item->Unit), "tea 1.5 2 3 cup");
}
