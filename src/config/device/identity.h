// What a device is, and what belongs to it.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names DeviceClassNames =
    ",Camera,Dome,Matrix,IPC,NVS,SD,ITSE,ITC,TPC,DVR,HDVR,KREV,NVR,PC-NVR,NVD,SNVD,UDS,SVR,M,IVS,VNCServer,VNCClient,"
    "DSCON,PC,EVS,VCS,A,ARC,SD-HNI,BSC,BSR,MGateway,VTO,VTH,VTT,VTS,VTNC,CE,MPT,ATM,SHG,ARM,ASM,VTA,UAV-GA,UAV-R,"
    "UAV-Aircraft,UAV-S,TPC-SD,TPC-BF,Radar,Radar-PTZ,Radar-CAM,KVM-IN,KVM-OUT,IVSS,GP";

struct CFG_DEVICE_CLASS_INFO {  // "magicBox.getDeviceClass"
  int32_t nReserved;
  int32_t emDeviceClass;
};
static_assert(sizeof(CFG_DEVICE_CLASS_INFO) == 8);

struct CFG_ENCODING_RESOLUTION_LIMIT_INFO {
  int32_t nResolutionCount;
  int32_t nResolutions[10];  // of ResolutionCodeFromName; -1 behind the last
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_ENCODING_RESOLUTION_LIMIT_INFO) == 1068);

struct CFG_PRODUCT_DEFINITION_INFO {  // "magicBox.getProductDefinition"
  int32_t nCoaxialAlarmCount;
  int32_t emCoaxialAlarm[64];  // 1 external, 2 motion, 3 voltage, 4 local, 5 bell, 6 temperature, 7 humidity
  int32_t nEncodingResolutionLimitCount;
  CFG_ENCODING_RESOLUTION_LIMIT_INFO stuEncodingResolutionLimit[10];
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_PRODUCT_DEFINITION_INFO) == 11968);

struct CFG_TRAFFIC_SNAP_DEVICE_INFO {
  char szType[260], szSerialNo[260], szVendor[260];
  int32_t nWokingState;
  uint8_t ucLightState;
};
struct CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO {  // "trafficSnap.getDeviceStatus"
  uint32_t nDeviceNum;
  CFG_TRAFFIC_SNAP_DEVICE_INFO stuDevices[16];
};
static_assert(sizeof(CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO) == 12612);

struct CFG_NET_APP_GET_CAPS_INFO {  // "netApp.getCaps"
  int32_t nNetCardCount, nNetTypesNum;
  char szNetTypes[8][64];  // the preferred first
};
static_assert(sizeof(CFG_NET_APP_GET_CAPS_INFO) == 520);

struct CFG_LOWRATEWPAN_CAPS_INFO {  // "LowRateWPAN.getCaps"
  uint32_t nMaxPageSize, n433GatewayCount;
};
static_assert(sizeof(CFG_LOWRATEWPAN_CAPS_INFO) == 8);

}  // namespace Quorin
