#pragma once
#include "Data/Items/FightSpiritData.h"
#include "Data/Lineup/SubPos.h"
#include "Data/Records/ClothInfoVo.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/Power.h"
#include "Util/Team/Squad.h"
#include "Util/Team/WornGear.h"
#include "engine/base/single.h"

// The line-up of another competition than the club's own. Squad.h says what a competition adds.
class SquadData : public Object, public Squad {
 public:
  SquadData();
  ~SquadData() override;
  static const std::vector<SquadData*>& all();  // those that have been made

  virtual void purgeSelf();      // at a logout, too
  void updatePlayerBattleDic();  // with the set bonus, where something has changed

  FIELD(int, FormationId)
  FIELD(int, ClubId)                                       // whose kits it wears
  FIELD(int, PlayerSyncFlag, 1)                            // 1: the answer that brings its players is wanted (again)
  FIELD(int, PlayerBattleSyncFlag, 1)                      // 1: the lineup has to be put together again
  Dictionary<PlayerInstanceVo> playerDic;                  // instance id
  Dictionary<PlayerInstanceVo> playerBattleDic;            // lineup position
  Dictionary<EquipmentInstanceVo> equipmentDic;            // instance id
  Dictionary<Dictionary<EquipRemouldVo>> equipRemouldDic;  // instance id, then slot 1-5
  Dictionary<Dictionary<Box<long long>>> equipSoulDic;     // host's instance id, then slot: the soul's id
  Dictionary<FightSpiritVo> fightSpiritDic;
  Dictionary<SubPosVo> subPositionDic;  // the bench; left empty, all places of the table are open
  ClothInfoVo clothInfo;
  IntDictionary clothAddDic;  // kit bonus kind: tenths of a percent
  SetBonus setBonus;

  // ---- what the owners of its players have made of them
  struct Owners {
    bool lendersBond = true;  // a lent player has the bond with his lender; else each has only that with his owner
    bool skinsById = false;   // remoulds of skins stand under the player's id alone, whoever owns him
  };
  virtual Owners owners() const { return {}; }
  TextDictionary<PlayerFetterItemVo> playerFetterDic;     // "player id-owner"
  TextDictionary<Dictionary<ReformUserVo>> reformAddDic;  // "card id-owner", then (type, first value)
  TextDictionary<Box<int>> skinReformDic;                 // "owner-player-skin-type"
  Dictionary<HonourPlayerVo> honorPlayerDic;              // honour id
  const PlayerFetterItemVo* favourOf(const Player& player) const;
  int favourLevel(const Player& player) const;  // 0 without a bond
  power::Kinds<int> skinPercents(const Player& player) const;
  virtual double getPercentByCloth(const Player& player) const;
  void calcClothAddValue();  // from the club's kits, for the one that this squad wears

  // ---- players of the club, as copies
  void addClubPlayers();  // those who are not here yet, outside the lineup
  // The club's own bonuses or one of its players have changed.
  virtual void clubChanged();
  virtual void clubPlayerChanged(const Player& owned);
  virtual void clubPlayerLeft(const Player& owned);

  Players& players() override { return playerDic; }
  Players& lineup() override { return updatePlayerBattleDic(), playerBattleDic; }
  const Dictionary<SubPosVo>& benchPlaces() override;
  int formation() const override { return getFormationId(); }
  bool isStale() const override { return getPlayerSyncFlag() != 0; }
  Kit kit() const override { return {getClubId(), clothInfo.getDebrisId()}; }
  SetBonus bonus() override { return updatePlayerBattleDic(), setBonus; }
  SetBonusRule bonusRule() const override { return {}; }
  void recompute() override;

 protected:
  Player* copyOf(const Player& owned);  // who may be the record itself; none: he is not here
  WornGear wornGear() { return {equipmentDic, equipSoulDic, fightSpiritDic}; }
  // What the relations with worn equipment add, and the kit; nothing outside the lineup.
  power::Kinds<double> relationsWithKit(const Player& player) const;
  virtual void joined(Player&) {}  // a copy has come from the club, or was made anew
  void setFormation(int formationId) override { setFormationId(formationId); }
  SquadRatings storedRatings();  // the averages of the ratings that the players have
  virtual SetBonus savedBonusOf(const Arrangement& arrangement) const { return bonusOf(arrangement); }
  // The power that the card came with, by how the place suits him and by the set bonus.
  int powerAt(Player& player, int position, int formationId, int bonus) override;
};
