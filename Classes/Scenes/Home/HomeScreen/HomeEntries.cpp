// Part of HomeLayer: the buttons ("entries") left and right of the ring, and the rules for their red dots.
#include "Control/Doors.h"
#include "Control/GmControl.h"
#include "Data/Names/Features.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Chat/ChatWish.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Home/Growth/GuidePop.h"
#include "Scenes/Home/Help/HelpVisit.h"
#include "Scenes/Home/HomeScreen/HomeLayer.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/ActivityUtil.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/clock.h"
#include "engine/base/settings.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"

namespace {

TipUtil& tips() { return *TipUtil::getInstance(); }
int teamLevel() { return user().teamInfo.getLevel(); }

constexpr int kGrowthLevel = 59;
constexpr float kThirdRow = 770, kFourthRow = 860;

struct Kind {
  const char *name, *normal, *pressed;
  bool left;
  float below;  // distance from the top of the middle area; 0: just above the bottom menu
  int z;
  const char* screen = "";  // the screen that the entry opens; "": see entryCallback()
};
// In the order of the enum Entry.
constexpr Kind kKinds[] = {
    {"sign", "sign001_1t.png", "sign001_2t.png", true, 547, 7, "SignInPop"},
    {"vip", "vip_icon_1t.png", "vip_icon_2t.png", true, 660, 7},
    {"day7", "day7_1t.png", "day7_2t.png", true, kThirdRow, 7, "ActivityDengluLayer"},
    {"lottery", "lottery_1t.png", "lottery_2t.png", true, kThirdRow, 7, "ActivityLotteryLayer"},
    {"country", "zwgjd_btn_rukou_1.png", "zwgjd_btn_rukou_2.png", true, kThirdRow, 7, "NationalCountryLayer"},
    {"merchant", "tm_icon1_1t.png", "tm_icon1_2t.png", true, kFourthRow, 7, "TimeMerchantPop"},
    {"mail", "affiche001_1t.png", "affiche001_2t.png", false, 547, 7, "EmailListLayer"},
    {"store", "store_icon1t.png", "store_icon2t.png", false, 660, 7, "StoreScoutPanel"},
    {"top match", "topmatch.png", "topmatch.png", false, kThirdRow, 9, "PeakLayer"},
    {"contention", "home_qczd_1t.png", "home_qczd_2t.png", false, kThirdRow, 9, "NewStaContentionLayer"},
    {"eleven", "dobleEleven001_1t.png", "dobleEleven001_2t.png", false, kThirdRow, 9, "DoubleElevenLayer"},
    {"chat", "chaticon_1t.png", "chaticon_2t.png", true, 0, 7},
    {"envelope", "redEnvelop_1t.png", "redEnvelop_2t.png", true, 0, 8}};

}  // namespace

void HomeLayer::addEntries() {
  static_assert(std::size(kKinds) == kEntries);
  for (size_t i = 0; i < kEntries; ++i) {
    const Kind& kind = kKinds[i];
    auto* button = add(GmControl::createButton(kind.normal, kind.pressed, "", {this, &HomeLayer::entryCallback}),
                       entryPlace(kind.left, kind.below), kind.z, static_cast<int>(i));
    button->setName(kind.name);
    button->setZooms(true);
    entries_[i] = {button, TipItem::on(*button)};
  }
  for (Entry hidden : {Day7, Lottery, Country, Merchant, TopMatch, Contention, Eleven, RedBag})
    showEntry(hidden, false);
  ControlButton* merchant = entries_[Merchant].button;
  offerTimer_ = merchant->add(make<CommonTimer>(), Vec{merchant->width() / 2, 0}, 7);
  offerTimer_->thenAsk({this, &HomeLayer::requestMatchInfo});
}

// Returns the position of an entry. In low windows there is no room for the third and fourth row above the chat, so
// these entries are placed further inside, next to the ring.
Vec HomeLayer::entryPlace(bool left, float below) const {
  constexpr float kEdge = 50, kInside = 146, kChat = 130, kHeight = 96;
  const float low = LayoutHelp::getInstance()->getOffsetBottom() + kChat,
              right = LayoutHelp::getInstance()->getWinWidth();
  Vec place{kEdge, below > 0 ? top() - below : low};
  if (below >= kThirdRow && top() - kFourthRow < low + kHeight)
    place = {kInside, below >= kFourthRow ? ringHeight() + 115 : low + 2};
  return {left ? place.x : right - place.x, place.y};
}

