// Tours, in which a monitor wall shows its collections in turn, and notifications about tours and about the scene.
#pragma once
#include "zqprotocolstack/display/monitor_wall.h"

namespace Quorin {

struct CollectionTourControl {
  int32_t channel;
  int32_t action;  // 0 stop, 1 start
};
void Map(Fields f, CollectionTourControl& r);
struct CReqMonitorWallCtrlCollectionTour : WallRequest<"monitorWall.controlCollectionTour", CollectionTourControl> {};

// GetProc returns the number of the subscription. The request that ends the subscription needs it as
// MonitorWallSubscription::proc.
struct CReqMonitorWallAttachTour : ToWall<Order<"monitorWall.attachTour", WallNumber, Proc::IdXorSession>> {};
struct CReqAttachMonitorWallScene : ToWall<Order<"monitorWall.attachScene", WallNumber, Proc::IdXorSession>> {};
struct MonitorWallSubscription {
  int32_t channel;
  uint32_t proc;
};
void Map(Fields f, MonitorWallSubscription& r);
struct CReqMonitorWallDetachTour : WallOrder<"monitorWall.detachTour", MonitorWallSubscription> {};
struct CReqDetachMonitorWallScene : WallOrder<"monitorWall.detachScene", MonitorWallSubscription> {};

struct MonitorWallTourStatus {
  uint32_t dwSize;
  int32_t status;  // 1 started, 2 stopped
  Display::MonitorWallScene detail;
};
static_assert(sizeof(MonitorWallTourStatus) == 712);
bool Map(Fields f, MonitorWallTourStatus& r);
struct CReqMonitorWallNotifyTourStatus : Notified<"client.notifyTourStatus", MonitorWallTourStatus> {};

struct MonitorWallSceneNotice {
  char currentCollectionName[32];
  Display::MonitorWallScene info;
  uint8_t Reserved[1024];
};
static_assert(sizeof(MonitorWallSceneNotice) == 1760);
bool Map(Fields f, MonitorWallSceneNotice& r);
struct CReqNotifyMonitorWallScene : Notified<"client.notifyMonitorWallScene", MonitorWallSceneNotice> {};

}  // namespace Quorin
