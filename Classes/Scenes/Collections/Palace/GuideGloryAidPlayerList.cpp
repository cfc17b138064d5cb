/*
 * Offers the user's cards of the players the palace asks for as a list to tick, and hands the
 * ticked ones to done_ as one string. fetch has build run once the cards are there. gather goes
 * through honour cards and owned cards, and offerCard drops those that are already in loans_.
 */
#include "Scenes/Collections/Palace/GuideGloryAidPlayerList.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Collections/Palace/PalaceParts.h"
#include "Scenes/Common/Cards/PlayerRow.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Util/Players/PlayerChanges.h"
#include "Util/Team/UserData.h"

namespace {

const PlayerInstanceVo& aidCardOf(const Ref<ConfigItem>& item) { return as<ConfigCardItem>(item.get())->playerVo; }

}  // namespace

GuideGloryAidPlayerList::GuideGloryAidPlayerList(palace::Loans loans, int limit, const Done& done)
    : loans_(std::move(loans)), done_(done) {
  // A negative limit becomes 0 before the cast, which would otherwise turn it into a huge number.
  // With 0, mayTick refuses the first tick.
  kind_ = {.most = static_cast<size_t>(std::max(limit, 0)), .unticks = true};
}

bool GuideGloryAidPlayerList::fetch() {
  cards_.need(Call<>(this, &GuideGloryAidPlayerList::build));
  return true;
}

void GuideGloryAidPlayerList::gather() {
  const std::set<int> askedFor = palace::askedForPlayers();
  for (auto [id, card] : user().honourCardDic)
    if (askedFor.contains(card.getPlayerId())) offerCard(card, true);
  for (auto [id, card] : user().playerDic) {
    const bool standsForHonourCard = card.getHonorId() > 0 && user().honourCardDic.has(card.getHonorId());
    // An owned card whose honour card the user has is left out, because the first loop deals with
    // that honour card.
    if (standsForHonourCard || !askedFor.contains(card.getPlayerId())) continue;
    // The rating has to be there before offerCard, which builds it into the card's weight.
    ensureRating(card);
    offerCard(card, false);
  }
}

// An honour card and an owned card can have the same id, so the list uses the negative id for honour cards.
void GuideGloryAidPlayerList::offerCard(const PlayerInstanceVo& card, bool honour) {
  const bool lent = std::ranges::any_of(loans_, [&](const Ref<GuideGloryRentVo>& loan) {
    // The id alone is not enough to find a loan, since the two kinds of card can share one.
    return loan->getHonStatus() == honour && toLong(loan->getRendPlayId()) == card.getId();
  });
  if (lent) return;
  // The weight puts honour before star and star before rating while ratings stay below 10000 and
  // stars below 100: an honour card with star 5 and rating 800 gets 1050800, an owned one with
  // star 8 and rating 900 gets 80900.
  offer(honour ? -card.getId() : card.getId(), make<ConfigCardItem>(card),
        honour * 1000000LL + card.getStar() * 10000LL + card.getZonghe());
}

bool GuideGloryAidPlayerList::mayTick(const Pick&) {
  if (ticked().size() < kind_.most) return true;
  CommonTip::show(texts::guide("glory_aidLimit"));
  return false;
}

void GuideGloryAidPlayerList::showRow(Widget& row, const Pick& pick) {
  const PlayerInstanceVo& card = aidCardOf(pick.item);
  palace::showHead(row, card, true);
  row.get<TextView>("name")->setText(card.getName());
  row.get<TextView>("quality")->setText(palace::qualityText(card));
  row.get<ImageView>("place")->load(formatted("selfpos%d.png", card.getSelfPosition()));
  // Only the displayed number is capped; the weight in offerCard uses the full rating.
  row.get<PictureTextView>("rating")->setText(std::min(card.getZonghe(), 9999));
}

void GuideGloryAidPlayerList::showInfo(const Pick& pick) { palace::openOwnCard(aidCardOf(pick.item)); }

// Joins card id and player id by "-" and the cards by "#", as in "12-3#45-6". The ids come from
// the cards, so the list's negative ids do not get into the string. Without a tick done_ is still
// called, with an empty string.
void GuideGloryAidPlayerList::chosen(const Ids&) {
  std::string cards;
  for (const Pick& pick : picks()) {
    if (!isTicked(pick.id)) continue;
    const PlayerInstanceVo& card = aidCardOf(pick.item);
    cards += formatted(cards.empty() ? "%lld-%d" : "#%lld-%d", card.getId(), card.getPlayerId());
  }
  done_(cards);
}
