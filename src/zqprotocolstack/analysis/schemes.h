// The analysis schemes of a device. To select a scheme, send CReqBeginTransaction. Its reply has a transactionID: send
// CReqSetScheme and then CReqEndTransaction with this ID.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_SCHEME_INFO {
  uint32_t dwSize;
  int32_t schemeID;
};
void Map(Fields f, NET_IN_GET_SCHEME_INFO& r);
using NET_IN_DELETE_SCHEME = NET_IN_GET_SCHEME_INFO;

struct NET_SCHEME_INFO {
  int32_t schemeID;
  Bool schemeState;
  char schemeName[64];
  int32_t masterSlaveMode;  // the number in the JSON plus 2; 0 if missing
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_SCHEME_INFO) == 328);
struct NET_OUT_GET_SCHEME_INFO {
  uint32_t dwSize;
  int32_t InfosNum;
  NET_SCHEME_INFO Infos[32];
};
static_assert(sizeof(NET_OUT_GET_SCHEME_INFO) == 10504);
void Map(Fields f, NET_OUT_GET_SCHEME_INFO& r);

struct NET_IN_SET_SCHEME {
  uint32_t dwSize;
  int32_t schemeID;
  uint32_t transactionID;
  Bool enable;
};
void Map(Fields f, NET_IN_SET_SCHEME& r);

struct NET_OUT_BEGIN_TRANSACTION {
  uint32_t dwSize, transactionID;
};
void Map(Fields f, NET_OUT_BEGIN_TRANSACTION& r);
using NET_IN_END_TRANSACTION = NET_OUT_BEGIN_TRANSACTION;

struct NET_IN_MODIFY_SCHEME {
  uint32_t dwSize;
  int32_t schemeID;
  char schemeName[64];
};
void Map(Fields f, NET_IN_MODIFY_SCHEME& r);

struct CReqGetSchemeInfo : NeedsParams<"intelliScheme.getSchemeInfo", NET_IN_GET_SCHEME_INFO, NET_OUT_GET_SCHEME_INFO> {
};
struct CReqSetScheme : Order<"intelliScheme.setScheme", NET_IN_SET_SCHEME> {};
struct CReqBeginTransaction : NeedsParams<"intelliScheme.beginTransaction", NoRecord, NET_OUT_BEGIN_TRANSACTION> {};
struct CReqEndTransaction : Order<"intelliScheme.endTransaction", NET_IN_END_TRANSACTION> {};
struct CReqModifyScheme : Order<"intelliScheme.modifyScheme", NET_IN_MODIFY_SCHEME> {};
struct CReqDeleteScheme : Order<"intelliScheme.deleteScheme", NET_IN_DELETE_SCHEME> {};

}  // namespace Quorin
