// The remote devices of a recorder, and the channels that they feed on it.
#pragma once
#include <vector>

#include "zqprotocolstack/records/remote_device.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RemoteChannelItem {
  Bool Enable;
  char Device[128];  // of the remote device; one without is not written
  int32_t Channel;   // of the remote device
};

class CReqConfigRemoteChannel : public IREQ {
 public:
  explicit CReqConfigRemoteChannel(bool get);

  int32_t m_nChannel = 0;                        // below 0 all channels
  std::vector<RemoteChannelItem> m_lstChannels;  // what to set; what the last reply told

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bGet;
};

struct RemoteDeviceQuery {
  const char* device;  // its ID; null or "" for all devices
};
void Map(Fields f, RemoteDeviceQuery& r);

struct RemoteDeviceTable {
  RemoteDeviceInfo* items;  // valid until the next reply
  int32_t count;
};
void Map(Fields f, RemoteDeviceTable& r);

class CReqConfigRemoteDevice
    : public Request<"configManager.getConfig", RemoteDeviceQuery, RemoteDeviceTable, Envelope::WithObject> {
 public:
  explicit CReqConfigRemoteDevice(bool get);  // what is set has no devices yet, just the name of the table

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bGet;
};

}  // namespace Quorin
