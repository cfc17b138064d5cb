#pragma once
#include <vector>

#include "Data/Club/ManagerData.h"
#include "Scenes/Staff/Shared/StaffGrid.h"

// Clerks under the name of their department; the club's own are drawn as it has them now. A cell is called
// "clerk <id>".
class ClerkGrid : public StaffGrid {
 public:
  using Clerks = std::vector<Ref<ClerkInstanceVo>>;
  using Choose = Call<const ClerkInstanceVo&>;
  enum class Use { Catalogue, Choice };  // grey are the clerks of other clubs; or the busy ones, who take no tap

  ClerkGrid(Size size, Use use, const Choose& choose);
  void setClerks(const std::vector<int>& departments, const Clerks& clerks);  // each department keeps their order

 private:
  const ClerkInstanceVo& clerkAt(size_t index) const;
  void fillCell(Widget& cell, size_t index) override;
  void cellTapped(size_t index) override;

  Use use_;
  Choose choose_;
  Clerks clerks_;
};
