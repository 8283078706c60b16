#include "Texts/resolution.h"

#include <cstring>

#include "Utils/text.h"

namespace Quorin {

// In the order of the numbers.
static constexpr const char* Resolutions[] = {
    "D1",
    "704x576,704 * 576",
    "704x480,704 * 480",
    "HD1",
    "352x576,352 * 576",
    "352x480,352 * 480",
    "BCIF,2CIF",
    "704x288,704 * 288",
    "704x240,704 * 240",
    "CIF",
    "352x288,352 * 288",
    "352x240,352 * 240",
    "QCIF",
    "176x144,176 * 144",
    "176x120,176 * 120",
    "VGA,640x480,640 * 480",
    "QVGA,320x240,320 * 240",
    "SVCD,480x480,480 * 480",
    "QQVGA,160x128,160 * 128",
    "SVGA,800x592,800 * 592",
    "XVGA,1024x768,1024 * 768",
    "WXGA,1280x800,1280 * 800",
    "SXGA,1280x1024,1280 * 1024",
    "WSXGA,1600x1024,1600 * 1024",
    "UXGA,1600x1200,1600*1200",
    "WUXGA,1920x1200,1920 * 1200",
    "ND1,240x192,240 * 192",
    "720,1280x720,1280 * 720,720P",
    "1080,1920x1080,1920 * 1080,1080P",
    "1_3M,1280x960,1280 * 960",
    "2_5M,1872x1408,1872 * 1408",
    "5M,3744x1408,3744 * 1408",
    "3M,2048x1536,2048 * 1536",
    "5_0M,2432x2048,2432 * 2048",
    "1_2M,1216x1024,1216 * 1024",
    "1408x1024,1408 * 1024",
    "3296x2472,3296 * 2472",
    "5_1M,2560x1920,2560 * 1920",
    "960H",
    "960x576,960 * 576",
    "960x480,960 * 480",
    "DV720P,960x720,960 * 720",
    "640x360,640 * 360",
    "320x180,320 * 180",
    "160x90,160*90",
    "960x540,960 * 540",
    "640x352,640 * 352",
    "640x400,640 * 400",
    "320x192,320 * 192",
    "320x176,320 * 176",
    "SVGA1,800x600,800 * 600",
    "2560x1440,2560 * 1440",
    "2304x1296,2304 * 1296",
    "2592x1520,2592 * 1520",
    "4000x3000,4000 * 3000",
    "2880x2880,2880 * 2880",
    "2880x2160,2880 * 2160",
    "2688x1520,2688 * 1520",
    "2592x1944,2592 * 1944",
    "3072x1728,3072 * 1728",
    "3072x2048,3072 * 2048",
    "3840x2160,3840 * 2160",
};

static bool Holds(const char* names, const char* name) {
  const size_t length = std::strlen(name);
  for (const char* at = names;; ++at) {
    const size_t end = std::strcspn(at, ",");
    if (end == length && StrNCaseCompare(at, name, length) == 0) return true;
    at += end;
    if (!*at) return false;
  }
}

int ResolutionCodeFromName(const char* name) {
  int code = 0;
  for (const char* names : Resolutions) {
    if (name && Holds(names, name)) return code;
    ++code;
  }
  return 255;
}

int ResolutionTypeFromName(const char* name) {
  const int code = ResolutionCodeFromName(name);
  if (code == 255) return 255;
  if (code < 15) return code / 3;
  if (code < 38) return code - 10;
  return code < 41 ? 28 : code - 12;
}

}  // namespace Quorin
