#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// Maps a bit mask to an array of names. The first name stands for the lowest bit. Unknown names are skipped when
// reading, and an empty mask is not written.
void MapMask(Fields f, uint32_t& mask, Names names);

}  // namespace Quorin
