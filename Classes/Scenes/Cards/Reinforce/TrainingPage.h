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
  void showPlayer(long long id);  // one who is not owned leaves the page empty
  void clearAllInfo();
  virtual bool suits(const PlayerInstanceVo& player) const = 0;  // he may come along from another page

  Call<long long> playerShown;
  Call<> materialsOpened;  // a list lies over the screen, after which the page is to stay as it is

 protected:
  static constexpr float kContentTop = -65;  // on the sheet

  virtual void fill() = 0;
  virtual void redraw() = 0;  // for another player, or none
  PlayerInstanceVo* player() const;
  void showCard();  // as the player is now

  CardSlot<CardItem>* addCard(Vec place, const TapItem::Handler& tap, const CardSlotLook& look = {});
  // "re_panel1.png"; the answer is its middle, from which its content is placed.
  Node* addBoard();
  ControlButton* addMainButton(const char* key, const Tap& tap);  // in the back bar; disabled
  ControlButton* addSideButton(const char* picture, const Tap& tap);
  static Label* addLabel(Node& board, const char* name, Vec place, float fontSize, Color color = colors::white,
                         float anchorX = 0);
  static LabelCoin* addCoins(Node& board, const char* name, Vec place);

  // Holds all but the buttons of the back bar. Its y counts from the top of the middle area, and it shrinks in a short
  // window.
  Widget* sheet_ = nullptr;
  CardSlot<CardItem>* card_ = nullptr;
  long long playerId_ = 0;
};
