/*
 * Draws a bracket of seven matches on a board picture. The constructor builds a slot with two
 * sides for each match, and updateData() fills the slots from three dictionaries. Slots 0 and 1
 * lead to slot 2, slots 3 and 4 to slot 5, and the winners of 2 and 5 meet in the final.
 * showFinal() builds on showMatch() and reads the winner from the line that it has made visible.
 */
#include "Scenes/Countries/Fuzion/CsFuzionMatchView.h"

#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Util/Helpers/ServerMark.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kLast = 6;  // index of the final in slots_
constexpr float kFlagWidth = 36;
constexpr Color kScoreColor{255, 207, 17};

// A match can have a result without having a replay; its id is -1 then.
bool hasResult(const CseuMatchVo& match) { return match.getMatchId() > 0 || match.getMatchId() == -1; }
std::string scoreOf(const CseuMatchVo& match) {
  return formatted("%d:%d", match.getHomeScore(), match.getVisitingScore());
}

}  // namespace

// What showSide() needs to know about one side of a match. Name and uid are references, so a Club
// is meant to live only for the call it is built for.
struct CsFuzionMatchView::Club {
  const std::string &name, &uid;
  int sid, channel, icon, inspires;
};

CsFuzionMatchView::CsFuzionMatchView() : board_(add(make<ImageView>("cseu_fuz_img8.png"))) {
  setSize(board_->size());
  addSlot(0, {67, 638}, First);
  addSlot(1, {67, 478}, First);
  addSlot(2, {207, 558}, Second);
  addSlot(3, {463, 231}, First);
  addSlot(4, {463, 71}, First);
  addSlot(5, {324, 151}, Second);
  addSlot(kLast, {265, 354}, Final);
}

void CsFuzionMatchView::addSlot(int number, Vec place, Stage stage) {
  // Places are counted from the corner of the board, while children are placed from its middle,
  // hence the subtraction.
  auto* slot = board_->add(make<Widget>(), place - board_->size().middle());
  slot->setName(formatted("match %d", number + 1));
  // Also true for the final, but addSide() ignores it there and mirrors by side instead.
  const bool lower = number >= 3;
  Slot& parts = slots_[static_cast<size_t>(number)];
  parts.home = addSide(*slot, stage, lower, false);
  parts.visiting = addSide(*slot, stage, lower, true);
  slot->add(make<ImageView>(stage == Final ? "cseu_fuz_img12.png" : "zx_time.png"));
  if (stage == Final) {
    cup_ = slot->add(make<ImageView>("cseu_fuz_img13.png"));
    champion_ = slot->add(make<TextView>("", 18.0f));
  }
  parts.result = slot->add(make<TextView>(stage == Final ? "" : "00:00", stage == Final ? 20.0f : 12.0f,
                                          stage == Final ? colors::white : colors::green));
  parts.result->setName("result");
  if (stage != Final) return;
  winner_ = slot->add(make<ImageView>("cseu_fuz_img14.png"), 0, 89);
  // Turns positions counted from the corner of the panel into positions from its middle.
  const Vec corner = winner_->size().middle() * -1;
  winnerName_ = winner_->add(make<TextView>("", 28.0f), corner + Vec{320, 258});
  winnerName_->setName("winner");
  winnerScore_ = winner_->add(make<TextView>("", 20.0f), corner + Vec{320, 70});
  winner_->setVisible(false);
}

// Creates the parts of one side, most of them placed relative to the flag. The home side is above
// and the visiting side below: in the first stage their flags are at y 46.5 and -46.5.
CsFuzionMatchView::Side CsFuzionMatchView::addSide(Widget& slot, Stage stage, bool lower, bool visiting) {
  constexpr float kInspireStep = 7;
  const float turn = visiting ? -1.0f : 1.0f;
  // Position of the flag; the other parts are placed beside it.
  const Vec flag =
      stage == Final ? (visiting ? Vec{-144, -204} : Vec{44, 204}) : Vec{-50, turn * (stage == Second ? 79.5f : 46.5f)};
  // The empty braces make all pointers null. server stays null after the first stage, and
  // showSide() tests for that.
  Side side{};
  side.flag = slot.add(make<ImageView>("zx_un.png"), flag);
  scaleToWidth(*side.flag, kFlagWidth);
  if (stage == First) {
    side.server = slot.addNode(make<TipScaleItem>(), -66, visiting ? -24 : 70);
    side.server->setVisible(false);
  }
  side.name = slot.add(make<TextView>("", 18.0f), flag + Vec{58, 0});
  side.name->setArea({72, 0});
  side.name->setAlign(Align::Center);
  side.name->setName(visiting ? "visiting" : "home");
  side.empty = slot.add(make<ImageView>("zx_kong.png"), flag + Vec{58, 0});
  side.bye = slot.add(make<ImageView>("cup_lunkong.png"), flag + Vec{40, 0});
  side.bye->setVisible(false);

  const Vec line = stage == Final ? Vec{171, 117} : stage == Second ? Vec{109, 52.25f} : Vec{103.5f, 35.75f};
  // Lines of the lower half run to the left, towards the final. The visiting line of a first match
  // there is at -103.5, -35.75 and is flipped both ways.
  const bool mirrored = stage == Final ? visiting : lower;
  side.line = slot.add(make<ImageView>(stage == Final    ? "escu_line3.png"
                                       : stage == Second ? "zx_line2.png"
                                                         : "zx_line1.png"),
                       mirrored ? -line.x : line.x, turn * line.y);
  side.line->setFlip(mirrored, visiting);
  side.line->setName(visiting ? "visiting goes on" : "home goes on");
  side.line->setVisible(false);

  for (int mark = 0; mark < kInspires; ++mark) {
    auto* inspire = side.inspires[static_cast<size_t>(mark)] =
        slot.add(make<ImageView>("cseu_fuz_img10.png"), flag + Vec{103, 7 - kInspireStep * static_cast<float>(mark)});
    inspire->setVisible(false);
  }
  return side;
}

