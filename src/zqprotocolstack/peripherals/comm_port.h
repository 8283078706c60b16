// The serial ports of a device, and how many devices of a type are connected to them.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct DeviceCountOutput {
  uint32_t dwSize;
  int32_t count;
};
static_assert(sizeof(DeviceCountOutput) == 8);
void Map(Fields f, DeviceCountOutput& r);

struct DeviceCountQuery {
  int32_t type;  // 340 alarm keyboards; any other is not written
};
void Map(Fields f, DeviceCountQuery& r);

struct CommPortInfoList {
  uint32_t dwSize;
  int32_t count;
  struct Item {
    int32_t Type;  // 1 RS-232, 2 RS-485, 3 RS-422, 4 RS-485 or RS-422
    int32_t Count;
    uint8_t Reserved[1024];
  } info[8];
};
static_assert(sizeof(CommPortInfoList) == 8 + 8 * 1032);
void Map(Fields f, CommPortInfoList& r);

struct DeviceCountType {
  uint32_t dwSize;
  int32_t type;  // 1 PTZ camera, 2 GPS, 3 alarm keyboard, 4 alarm extension box
};
void Map(Fields f, DeviceCountType& r);

struct DeviceCountIndexList {
  uint32_t dwSize;
  int32_t count;
  int32_t capacity;  // capacity of `index`
  int32_t indexNum;  // how many indexes the device sent, but at most `capacity`
  int32_t* index;    // the caller's array; may be null
};
static_assert(sizeof(DeviceCountIndexList) == 24);
void Map(Fields f, DeviceCountIndexList& r);

struct CReqGetDeviceCountInstance : Instance<"commPort.factory.instance"> {};
struct CReqGetDeviceCountDestroy : Order<"commPort.destroy"> {};
struct CReqGetDeviceCount : Request<"commPort.getDeviceCount", DeviceCountQuery, DeviceCountOutput> {};

}  // namespace Quorin
