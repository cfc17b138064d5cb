#pragma once
#include "Model/Collections/Souvenir/SouvenirModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// Draws one souvenir, free or for a ticket, or ten souvenirs for tickets.
class SouvenirShopLayer : public SubLayer {
 public:
  SouvenirShopLayer(int propNum, int freeStatus) : propNum_(propNum), freeStatus_(freeStatus) {}
  bool init() override;
  void onEnter() override;

 private:
  struct Offer {
    TextView* count = nullptr;
    TipItem* dot = nullptr;
  };
  Offer setUpOffer(Widget& button);
  void onMainInfoCb(SouvenirModle& model);
  void updateBtn();
  void buyBtnEvent(Widget* button);
  void requestRecruit();
  void onRecruitCb(SouvenirModle& model);

  int propNum_, freeStatus_;
  ServerStamp loadedState_ = ServerStamp::now();  // whether the two numbers above may be out of date
  bool single_ = true;                            // whether the last tap was for a single draw
  Offer one_, ten_;
  Pending<SouvenirModle> request_;
};

// Shows the souvenirs of a draw.
class SouvenirShowLayer : public SubLayer {
 public:
  // "tickets" is the draw screen's label with the number of tickets left.
  SouvenirShowLayer(const Dictionary<SouvenirVo>& drawn, const Call<>& again, Node* tickets = nullptr)
      : drawn_(drawn), again_(again), tickets_(tickets) {}
  bool init() override;

 private:
  void showDrawn();
  void againBtCallback();

  Dictionary<SouvenirVo> drawn_;
  const Call<> again_;
  Node* const tickets_;
};
