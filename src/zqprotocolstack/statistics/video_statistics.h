// Requests to the service videoStatisticsService: subscriptions to streams of statistics, queries, and searches.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_VIDEOSTATISTICS_ATTACH {
  uint32_t dwSize;
  int32_t Channel;
  uint8_t Reserved1[16];
  int32_t Type;  // the type of the stream, 0 to 8; all but 2 have their own NET_VIDEOSTAT_STREAM_ record
  uint32_t Reserved2;
};
static_assert(sizeof(NET_IN_VIDEOSTATISTICS_ATTACH) == 32);
void Map(Fields f, NET_IN_VIDEOSTATISTICS_ATTACH& r);

struct NET_VIDEOSTAT_STREAM_POSXS {  // for streams of type 0
  DateTimeEx UTC;
  int32_t Channel, PtzPresetId, Type;
  uint32_t PosXs[32];
  int32_t PosXsCount;
  uint8_t Reserved[2012];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_POSXS) == 2192);

struct NET_VIDEOSTAT_STREAM_REGIONLIST {  // for streams of type 1
  DateTimeEx UTC;
  uint32_t Channel, PresetId;
  uint32_t RegionCount;
  struct Region {
    char RegionName[128];
    uint32_t RegionPeopleNum;
    uint8_t Reserved[1020];
  } Regions[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_REGIONLIST) == 19504);

struct NET_VIDEOSTAT_STREAM_PLANAREA {  // for streams of type 3
  DateTimeEx UTC;
  int32_t Channel, PtzPresetId;
  int32_t Type;  // 0: PlanArea is read; 1: OpenAreaId and OpenAreaParkingNum are read; any other: none of these
  int32_t PlanAreaCount;
  struct Place {
    int32_t Id;
    uint32_t IsUsed;
    uint8_t Reserved[504];
  } PlanArea[32];
  uint8_t Reserved1[768];
  int32_t OpenAreaId, OpenAreaParkingNum;
  uint8_t Reserved2[1536];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_PLANAREA) == 18748);

struct NET_VIDEOSTAT_STREAM_FACECOUNT {  // for streams of type 4
  int32_t Channel, PtzPresetId;
  DateTimeEx UTC;
  uint32_t FaceCount, HumanCount;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_FACECOUNT) == 1076);

struct NET_VIDEOSTAT_STREAM_TANKSTATUS {  // for streams of type 5
  int32_t Channel;
  int32_t TankStatus;  // 1 discharging, 2 charging, 3 idle
  DateTimeEx UTC;
  uint32_t CurrentRatio;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_TANKSTATUS) == 1072);

struct NET_VIDEOSTAT_STREAM_TOTALCOUNT {  // for streams of type 6
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t PtzPresetId;
  uint32_t TotalCount, HumanCount;
  int32_t Channel;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_TOTALCOUNT) == 1224);

struct NET_VIDEOSTAT_STREAM_SEATCOUNT {  // for streams of type 7
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t PtzPresetId;
  uint32_t SeatCount, HumanCount;
  int32_t Channel;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_SEATCOUNT) == 1224);

struct NET_VIDEOSTAT_STREAM_ENERGYVALUE {  // for streams of type 8
  int32_t Channel;
  float EnergyValue, Temperature;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTAT_STREAM_ENERGYVALUE) == 1072);

struct NET_IN_VIDEOSTATISTICS_GETSTATDATA {
  uint32_t dwSize;
  int32_t Channel, PtzPresetId;
  DateTime StartTime, EndTime;
  int32_t Type, PartitionNum;
};
static_assert(sizeof(NET_IN_VIDEOSTATISTICS_GETSTATDATA) == 68);
void Map(Fields f, NET_IN_VIDEOSTATISTICS_GETSTATDATA& r);

struct VideoStatData {
  uint32_t Value, Count;
  int32_t Values[128];
};
struct NET_OUT_VIDEOSTATISTICS_GETSTATDATA {
  uint32_t dwSize;
  uint32_t Value, Count;
  int32_t Values[128];
};
// Returns 1, or 0 if a pointer is null.
int CopyVideoStatData(const VideoStatData* from, NET_OUT_VIDEOSTATISTICS_GETSTATDATA* to);

struct NET_IN_VIDEOSTATISTICS_GETHEADLIFTDATA {
  uint32_t dwSize;
  int32_t Channel, PtzPresetId;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_IN_VIDEOSTATISTICS_GETHEADLIFTDATA) == 1036);
void Map(Fields f, NET_IN_VIDEOSTATISTICS_GETHEADLIFTDATA& r);
struct NET_OUT_VIDEOSTATISTICS_GETHEADLIFTDATA {
  uint32_t dwSize;
  uint32_t FaceCount, HumanCount;
};
void Map(Fields f, NET_OUT_VIDEOSTATISTICS_GETHEADLIFTDATA& r);

