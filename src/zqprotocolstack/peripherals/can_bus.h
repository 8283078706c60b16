// The CAN bus channels of a device.
#pragma once
#include "zqprotocolstack/peripherals/received_data.h"

namespace Quorin {

using CANDataInfo = ReceivedData;
using CANAttachInput = ReceivedDataAttachInput;

struct CReqCANInstance : Instance<"CAN.factory.instance", One<"channel">> {};
struct CReqCANDestroy : Order<"CAN.destroy"> {};
// This request only announces how many bytes follow. The application must send them itself.
struct CReqCANSendData : Order<"CAN.sendData", One<"len">> {};

struct CReqCANAttach : ReceivedDataAttach {
  CReqCANAttach() : ReceivedDataAttach("CAN.attach", "client.notifyCANData") {}
};
struct CReqCANDetach : Acknowledged<"CAN.detach"> {};

}  // namespace Quorin
