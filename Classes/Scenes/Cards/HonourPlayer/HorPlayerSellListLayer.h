#pragma once

#include "Model/Cards/HonourPlayer/HonourPlayerModel.h"
#include "Scenes/Cards/HonourPlayer/HonourGrid.h"

class LabelCoin;

// Sells, for diamonds, honour players on whom nothing has been spent.
class HorPlayerSellListLayer : public HonourGrid {
 public:
  bool init() override;

 private:
  void gather() override;
  void tapped(ConfigCardItem& entry) override;
  void redrawn() override;

  std::vector<long long> selected() const;  // ids of the ticked players, without those that the filter hides
  void selectAll();
  void shaixuanCallback() { openFilter("hor_player_text4"); }
  void askToSell();
  void requestSell();
  void onSell();

  std::vector<long long> selling_;
  LabelCoin* price_ = nullptr;
  Pending<HonourPlayerModel> request_;
};
