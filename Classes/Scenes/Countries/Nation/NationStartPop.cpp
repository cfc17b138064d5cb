/*
 * Turns a search into one request and its answer into two sides. search() sends startMatch, and
 * onStartCb() passes attacker and defender to showSides() once accepts() agrees to the model.
 */
#include "Scenes/Countries/Nation/NationStartPop.h"

#include "Scenes/Common/Labels/ServerName.h"
#include "Util/Phone/AuditUtil.h"

static MatchUpPop::Side nationClub(const LadderRoleVo& role) {
  return {.name = nameWithServer(role.getName(), role.getChannel(), role.getSid()),
          .icon = AuditUtil::getInstance()->getClubIcon(role.getIcon()),
          .score = role.getScore()};
}

void NationStartPop::search() { start_.send(this, &NationStartPop::onStartCb, &NationModel::startMatch); }

void NationStartPop::onStartCb(NationModel& model) {
  if (accepts(model)) showSides(nationClub(*model.attacker), nationClub(*model.defender));
}
