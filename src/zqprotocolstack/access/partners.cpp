#include "zqprotocolstack/access/partners.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, AccessUserPartners& r) {
  const Fields names = f["CompanionName"], companies = f["CompanionCompany"], cards = f["CompanionCard"];
  f.wholeOrEmpty("UserID", r.UserID);
  if (f.reading()) r.PartnerNum = names.isArray() ? int32_t(std::min(names.size(), 6u)) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.PartnerNum), 6u); ++i) {
    Map(names[int(i)], r.Partners[i].CompanionName);
    Map(companies[int(i)], r.Partners[i].CompanionCompany);
    Map(cards[int(i)], r.Partners[i].CompanionCard);
  }
}

void Map(Fields f, AccessUserIDs& r) { f("UserIDList", r.UserID, r.nNum); }
void Map(Fields f, UserPartnerList& r) {
  f.preserve(r.nMaxNum, r.pstuUsers);
  if (!f["params"].isNull()) f["params"].callersArray("Users", r.pstuUsers, r.nMaxNum, r.nRetNum);
}

static void Map(Fields f, CommunityChannel& r) {
  f("ChannelCode", r.ChannelCode);
  f("ChannelName", r.ChannelName);
}
static void Map(Fields f, Community& r) {
  f("CommunityId", r.CommunityId);
  f("CommunityAddr", r.CommunityAddr);
  f("CommunityName", r.CommunityName);
  f("ChannelList", r.ChannelList, r.ChannelNum);
}
void Map(Fields f, Communities& r) {
  CountOrNone n = {std::min(r.nNum, 128)};
  f("CommunityInfo", r.pstuInfo, n);
}

}  // namespace Quorin
