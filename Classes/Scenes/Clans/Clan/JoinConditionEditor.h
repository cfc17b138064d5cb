#pragma once
#include "Model/Clans/Clan/ClanRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// Works the widgets of a layout that set who may join: "con" opens the list of types, "subBtn" and "addBtn" step the
// level in "input2".
//   condition_ = add(make<JoinConditionEditor>(*root));
class JoinConditionEditor : public Node {
 public:
  explicit JoinConditionEditor(Widget& layout);

  JoinCondition value() const { return value_; }
  void load(JoinCondition saved);  // its level comes back whenever its type is chosen again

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

// The two other types, in a list below a place of the window.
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
