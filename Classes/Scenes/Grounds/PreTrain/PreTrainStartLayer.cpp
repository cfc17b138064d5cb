/*
 * Runs the screen where one item trains the chosen players. Entering it asks the server for the
 * gains so far; the reply fills gained_, without which no range is drawn and no training starts.
 * updateView() redraws slots, drinks and trainings left, while updateProp() computes the gain and
 * draws the ranges, so a change of players needs both. start() leads through the checks to
 * PreTrainStartPop, which receives the ranges_ that are on show, and its "TrainFinish" brings the
 * granted gains back to book().
 */
#include "Scenes/Grounds/PreTrain/PreTrainStartLayer.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Cards/Reinforce/ReinforceListLayer.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Common/Pops/TiliAllPop.h"
#include "Scenes/Grounds/PreTrain/PreTrainStartPop.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Team/UserData.h"
#include "engine/base/clock.h"

namespace {

constexpr int kFirstSlotTag = 101, kSlots = 8, kHeadTag = 1;

// Returns true if the refill failed, so that the callers stop before they change stamina or
// drinks. Code 207 leads to an offer of drinks instead of the failure tip.
bool showRefillFailure(const BaseModel& model) {
  constexpr int kNoDrinks = 207;
  if (model.getCode() != kNoDrinks) return CommonTip::showFailure(model);
  offerDrinks();
  return true;
}

// The record is the shared one in the user's data, hence the notification with the id for whoever
// shows this player.
void setPlayerStamina(long long id, int stamina) {
  PlayerInstanceVo* player = user().playerDic.at(id);
  if (!player) return;
  player->setTili(stamina);
  notifications::post("lineupPlayerUpdateTili", make<Box<std::string>>(std::to_string(id)));
}

}  // namespace

bool PreTrainStartLayer::init() {
  PreTrainData::getInstance()->getPreTrainConInfo(conId_, item_);
  // Has to come before updateView(), which writes to the label that setUp() creates.
  setUp();
  Widget* panel = addLayout("txStartPanel.json", size().middle());
  panel->get("btn1")->onTap(this, &PreTrainStartLayer::replacePlayers);
  panel->get("btn2")->onTap(this, &PreTrainStartLayer::refillAll);
  top_ = panel->get("top");
  drinks_ = top_->get<TextView>("num");
  for (Widget* own : top_->widgets())  // finds the panel's own "num", since each slot has one, too
    if (own->name() == "num" && as<TextView>(own)) drinks_ = as<TextView>(own);
  for (int i = 0; i < kSlots; ++i) top_->get(kFirstSlotTag + i)->onTap(this, &PreTrainStartLayer::refillOne);
  bottom_ = panel->get("bottom");
  bottom_->get<ImageView>("img")->load(item_.getIcon() + ".png");
  bottom_->get<PictureTextView>("name")->setText(item_.getName());
  bottom_->get("tip")->setVisible(false);
  rows_ = bottom_->add(make<Widget>());
  addMainButton("ksxl", {this, &PreTrainStartLayer::start});
  updateView();
  return true;
}

void PreTrainStartLayer::onEnter() {
  PreTrainPage::onEnter();
  observe("TrainFinish", &PreTrainStartLayer::book);
  askState();
}

void PreTrainStartLayer::askState() {
  request_.ask(this, &PreTrainStartLayer::onState, &PreTrainModel::getPreTrainMainInfo);
}

void PreTrainStartLayer::onState(PreTrainModel& model) {
  gained_ = model.mainVo.attDic;
  startVo_.setPropNum(model.getPropNum());
  startVo_.setCount(model.mainVo.getCount());
  updateView();
  updateProp();
}

// ---- showing the training

