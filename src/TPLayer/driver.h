// The interfaces through which a socket, the thread that polls it and the caller work together.
#pragma once
#include <poll.h>

#include <cstdint>

namespace Quorin::DEV_IVIR {

// A socket, as a TPMultiplexer sees it. The multiplexer calls both functions on its own thread.
class IIODriver {
 public:
  // Stores in entries[*count] the socket's file descriptor and the events that the socket waits for, and increments
  // *count. When the socket waits for no events, the function leaves entries and *count unchanged. After poll(), the
  // same entry holds the events that occurred. The multiplexer is locked during the call: of the multiplexer's
  // functions, FillPollEntry may call only Update and Stop.
  virtual void FillPollEntry(pollfd* entries, uint32_t* count) = 0;
  // Handles the events that occurred. Also called when no events occurred. The result and both lists are unused.
  virtual int32_t HandleEvents(void* readyList, void* errorList) = 0;

 protected:
  ~IIODriver() = default;
};

// The caller implements this interface to receive the events of a socket. The listener must exist until the socket is
// closed and no thread calls the listener any more.
//
// A thread of the TPPollThreadPool calls the listener. But Send and TPUDPClient::SendTo may call OnSendDone themselves,
// before they return. So OnSendDone may run on one thread while OnData runs on another one.
//
// The library holds no lock during these calls, so a listener may send on the socket, close it and even delete it.
//
// Closing or deleting a socket, TPTCPClient::StartTls and TPPollThreadPool::Stop may wait until listeners on other
// threads have returned. So the thread that calls them must not hold a lock that a listener needs. Inside a listener,
// closing a socket doesn't wait for other listeners, but deleting it may: two listeners must not delete each other's
// sockets.
//
// engineId is the socket's TPPollThreadPool. connId is the number that was passed to TPTCPClient::Attach. Connections
// that were made with Connect have no number of their own, so connId doesn't distinguish them. For a TPUDPClient,
// OnData gets the socket's file descriptor as connId.
class ITPListener {
 public:
  // Called when data has arrived. `data` points to `length` bytes in the socket's buffer. If they end in an incomplete
  // message, the listener may move this part to the beginning of `data` and return its length: the next call gets this
  // part again, with the bytes that follow. Otherwise the listener returns 0.
  //
  // When such a part fills the whole buffer, a TPTCPClient treats the connection as lost, and a TPUDPClient drops the
  // part. So a listener must collect messages that are longer than the buffer in its own memory. The buffer of a
  // TPTCPClient has 51,200 bytes at most.
  virtual int32_t OnData(void* engineId, int32_t connId, char* data, int32_t length) = 0;
  // Called when the system has taken all data of one call of Send or SendTo. sendId is the number that was passed to
  // that call. For sendId -1, OnSendDone isn't called. The last two arguments are always 0. The result is unused.
  virtual int32_t OnSendDone(void* engineId, int32_t connId, int32_t sendId, int32_t, int32_t) = 0;
  // Called once when the library notices that a TCP connection is lost, but not when the caller closes the connection.
  // The result is unused.
  virtual int32_t OnDisconnect(void* engineId, int32_t connId) = 0;

 protected:
  ~ITPListener() = default;
};

}  // namespace Quorin::DEV_IVIR
