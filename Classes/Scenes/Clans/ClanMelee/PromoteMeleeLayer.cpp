/*
 * Shows the player's eleven with its score and ratings, and decides where he can go from there.
 * requestEnter() loads the data, and enterCb() fills the screen and keeps the record in team_. Its
 * match and time status then control both ways on: chufaBtCallback() to the map and
 * bzdwBtnCallback() to the editor of the eleven. The map's state is loaded before its layer is
 * made, since its status decides whether the map or the result opens.
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeGrapLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleePlayerNode.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeRankPop.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeResultLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeRulePop.h"
#include "Scenes/Common/Pitch/NewZongHeItem.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/NationUserData.h"
#include "engine/scene/taps.h"

namespace {

// Pairs the screen's name with the function that makes it; the number passed in isn't used.
const Door meleeDoor{"PromoteMeleeLayer", [](int) { return make<PromoteMeleeLayer>(); }};

}  // namespace

bool PromoteMeleeLayer::init() {
  setUp("tghz", "clan_new_top_img4.png");
  body_ = addLayout("PromoteMeleeLayer.json", {width() / 2, header().foot() - 5}, {0.5f, 1});
  body_->get("btn_bzdw")->onTap(this, &PromoteMeleeLayer::bzdwBtnCallback);
  body_->get("btn_phb")->onTap(this, &PromoteMeleeLayer::showRanking);
  // The arrows belong to this layout and not to the row of cards, so they are handed to the node
  // that works them.
  cards_ = body_->get("node_playe")
               ->addNode(make<PromoteMeleePlayerNode>(body_->get<Button>("btn_left"), body_->get<Button>("btn_right")),
                         300, 180);
  ratings_ = body_->addNode(make<NewZongHeItem>(), 320, 3);
  ratings_->setNewBg();
  ratings_->setWoundState(false);
  addMiddleButton("chufa", {this, &PromoteMeleeLayer::chufaBtCallback});
  addRightButton("btn_text_gz.png", {this, &PromoteMeleeLayer::showRules});
  return true;
}

void PromoteMeleeLayer::requestEnter() {
  home_.ask(this, &PromoteMeleeLayer::enterCb, &ClanMeleeModel::clanPromoteMeleeMianInfo);
}

void PromoteMeleeLayer::enterCb(ClanMeleeModel& model) {
  header().show(model);
  // The map and its pops compare the holders of points with this id, so it is set before the map
  // can be opened.
  ClanUserData::getInstance()->setCorpsId(model.clanMainVo->getId());
  team_ = model.promoteMeleeVo;
  cards_->show(team_->playerArray);
  body_->get<TextView>("lab_score")->setText(texts::clanNew("pm_team_score", team_->getScore()));
  ratings_->refreshZongHe(team_->getFw(), team_->getMf(), team_->getDf());
  ratings_->refeshWorth(team_->getWorth());
  // The player may have left before the response came; the question would then appear over another
  // screen.
  if (team_->getBattleStatus() == 1 && isOnStage())
    CsCommonPop::show("", texts::clanNew("pm_adjust_players"), {this, &PromoteMeleeLayer::bzdwBtnCallback},
                      Align::Left);
}

// Judges by the last loaded team_, so it may refuse although the fight has begun by now. That is
// why refuse() loads the status again: the next tap then goes by the new one.
void PromoteMeleeLayer::chufaBtCallback() {
  if (team_->getMatchStatus() == 1 || team_->getTimeStatus() == PromoteMeleeAmbInfoVo::kOver)
    refuse("pm_tip2");
  else if (team_->getTimeStatus() == PromoteMeleeAmbInfoVo::kPreparing)
    refuse("pm_tip1");
  else
    map_.ask(this, &PromoteMeleeLayer::promoteMeleeInfoCb, &PromoteMeleeModel::getMainInfo, 1);
}

// Also updates the state in the background, since the fight may have begun meanwhile.
void PromoteMeleeLayer::refuse(const char* why) {
  CommonTip::show(texts::clanNew(why));
  // This guard and the next last until the end of the function, so they cover the request below.
  const taps::CausedByTap byItself(false);
  const SilentRequests silent(true);
  state_.ask(this, &PromoteMeleeLayer::onStateCb, &ClanMeleeModel::clanPromoteMeleeMianInfo);
}

void PromoteMeleeLayer::promoteMeleeInfoCb(PromoteMeleeModel& model) {
  // If the player has left the screen meanwhile, nothing may be pushed on top of the one he is on
  // now.
  if (!isOnStage() || !model.mainVo) return;
  const int status = model.mainVo->getStatus();
  if (status == PromoteMeleeMainVo::kEnded)
    LayerController::getInstance()->pushSubLayer(make<PromoteMeleeResultLayer>(model.mainVo));
  else if (status == PromoteMeleeMainVo::kWaiting || status == PromoteMeleeMainVo::kFighting)
    LayerController::getInstance()->pushSubLayer(make<PromoteMeleeGrapLayer>(model.mainVo));
}

// The eleven is arranged in the editor of the national team.
void PromoteMeleeLayer::bzdwBtnCallback() {
  NationUserData& nation = *NationUserData::getInstance();
  // The first condition that applies gives the tip. The editor opens only while the melee is being
  // prepared and the match status isn't 1.
  if (nation.getMyStatus() == 0) {
    CommonTip::show(texts::nation("nation_tip1"));
  } else if (team_->getMatchStatus() == 1) {
    CommonTip::show(texts::clanNew("pm_tip4"));
  } else if (team_->getTimeStatus() != PromoteMeleeAmbInfoVo::kPreparing) {
    CommonTip::show(texts::clanNew("pm_tip3"));
  } else {
    // Set before the editor opens, so that the flag is in place from its start.
    nation.setPromoteMeleeSyncFlag(1);
    openScreen("NationLineupLayer");
  }
}

void PromoteMeleeLayer::showRanking() { PromoteMeleeRankPop::show(); }
void PromoteMeleeLayer::showRules() { PromoteMeleeRulePop::show(); }
