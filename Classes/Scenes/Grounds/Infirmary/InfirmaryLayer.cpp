/*
 * Runs the infirmary page: it fills two beds with injured players, passes the chosen one to the
 * cure panel and sends cures and discharges to the server. A tap on a bed's button either chooses
 * its patient for the panel or, once he has healed, discharges him. Both requests share request_
 * and sent_, so a new one starts only when none is waiting. The answers are applied to the local
 * player records, from which beds and panel are then drawn again. A timer refreshes the remaining
 * times each second while the page is shown.
 */
#include "Scenes/Grounds/Infirmary/InfirmaryLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Items.h"
#include "Scenes/Cards/CardInfo/CardDoors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/Facility/StadiumInfirmaryFacilityLayer.h"
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerCurePop.h"
#include "Scenes/Grounds/Infirmary/InfirmaryPlayerListLayer.h"
#include "Scenes/Grounds/Infirmary/Injuries.h"
#include "Scenes/Leagues/League/MatchLiansaiLineup.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kInfirmaryRule = 18;

const Door infirmaryDoor{"InfirmaryLayer", [](int) { return make<InfirmaryLayer>(); }};
// Has the same name as the door above but takes a PlayerWish, whose id decides who gets the first
// bed.
const Door patientDoor{"InfirmaryLayer", [](const PlayerWish& wish) { return make<InfirmaryLayer>(wish.id); }};

}  // namespace

bool InfirmaryLayer::init() {
  using Self = InfirmaryLayer;
  setUp("infirmary_bkg1.jpg", "yls");
  const float buttons = bottom() - 48;
  add(GmControl::createTextButton("material", {this, &Self::sheshiBtCallback}), Vec{320, buttons}, 2);
  add(CommonRulePop::button(kInfirmaryRule), Vec{560, buttons}, 2);

  Widget* ward = addLayout("InfirmaryBeds.json", {width() / 2, top()}, {0.5f, 1});
  ward->get<ImageView>("img_title_bg")->load("awaed_popTitle1.png");
  int number = 0;
  for (Ref<InfirmaryBed>& bed : beds_)
    bed = make<InfirmaryBed>(*ward->get(formatted("img_bed%d", ++number)),
                             InfirmaryBed::Handler(this, &Self::smallCardCallback),
                             InfirmaryBed::Handler(this, &Self::jiuzhengBtCallback));
  panel_ = make<CurePanel>(*addLayout("InfirmaryItem.json", {width() / 2, bottom() - 2}, {0.5f, 0}),
                           Call<>(this, &Self::requestZhiLiao));
  return true;
}

void InfirmaryLayer::onEnter() {
  SubLayer::onEnter();
  // A set changing_ means a return from the patient list: the beds keep their patients and are
  // just drawn again. Otherwise they are filled anew.
  if (std::exchange(changing_, nullptr))
    for (const auto& bed : beds_) bed->lay(bed->playerId());
  else
    initBeds();
  scheduleUntilExit(1, &InfirmaryLayer::updateTime);
  held_.ask({item::kMedicine, item::kSeniorMedicine}, {this, &InfirmaryLayer::enterCb});
}

void InfirmaryLayer::onExit() {
  // Empties the panel, so that isUnfinished() no longer reports a patient.
  choose(nullptr);
  SubLayer::onExit();
}

void InfirmaryLayer::initBeds() {
  // The wished player counts once. Later calls pass 0 and order the players by healing time alone.
  const auto injured = injuredPlayers(std::exchange(firstPlayerId_, 0));
  for (size_t index = 0; index < beds_.size(); ++index)
    beds_[index]->lay(index < injured.size() ? injured[index]->getId() : 0);
}

void InfirmaryLayer::updateTime() {
  for (const auto& bed : beds_) bed->showTime();
  // A patient may heal while he is on the panel. Dropping the choice also enables his bed's button
  // again, which he needs for the discharge.
  if (const PlayerInstanceVo* patient = user().playerDic.at(panel_->patient()); patient && healingLeft(*patient) < 1) {
    choose(nullptr);
    TipUtil::getInstance()->setInfiPlayerCuer(1);
  }
}

