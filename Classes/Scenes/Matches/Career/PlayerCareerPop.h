#pragma once
#include "Data/Campaigns/PlayerCareerMatch.h"
#include "Scenes/Common/Pops/Answer.h"
#include "Scenes/Common/Pops/Pop.h"

// Offers to reset a match's attempts for diamonds, or says why that cannot be.
class PlayerCareerPop : public Pop {
 public:
  static PlayerCareerPop* show(int resetCount, int totalResetCount, const Answer& yes);  // bought today, and allowed
  static PlayerCareerPop* show(const char* note);  // goes by itself; none: the stars' reward has been claimed

  bool init() override { return setUp({}); }

 private:
  void addMessage(const std::string& text);
  void confirm();

  Answer yes_;
};
