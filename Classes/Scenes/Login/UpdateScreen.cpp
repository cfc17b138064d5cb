/*
 * Shows the progress of an update and drives a PackageUpdater through its callbacks. Entering the
 * screen calls askVersion(); start() then takes the package and begins the check, and download()
 * fetches it. Failures end in an offer to try again, whose "tryAgain" message leads back to
 * askVersion().
 */
#include "Scenes/Login/UpdateScreen.h"

#include "Base/StringHelp.h"
#include "Scenes/Login/StartScreen.h"
#include "Util/LayoutHelp.h"

bool UpdateScreen::init() {
  if (!BaseLayer::init()) return false;
  startScreen::addLogo(*this);
  constexpr float kBar = 186, kText = 139;
  const float middle = LayoutHelp::getInstance()->getWinWidth() / 2;
  add(make<Sprite>("bar000_2t.png"), middle, kBar);
  bar_ = add(make<ProgressBar>(make<Sprite>("bar000_1t.png")), middle, kBar);
  bar_->setAnchor(0.5f, 0.5f);
  startScreen::addAgeBadge(*this);
  add(make<Sprite>("updateline.png"), 320, kText);
  label_ = add(make<Label>("", 24), 320, kText);
  label_->setAnchor(0.5f, 0.5f);
  label_->setText(progressText(0));
  return true;
}

void UpdateScreen::onEnter() {
  BaseLayer::onEnter();
  observe("tryAgain", &UpdateScreen::askVersion);
  askVersion();
}

void UpdateScreen::updateProgressBar(int percent) {
  bar_->setPercent(static_cast<float>(percent));
  label_->setText(progressText(percent));
}

void UpdateScreen::start(const Ref<PackageUpdater>& package) {
  package_ = package;
  // All handlers are set before check(), so that no result can arrive without a receiver.
  package_->onNew = {this, &UpdateScreen::onNew};
  package_->onError = {this, &UpdateScreen::onError};
  package_->onProgress = {this, &UpdateScreen::updateProgressBar};
  package_->onSuccess = {this, &UpdateScreen::onDone};
  package_->check();
}

void UpdateScreen::download() {
  if (package_) package_->update();
}

void UpdateScreen::onError(int error) {
  // Having nothing to fetch counts as success: the bar is filled and the same onDone() runs as
  // after a download.
  if (error == PackageUpdater::NothingNew) {
    updateProgressBar(100);
    onDone();
  } else if (error == PackageUpdater::Network) {
    onNetworkError();
  } else {
    startScreen::offerAnotherTry(StringHelp::get("update.xml", "update6"));
  }
}

void UpdateScreen::onRefused(const UpdateModel& model) {
  // A refusal that carries the network error text gets no offer from here.
  if (model.getMsg() != StringHelp::get("network.xml", "netError")) startScreen::offerAnotherTry(model.getMsg());
}
