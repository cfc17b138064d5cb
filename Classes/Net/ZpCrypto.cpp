/*
 * Computes MD5 digests without a cryptography library, for memory, files and strings, and turns
 * them into hexadecimal text. All ways in share one path: Init sets the start values, Update sends
 * each full block of 64 bytes through transform and keeps the rest in the buffer, and Final pads
 * that rest, adds the length and writes 16 bytes. A context must pass through these steps in that
 * order. encodeMd5 joins a text and a key before it takes the digest.
 */
#include "Net/ZpCrypto.h"

#include <algorithm>
#include <bit>
#include <cstring>
#include <fstream>

namespace {

// The digest is computed here, since the phone's library links no cryptography library.
constexpr uint32_t kSines[64] = {
    0xd76aa478, 0xe8c7b756, 0x242070db, 0xc1bdceee, 0xf57c0faf, 0x4787c62a, 0xa8304613, 0xfd469501,
    0x698098d8, 0x8b44f7af, 0xffff5bb1, 0x895cd7be, 0x6b901122, 0xfd987193, 0xa679438e, 0x49b40821,
    0xf61e2562, 0xc040b340, 0x265e5a51, 0xe9b6c7aa, 0xd62f105d, 0x02441453, 0xd8a1e681, 0xe7d3fbc8,
    0x21e1cde6, 0xc33707d6, 0xf4d50d87, 0x455a14ed, 0xa9e3e905, 0xfcefa3f8, 0x676f02d9, 0x8d2a4c8a,
    0xfffa3942, 0x8771f681, 0x6d9d6122, 0xfde5380c, 0xa4beea44, 0x4bdecfa9, 0xf6bb4b60, 0xbebfbc70,
    0x289b7ec6, 0xeaa127fa, 0xd4ef3085, 0x04881d05, 0xd9d4d039, 0xe6db99e5, 0x1fa27cf8, 0xc4ac5665,
    0xf4292244, 0x432aff97, 0xab9423a7, 0xfc93a039, 0x655b59c3, 0x8f0ccc92, 0xffeff47d, 0x85845dd1,
    0x6fa87e4f, 0xfe2ce6e0, 0xa3014314, 0x4e0811a1, 0xf7537e82, 0xbd3af235, 0x2ad7d2bb, 0xeb86d391};
// One row for each round of 16 steps, used in turn by step % 4: step 21 is in round 1, column 1,
// and turns by 9 bits.
constexpr int kShifts[4][4] = {{7, 12, 17, 22}, {5, 9, 14, 20}, {4, 11, 16, 23}, {6, 10, 15, 21}};

// Puts the lowest byte first whatever the machine's own order is: 01 02 03 04 becomes 0x04030201.
// The casts come before the shifts, since a byte would otherwise become a signed int, and a high
// one would reach its sign bit.
uint32_t readWord(const unsigned char* from) {
  return static_cast<uint32_t>(from[0]) | static_cast<uint32_t>(from[1]) << 8 | static_cast<uint32_t>(from[2]) << 16 |
         static_cast<uint32_t>(from[3]) << 24;
}

void writeWord(unsigned char* to, uint32_t word) {
  for (int i = 0; i < 4; ++i) to[i] = static_cast<unsigned char>(word >> (8 * i));
}

void transform(ZpMD5_CTX& context, const unsigned char* input) {
  for (int i = 0; i < 16; ++i) context.block[i] = readWord(input + 4 * i);
  uint32_t a = context.a, b = context.b, c = context.c, d = context.d;
  // Each round visits all 16 words of the block once, in its own order: step 17 takes word (5 * 17
  // + 1) % 16 = 6. Sums wrap at 32 bits, as the digest needs.
  for (int step = 0; step < 64; ++step) {
    const int round = step / 16;
    uint32_t mix = 0;
    int word = 0;
    if (round == 0) mix = (b & c) | (~b & d), word = step;
    if (round == 1) mix = (d & b) | (~d & c), word = (5 * step + 1) % 16;
    if (round == 2) mix = b ^ c ^ d, word = (3 * step + 5) % 16;
    if (round == 3) mix = c ^ (b | ~d), word = (7 * step) % 16;
    const uint32_t next = b + std::rotl(a + mix + kSines[step] + context.block[word], kShifts[round][step % 4]);
    // The order matters: each variable takes its neighbour's old value before that one is
    // overwritten.
    a = d;
    d = c;
    c = b;
    b = next;
  }
  context.a += a;
  context.b += b;
  context.c += c;
  context.d += d;
}

}  // namespace

