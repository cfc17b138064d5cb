/*
 * Declares the page that loads, refreshes and signs offers, with one common path for the replies
 * to the two paid actions.
 */
#pragma once
#include <vector>

#include "Model/Staff/Office/ManagerModel.h"
#include "Net/Pending.h"
#include "Scenes/Staff/Office/OfficePage.h"

class ClerkRecruitItem;

// Six clerks on offer, for coins or diamonds.
class ManagerRecruitLayer : public OfficePage {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void requestList();
  void enterCb(ManagerModel& model);
  void refreshBtnCallback();
  void refreshCb(ManagerModel& model) { paid(model, "refreshsuccess"); }
  void signCallback(int recruitId);
  void signCb(ManagerModel& model) { paid(model, "signsuccess"); }
  void paid(const ManagerModel& model, const char* tipKey);
  void headCallback(int clerkId);
  void updateRecruitPanel(const ManagerModel& model);

  // Filled once by init(), in the order of the places on the board.
  std::vector<ClerkRecruitItem*> slots_;
  // Shared by the requests for the list, for a refresh and for a signing.
  Pending<ManagerModel> request_;
};
