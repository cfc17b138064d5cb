#pragma once
#include <vector>

#include "Control/GmControl.h"
#include "Data/Items/FetterGiftData.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "engine/draw/sprite.h"

// A player's favour for the club: stage, level, their bonuses, and the button to raise them. On return from another
// screen it shows the club's current favour, unless "fullView" is off, which means another squad's favour. The node's
// position is about the middle of the icon.
class PlayerFetterItem : public Node {
 public:
  struct Bonus {
    int type, score;
    bool operator==(const Bonus&) const = default;
  };
  // Returns the preferred attribute with "all" + "single", then the others of its group with "all".
  static std::vector<Bonus> bonusesOf(int preferred, int all, int single);

  PlayerFetterItem();
  // "ownPlayer": he can be managed here. "selfPlayer": he is the user's, even if he can't be managed here. Without
  // "fullView" both are ignored.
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
