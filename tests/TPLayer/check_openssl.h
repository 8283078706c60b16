// What the tests with OpenSSL share.
#pragma once
#include <dlfcn.h>

#include "Utils/openssl_mgr.h"
#include "check.h"

constexpr char Libcrypto[] = "libcrypto.so.3", Libssl[] = "libssl.so.3";

inline bool LoadOpenssl() { return OpensslMgr::Instance().LoadOpenssl(Libcrypto, Libssl, nullptr, nullptr, "", ""); }
