/*
 * Fills the widgets of a group form and reports taps to the screen that owns it. round_ is the
 * chosen round: roundTapped() changes it and calls onRound, while lead() changes it silently.
 * showMatch() keeps each match in matches_ and puts its place in the button's tag, by which
 * matchTapped() finds it again for onOpen. The form is held by reference and must outlive the
 * board.
 */
#include "Scenes/Countries/Shared/CupGroupBoard.h"

#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/text.h"

CupGroupBoard::CupGroupBoard(Widget& form, const CupGroupKind& kind) : form_(form), kind_(kind) {
  form.get<ImageView>("img_rank_title")->load("ls_rank_panel.png");
  form.get<ImageView>("img_light")->load("awaed_popTitle1.png");
  for (int round = 1; round <= kind.rounds; ++round) {
    // With 6 rounds, tabs 1 and 6 use pictures 1 and 2, and tabs 2 to 5 use pictures 3 and 4.
    const int first = round == 1 || round == kind.rounds ? 1 : 3;  // the outer tabs have round corners
    const std::string normal = formatted("main_rank_%dt.png", first),
                      chosen = formatted("main_rank_%dt.png", first + 1);
    auto* tab = form.get<Button>(formatted("btn%d", round));
    tab->load(normal, chosen, chosen);
    tab->setTag(round);
    tab->onTap(this, &CupGroupBoard::roundTapped);
  }
  // Goes through choose(), not roundTapped(), because the owner can set onRound only after
  // construction.
  choose(1);
}

void CupGroupBoard::showTable(const Dictionary<CupGroupVo>& byRank) {
  constexpr int kPlaces = 4;
  if (!byRank.count()) return;
  for (int rank = 1; rank <= kPlaces; ++rank) {
    auto* row = form_.get<ImageView>(formatted("img_rank%d", rank));
    const CupGroupVo* club = byRank.at(rank);
    // A rank without a club hides its row, so a group of three leaves the fourth row invisible.
    row->setVisible(club);
    if (!club) continue;
    row->load(club->getUid() == user().getUid() ? "tm_bg5.png" : "tm_bg6.png");
    row->get<ImageView>("img_club")->load(AuditUtil::getInstance()->getClubIcon(club->getIcon()));
    putName(*row->get<TextView>("lab_name"), kind_.nameOf(club->getTeamName(), club->getChannel(), club->getSid()));
    const auto show = [row](const char* name, int number) { row->get<TextView>(name)->setText(number); };
    show("lab_score", club->getScore());
    show("lab_win", club->getWin());
    show("lab_flat", club->getDraw());
    show("lab_fail", club->getFail());
    show("lab_goal", club->getGoal());
    show("lab_lost", club->getFumble());
    show("lab_margin", club->getClean());
  }
}

void CupGroupBoard::choose(int round) {
  if (round < 1 || round > kind_.rounds) return;
  round_ = round;
  // Every tab is enabled except the chosen one, so exactly one is disabled after each valid
  // choice.
  for (int tab = 1; tab <= kind_.rounds; ++tab) form_.get<Button>(formatted("btn%d", tab))->setEnabled(tab != round);
}

void CupGroupBoard::lead(int round, int group) {
  const std::pair wanted(group, round);
  // exchange() stores the new pair and returns the old one. After (group 20015, round 3), a player
  // who taps round 5 keeps it when the same pair comes again, but round 4 or another group moves
  // the tab.
  if (std::exchange(ledTo_, wanted) != wanted) choose(round);
}

void CupGroupBoard::roundTapped(Widget* tab) {
  choose(tab->tag());
  onRound(round_);
}

Widget& CupGroupBoard::matchPanel(int place) const { return *form_.get(formatted("node_match%d", place)); }

void CupGroupBoard::showMatch(int place, const Ref<CupMatchVo>& match, const std::string& title) {
  Widget& panel = matchPanel(place);
  auto* button = panel.get<Button>("bnt_yulan");
  if (!match) {
    // The old match stays in matches_, so the button must stop taking taps. Panel 1 stays visible
    // in any case, with its former texts.
    button->setTouchable(false);
    return panel.setVisible(place == 1 || !kind_.hidesSecond);
  }
  matches_[place - 1] = match;
  panel.setVisible(true);
  const auto showSide = [&](const char* side, const std::string& name, int icon) {
    putName(*panel.get<TextView>(formatted("lab_%s", side)), name);
    panel.get<ImageView>(formatted("img_%s", side))->load(AuditUtil::getInstance()->getClubIcon(icon));
  };
  showSide("atk", kind_.nameOf(match->getHomeName(), match->getHomeChannel(), match->getHomeSid()),
           match->getHomeIcon());
  showSide("def", kind_.nameOf(match->getVisitingName(), match->getVisitingChannel(), match->getVisitingSid()),
           match->getVisitingIcon());
  panel.get<TextView>("lab_title")->setText(title);
  panel.get<TextView>("lab_time")->setText(match->getMatchDate());

  // A server id below 1 marks a side that is not known yet. Such a match gets neither a score nor
  // a button, whatever its id is.
  const bool waits = kind_.waitsForSides && (match->getHomeSid() < 1 || match->getVisitingSid() < 1);
  // Id 25 counts as played and id 0 does not. Id -1 counts only if the kind sets unrecorded, and
  // then shows its score like a replayable match.
  const bool played = !waits && (match->getMatchId() > 0 || (kind_.unrecorded && match->getMatchId() < 0));
  auto* score = panel.get<PictureTextView>("lab_score");
  score->setText(played ? formatted("%d:%d", match->getHomeScore(), match->getVisitingScore()) : kNoScore);
  score->setY(waits ? 9 : 21);
  panel.get("lab_time")->setY(waits ? -40 : -16);
  const std::string pictures = played ? "ls_main_zk_%dt.png" : "ls_main_yl_%dt.png";
  button->load(formatted(pictures, 1), formatted(pictures, 2), formatted(pictures, 1));
  button->setTag(place);
  button->setVisible(!waits);
  button->setTouchable(!waits);
  button->onTap(this, &CupGroupBoard::matchTapped);
}

void CupGroupBoard::matchTapped(Widget* button) {
  // Places count from 1 and the array from 0, so tag 2 reads matches_[1].
  if (const Ref<CupMatchVo> match = matches_[button->tag() - 1]) onOpen(match);
}
