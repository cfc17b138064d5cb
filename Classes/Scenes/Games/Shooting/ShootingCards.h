#pragma once
#include <map>

#include "Model/Games/Shooting/ActivityShootingGameModel.h"
#include "engine/ui/widgets.h"

// The three difficulties to choose from, with the buttons below them. Add it in the middle of the window.
class ShootingCards : public Widget {
 public:
  static constexpr int kHardest = 3;

  bool init() override;
  void show(const ShootingCardVo& state, bool isLuckFull);
  int price(int type) const { return cards_.at(type).price; }
  void choose(int type);
  void setStartable(bool startable) { start_->setTouchable(startable); }
  void leave(int chosen);  // moves the chosen card to the middle, and the others out of the window

  Call<int> onChoose;  // gets the difficulty, 1 to 3
  Call<> onStart;

 private:
  struct Card {
    Widget* card;
    CheckBox* box;
    ImageView* cost;
    PictureTextView* number;
    int price = 0;
  };
  void addCard(int type);
  void selectCallback(Widget* box, CheckBox::Event event);
  void ruleCallback();
  void tiaozhanCallback() { onStart(); }

  std::map<int, Card> cards_;
  Button* start_ = nullptr;
};
