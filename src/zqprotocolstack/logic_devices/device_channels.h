// The channels of a device: how many there are, their bandwidth, cameras and kinds. Also the speed of the device's
// network cards. Other requests allow a camera to sleep, wake it up, or change its password.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct ChannelCountInfo {
  uint32_t dwSize;
  int32_t MaxTotal, CurTotal, MaxLocal, CurLocal, MaxRemote, CurRemote;
};
static_assert(sizeof(ChannelCountInfo) == 28);
void Map(Fields f, ChannelCountInfo& r);
struct CReqLogicDevMgrGetVideoInChn
    : Request<"LogicDeviceManager.getVideoInputChannels", NoRecord, One<"channelCountInfo", ChannelCountInfo>> {};
struct CReqLogicDevMgrGetVideoOutChn
    : Request<"LogicDeviceManager.getVideoOutputChannels", NoRecord, One<"channelCountInfo", ChannelCountInfo>> {};

struct VideoInputInfoQuery {
  uint32_t dwSize;
  int32_t Type;  // 1 bandwidth
};
void Map(Fields f, VideoInputInfoQuery& r);
struct VideoInputBandWidthInfo {
  double BandWidthLimit, BandWidthLeft;
};
struct VideoInputInfo {
  uint32_t dwSize;
  VideoInputBandWidthInfo* BandWidth;  // the caller's record; must not be null
};
bool Map(Fields f, VideoInputInfo& r);
struct CReqLogicDeviceGetVideoInputInfo
    : NeedsNoResult<"LogicDeviceManager.getVideoInputInfo", VideoInputInfoQuery, VideoInputInfo> {};

struct ActiveChannelItem {
  uint32_t Channel, Port;
  char Name[256], SerialNo[64], Mac[64], Address[64], ProtocolType[32];
  uint8_t Reserved[1024];
};
struct ActiveChannelList {
  uint32_t dwSize;
  int32_t CameraNum;
  ActiveChannelItem Camera[1024];
};
static_assert(sizeof(ActiveChannelList) == 1548296);
void Map(Fields f, ActiveChannelList& r);
struct CGetActiveChannelInfo
    : NeedsNoResult<"LogicDeviceManager.getActiveChannelInfo", NoRecord, LargeRecord<ActiveChannelList>> {};

struct EthBandSpeedInfo {
  char EthName[16];
  double ReceivedBytes, TransmittedBytes;
  uint8_t Reserved[512];
};
static_assert(sizeof(EthBandSpeedInfo) == 544);
struct DeviceEthBandInfo {
  uint32_t dwSize;
  int32_t count;
  EthBandSpeedInfo BandSpeedInfo[10];
};
static_assert(sizeof(DeviceEthBandInfo) == 5448);
void Map(Fields f, DeviceEthBandInfo& r);

struct CReqGetDeviceEthBandInfo
    : NeedsNoResult<"LogicDeviceManager.getDeviceEthBandInfo", NoRecord, DeviceEthBandInfo> {};

struct CameraSleepInput {
  uint32_t dwSize;
  int32_t UniqueChannel;
  Bool IsSleepAllowed;
};
void Map(Fields f, CameraSleepInput& r);
struct CReqControlCameraSleep : Request<"LogicDeviceManager.controlCameraSleep", CameraSleepInput> {};
struct CameraWakeUpInput {
  uint32_t dwSize;
  int32_t uniqueChannel;
};
void Map(Fields f, CameraWakeUpInput& r);
struct CReqWakeUpCamera : Request<"LogicDeviceManager.wakeUpCamera", CameraWakeUpInput> {};

struct CameraPasswordInput {
  uint32_t dwSize;
  int32_t uniqueChannel;
  char userName[128], password[128], oldPassword[128];
};
static_assert(sizeof(CameraPasswordInput) == 392);
void Map(Fields f, CameraPasswordInput& r);
struct CameraPasswordOutput {
  uint32_t dwSize;
  uint32_t code;                                  // what ParseRpcError returns (Utils/rpc_error.h); 0 after success
  uint32_t remainModifyTimes, remainLockSeconds;  // UINT32_MAX if missing
};
void Map(Fields f, CameraPasswordOutput& r);
struct CReqLogicDeviceManagerModifyPassword
    : public Request<"LogicDeviceManager.modifyPassword", CameraPasswordInput, CameraPasswordOutput> {
 public:
  CReqLogicDeviceManagerModifyPassword() { m_stuOut.remainModifyTimes = m_stuOut.remainLockSeconds = UINT32_MAX; }

 protected:
  bool ParseResult(const Json::Value& root) override;
};

// The kinds of channels, and how many local channels there can be. The library has no request classes for the following
// records; applications define their own classes (zqprotocolstack/request.h).

struct MaxLocalChannels {
  uint32_t dwSize;
  int32_t MaxLocal;
};
void Map(Fields f, MaxLocalChannels& r);
struct ChannelKindQuery {
  uint32_t dwSize;
  int32_t type;  // 0 all, 1 inputs, 2 outputs
};
void Map(Fields f, ChannelKindQuery& r);
struct ChannelKindInfo {
  uint32_t dwSize;
  int32_t ThermographyNum, Thermography[64];
  int32_t MultiPreviewNum, MultiPreview[4];
  int32_t PIPNum, PIP[4];
  int32_t CompressPlayNum, CompressPlay[4];
  int32_t SDNum, SD[64];  // the first 64; AllSD has up to 1024
  int32_t PTZNum;         // PTZ has the first 64, AllPTZ up to 1024
  int16_t PTZ[64];
  int32_t FuseRadarNum, FuseRadar[64];
  int32_t PureRadarNum, PureRadar[64];
  Bool HasPTZ;
  uint8_t Reserved1[4092];
  int32_t VGANum, VGA[128];
  int32_t TVNum, TV[128];
  uint8_t Reserved2[512];
  int32_t AllSDNum;
  uint16_t AllSD[1024];
  int32_t AllPTZNum;
  uint16_t AllPTZ[1024];
  Bool HasAllPTZ;
};
static_assert(offsetof(ChannelKindInfo, HasPTZ) == 1236 && offsetof(ChannelKindInfo, VGANum) == 5332);
static_assert(offsetof(ChannelKindInfo, AllSDNum) == 6876);
void Map(Fields f, ChannelKindInfo& r);

struct ChannelKindList {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t kind, channelNum, channel[256];
};
void Map(Fields f, ChannelKindList& r);

}  // namespace Quorin
