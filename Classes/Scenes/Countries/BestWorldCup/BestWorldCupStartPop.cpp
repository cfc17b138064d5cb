/*
 * Looks for an opponent and shows both sides. search sends startMatch, and onStartCb converts the
 * two roles of the response with ladderSide, but only if accepts lets the response through.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupStartPop.h"

#include "Base/Texts.h"
#include "Scenes/Leagues/Ladder/LadderStartPop.h"

// The scores belong to countries here, which needs a longer caption.
bool BestWorldCupStartPop::init() {
  // The loop below needs panel(), so the base's init has to succeed first.
  if (!MatchUpPop::init()) return false;
  for (const char* name : {"score1", "score2"}) {
    auto* score = panel().get<TextView>(name);
    score->setText(texts::ladder("country_score"));
    score->setX(score->position().x + 20);
  }
  return true;
}

void BestWorldCupStartPop::search() {
  start_.send(this, &BestWorldCupStartPop::onStartCb, &BestWorldCupModel::startMatch);
}

void BestWorldCupStartPop::onStartCb(BestWorldCupModel& model) {
  if (accepts(model)) showSides(ladderSide(*model.atkRoleVo), ladderSide(*model.defRoleVo));
}
