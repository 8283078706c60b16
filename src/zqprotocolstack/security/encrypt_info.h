// How a device wants secrets to be enciphered. Nobody vouches for the key that it sends: this keeps out those who
// listen, not those who change messages. That takes TLS.
#pragma once
#include "Utils/cipher_negotiator.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

void Map(Fields f, EncryptInfo& r);

struct CReqGetEncryptInfo : Request<"Security.getEncryptInfo", NoRecord, EncryptInfo> {};

}  // namespace Quorin
