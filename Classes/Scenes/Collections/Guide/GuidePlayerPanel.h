#pragma once
#include "Model/Collections/Guide/ImageBookModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Catalogue/Catalogue.h"

// All players that a club can get. Those that this club has never had are grey.
class GuidePlayerPanel : public Catalogue {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onGetImageBookCb(ImageBookModel& model);
  void open(const Item& item) override;

  bool inited_ = false;
  GuideFilterPlayer filter_;
  Pending<ImageBookModel> book_;
};
