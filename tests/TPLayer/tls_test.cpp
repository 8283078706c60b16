/*
 * Tests TLS in the client against a server that is built here from OpenSSL functions looked up by
 * name. A Device makes a key and a certificate and writes the certificate to a file, which the
 * client may be told to trust; Echo then plays the server for one connection. The tests check
 * resumed sessions, which devices are accepted, and how a handshake that gets no answer comes to
 * an end.
 */
#include <thread>

#include "TPLayer/check_openssl.h"
#include "TPLayer/check_sockets.h"
#include "TPLayer/tcp_client.h"
#include "Utils/sm_cipher.h"

namespace {

// Calls a function of OpenSSL. The library itself has no functions for a server.
template <class Result = int, class... Args> Result Call(const char* name, Args... args) {
  static void* const libraries[] = {dlopen(Libssl, RTLD_NOW), dlopen(Libcrypto, RTLD_NOW)};
  void* function = dlsym(libraries[0], name);
  if (!function) function = dlsym(libraries[1], name);
  // The signature is made up from the arguments, so their types must be those of the C function:
  // 2L and 86400L where it takes a long, and Call<void*> where it returns a pointer, which an int
  // would cut short.
  return reinterpret_cast<Result (*)(Args...)>(function)(args...);
}

// A device with a certificate that it has signed itself.
class Device {
 public:
  explicit Device(const char* name) {
    void* const maker = Call<void*>("EVP_PKEY_CTX_new_id", 1087, nullptr);  // Ed25519
    void *key = nullptr, *const certificate = Call<void*>("X509_new");
    Call("EVP_PKEY_keygen_init", maker);
    Call("EVP_PKEY_keygen", maker, &key);
    Call("X509_set_version", certificate, 2L);
    Call<void*>("X509_gmtime_adj", Call<void*>("X509_getm_notBefore", certificate), -86400L);
    Call<void*>("X509_gmtime_adj", Call<void*>("X509_getm_notAfter", certificate), 86400L);
    void* const subject = Call<void*>("X509_get_subject_name", certificate);
    Call("X509_NAME_add_entry_by_txt", subject, "CN", 0x1001, "device", -1, -1, 0);
    Call("X509_set_issuer_name", certificate, subject);
    Call("X509_set_pubkey", certificate, key);
    // This is the name that the client compares with the host it was asked to connect to.
    void* const names = Call<void*>("X509V3_EXT_conf_nid", nullptr, nullptr, 85, name);
    Call("X509_add_ext", certificate, names, -1);
    // Signing comes last, since the signature covers the fields set above. Ed25519 does its own
    // hashing, so no digest is given.
    Call("X509_sign", certificate, key, nullptr);

    context_ = Call<void*>("SSL_CTX_new", Call<void*>("TLS_server_method"));
    EXPECT_EQ(Call("SSL_CTX_use_certificate", context_, certificate), 1);
    EXPECT_EQ(Call("SSL_CTX_use_PrivateKey", context_, key), 1);
    std::FILE* const out = std::fopen(file.c_str(), "w");
    EXPECT_EQ(Call("PEM_write_X509", out, certificate), 1);
    std::fclose(out);
    // The context holds its own references to the certificate and the key, so these can be
    // released.
    Call<void>("X509_EXTENSION_free", names);
    Call<void>("X509_free", certificate);
    Call<void>("EVP_PKEY_free", key);
    Call<void>("EVP_PKEY_CTX_free", maker);
  }
  ~Device() {
    Call<void>("SSL_CTX_free", context_);
    std::remove(file.c_str());
  }
  void* Accept(int fd) const {
    void* const ssl = Call<void*>("SSL_new", context_);
    Call("SSL_set_fd", ssl, fd);
    // A failed handshake is not reported here; SSL_read then fails too, and Echo ends.
    Call("SSL_accept", ssl);
    return ssl;
  }
  // The process id keeps apart test programs that run side by side. Two devices in one process
  // would share the file, so one must end before the next begins.
  const std::string file = testing::TempDir() + "device" + std::to_string(getpid()) + ".pem";

 private:
  void* context_;
};

struct TlsClient : TPTCPClient {
  TlsClient(Pool& pool, Recorder& events) : TPTCPClient(&pool, 51200, &events) { EnableTls(true); }
  ~TlsClient() override { Finish(this); }
  using TPTCPClient::m_nTlsTimeout;
};

// Sends everything back until the client closes. Returns whether the client has resumed an earlier session.
int Echo(const Device& device, int fd) {
  const Peer peer(fd);
  void* const ssl = device.Accept(fd);
  char data[20000];
  for (int count; (count = Call("SSL_read", ssl, data, int(sizeof data))) > 0;) Call("SSL_write", ssl, data, count);
  const int resumed = Call("SSL_session_reused", ssl);
  Call("SSL_shutdown", ssl);
  Call<void>("SSL_free", ssl);
  return resumed;
}

}  // namespace

