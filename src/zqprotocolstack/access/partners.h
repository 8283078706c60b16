// The companions with whom a user may pass, and residential communities with their channels.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

struct AccessPartner {
  char CompanionCard[32];
  uint8_t Reserved1[32];
  char CompanionName[120], CompanionCompany[200];
  uint8_t Reserved2[56];
};
static_assert(sizeof(AccessPartner) == 440);
struct AccessUserPartners {
  char UserID[32];
  uint32_t Reserved1;
  int32_t PartnerNum;
  AccessPartner Partners[6];
  uint8_t Reserved2[256];
};
static_assert(sizeof(AccessUserPartners) == 2936);
void Map(Fields f, AccessUserPartners& r);

struct AccessUserIDs {
  uint32_t dwSize;
  int32_t nNum;
  char UserID[100][32];
};
static_assert(sizeof(AccessUserIDs) == 3208);
void Map(Fields f, AccessUserIDs& r);

struct UserPartnerList {
  uint32_t dwSize;
  int32_t nMaxNum;
  AccessUserPartners* pstuUsers;  // the caller's array
  int32_t nRetNum;
};
static_assert(sizeof(UserPartnerList) == 24);
void Map(Fields f, UserPartnerList& r);

struct CommunityChannel {
  char ChannelCode[64], ChannelName[64];
  uint8_t Reserved[256];
};
struct Community {
  char CommunityId[64], CommunityAddr[128], CommunityName[64];
  CommunityChannel ChannelList[64];
  int32_t ChannelNum;
  uint8_t Reserved[252];
};
static_assert(sizeof(Community) == 25088);
struct Communities {
  uint32_t dwSize;
  int32_t nNum;         // at most 128 are sent
  Community* pstuInfo;  // the caller's array
};
static_assert(sizeof(Communities) == 16);
void Map(Fields f, Communities& r);

struct ReqAccessOperateRefresh
    : AccessRequest<"AccessPartner.refreshUserPartner", ACS_BATCH_IN<"UserList", AccessUserPartners>> {};
struct ReqAccessOperateList : AccessRequest<"AccessPartner.listUserPartner", AccessUserIDs, UserPartnerList> {};
struct ReqAccessOperateDel : AccessRequest<"AccessPartner.deleteUserPartner", AccessUserIDs> {};
struct CSetCommunityInfo : Request<"CommunityInfoManager.setCommunityInfo", Communities> {};

}  // namespace Quorin
