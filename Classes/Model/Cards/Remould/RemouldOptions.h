#pragma once
#include <vector>

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Cards/Remould/SkinChoice.h"

struct ReformUserVo;

// What an option of the newer remould changes. The values are part of text keys, and options are proposed in this
// order.
enum class RemouldTag {
  Base,  // has to be done before all others
  Position,
  FirstEquipBonus,
  SecondEquip,
  SecondEquipBonus,
  Skill,
  PlayerType,
  RelationBonus,
  Skin,
  SkinBonus,
  Score
};

struct RemouldOption {
  RemouldTag tag = RemouldTag::Base;
  int type = 0;  // type of the row, which is also its key in the table's dictionary
  PlayerNewReformVo row;
  bool done = false;

  bool isOpen() const { return !done || row.getRefromStatus() == 1; }
  bool hasCandidates() const { return tag > RemouldTag::Position && tag < RemouldTag::Score; }
  Dictionary<ReformItemVo> candidates() const;
  // Returns the card's entry in team state, or null if the option has not been taken yet.
  const ReformUserVo* entryOf(const PlayerInstanceVo& card) const;
};

RemouldTag getRemouldTag(int type);
// Returns the options in the table's order. The attributes of a skin are only offered to a club that has the skin.
std::vector<RemouldOption> remouldOptionsOf(const PlayerInstanceVo& card);
// Changes the card as the option does. The caller has to compute the card's power again.
void applyRemouldOption(PlayerInstanceVo& card, const RemouldOption& option, const RemouldChoice& choice);

// Those relations of a card that remoulds change. The functions below build the card's relations first if they are
// missing.
enum class Relation { FirstPlayers = 0, FirstEquip = 5, SecondEquip = 6 };
PlayerRelationVo* relationOf(PlayerInstanceVo& card, Relation which);
PlayerRelationVo* equipRelationOf(PlayerInstanceVo& card, int relationId);
Dictionary<PlayerRelationVo>& relationsOf(PlayerInstanceVo& card);
