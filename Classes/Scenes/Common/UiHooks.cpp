// Gives the layers below the screens their indicator, their toast and their last words.
#include "Base/Ui.h"
#include "Control/GmProgressHUD.h"
#include "Scenes/Common/CommonPop.h"
#include "Scenes/Common/CommonTip.h"

namespace {

Weak<GmProgressHUD> indicator;  // goes with its scene

void showLoading(bool shown, const std::string& message) {
  if (GmProgressHUD* present = indicator.get()) present->hide();
  if (shown) indicator = GmProgressHUD::show(message);
}
void showTip(const std::string& text) { CommonTip::show(text); }
void showLastPop(const std::string& text) { CommonPop::show(text, true); }

const bool kAreSet = (ui = {showLoading, showTip, showLastPop}, true);

}  // namespace
