/*
 * Loads a panel's layout, fits it between the title and the foot of the window, and gives
 * subclasses helpers for words, buttons and prices. The constructor loads the layout, so a
 * subclass can look up widgets by name as soon as its init() runs.
 */
#include "Scenes/Staff/Talk/TalkPanel.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Talk/TalkLines.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"

TalkPanel::TalkPanel(StadiumNewManagerOffice& office, const char* layout) : office_(office) {
  constexpr float kTitle = 76, kFoot = 30;
  const LayoutHelp& window = *LayoutHelp::getInstance();
  const float top = window.getMidLayoutTop(), bottom = window.getMidLayoutBottom();
  Widget* root = add(loadLayout(layout));
  // In a low window the layout shrinks, and stays below the title.
  const Rect shown = root->shownBox();
  // With top 906 and bottom 100 the room is 906 - 76 - 100 - 30 = 700, so 875 units of content get
  // the scale 0.8. Lower content keeps the scale 1, and the least height of 1 prevents a division
  // by zero.
  const float scale = std::min(1.0f, (top - kTitle - bottom - kFoot) / std::max(shown.height, 1.0f));
  // The root is placed by its middle, so this is the scaled distance from there to the top of the
  // visible content. The position below uses it to keep that top under the title.
  const float aboveMiddle = (shown.y + shown.height - root->height() / 2) * scale;
  root->setScale(scale);
  root->setAnchor(0.5f, 0.5f);
  root->setPosition(window.getWinWidth() / 2, std::min((top + bottom) / 2, top - kTitle - aboveMiddle));
}

TextView* TalkPanel::addAssistant() {
  get<ImageView>("img_coach")->load(AuditUtil::getInstance()->getHelperImage(user().teamInfo.getClub()));
  return addWords(*get("img_title_bg"), {-165, 5}, 420, texts::manageOffice("coachDesTitle"));
}

TextView* TalkPanel::addWords(Widget& to, Vec left, float width, const std::string& words) {
  auto* label = to.add(make<TextView>(words, 24.0f), left);
  label->setArea({width, 0});
  label->setAlign(Align::Left, VAlign::Center);
  label->setAnchor(0, 0.5f);
  return label;
}

Button* TalkPanel::button(int number) { return get("img_bg")->get<Button>(formatted("btn%d", number)); }

bool TalkPanel::affords(int diamonds) { return affordsDiamonds(diamonds, OutOfMoneyPop::Grounds); }
