/*
 * Shows the snatches of one player as a list, either the user's own or another player's. Entering
 * the layer requests the list, the answer fills entries_, and showEntry builds a row from it by
 * index. In the user's own list the labels carry their entry: a tap on the shares requests the
 * records for a pop, and a tap on the winner opens this same layer for that player. The other kind
 * of list has no taps, so the layers don't nest further.
 */
#include "Scenes/Draws/Snatch/ActivityMySnatchLayer.h"

#include "Control/BackfroundController.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Draws/Snatch/ActivitySnatchPop.h"
#include "Scenes/Draws/Snatch/SnatchNames.h"

void ActivityMySnatchLayer::open(int activityId, const std::string& uid, List kind) {
  LayerController::getInstance()->pushSubLayer(make<ActivityMySnatchLayer>(activityId, uid, kind));
}

bool ActivityMySnatchLayer::init() {
  setUp("", kind_ == ActivitySnatchModel::Own ? "wddb" : "tddbjl", {.strip = true});
  empty_ = add(make<Sprite>("emptylist.png"), width() / 2, top() - 70);
  empty_->setScale(0.5f);
  empty_->setVisible(false);
  list_ =
      add(make<MixedRowList>(Size{640, top() - bottom()}, MixedRowList::Fill(this, &ActivityMySnatchLayer::showEntry)),
          10, bottom());
  list_->setName("entries");
  return true;
}

void ActivityMySnatchLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->switchByTag(1);
  // Coming back from a layer on top doesn't load a filled list again. An empty one is requested at
  // each entry.
  if (entries_.empty())
    model_.ask(this, &ActivityMySnatchLayer::onGetMySnatchListCb, &ActivitySnatchModel::getMySnatchInfo, activityId_,
               kind_, uid_);
}

void ActivityMySnatchLayer::onGetMySnatchListCb(ActivitySnatchModel& model) {
  // Must be set before setRows, as showEntry looks up its entry here.
  entries_ = model.mySnatchDic;
  empty_->setVisible(entries_.empty());
  list_->setRows(static_cast<size_t>(entries_.count()), 130);
}

void ActivityMySnatchLayer::showEntry(Widget& row, size_t index) {
  ActivityPlayerSnatchVo* entry = entries_.at(static_cast<int>(index));
  if (!entry) return;
  row.add(make<ImageView>("panel007.png"), 0, 0)->setAnchor(0, 0);
  showGoods(row, entry->prop, {.first = {60, 60}, .width = 0, .origin = "2"});
  addText<TextView>(row, entry->getName(), {120, 85}, {.size = 22});
  auto* shares = addText<TextView>(row, texts::snatch("join_times2", entry->getBuyCount()), {120, 35}, {.size = 22});
  const int status = entry->getMallStatus();
  // Before the draw the row shows that it is waiting or running. After it, an empty team name
  // means that nobody won; the number is still shown then, but it can't be tapped.
  const bool isDrawn = status == ActivityPlayerSnatchVo::Drawn, hasWinner = !entry->getTeamName().empty();
  const std::string state =
      !isDrawn    ? texts::snatch(status == ActivityPlayerSnatchVo::Waiting ? "snatchWaiting" : "snatchRunning")
      : hasWinner ? snatchWinner(entry->getTeamName(), entry->getChannel(), entry->getSid())
                  : texts::snatch("snatchNone");
  auto* winner = keepClear(addText<TextView>(row, state, {590, 85}, {.size = 22, .anchor = 1}));
  auto* number =
      addText<TextView>(row, texts::snatch("winNum", entry->getWinNum()), {590, 35}, {.size = 22, .anchor = 1});
  number->setVisible(isDrawn);
  if (entry->getMyMallStatus() != 0) row.add(make<ImageView>("duobao_success.png"), 320, 55);
  if (kind_ != ActivitySnatchModel::Own) return;
  shares->setName(formatted("shares %lld", entry->getMallId()));
  winner->setName(formatted("winner %lld", entry->getMallId()));
  // The handlers get just the tapped label, so the label has to bring its entry along.
  for (TextView* label : {shares, winner, number}) label->setUserObject(Ref<Object>(entry));
  shares->onTap(this, &ActivityMySnatchLayer::requestJoinInfo);
  if (!hasWinner) return;
  for (TextView* label : {winner, number}) label->onTap(this, &ActivityMySnatchLayer::requestPlayerSnatchInfo);
}

void ActivityMySnatchLayer::requestPlayerSnatchInfo(Widget* label) {
  open(activityId_, as<ActivityPlayerSnatchVo>(label->userObject())->getUid(), ActivitySnatchModel::OfAnother);
}

void ActivityMySnatchLayer::requestJoinInfo(Widget* label) {
  model_.ask(this, &ActivityMySnatchLayer::onGetRecordInfoCallback, &ActivitySnatchModel::getSnatchRecordInfo,
             ActivitySnatchModel::Mine, activityId_,
             static_cast<int>(as<ActivityPlayerSnatchVo>(label->userObject())->getMallId()));
}

// The same kind, Mine, goes to the request and to the pop.
void ActivityMySnatchLayer::onGetRecordInfoCallback(ActivitySnatchModel& model) {
  ActivitySnatchPop::show(this, model.recordDic, ActivitySnatchModel::Mine);
}
