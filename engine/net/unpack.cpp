#include "engine/net/unpack.h"

#include <minizip/unzip.h>

#include <algorithm>
#include <cerrno>
#include <filesystem>
#include <fstream>
#include <memory>
#include <set>
#include <vector>

#include "engine/base/disk.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"

namespace {

namespace fs = std::filesystem;

constexpr size_t kLongestName = 511, kLongestPart = 255;
// Every archive may unpack to kAlwaysFine bytes. Beyond that, it may only grow to kMostGrowth times its own size.
constexpr uint64_t kAlwaysFine = 16 << 20;
constexpr uint64_t kMostGrowth = 20;
constexpr int kMostEntries = 50'000;

bool isRefused(const std::string& name) {
  const fs::path path(name);
  if (path.empty() || path.is_absolute() || name.size() > kLongestName || name.find('\\') != std::string::npos ||
      name.ends_with('.'))
    return true;
  for (const fs::path& part : path)
    if (part == ".." || part.native().size() > kLongestPart) return true;
  return false;
}

// Returns whether there is anything of this name, even a broken link.
bool isThere(const fs::path& place) {
  std::error_code ignored;
  return fs::exists(fs::symlink_status(place, ignored));
}

// A file in the target folder that lists what the packages of one kind have installed there. Each name ends with a zero
// byte.
constexpr const char* kListEnd = ".files";
std::string listOf(const Package& package) { return fs::path(package.archive).filename().native() + kListEnd; }

std::set<std::string> namesIn(const fs::path& list) {
  std::set<std::string> names;
  const std::string bytes = files::readPath(list).value_or("");
  for (size_t at = 0, end; (end = bytes.find('\0', at)) != std::string::npos; at = end + 1)
    names.insert(bytes.substr(at, end - at));
  return names;
}

bool writeNames(const fs::path& list, const std::set<std::string>& names) {
  std::string bytes;
  for (const std::string& name : names) bytes += name + '\0';
  return files::writeToDisk(list, bytes);
}

Unpacked broken(const Package& package, const std::string& why) {
  logInfo("%s is refused: %s", fs::path(package.archive).filename().native(), why);
  return Unpacked::Broken;
}

class Archive {
 public:
  Archive(const Package& package, const std::string& beside, const std::atomic<bool>* stop)
      : zip_(unzOpen64(package.archive.c_str()), unzClose), package_(package), beside_(beside), stop_(stop) {
    std::error_code error;
    const auto size = fs::file_size(package.archive, error);
    most_ = error ? 0 : std::max<uint64_t>(kAlwaysFine, size * kMostGrowth);
  }

  Unpacked unpackAll() {
    unz_global_info64 all;
    if (!zip_ || unzGetGlobalInfo64(zip_.get(), &all) != UNZ_OK) return refuse("not a zip archive, or an empty one");
    if (all.number_entry > kMostEntries) return refuse("too many files");
    int next = unzGoToFirstFile(zip_.get());
    for (; next == UNZ_OK; next = unzGoToNextFile(zip_.get()))
      if (const Unpacked result = unpackOne(); result != Unpacked::Whole) return result;
    if (next != UNZ_END_OF_LIST_OF_FILE) return refuse("its list of files is damaged");
    return writeNames(beside_ + listOf(package_), brought_) ? Unpacked::Whole : Unpacked::NoRoom;
  }

 private:
  Unpacked refuse(const std::string& why) const { return broken(package_, why); }

  Unpacked unpackOne() {
    unz_file_info64 info;
    char bytes[kLongestName + 1] = {};  // one more, so that the longest name ends with a zero, too
    if (unzGetCurrentFileInfo64(zip_.get(), &info, bytes, kLongestName, nullptr, 0, nullptr, 0) != UNZ_OK)
      return refuse("its list of files is damaged");
    const std::string name(bytes);
    if (info.size_filename > kLongestName || isRefused(name))
      return refuse("the name of a file is not allowed: " + name);
    if (info.compression_method != 0 && info.compression_method != Z_DEFLATED)
      return refuse("unsupported compression method: " + name);
    if (isReserved(name)) return refuse("the game needs this file name for itself: " + name);
    if (package_.isForeign && package_.isForeign(fs::path(name).lexically_normal())) return Unpacked::Whole;
    const bool isFolder = name.ends_with('/');
    if (clashes(name, isFolder)) return refuse("a file and a folder have the same name: " + name);
    if (isFolder) return files::makeFolder(beside_ + name) ? Unpacked::Whole : Unpacked::NoRoom;
    const std::string parent = fs::path(name).parent_path();
    std::error_code error;
    if (!fs::is_directory(beside_ + parent, error) &&
        !(fs::is_directory(target(parent), error) && files::makeFolder(beside_ + parent)))
      return refuse("a file comes before its folder: " + name);
    if (unzOpenCurrentFile(zip_.get()) != UNZ_OK) return refuse("damaged: " + name);
    const Unpacked result = copy(name);
    const bool intact = unzCloseCurrentFile(zip_.get()) == UNZ_OK;  // checks the checksum
    brought_.insert(isReplaced(name) ? package_.replaced : fs::path(name).lexically_normal().native());
    return result == Unpacked::Whole && !intact ? refuse("damaged: " + name) : result;
  }

