// X-ray machines: diagnosis, keys, sensors, channels, peripheral devices, X-ray sources, the types of objects that a
// machine recognises, and the conveyor belt.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct XRayDiagnosisState {
  int32_t State, FailReason, ConfirmResult;  // -1 if missing
  int32_t Progress;                          // unchanged if missing in a notification
  uint32_t ReportOffset, ReportLength;       // unchanged if missing in a notification
  int32_t DiagnosisResult;                   // -1 if missing
};
struct NET_OUT_XRAY_GET_DIAGNOSIS_STATE {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  XRayDiagnosisState Info;
  uint8_t Reserved2[1036];
};
static_assert(sizeof(NET_OUT_XRAY_GET_DIAGNOSIS_STATE) == 1072);
void Map(Fields f, NET_OUT_XRAY_GET_DIAGNOSIS_STATE& r);
struct NET_XRAY_DIAGNOSIS_STATE_INFO {
  XRayDiagnosisState Info;
  uint8_t Reserved[2052];
};
static_assert(sizeof(NET_XRAY_DIAGNOSIS_STATE_INFO) == 2080);
void Map(Fields f, NET_XRAY_DIAGNOSIS_STATE_INFO& r);

struct CReqGetDiagnosisState
    : NeedsParams<"XRayWorkModeManager.getDiagnosisState", NoRecord, NET_OUT_XRAY_GET_DIAGNOSIS_STATE> {};
struct CAttachDiagnosisState : Attach<"XRayWorkModeManager.attachDiagnosisState", "client.notifyXRayDiagnosisState",
                                      MergedRecord<NET_XRAY_DIAGNOSIS_STATE_INFO>> {};
struct CDetachDiagnosisState : Detach<"XRayWorkModeManager.detachDiagnosisState", One<"SID">> {};

struct NET_IN_XRAY_SEND_KEY {
  uint32_t dwSize;
  int32_t ClientType, Key, Action;
  uint8_t Reserved[1028];
};
static_assert(sizeof(NET_IN_XRAY_SEND_KEY) == 1044);
void Map(Fields f, NET_IN_XRAY_SEND_KEY& r);

struct NET_XRAY_KEY_FUNC_STATE {
  int32_t Key, State, Value;
  uint8_t Reserved[260];
};
static_assert(sizeof(NET_XRAY_KEY_FUNC_STATE) == 272);

struct NET_OUT_XRAY_GET_ALL_KEY_FUNC_STATE {
  uint32_t dwSize;
  int32_t Count;
  NET_XRAY_KEY_FUNC_STATE States[128];
};
static_assert(sizeof(NET_OUT_XRAY_GET_ALL_KEY_FUNC_STATE) == 34824);
void Map(Fields f, NET_OUT_XRAY_GET_ALL_KEY_FUNC_STATE& r);
struct NET_XRAY_KEY_FUNC_STATE_INFO {
  NET_XRAY_KEY_FUNC_STATE States[128];
  int32_t Count;
  uint8_t Reserved[1028];
};
static_assert(sizeof(NET_XRAY_KEY_FUNC_STATE_INFO) == 35848);
void Map(Fields f, NET_XRAY_KEY_FUNC_STATE_INFO& r);

struct XRayKeyDetach {
  uint32_t SID;
  int32_t ScreenID;
};
void Map(Fields f, XRayKeyDetach& r);

struct CSendXRayKeyManagerKey : Request<"XRayKeyManager.sendKey", NET_IN_XRAY_SEND_KEY> {};
struct CGetXRayKeyManagerAllKeyFuncState
    : Request<"XRayKeyManager.getAllKeyFuncState", One<"ScreenID">, NET_OUT_XRAY_GET_ALL_KEY_FUNC_STATE> {};
struct CAttachKeyFuncState : Attach<"XRayKeyManager.attachKeyFuncState", "client.notifyXRayKeyManagerKeyFuncState",
                                    NET_XRAY_KEY_FUNC_STATE_INFO, One<"ScreenID">> {};
struct CDetachKeyFuncState : Detach<"XRayKeyManager.detachKeyFuncState", XRayKeyDetach> {};

struct NET_XRAY_INFRARED_STATE_INFO {
  int32_t Channel;  // 0 to 9, -1 any other or missing
  uint32_t State;
  uint64_t UtcMilliSecond;
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_XRAY_INFRARED_STATE_INFO) == 2064);
void Map(Fields f, NET_XRAY_INFRARED_STATE_INFO& r);

struct CAttachInfraredState : Attach<"XRayInfraredManager.attachInfraredState", "client.notifyInfraredStateInfo",
                                     NET_XRAY_INFRARED_STATE_INFO> {};
