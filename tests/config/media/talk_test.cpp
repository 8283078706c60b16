/*
 * Checks the capabilities for speaking to a device, whose reply may lack the capabilities
 * altogether.
 */
#include "config/media/talk.h"

#include "config/check_command.h"

TEST(Talk, SpeakCapabilities) {
  Buffer<SpeakCaps> r("speak.getCaps");
  EXPECT_TRUE(r.parse(R"({"result":true})"));
  // The reply is accepted but fills nothing, so the buffer's starting bytes of 0x55 are still
  // there.
  EXPECT_EQ(r->FormatNum, 0x55555555);
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"caps":{"SupportedAudioFormat":[{"Format":"AAC"},{"Format":"aac"}],
      "AudioPlayPath":[{"MaxFileUploadNum":5},{"SupportUpload":true,"MaxFileUploadNum":5}]}}})"));
  // The upload number is read only together with SupportUpload: the first path gets 0, the second
  // 5.
  EXPECT_EQ(Values(r.length, r->Formats[0].Format, r->Formats[1].Format, r->PlayPaths[0].MaxFileUploadNum,
                   r->PlayPaths[1].MaxFileUploadNum),
            "8432 8 0 0 5");
}
