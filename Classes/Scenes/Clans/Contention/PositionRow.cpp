/*
 * Decides which buttons a defence position offers and writes the position into its list row.
 * offerOf makes the decision without touching a widget, so the stadium screen can also ask it
 * whether a holder may be challenged. showPositionRow turns the resulting looks into visible and
 * enabled flags.
 */
#include "Scenes/Clans/Contention/PositionRow.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/Names.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"

PositionOffer offerOf(const StadiumDefenceVo& stadium, const StadiumContentionVo& position) {
  using enum PositionOffer::Look;
  const bool vacant = position.getDefendUId().empty(), own = position.getDefendUId() == user().getUid();
  const bool commands = stadium.getGuildStatus() == 1;

  if (stadium.stage() == ContentionStateVo::kArranging) {
    // Vacancy is tested first, so the branches below can count on a holder. An own position goes
    // before the right to command: a commanding player who holds it gets release alone.
    if (vacant) return {.limit = commands ? Shown : Hidden, .assist = position.getPosStatus() == 1 ? Shown : Greyed};
    if (own) return {.release = Shown};
    if (commands) return {.view = Shown, .release = Shown, .lineup = Shown};
    return {.assist = Greyed, .lineup = Shown};
  }
  if (!ContentionStateVo::isAttackWindow(stadium.stage())) return {.lineup = vacant || own ? Hidden : Shown};

  const bool hasChallenge = stadium.getFreeCount() >= 1 || stadium.getDiamondCount() > 0;
  // A vacant or fallen position greys the challenge. With no free challenge, a diamond count of 2
  // and a durability of 1 it is Shown; with a durability of 0 it is Greyed.
  const bool standing = !vacant && position.getCurDurable() >= 1;
  return {.challenge = stadium.getMyStatus() != 0 ? Hidden
                       : standing && hasChallenge ? Shown
                                                  : Greyed,
          .lineup = vacant ? Hidden : Shown};
}

void showPositionRow(Widget& row, const StadiumDefenceVo& stadium, const StadiumContentionVo& position) {
  const Widget* caption = row.get("caption");
  auto* defender = row.get<TextView>("defender");
  constexpr float kNameRoom = 150;  // leaves room for a button
  putName(*defender, Util::getStrBySid(position.getDefendName(), position.getChannel(), position.getSid()), kNameRoom);
  defender->setX(caption->position().x + caption->width());
  Widget* lineup = row.get("lineup");
  // The name must be set before this, since its width places the button.
  lineup->setX(defender->position().x + defender->width() + lineup->width() / 2 + 10);
  row.get<TextView>("durability")
      ->setText(texts::society("zhenduoitemtext2", position.getCurDurable(), position.getDurableMax()));
  row.get("strike")->setVisible(position.getStrikeStatus() == 1);
  row.get("fallen")->setVisible(position.getCurDurable() < 1);

  const PositionOffer offer = offerOf(stadium, position);
  for (const auto& [name, look] : {std::pair{"limit", offer.limit},
                                   {"view", offer.view},
                                   {"challenge", offer.challenge},
                                   {"release", offer.release},
                                   {"assist", offer.assist},
                                   {"lineup", offer.lineup}}) {
    Widget* button = row.get(name);
    // Both flags are written on every call, so a refilled row keeps nothing from the position it
    // showed before.
    button->setVisible(look != PositionOffer::Hidden);
    button->setEnabled(look == PositionOffer::Shown);
  }
}
