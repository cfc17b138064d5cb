#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Cards/HonourGrowth/GrowthParts.h"
#include "Scenes/Cards/HonourGrowth/HorReinforceList.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// Base of the pages that improve an honour player in one way: his large card, a board with the effects of the next
// step, and its price.
class GrowthPage : public ScreenPage {
 public:
  void onEnter() override;
  virtual void updateViewByPlayerId(long long id);
  long long playerId() const { return playerId_; }

  Call<long long> picked;  // called when another player was picked from the list
  Call<Object*> changed;   // called after each step

 protected:
  using Card = PlayerInstanceVo;
  struct Look {
    HorReinforceList::Step step;
    const char *boardHeading, *upperCaption, *lowerCaption, *priceHeading;
    float priceBelow = 170;  // distance from the board's middle to the heading of the price
  };

  void setUp(const Look& look);
  Card* card() const { return honourGrowth::cardOf(playerId_); }
  void updateView();

  virtual bool isAtTop(const Card& card) const = 0;
  virtual void stepUp(Card& card) const = 0;  // changes a copy of the card, for the preview
  virtual void showFacts(const Card& card) = 0;
  virtual void showPrice(const Card* card) = 0;

  // "line" names a text of the board, "upper" or "lower". addNext() adds an arrow and "text" behind it; endOf() returns
  // its end.
  void addNext(const char* line, const std::string& text, bool fades);
  Vec endOf(const char* line) const;

  Widget *sheet_ = nullptr, *board_ = nullptr;
  Node* marks_ = nullptr;  // on the board; emptied for each view
  Node* price_ = nullptr;  // the middle of the area below the heading
  ImageView* priceHeading_ = nullptr;
  long long playerId_ = 0;
  long long sentId_ = 0;  // player of the open request
  Pending<ReinforceModel> request_;
  FreshHonourPlayers fresh_;

 private:
  Card afterStep(Card card) const;
  void showAttributes(const Card& card);
  void bigCardCallback();
  void upDateBigCard(long long id);
  void attrBtnCallback();

  HorReinforceList::Step step_{};
  CardSlot<CardItem>* slot_ = nullptr;
};
