#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Countries/WorldCup/WorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class MixedRowList;
class CommonTimer;

// The season's shop: new cards, and better ones for cards that the club has, both for items.
class WorldCupGiftListLayer : public SubLayer {
 public:
  using Gifts = std::vector<Ref<WorldCupGiftVo>>;
  enum RowState { Other, CardOnSale, CardSoldOut, UpgradeOnSale, UpgradeSoldOut, NothingToUpgrade };

  bool init() override;
  void onEnter() override;
  static void sortList(Gifts& gifts);  // those that are sold out come last
  static RowState stateOf(const WorldCupGiftVo& gift);

 private:
  void requestPlayerList();
  void requestTimerPlayerList();
  bool isPhaseOver() const;
  void onPlayerListCb(WorldCupModel& model);
  void showListed();
  void updatePlayerList();
  void updateScoreLab();
  void fillRow(Node& cell, size_t index);
  void addCard(Node& board, const WorldCupGiftVo& gift);
  void addPrice(Node& board, int item, int owned, int needed, float y);
  void addPurchaseButton(Node& board, WorldCupGiftVo& gift);
  void showCardInfo(Node* card);

  void requestGoumaiPlayer(Control* button);
  void buy(Ref<WorldCupGiftVo> gift);
  void onGoumaiPlayerCb(WorldCupModel& model);
  void pay(int item, int amount);
  void showGoumaiResult(const WorldCupGiftVo& gift, long long upgraded);
  void guizeBtnCb();

  Gifts gifts_, listed_;        // shown; of the last answer, which may wait for the squad
  Ref<WorldCupGiftVo> bought_;  // the one that was sent; the list may be another when the answer comes
  int score_ = 0, mallStatus_ = 0;
  long long endTime_ = 0;
  ServerStamp told_;  // of what is shown
  Pending<WorldCupModel> request_, timerRequest_;
  FreshSquad squad_;
  MixedRowList* list_ = nullptr;
  Label* scoreLabel_ = nullptr;
  CommonTimer* timer_ = nullptr;
};
