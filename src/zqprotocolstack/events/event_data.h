// Reads events that are part of other messages.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

// Reads an event of the given type from `data` into `record`. The caller sets in `event` what the message says about
// the event outside of `data`, such as its channel and action. `record` must be the struct that belongs to the type,
// and the caller must zero it first.
void MapEventData(Fields data, EventCode type, EventContext event, void* record);

}  // namespace Quorin
