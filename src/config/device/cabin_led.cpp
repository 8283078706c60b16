#include "config/device/cabin_led.h"

#include "Mapping/fields.h"

namespace Quorin {

template <class Message> static void MapMessage(Fields f, Message& r) {
  f("MsgId", r.MsgId);
  f("Effect", r.Effect);
  f("Speed", r.Speed);
  f("Duration", r.Duration);
  f("Text", r.Text);
}
void Map(Fields f, CabinLedCommand& r) {
  f["content"]("Cmd", r.Cmd);
  MapMessage(f["content"], r);
}
void Map(Fields f, CabinLedMessage& r) { MapMessage(f["content"], r); }

void Map(Fields f, CabinLedSchedule& r) {
  f("index", r.index);
  int n = 0;
  for (TimeSection& section : r.TimeSections)
    if (section.Enable > 0) Map(f["TimeSection"][n++], section);
}
bool Map(Fields f, CabinLedSections& r) {
  const Fields sections = f["timeSection"];
  if (sections.isNull() || !sections.isArray()) return false;
  for (int i = 0; i < 8 && i < int(sections.size()); ++i)
    if (!ReadWhole(sections[i], r.TimeSections[i])) return false;
  return true;
}

void Map(Fields f, CabinLedIndex& r) { f("index", r.index); }
void Map(Fields f, CabinLedMessageId& r) { f("msgId", r.msgId); }
void Map(Fields f, CabinLedAction& r) {
  if (r.action > 0 && r.action < 10) f["action"].store(r.action == 9 ? 255 : r.action - 1);
}
void Map(Fields f, CabinLedEncoding& r) { f("CharacterEncoding", r.CharacterEncoding); }

}  // namespace Quorin
