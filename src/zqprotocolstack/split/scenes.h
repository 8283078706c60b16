// The whole content of a split: its mode, its windows, and what each of them shows.
#pragma once
#include "zqprotocolstack/display/composite_scene.h"
#include "zqprotocolstack/display/wall_collections.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

// A window that is read with its DeviceInfo. Its codes of VideoStream and AudioStream differ from those of a
// SplitWindow: 0 main, 1 to 3 extra streams, 4 automatic, 5 preview (only VideoStream), -1 any other or missing. If the
// device sends a number instead of a name, this number is the code.
struct WindowWithDevice : Display::SplitWindow {};
void Map(Fields f, WindowWithDevice& r);  // only for reading

struct SceneInfo {
  int32_t Mode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t Screen;
  WindowWithDevice* Windows;
  int32_t WindowNum;
};
void Map(Fields f, SceneInfo& r);
struct CReqSplitGetAllWindowInfo : SplitRequest<"split.getAllWindowInfo", NoRecord, One<"infos", SceneInfo>> {};
struct CReqSplitGetScene : SplitRequest<"split.getScene", NoRecord, One<"infos", SceneInfo>> {};
struct CReqSplitGetSceneEx : SplitRequest<"split.getScene", NoRecord, One<"infos", Display::CompositeSceneInfo>> {};

struct NET_IN_SPLIT_SETSCENE {
  uint32_t dwSize;
  int32_t channel;
  char compositeID[64];
  // The windows that are written are those in scene.AllWindows if this pointer isn't null and AllWindowsReturned is
  // greater than WindowNum, otherwise those in scene.Windows. VideoStream and AudioStream have the codes of a
  // WindowWithDevice; -1 is not written.
  Display::SplitScene scene;
};
static_assert(sizeof(NET_IN_SPLIT_SETSCENE) == 209368);
void Map(Fields f, NET_IN_SPLIT_SETSCENE& r);
struct CReqSplitSetAllWindowInfo : SplitOrder<"split.setScene", NET_IN_SPLIT_SETSCENE> {
  using Addressed::SetRequest;
  void SetRequest(const RequestInfo& info, const NET_IN_SPLIT_SETSCENE& in, int32_t channel,
                  const char* compositeID = nullptr) {  // compositeID is used when in.compositeID is empty
    Addressed::SetRequest(info, in, channel, in.compositeID[0] ? nullptr : compositeID);
  }
};

}  // namespace Quorin
