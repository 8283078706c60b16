/*
 * Looks up picture sizes in one table, Resolutions, that serves two numberings at once. The type
 * is stored in the row; the exact size is the position of the row, so the order of the rows
 * matters to callers. ResolutionNameToCode and ResolutionCodeToName search the whole table, while
 * ExactResolutionFromName and ResolutionTypeFromName search only the rows in ExactSizes. Searches
 * run from the top, and the first match wins.
 */
#include "Texts/resolution.h"

#include <cstring>
#include <span>

#include "Utils/text.h"

namespace Quorin {

// One row of the table. An empty string means that the row has no such name; ResolutionCodeToName
// passes over a row whose `name` is empty.
struct Resolution {
  int32_t type;
  const char *name, *alias;  // the names that ResolutionNameToCode knows
  const char* otherNames;    // further names, with commas between them
};
static constexpr Resolution Resolutions[] = {
    // In these rows, the index is the code of the exact size.
    {0, "D1", "", ""},
    {0, "", "", "704x576,704 * 576"},
    {0, "", "", "704x480,704 * 480"},
    {1, "HD1", "", ""},
    {1, "", "", "352x576,352 * 576"},
    {1, "", "", "352x480,352 * 480"},
    {2, "BCIF", "2CIF", ""},
    {2, "", "", "704x288,704 * 288"},
    {2, "", "", "704x240,704 * 240"},
    {3, "CIF", "", ""},
    {3, "", "", "352x288,352 * 288"},
    {3, "", "", "352x240,352 * 240"},
    {4, "QCIF", "", ""},
    {4, "", "", "176x144,176 * 144"},
    {4, "", "", "176x120,176 * 120"},
    {5, "640x480", "VGA", "640 * 480"},
    {6, "320x240", "QVGA", "320 * 240"},
    {7, "SVCD", "", "480x480,480 * 480"},
    {8, "QQVGA", "", "160x128,160 * 128"},
    {9, "SVGA", "", "800x592,800 * 592"},
    {10, "XVGA", "", "1024x768,1024 * 768"},
    {11, "WXGA", "", "1280x800,1280 * 800"},
    {12, "SXGA", "", "1280x1024,1280 * 1024"},
    {13, "WSXGA", "", "1600x1024,1600 * 1024"},
    {14, "1600x1200", "UXGA", "1600*1200"},
    {15, "WUXGA", "", "1920x1200,1920 * 1200"},
    {16, "ND1", "", "240x192,240 * 192"},
    {17, "720", "720P", "1280x720,1280 * 720"},
    {18, "1080", "1080P", "1920x1080,1920 * 1080"},
    {19, "1280x960", "1_3M", "1280 * 960"},
    {20, "2_5M", "1872x1408", "1872 * 1408"},
    {21, "5M", "3744x1408", "3744 * 1408"},
    {22, "3M", "2048x1536", "2048 * 1536"},
    {23, "5_0M", "2432x2048", "2432 * 2048"},
    {24, "1_2M", "1216x1024", "1216 * 1024"},
    {25, "1408x1024", "", "1408 * 1024"},
    {26, "3296x2472", "", "3296 * 2472"},
    {27, "5_1M", "2560x1920", "2560 * 1920"},
    {28, "960H", "", ""},
    {28, "", "", "960x576,960 * 576"},
    {28, "", "", "960x480,960 * 480"},
    {29, "DV720P", "", "960x720,960 * 720"},
    {30, "", "", "640x360,640 * 360"},
    {31, "", "", "320x180,320 * 180"},
    {32, "", "", "160x90,160*90"},
    {33, "960x540", "", "960 * 540"},
    {34, "640x352", "", "640 * 352"},
    {35, "640x400", "", "640 * 400"},
    {36, "320x192", "", "320 * 192"},
    {37, "320x176", "", "320 * 176"},
    {38, "", "", "SVGA1,800x600,800 * 600"},
    {39, "", "", "2560x1440,2560 * 1440"},
    {40, "", "", "2304x1296,2304 * 1296"},
    {41, "", "", "2592x1520,2592 * 1520"},
    {42, "", "", "4000x3000,4000 * 3000"},
    {43, "", "", "2880x2880,2880 * 2880"},
    {44, "", "", "2880x2160,2880 * 2160"},
    {45, "", "", "2688x1520,2688 * 1520"},
    {46, "", "", "2592x1944,2592 * 1944"},
    {47, "", "", "3072x1728,3072 * 1728"},
    {48, "", "", "3072x2048,3072 * 2048"},
    {49, "", "", "3840x2160,3840 * 2160"},
    // These rows have no code for the exact size.
    {30, "2560x1600", "", ""},
    {31, "2336x1752", "", ""},
    {32, "2592x2048", "", ""},
    {50, "160x120", "", ""},
};
// The first 62 rows, with the indexes 0 to 61, without the four at the end. A new exact size has
// to go between the two groups, and this number has to grow with it; a row inserted further up
// would shift the codes of the rows below it.
static constexpr auto ExactSizes = std::span(Resolutions).first<62>();

// `names` is a list with commas between the names.
static bool Contains(const char* names, const char* name) {
  // An empty name must not match, since it would equal the empty fields of many rows.
  if (!name || !*name) return false;
  const size_t length = std::strlen(name);
  for (const char* at = names;; ++at) {
    const size_t end = std::strcspn(at, ",");
    // Comparing the lengths first keeps "SVGA" from matching the start of "SVGA1".
    if (end == length && StrNCaseCompare(at, name, length) == 0) return true;
    // Moves to the comma or to the end; the ++at of the loop then steps over the comma.
    at += end;
    if (!*at) return false;
  }
}
static bool IsNamed(const Resolution& r, const char* name) { return Contains(r.name, name) || Contains(r.alias, name); }

int32_t ResolutionNameToCode(const char* name) {
  for (const Resolution& r : Resolutions)
    if (IsNamed(r, name)) return r.type;
  return 255;
}
const char* ResolutionCodeToName(int32_t code) {
  // Rows can share a type, so those without a name are passed over: code 30 skips the row of
  // "640x360" and gives "2560x1600".
  for (const Resolution& r : Resolutions)
    if (r.type == code && *r.name) return r.name;
  return "Original";
}

int32_t ExactResolutionFromName(const char* name) {
  int32_t code = 0;
  for (const Resolution& r : ExactSizes) {
    if (IsNamed(r, name) || Contains(r.otherNames, name)) return code;
    ++code;
  }
  return 255;
}
int32_t ResolutionTypeFromName(const char* name) {
  // For example, "VGA" is in the row with index 15, which has the type 5.
  const int32_t code = ExactResolutionFromName(name);
  return code == 255 ? 255 : Resolutions[code].type;
}

}  // namespace Quorin
