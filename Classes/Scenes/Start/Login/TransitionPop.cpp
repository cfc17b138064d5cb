/*
 * Two pops that lead to the account window after a login. The first closes by itself and runs
 * through a series of short lines meanwhile, while the second offers just the button for binding.
 * Either button opens RegisterAndLoginPop and then closes its own pop. A bind is announced through
 * the HandTouristBind setting, which is set before that window opens.
 */
#include "Scenes/Start/Login/TransitionPop.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Scenes/Start/Account/RegisterAndLoginPop.h"

namespace {

constexpr int kShade = 100;  // lighter than other pops: the login screen stays in view

}  // namespace

bool TransitionPop::init() {
  if (!setUp({.board = "lg_transition.png"})) return false;
  setOpacity(kShade);
  const Vec middle = board()->size().middle();
  const ConfigInfo& config = *ConfigInfo::getInstance();
  addText(texts::login("transitiontext0", config.getAccount()), 24, middle.x, middle.y + 80, 470);
  line_ = addText("", 22, middle.x, middle.y + 10, 470);
  const char* picture = config.getTouristStatus() == 1 ? "lg_bind.png" : "lg_trans.png";
  addButton(picture, picture, middle.x, middle.y - 64, {this, &TransitionPop::closeBtnCallback});
  return true;
}

void TransitionPop::onEnter() {
  Pop::onEnter();
  scheduleUntilExit(0.5f, &TransitionPop::updateLoginText);
  closeAfter(2);
}

void TransitionPop::updateLoginText() {
  line_->setText(texts::login(formatted("transitiontext%d", count_)));
  // Runs through 1, 2, 3, 4 and back to 1: 3 % 4 + 1 is 4, and 4 % 4 + 1 is 1. The texts are
  // numbered from 1, so 0 must not occur.
  count_ = count_ % 4 + 1;
}

void TransitionPop::closeBtnCallback() {
  ConfigInfo& config = *ConfigInfo::getInstance();
  // Both states must be 1 for the press to count as a bind. Otherwise the button just opens the
  // account window.
  if (config.getOfficialStatus() == 1 && config.getTouristStatus() == 1) config.setHandTouristBind(1);
  RegisterAndLoginPop::show();
  close();
}

bool TouristBindPop::init() {
  if (!setUp({.board = "lg_binf_bkg.png"})) return false;
  setOpacity(kShade);
  const Vec middle = board()->size().middle();
  addText(texts::login("acountBindTip1"), 22, middle.x - 14, middle.y + 50, 360, Align::Left);
  addButton("lg_bind_1t.png", "lg_bind_2t.png", middle.x, middle.y - 82, {this, &TouristBindPop::bindBtnCallback});
  return true;
}

void TouristBindPop::bindBtnCallback() {
  ConfigInfo::getInstance()->setHandTouristBind(1);
  RegisterAndLoginPop::show();
  close();
}
