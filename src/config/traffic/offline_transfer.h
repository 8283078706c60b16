// The offline transfer of a traffic camera's data.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct TrafficTransferOfflineConfig {
  Bool Enable;
  int32_t Type;  // type of the addresses: 0 IP, 1 MAC
  int32_t AddressNum;
  char Addresses[10][256];
  int32_t ClientIDNum;
  char ClientID[10][256];
  uint32_t TransferTimes[2];
  int32_t TransferTimeNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(TrafficTransferOfflineConfig) == 6168);

}  // namespace Quorin
