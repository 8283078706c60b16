#include "zqprotocolstack/events/sound_events.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_AUDIO_INTENSITY_INFO& r) {
  MapEvent(f, r);
  f["BelmoreAudioIntensity"]("Type", r.Type);
  f["BelmoreAudioIntensity"]("Msg", r.Msg);
}

void Map(Fields f, DEV_EVENT_DO_TALK_ACTION_INFO& r) {
  MapEvent(f, r);
  f("CallID", r.CallID);
  f("Action", r.TalkAction, ",Invite,Hangup");
  const uint32_t callers = f["CallSrcMask"].asUInt();
  for (int i = 3; i > 0; --i)
    if (callers >> (i - 1) & 1) r.CallSrcMask = i;
  f("HangupReason", r.HangupReason, ",AnswerByVTH,RefuseByVTH,HangupByVTO");
}

extern const Rows<EventType> SoundEvents = {
    {662, TypeOf<DEV_EVENT_AUDIO_INTENSITY_INFO>},
    {803, TypeOf<DEV_EVENT_DO_TALK_ACTION_INFO>},
};

}  // namespace Quorin
