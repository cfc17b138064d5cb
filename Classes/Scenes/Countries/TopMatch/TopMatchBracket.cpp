/*
 * Fills the fourteen places of a bracket from up to seven matches and reports taps on them. Places
 * and matches are tied by arithmetic: match n owns the places 2n - 1 for the home side and 2n for
 * the visiting side. The constructor tags the places, show() uses the rule in one direction and a
 * tap in the other.
 */
#include "Scenes/Countries/TopMatch/TopMatchBracket.h"

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/TopMatch/TopMatchTexts.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

bool playsIn(const std::string& uid, const TopMatchMatchVo& match) {
  return uid == match.getHomeUid() || uid == match.getVisitingUid();
}

TopMatchBracket::TopMatchBracket(Widget& form) : form_(form) {
  constexpr int kPlaces = 14;
  for (int place = 1; place <= kPlaces; ++place) {
    // The layout has to contain match1 to match14. The tag lets one callback serve them all.
    Widget* ground = form_.get(formatted("match%d", place))->get("img_bg");
    ground->setTag(place);
    ground->onTap(this, &TopMatchBracket::matchInfoClick);
  }
}

void TopMatchBracket::show(const Dictionary<TopMatchMatchVo>& matches) {
  matches_ = matches;
  for (auto [number, match] : matches_) {
    // Match 3 fills the places 5 (home) and 6 (visiting).
    const int home = static_cast<int>(2 * number - 1);
    showSide(home, match);
    showSide(home + 1, match);
  }
}

void TopMatchBracket::showSide(int place, const TopMatchMatchVo& match) {
  constexpr int kFirstRound = 8, kSecondRound = 12;
  const bool home = place % 2, known = match.getHomeSid() > 0;
  // A side can only win once the match has an id. At 2:1 homeHasWon() is true, which equals home
  // for the odd place and differs for the even one.
  const bool won = known && match.getMatchId() > 0 && homeHasWon(match) == home;
  Widget& slot = *form_.get(formatted("match%d", place));
  const std::string& name = home ? match.getHomeName() : match.getVisitingName();
  putName(*slot.get<TextView>("lab_name"),
          !known ? name
          : home ? topMatchSide(name, match.getHomeChannel(), match.getHomeSid())
                 : topMatchSide(name, match.getVisitingChannel(), match.getVisitingSid()));
  slot.get("img_win")->setVisible(won);
  slot.get("img_xwyd")->setVisible(!known);
  auto* icon = slot.get<ImageView>("img_icon");
  icon->setVisible(known);
  if (known) icon->load(AuditUtil::getInstance()->getClubIcon(home ? match.getHomeIcon() : match.getVisitingIcon()));
  auto* line = slot.get<ImageView>("img_line");
  // Places 1 to 8 and 9 to 12 have different pictures for their lines. The line of 13 and 14 stays
  // as the layout has it.
  if (place <= kFirstRound)
    line->load(won ? "tm_line2.png" : "tm_line1.png");
  else if (place <= kSecondRound)
    line->load(won ? "tm_line4.png" : "tm_line3.png");
}

int TopMatchBracket::firstMatch(int round, const Dictionary<TopMatchMatchVo>& matches) {
  // The index is the round. In round 2 a player of match 6 gets 6, and one who plays in neither
  // match gets 5.
  constexpr struct { int first, last; } kRounds[] = {{1, 4}, {1, 4}, {5, 6}, {7, 7}, {7, 7}};
  if (round < 0 || round >= static_cast<int>(std::size(kRounds))) return 0;
  for (int number = kRounds[round].first; number <= kRounds[round].last; ++number)
    if (const TopMatchMatchVo* match = matches.at(number); match && playsIn(user().getUid(), *match)) return number;
  return kRounds[round].first;
}

void TopMatchBracket::matchInfoClick(Widget* place) {
  // The reverse of show(): the places 5 and 6 both give match 3. Without a match in the data the
  // tap does nothing.
  if (TopMatchMatchVo* match = matches_.at((place->tag() + 1) / 2)) onMatch(Ref<TopMatchMatchVo>(match));
}
