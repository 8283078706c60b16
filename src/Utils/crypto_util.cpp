/*
 * Encrypts and decrypts strings, and packs a ciphertext together with what the receiver needs to
 * read it. AES and Base64 run as Crypto++ pipelines inside Append, which turns exceptions into
 * false. CSessionCrypto holds the common sequence: encrypt, encode as Base64, wrap the session key
 * with the public key, and return the three strings. CCryptoUtilAES and CCryptoUtilSM supply the
 * cipher, the key wrapping and the algorithm name. The wrapped key stays in salt_ for later calls.
 */
#include "Utils/crypto_util.h"

#include <cryptopp/aes.h>
#include <cryptopp/base64.h>
#include <cryptopp/filters.h>
#include <cryptopp/integer.h>
#include <cryptopp/modes.h>

#include <memory>
#include <new>

#include "Utils/cipher_negotiator.h"
#include "Utils/log.h"
#include "Utils/rsa_cipher.h"
#include "Utils/settings.h"

namespace Quorin {

using CryptoPP::AES;
using CryptoPP::StringSink;
using CryptoPP::StringSource;

// Calls the function `work` with an empty string, and appends that string to `out`. If `work` throws, returns false and
// leaves `out` unchanged.
template <class Work> static bool Append(std::string& out, Work work) try {
  // Collects the output apart from `out`, because a Crypto++ filter may throw after it has already
  // written some blocks.
  std::string result;
  work(result);
  out += result;
  return true;
} catch (const std::bad_alloc&) {
  LOG(LogError, "Failed to new memory");
  return false;
} catch (const std::exception&) { return false; }

template <template <class> class Mode> static std::unique_ptr<CryptoPP::SymmetricCipher> MakeAes(bool encrypt) {
  if (encrypt) return std::make_unique<typename Mode<AES>::Encryption>();
  return std::make_unique<typename Mode<AES>::Decryption>();
}
static std::unique_ptr<CryptoPP::SymmetricCipher> MakeAes(int32_t mode, bool encrypt) {
  if (mode == 1) return MakeAes<CryptoPP::CBC_Mode>(encrypt);
  if (mode == 2) return MakeAes<CryptoPP::OFB_Mode>(encrypt);
  return MakeAes<CryptoPP::ECB_Mode>(encrypt);
}
static bool RunAes(const AesCipherParams& params, const std::string& in, std::string& out, bool encrypt) {
  const bool cbc = params.mode == 1, ofb = params.mode == 2;
  // OFB reads 16 bytes from `iv`, so a shorter one has to be refused before its pointer is used. A
  // key of a wrong length isn't caught here: Crypto++ throws, and Append returns false.
  if (params.key.empty() || (ofb && params.iv.size() < AES::BLOCKSIZE)) return false;
  if (params.padding < 0 || params.padding > CryptoPP::StreamTransformationFilter::DEFAULT_PADDING) return false;
  return Append(out, [&](std::string& result) {
    const auto cipher = MakeAes(params.mode, encrypt);
    const auto* key = reinterpret_cast<const uint8_t*>(params.key.data());
    const auto* iv = reinterpret_cast<const uint8_t*>(ofb ? params.iv.data() : FixedIV);
    if (cbc || ofb) cipher->SetKeyWithIV(key, params.key.size(), iv, AES::BLOCKSIZE);
    else cipher->SetKey(key, params.key.size());
    const auto padding = CryptoPP::StreamTransformationFilter::BlockPaddingScheme(params.padding);
    // `true` pumps all the input through in the constructor, so `result` is complete after this
    // statement. The source deletes the filter and the sink, but `cipher` is only referenced and
    // has to outlive them.
    StringSource(in, true, new CryptoPP::StreamTransformationFilter(*cipher, new StringSink(result), padding));
  });
}
bool AesEncrypt(const AesCipherParams& params, const std::string& plaintext, std::string& out) {
  return RunAes(params, plaintext, out, true);
}
bool AesDecrypt(const AesCipherParams& params, const std::string& ciphertext, std::string& out) {
  return RunAes(params, ciphertext, out, false);
}

bool CBase64Codec::Encode(const std::string& bytes, std::string& out) {
  return Append(out, [&](std::string& result) {
    StringSource(bytes, true, new CryptoPP::Base64Encoder(new StringSink(result), false));
  });
}
bool CBase64Codec::Decode(const std::string& base64, std::string& out) {
  return Append(out, [&](std::string& result) {
    // Base64Decoder skips characters outside its alphabet, so stray ones don't make this fail.
    StringSource(base64, true, new CryptoPP::Base64Decoder(new StringSink(result)));
  });
}

void RsaWrapParams::WrapKey(const std::string& key, std::string& wrappedKey) const try {
  CRsaCipher rsa(1024, padding);
  // The suffix "h" makes Integer read the digits as hexadecimal: "10001h" is 65537.
  rsa.SetPublicKey(CryptoPP::Integer((n + "h").c_str()), CryptoPP::Integer((e + "h").c_str()));
  const std::string wrapped = rsa.Encrypt(key);
  // Nothing is returned, and on failure wrappedKey keeps its content. So a caller passes an empty
  // string and checks whether it is still empty.
  if (!wrapped.empty()) wrappedKey = wrapped;
} catch (const std::exception&) {}

// Decodes `in` from Base64 if isBase64 is set, decrypts it with the function `decrypt`, and writes the result to `out`.
// On failure, returns false and leaves `out` unchanged.
template <class Decrypt>
static bool DecryptWith(const std::string& in, bool isBase64, std::string& out, Decrypt decrypt) {
  std::string bytes, text;
  if (in.empty()) {
    LOG(LogError, "Data to decrypt is empty");
    return false;
  }
  if (isBase64 && !CBase64Codec().Decode(in, bytes)) {
    LOG(LogError, "Decode fail");
    return false;
  }
  if (!decrypt(isBase64 ? bytes : in, text)) {
    LOG(LogError, "Decrypt fail");
    return false;
  }
  // Replaces the old content, whereas Append adds to it. Swapping last also lets `in` and `out` be
  // the same string.
  out.swap(text);
  return true;
}
bool AesDecryptText(const std::string& base64, std::string& plaintext, const std::string& key, int32_t flags) {
  const AesCipherParams params = {key, SelectAesMode(flags)};
  return DecryptWith(base64, true, plaintext, [&](auto& in, auto& out) { return AesDecrypt(params, in, out); });
}

// This method and the ones below accept anything and write nothing. The Boolean ones still return
// true, so that result doesn't mean that there is output.
bool CCryptoUtil::EncryptData(const std::string&, const std::string&, const std::string&, CipherTextParts&) {
  return true;
}
bool CCryptoUtil::DecryptData(const std::string&, std::string&) { return true; }
bool CCryptoUtil::DecryptRaw(const std::string&, std::string&) { return true; }
bool CCryptoUtil::DecryptRawEx(const std::string&, std::string&) { return true; }
void CCryptoUtil::SetFlags(int32_t) {}
void CCryptoUtil::SetIV(const std::string&) {}
void CCryptoUtil::SetKey(const std::string&) {}
void CCryptoUtil::SetKey2(const std::string&) {}
void CCryptoUtil::SetPadding(int32_t) {}
void CCryptoUtil::SetCipherMode(int32_t) {}
std::string CCryptoUtil::GetAlgorithmName() { return ""; }
void CCryptoUtil::Reserved13(int32_t) {}

bool CSessionCrypto::EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                                 CipherTextParts& out) {
  if (n.empty() || e.empty()) return false;
  std::string bytes, content;
  // Empty text skips the cipher, so its content is an empty string rather than a block of padding.
  if (!plaintext.empty() && !Encrypt(plaintext, bytes)) {
    LOG(LogError, "Encrypt fail");
    return false;
  }
  if (!CBase64Codec().Encode(bytes, content)) {
    LOG(LogError, "Encode fail");
    return false;
  }
  // Wraps the key only once. While salt_ is filled, a call with another n and e still returns the
  // first wrapped key.
  if (salt_.empty()) WrapKey(n, e, salt_);
  if (salt_.empty()) {  // without the key, the device couldn't decrypt the text
    LOG(LogError, "Encrypt fail");
    return false;
  }
  out = {salt_, GetAlgorithmName(), std::move(content)};
  return true;
}
bool CSessionCrypto::DecryptData(const std::string& base64, std::string& plaintext) {
  return DecryptWith(base64, true, plaintext, [this](auto& in, auto& out) { return Decrypt(in, out); });
}
// Despite the name, this runs Encrypt; DecryptWith adds the check for empty input, the logging and
// the swap. DecryptRawEx is the one that runs Decrypt.
bool CSessionCrypto::DecryptRaw(const std::string& bytes, std::string& out) {
  return DecryptWith(bytes, false, out, [this](auto& in, auto& out) { return Encrypt(in, out); });
}
bool CSessionCrypto::DecryptRawEx(const std::string& bytes, std::string& out) {
  return DecryptWith(bytes, false, out, [this](auto& in, auto& out) { return Decrypt(in, out); });
}

