/*
 * Keeps the one story download of the game and passes its progress, error or success on to the
 * callbacks that a screen has set. The state lives here and not in a screen, so a later screen can
 * join a running download.
 */
#include "Scenes/Start/Update/StoryDownload.h"

#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Model/Start/Update/Packages.h"
#include "Util/Phone/FileIntactManager.h"
#include "engine/base/notifications.h"
#include "engine/base/settings.h"
#include "engine/base/single.h"

StoryDownload* StoryDownload::getInstance() { return single<StoryDownload>(); }

void StoryDownload::start(const std::string& notify) {
  // Stored even if a download is running, so the latest caller's notification is the one posted.
  notify_ = notify;
  if (package_ && package_->busy()) return;
  percent_ = 0;
  version_ = FileIntactManager::getInstance()->getVersion();  // as of now: the version may change during the download
  package_ = storyPackage();
  package_->onProgress = {this, &StoryDownload::progressed};
  package_->onError = {this, &StoryDownload::failed};
  package_->onSuccess = {this, &StoryDownload::succeeded};
  package_->update();
}

void StoryDownload::cancel() {
  if (package_) package_->cancel();
}

void StoryDownload::purgeSelf() {
  package_ = {};
  onProgress = onError = {};
  onSuccess = {};
}

void StoryDownload::progressed(int percent) {
  percent_ = percent;
  onProgress(percent);
}

void StoryDownload::failed(int error) { onError(error); }

void StoryDownload::succeeded() {
  settings::setText("storyVersion", version_);
  settings::flush();
  make<LogToServerModel>()->downloadLogToServer();
  onSuccess();
  // The copy stays intact if a listener calls start and so changes notify_.
  if (const std::string notify = notify_; !notify.empty()) notifications::post(notify);
}
