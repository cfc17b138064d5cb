/*
 * Lets the user choose a difficulty on a carousel and shows the champion's prizes for it.
 * EuroCupDifficultPanel drives EuroCupAwardPanel, which turns to the page of the chosen
 * difficulty. Both compare the difficulty with the highest one that is open, for the lock on one
 * side and the hidden prizes on the other. The marks on the carousel disappear while it moves, and
 * return for the new choice when it rests.
 */
#include "Scenes/Matches/EuroCampaign/EuroCupDifficultPanel.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Pages/Carousel.h"

namespace {

constexpr Size kPrizes{268, 76};
constexpr CarouselKind kDifficultyTrack{
    .track = CarouselKind::Row, .area = {560, 211}, .step = 84, .smallest = 0.5f, .reach = 280};

}  // namespace

EuroCupAwardPanel::EuroCupAwardPanel(const Awards& awards, int maxDifficult) : maxDifficult_(maxDifficult) {
  constexpr int kChampion = 1;
  auto* ground = add(make<ImageView>("ec_panel1.png"));
  title_ = add(make<TextView>(texts::worldcup("duoguan"), 24.0f), -140, 0);
  title_->setName("award title");
  pages_ = ground->add(make<PageView>(), -70, -kPrizes.height / 2);
  pages_->setSize(kPrizes);
  // Pages are turned by setDifficult() and not by dragging, so the prizes keep in step with the
  // carousel.
  pages_->setScrolls(false);
  for (int difficulty = 1; difficulty <= EuroCupDifficultPanel::kDifficulties; ++difficulty) {
    const auto page = make<Panel>(kPrizes.width, kPrizes.height);
    page->setName(formatted("prizes %d", difficulty));
    const auto ranks = awards.find(difficulty);
    if (ranks != awards.end() && ranks->second.contains(kChampion))
      showGoods(*page, ranks->second.at(kChampion),
                {.first = {42, kPrizes.height / 2}, .width = 76, .step = 92, .most = 3, .origin = "4-6"});
    // A page is added even if there are no prizes, because setDifficult() finds the page of a
    // difficulty at difficulty - 1.
    pages_->addPage(page);
  }
}

void EuroCupAwardPanel::setDifficult(int difficulty) {
  const bool open = difficulty <= maxDifficult_;
  if (Widget* page = pages_->page(difficulty - 1)) {
    // A locked difficulty hides its prizes, and the title changes its text and moves to the middle
    // of the freed space.
    page->setVisible(open);
    title_->setText(texts::worldcup(open ? "duoguan" : "jiesuo"));
    title_->setPosition(open ? -140 : 0, 0);
  }
  pages_->scrollToPage(difficulty - 1);
}

int EuroCupDifficultPanel::titleOf(int slogan) {
  constexpr int kOutInGroup = 2, kChampion = 7;
  // Slogans 2 to 7 become titles 1 to 6. Other values give 0, which means that there is no title
  // to show.
  return slogan >= kOutInGroup && slogan <= kChampion ? slogan - 1 : 0;
}

EuroCupDifficultPanel::EuroCupDifficultPanel(EuroCupAwardPanel* awards, int maxDifficult,
                                             const std::map<int, int>& slogans)
    : awards_(awards), maxDifficult_(maxDifficult) {
  // titles_ is indexed by the difficulty itself, so entries outside the range must be skipped.
  for (const auto& [difficulty, slogan] : slogans)
    if (difficulty >= 1 && difficulty <= kDifficulties) titles_[static_cast<size_t>(difficulty)] = titleOf(slogan);
  std::vector<Ref<Node>> pictures;
  for (int difficulty = 1; difficulty <= kDifficulties; ++difficulty) {
    pictures.push_back(make<ImageView>(formatted("ec_difficult%d.png", difficulty)));
    pictures.back()->setName(formatted("difficulty %d", difficulty));
  }
  const auto [wide, high] = kDifficultyTrack.area;
  auto* window = add(make<Panel>(wide, high), -wide / 2, -high / 2);
  window->setClipping(true);
  carousel_ = window->add(make<Carousel>(kDifficultyTrack), window->size().middle());
  carousel_->setItems(std::move(pictures));
  add(make<ImageView>("ec_left.png"), -286, 0);
  add(make<ImageView>("ec_right.png"), 286, 0);
  lock_ = add(make<ImageView>("ec_lock.png"), 0, -92);
  lock_->setName("lock");
  title_ = add(make<ImageView>(), 0, -92);
  title_->setName("best result");
  // Needs the lock and the title, so both are created above. They share one place, and
  // updateLockStatus() shows at most one of them.
  hideMarks();
  carousel_->onMove = {this, &EuroCupDifficultPanel::hideMarks};
  carousel_->onTap = {this, &EuroCupDifficultPanel::chosen};
  carousel_->onRest = {this, &EuroCupDifficultPanel::rested};
}

void EuroCupDifficultPanel::setDifficult(int difficulty) {
  if (difficulty < 1 || difficulty > kDifficulties) return;
  selected_ = difficulty;
  awards_->setDifficult(difficulty);
  // The prizes change at once, while the marks wait for rested() at the end of the glide.
  carousel_->glideTo(static_cast<size_t>(difficulty - 1));
}

void EuroCupDifficultPanel::rested(size_t index) {
  // The carousel counts from 0 and difficulties from 1. This also takes over a choice made by
  // moving the carousel by hand.
  selected_ = static_cast<int>(index) + 1;
  awards_->setDifficult(selected_);
  updateLockStatus();
}

void EuroCupDifficultPanel::hideMarks() {
  lock_->setVisible(false);
  title_->setVisible(false);
}

void EuroCupDifficultPanel::updateLockStatus() {
  const bool locked = selected_ > maxDifficult_;
  const int title = titles_[static_cast<size_t>(selected_)];
  lock_->setVisible(locked);
  title_->setVisible(!locked && title > 0);
  // Title 0 has no picture, so nothing is loaded for it.
  if (title > 0) title_->load(formatted("ec_his_title%d.png", title));
}
