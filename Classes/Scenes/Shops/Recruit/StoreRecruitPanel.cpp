/*
 * Lists the posters and leads a tap to a draw. Each entry to the stage requests the status, which
 * fills the cells with prices and free times. A tap sets current_, and recruitIfAgreed() then
 * draws at once, asks in a pop or compares the diamonds first. recruit() sends the request, and
 * onRecruitCb() updates the cell and opens RecruitShow, whose button comes back through
 * recruitAgain(). current_ holds the chosen cell through all these steps, so it must not change
 * while a draw is under way.
 */
#include "Scenes/Shops/Recruit/StoreRecruitPanel.h"

#include <algorithm>
#include <utility>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Codes.h"
#include "Scenes/Common/Goods/GainedCards.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Shops/Recruit/RecruitBar.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Scenes/Shops/Recruit/RecruitTexts.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kLessonDraw = 304;

}  // namespace

bool StoreRecruitPanel::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  addPoints(layout.getMidLayoutTop() - 90);
  list_ = add(make<ListView>(), 0, layout.getMidLayoutBottom() + 35);
  list_->setName("draws");
  // The list starts 35 above the lower edge and is 150 shorter than the space, so it ends 115
  // below the upper edge, beneath the points.
  list_->setSize(640, layout.getMidLayoutTop() - layout.getMidLayoutBottom() - 150);
  // Club is not among these, because onGetUserRecruitStatusCb() adds it when the server lists it.
  for (const auto kind : {RecruitCell::Star, RecruitCell::Top, RecruitCell::Ten}) addCell(kind);
  if (AuditUtil::getInstance()->getAuditFlag() == 0) addHonourCell();

  reset_ = add(make<CommonTimer>(), 495, layout.getOffsetBottom() + 95);
  reset_->setColor({255, 255, 0});
  reset_->setCustomFormat(texts::recruit("time"), CommonTimer::HoursMinutesSeconds);
  reset_->setTimeFontSize(20);
  reset_->thenAsk({this, &StoreRecruitPanel::requestStatus});
  return true;
}

void StoreRecruitPanel::addPoints(float y) {
  add(make<Sprite>("rp.png"), 60, y);
  bar_ = add(make<RecruitBar>("progress_005_bg.png", "progress_005.png", "progress_005_anim.png"), 350, y);
  points_ = add(make<AtlasLabel>("0/0", "exp001_01.png", 13.0f, 26.0f, '/'), 350, y);
  points_->setAnchor(0.5f, 0.5f);
  points_->setName("points");
  add(make<Sprite>("rp00.png"), 335, y - 25)->setScale(0.7f);
}

// Cells are stored under their kind, which is also the tag of the touch area, so recruitEvent()
// can find them again.
void StoreRecruitPanel::addCell(RecruitCell::Kind kind) {
  const auto cell = make<RecruitCell>(kind);
  cell->touchArea()->onTap(this, &StoreRecruitPanel::recruitEvent);
  cells_.set(kind, cell);
  list_->append(cell);
}

// This poster is not in cells_: it gets no status, and a tap only leads to another screen.
void StoreRecruitPanel::addHonourCell() {
  constexpr int kHonourPoster = 4;
  Widget* poster = list_->append(make<ImageView>(AuditUtil::getInstance()->getRecruitImage(kHonourPoster)));
  Widget* touchArea = poster->add(make<ImageView>("zm_touch.png"));
  touchArea->setName("honour draws");
  touchArea->onTap(this, &StoreRecruitPanel::horRecruitEvent);
}

void StoreRecruitPanel::horRecruitEvent() {
  constexpr int kNotOpenOnServer = 1, kHonourLevel = 75;
  // The server is checked before the level, so a player of level 80 still gets the first tip if
  // the draws are not open there. Level 75 itself is enough.
  if (user().getServerStatus() == kNotOpenOnServer)
    CommonTip::show(texts::reinforce("hp_recruit_openTip"));
  else if (user().teamInfo.getLevel() < kHonourLevel)
    CommonTip::show(texts::reinforce("hp_open_level"));
  else
    openScreen("HorPlayerRecruitLayer");
}

void StoreRecruitPanel::onEnter() {
  ScreenPage::onEnter();
  observe("storerecruit", &StoreRecruitPanel::onLesson);
  requestStatus();
}

void StoreRecruitPanel::requestStatus() {
  status_.ask(this, &StoreRecruitPanel::onGetUserRecruitStatusCb, &RecruitModel::getUserRecruitStatus);
}

void StoreRecruitPanel::onGetUserRecruitStatusCb(RecruitModel& model) {
  counts_ = model.getCountStatus() == 1;
  maxRp_ = model.getMaxRp();
  takeTotals(model);
  // The prices are fresh again, so a cost of 0 can be relied on.
  ticketsMayBeGone_ = false;
  for (auto [id, status] : model.recruitDic) {
    // The check for an existing cell matters because this answer arrives again with each entry and
    // would otherwise add the poster twice.
    if (status.getType() == RecruitCell::Club && !cells_.has(RecruitCell::Club)) addCell(RecruitCell::Club);
    RecruitCell* cell = cells_.at(status.getType());
    // A type without a cell is passed over.
    if (!cell) continue;
    cell->showStatus(status);
    if (counts_) cell->showDayCount(status.getDayCount());
  }
  if (counts_) reset_->setLeftTime(model.getRemainingTime());

  NewbieHelper& guide = *NewbieHelper::getInstance();
  const bool teaches = guide.checkCurHelper(lesson::kRecruit);
  // Only the first answer scrolls the list; later ones leave it where the player has moved it,
  // unless the lesson is active.
  if (const bool isFirst = !std::exchange(isLoaded_, true); isFirst || teaches) list_->scrollTo(teaches ? 0 : 50);
  if (teaches && !cells_.at(RecruitCell::Top)->isFree()) return guide.endCurHelpStep();  // the player has already drawn
  if (teaches) guide.checkHelpStep(lesson::kRecruit, 3, {320, list_->position().y + list_->height() - 460});
}

