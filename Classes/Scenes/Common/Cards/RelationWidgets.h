#pragma once
#include <array>

#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pops/Pop.h"

struct MovementEvent;

// A relation has come into force: its members in the lineup, and what each of them gains. It goes when its animation is
// over.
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

// One bonus in a line: the attribute, its percentage, and up to three additions.
class SelfRelationValue : public Node {
 public:
  using Colors = std::array<Color, 5>;
  explicit SelfRelationValue(float fontSize, const Colors& colors);
  // All but the last addition in tenths of a percent.
  void updateValue(int attribute, int base, int addition1, int addition2, int addition3, bool animate = false);
  void updateAddValue(int base);
  void updateAddEx(int addition);      // the first
  void updateClubAddEx(int addition);  // the second
  void clearText();
  void showNone();  // says so when there is no bonus

 private:
  void write(size_t part, const std::string& text);
  void layOut();
  std::array<Label*, 5> parts_;
  int attribute_ = 0, base_ = 0;
};
