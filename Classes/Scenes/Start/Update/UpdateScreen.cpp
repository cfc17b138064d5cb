/*
 * Runs the course that the update screens share: entering asks for the version, the subclass
 * passes a package to start, and the check ends in onNew or onError. Nothing is downloaded until
 * the subclass calls download.
 */
#include "Scenes/Start/Update/UpdateScreen.h"

#include "Base/Texts.h"
#include "Scenes/Start/Login/StartScreen.h"
#include "Scenes/Start/Update/UpdateBar.h"

bool UpdateScreen::init() {
  if (!BaseLayer::init()) return false;
  bar_ = add(make<UpdateBar>());
  bar_->setText(progressText(0));
  return true;
}

void UpdateScreen::onEnter() {
  BaseLayer::onEnter();
  askVersion();
}

void UpdateScreen::updateProgressBar(int percent) {
  bar_->setPercent(percent);
  bar_->setText(progressText(percent));
}

void UpdateScreen::start(const Ref<PackageUpdater>& package) {
  package_ = package;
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
  // Being up to date arrives as an error but counts as success, so onDone runs just as it does
  // after an installation.
  if (error == PackageUpdater::NothingNew) {
    updateProgressBar(100);
    onDone();
  } else if (error == PackageUpdater::Network) {
    onNetworkError();
  } else {
    startScreen::offerAnotherTry(texts::update("update6"), {this, &UpdateScreen::askVersion});
  }
}
