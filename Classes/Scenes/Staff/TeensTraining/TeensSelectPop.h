#pragma once
#include "Data/Records/ReformItemVo.h"
#include "Scenes/Common/Pops/Pop.h"

// Lets the player choose one of at most twelve options.
class TeensSelectPop : public Pop {
 public:
  static constexpr int kTrainingTarget = 0, kCategory = 1000;  // other kinds are those of assessments
  using Chosen = Call<const ReformItemVo&>;
  struct Choice {
    int kind = kTrainingTarget;
    int current = 0;        // id of the current item; above 0: it cannot be chosen again
    int percent = 0;        // shown behind the name of every option; 0: not shown
    bool changing = false;  // the item replaces one that was paid for
  };

  TeensSelectPop(const Dictionary<ReformItemVo>& options, const Choice& choice, const Chosen& chosen);
  bool init() override;

 private:
  static constexpr size_t kBoxes = 12;

  CheckBox* box(size_t index) const { return root_->get<CheckBox>(formatted("box%d", index + 1)); }
  void addBoxes();
  void select(size_t index);
  void selectedStateEvent(Widget* box) { select(static_cast<size_t>(box->tag())); }
  void confirmBtnCallback();

  std::vector<Ref<ReformItemVo>> options_;
  const Choice choice_;
  const Chosen chosen_;
  size_t selected_ = kBoxes;
  Widget* root_ = nullptr;
};
