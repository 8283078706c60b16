#include "config/media/encode_caps.h"

#include <algorithm>
#include <cstdlib>
#include <cstring>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoEncodeDevice& r) {
  f("MaxCIFPFrameSize", r.MaxCIFPFrameSize);
  f("MinCIFPFrameSize", r.MinCIFPFrameSize);
  f("MaxEncodeAudios", r.MaxEncodeAudios, 1);
  f("MaxExtraStream", r.MaxExtraStream, -1);
}

static void Map(Fields f, EncodeCaps& r) {
  f("VideoEncodeDevices", r.Devices, r.DeviceNum);
  f("PreviewMode", r.PreviewMode, AnyCase(",SnapShot,SplitEncode,SplitSnap"));
  r.PreviewSplitNum = 1;
  r.PreviewSplits[0] = -1;
  f.strictIfPresent("PreviewSplitNumList", r.PreviewSplits, r.PreviewSplitNum);
  f("AudioFrequence", r.AudioFrequence, r.AudioFrequenceNum);
  f("MaxExtraStream", r.MaxExtraStream, -1);
}

// Calls `take` with each number in a string like "1:2:5". Returns false if the string is empty, but true if the member
// is missing.
template <class Take> static bool ReadNumbers(Fields f, const char* key, Take take) {
  if (!f.has(key)) return true;
  const char* text = f[key].asText();
  if (!*text) return false;
  while (true) {
    take(int32_t(std::strtol(text, nullptr, 10)));
    text = std::strchr(text, ':');
    if (!text || !text[1]) return true;
    ++text;
  }
}
template <size_t N> static bool ReadNumbers(Fields f, const char* key, int32_t (&numbers)[N], int32_t& count) {
  return ReadNumbers(f, key, [&](int32_t number) {
    if (count < int32_t(N)) numbers[count++] = number;
  });
}
static bool ReadMask(Fields f, const char* key, uint32_t& mask) {
  return ReadNumbers(f, key, [&](int32_t bit) { mask |= 1u << (uint32_t(bit) % 32); });
}

static bool Map(Fields reply, SnapInfoCaps& r) {
  const Fields f = reply["SnapInfo"];
  if (f.has("Chn")) r.Channel = int32_t(uint32_t(f["Chn"].asInt()) - 1);
  return ReadNumbers(f, "Size", r.Size, r.SizeNum) && ReadNumbers(f, "FPS", r.FPS, r.FPSNum) &&
         ReadMask(f, "Mode", r.ModeMask) && ReadMask(f, "Format", r.FormatMask) &&
         ReadNumbers(f, "Quality", r.Quality, r.QualityNum);
}

static void MapSizes(Fields f, uint8_t (&sizes)[256]) {
  constexpr uint8_t End = 255;
  if (f.reading()) std::memset(sizes, End, sizeof sizes);
  const auto hasElement = [&](int i) { return f.reading() ? i < int(f.size()) : sizes[i] != End; };
  for (int i = 0; i < 256 && hasElement(i); ++i) Map(f[i], sizes[i]);
}

// Fills the lists of image sizes from the masks, for devices that send only masks.
static void ListMasks(DspEncodeCaps& r) {
  int n = 0;
  for (uint8_t size = 0; size < 32; ++size) {
    if (!(r.ImageSizeMask >> size & 1)) continue;
    r.ImageSize[n] = size;
    int k = 0;
    for (uint8_t assistant = 0; assistant < 32; ++assistant)
      if (r.ImageSizeMask_Assi[size] >> assistant & 1) r.ImageSize_Assi[n][k++] = assistant;
    ++n;
  }
}

