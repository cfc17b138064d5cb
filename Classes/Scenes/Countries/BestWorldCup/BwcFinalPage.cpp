/*
 * Fills one form with the final, which is match 1 of matchLevel1Dic. The match is also remembered
 * by the cup, because the button only calls watch() and passes no match.
 */
#include "Scenes/Countries/BestWorldCup/BwcFinalPage.h"

#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Countries/BestWorldCup/BestWorldCupMatchPop.h"

BwcFinalPage::BwcFinalPage(BestWorldCupLayer& cup) : BwcPhasePage(cup, "BestWorldCupFinalPage.json", 310) {
  form().get("btn")->onTap(this, &BwcFinalPage::finalMatchShowBtnCallBack);
}

void BwcFinalPage::show(const BWCMainInfoVo& info) {
  const BWCMatchVo* match = info.matchLevel1Dic.at(1);
  // Without a match the form keeps what it showed before.
  if (!match) return;
  cup().remember(*match);
  showBwcResult(form(), *match);
  const int home = match->getHomeScore(), visiting = match->getVisitingScore();
  for (const bool isHome : {true, false}) {
    const std::string number = isHome ? "1" : "2";
    const BwcSide club = bwcSideOf(*match, isHome);
    form().get<ImageView>("icon" + number)->load(club.icon());
    // The bare team name is enough, as the server has a label of its own below.
    putName(*form().get<TextView>("name" + number), club.isKnown() ? club.teamName : "");
    form().get<TextView>("s" + number)->setText(club.isKnown() ? club.server() : "");
    form().get("img_no" + number)->setVisible(!club.isKnown());
    form().get("img_s" + number)->setVisible(club.isKnown());
    auto* mark = form().get<ImageView>("win" + number);
    mark->load("ec_icon1.png");
    // An unplayed match or equal scores leave both marks hidden.
    mark->setVisible(match->isPlayed() && (isHome ? home > visiting : visiting > home));
  }
}
