#include "zqprotocolstack/display/wall_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(WallManager, Walls) {
  MonitorWallAddInput wall = {};
  std::strcpy(wall.monitorWall.Name, "w");
  CReqMonitorWallManagerAddMonitorWall add;
  add.SetRequest({}, wall);
  EXPECT_TRUE(Has(Tree(Sent(add)), R"({"params":{"monitorWall":{"Name":"w","Enable":true,"Blocks":"absent"}}})"));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"channel":4}})"));
  EXPECT_EQ(add.m_stuOut.channel, 4u);

  CReqMonitorWallManagerRemove remove;
  remove.m_stuIn.count = -1;
  EXPECT_EQ(Tree(Sent(remove))["params"]["names"].size(), 32u);
  int length;
  remove.m_stuIn.count = 0;
  EXPECT_FALSE(remove.Serialize(&length));
}

TEST(WallManager, Enable) {
  CReqMonitorWallManagerSetEnable set;
  int length;
  EXPECT_FALSE(set.Serialize(&length));
  set.m_stuIn.count = 2;
  set.m_stuIn.items[1] = {0, {2}, "b"};
  EXPECT_EQ(Call(set), "monitorWallManager.setEnable " + Line(R"({"names":["","b"],"enable":[false,true]})"));

  CReqMonitorWallManagerGetEnable get;
  EXPECT_FALSE(get.Serialize(&length));
  get.m_stuIn.count = -1;
  EXPECT_EQ(Call(get), "monitorWallManager.getEnable " + Line(R"({"names":null})"));
  get.m_stuIn.count = 1;
  EXPECT_EQ(Call(get), "monitorWallManager.getEnable " + Line(R"({"names":[""]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"names":["a","b"],"enable":[false,true]}})"));
  const MonitorWallEnableList& r = get.m_stuOut;
  EXPECT_EQ(Values(r.count, r.items[0].name, r.items[0].enable, r.items[1].name, r.items[1].enable), "2 a 0 b 1");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"names":["a","b","c"],"enable":[false,true]}})"));
  EXPECT_EQ(r.count, 0);
}

TEST(WallManager, Caps) {
  CReqMonitorWallManagerGetCaps get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":{"MonitorWallCount":1,"SupportPostil":true,
    "OSDCaps":{"TimeOSD":{"MaxNum":2,"Pattern":["Row","row","Column"],"SubtitleCrossScreen":{"Mode":["Vertical"]}},
               "TextOSD":{"MaxNum":3,"RollMode":["B2T"],"RollOSDMaxNum":4},"MaxNum":5,"Type":["TimeOSD"],
               "Font":{"Default":["simHei"],"AlphaRange":[10],"FileUploadSizeLimit":6},"TextAlign":["Right"]},
    "BackgroundCaps":{"Format":["bmp"],"DeleteFilePath":"/d","FileUploadSizeLimit":7},"RedundantCaps":{"Support":true},
    "VOCaps":{"WinAlignHeight":8,"WinMirrorCaps":{"MirrorModes":[9]},"WinFillCaps":{"Support":true,"FillModes":[1,2]}},
    "SupportPhysicalCoordinate":true}}})"));
  const MonitorWallManagerCaps& r = get.m_stuOut.value;
  EXPECT_EQ(Values(r.MonitorWallCount, r.SupportPostil, r.TimeOSDMaxNum, r.TimeOSDPattern[0], r.TimeOSDPattern[1],
                   r.TimeOSDPattern[2], r.SubtitleMode[0], r.TextOSDMaxNum, r.RollMode[0], r.RollOSDMaxNum),
            "1 1 2 1 0 2 2 3 4 4");
  EXPECT_EQ(Values(r.OSDMaxNum, r.OSDType[0], r.Font[0], r.FontAlphaRange[0], r.FontUploadSizeLimit, r.TextAlign[0]),
            "5 2 2 10 6 3");
  EXPECT_EQ(Values(r.BackgroundFormat[0], r.DeleteFilePath, r.FileUploadSizeLimit, r.SupportRedundancy,
                   r.WinAlignHeight, r.MirrorModes[0], r.SupportFill, r.FillModes[1], r.SupportPhysicalCoordinate),
            "2 /d 7 1 8 9 1 2 1");
}

TEST(WallManager, CompositeCaps) {
  CReqMonitorWallManagerGetCompositeCaps get;
  int length;
  get.SetRequest({}, {0, 2, {5, 6}, {3, 0}});
  EXPECT_FALSE(get.Serialize(&length));
  get.m_stuIn.layout[1] = 2;
  EXPECT_EQ(Call(get), "monitorWallManager.getCompositeCaps " + Line(R"({"channels":[5,6],"layout":"3x2"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":{"Modes":["Split1","Free2"],"MaxFreeWindow":7}}})"));
  EXPECT_EQ(Values(get.m_stuOut.modeCount, get.m_stuOut.modes[0], get.m_stuOut.modes[1], get.m_stuOut.MaxFreeWindow),
            "2 1 2002 7");
}
