#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

class ClanNameBox;
class EmblemGrid;
class JoinConditionEditor;

// Founds a clan for diamonds. The player chooses its name, its emblem, and who may join. Then the clan's home screen
// replaces the top screen.
class ClanCreatePop : public Pop {
 public:
  static ClanCreatePop* show(int price) { return Pop::show<ClanCreatePop>(price); }
  explicit ClanCreatePop(int price);

 private:
  void updateCreateButton();
  void askToCreate();
  void requestClanCreate();
  void onClanCreateCb();

  const int price_;
  ClanNameBox* name_;
  EmblemGrid* emblems_;
  JoinConditionEditor* condition_;
  Widget* create_;
  Pending<ClanModel> request_;
};
