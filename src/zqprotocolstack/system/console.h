// Runs commands in the console of a device, and reads the lines that they print.
#pragma once
#include <string>

#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_CONSOLE_RUNCMDSYNC {
  uint32_t dwSize;
  char command[256];
};
static_assert(sizeof(NET_IN_CONSOLE_RUNCMDSYNC) == 260);
void Map(Fields f, NET_IN_CONSOLE_RUNCMDSYNC& r);
// Reading fills Buf with the lines that the command prints, separated by line feeds, and cut if Buf is too small.
// RetLen includes the terminator. It is 0 if there are no lines.
struct NET_OUT_CONSOLE_RUNCMDSYNC {
  uint32_t dwSize;
  int32_t BufSize;
  int32_t RetLen;
  char* Buf;  // the caller's buffer, with `BufSize` bytes
};
static_assert(sizeof(NET_OUT_CONSOLE_RUNCMDSYNC) == 24);
bool Map(Fields f, NET_OUT_CONSOLE_RUNCMDSYNC& r);
struct CReqRunConsoleCmdSync : Request<"console.runCmdSync", NET_IN_CONSOLE_RUNCMDSYNC, NET_OUT_CONSOLE_RUNCMDSYNC> {};

struct NET_NOTIFY_CONSOLEASYNCRESULT {
  uint32_t Length;
  const char* Text;
  uint8_t Reserved[1032];
};
// Runs a command, and collects the lines that the device sends in notifications.
class CReqConsoleAsyncResultAttach : public Attach<"console.attachAsyncResult", "client.notifyConsoleAsyncResult",
                                                   NoRecord, One<"cmd", char[256]>, Proc::Id> {
 public:
  // Returns all lines so far. Text belongs to the request and is valid until the next notification.
  NET_NOTIFY_CONSOLEASYNCRESULT GetText() const { return {uint32_t(m_strText.size()), m_strText.c_str(), {}}; }

 protected:
  bool ReadNotice(const Json::Value& params) override;

 private:
  std::string m_strText;
};

struct ConsoleSubscription {
  uint32_t proc;  // the result of GetProc of the request that subscribed
  char cmd[256];
};
void Map(Fields f, ConsoleSubscription& r);
struct CReqDetachConsoleAsyncResult : Request<"console.detachAsyncResult", ConsoleSubscription> {};

}  // namespace Quorin
