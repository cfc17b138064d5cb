/*
 * Turns a match record into what a layout shows. bwcSideOf copies the fields of one side into a
 * BwcSide, showBwcResult fills the parts that concern the whole match, and the pop adds an icon
 * and a name for each side. The button's notification carries no match, so its receiver has to
 * know already which one was shown.
 */
#include "Scenes/Countries/BestWorldCup/BestWorldCupMatchPop.h"

#include "Scenes/Common/Competition/CompetitionTexts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/ServerName.h"
#include "Util/Phone/AuditUtil.h"

std::string BwcSide::icon() const { return AuditUtil::getInstance()->getClubIcon(clubIcon); }
std::string BwcSide::name() const { return nameWithServer(teamName, channel, sid, texts::bestWorldCup); }
std::string BwcSide::server() const {
  // A side on another channel gets an empty server text.
  if (channel != kAndroidChannel && channel != kIosChannel) return "";
  return texts::bestWorldCup(channel == kAndroidChannel ? "s_android" : "s_ios", sid);
}

BwcSide bwcSideOf(const BWCMatchVo& match, bool home) {
  // The values must follow the field order of BwcSide; sid and channel are both integers, so
  // swapping them would still compile.
  return home ? BwcSide{match.getHomeName(), match.getHomeIcon(), match.getHomeSid(), match.getHomeChannel()}
              : BwcSide{match.getVisitingName(), match.getVisitingIcon(), match.getVisitingSid(),
                        match.getVisitingChannel()};
}

void showBwcResult(Widget& form, const BWCMatchVo& match) {
  const bool played = match.isPlayed();
  form.get<PictureTextView>("score")->setText(
      played ? formatted("%d:%d", match.getHomeScore(), match.getVisitingScore()) : kNoScore);
  form.get<TextView>("time")->setText(played ? "" : match.getMatchDate());
  // Both cases load their pictures, because the same form can be filled again after its match has
  // been played.
  if (played)
    form.get<Button>("btn")->load("ls_main_zk_1t.png", "ls_main_zk_2t.png", "ls_main_zk_3t.png");
  else
    form.get<Button>("btn")->load("ls_main_yl_1t.png", "ls_main_yl_2t.png", "ls_main_yl_1t.png");
}

bool BestWorldCupMatchPop::init() {
  if (!setUp({.board = "", .closesOutside = true})) return false;
  Widget* form = addLayout("BestWorldCupMatchPop.json");
  form->get("btn")->onTap(this, &BestWorldCupMatchPop::yulangBtnCallback);
  setContent(*form);
  return true;
}

void BestWorldCupMatchPop::setContent(Widget& form) {
  showBwcResult(form, match_);
  for (const bool home : {true, false}) {
    const std::string number = home ? "1" : "2";
    const BwcSide club = bwcSideOf(match_, home);
    form.get<ImageView>("icon" + number)->load(club.icon());
    putName(*form.get<TextView>("name" + number), club.isKnown() ? club.name() : "");
    form.get("img_no" + number)->setVisible(!club.isKnown());
  }
}

void BestWorldCupMatchPop::yulangBtnCallback() {
  // kWatch is static, so nothing of the pop is used after close().
  close();
  notifications::post(kWatch);
}
