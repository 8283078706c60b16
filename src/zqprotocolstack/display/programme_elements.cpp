#include "zqprotocolstack/display/programme_elements.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_PROGRAMME_TEXT_INFO& r) {
  f("Content", r.Content);
  f("FontSize", r.FontSize);
  f("FontColor", r.FontColor);
  f("FontStyle", r.FontStyle);
  f("LineHeight", r.LineHeight);
  f.plusOne("TextHoriAlign", r.TextHoriAlign, 2);
  f.plusOne("TextVertAlign", r.TextVertAlign, 2);
  f("PlayTime", r.PlayTime);
  f("PlayCount", r.PlayCount);
  f("StayTime", r.StayTime);
  f.plusOne("EnterStyle", r.EnterStyle, 4);
  f.plusOne("ExitStyle", r.ExitStyle, 4);
}

void Map(Fields f, NET_ELEMENT_NOTE_INFO& r) {
  f("Enable", r.Enable);
  f("NoteInfo", r.NoteInfo);
  f("NoteRect", r.NoteRect);
}

// Maps the members that all elements have.
template <class Element> static void MapElement(Fields f, Element& r, int32_t type) {
  f("Name", r.Name);
  f("FillerState", r.FillerState);
  if (f.writing()) f["Type"].store(type);
  f("Note", r.Note, r.NoteNum);
}

void Map(Fields f, NET_VIDEO_ELEMENT_INFO& r) {
  MapElement(f, r, 0);
  const Fields video = f["Video"];
  video.wholeOrEmpty("Path", r.Path);
  video("PlayCount", r.PlayCount);
}

void Map(Fields f, NET_PICTURE_ELEMENT_INFO& r) {
  MapElement(f, r, 1);
  const Fields picture = f["Picture"];
  picture.wholeOrEmpty("Path", r.Path);
  picture("PlayTime", r.PlayTime);
  picture("PlayCount", r.PlayCount);
  picture("Diaphaneity", r.Diaphaneity);
  picture("StayTime", r.StayTime);
  picture.plusOne("EnterStyle", r.EnterStyle, 4);
  picture.plusOne("ExitStyle", r.ExitStyle, 4);
  picture.inRange("PictureType", r.PictureType, 0, 1, -1);
}

void Map(Fields f, NET_TEXT_ELEMENT_INFO& r) {
  MapElement(f, r, 2);
  f("Text", r.Text);
}

void Map(Fields f, NET_PLAIN_ELEMENT_INFO& r) { MapElement(f, r, 3); }

static void Map(Fields f, NET_ELEMENT_OSD_INFO& r) {
  f("Enable", r.Enable);
  f("FontColor", r.FontColor);
  f("BackColor", r.BackColor);
  f("FontSize", r.FontSize);
  f("Content", r.Content);
}
void Map(Fields f, NET_DEVICE_ELEMENT_INFO& r) {
  MapElement(f, r, 4);
  const Fields device = f["DeviceInfo"];
  device.wholeOrEmpty("UserName", r.UserName);
  device.wholeOrEmpty("Password", r.Password);
  device.wholeOrEmpty("IP", r.IP);
  device("Port", r.Port);
  device("Channel", r.Channel);
  device.plusOne("CaptureType", r.CaptureType, 1);
  device("PlayTime", r.PlayTime);
  if (f.reading()) r.OSD = nullptr;
  if (f.writing() || f.context().arena) device.ifPresent("OSD", r.OSD);
}

void Map(Fields f, NET_PDF_ELEMENT_INFO& r) {
  MapElement(f, r, 5);
  const Fields pdf = f["PDF"];
  pdf.wholeOrEmpty("Path", r.Path);
  pdf("PlayTime", r.PlayTime);
  pdf("PlayCount", r.PlayCount);
  pdf("StayTime", r.StayTime);
  pdf.plusOne("EnterStyle", r.EnterStyle, 4);
  pdf.plusOne("ExitStyle", r.ExitStyle, 4);
}

void Map(Fields f, NET_AUDIO_ELEMENT_INFO& r) {
  MapElement(f, r, 6);
  const Fields audio = f["Audio"];
  audio.wholeOrEmpty("Path", r.Path);
  audio("PlayCount", r.PlayCount);
}

static constexpr RecordType ElementTypes[] = {
    TypeOf<NET_VIDEO_ELEMENT_INFO>, TypeOf<NET_PICTURE_ELEMENT_INFO>, TypeOf<NET_TEXT_ELEMENT_INFO>,
    TypeOf<NET_PLAIN_ELEMENT_INFO>, TypeOf<NET_DEVICE_ELEMENT_INFO>,  TypeOf<NET_PDF_ELEMENT_INFO>,
    TypeOf<NET_AUDIO_ELEMENT_INFO>,
};

void MapElements(Fields f, char* buffer, uint64_t bufferSize, int32_t& count, int32_t lastType) {
  int32_t elements = 0;
  if (buffer && f.writing()) elements = count;
  else if (buffer && f.isArray()) elements = int32_t(f.size());
  int32_t n = 0;
  for (uint64_t used = 0; n < elements && bufferSize - used >= sizeof(ElementHeader); ++n) {
    char *const header = buffer + used, *const element = header + sizeof(ElementHeader);
    int32_t type;
    if (f.writing()) std::memcpy(&type, header, sizeof type);
    else f[n].plusOne("Type", type, lastType - 1);
    const bool isKnown = type >= 1 && type <= lastType;
    const uint32_t size = isKnown ? ElementTypes[type - 1].size : 0;
    if (bufferSize - used < sizeof(ElementHeader) + size) break;
    if (f.reading()) std::memcpy(header, &type, sizeof type);
    if (isKnown) {
      alignas(8) char record[sizeof(NET_PDF_ELEMENT_INFO)] = {};
      if (f.writing()) std::memcpy(record, element, size);
      ElementTypes[type - 1].map(f[n], record);
      if (f.reading()) std::memcpy(element, record, size);
    }
    used += sizeof(ElementHeader) + size;
  }
  if (f.reading()) count = n;
}

}  // namespace Quorin
