// The player types a gift code, and gets its goods.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Activities/Activity/ActivityDuihuanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonTip.h"

namespace {

// A tap on the button sends the typed code, and the answer brings a bag whose goods are booked and
// then shown in a pop.
class ActivityDuihuanLayer : public ActivityPanel {
 public:
  bool init() override {
    addGround("duihuan.jpg");
    add(make<Sprite>("duihuan_title.png"), 320, top() - 100);
    code_ =
        add(GmControl::createEditBox({500, 40}, "duihuan_input.png", "", EditBox::Hides::Sensitive), 320, top() - 250);
    code_->setName("code");
    code_->setMaxLength(0);
    const Tap redeem{this, &ActivityDuihuanLayer::requestDuihuan};
    add(GmControl::createButton("duihuan002_1t.png", "duihuan002_2t.png", redeem), 320, top() - 355)->setName("redeem");
    return true;
  }

 private:
  void requestDuihuan() {
    const std::string code = code_->code();
    // An empty field gives a hint and sends no request.
    if (code.empty()) return void(CommonTip::show(texts::popup("duihuanma")));
    model_.ask(this, &ActivityDuihuanLayer::onDuihuanCb, &ActivityDuihuanModel::getDuihuanBag, code);
  }

  void onDuihuanCb(ActivityDuihuanModel& model) {
    // The field is emptied even if the answer brings no bag, so the same code is not left there
    // for another tap.
    code_->setText("");
    if (!model.bagVo) return;
    // Books the goods before the pop opens. Both use the same array, so what is shown is what was
    // added.
    gainGoods(model.bagVo->goodsArray);
    PropertyPop::showProperty(texts::popup("duihuan"), model.bagVo->goodsArray);
  }

  EditBox* code_ = nullptr;
  Pending<ActivityDuihuanModel> model_;
};

const Door giftCodeDoor{"ActivityDuihuanLayer", [](int) { return make<ActivityDuihuanLayer>(); }};

}  // namespace