struct CDetachInfraredState : Detach<"XRayInfraredManager.detachInfraredState", One<"SID">> {};

struct NET_XRAY_CHANNEL_INFO {
  char DeviceID[128];
  int32_t RemoteChannel, LogicChannel;  // -1 if missing
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_XRAY_CHANNEL_INFO) == 1160);
struct NET_OUT_XRAY_GET_INOUT_CHANNEL_INFO {
  uint32_t dwSize;
  NET_XRAY_CHANNEL_INFO In, Out;
};
static_assert(sizeof(NET_OUT_XRAY_GET_INOUT_CHANNEL_INFO) == 2324);
void Map(Fields f, NET_OUT_XRAY_GET_INOUT_CHANNEL_INFO& r);
struct CGetInOutChannelInfo
    : NeedsParams<"XRayChannelManager.getInOutChannelInfo", NoRecord, NET_OUT_XRAY_GET_INOUT_CHANNEL_INFO> {};

struct NET_XRAY_PERIPHERAL_DEVICE {
  char IP[64];
  int32_t Type;  // 0 to 2; 0 any other or missing
  uint8_t Reserved[444];
};
static_assert(sizeof(NET_XRAY_PERIPHERAL_DEVICE) == 512);
struct NET_XRAY_PERIPHERAL_DEVICE_LIST {  // the library has no request class for this record
  uint8_t Reserved[4];
  int32_t DeviceCount;
  NET_XRAY_PERIPHERAL_DEVICE Devices[256];
};
void Map(Fields f, NET_XRAY_PERIPHERAL_DEVICE_LIST& r);
struct CReqXRayAttachPeripheralDevList : Subscribe<"XRayPeripheral.attachDeviceList"> {};
struct CReqXRayDetachPeripheralDevList : Detach<"XRayPeripheral.detachDeviceList"> {};

struct NET_OUT_XRAY_SOURCE_CAPS {
  uint32_t dwSize, MinCurrent[4];
  uint8_t Reserved1[32];
  uint32_t MaxCurrent[4];
  uint8_t Reserved2[32];
  uint32_t Channels;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NET_OUT_XRAY_SOURCE_CAPS) == 1124);
void Map(Fields f, NET_OUT_XRAY_SOURCE_CAPS& r);

struct NET_XRAY_OBJECT_CAPS_ITEM {
  char Type[64], Name[64];
  int32_t Model;  // 0 or 1, -1 any other or missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_XRAY_OBJECT_CAPS_ITEM) == 1152);
struct NET_OUT_XRAY_OBJECT_MANAGER_CAPS {
  uint32_t dwSize;
  int32_t ObjectCount;
  NET_XRAY_OBJECT_CAPS_ITEM Objects[128];
  int32_t SupportXRayCustomItem;  // 0 or 1, -1 any other or missing
};
static_assert(sizeof(NET_OUT_XRAY_OBJECT_MANAGER_CAPS) == 147468);
void Map(Fields f, NET_OUT_XRAY_OBJECT_MANAGER_CAPS& r);

struct NET_OUT_XRAY_PACKAGE_MANAGER_CAPS {
  uint32_t dwSize;
  int32_t ObjectTypeCount, ObjectTypes[128];  // codes of XRayObjectTypeNames
};
static_assert(sizeof(NET_OUT_XRAY_PACKAGE_MANAGER_CAPS) == 520);
void Map(Fields f, NET_OUT_XRAY_PACKAGE_MANAGER_CAPS& r);

struct CReqGetXRaySourceCaps : Request<"XRaySourceManager.getCaps", NoRecord, NET_OUT_XRAY_SOURCE_CAPS> {};
struct CReqGetXRaySourceCumulateTime
    : Request<"XRaySourceManager.getCumulateTime", One<"Channel", uint32_t>, One<"Time", uint32_t>> {};
struct CReqGetXRayObjectManagerCaps
    : Request<"XRayObjectManager.getCaps", NoRecord, LargeRecord<NET_OUT_XRAY_OBJECT_MANAGER_CAPS>> {};
struct CReqXRayPackageManagerGetCaps
    : Request<"XRayPackageManager.getCaps", NoRecord, NET_OUT_XRAY_PACKAGE_MANAGER_CAPS> {};

struct CForwardTransmissionBelt : Request<"TransmissionBeltManager.forward"> {};
struct CReverseTransmissionBelt : Request<"TransmissionBeltManager.reverse"> {};
struct CStopTransmissionBelt : Request<"TransmissionBeltManager.stop"> {};

}  // namespace Quorin
