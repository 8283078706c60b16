/*
 * Runs the TCP client against real sockets on this machine, with a pool whose threads serve it and
 * a Recorder that notes what its callbacks report. The first tests cover sending, receiving,
 * queues and lost connections; the later ones close, delete or reconnect a client while callbacks
 * or other threads are using it. In those, the order of events is forced with flags, a Monitor or
 * a second thread, because the outcome depends on who is inside a callback at that moment.
 */
#include <thread>

#include "TPLayer/check_sockets.h"
#include "TPLayer/tcp_client.h"

namespace {

struct Client : TPTCPClient {
  Client(Pool& pool, Recorder& events, int32_t maximum = 4096) : TPTCPClient(&pool, maximum, &events) {}
  ~Client() override { Finish(this); }
  int32_t ConnectTo(const Server& server) { return Connect(Home, server.port, 30000); }
};

std::string Bytes(size_t count) {
  std::string text(count, 0);
  // i * 7 alone would repeat after 256 bytes. i / 251 shifts the pattern, so byte 0 is 0 but byte
  // 256 is 1, and a lost or swapped block shows up.
  for (size_t i = 0; i < count; ++i) text[i] = char(i * 7 + i / 251);
  return text;
}

}  // namespace

TEST(TcpClient, SendsAndReceives) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  EXPECT_EQ(client.Send(1, "x", 1), -2);
  ASSERT_EQ(client.ConnectTo(server), 0);
  EXPECT_EQ(client.ConnectTo(server), -1);
  const Peer peer(server.Accept());
  EXPECT_EQ(client.Send(5, "hello", 5), 0);
  // An id of -1 sends without a report, so just the 5 is recorded below.
  EXPECT_EQ(client.Send(-1, "!", 1), 0);
  EXPECT_EQ(client.Send(1, nullptr, 1), -1);
  EXPECT_EQ(peer.Read(6), "hello!");
  EXPECT_EQ(events.sent, "5 ");
  peer.Write("answer");
  EXPECT_TRUE(events.Receives("answer"));
  char host[64] = "", other[64] = "";
  EXPECT_EQ(Values(client.GetPeerName(host, sizeof host), client.GetSockName(other, sizeof other)),
            "127.0.0.1 127.0.0.1");
  EXPECT_EQ(client.SetNoDelay(true), 0);
  client.CloseGracefully();
  EXPECT_EQ(peer.Read(1), "");
  EXPECT_EQ(client.Send(1, "x", 1), -2);
}

TEST(TcpClient, LosesNothingWhenClosedGracefully) {
  Pool pool;
  Server server;
  server.StopListening();
  server.SetBufferSize(2, 4096);  // so that most data is still on its way when the client closes
  ASSERT_EQ(server.Listen(Home, server.port), 1);
  Recorder events;
  Client client(pool, events);
  ASSERT_EQ(client.ConnectTo(server), 0);
  const Peer peer(server.Accept());
  EXPECT_EQ(client.EnableReceive(false), 0);
  // TCP may answer a close with unread input by a reset, which can destroy data that is still on
  // its way to the peer. A graceful close has to avoid that here, with this input waiting.
  peer.Write("unread");
  const std::string text = Bytes(50'000);
  EXPECT_EQ(client.Send(1, text.data(), int32_t(text.size())), 0);
  // A send counts as done once the system has taken the bytes; the peer has read nothing yet.
  EXPECT_EQ(events.sent, "1 ");
  client.CloseGracefully();
  EXPECT_TRUE(peer.Read(text.size()) == text);
}

TEST(TcpClient, SendsTheRestLater) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  client.SetMaxSendQueue(2);
  ASSERT_EQ(client.ConnectTo(server), 0);
  const Peer peer(server.Accept());
  const std::string large = Bytes(5'000'000);
  EXPECT_EQ(client.Send(1, large.data(), int32_t(large.size())), 0);
  // "a" is queued behind the rest of the large block, "b" and "c" with id -1 overtake it, and "d"
  // finds the queue full and gets -3. So the peer reads b, c, a after the large block, which is
  // not interrupted.
  const std::pair<int32_t, int32_t> sends[] = {{2, 0}, {-1, 0}, {-1, 0}, {3, -3}};  // the urgent ones go first
  for (int i = 0; i < 4; ++i) EXPECT_EQ(client.Send(sends[i].first, &"abcd"[i], 1), sends[i].second);
  EXPECT_EQ(events.sent, "");
  EXPECT_TRUE(peer.Read(large.size()) == large);
  EXPECT_EQ(peer.Read(3), "bca");
  EXPECT_TRUE(events.monitor.Await([&] { return events.sent == "1 2 "; }));
}

