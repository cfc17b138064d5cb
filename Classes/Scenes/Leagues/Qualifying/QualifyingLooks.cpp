/*
 * Turns a polled match into two club records and puts such records on the screen. ownSide() and
 * otherSide() build the records, showSide() fills one club's widgets from a record, and the
 * remaining functions adjust labels and a bar. Nothing is kept between calls, so a changed match
 * needs new records and another showSide().
 */
#include "Scenes/Leagues/Qualifying/QualifyingLooks.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Labels/OneLine.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widgets.h"

namespace qualifying {

void completeFromTable(QualifyingInfoVo& rank) {
  // The same object gives grade and level and receives the result, so both must be set before the
  // call.
  CommonQualifyingData::getInstance()->getQualifyingInfo(rank.getDan1(), rank.getDan2(), rank);
}

QualifyingInfoVo ownSide(const QualifyingPollingVo& match) {
  QualifyingInfoVo side;
  // Club and team name come from the player's own data; the match supplies grade, level, stars and
  // server.
  side.setClub(user().teamInfo.getClub());
  side.setTeamName(user().teamInfo.getTeamName());
  side.setDan1(match.getMyDan1());
  side.setDan2(match.getMyDan2());
  side.setStar(match.getMyStar());
  side.setSid(match.getMySid());
  side.setChannel(match.getMyChannel());
  return side;
}

QualifyingInfoVo otherSide(const QualifyingPollingVo& match) {
  QualifyingInfoVo side;
  side.setClub(match.getOppoIcon());
  side.setTeamName(match.getOppoTeamName());
  side.setDan1(match.getOppoDan1());
  side.setDan2(match.getOppoDan2());
  side.setStar(match.getOppoStar());
  side.setSid(match.getOppoSid());
  side.setChannel(match.getOppoChannel());
  return side;
}

void showSide(Widget& panel, const SideWidgets& widgets, const QualifyingInfoVo& club) {
  constexpr float kLongestName = 9;  // in characters of full width
  auto *name = panel.get<TextView>(widgets.name), *stars = panel.get<TextView>(widgets.starNum);
  const float fontSize = name->label().fontSize();
  // The name may be nine times the font size wide, for instance 180 at size 20. The second line
  // joins mark and server number: channel 1 with number 12 gives "A.12".
  name->setText(formatted("%s\n%s.%d", oneLine(club.getTeamName(), fontSize, kLongestName * fontSize), serverMark(club),
                          club.getSid()));
  panel.get<ImageView>(widgets.icon)->load(AuditUtil::getInstance()->getClubIcon(club.getClub()));
  // At the top grade the level is replaced by 0, so grade 6 loads "q_dan6_0.png".
  panel.get<ImageView>(widgets.dan)->load(platePicture(club));
  panel.get(widgets.star)->setVisible(isTop(club));
  stars->setVisible(isTop(club));
  stars->setText(starCount(club));
}

void relabel(BottomPanel& bar, const char* picture) {
  constexpr int kLeftLabel = 101;
  bar.child<Sprite>(kLeftLabel)->setPictureAndSize(pictures::load(picture));
}

void chain(Node& first, Node& second, Node& third, float firstGap, float secondGap) {
  // The second label must be in place first, because the third is positioned from it.
  putBehind(second, first, firstGap);
  putBehind(third, second, secondGap);
}

void centre(float x, Node& first, Node& second, Node& third, float gap) {
  // The widths are read at this moment, so the texts must be set before the call.
  first.setX(x - (first.width() + second.width() + third.width()) / 2);
  chain(first, second, third, gap, gap);
}

}  // namespace qualifying
