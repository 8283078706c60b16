/*
 * Maps the records for creating, exporting, requesting, signing, importing, listing and revoking
 * certificates to and from JSON. Members that several records share go through MapDigitalType,
 * MapSubject and MapCert. A Map that returns bool reports false if a required part is missing or
 * can't be converted, and what it mapped up to then stays in place.
 */
#include "zqprotocolstack/security/certificates.h"

#include <algorithm>

#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

// Codes start at 1 here: 1 is GM and 2 is General. Other codes, such as 0, leave the member out.
static void MapDigitalType(Fields f, int32_t& type) {
  f("DigitalCertificateType", type, Names("GM,General").from(1).omitUnnamed());
}

template <class Subject> static void MapSubject(Fields f, Subject& r) {
  f("Country", r.Country);
  f("Province", r.Province);
  f("City", r.City);
  f("Area", r.Area);
  f("CommonName", r.CommonName);
  f("Organization", r.Organization);
  f("OrganizationUnit", r.OrganizationUnit);
}

template <class Cert> static void MapCert(Fields f, Cert& r) {
  f("Type", r.Type, CertTypeNames);
  f("EffectiveDate", r.EffectiveDate);
  f("ExpirationDate", r.ExpirationDate);
  f("CertSN", r.CertSN);
  f("RealCertSN", r.RealCertSN);
  f("DeviceIdentifier", r.DeviceIdentifier);
}

void Map(Fields f, CertCreateInput& r) {
  f("Type", r.Type, AnyCertTypeNames);
  f("Alias", r.Alias);
  MapDigitalType(f, r.DigitalCertificateType);
  f("UsefulLife", r.UsefulLife);
  MapSubject(f, r);
  f("PubKeyAlg", r.PubKeyAlg);
  f("CreationType", r.CreationType);
}
bool Map(Fields f, CertCreateOutput& r) {
  // A null answer counts as a failure, not as a certificate with empty members.
  if (f.isNull()) return false;
  MapCert(f, r);
  f("From", r.From);
  return true;
}

void Map(Fields f, CertExportInput& r) {
  MapDigitalType(f, r.DigitalCertificateType);
  f("CertSN", r.CertSN);
}
bool Map(Fields f, CertExportOutput& r) {
  if (f.isNull()) return false;
  f.wholeOrEmpty("Cert", r.Cert);
  return !f.wasCut(r.Cert);  // a certificate that was cut is useless
}

void Map(Fields f, CertRequestInfo& r) {
  f("Type", r.Type, Names("IdentityAuthCert,DataAuthCert").from(1).omitUnnamed());
  f("Form", r.Form);
  f("NetworkType", r.NetworkType, Names("01,02").omitUnnamed());
  MapDigitalType(f, r.DigitalCertificateType);
  MapSubject(f, r);
  // The JSON number is one lower than the member, so 3 is written as 2. A 0 would become -1 and is
  // therefore left out when writing; reading has no such condition.
  if (f.reading() || r.PubKeyType > 0) f.plusOne("PubKeyType", r.PubKeyType);
}

bool Map(Fields f, CertSigningRequestInfo& r) {
  if (!f.has("ReqInfo")) {
    LOG(LogError, "ReqInfo is null");
    return false;
  }
  if (!GetJsonBase64Binary(f["ReqInfo"], r.ReqInfo, sizeof r.ReqInfo, r.ReqInfoLen)) return false;
  f("SigInfo", r.SigInfo);
  f("SigAlg", r.SigAlg);
  f("CACertSN", r.CACertSN);
  f("Issuer", r.Issuer);
  return true;
}

// Writes the names of the servers, or only "General" if one of the codes is 0.
static void WriteServers(Fields f, const CertImportInfo& r) {
  // As unsigned, a negative count becomes a huge one, and the minimum then holds the end within
  // the array: -1 covers all 8 codes.
  const int32_t* const end = r.ServerName + std::min(uint32_t(r.ServerNameNum), 8u);
  const bool isGeneral = std::find(r.ServerName, end, 0) != end;
  if (isGeneral) return f[0].store("General");
  // Counts the names written, not the codes seen, so skipped codes leave no gaps: 1, 5, 2 gives
  // "802.1x" at 0 and "HTTPs" at 1.
  int n = 0;
  for (const int32_t* code = r.ServerName; code < end; ++code)
    if (*code == 1 || *code == 2) f[n++].store(*code == 1 ? "802.1x" : "HTTPs");
}
bool Map(Fields f, CertImportInfo& r) {
  constexpr int32_t AdminCert = 2, General = 2;
  f("Type", r.Type, CertTypeNames);
  if (!SetJsonBase64Binary(f["Cert"], r.Cert, r.CertLen)) return false;
  if (r.Type == AdminCert) f("UserName", r.UserName);
  MapDigitalType(f, r.DigitalCertificateType);
  // For the other types the record is complete here, and a key or password in it is ignored.
  if (r.DigitalCertificateType != General) return true;
  // A length of 0 or less means that there is no key, which is no failure, unlike a missing
  // certificate.
  if (r.KeyLen > 0 && !SetJsonBase64Binary(f["Key"], r.Key, r.KeyLen)) return false;
  const int32_t length = r.KeyPasswordLen;
  // A longer length would read beyond KeyPassword. The cast keeps the comparison signed, so -1
  // passes here and means no password.
  if (length > int32_t(sizeof r.KeyPassword)) return false;
  if (length > 0 && !SetJsonBase64Binary(f["KeyPassword"], r.KeyPassword, length)) return false;
  WriteServers(f["ServerName"], r);
  f("ActiveCert", r.ActiveCert);
  return true;
}

static void Map(Fields f, CertListEntry& r) {
  MapCert(f, r);
  f.plusOne("PubKeyType", r.PubKeyType);
  f("CertUse", r.CertUse);
}
void Map(Fields f, CertListInfo& r) { f("List", r.List, r.count); }

bool Map(Fields f, CrlUploadInfo& r) {
  MapDigitalType(f, r.DigitalCertificateType);
  return SetJsonBase64Binary(f["CRL"], r.CRL, r.CRLLen);
}

}  // namespace Quorin
