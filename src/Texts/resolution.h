// The sizes of pictures by the names that devices give them, in upper or lower case. There are two numberings: by type,
// in which the sizes of PAL and NTSC count as one, and by exact size. 255 stands for a name that is not known, or none.
#pragma once
#include <cstdint>

namespace Quorin {

// By type, for the names that devices are told, too. 30 to 32 are other sizes here than with ResolutionTypeFromName.
int32_t ResolutionNameToCode(const char* name);
const char* ResolutionCodeToName(int32_t code);  // "Original" for a code without a name

int32_t ResolutionTypeFromName(const char* name);   // by type, for all names: "704x576" and "704 * 576" are "D1", too
int32_t ExactResolutionFromName(const char* name);  // by exact size, for the same names

}  // namespace Quorin
