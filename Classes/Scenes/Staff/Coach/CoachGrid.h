#pragma once
#include <vector>

#include "Data/Coaches/CoachData.h"
#include "Scenes/Staff/Shared/StaffGrid.h"

class CoachSmallItem;

// Coaches under a heading for each quality, the best quality first. The node of a cell has the name "coach <id>".
//   grid_ = add(make<CoachGrid>(Size{640, 700}, CoachGrid::Look{...}, CoachGrid::Choose{this, &Picker::choose}));
//   grid_->setCoaches(coaches);  // void choose(const CoachInstanceVo& coach)
class CoachGrid : public StaffGrid {
 public:
  using Coaches = std::vector<Ref<CoachInstanceVo>>;
  using Choose = Call<const CoachInstanceVo&>;
  CoachGrid(Size size, const Look& look, const Choose& choose);
  void setCoaches(const Coaches& coaches);  // the order stays the same within each quality
  // Shows the same coaches with their current values from "owned".
  void follow(const Dictionary<CoachInstanceVo>& owned);

 private:
  void fillCell(Widget& cell, size_t index) override;
  void cellTapped(size_t index) override;

  Choose choose_;
  Coaches coaches_;
};

CoachSmallItem* addCoachHead(Widget& on, Vec place);  // 100 points wide
