#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Common/Pops/PopCallback.h"

// Offers to reset a match's attempts for diamonds, or explains why that is impossible.
class PlayerCareerPop : public Pop {
 public:
  // "resetCount": resets bought today; "totalResetCount": resets allowed a day.
  static PlayerCareerPop* show(int resetCount, int totalResetCount, const PopCallback& yes);
  // Closes automatically. Null: says that the reward for all stars was claimed.
  static PlayerCareerPop* show(const char* note);

  bool init() override { return setUp({}); }

 private:
  void addMessage(const std::string& text);
  void confirm();

  PopCallback yes_;
};
