#pragma once
#include <vector>

#include "Data/Competitions/TactialAdvanceData.h"
#include "Util/Power/Power.h"

// The buffs of the tactical campaign: the only thing that raises a power there. Buffs come as short texts, and each
// gives bonuses to attributes.
namespace tactical {

using Buffs = Dictionary<TacticalBuffVo>;  // by id
// Their smallest types: up to 3 they are the whole team's.
inline constexpr int kTeamTypes = 3, kTacticType = 4;

void complete(Buffs& buffs);                     // from the tables; levels and counts stay
const PlayerGrowTypeVo* playerTypeOf(int type);  // none: the tables have no such type of players

// What a buff, or several of one source, add to an attribute.
struct TacticalBuffAddVo : BaseObject {
  FIELD(int, BuffId)
  FIELD(int, MinType)
  FIELD(int, Type)  // of the attribute; 0: all
  FIELD(int, Level)
  FIELD(int, AddValue)
  FIELD(int, AddType)   // 1: points, 2: per mille
  FIELD(int, Position)  // 0: everybody; 8 goalkeeper, 4 defence, 2 midfield, 1 attack
  FIELD(int, GrowType)  // of the players; 0: any
  FIELD(int, BuffType)  // 2: it is taken off
};

// By attribute, kind, place, player type and source: what these have in common adds up.
using Bonuses = TextDictionary<TacticalBuffAddVo>;
enum Source { kTeam = 1, kPlayers = 2, kTactics = 3 };
void parseBuffAddData(const TacticalBuffVo& buff, Bonuses& bonuses, Source source);

// The five best among those that the types of the players in the lineup know: by their levels together, then by who
// stands first in the squad.
Buffs parseBatterPlayerBuffData(const Dictionary<PlayerInstanceVo>& players);

Buffs parsePlayerBuffData(std::string_view text);        // "id-level#...", of a player or his type
Buffs parsePlayerGetBuffAddData(std::string_view text);  // "id@level@count#...", those that still count
Buffs getLineupBuff(int formationId);

// What a player's bonuses add up to where he stands.
struct Added {
  power::Kinds<int> points{}, rates{};  // the rates are per mille
  int allPoints = 0, allRate = 0;
  void add(const Bonuses& bonuses, int line, int playerType);  // "line": of his place, as in a bonus; 0: off the pitch
};

// A team of the computer.
struct Opponent {
  TacticalRobotVo robot;
  Buffs buffs;                           // of the team; without those of its formation
  Buffs playerBuffs;                     // the best of its players
  Dictionary<PlayerInstanceVo> players;  // by player id
};
void getRobotPlayerData(int robotId, Opponent& opponent);
// What it is worth against a team of that value. "factor": the block's, per mille; "injured": its players with their
// wounds.
long long getRobotValue(int robotId, int factor, int teamValue, const Dictionary<PlayerInstanceVo>& injured);

}  // namespace tactical
