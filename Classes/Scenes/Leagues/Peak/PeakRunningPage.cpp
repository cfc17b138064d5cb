/*
 * Shows the running contest: scores, countdown, a feed of matches and two action buttons. update()
 * takes each new answer and appends its matches to waiting_. feedNext(), which the layer calls on
 * a schedule, moves one at a time to shown_, and the list draws them through showMatch(). Taps go
 * out through onInspire and onChallenge, which the layer has to set, and their effects come back
 * through update() or updateInspire().
 */
#include "Scenes/Leagues/Peak/PeakRunningPage.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Leagues/Peak/PeakCrest.h"
#include "engine/ui/layout.h"
#include "engine/ui/rows.h"

namespace {

constexpr size_t kFeedRows = 4;
constexpr int kShortestStreak = 3;
constexpr Color kOwnSideColor{253, 137, 14};

// Returns the picture for the result from the challenger's point of view.
const char* outcomePicture(const PeakMatchVo& match) {
  if (match.getAtkScore() == match.getDefScore()) return "ec_icon2.png";
  const bool attackWon = match.getAtkScore() > match.getDefScore();
  // The challenger has won if both flags agree. For a defender in a match that ends 1:2, both are
  // false, so he gets the picture for a win.
  return attackWon == (match.getPeakId() == PeakArenaVo::Attack) ? "ec_icon1.png" : "ec_icon3.png";
}

}  // namespace

bool PeakRunningPage::init() {
  addCountdown("peak_time_bg1.png");
  sides_ = add(loadLayout("peakScorePanel.json"), at(0, 247));
  sides_->get<ImageView>("attackIcon")->load(peakCrest(kAttackCrest));
  sides_->get<ImageView>("defendIcon")->load(peakCrest(kDefendCrest));
  addFeed();
  addFoot();  // has to be below the buttons, whose texts overlap it in a low window
  addButtons();
  score_ = addFootText("scoreLabel", width() / 2, 0.5f);
  rank_ = addFootText("rankLabel", 13, 0);
  return true;
}

void PeakRunningPage::addFeed() {
  auto* board = add(make<ImageView>("peak_match_bg.png"), at(0, -42));
  board->add(make<TextView>(texts::match("peak_sszb"), 20.0f), 0, 182)->setName("sszb");
  feed_ = add(make<RowList>("peakFeedRow.json", RowList::Fill(this, &PeakRunningPage::showMatch)), 14, at(0, -242).y);
  feed_->setName("listView");
  feed_->setSize(612, 360);
}

void PeakRunningPage::addButtons() {
  const float quarter = width() / 4;
  inspire_ = add(make<Button>("df_guwu_1t.png", "df_guwu_2t.png", "df_guwu_3t.png"), at(-quarter, -332));
  inspire_->setName("inspire");
  inspire_->onTap(this, &PeakRunningPage::inspireTapped);
  inspires_ = add(make<TextView>("", 18.0f), at(-quarter, -377));
  inspires_->setName("inspires");
  bonus_ = add(make<TextView>("", 18.0f), at(-quarter, -276));
  bonus_->setName("bonus");

  auto* challenge =
      add(make<Button>("df_tiaozhan_1t.png", "df_tiaozhan_2t.png", "df_tiaozhan_1t.png"), at(quarter, -332));
  challenge->setName("challenge");
  challenge->onTap(this, &PeakRunningPage::challengeTapped);
  free_ = add(make<TextView>("", 18.0f), at(quarter, -377));
  free_->setName("free");
  // Lies at the same spot as free_, and updateCost() shows one of the two.
  price_ = add(make<LabelCoin>("0", 18.0f, Currency::Diamond), at(quarter, -377));
  price_->setName("price");
  price_->setColor(colors::white);
}

void PeakRunningPage::update(const PeakArenaVo& arena) {
  countDown("peakstr22", arena.getRemaingTime());
  score_->setText(texts::match("peakstr17", arena.getMyScore()));
  rank_->setText(texts::match("peakstr21", arena.getMyRank()));
  updateSides(arena);
  // waiting_ holds references of its own, so the matches outlive the arena data they came with.
  waiting_.insert(waiting_.end(), arena.teamMatchArray.begin(), arena.teamMatchArray.end());
  updateInspire(arena);
  updateCost(arena);
}

