// The product definition of a device: what the device has and supports, such as channels, versions and PTZ protocols.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// The library has no request class for this record; applications define their own class (zqprotocolstack/request.h).
// If the caller uses the function Read (Mapping/fields.h) instead, he must zero the record first, except for
// ChangeDetection and ChangeDetectionRoom.
struct NET_PRODUCT_DEFINITION_INFO {
  uint32_t dwSize;
  int32_t VideoInputChannels, VideoOutputChannels, RemoteDecodeChannels;
  char Device[32], Vendor[16];
  int32_t OEMVersion, MajorVersion, MinorVersion, Revision;
  char WebVersion[16], DefaultLanguage[16];
  DateTime BuildDateTime;
  int32_t AudioInputChannels, AudioOutputChannels;
  int32_t IsGeneralRecord, IsLocalStore, IsRemoteStore, IsLocalurgentStore, IsRealtimeCompress;
  uint32_t VideoStandards;       // bit 0 PAL, bit 1 NTSC
  int32_t DefaultVideoStandard;  // 0 PAL, 1 NTSC
  int32_t MaxExtraStream, RemoteRecordChannels, RemoteSnapChannels, RemoteVideoAnalyseChannels, RemoteTransmitChannels;
  int32_t RemoteTransmitFileChannels, StreamTransmitChannels, StreamReadChannels, MaxStreamSendBitrate;
  int32_t MaxStreamRecvBitrate, CompressOldFile, RAID, MaxPreRecordTime, IsPtzAlarm, HasPtz, ATM, _3G;
  int32_t NumericKey, ShiftKey, CorrectKeyMap, NewATM;
  uint8_t Reserved1[172];
  int32_t VideoOutputCompositeChannels, SupportedWPS, VGAVideoOutputChannels, TVVideoOutputChannels;
  int32_t MaxRemoteInputChannels, MaxMatrixInputChannels, MaxRoadWays, MaxParkingSpaceScreen;
  int32_t HorizontalAngle[2], VerticalAngle[2];
  int32_t PtzFunctionMenu, LightingControl;
  uint32_t LightingModes;  // bit 0 On-Off, bit 1 AdjustBrightness, bit 2 ZoomPrio
  int32_t NearLightNumber, FarLightNumber, Focus, Iris;
  char PtzProtocolList[1024];  // the names of the protocols, separated by ";"
  int32_t RainBrushControl, BrushNumber, LowerMatrixInputChannels[16], LowerMatrixOutputChannels[16];
  Bool VideoAnalyse, IntelliTracker;
  uint32_t SupportBreaking, SupportBreaking1;
  Bool VideoAnalyseToo;
  char SupportScenes[32][64], SupportRules[64][64];
  Bool TalkTransfer, CameraAttribute, PTZFunctionViaApp, AudioProperties, IsCameraIDOsd, IsPlaceOsd;
  int32_t MaxGeographyTitleLine;
  int32_t AudioTrackType;  // 0 if the JSON has 1, otherwise 1
  char VendorAbbr[32], TypeVersion[32];
  Bool IsVideoNexus;
  int32_t WlanScanAndConfig;  // 1 "V2", 2 "V3"
  Bool SupportLensMasking, IoTGate;
  char SupportBoardType[64], FovCalibrationVersion[16];
  Bool RemoteVideoAnalyse;
  int32_t SupportedSceneNum;
  uint8_t Reserved2[4];
  Bool RemoteVideoAnalyseToo;
  int32_t RemoteSupportedSceneNum;
  char RemoteSupportedScene[32][16], RemoteNormalRules[64][64];
  int32_t RemoteNormalRulesNum;
  uint8_t Reserved3[2044];
  char SupportedScene[32][16], NormalRules[64][64];
  int32_t NormalRulesNum;
  uint32_t ChangeDetectionRoom;
  char (*ChangeDetection)[32];  // the caller's array, with `ChangeDetectionRoom` elements; may be null
  int32_t ChangeDetectionNum;
  uint8_t Reserved4[1004];
  Bool SupportSyncRemoteTrafficList;
};
void Map(Fields f, NET_PRODUCT_DEFINITION_INFO& r);

}  // namespace Quorin
