/*
 * Lists a country's squad for its head coach and lets him give a lent player back. show opens a
 * player's card with jiechu as its callback, jiechu sends the request, and onReleased takes the
 * player out of the local data.
 */
#include "Scenes/Countries/EuroPrepare/CsPrepareCoachList.h"

#include "Base/ConfigInfo.h"
#include "Control/LayerController.h"
#include "Scenes/Countries/EuroPrepare/CsPrepareLayer.h"
#include "Scenes/Squads/EuroSquad/CseuCardInfoLayer.h"
#include "Util/Team/EuroCupData.h"

CsPrepareCoachList::CsPrepareCoachList() : SquadList(kEuroMode) {}

void CsPrepareCoachList::onEnter() {
  SquadList::onEnter();
  observe("lineuplist", &CsPrepareCoachList::onLesson);
}

void CsPrepareCoachList::listed() {
  if (ConfigInfo::getInstance()->getResetLineUpListPos()) list().scrollToTop();
  ConfigInfo::getInstance()->setResetLineUpListPos(0);
}

void CsPrepareCoachList::show(const Ref<ShownCard>& card) {
  const auto screen = make<CseuCardInfoLayer>(*card, Call<long long>(this, &CsPrepareCoachList::jiechu));
  // Held weakly, so that a closed card reads as null in onReleased.
  card_ = Weak<Node>(screen.get());
  LayerController::getInstance()->pushSubLayer(screen);
}

void CsPrepareCoachList::jiechu(long long playerId) {
  // Refused while a release is under way, because released_ has room for one id and onReleased
  // still needs it.
  if (playerId == 0 || release_.waiting()) return;
  released_ = playerId;
  release_.ask(this, &CsPrepareCoachList::onReleased, &CseuRecruitModel::relieveProvidePlayer, playerId);
}

// The card may have been closed before the response.
void CsPrepareCoachList::onReleased() {
  EuroCupData& cup = *EuroCupData::getInstance();
  cup.playerDic.remove(released_);
  user().playerDic.remove(released_);
  cup.regroup();
  LayerController& layers = *LayerController::getInstance();
  if (card_.get() && layers.getCurSubLayer() == card_.get())
    layers.popSubLayer();
  else
    fill();
}
