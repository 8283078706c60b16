// The functions of OpenSSL, which the application loads at run time with LoadOpenssl. A call returns null, -1 or false
// (ERR_get_error returns 0) without reaching OpenSSL in three cases: OpenSSL isn't loaded, the loaded version lacks the
// function, or the caller passes null for a pointer that isn't declared as OrNull, even if OpenSSL would accept that.
//
// The functions can be called on any thread. They run one after the other: a call that waits, such as SSL_read on a
// blocking socket, delays the calls of all other threads.
#pragma once
#include <cstddef>
#include <cstdint>
#include <cstdio>
#include <memory>
#include <type_traits>

#include "Utils/scoped_lock.h"

namespace Quorin {

struct BIGNUM;
struct BIO;
struct BIO_METHOD;
struct EC_GROUP;
struct EC_KEY;
struct ENGINE;
struct EVP_CIPHER;
struct EVP_CIPHER_CTX;
struct EVP_MD;
struct EVP_PKEY;
struct EVP_PKEY_CTX;
struct SSL;
struct SSL_CTX;
struct SSL_METHOD;
struct SSL_SESSION;
struct X509;
struct X509_NAME;
struct X509_STORE_CTX;
struct X509_VERIFY_PARAM;

class OpensslMgr {
  struct CloseLibrary {
    void operator()(void* library) const;
  };
  using Library = std::unique_ptr<void, CloseLibrary>;

  // The address of a function in a loaded library. laterName is its name in later versions of OpenSSL, or null.
  struct Slot {
    Slot(Slot*& all, const char* name, const char* laterName) : name(name), laterName(laterName), next(all) {
      all = this;
    }
    Slot(const Slot&) = delete;

    const char *const name, *const laterName;
    Slot* const next;
    void* address = nullptr;
  };

  template <class T> struct OrNull;  // marks a parameter of type T* that may be null
  template <class T> struct Argument {
    using Type = T;
    static bool isGiven(T argument) {
      if constexpr (std::is_pointer_v<T>) return argument;
      else return true;
    }
  };
  template <class T> struct Argument<OrNull<T>> {
    using Type = T*;
    static bool isGiven(T*) { return true; }
  };

  // A function of OpenSSL with the type F. A call that doesn't reach OpenSSL returns `refusal`, or null if F returns a
  // pointer, or false if F returns void.
  template <class F, int refusal = -1> class Function;
  template <class Result, class... Args, int refusal> class Function<Result(Args...), refusal> : public Slot {
   public:
    explicit Function(OpensslMgr& mgr, const char* name, const char* laterName = nullptr)
        : Slot(mgr.functions_, name, laterName), mgr_(mgr) {}

    // For a void function, returns whether it was called.
    auto operator()(typename Argument<Args>::Type... args) const {
      const CScopedLock lock(mgr_.mutex_);
      const bool ready = mgr_.crypto_ && mgr_.ssl_ && address && (Argument<Args>::isGiven(args) && ...);
      const auto function = reinterpret_cast<Result (*)(typename Argument<Args>::Type...)>(address);
      if constexpr (std::is_void_v<Result>) {
        if (ready) function(args...);
        return ready;
      } else if constexpr (std::is_pointer_v<Result>) {
        return ready ? function(args...) : nullptr;
      } else {
        return ready ? function(args...) : Result(refusal);
      }
    }

   private:
    OpensslMgr& mgr_;
  };

  template <class... Args> class VendorFunction : public Slot {
   public:
    VendorFunction(OpensslMgr& mgr, const char* name) : Slot(mgr.vendorFunctions_, name, nullptr), mgr_(mgr) {}

    int32_t operator()(Args... args) const {
      const CScopedLock lock(mgr_.mutex_);
      if (!mgr_.vendor_) return -1;
      if (!address) return mgr_.MissingVendorFunction();
      return reinterpret_cast<int32_t (*)(Args...)>(address)(args...);
    }

   private:
    OpensslMgr& mgr_;
  };

  static int32_t MissingVendorFunction();
  OpensslMgr() = default;

  std::recursive_mutex mutex_;
  Library crypto_, ssl_, vendor_;
  void* engine_ = nullptr;  // the library of the hardware engine; never unloaded
  bool initialized_ = false;
  Slot *functions_ = nullptr, *vendorFunctions_ = nullptr;  // linked lists of all Function and VendorFunction members

 public:
  static OpensslMgr& Instance();

