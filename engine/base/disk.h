#pragma once
#include <string>
#include <string_view>

// For files that must survive a power cut. A file that was written in the usual way may be empty afterwards, since the
// system writes its content to the disk later. Any thread may call these functions.
namespace files {

bool writeToDisk(const std::string& path, std::string_view bytes);  // writes the whole file or leaves the old one
// Brings all files written so far to the disk. Much faster than thousands of calls of writeToDisk().
void bringAllToDisk();

}  // namespace files
