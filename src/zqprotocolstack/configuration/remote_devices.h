// The cameras and recorders whose video a device receives, and which of them feeds each channel of the device.
#pragma once
#include <vector>

#include "zqprotocolstack/records/remote_device.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RemoteChannelItem {
  Bool Enable;
  char Device[128];  // ID of the remote device; if it is empty, the item is written as null or left out
  int32_t Channel;   // channel of the remote device
};

class CReqConfigRemoteChannel : public IREQ {
 public:
  explicit CReqConfigRemoteChannel(bool get);  // if `get` is false, the request writes the channels

  int32_t m_nChannel = 0;  // negative: all channels
  // The channels to write, or the channels that were read. If m_nChannel isn't negative, only the first element is
  // written.
  std::vector<RemoteChannelItem> m_lstChannels;

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bGet;
};

struct RemoteDeviceQuery {
  const char* device;  // ID of a remote device; null or "" for all of them
};
void Map(Fields f, RemoteDeviceQuery& r);

struct RemoteDeviceTable {
  RemoteDeviceInfo* items;  // belongs to the request, and is valid until the next reply
  int32_t count;
};
void Map(Fields f, RemoteDeviceTable& r);

class CReqConfigRemoteDevice
    : public Request<"configManager.getConfig", RemoteDeviceQuery, RemoteDeviceTable, Envelope::WithObject> {
 public:
  // If `get` is false, the request is a configManager.setConfig, which contains only the name of the setting, no
  // devices.
  explicit CReqConfigRemoteDevice(bool get);

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bGet;
};

}  // namespace Quorin
