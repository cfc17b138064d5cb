#include "Scenes/Start/Notices/SystemAfficheLayer.h"

#include <algorithm>

#include "Base/ClubSettingKey.h"
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Base/Unfinished.h"
#include "Data/Records/TimeVo.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Phone/FunctionUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/scene/actions.h"

namespace {

constexpr size_t kCapacity = 20;
constexpr float kPoll = 30;       // seconds
constexpr float kFirstLook = 2;   // seconds after a payment
constexpr int kLongPlay = 360;    // polls: about three hours
constexpr int kBreak = 10 * 60;   // seconds
constexpr int kPlayTimeItem = 4;  // number of the server's switch for the limit of play time

// Marked as unfinished, so that a lost response doesn't reload the screen and end the break.
struct Break : Node, Unfinished {};

}  // namespace

bool SystemAfficheLayer::init() {
  vip_ = user().teamInfo.getVip();
  auto* bar = add(make<Sprite>("affichebkg.png"));
  auto* ends = bar->add(make<Sprite>("affiche.png"), Vec{}, 1);
  ends->setAnchor(0, 0);
  bar->setSize(ends->size());
  setSize(bar->size());
  label_ = bar->add(make<Label>("", 24.0f, colors::yellow));
  label_->setAnchor(0, 0);
  return true;
}

void SystemAfficheLayer::onEnter() {
  Layer::onEnter();
  observe("buyFinishNotify", &SystemAfficheLayer::onPaid);
  getSystemAffich();
  scheduleUntilExit(kPoll, &SystemAfficheLayer::getSystemAffich);
  looks_ = 0;
  scheduleOnce(&SystemAfficheLayer::followPayments, kFirstLook);
}

// ---- the running text

void SystemAfficheLayer::setSystemAffiche(const std::string& text) {
  constexpr float kCrossing = 4;  // seconds for the bar's own width
  label_->setText(text);
  label_->setPosition(width(), (height() - label_->height()) / 2);
  label_->run(act::sequence(
      {act::delay(1), act::moveBy((label_->width() / width() + 1) * kCrossing, {-(width() + label_->width()), 0}),
       act::call(this, &SystemAfficheLayer::showSystemAffiche)}));
}

void SystemAfficheLayer::showSystemAffiche() {
  busy_ = !queue_.empty();
  if (!busy_) return;
  setSystemAffiche(queue_.front());
  queue_.pop_front();
}

void SystemAfficheLayer::addOneSystemAffiche(const std::string& text) {
  if (queue_.size() < kCapacity && std::find(queue_.begin(), queue_.end(), text) == queue_.end())
    queue_.push_back(text);
  if (!busy_) showSystemAffiche();
}

// ---- news

void SystemAfficheLayer::askForNews() {
  notices_.ask(this, &SystemAfficheLayer::onGetSystemAfficheListCb, &EmailModel::getSystemAfficheList);
}

void SystemAfficheLayer::askAfterOrders() {
  constexpr float kLook = 0.1f;
  if (HttpManager::getInstance()->openOrders() > 0) return scheduleOnce(&SystemAfficheLayer::askAfterOrders, kLook);
  askForNews();
}

// Called after a payment. Loads the news at once, and again later, since the server may not know of the payment yet. An
// open request may be older than the payment, so it is dropped.
void SystemAfficheLayer::onPaid() {
  notices_.drop();
  rest_ = 0;
  askForNews();
  looks_ = 0;
  scheduleOnce(&SystemAfficheLayer::followPayments, kFirstLook);
}

// Requests the news after 2 seconds, then after 2.5, and then every 3 seconds until they contain all payments. The
// store may tell the server of a payment some seconds after the phone. If the server gives no news for ten minutes,
// only the usual requests every half minute go on.
void SystemAfficheLayer::followPayments() {
  constexpr float kLook = 0.1f, kLonger = 0.5f, kLongest = 3;
  constexpr int kMostLooks = 200;
  if (looks_ >= kMostLooks || !RechargeManager::getInstance()->isExpecting()) return;
  if (notices_.waiting()) return scheduleOnce(&SystemAfficheLayer::followPayments, kLook);
  const SilentRequests silent(true);  // without a network, a message would appear every three seconds
  askForNews();
  scheduleOnce(&SystemAfficheLayer::followPayments, std::min(kFirstLook + kLonger * ++looks_, kLongest));
}

void SystemAfficheLayer::getSystemAffich() {
  askForNews();
  const auto* limited = user().switchDic.at(kPlayTimeItem);
  if (limited && limited->value == "1") doStatisticalLogin();
  ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() == 1) config.updateRealNameTime();
}

