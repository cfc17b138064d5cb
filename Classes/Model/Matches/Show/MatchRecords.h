#pragma once
#include <optional>
#include <vector>

#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// One line of the commentary.
struct ActionVo : BaseObject {
  FIELD(int, Time)   // second of the match
  FIELD(int, ActId)  // chooses the text, and whether it is a goal
  FIELD(int, ActPlayerId)
  FIELD(bool, Home)
  std::vector<int> args;  // players and skills that the text names, in its order
};

struct RoundVo : BaseObject {
  FIELD(int, RoundId)    // from 25 on: penalties
  FIELD(int, RoundType)  // 1 home, 2 away, 0: by the id
  std::vector<Ref<ActionVo>> actions;
};

struct MatchJinqiuVo : BaseObject {  // a goal
  FIELD(int, Type)                   // 1 home, 2 away
  FIELD(int, Time)
  FIELD(int, PlayerId)
};

struct MatchStatisticsVo : BaseObject {
  FIELD(int, AtkKongqiu)    // possession
  FIELD(int, AtkShemen)     // shots
  FIELD(int, AtkShezheng)   // shots on target
  FIELD(int, AtkZhugong)    // assists
  FIELD(int, AtkQiangduan)  // steals
  FIELD(int, AtkPujiu)      // saves
  FIELD(int, AtkVs)
  FIELD(int, DefKongqiu)
  FIELD(int, DefShemen)
  FIELD(int, DefShezheng)
  FIELD(int, DefZhugong)
  FIELD(int, DefQiangduan)
  FIELD(int, DefPujiu)
  FIELD(int, DefVs)
  std::vector<Ref<MatchJinqiuVo>> goals;
};

// One team, as far as the answer tells of it. The screens know where a mode shows the player's own club instead.
struct MatchSide {
  std::string nickName;  // the club's
  std::string teamName;  // from the head of the log
  std::string uid;
  int icon = 0, score = 0, formation = 0, privilege = 0, leagueRank = 0;
  Dictionary<PlayerInstanceVo> players;  // by place, 1 to 11
  bool isTold = false;                   // the answer lists them; else the home side is the player's own eleven
  long long woundPid = 0;                // the card that got injured
  int woundPlayerId = 0, woundType = 0;
  std::string woundName;
  int woundNum = 0;  // which text tells it
};

// What a reviewed legend's match paid.
struct ReviewAwardVo : BaseObject {
  FIELD(int, SuccessNum)
  FIELD(int, OneAward)
  FIELD(int, AllNum)
  FIELD(int, Multiple)  // hundredths
  FIELD(int, ZnbAward)
  FIELD(int, IsFirst)  // 1: sweeps are open from now on
  FIELD(int, Fall)     // 1: there is an award to show
};

// What a match has brought. Each mode fills what its result shows.
struct MatchGains {
  int stars = 0, experience = 0, coin = 0;
  int points = 0;       // in the mode's ranking; the elite clubs' prestige
  int props = 0;        // the second number: ladder and stars goods, stadium contribution, peak goals, history count
  int activityNum = 0;  // what an event has doubled (1 experience, 2 coin); the world rank's factor
  int boss = 0;         // not 0: one of the cards is drawn
  std::optional<bool> isWon{};  // whatever the score, if the answer tells it
  ReviewAwardVo review{};
  using Drops = std::vector<Ref<GoodsExVo>>;
  Drops drops{};
  std::vector<Ref<PlayerInstanceVo>> cards{};  // the first is the one that is drawn

  int oldLevel = 0;  // the launcher notes these two
  long long oldTotal = 0;
  int newLevel = 0, tili = 0, jingli = 0, yinji = 0;  // what the team has now
  long long newTotal = 0, totalCoin = 0;
};
