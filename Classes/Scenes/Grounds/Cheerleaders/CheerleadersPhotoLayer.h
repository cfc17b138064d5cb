#pragma once
#include "Model/Grounds/Cheerleaders/StadiumCheerModle.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Scenes/Grounds/Cheerleaders/Cheerleader.h"

class ListView;

// A cheerleader's photos. The player chooses the one that other screens show.
class CheerleadersPhotoLayer : public SubLayer {
 public:
  explicit CheerleadersPhotoLayer(const Cheerleader& girl) : girl_(girl) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void updateUI();
  void updateStage(int place, const CheerleaderUnlockVo& stage);
  void girlBtnCallback(Widget* touched);
  void selectCb();
  void showBigCardCallback();
  void showPicture(int picture);

  Cheerleader girl_;
  int curSelectIdx_ = 0, tmpIdx_ = 0;
  Widget* root_ = nullptr;
  ListView* list_ = nullptr;
  Pending<StadiumCheerModle> request_;
};

// A photo over the whole window; any tap closes it.
class CheerleadersPhotoPop : public Pop {
 public:
  explicit CheerleadersPhotoPop(const std::string& photo) : photo_(photo) {}
  bool init() override;

 private:
  std::string photo_;
};
