#pragma once
#include <span>
#include <vector>

#include "Data/Names/Currency.h"
#include "Model/Cards/HonourRecruit/HorPlayerRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/HonourRecruit/Jackpot.h"
#include "Scenes/Common/Pages/ScreenPage.h"

class LabelCoin;
class RecruitBar;

// What sets one pool of honour players apart from the other.
struct HonourPool {
  using Amount = int HorRecruitMainVo::*;
  struct Holding {  // a count in the bottom bar
    Amount amount;
    const char* icon;
    float scale;
  };
  HorPlayerRecruitModel::Pool type;
  const char *title, *icon;
  std::span<const Holding> holdings;
  Amount money;           // currency of the prices
  Currency moneyIcon;     // None: a number of tickets is shown instead of the price
  Currency ticketIcon;    // each card takes one ticket
  Amount tickets;         // spent before the money; null: the pool takes no tickets
  const char* shortage;   // key of the text about too little money
  const char* asks[2]{};  // keys of "do not ask again", for one draw and for ten; null: no question before the draw
};
extern const HonourPool kOrdinaryPool, kLimitedPool;

// The page of one pool: its lucky bar, the goods that come with a draw, and the buttons to draw.
class HonourPoolPanel : public ScreenPage {
 public:
  explicit HonourPoolPanel(const HonourPool* pool) : pool_(*pool) {}
  bool init() override;
  void onEnter() override;

 private:
  using Model = HorPlayerRecruitModel;
  struct Offer {
    Model::Draw draw;
    int cards;
    HonourPool::Amount price;
    const char* button;
    LabelCoin *moneyLabel = nullptr, *ticketLabel = nullptr;
  };

  void addOffer(Offer& offer);
  void addBottomBar(float y);
  TextView* addCount(const char* box, Vec middle, float end);

  void getMainInfo();
  void onGetMainInfoCb(Model& model);
  void showPrices();
  void showLuckyBar();
  void showReturnAwards();
  void getTimesPrize();
  void onGetTimesPrizeCb(Model& model);

  bool hasTicketsFor(const Offer& offer) const;
  void onOffer(Widget* button);
  void askFor(const Offer& offer, bool again = false);
  void recruit();
  void recruitAgain();
  void onRecruitCb(Model& model);

  void desireBtnCallback();
  void yulanBtnCallback();

  const HonourPool& pool_;
  const jackpot::Rows jackpot_ = jackpot::all();
  Ref<HorRecruitMainVo> state_ = make<HorRecruitMainVo>();
  bool isStateCurrent_ = false;  // whether state_ is up to date
  Offer offers_[2] = {{Model::One, 1, &HorRecruitMainVo::mConsumeOne, "oneBtn"},
                      {Model::Ten, 10, &HorRecruitMainVo::mConsumeTen, "tenBtn"}};
  const Offer* requestedOffer_ = nullptr;  // offer of the last draw
  bool tookTickets_ = false;               // the last draw was paid with tickets
  Widget* root_ = nullptr;
  RecruitBar* bar_ = nullptr;
  Node* returnAwards_ = nullptr;
  std::vector<TextView*> holdings_;
  TextView* drawsLeft_ = nullptr;
  Pending<Model> request_;
};
