#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Finds files by their names: first in the program's own resource folder (the root), then in the search paths, in their
// order. If no folder has the file, the stand-ins may create it. Only the main thread may call these functions, except
// those below "paths".
namespace files {

void setRoot(const std::string& folder);
void setWritableDirectory(const std::string& folder);
std::string writableDirectory();  // ends in "/"

const std::vector<std::string>& searchPaths();
void setSearchPaths(std::vector<std::string> paths);  // of equal entries only the first is kept
void addSearchPath(const std::string& path);
void addSearchPathFirst(const std::string& path);
void forgetFound();  // must be called after files were added or removed, since find() remembers its results
// Returns whether forgetFound() was called since the last call of changedSince() with the same "seen". For code that
// keeps the content of files.
bool changedSince(int& seen);

// Returns the full path, or "" if there is no such file. The folder that contains the file "other" is searched first.
std::string find(std::string_view name, std::string_view other = {});
std::string findShipped(std::string_view path);  // searches only the root, where no download can replace the file
// Returns the path of the file that the stand-ins create for this name, even if a folder has such a file.
std::string findStandIn(std::string_view name);
bool exists(std::string_view name);
std::optional<std::string> read(std::string_view name);  // the content of the file that find() returns

// Creates the files that find() has found in no folder, and saves them on the disk.
class StandIns {
 public:
  virtual ~StandIns() = default;
  virtual bool has(std::string_view name) = 0;
  virtual std::string make(std::string_view name) = 0;  // returns the full path, or "" if that fails
};
void setStandIns(StandIns* standIns);

// ---- paths: these functions take full paths and do not search; any thread may call them
bool isFile(const std::string& path);
std::optional<std::string> readPath(const std::string& path);
bool writePath(const std::string& path, std::string_view bytes);  // writes the whole file or leaves the old one
bool makeFolder(const std::string& path);                         // also creates the folders above it
void removeTree(const std::string& path);

}  // namespace files
