#pragma once
#include <array>

#include "Model/Matches/Show/MatchModel.h"
#include "Scenes/Common/Pops/ShortagePops.h"

class NewMatchResultScene;
class Scene;

// The names that a screen of a match shows for a team. "below" is the second name, in the line below.
struct TeamNames {
  // Nick: the club's name in the response. Log: the team's name in its member "matchLog". Title: the opponent's name on
  // the screen that has started the match.
  enum From { Nothing, Nick, Log, Title, OwnClub, OwnTeam };
  From name, below = Nothing;
};
using ShownNames = std::array<TeamNames, 3>;  // names before the kick-off, above the commentary, and in the result

namespace names {
using enum TeamNames::From;
inline constexpr ShownNames kOwnClub{{{OwnClub, OwnTeam}, {OwnClub, OwnTeam}, {OwnClub}}};
inline constexpr ShownNames kClub{{{Nick, Log}, {Nick, Log}, {Nick}}};
inline constexpr ShownNames kTeam{{{Log}, {Log}, {Log}}};
inline constexpr ShownNames kTitle{{{Title}, {Title}, {Log}}};
}  // namespace names

// Shows stars, experience, coins and goods in the result.
void showPay(NewMatchResultScene& result, const MatchGains& gains);

// How one kind of match differs from the others. MatchCommon.h has an example.
struct MatchKind {
  const char* luaTypeName = "";
  // Native: the native scenes play the match even if the response names the scripts. Scripts: only the scripts play it;
  // without them nothing is played.
  enum Player { Anyone, Native, Scripts } player = Anyone;
  // The totals that are copied from the model's gains to the team. Team: level, experience, coins and stamina.
  enum Totals { None, Team, TeamAndYinji, TeamButTili, Jingli } totals = None;
  // A sweep is not played. Its result is shown over the screen, or by the screen itself (ScreensOwn). Repeatable: a
  // button below the result starts another sweep. InTheMiddle: the only button is in the middle.
  enum Sweep { NoSweep, Repeatable, Plain, InTheMiddle, ScreensOwn } sweep = NoSweep;
  // What follows a failure: the server's text, a call of "done", or both in this order.
  enum Failure { TextOnly, TextAndCall, CallAndText, CallOnly } failure = TextOnly;
  int calledWith = 0;                     // with this error code, the text is shown and "done" is called
  int shortage = 0;                       // with this error code, the missing stamina or energy is offered for sale
  OutOfMoneyPop::From moneyPop{};         // offers diamonds if there are too few; Elsewhere: only the message
  bool coinToo = false;                   // also offers coins after code 305
  bool calledOnDone = true;               // "done" is called after a success
  void (*brings)(MatchModel&) = nullptr;  // applies further gains after a success, even if the screen was closed

  // ---- in the native scenes
  ShownNames home = names::kOwnClub, away = names::kClub;
  // The clubs that get the goods of the response. Winners: those that have won or drawn. They get no coins or stamina
  // from the goods, since the totals include both.
  enum Goods { Everybody, Winners, Nobody } goods = Everybody;
  // Adds this kind's gains to the result; null: the match ends without a result.
  void (*result)(NewMatchResultScene& result, const MatchGains& gains) = &showPay;
  const char *won = nullptr, *lost = nullptr;  // pictures that replace "win", "draw" and "loss"
  bool advises = true;                         // gives advice after a loss
  const char* ended = nullptr;                 // notification that is posted when the user closes the result
  Ref<Scene> (*next)() = nullptr;              // scene that replaces the one that has started the match
  // AfterAMoment only holds for new teams; others can skip at once
  enum Skip { AfterAMoment, AtOnce, Never } skip = AfterAMoment;
  bool showsCrest = true;  // shows the opponent's crest above the commentary
  bool marksAll = true;    // a team without a privilege gets the mark of the lowest one
};
