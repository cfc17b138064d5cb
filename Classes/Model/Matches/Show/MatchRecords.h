#pragma once
#include <optional>
#include <vector>

#include "Data/Records/GoodsExVo.h"
#include "Data/Records/PlayerInstanceVo.h"

// A line of the commentary.
struct ActionVo : BaseObject {
  FIELD(int, Time)   // time in the match, in seconds
  FIELD(int, ActId)  // number of the line's text; also decides whether it is a goal
  FIELD(int, ActPlayerId)
  FIELD(bool, Home)
  std::vector<int> args;  // ids of the players and skills for the gaps in the text, in this order
};

struct RoundVo : BaseObject {
  FIELD(int, RoundId)    // 25 and above: penalties
  FIELD(int, RoundType)  // attacking side; 1: home, 2: away, 0: home if RoundId is odd, else away
  std::vector<Ref<ActionVo>> actions;
};

struct MatchJinqiuVo : BaseObject {  // a goal
  FIELD(int, Type)                   // side that has scored; 1: home, 2: away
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

// One of the two teams, with the values that the response has. Some screens show the user's own club instead.
struct MatchSide {
  std::string nickName;  // name of the club
  std::string teamName;  // name of the team, from the response's member "matchLog"
  std::string uid;
  int icon = 0, score = 0, formation = 0, privilege = 0, leagueRank = 0;
  Dictionary<PlayerInstanceVo> players;  // by position, 1 to 11
  bool hasPlayers = false;  // whether the response had the players; if not, the home team is the user's own lineup
  long long woundPid = 0;   // id of the card that was injured; 0: no injury
  int woundPlayerId = 0, woundType = 0;
  std::string woundName;
  int woundNum = 0;  // number of the text about the injury
};

// The gains of a match or a sweep in the legend review.
struct ReviewAwardVo : BaseObject {
  FIELD(int, SuccessNum)
  FIELD(int, OneAward)
  FIELD(int, AllNum)
  FIELD(int, Multiple)  // in hundredths
  FIELD(int, ZnbAward)
  FIELD(int, IsFirst)  // 1: sweeps are possible from now on
  FIELD(int, Fall)     // 1: there is an award to show
};

// The gains of a match. Each competition only fills the values that its result shows.
struct MatchGains {
  int stars = 0, experience = 0, coin = 0;
  int points = 0;  // points in the competition's ranking; for the elite clubs: prestige
  // A second gain beside the points. Each competition uses it for something else, such as goods, goals or history.
  int props = 0;
  // Bits of what an event has doubled (1: experience, 2: coins); in the world rank: the factor of the points.
  int activityNum = 0;
  int boss = 0;                 // not 0: the user draws one of the cards
  std::optional<bool> isWon{};  // result from the response, if it has one; else the score decides
  ReviewAwardVo review{};
  using Drops = std::vector<Ref<GoodsExVo>>;
  Drops drops{};
  std::vector<Ref<PlayerInstanceVo>> cards{};  // the first is the card that the user gets

  int oldLevel = 0;  // level before the match; set by MatchCommon, as is oldTotal
  long long oldTotal = 0;
  int newLevel = 0, tili = 0, jingli = 0, yinji = 0;  // values of the team after the match
  long long newTotal = 0, totalCoin = 0;
};