TEST(TcpClient, KeepsWhatTheListenerCannotUseYet) {
  Pool pool;
  Server server;
  Recorder events;
  // The result is the number of bytes to keep, and these must lie at the front of the buffer. Of
  // 4096 bytes, 3000 are used and the last 1096 move down; the next call gets them again with new
  // data behind them.
  events.onData = [&](char* data, int32_t length) {  // whole messages of 3000 bytes only
    const int32_t rest = length % 3000;
    std::memmove(data, data + length - rest, size_t(rest));
    return rest;
  };
  Client client(pool, events);
  ASSERT_EQ(client.ConnectTo(server), 0);
  Peer peer(server.Accept());
  const std::string text = Bytes(300'000);
  peer.Write(text);
  EXPECT_TRUE(events.Receives(text));

  events.onData = [](char*, int32_t length) { return length; };  // waits for more until the buffer is full
  // The client's buffer has 4096 bytes. Once they are all kept there is no room to read into, and
  // the connection is given up.
  peer.Write(Bytes(5000));
  EXPECT_TRUE(events.Loses());
}

TEST(TcpClient, ReportsEachLostConnectionOnce) {
  Pool pool(1);
  Server server;
  Recorder events;
  Client client(pool, events);
  for (int i = 1; i < 4; ++i) {
    ASSERT_EQ(client.ConnectTo(server), 0);
    {
      const Peer peer(server.Accept());
      peer.Write("bye");
    }
    EXPECT_TRUE(events.Loses(i));
    EXPECT_EQ(Values(client.Send(1, "x", 1), client.CheckAliveTimeout()), "-2 1");
    client.Close();
    // A client must be able to connect again after its pool has stopped and started with new
    // threads.
    pool.Stop();
    EXPECT_EQ(pool.Start(1), 0);
  }
  EXPECT_EQ(events.received, "byebyebye");
  EXPECT_EQ(server.ids, "0 1 2 ");
}

TEST(TcpClient, NoticesALostConnectionWhileItOnlySends) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  ASSERT_EQ(client.ConnectTo(server), 0);
  EXPECT_EQ(client.EnableReceive(false), 0);
  const std::string large = Bytes(5'000'000);
  EXPECT_EQ(client.Send(1, large.data(), int32_t(large.size())), 0);
  // With receiving off, the loss cannot show up as the end of the input; it has to be noticed
  // through the output that still waits.
  Peer(server.Accept()).Close();
  EXPECT_TRUE(events.Loses());
  EXPECT_EQ(events.sent, "");
}

TEST(TcpClient, ReceivesOnlyWhenEnabled) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  EXPECT_EQ(client.EnableReceive(false), -1);
  ASSERT_EQ(client.ConnectTo(server), 0);
  const Peer peer(server.Accept());
  // EnableReceive returns 0 here, which also tells the client that no bytes are to be kept.
  events.onData = [&](char*, int32_t) { return client.EnableReceive(false); };
  peer.Write("a");
  EXPECT_TRUE(events.Receives("a"));
  peer.Write("b");
  EXPECT_EQ(client.Send(1, "x", 1), 0);
  EXPECT_EQ(peer.Read(1), "x");
  // "b" waits in the socket while receiving is off, and is delivered once it is on again.
  EXPECT_EQ(events.received, "a");
  EXPECT_EQ(client.EnableReceive(true), 0);
  EXPECT_TRUE(events.Receives("ab"));
}

TEST(TcpClient, FailsToConnect) {
  Pool pool;
  Recorder events;
  Client client(pool, events);
  int32_t port;
  {
    // The server ends with this block, so nobody listens on its port afterwards.
    const Server server;
    port = server.port;
  }
  EXPECT_EQ(client.Connect(Home, port, 30000), -1);
  EXPECT_EQ(client.Connect("::zz", port, 0), -1);
  const Server server;
  TPTCPClient stranded(nullptr, 1024, &events);  // without threads that would serve it
  EXPECT_EQ(stranded.Connect(Home, server.port, 30000), -1);
  EXPECT_EQ(client.ConnectFrom(Home, 0, Home, server.port, 30000), 0);
}

// A listening socket that answers nobody, since its queue is full.
class Silent {
 public:
  Silent() : fd_(socket(AF_INET, SOCK_STREAM, 0)) {
    sockaddr_in address = {};
    address.sin_family = AF_INET;
    address.sin_addr.s_addr = htonl(INADDR_LOOPBACK);
    socklen_t length = sizeof address;
    auto* const any = reinterpret_cast<sockaddr*>(&address);
    EXPECT_TRUE(!bind(fd_, any, length) && !listen(fd_, 0) && !getsockname(fd_, any, &length));
    port = ntohs(address.sin_port);
    // These sockets do not block, so connect returns at once and the loop can go on to fill the
    // queue. Whether they get connected does not matter.
    for (int& fd : waiting_) {
      fd = socket(AF_INET, SOCK_STREAM | SOCK_NONBLOCK, 0);
      connect(fd, any, length);
    }
  }
  ~Silent() {
    for (const int fd : waiting_) close(fd);
    close(fd_);
  }
  int32_t port;

