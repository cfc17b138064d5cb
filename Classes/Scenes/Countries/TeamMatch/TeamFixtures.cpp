/*
 * Converts team matches into the fixtures that the shared list draws, and sets the parts of a row
 * that are special to this league. A fixture keeps a reference to its match, from which the row's
 * button later gets its look.
 */
#include "Scenes/Countries/TeamMatch/TeamFixtures.h"

#include "Control/Doors.h"

Fixture fixtureOf(const TeamMatchVo& match) {
  constexpr int kOwn = 2;
  return {.home = {match.getHomeName(), match.getHomeUid(), match.getHomeIcon(), match.getHomeScore()},
          .away = {match.getVisitingName(), match.getVisitingUid(), match.getVisitingIcon(), match.getVisitingScore()},
          .id = match.getMatchId(),
          .matchId = match.getMatchId(),
          .played = match.getMatchId() >= 1,
          .own = match.getMyHomeSatus() == kOwn || match.getMyVisitingStatus() == kOwn,
          .time = match.getTime(),
          .date = match.getMatchDate()};
}

// Each fixture gets the same day as its week, and the keys of the dictionary are not used.
std::vector<Fixture> fixturesOf(const Dictionary<TeamMatchVo>& matches, int day) {
  std::vector<Fixture> fixtures;
  for (auto [place, match] : matches) {
    Fixture& fixture = fixtures.emplace_back(fixtureOf(match));
    fixture.stage.week = day;
    fixture.record = Ref<Object>(&match);
  }
  return fixtures;
}

void dressTeamRow(Widget& row, const Fixture& fixture) {
  if (fixture.own) row.add(make<ImageView>("t_title12.png"), 50, 83);
  if (const auto* match = as<TeamMatchVo>(fixture.record.get())) showViewButton(*row.get<Button>("replay"), *match);
}

// With id 0 the button is dim and dead. With id 7 and the match not over, the player's own match
// gets a live button, while a match of others gets a bright one that takes no tap. Once a known
// match is over, anyone can open it.
void showViewButton(Button& button, const TeamMatchVo& match) {
  constexpr int kOver = 2, kOwn = 2;
  const bool known = match.getMatchId() >= 1, over = match.getMatchEndStatus() == kOver,
             own = match.getMyHomeSatus() == kOwn || match.getMyVisitingStatus() == kOwn;
  if (!known || over)
    button.load("ls_main_zk_1t.png", "ls_main_zk_2t.png", "ls_main_zk_3t.png");
  else if (own)
    button.load("t_btn14_1t.png", "t_btn14_2t.png", "ls_main_zk_3t.png");
  else
    button.load("t_btn13_1t.png", "t_btn13_1t.png", "ls_main_zk_3t.png");
  button.setBright(known);
  button.setTouchable(known && (over || own));
}

// An id of 0 or less opens nothing, so callers may pass the id of a match that is not known yet.
void openTeamMatch(int matchId) {
  if (matchId > 0) openScreen("TeamMatchViewLayer", matchId);
}
