/*
 * Shows which goods each band of ranks earns. init builds the list without rows, onEnter asks the
 * server, and the answer fills bands_ and sets the row count; showRow then draws a row from the
 * band with the same index.
 */
#include "Scenes/Leagues/WorldRank/WorldRankReword.h"

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsRow.h"

bool WorldRankReword::init() {
  setUp("", "bzjl");
  rows_ = addRows("worldRankAwardRow.json", {this, &WorldRankReword::showRow});
  rows_->setX(10);
  return true;
}

void WorldRankReword::onEnter() {
  SubLayer::onEnter();
  // Asks only while no band is held, so coming back to the page does not append the same bands
  // twice.
  if (bands_.empty())
    request_.ask(this, &WorldRankReword::onGetWorldRankRewardListCb, &WorldRankRewardModel::getRewardkList);
}

void WorldRankReword::onGetWorldRankRewardListCb(WorldRankRewardModel& model) {
  for (auto [id, band] : model.awards) bands_.emplace_back(&band);
  rows_->setCount(bands_.size());
}

void WorldRankReword::showRow(Widget& row, size_t index) {
  constexpr const char* kPlaces[] = {"first", "second", "third"};
  const WorldRankAwardVo& band = *bands_[index];
  const int last = band.getLastRank();
  // A last rank of 1 to 3 gets pictures instead of text: 2 loads secondcup.png and second.png.
  // With a last rank of 0 the text names the top rank alone.
  const bool cup = last >= 1 && last <= std::ssize(kPlaces);
  for (const char* picture : {"cup", "place"}) row.get(picture)->setVisible(cup);
  if (cup) {
    row.get<ImageView>("cup")->load(formatted("%scup.png", kPlaces[last - 1]));
    row.get<ImageView>("place")->load(formatted("%s.png", kPlaces[last - 1]));
  }
  row.get<TextView>("places")->setText(cup         ? ""
                                       : last == 0 ? texts::worldrank("Text05", band.getTopRank())
                                                   : texts::worldrank("Text04", band.getTopRank(), last));
  showGoods(row, band.goods, {.first = {225, 60}, .width = 0, .step = 125, .origin = "4-1"});
}
