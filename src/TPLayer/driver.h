// What connects sockets with the threads that serve them and with those who use them.
#pragma once
#include <poll.h>

#include <cstdint>

namespace Quorin::DEV_IVIR {

// A socket, as a multiplexer sees it. Both are called on the multiplexer's thread.
class IIODriver {
 public:
  // Adds the events that it waits for behind the entries that are there. It finds what came of them in the same place.
  virtual void FillPollEntry(pollfd* entries, uint32_t* count) = 0;
  virtual int32_t HandleEvents(void* readyList, void* errorList) = 0;  // also called when there are none

 protected:
  ~IIODriver() = default;
};

// Learns what happens to a socket, whose pool is the engine. No lock is held meanwhile: it may send on the socket,
// close it and even delete it, which waits for OnSendDone on other threads. So whoever closes or deletes a socket, or
// starts TLS on it, holds no lock that its listener needs. All connections that were made with Connect have the number
// 0: several of them need a listener each.
class ITPListener {
 public:
  // The data stand in the socket's own buffer. Returns how many bytes of them it has moved to the buffer's beginning,
  // because the rest of a message is missing: what comes next is put behind them. When they fill the buffer, the
  // connection ends: messages above 51,200 bytes are collected by the listener, which returns 0.
  virtual int32_t OnData(void* engineId, int32_t connId, char* data, int32_t length) = 0;
  virtual int32_t OnSendDone(void* engineId, int32_t connId, int32_t sendId, int32_t, int32_t) = 0;
  virtual int32_t OnDisconnect(void* engineId, int32_t connId) = 0;  // once for each connection that is lost

 protected:
  ~ITPListener() = default;
};

}  // namespace Quorin::DEV_IVIR
