/*
 * Turns one row of the lineup's list, or a player of another list, into texts, pictures and
 * positions on widgets that the cell already has. showLineupCell() runs the helpers, each for one
 * group of widgets, and then asks buttonOf() which button to offer. The helpers keep no state of
 * their own, and they hide as well as show, so a cell can be filled again for another player. The
 * squad's mode decides which stars, badges, wounds and bookings appear.
 */
#include "Scenes/Squads/Lineup/LineupListCell.h"

#include "Base/Texts.h"
#include "Data/Lineup/LineupHelp.h"
#include "Scenes/Common/Cards/TiliBar.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Players/Injury.h"
#include "Util/Team/UserData.h"
#include "engine/ui/widgets.h"

namespace {

// kRedCard is a player's card type and kNoBookings a setting of the mode. They share the value 2
// but are compared with different things.
constexpr int kYellowCards = 1, kRedCard = 2, kNoBookings = 2;

void showCellPlace(Widget& cell, const PlayerInstanceVo& player, int position, int formationId) {
  const FormationData* formation = LineupHelp::getInstance()->getFormationById(formationId);
  const PositionData* place = formation ? formation->positionDic.at(position) : nullptr;
  // A bench place gets posTibu.png and a player without a position posKong.png. A starter gets the
  // formation's own code, or pos0.png if the formation or the place isn't found.
  const std::string code = !isStarter(position) ? (position > 0 ? "Tibu" : "Kong") : place ? place->getPosDesc() : "0";
  cell.get<ImageView>("place")->load("pos" + code + ".png");
  cell.get("misplaced")
      ->setVisible(isStarter(position) &&
                   user().getPositionRate(player.getSelfPosition(), position, formationId) != 100);
  cell.get<ImageView>("natural")->load(formatted("selfpos%d.png", player.getSelfPosition()));
}

void showCellName(Widget& cell, const PlayerInstanceVo& player, bool honours) {
  constexpr int kHonourSteps = 1000;
  constexpr float kFarthestGrade = 342;
  const bool someone = player.getLevel() >= 1, honour = player.getHonourStaus() == 1 && honours;
  auto* level = cell.get<TextView>("level");
  level->setText(someone ? formatted("Lv%d", player.getLevel()) : texts::lineup("tibulist"));
  level->setColor(someone ? colors::white : Color{255, 255, 0});
  auto* name = cell.get<TextView>("name");
  name->setText(player.getName());
  // Shrinks a long level text so that it ends 3 before the name, and never enlarges it. With the
  // level at x 60, the name at 120 and a text 76 wide, the scale is 57 / 76 = 0.75. The text must
  // be set first because it determines the width.
  level->setScale(someone ? std::min(1.0f, (name->position().x - level->position().x - 3) / level->width()) : 1);
  // With the honour mark shown, only whole thousands count: 3000 becomes +3, and 999 becomes 0,
  // which shows nothing.
  const int grade = honour ? player.getGradation() / kHonourSteps : player.getGradation();
  auto* digits = cell.get<PictureTextView>("grade");
  digits->setText(grade > 0 ? formatted("+%d", grade) : "");
  // The grade follows the name at a gap of 5 but stops at x 342, however long the name is. A name
  // at 120 that is 100 wide and digits 30 wide give 120 + 100 + 5 + 15 = 240.
  digits->setX(std::min(kFarthestGrade, name->position().x + name->width() + 5 + digits->width() / 2));
  cell.get("honour")->setVisible(honour);
}

void showCellStars(Widget& cell, const PlayerInstanceVo& player, const std::string& lender, bool only) {
  constexpr int kPlainStars = 7, kHonourStars = 9;
  Widget* stars = cell.get("stars");
  putName(*cell.get<TextView>("lender"), lender);
  stars->setVisible(lender.empty());
  const bool honour = !only && player.getHonourStaus() != 0;
  const int count = only ? player.getHonourStar() : player.getStar();
  const bool big = !honour && count > kPlainStars;
  // Five plain stars fill five of seven slots and leave two dim. Eight plain stars collapse into
  // one big star, while eight stars of an honour player are drawn singly and closer together. With
  // "only", the honour stars are counted and no dim slots are drawn.
  const int shown = honour ? count : big ? 1 : only ? count : kPlainStars;
  for (int i = 0; i < kHonourStars; ++i) {
    auto* star = stars->child<ImageView>(i);
    // Star pictures are created on first use and found again by their index. Surplus ones are
    // hidden, not removed, so a later player with more stars can reuse them.
    if (!star) star = stars->add(make<ImageView>(), Vec{}, 0, i);
    star->setVisible(i < shown);
    if (i >= shown) continue;
    star->load(honour || (only && !big) ? "cardstar_glory.png"
               : big                    ? "ak_star.png"
               : i < count              ? "liststar1.png"
                                        : "liststar2.png");
    star->setScale(honour ? 1 : 0.9f);
    star->setX(static_cast<float>(i * (honour ? 20 : 30)));
  }
}

void showCellShape(Widget& cell, const PlayerInstanceVo& player, int wound, int rating) {
  constexpr int kBar = 1, kMostRating = 9999;
  Widget* place = cell.get("tili");
  auto* bar = place->child<TiliBar>(kBar);
  if (!bar) bar = place->add(make<TiliBar>(TiliBar::Cute), Vec{}, 0, kBar);
  place->setVisible(player.getLevel() >= 1);
  bar->updateBar(player.getTili());
  auto* condition = cell.get<ImageView>("condition");
  condition->load(isInjury(wound) ? formatted("ztw_%d.png", wound) : formatted("ztl_%d.png", player.getZhuangTai()));
  // The honour mark's position and width are used even while it is hidden, so the condition stays
  // in the same column. showCellName() doesn't move the mark, only shows or hides it.
  condition->setX(cell.get("honour")->position().x + cell.get("honour")->width() + 5);
  cell.get<PictureTextView>("rating")->setText(rating < 1 ? "" : std::to_string(std::min(rating, kMostRating)));
}

void showCellMarks(Widget& cell, const PlayerInstanceVo& player, const SquadMode& mode) {
  const std::string badge = mode.badge ? mode.badge(player) : "";
  auto* club = cell.get<ImageView>("club");
  cell.get("clubFrame")->setVisible(mode.badge ? !badge.empty() : player.getClub() > 0);
  // With a badge function, an empty name hides both picture and frame. Without one, the club's
  // icon stays visible, and only the frame depends on the club id.
  club->setVisible(!mode.badge || !badge.empty());
  club->load(mode.badge ? badge : AuditUtil::getInstance()->getClubIcon(player.getClub(), "default002.png"));
  // Fits the picture to a width of 30, so one 60 wide is halved. This has to follow load(), which
  // determines the width; the lower bound of 1 prevents a division by zero.
  club->setScale(30 / std::max(1.0f, club->width()));

  const int booked = mode.bookings == kNoBookings ? 0 : player.getCardType();
  const int rent = mode.rents ? player.getRentStatus() : 0;
  auto* booking = cell.get<ImageView>("booking");
  booking->setVisible(booked == kYellowCards || booked == kRedCard);
  booking->load(booked == kRedCard ? "red_card_2.png" : "yellow_card_2.png");
  cell.get<TextView>("bookings")->setText(booked == kYellowCards ? std::to_string(player.getCardNum()) : "");
  auto* lent = cell.get<ImageView>("rent");
  // The recruit mark takes precedence over the loan mark. In both cases the result of load()
  // decides the visibility, and a loan picture is requested only for states 1 to 3.
  const bool recruit = mode.lender && player.getRecruit() == 1;
  lent->setVisible(recruit ? lent->load("headrecruit.png")
                           : rent >= 1 && rent <= 3 && lent->load(formatted("rent_card_%d.png", rent)));
}

}  // namespace