 private:
  int fd_, waiting_[4];
};

TEST(TcpClient, StopsWaitingForAConnection) {
  Pool pool;
  const Silent server;
  Recorder events;
  Client client(pool, events);
  EXPECT_EQ(client.Connect(Home, server.port, 20), -1);
  std::thread connecting([&] { EXPECT_EQ(client.Connect(Home, server.port, -1), -1); });
  // Once the socket has a name, Connect has begun. A Close before that would come too early to end
  // the wait, which has no limit with -1.
  char host[64] = "";
  while (!*client.GetSockName(host, sizeof host)) std::this_thread::yield();
  client.Close();
  connecting.join();
}

TEST(TcpClient, MayBeClosedAndDeletedByItsListener) {
  Pool pool(1);
  Server server;
  for (const bool deletes : {false, true}) {
    Recorder events;
    auto client = std::make_unique<Client>(pool, events);
    // Runs inside a callback of the client. Close and the destructor must not wait for that
    // callback to return, since it is waiting for them, and after a deletion the client's code
    // must not touch the object again.
    const auto end = [&] {
      if (deletes) client.reset();
      else client->Close();
      return 0;
    };

    events.onData = [&](char*, int32_t) { return end(); };
    ASSERT_EQ(client->ConnectTo(server), 0);
    Peer(server.Accept()).Write("data");
    EXPECT_TRUE(events.Receives("data"));

    if (deletes) client = std::make_unique<Client>(pool, events);
    events.onDisconnect = end;
    ASSERT_EQ(client->ConnectTo(server), 0);
    Peer(server.Accept()).Close();
    EXPECT_TRUE(events.Loses());

    if (deletes) client = std::make_unique<Client>(pool, events);
    events.onSendDone = end;
    ASSERT_EQ(client->ConnectTo(server), 0);
    EXPECT_EQ(client->Send(1, "x", 1), 0);
    EXPECT_EQ(Peer(server.Accept()).Read(1), "x");
    // Send has reported before it returns, although in the second round the client no longer
    // exists by then.
    EXPECT_EQ(events.sent, "1 ");
  }
}

TEST(TcpClient, EndsAfterItsListener) {
  Pool pool;
  Server server;
  for (const bool deletes : {false, true}) {  // first this thread closes a client, then a listener deletes one
    Recorder events;
    auto client = std::make_unique<Client>(pool, events);
    std::atomic<bool> answered = false, told = false;
    // Keeps this callback running until the peer's answer is in, so that the client is closed or
    // deleted while another thread is still in here. The pause gives a Close that fails to wait
    // the time to return too early.
    events.onSendDone = [&] {
      while (!answered) std::this_thread::yield();
      std::this_thread::sleep_for(std::chrono::milliseconds(5));
      told = true;
    };
    events.onData = [&](char*, int32_t) {
      answered = true;
      if (deletes) client.reset();
      EXPECT_TRUE(told || !deletes);
      return 0;
    };
    ASSERT_EQ(client->ConnectTo(server), 0);
    const Peer peer(server.Accept());
    // The plain pointer is copied before the thread starts, since the unique_ptr may be reset
    // elsewhere while Send runs.
    std::thread sending([&, client = client.get()] { EXPECT_EQ(client->Send(1, "x", 1), 0); });
    EXPECT_EQ(peer.Read(1), "x");
    peer.Write("y");
    EXPECT_TRUE(events.Receives("y"));
    if (!deletes) client->Close();
    EXPECT_TRUE(told);
    sending.join();
  }
}

TEST(TcpClient, ConnectsAgainFromItsListener) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  events.onDisconnect = [&, again = true]() mutable {
    // The second connection is lost as well when the test ends; without this flag the client would
    // connect once more.
    if (!std::exchange(again, false)) return;
    client.Close();
    EXPECT_EQ(client.ConnectTo(server), 0);
  };
  ASSERT_EQ(client.ConnectTo(server), 0);
  Peer(server.Accept()).Close();
  const Peer peer(server.Accept());
  peer.Write("again");
  EXPECT_TRUE(events.Receives("again"));
}

