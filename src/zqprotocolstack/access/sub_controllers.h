// Requests to a master access controller, such as those about the controllers on its bus, about routes through doors,
// and about the key for QR codes.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct BusAddresses {
  uint32_t dwSize;
  int32_t devAddrs[64];
  CountOrNone devAddrNum;
};
static_assert(sizeof(BusAddresses) == 264);
void Map(Fields f, BusAddresses& r);

struct SubController {
  uint32_t dwSize;
  int32_t devAddr;
  char name[128];
};
static_assert(sizeof(SubController) == 136);
struct AddedSubController : SubController {};
void Map(Fields f, SubController& r);
void Map(Fields f, AddedSubController& r);

struct RemovedSubControllers {
  struct Result {
    int32_t DevAddr, FaiedCode;
    uint8_t Reserved[128];
  };
  uint32_t dwSize;
  int32_t ResultNum;
  Result Results[64];
};
static_assert(sizeof(RemovedSubControllers) == 8712);
void Map(Fields f, RemovedSubControllers& r);

struct SubControllerStates {
  struct Result {
    int32_t DevAddr, State;
    uint8_t Reserved[128];
  };
  uint32_t dwSize;
  Result States[64];
  int32_t StateNum;
};
static_assert(sizeof(SubControllerStates) == 8712);
void Map(Fields f, SubControllerStates& r);

struct SubControllerDoor {
  int32_t Door;
  int32_t ReaderIDNum;
  char ReaderID[32][32];
  uint8_t Reserved[64];
};
static_assert(sizeof(SubControllerDoor) == 1096);
struct SubControllerInfo {
  int32_t DevAddr;
  char Name[128];
  int32_t AccessProperty;  // 1 both directions, 2 one direction
  char DeviceType[128], Version[128];
  int32_t DoorNum;
  SubControllerDoor Doors[128];
  uint8_t Reserved[128];
};
static_assert(sizeof(SubControllerInfo) == 140812);
struct SubControllerInfos {
  uint32_t dwSize;
  SubControllerInfo Infos[64];
  int32_t InfoNum;
};
static_assert(sizeof(SubControllerInfos) == 9011976);
void Map(Fields f, SubControllerInfos& r);

struct BusAddress {
  uint32_t dwSize;
  int32_t devAddrs;
};
static_assert(sizeof(BusAddress) == 8);
void Map(Fields f, BusAddress& r);

struct UnsynchronizedControllers {
  uint32_t dwSize;
  int32_t errorDevAddrs[64], errorDevAddrNum;
};
static_assert(sizeof(UnsynchronizedControllers) == 264);
void Map(Fields f, UnsynchronizedControllers& r);

// A route is a list of points. In a rule against entering twice, each point is a group of readers (RepeatEnterPoint).
// In a rule for interlocked doors, each point is a group of doors (ABLockPoint).
struct RepeatEnterPoint {
  CountOrNone ReaderIDNum;
  char ReaderID[32][32];
  uint8_t Reserved[128];
};
static_assert(sizeof(RepeatEnterPoint) == 1156);
struct ABLockPoint {
  CountOrNone DoorNum;
  int32_t Doors[128];
  uint8_t Reserved[128];
};
static_assert(sizeof(ABLockPoint) == 644);
template <class Point> struct AccessRoute {
  CountOrNone PointNum;
  Point PointInfo[32];
  int32_t TimeSections;
  Bool Flag;
  char Name[128];
};
template <class Point> struct AccessRouteInput {
  uint32_t dwSize, index;
  AccessRoute<Point> routeInfo;
};
template <class Point> struct AccessRouteOutput {
  uint32_t dwSize;
  AccessRoute<Point> routeInfo;
};
static_assert(sizeof(AccessRouteInput<RepeatEnterPoint>) == 37140 && sizeof(AccessRouteInput<ABLockPoint>) == 20756);
void Map(Fields f, RepeatEnterPoint& r);
void Map(Fields f, ABLockPoint& r);
template <class Point> void Map(Fields f, AccessRoute<Point>& r) {
  f("TimeSections", r.TimeSections);
  f.zeroOrOne("Flag", r.Flag);
  f("Name", r.Name);
  f("PointInfo", r.PointInfo, r.PointNum);
}
template <class Point> void Map(Fields f, AccessRouteInput<Point>& r) {
  f("index", r.index);
  f("routeInfo", r.routeInfo);
}
template <class Point> void Map(Fields f, AccessRouteOutput<Point>& r) { f("routeInfo", r.routeInfo); }

