// The mobile cells around a device, and its Wi-Fi.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NeighbourCellRequest {
  uint32_t dwSize;
  int32_t EthName;  // 1 "3G", 2 "3G1", 3 "3G2", 4 "3G3"
};
static_assert(sizeof(NeighbourCellRequest) == 8);
void Map(Fields f, NeighbourCellRequest& r);

struct NeighbourCell {
  uint32_t ARFCN;
  int32_t RSRP;
  uint32_t PLMN;
  char BAND[8], TAC[8];
  uint32_t PCI;
  char CELLID[10];
  int32_t RSRQ;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NeighbourCell) == 1064);

struct NeighbourCellInfo {
  uint32_t dwSize;
  int32_t CellNum;
  NeighbourCell Cells[10];
};
static_assert(sizeof(NeighbourCellInfo) == 10648);
void Map(Fields f, NeighbourCellInfo& r);

struct WlanCaps {
  uint32_t dwSize;
  Bool IgnoreNetCardToConn;
  int32_t Wifi[8];  // 1 client, 2 access point, 3 WPS
  int32_t WifiNum;
};
static_assert(sizeof(WlanCaps) == 44);
void Map(Fields f, WlanCaps& r);

struct WlanConfigInfo {
  uint32_t dwSize;
  char BSSID[20], SSID[32];
  int32_t Channel, KeyID;
  int32_t Encryption;  // 1 "AUTO"
  char Keys[4][128];
};
static_assert(sizeof(WlanConfigInfo) == 580);
void Map(Fields f, WlanConfigInfo& r);

struct CReqGetNeighbourCellInfo : Request<"Wireless.getNeighbourCellInfo", NeighbourCellRequest, NeighbourCellInfo> {};
struct CReqWlanManagerGetCaps : Request<"WlanManager.getCaps", NoRecord, WlanCaps> {};
struct CReqSetWlanConfigInfo : Order<"WlanManager.setWlanConfigInfo", WlanConfigInfo> {};

}  // namespace Quorin
