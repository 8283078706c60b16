// How a device wants secrets to be enciphered.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct EncryptInfo {
  char asymmetric[32], pub[1024];  // the public key as "N:...,E:..."
  char cipher[10][32], AESPadding[5][32];
  char asymmetricEx[16][32], suggestedAsymmetric[32];
  char pubEx[16][1024];  // the first one is that of "SM"
  int32_t asymmetricExNum;
};
static_assert(sizeof(EncryptInfo) == 18468);
void Map(Fields f, EncryptInfo& r);

struct CReqGetEncryptInfo : Request<"Security.getEncryptInfo", NoRecord, EncryptInfo> {};

}  // namespace Quorin
