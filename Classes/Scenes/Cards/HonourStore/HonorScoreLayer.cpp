/*
 * Lets the user choose goods in units and exchange them for honour score. onEnter() asks for the
 * amounts held, and enterCb() takes the score from them and fills the list. Choices end in
 * setUnits(), which keeps the cell, order_, the panel and the total in step, and which needs the
 * panels that refreshList() looks up. After a question the chosen cells are sent, and duihuanCb()
 * takes in the new amounts and rebuilds the list with nothing chosen.
 */
#include "Scenes/Cards/HonourStore/HonorScoreLayer.h"

#include "Base/Texts.h"
#include "Control/HoldRepeat.h"
#include "Control/LayerController.h"
#include "Control/TapItem.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kExchangeRule = 137, kAcross = 4, kMask = 101, kCount = 102;
constexpr Vec kIcon{76, 137};

}  // namespace

bool HonorScoreLayer::init() {
  const auto exchange = GmControl::createTextButton("duihuan", {this, &HonorScoreLayer::duihuanBtnCallback});
  exchange_ = exchange.get();
  const auto store = GmControl::createImageButton("btn_text_sc.png", {this, &HonorScoreLayer::storeBtnCallback});
  store->setName("store");
  setUp(exchange, store);
  root_ = addSheetWith(*this, "HonorStore.json", {width() / 2, top() + 68}, {.head = 0, .foot = 110});
  auto* rules = root_->get<Button>("btn_guize");
  rules->load("gz000_1t.png", "gz000_1t.png", "gz000_2t.png");
  rules->onTap(this, &HonorScoreLayer::guizeBtnCallback);
  root_->get("btn1")->onTap(this, &HonorScoreLayer::selectAll);
  root_->get("btn2")->onTap(this, &HonorScoreLayer::clearAll);

  Dictionary<HonorMallInfoVo> rows;
  CommonHonorMallData::getInstance()->getHonorMallList(rows);
  for (auto [item, row] : rows)
    if (item > 0) cells_.push_back({Ref(&row)});
  // Nothing is chosen yet, so this turns off the exchange button and btn2. That matters for btn2,
  // because clearAll() needs panels that do not exist before the amounts are loaded.
  showTotal();
  return true;
}

void HonorScoreLayer::onEnter() {
  SubLayer::onEnter();
  // While the loaded amounts are still fresh, nothing is asked and the list keeps its choice.
  if (!loadedState_.isOld()) return;
  std::vector<int> items{item::kHonourScore};
  for (const Cell& cell : cells_) items.push_back(cell.row->getPropId());
  held_.ask(std::move(items), {this, &HonorScoreLayer::enterCb});
}

void HonorScoreLayer::leftItemCb(Object*) {
  // The store passes a call when it opens this screen, so a set call means that the store lies
  // below and must be closed too. It is read before the first pop, which may destroy this layer.
  const bool overStore = bool(scoreChanged_);
  LayerController& screens = *LayerController::getInstance();
  screens.popSubLayer();
  if (overStore) screens.popSubLayer();
}

void HonorScoreLayer::guizeBtnCallback() { CommonRulePop::show(kExchangeRule); }

void HonorScoreLayer::enterCb() {
  loadedState_.note();
  // Without an entry for the score, the label keeps what it shows, such as the score that the
  // store handed over, instead of dropping to 0.
  if (held_.knows(item::kHonourScore)) updateMyScore(held_[item::kHonourScore]);
  scoreChanged_(score());
  refreshList();
}

// Counts whole units: 17 pieces held at 5 to a unit give 3, and 2 pieces are left over. A unit
// size of zero or less gives 0 and avoids a division by zero.
int HonorScoreLayer::unitsHeld(const Cell& cell) const {
  return cell.row->getPropNum() > 0 ? held_[cell.row->getPropId()] / cell.row->getPropNum() : 0;
}

void HonorScoreLayer::refreshList() {
  auto* list = root_->get<ListView>("listView");
  list->removeAll();
  for (int i = 0; i < std::ssize(cells_); ++i) {
    // A new row is appended before its first panel is looked up, at 0, 4, 8 and so on. Cell 6 is
    // then Panel_2 in row 1.
    if (i % kAcross == 0) list->append(loadLayout("HonorStoreItem.json"));
    cells_[i].panel = list->row(i / kAcross)->get(formatted("Panel_%d", i % kAcross));
    fillCell(i);
  }
  // Must follow the loop, since it touches the panel of each cell. It also hides the masks that
  // fillCell() has just added.
  clearAll();
}

