#pragma once
#include "Scenes/Common/Pages/PickList.h"
#include "Scenes/Staff/Teens/TeensHeads.h"

// Lets the player pick a youth player, and calls "done" with him. Without a choice "done" is not called.
class TeensPlayerListLayer : public PickList {
 public:
  using Done = Call<TeensPlayerVo*>;
  TeensPlayerListLayer(TeensSquad players, long long tickedId, const Done& done);
  bool init() override { return setUp("qylb", "teensRow.json"); }

 private:
  TeensPlayerVo* youthOf(long long id) const;
  void gather() override;
  void showRow(Widget& row, const Pick& pick) override;
  void showInfo(const Pick& pick) override;
  void chosen(const Ids& ids) override;

  const TeensSquad players_;
  const Done done_;
};
