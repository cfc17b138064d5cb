/*
 * Declares the player card page as a set of answers to SaleList's questions: what to list, what it
 * costs, how to draw, sell and lock it. The two callbacks only pass the response on to SaleList.
 */
#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Cards/Card/PlayerSaleModel.h"
#include "Scenes/Cards/Card/SaleList.h"

// The club's player cards.
class CardPlayerListLayer : public SaleList {
 public:
  CardPlayerListLayer();
  bool init() override;
  void onEnter() override;

 private:
  std::vector<Entry> entries() const override;
  std::vector<Spare> spares() const override;
  long long priceOf(long long id) const override;
  void showRow(Widget& row, long long id) override;
  void showInfo(long long id) override;
  void sayNothingTicked() override;
  void built() override;

  bool isWaiting() const override { return request_.waiting(); }
  void sendSale(const std::string& ids) override;
  void sendLock(long long id) override;
  void discard(long long id) override;
  void setLock(long long id, int status) override;
  void onSalePlayerCb(PlayerSaleModel& model) { onSold(model); }
  void onLockCb(PlayerSaleModel& model) { onLocked(model, model.getLockStatus()); }

  Label* addCounterText(const std::string& text, float x);

  FreshSquad squad_;
  // Used for both sales and locks, so that isWaiting() covers the two.
  Pending<PlayerSaleModel> request_;
  // Null until init() has added the labels; built() needs both.
  Label *count_ = nullptr, *room_ = nullptr;
};
