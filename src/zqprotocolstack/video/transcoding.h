// Streams that a device transcodes and offers as virtual channels.
#pragma once
#include "Mapping/fields.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_TRANSCODE_GET_CAPS {
  uint32_t dwSize;
  int32_t VirtualChannel[2];
  Bool SupportErrorCode, SupportContinuous, SupportDelChannelByCaller, SupportSpecifyVirtualChannel;
  float MaxDownLoadSpeed;
  uint32_t SupportCompressMaxChannel;
  char SupportCompressResolutionRange[2][32];
  int32_t SupportCompressFpsRange[2];
  char SupportCompressAudioTypes[64][32];
  int32_t SupportCompressAudioTypesNum, SupportCompressCompressionTypesNum;
  char SupportCompressCompressionTypes[64][32], SupportImageOsdTypes[64][64];
  int32_t SupportImageOsdTypesNum;
};
static_assert(sizeof(NET_OUT_TRANSCODE_GET_CAPS) == 8312);
void Map(Fields f, NET_OUT_TRANSCODE_GET_CAPS& r);

struct NET_TRANSCODE_CHANNEL_STATUS {
  uint32_t Channel;
  int32_t Status;  // 0 to 255; -1 any other or missing
  uint8_t Reserved[1024];
};
void Map(Fields f, NET_TRANSCODE_CHANNEL_STATUS& r);

struct NET_TRANSCODE_OSD_TEXT {
  int32_t Angle, Opacity, FontSize, Color;
  uint32_t Position, Type;
  char Text[1280];
};
static_assert(sizeof(NET_TRANSCODE_OSD_TEXT) == 1304);
struct NET_IN_TRANSCODE_SET_OSD {
  uint32_t dwSize, VirtualChannel;
  NET_TRANSCODE_OSD_TEXT Watermark[4];
  int32_t WatermarkNum;
};
static_assert(sizeof(NET_IN_TRANSCODE_SET_OSD) == 5228);
void Map(Fields f, NET_IN_TRANSCODE_SET_OSD& r);

struct CReqGetTransCodeCaps : Request<"TransCode.getCaps", NoRecord, NET_OUT_TRANSCODE_GET_CAPS> {};
struct CReqAttachVirtualChannelStatus
    : Attach<"TransCode.attachChannelStatus", "client.notifyTransCodeChannelStatus", NET_TRANSCODE_CHANNEL_STATUS> {};
struct CReqDetachVirtualChannelStatus : Detach<"TransCode.detachChannelStatus"> {};
struct CReqSetTransCodeOSD : Request<"TransCode.setOSD", NET_IN_TRANSCODE_SET_OSD> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

inline constexpr Names TranscodeProtocolNames =
    ",Tarvo2,Tarvo3,Onvif,General,GB28181,EHome,HIKVISION,BSCP,Private,Rtsp,HBGK,LUAN,Tiandy,ZHSY,XunMei";

struct TranscodeVideoSource {
  int32_t ProtocolType;  // code of TranscodeProtocolNames
  char Address[64];
  int32_t Port;
  char UserName[128], Password[128];
  int32_t Channel;
  char URL[768];  // only written for the protocol "General"
};
static_assert(sizeof(TranscodeVideoSource) == 1100);
struct TranscodeVideoFormat {
  int32_t Compression;  // 0 automatic, 1 MPEG4, 2 MPEG2, 3 MPEG1, 4 MJPG, 5 H.263, 6 H.264, 7 H.265
  uint32_t Width, Height;
  int32_t BitRateControl;  // 0 constant, 1 variable
  uint32_t BitRate;
  float FPS;
  uint32_t GOP;
  int32_t Quality;
  Bool AdpBRControl;
  uint8_t Reserved[508];
};

inline constexpr Names TranscodeAudioNames =
    ",G.711A,PCM,G.711Mu,AMR,AAC,G.726,G.729,ADPCM,MPEG2,MPEG2-Layer2,OGG,MP3,G.722.1";

struct TranscodeAudioFormat {
  int32_t Compression;  // code of TranscodeAudioNames
  uint32_t Frequency;
  uint8_t Reserved[512];
};
struct TranscodePolicy {
  Bool DeleteByCaller, Continuous;
  uint32_t VirtualChannel;
  uint8_t Reserved[508];
};
struct TranscodeTextWatermark {
  char Text[256];
  ExactGiven HasAngle, HasOpacity, HasFontSize, HasRows, HasColumns, HasColor;
  int32_t Angle, Opacity, FontSize, Rows, Columns, Color;
  ExactGiven HasPosition, HasType;
  uint32_t Position, Type;
  uint8_t Reserved[448];
};
static_assert(sizeof(TranscodeTextWatermark) == 768);
struct TranscodeImageWatermark {
  char Image[256];
  ExactGiven HasPosition, HasOpacity;
  uint32_t Position, Opacity;
  uint8_t Reserved[512];
};
static_assert(sizeof(TranscodeImageWatermark) == 784);
struct NET_IN_TRANSCODE_VIRTUAL_CHANNEL {
  uint32_t dwSize;
  TranscodeVideoSource VideoSource;
  TranscodeVideoFormat Video;
  TranscodeAudioFormat Audio;
  TranscodePolicy Policy;
  uint32_t SnapWidth, SnapHeight;
  uint8_t Reserved[128];
  TranscodeTextWatermark Watermark[4];  // all four are written
  TranscodeImageWatermark ImageWaterMark[4];
  int32_t ImageWaterMarkNum;
};
void Map(Fields f, NET_IN_TRANSCODE_VIRTUAL_CHANNEL& r);

struct NET_OUT_TRANSCODE_VIRTUAL_CHANNEL {
  uint32_t dwSize, virtualChannel;
};
void Map(Fields f, NET_OUT_TRANSCODE_VIRTUAL_CHANNEL& r);

struct NET_TRANSCODE_ENCODE {
  uint32_t dwSize, Width, Height, FPS;
};
void Map(Fields f, NET_TRANSCODE_ENCODE& r);

struct NET_TRANSCODE_CHANNEL_NUM {
  uint32_t dwSize, channelNum;
};
void Map(Fields f, NET_TRANSCODE_CHANNEL_NUM& r);

struct NET_TRANSCODE_COMPRESS_STATUS {
  uint32_t Channel, RemoteChannel;
  char IPAddr[64];
  int32_t Protocol;  // code of TranscodeProtocolNames
  uint32_t Port;
  int32_t TradeType;             // 0 to 8; -1 any other or missing
  int32_t RemoteCompressStatus;  // 0 to 5 or 255; -1 any other or missing
  int32_t OriginResolution;      // code of ResolutionNameToCode (Texts/resolution.h)
  uint32_t OriginBitrate, CompressBitrate;
  int32_t CompressResolution;  // code of ResolutionNameToCode
  int64_t StartStreamTime;
  char OriginCompressionType[32], CompressCompressionType[32];
  uint8_t Reserved[952];
};
static_assert(sizeof(NET_TRANSCODE_COMPRESS_STATUS) == 1128);
struct NET_OUT_TRANSCODE_COMPRESS_STATUS {
  uint32_t dwSize;
  NET_TRANSCODE_COMPRESS_STATUS Table[1024];
  int32_t TableNum;
};
void Map(Fields f, NET_OUT_TRANSCODE_COMPRESS_STATUS& r);

}  // namespace Quorin
