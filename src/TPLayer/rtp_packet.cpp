/*
 * Keeps an RTP packet as raw bytes and reads or writes its header fields in place. The field
 * helpers check each offset against the buffer's capacity, not against the packet's length. The
 * header's length isn't stored but computed from the CSRC count and the extension, so changing
 * these later moves the start of the payload.
 */
#include "TPLayer/rtp_packet.h"

#include <algorithm>
#include <new>
#include <utility>

#include "Utils/byte_order.h"
#include "Utils/copy.h"

namespace Quorin::DEV_IVIR {

constexpr int32_t SmallestHeader = 12;

CRTPPacket::CRTPPacket(int32_t capacity)
    : buffer_(capacity >= SmallestHeader ? new (std::nothrow) uint8_t[size_t(capacity)]() : nullptr) {
  if (!buffer_) return;
  capacity_ = capacity;
  length_ = SmallestHeader;
  SetVersion(2);
}

uint32_t CRTPPacket::GetBits(int32_t offset, int shift, uint32_t mask) const {
  return Fits(offset, 1) ? uint32_t(buffer_[size_t(offset)] >> shift) & mask : 0;
}
void CRTPPacket::SetBits(int32_t offset, int shift, uint32_t mask, uint32_t value) {
  if (!Fits(offset, 1)) return;
  uint8_t& byte = buffer_[size_t(offset)];
  // Clears the field's bits before it sets them: version 2 turns 0x10 into 0x90.
  byte = uint8_t((byte & ~(mask << shift)) | (value & mask) << shift);
}
uint16_t CRTPPacket::Get16(int32_t offset) const {
  return Fits(offset, 2) ? uint16_t(GetInt16(&buffer_[size_t(offset)], false)) : uint16_t(0);
}
void CRTPPacket::Set16(int32_t offset, uint16_t value) {
  if (Fits(offset, 2)) PutUInt16(value, &buffer_[size_t(offset)], false);
}
uint32_t CRTPPacket::Get32(int32_t offset) const {
  return Fits(offset, 4) ? GetUInt32(&buffer_[size_t(offset)], false) : 0;
}
void CRTPPacket::Set32(int32_t offset, uint32_t value) {
  if (Fits(offset, 4)) PutUInt32(value, &buffer_[size_t(offset)], false);
}

const uint8_t* CRTPPacket::GetExtensionData() const {
  const int32_t start = ExtensionStart() + 4;
  return GetExtension() && Fits(start, 4 * GetExtensionLength()) ? buffer_.get() + start : nullptr;
}
void CRTPPacket::SetExtensionData(const void* data, int32_t length) {
  const int32_t start = ExtensionStart() + 4;
  // The extension's length field has 16 bits and counts units of four bytes, hence the upper
  // limit. Fits refuses a negative length.
  if (!GetExtension() || !data || length % 4 || length > 4 * 0xffff || !Fits(start, length)) return;
  CopyBytes(&buffer_[size_t(start)], data, size_t(length));
  SetExtensionLength(uint16_t(length / 4));
}

int32_t CRTPPacket::GetHeaderLength() const {
  // Two CSRCs and an extension with one unit of data give 12 + 8 + 4 + 4 = 28.
  return ExtensionStart() + (GetExtension() ? 4 + 4 * GetExtensionLength() : 0);
}
int32_t CRTPPacket::GetPayloadLength() const { return std::max(length_ - GetHeaderLength(), 0); }

bool CRTPPacket::SetPayload(const void* data, int32_t length) {
  const int32_t start = GetHeaderLength();
  if (!Fits(start, length)) return false;
  if (data) std::copy_n(static_cast<const uint8_t*>(data), length, buffer_.get() + start);
  length_ = start + length;
  return true;
}

bool CRTPPacket::Assign(const void* data, int32_t length) {
  // Without a buffer capacity_ is 0, so this test also keeps the copy from a null buffer.
  if (!data || length < SmallestHeader || length > capacity_) return false;
  std::copy_n(static_cast<const uint8_t*>(data), length, buffer_.get());
  length_ = length;
  return true;
}

uint8_t* CRTPPacket::Detach(uint32_t& length) {
  length = uint32_t(std::exchange(length_, 0));
  // With capacity 0, Fits refuses every field, so the getters and setters no longer touch the
  // released buffer.
  capacity_ = 0;
  return buffer_.release();
}

}  // namespace Quorin::DEV_IVIR
