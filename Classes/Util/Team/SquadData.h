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

// The squad of a competition other than the club's own. Squad.h shows how to add one.
class SquadData : public Object, public Squad {
 public:
  SquadData();
  ~SquadData() override;
  static const std::vector<SquadData*>& all();  // all squads that exist

  virtual void purgeSelf();      // also called on logout
  void updatePlayerBattleDic();  // puts the lineup together again after a change, with its set bonus

  FIELD(int, FormationId)
  FIELD(int, ClubId)                                       // the club whose kits it wears
  FIELD(int, PlayerSyncFlag, 1)                            // 1: the players have to be loaded (again)
  FIELD(int, PlayerBattleSyncFlag, 1)                      // 1: the lineup has to be put together again
  Dictionary<PlayerInstanceVo> playerDic;                  // by instance id
  Dictionary<PlayerInstanceVo> playerBattleDic;            // by position
  Dictionary<EquipmentInstanceVo> equipmentDic;            // by instance id
  Dictionary<Dictionary<EquipRemouldVo>> equipRemouldDic;  // by instance id, then by slot 1-5
  // The soul's id, by the instance id of the piece that holds it, then by slot.
  Dictionary<Dictionary<Box<long long>>> equipSoulDic;
  Dictionary<FightSpiritVo> fightSpiritDic;
  Dictionary<SubPosVo> subPositionDic;  // the bench; if empty, all positions of the table are open
  ClothInfoVo clothInfo;
  IntDictionary clothAddDic;  // tenths of a percent, by the kind of the kit's bonus
  SetBonus setBonus;

  // ---- what the owners of the players have chosen for them
  struct Owners {
    // A lent player uses the bond with his lender; false: players only have the bond with their owner.
    bool lendersBond = true;
    bool skinsById = false;  // remoulds of skins are stored by the player's id alone, without his owner
  };
  virtual Owners owners() const { return {}; }
  TextDictionary<PlayerFetterItemVo> playerFetterDic;     // by "player id-owner"
  TextDictionary<Dictionary<ReformUserVo>> reformAddDic;  // by "card id-owner", then by (type, first value)
  TextDictionary<Box<int>> skinReformDic;                 // by "owner-player-skin-type"
  Dictionary<HonourPlayerVo> honorPlayerDic;              // by honour id
  const PlayerFetterItemVo* favourOf(const Player& player) const;
  int favourLevel(const Player& player) const;  // 0 without a bond
  power::Kinds<int> skinPercents(const Player& player) const;
  virtual double getPercentByCloth(const Player& player) const;
  void calcClothAddValue();  // adds up the club's kits for the one that this squad wears

  // ---- players of the club, as copies
  void addClubPlayers();  // adds the missing players, outside the lineup
  // Called when the club's own bonuses, or one of its players, have changed.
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
  Player* copyOf(const Player& owned);  // null: he is not in this squad; may also return "owned" itself
  WornGear wornGear() { return {equipmentDic, equipSoulDic, fightSpiritDic}; }
  // Returns what relations with worn equipment and the kit add; nothing outside the lineup.
  power::Kinds<double> relationsWithKit(const Player& player) const;
  virtual void joined(Player&) {}  // called when a copy of a club's player was added or made again
  void setFormation(int formationId) override { setFormationId(formationId); }
  SquadRatings storedRatings();  // the averages of the ratings that the players have
  virtual SetBonus savedBonusOf(const Arrangement& arrangement) const { return bonusOf(arrangement); }
  // Returns the power that came with the card, changed by how the position suits him and by the set bonus.
  int powerAt(Player& player, int position, int formationId, int bonus) override;
};
