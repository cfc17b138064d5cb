#include "Scenes/Grounds/Business/NewBusinessGameLayer.h"

#include <algorithm>

#include "Control/Doors.h"
#include "Data/Competitions/BusinessExtend.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Grounds/Business/NewMapBlock.h"
#include "Util/Team/UserData.h"

namespace {

constexpr const char* kAwardPanel = "bsAwardPanel.json";
constexpr int kGifts = 3;

int columnOf(int cell) { return (cell + NewBusinessGameLayer::kInColumn - 1) / NewBusinessGameLayer::kInColumn; }

const Door stripDoor{"NewBusinessGameLayer", [](int area) { return make<NewBusinessGameLayer>(area); }};

}  // namespace

bool NewBusinessGameLayer::init() {
  BusinessBoard::init();
  const float line = barLineY();
  panel_ = addLayout(kAwardPanel, {0, line}, {});
  for (int n = 1; n <= kGifts; ++n) panel_->get(n)->onTap(this, &NewBusinessGameLayer::giftTouchEvent);
  strip_ = addLayout("bsPanel.json", {0, height() / 2 - 260}, {});
  scroll_ = strip_->get<ScrollView>(0);
  whole_ = scroll_->innerSize();
  remaining_->setPosition(470, line);
  remaining_->setTimeFontSize(20);
  observe("UpdateQiYuTip", &NewBusinessGameLayer::tipNotify);
  addCells();
  return true;
}

void NewBusinessGameLayer::onEnter() {
  BusinessBoard::onEnter();
  updateTip();
}

// ---- the map

void NewBusinessGameLayer::addCells() {
  Dictionary<BusinessExtendVo> plan;
  BusinessExtend::getInstance()->getExtendDic(area_, plan);
  for (auto [id, planned] : plan) {
    if (planned.getGirdStatus() == Cell::kNowhere) continue;
    const auto cell = make<Cell>();
    cell->setGridId(planned.getGridId());
    cells_.set(id, cell);
    ++playable_;
  }
  for (Widget* place : scroll_->inner()->widgets()) {
    const Cell* cell = cells_.at(place->tag());
    if (!cell) continue;
    place->setName(formatted("cell %d", place->tag()));
    place->onTap(this, &NewBusinessGameLayer::blockEvent);
    const auto block = make<NewMapBlock>(*cell, area_);
    scroll_->add(block, place->position(), place->z(), cell->getGridId() + 1000);
    blocks_.set(cell->getGridId(), block);
  }
}

std::vector<int> NewBusinessGameLayer::neighbours(int cell) {
  const int column = columnOf(cell), shift = column % 2;
  std::vector<int> found;
  for (const auto& [id, beside] : {std::pair{cell - 6 + shift, column - 1},
                                   {cell - 7 + shift, column - 1},
                                   {cell + 6 + shift, column + 1},
                                   {cell + 5 + shift, column + 1}})
    if (id > 0 && id <= kCells && columnOf(id) == beside) found.push_back(id);
  return found;
}

void NewBusinessGameLayer::blockEvent(Widget* place) { touchCell(place->tag()); }

Widget* NewBusinessGameLayer::widgetOf(int cell) const { return blocks_.at(cell); }

void NewBusinessGameLayer::showCell(Cell& cell, bool settled) {
  constexpr float kFlight = 0.8f;
  if (NewMapBlock* block = blocks_.at(cell.getGridId())) block->refreshBlock(cell, settled);
  if (!settled || cell.getGridType() != Cell::kAdventure) return;
  adventureStatus_ = 1;
  scheduleOnce(&NewBusinessGameLayer::updateTip, kFlight);
}

void NewBusinessGameLayer::showMap() {
  const int before = std::exchange(furthest_, 0);
  for (auto [id, cell] : cells_)
    if (cell.getGridStatus() != Cell::kHidden) furthest_ = std::max(furthest_, cell.getGridId());
  if (columnOf(furthest_) + 1 < columnOf(before)) scroll_->scrollTo(0);  // a new map has begun
  if (guideStatus_ == 0) startGuide();
  if (!std::exchange(isFirst_, false)) return;
  scheduleOnce(&NewBusinessGameLayer::scrollToCurrent, 0.1f);
  playCloudEffect();
}

