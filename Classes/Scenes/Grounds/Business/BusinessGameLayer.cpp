/*
 * Draws the map of an area as a square grid in a scroll view and shows energy, progress and award
 * boxes around it. Cells are numbered column by column from the lower left, so id / kColumns is
 * the column and id % kColumns the row; blocks_, cells_ and the plan share these ids. init()
 * builds the widgets and counts the playable cells. After that the base class holds the state and
 * calls the functions here to redraw it.
 */
#include "Scenes/Grounds/Business/BusinessGameLayer.h"

#include "Base/Texts.h"
#include "Data/Competitions/BusinessExtend.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Grounds/Business/MapBlock.h"

namespace {

// Added to a box's number, these give the tags of the box's label and of the bar before the box.
constexpr int kBoxes = 3, kShareTag = 100, kBarTag = 200;
constexpr float kBoxStep = 108;

// Returns the scroll position that shows a column or a row, in percent from the map's left or lower edge.
float shareOf(int place) { return place <= 3 ? 0 : place <= 6 ? 50 : 100; }

}  // namespace

bool BusinessGameLayer::init() {
  // Comes first because it creates remaining_, which is placed below.
  BusinessBoard::init();
  addMap();
  addCells();
  const float line = barLineY();
  auto* energy = add(make<BalanceLabel>(texts::match("jingli"), 20.0f, Currency::Energy), Vec{10, line}, 11);
  energy->setColor(colors::yellow);
  energy->setName("energy");
  share_ = add(make<Label>("", 20.0f, colors::yellow), Vec{width() - 160, line}, 11);
  share_->setAnchor(0.5f, 0.5f);
  share_->setName("share");
  remaining_->setPosition(612, line + 130);
  remaining_->setLabAnchorPoint({1, 0.5f});
  addBoxes();
  return true;
}

// ---- the map

void BusinessGameLayer::addMap() {
  static constexpr const char* kMaps[] = {"", "bp_mz_map.png", "bp_oz_map.png", "bp_ay_map.png"};
  const float foot = LayoutHelp::getInstance()->getMidLayoutBottom();
  scroll_ = add(make<ScrollView>(), 0, foot);
  scroll_->setDirection(ScrollDirection::Both);
  scroll_->setSize(width(), middleTop() - foot);
  map_ = scroll_->add(make<ImageView>(area_ >= kAmerica && area_ <= kOlympic ? kMaps[area_] : ""));
  scroll_->setInnerSize(map_->size());
  map_->setPosition(scroll_->innerSize().middle());
}

void BusinessGameLayer::addCells() {
  // Centres the grid on 0. Five columns with a side of 100, for instance, would run from -200 to
  // 200.
  constexpr float kFirst = -MapBlock::kSide * (kColumns - 1) / 2;
  Dictionary<BusinessExtendVo> plan;
  BusinessExtend::getInstance()->getExtendDic(area_, plan);
  for (int id = 0; id < kColumns * kColumns; ++id) {
    const auto column = static_cast<float>(id / kColumns), row = static_cast<float>(id % kColumns);
    const auto block = make<MapBlock>();
    map_->add(block, kFirst + MapBlock::kSide * column, kFirst + MapBlock::kSide * row);
    block->setName(formatted("cell %d", id));
    block->cell().setTag(id);
    block->cell().onTap(this, &BusinessGameLayer::blockEvent);
    blocks_.set(id, block);

    const auto cell = make<Cell>();
    cell->setGridId(id);
    // Cells outside the plan get an entry, too, but are neither drawn here nor counted as
    // playable.
    cells_.set(id, cell);
    const BusinessExtendVo* planned = plan.at(id);
    if (!planned) continue;
    cell->setGridStatus(planned->getGirdStatus());
    showCell(*cell, false);
    // Cells that are kNowhere do not count, as playable_ is what percent() divides by.
    playable_ += planned->getGirdStatus() != Cell::kNowhere;
    // The hint belongs to the first cell that the plan has resolved from the start. It stays
    // hidden until showMap() finds that the guide is on.
    if (planned->getGirdStatus() != Cell::kResolved || hint_) continue;
    hint_ = map_->add(make<ImageView>("bp_panel3.png"), Vec{block->position() - Vec{180, 104}}, 2);
    hint_->setVisible(false);
  }
}

std::vector<int> BusinessGameLayer::neighbours(int cell) {
  // The checks at the edges keep an id from slipping into another column: from the top cell of
  // column 0, cell + 1 would be the lowest cell of column 1.
  const int column = cell / kColumns, row = cell % kColumns;
  std::vector<int> found;
  if (column > 0) found.push_back(cell - kColumns);
  if (column < kColumns - 1) found.push_back(cell + kColumns);
  if (row > 0) found.push_back(cell - 1);
  if (row < kColumns - 1) found.push_back(cell + 1);
  return found;
}

void BusinessGameLayer::blockEvent(Widget* cell) { touchCell(cell->tag()); }

MapBlock* BusinessGameLayer::block(int cell) const { return blocks_.at(cell); }
Widget* BusinessGameLayer::widgetOf(int cell) const { return block(cell); }

