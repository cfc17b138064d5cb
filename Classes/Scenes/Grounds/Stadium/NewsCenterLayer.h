#pragma once
#include "Model/Grounds/Stadium/NewsCenterModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The news about the club: the head news as a large picture, the others in a list. A like brings a reward.
class NewsCenterLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onNewsListCb(NewsCenterModel& model);
  void createMainLayer();
  void updateHeadInfo();
  void showRow(Widget& row, size_t index);
  void showRemainCount(int count);
  void likeHead() { like(news_->headNews.getId()); }
  void likeRow(size_t index);
  void like(int id);
  void onNewsPraiseCb(NewsCenterModel& model);

  Ref<NewsCenterModel> news_;  // the last response; null before the first one
  Pending<NewsCenterModel> model_;
  ImageView* head_ = nullptr;
  RowList* rows_ = nullptr;
  Label* remain_ = nullptr;
};
