/*
 * Names the bag, and the bag with its sale open, as screens over the home ground, both under the
 * Manager account.
 */
#include "Scenes/Equipment/Package/PackageLayer.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

class SellingBag : public PackageLayer {
 public:
  void onEnter() override {
    PackageLayer::onEnter();
    // Sends the button's press once, after the base class has entered; entering again does not
    // press it a second time.
    if (!std::exchange(sells_, true)) find<Control>("btn_text_cs")->send(ControlEvent::TouchUpInside);
  }

 private:
  bool sells_ = false;
};

const Screen bagScreens[] = {
    {"bag", +[] { return overHomeGround(make<PackageLayer>()); }, sample::Account::Manager},
    {"bag sale", +[] { return overHomeGround(make<SellingBag>()); }, sample::Account::Manager}};

}  // namespace
