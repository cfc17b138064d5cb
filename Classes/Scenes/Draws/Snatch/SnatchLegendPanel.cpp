/*
 * Lists goods that were won or bought, and opens the records behind a row. A LegendKind holds
 * pointers to the model's request method and to its result dictionary, so loading needs no branch
 * for the two kinds. onEnter() asks, onGetSnatchLegendListCb() stores the answer and sets the row
 * count, and the list gets its rows from showLegend(). Tappable widgets carry their legend as user
 * object, from which the tap handlers read the player or goods to ask about.
 */
#include "Scenes/Draws/Snatch/SnatchLegendPanel.h"

#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Draws/Snatch/ActivityMySnatchLayer.h"
#include "Scenes/Draws/Snatch/ActivitySnatchPop.h"
#include "Scenes/Draws/Snatch/SnatchNames.h"
#include "Util/Helpers/LayoutHelp.h"

using SnatchModel = ActivitySnatchModel;

// Panels keep a reference to one of these records, not a copy, so the records must outlive them.
const LegendKind kSnatchLegends{&SnatchModel::getSnatchLegendInfo, &SnatchModel::snatchLegendDic, true};
const LegendKind kBuyLegends{&SnatchModel::getBuyLegendInfo, &SnatchModel::buyLegendDic, false};

bool SnatchLegendPanel::init() {
  constexpr float kTabs = 65, kEmpty = 135;
  const LayoutHelp& area = *LayoutHelp::getInstance();
  const float upper = area.getMidLayoutTop(), lower = area.getMidLayoutBottom();
  empty_ = add(make<Sprite>("emptylist.png"), width() / 2, upper - kEmpty);
  empty_->setScale(0.5f);
  // Hidden until an answer arrives, so that a list still loading doesn't look empty.
  empty_->setVisible(false);
  list_ = add(
      make<MixedRowList>(Size{640, upper - lower - kTabs}, MixedRowList::Fill(this, &SnatchLegendPanel::showLegend)),
      10, lower);
  list_->setName("legends");
  return true;
}

void SnatchLegendPanel::onEnter() {
  ScreenPage::onEnter();
  // Entries already loaded are kept when the page is entered again, but an empty list is asked for
  // anew.
  if (legends_.empty()) model_.ask(this, &SnatchLegendPanel::onGetSnatchLegendListCb, kind_.ask, activityId_);
}

void SnatchLegendPanel::onGetSnatchLegendListCb(ActivitySnatchModel& model) {
  legends_ = model.*kind_.list;
  empty_->setVisible(legends_.empty());
  list_->setRows(static_cast<size_t>(legends_.count()), 210);
}

void SnatchLegendPanel::showLegend(Widget& row, size_t index) {
  ActivitySnatchLegendVo* legend = legends_.at(static_cast<int>(index));
  if (!legend) return;
  const TextLook look{.size = 22};
  row.add(make<ImageView>("snatch_legend_cellbg.png"), 0, 0)->setAnchor(0, 0);
  showGoods(row, legend->prop, {.first = {80, 90}, .width = 0, .origin = "2"});
  addText<TextView>(row, legend->getEndTime(), {30, 170}, look);
  row.add(make<ImageView>(kind_.isDrawn ? "snatch_legend_title.png" : "buy_legend_title.png"),
          kind_.isDrawn ? 190 : 220, 90);
  addText<TextView>(row, legend->getName(), kind_.isDrawn ? Vec{250, 135} : Vec{280, 113}, look);
  addWinner(row, *legend);
  // Rows of bought goods end here, without a button for the shares.
  if (!kind_.isDrawn) return;
  auto* view = row.add(make<Button>("view_bt1.png", "view_bt2.png"), 535, 102);
  view->setName(formatted("view %lld", legend->getMallId()));
  view->setUserObject(Ref<Object>(legend));
  view->onTap(this, &SnatchLegendPanel::viewBtnCallback);
}

// Shows the player who has won or bought the goods. A tap opens his list.
void SnatchLegendPanel::addWinner(Widget& row, ActivitySnatchLegendVo& legend) {
  // Bought goods count as having a winner in any case, drawn goods only at status 1.
  const bool hasWinner = !kind_.isDrawn || legend.getWinStatus() == 1;
  const std::string name = hasWinner ? snatchWinner(legend.getTeamName(), legend.getChannel(), legend.getSid())
                                     : texts::snatch("snatchNone");
  auto* winner = keepClear(addText<TextView>(row, name, kind_.isDrawn ? Vec{250, 92} : Vec{280, 70}, {.size = 22}));
  winner->setName(formatted("winner %lld", legend.getMallId()));
  std::vector<TextView*> labels{winner};
  if (kind_.isDrawn)
    labels.push_back(addText<TextView>(row, std::to_string(legend.getWinNum()), {250, 48}, {.size = 22}));
  // The number is shown even without a winner, but then neither label takes taps, as there is no
  // player to open.
  if (!hasWinner) return;
  for (TextView* label : labels) {
    label->setUserObject(Ref<Object>(&legend));
    label->onTap(this, &SnatchLegendPanel::requestPlayerSnatchInfo);
  }
}

void SnatchLegendPanel::requestPlayerSnatchInfo(Widget* label) {
  ActivityMySnatchLayer::open(activityId_, as<ActivitySnatchLegendVo>(label->userObject())->getUid(),
                              SnatchModel::OfAnother);
}

void SnatchLegendPanel::viewBtnCallback(Widget* button) {
  model_.ask(this, &SnatchLegendPanel::onGetRecordInfoCallback, &SnatchModel::getSnatchRecordInfo,
             SnatchModel::Everybodys, activityId_,
             static_cast<int>(as<ActivitySnatchLegendVo>(button->userObject())->getMallId()));
}

void SnatchLegendPanel::onGetRecordInfoCallback(ActivitySnatchModel& model) {
  // The kind matches the one in the request and makes the pop show a buyer's name in each row.
  ActivitySnatchPop::show(parent(), model.recordDic, SnatchModel::Everybodys);
}
