#include "zqprotocolstack/stream/hospital.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, HospitalRound& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
  f("SrcDevCode", r.SrcDevCode);
}

void Map(Fields f, HospitalAppraise& r) {
  MapEvent(f, r);
  MapAppraisal(f, r);
}

static void Map(Fields f, HospitalTalkControl::Image& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("Width", r.Width);
  f("Height", r.Height);
  f.inRange("Type", r.Type, 0, 5, -1);
}
void Map(Fields f, HospitalTalkControl& r) {
  MapEvent(f, r.Event);
  f("CitizenIDNo", r.CitizenIDNo);
  f("CitizenName", r.CitizenName);
  f("PatientIdentity", r.PatientIdentity);
  f("Mode", r.Mode);
  f("Status", r.Status);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  f("CardType", r.CardType);
}

void Map(Fields f, HospitalAlarm& r) {
  MapEvent(f, r);
  f.upTo("Type", r.Type, 12);
  f("RoomNumber", r.RoomNumber);
  f("BedNumber", r.BedNumber);
  f("DestPhone", r.DestPhone);
  f("SrcPhone", r.SrcPhone);
  f("DestDevCode", r.DestDevCode);
  f("SrcDevCode", r.SrcDevCode);
  f("UniqueID", r.UniqueID);
  f("UTC", r.DataUTC);
  f("UUID", r.UUID);
  f("BedNumber", r.LongBedNumber);
  f("RoomNumber", r.LongRoomNumber);
  f.ifPresent("Action", r.Action, AnyCase("Pulse,Start,Stop").keepUnknown());
}

extern const Rows<AlarmType> HospitalAlarms = {
    {13450, TypeOf<HospitalAlarm>},
    {13526, TypeOf<HospitalTalkControl>},
    {13547, TypeOf<HospitalAppraise>},
    {13592, TypeOf<HospitalRound>},
};

}  // namespace Quorin::Stream
