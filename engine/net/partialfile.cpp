#include "engine/net/partialfile.h"

#include <curl/curl.h>

#include <algorithm>
#include <filesystem>

#include "engine/base/disk.h"
#include "engine/base/files.h"

namespace {

std::string noteOf(const std::string& path) { return path + ".from"; }

// Returns what identifies the version of a file, or "". A date alone is not enough if the file was just changed, since
// two versions may be made in the same second. A weak tag (W/"...") does not promise equal bytes.
std::string versionOf(const PartialFile::Head& head) {
  constexpr time_t kSettled = 60;  // seconds after which a date identifies the version
  if (head.tag.starts_with('"')) return head.tag;
  const time_t modified = curl_getdate(head.modified.c_str(), nullptr), now = curl_getdate(head.date.c_str(), nullptr);
  return modified > 0 && now - modified >= kSettled ? head.modified : "";
}

}  // namespace

void PartialFile::remove(const std::string& path) {
  ::remove(path.c_str());
  ::remove(noteOf(path).c_str());
}

std::vector<std::string> PartialFile::ask() {
  close();
  std::error_code error;
  const auto size = std::filesystem::file_size(path_, error);
  there_ = error ? 0 : static_cast<long long>(size);
  const std::string note = files::readPath(noteOf(path_)).value_or("");
  const bool isOurs = there_ > 0 && note.starts_with(address_ + "\n");
  version_ = isOurs ? note.substr(address_.size() + 1) : "";
  from_ = -1;
  if (version_.empty()) return {};
  // Asks for one byte that is already there, so that the server has something to send even if nothing is missing.
  from_ = there_ - 1;
  return {"Range: bytes=" + std::to_string(from_) + "-", "If-Range: " + version_};
}

bool PartialFile::accept(const Head& head) {
  constexpr int kPartial = 206;
  const std::string version = versionOf(head);
  if (head.status == kPartial) {
    long long first = -1, last = -1;
    all_ = -1;
    const int parsed = sscanf(head.range.c_str(), "bytes %lld-%lld/%lld", &first, &last, &all_);
    const bool isNews = last >= there_, isCounted = all_ < 0 || (last < all_ && (isNews || all_ == there_));
    if (parsed < 2 || first != from_ || !isCounted || (!version.empty() && version != version_)) return false;
    at_ = from_;
    file_ = fopen(path_.c_str(), "r+b");
  } else {
    remove(path_);  // also deletes the note, since the file now comes from this response
    at_ = there_ = 0;
    all_ = head.size;
    // A server that was asked for a part and sends the whole file cannot send parts.
    version_ = from_ >= 0 && version == version_ ? "" : version;
    file_ = fopen(path_.c_str(), "wb");
    if (file_ && !version_.empty() && !files::writeToDisk(noteOf(path_), address_ + "\n" + version_)) version_ = "";
  }
  if (!file_) return true;             // write() and close() will report it
  setvbuf(file_, nullptr, _IONBF, 0);  // without a buffer, so that nothing is lost when the program is killed
  fseeko(file_, at_, SEEK_SET);
  return true;
}

bool PartialFile::write(const char* bytes, size_t count) {
  const size_t written = file_ ? fwrite(bytes, 1, count, file_) : 0;
  at_ += static_cast<long long>(written);
  there_ = std::max(there_, at_);
  return written == count;
}

bool PartialFile::close() { return file_ && fclose(std::exchange(file_, nullptr)) == 0; }

bool PartialFile::hasRoom() const {
  std::error_code error;
  const auto space = std::filesystem::space(std::filesystem::path(path_).parent_path(), error);
  return error || all_ < 0 || all_ - at_ <= static_cast<long long>(space.available);
}

bool PartialFile::canGoOn() const { return there_ > 0 && !version_.empty(); }
