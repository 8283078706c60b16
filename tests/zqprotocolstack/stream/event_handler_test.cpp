/*
 * Reads event linkage settings from JSON into an EventHandlerInfo whose EnableMask may already
 * hold bits. Members absent from the JSON leave those bits alone, while switches that are present
 * set or clear theirs.
 */
#include "zqprotocolstack/stream/event_handler.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(EventHandler, Linkage) {
  const auto read = [](const char* text, uint32_t enabled = 0) {
    EventHandlerInfo r = {.EnableMask = enabled};
    Read(Tree(text), r);
    return r;
  };
  EventHandlerInfo r = read("{}", 5);
  // An empty object changes nothing in the mask: 5 goes in and 5 comes out.
  EXPECT_EQ(Values(r.ActionMask, r.EnableMask), "251 5");
  r = read(R"({"RecordEnable":false,"PtzLinkEnable":1,"BeepEnable":true,"RecordChannels":[0,3,31,32,-1],
               "PtzLink":[["Preset",5,0,0,2],["Tour",1]],"MailDetail":{"MaxSize":2048,"AttachmentType":"VIDEO"},
               "SnapshotPeriod":7,"MonitorTour":[{"Enable":true,"Channels":[1]}],"LogEnable":true,"MMSEnable":2})",
           6);
  // Mask 6 has bits 1 and 2 set; 0x114 has bits 2, 4 and 8. So bit 1 was cleared, bit 2 survived
  // and two bits were added.
  EXPECT_EQ(r.EnableMask, 0x114u);
  EXPECT_EQ(Values(r.RecordChannels[0], r.RecordChannels[1], r.RecordChannels[3], r.RecordChannels[31]), "1 0 1 1");
  EXPECT_EQ(Values(r.PtzLinks[2].Type, r.PtzLinks[2].Value, r.PtzLinks[0].Type, r.TourChannels[1]), "2 1 0 1");
  // MaxSize is stored in units of 1024: 2048 becomes 2.
  EXPECT_EQ(Values(r.MaxSize, r.AttachmentType, r.SnapshotPeriod, r.LogEnable, r.MMSEnable), "2 1 7 1 0");
  r = read(R"({"SnapshotPeriod":300,"MailDetail":{"MaxSize":1048576,"MaxTimeLength":256}})");
  // 1048576 / 1024 is 1024, which is held at 255 instead of wrapping to 0; 300 and 256 are capped
  // likewise.
  EXPECT_EQ(Values(r.SnapshotPeriod, r.MaxSize, r.MaxTimeLength), "255 255 255");
}
