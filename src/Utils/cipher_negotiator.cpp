#include "Utils/cipher_negotiator.h"

#include <cstring>
#include <string_view>

#include "Utils/text.h"
#include "zqprotocolstack/security/encrypt_info.h"

namespace Quorin {

static std::string_view Trimmed(std::string_view text) {
  constexpr char Blanks[] = " \t\r\n";
  const size_t begin = text.find_first_not_of(Blanks);
  return begin == text.npos ? "" : text.substr(begin, text.find_last_not_of(Blanks) + 1 - begin);
}

// Cuts a text in two, and fails when that gives more or less.
static bool Halve(std::string_view text, char at, std::string_view& first, std::string_view& second) {
  const size_t cut = text.find(at);
  if (cut == text.npos || text.find(at, cut + 1) != text.npos) return false;
  first = Trimmed(text.substr(0, cut)), second = Trimmed(text.substr(cut + 1));
  return true;
}

int32_t CCipherNegotiator::Negotiate(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps,
                                     int32_t& paddings, int32_t& algorithm) {
  if (ParseAsymmetric(info, n, e, caps, algorithm)) return -1;
  GetPaddingCaps(info.AESPadding, paddings);
  return 0;
}

int32_t CCipherNegotiator::ParseAsymmetric(const EncryptInfo& info, std::string& n, std::string& e, int32_t& caps,
                                           int32_t& algorithm) {
  const char *key = info.pub, *name = info.asymmetric, *suggested = info.suggestedAsymmetric;
  if (*suggested && info.asymmetricExNum && std::strcmp(name, suggested)) {
    key = name = "";
    for (int i = 0; i < info.asymmetricExNum && i < 16 && !*name; ++i)
      if (!std::strcmp(info.asymmetricEx[i], suggested)) key = info.pubEx[i], name = suggested;
    if (!*key && !std::strcmp(name, "SM")) key = info.pubEx[0];  // where a device's reply puts it
  }
  std::string_view first, second, label, value;
  if (!Halve(key, ',', first, second)) return -1;
  if (!Halve(first, ':', label, value)) return -1;
  n = value;
  if (!Halve(second, ':', label, value)) return -1;
  e = value;

  const bool rsa = !std::strcmp(name, "RSA");
  if (!rsa && std::strcmp(name, "SM")) return -1;
  if (rsa) GetAesCaps(info.cipher, caps);
  else GetSm4Caps(info.cipher, caps);
  algorithm = !rsa;
  return 0;
}

static int32_t Mask(const char (&names)[10][32], const char* two, const char* one, const char* four = "") {
  int32_t mask = 0;
  for (const char* name : names) {
    if (!*name) continue;
    if (!StrCaseCompare(name, four)) mask |= 4;
    if (!StrCaseCompare(name, two)) mask |= 2;
    if (!StrCaseCompare(name, one)) mask |= 1;
  }
  return mask;
}
void CCipherNegotiator::GetAesCaps(const char (&names)[10][32], int32_t& caps) {
  caps = Mask(names, "RPAC", "AES", "ROAE");
}
void CCipherNegotiator::GetSm4Caps(const char (&names)[10][32], int32_t& caps) {
  caps = Mask(names, "SM4_OFB_NOPADDING", "SM4_CBC_PKCS7_PADDING");
}
void CCipherNegotiator::GetPaddingCaps(const char (*names)[32], int32_t& paddings) {
  paddings = 0;
  for (int i = 0; names && i < 5; ++i)
    paddings |= !std::strcmp(names[i], "PKCS7") ? 2 : !std::strcmp(names[i], "ZERO") ? 1 : 0;
}

void CCipherNegotiator::GetAesMode(int32_t caps, int32_t& mode) {
  if (caps & 7) mode = (caps & 6) == 2;
}
void CCipherNegotiator::GetRsaPadding(int32_t caps, int32_t& selector) {
  if (caps & 7) selector = (caps & 4) != 0;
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
  if (padding) *padding = paddings & 2 ? 2 : 1;
}
void SelectPaddingByType(int32_t paddings, int32_t* padding, int32_t type) {
  const bool zeros = type == 11 || type == 13 || type == 14 || type == 247;
  SelectPadding(zeros ? 0 : paddings, padding);
}

}  // namespace Quorin
