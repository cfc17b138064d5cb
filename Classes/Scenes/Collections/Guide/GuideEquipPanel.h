#pragma once
#include "Model/Collections/Guide/ImageBookModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Catalogue/Catalogue.h"

class TipItem;

// All equipment that can be made. Pieces that the club has never had are grey.
class GuideEquipPanel : public Catalogue {
 public:
  static bool hasNews();  // whether the showroom has a red dot
  bool init() override;
  void onEnter() override;

 private:
  void onImageBookCb(ImageBookModel& model);
  bool passes(const GuideFilter& filter, const Item& item) const override;
  std::string nameOf(const Item& item) const override;
  void showHead(Widget& cell, const Item& item) override;
  void open(const Item& item) override;
  void openShowroom();

  bool inited_ = false;
  GuideFilterEquip filter_;
  TipItem* showroomTip_ = nullptr;
  Pending<ImageBookModel> book_;
};
