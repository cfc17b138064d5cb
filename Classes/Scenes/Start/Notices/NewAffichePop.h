#pragma once
#include "Scenes/Common/Pops/Pop.h"

struct LoginNoticeVo;
class ListView;

// The notice board. A notice can have a button that opens its screen.
class NewAffichePop : public Pop {
 public:
  NewAffichePop();  // shows the notices of the login
  explicit NewAffichePop(const Dictionary<LoginNoticeVo>& notices);
  bool init() override;

 protected:
  virtual void addNotice(const LoginNoticeVo& notice);
  Panel* addItem(const LoginNoticeVo& notice, float height);  // shows only the title
  void addGoButton(Panel& on, int jump, float y);
  void showArrows();
  Dictionary<LoginNoticeVo> notices_;
  ListView* list_ = nullptr;

 private:
  void goBtnCallback(Control* button);
  void cancelCallback();
  Sprite *upper_ = nullptr, *lower_ = nullptr;
};
