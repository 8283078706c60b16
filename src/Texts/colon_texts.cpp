#include "Texts/colon_texts.h"

#include <algorithm>
#include <cstdlib>
#include <string>
#include <vector>

#include "Utils/rpc_error.h"
#include "Utils/split.h"
#include "Utils/text.h"

namespace Quorin {

using Items = std::vector<std::string>;

// Joins the fields. Returns false if Split couldn't separate them again: when a field contains the separator, or when a
// field before a separator ends in the separator's first character.
static bool Join(const Items& fields, const char* separator, std::string& text) {
  text = fields[0];
  for (size_t i = 1; i < fields.size(); ++i) text.append(separator).append(fields[i]);
  return Split(text, separator) == fields;
}

static int32_t Write(const std::string& text, char* out, int32_t* length) {
  text.copy(out, text.size());
  *length = int32_t(text.size());
  return 0;
}

template <size_t size> static std::string ToString(const char (&field)[size]) {
  return std::string(field, strnlen(field, size));
}
static std::string Digit(bool on) { return on ? "1" : "0"; }

// The Read functions return false if the field is too long. With mayCut, it is cut instead.
template <size_t size> static bool Read(const std::string& field, char (&to)[size], bool mayCut = false) {
  if (!mayCut && field.size() >= size) return false;
  CopyText(field.c_str(), to);
  return true;
}
static bool Read(const std::string& field, int32_t& to) {
  if (field.size() > 31) return false;
  to = std::atoi(field.c_str());
  return true;
}
template <class Flag> static bool ReadFlag(const std::string& field, Flag& to) {
  int32_t number;
  if (!Read(field, number)) return false;
  to = number != 0;
  return true;
}

static bool ReadDdnsField(size_t index, bool isLast, const std::string& field, DdnsServerItem& item, uint32_t& flags) {
  if (isLast && (index < 8 || index == 11))
    return true;  // the text ends too early: it may have been cut within this field
  switch (index) {
    case 0: return Read(field, item.id);
    case 1: return ReadFlag(field, item.Enable);
    case 2: return Read(field, item.Protocol);
    case 3: return Read(field, item.Address);
    case 4: return Read(field, item.Port);
    case 5: return Read(field, item.HostName);
    case 6: return Read(field, item.UserName);
    case 7: return Read(field, item.Password);
    case 8: return Read(field, item.Name, isLast);
    case 9: flags |= DdnsKeepAlive; return Read(field, item.KeepAlive);
    case 10: flags |= DdnsEmailAddress; return Read(field, item.EmailAddress, true);
    case 11:
      if (field.size() < 32) item.DefaultHostNameEnable = !StrCaseCompare(field.c_str(), "Default");
      return true;
    case 12: flags |= DdnsDefaultHostName; return Read(field, item.DefaultHostName, true);
    default: return true;
  }
}

int32_t ParseDdnsServerItem(const char* text, int32_t length, DdnsServerItem* item, uint32_t* flags) {
  if (!text || length <= 0 || !item || !flags) return -1;
  *flags = 0;
  const Items fields = Split({text, size_t(length)}, "&&");
  for (size_t i = 0; i < fields.size(); ++i)
    if (!ReadDdnsField(i, i + 1 == fields.size(), fields[i], *item, *flags)) return -1;
  return 0;
}

int32_t ParseDdnsServerList(const char* text, int32_t length, DdnsServerList* list, uint32_t* flags) {
  if (!text || length <= 0 || !list || !flags) return -1;
  *list = {};
  list->dwSize = sizeof *list;
  for (const std::string& item : Split({text, size_t(length)}, "::")) {
    if (list->count == 10) break;
    uint32_t found = 0;
    if (ParseDdnsServerItem(item.data(), int32_t(item.size()), &list->items[list->count], &found)) return -1;
    *flags |= found;
    ++list->count;
  }
  return 0;
}

static bool JoinDdnsFields(const DdnsServerItem& item, uint32_t flags, std::string& text) {
  Items fields = {std::to_string(item.id), Digit(item.Enable),        ToString(item.Protocol),
                  ToString(item.Address),  std::to_string(item.Port), ToString(item.HostName),
                  ToString(item.UserName), ToString(item.Password),   ToString(item.Name)};
  // Devices recognise a field by its position. So an optional field needs the optional fields before it, too.
  if (flags & (DdnsKeepAlive | DdnsEmailAddress | DdnsDefaultHostName))
    fields.push_back(std::to_string(item.KeepAlive));
  if (flags & (DdnsEmailAddress | DdnsDefaultHostName)) fields.push_back(ToString(item.EmailAddress));
  if (flags & DdnsDefaultHostName) {
    fields.push_back(item.DefaultHostNameEnable == 1 ? "Default" : "Manual");
    fields.push_back(ToString(item.DefaultHostName));
  }
  return Join(fields, "&&", text);
}

int32_t PacketDdnsServerItem(const DdnsServerItem* item, char* out, int32_t* outLength, uint32_t flags) {
  std::string text;
  if (!item || !out || !outLength || !JoinDdnsFields(*item, flags, text)) return -1;
  return Write(text, out, outLength);
}

int32_t PacketDdnsServerList(const DdnsServerList* list, char* out, int32_t* outSize, uint32_t flags) {
  if (!list || !out || !outSize || list->count < 0 || list->count > 10) return -1;
  const int32_t size = *outSize;
  int32_t written = 0, result = 0;
  for (int32_t i = 0; i < list->count && !result; ++i) {
    std::string item, text;
    const bool isValid =
        JoinDdnsFields(list->items[i], flags, item) && item.size() <= 400 && Join({item, ""}, "::", text);
    if (isValid && int32_t(text.size()) <= size - written) written += int32_t(text.copy(out + written, text.size()));
    else result = -1;
  }
  *outSize = std::max(written - 2, 0);  // without the last "::"
  return result;
}

int32_t ParseDoubleColonRecord(const char* text, int32_t length, DoubleColonRecord* record) {
  if (!text || length <= 0 || !record) return -1;
  Items fields = Split({text, size_t(length)}, "::");
  if (fields.size() > 10) return -1;
  const size_t complete = fields.size() - 1;  // how many fields are complete: the last one may be cut off
  DoubleColonRecord& r = *record;
  if (complete > 0 && !ReadFlag(fields[0], r.Enable)) return -1;
  if (complete > 1 && !Read(fields[1], r.Number1)) return -1;
  if (complete > 2 && !Read(fields[2], r.ShortText)) return -1;
  if (complete > 3 && !Read(fields[3], r.Number2)) return -1;
  if (complete > 4 && !Read(fields[4], r.Number3)) return -1;
  if (complete > 5 && !Read(fields[5], r.LongText1)) return -1;
  if (complete > 6 && !Read(fields[6], r.LongText2)) return -1;
  if (complete > 8) Read(fields[9], r.TailText, true);
  return 0;
}

int32_t PacketDoubleColonRecord(const DoubleColonRecord* record, char* out, int32_t* outLength) {
  if (!record || !out || !outLength) return ERR_BUFFER_TOO_SMALL;
  const DoubleColonRecord& r = *record;
  std::string text;
  if (!Join({Digit(r.Enable), std::to_string(r.Number1), ToString(r.ShortText), std::to_string(r.Number2),
             std::to_string(r.Number3), ToString(r.LongText1), ToString(r.LongText2), "", "", ToString(r.TailText)},
            "::", text))
    return -1;
  return Write(text, out, outLength);
}

static const char* const Modes[] = {"ImgQlty-First", "Fluency-First", "Auto"};

int32_t ParsePriorityMode(const char* text, int32_t length, PriorityModeRecord* record) {
  if (!text || length <= 0 || !record) return -1;
  const Items fields = Split({text, size_t(length)}, "::");
  if (fields.size() < 2) return 0;
  if (!ReadFlag(fields[0], record->Enable) || fields[1].size() > 31) return -1;
  for (int32_t i = 0; i < 3; ++i)
    if (!StrCaseCompare(fields[1].c_str(), Modes[i])) record->Mode = i;
  return 0;
}

int32_t PacketPriorityMode(const PriorityModeRecord* record, char* out, int32_t* outLength) {
  if (!record || !out || !outLength) return -1;
  const bool hasName = record->Mode == 1 || record->Mode == 2;
  return Write(Digit(record->Enable) + "::" + Modes[hasName ? record->Mode : 0], out, outLength);
}

int32_t ParseEnableFlagText(const char* text, int32_t length, EnableFlagRecord* record) {
  if (!text || length <= 0 || !record) return -1;
  return ReadFlag(Split({text, size_t(length)}, "::")[0], record->Enable) ? 0 : -1;
}

int32_t PacketEnableFlagText(const EnableFlagRecord* record, char* out, int32_t* outLength) {
  if (!record || !out || !outLength) return -1;
  return Write(Digit(record->Enable), out, outLength);
}

}  // namespace Quorin
