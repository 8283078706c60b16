// Video inputs as a catalogue of channels, the titles of outputs, and analog matrices between them.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/serial.h"

namespace Quorin {

struct VideoInChannel {
  char type[128], id[128], name[128], manufacturer[128], model[128], address[256], civilCode[128], owner[128];
  LooseNumberBool parental, enable;
  int32_t registerWay;  // 0 standard, 1 password and two-way certificate, 2 digital two-way certificate; -1 else
  LooseNumberBool secrecy;
  char upperDevice[128];
  int32_t upperOutputChannel;
  char remoteName[128];
  int32_t
      signalType;  // 1 CVBS, 2 SDI, 3 VGA, 4 DVI, 5 HDMI, 6 YPbPr, 7 SFP, 8 KRELT, 9 dual link, 10 AHD, 11 any, 12 TVI
  int32_t lineType;  // 1 coaxial, 2 to 5 twisted pair of category 10, 17, 25 and 35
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
  LooseNumberBool active;
  int32_t format;  // always 0, VGA
};
static_assert(sizeof(AnalogMatrixInput) == 264);

struct AnalogMatrix {
  char id[128];  // the matrix's name in the table
  char name[128], model[32], userName[64], password[64];
  int32_t inputChannelCount, outputChannelCount;
  AnalogMatrixInput* inputs;  // the caller's
  int32_t inputCapacity;      // its room; the number of inputs to write
  int32_t inputCount;
  int32_t commPortIndex, commPortAddress;
  SerialAttributes serial;
  char protocol[128];
};
static_assert(sizeof(AnalogMatrix) == 584);

struct AnalogMatrixProtocol {
  char name[128], protocol[128];
};
static_assert(sizeof(AnalogMatrixProtocol) == 256);

}  // namespace Quorin
