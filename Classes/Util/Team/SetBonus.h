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
  int club = 0;   // or country
  int value = 0;  // 1/10000 of every starter's power
  std::string name{};
  int youth = 0;  // the part of the value that youth and honour players bring

  std::string text(bool byCountry = false) const;  // for the plate; without a bonus, its caption
  bool marks(int playersClub) const { return value > 0 && playersClub == club; }
  bool operator==(const SetBonus&) const = default;
};

inline constexpr int kYouthBonusId = 22000;  // stands among the countries

// Who stands where, saved or not: 1 to 11 start, higher places are the bench, 0 is outside.
struct Placed {
  PlayerInstanceVo* player;
  int position;
  bool starts() const { return isStarter(position); }
};
using Arrangement = std::vector<Placed>;
Arrangement arrangementOf(const Dictionary<PlayerInstanceVo>& players);  // each at the position that he has

// The competitions count differently.
struct SetBonusRule {
  // Whose honour players stand in for named players of their club.
  enum class Honours { None, Starters, Squad };
  // When the largest group earns nothing, named players still may: those without a club, or those of any group, by the
  // first row that fits or by all of them.
  enum class Second { None, Clubless, FirstNamed, EveryNamed };

  bool specials = false;  // special players join a club; that is written into their records
  Honours honours = Honours::None;
  bool ownTies = false;  // the first tie goes to the later group, unless the own club has led; else ties change nothing
  Second second = Second::FirstNamed;
  bool byCountry = false;      // countries in place of clubs, with the youth bonus
  bool generalsFirst = false;  // 20888 stands before the clubs that no user can choose; that decides ties
  bool youth = false;          // the youth bonus with clubs too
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
