#pragma once
#include <vector>

#include "Data/Competitions/TactialAdvanceData.h"
#include "Util/Power/Power.h"

// The buffs of the tactical campaign, where nothing else raises a power. Buffs are sent as short texts, and each adds
// bonuses to attributes.
namespace tactical {

using Buffs = Dictionary<TacticalBuffVo>;  // by id
// Values of a buff's MinType: up to 3 it belongs to the whole team, 4 is a tactic.
inline constexpr int kTeamTypes = 3, kTacticType = 4;

void complete(Buffs& buffs);                     // adds the values of the tables; levels and counts stay
const PlayerGrowTypeVo* playerTypeOf(int type);  // null: the tables have no such type of players

// The bonus of a buff, or of several buffs from one source, for an attribute.
struct TacticalBuffAddVo : BaseObject {
  FIELD(int, BuffId)
  FIELD(int, MinType)
  FIELD(int, Type)  // kind of the attribute; 0: all
  FIELD(int, Level)
  FIELD(int, AddValue)
  FIELD(int, AddType)   // 1: points, 2: per mille
  FIELD(int, Position)  // 0: any; 8 goalkeeper, 4 defence, 2 midfield, 1 attack
  FIELD(int, GrowType)  // type of the players; 0: any
  FIELD(int, BuffType)  // 2: the value is subtracted
};

// By attribute, kind, position, player type and source. Bonuses with the same key are added up.
using Bonuses = TextDictionary<TacticalBuffAddVo>;
enum Source { kTeam = 1, kPlayers = 2, kTactics = 3 };
void parseBuffAddData(const TacticalBuffVo& buff, Bonuses& bonuses, Source source);

// Returns the five best buffs that the player types in the lineup have. Those with the highest sum of levels come
// first, then those whose players are first in the squad.
Buffs parseBatterPlayerBuffData(const Dictionary<PlayerInstanceVo>& players);

Buffs parsePlayerBuffData(std::string_view text);  // from "id-level#...", for a player or his type
// From "id@level@count#...", without buffs whose count is used up.
Buffs parsePlayerGetBuffAddData(std::string_view text);
Buffs getLineupBuff(int formationId);

// The sum of a player's bonuses at his position.
struct Added {
  power::Kinds<int> points{}, rates{};  // the rates are per mille
  int allPoints = 0, allRate = 0;
  // "line": that of his position, as in TacticalBuffAddVo; 0: off the pitch
  void add(const Bonuses& bonuses, int line, int playerType);
};

// A team of the computer.
struct Opponent {
  TacticalRobotVo robot;
  Buffs buffs;                           // buffs of the team, without those of its formation
  Buffs playerBuffs;                     // the best of its players
  Dictionary<PlayerInstanceVo> players;  // by player id
};
void getRobotPlayerData(int robotId, Opponent& opponent);
// Returns the power of a robot against a team of this value. "factor": that of the block, in per mille; "injured": the
// robot's players with their injuries.
long long getRobotValue(int robotId, int factor, int teamValue, const Dictionary<PlayerInstanceVo>& injured);

}  // namespace tactical
