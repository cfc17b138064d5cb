/*
 * Runs the screen of one chapter, with a normal and an elite list of matches, one of them in view.
 * The constructor finds the chapter, init() builds both sides, and onEnter() requests the results
 * unless fresh ones are still there. onMatchInfoCb() fills both sides and decides about the elite
 * lock and the button to the next chapter. shown_ points to the side in view: sweeps, resets and
 * rewards go to its list, and after a dialog or a message the match is found again as that list's
 * touched row.
 */
#include "Scenes/Matches/Career/PlayerCareerMatchLayer.h"

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Scenes/Matches/Career/CareerEliteLock.h"
#include "Scenes/Matches/Career/CareerMatches.h"
#include "Scenes/Matches/Career/PlayerCareerPop.h"
#include "Scenes/Matches/Career/PlayerCareerSaoDangResultPop.h"
#include "Scenes/Shops/Store/StoreScoutPops.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr const char* kMatchGlowFrames = "cr_effect.xml";

// Each of these lessons waits until one match was played, and then shows the way home.
struct CareerLesson {
  // A lesson points at its row in step stageBefore and at the back bar in step stageAfter:
  // kThirdMatch points at the second normal row in step 4 and at the bar in step 8.
  int lesson, row, stageBefore, stageAfter;
};
constexpr CareerLesson kCareerLessons[] = {
    {lesson::kFirstMatch, 0, 4, 8}, {lesson::kThirdMatch, 1, 4, 8}, {lesson::kTactics, 3, 11, 14}};
constexpr struct { int click, matchId; } kLessonMatches[] = {{605, 40001}, {805, 40002}, {1005, 40002}, {1112, 40004}};

}  // namespace

void PlayerCareerMatchLayer::openFromHome(int categoryId, bool elite) {
  const auto screen = make<PlayerCareerMatchLayer>(readCareerChapters(),
                                                   Opening{.categoryId = categoryId, .elite = elite, .backHome = true});
  // The screen is made before the tab changes, so an unknown chapter leaves the player where they
  // are.
  if (!screen) return;
  LayerController::getInstance()->jumpToMainLayerByTag(PlayerCareerLayer::kTab);
  LayerController::getInstance()->pushSubLayer(screen);
}

// With an unknown id, place_ ends at chapters_.size(), which init() turns into a failure;
// chapter() must not be called in that state.
PlayerCareerMatchLayer::PlayerCareerMatchLayer(CareerChapters chapters, const Opening& opening)
    : chapters_(std::move(chapters)), wantsElite_(opening.elite), backHome_(opening.backHome), tab_(opening.tab) {
  while (place_ < chapters_.size() && chapter().getCategoryId() != opening.categoryId) ++place_;
  // Done here and not in init(), so that the removal in the destructor has its counterpart even
  // when init() fails.
  frameAnimations::addFile(kMatchGlowFrames);
}

PlayerCareerMatchLayer::~PlayerCareerMatchLayer() { frameAnimations::removeFile(kMatchGlowFrames); }

// ---- the screen

bool PlayerCareerMatchLayer::init() {
  if (place_ == chapters_.size()) return false;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  head_ = addLayout("careerMatchHead.json", {0, area.getMidLayoutTop()}, {});
  auto* line = add(make<NineSlice>("chuanqiline2.png"));
  // makeSide() takes the tab button from head_, and the line takes its height and place from the
  // finished normal list, so this order matters.
  normal_ = makeSide(CareerMode::Normal, "normal");
  elite_ = makeSide(CareerMode::Elite, "elite");
  normal_.tab->onTap(this, &PlayerCareerMatchLayer::showNormal);
  elite_.tab->onTap(this, &PlayerCareerMatchLayer::showElite);
  line->setSize(10, normal_.list->height());
  line->setAnchor(0.5f, 0);
  line->setPosition(86, normal_.list->position().y);
  portrait_ = add(make<ImageView>(), 89, area.getMidLayoutTop() - 105);
  lock_ = add(make<CareerEliteLock>(), head_->position() + elite_.tab->position());
  addFoot();
  showChapter();
  return true;
}

PlayerCareerMatchLayer::Side PlayerCareerMatchLayer::makeSide(CareerMode mode, const char* tab) {
  constexpr float kHead = 160, kFoot = 28;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const Side side{add(make<CareerMatchList>(mode), 0, area.getMidLayoutBottom() + kFoot), head_->get<Button>(tab)};
  side.list->setSize(width(), area.getMidLayoutSize().height - kHead - kFoot);
  side.list->setName(formatted("%s list", tab));
  side.list->onWish = {this, &PlayerCareerMatchLayer::onWish};
  side.list->onClaim = {this, &PlayerCareerMatchLayer::requestReward};
  side.tab->setZooms(false);
  return side;
}

