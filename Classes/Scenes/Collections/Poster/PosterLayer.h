#pragma once
#include <vector>

#include "Model/Collections/Poster/PosterModel.h"
#include "Model/Equipment/Package/PropertyModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/PosterItems.h"
#include "Scenes/Common/Pages/SubLayer.h"

class MixedRowList;

// All posters, by quality. Whenever the screen is shown, it loads pieces and posters again, and updates red dots and
// power.
class PosterLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  struct Row {
    int heading = 0;  // a quality; 0: a row of posters
    std::vector<Ref<ConfigPosterItem>> posters{};
  };

  void onPropsCb(PropertyModel& model);
  void onListCb(PosterModel& model);
  void gatherRows();
  void updateList();
  void showRow(Widget& row, size_t index);
  void itemClickCallback(Node* item);
  void recruitCallback();

  std::vector<Row> rows_;
  PosterRecruitHomeRespVo home_;
  bool seeksDot_ = true;  // the next list scrolls to the first red dot
  Pending<PropertyModel> counts_;
  Pending<PosterModel> request_;
  MixedRowList* list_ = nullptr;
  TipItem* recruitTip_ = nullptr;
};
