// Settings of a whole split: background, sound, tours and saved layouts.
#pragma once
#include "zqprotocolstack/display/composite_scene.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

struct SplitBackground {
  uint32_t dwSize;
  int32_t enable;
  char name[256];
};
void Map(Fields f, SplitBackground& r);
struct CReqSplitGetBackground : SplitRequest<"split.getBackground", NoRecord, SplitBackground> {};
struct SplitBackgroundInput {
  uint32_t dwSize;
  int32_t channel;
  Bool enable;
  const char* name;
};
void Map(Fields f, SplitBackgroundInput& r);
struct CReqSplitSetBackground : SplitOrder<"split.setBackground", SplitBackgroundInput> {};

struct SplitAudioOutput {
  uint32_t dwSize;
  int32_t mode;    // 0 automatic, 1 all off, 2 only this window, 3 this window on, 4 this window off, 5 several windows
  int32_t window;  // CReqSplitGetAudioOutputEx sets it only when the mode is 2
  int32_t* windows;  // an array of `returned` windows; only set by CReqSplitGetAudioOutputEx
  ArrayCapacity capacity;
  int32_t returned;
};
void Map(Fields f, SplitAudioOutput& r);
struct CReqSplitGetAudioOutput : Addressed<NeedsNoResult<"split.getAudioOutput", NoRecord, SplitAudioOutput>> {};
struct SplitAudioOutputEx : SplitAudioOutput {};
void Map(Fields f, SplitAudioOutputEx& r);
struct CReqSplitGetAudioOutputEx : Addressed<NeedsNoResult<"split.getAudioOutputEx", NoRecord, SplitAudioOutputEx>> {};
struct SplitAudioOutputInput {
  uint32_t dwSize;
  int32_t channel;
  int32_t mode;  // 0 automatic, 1 all off, 2 only this window, 3 this window on, 4 this window off, 5 several windows
  int32_t window;
};
void Map(Fields f, SplitAudioOutputInput& r);
struct CReqSplitSetAudioOutput : SplitOrder<"split.setAudioOutput", SplitAudioOutputInput> {};

struct CReqSplitEnableTour : SplitOrder<"split.enableTour", One<"enable", Bool>> {};
struct CReqSplitIsTourEnabled : Addressed<ReadsRefusals<"split.isTourEnabled", NoRecord, One<"enable", Bool>>> {};
struct CReqSplitIsTourStarted : Addressed<ReadsRefusals<"split.isTourStarted", NoRecord, One<"started", Bool>>> {
  CReqSplitIsTourStarted() { m_stuOut.value = true; }  // until a reply sets it
};
struct CReqSplitAttachTour : SplitOrder<"split.attachTour", NoRecord, Proc::IdXorSession> {};
// Needs the number that CReqSplitAttachTour::GetProc returns.
struct CReqSplitDetachTour : SplitOrder<"split.detachTour", One<"proc", uint32_t>> {};
struct SplitTourStatus {
  uint32_t dwSize;
  int32_t window;
  int32_t status;  // code of WindowTourStatusNames (window_manager.h)
  Display::WindowSource source;
};
bool Map(Fields f, SplitTourStatus& r);  // only for reading
struct CReqSplitNotifySplitTour : Notified<"client.notifySplitTourStatus", SplitTourStatus> {};

struct SplitCollectionInput {
  uint32_t dwSize;
  int32_t channel;
  const char* name;
};
void Map(Fields f, SplitCollectionInput& r);
struct CReqSplitSaveCollection : SplitRequest<"split.saveCollection", SplitCollectionInput> {};
struct CReqSplitLoadCollection : SplitRequest<"split.loadCollection", SplitCollectionInput> {};
struct SplitCollectionNameInput {
  uint32_t dwSize;
  int32_t channel;
  const char *oldName, *newName;
};
void Map(Fields f, SplitCollectionNameInput& r);
struct CReqSplitSetCollectionName : SplitRequest<"split.setCollectionName", SplitCollectionNameInput> {};
struct SplitCollectionName {
  const char* text;
};
void Map(Fields f, SplitCollectionName& r);
struct SplitCollectionNamesInput {
  uint32_t dwSize;
  int32_t channel;
  SplitCollectionName* names;
  CountOrNone nameNum;
};
void Map(Fields f, SplitCollectionNamesInput& r);
struct CReqSplitDeleteCollection : SplitRequest<"split.deleteCollection", SplitCollectionNamesInput> {};
struct CReqSplitGetCollectionNames
    : SplitRequest<"split.getCollectionNames", NoRecord, List<"names", SplitCollectionName>> {};

}  // namespace Quorin
