#include "Scenes/Countries/TopMatch/TopMatchGroup.h"

#include "Base/Texts.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

TopMatchGroup::TopMatchGroup() : DayScoreChart({.layout = "TopMatchGraph.json"}) {
  exchange().onTap(this, &TopMatchGroup::exchangeGroupClick);
}

void TopMatchGroup::setConfigData(const TopMatchMainVo& main) {
  matchStatus_ = main.getMatchStatus();
  show(main.dayScoreDic, {main.getMinScore(), main.getMaxScore()}, main.getMyRank());
}

void TopMatchGroup::exchangeGroupClick() {
  if (matchStatus_ == TopMatchMainVo::kPlaying)
    CommonTip::show(texts::worldcup2018("wp_tm_matching"));
  else if (matchStatus_ == TopMatchMainVo::kOver)
    CommonTip::show(texts::worldcup2018("wp_tm_yusai_end"));
  else
    CsCommonPop::show("", texts::worldcup2018("wp_tm_exchange_group"), "ExchanegGroup");
}
