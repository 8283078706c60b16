#include "Utils/openssl_mgr.h"

#include "Utils/dynamic_library.h"
#include "Utils/log.h"

namespace Quorin {

void OpensslMgr::CloseLibrary::operator()(void* library) const { Quorin::CloseLibrary(library); }

OpensslMgr& OpensslMgr::Instance() {
  static OpensslMgr& mgr = *new OpensslMgr;  // never deleted: other threads may use it while the program ends
  return mgr;
}

bool OpensslMgr::LoadOpenssl(const char* pLibeayPath, const char* pSsleayPath, const char* pHardEnginePath,
                             const char* pTinyRsaPath, const char* pKeyManager, const char* pVendorLibPath) {
  const CScopedLock lock(mutex_);
  LOG(LogInfo, "LibeayPath=%s and SsleayPath=%s ,pHardEnginePath=%s,pKeyManager=%s,pVendorLibPath=%s\n", pLibeayPath,
      pSsleayPath, pHardEnginePath, pKeyManager, pVendorLibPath);
  if (!pLibeayPath || !pSsleayPath) {
    LOG(LogError, "pLibeayPath=%p or pSsleayPath=%p is null \n", static_cast<const void*>(pLibeayPath),
        static_cast<const void*>(pSsleayPath));
    return false;
  }
  LOG(LogInfo, "LibtinyPath=%s \n", pTinyRsaPath);
  crypto_.reset(OpenLibrary(pLibeayPath));
  if (!crypto_) LOG(LogError, "load crypto err\n");
  ssl_.reset(OpenLibrary(pSsleayPath));
  if (!ssl_) LOG(LogError, "load ssl err\n");
  engine_ = OpenLibrary(pHardEnginePath);
  LOG(LogError, "m_hHardEngineModule:%p\n", engine_);
  if (!engine_) LOG(LogError, "load hardengine err. path:%s\n", pHardEnginePath);
  vendor_.reset(OpenLibrary(pTinyRsaPath));
  if (!vendor_) LOG(LogError, "load pTinyRsaPath err. path:%s\n", pTinyRsaPath);
  if (!crypto_ || !ssl_) {
    LOG(LogError, "LoadLibrary err ,m_hcryptoModule = %p,m_hsslModule = %p,\n", crypto_.get(), ssl_.get());
    crypto_.reset();
    ssl_.reset();
    vendor_.reset();
    initialized_ = false;
    return false;
  }

  for (Slot* slot = vendorFunctions_; slot; slot = slot->next)
    slot->address = vendor_ ? GetLibrarySymbol(vendor_.get(), slot->name) : nullptr;
  if (!RSA_pub_PKCS1Padding_Encode.address) LOG(LogError, "load rsa encode failed");
  for (Slot* slot = functions_; slot; slot = slot->next) {
    slot->address = nullptr;
    for (const char* name : {slot->name, slot->laterName})
      for (void* library : {crypto_.get(), ssl_.get()})
        if (name && !slot->address) slot->address = GetLibrarySymbol(library, name);
  }

  if (initialized_) {
    LOG(LogInfo, "m_bOpensslInit=%d", initialized_);
    return true;
  }
  constexpr uint64_t noExitHandler = 0x80000;  // the exit handler could free memory that other threads still use
  // Versions before 1.1 lack OPENSSL_init_ssl and need the other calls.
  initialized_ =
      OPENSSL_init_ssl(noExitHandler, nullptr) == 1 ||
      (SSL_library_init() == 1 && OpenSSL_add_all_digests() && OpenSSL_add_all_ciphers() && SSL_load_error_strings());
  return initialized_;
}

bool OpensslMgr::UnloadOpenssl() {
  const CScopedLock lock(mutex_);
  if (initialized_) {
    CRYPTO_cleanup_all_ex_data();
    ERR_remove_state(0);
    ERR_free_strings();
    EVP_cleanup();
    initialized_ = false;
  }
  crypto_.reset();
  ssl_.reset();
  return true;
}

int32_t OpensslMgr::GetSslErrorAndClear(SSL* ssl, int ret) {
  const CScopedLock lock(mutex_);
  const int32_t error = SSL_get_error(ssl, ret);
  while (error && ERR_get_error()) {}
  return error;
}

int32_t OpensslMgr::MissingVendorFunction() {
  LOG(LogError, "encode failed");
  return -1;
}

}  // namespace Quorin
