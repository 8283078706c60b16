#pragma once
#include <cstdint>
#include <memory>

namespace Quorin::DEV_IVIR {

// An RTP packet (RFC 3550) in a buffer of its own. The header's CSRC count and extension decide where the payload
// begins, so set them first.
class CRTPPacket {
 public:
  // Creates a packet of version 2 without payload. `capacity` is the size of the buffer. The packet stays empty when
  // `capacity` is below 12, since no header fits, or when memory is short.
  explicit CRTPPacket(int32_t capacity);
  CRTPPacket(const CRTPPacket&) = delete;
  CRTPPacket& operator=(const CRTPPacket&) = delete;
  virtual ~CRTPPacket() = default;

  uint8_t GetVersion() const { return uint8_t(GetBits(0, 6, 3)); }
  void SetVersion(uint8_t version) { SetBits(0, 6, 3, version); }
  bool GetPadding() const { return GetBits(0, 5, 1); }
  void SetPadding(bool on) { SetBits(0, 5, 1, on); }
  bool GetExtension() const { return GetBits(0, 4, 1); }
  void SetExtension(bool on) { SetBits(0, 4, 1, on); }
  uint8_t GetCSRCCount() const { return uint8_t(GetBits(0, 0, 15)); }
  void SetCSRCCount(uint8_t count) { SetBits(0, 0, 15, count); }
  bool GetMarker() const { return GetBits(1, 7, 1); }
  void SetMarker(bool on) { SetBits(1, 7, 1, on); }
  uint8_t GetPayloadType() const { return uint8_t(GetBits(1, 0, 127)); }
  void SetPayloadType(uint8_t type) { SetBits(1, 0, 127, type); }
  uint16_t GetSequenceNumber() const { return Get16(2); }
  void SetSequenceNumber(uint16_t number) { Set16(2, number); }
  uint32_t GetTimestamp() const { return Get32(4); }
  void SetTimestamp(uint32_t timestamp) { Set32(4, timestamp); }
  uint32_t GetSSRC() const { return Get32(8); }
  void SetSSRC(uint32_t source) { Set32(8, source); }
  uint32_t GetCSRC(int32_t index) const { return HasCSRC(index) ? Get32(12 + 4 * index) : 0; }
  void SetCSRC(int32_t index, uint32_t source) {
    if (HasCSRC(index)) Set32(12 + 4 * index, source);
  }

  // Call SetExtension(true) before the other setters of the extension: without it they do nothing. Without an
  // extension, the profile is 0xffff and the length is 0.
  uint16_t GetExtensionProfile() const { return GetExtension() ? Get16(ExtensionStart()) : 0xffff; }
  void SetExtensionProfile(uint16_t profile) {
    if (GetExtension()) Set16(ExtensionStart(), profile);
  }
  // The length of the extension's data in units of four bytes.
  uint16_t GetExtensionLength() const { return GetExtension() ? Get16(ExtensionStart() + 2) : 0; }
  void SetExtensionLength(uint16_t length) {
    if (GetExtension()) Set16(ExtensionStart() + 2, length);
  }
  const uint8_t* GetExtensionData() const;  // null without an extension, or when its data exceeds the buffer
  // Copies the data and sets the extension's length. `length` is in bytes. Does nothing when `data` is null, `length`
  // isn't a multiple of 4 or the data doesn't fit.
  void SetExtensionData(const void* data, int32_t length);

  // Returns the length of the header in bytes, as its fields state it. The packet itself may be shorter.
  int32_t GetHeaderLength() const;
  const uint8_t* GetPayload() const { return buffer_.get() + length_ - GetPayloadLength(); }
  int32_t GetPayloadLength() const;  // 0 when the packet ends within its header
  // Copies `data` into the packet, as its payload. If data is null, only the payload's length changes. Returns false
  // and changes nothing when the payload doesn't fit.
  bool SetPayload(const void* data, int32_t length);

  // Copies a whole packet, such as a datagram that has arrived. Returns false when data is null, shorter than 12
  // bytes or longer than the buffer.
  bool Assign(const void* data, int32_t length);
  // Returns the buffer and stores the packet's length. The caller must delete[] the buffer. This packet is empty then.
  uint8_t* Detach(uint32_t& length);
  int32_t GetLength() const { return length_; }  // header and payload

 private:
  bool Fits(int32_t offset, int32_t length) const { return offset >= 0 && length >= 0 && offset <= capacity_ - length; }
  // Beyond the end of the buffer, these functions read 0 and write nothing.
  uint32_t GetBits(int32_t offset, int shift, uint32_t mask) const;
  void SetBits(int32_t offset, int shift, uint32_t mask, uint32_t value);
  uint16_t Get16(int32_t offset) const;
  void Set16(int32_t offset, uint16_t value);
  uint32_t Get32(int32_t offset) const;
  void Set32(int32_t offset, uint32_t value);
  bool HasCSRC(int32_t index) const { return index >= 0 && index < GetCSRCCount(); }
  int32_t ExtensionStart() const { return 12 + 4 * GetCSRCCount(); }

  std::unique_ptr<uint8_t[]> buffer_;
  int32_t length_ = 0, capacity_ = 0;
};

}  // namespace Quorin::DEV_IVIR
