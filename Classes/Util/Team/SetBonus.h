#pragma once
#include <string>
#include <vector>

#include "Data/Records/PlayerInstanceVo.h"
#include "engine/base/dictionary.h"

// The bonus for fielding many players of one club or country, or the players that a row of its table names:
//
//   const SetBonus bonus = setBonusOf(arrangementOf(players), {.honours = SetBonusRule::Honours::Squad});
//   plate->setText(bonus.text());  // "皇家 +5.0%"
struct SetBonus {
  int count = 0;  // starters of that club
  int club = 0;   // or the country
  int value = 0;  // 1/10000 of every starter's power
  std::string name{};
  int youth = 0;  // the part of the value that comes from youth and honour players

  std::string text(bool byCountry = false) const;  // for the plate in the lineup; without a bonus, the plate's caption
  bool marks(int playersClub) const { return value > 0 && playersClub == club; }
  bool operator==(const SetBonus&) const = default;
};

inline constexpr int kYouthBonusId = 22000;  // used in place of a country's id

// A player and his position in a lineup, which need not be saved: 1 to 11 start, higher numbers are the bench, 0 is
// outside.
struct Placed {
  PlayerInstanceVo* player;
  int position;
  bool starts() const { return isStarter(position); }
};
using Arrangement = std::vector<Placed>;
Arrangement arrangementOf(const Dictionary<PlayerInstanceVo>& players);  // each player at his present position

// The rules in which the competitions differ.
struct SetBonusRule {
  // Which honour players can replace named players of their club.
  enum class Honours { None, Starters, Squad };
  // What can earn a bonus if the largest group earns nothing: players whom a row of the bonus table names. Clubless:
  // only players without a club. FirstNamed: only the first row that fits counts. EveryNamed: all rows that fit count.
  enum class Second { None, Clubless, FirstNamed, EveryNamed };

  bool specials = false;  // special players join a club; that is written into their records
  Honours honours = Honours::None;
  // Which group wins if two have the same number of players. False: always the earlier one. True: at the first tie the
  // later one, unless the user's own club has been in the lead before.
  bool ownTies = false;
  Second second = Second::FirstNamed;
  bool byCountry = false;      // countries in place of clubs, with the youth bonus
  bool generalsFirst = false;  // the club 20888 comes before the clubs that no user can choose, which decides ties
  bool youth = false;          // the youth bonus also counts with clubs
  bool wholePercents = false;  // powers rise by whole percents: 250 counts as 200

  int counted(int value) const { return wholePercents ? value / 100 * 100 : value; }
};
inline constexpr SetBonusRule kClubSetBonus{.specials = true,
                                            .honours = SetBonusRule::Honours::Starters,
                                            .ownTies = true,
                                            .second = SetBonusRule::Second::None,
                                            .generalsFirst = true};

SetBonus setBonusOf(const Arrangement& players, const SetBonusRule& rule);  // the own club is the user's
SetBonus setBonusOf(const Arrangement& players, const SetBonusRule& rule, int ownClub);
