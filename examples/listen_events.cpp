// Connects to a device, logs in, and shows the first event that it reports. A server on this machine plays the device.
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

// Messages are lines here. Real devices have a frame of their own around them.
class Connection : ITPListener {
 public:
  explicit Connection(TPPollThreadPool& pool) : socket(&pool, 4096, this) {}

  void Send(const char* text) { socket.Send(-1, text, int32_t(std::strlen(text))); }
  void Send(IPDU& request) {
    int length;
    Send(std::unique_ptr<char[]>(request.Serialize(&length)).get());
  }
  bool Secure() {  // right after Connect, once OpenSSL is loaded
    socket.EnableTls(true);
    const bool isSecure = socket.StartTls(0, {}) == 1;
    const std::lock_guard lock(mutex_);
    received_.clear();  // what came before may be forged
    return isSecure;
  }
  std::string Receive() {  // the next line; empty when the connection is lost
    std::unique_lock lock(mutex_);
    size_t end;
    changed_.wait(lock, [&] { return (end = received_.find('\n')) != received_.npos || lost_; });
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
  TPTCPClient socket;  // closed before the rest goes
};

// Requests that the library doesn't know are declared like this. How to log in differs from device to device; names and
// passwords belong in a connection with TLS: see Secure.
struct Account {
  char name[32], password[32];
};
void Map(Fields f, Account& r) {
  f("userName", r.name);
  f("password", r.password);
}
struct CReqLogin : Request<"session.login", Account, One<"session", uint32_t>> {};

// To the log-in and to the two steps of the subscription. An event follows at once.
constexpr const char* Answers[] = {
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
    for (const char* answer : Answers) client_.Receive(), client_.Send(answer), client_.Send("\n");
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
  const auto ask = [&](IPDU& request) {
    connection.Send(request);
    const std::string answer = connection.Receive();
    return request.Deserialize(answer.c_str(), int(answer.size()));
  };

  CReqLogin login;
  login.SetRequest({0, 1, 0}, {"viewer", "only for this example"});
  if (ask(login)) return 1;
  const uint32_t session = login.m_stuOut.value;

  CReqListenEvent events;
  events.m_nSubType = CReqListenEvent::CreateInstance;
  events.SetRequestInfo({session, 2, 0});
  ask(events);
  events.m_nSubType = CReqListenEvent::Subscription;
  events.SetRequestInfo({session, 3, uint32_t(events.m_nReply)});
  ask(events);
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