TEST(TcpClient, TwoThatCloseEachOtherDoNotWaitForever) {
  Pool pool(2);
  Server server;
  Recorder events[2];
  Client first(pool, events[0]), second(pool, events[1]);
  Monitor monitor;
  int inside = 0;
  const auto closeWhenBothRun = [&](Client& client) {
    monitor.Change([&] { ++inside; });
    // Now both callbacks are running, and each is about to close the client that the other one
    // belongs to. If each Close waited for the other callback, neither would return. The pool
    // needs two threads to get this far.
    EXPECT_TRUE(monitor.Await([&] { return inside == 2; }));
    client.Close();
  };
  events[0].onDisconnect = [&] { closeWhenBothRun(second); };
  events[1].onDisconnect = [&] { closeWhenBothRun(first); };
  ASSERT_EQ(first.ConnectTo(server), 0);
  ASSERT_EQ(second.ConnectTo(server), 0);
  Peer(server.Accept()).Close();
  Peer(server.Accept()).Close();
  for (Recorder& each : events) EXPECT_TRUE(each.Loses());
}

TEST(TcpClient, IsClosedWhileOthersUseIt) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  std::atomic<bool> over = false;
  std::thread threads[2];
  for (std::thread& each : threads)
    each = std::thread([&] {
      while (!over) {
        client.Send(1, "some data", 9);
        client.EnableReceive(true);
        client.CheckAliveTimeout();
      }
    });
  for (int i = 0; i < 30; ++i) {
    ASSERT_EQ(client.ConnectTo(server), 0);
    const Peer peer(server.Accept());
    peer.Write("data");
    // Two threads send at once, so a message must arrive whole, and the new connection must not
    // begin with the rest of an earlier one.
    EXPECT_EQ(peer.Read(9), "some data");
    client.Close();
  }
  over = true;
  for (std::thread& each : threads) each.join();
}

TEST(TcpClient, TakesConnectionsFromAServer) {
  struct Echo : TPTCPServer {
    Echo(Pool& pool, Recorder& events) : TPTCPServer(&pool, &events), client(&pool, 4096, &events) {}
    // This must happen before client is destroyed, because OnAccept uses it. Members end right
    // after this body, and the base class after them.
    ~Echo() override { StopListening(); }
    int32_t OnAccept(void*, int32_t sock, int32_t connId, const char* ip, int32_t port) override {
      return client.Attach(sock, connId, ip, port);
    }
    TPTCPClient client;
  };
  Pool pool;
  Recorder there, here;
  Echo server(pool, there);
  there.onData = [&](char* data, int32_t length) { return server.client.Send(1, data, length); };
  ASSERT_EQ(server.Listen("", 0), 1);
  EXPECT_EQ(server.Listen("", 0), -1);
  char ip[64] = "";
  int32_t port = 0;
  server.GetLocalAddress(ip, sizeof ip, &port);
  Client client(pool, here);
  ASSERT_EQ(client.Connect("localhost", port, 30000), 0);
  EXPECT_EQ(client.Send(1, "echo", 4), 0);
  EXPECT_TRUE(here.Receives("echo"));
  int ends[2];
  ASSERT_EQ(socketpair(AF_UNIX, SOCK_STREAM, 0, ends), 0);
  EXPECT_EQ(server.client.Attach(ends[0], 1, Home, port), -1);  // it has a socket already
  // The failed Attach has closed the socket it was given, so the other end reads the end of the
  // stream.
  EXPECT_EQ(Peer(ends[1]).Read(1), "");

  TPTCPServer second(&pool, nullptr);
  EXPECT_EQ(second.Listen("", port), -1);
  if (second.Listen("::1", 0) == 1) {  // else this machine has no such address
    EXPECT_STREQ(second.GetSockName(ip, sizeof ip), "::1");
  }
}

TEST(TcpClient, KnowsWhenNothingHasComeForTooLong) {
  Pool pool;
  Server server;
  Recorder events;
  Client client(pool, events);
  EXPECT_EQ(client.SetHeartbeat(nullptr, 0, 1, -1), -1);
  ASSERT_EQ(client.ConnectTo(server), 0);
  EXPECT_EQ(client.CheckAliveTimeout(), 0);
  EXPECT_EQ(client.SetHeartbeat("ping", 4, 1, 0), 0);
  const uint32_t start = UpdateTickMs();
  client.TouchRecvTime();
  while (UpdateTickMs() == start) std::this_thread::yield();
  EXPECT_EQ(client.CheckAliveTimeout(), 1);
}

TEST(SocketObject, ChecksItsSettings) {
  TPTCPClient client(nullptr, 1024, nullptr);
  EXPECT_EQ(Values(client.SetBufferSize(1, 0x100001), client.SetBufferSize(3, 100), client.SetBufferSize(2, 0)),
            "-2 -1 0");
  // A refused size changes nothing: 0x100001 was too large, so the first buffer still has 65536.
  EXPECT_EQ(Values(client.GetBufferSize(1), client.GetBufferSize(2), client.GetBufferSize(3)), "65536 0 -1");
  EXPECT_EQ(Values(client.SetMaxSendQueue(0), client.SetMaxSendQueue(65535), client.SetMaxSendQueue(65534)), "-1 -1 0");
}
