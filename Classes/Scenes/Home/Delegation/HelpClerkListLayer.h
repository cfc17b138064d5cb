#pragma once
#include <map>

#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Home/Delegation/ClerkDuty.h"

// The player marks the clerks for a duty. The back button closes the list without calling back.
class HelpClerkListLayer : public SubLayer {
 public:
  using Callback = Call<const ClerkIds&>;  // gets as many ids as the duty needs, in the order of choice
  HelpClerkListLayer(const ClerkDuty& duty, const ClerkIds& present, const Callback& callback);
  bool init() override;

 private:
  void fillRow(Widget& row, size_t index);
  void fillCell(Widget& cell, const ClerkInstanceVo& clerk);
  bool isChosen(int clerkId) const;
  void selectBtCallback(Widget* head);
  void confirmBtCallback();

  const ClerkDuty& duty_;
  const Callback callback_;
  ClerkIds chosenClerks_;
  std::vector<ClerkInstanceVo> clerks_;
  std::map<int, Weak<Node>> marks_;  // by id of the clerk; only for rows that exist
};
