#pragma once
#include <string>
#include <string_view>

// For what has to outlast a power cut: until it has been brought to the disk, a file may be there with nothing in it.
// Any thread.
namespace files {

bool writeToDisk(const std::string& path, std::string_view bytes);  // whole or not at all, also after a power cut
void bringAllToDisk();  // whatever was written so far; for thousands of files far quicker than one by one

}  // namespace files
