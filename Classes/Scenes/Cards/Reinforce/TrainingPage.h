#pragma once
#include "Control/GmControl.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class LabelCoin;

// A page of NewReinforceLayer: one kind of training, for the player on its large card.
class TrainingPage : public ScreenPage {
 public:
  static constexpr Color kEnough{21, 181, 36};

  bool init() override;
  void showPlayer(long long id);  // if the player is not owned, the page is empty
  void clearAllInfo();
  // Returns whether the page can take over this player from another page.
  virtual bool suits(const PlayerInstanceVo& player) const = 0;

  Call<long long> playerShown;
  Call<> materialsOpened;  // called when a list opens over the screen; on return the page must stay as it is

 protected:
  static constexpr float kContentTop = -65;  // y on the sheet

  virtual void fill() = 0;
  virtual void redraw() = 0;  // called when another player is chosen, or none
  PlayerInstanceVo* player() const;
  void showCard();  // with the player's present values

  CardSlot<CardItem>* addCard(Vec place, const TapItem::Handler& tap, const CardSlotLook& look = {});
  // Adds the board "re_panel1.png". Returns a node at its middle, for the board's content.
  Node* addBoard();
  ControlButton* addMainButton(const char* key, const Tap& tap);  // in the back bar; disabled at first
  ControlButton* addSideButton(const char* picture, const Tap& tap);
  static Label* addLabel(Node& board, const char* name, Vec place, float fontSize, Color color = colors::white,
                         float anchorX = 0);
  static LabelCoin* addCoins(Node& board, const char* name, Vec place);

  // Parent of everything except the buttons of the back bar. Its y counts from the top of the middle area. It shrinks
  // in a short window.
  Widget* sheet_ = nullptr;
  CardSlot<CardItem>* card_ = nullptr;
  long long playerId_ = 0;
};
