// Analog matrices, and the outputs of lower matrices.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/serial.h"

namespace Quorin {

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

struct LowerMatrixOutput {
  char Name[128];
  int32_t Mode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t In[64];
  int32_t InNum;
};
static_assert(sizeof(LowerMatrixOutput) == 392);

struct LowerMatrixGroup {
  int32_t OutputNum;
  LowerMatrixOutput Outputs[32];
};
static_assert(sizeof(LowerMatrixGroup) == 12548);

struct LowerMatrix {
  int32_t GroupNum;
  LowerMatrixGroup Groups[16];
};
static_assert(sizeof(LowerMatrix) == 200772);

}  // namespace Quorin
