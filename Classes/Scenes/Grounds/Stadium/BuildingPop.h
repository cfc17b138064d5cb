#pragma once
#include <array>

#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/Stadium/BuildingKind.h"

class LabelCoin;

// Describes a building, its level, and the price of the next level. Its buttons only call the two callbacks; this pop
// sends no requests.
class BuildingPop : public Pop {
 public:
  enum Face { Build, Upgrade, Finish, kFaces };  // which button is shown; at the top level none is

  BuildingPop(const BuildingKind& kind, const Call<>& upgrade, const Call<>& finish)
      : kind_(kind), upgrade_(upgrade), finish_(finish) {}
  bool init() override { return setUp({.board = "sd_pop.png"}); }

  void setContent(int level, Face face);
  void setFace(Face face);
  void updateTime(long long secondsLeft);
  bool getNeedUpgradeTip() const;  // whether finishing now is so expensive that the player has to confirm it

  // Each started minute costs as much as a whole one.
  static long long finishPrice(int diamondsPerMinute, long long secondsLeft);

 private:
  std::string ownText(const char* key) const { return kind_.pop.table(key); }
  void addPicture(int level, int icon);
  std::string addProduction(int level, bool hasNext);  // returns the stadium's name
  void addLevelLines();
  void addLevelList();
  void addButtons(const BuildingLevel& next);
  ControlButton* addDeed(const std::string& picture, const char* name, float y, Tap tap);
  void onUpgrade() { upgrade_(); }
  void onFinish() { finish_(); }

  const BuildingKind& kind_;
  Call<> upgrade_, finish_;
  int diamondsPerMinute_ = 0;
  long long price_ = 0;
  std::array<ControlButton*, kFaces> buttons_{};
  LabelCoin* priceLabel_ = nullptr;
  Label* time_ = nullptr;
};
