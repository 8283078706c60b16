// How loud it is, and who talks at a door.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_AUDIO_INTENSITY_INFO {
  int32_t Channel, Action;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  char Type[128], Msg[128];
  uint8_t Reserved2[2048];
};
static_assert(sizeof(DEV_EVENT_AUDIO_INTENSITY_INFO) == 2360);

struct DEV_EVENT_DO_TALK_ACTION_INFO {
  int32_t Action, Channel;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  char CallID[64];
  int32_t TalkAction;    // 1 invites, 2 hangs up
  int32_t CallSrcMask;   // the first of the callers named, from 1 to 3
  int32_t HangupReason;  // 1 answered in the room, 2 refused there, 3 hung up at the door
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_DO_TALK_ACTION_INFO) == 1280);

}  // namespace Quorin