void PreTrainStartLayer::updateView() {
  for (int i = 0; i < kSlots; ++i) {
    Widget* slot = top_->get(kFirstSlotTag + i);
    // Slots past the last player are hidden. With more than kSlots players, the rest have no slot
    // but still count in the gain.
    slot->setVisible(i < std::ssize(players_));
    if (slot->isVisible()) showSlot(*slot, players_[i]);
  }
  drinks_->setText(startVo_.getPropNum());
  top_->get("prop")->setX(drinks_->position().x + drinks_->width());
  showTrainingsLeft(startVo_.getCount());
}

void PreTrainStartLayer::showSlot(Widget& slot, long long playerId) {
  const PlayerInstanceVo* player = user().playerDic.at(playerId);
  if (!player) return;
  auto* head = slot.child<CardSmallItem>(kHeadTag);
  // The card is created on first use and later found by its tag, so a redraw just changes its
  // data.
  if (!head) head = slot.addNode(make<CardSmallItem>(), 0, 0, 0, kHeadTag);
  head->setConfigData(make<ConfigCardItem>(*player));
  auto* bar = slot.get<LoadingBar>("pro");
  bar->load(pretrain::staminaBar(player->getTili()));
  bar->setPercent(static_cast<float>(player->getTili()));
  slot.get<TextView>("num")->setText(formatted("%d%%", player->getTili()));
}

// Draws new random ranges each time.
void PreTrainStartLayer::updateProp() {
  if (!gained_) return;
  const double average = pretrain::averageOf(pretrain::sumsOf(players_), item_.getAttType());
  gain_ = pretrain::baseGain(average, static_cast<int>(players_.size()), item_.getRate(), startVo_);
  // Reset before the early return below, so that a gain of 0 leaves no old ranges or rows behind.
  atCap_ = false;
  ranges_.clear();
  rows_->removeAll();
  bottom_->get("tip")->setVisible(gain_ <= 0);
  if (gain_ <= 0) return;
  const std::vector<int> indexes = pretrain::indexesOf(item_.getAttType());
  for (size_t row = 0; row < indexes.size(); ++row)
    addGainRow(indexes[row], indexes.size() == 1 ? 0 : 20 - 30 * static_cast<float>(row));
}

void PreTrainStartLayer::addGainRow(int index, float y) {
  const int type = power::kKinds[index], gained = numberIn(gained_->at(type));
  const double low = pretrain::rangeEnd(gain_, startVo_.getFrontMin(), startVo_.getFrontMax(), randomNumber());
  const double high = pretrain::rangeEnd(gain_, startVo_.getBackMin(), startVo_.getBackMax(), randomNumber());
  atCap_ |= gained >= pretrain::kCeiling;
  // The server gets whole tenths of a percent, rounded down: type 4 with 0.0125 and 0.0138 adds
  // "4-12-13,".
  ranges_ += formatted("%d-%.0f-%.0f,", type, std::floor(low * 1000), std::floor(high * 1000));

  // Gives the total after the training: 45 gained so far and a gain of 0.012 make 1.2 + 4.5 = 5.7
  // %. The total stops at 20 %.
  const auto after = [gained](double gain) { return std::min(pretrain::kCeiling / 10.0, gain * 100 + gained / 10.0); };
  Widget* row = rows_->add(loadLayout("txAddCell.json"), 80, y);
  row->setAnchor(0.5f, 0.5f);
  row->get<TextView>("name")->setText(texts::train(formatted("name%d", index)));
  row->get<TextView>("cur")->setText(formatted("%.1f%%", gained / 10.0));
  row->get<TextView>("add")->setText(formatted("%.1f%%-%.1f%%", after(low), after(high)));
  row->addNode(freshArmature("txEffect1"), 172, 15)->play("anim");
}

// ---- the players and their stamina

void PreTrainStartLayer::replacePlayers() {
  const auto picker = make<ReinforceListLayer>();
  picker->setTrainCradList(players_);
  picker->chooseSeveral({this, &PreTrainStartLayer::chooseCallback});
}

