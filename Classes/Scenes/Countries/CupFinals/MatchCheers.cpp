/*
 * Chooses the text and colour for the cheers of a match by its cheer status and puts them on
 * plates below the two sides of a row.
 */
#include "Scenes/Countries/CupFinals/MatchCheers.h"

#include "Base/Texts.h"

MatchCheers cheersOf(const CseuMatchVo& match) {
  constexpr int kOver = 2, kCounted = 3;
  // Only status 3 shows numbers, a separate one for each side. Status 2 gives both sides the same
  // white text.
  if (match.getCheerStatus() == kCounted)
    return {texts::cseurocup("finaltext5", match.getHomeCheerValue()),
            texts::cseurocup("finaltext5", match.getVisitingCheerValue()),
            {254, 140, 5}};
  if (match.getCheerStatus() == kOver)
    return {texts::cseurocup("finaltext4"), texts::cseurocup("finaltext4"), colors::white};
  // Any other status ends here and keeps the grey that MatchCheers has as its default.
  return {texts::cseurocup("finaltext3"), texts::cseurocup("finaltext3")};
}

void addCheers(Widget& row, const CseuMatchVo& match) {
  constexpr float kHomeX = 170, kVisitingX = 444, kY = 13;
  const MatchCheers cheers = cheersOf(match);
  for (const auto& [x, text] : {std::pair{kHomeX, cheers.home}, std::pair{kVisitingX, cheers.visiting}}) {
    row.add(make<ImageView>("cseu_final_img3.png"), x, kY);
    row.add(make<TextView>(text, 18.0f, cheers.color), x, kY);
  }
}
