#pragma once
#include <optional>

#include "Model/Collections/Guide/DevelopedPlayers.h"
#include "Model/Collections/Guide/ImageBookModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Catalogue/Catalogue.h"

// A tab for each advanced development, with the players who can have it; a tap shows one at its end.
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
  std::optional<DevelopedPlayers::Kind> curTab_;  // none before the answer
  IntDictionary reformStateDic_;                  // by player
  bool inited_ = false;
  std::vector<ControlButton*> tabs_;
  GuideFilterPlayer filter_;
  Pending<ImageBookModel> book_;
};
