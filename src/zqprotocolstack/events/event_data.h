#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

// Reads the data of an event that stands inside another message, into a zeroed structure of its type. What the message
// itself tells of the event, its channel and action, is in the context.
void MapEventData(Fields data, uint32_t type, EventContext event, void* structure);

}  // namespace Quorin