bool CCryptoUtilAES::EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                                 CipherTextParts& out) {
  // The mode has to be set before the text is encrypted, and it stays in params_ for later calls
  // of Decrypt. GetAlgorithmName reads the same flags, so the name fits the mode.
  if (!n.empty() && !e.empty()) params_.mode = SelectAesMode(flags_);
  return CSessionCrypto::EncryptData(plaintext, n, e, out);
}
std::string CCryptoUtilAES::GetAlgorithmName() {
  const char* name = "AES-";
  if (flags_ & 2) name = "RPAC-";
  // Comes last so that ROAE beats RPAC, as in GetAesMode: flags 6 and a key of 16 bytes give
  // "ROAE-128".
  if (flags_ & 4) name = "ROAE-";
  return name + std::to_string(8 * params_.key.size());
}
bool CCryptoUtilAES::Encrypt(const std::string& plaintext, std::string& out) {
  return AesEncrypt(params_, plaintext, out);
}
bool CCryptoUtilAES::Decrypt(const std::string& ciphertext, std::string& out) {
  return AesDecrypt(params_, ciphertext, out);
}
void CCryptoUtilAES::WrapKey(const std::string& n, const std::string& e, std::string& salt) {
  RsaWrapParams{n, e, SelectRsaPadding(flags_)}.WrapKey(params_.key, salt);
}

// The name is fixed: unlike in CCryptoUtilAES, the flags don't change it.
std::string CCryptoUtilSM::GetAlgorithmName() { return "SM4_OFB_NOPADDING"; }
bool CCryptoUtilSM::Encrypt(const std::string& plaintext, std::string& out) {
  return Sm4Encrypt(context_, plaintext, out);
}
bool CCryptoUtilSM::Decrypt(const std::string& ciphertext, std::string& out) {
  return Sm4Decrypt(context_, ciphertext, out);
}
void CCryptoUtilSM::WrapKey(const std::string& n, const std::string& e, std::string& salt) {
  Sm2PublicKeyEncrypt(n, e, context_.key, salt);
}

// Takes the algorithm number that Negotiate writes, with its caps as `flags`. Each successful call
// makes a new object, which the caller has to release; other numbers give null.
CCryptoUtil* CreateCryptoUtil(int32_t algorithm, int32_t flags) {
  if (algorithm == 0) return new CCryptoUtilAES(flags);
  if (algorithm == 1) return new CCryptoUtilSM(flags);
  return nullptr;
}

}  // namespace Quorin