  fs::path target(const std::string& name) const { return fs::path(package_.folder) / name; }

  // Returns whether the program uses this name in the folder itself: for the settings, the archive or the folders
  // beside it. Case is ignored, as some phones' storage does.
  bool isReserved(const std::string& name) const {
    const std::string plain = lowered(fs::path(name).lexically_normal());
    return plain.starts_with(lowered(settings::kFile)) ||
           plain.starts_with(lowered(fs::path(package_.archive).filename()));
  }

  // Returns whether there is a file where a folder is needed, or the reverse. Files in the folder that is replaced as a
  // whole do not matter.
  bool clashes(const std::string& name, bool isFolder) const {
    std::error_code error;
    if (!isFolder) return fs::is_directory(beside_ + name, error);
    const auto isFile = [&](const fs::path& place) {
      return isThere(place.parent_path()) && !fs::is_directory(place.parent_path(), error);
    };
    return isFile(beside_ + name) || (!isReplaced(name) && isFile(target(name)));
  }

  bool isReplaced(const std::string& name) const {
    return !package_.replaced.empty() && name.starts_with(package_.replaced + "/");
  }

  Unpacked copy(const std::string& name) {
    std::ofstream out(beside_ + name, std::ios::binary | std::ios::trunc);
    if (!out) return errno == ENOSPC ? Unpacked::NoRoom : refuse("cannot be written: " + name);
    char block[8192];
    for (;;) {
      if (stop_ && *stop_) return Unpacked::Stopped;
      const int count = unzReadCurrentFile(zip_.get(), block, sizeof block);
      if (count < 0) return refuse("damaged: " + name);
      if (count == 0) break;
      if ((written_ += static_cast<uint64_t>(count)) > most_)
        return refuse("unpacked, it is far too large for its size");
      if (!out.write(block, count)) return Unpacked::NoRoom;
    }
    out.close();
    return out ? Unpacked::Whole : Unpacked::NoRoom;
  }

  std::unique_ptr<void, int (*)(unzFile)> zip_;
  const Package& package_;
  std::string beside_;
  const std::atomic<bool>* stop_;
  std::set<std::string> brought_;
  uint64_t written_ = 0, most_ = 0;
};

// Moves the unpacked files to the target folder. The program may end at any moment: the next start completes the
// change, or undoes it. The folders beside the archive show how far it got:
//   parts: files that are being unpacked or deleted
//   whole: all files are unpacked, and are being moved to the target folder
//   old:   the files that they have replaced there
class Exchange {
 public:
  explicit Exchange(const Package& package)
      : parts(package.archive + ".parts/"),
        to_(package.folder),
        whole_(package.archive + ".whole"),
        old_(package.archive + ".old"),
        replaced_(package.replaced),
        list_(listOf(package)) {}

  const std::string parts;

  bool goOn() {
    std::error_code error;
    if (fs::exists(whole_, error)) return putInPlace();
    if (fs::exists(old_, error)) takeBack();
    return false;
  }

  bool begin() {
    std::set<std::string> names = namesIn(to_ / list_);
    // Keeps the names of the old and the new files, since some of the new files may remain if the change is undone.
    names.merge(namesIn(parts + list_.native()));
    if (!writeNames(to_ / list_, names)) return false;
    files::bringAllToDisk();  // before any old file is moved away
    std::error_code error;
    fs::rename(parts, whole_, error);
    return !error && putInPlace();
  }

 private:
  bool putInPlace() {
    std::error_code error;
    const bool replaces = !replaced_.empty() && fs::exists(whole_ / replaced_, error);
    const bool done = (!replaces || put(replaced_)) && (!isThere(whole_ / list_) || putList()) && putAll("");
    if (done) {
      files::bringAllToDisk();  // the new names must be on the disk before anything relies on them
      discard(old_);
    }
    discard(whole_);
    if (!done) takeBack();
    return done;
  }

