#include "Scenes/Home/HomeScreen/ControlHexagon.h"

#include <cmath>

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Home/HomeScreen/HomeTips.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kCenter = 1000;
constexpr float kTapWay = 20;  // points; a touch that ends closer to its start is a tap

struct Target {
  const char* screen;
  int argument = 0;
  OpeningLevel level = 0;
};
constexpr Target kTargets[2][6] = {{{"CardLayer"},
                                    {"ReinforceLayer"},
                                    {"SocietyLayer", 0, Feature::Society},
                                    {"StadiumSceneModify"},
                                    {"EveryDayLayer"},
                                    {"ActivityLayer"}},
                                   {{"PackageLayer"},
                                    {"FriendLayer", 100, 10},
                                    {"SettingLayer"},
                                    {"AchieveLayer"},
                                    {"GuideMainLayer"},
                                    {"MainRankLayer", 0, 28}}};
// Pictures of the locks on features that are not open yet, by button.
constexpr const char* kLocks[6] = {nullptr, "hexagonIcon_16.png", "hexagonIcon_12.png", nullptr,
                                   nullptr, "hexagonIcon_15.png"};

float bearing(Vec p) { return std::atan2(p.x, p.y) * 180 / 3.14159265f; }

}  // namespace

ControlHexagon::ControlHexagon() : levelSeen_(user().teamInfo.getLevel()) { setAnchor(0, 0); }

std::string ControlHexagon::iconPicture(int index) const {
  return formatted(skin_ == 3 ? "hexagonIcon3_%d.png" : "hexagonIcon_%d.png", 6 * page_ + index);
}

bool ControlHexagon::init() {
  if (!Control::init()) return false;
  takeTouches(0, false);
  ring_ = add(make<Node>(), Vec{}, 50, 50);
  center_ = ring_->add(
      GmControl::createButton("hexagon_3t.png", "hexagon_1t.png", "", {this, &ControlHexagon::hexgonBtnClicked}, 1),
      Vec{}, 100, kCenter);
  center_->setName("more");
  centerIcon_ = center_->add(make<Sprite>("hexagonIcon_center_0.png"), center_->size().middle(), 1);
  centerTip_ = TipItem::on(*centerIcon_);
  const float w = center_->width();
  setSize(3 * w, center_->height() + 1.7320508f * w);
  for (int i = 0; i < kButtons; ++i) addPetal(i);
  return true;
}

void ControlHexagon::addPetal(int index) {
  Petal& petal = petals_[index];
  const float radius = center_->width() + 20, angle = (120 + 60 * static_cast<float>(index)) * 3.14159265f / 180;
  petal.place = {radius * std::cos(angle), radius * std::sin(angle)};
  petal.button = ring_->add(
      GmControl::createButton("hexagon_1t.png", "hexagon_2t.png", "", {this, &ControlHexagon::hexgonBtnClicked}, 1),
      petal.place, 99 - index, kCenter + 1 + index);
  petal.icon = petal.button->add(make<Sprite>(iconPicture(index)), petal.button->size().middle(), 5);
  petal.tip = TipItem::on(*petal.icon);
  petal.lock = kLocks[index] ? petal.icon->add(make<Sprite>(kLocks[index]), petal.icon->size().middle(), 15) : nullptr;
  petal.button->setName(kTargets[0][index].screen);
}

void ControlHexagon::onEnter() {
  Control::onEnter();
  observe("tips", &ControlHexagon::setTips);
  setTips();
  center_->setEnabled(true);
  updateSkin();
  for (int i = 0; i < kButtons; ++i) growIn(*petals_[i].button, i);
}

void ControlHexagon::onExit() {
  if (!std::exchange(expanded_, true)) {  // the page was just changing: finishes that at once
    page_ = 1 - page_;
    showPage();
  }
  for (Petal& petal : petals_) {
    petal.button->stopActions();
    petal.button->setPosition(petal.place);
    petal.button->setEnabled(true);
  }
  settle(snapped_, 0);
  Control::onExit();
}

void ControlHexagon::setValue(float turns) {
  value_ = turns;
  settle(360 * turns, 0);
}

// Turns the ring, while its icons stay upright.
void ControlHexagon::settle(float degrees, float seconds) {
  const auto turn = [&](Node& node, float to) {
    node.stopActions();
    if (seconds > 0)
      node.run(act::rotateTo(seconds, to));
    else
      node.setRotation(to);
  };
  turn(*ring_, degrees);
  turn(*centerIcon_, -degrees);
  for (Petal& petal : petals_) turn(*petal.icon, -degrees);
}

// Resets moved_ even if the ring refuses the touch: the buttons reach beyond the ring, and a tap on one is ignored
// while moved_ is set.
bool ControlHexagon::touchBegan(const Touch& touch) {
  moved_ = false;
  const Vec place = toOwn(touch.now);
  const float distance = std::hypot(place.x, place.y);
  return isEnabled() && isShown() && distance >= std::min(center_->width(), center_->height()) / 2 &&
         distance < std::min(width(), height()) / 2;
}

