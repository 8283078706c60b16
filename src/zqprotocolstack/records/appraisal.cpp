#include "zqprotocolstack/records/appraisal.h"

namespace Quorin {

void Map(Fields f, AppraiseItem& r) {
  f("AppraiseID", r.AppraiseID);
  f("AppraiseQuestion", r.AppraiseQuestion);
  f("TotalScore", r.TotalScore);
  f("EvaluationScore", r.EvaluationScore);
}

}  // namespace Quorin
