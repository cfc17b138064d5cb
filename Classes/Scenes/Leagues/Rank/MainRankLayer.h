#pragma once
#include "Model/Grounds/Honour/HonourModel.h"
#include "Model/Leagues/Rank/MainRankModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/ScreenPop.h"
#include "engine/ui/rows.h"

// Six rankings of the server. The player can turn from one to the next, and look at each team's honours.
class MainRankLayer : public ScreenPop {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void step(Widget* button);
  void updateSelsetInfo();
  void requestRank();
  void onRankCb(MainRankModel& model);
  void showRow(Widget& row, size_t index);
  std::string valueOf(const MainRankVo& rank) const;
  void viewBtnEvent(size_t index);
  void onHonourCb(HonourModel& model);

  int list_ = 0, shown_ = 0, myRank_ = 0;  // the chosen ranking, the ranking in the list, the player's rank
  std::string uid_;                        // the team whose honours are being loaded
  Dictionary<MainRankVo> ranks_;
  Widget* panel_ = nullptr;
  RowList* rows_ = nullptr;
  Pending<MainRankModel> model_;
  Pending<HonourModel> honour_;
};
