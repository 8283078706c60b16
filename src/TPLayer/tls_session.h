#pragma once
#include <string>

#include "TPLayer/socket_wait.h"
#include "Utils/openssl_data.h"

namespace Quorin::DEV_IVIR {

struct TlsPeer {
  const char* host;          // the name or number that its certificate must have
  const char* certificates;  // a file with those that are trusted; without it, the system's
};

// The client's end of a connection with TLS.
class TlsSession : public OpensslData {
 public:
  ~TlsSession() override { Clear(); }

  // Shakes hands over a socket that does not block. Takes up an earlier session with the same peer. False on failure.
  bool Start(int fd, const TlsPeer& peer, const OpensslDataRef& previous, const Deadline& deadline);
  int32_t Read(char* data, int32_t length);         // how many bytes; 0 when there are none yet, -1 at the end
  int32_t Write(const char* data, int32_t length);  // the same
  bool HasMore();                                   // bytes that have come, but that poll() doesn't know of
  void Shutdown();                                  // tells the other side that nothing follows
  void Clear();                                     // nothing can be read or written any more

  int32_t GetError(int32_t result);  // that of the last call
  static bool IsFatal(int32_t error);

 private:
  bool Prepare(int fd, const TlsPeer& peer);
  bool TakeUp(const OpensslDataRef& previous);
  int32_t Check(int32_t result, const char* function);
  void LogFailure(const char* function, int32_t result);

  std::string peer_;  // whose certificate is checked, and against what
  bool usable_ = false;
};

}  // namespace Quorin::DEV_IVIR
