#include "Scenes/Start/Update/ResourcesDownloadLayer.h"

#include "Base/Texts.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Model/Start/Update/Packages.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Phone/FileIntactManager.h"
#include "engine/base/settings.h"

bool ResourcesDownloadLayer::init() {
  if (!setUp({.board = "download_pop.png"})) return false;
  const float middle = board()->width() / 2, top = board()->height();
  board()->add(make<Sprite>("download_pg1.png"), middle, top - 90);
  bar_ = board()->add(make<ProgressBar>(make<Sprite>("download_pg2.png")), middle, top - 90);
  bar_->setAnchor(0.5f, 0.5f);
  addText(texts::update("tip"), 24, middle, top - 30);
  text_ = addText("", 24, middle, top - 120);
  cancel_ =
      addButton("quxiao001_1t.png", "quxiao001_2t.png", middle, 50, {this, &ResourcesDownloadLayer::cancelBtnCallback});
  return true;
}

void ResourcesDownloadLayer::onEnter() {
  Pop::onEnter();
  package_ = storyPackage();
  package_->onProgress = {this, &ResourcesDownloadLayer::onProgress};
  package_->onError = {this, &ResourcesDownloadLayer::onError};
  package_->onSuccess = {this, &ResourcesDownloadLayer::onSuccess};
  package_->update();
}

void ResourcesDownloadLayer::onProgress(int percent) {
  bar_->setPercent(static_cast<float>(percent));
  text_->setText(std::to_string(percent) + "%");
}

void ResourcesDownloadLayer::onError(int error) {
  if (error == PackageUpdater::Network)
    CommonTip::show("network error");
  else if (error != PackageUpdater::Cancelled)
    CommonTip::show(texts::update("update6"));
  close();
}

void ResourcesDownloadLayer::onSuccess() {
  settings::setText("storyVersion", FileIntactManager::getInstance()->getVersion());
  settings::flush();
  make<LogToServerModel>()->downloadLogToServer();
  const std::string notify = notify_;
  close();
  if (!notify.empty()) notifications::post(notify);
}

// Unpacking may take a moment to stop.
void ResourcesDownloadLayer::cancelBtnCallback() {
  cancel_->setEnabled(false);
  updateText();
  every(0.3f, &ResourcesDownloadLayer::updateText);
  package_->cancel();
}

void ResourcesDownloadLayer::updateText() {
  text_->setText(texts::story(format("cancle%d", cancelStep_)));
  cancelStep_ = (cancelStep_ + 1) % 3;
}
