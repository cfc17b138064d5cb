#pragma once
#include "Scenes/Matches/Career/CareerStageItems.h"

// The upper part of a country's or a league's screen: its clubs on the map, and the boss in the corner.
//   map_ = add(make<CountryMap>(countryId, Call<int>{this, &CountryLayer::tapStage}));
//   for (auto [id, row] : rows) map_->addStage(row, row.getPrevId());
//   map_->show(map_->first(), CareerStageItem::Current);
class CountryMap : public Node {
 public:
  static constexpr float kBelow = 290;  // height of the area that is left for the screen's panel below the map

  CountryMap(int countryId, const Call<int>& onStage);  // "onStage" gets the id of the tapped stage

  template <class Row>
  void addStage(const Row& row, int prevId) {
    const Vec place{static_cast<float>(row.getPositionX()), static_cast<float>(row.getPositionY())};
    enlist(row.getBoss() ? addBoss() : addClub(row.getIcon(), row.getName(), place), row.getId(), prevId);
  }

  // These return a stage's id, or 0. Stages are checked in the order in which they were added.
  int first() const;  // the stage that no other one opens
  int last() const;   // the stage that opens no other one
  int after(int stageId) const;

  void show(int stageId, CareerStageItem::Status status, int stars = CareerStageItem::kKeepStars);
  int starsOf(int stageId) const;

 private:
  struct Stage {
    int id, prevId;
    CareerStageItem* item;
  };

  CareerStageItem& addBoss();
  CareerStageItem& addClub(int icon, const std::string& name, Vec place);
  void enlist(CareerStageItem& item, int id, int prevId);
  CareerStageItem* itemOf(int stageId) const;
  void tap(Control* button) { onStage_(button->parent()->tag()); }

  int countryId_;
  Call<int> onStage_;
  std::vector<Stage> stages_;
  Sprite* land_;
  Weak<Node> fire_;  // behind the boss, while it is the current stage
};
