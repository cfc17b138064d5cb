#pragma once
#include <atomic>
#include <string>

enum class Unpacked { Whole, Broken, NoRoom, Stopped };

// A zip archive and the folder that it is to be unpacked over.
struct Package {
  std::string archive;  // full path; what is needed for the moment lies beside it
  std::string folder;
  std::string replaced{};  // folder inside that the archive brings anew as a whole; "" for none
  bool (*isSound)(const std::string& unpacked) = nullptr;  // a last look at the files before they are put in place
  bool (*isForeign)(const std::string& name) = nullptr;    // an entry that is not this archive's to bring: passed over
};

// Everything is unpacked beside first and put in place when it is whole, so a broken archive changes nothing. What the
// last archive of the same name brought, and this one does not, is removed. Refused as broken: names that lead out of
// the folder, names of more than 511 bytes or with a dot at their end, the name of the settings file and of the archive
// itself, files whose folder is neither there nor listed before them, folders in the place of files, ways of packing
// that it cannot read, and archives that swell beyond all measure. Any thread.
Unpacked unpack(const Package& package, const std::atomic<bool>* stop = nullptr);

// Puts in place what had been unpacked whole when the program was ended. False: there was nothing of the kind.
bool finishUnpacking(const Package& package);

// Removes all that the archives of this name have brought.
void removeUnpacked(const Package& package);
