/*
 * Turns the cipher names and the public key that a device sent into bit masks and key parts, and
 * derives modes and paddings from the masks. Negotiate calls ParseAsymmetric, which settles the
 * key and the algorithm, and adds the paddings only if that succeeded. The Select functions work
 * on finished masks; SelectAesMode and SelectRsaPadding supply a 0 where the Get methods would
 * leave their output alone.
 */
#include "Utils/cipher_negotiator.h"

#include <cstring>

#include "Utils/split.h"
#include "Utils/text.h"

namespace Quorin {

int32_t CCipherNegotiator::Negotiate(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps,
                                     int32_t& paddings, int32_t& algorithm) {
  if (ParseAsymmetric(info, n, e, caps, algorithm)) return -1;
  GetPaddingCaps(info.AESPadding, paddings);
  return 0;
}

int32_t CCipherNegotiator::ParseAsymmetric(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps,
                                           int32_t& algorithm) {
  const char *key = info.pub, *name = info.asymmetric, *suggested = info.suggestedAsymmetric;
  // Only a suggestion that differs from `asymmetric` leads to the list. If the list lacks it,
  // `name` stays empty and the function fails.
  if (*suggested && info.asymmetricExNum && std::strcmp(name, suggested)) {
    key = name = "";
    for (int i = 0; i < info.asymmetricExNum && i < 16 && !*name; ++i) {
      if (std::strcmp(info.asymmetricEx[i], suggested)) continue;
      key = info.pubEx[i];
      name = suggested;
    }
    if (!*key && !std::strcmp(name, "SM")) key = info.pubEx[0];  // CReqGetEncryptInfo stores the key of "SM" there
  }
  CStrParse items(key, ","), first(items.GetItem(0), ":"), second(items.GetItem(1), ":");
  if (items.Count() != 2 || first.Count() != 2) return -1;
  // For "N:AB,E:10001", n becomes "AB" and e becomes "10001". Both may have changed even when a
  // later check returns -1; caps and algorithm haven't.
  n = first.GetItem(1);
  if (second.Count() != 2) return -1;
  e = second.GetItem(1);

  const bool isRsa = !std::strcmp(name, "RSA");
  if (!isRsa && std::strcmp(name, "SM")) return -1;
  if (isRsa && first.GetItem(0) == "X") return -1;  // the key of "SM", which CReqGetEncryptInfo stores in pubEx[0]
  if (isRsa) GetAesCaps(info.cipher, caps);
  else GetSm4Caps(info.cipher, caps);
  algorithm = isRsa ? 0 : 1;
  return 0;
}

static int32_t MaskOf(const char (&names)[10][32], const char* bit1, const char* bit2, const char* bit4 = "") {
  int32_t mask = 0;
  for (const char* name : names) {
    // An empty slot would equal the default of `bit4`, and so set bit 4 for SM4.
    if (!*name) continue;
    if (!StrCaseCompare(name, bit1)) mask |= 1;
    if (!StrCaseCompare(name, bit2)) mask |= 2;
    if (!StrCaseCompare(name, bit4)) mask |= 4;
  }
  return mask;
}
void CCipherNegotiator::GetAesCaps(const char (&names)[10][32], int32_t& caps) {
  caps = MaskOf(names, "AES", "RPAC", "ROAE");
}
void CCipherNegotiator::GetSm4Caps(const char (&names)[10][32], int32_t& caps) {
  caps = MaskOf(names, "SM4_CBC_PKCS7_PADDING", "SM4_OFB_NOPADDING");
}
void CCipherNegotiator::GetPaddingCaps(const char (*names)[32], int32_t& paddings) {
  paddings = 0;
  for (int i = 0; names && i < 5; ++i) {
    if (!std::strcmp(names[i], "ZERO")) paddings |= 1;
    if (!std::strcmp(names[i], "PKCS7")) paddings |= 2;
  }
}

// The bits of GetAesCaps: "AES", "RPAC" (CBC instead of ECB) and "ROAE" (ECB, and OAEP for RSA).
enum : int32_t { CapAes = 1, CapRpac = 2, CapRoae = 4, AnyCap = 7 };

void CCipherNegotiator::GetAesMode(int32_t caps, int32_t& mode) {
  // ROAE overrides RPAC: caps 3 gives CBC, but 6 and 7 give ECB.
  const bool isCbc = caps & CapRpac && !(caps & CapRoae);
  if (caps & AnyCap) mode = isCbc ? 1 : 0;
}
void CCipherNegotiator::GetRsaPadding(int32_t caps, int32_t& selector) {
  if (caps & AnyCap) selector = caps & CapRoae ? 1 : 0;
}

int32_t SelectAesMode(int32_t caps) {
  int32_t mode = 0;
  CCipherNegotiator().GetAesMode(caps, mode);
  return mode;
}
int32_t SelectRsaPadding(int32_t caps) {
  int32_t selector = 0;
  CCipherNegotiator().GetRsaPadding(caps, selector);
  return selector;
}
void SelectPadding(int32_t paddings, int32_t* padding) {
  // PKCS #7 wins if both are accepted. An empty mask gives zeros, which SelectPaddingByType uses
  // to force them.
  if (padding) *padding = paddings & 2 ? 2 : 1;
}
void SelectPaddingByType(int32_t paddings, int32_t* padding, int32_t type) {
  const bool alwaysZeros = type == 11 || type == 13 || type == 14 || type == 247;
  SelectPadding(alwaysZeros ? 0 : paddings, padding);
}

}  // namespace Quorin
