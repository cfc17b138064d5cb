/*
 * Fills one row of a player list from a card item. showPlayer() passes the head to a small card,
 * then sets the board, stars, name and grade in widgets it uses without a check, while place,
 * condition and stamina are filled only where find() returns a widget. The texts and the condition
 * picture come from separate functions that read nothing but the player, so other layouts can use
 * them alone. In those functions an empty string means there is nothing to show.
 */
#include "Scenes/Common/Cards/PlayerRow.h"

#include <algorithm>
#include <cmath>

#include "Base/Texts.h"
#include "Scenes/Common/Cards/CardSmallItem.h"
#include "Scenes/Common/Cards/RowParts.h"
#include "Scenes/Common/Cards/TiliBar.h"
#include "Util/Players/Injury.h"
#include "Util/Team/UserData.h"

namespace {

// The first matching case wins: an honour player gets a line of glory stars, more than 7 stars
// become a single picture, and anything else is one picture per star. With a 20 wide picture and a
// gap of 2, the plain stars stand 22 apart.
void showPlayerStars(Widget& row, const PlayerInstanceVo& player, const PlayerRowLook& look) {
  constexpr int kPlainStars = 7;
  if (look.honourStars && player.getHonourStaus() != 0)
    return showStars(row, "cardstar_glory.png", player.getHonourStar(), 1, 20);
  if (player.getStar() > kPlainStars) return showStars(row, "ak_star.png", 1, look.starScale, 0);
  const char* star = look.grey ? "start_2t.png" : "start_1t.png";
  showStars(row, star, player.getStar(), look.starScale, Sprite(star).width() + look.starGap);
}

void showStamina(Widget& place, int stamina) {
  constexpr int kBar = 1;
  // The bar is found again by its tag, so filling the same row twice updates one bar instead of
  // stacking a second.
  auto* bar = place.child<TiliBar>(kBar);
  if (!bar) bar = place.add(make<TiliBar>(TiliBar::Cute), Vec{}, 0, kBar);
  bar->updateBar(stamina);
}

}  // namespace

void showPlayer(Widget& row, const Ref<ConfigCardItem>& item, const PlayerRowLook& look) {
  const PlayerInstanceVo& player = item->playerVo;
  row.get<ImageView>("board")->load(look.grey ? "panel007_gray.png" : "panel007.png");
  CardSmallItem& head = headOf<CardSmallItem>(row);
  head.setConfigData(item);
  head.setGrayEnabled(look.grey);
  showPlayerStars(row, player, look);

  auto* name = row.get<TextView>("name");
  name->setText(player.getName());
  auto* grade = row.get<PictureTextView>("grade");
  grade->setText(gradeText(player));
  // Both texts must be set first, because their widths enter the sum. A name at 100 with width 80,
  // a gap of 5 and a grade 31 wide gives 200.5, cut to 200; beyond gradeLimit the grade stops
  // moving.
  grade->setX(
      std::min(std::trunc(name->position().x + name->width() + look.gradeGap + grade->width() / 2), look.gradeLimit));

  if (auto* place = row.find<TextView>("place")) place->setText(lineupText(player));
  if (auto* condition = row.find<ImageView>("condition")) {
    const std::string picture = conditionPicture(player, look.showsWound);
    // A picture that fails to load hides the widget too, just like an empty name.
    condition->setVisible(!picture.empty() && condition->load(picture));
  }
  if (auto* stamina = row.find<Widget>("tili")) showStamina(*stamina, player.getTili());
}

std::string gradeText(const PlayerInstanceVo& player) {
  constexpr int kTopGrade = 20, kHonourSteps = 1000;
  const bool honour = player.getHonourStaus() != 0;
  // Integer division drops the remainder: an honour gradation of 3500 shows "+3", and 999 shows
  // nothing. The limit of 20 applies to other players only.
  const int grade = honour ? player.getGradation() / kHonourSteps : player.getGradation();
  return grade >= 1 && (honour || grade <= kTopGrade) ? formatted("+%d", grade) : "";
}

std::string lineupText(const PlayerInstanceVo& player) {
  if (player.getPosition() < 1) return "";
  return texts::reinforce(isStarter(player.getPosition()) ? "cellShangZhen" : "tibu");
}

std::string conditionPicture(const PlayerInstanceVo& player, bool showsWound) {
  const int condition = player.getZhuangTai();
  // An injury is tested before the range of the condition, so it shows even if the condition is
  // outside 1 to 6.
  if (showsWound && isInjured(player)) return formatted("ztw_%d.png", player.getWound());
  return condition >= 1 && condition <= 6 ? formatted("ztl_%d.png", condition) : "";
}

std::string valueText(const char* key, int value) { return formatted("%s %d", texts::reinforce(key), value); }

std::string ratingText(int rating, int most) { return valueText("cellZonghe", std::min(rating, most)); }
