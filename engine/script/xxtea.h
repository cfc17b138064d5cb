#pragma once
#include <optional>
#include <string>
#include <string_view>

// Decrypts data that was encrypted with XXTEA and a key of up to sixteen characters. Its last word is the length.
// Returns nothing if the data or the key is wrong.
std::optional<std::string> decryptXxtea(std::string_view bytes, std::string_view key);
