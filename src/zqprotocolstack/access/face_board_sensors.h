// The capabilities of the control board of a face terminal, the values of its sensors, and commands. The library has no
// request classes for these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "zqprotocolstack/access/face_board.h"

namespace Quorin {

struct NET_FACE_BOARD_CAPS {
  uint32_t dwSize;
  Bool HasBattery, PowerVoltageDetect, SupportTemperatures, SupportOSDTemperatureUnit;
  int32_t UnitCount, Units[8];  // Units: 0 centigrade, 1 Fahrenheit, 2 Kelvin
  Bool SupportDevStateLight, WaterLevelDetect;
};
void Map(Fields f, NET_FACE_BOARD_CAPS& r);

// The library doesn't use NET_OUT_GET_FAN_SPEED, NET_OUT_GET_BOARD_TEMPERATURE and NET_OUT_GET_POWER_STATE.
// Applications can use these records to store replies.
struct NET_OUT_GET_FAN_SPEED {
  uint32_t dwSize, Reserved1, Reserved2;
  NET_FAN_SPEED_INFO Fans[16];
};
struct NET_OUT_GET_BOARD_TEMPERATURE {
  uint32_t dwSize, Reserved1, Reserved2;
  NET_BOARD_TEMPERATURE_INFO Temperatures[256];
};
struct NET_OUT_GET_POWER_STATE {
  uint32_t dwSize, Reserved1, Reserved2;
  NET_POWER_STATE_INFO Power[16];
  uint32_t Reserved3;
  NET_BATTERY_STATE_INFO Battery[16];
};

// The part of the board that a request is about. BoardPart, BoardPlace and BoardProcessor write the same JSON member,
// but each has other codes for the names of the parts.
struct BoardPart {
  uint32_t dwSize;
  int32_t Type;  // 1 all, 2 power, 3 cabinet, 4 global, 5 main board, 6 card, 7 back board, 8 CPU
};
void Map(Fields f, BoardPart& r);
struct BoardPlace {
  uint32_t dwSize;
  int32_t Type;  // 0 all, 1 CPU, 2 cabinet, 3 main board, 4 power
};
void Map(Fields f, BoardPlace& r);
struct BoardProcessor {
  uint32_t dwSize;
  int32_t Type;  // 0 CPU
};
void Map(Fields f, BoardProcessor& r);

struct BoardValues {
  struct Part {
    int32_t Type;  // the values of BoardPart::Type
    int32_t ValueCount;
    float Values[64];
    uint8_t Reserved[128];
  };
  uint32_t dwSize;
  int32_t Count;
  Part Parts[7];
};
static_assert(sizeof(BoardValues::Part) == 392);
void Map(Fields f, BoardValues& r);

struct BoardNumbers {
  struct Place {
    int32_t Count, Values[16];  // Values: -1 where the JSON has null
  };
  uint32_t dwSize;
  Place CPU, Cabinet, Mainboard, Power;
};
void Map(Fields f, BoardNumbers& r);

struct BoardMatrix {
  struct Row {
    double Values[64];
    int32_t ValueCount;
  };
  uint32_t dwSize, Reserved;
  int32_t ListCount;
  Row Lists[8];
};
void Map(Fields f, BoardMatrix& r);

struct BoardCommands {
  struct Command {
    uint32_t TypeId, Cmd;
    uint8_t Reserved[256];
  };
  uint32_t dwSize;
  int32_t Count;
  Command Commands[64];
};
static_assert(sizeof(BoardCommands::Command) == 264);
void Map(Fields f, BoardCommands& r);

struct BoardWeather {
  uint32_t dwSize;
  float WindSpeed, WindDirection, Humidity, Temperture, AirPressure, SunBathe;
};
void Map(Fields f, BoardWeather& r);

}  // namespace Quorin
