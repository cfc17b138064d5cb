#include "Scenes/Home/HomeLayer.h"

#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Scenes/Common/CoinLabels.h"
#include "Scenes/Home/BackfroundController.h"
#include "Scenes/Home/ControlHexagon.h"
#include "Scenes/Home/NewPlayerInfoLayer.h"
#include "Util/ActivityUtil.h"
#include "Util/LayoutHelp.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "engine/base/settings.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

// An entry button of the left or right column: what it opens, and when its dot shows.
struct HomeLayer::Entry {
  const char* picture;  // "sign001" for "sign001_1t.png" and "sign001_2t.png"
  bool left;
  float below;         // the top of the middle area
  const char* screen;  // "": a main tab
  int argument;
  bool (*waits)();
};

namespace {

TipUtil& tips() { return *TipUtil::getInstance(); }
int unseen(int activity) {
  return ActivityUtil::getInstance()->activityDic.has(activity)
             ? ActivityUtil::getInstance()->getActivityStatus(activity)
             : 0;
}

}  // namespace

bool HomeLayer::init() {
  if (!BaseLayer::init()) return false;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float middle = layout.getWinWidth() / 2;
  background_ = add(make<Sprite>("new_homebg1.jpg"), Vec{middle, layout.getWinHeight() / 2 - 22}, 4);
  auto strip = make<NewPlayerInfoLayer>();
  add(strip, Vec{middle - strip->width() / 2, top() - strip->height()}, 10);
  hexagon_ = add(make<ControlHexagon>(), Vec{middle, (top() - 550 + 90) / 2}, 5);
  ratings_ = add(make<CommonZonghe>(), Vec{middle, top() - 495}, 9);
  addEntries();
  return true;
}

float HomeLayer::top() const { return LayoutHelp::getInstance()->getMidLayoutTop(); }

void HomeLayer::addEntries() {
  static const Entry all[] = {
      {"sign001", true, 547, "SignInPop", 0, [] { return tips().getSign() == 0 || tips().getSignStatus() > 0; }},
      {"vip_icon", true, 660, "", 28,
       [] {
         return (settings::getInt("vipTipStatus", -1) == 1 && UserData::getInstance()->teamInfo.getVip() > 8) ||
                tips().getMallVipStatus() == 1;
       }},
      {"lottery", true, 770, "EveryDayLayer", 1003, [] { return unseen(201) >= 1; }},
      {"affiche001", false, 547, "EmailListLayer", 0, [] { return tips().getMailCount() >= 1; }},
      {"store_icon", false, 660, "NewStoreLayer", 1000, [] { return false; }},
      {"chaticon", true, 0, "ChatLayer", 0, [] { return tips().getChatMsgNum() > 0; }},
  };
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  for (const Entry& entry : all) {
    const std::string name = entry.picture, gap = name == "store_icon" ? "" : "_";
    const float x = entry.left ? 50 : layout.getWinWidth() - 50;
    const float y = entry.below > 0 ? top() - entry.below : layout.getOffsetBottom() + 130;
    auto* button = add(
        GmControl::createButton(name + gap + "1t.png", name + gap + "2t.png", "", {this, &HomeLayer::entryCallback}),
        Vec{x, y}, 7, static_cast<int>(entries_.size()));
    button->setName(name);
    entries_.push_back({button, TipItem::on(*button), &entry});
  }
}

void HomeLayer::entryCallback(Control* sender) {
  const Entry& entry = *entries_[static_cast<size_t>(sender->tag())].entry;
  if (*entry.screen)
    openScreen(entry.screen, entry.argument);
  else
    notifications::post("bottommenu", make<Box<int>>(entry.argument));
}

void HomeLayer::onEnter() {
  BaseLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(1);
  observe("tips", &HomeLayer::setTip);
  observe("highlight", &HomeLayer::updateChatStatus);
  observe("updateTeamZhanli", &HomeLayer::updateTeamZhanli);
  updateSkin();
  updateTeamZhanli();
  notifications::post("menuvisible", make<Box<int>>(1));
  setTip();
  tips().setHomePage(true);
}

void HomeLayer::onExit() {
  tips().setHomePage(false);
  notifications::post("menuvisible", make<Box<int>>(0));
  BaseLayer::onExit();
}

void HomeLayer::setTip() {
  for (const Shown& shown : entries_) shown.tip->setShown(shown.entry->waits());
}

void HomeLayer::updateChatStatus() {
  for (const Shown& shown : entries_)
    if (shown.button->name() == "chaticon") shown.button->setHighlighted(tips().getChatMsgNum() > 0);
}

void HomeLayer::updateTeamZhanli() {
  UserData& user = *UserData::getInstance();
  user.calcBattleZhanli();
  ratings_->updateZonghe(user.getZongheQianchang(), user.getZongheZhongchang(), user.getZongheHouchang());
}

// Winter and festival looks with snow or fireworks.
void HomeLayer::updateSkin() {
  constexpr int kFirst = 9527, kSecond = 9528, kFlag = 9600;
  const int skin = UserData::getInstance()->getNewSkinType();
  const bool festive = skin >= 2 && skin <= 4;
  if (skin == skinSeen_ && !festive) return;
  skinSeen_ = skin;
  for (int tag : {kFirst, kSecond, kFlag}) removeByTag(tag);
  background_->load(format("new_homebg%d.jpg", festive ? skin : 1));
  if (!festive) return;
  const char* particles = skin == 4 ? "fireworks01.plist" : "snow5.plist";
  const float middle = LayoutHelp::getInstance()->getWinWidth() / 2;
  add(make<Particles>(particles), Vec{middle, top() - (skin == 4 ? 140.0f : 200.0f)}, 9, kFirst);
  add(make<Particles>(particles), LayoutHelp::getInstance()->getMidCenterPoint(), 9, kSecond);
  if (skin == 4) add(make<Sprite>("new_home_flag.png"), Vec{middle, ratings_->position().y + 40}, 4, kFlag);
}
