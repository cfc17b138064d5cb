/*
 * Chooses the first screen of the qualifying season from the loaded state: none during a
 * settlement, the rank animation if there is a last season to show, otherwise the home screen.
 */
#include "Scenes/Leagues/Qualifying/QualifyingEntrance.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Leagues/Qualifying/QualifyingAniLayer.h"
#include "Scenes/Leagues/Qualifying/QualifyingLayer.h"
#include "Util/Tips/TipUtil.h"

void QualifyingEntrance::qualifyingInfoCb(QualifyingModel& model) {
  LayerController& layers = *LayerController::getInstance();
  if (const int settlement = model.mainInfoVo->getSettlement()) {
    // Any other settlement value opens nothing and shows no message.
    if (settlement == 1) CommonTip::show(texts::match("q_season_settlement"));
  } else if (model.lastSeasonInfoVo) {
    layers.pushSubLayer(
        make<QualifyingAniLayer>(*model.mainInfoVo, *model.lastSeasonInfoVo, QualifyingAniLayer::OpensHub));
  } else {
    layers.pushSubLayer(make<QualifyingLayer>(model.mainInfoVo));
    TipUtil::getInstance()->setQualifyingTip(0);
  }
}
