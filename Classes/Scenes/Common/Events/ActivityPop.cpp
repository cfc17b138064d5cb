/*
 * Shows one picture of rules, chosen by a number. The constructor turns the tag into a file name
 * for the base class, which builds the pop from it, and init() adds text to a single one of these
 * pictures: the letter gets the name of the player's own team.
 */
#include "Scenes/Common/Events/ActivityPop.h"

#include "Scenes/Common/Labels/Names.h"
#include "Util/Team/UserData.h"

namespace {

// The position in the table is the tag minus 100, so the order of the entries matters: tag 114,
// kNewPlayerLetter, gives entry 14, "emailtext.png". New pictures belong at the end.
const char* rulePictureOf(int tag) {
  constexpr int kFirst = 100;
  static constexpr const char* kPictures[] = {"guize1.png",
                                              "worldcuprule.png",
                                              "guize2.png",
                                              "guize3.png",
                                              "guize4.png",
                                              "ls_notice.png",
                                              "guize5.png",
                                              "panel109.png",
                                              "info_shuxingpop.png",
                                              "guize6.png",
                                              "bp_petdesc.png",
                                              "guize111.png",
                                              "smackdown_guize.png",
                                              "lottery_guize.png",
                                              "emailtext.png",
                                              "sy_guize.png",
                                              "kf_guize.png",
                                              "weekstar_desc.png",
                                              "equp_remould_guize.png",
                                              "glr_rule.png",
                                              "escu_history_rule.png",
                                              "escu_cheer_rule.png",
                                              "cseu_fuzion_guize.png",
                                              "duobao_guize.png",
                                              "sublime_guize.png",
                                              "legend_game_rule.png"};
  // With 26 entries, tag 125 is the last one that finds a picture; 126 and 99 give "". The lower
  // bound is tested first, so the index is never negative.
  return tag >= kFirst && tag - kFirst < std::ssize(kPictures) ? kPictures[tag - kFirst] : "";
}

}  // namespace

ActivityPop::ActivityPop(int tag) : CsImagePop(rulePictureOf(tag)), pictureTag_(tag) {}

bool ActivityPop::init() {
  if (!CsImagePop::init()) return false;
  // The name is placed 172 below the upper edge of the board, which can be measured only after the
  // base's init() has succeeded.
  if (pictureTag_ == kNewPlayerLetter)
    keepClear(
        board()->add(make<Label>(user().teamInfo.getTeamName(), 20.0f, colors::black), 224, board()->height() - 172));
  return true;
}
