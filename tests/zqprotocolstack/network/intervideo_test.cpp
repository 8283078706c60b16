#include "zqprotocolstack/network/intervideo.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(Intervideo, Protocols) {
  CReqGetNewProtocolCaps get;
  EXPECT_EQ(Call(get), "IntervideoManager.getNewProtocolCaps null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"NewProtocolCaps":3}})"));
  EXPECT_EQ(get.m_stuOut.value, 3);
  EXPECT_EQ(Written(ProtocolNameRecord{0, 1}), Line(R"({"Name":"Gb28181"})"));
  EXPECT_STREQ(Parsed<Gb28181Info>(R"({"info":{"Gb28181":"id"}})")->Gb28181, "id");
}
