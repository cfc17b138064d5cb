/*
 * Shows the story download in a pop and lets the player cancel it. The work belongs to the shared
 * StoryDownload; this layer takes over its callbacks on entering and closes on success or error.
 * Cancelling does not close the pop at once: it waits until the download reports back.
 */
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Start/Update/StoryDownload.h"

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
  StoryDownload& story = *StoryDownload::getInstance();
  // The callbacks are set before start, so that no early report is missed.
  story.onProgress = {this, &ResourcesDownloadLayer::onProgress};
  story.onError = {this, &ResourcesDownloadLayer::onError};
  story.onSuccess = {this, &ResourcesDownloadLayer::close};
  story.start(notify_);
  // A download that is already running keeps its percentage, so the bar begins there and not at 0.
  onProgress(story.percent());
}

void ResourcesDownloadLayer::onProgress(int percent) {
  bar_->setPercent(static_cast<float>(percent));
  // After a cancel the line belongs to the waiting text, which late progress must not overwrite.
  if (cancel_->isEnabled()) text_->setText(std::to_string(percent) + "%");
}

void ResourcesDownloadLayer::onError(int error) {
  if (error == PackageUpdater::Network)
    CommonTip::show("network error");
  else if (error != PackageUpdater::Cancelled)
    CommonTip::show(texts::update("update6"));
  close();
}

// Shows a waiting text, since unpacking may take a moment to stop.
void ResourcesDownloadLayer::cancelBtnCallback() {
  cancel_->setEnabled(false);
  updateText();
  scheduleUntilExit(0.3f, &ResourcesDownloadLayer::updateText);
  StoryDownload::getInstance()->cancel();
}

void ResourcesDownloadLayer::updateText() {
  text_->setText(texts::story(formatted("cancle%d", cancelStep_)));
  // Counts 0, 1, 2 and then 0 again.
  cancelStep_ = (cancelStep_ + 1) % 3;
}
