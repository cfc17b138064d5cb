#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Data/Records/PlayerReformAddVo.h"
#include "Model/Cards/Remould/SkinChoice.h"

// The stages of a card's remould, or of its senior remould, as far as the card has come.
class RemouldTree {
 public:
  enum Kind { kNormal = 1, kSenior = 2 };
  // What a stage beside the main ones changes: its minType.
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
  static constexpr int kMainType = 1;  // of a stage in the main column

  RemouldTree(Kind kind, const PlayerInstanceVo& card);
  static bool isSeniorOpen(const PlayerInstanceVo& card);
  static bool hasMore(const PlayerReformAddVo& stage);  // unfinished, or to be taken again

  Kind kind() const { return kind_; }
  const PlayerReformAddVo* stage(int position) const { return stages_.at(position); }
  bool shows(int position) const;
  int defaultStage() const;
  int skinId() const { return skinId_; }  // whose attributes the last senior stage changes; 0: the club has none

  // The server has granted a step: the owned card gets it with all that follows. The tree is out of date afterwards.
  void advance(PlayerInstanceVo& card, int position, const RemouldChoice& choice) const;

 private:
  void advanceNormal(PlayerInstanceVo& card, const PlayerReformAddVo& stage) const;
  void advanceSenior(PlayerInstanceVo& card, const PlayerReformAddVo& stage, const RemouldChoice& choice) const;

  Kind kind_;
  Dictionary<PlayerReformAddVo> stages_;
  int level_ = 0, count_ = 0;  // the main stage reached, and the steps done of it
  int skinId_ = 0;
  bool hasPlayersRelation_ = false;
};
