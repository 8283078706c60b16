#include "zqprotocolstack/events/event_data.h"

#include "Mapping/registry.h"

namespace Quorin {

void MapEventData(Fields data, EventCode type, EventContext event, void* record) {
  event.arena = data.context().arena;
  const Fields f = data.with(event);
  Map(f, event.Common);
  EventTypes().find(type)->record.map(f, record);
}

}  // namespace Quorin
