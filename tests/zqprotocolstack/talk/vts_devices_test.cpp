#include "zqprotocolstack/talk/vts_devices.h"

#include "zqprotocolstack/check_request.h"

TEST(VtsDevices, Lists) {
  const std::string device =
      R"({"DevType":"VTA","AccessMode":"IP","IPMode":{"IP":"a","Port":1,"Username":"b","Password":"c"},
      "AutoRegMode":{"DevID":"d"},"Detail":{"DevName":"e","Model":"f","ParentID":"g"},"VTOInfoDetail":{"Enable":true,
      "MiddleNumber":"h","MachineAddress":"i","RingFile":"j","RingVolume":2,"RtspPort":3,"LockNumber":4,"UnlockDtmf1":"k",
      "UnlockDtmf2":"l","LinkIPC":"m","SN":"n","VTOName":"o","Type":"p"}})";
  const auto found = std::make_unique<NET_OUT_VTS_FIND_DEVICE>();
  Read(Tree(R"({"IsCompleted":true,"Info":[)" + device + R"(,{"DevType":"vto"}]})"), *found);
  EXPECT_EQ(Values(found->nCount, found->bIsCompleted, found->stuDevices[1].emDevType), "2 1 0");
  const auto add = std::make_unique<NET_IN_VTS_ADD_DEVICE>();
  add->nCount = 1;
  add->stuDevices[0] = found->stuDevices[0];
  Json::Value written;
  Write(written, *add);
  EXPECT_EQ(Json::Write(written), Line("{\"AddInfo\":[" + device + "]}"));
  EXPECT_EQ(Call<CReqTransferHospitalHostResult>(
                {.nOperator = 1, .bResult = {2}, .szSrcHostCode = "s", .szDestHostCode = "d"}),
            "VTSManager.transferResult " +
                Line(R"({"DestHostCode":"d","ErrorInfo":"","Operator":1,"Result":true,"SrcHostCode":"s"})"));
}
