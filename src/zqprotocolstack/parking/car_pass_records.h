// Subscriptions to the cars that pass in a car park and to the state of its spaces, and a search for cars that have
// passed.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_CAR_PASS_RECORD {
  uint32_t dwSize;
  DateTime Time;
  uint32_t CardNo;
  int32_t CardType;  // 2 temporary, 3 long-term, 4 administrator, 5 on the black list
  int32_t Flag;      // 0 normal or missing, 1 any other
};
static_assert(sizeof(NET_CAR_PASS_RECORD) == 40);
void Map(Fields f, NET_CAR_PASS_RECORD& r);

struct NET_IN_PARKINGCONTROL_ATTACH_RECORD {
  uint32_t dwSize;
  void (*cbNotify)(uint64_t first, uint64_t second, const NET_CAR_PASS_RECORD* record, uint32_t size, uint64_t user);
  uint64_t dwUser;
};
void Map(Fields f, NET_IN_PARKINGCONTROL_ATTACH_RECORD& r);
struct CReqParkingControlAttach
    : CallbackAttach<"ParkingControl.attachRecord", "client.notifyCarPassRecord", NET_IN_PARKINGCONTROL_ATTACH_RECORD> {
  bool ReadNotice(const Json::Value& params) override;
};

struct NET_PARK_INFO {
  uint32_t dwSize;
  char ParkNo[32];
  int32_t State;  // 1 taken, 2 free
  uint32_t ScreenIndex, FreeParkNum;
};
static_assert(sizeof(NET_PARK_INFO) == 48);
void Map(Fields f, NET_PARK_INFO& r);

struct NET_PARKINFO_FILTER {
  uint32_t dwSize;
  int32_t detectorTypeNum, detectorType[2];  // detectorType: 0 "Sonic", 1 "Camera", any other "All"
};
static_assert(sizeof(NET_PARKINFO_FILTER) == 16);
struct NET_IN_PARKINGCONTROL_ATTACH_PARKINFO {
  uint32_t dwSize;
  NET_PARKINFO_FILTER filter;
  void (*cbNotify)(uint64_t first, uint64_t second, const NET_PARK_INFO* spaces, uint32_t size, uint64_t user);
  uint64_t dwUser;
};
static_assert(sizeof(NET_IN_PARKINGCONTROL_ATTACH_PARKINFO) == 40);
void Map(Fields f, NET_IN_PARKINGCONTROL_ATTACH_PARKINFO& r);
struct CReqParkInfoAttach
    : CallbackAttach<"ParkingControl.attachParkInfo", "client.notifyParkInfo", NET_IN_PARKINGCONTROL_ATTACH_PARKINFO> {
  bool ReadNotice(const Json::Value& params) override;
};

// ---- search ----
struct NET_IN_PARKINGCONTROL_START_FIND {
  uint32_t dwSize;
  Given32 bSearchCount;
  int32_t SearchCount;  // must be 1 to 100, even if bSearchCount is false
  Given32 bStartTime;
  DateTime StartTime;
  Given32 bEndTime;
  DateTime EndTime;
  Given32 bCardType;
  int32_t CardType;  // 1 all, 2 temporary, 3 long-term, 4 administrator, 5 on the black list
  Given32 bFlag;
  int32_t Flag;  // 0 normal, 1 abnormal, 2 all
};
static_assert(sizeof(NET_IN_PARKINGCONTROL_START_FIND) == 84);
bool Map(Fields f, NET_IN_PARKINGCONTROL_START_FIND& r);
struct CarPassPage {
  int32_t count, token;
};
void Map(Fields f, CarPassPage& r);
struct CarPassRecords {
  NET_CAR_PASS_RECORD* items;
  int32_t count;
};
bool Map(Fields f, CarPassRecords& r);
struct NET_OUT_PARKINGCONTROL_DO_FIND {
  uint32_t dwSize;
  NET_CAR_PASS_RECORD* records;  // the caller's array, with `capacity` elements
  int32_t capacity, returned;
};
static_assert(sizeof(NET_OUT_PARKINGCONTROL_DO_FIND) == 24);

struct CReqParkingControlInstance : Instance<"ParkingControl.factory.instance"> {};
struct CReqParkingControlDestroy : Order<"ParkingControl.destroy"> {};
struct CReqParkingControlStartFind : ReadsRefusals<"ParkingControl.startFind", NET_IN_PARKINGCONTROL_START_FIND,
                                                   StartedSearch<"token", "totalCount", int32_t>> {};
struct CReqParkingControlDoFind : Request<"ParkingControl.doFind", CarPassPage, CarPassRecords> {
  // Copies the records that Deserialize has read to the caller's array, as many as fit. Call this only once for each
  // reply.
  void GetRecords(NET_OUT_PARKINGCONTROL_DO_FIND& out);
};
struct CReqParkingControlStopFind : Request<"ParkingControl.stopFind", One<"token">> {};

}  // namespace Quorin
