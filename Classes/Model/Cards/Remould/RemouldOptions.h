#pragma once
#include <vector>

#include "Data/Growth/PlayerDataReform.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Cards/Remould/SkinChoice.h"

struct ReformUserVo;

// What an option of the newer remould changes. Texts are numbered by it, and options are proposed in this order.
enum class RemouldTag {
  Base,  // opens the others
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
  int type = 0;  // the row's key in the reader's dictionary
  PlayerNewReformVo row;
  bool done = false;

  bool isOpen() const { return !done || row.getRefromStatus() == 1; }
  bool hasCandidates() const { return tag > RemouldTag::Position && tag < RemouldTag::Score; }
  Dictionary<ReformItemVo> candidates() const;
  const ReformUserVo* entryOf(const PlayerInstanceVo& card) const;  // in team state; none: not taken yet
};

RemouldTag getRemouldTag(int type);
// In the table's order. The attributes of a skin are offered only to a club that has the skin.
std::vector<RemouldOption> remouldOptionsOf(const PlayerInstanceVo& card);
// What the option changes on the card; its power is the caller's business.
void applyRemouldOption(PlayerInstanceVo& card, const RemouldOption& option, const RemouldChoice& choice);

// The card's relations that remoulds change. They are put together first where the card has none yet.
enum class Relation { FirstPlayers = 0, FirstEquip = 5, SecondEquip = 6 };
PlayerRelationVo* relationOf(PlayerInstanceVo& card, Relation which);
PlayerRelationVo* equipRelationOf(PlayerInstanceVo& card, int relationId);
Dictionary<PlayerRelationVo>& relationsOf(PlayerInstanceVo& card);
