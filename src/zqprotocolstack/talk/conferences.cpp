#include "zqprotocolstack/talk/conferences.h"

namespace Quorin {

static void Map(Fields f, NET_VIDEO_MCU_MEMBER_INFO& r) {
  f.wholeOrEmpty("TerminalId", r.szTerminalId);
  f("Name", r.szName);
  f("Appeared", r.bAppeared);
  f("Creator", r.bCreator);
  f("Chairman", r.bChairman);
  f("Presented", r.bPresented);
  f("MicOpen", r.bMicOpen);
}
static void MapTime(Fields f, Json::Name key, DateTimeEx& r) {
  if (f.reading() || r.Year) MapTimeWithMs(f[key], r);
}
static void Map(Fields f, NET_VIDEO_MCU_CONFERENCE_INFO& r) {
  f.wholeOrEmpty("Id", r.szId);
  f("Name", r.szName);
  f("Password", r.szPassword);
  f("Type", r.szType);
  f("State", r.szState);
  MapTime(f, "StartTime", r.stuStartTime);
  MapTime(f, "EndTime", r.stuEndTime);
  f("Member", r.stuMembers, r.nMemberCount);
  f.wholeOrEmpty("CreatorId", r.szCreatorId);
  f("CreatorName", r.szCreatorName);
  f("Time", r.nTime);
}
void Map(Fields f, NET_IN_CREATE_VIDEO_MCU_CONFERENCE& r) {
  f("Conference", r.stuConference);
  f("Handlers", r.szHandlers);
}

void Map(Fields f, NET_OUT_APPLY_VIDEO_MCU_CONFERENCE_ID& r) { f("Id", r.szId); }
void Map(Fields f, NET_IN_FINISH_VIDEO_MCU_CONFERENCE& r) {
  f("ConferenceId", r.szConferenceId);
  f("Handlers", r.szHandlers);
}
void Map(Fields f, NET_IN_EXIT_VIDEO_MCU_CONFERENCE& r) {
  f("ConferenceId", r.szConferenceId);
  f("TerminalId", r.szTerminalId);
  f("Handlers", r.szHandlers);
}
void Map(Fields f, NET_IN_VIDEO_MCU_MIC_CONTROL& r) {
  f("ConferenceId", r.szConferenceId);
  f("TerminalId", r.szTerminalIds, r.nTerminalCount);
  f("Handlers", r.szHandlers);
}

void Map(Fields f, NET_IN_GET_VIDEO_MCU_CONFERENCE& r) {
  f["Conference"]("ConferenceId", r.szConferenceId);
  f["Terminal"]("TerminalId", r.szTerminalId);
  f["Terminal"]("IsParticipating", r.bIsParticipating);
}
void Map(Fields f, NET_OUT_VIDEO_MCU_CONFERENCES& r) { f("Conference", r.stuConferences, r.nConferenceCount); }

void Map(Fields f, NET_IN_START_QUERY_VIDEO_MCU_CONFERENCE& r) {
  MapTimeWithMs(f["StartTime"], r.stuStartTime);
  MapTimeWithMs(f["EndTime"], r.stuEndTime);
}
void Map(Fields f, NET_OUT_START_QUERY_VIDEO_MCU_CONFERENCE& r) {
  f("Total", r.nTotal);
  f("FindId", r.nFindId);
}
void Map(Fields f, NET_IN_QUERY_VIDEO_MCU_CONFERENCE& r) {
  f("FindId", r.nFindId);
  f("Offset", r.nOffset);
  f("Count", r.nCount);
}
void Map(Fields f, NET_IN_STOP_QUERY_VIDEO_MCU_CONFERENCE& r) { f("FindId", r.nFindId); }

static void Map(Fields f, NET_VIDEO_MCU_TERMINAL_INFO& r) {
  f.wholeOrEmpty("Id", r.szId);
  f("Name", r.szName);
  f("Password", r.szPassword);
  f("Online", r.bOnline);
}
void Map(Fields f, NET_IN_ADD_VIDEO_MCU_TERMINAL& r) { Map(f, r.stuTerminal); }
void Map(Fields f, NET_OUT_APPLY_VIDEO_MCU_TERMINAL_ID& r) { f("Id", r.szId); }
void Map(Fields f, NET_OUT_GET_ALL_VIDEO_MCU_TERMINAL& r) { f("Info", r.stuTerminals, r.nCount); }
void Map(Fields f, NET_IN_GET_VIDEO_MCU_TERMINAL& r) { f("TerminalId", r.szTerminalId); }

void Map(Fields f, NET_OUT_GET_REGISTER_STATUS& r) { f("IsRegistered", r.bIsRegistered); }
void Map(Fields f, NET_OUT_GET_PARTICIPATING_CONFERENCE& r) {
  const Fields info = f["ConferenceInfo"];
  info("IsCloseMicDefault", r.bIsCloseMicDefault);
  info("Id", r.szId);
  info("Name", r.szName);
  info("Password", r.szPassword);
  info("StartTime", r.stuStartTime);
  info("EndTime", r.stuEndTime);
  info("CreatorID", r.szCreatorID);
  info("CreatorName", r.szCreatorName);
  info("ChairmanID", r.szChairmanID);
  info("IsAutoLayout", r.bIsAutoLayout);
  info("Bandwidth", r.nBandwidth);
}

}  // namespace Quorin
