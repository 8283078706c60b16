#include "zqprotocolstack/video/transcoding.h"

#include "Texts/resolution.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_OUT_TRANSCODE_GET_CAPS& r) {
  const Fields caps = f["Caps"];
  for (int i = 0; i < 2; ++i) r.VirtualChannel[i] = caps["VirtualChannel"][i].asInt();
  caps("SupportErrorCode", r.SupportErrorCode);
  caps("SupportContinuous", r.SupportContinuous);
  caps("SupportDelChannelByCaller", r.SupportDelChannelByCaller);
  caps("SupportSpecifyVirtualChannel", r.SupportSpecifyVirtualChannel);
  caps("MaxDownLoadSpeed", r.MaxDownLoadSpeed);
  caps("SupportCompressMaxChannel", r.SupportCompressMaxChannel);
  caps.exactly("SupportCompressResolutionRange", r.SupportCompressResolutionRange);
  caps.exactly("SupportCompressFpsRange", r.SupportCompressFpsRange);
  caps("SupportCompressAudioTypes", r.SupportCompressAudioTypes, r.SupportCompressAudioTypesNum);
  caps("SupportCompressCompressionTypes", r.SupportCompressCompressionTypes, r.SupportCompressCompressionTypesNum);
  caps("SupportImageOsdTypes", r.SupportImageOsdTypes, r.SupportImageOsdTypesNum);
}

void Map(Fields f, NET_TRANSCODE_CHANNEL_STATUS& r) {
  f("Channel", r.Channel);
  f.inRange("Status", r.Status, 0, 255, -1);
}

static void Map(Fields f, NET_TRANSCODE_OSD_TEXT& r) {
  f("Text", r.Text);
  f("Angle", r.Angle);
  f("Opacity", r.Opacity);
  f("FontSize", r.FontSize);
  f("Color", r.Color);
  f("Position", r.Position);
  f("Type", r.Type);
}
void Map(Fields f, NET_IN_TRANSCODE_SET_OSD& r) {
  f("VirtualChannel", r.VirtualChannel);
  f("Watermark", r.Watermark, r.WatermarkNum);
}

static void Map(Fields f, TranscodeVideoSource& r) {
  f("ProtocolType", r.ProtocolType, TranscodeProtocolNames);
  f("Address", r.Address);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f("Port", r.Port);
  f("Channel", r.Channel);
  if (r.ProtocolType == 4) f("URL", r.URL);
}
static void Map(Fields f, TranscodeVideoFormat& r) {
  f("Compression", r.Compression, "Auto,MPEG4,MPEG2,MPEG1,MJPG,H.263,H.264,H.265");
  f("BitRateControl", r.BitRateControl, "CBR,VBR");
  f("Width", r.Width);
  f("Height", r.Height);
  f("BitRate", r.BitRate);
  f("GOP", r.GOP);
  f("FPS", r.FPS);
  f("Quality", r.Quality);
  f("AdpBRControl", r.AdpBRControl);
}
static void Map(Fields f, TranscodeAudioFormat& r) {
  f("Compression", r.Compression, TranscodeAudioNames);
  f("Frequency", r.Frequency);
}
static void Map(Fields f, TranscodePolicy& r) {
  f("DeleteByCaller", r.DeleteByCaller);
  f("Continuous", r.Continuous);
  f("VirtualChannel", r.VirtualChannel);
}
static void Map(Fields f, TranscodeTextWatermark& r) {
  f("Text", r.Text);
  f("Angle", r.Angle, r.HasAngle);
  f("Opacity", r.Opacity, r.HasOpacity);
  f("FontSize", r.FontSize, r.HasFontSize);
  f("Rows", r.Rows, r.HasRows);
  f("Columns", r.Columns, r.HasColumns);
  f("Color", r.Color, r.HasColor);
  f("Position", r.Position, r.HasPosition);
  f("Type", r.Type, r.HasType);
}
static void Map(Fields f, TranscodeImageWatermark& r) {
  f("Image", r.Image);
  f("Position", r.Position, r.HasPosition);
  f("Opacity", r.Opacity, r.HasOpacity);
}
void Map(Fields f, NET_IN_TRANSCODE_VIRTUAL_CHANNEL& r) {
  f("VideoSource", r.VideoSource);
  const Fields format = f["TranscodeParams"]["EncodeFormat"];
  format("Video", r.Video);
  format("Audio", r.Audio);
  format["Snap"]("Width", r.SnapWidth);
  format["Snap"]("Height", r.SnapHeight);
  format.all("Watermark", r.Watermark);
  format("ImageWaterMark", r.ImageWaterMark, r.ImageWaterMarkNum);
  f("Policy", r.Policy);
}

void Map(Fields f, NET_OUT_TRANSCODE_VIRTUAL_CHANNEL& r) { f("virtualChannel", r.virtualChannel); }

void Map(Fields f, NET_TRANSCODE_ENCODE& r) {
  const Fields encode = f["Encode"];
  encode("Width", r.Width);
  encode("Height", r.Height);
  encode("FPS", r.FPS);
}
void Map(Fields f, NET_TRANSCODE_CHANNEL_NUM& r) { f("channelNum", r.channelNum); }

static void Map(Fields f, NET_TRANSCODE_COMPRESS_STATUS& r) {
  f("Channel", r.Channel);
  f("RemoteChannel", r.RemoteChannel);
  f("IPAddr", r.IPAddr);
  f("Protocol", r.Protocol, TranscodeProtocolNames);
  f("Port", r.Port);
  f.inRange("TradeType", r.TradeType, 0, 8, -1);
  f.inRange("RemoteCompressStatus", r.RemoteCompressStatus, 0, 5, -1);
  if (f["RemoteCompressStatus"].asInt() == 255) r.RemoteCompressStatus = 255;
  r.OriginResolution = ResolutionNameToCode(f["OriginResolution"].asText());
  f("OriginBitrate", r.OriginBitrate);
  f("CompressBitrate", r.CompressBitrate);
  r.CompressResolution = ResolutionNameToCode(f["CompressResolution"].asText());
  r.StartStreamTime = Clamped<int64_t>(f["StartStreamTime"].asDouble());
  f("OriginCompressionType", r.OriginCompressionType);
  f("CompressCompressionType", r.CompressCompressionType);
}
void Map(Fields f, NET_OUT_TRANSCODE_COMPRESS_STATUS& r) {
  f("Table", r.Table, r.TableNum);
  if (!f.has("Table") || !f["Table"].isArray()) LOG(LogError, "[GetRemoteCompressStatus] Table is not array!");
}

}  // namespace Quorin