static void Map(Fields root, DspEncodeCaps& r) {
  const Fields f = root["DspEncodeCap"];
  f("ChannelMaxSetSync", r.ChannelMaxSetSync);
  f("MaxSupportChannel", r.MaxSupportChannel);
  if (f.reading()) f("EncodeCap", r.EncodeCap);
  else f["EncodeCap"].store(int32_t(bool(r.EncodeCap)));
  f("EncodeModeMask", r.EncodeModeMask);
  f("ImageSizeMask", r.ImageSizeMask);
  f("MaxEncodePower", r.MaxEncodePower);
  f("VideoStandardMask", r.VideoStandardMask);
  f("StreamCap", r.StreamCap);
  f.all("ImageSizeMask_Assi", r.ImageSizeMask_Assi);
  f.all("MaxFrameOfImageSize", r.MaxFrameOfImageSize);
  f("ResolutionNum", r.ResolutionNum);
  f("ResolutionNum_1", r.ResolutionNum_1);
  f.all("Resolution", r.Resolution);
  f.all("Resolution_1", r.Resolution_1);
  const bool listed = f.has("ImageSize");
  const Fields sizes = f["ImageSize"];
  // "ImageSize_Assi" is ignored if "ImageSize" is missing.
  const Fields assistants = listed ? f["ImageSize_Assi"] : sizes;
  MapSizes(sizes, r.ImageSize);
  for (int i = 0; i < 256 && (f.reading() || r.ImageSize[i] != 255); ++i) MapSizes(assistants[i], r.ImageSize_Assi[i]);
  if (!listed) ListMasks(r);
}

static void Map(Fields f, EncodeNAACaps& r) {
  Map(f["MainIPSmooth"][0], r.MainIPSmooth);
  const Fields adapt = f["ExtraAdapt"], smooth = f["ExtraIPSmooth"];
  for (int i = 0; i < int(std::min(adapt.size(), 4u)); ++i) {
    Map(adapt[i], r.Extra[i].Adapt);
    Map(smooth[i], r.Extra[i].IPSmooth);
  }
}

static void Map(Fields f, EncodeCropCaps& r) {
  f["Extra1"]("Support", r.Extra1);
  f["Extra2"]("Support", r.Extra2);
}

static void Map(Fields f, OSDManagerCaps& r) {
  f["OSDLineSpacing"]("Support", r.LineSpacing);
  const Fields abnormal = f["OSDSysAbnormal"], picture = f["OSDPicture"];
  abnormal("Support", r.SysAbnormal);
  abnormal("NetAbort", r.NetAbort);
  abnormal("IPConflict", r.IPConflict);
  abnormal("VoltageStatus", r.VoltageStatus);
  abnormal("SDHotPlug", r.SDHotPlug);
  abnormal("SDLowSpace", r.SDLowSpace);
  abnormal("SDFailure", r.SDFailure);
  abnormal("Destroy", r.Destroy);
  abnormal["OutputPowerStatus"]("Overcurrent", r.Overcurrent);
  f["OSDPtzTaskName"]("Support", r.PtzTaskName);
  picture("MaxSize", r.MaxSize);
  picture("MaxWidth", r.MaxWidth);
  picture("MaxHeight", r.MaxHeight);
}

static void Map(Fields f, OSDManagerCustomCaps& r) {
  f["Geography"]("Support", r.Support, r.HasSupport);
  f["Geography"]("TitleLine", r.TitleLine, r.HasTitleLine);
}

constexpr ParseRules CapsOrLength0 = Caps.withLength(ParseRules::BytesReadOrZero);
constexpr ParseRules CapsEvenRefused = CapsOrLength0.withResult(ParseRules::MustBeBool);

extern const Rows<Command> EncodeCapsCommands = {
    ReadRow<EncodeCaps>("encode.getCaps", Caps.withAnyResult()),
    ReadRow<SnapInfoCaps>("SnapInfo", WholeReply.withOptionalResult()),
    Row<DspEncodeCaps>("DspEncodeCap", WholeReply, {}),
    ReadRow<EncodeNAACaps>("encode.getNAACaps", CapsEvenRefused),
    ReadRow<EncodeCropCaps>("encode.getCropCaps", CapsOrLength0),
    ReadRow<OSDManagerCaps>("OSDManager.getCaps", CapsEvenRefused),
    ReadRow<OSDManagerCustomCaps>("OSDManager.getCustomCaps", CapsEvenRefused),
};

}  // namespace Quorin
