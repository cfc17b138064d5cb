#include "Scenes/Start/Setting/SettingPops.h"

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "engine/base/settings.h"

namespace {

const Door settingPopDoor{"SettingPop", [](int page) { return make<SettingPop>(page); }};

}  // namespace

bool SettingPop::init() {
  setUp({.board = "settingpop.png"});
  setOpacity(0);
  const float middle = board()->width() / 2, top = board()->height();
  if (page_ == About) {
    board()->add(make<Sprite>("logo.png"), middle, top - 120)->setScale(0.5f);
    addParagraph("abouttext1", 20, 450, 60, 244);
    addParagraph("abouttext2", 22, 480, 60, 474);
  } else if (page_ == Feedback) {
    addText(texts::setting("feedbacktitle"), 28, middle, top - 52, 0);
    addParagraph("feedbacktext1", 24, 0, 45, 93);
    addParagraph("feedbacktext2", 22, 480, 136, 136);
    addParagraph("feedbacktext3", 22, 480, 45, 274);
  } else {
    closeAfter(1);
    return true;
  }
  addButton("fanhui000_1t.png", "fanhui000_2t.png", middle, 49, {this, &Pop::close})->setName("close");
  return true;
}

void SettingPop::addParagraph(const char* key, float fontSize, float width, float x, float depth) {
  addText(texts::setting(key), fontSize, x, board()->height() - depth, width, Align::Left)->setAnchor(0, 1);
}

bool ClearDbPop::init() {
  setUp({});
  const float middle = board()->width() / 2, top = board()->height();
  addText(texts::setting("clear"), 22, middle, top - 55)->setAnchor(0.5f, 1);
  addText(texts::setting("cleartext"), 22, middle, top - 110)->setAnchor(0.5f, 1);
  addOkAndCancel({this, &ClearDbPop::okBtnCallback}, {this, &Pop::close});
  return true;
}

void ClearDbPop::okBtnCallback() {
  settings::setText("current-version-code", "");
  settings::flush();
  stage::end();
  close();
}

bool QrCodePop::init() {
  setUp({.board = "", .closesOutside = true});
  Widget* root = addLayout("qrCodePop.json");
  root->get<ImageView>("board")->load("tili_pop_bkg.png");
  root->get<ImageView>("pic")->load("qr_pic.png");
  return true;
}
