/*
 * Fills the records of alarms that carry the common event fields and at most one value more.
 * PlainStreamAlarms picks the record by alarm number, and MapEvent does most of the work. The Map
 * functions are not static, since the header declares them for use elsewhere.
 */
#include "zqprotocolstack/stream/plain_alarms.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// Serves seven alarms at once, because their names are aliases of PlainAlarm.
void Map(Fields f, PlainAlarm& r) { MapEvent(f, r); }
void Map(Fields f, PersonPeccancy& r) { MapEvent(f, r); }
void Map(Fields f, XRayEmergencyAlarm& r) { MapEvent(f, r); }
void Map(Fields f, LowWaterLevelAlarm& r) { MapEvent(f, r); }

void Map(Fields f, SensitiveWords& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType);
}

void Map(Fields f, DigitalSpeakerState& r) {
  MapEvent(f, r);
  f("State", r.State);
}

void Map(Fields f, DevFactoryReset& r) {
  MapEvent(f, r);
  // A sent 0 is stored as 1, leaving 0 for a missing type.
  f.plusOne("Type", r.Type);
}

void Map(Fields f, RadarStatusUpload& r) {
  MapEvent(f, r);
  f("RadarStatus", r.RadarStatus);
}

void Map(Fields f, PersonAlarm& r) {
  MapEvent(f, r);
  f("HasPerson", r.HasPerson);
}

// Rows with aliases, such as FallAlarm and NoWater, lead to the same record type; the alarm number
// alone tells them apart.
extern const Rows<AlarmType> PlainStreamAlarms = {
    {13528, TypeOf<SensitiveWords>},    {13534, TypeOf<XRayEmergencyAlarm>},  {13537, TypeOf<WorkCheck>},
    {13538, TypeOf<PersonPeccancy>},    {13550, TypeOf<DigitalSpeakerState>}, {13559, TypeOf<LowWaterLevelAlarm>},
    {13561, TypeOf<DevFactoryReset>},   {13562, TypeOf<RadarEarlyWarning>},   {13563, TypeOf<RadarStatusUpload>},
    {13564, TypeOf<InviteTimeout>},     {13567, TypeOf<BreatheAbnormal>},     {13568, TypeOf<HeartBeatAbnormal>},
    {13569, TypeOf<FallAlarm>},         {13570, TypeOf<PersonAlarm>},         {13574, TypeOf<NoWater>},
    {13575, TypeOf<CompleteFillWater>},
};

}  // namespace Quorin::Stream
