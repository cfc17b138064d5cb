/*
 * Shows the training items of one category and leads from a tap to the start page. chooseItem()
 * asks for the start data, onStartInfo() stores it and opens the choice of players, and
 * chooseCallback() passes item, data and players on. conId_ and startVo_ carry the first two
 * across these steps.
 */
#include "Scenes/Grounds/PreTrain/PreTrainConLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Grounds/PreTrainData.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/PreTrain/PreTrainStartLayer.h"

namespace {

void showItemCosts(Widget& board, const PreTrainConInfo& info) {
  board.get<TextView>("des")->setText(info.getDesc());
  board.get("cost1")->get<TextView>("num")->setText(texts::train("num1", info.getRedueTili()));
  auto* coins = board.get("cost2")->get<TextView>("num");
  coins->setText(info.getRedueCoin());
  // Places "zi" to the left of the number, so the text must be set before its width is read. A
  // number at 200 that is 60 wide puts it at 135.
  board.get("cost2")->get("zi")->setX(coins->position().x - coins->width() - 5);
}

void showItemLock(Widget& board, const PreTrainConInfo& info, int progress) {
  replaceRichText(board, info.getPreDesc(), 240).setPosition(420, 70);
  board.get<LoadingBar>("pro")->setPercent(static_cast<float>(pretrain::percentOf(progress, info.getPreNum())));
  board.get<TextView>("rate")->setText(formatted("%d/%d", progress, info.getPreNum()));
}

}  // namespace

bool PreTrainConLayer::init() {
  setUp();
  list_ = add(make<RowList>("txConItem.json", RowList::Fill(this, &PreTrainConLayer::showItem)), 0, bottom() + 30);
  list_->setSize(640, top() - bottom() - 28);
  list_->setMargin(25);
  list_->onRow(this, &PreTrainConLayer::chooseItem);
  // Shows 0 until onItems() brings the real number.
  showTrainingsLeft(0);
  return true;
}

void PreTrainConLayer::onEnter() {
  PreTrainPage::onEnter();
  request_.ask(this, &PreTrainConLayer::onItems, &PreTrainModel::getPreTrainConInfo, category_);
}

void PreTrainConLayer::onItems(PreTrainModel& model) {
  // Updates items by place and keeps those the answer leaves out. showItem() and chooseItem() rely
  // on places from 0 without gaps.
  for (auto [place, item] : model.conDic) items_.need(place) = item;
  list_->setCount(items_.count());
  count_ = model.trainingsLeft;
  showTrainingsLeft(count_);
}

void PreTrainConLayer::showItem(Widget& cell, size_t index) {
  const PreTrainConVo& item = *items_.at(index);
  PreTrainConInfo info;
  PreTrainData::getInstance()->getPreTrainConInfo(item.getId(), info);
  const bool open = item.getStatus() == PreTrainConVo::kOpen;
  cell.setTouchable(open);
  cell.get<ImageView>("img")->load(info.getIcon() + ".png");
  cell.get<PictureTextView>("name")->setText(info.getName());
  // Sets grey, visibility and touch for both cases, because a row may have shown another item
  // before.
  for (const char* name : {"bg", "img"}) cell.get(name)->setGrey(!open);
  cell.get("board1")->setVisible(open);
  cell.get("board2")->setVisible(!open);
  if (open)
    showItemCosts(*cell.get("board1"), info);
  else
    showItemLock(*cell.get("board2"), info, item.getNum());
}

void PreTrainConLayer::chooseItem(size_t index) {
  if (count_ < 1) return void(CommonTip::show(texts::train("tip3")));
  // conId_ changes only if the request was accepted. A tap that ask() turns down can't swap the
  // item for which an answer is on its way.
  if (request_.ask(this, &PreTrainConLayer::onStartInfo, &PreTrainModel::getPreTrainStartInfo))
    conId_ = items_.at(index)->getId();
}

void PreTrainConLayer::onStartInfo(PreTrainModel& model) {
  // Kept as a copy, since the page that needs it is created later, once the players are chosen.
  startVo_ = model.startVo;
  const auto picker = make<ReinforceListLayer>();
  picker->setTrainCradList({});
  picker->chooseSeveral({this, &PreTrainConLayer::chooseCallback});
}

void PreTrainConLayer::chooseCallback(const pretrain::Ids& players) {
  LayerController::getInstance()->replaceSubLayer(make<PreTrainStartLayer>(conId_, startVo_, players));
}