void PlayerCareerMatchLayer::addFoot() {
  const float middle = width() / 2, foot = LayoutHelp::getInstance()->getOffsetBottom();
  add(make<Sprite>("pc_mask.png"), middle, foot + 95);
  addBackBar(*this, 0);
  auto* stamina = add(make<BalanceLabel>(texts::career("curhuoli"), 20.0f, Currency::Stamina), 10, foot + 95);
  stamina->setColor(colors::orange);
  stamina->setName("tili");
  next_ =
      add(GmControl::createTextButton("xiayiguan", {this, &PlayerCareerMatchLayer::nextChapter}), middle, foot + 32);
  next_->setVisible(false);
}

void PlayerCareerMatchLayer::showChapter() {
  normal_.stars = chapter().getStar();
  elite_.stars = chapter().getEliteStar();
  needStar_ = chapter().getneedStar();
  portrait_->load(AuditUtil::getInstance()->getCarrerRoundHead(chapter().getIcon()));
  head_->get<TextView>("desc")->setText(chapter().getDesc());
  // Holds until the results arrive. Full normal stars alone do not show that the elite matches are
  // open, but an elite star does: with 24 of 24 and no elite star, the lock stays on.
  lock_->setLocked(normal_.stars != needStar_ || elite_.stars <= 0);
}

void PlayerCareerMatchLayer::onEnter() {
  SubLayer::onEnter();
  // Puts both lists where a finished slide leaves them, so that a slide cut short by leaving the
  // screen does not keep a list halfway.
  for (const Side* side : {&normal_, &elite_}) side->list->setX(placeOf(*side));
  updateTabs();
  offerScouts();
  observe("playercareersub", &PlayerCareerMatchLayer::onLesson);
  observe("zaicisaodang", &PlayerCareerMatchLayer::sweepAgain);
  observe("saodangManyTimes", &PlayerCareerMatchLayer::countSweeps);
  observe("jumpToStoreScout", &PlayerCareerMatchLayer::openScouts);
  observe("closeSaodangPop", &PlayerCareerMatchLayer::offerScouts);
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg000.jpg");
  // The mark is read before it is cleared, and so counts for one return. Even then the results are
  // requested if the list is empty or the loaded state is old.
  const bool backFromInfo = user().getEntryInfo() && normal_.list->count() > 0;
  user().setEntryInfo(false);
  if (!backFromInfo || loadedState_.isOld()) requestMatchInfo();
}

void PlayerCareerMatchLayer::leftItemCb(Object* sender) {
  if (backHome_) return LayerController::getInstance()->jumpToMainLayerByTag(tab::kHome);
  SubLayer::leftItemCb(sender);
}

// ---- the chapter's results

void PlayerCareerMatchLayer::requestMatchInfo() {
  // Without this, a late answer for the chapter just left would be shown as the results of the new
  // one.
  info_.drop();
  info_.ask(this, &PlayerCareerMatchLayer::onMatchInfoCb, &PlayerCareerModel::getMatchInfoWithId,
            chapter().getCategoryId());
}

void PlayerCareerMatchLayer::onMatchInfoCb(PlayerCareerModel& model) {
  loadedState_.note();
  eliteIsOpen_ = model.getEliteStatus() == 1;
  // needStar_ and the totals must be set before showResults(), which compares the sum of the rows
  // with them and may raise the totals.
  needStar_ = model.getNeedStar();
  normal_.stars = model.getStar();
  elite_.stars = model.getEliteStar();
  showResults(normal_, model.matchResultDic, model.getAwardStatus());
  showResults(elite_, model.eliteMatchResultDic, model.getEliteAwardStatus());

  // True if the rows add up to all stars while the server's total is still behind. With 24 needed,
  // a total of 23 and a sum of 24 show the notice and spring the lock; a total of 24 only unlocks
  // it.
  if (eliteIsOpen_ && normal_.stars == needStar_ && normal_.stars > model.getStar()) {
    CommonTip::show(texts::career("open3"));
    lock_->springOpen();
  } else if (eliteIsOpen_) {
    lock_->setLocked(false);
  }
  if (model.getEliteOpenStatus() == 1) lock_->celebrate();

  const bool hasNext = place_ + 1 < chapters_.size();
  // Reset first, because with no results the loop does not run and the value of the previous
  // chapter would stay.
  normal_.leadsOn = false;
  // Only the last match decides.
  for (auto [id, result] : model.matchResultDic) normal_.leadsOn = hasNext && result.getStar() > 0;
  // nextChapter() keeps the same side in view, so the way on from the elite list depends on the
  // next chapter's elite status, not on the rows.
  elite_.leadsOn = hasNext && model.getNextEliteStatus() == 1;
  next_->setVisible(shown_->leadsOn);
  goOnWithLesson();
  // showElite() needs the stars and eliteIsOpen_ from this answer. The wish is cleared, so that
  // later answers do not change the side again.
  if (std::exchange(wantsElite_, false)) showElite();
}

