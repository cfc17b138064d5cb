/*
 * Builds two pops out of rows of suits. The shared base loads a layout and makes the rows. One pop
 * lists every suit type with a count and reports the type of the tapped row, while the other shows
 * the suits of one plan at a time. Both must run setUpSuits() first, because it sets root_, where
 * addSuit() finds the list.
 */
#include "Scenes/Cards/FightSpirit/SuitPops.h"

#include "Data/Names/Goods.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsInfo.h"
#include "engine/base/text.h"
#include "engine/ui/scroll.h"

namespace {

constexpr int kSuitTypes = 11;
// Plan n is at index n - 1, and its types stand in the order of the rows: "btn2" lists 9, 8, 7, 6,
// 5. The layout needs a button for each plan.
const std::vector<int> kSuitPlans[] = {{1, 2, 3, 4, 5}, {9, 8, 7, 6, 5}, {10, 11}};

}  // namespace

bool SuitPop::setUpSuits(std::string_view layout, const char* close, const char* closePressed) {
  if (!setUp({.board = ""})) return false;
  root_ = addLayout(layout);
  root_->get<ImageView>("bg1")->load("awaed_pop1.png");
  root_->get<ImageView>("bg3")->load("awaed_popTitle.png");
  root_->get<Button>("close")->load(close, closePressed);
  root_->get("close")->onTap(this, &Pop::close);
  return true;
}

Widget& SuitPop::addSuit(int type) {
  const auto row = loadLayout("FSSelectCell.json");
  root_->get<ListView>("listView")->append(row);
  auto* plate = row->get("bg")->add(make<ImageView>("awaed_pop1.png"));
  plate->setNineSlice({20, 20, 479, 665});
  plate->setSize(540, 140);
  const GoodsVo goods(goods::kItem, FightSpiritData::getInstance()->getFightSpiritBigIdByType(type));
  // Scales the icon to a width of 100: 200 wide gives 0.5. The lower bound of 1 keeps an icon
  // without width from dividing by zero.
  if (auto* icon = row->add(goodsIcon(goods), Vec{70, 80}, 1)) icon->setScale(100 / std::max(1.0f, icon->width()));
  row->get<TextView>("name")->setText(goodsName(goods));
  row->get<TextView>("add1")->setText(spirits::bothBonuses(spirits::suit(type, 2)));
  row->get<TextView>("add2")->setText(spirits::bothBonuses(spirits::suit(type, 4)));
  // choose() reads the type back from this tag.
  row->setTag(type);
  row->setName(formatted("suit %d", type));
  return *row;
}

bool FightSpiritSelectPop::init() {
  if (!setUpSuits("FSSelectPop.json", "close01_1t.png", "close01_2t.png")) return false;
  for (int type = 1; type <= kSuitTypes; ++type) {
    long long held = 0;
    // The comparison adds 1 for a spirit of this type and 0 otherwise.
    for (auto [id, spirit] : spirits::of(layerType_)) held += spirit.getType() == type;
    Widget& row = addSuit(type);
    row.get<TextView>("num")->setText(held);
    row.onTap(this, &FightSpiritSelectPop::choose);
  }
  return true;
}

void FightSpiritSelectPop::choose(Widget* row) {
  chosen_(row->tag());
  close();
}

bool FightSpiritRecommendPop::init() {
  if (!setUpSuits("FSRecommendPop.json", "quding001_1t.png", "quding001_2t.png")) return false;
  for (int plan = 1; plan <= std::ssize(kSuitPlans); ++plan) {
    Widget* button = root_->get(formatted("btn%d", plan));
    button->setTag(plan);
    button->onTap(this, &FightSpiritRecommendPop::showPlan);
  }
  showPlan(root_->get("btn1"));
  return true;
}

void FightSpiritRecommendPop::showPlan(Widget* button) {
  root_->get<ListView>("listView")->removeAll();
  for (int plan = 1; plan <= std::ssize(kSuitPlans); ++plan) {
    auto* tab = root_->get<Button>(formatted("btn%d", plan));
    tab->setHighlighted(tab == button);
    // The open plan's button takes no touches, so a second tap can't rebuild the same list.
    tab->setTouchable(tab != button);
    if (tab != button) continue;
    for (const int type : kSuitPlans[plan - 1]) {
      Widget& row = addSuit(type);
      row.get("num")->setVisible(false);
      row.get("num_bg")->setVisible(false);
    }
  }
  root_->get<ListView>("listView")->scrollToTop();
}
