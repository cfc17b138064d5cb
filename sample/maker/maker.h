#pragma once
#include <string>
#include <vector>

namespace sample {

// Merges the content of all feature folders below "from" (see sample/README.md) into the folder "to":
//   files/       text tables, layouts, and all else that the game finds by name
//   pictures.tsv the pictures to paint
//   db/          cache.db, player.db, equip.db
//   answers/     scripts and fixed responses of the server, by feature
//   serve/       the packages with their version files, in the folders that their addresses name
// Databases and a folder "Script" in the folder "own" replace those of the sample in the packages. Returns what is
// wrong with the content. If the content has not changed since the last call, nothing is done.
std::vector<std::string> makeWorld(const std::string& from, const std::string& to, const std::string& own = "");

}  // namespace sample
