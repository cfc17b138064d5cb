#pragma once
#include <optional>

#include "Model/Collections/Poster/PosterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CommonTimer;
class TipItem;

// Draws pieces of posters from two pools, each with a ticket of its own.
class PosterRecruitLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Order {
    PosterModel::Pool pool;
    PosterModel::Draw draw;
  };
  struct PoolView {
    Widget* panel;
    Node* singleCost;
    Label* tickets;
    TipItem* tenTip;
  };

  PoolView addPool(Widget& panel, PosterModel::Pool pool, float countX);
  int tickets(PosterModel::Pool pool) const;
  void onInfoCb(PosterModel& model);
  void takeHome(const PosterModel& model);
  void updateInfo();
  void freeTimerCb();

  void onOne(Widget* button);
  void onTen(Widget* button);
  void drawAgain();
  void requestRecruit(Order order);
  void onRecruitCb(PosterModel& model);

  PosterRecruitHomeRespVo home_;
  Order last_{};  // draw to repeat; after a free draw, the same one for a ticket
  Pending<PosterModel> request_;
  PoolView normal_{}, special_{};
  TipItem* freeTip_ = nullptr;
  CommonTimer* timer_ = nullptr;
};
