#pragma once
#include <minizip/zip.h>

#include <string>
#include <utility>
#include <vector>

#include "engine/base/files.h"

// Writes an archive with these entries to "path" and returns its bytes. Names are not checked. "before" is an archive
// to which the entries are added.
inline std::string zipped(const std::string& path, const std::vector<std::pair<std::string, std::string>>& entries,
                          const std::string& before = "") {
  if (!before.empty()) files::writePath(path, before);
  const zipFile zip = zipOpen(path.c_str(), before.empty() ? APPEND_STATUS_CREATE : APPEND_STATUS_ADDINZIP);
  for (const auto& [name, bytes] : entries) {
    zipOpenNewFileInZip(zip, name.c_str(), nullptr, nullptr, 0, nullptr, 0, nullptr, Z_DEFLATED, 9);
    zipWriteInFileInZip(zip, bytes.data(), static_cast<unsigned>(bytes.size()));
    zipCloseFileInZip(zip);
  }
  zipClose(zip, nullptr);
  return *files::readPath(path);
}
