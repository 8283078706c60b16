// How a device wants secrets to be enciphered.
#pragma once
#include "Utils/cipher_negotiator.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

void Map(Fields f, EncryptInfo& r);

struct CReqGetEncryptInfo : Request<"Security.getEncryptInfo", NoRecord, EncryptInfo> {};

}  // namespace Quorin