  // Loads and initialises libcrypto (pLibeayPath) and libssl (pSsleayPath). Returns false when that fails. Also loads a
  // hardware engine and a vendor's cipher library (pTinyRsaPath), if they exist. pKeyManager and pVendorLibPath are
  // only written to the log.
  bool LoadOpenssl(const char* pLibeayPath, const char* pSsleayPath, const char* pHardEnginePath,
                   const char* pTinyRsaPath, const char* pKeyManager, const char* pVendorLibPath);
  bool UnloadOpenssl();

  int32_t GetSslErrorAndClear(SSL* ssl, int ret);  // returns SSL_get_error; after an error, empties the error queue

  // Call these members in the same way as the functions of OpenSSL that have the same names.
  Function<unsigned long(), 0> ERR_get_error{*this, "ERR_get_error"};
  Function<char*(unsigned long, OrNull<char>)> ERR_error_string{*this, "ERR_error_string"};
  Function<void(unsigned long, char*, size_t)> ERR_error_string_n{*this, "ERR_error_string_n"};
  Function<const BIO_METHOD*()> BIO_s_mem{*this, "BIO_s_mem"};
  Function<BIO*(const BIO_METHOD*)> BIO_new{*this, "BIO_new"};
  Function<int(BIO*)> BIO_free{*this, "BIO_free"};
  Function<int(BIO*, void*, int)> BIO_read{*this, "BIO_read"};
  Function<int(BIO*, const void*, int)> BIO_write{*this, "BIO_write"};
  Function<long(BIO*, int, long, OrNull<void>)> BIO_ctrl{*this, "BIO_ctrl"};
  Function<size_t(BIO*)> BIO_ctrl_pending{*this, "BIO_ctrl_pending"};
  Function<int(const BIO*, int)> BIO_test_flags{*this, "BIO_test_flags"};

  Function<void(X509*)> X509_free{*this, "X509_free"};
  Function<X509_NAME*(const X509*)> X509_get_subject_name{*this, "X509_get_subject_name"};
  Function<X509_NAME*(const X509*)> X509_get_issuer_name{*this, "X509_get_issuer_name"};
  Function<char*(const X509_NAME*, char*, int)> X509_NAME_oneline{*this, "X509_NAME_oneline"};
  Function<EVP_PKEY*(OrNull<const X509>)> X509_get0_pubkey{*this, "X509_get0_pubkey"};
  Function<X509*(std::FILE*, OrNull<X509*>, OrNull<int(char*, int, int, void*)>, OrNull<void>)> PEM_read_X509{
      *this, "PEM_read_X509"};
  Function<int(X509_VERIFY_PARAM*, const char*, size_t)> X509_VERIFY_PARAM_set1_host{*this,
                                                                                     "X509_VERIFY_PARAM_set1_host"};
  Function<int(X509_VERIFY_PARAM*, const char*)> X509_VERIFY_PARAM_set1_ip_asc{*this, "X509_VERIFY_PARAM_set1_ip_asc"};

  Function<int(const char*)> OBJ_sn2nid{*this, "OBJ_sn2nid"};
  Function<BIGNUM*()> BN_new{*this, "BN_new"};
  Function<BIGNUM*(const uint8_t*, int, BIGNUM*)> BN_bin2bn{*this, "BN_bin2bn"};
  Function<void(BIGNUM*)> BN_free{*this, "BN_free"};
  Function<EC_GROUP*(int)> EC_GROUP_new_by_curve_name{*this, "EC_GROUP_new_by_curve_name"};
  Function<void(EC_GROUP*)> EC_GROUP_free{*this, "EC_GROUP_free"};
  Function<EC_KEY*()> EC_KEY_new{*this, "EC_KEY_new"};
  Function<int(EC_KEY*, const EC_GROUP*)> EC_KEY_set_group{*this, "EC_KEY_set_group"};
  Function<int(EC_KEY*, BIGNUM*, BIGNUM*)> EC_KEY_set_public_key_affine_coordinates{
      *this, "EC_KEY_set_public_key_affine_coordinates"};
  Function<void(EC_KEY*)> EC_KEY_free{*this, "EC_KEY_free"};
  Function<EVP_PKEY*()> EVP_PKEY_new{*this, "EVP_PKEY_new"};
  Function<int(EVP_PKEY*, EC_KEY*)> EVP_PKEY_set1_EC_KEY{*this, "EVP_PKEY_set1_EC_KEY"};
  Function<void(EVP_PKEY*)> EVP_PKEY_free{*this, "EVP_PKEY_free"};
  Function<EVP_PKEY_CTX*(EVP_PKEY*, OrNull<ENGINE>)> EVP_PKEY_CTX_new{*this, "EVP_PKEY_CTX_new"};
  Function<void(EVP_PKEY_CTX*)> EVP_PKEY_CTX_free{*this, "EVP_PKEY_CTX_free"};
  Function<int(EVP_PKEY_CTX*)> EVP_PKEY_encrypt_init{*this, "EVP_PKEY_encrypt_init"};
  Function<int(EVP_PKEY_CTX*, OrNull<uint8_t>, size_t*, const uint8_t*, size_t)> EVP_PKEY_encrypt{*this,
                                                                                                  "EVP_PKEY_encrypt"};

