#include "zqprotocolstack/devices/ic_card.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/devices/infrared.h"

TEST(IcCard, Cards) {
  CReqGetDriverInfo driver;
  EXPECT_TRUE(Accepts(driver, R"({"result":true,"params":{"info":{"Time":86400,"DriverName":"n","DriverID":"i",
      "CertificateID":"c","Organize":"o","UsefulLife":1,"DriverCode":"d","Type":"Signout"}}})"));
  const NET_OUT_ICCARD_GET_DRIVER_INFO& r = driver.m_stuOut;
  EXPECT_EQ(Values(r.Time.Day, r.DriverName, r.DriverID, r.CertificateID, r.Organize, r.UsefulLife.Second, r.DriverCode,
                   r.Type),
            "2 n i c o 1 d 2");
  CReqGetVehicleInfo vehicle;
  EXPECT_TRUE(Accepts(vehicle, R"({"result":true,"params":{"UTC":3,"Plate":"p","PlateType":"t","DriverCode":"d",
      "DriverID":"i","VehicleVIN":"v","PulseFactor":4}})"));
  const NET_OUT_ICCARD_GET_VEHICLE_INFO& v = vehicle.m_stuOut;
  EXPECT_EQ(Values(v.UTC.Second, v.Plate, v.PlateType, v.DriverCode, v.DriverID, v.VehicleVIN, v.PulseFactor),
            "3 p t d i v 4");

  CReqICRGetState filter;
  EXPECT_TRUE(Accepts(filter, R"({"result":true,"params":{"info":{"State":1,"Type":"IR"}}})"));
  EXPECT_TRUE(Accepts(filter, R"({"result":true,"params":{"info":{"Type":"CPL"}}})"));
  EXPECT_EQ(Values(filter.m_stuOut.State, filter.m_stuOut.Type), "-1 3");
}