void showLineupCell(Widget& cell, const ConfigLineupListCell& row, const ConfigLineupListCell* selected,
                    const SquadMode& mode) {
  // An empty place has no player, so a blank one stands in and the helpers needn't check for null.
  const Ref<PlayerInstanceVo> player = row.player ? row.player : make<PlayerInstanceVo>();
  // The selection is recognised by address: "selected" must point at the row itself, not at a copy
  // of it.
  cell.get<ImageView>("board")->load(&row == selected ? "listcell2.png" : "listcell1.png");
  showCellPlace(cell, *player, row.position, mode.squad().formation());
  showCellName(cell, *player, !mode.honourStars);
  showCellStars(cell, *player, mode.lender ? mode.lender(*player) : "", mode.honourStars);
  showCellShape(cell, *player, mode.wounds ? player->getWound() : 0, mode.squad().ratingOf(*player));
  if (mode.honourStars) {  // no honour mark is shown here, so the condition has a fixed position
    auto* condition = cell.get("condition");
    // Overrides the x set by showCellShape(), so it must come after that call. A picture 40 wide
    // lands at 371.
    condition->setX(391 - condition->width() / 2);
  }
  showCellMarks(cell, *player, mode);
  cell.get("out")->setVisible(row.out);

  const RowButton offered = buttonOf(row, selected, mode.requests.takeOff != 0);
  // Counts along with the names, so their order has to match kView, kSwap and kTakeOff in
  // RowButton.
  int action = RowButton::kView;
  for (const char* name : {"view", "swap", "off"}) {
    cell.get(name)->setVisible(action++ == offered.action);
    cell.get(name)->setEnabled(offered.enabled);
  }
}

void showPlayerState(Widget& cell, const PlayerInstanceVo& player, int rating) {
  showCellName(cell, player, true);
  showCellShape(cell, player, player.getWound(), rating);
}

void showPlayerStars(Widget& cell, const PlayerInstanceVo& player, const std::string& lender) {
  showCellStars(cell, player, lender, false);
}

// Whatever isn't a red card yields the yellow text with its count, so callers should ask only
// about booked players.
std::string bookingText(const PlayerInstanceVo& player) {
  return player.getCardType() == kRedCard ? texts::cardinfo("red_card")
                                          : texts::cardinfo("yellow_card", player.getCardNum());
}
