#pragma once
#include "Scenes/Cards/Develop/DevelopParts.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// A page of the special training. It trains the player on its large card; a tap on the card chooses another player.
class DevelopPage : public ScreenPage {
 public:
  static constexpr const char *kPlayerShown = "SelectDevelopPlayer",  // notification with the player's id
      *kItemsCounted = "UpdateDevelopNum";  // notification with the number of potential items left

  void upDateBigCard(long long id);
  virtual void setPotentialItems(int count) = 0;

 protected:
  void addSlot(Vec place);
  void bigCardCallback();
  PlayerInstanceVo* player() const { return user().playerDic.at(bigCardId_); }
  virtual void updateInfo(PlayerInstanceVo& player) = 0;

  Widget* sheet_ = nullptr;
  develop::Slot* slot_ = nullptr;
  long long bigCardId_ = 0;
};