  bool setAside(const fs::path& name) {
    std::error_code error;
    if (!isThere(to_ / name)) return true;
    if (!files::makeFolder((old_ / name).parent_path())) return false;
    fs::rename(to_ / name, old_ / name, error);
    return !error;
  }

  bool put(const fs::path& name) {
    std::error_code error;
    if (!setAside(name)) return false;
    fs::rename(whole_ / name, to_ / name, error);
    return !error;
  }

  // Removes what the previous package of this kind has installed and the new one does not contain.
  bool putList() {
    const std::set<std::string> brought = namesIn(whole_ / list_), before = namesIn(to_ / list_);
    takeOver(brought);
    return std::ranges::all_of(before, [&](const auto& name) { return brought.contains(name) || setAside(name); }) &&
           put(list_);
  }

  // Files that another kind of package has installed now belong to this one. So the next package of the other kind will
  // not remove them.
  void takeOver(const std::set<std::string>& brought) const {
    std::error_code error;
    for (const auto& entry : fs::directory_iterator(to_, error)) {
      const fs::path& list = entry.path();
      if (!list.native().ends_with(kListEnd) || list.filename() == list_) continue;
      std::set<std::string> names = namesIn(list);
      if (std::erase_if(names, [&](const auto& name) { return brought.contains(name); }) > 0) writeNames(list, names);
    }
  }

  // Moves all files inside a folder. A folder that already exists in the target keeps its other files.
  bool putAll(const fs::path& inside) {
    return forEach(whole_, inside, [this](const fs::path& name, bool isFolder) {
      std::error_code error;
      return isFolder && fs::is_directory(to_ / name, error) ? putAll(name) : put(name);
    });
  }

  void takeBack(const fs::path& inside = "") {
    forEach(old_, inside, [this](const fs::path& name, bool isFolder) {
      std::error_code ignored;
      if (isFolder && name != replaced_ && fs::is_directory(to_ / name, ignored)) return takeBack(name), true;
      files::removeTree(to_ / name);
      fs::rename(old_ / name, to_ / name, ignored);
      return true;
    });
    if (inside.empty()) discard(old_);
  }

  template <class F>
  static bool forEach(const fs::path& folder, const fs::path& inside, F&& call) {
    std::error_code error;
    std::vector<std::pair<fs::path, bool>> all;  // listed first, since the calls move them
    for (const auto& entry : fs::directory_iterator(folder / inside, error))
      all.emplace_back(inside / entry.path().filename(), entry.is_directory(error));
    return !error && std::ranges::all_of(all, [&](const auto& one) { return call(one.first, one.second); });
  }

  // Removes the folder from its place in one step, however many files it has, and then deletes it.
  void discard(const fs::path& folder) const {
    std::error_code ignored;
    files::removeTree(parts);
    fs::rename(folder, parts, ignored);
    files::removeTree(parts);
  }

  fs::path to_, whole_, old_, replaced_, list_;
};

// Returns what is wrong with the unpacked files, or "".
std::string faultOf(const Package& package, const std::string& parts) {
  std::error_code error;
  if (!package.replaced.empty() && !fs::is_directory(parts + package.replaced, error))
    return "it has no folder " + package.replaced;
  return package.isSound && !package.isSound(parts) ? "its files are incomplete or damaged" : "";
}

}  // namespace

bool finishUnpacking(const Package& package) {
  Exchange exchange(package);
  const bool finished = exchange.goOn();
  files::removeTree(exchange.parts);
  return finished;
}

Unpacked unpack(const Package& package, const std::atomic<bool>* stop) {
  finishUnpacking(package);
  Exchange exchange(package);
  if (!files::makeFolder(package.folder) || !files::makeFolder(exchange.parts)) return Unpacked::NoRoom;
  Unpacked result = Archive(package, exchange.parts, stop).unpackAll();
  if (result == Unpacked::Whole)
    if (const std::string fault = faultOf(package, exchange.parts); !fault.empty()) result = broken(package, fault);
  if (result == Unpacked::Whole && stop && *stop) result = Unpacked::Stopped;
  if (result == Unpacked::Whole && !exchange.begin()) result = Unpacked::NoRoom;
  files::removeTree(exchange.parts);
  return result;
}

void removeUnpacked(const Package& package) {
  finishUnpacking(package);
  const fs::path folder = package.folder, list = folder / listOf(package);
  std::set<std::string> names = namesIn(list);
  // Earlier versions of the program kept no list.
  if (!isThere(list) && !package.replaced.empty()) names.insert(package.replaced);
  for (const std::string& name : names) files::removeTree(folder / name);
  files::removeTree(list);
}
