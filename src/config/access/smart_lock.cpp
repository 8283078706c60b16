#include "config/access/smart_lock.h"

#include <algorithm>

#include "Mapping/binary.h"
#include "Mapping/fields.h"

namespace Quorin {

static void Map(Fields f, SmartLockCard& r) {
  f("Type", r.Type);
  f("Index", r.Index);
  f("CardNo", r.CardNo);
  f("CardType", r.CardType);
}
static void Map(Fields f, SmartLockPassword& r) {
  f("Type", r.Type);
  f("Index", r.Index);
  f("Password", r.Password);
  f("UseTime", r.UseTime);
}
static bool Map(Fields f, SmartLockFingerprint& r) {
  f("Type", r.Type);
  f("Index", r.Index);
  return !r.Data || r.Length <= 0 || SetJsonBase64Binary(f["FingerprintData"], r.Data, r.Length);
}

bool Map(Fields f, SmartLockCredentialTask& r) {
  const Fields holder = f["CredentialInfo"], methods = f["MethodInfo"], fingerprints = methods["FPInfo"];
  f("TaskID", r.TaskID);
  f("SN", r.SN);
  holder("CredentialHolder", r.CredentialHolder);
  holder("Name", r.Name);
  holder("ValidDateStart", r.ValidDateStart);
  holder("ValidDateEnd", r.ValidDateEnd);
  methods.orNull("CardInfo", r.CardInfo, r.CardInfoNum);
  methods.orNull("PwdInfo", r.PwdInfo, r.PwdInfoNum);
  fingerprints.create();
  for (uint32_t i = 0; i < std::min(uint32_t(r.FPInfoNum), 4u); ++i)
    if (!Map(fingerprints[int(i)], r.FPInfo[i])) return false;
  return true;
}

void Map(Fields f, SmartLockCredentialItem& r) {
  f("TaskID", r.TaskID);
  f("SN", r.SN);
  f("Type", r.Type);
  f("CredentialHolder", r.CredentialHolder);
  f("Index", r.Index);
}

}  // namespace Quorin
