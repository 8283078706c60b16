// The sizes of pictures by the names that devices give them.
#pragma once

namespace Quorin {

// By its number in the public structures: every size has one. 255 for a name that is not known, or none.
int ResolutionCodeFromName(const char* name);
// By its class, in which the sizes of PAL and NTSC count as one.
int ResolutionTypeFromName(const char* name);

}  // namespace Quorin
