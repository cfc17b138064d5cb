#pragma once
#include "Data/Growth/PlayerGrowType.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/ReformItemVo.h"

// A block on a map of the tactical campaign. The server decides what the hero meets there.
struct TacticalMapBlockVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, BlockNo)
  FIELD(std::string, AdjacentPoint)  // ids of the neighbouring blocks: "id#id"
  FIELD(std::string, RearPoint)      // ids of blocks in the next row that this one opens
  FIELD(int, BlockType)              // type of the event
  FIELD(int, RobotParam)             // strength of the computer's team, per mille
  FIELD(int, RentParam)
  FIELD(int, BlockLayer)  // row
  FIELD(bool, IsWalk)
  FIELD(int, EventVisible)
  FIELD(int, RobotId)
  FIELD(std::string, OptItem)
  FIELD(int, RobotMorale)
  FIELD(long long, RobotValue)
  FIELD(int, SelectBuff)
  FIELD(int, BuffNum)
  Dictionary<PlayerInstanceVo> robotPlayers;
};

struct TacticalEventVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, Icon)
  FIELD(int, Recovery)  // percent
  FIELD(int, Visible)   // not 0: shown before the hero arrives
};

struct TacticalBuffVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, MinType)
  FIELD(int, BuffType)
  FIELD(std::string, Name)
  FIELD(std::string, Text)
  FIELD(int, Icon)
  FIELD(int, Position)
  FIELD(int, GrowType)
  FIELD(std::string, BaseAttr)   // bonuses at level 1: "attribute-kind-value#..."
  FIELD(std::string, LevelAttr)  // bonuses for each further level
  FIELD(int, EffectNum)
  FIELD(int, BuffLevel)
  FIELD(int, AddPerCent)
};

// A team of the computer.
struct TacticalRobotVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Icon)
  FIELD(std::string, Name)
  FIELD(std::string, Text)
  FIELD(std::string, TeamName)
  FIELD(std::string, NickName)
  FIELD(int, Club)
  FIELD(int, TeamIcon)
  FIELD(int, FormatId)
  FIELD(std::string, PlayerStr)  // "player-type#player-type"
  FIELD(std::string, Buff)       // groups of three numbers: "1@2@3#..."
};

// The tactical campaign.
class TactialAdvanceData : public Reader<TactialAdvanceData> {
 public:
  void getAllBlockByMapId(Dictionary<TacticalMapBlockVo>& blocks, int mapId);
  void getAllEventData(Dictionary<TacticalEventVo>& events);  // by type
  // Fills in the buffs that the dictionary has, and adds the others with level 1.
  void getBuffDataBuyStr(std::string_view ids, Dictionary<TacticalBuffVo>& buffs);
  void getBuffDataByPlayerType(int type, TacticalBuffVo& buff);

  using Cards = Dictionary<PlayerInstanceVo>;  // by player id
  // Adds the cards of the listed players. Without ids, adds all players who can be recruited, and returns their ids as
  // such a list.
  std::string getAllRecruitPlayerData(Cards& cards, std::string_view ids);
  // Fills in name, club and picture of cards in the dictionary.
  void getMyRecruitPlayerData(Cards& cards, std::string_view ids);
  void getTacticalPlayerInfoById(int playerId, PlayerInstanceVo& card);
  // The keys are types. These are shared records that must not be changed.
  void getAllHonourPlayerGrowType(Dictionary<PlayerGrowTypeVo>& types);
  void getReformItemName(std::string_view types, Dictionary<ReformItemVo>& names);
  void getRobotInfoById(int id, TacticalRobotVo& robot);
  std::string getRobotDescByIcon(int icon);

 private:
  void playAsType(PlayerInstanceVo& card);
  const Dictionary<PlayerGrowTypeVo>& types();
  config::Kept<Dictionary<PlayerGrowTypeVo>> types_;
};