void NewBusinessGameLayer::onward(const Cell& cell) {
  constexpr int kLastColumn = kCells / kInColumn;
  const int column = columnOf(cell.getGridId()), next = cell.getGridId() + kInColumn + column % 2;
  if (column == kLastColumn || next < kInColumn * columnOf(furthest_)) return;
  furthest_ = next;
  const bool flies = cell.getGridType() == Cell::kAdventure && cell.getAdvType() == 0;
  scheduleOnce(&NewBusinessGameLayer::scrollToCurrent, flies ? 0.7f : 0.3f);
}

void NewBusinessGameLayer::scrollToCurrent() {
  constexpr float kBehind = 70;
  const Node* last = scroll_->inner()->child(furthest_);  // the layout's widget, since there may be no cell on it
  const float view = scroll_->width(), room = scroll_->innerSize().width - view;
  if (!last || room <= 0) return;
  const float distance = std::clamp(std::floor(last->position().x) + kBehind - view, 0.0f, room);
  if (scroll_->innerPosition().x >= -distance) scroll_->scrollTo(100 * distance / room, 0.1f + 0.1f * distance / view);
}

void NewBusinessGameLayer::playCloudEffect() {
  add(freshArmature("tuiguang_cloud"), size().middle(), 20)->play("anim");
}

// ---- the guide, until the first cell was opened

void NewBusinessGameLayer::startGuide() {
  scroll_->setInnerSize({scroll_->width(), whole_.height});
  if (guide_ || (area_ != kAmerica && area_ != kEurope)) return;
  const std::string layout = formatted("bsGuidePanel%d.json", area_);
  guide_ = addLayout(layout, strip_->position(), {});
  playLayoutAnimation(layout, *guide_, "anim1");
  playLayoutAnimation(layout, *guide_, "anim2");
}

void NewBusinessGameLayer::endGuide() {
  if (!guide_) return;
  guide_->remove();
  guide_ = nullptr;
  guideStatus_ = 1;
  scroll_->setInnerSize(whole_);
}

// ---- energy, share and gifts

void NewBusinessGameLayer::showProgress() {
  raiseAwards();
  int n = 0, before = 0;
  for (auto [id, award] : awards_) {
    if (++n > kGifts) break;
    const int goal = award.getGridNum(), status = award.getAwardStatus();
    Widget* gift = panel_->get(n);
    gift->setUserObject(Ref<Object>(&award));
    gift->get<ImageView>(0)->load(formatted("bs_gift%d_%dt.png", n, status + 1));
    gift->get<TextView>(5)->setText(formatted("%d%%", goal));
    stopLayoutAnimation(kAwardPanel, *panel_, formatted(status == 1 ? "stop%d" : "anim%d", n));
    playLayoutAnimation(kAwardPanel, *panel_, formatted(status == 1 ? "anim%d" : "stop%d", n));
    if (Widget* way = panel_->widgetByTag(100 + n))
      way->get<LoadingBar>(0)->setPercent(goal == before ? 0
                                                         : std::clamp(100.0f * static_cast<float>(percent() - before) /
                                                                          static_cast<float>(goal - before),
                                                                      0.0f, 100.0f));
    before = goal;
  }
  Widget* energy = panel_->get(4);
  auto* number = energy->get<TextView>(0);
  number->setText(user().teamInfo.getJingli());
  energy->get(1)->setX(number->position().x + number->width());
  panel_->get(5)->get<TextView>(0)->setText(formatted("%d/%d(%d%%)", resolved_, playable_, percent()));
}

// ---- the adventures

void NewBusinessGameLayer::updateTip() { adventures_->setShown(adventureStatus_ == 1); }

void NewBusinessGameLayer::tipNotify(int status) {
  adventureStatus_ = status;
  updateTip();
}
