/*
 * Shows a cup's final with its date, both clubs, the score and the winner. The constructor builds
 * the empty state, and setParam() fills it from the record stored under the key of the final. The
 * winner then decides the light, the name under the emblem, the place of the runner-up stamp and
 * whose preview the emblem offers.
 */
#include "Scenes/Leagues/Cups/CupFinal.h"

#include "Base/Texts.h"
#include "Model/Leagues/Cups/CupReader.h"
#include "Scenes/Common/Effects/ChampionLight.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Matches/Show/ReplayMatches.h"
#include "engine/scene/stage.h"

namespace {

constexpr TextKey kNoWinnerYet{texts::society, "wintext"};

}  // namespace

CupFinal::CupFinal(const char* emblem, float scale, float winnerY) {
  const Vec middle = stage::window().middle();
  date_ = add(make<TextView>("", 18.0f, Color{254, 140, 5}), 14, middle.y + 215);
  date_->setAnchor(0, 0.5f);
  date_->setOutline(colors::black, 2);
  add(make<ImageView>("so_guild_panel6.png"), middle + Vec{0, 44});
  light_ = add(make<ChampionLight>(), middle + Vec{0, 91});
  emblem_ = add(make<ImageView>(emblem), middle + Vec{0, 70});
  emblem_->setName("emblem");
  emblem_->setScale(scale);
  winner_ = add(make<TextView>(kNoWinnerYet.text(), 20.0f, colors::black), middle + Vec{0, winnerY});
  winner_->setName("winner");

  auto* panel = add(make<ImageView>("so_guild_panel7.png"), middle + Vec{0, -159});
  view_ = panel->add(make<Button>("cup_chakan_1t.png", "cup_chakan_2t.png", "cup_chakan_1t.png"), 0, -51.5f);
  view_->setName("replay");
  view_->onTap(this, &CupFinal::viewMatchBtnCallback);
  // There is no match to replay until setParam() has stored an id and set the button's state.
  view_->setEnabled(false);
  score_ = view_->add(make<TextView>("", 18.0f));
  home_ = addSide(*panel, "home", -139, -155);
  away_ = addSide(*panel, "away", 172, 155);
  stamp_ = panel->add(make<ImageView>("so_guild_status.png"));
  stamp_->setName("runner-up");
  stamp_->setVisible(false);
}

CupFinal::Side CupFinal::addSide(Widget& panel, const char* name, float nameX, float areaX) {
  const Side side{panel.add(make<FinalClub>(FinalClub::Look{}), nameX, 27),
                  panel.add(make<ImageView>("zx_mask.png"), areaX, 26)};
  // Shows an empty side, so that the panel is complete before setParam() brings the clubs.
  side.club->show({});
  side.area->setName(name);
  return side;
}

void CupFinal::setParam(const Dictionary<MatchCupZuxieVo>& matches) {
  const MatchCupZuxieVo* record = matches.at(cupReader::kFinalKey);
  if (!record) return;
  const Fixture match = fixtureOf(*record);
  // Kept for the replay button, whose callback gets no fixture.
  matchId_ = match.matchId;
  date_->setText(match.date + " " + match.time);
  showSide(home_, match.home);
  showSide(away_, match.away);
  // The button is lit as soon as one club is known but takes taps only under the same condition
  // that shows a score. Until then it carries the text for a match not yet played.
  view_->setBright(!match.home.name.empty() || !match.away.name.empty());
  view_->setTouchable(hasGoal(match));
  score_->setText(hasGoal(match) ? formatted("%d : %d", match.home.score, match.away.score) : texts::match("weisai"));
  showWinner(match);
}

void CupFinal::showSide(const Side& shown, const Fixture::Side& side) {
  shown.club->show(side);
  // A side without an icon hands over an empty uid in place of its own.
  preview_.offer(*shown.area, side.icon != 0 ? side.uid : "");
}

void CupFinal::showWinner(const Fixture& match) {
  const Fixture::Side* winner = winnerOfFinal(match);
  // This compares addresses, so winnerOfFinal() has to return a side of this very fixture and not
  // a copy.
  const bool homeWon = winner == &match.home;
  light_->shine(winner != nullptr);
  putName(*winner_, winner ? winner->name : kNoWinnerYet.text());
  stamp_->setVisible(winner != nullptr);
  // The stamp goes to the loser: to the away club if the home club won, otherwise to the home
  // club. Without a winner it also lands on the home club, but the line above has hidden it.
  stamp_->setPosition((homeWon ? away_ : home_).club->position());
  preview_.offer(*emblem_, winner ? (homeWon ? match.away : match.home).uid : "");
}

void CupFinal::viewMatchBtnCallback() { startLeaguePvpMatch(nullptr, matchId_); }
