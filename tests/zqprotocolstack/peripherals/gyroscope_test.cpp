#include "zqprotocolstack/peripherals/gyroscope.h"

#include "zqprotocolstack/check_request.h"

TEST(Gyroscope, Gyroscope) {
  CAttachGyro attach;
  EXPECT_EQ(Call(attach), "Gyro.attach null\n");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyGyroData","params":{"SID":4,"Data":{"AngularSpeedX":1.5,
      "AngularSpeedY":2.5,"AngularSpeedZ":3.5,"AccelX":4.5,"AccelY":5.5}}})"));
  const NET_GYRO_DATA& r = attach.m_stuNotice.value;
  EXPECT_EQ(Values(attach.m_nSID, r.AngularSpeedX, r.AngularSpeedY, r.AngularSpeedZ, r.AccelX, r.AccelY, r.AccelZ),
            "4 1.5 2.5 3.5 4.5 5.5 0");
}
