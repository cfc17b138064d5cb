/*
 * Runs the map screen, from the requests for its data to the leaders' commands. Each entry sends a
 * full request; its response and every later poll end in show, which replaces the stored stadiums
 * and commands and then refreshes the header, orders, map, open command pop and news line. The
 * command pop reports its buttons as numbered notifications, which cmdPopCallback turns into
 * further pops or requests. An attack or a changed notice is followed by a reload or restarted
 * polls.
 */
#include "Scenes/Clans/Contention/NewStaBuildingLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Contention/ContentionRanks.h"
#include "Scenes/Clans/Contention/SocietyStadiumInfoLayer.h"
#include "Scenes/Clans/Contention/SocietyStadiumSelectPop.h"
#include "Scenes/Clans/Society/SocietyNoticePop.h"
#include "Scenes/Common/Pages/BarButton.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Tips/TipUtil.h"

bool NewStaBuildingLayer::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  // A notch pushes the map further down by the top offset.
  map_ = add(make<ContentionMap>(), width() / 2, height() - 570 - (layout.getNotchFlag() ? layout.getOffsetTop() : 0));
  // The type given by the page that opened this one serves until the first response brings its
  // own.
  map_->setMapType(firstMapType_);
  map_->onStadium = {this, &NewStaBuildingLayer::openStadium};

  addHeader();
  messageStrip_ = add(make<SocietyStadiumMessage>(), Vec{width() / 2, layout.getMidLayoutTop() - 119}, 1);
  messageStrip_->onOpen = {this, &NewStaBuildingLayer::msgItemTouchEvent};
  orders_ = addBelowTop("contentionOrders.json", 179);
  orders_->get("commands")->onTap(this, &NewStaBuildingLayer::modifyTouchEvent);

  addBackBar(*this, 1);
  addBarButton(*this, GmControl::createTextButton("jifen", {this, &NewStaBuildingLayer::jifenBtnCallback}), "jifen",
               320);
  addBarButton(*this,
               GmControl::createImageButton("btn_text_cdlb.png", {this, &NewStaBuildingLayer::revengeBtnCallback}),
               "foes", 560);
  return true;
}

void NewStaBuildingLayer::onEnter() {
  ContentionPage::onEnter();
  observe("SocietyStadiumContentionLayer", &NewStaBuildingLayer::notificationCallback);
  observe(SocietyStadiumCommandPop::kNotification, &NewStaBuildingLayer::cmdPopCallback);
  // Before the first response finishTime_ is still 0, and a timer would take the stage as over and
  // poll at once. After a return the known countdown goes on without waiting for the new request.
  if (requested_) startTimer();
  requestGetStadiumInfos();
  TipUtil::getInstance()->setStadiumContentionCount(0);
}

void NewStaBuildingLayer::onExit() {
  // The pop's commands are carried out here, so it doesn't outlive this screen's time on stage.
  closeCmdPop();
  ContentionPage::onExit();
}

void NewStaBuildingLayer::requestGetStadiumInfos() {
  // The last argument tells a full request (false) from a poll (true). Both callbacks check for
  // failure themselves.
  request_.send(this, &NewStaBuildingLayer::onGetStadiumInfoCb, &SocietyStadiumModel::getStadiumsInfo, false);
}

void NewStaBuildingLayer::sendPoll() {
  polling_.send(this, &NewStaBuildingLayer::onGetPollingInfoCb, &SocietyStadiumModel::getStadiumsInfo, true);
}

void NewStaBuildingLayer::onGetStadiumInfoCb(SocietyStadiumModel& model) {
  requested_ = true;
  if (CommonTip::showFailure(model)) return;
  map_->setMapType(model.board.getType());  // a poll never changes the map
  show(model);
  startPolling();
}

void NewStaBuildingLayer::show(const SocietyStadiumModel& model) {
  const StadiumBoardVo& state = model.board;
  stadiumDic_ = model.stadiumDic;
  typeDic_ = model.typeDic;
  showState(state);
  orders_->setVisible(true);
  orders_->get<TextView>("notice")->setText(state.getTitle());
  orders_->get("commands")->setVisible(state.getTitleStatus() == 1);
  orders_->get<TextView>("attacks")->setText(attacksLeft(state));
  orders_->get<TextView>("bonus")->setText(texts::society("zhenduojiacheng", state.getClubAdd()));
  map_->show(stadiumDic_);
  // An open command pop still shows the former target and commands, so it is filled again from the
  // data stored above.
  updateCmdPop();
  messageStrip_->updateMessage(state.getFighting());
}

