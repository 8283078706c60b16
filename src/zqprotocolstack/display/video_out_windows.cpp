#include "zqprotocolstack/display/video_out_windows.h"

#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <new>

namespace Quorin {

char* CA4VideoOutWindows::Serialize(int* length) {
  constexpr size_t Size = 64;
  char* text = new (std::nothrow) char[Size];
  if (text) *length = std::snprintf(text, Size, "Channel:%d\r\n\r\n", int(m_nChannel));
  return text;
}

// Reads the number after the next marker, and moves `text` to this number. Returns false if there is no marker, or no
// line end soon after the number.
static bool ReadNumber(const char*& text, const char* marker, int32_t& number) {
  const char* at = std::strstr(text, marker);
  if (!at) return false;
  text = at + std::strlen(marker);
  const char* end = std::strstr(text, "\r\n");
  if (!end || end - text >= 64) return false;
  number = std::atoi(text);
  return true;
}

int CA4VideoOutWindows::Deserialize(const char* text, int) {
  int32_t outputs = 0;
  const char* start = text;
  m_lstWindows.clear();
  if (!text || !ReadNumber(start, "VideoOutNum:", outputs)) return ERR_DATA_INVALID;
  for (int32_t i = 0; i < outputs; ++i) {
    VideoOutWindowInfo r = {sizeof r};
    if (!ReadNumber(text, "BackboardNum:", r.BackboardNum) || !ReadNumber(text, "ScreenNum:", r.ScreenNum) ||
        !ReadNumber(text, "Windows:", r.Windows)) {
      m_lstWindows.clear();
      return ERR_DATA_INVALID;
    }
    m_lstWindows.push_back(r);
  }
  return 0;
}

}  // namespace Quorin