void BusinessGameLayer::showCell(Cell& cell, bool settled) {
  // An opened cell of type kEmpty has nothing left to settle. The change is written back to the
  // cell, and mapInfoCb() relies on it when it counts.
  if (cell.getGridStatus() == Cell::kOpened && cell.getGridType() == Cell::kEmpty) cell.setGridStatus(Cell::kResolved);
  MapBlock* shown = block(cell.getGridId());
  shown->setInfo(cell);
  // Not done when the map is loaded, or old adventures would fly again.
  if (settled && cell.getGridType() == Cell::kAdventure) flyToAdventures(*shown);
}

void BusinessGameLayer::flyToAdventures(const Widget& from) {
  // The block lies inside the scrolled map, so its middle is converted to world coordinates and
  // then to those of this layer, to which the sprite is added.
  auto* flying = add(make<Sprite>("bp_block_viewed_qiyu.png"), toOwn(from.toWorld(from.size().middle())), 2);
  flying->run(act::sequence({act::scaleTo(0.2f, 0.5f), act::delay(0.1f),
                             act::together({act::scaleTo(0.3f, 0.1f), act::moveTo(0.3f, {320, barButtonY()})}),
                             act::removeSelf()}));
}

void BusinessGameLayer::showMap() {
  constexpr int kFirstCell = 119;
  while (Node* gain = map_->find(kGainLabel)) gain->remove();
  // Stays 0 if no cell is marked, which scrolls to the lower left corner.
  int here = 0;
  for (auto [id, cell] : cells_) {
    if (cell.getClickStatus() == 1) here = cell.getGridId();
    if (hint_ && guideStatus_ == 0 && id == kFirstCell && cell.getGridStatus() == Cell::kResolved)
      hint_->setVisible(true);
  }
  // shareOf() counts rows from the lower edge, while the scroll view counts from the top, hence
  // the subtraction. Column 5 and row 1 give {50, 100}.
  scroll_->scrollTo({shareOf(here / kColumns), 100 - shareOf(here % kColumns)}, 0.2f);
}

void BusinessGameLayer::endGuide() {
  if (hint_) hint_->remove();
  // Cleared because this function is called again on later loads and openings.
  hint_ = nullptr;
}

// ---- energy, share and boxes

void BusinessGameLayer::addBoxes() {
  boxes_ = add(make<ImageView>("bp_frame2.png"), Vec{width() - 160, barLineY() + 65}, 13);
  for (int n = 1; n <= kBoxes; ++n) {
    // Boxes 1 to 3 stand at -108, 0 and 108. The bars of boxes 2 and 3 lie halfway before them, at
    // -54 and 54; box 1 has none. Box 2 thus has the tags 2, 102 and 202.
    const float x = kBoxStep * static_cast<float>(n - 2);
    if (n > 1) {
      const Vec place{x - kBoxStep / 2, 10};
      boxes_->addNode(make<Sprite>("dt_progress1.png"), place.x, place.y);
      boxes_->addNode(make<ProgressBar>(make<Sprite>("dt_progress2.png")), place.x, place.y, 0, kBarTag + n);
    }
    auto* box = boxes_->add(make<ImageView>(formatted("dt_%d_1t.png", n)), Vec{x, 10}, 1, n);
    box->setScale(0.75f);
    box->setName(formatted("box %d", n));
    box->onTap(this, &BusinessGameLayer::giftTouchEvent);
    boxes_->add(make<TextView>("", 18.0f), Vec{x, -25}, 1, kShareTag + n);
  }
}

void BusinessGameLayer::showProgress() {
  share_->setText(texts::match("tuiguang1", resolved_, playable_, percent()));
  updateAwardList();
}

void BusinessGameLayer::updateAwardList() {
  int n = 0, before = 0;
  for (auto [id, award] : awards_) {
    if (++n > kBoxes) break;
    const int status = award.getAwardStatus();
    auto* box = boxes_->get<ImageView>(n);
    // giftTouchEvent() reads the award from here.
    box->setUserObject(Ref<Object>(&award));
    // The pictures are numbered one above the status: 1 gives picture 2 and 2 gives picture 3. Any
    // other status gives picture 1.
    box->load(formatted("dt_%d_%dt.png", n, status == 1 || status == 2 ? status + 1 : 1));
    // An earlier pulse may have stopped at any size, so the scale is reset as well.
    box->stopActions();
    box->setScale(0.75f);
    if (status == 1) box->run(act::forEver(act::sequence({act::scaleTo(0.5f, 0.75f), act::scaleTo(0.5f, 0.8f)})));
    boxes_->get<TextView>(kShareTag + n)->setText(formatted("%d%%", award.getGridNum()));
    // A bar is half full once the award before it is reached. With limits of 30 and 60, the bar of
    // box 2 shows 0 at 20 percent, 50 at 45 and 100 at 60.
    if (auto* bar = boxes_->child<ProgressBar>(kBarTag + n))
      bar->setPercent(percent() >= award.getGridNum() ? 100 : percent() >= before ? 50 : 0);
    before = award.getGridNum();
  }
}
