/*
 * Shows the prizes of a competition, either as one list or with a tab for each tier. Both screens
 * build their frame in init() and request data in onEnter(). The answer becomes PrizeBands for a
 * PrizeList or, for rank records without a band function, rows of a RowList.
 */
#include "Scenes/Common/Competition/AwardPage.h"

#include <cmath>

#include "Scenes/Common/Boards/RankBand.h"
#include "Scenes/Common/Competition/CompetitionHome.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"
#include "engine/ui/rows.h"

// "pictures" is a format for the cup's number: with "cup%d.png", level 7 gives "cup4.png".
std::string cupOf(const char* pictures, int level) { return level >= 1 ? formatted(pictures, bandUpTo(level, 4)) : ""; }

bool AwardPage::init() {
  addSeasonFrame(*this, *header_ ? "" : "bkg005.jpg");
  if (*header_)
    add(make<Sprite>(header_), 320, LayoutHelp::getInstance()->getMidLayoutTop())->setAnchor(0.5f, 1);
  else
    add(GmControl::createTitle(titleKey_), 320, top() + 34);
  list_ = add(make<PrizeList>(room(), kind_), 0, bottom());
  return true;
}

Size AwardPage::room() const {
  constexpr float kHeader = 60;
  return {640, (*header_ ? LayoutHelp::getInstance()->getMidLayoutTop() - kHeader : top() + 3) - bottom()};
}

void AwardPage::onEnter() {
  SubLayer::onEnter();
  // An empty answer leaves filled_ false, so the next entry asks again.
  if (!filled_) request();
}

void AwardPage::onAwardInfoCb(CupAwardModel& model) {
  std::vector<PrizeBand> bands;
  for (auto [level, award] : model.awardDic) bands.emplace_back(band_(award.getLevel())).goods = award.awardArray;
  showPrizes(std::move(bands));
}

void AwardPage::showPrizes(std::vector<PrizeBand> bands) {
  // Has to be read before the move, which may empty the vector.
  filled_ = !bands.empty();
  list_->show(std::move(bands));
}

void AwardPage::showRankAwards(const Dictionary<PeakAwardVo>& awards) {
  if (bandOf_) {
    std::vector<PrizeBand> bands;
    for (auto [place, award] : awards) bands.emplace_back(bandOf_(award)).goods = award.awardPackage.goods;
    return showPrizes(std::move(bands));
  }
  // The first answer hides the prize list and creates the rows in its place; later answers only
  // fill them again.
  if (!rows_) {
    list_->setVisible(false);
    rows_ = add(make<RowList>("rankLine.json", RowList::Fill(this, &AwardPage::showRankRow)), 10, bottom());
    rows_->setSize(room());
  }
  awards_.clear();
  // Keeps references to the records, since showRankRow() looks them up by index when a row is
  // filled.
  for (auto [place, award] : awards) awards_.emplace_back(&award);
  filled_ = !awards_.empty();
  rows_->setCount(awards_.size());
}

void AwardPage::showRankRow(Widget& row, size_t index) { showRankBand(row, *awards_[index], "0-0", kRankLine); }

bool TierAwardPage::init() {
  constexpr float kNote = 30;
  addSeasonFrame(*this, look_.ground);
  add(make<Sprite>("title_bg_1.png"), 320, top() + 119);
  const float step = 640 / static_cast<float>(titleKeys_.size());
  // The number of tabs so far serves as the index. Three titles give a step of 213.3, the x values
  // 107, 320 and 533, and the tags 1, 2 and 3, which are the tiers.
  for (const char* key : titleKeys_) {
    const float x = std::round(step * (static_cast<float>(tabs_.size()) + 0.5f));
    tabs_.push_back(add(makeTab(key), Vec{x, top() + 34}, 0, static_cast<int>(tabs_.size()) + 1));
    tabs_.back()->onTap(this, &TierAwardPage::tabTapped);
  }
  list_ = add(make<PrizeList>(Size{640, top() + 3 - bottom() - kNote}, PrizeKind{.titleMiddle = 55, .fontSize = 20}), 0,
              bottom() + kNote);
  if (look_.note) add(make<Sprite>("ls_text.png"), 30, bottom() + kNote / 2)->setAnchor(0, 0.5f);
  // Runs before the first request, so bandsOf() must also work without data.
  showTier();
  return true;
}

Ref<ControlButton> TierAwardPage::makeTab(const char* titleKey) const {
  return GmControl::createTitleButton(titleKey, static_cast<int>(titleKeys_.size()));
}

void TierAwardPage::onEnter() {
  SubLayer::onEnter();
  if (!filled_ || look_.reloads) request();
}

void TierAwardPage::tabTapped(Control* tab) {
  tier_ = tab->tag();
  showTier();
}

void TierAwardPage::showTier() {
  for (ControlButton* tab : tabs_) {
    // The chosen tab is disabled against another tap and highlighted instead.
    tab->setEnabled(tab->tag() != tier_);
    tab->setHighlighted(tab->tag() == tier_);
  }
  std::vector<PrizeBand> bands = bandsOf(tier_);
  filled_ = !bands.empty();
  list_->show(std::move(bands));
}
