// Collections, which are saved layouts of a monitor wall, and their schedules.
#pragma once
#include <string>

#include "zqprotocolstack/display/monitor_wall.h"

namespace Quorin::Display {

struct SplitWindow {
  uint32_t dwSize;
  int32_t WindowID, Enable;
  int64_t Rect[4];
  int32_t Directable, Zorder;
  int32_t SourceEnable;
  char Device[128];
  // VideoStream and AudioStream: codes of SplitStreamNames (config/media/split_mode.h), 0 any other or missing. A
  // WindowWithDevice and the input of split.setScene have other codes (split/scenes.h).
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream, UniqueChannel;
  // DeviceName, Password, UserName and Port are only read; writing uses DeviceInfo.
  char DeviceName[64], Password[64], UserName[64];
  uint32_t Port;
  uint8_t Reserved[256];
  int32_t Interval;
  RemoteDeviceDesc DeviceInfo;  // reading fills it only in a WindowWithDevice (split/scenes.h)
};
static_assert(sizeof(SplitWindow) == 1400);
void Map(Fields f, SplitWindow& r);  // only for reading

struct SplitScene {
  uint32_t dwSize;
  int32_t Mode;              // as returned by ConvertSplitModeName
  SplitWindow Windows[128];  // when read: the first 128 elements of AllWindows
  int32_t WindowNum;
  char Reserved1[64];
  int32_t Screen;
  char Name[128];
  SplitWindow* AllWindows;
  ArrayCapacity AllWindowsCapacity;
  int32_t AllWindowsReturned;
  int32_t DisplayTitleNum;
  WindowOsdItem DisplayTitle[20];
  Bool ScreenBackgroundEnable;
  char ScreenBackgroundName[130];
  uint8_t Reserved2[130];
};
static_assert(sizeof(SplitScene) == 209296 && offsetof(SplitScene, AllWindows) == 179408);
void Map(Fields f, SplitScene& r);  // only for reading

struct MonitorWallCollection {
  uint32_t dwSize;
  char Reserved1[64];
  SplitScene Blocks[32];
  int32_t BlockNum;
  char Reserved2[128];
  MonitorWallInfo MonitorWall;
  int32_t Type;  // 1 video, 2 additional
};
static_assert(sizeof(MonitorWallCollection) == 6698112);
void Map(Fields f, MonitorWallCollection& r);  // only for reading

struct CollectionQuery {
  int32_t channel;
  const char* name;
};
void Map(Fields f, CollectionQuery& r);
struct CReqMonitorWallGetCollection
    : WallRequest<"monitorWall.getCollection", CollectionQuery, LargeRecord<One<"collection", MonitorWallCollection>>> {
};

// Stores the JSON text of the reply in m_strReply, without parsing the text. So Deserialize also returns 0 if the reply
// reports an error.
class CReqMonitorWallGetCollectionV1 : public WallRequest<"monitorWall.getCollection", CollectionQuery> {
 public:
  int Deserialize(const char* text, int length) override;

  std::string m_strReply;
};

struct CollectionNameItem {
  char name[128], controlID[128];
};
struct CollectionNames {
  CollectionNameItem* items;
  int32_t count;
};
void Map(Fields f, CollectionNames& r);
struct CReqMonitorWallGetCollectionNames : WallRequest<"monitorWall.getCollectionNames", WallNumber, CollectionNames> {
};

struct LoadCollectionInput {
  uint32_t dwSize;
  int32_t channel;
  const char* name;
};
static_assert(sizeof(LoadCollectionInput) == 16);
void Map(Fields f, LoadCollectionInput& r);
struct CReqMonitorWallLoadCollection : WallRequest<"monitorWall.loadCollection", LoadCollectionInput> {};

struct CollectionSaveInput {
  uint32_t dwSize;
  int32_t channel;
  const char *name, *controlID;  // controlID may be null: then it is not written
};
static_assert(sizeof(CollectionSaveInput) == 24);
void Map(Fields f, CollectionSaveInput& r);
struct CReqMonitorWallSaveCollection : WallRequest<"monitorWall.saveCollection", CollectionSaveInput> {};

struct CollectionSaveExInput {
  uint32_t dwSize;
  int32_t channel;
  const char *name, *controlID;
  uint32_t Reserved;
  int32_t type;  // 1 video, 2 additional
};
static_assert(sizeof(CollectionSaveExInput) == 32);
void Map(Fields f, CollectionSaveExInput& r);
struct CReqMonitorWallSaveCollectioneEx : WallRequest<"monitorWall.saveCollectionEx", CollectionSaveExInput> {};

struct CollectionRenameInput {
  uint32_t dwSize;
  int32_t channel;
  const char *oldName, *newName;
};
static_assert(sizeof(CollectionRenameInput) == 24);
void Map(Fields f, CollectionRenameInput& r);
struct CReqMonitorWallSetCollectionName : WallRequest<"monitorWall.setCollectionName", CollectionRenameInput> {};

struct CollectionControlIdInput {
  uint32_t dwSize;
  int32_t channel;
  uint8_t Reserved[64];
  char name[128], controlID[8];
};
static_assert(sizeof(CollectionControlIdInput) == 208);
void Map(Fields f, CollectionControlIdInput& r);
struct CReqWindowSetCollectionControlID : WallRequest<"monitorWall.setCollectionControlID", CollectionControlIdInput> {
};

// Creates an object for the schedules of a wall's collections. The requests for schedules need either this object in
// their RequestInfo, or the number of the wall as the channel of their input.
struct CReqMonitorWallCollectionInstance : Instance<"monitorWallCollection.factory.instance", One<"channel">> {};
struct CReqMonitorWallCollectionDestroy : Order<"monitorWallCollection.destroy"> {};

struct CollectionScheduleRecord {
  uint32_t dwSize;
  char name[64];
  TimeSection schedule[8][6];
};
static_assert(sizeof(CollectionScheduleRecord) == 1412);
struct CollectionSetScheduleInput {
  uint32_t dwSize;
  int32_t count;
  CollectionScheduleRecord info[64];
  int32_t channel;
};
static_assert(sizeof(CollectionSetScheduleInput) == 90380);
void Map(Fields f, CollectionSetScheduleInput& r);
struct CollectionGetScheduleInput {
  uint32_t dwSize;
  Bool all;
  CountOrNone nameNum;
  char name[64][64];
  int32_t channel;
};
static_assert(sizeof(CollectionGetScheduleInput) == 4112);
void Map(Fields f, CollectionGetScheduleInput& r);
struct CollectionScheduleList {
  uint32_t dwSize;
  int32_t count;
  CollectionScheduleRecord info[64];
};
static_assert(sizeof(CollectionScheduleList) == 90376);
void Map(Fields f, CollectionScheduleList& r);

// Like ToWall, but an object in the RequestInfo is also sent as the member "object" of "params".
template <class Base> class ToCollections : public ToWall<Base> {
 protected:
  bool PacketParams(Json::Value& root) override {
    const Context context{false};
    if (this->m_stuInfo.object) Fields(&root, context)["params"]("object", this->m_stuInfo.object);
    return ToWall<Base>::PacketParams(root);
  }
};
struct CReqMonitorWallCollectionSetSchedule
    : ToCollections<Order<"monitorWallCollection.setSchedule", CollectionSetScheduleInput>> {};
struct CReqMonitorWallCollectionGetSchedule
    : ToCollections<Request<"monitorWallCollection.getSchedule", CollectionGetScheduleInput, CollectionScheduleList>> {
};

}  // namespace Quorin::Display
