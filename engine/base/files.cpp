#include "engine/base/files.h"

#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <unordered_map>
#include <utility>

#include "engine/base/dictionary.h"
#include "engine/base/disk.h"

namespace files {
namespace {

namespace fs = std::filesystem;

std::string root = "./", writable = "./";
std::vector<std::string> paths;
StandIns* standIns = nullptr;
int changed = 0;
// The full path for each name that find() has looked up. "" means that nothing was found, so a
// missing file is not searched for again until forgetFound().
std::unordered_map<std::string, std::string, TextHash, std::equal_to<>> found;

// An empty folder stays empty, since "/" would be the top of the file system.
std::string slashed(std::string folder) {
  if (!folder.empty() && folder.back() != '/') folder += '/';
  return folder;
}

// A folder that begins with "/" is used as it is, any other is below the root: with the root "./",
// the folder "img" and the name "a.png" give "./img/a.png".
std::string inFolder(const std::string& folder, std::string_view name) {
  const std::string base = slashed(folder);
  const std::string path = (!base.empty() && base.front() == '/' ? base : root + base) + std::string(name);
  return isFile(path) ? path : "";
}

// The name must not be empty, because front() is read at once. Both callers check this.
std::string search(std::string_view name) {
  if (name.front() == '/') return isFile(std::string(name)) ? std::string(name) : "";
  if (std::string path = inFolder("", name); !path.empty()) return path;
  for (const std::string& folder : paths)
    if (std::string path = inFolder(folder, name); !path.empty()) return path;
  return "";
}

bool bringToDisk(const std::string& path) {
  const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
  if (file < 0) return false;
  const bool done = fsync(file) == 0;
  // close() stands first, so that the descriptor is released even if fsync() failed.
  return close(file) == 0 && done;
}

// Writes a temporary file in the same folder and renames it over the old one, so a reader sees
// either the old content or the new. With "lasts" the content reaches the disk before the rename;
// otherwise a power cut could leave the new name with no content.
bool replace(const std::string& path, std::string_view bytes, bool lasts) {
  // The name contains the process id, since another process may be writing the same file.
  const std::string beside = path + "." + std::to_string(getpid()) + ".new";
  std::ofstream out(beside, std::ios::binary | std::ios::trunc);
  out.write(bytes.data(), static_cast<std::streamsize>(bytes.size()));
  // Closing writes out the buffer, so a full disk may show up only here. Therefore "out" is tested
  // afterwards.
  out.close();
  std::error_code error, ignored;
  if (out && (!lasts || bringToDisk(beside))) {
    fs::rename(beside, path, error);
    if (!error) return true;
  }
  fs::remove(beside, ignored);
  return false;
}

}  // namespace

void setRoot(const std::string& folder) {
  root = slashed(folder);
  forgetFound();
}
void setWritableDirectory(const std::string& folder) { writable = slashed(folder); }
std::string writableDirectory() { return writable; }

const std::vector<std::string>& searchPaths() { return paths; }
void setSearchPaths(std::vector<std::string> next) {
  paths.clear();
  for (std::string& path : next) addSearchPath(path);
  // Needed for an empty list, for which addSearchPath() is not called.
  forgetFound();
}
void addSearchPath(const std::string& path) {
  if (std::find(paths.begin(), paths.end(), path) == paths.end()) paths.push_back(path);
  forgetFound();
}
void addSearchPathFirst(const std::string& path) {
  // A path that is already in the list moves to the front instead of appearing twice.
  std::erase(paths, path);
  paths.insert(paths.begin(), path);
  forgetFound();
}
void forgetFound() {
  found.clear();
  ++changed;
}
// Stores the counter in "seen" and compares the previous number with it: if "seen" is 1 and the
// counter 3, the result is true and "seen" becomes 3, so the next call gives false.
bool changedSince(int& seen) { return std::exchange(seen, changed) != changed; }

std::string find(std::string_view name, std::string_view other) {
  if (name.empty()) return "";
  // Without "other" this inner call returns "" at once, which ends the recursion. A file found
  // beside the other one is not remembered, since the result depends on both names.
  if (const std::string known = find(other); !known.empty()) {
    const std::string beside = slashed(fs::path(known).parent_path().string()) + std::string(name);
    if (isFile(beside)) return beside;
  }
  if (auto known = found.find(name); known != found.end()) return known->second;
  std::string path = search(name);
  if (path.empty()) path = findStandIn(name);
  found.emplace(name, path);
  return path;
}

std::string findShipped(std::string_view path) { return inFolder("", path); }
std::string findStandIn(std::string_view name) { return standIns && standIns->has(name) ? standIns->make(name) : ""; }

bool exists(std::string_view name) {
  if (name.empty()) return false;
  if (auto known = found.find(name); known != found.end()) return !known->second.empty();
  return !search(name).empty() || (standIns && standIns->has(name));
}

std::optional<std::string> read(std::string_view name) {
  const std::string path = find(name);
  if (path.empty()) return std::nullopt;
  return readPath(path);
}

// The object is not owned: it must live until another one or null is set.
void setStandIns(StandIns* next) {
  standIns = next;
  forgetFound();
}

bool isFile(const std::string& path) {
  std::error_code error;
  return fs::is_regular_file(path, error);
}

std::optional<std::string> readPath(const std::string& path) {
  if (!isFile(path)) return std::nullopt;
  std::ifstream in(path, std::ios::binary);
  std::error_code error;
  const auto size = fs::file_size(path, error);
  if (!in || error) return std::nullopt;
  std::string bytes(size, '\0');
  in.read(bytes.data(), static_cast<std::streamsize>(bytes.size()));
  if (in.bad()) return std::nullopt;
  // The file may have become shorter since its size was taken. Such a short read does not set
  // bad(), and the unread rest is cut off here.
  bytes.resize(static_cast<size_t>(in.gcount()));
  return bytes;
}

bool writePath(const std::string& path, std::string_view bytes) { return replace(path, bytes, false); }
bool writeToDisk(const std::string& path, std::string_view bytes) { return replace(path, bytes, true); }
void bringAllToDisk() { sync(); }

bool makeFolder(const std::string& path) {
  std::error_code error;
  fs::create_directories(path, error);
  // create_directories() also returns false if the folder already exists, so the folder itself is
  // checked.
  return fs::is_directory(path, error);
}

void removeTree(const std::string& path) {
  std::error_code ignored;
  fs::remove_all(path, ignored);
}

}  // namespace files
