// What a build of the library is given: see the options of the same names in CMakeLists.txt.
#pragma once

namespace Quorin {

extern const char FixedIV[17];  // sixteen digits that devices know too

}  // namespace Quorin
