#pragma once
#include "Data/PlayerInstanceVo.h"
#include "Scenes/Common/SubLayer.h"

// The club's players, to choose one of them.
class ReinforceListLayer : public SubLayer {
 public:
  explicit ReinforceListLayer(const Call<PlayerInstanceVo*>& chosen) : chosen_(chosen) {}
  bool init() override;
  void onEnter() override;

 private:
  void choose(Widget* row);
  void okCallback();
  void notificationCallback(Object* lesson);

  Call<PlayerInstanceVo*> chosen_;
  ListView* list_ = nullptr;
  ControlButton* ok_ = nullptr;
  std::vector<Ref<PlayerInstanceVo>> players_;
  int selected_ = -1;
};
