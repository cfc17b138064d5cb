#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct LoginNoticeVo;
class ListView;

// The notice board: what is new, and where to go for it.
class NewAffichePop : public Pop {
 public:
  bool init() override;

 private:
  void addNotice(const LoginNoticeVo& notice);
  void goBtnCallback(Control* button);
  void cancelCallback();
  void showArrows();
  ListView* list_ = nullptr;
  Sprite *upper_ = nullptr, *lower_ = nullptr;
};
