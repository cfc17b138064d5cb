#pragma once
#include <vector>

#include "Data/Club/ManagerData.h"
#include "Scenes/Staff/Shared/StaffGrid.h"

// Clerks under the name of their department. Clerks of the club are drawn with their current data. The node of a cell
// has the name "clerk <id>".
class ClerkGrid : public StaffGrid {
 public:
  using Clerks = std::vector<Ref<ClerkInstanceVo>>;
  using Choose = Call<const ClerkInstanceVo&>;
  // Catalogue: clerks whom the club lacks are grey. Choice: busy clerks are grey and take no taps.
  enum class Use { Catalogue, Choice };

  ClerkGrid(Size size, Use use, const Choose& choose);
  // The order stays the same within each department.
  void setClerks(const std::vector<int>& departments, const Clerks& clerks);

 private:
  const ClerkInstanceVo& clerkAt(size_t index) const;
  void fillCell(Widget& cell, size_t index) override;
  void cellTapped(size_t index) override;

  Use use_;
  Choose choose_;
  Clerks clerks_;
};
