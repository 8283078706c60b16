// The device's side of enciphered texts.
#pragma once
#include "Utils/crypto_util.h"
#include "zqprotocolstack/check_request.h"

inline const std::string SessionKey = "0123456789abcdef",
                         N = "ED6FCF96BC0059D3AAA301A5D4EDC365ED99BE688B7C7775826C35ECF9D22418BCD7C00F9B1F4EABD2A15D95"
                             "734E272A1612194148609500C52FE5F05961296C2C34D9E369C54AFAC419FF029BE8E0C84859ECA5C10FF513"
                             "DC880678C18248BF29D14B1866561021B0022DBD46ACE67DF99157A39460AB147797532D3D00C8D1";

inline std::string Enciphered(const std::string& text) {
  std::string bytes, base64;
  EXPECT_TRUE(AesEncrypt({SessionKey, 1}, text, bytes));
  EXPECT_TRUE(CBase64Codec().Encode(bytes, base64));
  return base64;
}
inline std::string Deciphered(const Json::Value& params) {
  std::string text;
  EXPECT_TRUE(AesDecryptText(params["content"].asText(), text, SessionKey, 2));
  return text.c_str();
}
