#pragma once
#include "Model/Collections/Guide/ImageBookModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Catalogue/Catalogue.h"

// All glory players of the game; those that the club has not collected are grey.
class GuideGloryPlayerLayer : public Catalogue {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onGetImageBookCb(ImageBookModel& model);
  void open(const Item& item) override;

  GuideFilterPlayer filter_;
  bool inited_ = false;
  Pending<ImageBookModel> book_;
};
