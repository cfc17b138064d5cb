#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/PlayerReformAddVo.h"
#include "Model/Cards/Remould/SkinChoice.h"

// The stages of a card's remould or senior remould, with the levels that the card has reached.
class RemouldTree {
 public:
  enum Kind { kNormal = 1, kSenior = 2 };
  // What a side stage changes: the stage's minType. Side stages are those outside the main column.
  enum Change {
    kPosition = 1,
    kRelationBonus,
    kSkill,
    kRelationEquip,
    kPlayerType,
    kSkin,
    kRelationAttribute,
    kFirstEquipAttribute = 10,
    kSecondEquipAttribute = 20,
    kSecondEquip = 30,
    kSeniorSkill = 40,
    kPlayersAttribute = 50,
    kSkinAttributes = 60
  };
  static constexpr int kMainType = 1;  // type of a stage in the main column

  RemouldTree(Kind kind, const PlayerInstanceVo& card);
  static bool isSeniorOpen(const PlayerInstanceVo& card);
  static bool hasMore(const PlayerReformAddVo& stage);  // whether the stage is unfinished, or can be taken again

  Kind kind() const { return kind_; }
  const PlayerReformAddVo* stage(int position) const { return stages_.at(position); }
  bool shows(int position) const;
  int defaultStage() const;
  // The skin whose attributes the last senior stage changes; 0 if the club doesn't own it.
  int skinId() const { return skinId_; }

  // To be called after the server has granted a step. Updates the owned card and everything that depends on it. The
  // tree is outdated afterwards.
  void advance(PlayerInstanceVo& card, int position, const RemouldChoice& choice) const;

 private:
  void advanceNormal(PlayerInstanceVo& card, const PlayerReformAddVo& stage) const;
  void advanceSenior(PlayerInstanceVo& card, const PlayerReformAddVo& stage, const RemouldChoice& choice) const;

  Kind kind_;
  Dictionary<PlayerReformAddVo> stages_;
  int level_ = 0, count_ = 0;  // the main stage that was reached, and the number of its steps that are done
  int skinId_ = 0;
  bool hasPlayersRelation_ = false;
};
