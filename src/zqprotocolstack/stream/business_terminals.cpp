#include "zqprotocolstack/stream/business_terminals.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, POSManage& r) {
  MapEvent(f, r);
  f("Type", r.Type, "Add,Remove,Modify");
  f("PosID", r.PosID);
  f("LinkChannel", r.LinkChannel, r.LinkChannelNum);
  f("Protocol", r.Protocol, ",NONE,POS");
}

static void Map(Fields f, FinaceScheme& r) {
  MapEvent(f, r);
  f("BusinessSeverID", r.BusinessSeverID);
  f.inRange("BusinessSeverType", r.BusinessSeverType, 1, 5, 0);
  f("FinaceSchemeTime", r.FinaceSchemeTime);
  f("SchemeStartTime", r.SchemeStartTime);
  f("SchemeEndTime", r.SchemeEndTime);
  f("ProductName", r.ProductName);
  f("CardNo", r.CardNo);
  f("PersonID", r.PersonID);
  f("PersonName", r.PersonName);
  f("OrgNo", r.OrgNo);
  f("StuffID", r.StuffID);
  f("RecStartTime", r.RecStartTime);
  f("RecEndTime", r.RecEndTime);
}

static void Map(Fields f, PoliceCheck& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("Type", r.Type, ",Signin,Signout");
  f.ifPresent("GPS", r.GPS);
  f("Comment", r.Comment);
}

static void Map(Fields f, PolicePlugin& r) {
  MapEvent(f, r);
  f("State", r.State);
  f("SN", r.SN);
}

static void Map(Fields f, PoliceRecordProgress& r) {
  MapEvent(f, r);
  f("TotalSize", r.TotalSize);
  f("Transfer", r.Transfer);
}

extern const Rows<AlarmType> BusinessTerminalAlarms = {
    {12713, TypeOf<FinaceScheme>},         {12721, TypeOf<PoliceCheck>},  {12732, TypeOf<POSManage>},
    {12827, TypeOf<PoliceRecordProgress>}, {12828, TypeOf<PolicePlugin>},
};

}  // namespace Quorin::Stream
