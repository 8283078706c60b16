#include "Utils/des.h"

#include <algorithm>
#include <array>
#include <cstring>

namespace Quorin {

// Each element is a bit or, in the tables of DES, the number of a bit.
template <size_t N> using Bits = std::array<uint8_t, N>;

// The tables of DES under their usual names: initial permutation (IP), expansion (E), permutation (P), choice of the
// key's bits (PC1, PC2) and substitution (S). IP, E, P, PC1 and PC2 contain the numbers of bits, from 1.
static constexpr Bits<64> IP = {58, 50, 42, 34, 26, 18, 10, 2,  60, 52, 44, 36, 28, 20, 12, 4,  62, 54, 46, 38, 30, 22,
                                14, 6,  64, 56, 48, 40, 32, 24, 16, 8,  57, 49, 41, 33, 25, 17, 9,  1,  59, 51, 43, 35,
                                27, 19, 11, 3,  61, 53, 45, 37, 29, 21, 13, 5,  63, 55, 47, 39, 31, 23, 15, 7};
static constexpr Bits<48> E = {32, 1,  2,  3,  4,  5,  4,  5,  6,  7,  8,  9,  8,  9,  10, 11,
                               12, 13, 12, 13, 14, 15, 16, 17, 16, 17, 18, 19, 20, 21, 20, 21,
                               22, 23, 24, 25, 24, 25, 26, 27, 28, 29, 28, 29, 30, 31, 32, 1};
static constexpr Bits<32> P = {16, 7, 20, 21, 29, 12, 28, 17, 1,  15, 23, 26, 5,  18, 31, 10,
                               2,  8, 24, 14, 32, 27, 3,  9,  19, 13, 30, 6,  22, 11, 4,  25};
static constexpr Bits<56> PC1 = {57, 49, 41, 33, 25, 17, 9,  1,  58, 50, 42, 34, 26, 18, 10, 2,  59, 51, 43,
                                 35, 27, 19, 11, 3,  60, 52, 44, 36, 63, 55, 47, 39, 31, 23, 15, 7,  62, 54,
                                 46, 38, 30, 22, 14, 6,  61, 53, 45, 37, 29, 21, 13, 5,  28, 20, 12, 4};
static constexpr Bits<48> PC2 = {14, 17, 11, 24, 1,  5,  3,  28, 15, 6,  21, 10, 23, 19, 12, 4,
                                 26, 8,  16, 7,  27, 20, 13, 2,  41, 52, 31, 37, 47, 55, 30, 40,
                                 51, 45, 33, 48, 44, 49, 39, 56, 34, 53, 46, 42, 50, 36, 29, 32};
static constexpr uint8_t Rotations[16] = {1, 1, 2, 2, 2, 2, 2, 2, 1, 2, 2, 2, 2, 2, 2, 1};
static constexpr char S[8][65] = {  // eight boxes of 4 x 16 hexadecimal digits
    "E4D12FB83A6C5907"
    "0F74E2D1A6CB9538"
    "41E8D62BFC973A50"
    "FC8249175B3EA06D",
    "F18E6B34972DC05A"
    "3D47F28EC01A69B5"
    "0E7BA4D158C6932F"
    "D8A13F42B67C05E9",
    "A09E63F51DC7B428"
    "D709346A285ECBF1"
    "D6498F30B12C5AE7"
    "1AD069874FE3B52C",
    "7DE3069A1285BC4F"
    "D8B56F03472C1AE9"
    "A690CB7DF13E5284"
    "3F06A1D8945BC72E",
    "2C417AB6853FD0E9"
    "EB2C47D150FA3986"
    "421BAD78F9C5630E"
    "B8C71E2D6F09A453",
    "C1AF92680D34E75B"
    "AF427C9561DE0B38"
    "9EF528C3704A1DB6"
    "432C95FABE17608D",
    "4B2EF08D3C975A61"
    "D0B7491AE35C2F86"
    "14BDC37EAF680592"
    "6BD814A7950FE23C",
    "D2846FB1A93E50C7"
    "1FD8A374C56B0E92"
    "7B419CE206ADF358"
    "21E74A8DFC90356B"};

template <size_t N, size_t M> static Bits<N> Permute(const Bits<M>& from, const Bits<N>& table) {
  Bits<N> to;
  for (size_t i = 0; i < N; ++i) to[i] = from[table[i] - 1];
  return to;
}
static Bits<64> Unpack(const uint8_t* bytes) {
  Bits<64> bits;
  for (int i = 0; i < 64; ++i) bits[i] = bytes[i / 8] >> i % 8 & 1;
  return bits;
}

using RoundKeys = std::array<Bits<48>, 16>;
static RoundKeys MakeRoundKeys(const uint8_t* key) {
  RoundKeys keys;
  Bits<56> halves = Permute(Unpack(key), PC1);
  for (int round = 0; round < 16; ++round) {
    for (uint8_t* half : {halves.data(), halves.data() + 28}) std::rotate(half, half + Rotations[round], half + 28);
    keys[round] = Permute(halves, PC2);
  }
  return keys;
}

// The part of a round that depends on the key: it combines one half of the block with the round key.
static Bits<32> Mix(const Bits<32>& half, const Bits<48>& key) {
  Bits<48> bits = Permute(half, E);
  for (int i = 0; i < 48; ++i) bits[i] ^= key[i];
  Bits<32> mixed;
  for (int box = 0; box < 8; ++box) {
    const uint8_t* in = &bits[box * 6];
    const char digit = S[box][in[0] * 32 + in[5] * 16 + in[1] * 8 + in[2] * 4 + in[3] * 2 + in[4]];
    const int value = digit <= '9' ? digit - '0' : digit - 'A' + 10;
    for (int i = 0; i < 4; ++i) mixed[box * 4 + i] = value >> i & 1;
  }
  return Permute(mixed, P);
}

// Decrypting uses the round keys in reverse order, and swaps the halves of the block before and after the rounds.
static void Crypt(uint8_t* block, const RoundKeys& keys, bool encrypt) {
  const Bits<64> bits = Permute(Unpack(block), IP);
  Bits<32> left, right;
  std::copy_n(&bits[0], 32, &left[0]);
  std::copy_n(&bits[32], 32, &right[0]);
  if (!encrypt) left.swap(right);
  for (int round = 0; round < 16; ++round) {
    const Bits<32> mixed = Mix(right, keys[encrypt ? round : 15 - round]);
    for (int i = 0; i < 32; ++i) left[i] ^= mixed[i];
    left.swap(right);
  }
  if (!encrypt) left.swap(right);
  std::memset(block, 0, 8);
  for (int i = 0; i < 64; ++i) {  // undoes the initial permutation
    const int bit = IP[i] - 1;
    block[bit / 8] |= (i < 32 ? left[i] : right[i - 32]) << bit % 8;
  }
}

static void CryptAll(uint8_t* data, int32_t length, const void* key, int32_t keyLen, bool encrypt) {
  uint8_t twoKeys[16] = {};
  std::memcpy(twoKeys, key, std::min(keyLen, 16));
  const RoundKeys first = MakeRoundKeys(twoKeys), second = MakeRoundKeys(twoKeys + 8);
  for (uint8_t* block = data; block + 8 <= data + length; block += 8) {
    Crypt(block, first, encrypt);
    if (keyLen <= 8) continue;
    Crypt(block, second, !encrypt);
    Crypt(block, first, encrypt);
  }
}

bool DesEncrypt(void* out, const void* in, int32_t inLen, const void* key, int32_t keyLen, int32_t* outLen) {
  if (!out || !in || !key || !outLen || inLen <= 0 || inLen > INT32_MAX - 7 || keyLen <= 0) return false;
  *outLen = (inLen + 7) / 8 * 8;
  std::memmove(out, in, inLen);
  std::memset(static_cast<uint8_t*>(out) + inLen, 0, *outLen - inLen);
  CryptAll(static_cast<uint8_t*>(out), *outLen, key, keyLen, true);
  return true;
}

bool DesDecrypt(void* out, const void* in, int32_t len, const void* key, int32_t keyLen) {
  if (!out || !in || !key || len <= 0 || len % 8 || keyLen <= 0) return false;
  std::memmove(out, in, len);
  CryptAll(static_cast<uint8_t*>(out), len, key, keyLen, false);
  return true;
}

}  // namespace Quorin
