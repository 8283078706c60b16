/*
 * Checks alarms from several groups that need little more than their own few fields. All cases
 * share one event context, whose hour is set to 4 so that the event's time can be told from times
 * in the text. The texts include null, negative, oversized and missing values.
 */
#include "zqprotocolstack/events/access/doors.h"
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/cameras.h"
#include "zqprotocolstack/events/devices/heat.h"
#include "zqprotocolstack/events/devices/sensors.h"
#include "zqprotocolstack/events/people/duty.h"
#include "zqprotocolstack/events/people/wards.h"

TEST(PlainAlarms, All) {
  EventContext event = Notification();
  event.Common.UTC.Hour = 4;
  const auto gas = Structure<DEV_EVENT_CO_HIGH_ALARM_INFO>(1102, event, R"({"COConcentration":-5,"RealUTC":7200})");
  // RealUTC is read from the text, 7200 seconds being hour 2, and does not replace the event's own
  // hour 4. The negative concentration is kept.
  EXPECT_EQ(Values(gas->Channel, gas->Action, gas->HasRealUTC, gas->RealUTC.Hour, gas->UTC.Hour, gas->COConcentration),
            "3 2 1 2 4 -5");
  // Even a null text must give a structure with the channel from the context, and HasRealUTC stays
  // 0.
  const auto check = Structure<DEV_EVENT_WORK_CHECK_INFO>(1132, event, "null");
  EXPECT_EQ(Values(check->Channel, check->HasRealUTC), "3 0");
  const auto snap = Structure<DEV_EVENT_VIDEO_OUT_SNAP_INFO>(1153, event, R"({"Height":-1,"Width":5})");
  // A negative height becomes 0 instead of wrapping to a huge number.
  EXPECT_EQ(Values(snap->Height, snap->Width), "0 5");
  const auto cold = Structure<DEV_EVENT_COLD_SPOT_WARNING_INFO>(
      1109, event, R"({"Point":[70000,3],"TemperatureUnit":"Fahrenheit","Threshold":2.5})");
  // The 16-bit x wraps: 70000 - 65536 = 4464.
  EXPECT_EQ(Values(cold->Point.x, cold->Point.y, cold->TemperatureUnit, cold->Threshold), "4464 3 2 2.5");
  const auto doors = Structure<DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO>(
      1114, event, R"({"DoorStatus":)" + ListOf(300, R"({"Number":1,"Status":2})") + "}");
  // The list stops at 256 of 300 doors.
  EXPECT_EQ(Values(doors->DoorStatusNum, doors->DoorStatus[255].Status), "256 2");
  const auto time = Structure<DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO>(
      1103, event, R"({"BeforeModifyTime":"2024-03-05 07:08:09","SN":"a"})");
  EXPECT_EQ(Values(time->BeforeModifyTime.Second, time->ModifiedTime.Year, time->SN), "9 0 a");
  const auto talk = Structure<DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO>(
      1106, event, R"({"CitizenName":"Li","CardType":2,"ImageInfo":[{"Type":7},{"Type":5,"Width":6}]})");
  // Type 7 is unknown and becomes -1, but the image keeps its slot, so the second stays at index
  // 1.
  EXPECT_EQ(Values(talk->CitizenName, talk->CardType, talk->ImageInfoNum, talk->ImageInfo[0].Type,
                   talk->ImageInfo[1].Type, talk->ImageInfo[1].Width),
            "Li 2 2 -1 5 6");
}
