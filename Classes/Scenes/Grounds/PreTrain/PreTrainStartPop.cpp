/*
 * Carries out one training: the request goes out on entering, and an animation bridges the wait.
 * state_ links the two, because the reply sets it and the animation's events read it to choose
 * between showing the results and closing. granted_ is filled just when the training has
 * succeeded, so showResult() and confirm() depend on the Trained state.
 */
#include "Scenes/Grounds/PreTrain/PreTrainStartPop.h"

#include "Base/Texts.h"
#include "Data/Grounds/PreTrainData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/PreTrain/PreTrainPage.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Team/UserData.h"
#include "engine/scene/taps.h"

bool PreTrainStartPop::init() {
  setUp({.board = ""});
  result_ = addLayout("txStartPop.json");
  result_->setVisible(false);
  PreTrainConInfo item;
  PreTrainData::getInstance()->getPreTrainConInfo(conId_, item);
  staminaCost_ = item.getRedueTili();
  Armature* training = add(freshArmature("txEffect2"), size().middle());
  training->onMovement({this, &PreTrainStartPop::onMovement});
  if (Bone* bone = training->bone("Layer2")) {
    bone->setDisplay(make<Sprite>(formatted("tx_type%d.png", item.getType())));
    bone->show(0);
  }
  training->play("start");
  return true;
}

void PreTrainStartPop::onEnter() {
  Pop::onEnter();
  const taps::CausedByTap byTap(true);  // a tap has opened this pop, so its request counts as an order
  // Entering again after the reply must not order a second training.
  if (state_ == Waiting)
    request_.send(this, &PreTrainStartPop::onBegun, &PreTrainModel::getPreTrainBegin, joinIds(players_, ","), conId_,
                  ranges_);
}

void PreTrainStartPop::onBegun(PreTrainModel& model) {
  state_ = CommonTip::showFailure(model) ? Failed : Trained;
  if (state_ == Failed) return;
  granted_ = make<IntDictionary>(model.attDic);
  // Lowers the local stamina by the item's cost, but not below 0: 3 left and a cost of 5 give 0.
  for (const long long id : players_)
    if (PlayerInstanceVo* player = user().playerDic.at(id))
      player->setTili(std::max(0, player->getTili() - staminaCost_));
}

void PreTrainStartPop::onMovement(const MovementEvent& event) {
  const bool complete = event.kind == MovementEvent::Complete;
  // "mid" loops until the reply is there and then finishes its loop, so even a quick reply shows
  // it once. A failed training still plays "end" before the pop closes.
  if (event.movement == "start" && complete)
    event.armature->play("mid");
  else if (event.movement == "mid" && event.kind == MovementEvent::LoopComplete && state_ != Waiting)
    event.armature->play("end");
  else if (event.movement == "end" && complete)
    state_ == Trained ? showResult() : close();
}

void PreTrainStartPop::showResult() {
  constexpr int kEntries = 3;
  result_->get<ImageView>("board")->load("prop_info_board2.png");
  int tag = 0;
  for (auto [type, gain] : *granted_) {
    const int index = pretrain::indexOf(static_cast<int>(type));
    // Skips types that cannot be trained, and whatever comes after the third entry, since entries
    // are filled by the tags 1 to 3.
    if (index < 0 || tag == kEntries) continue;
    auto* entry = result_->get<TextView>(++tag);
    entry->setVisible(true);
    entry->setText(texts::train(formatted("name%d", index)));
    auto* amount = entry->get<TextView>("num");
    // Gains are in tenths of a percent: 12 becomes +1.2%.
    amount->setText(formatted("+%.1f%%", gain.value / 10.0));
    entry->get("img")->setX(amount->position().x + amount->width());
  }
  result_->get<TextView>("desc")->setText(texts::train(pretrain::wentWell(*granted_, baseGain_) ? "tip1" : "tip2"));
  auto* ok = result_->get<Button>("btn");
  ok->load("quding001_1t.png", "quding001_2t.png", "quding001_3t.png");
  ok->onTap(this, &PreTrainStartPop::confirm);
  result_->setVisible(true);
}

void PreTrainStartPop::confirm() {
  notifications::post("TrainFinish", granted_);
  close();
}
