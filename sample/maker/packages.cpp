/*
 * Packs files into a zip archive under a temporary name and renames it only when all entries were
 * written, so a failed run leaves the earlier archive as it was.
 */
#include <minizip/zip.h>

#include <set>

#include "engine/base/files.h"
#include "sample/maker/content.h"

namespace sample {
namespace {

bool addEntry(zipFile zip, const std::string& name, const std::string& bytes) {
  const zip_fileinfo info{};  // no date, so that the same content gives the same package
  return zipOpenNewFileInZip(zip, name.c_str(), &info, nullptr, 0, nullptr, 0, nullptr, Z_DEFLATED, 1) == ZIP_OK &&
         zipWriteInFileInZip(zip, bytes.data(), static_cast<unsigned>(bytes.size())) == ZIP_OK &&
         zipCloseFileInZip(zip) == ZIP_OK;
}

}  // namespace

bool makeZip(const std::string& path, const std::vector<Packed>& files) {
  const std::string fresh = path + ".new";
  zipFile zip = zipOpen(fresh.c_str(), APPEND_STATUS_CREATE);
  if (!zip) return false;
  bool good = true;
  std::set<std::string> folders;
  for (const Packed& file : files) {
    // Gives each folder one entry, ahead of its files: "a/b/c.txt" adds "a/" and "a/b/", and a
    // later "a/d.txt" adds no folder.
    for (size_t slash = file.name.find('/'); slash != std::string::npos; slash = file.name.find('/', slash + 1))
      if (folders.insert(file.name.substr(0, slash + 1)).second)
        good &= addEntry(zip, file.name.substr(0, slash + 1), "");
    const auto bytes = files::readPath(file.path);
    // An unreadable file spoils the result, but the loop goes on, so that the archive is still
    // closed below.
    good &= bytes && addEntry(zip, file.name, *bytes);
  }
  good &= zipClose(zip, nullptr) == ZIP_OK;
  return good && std::rename(fresh.c_str(), path.c_str()) == 0;
}

}  // namespace sample
