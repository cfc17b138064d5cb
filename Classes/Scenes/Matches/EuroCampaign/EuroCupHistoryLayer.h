#pragma once
#include "Model/Matches/EuroCampaign/EuroCupModel.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The last campaign at a difficulty: all its matches and its result.
class EuroCupHistoryLayer : public SubLayer {
 public:
  EuroCupHistoryLayer(const EuroCupMatches& matches, int difficulty) : matches_(matches), difficulty_(difficulty) {}
  static int resultOf(const EuroCupMatches& matches);  // number of the result's picture
  bool init() override;

 private:
  void setItemInfo(int item, int rows, int before);

  EuroCupMatches matches_;
  int difficulty_;
  Widget* layout_ = nullptr;
};
