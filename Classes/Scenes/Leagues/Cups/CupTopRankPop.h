#pragma once
#include "Model/Leagues/Cups/CupRankModel.h"
#include "Scenes/Common/Pops/Pop.h"

// The best scorers, or makers of assists, that a competition has ever had. Only its button closes it.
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
