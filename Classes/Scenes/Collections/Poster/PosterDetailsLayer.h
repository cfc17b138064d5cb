#pragma once
#include "Model/Collections/Poster/PosterModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Poster/PosterState.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

// One poster: its four parts until it is composed, then its upgrades. Red dots and power are updated by PosterLayer.
class PosterDetailsLayer : public SubLayer {
 public:
  PosterDetailsLayer(const PosterDataVo& poster, int maxStage) : poster_(poster), maxStage_(maxStage) {}
  bool init() override;
  void onEnter() override;

 private:
  const PosterUserVo* own() const;
  PosterState state() const { return {poster_, own()}; }
  Widget& partOf(int part) const;
  void onPropsCb(PropertyModel& model);
  void updateView();
  void showParts();
  void showComposed();
  void showProgress(long long have, int need);

  void itemCallback(Widget* mask);
  void btnComposeCallback();
  void btnStageCallback() { advance(&PosterModel::stage); }
  void btnOnekeyStageCallback() { advance(&PosterModel::oneKeyStage); }
  void advance(bool (PosterModel::*operation)(int, Call<>));
  void onActionCb(PosterModel& model);

  PosterDataVo poster_;
  int maxStage_;
  ServerStamp loadedState_ = ServerStamp::now();  // whether the counted pieces may be out of date
  Pending<PosterModel> request_;
  Pending<PropertyModel> counts_;
  Widget *root_ = nullptr, *info_ = nullptr;
};
