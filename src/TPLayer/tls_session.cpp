/*
 * Encrypts a client connection with OpenSSL, from the handshake to the shutdown. Start creates the
 * context and the SSL object through Prepare, offers an earlier session through ResumeSession and
 * repeats SSL_connect until it succeeds, fails or runs out of time. Success sets usable_, which
 * Read, Write and HasMore require; a fatal error or Shutdown clears it for good. These calls and
 * Clear hold the mutex, so the SSL object isn't freed while one of them uses it.
 */
#include "TPLayer/tls_session.h"

#include <poll.h>

#include <cerrno>
#include <new>

#include "Utils/log.h"
#include "Utils/openssl_mgr.h"

namespace Quorin::DEV_IVIR {

// Constants of OpenSSL: error codes, and arguments of its functions. The caller loads OpenSSL at run time, so its
// headers aren't included.
enum { SslWantRead = 2, SslWantWrite = 3, SslWantConnect = 7, SslWantAccept = 8 };
enum { SetMode = 33, PartialWrite = 1, MovingWriteBuffer = 2, SetServerName = 55, VerifyPeer = 1 };

static OpensslMgr& Ssl() { return OpensslMgr::Instance(); }

// Empties the queue in which OpenSSL collects the errors of this thread. An old error there could be taken for an error
// of the next call.
static void ClearErrorQueue() {
  while (Ssl().ERR_get_error()) {}
}

// The four excluded codes only ask for a later retry. Code 6, with which OpenSSL reports that the
// peer has ended the TLS stream, therefore counts as fatal.
bool TlsSession::IsFatal(int32_t error) {
  return error && error != SslWantRead && error != SslWantWrite && error != SslWantConnect && error != SslWantAccept;
}

int32_t TlsSession::GetError(int32_t result) {
  const CScopedLock lock(GetMutex());
  return Ssl().GetSslErrorAndClear(GetSsl(), result);
}

void TlsSession::LogFailure(const char* function, int32_t result) {
  // The order matters: later calls may change errno, and ERR_get_error removes the error from the
  // queue that SSL_get_error looks at.
  const int systemError = errno, error = Ssl().SSL_get_error(GetSsl(), result);
  char text[256] = "";
  Ssl().ERR_error_string_n(Ssl().ERR_get_error(), text, sizeof text);
  const char* const state = Ssl().SSL_state_string_long(GetSsl());
  LOG(LogError, "%s failed, errno:%d, SSL Error no:%d, Error string:%s, SSL state:%s, ", function, systemError, error,
      text, state ? state : "");
  ClearErrorQueue();
}

bool TlsSession::Prepare(int fd, const TlsPeer& peer) {
  peer_ = std::string(peer.host) + '\n' + (peer.certificates ? peer.certificates : "");
  SSL_CTX* const context = Ssl().SSL_CTX_new(Ssl().SSLv23_client_method());
  SetSslContext(context);
  if (!context) {
    LOG(LogError, "SSL_CTX_new return NULL");
    return false;
  }
  Ssl().SSL_CTX_set_verify(context, VerifyPeer, nullptr);
  // PartialWrite lets SSL_write return after a part of the data. MovingWriteBuffer lets a retry
  // pass the same data at another address, for example from a copy.
  Ssl().SSL_CTX_ctrl(context, SetMode, PartialWrite | MovingWriteBuffer, nullptr);
  const int result = peer.certificates ? Ssl().SSL_CTX_load_verify_locations(context, peer.certificates, nullptr)
                                       : Ssl().SSL_CTX_set_default_verify_paths(context);
  if (result != 1) {
    LogFailure("SSL_CTX_load_verify_locations", 0);
    return false;
  }

  SSL* const ssl = Ssl().SSL_new(context);
  SetSsl(ssl);
  if (!ssl) {
    LOG(LogError, "SSL_new return NULL");
    return false;
  }
  std::string host = peer.host;
  host.resize(std::min(host.find('%'), host.size()));  // without the interface of an IPv6 address
  X509_VERIFY_PARAM* const parameters = Ssl().SSL_get0_param(ssl);
  const bool isIpAddress = Ssl().X509_VERIFY_PARAM_set1_ip_asc(parameters, host.c_str()) == 1;
  // Refuse an empty host: OpenSSL would accept the certificate of any host.
  if (host.empty() || (!isIpAddress && Ssl().X509_VERIFY_PARAM_set1_host(parameters, host.c_str(), host.size()) != 1)) {
    LogFailure("X509_VERIFY_PARAM_set1_host", 0);
    return false;
  }
  // The server name extension carries host names only, so an IP address isn't sent.
  if (!isIpAddress) Ssl().SSL_ctrl(ssl, SetServerName, 0, host.data());
  if (const int isSet = Ssl().SSL_set_fd(ssl, fd); isSet != 1) {
    LogFailure("SSL_set_fd", isSet);
    return false;
  }
  return true;
}

bool TlsSession::ResumeSession(const OpensslDataRef& previous) {
  // OpenSSL doesn't check the certificate of a resumed session again. So resume only a session with the same peer.
  const auto* const earlier = dynamic_cast<const TlsSession*>(previous.get());
  if (!earlier || earlier->peer_ != peer_) return true;
  SSL_SESSION* session;
  {
    const CScopedLock lock(previous->GetMutex());
    // SSL_get1_session adds a reference, so the session outlives the lock even if `previous` is
    // cleared. SSL_SESSION_free below releases that reference.
    session = Ssl().SSL_get1_session(previous->GetSsl());
  }
  if (!session) return true;
  const int result = Ssl().SSL_set_session(GetSsl(), session);
  if (result != 1) LogFailure("SSL_set_session", result);
  Ssl().SSL_SESSION_free(session);
  return result == 1;
}

bool TlsSession::Start(int fd, const TlsPeer& peer, const OpensslDataRef& previous, const Deadline& deadline) try {
  ClearErrorQueue();
  if (!Prepare(fd, peer) || !ResumeSession(previous)) return false;
  for (;;) {
    const int result = Ssl().SSL_connect(GetSsl());
    if (result == 1) {
      usable_ = true;
      return true;
    }
    const int error = Ssl().SSL_get_error(GetSsl(), result);
    const bool mustWait = error == SslWantRead || error == SslWantWrite;
    // Wait for the direction that OpenSSL needs. All rounds share one deadline, so it limits the
    // whole handshake and not each wait.
    if (!mustWait || !WaitFor(fd, error == SslWantRead ? POLLIN : POLLOUT, deadline)) {
      LogFailure("SSL_connect", result);
      return false;
    }
  }
} catch (const std::bad_alloc&) { return false; }

// Turns the result of SSL_read or SSL_write into a byte count, 0 for "try again later", or -1. For
// example, -1 with SslWantRead gives 0 and leaves the session usable; a fatal error makes all
// later reads and writes fail.
int32_t TlsSession::CheckResult(int32_t result, const char* function) {
  if (result > 0) return result;
  const int error = Ssl().SSL_get_error(GetSsl(), result);
  usable_ = !IsFatal(error);
  if (!usable_) LOG(LogInfo, "%s failed. Error code:%d", function, error);
  while (const unsigned long queued = Ssl().ERR_get_error()) {
    char text[256] = "";
    if (Ssl().ERR_error_string_n(queued, text, sizeof text)) LOG(LogError, "err_buf:%s", text);
  }
  return usable_ ? 0 : -1;
}
int32_t TlsSession::Read(char* data, int32_t length) {
  const CScopedLock lock(GetMutex());
  if (!GetSsl()) LOG(LogError, "The m_ssl is illegal");
  if (!usable_) return -1;
  ClearErrorQueue();
  return CheckResult(Ssl().SSL_read(GetSsl(), data, length), "SSL_read");
}
int32_t TlsSession::Write(const char* data, int32_t length) {
  const CScopedLock lock(GetMutex());
  if (!usable_) return -1;
  ClearErrorQueue();
  return CheckResult(Ssl().SSL_write(GetSsl(), data, length), "SSL_write");
}
// SSL_pending counts bytes that are decrypted already. They have left the socket, so poll wouldn't
// report them.
bool TlsSession::HasMore() {
  const CScopedLock lock(GetMutex());
  return usable_ && Ssl().SSL_pending(GetSsl()) > 0;
}

void TlsSession::Shutdown() {
  const CScopedLock lock(GetMutex());
  // After a fatal error, OpenSSL doesn't allow SSL_shutdown, hence the test. GetError locks the
  // mutex again, so the mutex must be recursive.
  if (usable_) GetError(Ssl().SSL_shutdown(GetSsl()));
  usable_ = false;
}
void TlsSession::Clear() {
  const CScopedLock lock(GetMutex());
  Shutdown();
  if (GetSsl()) Ssl().SSL_free(GetSsl());
  if (GetSslContext()) Ssl().SSL_CTX_free(GetSslContext());
  // The null pointers keep a second Clear from freeing the objects twice.
  SetSsl(nullptr);
  SetSslContext(nullptr);
}

}  // namespace Quorin::DEV_IVIR
