#pragma once
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Runs the widgets of a layout with which the player sets who may join: "con" opens the list of types, "subBtn" and
// "addBtn" change the level in "input2".
//   condition_ = add(make<JoinConditionEditor>(*root));
class JoinConditionEditor : public Node {
 public:
  explicit JoinConditionEditor(Widget& layout);

  JoinCondition value() const { return value_; }
  void load(JoinCondition saved);  // choosing the saved type again restores the saved level

  Call<> onChanged;

 private:
  void openTypes(Widget* field);
  void conSelected(int type);
  void decrease() { step(-1); }
  void increase() { step(1); }
  void step(int by);
  void refresh();

  Widget& layout_;
  JoinCondition saved_, value_;
};

// Lists the two other types, below a point of the window.
class ClanJoinConPop : public Pop {
 public:
  static ClanJoinConPop* show(Vec place, int type, Call<int> chosen) {
    return Pop::show<ClanJoinConPop>(place, type, chosen);
  }
  ClanJoinConPop(Vec place, int type, Call<int> chosen);

 private:
  void choose(Widget* entry);
  const Call<int> chosen_;
};
