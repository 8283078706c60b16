// What a device can encode, capture and write on its pictures.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct VideoEncodeDevice {
  int32_t MaxCIFPFrameSize, MinCIFPFrameSize;
  int32_t MaxEncodeAudios;  // 1 if missing
  int32_t MaxExtraStream;   // -1 if missing
};

struct EncodeCaps {  // "encode.getCaps"
  int32_t DeviceNum;
  VideoEncodeDevice Devices[256];
  int32_t PreviewMode;  // 1 "SnapShot", 2 "SplitEncode", 3 "SplitSnap"
  int32_t PreviewSplitNum;
  int32_t PreviewSplits[8];  // a single -1 if missing
  int32_t AudioFrequence[16];
  int32_t AudioFrequenceNum;
  int32_t MaxExtraStream;  // -1 if missing
};
static_assert(sizeof(EncodeCaps) == 4212);

struct SnapInfoCaps {
  int32_t Channel;  // the number in the JSON minus 1; 0 if missing
  int32_t SizeNum, Size[256];
  int32_t FPSNum, FPS[1024];
  int32_t QualityNum, Quality[32];
  uint32_t ModeMask, FormatMask;  // bit masks of the numbers in the JSON
};
static_assert(sizeof(SnapInfoCaps) == 5272);

struct DspEncodeCaps {
  uint32_t VideoStandardMask, ImageSizeMask, EncodeModeMask, StreamCap;
  uint32_t ImageSizeMask_Assi[32];  // for each image size of the main stream, a mask of sizes for the assistant stream
  uint32_t MaxEncodePower;
  uint16_t MaxSupportChannel, ChannelMaxSetSync;
  uint8_t MaxFrameOfImageSize[256];
  Bool8 EncodeCap;
  uint8_t ResolutionNum, ResolutionNum_1;
  uint8_t Reserved1;
  uint8_t Resolution[256], Resolution_1[256];
  uint8_t Reserved2[28];
  uint8_t ImageSize[256];            // image sizes of the main stream; 255 marks the end
  uint8_t ImageSize_Assi[256][256];  // for each element of ImageSize: sizes for the assistant stream; 255 marks the end
};
static_assert(sizeof(DspEncodeCaps) == 66744);

struct EncodeNAACaps {  // "encode.getNAACaps"
  int32_t Reserved1;
  int32_t MainIPSmooth;
  int32_t Reserved2[6];
  struct {
    int32_t Adapt, IPSmooth;
  } Extra[4];
};
static_assert(sizeof(EncodeNAACaps) == 64);

struct EncodeCropCaps {  // "encode.getCropCaps"
  int32_t Extra1, Extra2;
};
static_assert(sizeof(EncodeCropCaps) == 8);

struct OSDManagerCaps {  // "OSDManager.getCaps"
  Bool LineSpacing;
  Bool SysAbnormal, NetAbort, IPConflict, VoltageStatus, SDHotPlug, SDLowSpace, SDFailure, Destroy, Overcurrent;
  Bool PtzTaskName;
  int32_t MaxSize, MaxWidth, MaxHeight;
};
static_assert(sizeof(OSDManagerCaps) == 56);

struct OSDManagerCustomCaps {  // "OSDManager.getCustomCaps"
  Given32 HasSupport;
  Bool Support;
  Given32 HasTitleLine;
  int32_t TitleLine;
};
static_assert(sizeof(OSDManagerCustomCaps) == 16);

}  // namespace Quorin
