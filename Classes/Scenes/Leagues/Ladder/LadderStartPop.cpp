/*
 * Asks the model to start a match and, if the answer is accepted, shows the attacking and the
 * defending role as the two sides of the pop.
 */
#include "Scenes/Leagues/Ladder/LadderStartPop.h"

#include "Scenes/Common/Labels/ServerName.h"
#include "Scenes/Leagues/Ladder/TierPicture.h"

MatchUpPop::Side ladderSide(const LadderRoleVo& role) {
  return {.name = nameWithServer(role.getName(), role.getChannel(), role.getSid()),
          .icon = formatted("%d.png", role.getIcon()),
          .score = role.getScore(),
          .rank = tierPicture(role.getRank())};
}

void LadderStartPop::search() { start_.send(this, &LadderStartPop::onStartCb, &MatchedLadderModel::startMatch); }

void LadderStartPop::onStartCb(MatchedLadderModel& model) {
  // The roles are dereferenced without a test, so accepts() has to come first.
  if (accepts(model)) showSides(ladderSide(*model.atkRoleVo), ladderSide(*model.defRoleVo));
}
