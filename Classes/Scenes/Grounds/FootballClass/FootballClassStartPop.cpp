/*
 * Requests an opponent for rank_ and turns the accepted reply into a ClassDuel with both clubs,
 * the first question and the robot's answer. The duel is handed to the base class, and both clubs
 * are then shown with their stars as score.
 */
#include "Scenes/Grounds/FootballClass/FootballClassStartPop.h"

#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "Scenes/Grounds/FootballClass/ClassDuel.h"

void FootballClassStartPop::search() {
  start_.send(this, &FootballClassStartPop::onStartCb, &FootballClassModel::getKonwledgeInfo, rank_);
}

void FootballClassStartPop::onStartCb(FootballClassModel& model) {
  // A reply that is not accepted ends here, before a duel is made or posted.
  if (!accepts(model)) return;
  const auto duel = make<ClassDuel>();
  duel->questionNo = model.getQuestionNo();
  duel->own = model.mainInfo;
  duel->robot = model.robotInfo;
  duel->question = model.qaInfo;
  duel->robotAnswer = model.robotAnswerInfo;
  postWith(duel);
  const auto side = [](const FCMainInfoVo& club) {
    return Side{.name = classClubName(club, texts::ladder), .icon = classClubIcon(club), .score = club.getStar()};
  };
  for (const char* caption : {"score1", "score2"})
    panel().get<TextView>(caption)->setText(texts::ladder("footballClass_star"));
  showSides(side(duel->own), side(duel->robot));
}
