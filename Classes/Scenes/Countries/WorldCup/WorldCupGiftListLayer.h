#pragma once
#include "Model/Cards/Card/Fresh.h"
#include "Model/Countries/WorldCup/WorldCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class MixedRowList;
class CommonTimer;

// The shop of the season. For items it sells new cards, and better cards in exchange for cards that the club has.
class WorldCupGiftListLayer : public SubLayer {
 public:
  using Gifts = std::vector<Ref<WorldCupGiftVo>>;
  enum RowState { Other, CardOnSale, CardSoldOut, UpgradeOnSale, UpgradeSoldOut, NothingToUpgrade };

  bool init() override;
  void onEnter() override;
  static void sortList(Gifts& gifts);  // puts sold-out cards last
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

  // gifts_ is shown; listed_ is from the last response, and may have to wait until the squad is loaded
  Gifts gifts_, listed_;
  Ref<WorldCupGiftVo> bought_;  // the card of the open request, since the list may change before the response
  int score_ = 0, mallStatus_ = 0;
  long long endTime_ = 0;
  ServerStamp loadedState_;  // when the shown data was loaded
  Pending<WorldCupModel> request_, timerRequest_;
  FreshSquad squad_;
  MixedRowList* list_ = nullptr;
  Label* scoreLabel_ = nullptr;
  CommonTimer* timer_ = nullptr;
};
