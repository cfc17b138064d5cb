#pragma once
#include <vector>

#include "engine/ui/scroll.h"

struct PlayerInstanceVo;

// What can be recruited: a poster for each kind of draw, with players who may come.
class StoreRecruitPanel : public WidgetLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void addPoster(int kind);
  void showPlayers(Widget& poster, int kind);
  void draw(Widget* button);
  ListView* posters_ = nullptr;
  std::vector<Node*> cards_;
};