// The limit comes only with the status, so a draw uses the last known one. Points outside the
// range are cut off: 130 of 120 reads "120/120".
void StoreRecruitPanel::takeTotals(const RecruitModel& model) {
  bar_->show(model.getUserRp(), maxRp_);
  points_->setText(formatted("%d/%d", std::max(0, std::min(model.getUserRp(), maxRp_)), maxRp_));
}

void StoreRecruitPanel::recruitEvent(Widget* touched) {
  // Until the answer is there, current_ must stay the cell that the draw belongs to.
  if (draw_.waiting()) return;
  current_ = cells_.at(touched->tag());
  if (!current_->hasStatus()) return requestStatus();  // the price is still unknown
  recruitIfAgreed();
}

void StoreRecruitPanel::recruitIfAgreed() {
  const std::string key = current_->questionKey();
  // No question is needed if the draw is free or costs no diamonds. After a draw that may have
  // used the last tickets, a cost of 0 is not enough.
  if (current_->isFree() || (current_->cost() < 1 && !ticketsMayBeGone_)) return recruit();
  // The question is switched off, but the diamonds are still checked. The code passed on if they
  // are short differs from the one after a confirmation.
  if (!TipUtil::getInstance()->getStatus(key)) return recruitIfAffordable(code::kRechargeFirst);
  const auto question = current_->kind() == RecruitCell::Club
                            ? RecruitConfirmPop::Texts{formatted("花费 %d 钻石", current_->cost()), "招募 1 名球员", ""}
                            : drawQuestion(texts::recruit, current_->kind());
  Pop::show<RecruitConfirmPop>(question, key, Call<>(this, &StoreRecruitPanel::onConfirmed));
}

// After a draw for diamonds the player knows the price, so there is no question.
void StoreRecruitPanel::recruitAgain() {
  if (tookDiamonds_)
    recruit();
  else
    recruitIfAgreed();
}

void StoreRecruitPanel::onConfirmed() { recruitIfAffordable(code::kNoDiamonds); }

void StoreRecruitPanel::recruitIfAffordable(int shortageCode) {
  if (current_ && user().teamInfo.getDiamond() < current_->cost())
    OutOfMoneyPop::show(shortageCode, "");
  else
    recruit();
}

void StoreRecruitPanel::onLesson(int step) {
  if (step != kLessonDraw || draw_.waiting()) return;
  current_ = cells_.at(RecruitCell::Top);
  if (current_->isFree()) recruit();  // a lesson costs nothing
}

void StoreRecruitPanel::recruit() {
  if (!current_ || draw_.waiting()) return;
  // Both values are kept for onRecruitCb(): by then the balance may have changed, and the cell may
  // have become free.
  paid_ = !current_->isFree();
  diamonds_ = user().teamInfo.getDiamond();
  draw_.send(this, &StoreRecruitPanel::onRecruitCb, &RecruitModel::recruit, current_->kind(), paid_);
}

void StoreRecruitPanel::onRecruitCb(RecruitModel& model) {
  // After a failure the cell, the totals and the cards stay untouched.
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Shop));
  if (counts_) current_->showDayCount(model.getDayCount());
  takeTotals(model);
  // A balance that fell, say from 500 to 380, means that diamonds were used. If it did not fall, a
  // paid draw is taken as one for tickets.
  tookDiamonds_ = user().teamInfo.getDiamond() < diamonds_;
  if (paid_) {
    current_->showPaidTitle();
    if (!tookDiamonds_) doubtTickets();
  } else {
    TipUtil& tips = *TipUtil::getInstance();
    // A free draw lowers this count, but not below 0, and then starts the countdown of the cell
    // again.
    tips.setRecruitCount(std::max(0, tips.getRecruitCount() - 1));
    current_->setFreeIn(model.getCdTime());
  }
  showCards(model);
  PropertyUtil::updateProperty(model.getPropType(), model.getPropId(), model.getPropNum());
  user().setPlayerSyncFlag(1);
}

// The draw may have used the last tickets. Until the prices are loaded again, the player is asked before each draw.
void StoreRecruitPanel::doubtTickets() {
  ticketsMayBeGone_ = true;
  status_.drop();  // an open request may be older than this draw
  // Lasts until the end of the method, so it has to be created before the request.
  const SilentRequests silent(true);
  requestStatus();
}

void StoreRecruitPanel::showCards(const RecruitModel& model) {
  RecruitShow::Cards cards;
  for (auto [place, player] : model.drawn) cards.push_back(gained::card(player));
  const GoodsVo gift(model.getPropType(), model.getPropId(), model.getPropNum());
  // The gift counts only if its type, id and number are all above 0; otherwise a null pointer
  // leaves out the line with the goods.
  const bool hasGift = gift.getGoodsType() > 0 && gift.getGoodsId() > 0 && gift.getGoodsNum() > 0;
  RecruitShow::show(parent(), cards, {this, &StoreRecruitPanel::recruitAgain}, hasGift ? &gift : nullptr);
}
