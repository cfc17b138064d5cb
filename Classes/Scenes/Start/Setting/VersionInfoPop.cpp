#include "Scenes/Start/Setting/VersionInfoPop.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/GmProgressHUD.h"
#include "Model/Start/Update/Packages.h"
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/base/files.h"
#include "engine/ui/scroll.h"

VersionInfoPop::VersionInfoPop() = default;
VersionInfoPop::~VersionInfoPop() = default;

bool VersionInfoPop::init() {
  setUp({.board = "pop_rule.png", .closesOutside = true});
  const Vec middle = board()->size().middle();
  board()->add(make<Sprite>("version_title.png"), middle + Vec{0, 248});
  list_ = addWidgets(*board())->add(make<ListView>(), middle + Vec{-243, -254});
  list_->setSize(480 + 22, 460);  // room for punctuation marks that extend beyond the end of a line
  return true;
}

void VersionInfoPop::onEnter() {
  constexpr float kPatience = 30;
  Pop::onEnter();
  package_ = versionInfoPackage();
  package_->onSuccess = {this, &VersionInfoPop::onSuccess};
  package_->onError = {this, &VersionInfoPop::onError};
  indicator_ = Ref(add(make<GmProgressHUD>("Loading")));
  indicator_->refuseTouches();  // the pop can be used while it loads
  scheduleOnce(&VersionInfoPop::giveUp, kPatience);
  package_->update();
}

void VersionInfoPop::onExit() {
  stopWaiting();
  package_ = {};
  Pop::onExit();
}

void VersionInfoPop::stopWaiting() {
  unschedule(&VersionInfoPop::giveUp);
  if (indicator_) std::exchange(indicator_, {})->hide();
}

void VersionInfoPop::giveUp() {
  package_ = {};
  onError(PackageUpdater::Network);
}

void VersionInfoPop::onError(int error) {
  stopWaiting();
  CommonTip::show(error == PackageUpdater::NoRoom    ? texts::update("update6")
                  : error == PackageUpdater::Network ? "network error"
                                                     : "data error");
}

void VersionInfoPop::onSuccess() {
  stopWaiting();
  const auto notes = files::readPath(ConfigInfo::getInstance()->getDownloadDir() + "versionInfo.xml");
  if (!notes || notes->empty()) return;
  const auto text = make<SuperRichText>();
  text->renderHtml(*notes, 440);
  const float height = text->getRealSize().height;
  list_->removeAll();
  list_->append(make<Panel>(480.0f, height))->add(text, 260, height);
}
