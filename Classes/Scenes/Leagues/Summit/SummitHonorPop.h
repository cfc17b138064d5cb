#pragma once
#include "Model/Leagues/Summit/SummitRecords.h"
#include "Scenes/Common/Pops/Pop.h"

// The winners of the summit's past seasons. A tap outside closes the pop.
class SummitHonorPop : public Pop {
 public:
  static SummitHonorPop* show(const Dictionary<SummitHonorVo>& seasons) { return Pop::show<SummitHonorPop>(seasons); }
  explicit SummitHonorPop(const Dictionary<SummitHonorVo>& seasons);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);

  std::vector<Ref<SummitHonorVo>> seasons_;
};
