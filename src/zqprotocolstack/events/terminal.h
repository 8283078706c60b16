// Short notices, most of them of terminals in vehicles.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/status.h"

namespace Quorin {

// Fixed-size records for short notices such as a fuel purchase, a scene change, a manual snapshot
// or a terminal's alarm. They hold plain data and no methods; the code that fills them works on
// their members directly. Each static_assert pins the size of the record above it, so a new field
// has to be paid for out of that record's Reserved bytes. Records with the same content share one
// layout by inheritance.
struct DEV_EVENT_TRAFFIC_FCC_INFO {
  EventCommonInfo Common;  // with the trigger's number
  int32_t Num, Litre;
  int32_t Type;  // grade of the fuel
  int32_t Money;
  char Text[16], Time[32];
  uint32_t ImageOffset, ImageLength;
  uint16_t ImageWidth, ImageHeight;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_FCC_INFO) == 1288);

struct DEV_EVENT_SCENE_CHANGE_INFO {
  int32_t Channel, Action;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  uint8_t PictureIndex;
  uint32_t Flags;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(DEV_EVENT_SCENE_CHANGE_INFO) == 2200);

struct LinkSource : SourceEventInfo {
  uint8_t Reserved[512];
};
static_assert(sizeof(LinkSource) == 584);
// Only the pointer lies inside the record. Copying the struct copies the address and not the
// LinkSource, so two copies must not both release it. The asserted size counts an 8-byte pointer.
struct DEV_EVENT_LINK_SD_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  LinkSource* Source;  // owned; null when there was none
  DateTimeEx StartTime, EndTime;
  int32_t PresetID;
  uint8_t Reserved2[516];
};
static_assert(sizeof(DEV_EVENT_LINK_SD_INFO) == 784);

struct DEV_EVENT_OIL_4G_FLOW_RATE_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[12];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t FlowRate;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_OIL_4G_FLOW_RATE_INFO) == 1224);

struct DEV_EVENT_SNAP_MANUAL_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_SNAP_MANUAL_INFO) == 1264);

struct DEV_EVENT_TRAFFIC_ELE_TAG_INFO {
  EventCommonInfo Common;
  int32_t Action;
  NET_RFID_ELE_TAG_INFO RFIDEleTagInfo;
  uint8_t Reserved1[40];
  int32_t LinkChannelsNum, LinkChannels[16];
  uint8_t Reserved2[960];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_ELE_TAG_INFO) == 1512);

struct DEV_EVENT_INSTALL_CARD_READER_INFO {
  EventCommonInfo Common;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_INSTALL_CARD_READER_INFO) == 1208);
// A type of its own with the base's layout. No assertion covers it, so a field added here would go
// unnoticed.
struct DEV_EVENT_ACC_OFF_SNAP_INFO : DEV_EVENT_INSTALL_CARD_READER_INFO {};

struct DEV_EVENT_NOT_CLEAR_CAR_INFO {
  int32_t Channel;
  DateTimeEx UTC;
  uint8_t Action, PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  uint8_t Reserved[1028];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_NOT_CLEAR_CAR_INFO) == 3176);
// The three types from here on add nothing to their base, so a change to the base changes four
// kinds of event at once.
struct DEV_EVENT_SOS_ALERT_INFO : DEV_EVENT_NOT_CLEAR_CAR_INFO {};
struct DEV_EVENT_OVER_LOAD_INFO : DEV_EVENT_NOT_CLEAR_CAR_INFO {};
struct DEV_EVENT_NON_WORKING_TIME_INFO : DEV_EVENT_NOT_CLEAR_CAR_INFO {};

struct DEV_EVENT_DRIVING_WITHOUT_CARD_INFO {
  int32_t Channel;
  uint8_t Action;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVING_WITHOUT_CARD_INFO) == 1080);

}  // namespace Quorin
