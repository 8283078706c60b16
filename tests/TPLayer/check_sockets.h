// What the tests with sockets share. They use the loopback interface. Waiting ends as soon as the expected event
// occurs.
#pragma once
#include <fcntl.h>
#include <sys/socket.h>
#include <unistd.h>

#include <chrono>
#include <condition_variable>
#include <deque>
#include <functional>
#include <mutex>
#include <optional>
#include <string>

#include "TPLayer/tcp_server.h"
#include "check.h"

using namespace Quorin::DEV_IVIR;

constexpr char Home[] = "127.0.0.1";

// Something that one thread changes and another one waits for.
class Monitor {
 public:
  // Makes the change under the lock, so a waiting thread cannot miss it between testing its
  // condition and going to sleep.
  void Change(const std::function<void()>& change) {
    const std::lock_guard lock(mutex_);
    change();
    changed_.notify_all();
  }
  // Returns false if the condition does not hold within 30 seconds. The condition runs under the
  // lock, so it must not call Change or Await of the same monitor: the mutex is not recursive.
  bool Await(const std::function<bool()>& condition) {
    std::unique_lock lock(mutex_);
    return changed_.wait_for(lock, std::chrono::seconds(30), condition);
  }

 private:
  std::mutex mutex_;
  std::condition_variable changed_;
};

// Records the events of a socket, after calling the test's own functions for them.
struct Recorder : ITPListener {
  // Returns how many bytes at the end of the data are not yet used; 0 means that the data is used
  // up.
  std::function<int32_t(char*, int32_t)> onData = [](char*, int32_t) { return 0; };
  std::function<void()> onSendDone = [] {}, onDisconnect = [] {};

  int32_t OnData(void*, int32_t, char* data, int32_t length) override {
    // Copied first, because onData gets a writable pointer and may change the bytes.
    const std::string text(data, size_t(length));
    const int32_t kept = onData(data, length);
    // Leaves out the kept tail: of 10 bytes with 3 kept, the first 7 are recorded.
    monitor.Change([&] { received.append(text, 0, text.size() - size_t(kept)); });
    return kept;
  }
  int32_t OnSendDone(void*, int32_t, int32_t sendId, int32_t, int32_t) override {
    onSendDone();
    monitor.Change([&] { sent += std::to_string(sendId) + " "; });
    return 0;
  }
  int32_t OnDisconnect(void*, int32_t) override {
    onDisconnect();
    monitor.Change([&] { ++lost; });
    return 0;
  }
  // Waits for the length and not for the text itself, so wrong bytes fail at once instead of after
  // the full waiting time.
  testing::AssertionResult Receives(const std::string& text) {
    bool same = false;
    monitor.Await([&] {
      same = received == text;
      return received.size() >= text.size();
    });
    if (same) return testing::AssertionSuccess();
    return testing::AssertionFailure() << "something else than " << text.substr(0, 99);
  }
  bool Loses(int count = 1) {
    return monitor.Await([&] { return lost == count; });
  }

  Monitor monitor;
  std::string received, sent;
  int lost = 0;
};

// The other end of a connection: a plain socket that blocks.
class Peer {
 public:
  // Takes over the descriptor and clears O_NONBLOCK, so that recv in Read waits for data.
  explicit Peer(int fd) : fd(fd) { fcntl(fd, F_SETFL, fcntl(fd, F_GETFL) & ~O_NONBLOCK); }
  // Leaves -1 behind, so that the descriptor is closed once.
  Peer(Peer&& other) : fd(std::exchange(other.fd, -1)) {}
  ~Peer() { Close(); }
  void Close() {
    if (fd >= 0) close(std::exchange(fd, -1));
  }
  void Write(const std::string& text) const { EXPECT_EQ(send(fd, text.data(), text.size(), 0), ssize_t(text.size())); }
  std::string Read(size_t length) const {  // shorter when the connection has ended
    std::string text(length, 0);
    size_t read = 0;
    // recv gives 0 at the end of the connection and -1 on an error. Both end the loop, and max
    // keeps the -1 out of the sum.
    for (ssize_t count = 1; count > 0 && read < length; read += size_t(std::max<ssize_t>(count, 0)))
      count = recv(fd, text.data() + read, length - read, 0);
    text.resize(read);
    return text;
  }
  int fd;
};

class Server : public TPTCPServer {
 public:
  // Port 0 lets the system choose a free port, which is then asked for.
  Server() : TPTCPServer(nullptr, nullptr) {
    EXPECT_EQ(Listen(Home, 0), 1);
    char ip[64] = "";
    EXPECT_EQ(GetLocalAddress(ip, sizeof ip, &port), 0);
  }
  ~Server() override {
    StopListening();
    for (const int fd : waiting_) close(fd);
  }
  int32_t OnAccept(void*, int32_t sock, int32_t connId, const char* ip, int32_t) override {
    EXPECT_STREQ(ip, Home);
    monitor_.Change([&] {
      waiting_.push_back(sock);
      // Noted relative to the first id, so ids 17 and 18 give "0 1 ".
      ids += std::to_string(connId - firstId_.value_or(connId)) + " ";
      if (!firstId_) firstId_ = connId;
    });
    return 0;
  }
  // Hands over the oldest waiting socket, which the caller must close, or -1 if none comes in
  // time. The lock is released between waiting and taking, so one thread at a time may call this.
  int Accept() {
    int fd = -1;
    if (monitor_.Await([&] { return !waiting_.empty(); }))
      monitor_.Change([&] {
        fd = waiting_.front();
        waiting_.pop_front();
      });
    return fd;
  }
  int32_t port = 0;
  std::string ids;

 private:
  Monitor monitor_;
  std::deque<int> waiting_;
  std::optional<int32_t> firstId_;
};

struct Pool : TPPollThreadPool {
  explicit Pool(int threads = 2) { EXPECT_EQ(Start(threads), 0); }
};