void HomeLayer::showEntry(Entry entry, bool shown, float below) {
  ControlButton& button = *entries_[entry].button;
  button.setVisible(shown);
  if (below > 0) button.setPosition(entryPlace(kKinds[entry].left, below));
}

void HomeLayer::entryCallback(Control* sender) {
  if (sender->tag() == Vip) return goToTab(tab::kVip);
  if (sender->tag() == RedBag) return openEnvelope();
  if (sender->tag() == Chat) return void(openScreen("ChatLayer", ChatWish{}));
  const Kind& kind = kKinds[sender->tag()];
  openScreen(kind.screen);
  if (sender->tag() == TopMatch) tips().setPeakBallTip(1);
}

void HomeLayer::setTip() {
  const auto show = [&](Entry entry, bool waits) { entries_[entry].tip->setShown(waits); };
  show(Sign, tips().getSign() == 0 || tips().getSignStatus() > 0);
  show(Mail, tips().getMailCount() >= 1);
  show(Vip,
       (settings::getInt("vipTipStatus", -1) == 1 && user().teamInfo.getVip() > 8) || tips().getMallVipStatus() == 1);
  if (helpTip_ && isOpen(Feature::Assistant)) {
    checkCoachAward();
    const int count = helpCount();
    helpTip_->setShown(count + (tips().getAssistantAwardStatus() ? 0 : tips().getHelpTip()) >= 1);
  }
  topmatchStatus();
  updateHelpBtn();
  showEntry(Chat, tips().getRedBagChatId() == 0);
  showEntry(RedBag, tips().getRedBagChatId() != 0);
  updateDay7();
  awaitWorks();
}

// Loads the buildings again when a construction has ended, so that its bonus counts without a visit to the grounds. The
// timer "filedtime" only covers the construction that ends first. Others may still run, so the buildings are then
// loaded again every few minutes.
void HomeLayer::awaitWorks() {
  constexpr int kPause = 5 * 60;
  const TimeEvent* works = tips().timeEventDic.at("filedtime");
  if (!works || !tips().getLeftTime("filedtime")) return;
  const bool isNew = works->getCreateTime() + works->getLeftTime() > worksLoadedAt_;
  const SilentRequests silent(true);
  if (isNew || serverNow() >= worksLoadedAt_ + kPause) grounds_.ask(this, &HomeLayer::onWorksCb, &StadiumModel::enter);
}

void HomeLayer::onWorksCb() {
  worksLoadedAt_ = serverNow();
  clubChanged();
  updateTeamZhanli();
}

// The third row on the left belongs to one of three events. The merchant is in the row below, or in the third if no
// event is open.
void HomeLayer::updateDay7() {
  const ActivityUtil& activities = *ActivityUtil::getInstance();
  const bool country = activities.isOpen(213), week = !country && activities.isOpen(3),
             lottery = !country && !week && activities.isOpen(201);
  showEntry(Country, country);
  showEntry(Day7, week);
  showEntry(Lottery, lottery);
  showEntry(Merchant, offerEnd_ > 0, country || week || lottery ? kFourthRow : kThirdRow);
  entries_[Day7].tip->setShown(activities.getActivityStatus(3) >= 1);
  entries_[Lottery].tip->setShown(activities.getActivityStatus(201) >= 1);
  entries_[Country].tip->setShown(activities.getActivityStatus(213) + tips().getNationalCountryAwardTip() >= 1);
}

void HomeLayer::requestEvents() {
  const SilentRequests silent(true);
  if (ActivityUtil::getInstance()->needRefresh)
    events_.ask(this, &HomeLayer::onEventsCb, &ActivityModel::getActivitySwitches);
}

void HomeLayer::onEventsCb(ActivityModel& model) {
  ActivityUtil::getInstance()->renew(model.switchDic);
  dotsChanged();
}

void HomeLayer::topmatchStatus() {
  constexpr int kFire = 9700;
  removeByTag(kFire);
  if (isUnderReview()) return;
  const bool top = openSeverFirstDay_ == 0 && tips().getTopMatchStatus() == 1 && isOpen(Feature::Peak) &&
                   tips().getPeakSweepStatus() == 0 && tips().getPeakBallTip() == 1;
  const bool contention = !top && tips().getStadiumContentionStatus() > 0 && isOpen(Feature::Contention);
  showEntry(TopMatch, top);
  showEntry(Contention, contention);
  showEntry(Eleven, tips().getDoubleElevenStatus() == 1, top || contention ? kFourthRow : kThirdRow);
  if (!top) return;
  add(make<Particles>("fire1.plist"), entries_[TopMatch].button->position() - Vec{0, 5}, 8, kFire)->setScale(0.9f);
}

