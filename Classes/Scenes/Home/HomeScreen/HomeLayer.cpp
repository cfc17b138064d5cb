/*
 * Builds the home tab in init() and brings it up to date each time it enters the stage. onEnter()
 * registers for the notifications through which other screens reach this layer, then refreshes the
 * look and the team's ratings. After that, the check of the play time can end the entry early;
 * otherwise lessons, notices, red dots, requests and timers follow. The responses change the parts
 * made in init(), so these have to exist before the first entry.
 */
#include "Scenes/Home/HomeScreen/HomeLayer.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Pages/NewsClock.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Home/HomeScreen/ControlHexagon.h"
#include "Scenes/Home/HomeScreen/MatchInfoLayer.h"
#include "Scenes/Home/HomeScreen/NewPlayerInfoLayer.h"
#include "Scenes/Start/Account/RealNamePop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/FileIntactManager.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/settings.h"
#include "engine/base/whole.h"
#include "engine/draw/armature.h"
#include "engine/draw/picture.h"

bool HomeLayer::init() {
  if (!BaseLayer::init()) return false;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float middle = layout.getWinWidth() / 2;
  background_ = add(make<Sprite>("new_homebg1.jpg"), Vec{middle, layout.getWinHeight() / 2 - 22}, 4);
  auto strip = make<NewPlayerInfoLayer>();
  add(strip, Vec{middle - strip->width() / 2, top() - strip->height()}, 10);
  hexagon_ = add(make<ControlHexagon>(), Vec{middle, ringHeight()}, 5);
  user().updatePlayerBattleDic();
  matchInfo_ = add(make<MatchInfoLayer>(), Vec{middle, top() - 274 - notch()}, 8);
  ratings_ = add(make<NewZongHeItem>(), Vec{middle, top() - 495 - notch()}, 9);
  addEntries();
  add(make<NewsClock>(Call<>(this, &HomeLayer::requestEvents)));
  updateHelpBtn();
  // -1 means that nothing was stored yet. The 1 written here lets setTip() show the dot on the vip
  // entry for teams above vip level 8.
  if (settings::getInt("vipTipStatus", -1) == -1) {
    settings::setInt("vipTipStatus", 1);
    settings::flush();
  }
  FileIntactManager::getInstance()->getDownloadFileList();
  ConfigInfo& config = *ConfigInfo::getInstance();
  // 2880 minutes are 48 hours. If 2800 of them are used up, the end is 80 minutes, or 4800
  // seconds, from now; with more than 2880 it lies in the past.
  constexpr long long kFreeMinutes = 2880;
  config.setRealNameEndTime(SchedulerUtil::getInstance()->serverTime +
                            (kFreeMinutes - toWhole(config.getRealNameTotlteTime())) * 60);
  return true;
}

float HomeLayer::top() const { return LayoutHelp::getInstance()->getMidLayoutTop(); }
// The height of the ring's middle: for a top of 960 it is (960 - 460) / 2 = 250. The lessons and
// the merchant's place in low windows are derived from it, so they move along with the ring.
float HomeLayer::ringHeight() const { return (top() - 550 + 90) / 2; }

// Extra distance from the top for the match info and the ratings, so that they move down together
// on screens with a notch.
float HomeLayer::notch() const {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const bool cut = layout.getNotchFlag() == 1 && layout.getOffsetTop() > 0;
  return cut || (!isUnderReview() && layout.notchScreen) ? 35 : 0;
}

