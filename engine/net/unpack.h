#pragma once
#include <atomic>
#include <string>

enum class Unpacked { Whole, Broken, NoRoom, Stopped };

// A zip archive and the folder into which it is unpacked.
struct Package {
  std::string archive;  // full path; temporary files are beside it
  std::string folder;
  std::string replaced{};                                  // a subfolder that the archive replaces as a whole; "": none
  bool (*isSound)(const std::string& unpacked) = nullptr;  // checks the unpacked files before they are installed
  bool (*isForeign)(const std::string& name) = nullptr;    // files for which it returns true are not unpacked
};

// Unpacks an archive beside its file first, and moves the files to the target folder when all are complete. So a broken
// archive changes nothing. Files that the last archive of the same name has installed, and this one does not contain,
// are removed. Any thread may call it. These are refused as broken:
// - names that lead out of the folder, have more than 511 bytes or end with a dot
// - the names of the settings file and of the archive itself
// - files whose folder neither exists nor is listed before them, and folders where a file exists
// - unknown compression methods, and archives that grow to an absurd size
Unpacked unpack(const Package& package, const std::atomic<bool>* stop = nullptr);

// Completes the installation of an archive that was fully unpacked when the program ended. Returns false if there was
// none.
bool finishUnpacking(const Package& package);

// Removes everything that archives of this name have installed.
void removeUnpacked(const Package& package);
