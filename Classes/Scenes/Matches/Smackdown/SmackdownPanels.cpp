/*
 * Fills the two panels that share the lower half of the screen, both driven by the same stage
 * value. The match panel is visible only while a stage runs, and the result panel leaves itself
 * empty in just that case, so a caller can pass each new state to both without choosing between
 * them. Prices and the wait for a free cheer are set by separate calls, because they change
 * without a new stage.
 */
#include "Scenes/Matches/Smackdown/SmackdownPanels.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "engine/ui/layout.h"

bool SmackdownMatchPanel::init() {
  add(loadLayout("smackCheerPanel.json"));
  // All three buttons share one handler, which passes on the tag of the tapped button, so the tags
  // in the layout decide which number onCheer receives.
  for (const char* name : {"cheer1", "cheer2", "cheer3"}) get(name)->onTap(this, &SmackdownMatchPanel::cheerTapped);
  return true;
}

void SmackdownMatchPanel::show(const SmackdownStateVo& state, SmackdownStage stage) {
  setVisible(stage.runs());
  if (!stage.runs()) return;
  get<TextView>("stage")->setText(texts::match("smackdownLabel3", texts::match(formatted("stage%d", stage.number))));
  const std::string visitor = oneLine(state.getVisitName());
  get<TextView>("hint1")->setText(texts::match("smackdownLabel1", visitor));
  get<TextView>("hint2")->setText(texts::match("smackdownLabel2", visitor));
}

void SmackdownMatchPanel::showCost(bool free) {
  get("cost")->setVisible(true);
  for (const char* name : {"mark1", "mark2", "mark3"}) {
    auto* mark = get<ImageView>(name);
    mark->load(free ? "smack_free.png" : "smack_cost.png");
    mark->setY(free ? -96 : -76);
  }
  get("hint1")->setY(free ? -140 : -165);
  get("hint2")->setY(free ? -170 : -195);
}

void SmackdownMatchPanel::showWait(int seconds) {
  get("wait")->setVisible(seconds > 0);
  // Plain seconds with at least two digits: 7 gives "07" and 75 gives "75". At zero or below the
  // text is emptied and "wait" is hidden.
  get<PictureTextView>("seconds")->setText(seconds > 0 ? formatted("%02d", seconds) : "");
}

void SmackdownResultPanel::show(const SmackdownStateVo& state, SmackdownStage stage) {
  // Each call builds the panel anew, so without this the pictures and names of earlier calls would
  // pile up.
  removeAll();
  switch (stage.kind) {
    case SmackdownStage::NotOpen:
      return add(make<ImageView>("smack_noopen.png"))->setName("not open");
    case SmackdownStage::Lost:
      // A defeat has a tip for each stage, so ending in stage 2 loads "smack_failtip_img2.png".
      return addOutcome(formatted("smack_failtip_img%d.png", stage.number), "smack_fail_img.png");
    case SmackdownStage::Won:
      addOutcome("smack_successtip_img.png", "smack_success_img.png");
      return addNames(state);
    case SmackdownStage::Running:
      return;
  }
}

void SmackdownResultPanel::addOutcome(const std::string& tip, const char* picture) {
  add(make<ImageView>(tip), 0, 150)->setName("outcome");
  add(make<ImageView>(picture), 0, -30);
}

void SmackdownResultPanel::addNames(const SmackdownStateVo& state) {
  const auto addName = [this](const char* name, const char* key, const std::string& club) {
    constexpr float kRoom = 250;
    auto* label = add(make<TextView>("", 18.0f));
    putName(*label, club.empty() ? "" : texts::match(key, club), kRoom);
    label->setName(name);
    return label;
  };
  auto* scorer = addName("finalKillNameLabel", "smackfinalkill", state.getFinalKillName());
  auto* first = addName("finalRankNameLabel", "smackfinalrank", state.getFinalRankName());
  // Centres the two names as a pair with a gap of 12, which needs both widths first. With widths
  // of 100 and 60, the centres are at -36 and 56, so the pair reaches from -86 to 86.
  scorer->setPosition(-first->width() / 2 - 6, -178);
  first->setPosition(scorer->width() / 2 + 6, -178);
}
