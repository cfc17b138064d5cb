/*
 * Supplies the award page with its tabs, its request and its prizes. The response goes into
 * prizes_, from which bandsOf() picks those of one level and turns each into a band.
 */
#include "Scenes/Leagues/Summit/SummitPrizeLayer.h"

#include "Base/Texts.h"

namespace {

PrizeBand bandOfRank(int rank) {
  constexpr int kMedals = 3;
  // Rank 2 gets the pictures ls_awad2.png and ls_cup2.png. Rank 4 gets a text title and
  // ls_cup5.png.
  if (rank < 1 || rank > kMedals) return {.title = texts::match("summit_rank", rank), .picture = "ls_cup5.png"};
  return {.titlePicture = formatted("ls_awad%d.png", rank), .picture = formatted("ls_cup%d.png", rank)};
}

}  // namespace

Ref<ControlButton> SummitPrizeLayer::makeTab(const char* titleKey) const {
  const Ref<ControlButton> tab = GmControl::createTitleButton("", 3);
  tab->setName(titleKey);
  tab->add(make<PictureTextView>(texts::title(titleKey), "title_font.fnt"), tab->size().middle(), 1)->setScale(0.8f);
  return tab;
}

void SummitPrizeLayer::request() {
  model_.ask(this, &SummitPrizeLayer::onAwardInfoCb, &SummitMatchModel::getMatchPrizeInfo);
}

void SummitPrizeLayer::onAwardInfoCb(SummitMatchModel& model) {
  // Replaced before showTier(), so that bandsOf() reads the new prizes.
  prizes_ = model.prizeDic;
  showTier();
}

std::vector<PrizeBand> SummitPrizeLayer::bandsOf(int level) const {
  std::vector<PrizeBand> bands;
  for (auto [place, prize] : prizes_)
    if (prize.getLevel() == level) bands.emplace_back(bandOfRank(prize.getRank())).goods = prize.awardDic;
  return bands;
}
