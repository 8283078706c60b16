// Tests of a robot before it leaves the factory.
#pragma once
#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

struct NET_OUT_ROBOTFACTORYTESTER_GETPREVENTFALLINGINFO {
  uint32_t dwSize;
  int32_t Count, Value[4];
};
static_assert(sizeof(NET_OUT_ROBOTFACTORYTESTER_GETPREVENTFALLINGINFO) == 24);
void Map(Fields f, NET_OUT_ROBOTFACTORYTESTER_GETPREVENTFALLINGINFO& r);
struct CReqRobotGetPreventFallingInfo : NeedsParams<"RobotFactoryTester.getPreventFallingInfo", NoRecord,
                                                    NET_OUT_ROBOTFACTORYTESTER_GETPREVENTFALLINGINFO> {};

struct NET_IN_ROBOTFACTORYTESTER_CONTROLLIGHT {
  uint32_t dwSize;
  uint16_t mask;
  int32_t color, intervalTime;
};
void Map(Fields f, NET_IN_ROBOTFACTORYTESTER_CONTROLLIGHT& r);
struct CReqRobotControlLight : Order<"RobotFactoryTester.controlLight", NET_IN_ROBOTFACTORYTESTER_CONTROLLIGHT> {};

struct NET_IN_ROBOTFACTORYTESTER_CONTROLVOICE {
  uint32_t dwSize;
  int32_t voiceId;
};
void Map(Fields f, NET_IN_ROBOTFACTORYTESTER_CONTROLVOICE& r);
struct CReqRobotControlVoice : Order<"RobotFactoryTester.controlVoice", NET_IN_ROBOTFACTORYTESTER_CONTROLVOICE> {};

struct NET_ROBOT_USB_INFO {
  int32_t Vid, Pid;  // the USB numbers of the vendor and of the product
  uint8_t Reserved[128];
};
struct NET_OUT_ROBOTFACTORYTESTER_GETUSBLIST {
  uint32_t dwSize;
  int32_t Count;
  NET_ROBOT_USB_INFO Devices[20];
};
static_assert(sizeof(NET_OUT_ROBOTFACTORYTESTER_GETUSBLIST) == 2728);
void Map(Fields f, NET_OUT_ROBOTFACTORYTESTER_GETUSBLIST& r);
struct CReqRobotGetUSBList
    : NeedsParams<"RobotFactoryTester.getUsbList", NoRecord, NET_OUT_ROBOTFACTORYTESTER_GETUSBLIST> {};

struct NET_NOTIFY_KEYINFO {
  int32_t KeyId, Action;
};
bool Map(Fields f, NET_NOTIFY_KEYINFO& r);
struct CReqRobotKeyInfoManagerAttach
    : RobotAttach<"RobotFactoryTester.attachKeyInfo", "client.notifyKeyInfo", NET_NOTIFY_KEYINFO> {};

}  // namespace Quorin
