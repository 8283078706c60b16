// A row of power outlets that are switched one by one or all together.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_SEQUENCEPOWER_GETCAPS {
  uint32_t dwSize;  // 0 if no capabilities have been read
  int32_t channelNum;
};
void Map(Fields f, NET_OUT_SEQUENCEPOWER_GETCAPS& r);

// The caller must set the DeviceID: without it Serialize returns null.
struct CReqSequencePowerInstance : Instance<"SequencePower.factory.instance", One<"DeviceID", char[128]>> {
 protected:
  bool PacketParams(Json::Value& root) override { return m_stuIn.value[0] && Instance::PacketParams(root); }
};
struct CReqSequencePowerDestroy : Order<"SequencePower.destroy"> {};
struct CReqSequencePowerOpen : Order<"SequencePower.open", One<"channel">> {};
struct CReqSequencePowerClose : Order<"SequencePower.close", One<"channel">> {};
struct CReqSequencePowerOpenAll : Order<"SequencePower.openAll"> {};
struct CReqSequencePowerCloseAll : Order<"SequencePower.closeAll"> {};
struct CReqSequencePowerGetCaps : Request<"SequencePower.getCaps", NoRecord, NET_OUT_SEQUENCEPOWER_GETCAPS> {
  CReqSequencePowerGetCaps() { m_stuOut.dwSize = 0; }
};

}  // namespace Quorin