void HonorScoreLayer::fillCell(int index) {
  const HonorMallInfoVo& row = *cells_[index].row;
  Widget& panel = *cells_[index].panel;
  panel.setVisible(true);
  auto* select = panel.get<ImageView>("select");
  select->load("wp_img_title_light.png");
  // The tag carries the cell's index to calcNum() and longClickWaitHandler(). The close button
  // below gets the same index for closeMaskBtnCallback().
  select->setTag(index);
  select->setVisible(true);  // it takes the touches, so it stays visible, and is transparent while not chosen
  auto* finger = HoldRepeat::on(*select, {.interval = 0});
  finger->step = {this, &HonorScoreLayer::calcNum};
  finger->held = {this, &HonorScoreLayer::longClickWaitHandler};
  panel.get<TextView>("score")->setText(texts::activity("hs_score", row.getPrice()));

  const GoodsExVo goods(row.getPropType(), row.getPropId(), held_[row.getPropId()]);
  if (const auto icon = goodsIcon(goods, {.counts = true})) {
    panel.addNode(icon, kIcon.x, kIcon.y)->setScale(0.75f);
    panel.get<TextView>("name")->setText(row.getPropName());
  }

  auto* mask = panel.add(make<ImageView>("propmask.png"), kIcon, 1, kMask);
  scaleToWidth(*mask, 80);
  auto* close = mask->add(make<Button>("legendSlogan_closeBtn.png"), Vec{mask->width() / 2 - 5, mask->height() / 2 - 5},
                          0, index);
  close->setName("unchoose");
  close->onTap(this, &HonorScoreLayer::closeMaskBtnCallback);
  panel.addNode(make<AtlasLabel>("", "num003.png", 35.0f, 62.0f), kIcon.x, kIcon.y, 1, kCount)->setAnchor(0.5f, 0.5f);
}

void HonorScoreLayer::choose(int index, int units) {
  const int held = unitsHeld(cells_[index]);
  if (held < 1) return void(tip_ = CommonTip::show(texts::activity("hs_tip2")));
  // With 3 units held, a tap at 3 asks for 4 and changes nothing. A long touch at 3 asks for 3
  // again, and is skipped so that the cell keeps its place in order_.
  if (units <= held && units != cells_[index].units) setUnits(index, units);
}

// Does not compare units with the amount held; choose() and selectAll() see to that.
void HonorScoreLayer::setUnits(int index, int units) {
  Cell& cell = cells_[index];
  cell.units = units;
  // Erased first, so that a cell stands in order_ at most once and moves to the end when its
  // amount changes.
  std::erase(order_, index);
  if (units > 0) order_.push_back(index);
  cell.panel->get("select")->setOpacity(units > 0 ? 255 : 0);
  cell.panel->child<ImageView>(kMask)->setVisible(units > 0);
  auto* count = cell.panel->child<AtlasLabel>(kCount);
  // Shows pieces, not units: 3 units of 5 pieces read 15.
  count->setText(units > 0 ? std::to_string(units * cell.row->getPropNum()) : "");
  count->setScale(0.4f);
  showTotal();
}

void HonorScoreLayer::selectAll() {
  // Cells have no panel until the amounts are loaded, and setUnits() would fail on them. A
  // negative number of units counts as 0.
  for (int i = 0; i < std::ssize(cells_); ++i)
    if (cells_[i].panel) setUnits(i, std::max(unitsHeld(cells_[i]), 0));
  tip_ = CommonTip::show(texts::activity(total() < 1 ? "hs_tip2" : "hs_tip1"));
}

void HonorScoreLayer::clearAll() {
  for (int i = 0; i < std::ssize(cells_); ++i) setUnits(i, 0);
}

long long HonorScoreLayer::total() const {
  long long sum = 0;
  // The leading 1LL makes the product 64 bits wide before it is added. Two units at 30 and one at
  // 50 give 110.
  for (const Cell& cell : cells_) sum += 1LL * cell.units * cell.row->getPrice();
  return sum;
}

void HonorScoreLayer::showTotal() {
  root_->get<TextView>("lab_score")->setText(total());
  root_->get("btn2")->setEnabled(total() > 0);
  exchange_->setEnabled(total() > 0);
}

void HonorScoreLayer::duihuanBtnCallback() {
  if (tip_) tip_->hide();  // the toast would cover the question
  if (total() > 0)
    CsCommonPop::show("", formatted("确定把选择的材料\n兑换成%s荣誉积分吗？", std::to_string(total())),
                      {this, &HonorScoreLayer::requestDuihuan});
}

// Joins id and units with a dash and the cells with a hash sign, in the order of order_. Three
// units of id 12 and one of id 7 give 12-3#7-1. If nothing is chosen, no request goes out.
void HonorScoreLayer::requestDuihuan() {
  std::string rows;
  for (const int index : order_)
    rows += formatted(rows.empty() ? "%d-%d" : "#%d-%d", cells_[index].row->getId(), cells_[index].units);
  if (!rows.empty()) request_.ask(this, &HonorScoreLayer::duihuanCb, &HonorStoreModle::duihuanScore, rows);
}

void HonorScoreLayer::duihuanCb(HonorStoreModle& model) {
  // The model's number is what the exchange brought in, so it is added to the score instead of
  // replacing it.
  updateMyScore(score() + model.getPropNum());
  scoreChanged_(score());
  // The amounts are updated before the rebuild, because fillCell() and unitsHeld() read them.
  // Goods that the answer does not list keep their old amount.
  for (auto [place, left] : model.userPropDic) held_.set(left.getGoodsId(), left.getGoodsNum());
  refreshList();
  CommonTip::show(texts::activity("hs_tip3"));
}
