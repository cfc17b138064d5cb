#include "engine/net/unpack.h"

#include <minizip/unzip.h>

#include <filesystem>
#include <fstream>
#include <memory>

#include "engine/base/files.h"

namespace {

namespace fs = std::filesystem;

constexpr size_t kLongestName = 511, kLongestPart = 255;
constexpr uint64_t kAlwaysFine = 16 << 20;  // bytes; beyond that an archive may grow to a hundred times its size
constexpr uint64_t kMostGrowth = 100;

bool isRefused(const std::string& name) {
  const fs::path path(name);
  if (path.empty() || path.is_absolute() || name.size() > kLongestName) return true;
  for (const fs::path& part : path)
    if (part == ".." || part.native().size() > kLongestPart) return true;
  return false;
}

class Archive {
 public:
  Archive(const std::string& path, const std::string& target, const std::string& beside, const std::atomic<bool>* stop)
      : zip_(unzOpen64(path.c_str()), unzClose), target_(target), beside_(beside), stop_(stop) {
    std::error_code error;
    const auto size = fs::file_size(path, error);
    most_ = error ? 0 : std::max<uint64_t>(kAlwaysFine, size * kMostGrowth);
  }

  Unpacked unpackAll() {
    if (!zip_) return Unpacked::Broken;
    int next = unzGoToFirstFile(zip_.get());
    for (; next == UNZ_OK; next = unzGoToNextFile(zip_.get()))
      if (const Unpacked result = unpackOne(); result != Unpacked::Whole) return result;
    return next == UNZ_END_OF_LIST_OF_FILE ? Unpacked::Whole : Unpacked::Broken;
  }

 private:
  Unpacked unpackOne() {
    unz_file_info64 info;
    char bytes[kLongestName + 1] = {};
    if (unzGetCurrentFileInfo64(zip_.get(), &info, bytes, sizeof bytes, nullptr, 0, nullptr, 0) != UNZ_OK ||
        info.size_filename > kLongestName)
      return Unpacked::Broken;
    const std::string name(bytes);
    if (isRefused(name)) return Unpacked::Broken;
    if (name.ends_with('/')) return files::makeFolder(beside_ + name) ? Unpacked::Whole : Unpacked::NoRoom;
    const std::string parent = fs::path(name).parent_path();
    std::error_code error;
    if (!fs::is_directory(beside_ + parent, error) &&
        !(fs::is_directory(target_ + parent, error) && files::makeFolder(beside_ + parent)))
      return Unpacked::Broken;
    if (unzOpenCurrentFile(zip_.get()) != UNZ_OK) return Unpacked::Broken;
    const Unpacked result = copy(beside_ + name);
    const bool intact = unzCloseCurrentFile(zip_.get()) == UNZ_OK;  // its checksum
    return result == Unpacked::Whole && !intact ? Unpacked::Broken : result;
  }

  Unpacked copy(const std::string& to) {
    std::ofstream out(to, std::ios::binary | std::ios::trunc);
    char block[8192];
    for (;;) {
      if (stop_ && *stop_) return Unpacked::Stopped;
      const int count = unzReadCurrentFile(zip_.get(), block, sizeof block);
      if (count < 0) return Unpacked::Broken;
      if (count == 0) break;
      if ((written_ += static_cast<uint64_t>(count)) > most_) return Unpacked::Broken;
      if (!out.write(block, count)) return Unpacked::NoRoom;
    }
    out.close();
    return out ? Unpacked::Whole : Unpacked::NoRoom;
  }

  std::unique_ptr<void, int (*)(unzFile)> zip_;
  std::string target_, beside_;
  const std::atomic<bool>* stop_;
  uint64_t written_ = 0, most_ = 0;
};

bool moveOver(const fs::path& from, const fs::path& to) {
  std::error_code error;
  for (const auto& entry : fs::directory_iterator(from, error)) {
    const fs::path place = to / entry.path().filename();
    if (entry.is_directory(error)) {
      if (!files::makeFolder(place) || !moveOver(entry.path(), place)) return false;
    } else {
      fs::rename(entry.path(), place, error);
    }
    if (error) return false;
  }
  return !error;
}

}  // namespace

Unpacked unpack(const std::string& archive, const std::string& folder, const std::string& replaced,
                const std::atomic<bool>* stop) {
  const std::string target = folder.ends_with('/') ? folder : folder + "/";
  const std::string beside = archive + ".parts/", old = archive + ".old";
  files::removeTree(beside);
  files::removeTree(old);
  if (!files::makeFolder(target) || !files::makeFolder(beside)) return Unpacked::NoRoom;
  Unpacked result = Archive(archive, target, beside, stop).unpackAll();
  if (result == Unpacked::Whole) {
    std::error_code ignored;
    if (!replaced.empty()) fs::rename(target + replaced, old, ignored);  // may not be there yet
    if (!moveOver(beside, target)) {
      result = Unpacked::NoRoom;
      if (fs::exists(old, ignored)) {
        files::removeTree(target + replaced);
        fs::rename(old, target + replaced, ignored);
      }
    }
  }
  files::removeTree(beside);
  files::removeTree(old);
  return result;
}
