#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct LoginNoticeVo;
class ListView;

// The notice board: what is new, and where to go for it.
class NewAffichePop : public Pop {
 public:
  NewAffichePop();  // with the notices of the login
  explicit NewAffichePop(const Dictionary<LoginNoticeVo>& notices);
  bool init() override;

 private:
  void addNotice(const LoginNoticeVo& notice);
  void goBtnCallback(Control* button);
  void cancelCallback();
  void showArrows();
  Dictionary<LoginNoticeVo> notices_;
  ListView* list_ = nullptr;
  Sprite *upper_ = nullptr, *lower_ = nullptr;
};
