#include "zqprotocolstack/drones/telemetry.h"

#include "zqprotocolstack/drones/check_frames.h"

// What one frame tells, as a record.
template <class T> struct Told {
  Told(int message, const Bytes& payload) {
    const Bytes frame = Frame(message, payload);
    NET_NOTIFY_UAVINFO info;
    EXPECT_TRUE(notification.DecodeUAVInfo(frame.data(), int(frame.size())));
    notification.GetUAVInfo(info);
    type = info.emType;
    EXPECT_EQ(info.nInfoSize, sizeof(T));
    record = static_cast<const T*>(info.pInfo);
  }
  const T* operator->() const { return record; }
  CReqNotifyUAVInfo notification;
  EM_UAV_INFO_TYPE type;
  const T* record;
};

TEST(DroneTelemetry, Records) {
  using u8 = uint8_t;
  const Told<NET_UAV_HEARTBEAT> beat(0, Payload(5, u8(2), u8(3), u8(0x81), u8(8), u8(3)));
  EXPECT_EQ(Values(beat.type, beat->nFlightMode, beat->nVehicleType, beat->nSystemStatus, beat->bArmed, beat->bTest),
            "1 105 2 0 1 0");
  const Told<NET_UAV_SYS_STATUS> status(
      1, Payload(0x80000001u, 0x80000000u, 1, int16_t(0), uint16_t(65535), int16_t(-2), int16_t(0), int16_t(0),
                 int16_t(0), int16_t(2), int16_t(3), int16_t(4), u8(255)));
  const auto& s = status->stuSensors;
  EXPECT_EQ(Values(status->nSensorCount, s[0].nSensor, s[0].bEnabled, s[0].bHealthy, s[1].nSensor, s[1].bEnabled,
                   s[1].bHealthy),
            "2 1 0 1 32 1 0");
  EXPECT_EQ(Values(status->nBatteryVoltage, status->nBatteryCurrent, status->nErrorsCount2, status->nErrorsCount3,
                   status->nErrorsCount4, status->nBatteryRemaining),
            "65535 -2 2 3 4 255");
  const Told<NET_UAV_SYS_TIME> time(2, Payload(uint64_t(1704164645000000), 7));
  EXPECT_EQ(Values(time->stuTime.Year, time->stuTime.Second, time->nTimeSinceBoot), "2024 5 7");
  EXPECT_EQ(Told<NET_UAV_SYS_TIME>(2, Payload(uint64_t(999999), 7))->stuTime.Year, 0);
  const Told<NET_UAV_GPS_RAW> gps(
      24, Payload(uint64_t(0), 0, 0, 0, int16_t(-1), int16_t(2), int16_t(3), int16_t(4), u8(5), u8(6)));
  EXPECT_EQ(Values(gps->nHorizontalDilution, gps->nVerticalDilution, gps->nVelocity, gps->nCourse, gps->nFixType,
                   gps->nVisible),
            "-1 2 3 4 5 6");
  Bytes satellites(101);
  for (int i = 0; i < 5; ++i) satellites[size_t(20 * i + 3)] = u8(10 + i);
  const Told<NET_UAV_GPS_STATUS> seen(25, satellites);
  const NET_UAV_SATELLITE& third = seen->stuSatellites[2];
  EXPECT_EQ(Values(third.nPRN, third.bUsed, third.nElevation, third.nAzimuth, third.nSNR), "10 1 12 13 14");
  const Told<NET_UAV_ATTITUDE> attitude(30, Payload(0, 3.14159274f, -1.57079637f, 0.f));
  EXPECT_EQ(Values(attitude->fRoll, attitude->fPitch, attitude->fYaw), "180 -90 0");
  const Told<NET_UAV_GLOBAL_POSITION> position(
      33, Payload(1, 305000000, -1205000000, 129, -19, int16_t(2), int16_t(-3), int16_t(4), uint16_t(36000)));
  EXPECT_EQ(Values(position->fLatitude, position->fLongitude, position->nAltitude, position->nRelativeAltitude,
                   position->nVelocity[1], position->nHeading, position->nTimeSinceBoot),
            "30.5 -120.5 12 -1 -3 36000 1");
  EXPECT_EQ(Told<NET_UAV_MISSION_CURRENT>(42, Payload(uint16_t(40000)))->nSeq, 40000);
  EXPECT_EQ(Told<NET_UAV_MISSION_REACHED>(46, Payload(uint16_t(8))).type, UAVInfoMissionReached);
  EXPECT_EQ(Told<NET_UAV_RC_CHANNELS>(65, Bytes(42, 77))->nRSSI, 77);
  const Told<NET_UAV_VFR_HUD> hud(74, Payload(9.f, 1.5f, 2.5f, 3.5f, 0));
  EXPECT_EQ(Values(hud->fGroundSpeed, hud->fAltitude, hud->fClimbRate), "1.5 2.5 3.5");
  const Told<NET_UAV_COMMAND_ACK> ack(77, Payload(uint16_t(400), u8(4)));
  EXPECT_EQ(Values(ack->wCommand, ack->byResult), "400 4");
  const Told<NET_UAV_MOUNT_STATUS> mount(158, Payload(100, -250, 300, u8(9), u8(1), u8(2), u8(3)));
  EXPECT_EQ(Values(mount->fPointingA, mount->fPointingB, mount->fPointingC, mount->nModes[0], mount->nModes[2]),
            "1 -2.5 3 1 3");
  const Told<NET_UAV_HOME_POSITION> home(
      242, Payload(305000000, 10000000, 55, 1.f, 2.f, 3.f, 0.f, 0.f, 0.f, 0.f, 4.f, 5.f, 6.f));
  EXPECT_EQ(Values(home->fLatitude, home->fLongitude, home->nAltitude, home->fPosition[2], home->fApproach[0]),
            "30.5 1 5 3 4");
  const Told<NET_UAV_STATUSTEXT> text(253, Payload(u8(9)) + Bytes(50, 'x'));  // its last bytes never came
  EXPECT_EQ(Values(text->nSeverity, text->szText), "0 " + std::string(50, 'x'));

  Bytes slots = Payload(-1, -2, int16_t(-3), int16_t(-4));
  for (int i = 4; i < 19; ++i) slots = slots + Payload(uint16_t(65500 + i));
  const Told<NET_UAV_BATTERY_STATUS> battery(
      147, slots + Payload(int16_t(-19), int16_t(-20), int16_t(-21), u8(222), u8(223), u8(224)));
  const int32_t* v = battery->nValues;
  EXPECT_EQ(Values(v[0], v[1], v[2], v[3], v[4], v[18], v[19], v[21], v[22], v[24]),
            "-1 -2 -3 -4 65504 65518 -19 -21 222 224");
}

