#pragma once
#include "Data/Grounds/StadiumData.h"
#include "Scenes/Grounds/Stadium/GroundsBadge.h"
#include "Scenes/Grounds/Stadium/Site.h"

// The stadium. It opens the other buildings, and gathers coins unless it is being upgraded.
class StadiumSite : public SiteOf<StadiumModel> {
 public:
  explicit StadiumSite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::Stadium) {}
  bool init() override;
  void onEnter() override;
  void takeGrounds(const StadiumModel& grounds) override;
  // The badge is no child of this node, since it is also drawn above the houses beside the stadium.
  const Ref<GroundsBadge>& bubble() const { return bubble_; }

  // Returns the picture of the bubble after this many seconds of gathering, or null for no bubble.
  static const char* bubbleAfter(const StadiumVo& level, long long seconds);

 private:
  bool isOpen() const override;
  bool collects() override;
  void collect() override;
  void upgradeStarted() override;
  void upgradeRefused(const BaseModel& model) override;
  void upgradeEnded() override { gatherAnew(); }
  void levelChanged() override;

  void startGathering(long long secondsSoFar);
  void gatherAnew();  // nothing can be collected before the next tick
  void showBubble();
  void updateOuyuanTimer();
  void goldCb(StadiumModel& model);
  void onLesson(int code);

  StadiumVo yield_;               // values of the current level
  long long gatheringSince_ = 0;  // on the server's clock
  const Ref<GroundsBadge> bubble_ = make<GroundsBadge>("coin bubble");
};
