// Chooses the ciphers for a session with a device from those that the device accepts.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

// The ciphers that a device accepts for secrets, and its public keys.
struct EncryptInfo {
  char asymmetric[32];           // "RSA" or "SM"
  char pub[1024];                // the public key of `asymmetric`: "N:...,E:..." for RSA, "X:...,Y:..." for SM
  char cipher[10][32];           // the symmetric ciphers
  char AESPadding[5][32];        // "PKCS7", "ZERO"
  char asymmetricEx[16][32];     // the asymmetric ciphers of a device that offers a choice
  char suggestedAsymmetric[32];  // the asymmetric cipher that the device prefers; may be empty
  char pubEx[16][1024];          // the public keys of asymmetricEx; CReqGetEncryptInfo fills only index 0, for "SM"
  int32_t asymmetricExNum;
};
static_assert(sizeof(EncryptInfo) == 18468);

// In these functions, `caps` is a bit mask of the symmetric ciphers that the device accepts: pass it as `flags` to the
// classes of crypto_util.h. `paddings` is a bit mask of the paddings that the device accepts.
class CCipherNegotiator {
 public:
  // Writes the two parts of the public key to n and e, the masks, and the algorithm: 0 AES with an RSA key, 1 SM4 with
  // an SM2 key. Returns 0, or -1 on failure.
  int32_t Negotiate(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps, int32_t& paddings,
                    int32_t& algorithm);
  // Does what Negotiate does, but without the paddings.
  int32_t ParseAsymmetric(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps, int32_t& algorithm);

  // GetAesCaps, GetSm4Caps and GetPaddingCaps turn the names that a device sent into a mask.
  void GetAesCaps(const char (&names)[10][32], int32_t& caps);  // 4 "ROAE", 2 "RPAC", 1 "AES"
  void GetSm4Caps(const char (&names)[10][32], int32_t& caps);  // 2 "SM4_OFB_NOPADDING", 1 "SM4_CBC_PKCS7_PADDING"
  // `names` has 5 elements, or is null.
  void GetPaddingCaps(const char (*names)[32], int32_t& paddings);  // 2 "PKCS7", 1 "ZERO"

  // GetAesMode and GetRsaPadding change nothing when no symmetric cipher is accepted.
  void GetAesMode(int32_t caps, int32_t& mode);         // 0 ECB, 1 CBC
  void GetRsaPadding(int32_t caps, int32_t& selector);  // 0 PKCS #1 version 1.5, 1 OAEP
};

int32_t SelectAesMode(int32_t caps);     // 0 ECB, 1 CBC; 0 if no symmetric cipher is accepted
int32_t SelectRsaPadding(int32_t caps);  // 0 PKCS #1 version 1.5, 1 OAEP; 0 if no symmetric cipher is accepted
void SelectPadding(int32_t paddings, int32_t* padding);  // 1 zeros, 2 PKCS #7
// Does what SelectPadding does, but always chooses zeros if `type` is 11, 13, 14 or 247.
void SelectPaddingByType(int32_t paddings, int32_t* padding, int32_t type);

}  // namespace Quorin
