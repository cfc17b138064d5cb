/*
 * Declares the page that joins two position slots to one request for a change of clerk.
 */
#pragma once
#include <array>

#include "Model/Staff/Office/ManagerModel.h"
#include "Net/Pending.h"
#include "Scenes/Staff/Office/OfficePage.h"

class ManagerSelectItem;

// One department of the office, where clerks are put into its two positions.
class ManagerDepartmentLayer : public OfficePage {
 public:
  ManagerDepartmentLayer(const Dictionary<ManagerBuildingOpenVo>& positions, int department)
      : positions_(positions), department_(department) {}
  bool init() override;

 private:
  void addIntroduction(float middle);
  void requestSelectClerk(int position, int clerkId);
  void onSelectClerkCb();

  Dictionary<ManagerBuildingOpenVo> positions_;
  int department_;
  // The index is the position minus 1. The entries are null until init().
  std::array<ManagerSelectItem*, 2> slots_{};
  Pending<ManagerModel> request_;
  // The choice that was sent last. onSelectClerkCb() gets no arguments and reads it here.
  int requestedPosition_ = 0, requestedClerkId_ = 0;
};
