/*
 * Routes the answer about the season: a failure or a settlement opens no screen, a last season
 * opens the change of seasons, and otherwise the present season opens.
 */
#include "Scenes/Qualifying/QualifyingEntrance.h"

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Tips/TipUtil.h"

void QualifyingEntrance::qualifyingInfoCb(QualifyingModel& model) {
  if (CommonTip::showFailure(model)) return;
  if (const int settlement = model.mainInfoVo->getSettlement()) {
    // Other settlement values end here without a tip.
    if (settlement == 1) CommonTip::show(StringHelp::get("match.xml", "q_season_settlement"));
  } else if (model.lastSeasonInfoVo) {
    openScreen("QualifyingAniLayer", QualifyingSeasonChange{model.mainInfoVo, model.lastSeasonInfoVo});
  } else {
    openScreen("QualifyingLayer", model.mainInfoVo);
    TipUtil::getInstance()->setQualifyingTip(0);
  }
}
