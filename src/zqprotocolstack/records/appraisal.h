// The questions by which patients appraise a hospital, and their answers.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct AppraiseItem {
  char AppraiseID[64], AppraiseQuestion[512];
  int32_t TotalScore, EvaluationScore;
  uint8_t Reserved[64];
};
static_assert(sizeof(AppraiseItem) == 648);
void Map(Fields f, AppraiseItem& r);

}  // namespace Quorin
