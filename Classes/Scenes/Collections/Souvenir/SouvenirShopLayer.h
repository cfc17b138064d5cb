#pragma once
#include "Model/Collections/Souvenir/SouvenirModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// Draws one souvenir, free or for a ticket, or ten.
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
  ServerStamp told_ = ServerStamp::now();  // of these two
  bool single_ = true;                     // the button last tapped
  Offer one_, ten_;
  Pending<SouvenirModle> request_;
};

// What a draw gave.
class SouvenirShowLayer : public SubLayer {
 public:
  // "tickets" is the draw screen's label of how many are left.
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
