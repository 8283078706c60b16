// Connects to a device, logs in, and prints the first event that the device reports. Here a server in this program
// plays the device.
#include <quorin/TPLayer/tcp_client.h>
#include <quorin/TPLayer/tcp_server.h>
#include <quorin/Texts/dictionary.h>
#include <quorin/zqprotocolstack/stream/devices/sensors.h>
#include <quorin/zqprotocolstack/stream/listener.h>

#include <condition_variable>
#include <cstdio>
#include <cstring>

using namespace Quorin;
using namespace Quorin::DEV_IVIR;

// Sends and receives messages. In this example a message is a line; real devices put messages into frames of their own.
class Connection : ITPListener {
 public:
  explicit Connection(TPPollThreadPool& pool) : socket(&pool, 4096, this) {}

  void Send(const char* text) { socket.Send(-1, text, int32_t(std::strlen(text))); }
  void Send(IPDU& request) {
    int length;
    Send(std::unique_ptr<char[]>(request.Serialize(&length)).get());
  }
  // Starts TLS. Call it right after Connect; OpenSSL must be loaded (OpensslMgr).
  bool Secure() {
    socket.EnableTls(true);
    const bool isSecure = socket.StartTls(0, {}) == 1;
    const std::lock_guard lock(mutex_);
    received_.clear();  // data that arrived before TLS may be forged
    return isSecure;
  }
  // Waits for the next line. When the connection is lost, returns what has arrived of it, mostly an empty string.
  std::string Receive() {
    std::unique_lock lock(mutex_);
    size_t end;
    changed_.wait(lock, [&] {
      end = received_.find('\n');
      return end != received_.npos || lost_;
    });
    const std::string line = received_.substr(0, end);
    received_.erase(0, line.size() + 1);
    return line;
  }

 private:
  int32_t OnData(void*, int32_t, char* data, int32_t length) override {
    const std::lock_guard lock(mutex_);
    received_.append(data, size_t(length));
    changed_.notify_all();
    return 0;
  }
  int32_t OnSendDone(void*, int32_t, int32_t, int32_t, int32_t) override { return 0; }
  int32_t OnDisconnect(void*, int32_t) override {
    const std::lock_guard lock(mutex_);
    lost_ = true;
    changed_.notify_all();
    return 0;
  }

  std::mutex mutex_;
  std::condition_variable changed_;
  std::string received_;
  bool lost_ = false;

 public:
  TPTCPClient socket;  // the last member, so that it is closed before the others are destroyed
};

// This is how to declare a request that the library doesn't have. The login is only an example: each kind of device has
// its own. Send names and passwords only over TLS (see Secure).
struct Account {
  char name[32], password[32];
};
void Map(Fields f, Account& r) {
  f("userName", r.name);
  f("password", r.password);
}
struct CReqLogin : Request<"session.login", Account, One<"session", uint32_t>> {};

// The device's replies to the login and to the two steps of the subscription. The first event comes with the last one.
constexpr const char* Replies[] = {
    R"({"id":1,"result":true,"params":{"session":1187345}})", R"({"id":2,"result":5})",
    R"({"id":3,"result":true})"
    "\n"
    R"({"method":"client.notifyEventStream","params":{"eventList":[)"
    R"({"Action":"Start","Code":"TemperatureAlarm","Data":{"Name":"Hall","Current":71.5},"Index":0}]}})"};

class Device : public TPTCPServer {
 public:
  explicit Device(TPPollThreadPool& pool) : TPTCPServer(&pool, nullptr), client_(pool) {}
  ~Device() override { StopListening(); }

 private:
  int32_t OnAccept(void*, int32_t sock, int32_t connId, const char* ip, int32_t port) override {
    client_.socket.Attach(sock, connId, ip, port);
    for (const char* reply : Replies) {
      client_.Receive();
      client_.Send(reply);
      client_.Send("\n");
    }
    return 0;
  }

  Connection client_;
};

int main() {
  TPPollThreadPool pool;
  pool.Start(1);
  Device device(pool);
  char ip[64] = "";
  int32_t port = 0;
  if (device.Listen("127.0.0.1", 0) != 1 || device.GetLocalAddress(ip, sizeof ip, &port)) return 1;

  Connection connection(pool);
  if (connection.socket.Connect("127.0.0.1", port, 5000)) return 1;
  const auto call = [&](IPDU& request) {
    connection.Send(request);
    const std::string reply = connection.Receive();
    return request.Deserialize(reply.c_str(), int(reply.size()));
  };

  CReqLogin login;
  login.SetRequest({0, 1, 0}, {"viewer", "only for this example"});
  if (call(login)) return 1;
  const uint32_t session = login.m_stuOut.value;

  CReqListenEvent events;
  events.m_nSubType = CReqListenEvent::CreateInstance;
  events.SetRequestInfo({session, 2, 0});
  call(events);
  events.m_nSubType = CReqListenEvent::Subscription;
  events.SetRequestInfo({session, 3, uint32_t(events.m_nReply)});
  call(events);
  if (events.m_nReply != 1) return 1;

  events.Deserialize(connection.Receive().c_str(), 0);
  Stream::EventRecord event;
  while (events.TakeResult(event)) {
    if (event.AlarmCode == AlarmNameToCode("TemperatureAlarm")) {
      const auto& alarm = *static_cast<Stream::TemperatureAlarm*>(event.Structure);
      std::printf("%s: %g degrees\n", alarm.Name, alarm.Current);
    }
    events.FreeResult(&event);
  }
}
