#include "zqprotocolstack/analysis/analysis_device.h"

#include <cstring>
#include <string>

#include "Json/value.h"
#include "Mapping/current_record.h"

namespace Quorin {

void Map(Fields f, NET_VIDEO_CHANNEL_STATE_INFO& r) {
  f("progress", r.nProgress);
  f("State", r.szState);
  f("FailedCode", r.szFailedCode);
}

static void Map(Fields f, NET_TEMPLATE_IMAGE_INFO& r) {
  f.strict("Offset", r.nOffset);
  f.strict("Length", r.nLength);
  f.strict("Width", r.nWidth);
  f.strict("Height", r.nHeight);
  f.strict("FilePath", r.szFilePath);
}
void Map(Fields f, NET_IN_GET_TEMPLATE_IMAGE& r) { f("rule", r.szRule); }
void Map(Fields f, NET_OUT_GET_TEMPLATE_IMAGE& r) {
  f.preserve(r.pData, r.nDataLen);
  f("image", r.stuImages, r.nImageNum);
}
void Map(Fields f, NET_IN_SET_TEMPLATE_IMAGE& r) {
  f("rule", r.szRule);
  f("image", r.stuImages, r.nImageNum);
}

void Map(Fields f, NET_IN_GET_WATER_LEVEL_BY_EVENT& r) {
  f("channel", r.nChannel);
  f("PresetId", r.nPresetId);
}

static void Map(Fields f, VideoAnalyseObjectBox& r) { f.all("boundingBox", r.boundingBox); }
void Map(Fields f, VideoAnalyseObjectBoxes& r) {
  f("channel", r.nChannel);
  f("object", r.stuObjects, r.nObjectNum);
}

static void Map(Fields f, VideoAnalysePlate& r) {
  f("PlateNumber", r.szPlateNumber);
  f.all("BoundingBox", r.BoundingBox);
}
void Map(Fields f, VideoAnalyseResult& r) {
  f("channel", r.nChannel);
  f.orEmptyList("analyseResult", r.stuResults, r.nResultNum);
  f("frameSequence", r.nFrameSequence);
  f("PhysicalLane", r.nPhysicalLane);
}

static bool IsWholeJson(const char* text, int64_t length) {
  Json::Value root;
  return Json::Parse(std::string(text, size_t(length)).c_str(), root);
}
int CReqVideoAnalyseGetTemplateImage::Deserialize(const char* text, int length) {
  if (const int error = Request::Deserialize(text, length)) return error;
  const CurrentRecord current(m_stuOut.record);
  NET_OUT_GET_TEMPLATE_IMAGE& out = *current;
  int64_t size = 0;
  for (uint32_t i = 0; i < out.nImageNum; ++i) size += out.stuImages[i].nLength;
  const int64_t begin = int64_t(length) - 1 - size;  // where the pictures begin; a zero byte follows them
  // With pictures, the reply must end in a zero byte, and a whole JSON text must stand before `begin`.
  const bool areWhole = !size || (begin > 0 && !text[length - 1] && IsWholeJson(text, begin));
  if (!areWhole) return ERR_DATA_INVALID;
  out.nRetLen = int32_t(size);
  current.giveBack();
  if (out.nDataLen < size) return ERR_PAYLOAD_BUFFER_SMALL;
  if (!out.pData || out.nDataLen < 1) return ERR_BUFFER_TOO_SMALL;
  std::memset(out.pData, 0, size_t(out.nDataLen));
  std::memcpy(out.pData, text + begin, size_t(size));
  return 0;
}

}  // namespace Quorin
