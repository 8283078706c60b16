#include "zqprotocolstack/display/programmes.h"

#include "Utils/log.h"

namespace Quorin {

template <class Window> static void MapWindow(Fields f, Window& r) {
  f("Volume", r.Volume);
  f("BackgroundColor", r.BackgroundColor);
  f("Diaphaneity", r.Diaphaneity);
  f.plusOne("TourPeriod", r.TourPeriod, 2);
  if (r.TourPeriod == 3) f("TourPeriodTime", r.TourPeriodTime);
}

static void Map(Fields f, NET_PROGRAMME_WINDOW_INFO& r) {
  f("WinID", r.WinID);
  MapWindow(f, r);
  f["Elements"].create();
  // Callers may leave ElementsBufLen at 0 when they write: then only ElementNum says where the elements end.
  const uint64_t room = f.writing() && !r.ElementsBufLen ? UINT64_MAX : r.ElementsBufLen;
  MapElements(f["Elements"], r.pstElementsBuf, room, r.ElementNum, 5);
}
static void Map(Fields f, NET_PROGRAMME_WINDOW_INFO_EX& r) {
  f["FreePosition"]("Rect", r.FreePosition);
  f["FreePosition"]("Zorder", r.Zorder);
  MapWindow(f, r);
  f("AutoPlay", r.AutoPlay);
  f("LoopPlay", r.LoopPlay);
  if (r.pstElementsBuf) f["Elements"].create();
  MapElements(f["Elements"], r.pstElementsBuf, r.ElementsBufLen, r.ElementNum, 7);
}

template <class Ordinary> static void MapOrdinary(Fields f, Ordinary& r) {
  f("TempletState", r.TempletState);
  f("Description", r.Description);
  f["Windows"].create();
  f("Windows", r.Windows, r.WindowNum);
}
static void Map(Fields f, NET_ORDINARY_PROGRAMME_INFO& r) { MapOrdinary(f, r); }
static void Map(Fields f, NET_ORDINARY_PROGRAMME_INFO_EX& r) {
  f["Canvas"]("Width", r.CanvasWidth);
  f["Canvas"]("Height", r.CanvasHeight);
  MapOrdinary(f, r);
}

template <class Programme> static void MapProgramme(Fields f, Programme& r) {
  if constexpr (requires { r.Ordinary; })
    for (const auto& window : r.Ordinary.Windows) f.preserve(window.pstElementsBuf, window.ElementsBufLen);
  f("ProgrammeName", r.ProgrammeName);
  f("ProgrammeID", r.ProgrammeID);
  f("Enable", r.Enable);
}
void Map(Fields f, NET_PROGRAMME_INFO& r) {
  MapProgramme(f, r);
  if (f.writing()) f["ProgrammeType"].store(0);
  f("Ordinary", r.Ordinary);
}

static void Map(Fields f, NET_AD_LOGO_INFO& r) {
  f.wholeOrEmpty("Path", r.Path);
  f("BackgroundRect", r.BackgroundRect);
  f("Diaphaneity", r.Diaphaneity);
}
static void Map(Fields f, NET_AD_BAR_INFO& r) {
  f("Content", r.Content);
  f("FontColor", r.FontColor);
  f("FontSize", r.FontSize);
  f("FontStyle", r.FontStyle);
  f("PlaySpeed", r.PlaySpeed);
  f("BackgroundRect", r.BackgroundRect);
  f("BackColor", r.BackColor);
  f("Diaphaneity", r.Diaphaneity);
}

static bool HaveBuffers(const NET_ORDINARY_PROGRAMME_INFO_EX& r) {
  for (const NET_PROGRAMME_WINDOW_INFO_EX& window : r.Windows) {
    if (window.pstElementsBuf && window.ElementsBufLen) continue;
    LOG(LogError, "The ElementsBuf is null or buf len is invalid, pstElementsBuf:%p, buflen:%d",
        static_cast<void*>(window.pstElementsBuf), int(window.ElementsBufLen));
    return false;
  }
  return true;
}

// Returns the value of NET_PROGRAMME_INFO_EX::Kind: -1 if ProgrammeType is missing or invalid, or if the AD.Type of an
// advertisement is invalid. A missing AD.Type counts as 0.
static int32_t ReadKind(Fields f) {
  if (!f.has("ProgrammeType")) return -1;
  const int32_t type = f["ProgrammeType"].asInt(), ad = f["AD"]["Type"].asInt();
  if (type == 0) return 2;
  return type == 1 && (ad == 0 || ad == 1) ? ad : -1;
}
bool Map(Fields f, NET_PROGRAMME_INFO_EX& r) {
  MapProgramme(f, r);
  if (f.reading()) r.Kind = ReadKind(f);
  if (r.Kind < 0 || r.Kind > 2) return true;
  if (f.writing()) f["ProgrammeType"].store(int32_t(r.Kind != 2));
  if (f.writing() && r.Kind != 2) f["AD"]["Type"].store(r.Kind);
  if (r.Kind == 0) f["AD"]("Logo", r.Logo);
  if (r.Kind == 1) f["AD"]("Bar", r.Bar);
  if (r.Kind != 2) return true;
  if (f.reading() && !HaveBuffers(r.Ordinary)) return false;
  f("Ordinary", r.Ordinary);
  return true;
}

static void Map(Fields f, NET_PROGRAMME_BRIEF_INFO& r) {
  MapProgramme(f, r);
  if (f.reading()) r.ProgrammeType = 0;
  if (f.has("ProgrammeType")) f.plusOne("ProgrammeType", r.ProgrammeType, 1);
  f("TempletState", r.TempletState);
}

void Map(Fields f, NET_IN_PROGRAMME_ID& r) { f("ProgrammeID", r.ProgrammeID); }
void PacketProgrammeWithId(Fields f, NET_IN_PROGRAMME& r) {
  f("Programme", r.info);
  f("ProgrammeID", r.info.ProgrammeID);
}
void PacketProgrammeExWithId(Fields f, NET_IN_PROGRAMME_EX& r) {
  f("Programme", r.info);
  f("ProgrammeID", r.info.ProgrammeID);
}
void Map(Fields f, NET_OUT_PROGRAMME& r) { f("Programme", r.Programme); }
bool Map(Fields f, NET_OUT_PROGRAMME_EX& r) { return Map(f["Programme"], r.Programme); }
void Map(Fields f, NET_OUT_PROGRAMME_LIST& r) { ReadInfos(f["infos"], r.infos, r.capacity, r.count); }
bool Map(Fields f, NET_OUT_PROGRAMME_LIST_EX& r) { return ReadInfos(f["infos"], r.infos, r.capacity, r.count); }
void Map(Fields f, NET_OUT_PROGRAMME_BRIEF_LIST& r) { ReadInfos(f["infos"], &r.infos[0], 32, r.count); }
void Map(Fields f, NET_IN_PROGRAMME_ID_LIST& r) { f("ProgrammeIDList", r.ProgrammeIDList, r.count); }

}  // namespace Quorin
