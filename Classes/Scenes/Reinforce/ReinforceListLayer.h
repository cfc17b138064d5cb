/*
 * Declares a page that keeps the tapped player in selected_ and passes it to chosen_ once
 * confirmed.
 */
#pragma once
#include "Data/Records/PlayerInstanceVo.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The club's players, to choose one of them.
class ReinforceListLayer : public SubLayer {
 public:
  explicit ReinforceListLayer(const Call<PlayerInstanceVo*>& chosen) : chosen_(chosen) {}
  bool init() override;
  void onEnter() override;

 private:
  void showRow(Widget& row, size_t index);
  void choose(size_t index);
  void okCallback();
  void notificationCallback(int lesson);

  Call<PlayerInstanceVo*> chosen_;
  RowList* list_ = nullptr;
  ControlButton* ok_ = nullptr;
  // Filled and sorted in init; a row's index is the index here.
  std::vector<Ref<PlayerInstanceVo>> players_;
  Ref<PlayerInstanceVo> selected_;
};
