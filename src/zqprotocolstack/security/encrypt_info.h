// Asks a device how to encrypt secrets, and for its public key. The key isn't signed, so it protects only against
// people who read the messages. Against people who can change them, use TLS.
#pragma once
#include "Utils/cipher_negotiator.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

void Map(Fields f, EncryptInfo& r);

struct CReqGetEncryptInfo : Request<"Security.getEncryptInfo", NoRecord, EncryptInfo> {};

}  // namespace Quorin