void ZpMD5_Init(ZpMD5_CTX* context) {
  context->a = 0x67452301;
  context->b = 0xefcdab89;
  context->c = 0x98badcfe;
  context->d = 0x10325476;
  context->lo = context->hi = 0;
}

void ZpMD5_Update(ZpMD5_CTX* context, const void* data, uint64_t size) {
  const auto* bytes = static_cast<const unsigned char*>(data);
  // The low 29 bits suffice for this, since 2^29 is a multiple of 64.
  const size_t used = context->lo % 64;
  const uint64_t low = context->lo + (size & 0x1fffffff);
  // Counting bytes in 29 bits lets Final make bits of them with a shift by 3. What exceeds them is
  // carried into hi, which thereby is the upper half of the length in bits.
  context->lo = static_cast<uint32_t>(low & 0x1fffffff);
  context->hi += static_cast<uint32_t>(low >> 29) + static_cast<uint32_t>(size >> 29);
  if (used) {
    // Completes the block that an earlier piece began. With 60 bytes waiting and 10 new ones, 4
    // fill the block and 6 go to the start of the buffer.
    const size_t part = std::min<uint64_t>(64 - used, size);
    std::copy_n(bytes, part, context->buffer + used);
    if (used + part < 64) return;
    transform(*context, context->buffer);
    bytes += part;
    size -= part;
  }
  for (; size >= 64; bytes += 64, size -= 64) transform(*context, bytes);
  std::copy_n(bytes, size, context->buffer);
}

void ZpMD5_Final(unsigned char* result, ZpMD5_CTX* context) {
  size_t used = context->lo % 64;
  context->buffer[used++] = 0x80;
  std::fill(context->buffer + used, context->buffer + 64, 0);
  // The length needs the last 8 bytes. A rest of 55 bytes and the mark 0x80 just leave room for
  // it; a rest of 56 needs one more block.
  if (used > 56) {
    transform(*context, context->buffer);
    std::fill_n(context->buffer, 64, 0);
  }
  writeWord(context->buffer + 56, context->lo << 3);
  writeWord(context->buffer + 60, context->hi);
  transform(*context, context->buffer);
  const uint32_t words[] = {context->a, context->b, context->c, context->d};
  for (int i = 0; i < 4; ++i) writeWord(result + 4 * i, words[i]);
  *context = {};
}

void ZpCrypto::MD5(const void* data, int length, unsigned char* result) {
  ZpMD5_CTX context;
  ZpMD5_Init(&context);
  // A negative length counts as no data.
  ZpMD5_Update(&context, data, static_cast<uint64_t>(std::max(length, 0)));
  ZpMD5_Final(result, &context);
}

void ZpCrypto::MD5File(const std::string& path, unsigned char* result) {
  std::ifstream file(path, std::ios::binary);
  if (!file) return;
  ZpMD5_CTX context;
  ZpMD5_Init(&context);
  char chunk[1024];
  // The last read usually comes up short and fails, yet its bytes still count, hence the test of
  // gcount: 2500 bytes come as 1024, 1024 and 452.
  while (file.read(chunk, sizeof chunk), file.gcount() > 0)
    ZpMD5_Update(&context, chunk, static_cast<uint64_t>(file.gcount()));
  ZpMD5_Final(result, &context);
}

std::string ZpCrypto::bin2hex(const unsigned char* data, int length) {
  std::string text;
  for (int i = 0; i < length; ++i) {
    text += "0123456789abcdef"[data[i] >> 4];
    text += "0123456789abcdef"[data[i] & 15];
  }
  return text;
}

std::string ZpCrypto::MD5String(std::string_view data) {
  unsigned char digest[16];
  MD5(data.data(), static_cast<int>(data.size()), digest);
  return bin2hex(digest, 16);
}

std::string ZpCrypto::encodeMd5(const std::string& text, const std::string& key) {
  if (key.empty()) return MD5String(text);
  // c_str(): the server reads both texts only up to a zero byte
  return MD5String(std::string(text.c_str()) + "#" + key.c_str());
}
