// Holds the data of a connection, such as its OpenSSL objects and buffers, and counts the references to itself. It
// doesn't free the OpenSSL objects: the code that creates them must do that.
#pragma once
#include <cstdint>
#include <memory>
#include <mutex>

#include "Utils/os_event.h"
#include "Utils/referable.h"

namespace Quorin {

struct EVP_CIPHER_CTX;
struct EVP_PKEY;
struct SSL;
struct SSL_CTX;
struct X509;

class OpensslData : public ZQTools::IReferable {
 public:
  OpensslData() { event_.CreateEvent(true, false); }

  void SetUserPointer(void* user) { user_ = user; }
  void* GetUserPointer() const { return user_; }
  void SetSslContext(SSL_CTX* context) { context_ = context; }
  SSL_CTX* GetSslContext() const { return context_; }
  void SetSsl(SSL* ssl) { ssl_ = ssl; }
  SSL* GetSsl() const { return ssl_; }
  void SetPeerCertificate(X509* certificate) { certificate_ = certificate; }
  X509* GetPeerCertificate() const { return certificate_; }
  void SetCipherCtx(EVP_CIPHER_CTX* context) { cipher_ = context; }
  EVP_CIPHER_CTX* GetCipherCtx() const { return cipher_; }
  void SetPkey(EVP_PKEY* key) { key_ = key; }
  EVP_PKEY* GetPkey() const { return key_; }
  void SetFlags(int32_t flags) { flags_ = flags; }
  int32_t GetFlags() const { return flags_; }

  // There are two counters, two first buffers and two second buffers, with index 0 and 1. For any other index, the
  // functions return 0 or null. Each buffer has 51,200 bytes, which are 0 at first. A buffer is null if memory
  // is short.
  void SetCounter(uint64_t value, int32_t index);
  uint64_t GetCounter(int32_t index) const;
  char* GetFirstBuffer(int32_t index) { return Buffer(firstBuffers_, index); }
  char* GetSecondBuffer(int32_t index) { return Buffer(secondBuffers_, index); }

  COSEvent& GetEvent() { return event_; }
  std::recursive_mutex& GetMutex() { return mutex_; }  // for callers; the functions of OpensslData don't lock it

 private:
  using Buffers = std::unique_ptr<char[]>[2];
  static char* Buffer(Buffers& buffers, int32_t index);

  void* user_ = nullptr;
  SSL_CTX* context_ = nullptr;
  SSL* ssl_ = nullptr;
  X509* certificate_ = nullptr;
  EVP_CIPHER_CTX* cipher_ = nullptr;
  EVP_PKEY* key_ = nullptr;
  uint64_t counters_[2] = {};
  int32_t flags_ = 0;
  Buffers firstBuffers_, secondBuffers_;
  COSEvent event_;
  std::recursive_mutex mutex_;
};
using OpensslDataRef = Ref<OpensslData>;

}  // namespace Quorin
