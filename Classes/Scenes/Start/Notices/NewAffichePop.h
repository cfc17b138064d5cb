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

 protected:
  virtual void addNotice(const LoginNoticeVo& notice);
  Panel* addItem(const LoginNoticeVo& notice, float height);  // with its title alone
  void addGoButton(Panel& on, int jump, float y);
  void showArrows();
  Dictionary<LoginNoticeVo> notices_;
  ListView* list_ = nullptr;

 private:
  void goBtnCallback(Control* button);
  void cancelCallback();
  Sprite *upper_ = nullptr, *lower_ = nullptr;
};
