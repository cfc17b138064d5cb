#pragma once
#include "Model/Leagues/Cups/CupRankModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The players with the most goals, or assists, in the whole history of a competition. Only the button closes the pop.
class CupTopRankPop : public Pop {
 public:
  static CupTopRankPop* show(const Dictionary<CupRankVo>& rows, int type) {
    return Pop::show<CupTopRankPop>(rows, type);
  }
  CupTopRankPop(const Dictionary<CupRankVo>& rows, int type);
  bool init() override;

 private:
  void showRow(Widget& row, size_t index);

  std::vector<Ref<CupRankVo>> rows_;
  int type_;
};
