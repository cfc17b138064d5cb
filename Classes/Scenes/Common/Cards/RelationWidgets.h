#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

struct MovementEvent;

// Shown when a relation between players has come into force: its members in the lineup, and what each of them gains.
// Closes after its animation.
class RelationActivePop : public Pop {
 public:
  static void show(int playerId, const Dictionary<PlayerRelationVo>& relations, Node* parent = nullptr);
  bool init() override { return setUp({.board = ""}); }
  void onEnter() override;

 private:
  void setConfigData(int playerId, const PlayerRelationVo& relation);
  void showEnd(const MovementEvent& event);
  Ref<Node> content_;
};

// Shows a bonus in one line: the attribute, its percentage, and up to three additions.
class SelfRelationValue : public Node {
 public:
  using Colors = std::array<Color, 5>;
  explicit SelfRelationValue(float fontSize, const Colors& colors);
  // All numbers are in tenths of a percent, except the last addition, which is in percent.
  void updateValue(int attribute, int base, int addition1, int addition2, int addition3, bool animate = false);
  void updateAddValue(int base);
  void updateAddEx(int addition);      // the first addition
  void updateClubAddEx(int addition);  // the second addition
  void clearText();
  void showNone();  // shows a text instead if there is no bonus

 private:
  void write(size_t part, const std::string& text);
  void layOut();
  std::array<Label*, 5> parts_;
  int attribute_ = 0, base_ = 0;
};
