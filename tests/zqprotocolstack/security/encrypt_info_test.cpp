#include "zqprotocolstack/security/encrypt_info.h"

#include "zqprotocolstack/check_request.h"

TEST(EncryptInfo, Reply) {
  auto request = std::make_unique<CReqGetEncryptInfo>();
  EXPECT_EQ(Call(*request), "Security.getEncryptInfo null\n");
  EXPECT_TRUE(Accepts(*request, R"({"result":true,"params":{"asymmetric":"RSA","pub":"N:AB,E:3","cipher":["AES","RPAC"],
                                    "AESPadding":["ZERO"],"asymmetricEx":["RSA","SM"],"suggestedAsymmetric":"SM",
                                    "pubEx":{"SM":"X:1,Y:2"}}})"));
  const EncryptInfo& r = request->m_stuOut;
  EXPECT_EQ(Values(r.asymmetric, r.pub, r.cipher[1], r.AESPadding[0], r.asymmetricEx[1], r.asymmetricExNum),
            "RSA N:AB,E:3 RPAC ZERO SM 2");
  EXPECT_EQ(Values(r.suggestedAsymmetric, r.pubEx[0]), "SM X:1,Y:2");
}
