#pragma once
#include <atomic>
#include <string>

enum class Unpacked { Whole, Broken, NoRoom, Stopped };

// Unpacks a zip archive over a folder. Everything is unpacked beside first and put in place when it is whole, so a
// broken archive changes nothing. Refused as broken: names that lead out of the folder, names of more than 511 bytes,
// files whose folder is neither there nor listed before them, and archives that swell beyond all measure.
// "replaced" names a folder inside that the archive brings anew as a whole; "" for none. Any thread.
Unpacked unpack(const std::string& archive, const std::string& folder, const std::string& replaced = "",
                const std::atomic<bool>* stop = nullptr);
