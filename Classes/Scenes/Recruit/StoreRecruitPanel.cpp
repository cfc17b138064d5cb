/*
 * Shows a poster for each of three kinds of draw and carries a draw from the tap to its result.
 * Entering the page asks the server for prices and waiting times, and the answer fills prices_, on
 * which the price texts and the choice between free and paid rest. A tap stores its kind in kind_,
 * then draws at once or asks first; notices that confirm or repeat a draw rely on that stored
 * kind. The result updates players, diamonds, tips and waiting time before RecruitShow opens.
 */
#include "Scenes/Recruit/StoreRecruitPanel.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Data/Players/PlayerData.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ConfirmWithButtonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Recruit/RecruitShow.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"
#include "engine/scene/actions.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kKinds = 3, kShown = 3;
// Each number is also the limit of the poster before it, so the second poster shows ratings from
// 74 to 85.
constexpr int kLeastRatings[kKinds + 1] = {62, 74, 86, 1000};  // of the players on a poster; the last: no limit
constexpr int kDay = 24 * 60 * 60;
constexpr int kLesson = 3, kLessonDraw = 304, kTopStar = 2, kTen = 3, kConfirm = 28;

std::string recruitText(const char* key) { return StringHelp::get("recruit.xml", key); }
long long now() { return SchedulerUtil::getInstance()->serverTime; }

}  // namespace

bool StoreRecruitPanel::init() {
  constexpr float kDiamonds = 35, kPoster = 312;
  posters_ = addList(kDiamonds);
  // Shares out the height that the posters leave: 1050 - 936 = 114 gives 38 each. In a lower list
  // the margin stays 0 instead of turning negative.
  posters_->setMargin(std::clamp((posters_->height() - kKinds * kPoster) / kKinds, 0.0f, 76.0f));
  for (int kind = 0; kind < kKinds; ++kind) addPoster(kind);
  return true;
}

void StoreRecruitPanel::addPoster(int kind) {
  Widget* poster = posters_->append(loadLayout("recruitPoster.json"));
  poster->get<ImageView>("icon")->load(format("recruit_poster%d.png", kind + 1));
  poster->get<TextView>("desc")->setText(StringHelp::get("home.xml", format("recruit%d_desc", kind + 1)));
  auto* go = poster->get<Button>("go");
  // Kinds count from 1 in tags, prices_ and requests, but from 0 in the posters' rows.
  go->setTag(kind + 1);
  go->onTap(this, &StoreRecruitPanel::recruitEvent);
  showPlayers(*poster, kind);
}

// Other ones each day.
void StoreRecruitPanel::showPlayers(Widget& poster, int kind) {
  PlayerData::Cards all;
  PlayerData::getInstance()->getPlayerListByCommonBase(kLeastRatings[kind], all);
  std::vector<PlayerInstanceVo*> players;
  for (auto [id, player] : all)
    if (player.getCommentBase() < kLeastRatings[kind + 1]) players.push_back(&player);
  // Too few players leave the poster without cards; this also keeps the modulo below from dividing
  // by zero.
  if (players.size() < kShown) return;
  const auto today = static_cast<size_t>(SchedulerUtil::getInstance()->serverTime / kDay);
  for (size_t i = 0; i < kShown; ++i) {
    // The start moves on by three a day, and the picks lie a third of the list apart: ten players
    // on day 4 give 12, 15 and 18, so indexes 2, 5 and 8.
    auto item = make<ConfigCardItem>(*players[(today * kShown + i * players.size() / kShown) % players.size()]);
    item->playerVo.setZonghe(item->playerVo.getCommentBase());
    auto card = make<CardItem>();
    card->setConfigData(item);
    card->setTouchEnabled(false);
    card->setScale(132 / card->width());
    // place runs through -1, 0 and 1, which gives x 378, 470 and 562 and y 188, 196 and 188, an
    // arch.
    const float place = static_cast<float>(i) - 1;
    cards_.push_back(poster.addNode(card, 470 + 92 * place, 196 - 8 * place * place, i == 1 ? 2 : 1));
  }
}

// The cards sway as if held in a hand.
void StoreRecruitPanel::onEnter() {
  ScreenPage::onEnter();
  observe("storerecruit", &StoreRecruitPanel::recruitAgain);
  observe("RecruitTenConfirm", &StoreRecruitPanel::recruit);
  requestStatus();
  for (size_t i = 0; i < cards_.size(); ++i) {
    // The remainder finds a card's place in its hand, because showPlayers adds three cards to a
    // poster or none. The leans are -9, 0 and 9.
    const float lean = 9 * (static_cast<float>(i % kShown) - 1);
    // The page can be entered again, and a second endless sway must not run beside the first.
    cards_[i]->stopActions();
    cards_[i]->setRotation(lean);
    cards_[i]->run(act::forEver(act::sequence(
        {act::easeInOut(act::rotateTo(1.6f, lean + 3), 2), act::easeInOut(act::rotateTo(1.6f, lean - 3), 2)})));
  }
}

