#include "Scenes/Clans/ClanCompetition/MatchLabels.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Team/ClanUserData.h"

void showFormationName(TextView& label, int clanId, const std::string& name, int formation) {
  putName(label, formatted("%s-%d", name, formation));
  label.setColor(ClanUserData::getInstance()->getClanNameColor(clanId, formation));
}

std::string clanLeagueTitle(int level, int group) {
  return texts::clanNew(formatted("match_title%d", level > 2 ? group + 2 : group), level % 2 != 0 ? 1 : 2);
}

void showNamesAndScore(Widget& layout, const ClanMatchMainVo& match, const char* score) {
  auto *home = layout.get<TextView>("atkNameLabel"), *visiting = layout.get<TextView>("defNameLabel");
  if (match.home.formation < 1 || match.visiting.formation < 1) {
    home->setText("");
    visiting->setText("");
  } else {
    showFormationName(*home, match.home);
    showFormationName(*visiting, match.visiting);
  }
  const bool played = match.getMatchStatus() != ClanMatchMainVo::kNotPlayed;
  layout.get("vsImg")->setVisible(!played);
  auto* digits = layout.get<PictureTextView>(score);
  digits->setVisible(played);
  digits->setText(formatted("%d:/%d:", match.home.score, match.visiting.score));
}
