#pragma once
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Matches/Haomen/HaomenChallenge.h"
#include "Scenes/Matches/Haomen/HaomenMap.h"

// Shows the map for a moment, then closes automatically. Only one is open at a time.
class NewMatchesHaomenMap : public Pop {
 public:
  static void show(const Dictionary<NewHaomenMatchListVo>& clubs, const Call<>& done);
  NewMatchesHaomenMap(const Dictionary<NewHaomenMatchListVo>& clubs, const Call<>& done) : clubs_(clubs), done_(done) {}
  bool init() override;

 private:
  void updataClubData();
  void nextPage();

  Dictionary<NewHaomenMatchListVo> clubs_;
  Call<> done_;
  HaomenMap* map_ = nullptr;
};

// The challenge page of a day without events. Before each opponent the map is shown for a moment.
class NewMatchesHaomenPage : public HaomenChallenge {
 public:
  explicit NewMatchesHaomenPage(const NewHaomenEnterCbVo& day) : HaomenChallenge(day) {}
  bool init() override;

 private:
  void arrive() override;
  Ref<Layer> resultPage() const override;
  void updatePage() override;
  void showMap();
  void mapHideCb();

  Label *addIdLabel1_ = nullptr, *addIdLabel2_ = nullptr;
  Sprite* cover_ = nullptr;
};
