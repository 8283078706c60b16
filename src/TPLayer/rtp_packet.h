#pragma once
#include <cstdint>
#include <memory>

namespace Quorin::DEV_IVIR {

// One packet of RTP (RFC 3550) in a buffer of its own.
class CRTPPacket {
 public:
  explicit CRTPPacket(int32_t capacity);  // a bare header of version 2, if that fits
  CRTPPacket(const CRTPPacket&) = delete;
  CRTPPacket& operator=(const CRTPPacket&) = delete;
  virtual ~CRTPPacket() = default;

  uint8_t GetVersion() const { return uint8_t(Bits(0, 6, 3)); }
  void SetVersion(uint8_t version) { SetBits(0, 6, 3, version); }
  bool GetPadding() const { return Bits(0, 5, 1); }
  void SetPadding(bool on) { SetBits(0, 5, 1, on); }
  bool GetExtension() const { return Bits(0, 4, 1); }
  void SetExtension(bool on) { SetBits(0, 4, 1, on); }
  uint8_t GetCSRCCount() const { return uint8_t(Bits(0, 0, 15)); }
  void SetCSRCCount(uint8_t count) { SetBits(0, 0, 15, count); }
  bool GetMarker() const { return Bits(1, 7, 1); }
  void SetMarker(bool on) { SetBits(1, 7, 1, on); }
  uint8_t GetPayloadType() const { return uint8_t(Bits(1, 0, 127)); }
  void SetPayloadType(uint8_t type) { SetBits(1, 0, 127, type); }
  uint16_t GetSequenceNumber() const { return Number16(2); }
  void SetSequenceNumber(uint16_t number) { SetNumber16(2, number); }
  uint32_t GetTimestamp() const { return Number32(4); }
  void SetTimestamp(uint32_t timestamp) { SetNumber32(4, timestamp); }
  uint32_t GetSSRC() const { return Number32(8); }
  void SetSSRC(uint32_t source) { SetNumber32(8, source); }
  uint32_t GetCSRC(int32_t index) const { return HasCSRC(index) ? Number32(12 + 4 * index) : 0; }
  void SetCSRC(int32_t index, uint32_t source) {
    if (HasCSRC(index)) SetNumber32(12 + 4 * index, source);
  }

  // The extension's flag is set before the rest of it.
  uint16_t GetExtensionProfile() const { return GetExtension() ? Number16(ExtensionStart()) : 0xffff; }
  void SetExtensionProfile(uint16_t profile) {
    if (GetExtension()) SetNumber16(ExtensionStart(), profile);
  }
  uint16_t GetExtensionLength() const {
    return GetExtension() ? Number16(ExtensionStart() + 2) : 0;
  }  // four bytes each
  void SetExtensionLength(uint16_t length) {
    if (GetExtension()) SetNumber16(ExtensionStart() + 2, length);
  }
  const uint8_t* GetExtensionData() const;
  void SetExtensionData(const void* data, int32_t length);  // in bytes; what does not fit is left out

  int32_t GetHeaderLength() const;  // as the header says, even if the packet is shorter
  const uint8_t* GetPayload() const { return buffer_.get() + length_ - GetPayloadLength(); }
  int32_t GetPayloadLength() const;                   // 0 when the header is not whole
  bool SetPayload(const void* data, int32_t length);  // false, and nothing changed, when it does not fit

  bool Assign(const void* data, int32_t length);  // a datagram; false when it is no packet or does not fit
  uint8_t* Detach(uint32_t& length);              // hands over the buffer, for delete[]
  int32_t GetLength() const { return length_; }

 private:
  bool Fits(int32_t offset, int32_t length) const { return offset >= 0 && length >= 0 && offset <= capacity_ - length; }
  uint32_t Bits(int32_t offset, int shift, uint32_t mask) const;
  void SetBits(int32_t offset, int shift, uint32_t mask, uint32_t value);
  uint16_t Number16(int32_t offset) const;
  void SetNumber16(int32_t offset, uint16_t value);
  uint32_t Number32(int32_t offset) const;
  void SetNumber32(int32_t offset, uint32_t value);
  bool HasCSRC(int32_t index) const { return index >= 0 && index < GetCSRCCount(); }
  int32_t ExtensionStart() const { return 12 + 4 * GetCSRCCount(); }

  std::unique_ptr<uint8_t[]> buffer_;
  int32_t length_ = 0, capacity_ = 0;
};

}  // namespace Quorin::DEV_IVIR
