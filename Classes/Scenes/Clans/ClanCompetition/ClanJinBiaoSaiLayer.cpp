/*
 * Builds the home screen of the clan competition and fills it from a single clan request. The
 * answer passes the header, the match pages and the score board their data and decides whether the
 * lineup can be opened. The other buttons push their screens at once, while the lineup button
 * first asks the server for its state.
 */
#include "Scenes/Clans/ClanCompetition/ClanJinBiaoSaiLayer.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanEntry.h"
#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Clans/ClanCompetition/ClanBatterLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchPages.h"
#include "Scenes/Clans/ClanCompetition/ClanRecordLayer.h"
#include "Scenes/Clans/ClanCompetition/ClanScoreBoard.h"
#include "Scenes/Clans/ClanLease/ClanLeaseLayer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Squads/ClanLineup/ClanLineupLayer.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Tips/TipUtil.h"

bool ClanJinBiaoSaiLayer::init() {
  setUp("zdjbs");
  Widget* body = addLayout("ClanJBSMainPanel.json", {0, header().foot()}, {0, 1});
  pages_ = add(make<ClanMatchPages>(*body->get("mid")));
  Widget* ways = body->get("bot");
  ways->get("btn1")->onTap(this, &ClanJinBiaoSaiLayer::leaseBtnCallback);
  ways->get("btn2")->onTap(this, &ClanJinBiaoSaiLayer::batterBtnCallback);
  board_ = ways->get("board");
  board_->onTap(this, &ClanJinBiaoSaiLayer::recordBtnCallback);
  addRightButton("btn_text_gz.png", {this, &ClanJinBiaoSaiLayer::ruleBtnCallback});
  return true;
}

void ClanJinBiaoSaiLayer::requestEnter() {
  TipUtil::getInstance()->setCorpsTwoOpen(1);
  request_.ask(this, &ClanJinBiaoSaiLayer::onClanMainCb, &ClanModel::clanMain);
}

void ClanJinBiaoSaiLayer::onClanMainCb(ClanModel& model) {
  // Must come first, as everything below reads data of a clan the player belongs to.
  if (!model.hasClan()) return leaveClan();
  // Other screens read the id from here; ClanMatchInfoLayer compares it with both sides of a match
  // to find the player's own formation.
  ClanUserData::getInstance()->setCorpsId(model.clanMainVo->getId());
  header().show(model);
  pages_->show(model);
  showScoreBoard(*board_->get("bg"), model.getRankScore(), model.stageDic);
  updateBtnState(model.getCorpsMatchStatus() != 0);
  ClanEntry::continueLesson();
}

void ClanJinBiaoSaiLayer::updateBtnState(bool takesPart) {
  // Kept for lineupBtnCallback, which has to choose between the request and the tip when the
  // button is tapped.
  takesPart_ = takesPart;
  // Each answer builds the button anew, so the former one is removed first to avoid stacking a
  // second on top.
  if (lineup_) lineup_->remove();
  lineup_ = addMiddleButton("zrgl", {this, &ClanJinBiaoSaiLayer::lineupBtnCallback}, !takesPart);
}

void ClanJinBiaoSaiLayer::lineupBtnCallback() {
  if (takesPart_)
    lineupState_.ask(this, &ClanJinBiaoSaiLayer::onLineupStateCb, &ClanCompetitionModel::clanLineupState);
  else
    CommonTip::show(texts::clanNew("lineup_tip2"));
}

void ClanJinBiaoSaiLayer::onLineupStateCb() {
  // The player may have gone to another screen before the answer arrived; the lineup must not open
  // over that one.
  if (isOnStage()) LayerController::getInstance()->pushSubLayer(make<ClanLineupLayer>());
}

void ClanJinBiaoSaiLayer::leaseBtnCallback() { LayerController::getInstance()->pushSubLayer(make<ClanLeaseLayer>()); }
// Without an argument the formation is 0, which leaves the choice to the server.
void ClanJinBiaoSaiLayer::batterBtnCallback() { LayerController::getInstance()->pushSubLayer(make<ClanBatterLayer>()); }
void ClanJinBiaoSaiLayer::recordBtnCallback() { LayerController::getInstance()->pushSubLayer(make<ClanRecordLayer>()); }
void ClanJinBiaoSaiLayer::ruleBtnCallback() { ClanRulePop::show(ClanRulePop::Championship); }