void InfirmaryLayer::choose(const PlayerInstanceVo* patient) {
  panel_->choose(patient);
  for (const auto& bed : beds_) bed->setChosen(patient && bed->playerId() == patient->getId());
}

void InfirmaryLayer::enterCb() { panel_->setHeld({held_[item::kMedicine], held_[item::kSeniorMedicine]}); }

void InfirmaryLayer::jiuzhengBtCallback(InfirmaryBed& bed) {
  const PlayerInstanceVo* patient = bed.player();
  // Leaves sent_ untouched while a request is waiting, since the answer is matched to the player
  // through it.
  if (!patient || request_.waiting()) return;
  if (healingLeft(*patient) > 0) return choose(patient);
  choose(nullptr);
  sent_ = {.player = patient->getId()};
  request_.ask(this, &InfirmaryLayer::chuYuanCb, &InfirmaryModel::chuyuanPlayer, sent_.player);
}

void InfirmaryLayer::requestZhiLiao() {
  if (request_.waiting()) return;
  // Keeps a copy, because updateTime() or onExit() may empty the panel before the answer arrives.
  sent_ = {.player = panel_->patient(), .hours = panel_->hours()};
  request_.ask(this, &InfirmaryLayer::zhiLiaoCb, &InfirmaryModel::curePlayer, sent_.player, sent_.hours);
}

void InfirmaryLayer::zhiLiaoCb(InfirmaryModel& model) {
  // The stock is updated even if the player is no longer found.
  panel_->setHeld({model.getFacPkgNum(), model.getSenFacPkgNum()});
  PlayerInstanceVo* patient = user().playerDic.at(sent_.player);
  if (!patient) return;
  // The injury time is the moment of healing, so a cure moves it back. With 7.5 hours left, the
  // panel offers up to 8; curing 8 puts the moment 1800 seconds into the past, and he counts as
  // healed.
  patient->setInjuryTime(patient->getInjuryTime() - sent_.hours * 3600LL);
  // Choosing him again makes a new plan with the hours still left and no packs. If he has healed,
  // updateTime() then empties the panel.
  if (panel_->patient() == sent_.player) choose(patient);
  updateTime();
  CommonTip::show(texts::infirmary("cureplayertip1", patient->getName()));
}

void InfirmaryLayer::chuYuanCb(InfirmaryModel& model) {
  TipUtil::getInstance()->setInfiPlayerCuer(model.getInfiPlayerCuer());
  PlayerInstanceVo* patient = user().playerDic.at(sent_.player);
  if (!patient) return;
  patient->setInjuryTime(0);
  patient->setWound(0);
  patient->setZonghe(user().calcPlayerZhanli(*patient, true));
  if (isStarter(patient->getPosition())) {
    user().setPlayerBattleSyncFlag(1);
    user().updatePlayerBattleDic();  // also updates whether the team has an injured player
  }
  // Has to follow the changes to the patient, since it gathers the injured players anew. It also
  // replaces patients picked by hand with the first ones of that list.
  initBeds();
  InfirmaryPlayerCurePop::show({this, &InfirmaryLayer::jumpToLineupLayer},
                               texts::infirmary("cureplayertip2", patient->getName()),
                               texts::infirmary("cureplayertip3"));
}

void InfirmaryLayer::smallCardCallback(InfirmaryBed& bed) {
  const InfirmaryBed& other = *beds_[&bed == beds_[0].get() ? 1 : 0];
  // Stays set until onEnter() clears it. selsecCardCallback() has to run before that, or the
  // choice is ignored.
  changing_ = &bed;
  LayerController::getInstance()->pushSubLayer(make<InfirmaryPlayerListLayer>(
      bed.playerId(), other.playerId(), Call<long long>(this, &InfirmaryLayer::selsecCardCallback)));
}

void InfirmaryLayer::selsecCardCallback(long long id) {
  if (changing_) changing_->lay(id);
}

void InfirmaryLayer::sheshiBtCallback() {
  LayerController::getInstance()->pushSubLayer(make<StadiumInfirmaryFacilityLayer>());
}

void InfirmaryLayer::jumpToLineupLayer() { LayerController::getInstance()->pushSubLayer(make<MatchLiansaiLineup>()); }
