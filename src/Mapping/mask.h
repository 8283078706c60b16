#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// Maps a bit mask to an array of names. The first name stands for the lowest bit. Reading skips unknown names. Writing
// skips bits without a name, and leaves out the array when no bit is left.
void MapMask(Fields f, uint32_t& mask, Names names);

}  // namespace Quorin
