#include "zqprotocolstack/inspection/detection_levels.h"

#include "zqprotocolstack/inspection/object_type.h"

namespace Quorin {

static void Map(Fields f, NET_XRAY_GROUP_EVENT_HANDLER& r) {
  f("AlarmOutChannels", r.AlarmOutChannels, r.AlarmOutChannelCount);
  f("AlarmOutEnable", r.AlarmOutEnable);
  f("AlarmOutLatch", r.AlarmOutLatch);
  f("MessageEnable", r.MessageEnable);
  f("VoiceEnable", r.VoiceEnable);
  f["Voice"]("AudioFileName", r.AudioFileName);
  f("MoveStop", r.MoveStop);
  f("BeepEnable", r.BeepEnable);
}
static void Map(Fields f, NET_XRAY_GROUP_OBJECT& r) {
  MapObjectType(f, "Type", r.Type, r.TypeName);
  f("Enable", r.Enable);
  f("DetectThreshold", r.DetectThreshold);
}
static void Map(Fields f, NET_XRAY_OBJECT_GROUP& r) {
  MapObjectType(f, "GroupType", r.GroupType, r.GroupTypeName);
  f("GroupEnable", r.GroupEnable);
  f.inRange("GroupGrade", r.GroupGrade, 0, 2, -1);
  f.inRange("GroupColor", r.GroupColor, 0, 7, -1);
  f("GroupEventHandler", r.GroupEventHandler);
  f("Objects", r.Objects, r.ObjectCount);
}
static void Map(Fields f, NET_XRAY_MULTI_LEVEL_CONFIG& r) {
  f.inRange("Level", r.Level, 0, 7, -1);
  f.inRange("DefaultReferenceLevel", r.DefaultReferenceLevel, 0, 7, -1);
  f("Name", r.Name);
  f("ObjectGroups", r.ObjectGroups, r.ObjectGroupCount);
  f("SlaveViewObjectGroups", r.SlaveViewObjectGroups, r.SlaveViewObjectGroupCount);
}
void Map(Fields f, NET_XRAY_MULTI_LEVEL_DETECT_CFG& r) {
  f.inRange("CurrentLevel", r.CurrentLevel, 0, 7, -1);
  f.callersArrayWithAdded("MultiLevelConfig", r.LevelConfigs, r.LevelCount, r.ReturnedLevelCount);
  if (f.reading()) r.ReturnedLevelCount = int32_t(f["MultiLevelConfig"].size());
}

}  // namespace Quorin
