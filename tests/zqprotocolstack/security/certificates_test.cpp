#include "zqprotocolstack/security/certificates.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

static const std::string Subject = R"("Country":"CN","Province":"p","City":"c","Area":"a","CommonName":"n",
                                      "Organization":"o","OrganizationUnit":"u",)";

TEST(Certificates, Create) {
  CertCreateInput in = {0, 1, "alias", 11, 365, "CN", "p", "c", "a", "n", "o", "u", "RSA", 4294967295};
  const std::string rest = Subject + R"("Alias":"alias","UsefulLife":365,"PubKeyAlg":"RSA","CreationType":4294967295,)";
  EXPECT_EQ(Call<CReqCreateCert>(in), "DigitalCertificate.createCert " +
                                          Line("{" + rest + R"("Type":"SelfSign","DigitalCertificateType":"GM"})"));
  in.Type = 12;
  in.DigitalCertificateType = 0;
  EXPECT_EQ(Call<CReqCreateCert>(in), "DigitalCertificate.createCert " + Line("{" + rest + R"("Type":""})"));

  CReqCreateCert create;
  EXPECT_TRUE(Accepts(create, R"({"result":true,"params":{"Type":"AdminCert","EffectiveDate":"2024-01-05 03:04:05",
      "ExpirationDate":"2025-01-05 03:04:05","CertSN":"s","RealCertSN":"r","DeviceIdentifier":"d","From":3}})"));
  const CertCreateOutput& r = create.m_stuOut;
  EXPECT_EQ(Values(r.dwSize, r.Type, r.EffectiveDate.Year, r.ExpirationDate.Year, r.CertSN, r.RealCertSN,
                   r.DeviceIdentifier, r.From),
            "340 2 2024 2025 s r d 3");
  EXPECT_EQ(create.Deserialize(R"({"result":true,"params":{"Type":"CRL"}})", 0), 0);
  EXPECT_EQ(r.Type, 0);
  EXPECT_EQ(create.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

TEST(Certificates, Export) {
  EXPECT_EQ(Call<CReqExportCert>({0, 2, "s"}),
            "DigitalCertificate.exportCert " + Line(R"({"CertSN":"s","DigitalCertificateType":"General"})"));
  CReqExportCert get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Cert":")" + std::string(1599, 'x') + "\"}}"));
  EXPECT_EQ(get.m_stuOut.Cert, std::string(1599, 'x'));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{"Cert":")" + std::string(1600, 'x') + "\"}}"));
}

TEST(Certificates, Request) {
  CertRequestInfo in = {0, 2, 7, "CN", "p", "c", "a", 1, 1, "n", "o", "u", 3};
  EXPECT_EQ(Written(in), Line("{" + Subject + R"("Type":"DataAuthCert","Form":7,"NetworkType":"02",
                                           "DigitalCertificateType":"GM","PubKeyType":2})"));
  in.Type = in.DigitalCertificateType = in.PubKeyType = 0;
  in.NetworkType = 2;
  EXPECT_EQ(Written(in), Line("{" + Subject + R"("Form":7})"));

  const Parsed<CertSigningRequestInfo> r(
      R"({"ReqInfo":"AQID","SigInfo":"i","SigAlg":"a","CACertSN":"s","Issuer":"u"})");
  EXPECT_EQ(Values(r.record->ReqInfoLen, r.record->ReqInfo[2], r.record->SigInfo, r.record->SigAlg, r.record->CACertSN,
                   r.record->Issuer),
            "3 3 i a s u");
}

TEST(Certificates, Import) {
  const uint8_t bytes[] = {1, 2, 3};
  CertImportInfo in = {.Type = 2,
                       .Cert = bytes,
                       .CertLen = 3,
                       .ActiveCert = {1},
                       .UserName = "admin",
                       .DigitalCertificateType = 1,
                       .KeyLen = 2,
                       .Key = bytes,
                       .KeyPassword = {'p'},
                       .KeyPasswordLen = 1,
                       .ServerName = {2, 5, 1},
                       .ServerNameNum = 3};
  const std::string head = R"({"Type":"AdminCert","Cert":"AQID","UserName":"admin","DigitalCertificateType":)";
  EXPECT_EQ(Written(in), Line(head + "\"GM\"}"));
  in.DigitalCertificateType = 2;
  EXPECT_EQ(Written(in), Line(head + R"("General","Key":"AQI=","KeyPassword":"cA==","ActiveCert":true,
                                                     "ServerName":["HTTPs","802.1x"]})"));
  in.ServerName[1] = 0;
  EXPECT_TRUE(Has(TreeOf(in), R"({"ServerName":["General"]})"));

  const Context context{false};
  const auto packs = [&](auto record) {
    Json::Value tree;
    return Map(Fields(&tree, context), record);
  };
  EXPECT_TRUE(packs(in));
  in.KeyPasswordLen = 65;
  EXPECT_FALSE(packs(in));
  in.KeyPasswordLen = in.CertLen = 0;
  EXPECT_FALSE(packs(in));
  EXPECT_FALSE(packs(CrlUploadInfo{}));
  EXPECT_EQ(Written(CrlUploadInfo{0, 3, bytes, 2}), Line(R"({"CRL":"AQID","DigitalCertificateType":"General"})"));
}

TEST(Certificates, List) {
  const Parsed<CertListInfo> parsed(R"({"List":[{"PubKeyType":0,"CertUse":5,"Type":"CACert"},)" +
                                    ListOf(9, "{}").substr(1) + "}");
  const CertListInfo& r = *parsed.record;
  EXPECT_EQ(Values(r.count, r.List[0].PubKeyType, r.List[0].CertUse, r.List[0].Type, r.List[1].PubKeyType),
            "8 1 5 1 0");
}
