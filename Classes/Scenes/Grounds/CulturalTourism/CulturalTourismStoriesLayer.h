#pragma once
#include "Model/Grounds/CulturalTourism/CulturalTourismModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// The stories of the journeys, in two collections.
class CulturalTourismStoriesLayer : public SubLayer {
 public:
  CulturalTourismStoriesLayer();
  bool init() override;
  void onEnter() override;

 private:
  struct Collection {
    int type;
    const char *title, *card;  // text key, and file of the layout
    int across;
    float first, step;  // x of the first card's middle, and distance to the next
    std::vector<Ref<CulturalTourismStoriseVo>> stories{};
    ControlButton* tab = nullptr;
    RowList* rows = nullptr;
  };

  void addTab(Collection& collection, float x);
  void addCount();
  void requestEnter();
  void enterCb(CulturalTourismModle& model);
  void panelCallback(Control* tab);
  void showRow(Widget& row, size_t index);
  void showCard(Widget& card, const CulturalTourismStoriseVo& story) const;
  void showCardCallback(Widget* card);
  void showRanks();

  std::vector<Collection> collections_;
  size_t chosen_ = 0;
  CulturalTourismStoriesMainVo main_;
  bool isCurrent_ = false;  // whether main_ and the prices in it are up to date
  Pending<CulturalTourismModle> request_;
  Label* count_ = nullptr;
};
