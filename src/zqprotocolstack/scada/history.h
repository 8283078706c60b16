// Searches for recorded values of the points that a host supervises. A point is something that is measured or set, such
// as a voltage.
#pragma once
#include "zqprotocolstack/scada/points.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_SCADA_STARTFIND {
  uint32_t dwSize;
  DateTime StartTime;
  Bool HasEndTime;
  DateTime EndTime;
  char DeviceId[64], ID[32];
  CountOrNone IDsNum;
  char IDs[32][32];
};
void Map(Fields f, NET_IN_SCADA_STARTFIND& r);
using ScadaSearch = StartedSearch<"token", "totalCount", int32_t>;

struct ScadaPage {
  int32_t count, token, beginNumber;
};
void Map(Fields f, ScadaPage& r);
// Of the four values, only the one that belongs to Type is set: 2 MeasuredFloat, 3 MeasuredVal, 4 SetupFloat, 5
// SetupVal. Status is the number in the JSON.
struct ScadaRecord : NET_SCADA_POINT_VALUE_INFO {};
struct ScadaRecords : List<"info", ScadaRecord> {};
bool Map(Fields f, ScadaRecords& r);

struct CReqStartFindSCADA : ReadsRefusals<"SCADA.startFind", NET_IN_SCADA_STARTFIND, ScadaSearch> {
  int32_t GetToken() const { return m_stuOut.token; }
  int32_t GetTotalCount() const { return m_stuOut.totalCount; }
};
struct CReqDoFindSCADA : Request<"SCADA.doFind", ScadaPage, ScadaRecords> {};
struct CReqStopFindSCADA : Request<"SCADA.stopFind", One<"token">> {
  CReqStopFindSCADA() { m_stuIn.value = -1; }
};

}  // namespace Quorin
