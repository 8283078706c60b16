// A box that collects measurements. It has channels, a channel has devices, and a device has tags, each with a value.
// Requests read the current values and earlier ones, subscribe to the current values, and write values.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IOTBOX_TAG_DATA {
  char TagName[64], Describe[64];
  double Value;
  char Unity[32];
  uint32_t ValueType;  // 1 boolean, 2 real number, 3 integer, 4 string
  uint32_t AlarmValue, QualityStamp;
  char AlarmName[128];
  uint8_t Reserved[52];
};
static_assert(sizeof(NET_IOTBOX_TAG_DATA) == 360);

struct NET_IOTBOX_DEVICE_DATA {
  char DeviceName[64], DeviceStatusName[128];
  double DeviceStatusValue;
  char DeviceControlName[128];
  double DeviceControlValue;
  uint32_t Reserved1;
  int32_t TagsNum;
  NET_IOTBOX_TAG_DATA Tags[32];
  uint8_t Reserved2[64];
};
static_assert(sizeof(NET_IOTBOX_DEVICE_DATA) == 11928);

struct NET_IOTBOX_CHANNEL_DATA {
  char ChannelName[64], ChannelStatusName[128];
  double ChannelStatusValue;
  char ChannelControlName[128];
  double ChannelControlValue;
  NET_IOTBOX_DEVICE_DATA Devices[128];
  int32_t DevicesNum;
  uint8_t Reserved[68];
};
static_assert(sizeof(NET_IOTBOX_CHANNEL_DATA) == 1527192);

struct NET_IOTBOX_REALDATA {
  NET_IOTBOX_CHANNEL_DATA Deviceinfo[16];
  int32_t DeviceinfoNum;
  uint8_t Reserved[1028];
};
static_assert(sizeof(NET_IOTBOX_REALDATA) == 24436104);
void Map(Fields f, NET_IOTBOX_REALDATA& r);

struct NET_IOTBOX_TAG_DATA_EX {
  char TagName[64], Describe[64];
  double Value;
  char Unity[32];
  uint32_t ValueType;  // 1 boolean, 2 real number, 3 integer, 4 string
  uint32_t AlarmValue;
  char AlarmName[256];
  uint32_t QualityStamp;
  uint8_t Reserved[68];
};
static_assert(sizeof(NET_IOTBOX_TAG_DATA_EX) == 504);

struct NET_IOTBOX_DEVICE_DATA_EX {
  char DeviceName[64], DeviceStatusName[128];
  double DeviceStatusValue;
  char DeviceControlName[128];
  double DeviceControlValue;
  NET_IOTBOX_TAG_DATA_EX Tags[32];
  int32_t TagsNum;
  uint8_t Reserved[68];
};
static_assert(sizeof(NET_IOTBOX_DEVICE_DATA_EX) == 16536);

struct NET_IOTBOX_CHANNEL_DATA_EX {
  char ChannelName[64], ChannelStatusName[128];
  double ChannelStatusValue;
  char ChannelControlName[128];
  double ChannelControlValue;
  NET_IOTBOX_DEVICE_DATA_EX Devices[128];
  int32_t DevicesNum;
  uint8_t Reserved[68];
};
static_assert(sizeof(NET_IOTBOX_CHANNEL_DATA_EX) == 2117016);

struct NET_IOTBOX_REALDATA_BY_COND {
  NET_IOTBOX_CHANNEL_DATA_EX Deviceinfo[16];
  int32_t DeviceinfoNum;
  uint8_t Reserved[1028];
};
static_assert(sizeof(NET_IOTBOX_REALDATA_BY_COND) == 33873288);
void Map(Fields f, NET_IOTBOX_REALDATA_BY_COND& r);

struct NET_IN_ATTACH_IOTBOX_COMM {
  uint32_t dwSize;
  uint8_t Reserved[20];
};
static_assert(sizeof(NET_IN_ATTACH_IOTBOX_COMM) == 24);
void Map(Fields f, NET_IN_ATTACH_IOTBOX_COMM& r);

struct NET_IOTBOX_TAG_FILTER {
  char TagName[264];
};
struct NET_IOTBOX_DEVICE_FILTER {
  char DeviceName[64];
  NET_IOTBOX_TAG_FILTER Tags[32];
  int32_t TagsNum;
  uint8_t Reserved[196];
};
static_assert(sizeof(NET_IOTBOX_DEVICE_FILTER) == 8712);

struct NET_IOTBOX_CHANNEL_FILTER {
  char ChannelName[64];
  NET_IOTBOX_DEVICE_FILTER Devices[16];
  int32_t DevicesNum;
  uint8_t Reserved[196];
};
static_assert(sizeof(NET_IOTBOX_CHANNEL_FILTER) == 139656);

struct NET_IN_ATTACH_IOTBOX_COMM_BY_COND {
  uint32_t dwSize;
  int32_t filterNum;
  NET_IOTBOX_CHANNEL_FILTER filter[16];
  uint8_t Reserved1[16];
  uint32_t NotifyPeriod;
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_IN_ATTACH_IOTBOX_COMM_BY_COND) == 2234528);
void Map(Fields f, NET_IN_ATTACH_IOTBOX_COMM_BY_COND& r);