void HomeLayer::onEnter() {
  BaseLayer::onEnter();
  pictures::dropUnused();
  BackfroundController::getInstance()->switchByTag(1);
  observe("tips", &HomeLayer::setTip);
  observe("highlight", &HomeLayer::updateChatStatus);
  observe("updateZhuangtai", &HomeLayer::updateCardStage);
  observe("updateTeamZhanli", &HomeLayer::updateTeamZhanli);
  observe("topmatchstatus", &HomeLayer::topmatchStatus);
  observe("mainjumptoChat", &HomeLayer::jumpToChatLayer);
  observe("HomeNotifyMatchInfo", &HomeLayer::requestMatchInfo);
  observe("HomeHandTmData", &HomeLayer::handleTmData);
  observe("HomeLayer", &HomeLayer::helperCallback);
  observe("HomeNotifyClanOpen", &HomeLayer::notifyClanOpen);
  updateSkin();
  updateCardStage();
  updateTeamZhanli();
  // The notifications are already registered at this point, but a stopped player gets no lessons,
  // requests or timers, and the bottom menu is not asked to appear.
  if (checkRealName()) return;
  // Must come before showNotices(), which holds the notices back while a lesson is on screen.
  startLessons();
  showNotices();
  setTip();
  updateChatStatus();
  // The remainder spreads the entries over three turns: 0, 1, 2, 0 and so on.
  for (int turn = 0; const Shown& entry : entries_) growIn(*entry.button, turn++ % 3);
  notifications::post("menuvisible", 1);
  requestMatchInfo();
  requestEvents();
  // Moments that passed while the tab was off the stage are covered by the request just sent, so
  // awaitResult() starts counting from now.
  checkedUntil_ = serverNow();
  scheduleUntilExit(1, &HomeLayer::awaitResult);
  // Checks each minute, while awaitWorks() itself decides whether the buildings are due to be
  // loaded again.
  scheduleUntilExit(60, &HomeLayer::awaitWorks);
  TipUtil::getInstance()->setHomePage(true);
}

// Also runs after an entry that checkRealName() cut short, so nothing here may rely on the later
// steps of onEnter().
void HomeLayer::onExit() {
  TipUtil::getInstance()->setHomePage(false);
  notifications::post("menuvisible", 0);
  BaseLayer::onExit();
}

void HomeLayer::updateCardStage() { user().updatePlayerBattleDic(); }

void HomeLayer::updateTeamZhanli() {
  // The calculation comes first, so that the ratings read below belong to the current team.
  user().calcBattleZhanli();
  ratings_->refreshZongHe(user().getZongheQianchang(), user().getZongheZhongchang(), user().getZongheHouchang());
  ratings_->setWoundState(user().getTeamWound());
}

// Returns whether the rules for play time stop the player. If so, a pop shows the reason.
bool HomeLayer::checkRealName() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() == 1 && config.getRealNameOpen() != 1) return false;
  if (!SchedulerUtil::getInstance()->checkRealNameStatus()) return false;
  static constexpr struct {
    int type;
    const char* text;
  } kNotices[] = {
      {0, ""}, {2, "realnamepop1"}, {3, "realnamepop2"}, {3, "realnamepop3"}, {3, "realnamepop4"}, {1, "realnametip3"}};
  const int reason = config.getRealNameShowPop();
  // Reasons outside 1 to 5 use the first row, which has no text, and so never read past the table.
  // Reason 4 gives type 3 with "realnamepop4".
  const auto& [type, key] = kNotices[reason >= 1 && reason <= 5 ? reason : 0];
  RealNameTipPop::show(type, *key ? texts::login(key) : "", "gameLogout");
  return true;
}

// Shows the usual look, or a winter or festival look with snow or fireworks.
void HomeLayer::updateSkin() {
  constexpr int kFirst = 101, kSecond = 102, kFlag = 103;  // tags above those of the entries
  const int skin = user().getNewSkinType();
  const bool festive = skin >= 2 && skin <= 4;
  // The usual look is left alone if it is already shown, but a festive one is built anew at each
  // entry.
  if (skin == skinSeen_ && !festive) return;
  skinSeen_ = skin;
  // Removes the old effects before any are added, so that they neither pile up nor remain when the
  // usual look returns.
  for (int tag : {kFirst, kSecond, kFlag}) removeByTag(tag);
  // Skins 2 to 4 have their own background, and all others share number 1. Of the festive ones, 4
  // has fireworks and a flag, 2 and 3 have snow.
  background_->load(formatted("new_homebg%d.jpg", festive ? skin : 1));
  if (!festive) return;
  const char* particles = skin == 4 ? "fireworks01.plist" : "snow5.plist";
  const float middle = LayoutHelp::getInstance()->getWinWidth() / 2;
  add(make<Particles>(particles), Vec{middle, top() - (skin == 4 ? 140.0f : 200.0f)}, 9, kFirst);
  add(make<Particles>(particles), LayoutHelp::getInstance()->getMidCenterPoint(), 9, kSecond);
  if (skin == 4) add(make<Sprite>("new_home_flag.png"), Vec{middle, ratings_->position().y + 40}, 4, kFlag);
}
