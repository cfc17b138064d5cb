/*
 * Builds the backdrop shared by the championship's screens and turns a match record into the
 * Fixture that their lists and brackets draw.
 */
#include "Scenes/Leagues/CrossServer/CrossServerLook.h"

#include "Scenes/Common/Competition/CompetitionHome.h"
#include "engine/scene/stage.h"

namespace crossServer {

Node* addBackground(Node& screen) {
  auto* ground = screen.add(make<Sprite>("kf_bkg1.jpg"), Vec{stage::window().width / 2, stage::window().height}, -3);
  ground->setAnchor(0.5f, 1);
  return ground;
}

void addStageFrame(SubLayer& screen) {
  addBackground(screen);
  screen.add(make<ColorLayer>(Color{0, 0, 0, 100}), Vec{}, -2);
  addSeasonFrame(screen, "");
}

// A record counts as played once its match id is above 0. The names are copied without the server,
// so a caller that wants it has to apply clubWithServer() itself.
Fixture fixtureOf(const MatchKuafuVo& match) {
  return {
      .home = {match.getHomeName(), match.getHomeUid(), match.getHomeIcon(), match.getHomeScore(), match.getHomeSid()},
      .away = {match.getAwayName(), match.getAwayUid(), match.getAwayIcon(), match.getAwayScore(), match.getAwaySid()},
      .matchId = match.getMatchId(),
      .played = match.getMatchId() > 0,
      .own = match.getMyMatch() == 1,
      .time = match.getMatchTime(),
      .date = match.getMatchDate()};
}

}  // namespace crossServer
