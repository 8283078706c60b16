#include "zqprotocolstack/record_sets/record_sets.h"

#include "zqprotocolstack/record_sets/access_cards.h"
#include "zqprotocolstack/record_sets/access_logs.h"
#include "zqprotocolstack/record_sets/access_passages.h"
#include "zqprotocolstack/record_sets/access_passwords.h"
#include "zqprotocolstack/record_sets/accounts.h"
#include "zqprotocolstack/record_sets/device_records.h"
#include "zqprotocolstack/record_sets/finder_conditions.h"
#include "zqprotocolstack/record_sets/hospital.h"
#include "zqprotocolstack/record_sets/notices.h"
#include "zqprotocolstack/record_sets/traffic_records.h"
#include "zqprotocolstack/record_sets/video_talk.h"
#include "zqprotocolstack/records/traffic_list.h"

namespace Quorin {
namespace {

template <TrafficList list> bool MapVehicle(const Fields& f, void* record) {
  TrafficListRecord& r = *static_cast<TrafficListRecord*>(record);
  const OlderRecord older(f.context(), &r, r.dwSize, sizeof r);
  return MapTrafficList(f, r, list);
}
template <TrafficList list> constexpr RecordType Vehicle = {sizeof(TrafficListRecord), true, MapVehicle<list>};

struct AnyRecord {};  // for record sets without search conditions
template <class Condition> constexpr RecordType ConditionType = TypeOf<Condition>;
template <class Condition> constexpr const Layout* ConditionLayout = &LayoutOf<Condition>;
template <> constexpr RecordType ConditionType<AnyRecord> = {0, false, nullptr};
template <> constexpr const Layout* ConditionLayout<AnyRecord> = nullptr;

template <class Record, class Condition>
static constexpr RecordSet Row(int32_t type, const char* name, uint32_t uses, RecordType record = TypeOf<Record>) {
  return {type, name, uses, record, &LayoutOf<Record>, ConditionType<Condition>, ConditionLayout<Condition>};
}

constexpr uint32_t Pages = RecordSet::Found, Finds = Pages | RecordSet::FoundByPlace, Gets = RecordSet::Got,
                   Imports = RecordSet::Imported, Writes = RecordSet::Written | RecordSet::WrittenAfar,
                   All = Finds | Writes | Gets, NeverNull = RecordSet::NeverNull;

constexpr RecordSet Sets[] = {
    Row<TrafficListRecord, TrafficListCondition>(1, "TrafficRedList", All | Imports, Vehicle<TrafficList::Allowed>),
    Row<TrafficListRecord, TrafficListCondition>(2, "TrafficBlackList", All | Imports, Vehicle<TrafficList::Blocked>),
    Row<BurnCaseRecord, BurnCaseCondition>(3, "BurnInfoRecord", All),
    Row<AccessCardRecord, AccessCardCondition>(4, "AccessControlCard", All),
    Row<AccessCustomPasswordRecord, AccessCustomPasswordCondition>(5, "AccessControlCustomPassword", All),
    Row<HolidayRecord, HolidayCondition>(7, "Holiday", All),
    Row<TrafficFlowRecord, TrafficFlowCondition>(8, "TrafficFlow", All | NeverNull),
    Row<VideoTalkLogInfo, VideoTalkLogCondition>(9, "VideoTalkLog", All),
    Row<RegistarUserStateInfo, RegistarUserStateCondition>(10, "RegistarUserState", All),
    Row<VideoTalkContactInfo, VideoTalkContactCondition>(11, "VideoTalkContact", All | Imports),
    Row<AnnouncementInfo, AnyRecord>(12, "Announcement", Finds | Writes),
    Row<AlarmRecordInfo, AnyRecord>(13, "AlarmRecord", All),
    Row<CommodityNoticeInfo, NoticeCondition>(14, "CommodityNotice", All),
    Row<HealthCareNoticeInfo, NoticeCondition>(15, "HealthCareNotice", All),
    Row<AccessEventRecord, AccessEventCondition>(16, "AccessControlCardRec", All),
    Row<GPSLocationRecord, AnyRecord>(17, "GPSLocation", Imports),
    Row<ResidentRecord, ResidentCondition>(18, "ResidentInfo", All),
    Row<SensorRecord, SensorCondition>(19, "", Finds),
    Row<AccessQRCodeRecord, AnyRecord>(20, "AccessQRCode", Writes | Gets),
    Row<TrafficEleTagRecord, TrafficEleTagCondition>(21, "TrafficEleTagInfo", All),
    Row<AccessBlueToothInfo, AccessBlueToothCondition>(22, "AccessBlueTooth", All | NeverNull),
    Row<AccessAlarmRecord, AccessAlarmCondition>(23, "AccessControlAlarmRecord", Finds | NeverNull),
    Row<DoorStatusRecord, DoorStatusCondition>(24, "", Finds | NeverNull),
    Row<AccessCommonPasswordRecord, AccessCommonPasswordCondition>(25, "AccessControlCommonPassword",
                                                                   All | NeverNull | RecordSet::Unsigned),
    Row<AppPushRecord, AppPushCondition>(26, "", Finds | NeverNull),
    Row<HospitalUserInfo, HospitalUserCondition>(27, "HospitalUser", All | Imports),
    Row<HospitalDeviceInfo, HospitalDeviceCondition>(28, "HospitalDevice", All | Imports),
    Row<ConsumptionRecord, ConsumptionCondition>(29, "ConsumptionRec", Finds | Writes | RecordSet::Unsigned),
    Row<TrafficSnapRecord, TrafficSnapCondition>(30, "", Pages),
    Row<SerialRecord, SerialRecordCondition>(31, "", Pages),
    Row<HttpPlanContactInfo, AnyRecord>(32, "HttpPlanContact", Pages | RecordSet::Written | Gets),
    Row<RtspRingMonitorInfo, AnyRecord>(33, "RtspRingMonitor", Pages | RecordSet::Written | Gets),
    Row<HospitalVisitationRecInfo, HospitalVisitationCondition>(34, "HospitalVisitationRec", All | Imports),
};

}  // namespace

const RecordSet* FindRecordSet(int32_t type, uint32_t use) {
  for (const RecordSet& set : Sets)
    if (set.type == type) return (set.uses & use) == use ? &set : nullptr;
  return nullptr;
}

bool ReadRecord(const RecordSet& set, Fields f, void* record, bool isNew) {
  if (f.isNull() && !(set.uses & RecordSet::NeverNull)) return false;
  return isNew ? set.record.map(f, record) : f.readInto(record, set.record);
}

const char* GetRecordSetName(int32_t type) {
  const RecordSet* set = FindRecordSet(type, 0);
  return set ? set->name : "";
}

}  // namespace Quorin
