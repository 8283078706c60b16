// Video conferences and their terminals.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_VIDEO_MCU_MEMBER_INFO {
  char szTerminalId[16], szName[128];
  Bool bAppeared, bCreator, bChairman, bPresented, bMicOpen;
  uint8_t byReserved[1020];
};
static_assert(sizeof(NET_VIDEO_MCU_MEMBER_INFO) == 1184);
struct NET_VIDEO_MCU_CONFERENCE_INFO {
  char szId[16], szName[128], szPassword[128], szType[32], szState[32];
  DateTimeEx stuStartTime, stuEndTime;
  NET_VIDEO_MCU_MEMBER_INFO stuMembers[32];
  int32_t nMemberCount;
  uint32_t nTime;
  char szCreatorId[16], szCreatorName[128];
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_VIDEO_MCU_CONFERENCE_INFO) == 39472);

struct NET_IN_CREATE_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  NET_VIDEO_MCU_CONFERENCE_INFO stuConference;
  char szHandlers[16];
};
static_assert(sizeof(NET_IN_CREATE_VIDEO_MCU_CONFERENCE) == 39492);
void Map(Fields f, NET_IN_CREATE_VIDEO_MCU_CONFERENCE& r);
using NET_IN_MODIFY_VIDEO_MCU_CONFERENCE = NET_IN_CREATE_VIDEO_MCU_CONFERENCE;

struct NET_OUT_APPLY_VIDEO_MCU_CONFERENCE_ID {
  uint32_t dwSize;
  char szId[16];
};
void Map(Fields f, NET_OUT_APPLY_VIDEO_MCU_CONFERENCE_ID& r);

struct NET_IN_FINISH_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  char szConferenceId[16], szHandlers[16];
};
void Map(Fields f, NET_IN_FINISH_VIDEO_MCU_CONFERENCE& r);

struct NET_IN_EXIT_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  char szConferenceId[16], szTerminalId[16], szHandlers[16];
};
void Map(Fields f, NET_IN_EXIT_VIDEO_MCU_CONFERENCE& r);

struct NET_IN_VIDEO_MCU_MIC_CONTROL {
  uint32_t dwSize;
  char szConferenceId[16], szTerminalIds[32][16];
  uint32_t nTerminalCount;
  char szHandlers[16];
};
static_assert(sizeof(NET_IN_VIDEO_MCU_MIC_CONTROL) == 552);
void Map(Fields f, NET_IN_VIDEO_MCU_MIC_CONTROL& r);

struct NET_IN_GET_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  char szConferenceId[16], szTerminalId[16];
  Bool bIsParticipating;
};
void Map(Fields f, NET_IN_GET_VIDEO_MCU_CONFERENCE& r);
struct NET_OUT_VIDEO_MCU_CONFERENCES {
  uint32_t dwSize;
  int32_t nConferenceCount;
  NET_VIDEO_MCU_CONFERENCE_INFO stuConferences[16];
};
static_assert(sizeof(NET_OUT_VIDEO_MCU_CONFERENCES) == 631560);
void Map(Fields f, NET_OUT_VIDEO_MCU_CONFERENCES& r);

struct NET_IN_START_QUERY_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  DateTimeEx stuStartTime, stuEndTime;
};
static_assert(sizeof(NET_IN_START_QUERY_VIDEO_MCU_CONFERENCE) == 76);
void Map(Fields f, NET_IN_START_QUERY_VIDEO_MCU_CONFERENCE& r);
struct NET_OUT_START_QUERY_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  int32_t nTotal, nFindId;
};
void Map(Fields f, NET_OUT_START_QUERY_VIDEO_MCU_CONFERENCE& r);
struct NET_IN_QUERY_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  int32_t nFindId, nOffset, nCount;
};
void Map(Fields f, NET_IN_QUERY_VIDEO_MCU_CONFERENCE& r);
struct NET_IN_STOP_QUERY_VIDEO_MCU_CONFERENCE {
  uint32_t dwSize;
  int32_t nFindId;
};
void Map(Fields f, NET_IN_STOP_QUERY_VIDEO_MCU_CONFERENCE& r);

struct CReqCreateVideoMcuConference
    : Request<"VideoMcuConferenceManager.createConference", NET_IN_CREATE_VIDEO_MCU_CONFERENCE> {};
struct CReqModifyVideoMcuConference
    : Request<"VideoMcuConferenceManager.modifyConference", NET_IN_MODIFY_VIDEO_MCU_CONFERENCE> {};
struct CReqApplyVideoMcuConferenceID
    : ReadsRefusals<"VideoMcuConferenceManager.applyConferenceId", NoRecord, NET_OUT_APPLY_VIDEO_MCU_CONFERENCE_ID> {};
struct CReqFinishVideoMcuConference
    : Request<"VideoMcuConferenceManager.finishConference", NET_IN_FINISH_VIDEO_MCU_CONFERENCE> {};
struct CReqExitVideoMcuConference
    : Request<"VideoMcuConferenceManager.exitConference", NET_IN_EXIT_VIDEO_MCU_CONFERENCE> {};
struct CReqOpenMicVideoMcuConference : Request<"VideoMcuConferenceManager.openMic", NET_IN_VIDEO_MCU_MIC_CONTROL> {};
struct CReqCloseMicVideoMcuConference : Request<"VideoMcuConferenceManager.closeMic", NET_IN_VIDEO_MCU_MIC_CONTROL> {};
struct CReqGetVideoMcuConference : ReadsRefusals<"VideoMcuConferenceManager.getConference",
                                                 NET_IN_GET_VIDEO_MCU_CONFERENCE, NET_OUT_VIDEO_MCU_CONFERENCES> {};
