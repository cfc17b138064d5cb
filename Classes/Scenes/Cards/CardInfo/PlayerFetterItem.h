#pragma once
#include <vector>

#include "Control/GmControl.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "engine/draw/sprite.h"

// A player's favour for the club: stage, level, what they bring, and the button to raise them. Back from another screen
// it shows what the club has then, unless another squad's favour is shown: that is without "fullView". Its place is
// beside the middle of the icon.
class PlayerFetterItem : public Node {
 public:
  struct Bonus {
    int type, score;
    bool operator==(const Bonus&) const = default;
  };
  // The preferred attribute with both bonuses, then the others of its group.
  static std::vector<Bonus> bonusesOf(int preferred, int all, int single);

  PlayerFetterItem();
  // "ownPlayer": he can be managed here. "selfPlayer": he is the user's all the same. Without "fullView" neither
  // counts.
  void setData(const PlayerFetterVo& fetter, const PlayerInstanceVo& player, int propType, bool ownPlayer,
               bool selfPlayer, bool fullView);
  void setFetterBtnCallback(const Tap& tap) { button_->onTap(tap); }
  void onEnter() override;
  void onExit() override;

 private:
  void updateUI();
  void addAttributes(Node& lines) const;
  void addOtherBonuses(Node& lines) const;

  PlayerFetterVo fetter_;
  long long id_ = 0;
  int playerId_ = 0, propType_ = 0;
  bool own_ = false, self_ = false, fullView_ = true, reentered_ = false;
  Sprite* icon_;
  Label *stage_, *favour_;
  Node* lines_;
  ControlButton* button_;
};
