#pragma once
#include "engine/scene/actions.h"
#include "engine/ui/widgets.h"

// The light that turns behind a cup when it was won. The node is hidden at first, and its name is "champion light".
//   light_ = add(make<ChampionLight>(), x, y);  ...  light_->shine(decided);
class ChampionLight : public ImageView {
 public:
  explicit ChampionLight(std::string_view picture = "so_guild_light.png") : ImageView(picture) {
    setName("champion light");
    setVisible(false);
  }
  void onEnter() override {
    ImageView::onEnter();
    shine(isVisible());
  }
  void shine(bool shines) {
    constexpr float kSecondsPerTurn = 6;
    stopActions();
    setVisible(shines);
    if (shines) run(act::forEver(act::rotateBy(kSecondsPerTurn, 360)));
  }
};
