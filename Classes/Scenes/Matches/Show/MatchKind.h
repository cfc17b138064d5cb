#pragma once
#include <array>

#include "Model/Matches/Show/MatchModel.h"
#include "Scenes/Common/Pops/ShortagePops.h"

class NewMatchResultScene;
class Scene;

// What a screen of a match calls a team; the second name stands below the first.
struct TeamNames {
  // Nick: the club, as the answer calls it. Log: the team, from the head of the match's log. Title: the opponent, as
  // the starting screen calls him.
  enum From { Nothing, Nick, Log, Title, OwnClub, OwnTeam };
  From name, below = Nothing;
};
using ShownNames = std::array<TeamNames, 3>;  // before the kick-off, over the commentary, in the result

namespace names {
using enum TeamNames::From;
inline constexpr ShownNames kOwnClub{{{OwnClub, OwnTeam}, {OwnClub, OwnTeam}, {OwnClub}}};
inline constexpr ShownNames kClub{{{Nick, Log}, {Nick, Log}, {Nick}}};
inline constexpr ShownNames kTeam{{{Log}, {Log}, {Log}}};
inline constexpr ShownNames kTitle{{{Title}, {Title}, {Log}}};
}  // namespace names

// Stars, experience and coin, and the goods.
void showPay(NewMatchResultScene& result, const MatchGains& gains);

// What sets one kind of match apart from the others; MatchCommon.h has an example.
struct MatchKind {
  const char* luaTypeName = "";
  // Native: also when the answer asks for the scripts. Scripts: when it does not, nothing is played.
  enum Player { Anyone, Native, Scripts } player = Anyone;
  // Which totals of the model's gains become the team's. Team: level, experience, coin and stamina.
  enum Totals { None, Team, TeamAndYinji, TeamButTili, Jingli } totals = None;
  // A sweep is not played: its result lies over the screen, or is the screen's to show. Repeatable: a button below it
  // asks for another one. InTheMiddle: there stands its only button.
  enum Sweep { NoSweep, Repeatable, Plain, InTheMiddle, ScreensOwn } sweep = NoSweep;
  // What follows a failure: the server's text, the call back, or both in this order.
  enum Failure { TextOnly, TextAndCall, CallAndText, CallOnly } failure = TextOnly;
  int calledWith = 0;                     // this one code is followed by text and call back
  int shortage = 0;                       // with this code the missing stamina or energy is offered for sale
  OutOfMoneyPop::From moneyPop{};         // offers diamonds when they are short; Elsewhere: only the message
  bool coinToo = false;                   // and coin after 305
  bool calledOnDone = true;               // after a good answer
  void (*brings)(MatchModel&) = nullptr;  // what else a good answer changes, whether or not the screen is still there

  // ---- as the native scenes show it
  ShownNames home = names::kOwnClub, away = names::kClub;
  // Who gets the goods that the answer has brought. Winners: a draw is enough, and coin and stamina are in the totals.
  enum Goods { Everybody, Winners, Nobody } goods = Everybody;
  // Adds to the result what this kind brings; none: the match ends without a result.
  void (*result)(NewMatchResultScene& result, const MatchGains& gains) = &showPay;
  const char *won = nullptr, *lost = nullptr;  // pictures, in place of "win", "draw" and "loss"
  bool advises = true;                         // after a loss, how to get stronger
  const char* ended = nullptr;                 // is posted when he ends the result
  Ref<Scene> (*next)() = nullptr;              // follows in place of the scene that started the match
  enum Skip { AfterAMoment, AtOnce, Never } skip = AfterAMoment;  // for new teams; the others skip at once
  bool showsCrest = true;                                         // the opponent's, over the commentary
  bool marksAll = true;  // a team without a privilege gets the mark of the lowest one
};
