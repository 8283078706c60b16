// The whole content of a split at once: its mode, its windows and what each of them shows.
#pragma once
#include "zqprotocolstack/display/composite_scene.h"
#include "zqprotocolstack/display/wall_collections.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

// Streams: 0 the main one, 1 to 3 the extra ones, 4 automatic, 5 preview.
struct NamedStreamsWindow : Display::SplitWindow {};
void Map(Fields f, NamedStreamsWindow& r);               // for reading
struct NumberedStreamsWindow : Display::SplitWindow {};  // streams as the device numbers them
void Map(Fields f, NumberedStreamsWindow& r);            // for reading

struct AllWindowInfo {
  int32_t Mode;  // of ConvertSplitModeName
  NamedStreamsWindow* Windows;
  int32_t WindowNum;
};
void Map(Fields f, AllWindowInfo& r);
struct CReqSplitGetAllWindowInfo : SplitRequest<"split.getAllWindowInfo", NoRecord, One<"infos", AllWindowInfo>> {};

struct SceneInfo {
  int32_t Mode, Screen;
  NumberedStreamsWindow* Windows;
  int32_t WindowNum;
};
void Map(Fields f, SceneInfo& r);
struct CReqSplitGetScene : SplitRequest<"split.getScene", NoRecord, One<"infos", SceneInfo>> {};
struct CReqSplitGetSceneEx : SplitRequest<"split.getScene", NoRecord, One<"infos", Display::CompositeSceneInfo>> {};

struct NET_IN_SPLIT_SETSCENE {
  uint32_t dwSize;
  int32_t channel;
  char compositeID[64];
  Display::SplitScene scene;  // the windows are the longer one of its two lists
};
static_assert(sizeof(NET_IN_SPLIT_SETSCENE) == 209368);
void Map(Fields f, NET_IN_SPLIT_SETSCENE& r);
struct CReqSplitSetAllWindowInfo : SplitOrder<"split.setScene", NET_IN_SPLIT_SETSCENE> {};

}  // namespace Quorin
