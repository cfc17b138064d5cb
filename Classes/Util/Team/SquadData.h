#pragma once
#include "Data/Lineup/SubPos.h"
#include "Data/Records/ClothInfoVo.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Power/Power.h"
#include "Util/Team/Squad.h"
#include "engine/base/single.h"

// The line-up of another competition than the club's own. Squad.h says what a competition adds.
class SquadData : public Object, public Squad {
 public:
  virtual void purgeSelf();
  void updatePlayerBattleDic();  // with the set bonus, where something has changed

  FIELD(int, FormationId)
  FIELD(int, ClubId)                             // whose kits it wears
  FIELD(int, PlayerBattleSyncFlag, 1)            // 1: the lineup has to be put together again
  Dictionary<PlayerInstanceVo> playerDic;        // instance id
  Dictionary<PlayerInstanceVo> playerBattleDic;  // lineup position
  Dictionary<EquipmentInstanceVo> equipmentDic;  // instance id
  Dictionary<SubPosVo> subPositionDic;           // the bench; left empty, all places of the table are open
  ClothInfoVo clothInfo;
  IntDictionary clothAddDic;  // kit bonus kind: tenths of a percent
  SetBonus setBonus;

  // ---- what the owners of its players have made of them
  TextDictionary<PlayerFetterItemVo> playerFetterDic;              // "player id-owner"
  TextDictionary<Dictionary<ReformUserVo>> reformAddDic;           // "card id-owner", then (type, first value)
  TextDictionary<Box<int>> skinReformDic;                          // "owner-player-skin-type"
  Dictionary<HonourPlayerVo> honorPlayerDic;                       // honour id
  const PlayerFetterItemVo* favourOf(const Player& player) const;  // of a lent player, that for his lender
  power::Kinds<int> skinPercents(const Player& player) const;
  double getPercentByCloth(const Player& player) const;

  Players& players() override { return playerDic; }
  Players& lineup() override { return updatePlayerBattleDic(), playerBattleDic; }
  const Dictionary<SubPosVo>& benchPlaces() override;
  int formation() const override { return getFormationId(); }
  Kit kit() const override { return {getClubId(), clothInfo.getDebrisId()}; }
  SetBonus bonus() override { return updatePlayerBattleDic(), setBonus; }
  SetBonusRule bonusRule() const override { return {}; }
  void recompute() override;

 protected:
  void setFormation(int formationId) override { setFormationId(formationId); }
  virtual SetBonus savedBonusOf(const Arrangement& arrangement) const { return bonusOf(arrangement); }
  // The power that the card came with, by how the place suits him and by the set bonus.
  int powerAt(Player& player, int position, int formationId, int bonus) override;
};
