#pragma once
#include "Data/Records/ReformItemVo.h"
#include "Model/Cards/Remould/RemouldOptions.h"
#include "Scenes/Common/Pops/Pop.h"

// The player's present values of a property that a remould would replace, and their percentages.
struct RemouldHeld {
  int value = 0, value2 = 0;
  int percent = 0, percent2 = 0;
  bool operator==(const RemouldHeld&) const = default;
};

// Up to ten candidates with a box each, of which one is picked, or two for a skin.
class RemouldSelectPop : public Pop {
 public:
  using Candidates = Dictionary<ReformItemVo>;
  using Picked = Call<const RemouldChoice&>;
  bool init() override;

 protected:
  struct Kind {
    const char* unchangedTip;
    const char* title = "";  // picture; "": the layout's
    bool picksTwo = false;
    bool showsPercent = false;
    bool takesHeld = false;  // the present value may be picked again
  };
  RemouldSelectPop(const Candidates& candidates, const RemouldHeld& held, const Kind& kind, const Picked& picked);
  Widget* root_ = nullptr;

 private:
  void pickByValue(int value);
  void showPicks();
  void selectedStateEvent(Widget* box);
  void confirmBtnCallback();

  std::vector<Ref<ReformItemVo>> candidates_;
  std::vector<CheckBox*> boxes_;
  std::vector<size_t> picks_;  // in the order of picking
  const RemouldHeld held_;
  const Kind offer_;
  const Picked picked_;
};

class NewRemouldSelectPop : public RemouldSelectPop {
 public:
  NewRemouldSelectPop(const RemouldOption& option, const RemouldHeld& held, const Picked& picked);

 private:
  static Kind kindOf(const RemouldOption& option);
};

// For a stage of the senior remould.
class PlayerRemouldSelectPop : public RemouldSelectPop {
 public:
  PlayerRemouldSelectPop(const PlayerReformAddVo& stage, const RemouldHeld& held, const Picked& picked);
  bool init() override;

 private:
  static Kind kindOf(int change, const RemouldHeld& held);
};
