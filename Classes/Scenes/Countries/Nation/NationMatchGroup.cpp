#include "Scenes/Countries/Nation/NationMatchGroup.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

NationMatchGroup::NationMatchGroup()
    : DayScoreChart({.layout = "NationMatchGraph.json", .spareAbove = 1, .spareBelow = 1}) {
  form().get<ImageView>("img_bg")->load("nation_bg6.png");
  form().get<ImageView>("img_title")->load("nation_bg14.png");
  exchange().onTap(this, &NationMatchGroup::exchangeGroupClick);
}

void NationMatchGroup::setConfigData(const NationMainVo& main) {
  matchStatus_ = main.getMatchStatus();
  show(main.dayScoreDic, {main.getMinScore(), main.getMaxScore()}, main.getMyRank());
}

void NationMatchGroup::exchangeGroupClick() {
  if (matchStatus_ < NationMainVo::kQualifyingOver)
    CsCommonPop::show("", texts::nation("exchangeGroupTip"), "NationExchanegGroup");
  else
    CommonTip::show(texts::nation("yuxuansai_end"));
}
