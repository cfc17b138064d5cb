// The QR code of the game's WeChat account.
#include "Control/Doors.h"
#include "Scenes/Common/Events/ActivityPanel.h"

namespace {

struct ActivityWeiXinLayer : ActivityPanel {
  bool init() override {
    addLayout("WeiXinPanel.json", size().middle())->get<ImageView>("img")->load("weixin_qrcode.png");
    return true;
  }
};

const Door weChatDoor{"ActivityWeiXinLayer", [](int) { return make<ActivityWeiXinLayer>(); }};

}  // namespace
