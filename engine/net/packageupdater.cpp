#include "engine/net/packageupdater.h"

#include <algorithm>
#include <cctype>
#include <cerrno>
#include <chrono>
#include <cstdio>
#include <cstring>
#include <filesystem>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/mainthread.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"
#include "engine/net/connections.h"
#include "engine/net/partialfile.h"
#include "engine/net/unpack.h"

namespace {

constexpr size_t kVersionLength = 5;
constexpr size_t kLongestVersion = 64;
constexpr int kUnknownSize = 4000;  // kB
// Bytes. A package may have four times the size that the version file names. Up to kAlwaysFine is always accepted, and
// more than kMost never.
constexpr long long kAlwaysFine = 64 << 20, kMost = 1 << 30;

std::string codeOf(const std::string& version) { return version.substr(0, kVersionLength); }

// Returns whether the text is a version. Some networks respond to every request with a page of their own.
bool isVersion(const std::string& text) {
  const auto isPart = [](char c) { return std::isalnum(static_cast<unsigned char>(c)) || c == '.'; };
  const auto isDigit = [](char c) { return c >= '0' && c <= '9'; };
  const std::string code = codeOf(text);
  return code.size() == kVersionLength && text.size() <= kLongestVersion && std::ranges::all_of(code, isPart) &&
         std::ranges::any_of(code, isDigit);
}

long long sizeOf(const std::string& file) {
  std::error_code error;
  const auto size = std::filesystem::file_size(file, error);
  return error ? 0 : static_cast<long long>(size);
}

}  // namespace

PackageUpdater::~PackageUpdater() {
  if (request_) connections::cancel(request_);
  if (stop_) *stop_ = true;
  if (worker_.joinable()) endWorker();
}

Package PackageUpdater::package() const {
  const std::string folder = plan_.folder + (plan_.folder.ends_with('/') ? "" : "/");
  return {folder + plan_.temporary, folder, plan_.replaced, plan_.isSound, plan_.isForeign};
}

void PackageUpdater::check() {
  if (busy() || plan_.versionFile.empty()) return;
  step_ = Checking;
  if (finishUnpacking(package()) && !settings::getText(plan_.downloadedKey).empty()) {
    version_ = settings::getText(plan_.downloadedKey);
    installed();
  }
  HttpRequest request;
  request.url = plan_.versionFile;
  request.connectSeconds = plan_.connectSeconds;
  request_ = HttpClient::get().send(std::move(request), {this, &PackageUpdater::onVersion});
}

void PackageUpdater::onVersion(const HttpResponse& response) {
  request_ = 0;
  if (!response.success || !isVersion(response.body))
    return end(Network, response.success ? "the response of the server is not a version number" : response.error);
  version_ = response.body;
  if (codeOf(settings::getText(plan_.currentKey)) == codeOf(version_)) {
    files::addSearchPathFirst(plan_.folder);
    return end(NothingNew, "the installed version is up to date");
  }
  step_ = Idle;
  const Call<int> found = onNew;
  found(namedSize());
}

int PackageUpdater::namedSize() const {
  return version_.size() > kVersionLength + 1 ? toInt(version_.substr(kVersionLength + 1, 9)) : kUnknownSize;
}

void PackageUpdater::update() {
  if (busy() || plan_.package.find(".zip") == std::string::npos) return;
  step_ = Fetching;
  const std::string archive = package().archive;
  const bool fetched = !version_.empty() && settings::getText(plan_.downloadedKey) == version_;
  kept_ = sizeOf(archive);
  if (fetched && kept_ > 0) return startUnpacking();
  setDownloaded("");
  files::makeFolder(plan_.folder);
  FILE* file = fopen(archive.c_str(), "ab");  // keeps what was downloaded before
  if (!file) return end(errno == ENOSPC ? NoRoom : File, std::strerror(errno));
  fclose(file);
  if (kept_ == 0) PartialFile::remove(archive);  // opening the file was only a test whether it can be written
  HttpRequest request;
  request.url = plan_.package;
  request.connectSeconds = plan_.connectSeconds;
  request.file = archive;
  request.most = version_.empty() ? kMost : std::clamp(4096LL * namedSize(), kAlwaysFine, kMost);
  request.progress = onProgress;
  request_ = HttpClient::get().send(std::move(request), {this, &PackageUpdater::onPackage});
}

void PackageUpdater::onPackage(const HttpResponse& response) {
  request_ = 0;
  if (!response.success) return end(response.error == connections::kUnwritten ? NoRoom : Network, response.error);
  setDownloaded(version_);
  startUnpacking();
}

void PackageUpdater::setDownloaded(const std::string& version) {
  if (plan_.downloadedKey.empty()) return;
  settings::setText(plan_.downloadedKey, version);
  settings::flush();
}

void PackageUpdater::startUnpacking() {
  step_ = Unpacking_;
  stop_ = std::make_shared<std::atomic<bool>>(false);
  ++workers_;
  worker_ = std::thread([this, package = package(), stop = stop_] {
    const Unpacked result = unpack(package, stop.get());
    // The updater may have been destroyed meanwhile, and its flag with it.
    runOnMain([this, result, here = std::weak_ptr(stop)] {
      if (here.lock()) onUnpacked(result);
    });
  });
}

void PackageUpdater::endWorker() {
  worker_.join();
  --workers_;
}

void PackageUpdater::onUnpacked(Unpacked result) {
  endWorker();
  if (result != Unpacked::Whole) {
    // A broken archive is deleted. If there was no room to unpack the archive even at the second attempt, it is deleted
    // to make room. In all other cases it is kept for the next attempt.
    const bool wasKept = kept_ > 0 && kept_ == sizeOf(package().archive);
    if (result == Unpacked::Broken || (result == Unpacked::NoRoom && wasKept)) dropArchive();
    if (result == Unpacked::Stopped) return end(Cancelled, "cancelled");
    return result == Unpacked::NoRoom ? end(NoRoom, "not enough free space to unpack the package")
                                      : end(Unpacking, "the package could not be unpacked");
  }
  installed();
  step_ = Idle;
  const Call<> success = onSuccess;
  success();
}

void PackageUpdater::installed() {
  if (!plan_.currentKey.empty()) settings::setText(plan_.currentKey, version_);
  dropArchive();
  files::addSearchPathFirst(plan_.folder);
}

void PackageUpdater::uninstall() {
  if (!plan_.currentKey.empty()) settings::remove(plan_.currentKey);
  dropArchive();
  removeUnpacked(package());
}

void PackageUpdater::dropAbandoned() {
  constexpr std::chrono::hours kWeek(7 * 24);
  std::error_code error;
  const auto written = std::filesystem::last_write_time(package().archive, error);
  if (!error && decltype(written)::clock::now() - written > kWeek) dropArchive();
}

void PackageUpdater::dropArchive() {
  setDownloaded("");
  PartialFile::remove(package().archive);
}

void PackageUpdater::cancel() {
  if (!busy()) return;
  if (step_ == Unpacking_) {
    *stop_ = true;  // the worker thread reports when it has stopped
    return;
  }
  if (request_) HttpClient::get().cancel(std::exchange(request_, 0));
  end(Cancelled, "cancelled");
}

void PackageUpdater::end(Error error, const std::string& why) {
  logInfo("%s: %s", plan_.temporary, why);
  step_ = Idle;
  const Call<int> failed = onError;
  failed(error);
}