// The server's total of the stars may be behind the results that it sends.
void PlayerCareerMatchLayer::showResults(Side& side, const Dictionary<PlayerCareerMatchResultVo>& results,
                                         int rewardStatus) {
  side.list->build(chapter().getCategoryId(), chapter().getDiamond());
  const long long stars = side.list->showResults(results);
  // With 24 needed and a total of 20, a sum of 22 is taken over, while a sum of 25 is ignored. The
  // limit also ensures that the sum fits into an int.
  if (side.stars < stars && stars <= needStar_) side.stars = static_cast<int>(stars);
  side.list->showReward(rewardStatus, side.stars, needStar_);
}

void PlayerCareerMatchLayer::showElite() {
  if (normal_.stars < needStar_) return void(CommonTip::show(texts::career("open1")));
  if (!eliteIsOpen_) return void(CommonTip::show(texts::career("open2")));
  slideTo(elite_);
}

float PlayerCareerMatchLayer::placeOf(const Side& side) const {
  // A hidden normal list waits on the left, a hidden elite one on the right. With a width of 640
  // and the elite list in view, the normal one is at -640.
  return &side == shown_ ? 0 : &side == &normal_ ? -width() : width();
}

// Moves one list out, then the other one in. The tabs are disabled meanwhile.
void PlayerCareerMatchLayer::slideTo(Side& side) {
  constexpr float kSlide = 0.1f;
  // shown_ changes first, because placeOf(leaving) gives a place outside the screen only once that
  // side is no longer shown.
  const Side& leaving = *std::exchange(shown_, &side);
  if (&leaving == &side) return;
  const float y = side.list->position().y;
  // The tab of the leaving side is already disabled while its list is in view, so neither can be
  // tapped until updateTabs() runs about 0.22 seconds later.
  side.tab->setEnabled(false);
  leaving.list->stopActions();
  leaving.list->run(act::moveTo(kSlide, {placeOf(leaving), y}));
  side.list->run(act::sequence({act::delay(kSlide), act::moveTo(kSlide, {0, y}), act::delay(0.02f),
                                act::call(this, &PlayerCareerMatchLayer::updateTabs)}));
  next_->setVisible(side.leadsOn);
}

void PlayerCareerMatchLayer::updateTabs() {
  for (const Side* side : {&normal_, &elite_}) side->tab->setEnabled(side != shown_);
}

void PlayerCareerMatchLayer::nextChapter() {
  // The list is also empty while an answer is due, and the button stays visible meanwhile. A quick
  // second tap therefore repeats the request and does not skip a chapter.
  if (normal_.list->count() == 0) return requestMatchInfo();  // the last request has failed
  if (place_ + 1 >= chapters_.size()) return;
  ++place_;
  if (tab_) tab_->setJumpCategoryId(chapter().getCategoryId());
  eliteIsOpen_ = false;
  for (const Side* side : {&normal_, &elite_}) side->list->clear();
  showChapter();
  requestMatchInfo();
}

// ---- matches and sweeps

void PlayerCareerMatchLayer::onWish(CareerMatchRow& row, CareerMatchRow::Wish wish) {
  switch (wish) {
    case CareerMatchRow::Challenge:
      return challenge(*row.match());
    case CareerMatchRow::Sweep:
      return void(PlayerCareerSaoDangPop::show(this, {row.match(), {this, &PlayerCareerMatchLayer::sweep}}));
    case CareerMatchRow::Reset:
      return offerReset(*row.match());
  }
}

void PlayerCareerMatchLayer::challenge(const PlayerCareerMatchVo& match) {
  startPlayerPveMatch(this, match.getName(), match.getMatchId(), {this, &PlayerCareerMatchLayer::onPlayed});
}

void PlayerCareerMatchLayer::sweepAgain() {
  const CareerMatchRow* row = shown_->list->touched();
  if (!row) return;
  const PlayerCareerMatchVo& match = *row->match();
  if (attemptsLeft(match) < 1) return offerReset(match);
  startPlayerPveMatchSaodang(this, match.getName(), match.getMatchId(), {this, &PlayerCareerMatchLayer::onPlayed});
}

// A lost match costs no attempt.
void PlayerCareerMatchLayer::onPlayed(PlayerCareerPveModel& model) {
  if (model.hasWon()) shown_->list->countAttempts(1);
}

