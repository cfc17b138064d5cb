#pragma once
#include <string>
#include <vector>

namespace sample {

// Merges the content of all feature folders below "from" (see sample/README.md) into the folder "to":
//   files/       text tables, layout exports and whatever else the game finds by name
//   pictures.tsv the pictures to paint
//   db/          cache.db, player.db, equip.db
//   answers/     the server's scripts and fixed answers, by feature
//   serve/       the packages with their version files, by the paths of their addresses
// The databases and the "Script" folder that lie in the folder "own" take the place of the sample's in the packages.
// Returns what is wrong with the content, none when all is well. Nothing is done while the content stays the same.
std::vector<std::string> makeWorld(const std::string& from, const std::string& to, const std::string& own = "");

}  // namespace sample
