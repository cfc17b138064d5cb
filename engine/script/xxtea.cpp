/*
 * Decrypts into 32-bit words in place, then uses the last word as the length to cut the text and
 * to notice a wrong key.
 */
#include "engine/script/xxtea.h"

#include <array>
#include <cstdint>
#include <vector>

namespace {

// Lowest byte first; places past the end count as 0, so a short key is filled up with zeros.
std::uint32_t wordAt(std::string_view bytes, size_t place) {
  std::uint32_t word = 0;
  for (size_t i = 0; i < 4 && place + i < bytes.size(); ++i)
    word |= static_cast<std::uint32_t>(static_cast<unsigned char>(bytes[place + i])) << (8 * i);
  return word;
}

}  // namespace

std::optional<std::string> decryptXxtea(std::string_view bytes, std::string_view key) {
  // At least two words are needed, one of text and one for the length; this also keeps the
  // division below from dividing by zero.
  if (bytes.size() < 8 || bytes.size() % 4 != 0) return {};
  std::vector<std::uint32_t> words(bytes.size() / 4);
  for (size_t i = 0; i < words.size(); ++i) words[i] = wordAt(bytes, i * 4);
  std::array<std::uint32_t, 4> keys{};
  for (size_t i = 0; i < 4; ++i) keys[i] = wordAt(key, i * 4);

  constexpr std::uint32_t kDelta = 0x9e3779b9;
  const size_t last = words.size() - 1;
  // Two words give 6 + 26 = 32 rounds; sum counts down to 0 in exactly that many steps.
  std::uint32_t sum = static_cast<std::uint32_t>(6 + 52 / words.size()) * kDelta, next = words[0];
  for (; sum != 0; sum -= kDelta)
    for (size_t i = last + 1; i-- > 0;) {
      // Goes from the last word to the first, with the ends joined: next is the neighbour already
      // decrypted, before the one still encrypted.
      const std::uint32_t before = words[i ? i - 1 : last], chosen = keys[(i ^ (sum >> 2)) & 3];
      next = words[i] -=
          (((before >> 5) ^ (next << 2)) + ((next >> 3) ^ (before << 4))) ^ ((sum ^ next) + (chosen ^ before));
    }

  const size_t length = words[last];
  // The text must end within the last word before the length: with last = 3, only 9 to 12 pass.
  if (length > last * 4 || length + 4 <= last * 4) return {};
  std::string plain(length, '\0');
  for (size_t i = 0; i < length; ++i) plain[i] = static_cast<char>(words[i / 4] >> (8 * (i % 4)));
  return plain;
}
