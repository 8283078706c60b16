// Descriptions and boundaries of video inputs, titles of video outputs, and analog matrices.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/serial.h"

namespace Quorin {

struct VideoInChannel {
  char type[128], id[128], name[128], manufacturer[128], model[128], address[256], civilCode[128], owner[128];
  IntBool parental, enable;
  // 0 standard, 1 password and two-way certificate, 2 digital two-way certificate; -1 any other or missing, not written
  int32_t registerWay;
  IntBool secrecy;
  char upperDevice[128];       // unchanged if "UpperDevice" is missing
  int32_t upperOutputChannel;  // unchanged if "UpperDevice" is missing
  char remoteName[128];
  // 1 CVBS, 2 SDI, 3 VGA, 4 DVI, 5 HDMI, 6 YPbPr, 7 SFP, 8 KRELT, 9 dual link, 10 AHD, 11 automatic, 12 TVI
  int32_t signalType;
  int32_t lineType;  // 1 coaxial, 2 TP10, 3 TP17, 4 TP25, 5 TP35
};
static_assert(sizeof(VideoInChannel) == 1436);

struct VideoInBoundary {
  int32_t left, up, right, bottom;
};
static_assert(sizeof(VideoInBoundary) == 16);

struct VideoOutputTitle {
  char name[128];
};
static_assert(sizeof(VideoOutputTitle) == 128);

struct AnalogMatrixInput {
  char name[128], controlId[128];
  IntBool active;
  int32_t format;  // 0 VGA; there is no other
};
static_assert(sizeof(AnalogMatrixInput) == 264);

struct AnalogMatrix {
  char id[128];  // name of the JSON member that contains this matrix
  char name[128], model[32], userName[64], password[64];
  int32_t inputChannelCount, outputChannelCount;
  AnalogMatrixInput* inputs;               // the caller's array, with `inputCapacity` elements
  int32_t inputCapacity;                   // capacity of inputs, set by the caller; this many are written
  int32_t inputCount;                      // how many inputs were read
  int32_t commPortIndex, commPortAddress;  // unchanged if "CommPort" is missing
  SerialAttributes serial;                 // unchanged if missing
  char protocol[128];
};
static_assert(sizeof(AnalogMatrix) == 584);

struct AnalogMatrixProtocol {
  char name[128];  // name of the JSON member that contains this record; a record without a name is not written
  char protocol[128];
};
static_assert(sizeof(AnalogMatrixProtocol) == 256);

}  // namespace Quorin
