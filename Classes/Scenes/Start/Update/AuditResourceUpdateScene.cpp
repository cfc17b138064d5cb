#include "Scenes/Start/Update/AuditResourceUpdateScene.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/TouchLevel.h"
#include "Scenes/Start/Update/UpdateBar.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/scene/stage.h"

void AuditResourceUpdateScene::show() {
  if (Scene* scene = stage::running()) scene->add(make<AuditResourceUpdateScene>());
}

bool AuditResourceUpdateScene::init() {
  takeTouches(touchlevel::kCovers);
  bar_ = add(make<UpdateBar>());
  bar_->setText(texts::update("res_change", 0));
  settings::setInt(formatted("%d-resDownloadFlag", ConfigInfo::getInstance()->getUid()), 0);
  settings::flush();
  return true;
}

void AuditResourceUpdateScene::onEnter() {
  Layer::onEnter();
  scheduleUntilExit(0, &AuditResourceUpdateScene::update);
}

void AuditResourceUpdateScene::update(float seconds) {
  progress_ += static_cast<float>(20 + randomNumber(21)) * seconds;
  if (progress_ > 100) return remove();
  bar_->setPercent(static_cast<int>(progress_));
  bar_->setText(texts::update("res_change", static_cast<int>(progress_)));
}
