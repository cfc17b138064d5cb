#pragma once
#include <cstdint>
#include <string>
#include <string_view>

// MD5 (RFC 1321) in pieces.
struct ZpMD5_CTX {
  uint32_t lo = 0, hi = 0;  // bytes so far: the low 29 bits and the rest
  uint32_t a = 0, b = 0, c = 0, d = 0;
  unsigned char buffer[64]{};  // what does not fill a block yet
  uint32_t block[16]{};
};
void ZpMD5_Init(ZpMD5_CTX* context);
void ZpMD5_Update(ZpMD5_CTX* context, const void* data, uint64_t size);
void ZpMD5_Final(unsigned char* result, ZpMD5_CTX* context);  // 16 bytes; clears the context

// Digests of whole texts and files, and the signature of the requests.
class ZpCrypto {
 public:
  static void MD5(const void* data, int length, unsigned char* result);
  static void MD5File(const std::string& path, unsigned char* result);  // unchanged when the file cannot be read
  static std::string bin2hex(const unsigned char* data, int length);
  static std::string MD5String(std::string_view data);
  // The digest of text + "#" + key, or of the text alone without a key.
  static std::string encodeMd5(const std::string& text, const std::string& key);
};
