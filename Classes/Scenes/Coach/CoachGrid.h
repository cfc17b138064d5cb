#pragma once
#include <vector>

#include "Data/Club/CoachData.h"
#include "Scenes/Common/Pages/MixedRowList.h"

class CoachSmallItem;

// Coaches under a heading for each quality, the best first, four in a row. A cell is called "coach <id>".
//   grid_ = add(make<CoachGrid>(Size{640, 700}, CoachGrid::Look{...}, CoachGrid::Choose{this, &Picker::choose}));
//   grid_->setCoaches(coaches);  // void choose(const CoachInstanceVo& coach)
class CoachGrid : public MixedRowList {
 public:
  using Coaches = std::vector<Ref<CoachInstanceVo>>;
  using Choose = Call<const CoachInstanceVo&>;
  struct Look {
    const char* heading = "mana_team_0.png";
    float headingX = 320, firstX = 89, step = 142;
  };
  CoachGrid(Size size, const Look& look, const Choose& choose);
  void setCoaches(const Coaches& coaches);                // each group keeps their order
  void follow(const Dictionary<CoachInstanceVo>& owned);  // the same coaches, as they are there now

 private:
  struct Row {
    int quality;
    Coaches coaches;  // none: the heading
  };
  void fillRow(Widget& row, size_t index);
  void addCell(Widget& row, const Ref<CoachInstanceVo>& coach, float x);
  void panelClicked(Widget* cell);

  Look look_;
  Choose choose_;
  std::vector<Row> lines_;
};

CoachSmallItem* addCoachHead(Widget& on, Vec place);  // 100 points wide
