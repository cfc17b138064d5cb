#pragma once
#include <minizip/zip.h>

#include <string>
#include <utility>
#include <vector>

#include "engine/base/files.h"

// The bytes of an archive with these entries, which is also left at "path". Names are taken as they are.
inline std::string zipped(const std::string& path, const std::vector<std::pair<std::string, std::string>>& entries) {
  const zipFile zip = zipOpen(path.c_str(), APPEND_STATUS_CREATE);
  for (const auto& [name, bytes] : entries) {
    zipOpenNewFileInZip(zip, name.c_str(), nullptr, nullptr, 0, nullptr, 0, nullptr, Z_DEFLATED, 9);
    zipWriteInFileInZip(zip, bytes.data(), static_cast<unsigned>(bytes.size()));
    zipCloseFileInZip(zip);
  }
  zipClose(zip, nullptr);
  return *files::readPath(path);
}
