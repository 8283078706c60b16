// Facts about a device, such as its class, product definition, serial number and services.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names DeviceClassNames =
    ",Camera,Dome,Matrix,IPC,NVS,SD,ITSE,ITC,TPC,DVR,HDVR,KREV,NVR,PC-NVR,NVD,SNVD,UDS,SVR,M,IVS,VNCServer,VNCClient,"
    "DSCON,PC,EVS,VCS,A,ARC,SD-HNI,BSC,BSR,MGateway,VTO,VTH,VTT,VTS,VTNC,CE,MPT,ATM,SHG,ARM,ASM,VTA,UAV-GA,UAV-R,"
    "UAV-Aircraft,UAV-S,TPC-SD,TPC-BF,Radar,Radar-PTZ,Radar-CAM,KVM-IN,KVM-OUT,IVSS,GP";

struct CFG_DEVICE_CLASS_INFO {  // "magicBox.getDeviceClass"
  int32_t nReserved;
  int32_t emDeviceClass;  // code of DeviceClassNames
};
static_assert(sizeof(CFG_DEVICE_CLASS_INFO) == 8);

struct CFG_ENCODING_RESOLUTION_LIMIT_INFO {
  int32_t nResolutionCount;
  int32_t nResolutions[10];  // codes of ExactResolutionFromName (Texts/resolution.h); unused elements are -1
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_ENCODING_RESOLUTION_LIMIT_INFO) == 1068);

// "magicBox.getProductDefinition". Reading sets the count of either the alarms or the resolution limits, and leaves the
// other count as it was: the caller must set both to 0 first.
struct CFG_PRODUCT_DEFINITION_INFO {
  int32_t nCoaxialAlarmCount;
  int32_t emCoaxialAlarm[64];  // 1 external, 2 motion, 3 voltage, 4 local, 5 bell, 6 temperature, 7 humidity
  int32_t nEncodingResolutionLimitCount;
  CFG_ENCODING_RESOLUTION_LIMIT_INFO stuEncodingResolutionLimit[10];
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_PRODUCT_DEFINITION_INFO) == 11968);

struct DeviceSerialInfo {  // "DeviceInfo"
  char Serial[64], Mode[64], Resolution[16], CameraID[16];
};
static_assert(sizeof(DeviceSerialInfo) == 160);

struct ServiceList {  // "system.listService"
  int32_t ServiceNum;
  char Services[128][128];
};
static_assert(sizeof(ServiceList) == 16388);

}  // namespace Quorin
