#pragma once
#include <vector>

#include "Data/Coaches/CoachData.h"
#include "Scenes/Staff/Shared/StaffGrid.h"

class CoachSmallItem;

// Coaches under a heading for each quality, the best first. A cell is called "coach <id>".
//   grid_ = add(make<CoachGrid>(Size{640, 700}, CoachGrid::Look{...}, CoachGrid::Choose{this, &Picker::choose}));
//   grid_->setCoaches(coaches);  // void choose(const CoachInstanceVo& coach)
class CoachGrid : public StaffGrid {
 public:
  using Coaches = std::vector<Ref<CoachInstanceVo>>;
  using Choose = Call<const CoachInstanceVo&>;
  CoachGrid(Size size, const Look& look, const Choose& choose);
  void setCoaches(const Coaches& coaches);                // each group keeps their order
  void follow(const Dictionary<CoachInstanceVo>& owned);  // the same coaches, as they are there now

 private:
  void fillCell(Widget& cell, size_t index) override;
  void cellTapped(size_t index) override;

  Choose choose_;
  Coaches coaches_;
};

CoachSmallItem* addCoachHead(Widget& on, Vec place);  // 100 points wide
