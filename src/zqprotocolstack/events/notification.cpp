#include "zqprotocolstack/events/notification.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "zqprotocolstack/events/pictures.h"

namespace Quorin {

using Json::Value;

EventContext::EventContext(const PictureNotificationHeader& header) : EventContext() {
  Common.Channel = header.Channel;
  FileInfo = header.FileInfo;
  Repeat = header.Repeat;
  Flags = header.Flags;
  Resolution = header.Resolution;
  FilePath = header.FilePath;
  FTPPath = header.FTPPath;
  VideoPath = header.VideoPath;
  CameraID = header.CameraID;
  UUID = header.EventUUID;
  Pictures = header.Image;
  PicturesNum = header.ImageNum;
  Header = &header;
}

CReqRealPicture::CReqRealPicture() { m_nResult = -1; }
CReqRealPicture::~CReqRealPicture() = default;

char* CReqRealPicture::Serialize(int*) { return nullptr; }

int CReqRealPicture::Deserialize(const char* text, int) {
  Value parsed;
  if (!text || !Json::Parse(text, parsed)) return 0;
  const Value& root = parsed;
  m_nResult = !IsReply(root);
  if (!m_nResult) {
    m_nReply = root["result"].asBool();
    return 1;
  }

  const Value& info = root["params"]["info"];
  m_pHeader = std::make_unique<PictureNotificationHeader>();
  Read(info, *m_pHeader);
  m_strDecrypted.clear();
  const bool isEncrypted = !info["EncryptInfo"].isNull();
  if (isEncrypted) {
    PictureEncryptInfo keys = {};
    Read(info["EncryptInfo"], keys);
    DecryptPictures(m_pPayload, m_nPayloadLength, keys, *m_pHeader, m_strDecrypted);
  }
  EventContext context(*m_pHeader);
  context.Payload = isEncrypted ? m_strDecrypted.data() : static_cast<const char*>(m_pPayload);
  context.PayloadSize = isEncrypted ? uint32_t(m_strDecrypted.size()) : m_nPayloadLength;
  DispatchEvents(info["Events"], context);
  return 1;
}

void CReqRealPicture::ParseEventList(const Value& root) {
  ParseEventValue(root["Event"].isNull() ? root["EventList"] : root["Event"]);
}

void CReqRealPicture::ParseEventValue(const Value& events) {
  EventContext context;
  DispatchEvents(events, context);
}

void CReqRealPicture::DispatchEvents(const Value& events, EventContext& context) {
  for (int i = 0; i < int(std::min(events.size(), 128u)); ++i) DispatchEvent(events[i], context);
}

static constexpr EventCode SkippedType = "ParkingStatusChangeDetection";  // only ParseRequestedEvent reads it
static constexpr EventCode TypesWithoutData[] = {"VideoBlind",   "SnapByTime", "SnapManual",
                                                 "VideoUnFocus", "WorkCheck",  "PersonPeccancy"};

void CReqRealPicture::DispatchEvent(const Value& event, EventContext& context) {
  const char* const code = event["Code"].asText();
  const uint32_t type = EventTypeNameToCode(code);
  const Value& data = event["Data"];
  if (data.isNull() && !std::count(std::begin(TypesWithoutData), std::end(TypesWithoutData), type))
    return LOG(LogWarning, "The Data is nullValue of 0x%x, %s", type, code);

  const Fields f(event, context);
  context.Entry = &event;
  // If the action is missing or unknown, context.Action keeps its value: 0 (pulse), or the action of an earlier event
  // in the same notification.
  f["Action"].name(context.Action, AnyCase("Pulse,Start,Stop").ignoreUnknown());
  const EventType* row = type == SkippedType ? nullptr : EventTypes().find(type);
  if (!row) {
    // The event is skipped. But later events that lack GroupID, CountInGroup or IndexInGroup may use its values.
    CorrectGroup(f["Data"], context.FileInfo);
    return LOG(LogWarning, "Unknown dwAlarmType:%d", int(type));
  }
  f("PtzPresetId", context.PtzPresetId);
  f("Index", context.Index);
  context.Common = {context.Common.Channel};  // all other members become 0
  Map(f["Data"], context.Common);
  const EventType* const chosen = row->choose ? row->choose(f["Data"]) : nullptr;
  if (chosen) row = chosen;
  if (void* const record = ReadEvent(row->record, data, context))
    PushEvent({row->code, row->record.size, {record, ReleaseEvent}});
}

void CReqRealPicture::PushEvent(EventRecord event) { m_lstEvents.push_back(std::move(event)); }

uint32_t CReqRealPicture::ParseRequestedEvent(const Value& event, uint32_t type, void* out, uint32_t outSize,
                                              uint32_t* written, Arena& owner) {
  if (!out || !outSize) {
    LOG(LogError, "lpInfo is NULL or dwInfoSize is 0!\n");
    return ERR_BUFFER_TOO_SMALL;
  }
  const char* const code = event["Code"].asText();
  if (EventTypeNameToCode(code) != type) {
    LOG(LogError, "szAlarmType(%s) is not requested type!\n", code);
    return ERR_DATA_INVALID;
  }
  const Value& data = event["Data"];
  if (data.isNull()) {
    LOG(LogError, "The Data is nullValue of 0x%x, %s", type, code);
    return ERR_DATA_INVALID;
  }
  static constexpr uint32_t Supported[] = {525, 526, 668, 879, 880};
  const bool isSupported = std::find(std::begin(Supported), std::end(Supported), type) != std::end(Supported);
  const EventType* const row = EventTypes().find(type);
  if (!row || !isSupported) {
    LOG(LogError, "SDK is not supported!\n");
    return ERR_NOT_SUPPORTED;
  }

  EventContext context;
  context.arena = &owner;
  const Fields f(event, context);
  if (f.has("Action")) f["Action"].name(context.Action, Names("Pulse,Start,Stop").readUnknownAs(3));
  f("Index", context.Common.Channel);
  context.Common.UTC = UtcSecondsToDateTime(0);
  Map(f["Data"], context.Common);
  void* const record = owner.allocate(row->record.size);
  const bool good = record && row->record.map(f["Data"], record);
  if (owner.exhausted()) return ERR_NO_MEMORY;
  *written = std::min(outSize, row->record.size);
  std::memcpy(out, record, *written);
  return good ? 0 : ERR_DATA_INVALID;
}

}  // namespace Quorin