void PeakRunningPage::updateSides(const PeakArenaVo& arena) {
  // Without a side both flags are false. Both names are then white and the light is hidden, so the
  // position it gets below doesn't matter.
  const bool attacks = arena.getPeakId() == PeakArenaVo::Attack, defends = arena.getPeakId() == PeakArenaVo::Defend;
  sides_->get("attackName")->setColor(attacks ? kOwnSideColor : colors::white);
  sides_->get("defendName")->setColor(defends ? kOwnSideColor : colors::white);
  sides_->get<TextView>("attackScore")->setText(arena.getAtkScore());
  sides_->get<TextView>("defendScore")->setText(arena.getDefScore());
  Widget* light = sides_->get("lightImg");
  light->setVisible(attacks || defends);
  light->setPosition(sides_->get(attacks ? "attackIcon" : "defendIcon")->position());
  turn(*light);
}

void PeakRunningPage::updateInspire(const PeakArenaVo& arena) {
  // A count of 0 or less disables the button, and the text shows 0 even for a negative count. The
  // bonus is held between 0 and 100, so 120 appears as 100.
  inspire_->setEnabled(arena.getInspire() > 0);
  inspires_->setText(texts::match("peakstr12", std::max(arena.getInspire(), 0)));
  bonus_->setText(texts::match("peakstr10", std::clamp(arena.getInspireAdd(), 0, 100)));
}

void PeakRunningPage::updateCost(const PeakArenaVo& arena) {
  const bool isFree = arena.freeLeft() > 0;
  // While free challenges are left, the text gives their number and the price is hidden. At 0 the
  // text is empty and the price takes its place.
  free_->setText(isFree ? texts::match("peakstr24", arena.freeLeft()) : "");
  price_->setVisible(!isFree);
  price_->setText(std::to_string(arena.getMatchDiamond()));
  // Comes after setText(), because the width depends on the text. Taking off half of it centres
  // the price on free_: with free_ at 480 and a width of 40, x is 460.
  price_->setX(free_->position().x - price_->width() / 2);
}

void PeakRunningPage::feedNext() {
  if (waiting_.empty()) return;
  shown_.push_back(waiting_.front());
  waiting_.pop_front();
  // A fifth match pushes out the oldest, so index 0 is the oldest one still shown.
  if (shown_.size() > kFeedRows) shown_.pop_front();
  // Also called when the count stays at 4, since the rows then stand for other matches.
  feed_->setCount(shown_.size());
}

void PeakRunningPage::showMatch(Widget& row, size_t index) {
  const PeakMatchVo& match = *shown_[index];
  row.get<ImageView>("attackCrest")->load(peakCrest(match.getAtkIcon()));
  row.get<ImageView>("defendCrest")->load(peakCrest(match.getDefIcon()));
  putName(*row.get<TextView>("attackTeam"), match.getAtkTeamName());
  putName(*row.get<TextView>("defendTeam"), match.getDefTeamName());
  row.get<TextView>("goals")->setText(formatted("%d:%d", match.getAtkScore(), match.getDefScore()));

  // The result is at the challenger's end of the row, his points at the other end.
  const bool defends = match.getPeakId() == PeakArenaVo::Defend;
  auto* outcome = row.get<ImageView>("outcome");
  // A match whose challenger belongs to neither side shows no result picture.
  outcome->setVisible(defends || match.getPeakId() == PeakArenaVo::Attack);
  outcome->load(outcomePicture(match));
  // The two ends are mirrored: a defender has the result at 554 and the points at 63, an attacker
  // has them at 52 and 549.
  outcome->setX(defends ? 554 : 52);
  // Two wins in a row show no streak and leave the points at height 45. From three on, the points
  // move up to 55 to make room for the streak.
  const bool hasStreak = match.getWin() >= kShortestStreak;
  auto *points = row.get<TextView>("points"), *streak = row.get<TextView>("streak");
  points->setText(texts::match("peakstr13", match.getAddScore()));
  points->setPosition(defends ? 63 : 549, hasStreak ? 55 : 45);
  streak->setText(hasStreak ? texts::match("peakstr26", match.getWin()) : "");
  streak->setX(points->position().x);
}
