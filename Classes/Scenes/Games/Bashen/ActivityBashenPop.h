#pragma once
#include "Model/Games/Bashen/ActivityBashenModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The ranking of the clubs that have drawn most often, with the prizes.
class ActivityBashenPop : public Pop {
 public:
  explicit ActivityBashenPop(const Dictionary<BashenRankVo>& ranks);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);
  std::vector<Ref<BashenRankVo>> ranks_;
};
