#include "Scenes/Start/Setting/SettingItem.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/SmallControls.h"
#include "Scenes/Common/Labels/CommonTimer.h"

SettingItem::SettingItem(Kind kind, const char* key) : Panel(kind == Switch ? 320 : 640, kHeight) {
  setName(formatted("%s row", key));
  board_ = add(make<ImageView>(kind == Switch ? "settingbkg1.png" : "settingbkg.png"), size().middle());
  const float side = board_->width() / 2;
  board_->add(make<TextView>(texts::setting(key), 24.0f), 20 - side, 0)->setAnchor(0, 0.5f);
  right_ = board_->add(make<TextView>("", 24.0f), Vec{side - (kind == Choice ? 248 : 20), 0}, 2);
  right_->setAnchor(kind == Choice ? 0 : 1, 0.5f);
  if (kind == Switch) {
    switch_ = board_->addNode(make<GmSwitchButton>("onbtn.png", "offbtn.png"), 198 - side, 0);
    switch_->setName(key);
    switch_->setSelectorWithTarget({this, &SettingItem::tapped});
    return;
  }
  button_ = kind == Plain ? board_
                          : board_->add(make<Button>("settingbtn_1t.png", "settingbtn_2t.png"), Vec{side - 137, 0}, 1);
  button_->setName(key);
  button_->onTap(this, &SettingItem::tapped);
  button_->setTouchable(false);
}

void SettingItem::setAction(const Call<SettingItem*>& action) {
  action_ = action;
  if (button_) button_->setTouchable(bool(action));
}

void SettingItem::updateRightText(const std::string& text, Color color) {
  right_->setText(text);
  right_->setColor(color);
}

void SettingItem::updateSwitchBtn(bool on) {
  if (switch_) switch_->setButtonStatus(on);
}

bool SettingItem::isOn() const { return switch_ && switch_->getButtonStatus(); }

void SettingItem::countDownRealName(long long until) {
  auto* timer = board_->addNode(make<CommonTimer>(), right_->position().x, 0);
  timer->setTimeFontSize(24);
  timer->setLabAnchorPoint({1, 0.5f});
  timer->setColor(colors::white);
  timer->setCustomFormat(texts::setting("realName_time"), CommonTimer::HoursMinutesSeconds);
  timer->onEnd({this, &SettingItem::realNameTimeIsUp});
  timer->setFinishTime(until);
}

void SettingItem::realNameTimeIsUp(CommonTimer* timer) {
  timer->setDes(texts::setting("realName_time", 0, 0, 0));
  ConfigInfo::getInstance()->setRealNameShowPop(2);
}
