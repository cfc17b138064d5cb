/*
 * Declares the panel's state: the choice lives in the two slots, while the ids of the last request
 * are kept apart from them. The widget pointers are null until init has run, so the other methods
 * need it to come first.
 */
#pragma once
#include "Control/GmControl.h"
#include "Model/Collections/Souvenir/SouvenirModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Souvenir/SouvenirItems.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// Trades two souvenirs of the same quality and size for a new one. The first souvenir sets the price.
class SouvenirTradePanel : public ScreenPage {
 public:
  bool init() override;
  void onEnter() override;
  void autoOnEnter() { clearAllInfo(); }
  void chooseFirst(const std::vector<long long>& ids);
  void chooseSecond(const std::vector<long long>& ids);

 private:
  using Slot = CardSlot<SouvenirBigItem>;
  static Slot* addSlot(Node& sheet, const char* name, float x, const TapItem::Handler& tap);
  // Null if the slot is empty.
  static const SouvenirVo* souvenirIn(const Slot* slot);
  static int idIn(const Slot* slot);
  void addRules(Node& board);

  void pickFirst();
  void pickSecond();
  // Empties both slots, disables the button and brings price and balance up to date.
  void clearAllInfo();
  void choiceChanged();
  void updateTotalCoin();
  void tradeCallback();
  void requestTrade();
  void onEquipEvolveCb(SouvenirModle& model);

  Slot *first_ = nullptr, *second_ = nullptr;
  ControlButton* trade_ = nullptr;
  LabelCoin *price_ = nullptr, *balance_ = nullptr;
  // Ids of the last trade sent, to be removed when it succeeds.
  std::vector<int> sent_;
  Pending<SouvenirModle> request_;
};
