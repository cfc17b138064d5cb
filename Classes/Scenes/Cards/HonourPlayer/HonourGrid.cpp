#include "Scenes/Cards/HonourPlayer/HonourGrid.h"

#include "Base/Texts.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Cards/Reinforce/ReinforceTexts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Team/UserData.h"

void HonourGrid::setUp(std::string_view titleKey, float freeBelow) {
  SubLayer::setUp("bkg000.jpg", titleKey);
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const float high = layout.getMidLayoutTop(), low = layout.getMidLayoutBottom() + freeBelow;
  list_ = add(make<MixedRowList>(Size{640, high - low - 65}, MixedRowList::Fill(this, &HonourGrid::fillRow)), 0, low);
  nobody_ = add(make<Sprite>("hp_null.png"), 320, high - 250);
  nonePasses_ = add(make<Sprite>("guidenull.png"), 320, high - 250);
  for (Node* picture : {nobody_, nonePasses_}) picture->setVisible(false);
}

void HonourGrid::onEnter() {
  SubLayer::onEnter();
  observe("GuidePlayerPanel", &HonourGrid::filtered);
  fresh_.need(this, &HonourGrid::renew);
}

void HonourGrid::offer(const PlayerInstanceVo& player) {
  const long long club =
      player.getClubAdd() == user().teamInfo.getIcon() ? 9'999'900'000'000 : player.getClubAdd() * 100'000'000LL;
  all_.push_back(make<ConfigCardItem>(player));
  all_.back()->setScore(player.getFocusStatus() * 1'000'000'000'000'000 + player.getBindStatus() * 100'000'000'000'000 +
                        player.getStar() * 10'000'000'000'000 + club + player.getLevel() * 1'000'000'000LL +
                        player.getGradation() * 100'000LL + player.getPlayerId());
}

void HonourGrid::renew() {
  const Entries before = all_;
  rebuild();
  for (const Ref<ConfigCardItem>& old : before)
    for (const Ref<ConfigCardItem>& entry : all_)
      if (entry->playerVo.getId() == old->playerVo.getId()) entry->setSelected(old->getSelected());
  redraw();
}

void HonourGrid::rebuild() {
  all_.clear();
  gather();
  std::ranges::stable_sort(all_, std::greater{}, [](const Ref<ConfigCardItem>& entry) { return entry->getScore(); });
  narrow();
}

// If the filter has been cleared, the list is built again, which also resets the ticks.
void HonourGrid::filtered() {
  filter_.narrows() ? narrow() : rebuild();
  showFirst();
}

void HonourGrid::showFirst() { list_->scrollToTop(); }

void HonourGrid::narrow() {
  shown_.clear();
  for (const Ref<ConfigCardItem>& entry : all_)
    if (!filterHolds() || filter_.passes(entry->playerVo)) shown_.push_back(entry);
  nobody_->setVisible(all_.empty());
  nonePasses_->setVisible(!all_.empty() && shown_.empty());
  list_->setRows((shown_.size() + across() - 1) / across(), showsLargeCards() ? 280 : 170);
  redrawn();
}

void HonourGrid::redraw() {
  list_->refresh();
  redrawn();
}

void HonourGrid::openFilter(const char* whenEmpty) {
  if (all_.empty()) return reinforceTip(whenEmpty);
  GuideFilterPop::show(filter_, true);
}

void HonourGrid::fillRow(Widget& row, size_t index) {
  const float first = showsLargeCards() ? 120 : 92, step = showsLargeCards() ? 200 : 150;
  for (size_t i = 0, at = index * across(); i < across() && at < shown_.size(); ++i, ++at) {
    Panel* cell = row.add(make<Panel>(step, row.height()), Vec{first + step * (static_cast<float>(i) - 0.5f), 0}, 0,
                          static_cast<int>(at));
    cell->setName(formatted("honour %lld", shown_[at]->playerVo.getId()));
    cell->setTouchable(true);
    cell->onTap(this, &HonourGrid::onCell);
    fillCell(*cell->add(make<Node>(), step / 2, 0), shown_[at]);
  }
}

void HonourGrid::fillCell(Node& cell, const Ref<ConfigCardItem>& entry) {
  const PlayerInstanceVo& player = entry->playerVo;
  CardSmallItem* head = honourGrowth::addHead(cell, player, {0, 112});
  head->refuseTouches();
  head->setPositionEnabled(true);
  head->setGradationEnabled(true);
  cell.add(make<Sprite>("hp_bind_bg0.png"), 0, 39);
  addText(cell, player.getName(), {0, 39}, {.size = 18, .anchor = 0.5f});
  addText(cell, texts::guide("glory_qualityShow", player.getStar()), {0, 18},
          {.size = 18, .color = kGold, .anchor = 0.5f});
  if (entry->getSelected()) cell.add(make<Sprite>("ta_select_img.png"), 50, 70);
}
