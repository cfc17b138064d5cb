#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

// Finds files by their bare names: first in the program's own resource root, then in the search paths, in order, then
// among the stand-ins, when there are any. Main thread only, but for the functions below "paths".
namespace files {

void setRoot(const std::string& folder);
void setWritableDirectory(const std::string& folder);
std::string writableDirectory();  // ends in "/"

const std::vector<std::string>& searchPaths();
void setSearchPaths(std::vector<std::string> paths);  // an equal entry is kept once, at its first place
void addSearchPath(const std::string& path);
void addSearchPathFirst(const std::string& path);
void forgetFound();            // after files have come or gone
bool changedSince(int& seen);  // whether that was said since this was asked; who keeps what it read keeps "seen"

// The full path; "" when there is no such file. "other" names a file in whose folder to look first.
std::string find(std::string_view name, std::string_view other = {});
std::string findShipped(std::string_view path);  // below the root alone, where no download can take its place
std::string findStandIn(std::string_view name);  // also where there is a file of this name
bool exists(std::string_view name);
std::optional<std::string> read(std::string_view name);  // the bytes of the file that find() gives

// What can make a file that no folder holds; it keeps what it made on disk.
class StandIns {
 public:
  virtual ~StandIns() = default;
  virtual bool has(std::string_view name) = 0;
  virtual std::string make(std::string_view name) = 0;  // the full path; "" when that fails
};
void setStandIns(StandIns* standIns);

// ---- paths: no search, any thread
bool isFile(const std::string& path);
std::optional<std::string> readPath(const std::string& path);
bool writePath(const std::string& path, std::string_view bytes);  // whole or not at all
bool makeFolder(const std::string& path);                         // with its parents
void removeTree(const std::string& path);

}  // namespace files
