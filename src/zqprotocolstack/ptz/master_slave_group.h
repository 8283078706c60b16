// Groups of master and slave cameras: requests that attach to a group and calibrate it, and records for the
// capabilities of a group and for tracking objects.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct MainSubGroupAttachInput {
  uint32_t dwSize;
  uint64_t Caller[2];  // for the caller's own use; not written
  int32_t group, Channel;
};
static_assert(sizeof(MainSubGroupAttachInput) == 32);
void Map(Fields f, MainSubGroupAttachInput& r);

struct StartAutoCalibrateInput {
  uint32_t dwSize;
  char Mode[8];
  int32_t PresetID, GroupIndex;
  uint8_t Reserved[256];
};
static_assert(sizeof(StartAutoCalibrateInput) == 276);
void Map(Fields f, StartAutoCalibrateInput& r);

struct CalibrateStatusAttachInput {
  uint32_t dwSize, Group;
  ExactBool GroupAll;
  uint64_t Caller[2];  // for the caller's own use; not written
};
static_assert(sizeof(CalibrateStatusAttachInput) == 32);
void Map(Fields f, CalibrateStatusAttachInput& r);
struct CalibrateStatusDetachInput {
  uint32_t dwSize, Group;
  ExactBool GroupAll;
};
static_assert(sizeof(CalibrateStatusDetachInput) == 12);
void Map(Fields f, CalibrateStatusDetachInput& r);
struct CalibrateStatusInfo {  // Group and Mode keep their last values if a notification lacks them
  char Mode[32];
  int32_t State;  // 1 started, 2 in progress, 3 ended, 4 a scene is missing
  uint32_t Progress, FailedGroups[64];
  int32_t FailedGroupsNum;
  uint32_t Group;
  uint8_t Reserved[1024];
};
static_assert(sizeof(CalibrateStatusInfo) == 1328);
void Map(Fields f, CalibrateStatusInfo& r);

struct CReqMainSubGroupAttach : Subscribe<"masterSlaveGroup.attach", MainSubGroupAttachInput> {};
struct CReqMainSubGroupDetach : Detach<"masterSlaveGroup.detach"> {};
struct CReqStartAutoCalibrate : Order<"masterSlaveGroup.startAutoCalibrate", StartAutoCalibrateInput> {};
struct CReqCalibrateStatusAttach : Attach<"masterSlaveGroup.attachCalibrateStatus", "client.notifyCalibrateStatus",
                                          CalibrateStatusInfo, CalibrateStatusAttachInput> {};
class CReqCalibrateStatusDetach : public Order<"masterSlaveGroup.detachCalibrateStatus", CalibrateStatusDetachInput> {
 public:
  uint32_t m_nSID = 0;

 protected:
  bool PacketParams(Json::Value& root) override;
};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

inline constexpr Names TrackerRoleNames =
    ",Commander,Proposer,Judge,HawkEye,MultiSensor,GlobalCamera,NewCommander,NewHawkEye,GlobalCamera2,CloseUp";
struct MasterSlaveGroupCaps {
  uint32_t dwSize;
  int32_t role;  // code of TrackerRoleNames
  int32_t CalibrationModesNum;
  int32_t CalibrationModes[4];  // 1 automatic, 2 manual
  int32_t CaliSceneCnt;
  int32_t CaliSceneSplit;  // 1 none, 2 horizontal
  Bool Support;            // whether the group can track objects
  int32_t MasterNum;
  One<"Channel"> Master[16];
  int32_t SlaverNum;
  One<"Channel"> Slaver[16];
  int32_t SupportMode;  // 1 linked, 2 independent, 3 default; 3 if missing, 0 any other
};
static_assert(sizeof(MasterSlaveGroupCaps) == 180);
void Map(Fields f, MasterSlaveGroupCaps& r);

struct MasterSlaveGroupChannel {
  uint32_t dwSize;
  int32_t group, slave, master, Channel;
};
void Map(Fields f, MasterSlaveGroupChannel& r);

struct TrackToken {
  uint32_t dwSize, token;
};
void Map(Fields f, TrackToken& r);
struct TrackPoint {
  uint32_t dwSize, token;
  Point16 point;
  int32_t masterInfo[3];
};
void Map(Fields f, TrackPoint& r);
struct TrackObject {
  uint32_t dwSize, token;
  char classOfObject[16];
  uint32_t objectID;
};
void Map(Fields f, TrackObject& r);
struct TrackRect {
  uint32_t dwSize, token;
  Rect rect;
  int32_t Direction;
};
void Map(Fields f, TrackRect& r);
struct TrackRectPtz {
  uint32_t dwSize, Token;
  int32_t PTZ[3];
  Rect Area;
};
void Map(Fields f, TrackRectPtz& r);

struct TrackedRect {
  uint32_t dwSize;
  Rect Area;
};
void Map(Fields f, TrackedRect& r);
template <class Int> struct TrackedPosition {
  uint32_t dwSize;
  Int ptz[3];
};
template <class Int> bool Map(Fields f, TrackedPosition<Int>& r) {
  const Fields ptz = f["ptz"];
  if (ptz.isNull() || !ptz.isArray()) return false;
  for (int i = 0; i < 3; ++i) Map(ptz[i], r.ptz[i]);
  return true;
}

}  // namespace Quorin