void HomeLayer::updateChatStatus() { entries_[Chat].button->setHighlighted(tips().getChatMsgNum() > 0); }
void HomeLayer::jumpToChatLayer() { entries_[Chat].button->send(ControlEvent::TouchUpInside); }

void HomeLayer::openEnvelope() {
  envelope_.send(this, &HomeLayer::openEnvelopeCb, &LegRedEnvModel::showRedEnvInfo, tips().getRedBagType(),
                 tips().getRedBagChatId());
}

void HomeLayer::openEnvelopeCb(LegRedEnvModel& model) {
  const int id = model.detailVo->getNewId();
  const bool isOpened = !CommonTip::showFailure(model);
  if (isOpened) openScreen("LegRedEnvPop", model.detailVo);
  if (tips().getRedBagChatId() != id) return;  // the next envelope has arrived meanwhile
  // After a lost response the envelope stays, so that the player can tap it again. But it hides the button to the chat,
  // so it goes if a second response is lost although other requests have got theirs.
  if (!isOpened && !model.isRefused()) {
    const LostEnvelope now{id, BaseModel::responseCount()}, before = std::exchange(lostEnvelope_, now);
    if (before.id != id || before.responses == now.responses) return;
  }
  lostEnvelope_ = {};
  tips().setRedBagChatId(0);
  tips().setRedBagType(0);
  setTip();
}

// ---- the assistant

void HomeLayer::checkCoachAward() {
  const long long taken = toLong(settings::getText(helpVisitKey(), "0"));
  if (wallClock::day(taken) != wallClock::day(serverNow())) tips().setCoachAwardStatus(1);
}

int HomeLayer::helpCount() const {
  const bool fans = user().teamInfo.getBallfanLevel() > 0;
  return tips().getCoachAwardStatus() + tips().getAssistantAwardStatus() + (fans ? tips().getFensiHelpTip() : 0);
}

void HomeLayer::updateHelpBtn() {
  const int status = user().getMidGuideStatus();
  const bool growing = status == 2 && teamLevel() <= kGrowthLevel;
  if (status != midGuideStatusSeen_ || growing != !!growth_) buildHelp(growing);
  midGuideStatusSeen_ = status;
  if (growthMark_) growthMark_->setVisible(tips().getMidGuideStatus() == 2);
  if (!growth_ || growth_->hasActions()) return;  // still blinking; the actions stop when the home tab leaves the stage
  growth_->setOpacity(255);
  growth_->run(act::forEver(act::sequence({act::fadeOut(1), act::fadeIn(1)})));
}

void HomeLayer::buildHelp(bool growing) {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const Vec place{layout.getWinWidth() - 50, layout.getOffsetBottom() + 150};
  if (help_) help_->remove();
  if (growth_) growth_->remove();
  growth_ = growthMark_ = nullptr;
  helpTip_ = nullptr;
  const std::string picture =
      growing ? "helpgrow1.png" : AuditUtil::getInstance()->getHelperHeadImage(user().teamInfo.getClub());
  ControlButton* button =
      add(GmControl::createButton(picture, picture, "", {this, &HomeLayer::helpCallback}), place, 7);
  button->setName("help");
  button->setZooms(true);
  help_ = button;
  if (!growing) {
    helpTip_ = button->add(make<TipItem>(), Vec{button->width() - 20, button->height() - 20}, 100);
    return;
  }
  growth_ = add(make<Sprite>("helpgrow2.png"), place, 6);
  growthMark_ = button->add(make<Sprite>("tipMark.png"), button->size().middle() + Vec{-25, 25}, 100);
}

void HomeLayer::helpCallback() {
  // Added to the home tab, so that the guide is still there when the player returns from a reward's screen.
  constexpr int kOverHome = 100;
  if (teamLevel() <= kGrowthLevel && user().getMidGuideStatus() == 2)
    Pop::over(this, make<GuidePop>(), kOverHome);
  else
    openScreen("NewHelpPop", HelpWish{helpCount() || tips().getHelpTip() ? HelpWish::kAssistant : HelpWish::kMain});
}