void StoreRecruitPanel::requestStatus() {
  status_.send(this, &StoreRecruitPanel::onGetUserRecruitStatusCb, &RecruitModel::getUserRecruitStatus);
}

void StoreRecruitPanel::onGetUserRecruitStatusCb(RecruitModel& model) {
  if (CommonTip::showFailure(model)) return;
  takeDiamonds(model.getUserDiamond());
  for (auto [id, status] : model.recruitDic) {
    const int kind = status.getType();
    // A type outside 1 to 3 has no poster, and could index past prices_.
    if (kind < 1 || kind > kKinds) continue;
    // The remaining seconds become a moment on the server's clock, so isFree can compare at any
    // time without a countdown. The last kind is never free.
    prices_[kind] = {status.getDiamond(), kind == kTen ? -1 : now() + status.getRemainingTime()};
  }
  showPrices();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (!guide.checkCurHelper(kLesson)) return;
  posters_->scrollToTop();
  guide.checkHelpStep(kLesson, 3, NewbieHelper::middleOf(*posters_->row(kTopStar - 1)->get("go")));
}

bool StoreRecruitPanel::isFree(int kind) const { return prices_[kind].freeAt >= 0 && prices_[kind].freeAt <= now(); }

void StoreRecruitPanel::showPrices() {
  for (int kind = 1; kind <= kKinds; ++kind)
    posters_->row(kind - 1)->get<TextView>("price")->setText(
        isFree(kind) ? recruitText("free") : format(recruitText("cost"), prices_[kind].diamonds));
}

void StoreRecruitPanel::recruitEvent(Widget* button) {
  kind_ = button->tag();
  // The price is not known yet, so this tap asks for it instead of drawing.
  if (prices_[kind_].diamonds < 0) return requestStatus();
  if (isFree(kind_) || prices_[kind_].diamonds < 1)
    recruit();
  else
    ConfirmWithButtonPop::show("", format(recruitText("confirm"), prices_[kind_].diamonds), kConfirm);
}

void StoreRecruitPanel::recruitAgain(int lesson) {
  // The lesson sets its own kind, as no poster need have been tapped before; other numbers repeat
  // the last kind.
  if (lesson == kLessonDraw) kind_ = kTopStar;
  recruit();
}

void StoreRecruitPanel::recruit() {
  // kind_ is 0 until something is chosen, and then nothing is sent. The last argument is true for
  // a paid draw.
  if (kind_ > 0) draw_.send(this, &StoreRecruitPanel::onRecruitCb, &RecruitModel::recruit, kind_, !isFree(kind_));
}

void StoreRecruitPanel::onRecruitCb(RecruitModel& model) {
  if (model.getCode() != 200) {
    constexpr int kTooFewDiamonds = 302;
    NewbieHelper& guide = *NewbieHelper::getInstance();  // would send the player here for ever
    if (model.getCode() == kTooFewDiamonds && guide.checkCurHelper(kLesson)) guide.endCurHelpStep3();
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), 1));
  }
  UserData& user = *UserData::getInstance();
  for (auto [place, player] : model.drawn) user.playerDic.set(player.getId(), Ref(&player));
  takeDiamonds(model.getUserDiamond());
  if (TipUtil& tips = *TipUtil::getInstance(); tips.getRecruitCount() > 0) {
    tips.setRecruitCount(tips.getRecruitCount() - 1);
    notifications::post("tips");
  }
  // The free draw is used up, so the next wait must be stored before the prices are shown again.
  if (isFree(kind_)) prices_[kind_].freeAt = now() + model.getCdTime();
  showPrices();
  RecruitShow::Cards cards;
  for (auto [place, player] : model.drawn) {
    const auto card = make<CardItem>();
    card->setConfigData(make<ConfigCardItem>(player));
    cards.push_back(card);
  }
  GoodsVo gift;
  gift.setGoodsType(model.getPropType());
  gift.setGoodsId(model.getPropId());
  gift.setGoodsNum(model.getPropNum());
  const bool hasGift = gift.getGoodsType() > 0 && gift.getGoodsId() > 0 && gift.getGoodsNum() > 0;
  RecruitShow::show(parent(), cards, RecruitShow::DrawsAgain, hasGift ? &gift : nullptr);
}

void StoreRecruitPanel::takeDiamonds(int diamonds) {
  UserData::getInstance()->teamInfo.setDiamond(diamonds);
  notifications::post("diamandupdate");
}
