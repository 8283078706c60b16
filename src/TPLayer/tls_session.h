#pragma once
#include <string>

#include "TPLayer/socket_wait.h"
#include "Utils/openssl_data.h"

namespace Quorin::DEV_IVIR {

struct TlsPeer {
  const char* host;          // the host name or IP address that the device's certificate must match
  const char* certificates;  // the path of a file with the trusted certificates; null: OpenSSL's default ones
};

// The client's end of a TLS connection.
class TlsSession : public OpensslData {
 public:
  ~TlsSession() override { Clear(); }

  // Performs the handshake over a non-blocking socket. `previous` is null or the session of an earlier connection,
  // which the handshake may resume. Returns false on failure.
  bool Start(int fd, const TlsPeer& peer, const OpensslDataRef& previous, const Deadline& deadline);
  // Returns how many bytes it has read, 0 when none are available yet, or -1 when no more can be read.
  int32_t Read(char* data, int32_t length);
  // Returns how many bytes it has written, or -1 when no more can be written. After a result of 0, call it again later
  // with the same data.
  int32_t Write(const char* data, int32_t length);
  bool HasMore();   // returns whether Read has more data that poll() doesn't report
  void Shutdown();  // ends the TLS connection: Read and Write fail afterwards
  void Clear();     // calls Shutdown and frees the session

  // Returns SSL_get_error() for the last call of an SSL function; `result` is what that call returned. After an error,
  // also empties OpenSSL's error queue.
  int32_t GetError(int32_t result);
  static bool IsFatal(int32_t error);  // returns whether this error code ends the connection

 private:
  bool Prepare(int fd, const TlsPeer& peer);
  bool ResumeSession(const OpensslDataRef& previous);
  int32_t CheckResult(int32_t result, const char* function);
  void LogFailure(const char* function, int32_t result);

  std::string peer_;     // the host and the certificates of TlsPeer, to recognise the same peer
  bool usable_ = false;  // true after the handshake, until a fatal error or Shutdown
};

}  // namespace Quorin::DEV_IVIR
