/*
 * Fills a scrolling list with one row for each career match of a chapter and a last row for the
 * chapter's star reward. build() makes the rows from the stored records, showResults() then copies
 * the results into those records and opens the match to be won next, and showReward() sets the
 * last row. A tap on a row's button goes through wish(), which notes the match id and passes the
 * wish on; countAttempts() and resetAttempts() later find the row by this id. clear() has to come
 * before another chapter can be built.
 */
#include "Scenes/Matches/Career/CareerMatchList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/ui/layout.h"

namespace {

// Returns whether a lesson is running whose hints point at rows: then the list must not scroll.
bool isInCareerLesson() {
  const auto isRunning = [](int lesson) { return NewbieHelper::getInstance()->checkCurHelper(lesson); };
  return std::ranges::any_of(lesson::kCareerMatches, isRunning) || isRunning(lesson::kTactics);
}

}  // namespace

void CareerMatchList::build(int categoryId, int diamonds) {
  // The reward row is added last, so it also tells that the list is complete; clear() resets it.
  if (reward_) return;
  Dictionary<PlayerCareerMatchVo> records;
  PlayerCareerMatch::getInstance()->getPlayerCareerMatchInfoDicById(user().teamInfo.getClub(), categoryId,
                                                                    static_cast<int>(mode_), records);
  for (auto [id, record] : records) {
    CareerMatchRow* row = append(make<CareerMatchRow>(Ref<PlayerCareerMatchVo>(&record), mode_));
    row->setName(formatted(mode_ == CareerMode::Normal ? "match %d" : "elite match %d", count()));
    row->onPlate = {this, &CareerMatchList::toggle};
    row->onWish = {this, &CareerMatchList::wish};
    // The rows go in before the reward, so a row's index in the list is also its index in
    // matches_, which leadTo() relies on.
    matches_.push_back(row);
  }
  addReward(diamonds);
}

void CareerMatchList::addReward(int diamonds) {
  const bool normal = mode_ == CareerMode::Normal;
  reward_ = append(loadLayout("careerRewardRow.json"));
  auto* button = reward_->get<Button>("claim");
  const char* plate = normal ? "chuanqi03" : "chuanqi06";
  button->load(formatted("%s_1t.png", plate), formatted("%s_2t.png", plate), formatted("%s_3t.png", plate));
  button->setZooms(false);
  button->onTap(this, &CareerMatchList::claim);
  button->setEnabled(false);
  reward_->get<ImageView>("badge")->load(normal ? "now.png" : "now2.png");
  reward_->get<TextView>("diamonds")->setText(diamonds);
}

void CareerMatchList::clear() {
  matches_.clear();
  reward_ = nullptr;
  removeAll();
  stopScrolling();
  ledTo_ = 0;  // the first match of the next chapter is not opened automatically
}

CareerMatchRow* CareerMatchList::rowOf(int matchId) const {
  for (CareerMatchRow* row : matches_)
    if (row->match()->getMatchId() == matchId) return row;
  return nullptr;
}

long long CareerMatchList::showResults(const Dictionary<PlayerCareerMatchResultVo>& results) {
  long long stars = 0;
  for (auto [id, result] : results) {
    // Counted before the search for the row, so a result without a row here still adds its stars.
    stars += result.getStar();
    CareerMatchRow* row = rowOf(result.getMatchId());
    if (!row) continue;
    PlayerCareerMatchVo& match = *row->match();
    match.setStar(result.getStar());
    match.setCount(result.getCount());
    match.setResetCount(result.getResetCount());
    match.setTotalResetCount(result.getTotalResetCount());
    row->showResult(row == touched());
    // A match without stars is still to be won. If the list has already led to it, it is left as
    // the player has it.
    if (result.getStar() == 0 && indexOf(row) != ledTo_)
      leadTo(static_cast<size_t>(indexOf(row)), static_cast<size_t>(results.count()));
  }
  return stars;
}

// Opens the match that has to be won next. The first call scrolls to the row above it; later calls scroll on by one
// row.
void CareerMatchList::leadTo(size_t index, size_t reached) {
  constexpr float kFollowSeconds = 2, kRow = CareerMatchRow::kHeight;
  // Just the initial -1 counts as the first call; clear() sets 0, so in the next chapter the list
  // scrolls on as in a later call.
  const bool first = std::exchange(ledTo_, static_cast<int>(index)) < 0;
  if (!matches_[index]->isExpanded()) toggle(*matches_[index]);
  const float range = innerSize().height - height();
  if (range <= 0) return;
  // Turns a distance from the top into a percentage of the scrollable range. With 1000 of content
  // in a height of 600 the range is 400; for index 4 the distance is 3 * 95 = 285, which gives
  // 71.25. Index 0 gives -95 and is clamped to 0.
  const auto percentOf = [range](float distance) { return std::clamp(distance * 100 / range, 0.0f, 100.0f); };
  if (!first && reached > 2)
    scrollTo(percentOf(innerPosition().y + range + kRow), kFollowSeconds);
  else if (first && !isInCareerLesson())
    scrollTo(percentOf((static_cast<float>(index) - 1) * kRow));
}

void CareerMatchList::toggle(CareerMatchRow& row) {
  // A tap on the open row closes it, as no row then fulfils the condition.
  for (CareerMatchRow* one : matches_) one->setExpanded(one == &row && !row.isExpanded());
}

void CareerMatchList::showReward(int status, int stars, int needed) {
  if (!reward_ || status < StarsMissing || status > Claimed) return;
  auto* count = reward_->get<TextView>("stars");
  count->setText(status == Claimed ? texts::career("yilingqu") : formatted("%d/%d", stars, needed));
  if (status == StarsMissing) return;
  reward_->get("claim")->setEnabled(status == Ready);
  const Color color = status == Ready ? Color{255, 240, 0} : Color{65, 65, 65};
  count->setColor(color);
  reward_->get("diamonds")->setColor(color);
}

void CareerMatchList::wish(CareerMatchRow& row, CareerMatchRow::Wish wish) {
  const TipUtil& tips = *TipUtil::getInstance();
  // The assistant's services: 1 sweeps career matches, 3 trains players and combines relations.
  const bool isAssistantDone = tips.getLeftTime("helptime1") || tips.getLeftTime("helptime3");
  if (PlayerUtil::getInstance()->getHelpCareer() == 1 && !isAssistantDone)
    return void(CommonTip::show(texts::newhelp("tip6")));
  // An id stays usable after clear() has removed the rows, which a pointer would not.
  touchedId_ = row.match()->getMatchId();
  // On return from the match, only the next one is opened automatically.
  if (wish == CareerMatchRow::Challenge) ledTo_ = indexOf(&row);
  onWish(row, wish);
}

void CareerMatchList::countAttempts(int attempts) {
  CareerMatchRow* row = touched();
  if (!row) return;
  row->match()->setCount(row->match()->getCount() + attempts);
  row->showAttempts();
}

void CareerMatchList::resetAttempts() {
  CareerMatchRow* row = touched();
  if (!row) return;
  row->match()->setCount(0);
  row->match()->setResetCount(row->match()->getResetCount() + 1);
  row->showAttempts();
}
