/*
 * Reads X-ray package and waybill records from JSON and turns them back into trees, to show how
 * fixed arrays, their counts and the longer list beside them share the data.
 */
#include "zqprotocolstack/records/x_ray.h"

#include "Mapping/serial.h"
#include "zqprotocolstack/records/check_record.h"

TEST(XRay, Package) {
  Parsed<XRayPackageInfo> r(R"({"PackageTag":"t","MainViewInside":)" +
                            ListOf(40, R"({"Type":"Gun","Grade":3,"CommonGrade":0,"BoundingBox":[1,2,3,4]})") +
                            R"(,"SlaveViewInside":[{"Type":"Sword"}]})");
  // Of 40 objects the fixed array takes 32, while AllMainViewInside reaches the last. Grade 3
  // reads as -1, CommonGrade 0 as 1, and the type Sword as 0 with its word kept in TypeText.
  EXPECT_EQ(Values(r->MainViewInsideNum, r->MainViewTotal, r->AllMainViewInside[39].Type, r->MainViewInside[0].Grade,
                   r->MainViewInside[0].CommonGrade, r->SlaveViewInside[0].Type, r->SlaveViewInside[0].TypeText),
            "32 40 3 -1 1 0 Sword");
  EXPECT_EQ(TreeOf(*r)["MainViewInside"].size(), 40u);
  r->MainViewInside[0].Grade = 1;
  EXPECT_TRUE(Has(TreeOf(*r)["MainViewInside"][0], R"({"Grade":1})"));
  EXPECT_EQ(TreeOf(*r)["MainViewInside"].size(), 40u);  // the objects behind the first 32 are written, too
  // With UseLists set the objects come from the lists, where Grade is still -1 and so is left out.
  r->UseLists = 1;
  const Json::Value text = TreeOf(*r);
  EXPECT_EQ(text["MainViewInside"].size(), 40u);
  EXPECT_TRUE(Has(text["MainViewInside"][39], R"({"Type":"Gun","CommonGrade":0,"Grade":"absent"})"));
  EXPECT_TRUE(Has(text["SlaveViewInside"][0], R"({"Type":"Sword","CommonGrade":"absent"})"));
}

TEST(XRay, Waybill) {
  Parsed<WaybillInfo> r("{\"Number\":\"7\",\"IDCardInfo\":" + ListOf(20, "{\"Image\":" + ListOf(10, "{}") + "}") + "}");
  EXPECT_EQ(Values(r->IDCardInfoNum, r->IDCardInfo[15].ImageNum, r->IDCardInfo[0].Gender), "16 8 -1");
  // A count of -1 is written as the full array of 16 cards.
  r->IDCardInfoNum = -1;
  const Json::Value text = TreeOf(*r);
  EXPECT_EQ(text["IDCardInfo"].size(), 16u);
  EXPECT_TRUE(Has(text["IDCardInfo"][0], R"({"Gender":"absent","Name":"absent"})"));
}