void NewStaBuildingLayer::openStadium(const SocietyStadiumInfoVo& stadium) {
  // Taps are ignored while a poll is open, because its response is about to replace the stadiums,
  // and also outside the stages.
  if (isPolling() || stage() == ContentionStateVo::kNoStage) return;
  if (stadium.getClickStatus() == 1)
    LayerController::getInstance()->pushSubLayer(
        make<SocietyStadiumInfoLayer>(map_->mapType(), stadium.getStadiumId()));
  else if (stage() == ContentionStateVo::kArranging)
    CommonTip::show(texts::society("zhenduochakan"));
}

void NewStaBuildingLayer::modifyTouchEvent() {
  // Removes an earlier pop first, so cmdPop_ stands for the only one open.
  closeCmdPop();
  cmdPop_ = Ref<SocietyStadiumCommandPop>(Pop::show<SocietyStadiumCommandPop>());
  updateCmdPop();
}

void NewStaBuildingLayer::updateCmdPop() {
  if (!cmdPop_) return;
  std::string targetName;
  // Without a target the name stays empty; if several stadiums were marked, the last would count.
  for (auto [index, stadium] : stadiumDic_)
    if (stadium.getTargetStatus() == 1) targetName = stadium.getStadiumName();
  cmdPop_->updateInfo(targetName, typeDic_);
}

void NewStaBuildingLayer::closeCmdPop() {
  // cmdPop_ is emptied before the pop is removed, so a close or update that arrives during the
  // removal finds nothing to act on.
  if (const auto pop = std::exchange(cmdPop_, {})) pop->remove();
}

void NewStaBuildingLayer::cmdPopCallback(Object* code) {
  using Commands = SocietyStadiumCommandPop;
  switch (numberIn(code)) {
    case Commands::kClose:
      return closeCmdPop();
    case Commands::kEditNotice:
      // A text that the server hasn't accepted yet is offered again, so the player needn't retype
      // it; otherwise editing starts from the notice on screen.
      return void(SocietyNoticePop::show(
          modifyNotice_.empty() ? orders_->get<TextView>("notice")->text() : modifyNotice_, SocietyNoticePop::Stadium));
    case Commands::kTarget:
      return chooseStadium(SocietyTypeVo::kTarget);
    case Commands::kAttack:
      // Without an entry for this command there is no price to ask for, and the tap has no effect.
      if (const SocietyTypeVo* attack = typeDic_.at(SocietyTypeVo::kAttack))
        CsCommonPop::show({}, texts::stadium("attack", attack->getDiamond()), {this, &NewStaBuildingLayer::attack});
      return;
    case Commands::kActivate:
      return chooseStadium(SocietyTypeVo::kActivate);
    case Commands::kFocus:
      // Only this command passes a price to the choice of stadium; the others use the default of
      // 0.
      if (const SocietyTypeVo* focus = typeDic_.at(SocietyTypeVo::kFocus))
        chooseStadium(SocietyTypeVo::kFocus, focus->getDiamond());
      return;
    case Commands::kReload:
      return requestGetStadiumInfos();
  }
}

void NewStaBuildingLayer::chooseStadium(SocietyTypeVo::Command command, int price) {
  Pop::show<SocietyStadiumSelectPop>(stadiumDic_, command, map_->mapType(), price);
}

void NewStaBuildingLayer::notificationCallback(Object* notice) {
  const auto* typed = as<Box<std::string>>(notice);
  // Objects of another type are ignored. The text is kept only if the request is accepted, so it
  // belongs to the request that onModifyNoticeCb answers.
  if (typed && request_.ask(this, &NewStaBuildingLayer::onModifyNoticeCb, &SocietyStadiumModel::modifyStadiumNotice,
                            typed->value))
    modifyNotice_ = typed->value;
}

void NewStaBuildingLayer::onModifyNoticeCb() {
  // Shows the accepted text and empties the field in one step, so the next edit starts from the
  // label.
  orders_->get<TextView>("notice")->setText(std::exchange(modifyNotice_, {}));
  // A poll sent before the change could bring back the old notice; restarting drops it.
  startPolling();
}

void NewStaBuildingLayer::attack() { request_.ask(this, &NewStaBuildingLayer::attackCb, &SocietyStadiumModel::attack); }

// Takes the same way as the pop's own commands: cmdPopCallback answers kReload with a full
// request, which shows the result of the attack.
void NewStaBuildingLayer::attackCb() { SocietyStadiumCommandPop::tell(SocietyStadiumCommandPop::kReload); }

void NewStaBuildingLayer::jifenBtnCallback() {
  // The ranking by scores uses neither the name nor the field.
  SocietyStadiumContentionRank::show("", 0, SocietyStadiumContentionRank::kScores);
}

void NewStaBuildingLayer::revengeBtnCallback() { Pop::show<SocietyStadiumRevengePop>(); }

void NewStaBuildingLayer::msgItemTouchEvent() { Pop::show<SocietyStadiumMessagePop>(); }