TEST(DroneTelemetry, Notifications) {
  CReqNotifyUAVInfo notification;
  EXPECT_TRUE(Accepts(notification, R"({"method":"client.notifyUAVInfo","params":{"length":17}})"));
  EXPECT_EQ(notification.m_stuOut.value, 17);
  NET_NOTIFY_UAVINFO info;
  const auto decodes = [&](Bytes frame) {
    const bool good = notification.DecodeUAVInfo(frame.data(), int(frame.size()));
    notification.GetUAVInfo(info);
    return good;
  };
  EXPECT_TRUE(decodes(Frame(42, Payload(uint16_t(1)))));
  EXPECT_TRUE(decodes(Frame(175, Bytes(19))));  // known, but nothing to tell
  EXPECT_EQ(Values(info.emType, info.pInfo, info.nInfoSize), Values(0, static_cast<void*>(nullptr), 0));
  EXPECT_FALSE(decodes(Frame(4, Bytes(14))));
  EXPECT_FALSE(decodes({1, 2, 3}));
  EXPECT_FALSE(notification.DecodeUAVInfo(nullptr, 0));
}

TEST(DroneTelemetry, FlightModes) {
  const struct {
    int vehicle, custom, flight;
  } cases[] = {{1, 5, 5},  {1, 9, 0},     {1, 15, 15}, {1, 16, 0}, {2, 17, 117}, {2, 12, 0}, {10, 16, 216},
               {10, 1, 0}, {13, 13, 313}, {13, 18, 0}, {2, -1, 0}, {2, 40, 0},   {3, 1, 0}};
  for (const auto& c : cases) EXPECT_EQ(CustomModeToFlightMode(c.vehicle, c.custom), c.flight) << c.custom;
  const std::pair<int, int> back[] = {{-1, 0},   {15, 15}, {16, 0},   {108, 8}, {117, 17}, {118, 0},
                                      {216, 16}, {217, 0}, {317, 17}, {318, 0}, {400, 0}};
  for (const auto& [flight, custom] : back) EXPECT_EQ(FlightModeToCustomMode(flight), custom) << flight;
}
