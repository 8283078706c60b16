// What a device accepts, as the numbers that the crypto utilities take.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

// How a device wants secrets to be enciphered.
struct EncryptInfo {
  char asymmetric[32], pub[1024];  // the public key as "N:...,E:..."
  char cipher[10][32], AESPadding[5][32];
  char asymmetricEx[16][32], suggestedAsymmetric[32];
  char pubEx[16][1024];  // the first one is that of "SM"
  int32_t asymmetricExNum;
};
static_assert(sizeof(EncryptInfo) == 18468);

class CCipherNegotiator {
 public:
  // The public key's two halves, what the symmetric cipher and the padding may be (masks of bits), and the algorithm: 0
  // AES under an RSA key, 1 SM4 under an SM2 key. 0 on success, else -1.
  int32_t Negotiate(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps, int32_t& paddings,
                    int32_t& algorithm);
  int32_t ParseAsymmetric(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps, int32_t& algorithm);

  void GetAesCaps(const char (&names)[10][32], int32_t& caps);      // 4 "ROAE", 2 "RPAC", 1 "AES"
  void GetSm4Caps(const char (&names)[10][32], int32_t& caps);      // 2 "SM4_OFB_NOPADDING", 1 "SM4_CBC_PKCS7_PADDING"
  void GetPaddingCaps(const char (*names)[32], int32_t& paddings);  // five names, or null: 2 "PKCS7", 1 "ZERO"

  // These leave the number as it was when no cipher is accepted.
  void GetAesMode(int32_t caps, int32_t& mode);         // 0 ECB, 1 CBC
  void GetRsaPadding(int32_t caps, int32_t& selector);  // 0 PKCS #1 version 1.5, 1 OAEP
};

int32_t SelectAesMode(int32_t caps);
int32_t SelectRsaPadding(int32_t caps);
void SelectPadding(int32_t paddings, int32_t* padding);  // 1 zeros, 2 PKCS #7
void SelectPaddingByType(int32_t paddings, int32_t* padding, int32_t type);

}  // namespace Quorin
