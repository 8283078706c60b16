// Asks a device for the numbers of the backboard and the screen of each video output, and how many windows it has.
// These devices send lines of text instead of JSON.
#pragma once
#include <vector>

#include "zqprotocolstack/request.h"

namespace Quorin {

struct VideoOutWindowInfo {
  uint32_t dwSize;
  int32_t BackboardNum, ScreenNum, Windows;
};
static_assert(sizeof(VideoOutWindowInfo) == 16);

class CA4VideoOutWindows : public IPDU {
 public:
  void SetChannel(uint32_t channel) { m_nChannel = channel; }
  char* Serialize(int* length) override;
  int Deserialize(const char* text, int length) override;

  std::vector<VideoOutWindowInfo> m_lstWindows;  // of the last reply, one element for each video output

 private:
  uint32_t m_nChannel = 0;
};

}  // namespace Quorin