struct QRCodeDecodeInfo {
  uint32_t dwSize;
  int32_t cipher;  // 1 "AES-256"
  char key[36];
  int32_t bKeyEx;  // 1: send keyEx instead of key
  char keyEx[128];
};
static_assert(sizeof(QRCodeDecodeInfo) == 176);
void Map(Fields f, QRCodeDecodeInfo& r);

struct RepeatEnterCard {
  char CardNo[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RepeatEnterCard) == 1056);
void Map(Fields f, RepeatEnterCard& r);

// The requests to add and remove controllers, and to synchronize their time, read the parameters of the reply even if
// the device refuses.
struct ReqAccessCTLManagerAddDeivce
    : ReadsRefusals<"accessControlManager.addDevice", AddedSubController, One<"FaiedCode">> {};
struct ReqAccessCTLManagerModifyDeivce : Order<"accessControlManager.modifyDevice", SubController> {};
struct ReqAccessCTLManagerRemoveDeivce
    : ReadsRefusals<"accessControlManager.removeDevice", BusAddresses, RemovedSubControllers> {};
struct ReqAccessCTLManagerGetInfo
    : NeedsNoResult<"accessControlManager.getSubControllerInfo", BusAddresses, LargeRecord<SubControllerInfos>> {};
struct ReqAccessCTLManagerGetState
    : NeedsNoResult<"accessControlManager.getSubControllerStates", BusAddresses, SubControllerStates> {};
struct ReqAccessCTLManagerSyncTime
    : ReadsRefusals<"accessControlManager.syncSubControllerTime", BusAddresses, UnsynchronizedControllers> {};
struct ReqAccessCTLManagerSyncOfflineLog : Order<"accessControlManager.syncOfflineLog", BusAddress> {};
// GetResult returns the member "result" of the reply as 0 or 1.
struct ReqAccessCTLManagerGetLogState : Order<"accessControlManager.getLogStatus", BusAddress> {
 protected:
  bool ParseResult(const Json::Value& root) override {
    ParseAnswer(root);
    return true;
  }
};

struct ReqAccessCTLManagerSetRepeatEnterRoute
    : Order<"accessControlManager.setRepeatEnterRoute", AccessRouteInput<RepeatEnterPoint>> {};
struct ReqAccessCTLManagerGetRepeatEnterRoute
    : NeedsNoResult<"accessControlManager.getRepeatEnterRoute", One<"index", uint32_t>,
                    AccessRouteOutput<RepeatEnterPoint>> {};
struct ReqAccessCTLManagerSetABLockRoute : Order<"accessControlManager.setABLockRoute", AccessRouteInput<ABLockPoint>> {
};
struct ReqAccessCTLManagerGetABLockRoute
    : NeedsNoResult<"accessControlManager.getABLockRoute", One<"index", uint32_t>, AccessRouteOutput<ABLockPoint>> {};
struct CReqClearRepeatEnter : Order<"accessControlManager.clearRepeatEnter", RepeatEnterCard> {};

struct ReqAccessCTLManagerSetQRDecodeInfo : Order<"accessControlManager.setQRCodeDecodeInfo", QRCodeDecodeInfo> {};
struct CGetDeviceCardParam
    : NeedsNoResult<"accessControlManager.getDeviceCardParam", NoRecord, One<"CardParam", uint32_t>> {};
struct CSetDeviceCardParam : Order<"accessControlManager.setDeviceCardParam", One<"CardParam", uint32_t>> {};

}  // namespace Quorin
