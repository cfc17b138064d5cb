#pragma once
#include <optional>

#include "Model/Collections/Guide/DevelopedPlayers.h"
#include "Model/Collections/Guide/ImageBookModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Catalogue/Catalogue.h"

// Lists the players who can have an advanced development, in a tab for each kind. A tap on a player shows him fully
// developed.
class GuideRemouldPlayerLayer : public Catalogue {
 public:
  bool init() override;
  void onEnter() override;

 private:
  void onGetImageBookCb(ImageBookModel& model);
  void panelCallback(Control* button);
  void showTab(DevelopedPlayers::Kind kind);
  void open(const Item& item) override;

  DevelopedPlayers players_;
  std::optional<DevelopedPlayers::Kind> curTab_;  // empty until the data is loaded
  IntDictionary reformStateDic_;                  // by player id
  bool inited_ = false;
  std::vector<ControlButton*> tabs_;
  GuideFilterPlayer filter_;
  Pending<ImageBookModel> book_;
};