void SystemAfficheLayer::onGetSystemAfficheListCb(EmailModel& model) {
  // After a payment the pages load their goods again. The loading sign keeps the player from paying again meanwhile.
  const SilentRequests spoken(false);
  TipUtil& tips = *TipUtil::getInstance();
  tips.setMailCount(model.getMailCount());
  tips.setRecruitCount(model.getRecruitCount());
  tips.setChatMsgNum(model.getChatMsgNum());
  notifications::post("highlight");
  if (model.getWoundCount() > 0)
    injuries_.ask(this, &SystemAfficheLayer::onGetNewWoundListCb, &PlayerListModel::getNewWoundList);
  takeTeamState(model);
  if (model.getRedEnvelopOpenStatus() != tips.getRedEnvelopOpenStatus()) {
    tips.setRedEnvelopOpenStatus(model.getRedEnvelopOpenStatus());
    notifications::post("notifyChatSendEnvelopBtn");
  }
  notifications::post("teaminfo");
  dotsChanged();
  queueNotices(model);
  // Loads outdated balances again: first at once, then after ever longer pauses, since some orders take minutes.
  if (model.getOutdated())
    scheduleOnce(&SystemAfficheLayer::askAfterOrders, std::exchange(rest_, std::max(1.0f, 2 * rest_)));
  else
    rest_ = 0;
}

void SystemAfficheLayer::takeTeamState(const EmailModel& model) {
  TeamInfoVo& team = user().teamInfo;
  SchedulerUtil& clock = *SchedulerUtil::getInstance();
  if (model.getTiliTime() != team.getTiliTime()) clock.fillTiliIn(model.getTiliTime());
  if (model.getJingliTime() != team.getJingliTime()) clock.fillJingliIn(model.getJingliTime());
  team.setTiliTime(model.getTiliTime());
  team.setJingliTime(model.getJingliTime());
  constexpr int kSeniorCoaches = 10;
  const int vip = model.getVip(), before = std::exchange(vip_, vip);
  team.setVip(vip);
  if (vip == before) return;
  user().subPositionDic.clear();  // the new VIP level may open more places on the bench
  if (before < kSeniorCoaches && vip >= kSeniorCoaches) TipUtil::getInstance()->setSenoriCoachStatus(1);
}

void SystemAfficheLayer::queueNotices(EmailModel& model) {
  const int fromServer = model.afficheDic.count();
  for (auto [id, notice] : model.afficheDic) addOneSystemAffiche(notice.getTitle());
  if (fromServer >= 2) return;
  Dictionary<SystemAfficheVo> news;
  CommonNews::getInstance()->getCommonNewsList(news);
  for (auto [id, notice] : news) addOneSystemAffiche(notice.getTitle());
}

void SystemAfficheLayer::onGetNewWoundListCb() {
  user().setPlayerBattleSyncFlag(1);
  for (const char* changed : {"updateZhuangtai", "updateTeamZhanli", "updateWoundAndPower"})
    notifications::post(changed);
}

// ---- a break after long play

void SystemAfficheLayer::doStatisticalLogin() {
  const std::string key = clubSettingKey("serverTime");
  const long long now = SchedulerUtil::getInstance()->serverTime, began = toLong(settings::getText(key, "0"));
  FunctionUtil& play = *FunctionUtil::getInstance();
  if (wallClock::day(began) != wallClock::day(now)) {
    play.setLoginCumulativeTime(0);
    play.setLoginFinishTime(now);
    return settings::setText(key, std::to_string(now));
  }
  const int polls = play.getLoginCumulativeTime();
  if (polls < kLongPlay) return play.setLoginCumulativeTime(polls + 1);
  TimeVo end;
  Util::getTime(now + kBreak, end);
  auto* pop = CommonPop::show(
      texts::login("loginTip", end.getYear(), end.getMonth(), end.getDay(), end.getHour(), end.getMinute()),
      {this, &SystemAfficheLayer::judgeContinueOrExit});
  if (pop) pop->add(make<Break>());
  play.setLoginFinishTime(now + kBreak);  // stored at once, so that restarting the game doesn't end the break
  play.setLoginCumulativeTime(0);
}

void SystemAfficheLayer::judgeContinueOrExit() {
  if (FunctionUtil::getInstance()->getLoginFinishTime() >= SchedulerUtil::getInstance()->serverTime)
    notifications::post("gameLogout");
}
