#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// Switches in the bits of a number, which devices send as a list of names, the lowest bit first.
void MapMask(Fields f, uint32_t& mask, Names names);

}  // namespace Quorin
