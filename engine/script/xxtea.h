#pragma once
#include <optional>
#include <string>
#include <string_view>

// Decrypts what XXTEA has encrypted with a key of up to sixteen characters; the last word holds the length. None when
// the bytes or the key are not right.
std::optional<std::string> decryptXxtea(std::string_view bytes, std::string_view key);
