/*
 * Turns storage and recording events into the fixed-size records of storage_events.h and ties
 * event numbers to those record types. The table at the end is the way in: a row pairs a number
 * with a struct, and the Map overload for that struct copies the named fields into it. Each Map
 * for a whole event hands the record to MapEvent first and then reads the fields peculiar to that
 * event. The Map functions are static and share no state, so only the table can be reached from
 * other source files.
 */
#include "zqprotocolstack/stream/storage_events.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/events/dictionary.h"
#include "zqprotocolstack/records/status.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, MCSEvent& r) {
  MapEvent(f, r);
  f("EventInfo", r.EventInfo);
}

static void Map(Fields f, RecordVolumeFailure& r) { MapEvent(f, r); }

static void Map(Fields f, RecordLoss& r) {
  MapEvent(f, r);
  f("IP", r.IP);
  f("Port", r.Port);
}

static void Map(Fields f, SnapUpload& r) {
  MapEvent(f, r);
  f("result", r.result);
  f("FilePath", r.FilePath);
}

static void Map(Fields f, UploadPic& r) {
  MapEvent(f, r);
  f("FailCount", r.FailCount);
}

static void Map(Fields f, UploadPicFail& r) { MapEvent(f, r); }

static void Map(Fields f, StorageIPCFailure& r) { MapEvent(f, r); }

static void Map(Fields f, RecordState& r) {
  MapEvent(f, r);
  f("StoragePoint", r.StoragePoint);
  f("StreamType", r.StreamType, StreamTypeNames);
  f("User", r.User);
}

static void Map(Fields f, NewFile& r) {
  MapEvent(f, r);
  // Event and StoragePoint arrive as names, so both pass through a name-to-code lookup instead of
  // going straight into their int32_t members.
  r.Event = int32_t(EventTypeNameToCode(f["Event"].asText()));
  f("Size", r.Size);
  // The sent Index lands in FileIndex, because the record has a separate member called Index.
  f("Index", r.FileIndex);
  r.StoragePoint = DiskGroupTypeNameToCode(f["StoragePoint"].asText());
  f("File", r.File);
  f("GroupID", r.GroupID);
  f("CountInGroup", r.FilesInGroup);
  f("MailTimeout", r.MailTimeout);
  f("DeviceIP", r.DeviceIP);
  f("PoliceID", r.PoliceID, r.PoliceIDNum);
}

static void Map(Fields f, ISCSIStatus& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  f("UserName", r.UserName);
  // The position in the list is the stored number. The leading comma takes up position 0, so
  // Connected gives 1 and NotExist gives 6.
  f("Status", r.Status,
    AnyCase(",Connected,Not Connected,Connect Failed,Authentication Failed,Connect Timeout,NotExist"));
}

// Fills one element of AlarmRaid::DetailInfo, which has room for 16 disks.
static void Map(Fields f, AlarmRaid::Disk& r) {
  f("SlotNumber", r.SlotNumber);
  f("State", r.State, ",Offline,Faulty,WriteError");
}

static void Map(Fields f, AlarmRaid& r) {
  MapEvent(f, r);
  f("Device", r.Device);
  f("Error", r.Error, RaidErrorNames);
  f("DetailInfo", r.DetailInfo, r.DetailInfoNum);
}

// Several numbers may share one record type: 12726 and 12727 both fill a RecordLoss, and 12836 to
// 12848 all fill an MCSEvent.
extern const Rows<AlarmType> StorageEventAlarms = {
    {12705, TypeOf<ISCSIStatus>},
    {12723, TypeOf<NewFile>},
    {12726, TypeOf<RecordLoss>},
    {12727, TypeOf<RecordLoss>},
    {12728, TypeOf<RecordVolumeFailure>},
    {12729, TypeOf<SnapUpload>},
    {12731, TypeOf<UploadPic>},
    {12741, TypeOf<UploadPicFail>},
    {12796, TypeOf<AlarmRaid>},
    {12797, TypeOf<StorageIPCFailure>},
    {12817, TypeOf<RecordState>},
    {12836, TypeOf<MCSEvent>},
    {12837, TypeOf<MCSEvent>},
    {12838, TypeOf<MCSEvent>},
    {12839, TypeOf<MCSEvent>},
    {12840, TypeOf<MCSEvent>},
    {12841, TypeOf<MCSEvent>},
    {12842, TypeOf<MCSEvent>},
    {12843, TypeOf<MCSEvent>},
    {12844, TypeOf<MCSEvent>},
    {12845, TypeOf<MCSEvent>},
    {12846, TypeOf<MCSEvent>},
    {12847, TypeOf<MCSEvent>},
    {12848, TypeOf<MCSEvent>},
};

}  // namespace Quorin::Stream
