// Ways to reach the customer service.
#include "Base/Keys.h"
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/Pop.h"
#include "Util/Phone/SystemUtil.h"

namespace {

// The QR code of the service. A tap outside closes the pop.
class NewQrCodePop : public Pop {
 public:
  bool init() override { return setUp({.board = "cs_ewm.png", .closesOutside = true}); }
};

class KefuPop : public Pop {
 public:
  bool init() override {
    if (!setUp({.board = "cs_bkg2.png"})) return false;
    Node& pop = *board();
    const Vec middle = pop.size().middle();
    pop.setY(pop.position().y + 70);
    addButton("cs_onekey_add1.png", "cs_onekey_add2.png", middle.x, middle.y - 279, {this, &KefuPop::oneKeyBtnCallback})
        ->setName("web");
    addButton("cs_saoma1.png", "cs_saoma2.png", middle.x + 184, middle.y - 285, {this, &KefuPop::saomaBtnCallback})
        ->setName("scan");
    addButton("cs_close_3t.png", "cs_close_3t.png", middle.x + 212, middle.y + 246, {this, &Pop::close})
        ->setName("close");
    return true;
  }
  // Copies the service's number, so that the player can paste it into another app.
  void copyBtnCallback() {
    SystemUtil::getInstance()->copyText(texts::copyQQ("vip_1"));
    CommonTip::show(texts::copyQQ("success"));
  }

 private:
  void oneKeyBtnCallback() { SystemUtil::getInstance()->openURL(keys().customerServiceUrl); }
  void saomaBtnCallback() { Pop::show<NewQrCodePop>(); }
};

const Door kefuPopDoor{"KefuPop", [](int) { return Ref<Layer>(make<KefuPop>()); }};

}  // namespace