void PlayerCareerMatchLayer::sweep(int count) {
  const CareerMatchRow* row = shown_->list->touched();
  if (!row) return;
  const PlayerCareerMatchVo& match = *row->match();
  // Checked here and not in the dialog, whose second button shows five sweeps even with no attempt
  // left; a tap on it then leads to the reset offer.
  if (attemptsLeft(match) < 1) return offerReset(match);
  startPlayerCareerMatchSaodang(this, match.getName(), match.getMatchId(), count,
                                {this, &PlayerCareerMatchLayer::onSwept});
}

// A count below 1 still costs one attempt.
void PlayerCareerMatchLayer::countSweeps(int count) { shown_->list->countAttempts(std::max(count, 1)); }

void PlayerCareerMatchLayer::onSwept(PlayerCareerPveModel& model) {
  // The result dialog gets sweep() again, so that the player can go on from there. The attempts
  // are not counted here but in countSweeps().
  if (const CareerMatchRow* row = shown_->list->touched())
    PlayerCareerSaoDangResultPop::show(this, {row->match(), {this, &PlayerCareerMatchLayer::sweep}}, model);
}

void PlayerCareerMatchLayer::offerReset(const PlayerCareerMatchVo& match) {
  if (loadedState_.isOld()) return requestMatchInfo();  // a new day may have begun, with new attempts
  PlayerCareerPop::show(match.getResetCount(), match.getTotalResetCount(),
                        {this, &PlayerCareerMatchLayer::requestReset});
}

void PlayerCareerMatchLayer::requestReset() {
  if (const CareerMatchRow* row = shown_->list->touched())
    reset_.send(this, &PlayerCareerMatchLayer::onResetCb, &PlayerCareerModel::resetChallengeTimes,
                row->match()->getMatchId());
}

void PlayerCareerMatchLayer::onResetCb(PlayerCareerModel& model) {
  if (model.getCode() != code::kSuccess)
    return void(OutOfMoneyPop::show(model.getCode(), model.getMsg(), OutOfMoneyPop::Career));
  shown_->list->resetAttempts();
}

void PlayerCareerMatchLayer::requestReward() {
  reward_.ask(this, &PlayerCareerMatchLayer::onRewardCb, &PlayerCareerModel::lingquJiangli, chapter().getCategoryId(),
              static_cast<int>(shown_->list->mode()));
}

void PlayerCareerMatchLayer::onRewardCb() {
  shown_->list->showReward(CareerMatchList::Claimed, shown_->stars, needStar_);
  CommonTip::show(texts::popup("manxing"));
}

void PlayerCareerMatchLayer::offerScouts() {
  TipUtil& tips = *TipUtil::getInstance();
  if (tips.getScoutMallStatus() <= 0) return;
  // Cleared before the pop is shown, so that the same offer does not return on the next entry or
  // after the next sweep dialog.
  tips.setScoutMallStatus(0);
  StoreScoutPop::show();
}

void PlayerCareerMatchLayer::openScouts() { openScreen("StoreScoutPanel"); }

// ---- the tutorial

void PlayerCareerMatchLayer::goOnWithLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  const float listTop = normal_.list->position().y + normal_.list->height();
  for (const auto& [lesson, index, before, after] : kCareerLessons) {
    if (!guide.checkCurHelper(lesson)) continue;
    const auto* row = as<CareerMatchRow>(normal_.list->row(index));
    if (!row || !row->isReached()) return guide.giveUp();  // an earlier match is not won yet
    // The match has ended without moving the lesson on: go on after a win, else repeat the step.
    if (guide.getSubHelpStep() == before + 1) {
      // With steps 4 and 8, this point is reached in step 5. A win sets 7, so that step 8 comes
      // next; a defeat sets 3, so that step 4 is repeated. The second defeat counted by this
      // screen ends the lesson.
      constexpr int kMostDefeats = 2;
      const bool won = row->match()->getStar() > 0;
      if (!won && ++lessonDefeats_ >= kMostDefeats) return guide.giveUp();
      guide.setSubHelpStep((won ? after : before) - 1);
    }
    guide.checkHelpStep(lesson, before, {557, listTop - CareerMatchRow::kHeight * (static_cast<float>(index) + 0.5f)});
    guide.checkSubHelpStep(lesson, after, {65, barButtonY()});
    return;
  }
}

void PlayerCareerMatchLayer::onLesson(int click) {
  // The clicks in the table all differ, so at most one match starts; a match without a row is
  // passed over.
  for (const auto& [stage, matchId] : kLessonMatches)
    if (const CareerMatchRow* row = normal_.list->rowOf(matchId); row && click == stage) challenge(*row->match());
}
