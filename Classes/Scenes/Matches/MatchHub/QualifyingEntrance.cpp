/*
 * Opens the season's screen with the received model, unless a settlement is reported.
 */
#include "Scenes/Matches/MatchHub/QualifyingEntrance.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"

void QualifyingEntrance::qualifyingInfoCb(QualifyingModel& model) {
  // Each value except 0 keeps the screen closed, but only 1 tells the user why.
  if (const int settlement = model.mainInfoVo->getSettlement()) {
    if (settlement == 1) CommonTip::show(texts::match("q_season_settlement"));
    return;
  }
  openScreen("QualifyingLayer", Ref<Object>(&model));
  if (!model.lastSeasonInfoVo) TipUtil::getInstance()->setQualifyingTip(0);
}
