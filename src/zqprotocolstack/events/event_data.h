// Events that stand inside other messages.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

// Reads the data of such an event into a zeroed structure of its type. What the message itself tells of the event, its
// channel and action, is in the context.
void MapEventData(Fields data, uint32_t type, EventContext event, void* structure);

}  // namespace Quorin