struct CReqStartQueryVideoMcuConference
    : ReadsRefusals<"VideoMcuConferenceManager.queryConferenceOpen", NET_IN_START_QUERY_VIDEO_MCU_CONFERENCE,
                    NET_OUT_START_QUERY_VIDEO_MCU_CONFERENCE> {};
struct CReqQueryVideoMcuConference : ReadsRefusals<"VideoMcuConferenceManager.queryConference",
                                                   NET_IN_QUERY_VIDEO_MCU_CONFERENCE, NET_OUT_VIDEO_MCU_CONFERENCES> {};
struct CReqStopQueryVideoMcuConference
    : Request<"VideoMcuConferenceManager.queryConferenceClose", NET_IN_STOP_QUERY_VIDEO_MCU_CONFERENCE> {};

struct NET_VIDEO_MCU_TERMINAL_INFO {
  char szId[16], szName[128], szPassword[128];
  Bool bOnline;
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_VIDEO_MCU_TERMINAL_INFO) == 532);

struct NET_IN_ADD_VIDEO_MCU_TERMINAL {
  uint32_t dwSize;
  NET_VIDEO_MCU_TERMINAL_INFO stuTerminal;
};
static_assert(sizeof(NET_IN_ADD_VIDEO_MCU_TERMINAL) == 536);
void Map(Fields f, NET_IN_ADD_VIDEO_MCU_TERMINAL& r);
using NET_IN_MODIFY_VIDEO_MCU_TERMINAL = NET_IN_ADD_VIDEO_MCU_TERMINAL;
using NET_OUT_GET_VIDEO_MCU_TERMINAL = NET_IN_ADD_VIDEO_MCU_TERMINAL;

struct NET_OUT_APPLY_VIDEO_MCU_TERMINAL_ID {
  uint32_t dwSize;
  char szId[16];
};
void Map(Fields f, NET_OUT_APPLY_VIDEO_MCU_TERMINAL_ID& r);
using NET_IN_DELETE_VIDEO_MCU_TERMINAL = NET_OUT_APPLY_VIDEO_MCU_TERMINAL_ID;

struct NET_OUT_GET_ALL_VIDEO_MCU_TERMINAL {
  uint32_t dwSize;
  int32_t nCount;
  NET_VIDEO_MCU_TERMINAL_INFO stuTerminals[32];
};
static_assert(sizeof(NET_OUT_GET_ALL_VIDEO_MCU_TERMINAL) == 17032);
void Map(Fields f, NET_OUT_GET_ALL_VIDEO_MCU_TERMINAL& r);

struct NET_IN_GET_VIDEO_MCU_TERMINAL {
  uint32_t dwSize;
  char szTerminalId[16];
};
void Map(Fields f, NET_IN_GET_VIDEO_MCU_TERMINAL& r);

struct NET_OUT_GET_REGISTER_STATUS {
  uint32_t dwSize;
  Bool bIsRegistered;
};
void Map(Fields f, NET_OUT_GET_REGISTER_STATUS& r);

struct NET_OUT_GET_PARTICIPATING_CONFERENCE {
  uint32_t dwSize;
  Bool bIsCloseMicDefault;
  char szId[16], szName[128], szPassword[32];
  DateTime stuStartTime, stuEndTime;
  char szCreatorID[16], szCreatorName[128], szChairmanID[16];
  Bool bIsAutoLayout;
  uint32_t nBandwidth;
  uint8_t byReserved[512];
};
static_assert(sizeof(NET_OUT_GET_PARTICIPATING_CONFERENCE) == 912);
void Map(Fields f, NET_OUT_GET_PARTICIPATING_CONFERENCE& r);

struct CReqAddVideoMcuTerminal : Request<"VideoMcuTerminalManager.addTerminal", NET_IN_ADD_VIDEO_MCU_TERMINAL> {};
struct CReqApplyVideoMcuTerminalID
    : ReadsRefusals<"VideoMcuTerminalManager.applyTerminalId", NoRecord, NET_OUT_APPLY_VIDEO_MCU_TERMINAL_ID> {};
struct CReqModifyVideoMcuTerminal
    : Request<"VideoMcuTerminalManager.modifyTerminal", NET_IN_MODIFY_VIDEO_MCU_TERMINAL> {};
struct CReqDeleteVideoMcuTerminal
    : Request<"VideoMcuTerminalManager.deleteTerminal", NET_IN_DELETE_VIDEO_MCU_TERMINAL> {};
struct CReqGetAllVideoMcuTerminal
    : ReadsRefusals<"VideoMcuTerminalManager.getTerminalAll", NoRecord, NET_OUT_GET_ALL_VIDEO_MCU_TERMINAL> {};
struct CReqGetVideoMcuTerminal : ReadsRefusals<"VideoMcuTerminalManager.getTerminal", NET_IN_GET_VIDEO_MCU_TERMINAL,
                                               NET_OUT_GET_VIDEO_MCU_TERMINAL> {};
struct CReqGetRegisterStatus
    : NeedsNoResult<"VideoConferenceTerminal.getRegisterStatus", NoRecord, NET_OUT_GET_REGISTER_STATUS> {};
struct CReqGetParticipatingConference : NeedsNoResult<"VideoConferenceTerminal.getParticipatingConference", NoRecord,
                                                      NET_OUT_GET_PARTICIPATING_CONFERENCE> {};

}  // namespace Quorin