TEST(TcpClientTls, SendsAndReceives) {
  ASSERT_TRUE(LoadOpenssl());
  const Device device("IP:127.0.0.1");
  Pool pool;
  Server server;
  Recorder events;
  TlsClient client(pool, events);
  client.SetTrustedCertificates(device.file.c_str());
  const auto fail = [] {  // leaves errors in the queue that OpenSSL has for this thread
    std::string out;
    const std::string noPoint(64, '1');
    EXPECT_FALSE(Sm2PublicKeyEncrypt(noPoint, noPoint, "key", out));
    return 0;
  };
  // OpenSSL also looks at the thread's error queue when it is asked how a read or write went, so
  // old entries can make a good one look failed. The client has to cope with that on the pool's
  // threads and, in Send, on this one.
  events.onData = [&](char*, int32_t) { return fail(); };
  OpensslDataRef previous;
  // The first round has no earlier session and makes a full handshake (0); the second is given the
  // data of the first and resumes its session (1).
  for (const int known : {0, 1}) {
    events.received.clear();
    ASSERT_EQ(client.Connect(Home, server.port, 30000), 0);
    int resumed = 5;
    std::thread answering([&] { resumed = Echo(device, server.Accept()); });
    EXPECT_EQ(client.StartTls(0, previous), 1);
    const std::string text(2'000'000, 'x');
    for (int i = 0; i < 2; ++i) {
      fail();
      EXPECT_EQ(client.Send(i, text.data(), int(text.size())), 0);
    }
    EXPECT_TRUE(events.Receives(text + text));
    client.Close();
    answering.join();
    EXPECT_EQ(resumed, known);
    previous = client.GetOpensslData();
  }
  ASSERT_EQ(client.Connect("localhost", server.port, 30000), 0);  // another name, which the certificate lacks
  std::thread answering([&] { Echo(device, server.Accept()); });
  // An earlier session does not spare the client the check of the name.
  EXPECT_EQ(client.StartTls(0, previous), 0);
  client.Disconnect();
  answering.join();
  EXPECT_EQ(client.GetOpensslData()->GetSsl(), nullptr);
}

TEST(TcpClientTls, TrustsOnlyTheDeviceThatItWants) {
  ASSERT_TRUE(LoadOpenssl());
  struct {
    const char *name, *host;
    bool known;
    int32_t result;
  } const cases[] = {{"DNS:localhost", "localhost", true, 1},
                     {"DNS:localhost", Home, true, 0},
                     {"DNS:elsewhere", "localhost", true, 0},
                     {"IP:127.0.0.1", "", true, 0},
                     {"IP:127.0.0.1", Home, false, 0}};
  Pool pool;
  Server server;
  for (const auto& each : cases) {
    const Device device(each.name);
    Recorder events;
    TlsClient client(pool, events);
    if (each.known) client.SetTrustedCertificates(device.file.c_str());
    ASSERT_EQ(client.Connect(each.host, server.port, 30000), 0);
    // StartTls waits for the other side, so the device must answer on a thread of its own.
    std::thread answering([&] { Echo(device, server.Accept()); });
    EXPECT_EQ(client.StartTls(0, nullptr), each.result) << each.name << each.host;
    // Where the handshake failed, Send refuses with -2, so the text does not go out unencrypted.
    EXPECT_EQ(client.Send(1, "secret", 6), each.result ? 0 : -2);
    client.Close();
    answering.join();
    ASSERT_EQ(client.Connect(each.host, server.port, 30000), 0);
    EXPECT_EQ(client.Send(1, "secret", 6), each.result ? 0 : -2);
    close(server.Accept());
  }
}

TEST(TcpClientTls, GivesUpAHandshake) {
  ASSERT_TRUE(LoadOpenssl());
  Pool pool;
  Server server;
  Recorder events;
  TlsClient client(pool, events);
  EXPECT_EQ(client.StartTls(0, nullptr), 0);
  ASSERT_EQ(client.Connect(Home, server.port, 30000), 0);
  const Peer peer(server.Accept());
  client.m_nTlsTimeout = 20;
  EXPECT_EQ(client.StartTls(0, nullptr), 0);
  client.EnableTls(false);  // the connection can still be used without TLS
  EXPECT_EQ(client.Send(1, "plain", 5), 0);
  std::string read = peer.Read(5);  // begins with the client's part of the handshake
  while (!read.ends_with("plain")) read += peer.Read(1);

  client.EnableTls(true);
  client.m_nTlsTimeout = -1;
  std::thread waiting([&] { EXPECT_EQ(client.StartTls(0, nullptr), 0); });
  // What came before has been read above, so this byte shows that the second handshake has begun.
  // Close must now end a wait that has no limit.
  EXPECT_EQ(peer.Read(1).size(), 1u);
  client.Close();
  waiting.join();
}
