#pragma once
#include "Model/MainRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pop.h"
#include "engine/ui/scroll.h"

// Six rankings of the server to page through; each team can be looked at.
class MainRankLayer : public Pop {
 public:
  bool init() override;

 private:
  void step(Widget* button);
  void updateSelsetInfo();
  void onRankCb(MainRankModel& model);
  void fillRow(Widget& row, const MainRankVo& rank);
  std::string valueOf(const MainRankVo& rank) const;
  void view(Widget* button);

  int list_ = 0, myRank_ = 0;
  Widget* panel_ = nullptr;
  ListView* rows_ = nullptr;
  Pending<MainRankModel> model_;
};
