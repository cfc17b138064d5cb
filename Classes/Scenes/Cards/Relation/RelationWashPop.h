#pragma once
#include "Base/Unfinished.h"
#include "Scenes/Cards/Relation/RelationGroups.h"
#include "Scenes/Common/Pops/Pop.h"

// A player's bonuses beside those that a wash proposes. The pop stays open until the proposal is saved or given up.
class RelationWashPop : public Pop, public Unfinished {
 public:
  using Membership = relation::Membership;
  // Replaces a pop that is still open.
  static Pop* show(const Membership& stored, const Membership& proposed, const std::string& group, int groupSize,
                   const Call<>& save);
  explicit RelationWashPop(const Call<>& save) : save_(save) {}
  bool init() override { return setUp({.board = "rl_pop.png"}); }
  void setContent(const Membership& stored, const Membership& proposed, const std::string& group, int groupSize);

 private:
  void addLine(Vec place, int attribute, int value, Color color, relation::Change change = relation::Change::None);
  void okBtnCallback() { save_ ? save_() : close(); }
  const Call<> save_;
};