void CsFuzionMatchView::showSide(const Side& side, const Club& club) {
  // A side is in one of three states: a club with a name, a bye, which has no name and the uid
  // "-1", or still empty. The flag is hidden for a bye only.
  const bool known = !club.name.empty(), bye = !known && club.uid == "-1";
  if (side.server) {
    side.server->setVisible(club.sid >= 1 && club.channel >= 1);
    side.server->setStringText(formatted(club.channel == kIosChannel ? "A%d" : "S%d", club.sid));
  }
  side.flag->load(AuditUtil::getInstance()->getCountryImage(club.icon, "zx_un.png"));
  // Loading can bring a picture of another size, so the width is fitted again.
  scaleToWidth(*side.flag, kFlagWidth);
  side.flag->setVisible(!bye);
  putName(*side.name, club.name);
  side.empty->setVisible(!known && !bye);
  side.bye->setVisible(bye);
  // Name colour and inspiration marks are only for a known club.
  if (!known) return;
  side.name->setColor(club.uid == user().getUid() ? kChampionColor : clubNameColor(club.uid));
  int mark = 0;
  for (ImageView* inspire : side.inspires) {
    inspire->setVisible(true);
    // With two inspirations the first two marks get the other picture, since 2 > 0 and 2 > 1 hold
    // but 2 > 2 does not.
    if (club.inspires > mark++) inspire->load("cseu_fuz_img11.png");
  }
}

void CsFuzionMatchView::updateData(const Dictionary<CseuMatchVo>& upper, const Dictionary<CseuMatchVo>& lower,
                                   const Dictionary<CseuMatchVo>& last) {
  // Each half has its matches under the keys 1 to 3: slot 4 takes lower match 2, and slot 5 lower
  // match 3. A slot whose match is missing stays as it is.
  for (int number = 0; number < kLast; ++number)
    if (const CseuMatchVo* match = (number < 3 ? upper : lower).at(number % 3 + 1))
      showMatch(slots_[static_cast<size_t>(number)], *match);
  if (const CseuMatchVo* match = last.at(1)) showFinal(*match);
}

void CsFuzionMatchView::showMatch(Slot& slot, const CseuMatchVo& match) {
  showSide(slot.home, {match.getHomeName(), match.getHomeUid(), match.getHomeSid(), match.getHomeChannel(),
                       match.getHomeCountryIcon(), match.getHomeInspireCount()});
  showSide(slot.visiting,
           {match.getVisitingName(), match.getVisitingUid(), match.getVisitingSid(), match.getVisitingChannel(),
            match.getVisitingCountryIcon(), match.getVisitingInspireCount()});
  const bool played = hasResult(match);
  // Before a result the same text shows when the match takes place, in green instead of the score
  // colour.
  slot.result->setColor(played ? kScoreColor : colors::green);
  slot.result->setText(played ? scoreOf(match) : match.getMatchDate() + " " + match.getTime());
  // Both comparisons are strict, so a level score shows neither line.
  slot.home.line->setVisible(played && match.getHomeScore() > match.getVisitingScore());
  slot.visiting.line->setVisible(played && match.getVisitingScore() > match.getHomeScore());
}

void CsFuzionMatchView::showFinal(const CseuMatchVo& match) {
  constexpr float kApart = 30;
  Slot& slot = slots_[kLast];
  showMatch(slot, match);
  const bool played = hasResult(match);
  // Must follow showMatch(), which has just set the lines. If neither is visible, the winner's
  // name is empty.
  const std::string winner = slot.home.line->isVisible()       ? match.getHomeName()
                             : slot.visiting.line->isVisible() ? match.getVisitingName()
                                                               : "";
  // Replaces the colour and text from showMatch(): the final shows no date, only a score once
  // there is one.
  slot.result->setColor(colors::white);
  slot.result->setText(played ? scoreOf(match) : "");
  // With a result the cup moves up by 30 and the score down by 30, to make room between them for
  // the champion's name.
  slot.result->setY(played ? -kApart : 0);
  cup_->setY(played ? kApart : 0);
  putName(*champion_, winner);
  putName(*winnerName_, winner);
  winnerScore_->setText(played ? scoreOf(match) : "");
  enableWinPanel(played);
}