struct NET_IN_VIDEOSTATISTICS_STARTFIND {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char ClassType[32];
  uint32_t Channel, PresetId;
  int32_t RuleNameCount;
  char RuleNameList[16][32];
  int32_t AreaNameCount;
  char AreaNameList[16][32];
  int32_t Granularity;  // 1 day, 2 week, 3 month
};
static_assert(sizeof(NET_IN_VIDEOSTATISTICS_STARTFIND) == 1128);
void Map(Fields f, NET_IN_VIDEOSTATISTICS_STARTFIND& r);
struct NET_OUT_VIDEOSTATISTICS_STARTFIND {
  uint32_t dwSize;
  uint32_t TotalCount;
};
struct VideoStatisticsSearch {
  NET_OUT_VIDEOSTATISTICS_STARTFIND Out;
  uint32_t Token;
};
void Map(Fields f, VideoStatisticsSearch& r);

struct NET_IN_VIDEOSTATISTICS_DOFIND {
  uint32_t dwSize;
  int32_t BeginNumber, Count;
};
struct VideoStatisticsPage {
  NET_IN_VIDEOSTATISTICS_DOFIND Page;
  uint32_t Token, Channel;
};
void Map(Fields f, VideoStatisticsPage& r);
struct VideoStatisticsToken {
  uint32_t Token, Channel;
};
void Map(Fields f, VideoStatisticsToken& r);

struct NET_VIDEOSTATISTICS_CROWD_DATA {
  uint32_t UTC;
  DateTime LocalTime;
  char AreaName[32];
  int32_t PeopleNum;
  uint8_t Reserved[1024];
};
struct NET_VIDEOSTATISTICS_VEHICLE_DATA {
  uint32_t UTC;
  DateTime LocalTime;
  char RuleName[32];
  int32_t VehiclesNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTATISTICS_CROWD_DATA) == 1088 && sizeof(NET_VIDEOSTATISTICS_VEHICLE_DATA) == 1088);

struct NET_OUT_VIDEOSTATISTICS_DOFIND {
  uint32_t dwSize;
  int32_t Found;
  NET_VIDEOSTATISTICS_CROWD_DATA CrowdData[64];
  int32_t CrowdDataCount;
  uint8_t Reserved1[2044];
  uint32_t CongestionDataNum;  // "DataNum" in the reply; may differ from CongestionDataCount
  int32_t CongestionDataCount;
  NET_VIDEOSTATISTICS_VEHICLE_DATA CongestionData[64];
  uint8_t Reserved2[1024];
  uint32_t VehicleLimitDataNum;  // "DataNum" in the reply; may differ from VehicleLimitDataCount
  int32_t VehicleLimitDataCount;
  NET_VIDEOSTATISTICS_VEHICLE_DATA VehicleLimitData[64];
  uint8_t Reserved3[3072];
};
static_assert(sizeof(NET_OUT_VIDEOSTATISTICS_DOFIND) == 215064);
void Map(Fields f, NET_OUT_VIDEOSTATISTICS_DOFIND& r);

namespace ReqVideoStatistics {

struct CAttach : Attach<"videoStatisticsService.attach", "client.notifyVideoStatStream", NoRecord,
                        NET_IN_VIDEOSTATISTICS_ATTACH, Proc::IdXorSession> {};
struct Subscription {
  uint32_t SID, proc;  // proc: the number that CAttach::GetProc returned
};
void Map(Fields f, Subscription& r);
struct CDetach : Request<"videoStatisticsService.detach", Subscription> {};

// Reads the notifications of a stream. The type of the stream selects the NET_VIDEOSTAT_STREAM_ record.
class CNotifyVideoStatStream : public IREQ {
 public:
  explicit CNotifyVideoStatStream(uint32_t type) : IREQ("client.notifyVideoStatStream"), m_nStream(type) {}
  ~CNotifyVideoStatStream() override;
  // Returns the record of the last notification, or null if there is none. The record belongs to this object, and is
  // valid until the next call of Deserialize or FreeRecord.
  const void* GetRecord() const { return m_pRecord; }
  uint32_t GetRecordSize() const;
  int FreeRecord();  // returns 1

 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  uint32_t m_nStream;
  void* m_pRecord = nullptr;
};

struct CGetStatData : Request<"videoStatisticsService.getStatData", CallersRecord<NET_IN_VIDEOSTATISTICS_GETSTATDATA>> {
};
struct CGetHeadLiftData : Request<"videoStatisticsService.getHeadLiftData", NET_IN_VIDEOSTATISTICS_GETHEADLIFTDATA,
                                  NET_OUT_VIDEOSTATISTICS_GETHEADLIFTDATA> {};
struct CReqStartFindVideoStatisticsService
    : ReadsRefusals<"videoStatisticsService.startFind", NET_IN_VIDEOSTATISTICS_STARTFIND, VideoStatisticsSearch> {};
struct CReqDoFindVideoStatisticsService
    : Request<"videoStatisticsService.doFind", VideoStatisticsPage, NET_OUT_VIDEOSTATISTICS_DOFIND> {};
struct CReqStopFindVideoStatisticsService : Order<"videoStatisticsService.stopFind", VideoStatisticsToken> {};

}  // namespace ReqVideoStatistics
}  // namespace Quorin
