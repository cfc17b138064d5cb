/*
 * Decides where the way to the clan leads. open() checks the level and asks the server, and
 * clanInfoCb() pushes the clan's main screen or the one for players without a clan, handing the
 * answer on to it.
 */
#include "Scenes/Clans/Clan/ClanEntry.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Scenes/Clans/Clan/ClanMainLayer.h"
#include "Scenes/Clans/ClanSearch/ClanCreateLayer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

void ClanEntry::open() {
  // A player at level 59 gets the tip and no request is sent; level 60 is enough.
  if (user().teamInfo.getLevel() < kOpenLevel)
    CommonTip::show(texts::clanNew("not_open"));
  else
    request_.ask(this, &ClanEntry::clanInfoCb, &ClanModel::clanMain);
}

void ClanEntry::clanInfoCb(ClanModel& model) {
  LayerController& layers = *LayerController::getInstance();
  if (model.hasClan()) return layers.pushSubLayer(make<ClanMainLayer>(&model));
  // Clears the stored clan id, so that none remains from a former clan.
  ClanUserData::getInstance()->setCorpsId(0);
  layers.pushSubLayer(make<ClanCreateLayer>(&model));
}

bool ClanEntry::continueLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (!guide.isDue(lesson::kClan) || !guide.checkCurHelper(lesson::kClan)) return false;
  guide.checkHelpStep(lesson::kClan, 1, NewbieHelper::kNoPointer);
  return true;
}
