// Tours: the views that the splits, spot outputs and monitors of a device show in turn.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct MatrixTourView {
  int32_t ViewMode;
  uint32_t ViewParam;
};
static_assert(sizeof(MatrixTourView) == 8);

struct MatrixTourGroup {
  Bool Enable;
  int32_t TourPeriod;
  CountOrNone ViewNum;
  MatrixTourView Views[16];
};
static_assert(sizeof(MatrixTourGroup) == 140);

struct MatrixTourInfo {  // "SplitTour"
  CountOrNone SupportNum;
  uint8_t Support[16];
  CountOrNone GroupNum;
  MatrixTourGroup Groups[4];
};
static_assert(sizeof(MatrixTourInfo) == 584);

struct SpotMatrixInfo : MatrixTourInfo {};  // "SpotMatrix": the tours of the spot outputs

struct MonitorTourMask {
  uint32_t dwSize;
  int32_t SplitMode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t Count;
  int32_t Values[64];
};
static_assert(sizeof(MonitorTourMask) == 268);

struct MonitorTourConfig {
  uint32_t dwSize;
  Bool Enable;
  int32_t Interval;
  int32_t MaskCount;
  MonitorTourMask Masks[32];
  int32_t CollectionCount;
  char Collections[64][64];
};
static_assert(sizeof(MonitorTourConfig) == 12692);

}  // namespace Quorin
