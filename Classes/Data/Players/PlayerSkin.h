#pragma once
#include "Data/Table.h"

// A skin of one player with up to two bonuses. For the types 1 to 3 the user's own choices replace the bonuses.
struct PlayerSkinVo : BaseObject {
  FIELD(int, Id)
  FIELD(int, Icon)  // id of the player it belongs to
  FIELD(int, BattleId)
  FIELD(int, Type)
  FIELD(std::string, Name)
  FIELD(std::string, Desc)
  FIELD(int, NeedNum)    // number of fragments needed
  FIELD(int, AddType1)   // attribute
  FIELD(int, AddValue1)  // percent
  FIELD(int, AddType2)
  FIELD(int, AddValue2)
  FIELD(int, JumpId)
};

class PlayerSkin : public Reader<PlayerSkin> {
 public:
  using Skins = Dictionary<PlayerSkinVo>;
  // These functions replace the dictionary's content. They give skins of type 3 the bonuses 5 and 2, whatever the table
  // says.
  void getPlayerSkinByPlayerId(int playerId, Skins& skins);  // by type
  void getPlayerSkinByType(int type, Skins& skins);          // by player id

  int getPlayerSkinCountByPlayerId(int playerId);
  void getPlayerSkinByPlayerIdAndType(int playerId, int type, PlayerSkinVo& skin);
  int getPlayerSkinTypeById(int id);
  void getPlayerSkinInfoById(int id, PlayerSkinVo& skin);
};
