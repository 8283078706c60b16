// Monitor walls: a grid of screens in blocks, the outputs that drive them, and the scene that they show.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/display/composite_scene.h"
#include "zqprotocolstack/display/wall_request.h"

namespace Quorin::Display {

struct MonitorWallOutput {
  uint32_t dwSize;
  char Device[128];
  int32_t Channel;
  char Name[128];
  Bool Virtual;
  char Address[40];
  int32_t Width, Height;
  uint8_t Reserved[256];
  int32_t PosX, PosY;  // only written when the CoordinateType of the wall is 2
};
static_assert(sizeof(MonitorWallOutput) == 580);

struct MonitorWallBlock {
  uint32_t dwSize;
  char Name[128], CompositeID[128], ControlID[128];
  int32_t Column, Line;
  int64_t Rect[4];
  TimeSection PowerSchedule[8][6];
  MonitorWallOutput* VideoOutputs;
  ArrayCapacity VideoOutputNum;
  int32_t VideoOutputsReturned;
  char BlockType[32];
  int32_t Delay;
};
static_assert(sizeof(MonitorWallBlock) == 1832);

struct MonitorWallInfo {
  uint32_t dwSize;
  char Name[128];
  int32_t GridLine, GridColumn;
  MonitorWallBlock* Blocks;
  ArrayCapacity BlockNum;
  int32_t BlocksReturned;
  Bool Disabled;
  char Desc[256];
  int32_t CoordinateType;  // the number in the JSON plus 1; 0 if missing; 2 means physical coordinates
};
static_assert(sizeof(MonitorWallInfo) == 424);
void Map(Fields f, MonitorWallInfo& r);

struct MonitorWallScene {
  uint32_t dwSize;
  char Name[128];  // only read as part of a MonitorWallTourStatus; not written
  char Reserved[128];
  MonitorWallInfo MonitorWall;
  CompositeSceneInfo* Blocks;
  ArrayCapacity BlockNum;
  int32_t BlocksReturned;
};
static_assert(sizeof(MonitorWallScene) == 704);
void Map(Fields f, MonitorWallScene& r);

struct MonitorWallSceneResult {
  uint32_t dwSize;
  char currentCollectionName[128];
  MonitorWallScene infos;
};
static_assert(sizeof(MonitorWallSceneResult) == 840);
void Map(Fields f, MonitorWallSceneResult& r);

struct SceneWindowCounts {
  uint32_t dwSize;
  int32_t BlockNum, WindowNum[300];
};
static_assert(sizeof(SceneWindowCounts) == 1208);

// Requests the scene of a monitor wall. If `countWindows` is true, the reply is read into m_stuCounts instead of
// m_stuOut: the number of windows of each block. The blocks are sorted by name, and only the first 300 are counted.
class CReqMonitorWallGetScene : public WallRequest<"monitorWall.getScene", WallNumber, MonitorWallSceneResult> {
 public:
  explicit CReqMonitorWallGetScene(bool countWindows = false) : m_bCountWindows(countWindows) {}

  SceneWindowCounts m_stuCounts = {sizeof m_stuCounts, 0, {}};

 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  bool m_bCountWindows;
};

struct MonitorWallSetSceneInput {
  uint32_t dwSize;
  int32_t channel;
  MonitorWallScene infos;
};
static_assert(sizeof(MonitorWallSetSceneInput) == 712);
void Map(Fields f, MonitorWallSetSceneInput& r);
struct CReqMonitorWallSetScene : WallOrder<"monitorWall.setScene", MonitorWallSetSceneInput> {};

}  // namespace Quorin::Display
