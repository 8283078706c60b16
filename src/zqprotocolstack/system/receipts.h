// Receipts for events, the USB protocol of a device, and the names of groups.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct ReceiptCaps {
  uint32_t dwSize;
  Bool SupportReceiptEx;
};
static_assert(sizeof(ReceiptCaps) == 8);
void Map(Fields f, ReceiptCaps& r);

struct ReceiptExInfo {
  uint32_t dwSize;
  int32_t EventID;
  int32_t Result;  // 1 idle, 2 running, 3 success, 4 failure; 0 not written
  uint8_t Reserved[1020];
};
static_assert(sizeof(ReceiptExInfo) == 1032);
void Map(Fields f, ReceiptExInfo& r);

struct USBInfo {
  uint32_t dwSize;
  int32_t protocol;  // the number in the JSON (0 or 1) plus 1; 0 any other or missing
};
static_assert(sizeof(USBInfo) == 8);
bool Map(Fields f, USBInfo& r);

struct GroupNameRecord {
  uint32_t Reserved;
  char Name[256];
};
static_assert(sizeof(GroupNameRecord) == 260);
void Map(Fields f, GroupNameRecord& r);       // read from "groupname", written as "name"
void MapGroup(Fields f, GroupNameRecord& r);  // read from "groupname", written as "group"

struct CReqReceiptEventHandlerCaps : Request<"ReceiptEventHandler.getCaps", NoRecord, ReceiptCaps> {};
struct CReqReceiptEventHandlerReceiptEx : Order<"ReceiptEventHandler.receiptEx", ReceiptExInfo> {};
struct CReqRPCTestGetUSBInfo : Request<"RPCTest.getUSBInfo", NoRecord, USBInfo> {};

}  // namespace Quorin
