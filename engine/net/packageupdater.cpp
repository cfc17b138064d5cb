#include "engine/net/packageupdater.h"

#include <cstdio>

#include "engine/base/files.h"
#include "engine/base/mainthread.h"
#include "engine/base/settings.h"
#include "engine/base/text.h"
#include "engine/net/unpack.h"

namespace {

constexpr size_t kVersionLength = 5;
constexpr int kUnknownSize = 4000;  // kB

std::string codeOf(const std::string& version) { return version.substr(0, kVersionLength); }

}  // namespace

PackageUpdater::~PackageUpdater() {
  if (request_) HttpClient::get().cancel(request_);
  if (stop_) *stop_ = true;
  if (worker_.joinable()) worker_.join();
}

std::string PackageUpdater::packageFile() const {
  return plan_.folder + (plan_.folder.ends_with('/') ? "" : "/") + plan_.temporary;
}

void PackageUpdater::check() {
  if (busy() || plan_.versionFile.empty()) return;
  step_ = Checking;
  HttpRequest request;
  request.url = plan_.versionFile;
  request.connectSeconds = plan_.connectSeconds;
  request_ = HttpClient::get().send(std::move(request), {this, &PackageUpdater::onVersion});
}

void PackageUpdater::onVersion(const HttpResponse& response) {
  request_ = 0;
  if (!response.success) return end(Network);
  version_ = response.body;
  if (codeOf(settings::getText(plan_.currentKey)) == codeOf(version_)) {
    useFolderFirst();
    return end(NothingNew);
  }
  step_ = Idle;
  const std::string size = version_.size() > kVersionLength + 1 ? version_.substr(kVersionLength + 1, 9) : "";
  const Call<int> found = onNew;
  found(size.empty() ? kUnknownSize : toInt(size));
}

void PackageUpdater::update() {
  if (busy() || plan_.package.find(".zip") == std::string::npos) return;
  if (worker_.joinable()) worker_.join();  // one that was cancelled
  step_ = Fetching;
  const bool fetched = !version_.empty() && settings::getText(plan_.downloadedKey) == version_;
  if (fetched && files::isFile(packageFile())) return startUnpacking();
  files::makeFolder(plan_.folder);
  FILE* file = fopen(packageFile().c_str(), "wb");
  if (!file) return end(File);
  fclose(file);
  HttpRequest request;
  request.url = plan_.package;
  request.connectSeconds = plan_.connectSeconds;
  request.file = packageFile();
  request.progress = onProgress;
  request_ = HttpClient::get().send(std::move(request), {this, &PackageUpdater::onPackage});
}

void PackageUpdater::onPackage(const HttpResponse& response) {
  request_ = 0;
  if (!response.success) return end(Network);
  if (!plan_.downloadedKey.empty()) {
    settings::setText(plan_.downloadedKey, version_);
    settings::flush();
  }
  startUnpacking();
}

void PackageUpdater::startUnpacking() {
  step_ = Unpacking_;
  stop_ = std::make_shared<std::atomic<bool>>(false);
  worker_ = std::thread([this, file = packageFile(), folder = plan_.folder, replaced = plan_.replaced, stop = stop_] {
    const int result = static_cast<int>(unpack(file, folder, replaced, stop.get()));
    runOnMain([this, stop, result] {  // once it is to stop, nobody may be there any more
      if (!*stop) onUnpacked(result);
    });
  });
}

void PackageUpdater::onUnpacked(int result) {
  worker_.join();
  const bool whole = result == static_cast<int>(Unpacked::Whole);
  if (!plan_.downloadedKey.empty() && result != static_cast<int>(Unpacked::NoRoom))
    settings::setText(plan_.downloadedKey, "");  // a broken package has to be fetched again
  if (whole && !plan_.currentKey.empty()) settings::setText(plan_.currentKey, version_);
  settings::flush();
  if (!whole) return end(Unpacking);
  remove(packageFile().c_str());
  useFolderFirst();
  step_ = Idle;
  const Call<> success = onSuccess;
  success();
}

void PackageUpdater::useFolderFirst() { files::addSearchPathFirst(plan_.folder); }

void PackageUpdater::cancel() {
  if (!busy()) return;
  if (request_) HttpClient::get().cancel(std::exchange(request_, 0));
  if (stop_) *stop_ = true;
  end(Cancelled);
}

void PackageUpdater::end(Error error) {
  step_ = Idle;
  const Call<int> failed = onError;
  failed(error);
}
