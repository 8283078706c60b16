// Shows what a network layer does with a request: it sends the request's text to the device, and passes the reply to
// the request.
#include <quorin/zqprotocolstack/parking/parking_control.h>

#include <cstdio>
#include <memory>

int main() {
  Quorin::CReqParkingControlSetParkInfo request;
  Quorin::NET_IN_PARKINGCONTROL_SET_PARK_INFO free = {};
  free.dwSize = sizeof free;
  free.count = 2;
  free.ScreenIndex[1] = 1;
  free.FreeParkNum[0] = 17;
  request.SetRequest({1187345, 4, 0}, free);

  int length = 0;
  const std::unique_ptr<char[]> text(request.Serialize(&length));
  std::printf("To the device: %s", text.get());

  const char reply[] = R"({"id":4,"session":1187345,"result":false,"error":{"code":268632321,"message":"busy"}})";
  std::printf("Its reply: %s\nError 0x%08x\n", reply, unsigned(request.Deserialize(reply, sizeof reply - 1)));
}