void ControlHexagon::touchMoved(const Touch& touch) {
  moved_ = true;
  float delta = bearing(toOwn(touch.now)) - bearing(toOwn(touch.previous));
  if (delta > 180) delta -= 360;
  if (delta < -180) delta += 360;
  setValue(value_ + delta / 360);
}

void ControlHexagon::touchEnded(const Touch& touch) {
  const Vec delta = touch.travelled();
  moved_ = std::hypot(delta.x, delta.y) > kTapWay;
  if (!moved_) return;
  const float whole = std::trunc(value_), angle = (value_ - whole) * 360;
  if (value_ > lastValue_)
    snapped_ = angle >= 360 ? angle : (std::floor(std::max(angle, 0.0f) / 60) + 1) * 60;
  else
    snapped_ = angle <= -360 ? angle : -(std::floor(std::max(-angle, 0.0f) / 60) + 1) * 60;
  settle(snapped_, 1);
  value_ = lastValue_ = whole + snapped_ / 360;
}

void ControlHexagon::hexgonBtnClicked(Control* sender) {
  if (sender->tag() == kCenter) return runExpendAction();
  if (moved_) return;
  const Target& target = kTargets[page_][sender->tag() - kCenter - 1];
  if (user().teamInfo.getLevel() >= target.level) openScreen(target.screen, target.argument);
  AudioMrg::getInstance()->playClick();
}

void ControlHexagon::runExpendAction() {
  center_->setEnabled(false);
  const bool folds = expanded_;
  expanded_ = !expanded_;
  for (Petal& petal : petals_) {
    petal.button->setEnabled(false);
    petal.button->run(
        folds ? act::sequence(
                    {act::moveTo(0.1f, {}), act::delay(0.2f), act::call(this, &ControlHexagon::moveFinishCallback)})
              : act::sequence({act::moveTo(0.1f, petal.place), act::call(this, &ControlHexagon::moveFinishCallback)}));
  }
}

void ControlHexagon::moveFinishCallback(Node* button) {
  center_->setEnabled(true);
  if (expanded_) {
    static_cast<Control*>(button)->setEnabled(true);
    return;
  }
  page_ = 1 - page_;
  showPage();
  runExpendAction();
}

void ControlHexagon::showPage() {
  for (int i = 0; i < kButtons; ++i) {
    petals_[i].icon->load(iconPicture(i));
    petals_[i].button->setName(kTargets[page_][i].screen);
  }
  setTips();
}

// Updates the marks on the buttons: red dots, and locks on features that are not open yet.
void ControlHexagon::setTips() {
  const int level = user().teamInfo.getLevel(), storyLevel = openingLevel(Feature::LegendStory);
  if (levelSeen_ < storyLevel && level >= storyLevel) TipUtil::getInstance()->setLegendPastStatus(1);
  levelSeen_ = level;
  for (int i = 0; i < kButtons; ++i) {
    petals_[i].tip->setShown(homeTips::ofButton(page_, i) >= 1);
    if (petals_[i].lock) petals_[i].lock->setVisible(level < kTargets[page_][i].level);
  }
  centerTip_->setShown(homeTips::ofPage(1 - page_) > 0);
}

void ControlHexagon::setMailTip(int button) {
  petals_[button].tip->setShown(TipUtil::getInstance()->getMailCount() >= 1);
}

void ControlHexagon::setCrossServerBtTip(int button) {
  petals_[button].tip->setShown(TipUtil::getInstance()->getCrossServerStatus() >= 1);
}

void ControlHexagon::setWorldCupTip(int button) {
  const TipUtil& tips = *TipUtil::getInstance();
  petals_[button].tip->setShown(tips.getWorldHomeAwardStatus() + tips.getWorldCupHomeCount() >= 1);
}

Vec ControlHexagon::getSocietyPosition() const { return ring_->toWorld(petals_[5].button->position()); }

void ControlHexagon::updateSkin() {
  const int skin = user().getNewSkinType();
  if (skin == skin_ || skin < 1 || skin > 4) return;
  skin_ = skin;
  // The number of the picture for the outer buttons. The next number is their pressed picture, and the one after that
  // is the centre button.
  const int first = skin == 2 ? 7 : skin == 3 ? 4 : 1;
  const auto dress = [&](ControlButton& button, int normal, int pressed) {
    button.setPicture(formatted("hexagon_%dt.png", first + normal), ControlState::Normal);
    button.setPicture(formatted("hexagon_%dt.png", first + pressed), ControlState::Highlighted);
  };
  for (int i = 0; i < kButtons; ++i) {
    dress(*petals_[i].button, 0, 1);
    petals_[i].icon->load(iconPicture(i));
  }
  dress(*center_, 2, 0);
  centerIcon_->load(skin == 3 ? "hexagonIcon_center3_0.png" : "hexagonIcon_center_0.png");
}