void PreTrainStartLayer::chooseCallback(const pretrain::Ids& players) {
  players_ = players;
  LayerController::getInstance()->popSubLayer();
  updateView();
  updateProp();
}

void PreTrainStartLayer::refillOne(Widget* slot) {
  constexpr int kOneDrink = 1;
  // A tag below kFirstSlotTag would wrap to a huge unsigned index, which the check below rejects
  // as well.
  const size_t index = slot->tag() - kFirstSlotTag;
  // One drink is on its way at a time, because the reply is booked to the player in drinker_.
  if (drink_.waiting() || index >= players_.size()) return;
  drinker_ = players_[index];
  drink_.send(this, &PreTrainStartLayer::onRefilledOne,
              static_cast<bool (TiliModel::*)(long long, int, Call<>)>(&TiliModel::addTili), drinker_, kOneDrink);
}

void PreTrainStartLayer::onRefilledOne(TiliModel& model) {
  if (showRefillFailure(model)) return;
  // drinker_ holds an id, not a slot, so the reply reaches the right player even if the selection
  // has changed meanwhile.
  setPlayerStamina(drinker_, model.getTili());
  startVo_.setPropNum(model.getPropNum());
  updateView();
}

void PreTrainStartLayer::refillAll() {
  const int needed = pretrain::drinksNeeded(players_);
  if (needed <= 0) return void(CommonTip::show(texts::train("tip7")));
  TiliAllPop::show(needed, {this, &PreTrainStartLayer::requestFullTili});
}

void PreTrainStartLayer::requestFullTili() {
  request_.send(this, &PreTrainStartLayer::onRefilledAll, &PreTrainModel::getPreTrainFullTili, joinIds(players_, ","));
}

void PreTrainStartLayer::onRefilledAll(PreTrainModel& model) {
  if (showRefillFailure(model)) return;
  for (const long long id : players_) setPlayerStamina(id, 100);
  startVo_.setPropNum(model.getPropNum());
  updateView();
}

// ---- the training

void PreTrainStartLayer::start() {
  // Without gained_, a tap just asks for the state again, and the user has to tap once more when
  // the ranges are there.
  if (startVo_.getCount() < 1)
    CommonTip::show(texts::train("tip3"));
  else if (!gained_)  // there are no ranges to send yet
    askState();
  else if (gain_ <= 0)
    CommonTip::show(texts::train("tip6"));
  else if (atCap_)
    CsCommonPop::show({}, texts::train("tip8"), {this, &PreTrainStartLayer::checkStamina});
  else
    checkStamina();
}

// The least stamina decides for the whole group: one player at 20 stops the training, and one at
// 40 makes it ask for a confirmation first.
void PreTrainStartLayer::checkStamina() {
  switch (pretrain::staminaOf(players_)) {
    case pretrain::Stamina::Exhausted:
      return void(CommonTip::show(texts::train("tip4")));
    case pretrain::Stamina::Tired:
      return void(CsCommonPop::show({}, texts::train("tip5"), {this, &PreTrainStartLayer::openStartPop}));
    case pretrain::Stamina::Fit:
      return openStartPop();
  }
}

void PreTrainStartLayer::openStartPop() {
  Pop::show<PreTrainStartPop>(conId_, players_, static_cast<float>(gain_), ranges_);
}

void PreTrainStartLayer::book(Object* granted) {
  const auto* gains = as<IntDictionary>(granted);
  if (!gains || !gained_) return;
  // Adds to the local totals in tenths of a percent, such as 45 + 12 = 57, so no new request for
  // the state is needed.
  for (auto [type, gain] : *gains) gained_->set(type, make<Box<int>>(numberIn(gained_->at(type)) + gain.value));
  startVo_.setCount(std::max(0, startVo_.getCount() - 1));
  // The pop has already lowered the players' stamina, which this redraw shows. updateProp() then
  // draws ranges for the next training from the new totals.
  updateView();
  updateProp();
}
