// The certificates of a device: requests to create and export them, and records to sign, import, list and revoke them.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names CertTypeNames =
    ",CACert,AdminCert,IdentityAuthCert,DataAuthCert,RemoteIdentityAuthCert,RemoteDataAuthCert";
inline constexpr Names AnyCertTypeNames =
    ",CACert,AdminCert,IdentityAuthCert,DataAuthCert,RemoteIdentityAuthCert,RemoteDataAuthCert,CRL,DefRootCACert,"
    "DefSubCACert,Default,SelfSign";

struct CertCreateInput {
  uint32_t dwSize;
  int32_t DigitalCertificateType;  // 1 GM, 2 general; others not written
  char Alias[64];
  int32_t Type;  // code of AnyCertTypeNames
  int32_t UsefulLife;
  char Country[4], Province[64], City[64], Area[64], CommonName[160], Organization[64], OrganizationUnit[64];
  char PubKeyAlg[64];
  uint32_t CreationType;
};
static_assert(sizeof(CertCreateInput) == 632);
void Map(Fields f, CertCreateInput& r);

struct CertCreateOutput {
  uint32_t dwSize;
  int32_t Type;  // code of CertTypeNames
  DateTime EffectiveDate, ExpirationDate;
  char CertSN[40], RealCertSN[80], DeviceIdentifier[160];
  int32_t From;
};
static_assert(sizeof(CertCreateOutput) == 340);
bool Map(Fields f, CertCreateOutput& r);

struct CertExportInput {
  uint32_t dwSize;
  int32_t DigitalCertificateType;  // 1 GM, 2 general; others not written
  char CertSN[40];
};
static_assert(sizeof(CertExportInput) == 48);
void Map(Fields f, CertExportInput& r);

struct CertExportOutput {
  uint32_t dwSize;
  char Cert[1600];  // if the certificate doesn't fit, the request fails
};
static_assert(sizeof(CertExportOutput) == 1604);
bool Map(Fields f, CertExportOutput& r);

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct CertRequestInfo {
  uint32_t dwSize;
  int32_t Type;  // 1 "IdentityAuthCert", 2 "DataAuthCert"; others not written
  int32_t Form;
  char Country[4], Province[64], City[64], Area[64];
  int32_t NetworkType;             // 0 "01", 1 "02"; others not written
  int32_t DigitalCertificateType;  // 1 GM, 2 general; others not written
  char CommonName[160], Organization[64], OrganizationUnit[64];
  int32_t PubKeyType;  // the number in the JSON plus 1; not written if below 1
};
static_assert(sizeof(CertRequestInfo) == 508);
void Map(Fields f, CertRequestInfo& r);

struct CertSigningRequestInfo {
  uint32_t dwSize;
  int32_t ReqInfoLen;
  uint8_t ReqInfo[1600];
  char SigInfo[1024], SigAlg[64], CACertSN[40], Issuer[512];
};
static_assert(sizeof(CertSigningRequestInfo) == 3248);
bool Map(Fields f, CertSigningRequestInfo& r);

struct CertImportInfo {
  uint32_t dwSize;
  int32_t Type;         // code of CertTypeNames
  const uint8_t* Cert;  // the caller's buffer; must not be null or empty
  int32_t CertLen;
  Bool ActiveCert;
  char UserName[64];  // only written if Type is 2
  // 1 GM, 2 general; others not written. Only if it is 2, ActiveCert, the key, its password and the server names are
  // written.
  int32_t DigitalCertificateType;
  int32_t KeyLen;
  const uint8_t* Key;  // the caller's buffer
  uint8_t KeyPassword[64];
  int32_t KeyPasswordLen;
  // 0 "General", 1 "802.1x", 2 "HTTPs"; others not written. If one of the codes is 0, only "General" is written.
  int32_t ServerName[8];
  int32_t ServerNameNum;
};
static_assert(sizeof(CertImportInfo) == 208);
bool Map(Fields f, CertImportInfo& r);

struct CertListEntry {
  int32_t Type;  // code of CertTypeNames
  DateTime EffectiveDate, ExpirationDate;
  char CertSN[40], DeviceIdentifier[160], RealCertSN[80];
  int32_t PubKeyType;  // the number in the JSON plus 1; 0 if missing
  int32_t CertUse;
  uint8_t Reserved[936];
};
static_assert(sizeof(CertListEntry) == 1276);
struct CertListInfo {
  uint32_t dwSize;
  int32_t count;
  CertListEntry List[8];
};
static_assert(sizeof(CertListInfo) == 10216);
void Map(Fields f, CertListInfo& r);

struct CrlUploadInfo {
  uint32_t dwSize;
  int32_t CRLLen;
  const uint8_t* CRL;              // the caller's buffer; must not be null or empty
  int32_t DigitalCertificateType;  // 1 GM, 2 general; others not written
};
static_assert(sizeof(CrlUploadInfo) == 24);
bool Map(Fields f, CrlUploadInfo& r);

struct CReqCreateCert : Request<"DigitalCertificate.createCert", CertCreateInput, CertCreateOutput> {};
struct CReqExportCert : Request<"DigitalCertificate.exportCert", CertExportInput, CertExportOutput> {};

}  // namespace Quorin
