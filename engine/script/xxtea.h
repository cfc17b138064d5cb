#pragma once
#include <optional>
#include <string>
#include <string_view>

// Decrypts data that was encrypted with XXTEA and a key of up to sixteen characters. The last four bytes of the
// decrypted data are the length of the text before them. Returns nothing if the data or the key is wrong.
std::optional<std::string> decryptXxtea(std::string_view bytes, std::string_view key);
