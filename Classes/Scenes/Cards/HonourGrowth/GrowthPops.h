#pragma once
#include "Model/Cards/HonourGrowth/HonourGrowth.h"
#include "Scenes/Common/Pops/Pop.h"

// All eight additions of an honour player, before and after a step.
class HorReinforceAttrPop : public Pop {
 public:
  HorReinforceAttrPop(const PlayerInstanceVo& now, const PlayerInstanceVo& next) : now_(now), next_(next) {}
  bool init() override;

 private:
  PlayerInstanceVo now_, next_;
};

// Shows the cards that a new star will use up, and asks for confirmation.
class HorRisingStarSurePop : public Pop {
 public:
  HorRisingStarSurePop(honourGrowth::Ids materials, const Call<>& sure)
      : materials_(std::move(materials)), sure_(sure) {}
  bool init() override;

 private:
  void okBtnCallback();

  honourGrowth::Ids materials_;
  Call<> sure_;
};

class HorChooseClubPop : public Pop {
 public:
  using Chosen = Call<int, std::string>;  // the club and its name
  HorChooseClubPop(int club, const Chosen& chosen) : club_(club), chosen_(chosen) {}
  bool init() override;

 private:
  void selectedStateEvent(Widget* box) { setCheckBtnState(box->tag()); }
  void setCheckBtnState(int club);
  void sureBtnCallback();

  int club_;
  Chosen chosen_;
  std::vector<CheckBox*> boxes_;
};
