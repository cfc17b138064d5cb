#pragma once
#include <cstdint>
#include <string>
#include <string_view>

// The state of an MD5 digest (RFC 1321) that is computed piece by piece: Init, Update for each piece, Final.
struct ZpMD5_CTX {
  uint32_t lo = 0, hi = 0;  // number of bytes so far: its low 29 bits, and the rest
  uint32_t a = 0, b = 0, c = 0, d = 0;
  unsigned char buffer[64]{};  // bytes that do not fill a block yet
  uint32_t block[16]{};
};
void ZpMD5_Init(ZpMD5_CTX* context);
void ZpMD5_Update(ZpMD5_CTX* context, const void* data, uint64_t size);
void ZpMD5_Final(unsigned char* result, ZpMD5_CTX* context);  // writes 16 bytes, and clears the context

// MD5 digests of texts and files, and the signature of the requests.
class ZpCrypto {
 public:
  static void MD5(const void* data, int length, unsigned char* result);
  // Leaves the result unchanged if the file cannot be read.
  static void MD5File(const std::string& path, unsigned char* result);
  static std::string bin2hex(const unsigned char* data, int length);
  static std::string MD5String(std::string_view data);
  // Returns the MD5 digest of text + "#" + key. Without a key it is that of the text alone.
  static std::string encodeMd5(const std::string& text, const std::string& key);
};
