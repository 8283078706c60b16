#include "zqprotocolstack/inspection/unpacking.h"

#include "zqprotocolstack/check_request.h"

TEST(Unpacking, Calls) {
  const auto check = std::make_unique<NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO>();
  *check = {.UTC = 1,
            .UTCMS = 2,
            .PackageTag = "tag",
            .RelatedImage = {{3, 4, 5}},
            .RelatedImageCount = 1,
            .AlarmTime = 6,
            .CitizenName = "name",
            .Sex = 2,
            .CitizenIDNo = "no",
            .Age = 7,
            .ContrabandClassCount = 2,
            .ProcessMode = -1,
            .Checker = "checker",
            .AlarmLocation = "here",
            .ContrabandClass = {3, 0},
            .PlaceOfDeparture = "from",
            .Destination = "to"};
  const auto request = std::make_unique<CReqXRayUploadUppackingCheck>();
  request->SetRequest({}, *check);
  EXPECT_EQ(Call(*request), "UnpackingManager.uploadUnpackingCheckInfo " + Line(R"({"CheckInfo":{"UTC":1,"UTCMS":2,
      "PackageTag":"tag","RelatedImage":[{"ImageType":3,"Offset":4,"Length":5}],"AlarmTime":6,"IdentityInfo":
      {"CitizenName":"name","Sex":"Female","CitizenIDNo":"no","Age":7},"ContrabandClass":["Gun",""],"Checker":"checker",
      "AlarmLocation":"here","PlaceOfDeparture":"from","Destination":"to"}})"));

  const auto status = std::make_unique<CReqSetWaybillStatus>();
  status->m_stuIn.Flag = 5;
  EXPECT_EQ(Call(*status), "XRayUnpackingTableManager.setWaybillStatus " + Line(R"({"Flag":5})"));
  const auto waybills = std::make_unique<CReqSetWaybillInfo>();
  waybills->m_stuIn.WaybillCount = 1;
  std::strcpy(waybills->m_stuIn.Waybills[0].Number, "no");
  EXPECT_EQ(Call(*waybills),
            "XRayUnpackingTableManager.setWaybillInfo " + Line(R"({"WaybillInfo":[{"Number":"no"}]})"));
  const auto result = std::make_unique<CReqSetUnpackingResultWithPacket>();
  std::strcpy(result->m_stuIn.Package.PackageTag, "tag");
  EXPECT_EQ(Call(*result), "XRayUnpackingTableManager.setUnpackingResultWithPacket " +
                               Line(R"({"Content":{"UnpackingResult":{"PackageTag":"tag"}}})"));
}