  Function<const EVP_MD*()> EVP_sha256{*this, "EVP_sha256"};
  Function<const EVP_MD*()> EVP_sha512{*this, "EVP_sha512"};
  Function<const EVP_MD*()> EVP_sm3{*this, "EVP_sm3"};
  Function<int(const EVP_MD*)> EVP_MD_size{*this, "EVP_MD_size", "EVP_MD_get_size"};
  Function<int(OrNull<const void>, size_t, OrNull<uint8_t>, OrNull<unsigned>, OrNull<const EVP_MD>, OrNull<ENGINE>)>
      EVP_Digest{*this, "EVP_Digest"};

  Function<const EVP_CIPHER*()> EVP_sm4_ecb{*this, "EVP_sm4_ecb"};
  Function<const EVP_CIPHER*()> EVP_sm4_cbc{*this, "EVP_sm4_cbc"};
  Function<const EVP_CIPHER*()> EVP_sm4_cfb128{*this, "EVP_sm4_cfb128"};
  Function<const EVP_CIPHER*()> EVP_sm4_ofb{*this, "EVP_sm4_ofb"};
  Function<const EVP_CIPHER*()> EVP_sm4_ctr{*this, "EVP_sm4_ctr"};
  Function<EVP_CIPHER_CTX*()> EVP_CIPHER_CTX_new{*this, "EVP_CIPHER_CTX_new"};
  Function<void(EVP_CIPHER_CTX*)> EVP_CIPHER_CTX_free{*this, "EVP_CIPHER_CTX_free"};
  Function<void(EVP_CIPHER_CTX*)> EVP_CIPHER_CTX_init{*this, "EVP_CIPHER_CTX_init", "EVP_CIPHER_CTX_reset"};
  Function<int(OrNull<EVP_CIPHER_CTX>)> EVP_CIPHER_CTX_cleanup{*this, "EVP_CIPHER_CTX_cleanup", "EVP_CIPHER_CTX_reset"};
  using Start = Function<int(EVP_CIPHER_CTX*, const EVP_CIPHER*, OrNull<ENGINE>, const uint8_t*, const uint8_t*)>;
  using Update = Function<int(EVP_CIPHER_CTX*, uint8_t*, int*, const uint8_t*, int)>;
  using Finish = Function<int(EVP_CIPHER_CTX*, uint8_t*, int*)>;
  Start EVP_EncryptInit_ex{*this, "EVP_EncryptInit_ex"};
  Start EVP_DecryptInit_ex{*this, "EVP_DecryptInit_ex"};
  Update EVP_EncryptUpdate{*this, "EVP_EncryptUpdate"};
  Update EVP_DecryptUpdate{*this, "EVP_DecryptUpdate"};
  Finish EVP_EncryptFinal_ex{*this, "EVP_EncryptFinal_ex"};
  Finish EVP_DecryptFinal_ex{*this, "EVP_DecryptFinal_ex"};

