// The whole content of a split at once: its mode, its windows and what each of them shows.
#pragma once
#include "zqprotocolstack/display/composite_scene.h"
#include "zqprotocolstack/display/wall_collections.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

// Streams: 0 the main one, 1 to 3 the extra ones, 4 automatic, 5 preview, -1 any other, which is not sent.
struct WindowWithDevice : Display::SplitWindow {};
void Map(Fields f, WindowWithDevice& r);  // for reading

struct SceneInfo {
  int32_t Mode, Screen;  // modes are those of ConvertSplitModeName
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
  Display::SplitScene scene;  // the windows are the longer one of its two lists; their streams are those above
};
static_assert(sizeof(NET_IN_SPLIT_SETSCENE) == 209368);
void Map(Fields f, NET_IN_SPLIT_SETSCENE& r);
struct CReqSplitSetAllWindowInfo : SplitOrder<"split.setScene", NET_IN_SPLIT_SETSCENE> {
  using Addressed::SetRequest;
  void SetRequest(const RequestInfo& info, const NET_IN_SPLIT_SETSCENE& in, int32_t channel,
                  const char* compositeID = nullptr) {  // counts when the record names none
    Addressed::SetRequest(info, in, channel, in.compositeID[0] ? nullptr : compositeID);
  }
};

}  // namespace Quorin