struct NET_IOTBOX_CHANNEL_INFO {
  char ChannelName[64], ChannelStatusName[128];
  double ChannelStatusValue;
  char ChannelControlName[128];
  double ChannelControlValue;
  // The caller's array, with `DevicesRoom` elements. If it is null and the channel has devices, reading fails.
  NET_IOTBOX_DEVICE_DATA* Devices;
  CountOrNone DevicesRoom;
  int32_t DevicesNum;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_IOTBOX_CHANNEL_INFO) == 416);

struct NET_OUT_FIND_IOTBOX_COMM_ALL {
  uint32_t dwSize;
  int32_t DeviceinfoNum;
  NET_IOTBOX_CHANNEL_INFO Deviceinfo[16];
};
static_assert(sizeof(NET_OUT_FIND_IOTBOX_COMM_ALL) == 6664);
bool Map(Fields f, NET_OUT_FIND_IOTBOX_COMM_ALL& r);

struct NET_IOTBOX_TAG_VALUE {
  char ChannelName[96], DeviceName[96], TagName[96];
  uint32_t ValueType;  // the member that contains the value: 1 BoolValue, 2 RealValue, 3 IntValue, 4 TextValue
  Bool BoolValue;
  char TextValue[32];
  float RealValue;
  int32_t IntValue;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_IOTBOX_TAG_VALUE) == 848);

struct NET_IN_WRITE_IOTBOX_SENSOR_VALUE {
  uint32_t dwSize;
  int32_t TagValuesNum;
  NET_IOTBOX_TAG_VALUE TagValues[16];
};
static_assert(sizeof(NET_IN_WRITE_IOTBOX_SENSOR_VALUE) == 13576);
void Map(Fields f, NET_IN_WRITE_IOTBOX_SENSOR_VALUE& r);

struct NET_IN_GET_IOTBOX_HISTORY_DATA {
  uint32_t dwSize;
  char ChannelName[64], DeviceName[64], TagName[64], StartTime[64], EndTime[64], TargetType[1040];
};
static_assert(sizeof(NET_IN_GET_IOTBOX_HISTORY_DATA) == 1364);
void Map(Fields f, NET_IN_GET_IOTBOX_HISTORY_DATA& r);

struct NET_IOTBOX_HISTORY_DATA {
  int64_t SystemTime, MaxValueOccurTime, MinValueOccurTime;
  float MaxValue, MinValue, AverageValue;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_IOTBOX_HISTORY_DATA) == 1056);

struct NET_OUT_GET_IOTBOX_HISTORY_DATA {
  uint32_t dwSize;
  int32_t dataNum;
  NET_IOTBOX_HISTORY_DATA data[128];
};
static_assert(sizeof(NET_OUT_GET_IOTBOX_HISTORY_DATA) == 135176);
void Map(Fields f, NET_OUT_GET_IOTBOX_HISTORY_DATA& r);

struct NET_IOTBOX_REALDATA_TEXT {
  char* pszOutBuf;  // a JSON text, which belongs to the request and is valid until the next notification
  int32_t nLen;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_IOTBOX_REALDATA_TEXT) == 264);
void Map(Fields f, NET_IOTBOX_REALDATA_TEXT& r);

// Subscribes to all values, and reads them into a record.
struct CAttachIotboxComm : Attach<"IotboxComm.attach", "client.notifyIotboxRealdata", LargeRecord<NET_IOTBOX_REALDATA>,
                                  NET_IN_ATTACH_IOTBOX_COMM> {};
struct CDetachIotboxComm : Detach<"IotboxComm.detach", One<"SID">> {};
// Subscribes to all values, and keeps them as a JSON text.
class CAttachIotboxCommEx : public Attach<"IotboxComm.attach", "client.notifyIotboxRealdata", NET_IOTBOX_REALDATA_TEXT,
                                          NET_IN_ATTACH_IOTBOX_COMM> {
 protected:
  bool ReadNotice(const Json::Value& params) override;
};
struct CDetachIotboxCommEx : Detach<"IotboxComm.detach", One<"SID">> {};
// Subscribes to the values that the filter selects.
struct CReqAttachIotboxCommByCond
    : Attach<"IotboxComm.attachByCond", "client.notifyIotboxRealdata", LargeRecord<NET_IOTBOX_REALDATA_BY_COND>,
             NET_IN_ATTACH_IOTBOX_COMM_BY_COND, Proc::Id> {};
struct CReqDetachIotboxCommByCond : Detach<"IotboxComm.detachByCond"> {};

struct CReqFindIotboxCommAll : Request<"IotboxComm.findAll", NoRecord, NET_OUT_FIND_IOTBOX_COMM_ALL> {};
struct CReqWriteIotboxCommSensorValue : Request<"IotboxComm.writeSensorValue", NET_IN_WRITE_IOTBOX_SENSOR_VALUE> {};
struct CReqGetIotboxCommHistoryData
    : Request<"IotboxComm.getHistoryData", NET_IN_GET_IOTBOX_HISTORY_DATA, NET_OUT_GET_IOTBOX_HISTORY_DATA> {};

}  // namespace Quorin
