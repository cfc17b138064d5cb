/*
 * Draws the tower's stages by hanging sprites and labels on named bones of two armatures, one for
 * the stages and one for their badges. show() fills the bones for the previous stage, the present
 * one and the two after it, then plays a reset animation. advanceFrom() builds on it, replacing
 * the reset with a movement. Stage data are looked up by id, and a status other than 1 means that
 * there is no such stage.
 */
#include "Scenes/Matches/Legend/LegendStages.h"

#include "Control/GmControl.h"
#include "Data/Campaigns/MatchesLegendMatch.h"
#include "Model/Matches/Legend/MatchesLegendModel.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Util/Phone/AuditUtil.h"

namespace {

MatchesLegendVo stageOf(int id) {
  MatchesLegendVo stage;
  MatchesLegendMatch::getInstance()->getMatchesLegendInfoById(id, stage);
  return stage;
}

bool exists(const MatchesLegendVo& stage) { return stage.getStatus() == 1; }
bool isSpecial(const MatchesLegendVo& stage) { return stage.getMatchAwardType() == 1; }

void putInto(Armature& armature, const std::string& boneName, const Ref<Node>& node, float scale = 1) {
  Bone* bone = armature.bone(boneName);
  if (!bone) return;
  node->setAnchor(0.5f, 0.5f);
  node->setScale(scale);
  bone->setDisplay(node);
  bone->show(0);
}

Ref<Node> noStage() { return make<Sprite>("700.png"); }

// A missing stage normally gets the empty picture. With evenIfMissing the crest is tried all the
// same, and falls back to "matchicon002.png".
void putCrest(Armature& armature, int place, const MatchesLegendVo& stage, bool evenIfMissing = false) {
  const std::string bone = std::to_string(place);
  if (!exists(stage) && !evenIfMissing) return putInto(armature, bone, noStage());
  const std::string crest = AuditUtil::getInstance()->getClubIcon(stage.getMatchIcon());
  putInto(armature, bone, make<Sprite>(GmControl::getImageNameOrDefault(crest, "matchicon002.png")), 2);
}

}  // namespace

LegendStages::LegendStages() : stages_(add(freshArmature("legendWar1"))), badges_(add(freshArmature("legendWar2"))) {
  stages_->setName("stages");
  badges_->setName("badges");
}

// "place": 1 for the present stage, 2 for the next.
void LegendStages::showStage(const MatchesLegendVo& stage, int place) {
  putCrest(*stages_, place, stage, true);
  putInto(*stages_, formatted("name%d", place), make<Label>(stage.getMatchName(), 24.0f));
  putInto(*stages_, formatted("des%d", place), make<Label>(stage.getMatchDesc(), 20.0f, Size{450, 0}, Align::Center));
  putInto(*badges_, formatted("left%d", place),
          make<AtlasLabel>(std::to_string(stage.getMatchAwardCount()), "active_num.png", 11.0f, 21.0f), 2);
  putInto(*badges_, formatted("num%d", place),
          make<AtlasLabel>(std::to_string(stage.getId()), "new_legend_num.png", 33.0f, 52.0f));
}

// After the last stage was passed, it stays on display with all its stars.
void LegendStages::show(int stage, int stars) {
  // If stage 50 is the last, show(51, 0) becomes show(50, kAllStars). The call repeats itself once
  // at most, because it requires that the stage before exists.
  if (!exists(stageOf(stage)) && exists(stageOf(stage - 1))) return show(stage - 1, LegendRun::kAllStars);
  MatchesLegendVo present = stageOf(stage);
  // The badge prints getId(), so the id is set here whatever the lookup left in it.
  present.setId(stage);
  showStage(present, 1);
  for (int star = 1; star <= LegendRun::kAllStars; ++star)
    putInto(*stages_, formatted("star%d", star),
            make<Sprite>(star <= stars ? "new_legend_star1.png" : "new_legend_star2.png"));
  // Place 0 is the stage just passed and place 3 the one after next; they have a crest but no
  // texts.
  putCrest(*stages_, 0, stageOf(stage - 1));
  putCrest(*stages_, 3, stageOf(stage + 2));
  if (const MatchesLegendVo next = stageOf(stage + 1); exists(next)) {
    showStage(next, 2);
  } else {
    // Covers the same bones that showStage() fills for place 2. One left out would keep the
    // content of an earlier stage.
    for (const char* bone : {"2", "name2", "des2"}) putInto(*stages_, bone, noStage());
    for (const char* bone : {"left2", "num2"}) putInto(*badges_, bone, noStage());
  }
  stages_->play("reset");
  badges_->play(isSpecial(present) ? "reset2" : "reset1");
}

// From stage 7, show() puts 7 in place 1 and 8 in place 2, and the animation then moves them on.
// The stars drawn already belong to stage 8. Without a next stage, show() falls back to the last
// stage with all its stars.
void LegendStages::advanceFrom(int stage, int starsOfNext) {
  const MatchesLegendVo next = stageOf(stage + 1);
  if (!exists(next)) return show(stage + 1, starsOfNext);
  show(stage, starsOfNext);
  stages_->play("anim");
  // The stage being left decides first: if it is special, "anim3" plays even when the next one is
  // special too.
  badges_->play(isSpecial(stageOf(stage)) ? "anim3" : isSpecial(next) ? "anim2" : "anim1");
}
