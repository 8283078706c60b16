#include "zqprotocolstack/traffic/radar_objects.h"

#include "zqprotocolstack/check_request.h"

TEST(RadarObjects, Objects) {
  EXPECT_EQ(Call<CReqTrafficRadarFactoryInstance>({3}), "trafficRadar.factory.instance " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CReqTrafficRadarDestory>({}), "trafficRadar.destroy null\n");
  NET_TRAFFICRADAR_OBJECT_INFO few[4] = {};
  CReqTrafficRadarGetObject get;
  get.m_stuOut = {.objectsMax = 4, .objects = few};
  EXPECT_EQ(Call(get), "trafficRadar.getObject null\n");
  get.m_stuOut = {.objectsMax = 4, .objects = few};
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"objects":)" +
                               ListOf(10, R"({"ID":1,"VerticalPos":2,"HorizontalPos":3,"ObjectLen":4})") + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.objectsNum, few[3].ID, few[3].VerticalPos, few[3].HorizontalPos, few[3].ObjectLen),
            "4 1 2 3 4");

  NET_TRAFFICRADAR_OBJECT_INFO_EX all[2] = {};
  CReqTrafficRadarGetObjectEx more;
  EXPECT_EQ(Call(more), "trafficRadar.getObjectEx null\n");
  more.m_stuOut = {.objectsMax = 2, .objects = all};
  EXPECT_TRUE(Accepts(more, R"({"result":true,"params":{"objectNum":9,"objects":[{"ID":1,"BelongId":2,"ObjectType":62,
      "RadarObjAtt":4,"RadarObjSource":5,"VideoObjAtt":6,"VerticalPos":7,"HorizontalPos":8,"ObjectLen":9,"SpeedX":1.5,
      "SpeedY":2.5},{"ObjectType":63}]}})"));
  EXPECT_EQ(Values(more.m_stuOut.objectNum, more.m_stuOut.objectsNum, all[1].ObjectType), "9 2 -1");
  EXPECT_EQ(Values(all->ID, all->BelongId, all->ObjectType, all->RadarObjAtt, all->RadarObjSource, all->VideoObjAtt,
                   all->VerticalPos, all->HorizontalPos, all->ObjectLen, all->SpeedX, all->SpeedY),
            "1 2 62 4 5 6 7 8 9 1.5 2.5");
}
