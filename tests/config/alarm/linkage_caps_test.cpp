/*
 * Checks how the capabilities of event linkages are read from three different questions. The
 * replies differ in the member that holds the capabilities ("caps" or "Caps") and in whether it is
 * an object or a list. The records are not cleared first, so a value of 0x55555555 marks a field
 * that reading did not touch.
 */
#include "config/alarm/linkage_caps.h"

#include "config/check_command.h"

TEST(LinkageCaps, Ranges) {
  Buffer<CFG_EVENT_MANAGER_CAPS_INFO> r("eventManager.getCaps");
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"caps":{"RecordLatch":[10],"DejitterRange":{},"BeepEnable":1,
      "SupportDisableLinkage":[0,3,31,32,-1],"SupportDelayUploadSeqFileEvents":["CrossLine"]}}})"));
  // A range counts as supported as soon as its member exists. With [10], the minimum is 10 and the
  // maximum 0.
  EXPECT_EQ(Values(r->stuRecordLatch.bSupport, r->stuRecordLatch.nMin, r->stuRecordLatch.nMax), "1 10 0");
  // AlarmOutLatch was not sent: it is unsupported, yet it gets the default range from 1 to 300.
  EXPECT_EQ(Values(r->stuAlarmOutLatch.bSupport, r->stuAlarmOutLatch.nMin, r->stuAlarmOutLatch.nMax), "0 1 300");
  EXPECT_EQ(Values(r->stuDejitterRange.bSupport, r->stuDejitterRange.nMax, r->bBeepEnable, r->bLogEnable), "1 0 1 0");
  // The numbers are bit positions: 0, 3 and 31 give 1 + 8 + 2147483648 = 2147483657. Positions 32
  // and -1 lie outside the 32 bits and are ignored.
  EXPECT_EQ(Values(r.length, r->dwSupportDisableLinkage, r->szDelayUploadSeqFileEvents[0]),
            "2168 2147483657 CrossLine");
  EXPECT_EQ(r->bSupportTransferOfflineACK.value, 0x55555555);
}

TEST(LinkageCaps, OfRemoteEvents) {
  Buffer<CFG_EVENT_MANAGER_CAPS_INFO> r("RemoteEventManager.getCaps", 2);
  const std::pair<const char*, bool> cases[] = {
      {R"([{"TipEnable":true},{}])", true}, {R"({"TipEnable":true})", false}, {"[]", false}, {"null", false}};
  for (const auto& [caps, good] : cases)
    EXPECT_EQ(r.parse(std::string(R"({"result":true,"params":{"Caps":)") + caps + "}}"), good) << caps;
  // The value is from the first case; the refused replies after it did not change it.
  EXPECT_EQ(r->bTipEnable.value, 1);
}

TEST(LinkageCaps, EventHandler) {
  Buffer<EventHandlerCaps> handler("capsManager.get&EventManagerEventHandler");
  EXPECT_TRUE(handler.parse(R"({"params":{"caps":{"MailEnable":true}}})"));
  EXPECT_EQ(Values(handler.length, handler->MailEnable, handler->TipEnable), "40 1 0");
}
