// The appraisal of a hospital, with details such as its questions, scores and times.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct AppraiseItem {
  char AppraiseID[64], AppraiseQuestion[512];
  int32_t TotalScore, EvaluationScore;
  uint8_t Reserved[64];
};
static_assert(sizeof(AppraiseItem) == 648);
void Map(Fields f, AppraiseItem& r);

// Maps the members about the appraisal, for the event "HospitalAppraise" and for the alarm of the same name.
template <class T> void MapAppraisal(Fields f, T& r) {
  f.plusOne("Status", r.Status);
  f("DevID", r.DevID);
  f("AppraiseRequestID", r.AppraiseRequestID);
  MapUtcSeconds(f["AppraiseUTC"], r.AppraiseUTC);
  MapUtcSeconds(f["DeliveryUTC"], r.DeliveryUTC);
  f("TemplateID", r.TemplateID);
  f("AppraiseLists", r.AppraiseLists, r.AppraiseListsNum);
}

}  // namespace Quorin
