/*
 * Runs the clan's home screen, from which the other clan screens open. requestEnter() gets the
 * clan's data, either from the answer handed over at creation or from the server, and both ways
 * end in onClanMainCb(). That method fills the header, stores the clan id and keeps the join
 * status that openMelee() checks later.
 */
#include "Scenes/Clans/Clan/ClanMainLayer.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanEntry.h"
#include "Scenes/Clans/ClanCompetition/ClanJinBiaoSaiLayer.h"
#include "Scenes/Clans/ClanDaily/ClanDebrisExchangeLayer.h"
#include "Scenes/Clans/ClanDaily/ClanSignLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeLayer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Opened this way, the screen gets no answer to start with, so requestEnter() asks the server.
const Door clanHomeDoor{"ClanMainLayer", [](int) { return make<ClanMainLayer>(); }};

}  // namespace

bool ClanMainLayer::init() {
  setUp("zdzy");
  // The body hangs by its upper left corner from the lower edge of the header.
  Widget* body = addLayout("ClanNewMain.json", {0, header().foot()}, {0, 1});
  body->get("img_icon")->onTap(this, &ClanMainLayer::openChampionship);
  Widget* ways = body->get("bot");
  ways->get("btn_sign")->onTap(this, &ClanMainLayer::openSignIn);
  ways->get("btn_exchange")->onTap(this, &ClanMainLayer::openExchange);
  ways->get("btn_store")->onTap(this, &ClanMainLayer::openStore);
  ways->get("btn_promote")->onTap(this, &ClanMainLayer::openMelee);
  addClanRuleButton();
  return true;
}

void ClanMainLayer::requestEnter() {
  TipUtil::getInstance()->setCorpsTwoOpen(1);
  // The answer is moved out, so it serves once and later calls fetch fresh data. The local Ref
  // holds the model while onClanMainCb() works with it.
  if (const Ref<ClanModel> answer = std::move(firstAnswer_))
    onClanMainCb(*answer);
  else
    request_.ask(this, &ClanMainLayer::onClanMainCb, &ClanModel::clanMain);
}

void ClanMainLayer::onClanMainCb(ClanModel& model) {
  // Returns before anything is stored, so the lines below can rely on a clan being there.
  if (!model.hasClan()) return leaveClan();  // the player has been expelled
  myJoinStatus_ = model.getMyJoinStatus();
  ClanUserData::getInstance()->setCorpsId(model.clanMainVo->getId());
  header().show(model);
  // The lesson comes after the header has been filled.
  ClanEntry::continueLesson();
}

void ClanMainLayer::openChampionship() { LayerController::getInstance()->pushSubLayer(make<ClanJinBiaoSaiLayer>()); }
void ClanMainLayer::openSignIn() { LayerController::getInstance()->pushSubLayer(make<ClanSignLayer>()); }
void ClanMainLayer::openExchange() { LayerController::getInstance()->pushSubLayer(make<ClanDebrisExchangeLayer>()); }
void ClanMainLayer::openStore() { openScreen("ClanStoreLayer"); }

void ClanMainLayer::openMelee() {
  // Uses the status from the last answer: any value but 0 shows the tip instead of the screen.
  if (myJoinStatus_ != 0)
    CommonTip::show(texts::clanNew("pm_limit_tip"));
  else
    LayerController::getInstance()->pushSubLayer(make<PromoteMeleeLayer>());
}
