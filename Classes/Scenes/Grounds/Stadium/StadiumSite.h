#pragma once
#include "Data/Grounds/StadiumData.h"
#include "Scenes/Grounds/Stadium/GroundsBadge.h"
#include "Scenes/Grounds/Stadium/Site.h"

// The stadium: it opens the other buildings, and while it stands it gathers coins.
class StadiumSite : public SiteOf<StadiumModel> {
 public:
  explicit StadiumSite(StadiumSceneModify& grounds) : SiteOf(grounds, Building::Stadium) {}
  bool init() override;
  void onEnter() override;
  void takeGrounds(const StadiumModel& grounds) override;
  const Ref<GroundsBadge>& bubble() const { return bubble_; }  // lies also before the houses beside the stadium

  // The picture of the bubble after so many seconds of gathering; none: no bubble.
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
  void gatherAnew();  // there is nothing to collect before the next tick
  void showBubble();
  void updateOuyuanTimer();
  void goldCb(StadiumModel& model);
  void onLesson(int code);

  StadiumVo yield_;               // of the present level
  long long gatheringSince_ = 0;  // on the server's clock
  const Ref<GroundsBadge> bubble_ = make<GroundsBadge>("coin bubble");
};
