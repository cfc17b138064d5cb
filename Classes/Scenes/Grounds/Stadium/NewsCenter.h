#pragma once
#include "Model/Grounds/Stadium/NewsCenterModel.h"
#include "Net/Pending.h"
#include "engine/ui/widgets.h"

class Ticker;

// Leads from the grounds to the club's news: a sign that blinks for new head news, and a ticker that can be folded
// away. The node's position is the middle of its left edge.
class NewsCenter : public Widget {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onNewsListCb(NewsCenterModel& model);
  void startShowInfos();
  void updateInfoList();
  void addInfoToList();
  void showNews(Widget& line, size_t index);
  void blink();
  void toggle();
  void setNewsInfoShow(bool open);
  void openNews();

  ImageView *sign_ = nullptr, *arrow_ = nullptr;
  Ticker* ticker_ = nullptr;
  Ref<NewsCenterModel> news_;  // null until the news is loaded
  Pending<NewsCenterModel> model_;
  size_t cursor_ = 0;
  int shown_ = 0;
  bool isLit_ = false;
};