  Function<const SSL_METHOD*()> SSLv23_client_method{*this, "SSLv23_client_method", "TLS_client_method"};
  Function<const SSL_METHOD*()> TLSv1_client_method{*this, "TLSv1_client_method"};
  Function<SSL_CTX*(const SSL_METHOD*)> SSL_CTX_new{*this, "SSL_CTX_new"};
  Function<void(SSL_CTX*)> SSL_CTX_free{*this, "SSL_CTX_free"};
  Function<long(SSL_CTX*, int, long, OrNull<void>)> SSL_CTX_ctrl{*this, "SSL_CTX_ctrl"};
  Function<void(SSL_CTX*, int, OrNull<int(int, X509_STORE_CTX*)>)> SSL_CTX_set_verify{*this, "SSL_CTX_set_verify"};
  Function<int(SSL_CTX*)> SSL_CTX_set_default_verify_paths{*this, "SSL_CTX_set_default_verify_paths"};
  Function<int(SSL_CTX*, OrNull<const char>, OrNull<const char>)> SSL_CTX_load_verify_locations{
      *this, "SSL_CTX_load_verify_locations"};
  Function<SSL*(SSL_CTX*)> SSL_new{*this, "SSL_new"};
  Function<void(SSL*)> SSL_free{*this, "SSL_free"};
  Function<int(SSL*, int)> SSL_set_fd{*this, "SSL_set_fd"};
  Function<long(SSL*, int, long, OrNull<void>)> SSL_ctrl{*this, "SSL_ctrl"};
  Function<void(SSL*, BIO*, BIO*)> SSL_set_bio{*this, "SSL_set_bio"};
  Function<X509_VERIFY_PARAM*(SSL*)> SSL_get0_param{*this, "SSL_get0_param"};
  Function<SSL_SESSION*(SSL*)> SSL_get1_session{*this, "SSL_get1_session"};
  Function<int(SSL*, SSL_SESSION*)> SSL_set_session{*this, "SSL_set_session"};
  Function<void(SSL_SESSION*)> SSL_SESSION_free{*this, "SSL_SESSION_free"};
  Function<void(SSL*)> SSL_set_connect_state{*this, "SSL_set_connect_state"};
  Function<int(SSL*)> SSL_connect{*this, "SSL_connect"};
  Function<X509*(const SSL*)> SSL_get_peer_certificate{*this, "SSL_get_peer_certificate", "SSL_get1_peer_certificate"};
  Function<int(SSL*, void*, int)> SSL_read{*this, "SSL_read"};
  Function<int(SSL*, void*, int)> SSL_peek{*this, "SSL_peek"};
  Function<int(SSL*, const void*, int)> SSL_write{*this, "SSL_write"};
  Function<int(const SSL*)> SSL_pending{*this, "SSL_pending"};
  Function<int(const SSL*, int)> SSL_get_error{*this, "SSL_get_error"};
  Function<int(const SSL*)> SSL_state{*this, "SSL_state", "SSL_get_state"};
  Function<const char*(const SSL*)> SSL_state_string_long{*this, "SSL_state_string_long"};
  Function<int(SSL*)> SSL_shutdown{*this, "SSL_shutdown"};

  // The functions of the vendor's cipher library. LoadOpenssl loads this library only together with OpenSSL, but
  // UnloadOpenssl doesn't unload it.
  VendorFunction<void*, int32_t, void*, void*, void*> RSA_pub_PKCS1Padding_Encode{*this, "RSA_pub_PKCS1Padding_Encode"};
  using VendorAes = VendorFunction<void*, int32_t, void*, void*, void*, void*>;
  VendorAes aes_encrypt_cbc_pkcs7{*this, "aes_encrypt_cbc_pkcs7"};
  VendorAes aes_decrypt_cbc_pkcs7{*this, "aes_decrypt_cbc_pkcs7"};
  VendorAes aes_encrypt_cbc_nopadding{*this, "aes_encrypt_cbc_nopadding"};
  VendorAes aes_decrypt_cbc_nopadding{*this, "aes_decrypt_cbc_nopadding"};

 private:
  // LoadOpenssl and UnloadOpenssl call these. Later versions of OpenSSL lack some of these functions, because they
  // initialise and clean up by themselves.
  Function<int(uint64_t, OrNull<const void>)> OPENSSL_init_ssl{*this, "OPENSSL_init_ssl"};
  Function<int()> SSL_library_init{*this, "SSL_library_init"};
  Function<void()> OpenSSL_add_all_digests{*this, "OpenSSL_add_all_digests"};
  Function<void()> OpenSSL_add_all_ciphers{*this, "OpenSSL_add_all_ciphers"};
  Function<void()> SSL_load_error_strings{*this, "SSL_load_error_strings"};
  Function<void()> CRYPTO_cleanup_all_ex_data{*this, "CRYPTO_cleanup_all_ex_data"};
  Function<void(unsigned long)> ERR_remove_state{*this, "ERR_remove_state"};
  Function<void()> ERR_free_strings{*this, "ERR_free_strings"};
  Function<void()> EVP_cleanup{*this, "EVP_cleanup"};
};

}  // namespace Quorin
