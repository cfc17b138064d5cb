#pragma once
#include "Scenes/Staff/Office/OfficePage.h"

// The club's clerks of one department. The player chooses one of them on the clerk's card.
class ManagerSelectLayer : public OfficePage {
 public:
  // "clerkId" is the clerk who has the position now. "chosen" is called with the id of the new one.
  ManagerSelectLayer(int department, int clerkId, const Call<int>& chosen)
      : department_(department), clerkId_(clerkId), chosen_(chosen) {}
  bool init() override;
  void onEnter() override;

 private:
  ClerkGrid::Clerks candidates() const;
  void panelClicked(const ClerkInstanceVo& clerk);
  void confirm();

  int department_, clerkId_, selectClerkId_ = 0;
  Call<int> chosen_;
  ClerkGrid* grid_ = nullptr;
  TextView* empty_ = nullptr;
};
