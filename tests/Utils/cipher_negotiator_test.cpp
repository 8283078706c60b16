/*
 * Checks how a device's offer of keys, ciphers and paddings is turned into the choices for a
 * session. Each case is read from JSON into an EncryptInfo and negotiated, and the resulting mask
 * of ciphers then selects the AES mode and the RSA padding.
 */
#include "Utils/cipher_negotiator.h"

#include "check.h"
#include "zqprotocolstack/security/encrypt_info.h"

TEST(CipherNegotiator, ReadsWhatADeviceAccepts) {
  const std::string both = R"("asymmetricEx":["RSA","SM"],"pubEx":{"SM":"X:5,Y:6"},"suggestedAsymmetric":)";
  const struct {
    std::string info, expected;  // result, N, E, ciphers, paddings, algorithm, AES mode, RSA padding
  } cases[] = {
      {R"("asymmetric":"RSA","pub":"N:AB, E:10001","cipher":["aes","RPAC"])", "0 AB 10001 3 0 0 1 0"},
      {R"("asymmetric":"RSA","pub":"N:AB,E:3","cipher":["ROAE","RPAC","AES","AES"],"AESPadding":["ZERO","PKCS7"])",
       "0 AB 3 7 3 0 0 1"},
      {R"("asymmetric":"RSA","pub":"N:AB,E:3","AESPadding":["pkcs7"])", "0 AB 3 0 0 0 0 0"},
      {R"("asymmetric":"SM","pub":"X:1,Y:2","cipher":["SM4_OFB_NOPADDING"],"suggestedAsymmetric":"RSA")",
       "0 1 2 2 0 1 1 0"},
      {R"("asymmetric":"SM","pub":"X:1,Y:2",)" + both + R"("SM")", "0 1 2 0 0 1 0 0"},
      {R"("asymmetric":"RSA","pub":"N:AB,E:3",)" + both + R"("SM")", "0 5 6 0 0 1 0 0"},
      {R"("asymmetric":"RSA","pub":"N:AB,E:3",)" + both + R"("DH")", "-1   -1 -1 -1 0 1"},
      {R"("asymmetric":"SM","pub":"X:1,Y:2",)" + both + R"("RSA")", "-1 5 6 -1 -1 -1 0 1"},
      {R"("asymmetric":"rsa","pub":"N:AB,E:3")", "-1 AB 3 -1 -1 -1 0 1"},
      {R"("asymmetric":"RSA","pub":"N:AB,E:3,F:1")", "-1   -1 -1 -1 0 1"},
      {R"("asymmetric":"RSA","pub":"N:AB,E")", "-1 AB  -1 -1 -1 0 1"},
      {R"("asymmetric":"RSA")", "-1   -1 -1 -1 0 1"},
  };
  for (const auto& c : cases) {
    EncryptInfo info = {};
    Read(Tree("{" + c.info + "}"), info);
    std::string n, e;
    // Stay at -1 when negotiation fails, though the key strings may already be filled by then.
    int32_t caps = -1, paddings = -1, algorithm = -1;
    const int32_t result = CCipherNegotiator().Negotiate(info, n, e, caps, paddings, algorithm);
    EXPECT_EQ(
        Values(result, n.c_str(), e.c_str(), caps, paddings, algorithm, SelectAesMode(caps), SelectRsaPadding(caps)),
        c.expected)
        << c.info;
  }
}

TEST(CipherNegotiator, SelectsThePadding) {
  // The type can overrule the offer: mask 2 gives padding 2 for type 12 but 1 for type 247.
  const struct { int paddings, type, padding; } cases[] = {{0, 12, 1}, {1, 12, 1}, {2, 12, 2}, {3, 13, 1}, {2, 247, 1}};
  for (const auto& c : cases) {
    int32_t padding = 0;
    SelectPaddingByType(c.paddings, &padding, c.type);
    EXPECT_EQ(padding, c.padding);
  }
  // A null output must be tolerated.
  SelectPadding(2, nullptr);
}
