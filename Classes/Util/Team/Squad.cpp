/*
 * Rates lineups and applies accepted lineup changes to the cards of a squad, leaving the rules to
 * virtual calls. A change moves positions and shirts first, then calls recompute(), and last rates
 * the players it left outside. Rating an arrangement borrows the squad's own cards for a moment
 * and puts their positions back.
 */
#include "Util/Team/Squad.h"

#include "Data/Records/PlayerInstanceVo.h"
#include "Util/Team/UserData.h"

namespace {

constexpr int kNoShirt = -1;

}  // namespace

long long Squad::idOf(const Player& player) const { return player.getId(); }
int Squad::positionOf(const Player& player) const { return player.getPosition(); }
int Squad::woundRate(const Player& player) const { return power::woundRate(player.getWound()); }
void Squad::place(Player& player, int position) { player.setPosition(position); }
void Squad::giveShirt(Player& player, int number) { player.setNumber(number); }

SquadRatings Squad::ratings() {
  Arrangement saved;
  for (auto [position, player] : lineup()) saved.push_back({&player, static_cast<int>(position)});
  return ratingsOf(saved, formation(), bonus().value);
}

SquadRatings Squad::ratingsOf(const Arrangement& arrangement, int formationId, int bonus) {
  power::Averages averages(power::linesOf(user().formationName(formationId)));
  const int counted = bonusRule().counted(bonus);
  SquadRatings ratings;
  for (const Placed& placed : arrangement) {
    // The arrangement may hold copies, so the squad's own card is looked up by id. Bench players
    // and unknown ids are skipped.
    Player* player = placed.starts() ? players().at(idOf(*placed.player)) : nullptr;
    if (!player) continue;
    const int saved = positionOf(*player);
    // powerAt() may read the position from the card: relations, for example, add nothing at
    // position 0. The saved position must be back before the next player's turn.
    place(*player, placed.position);
    const int power = powerAt(*player, placed.position, formationId, counted);
    place(*player, saved);
    averages.add(placed.position, power::rating(power));
    ratings.power += power;
    ratings.wound = ratings.wound || player->getWound() > 0;
  }
  ratings.all = averages.all();
  ratings.front = averages.forwards();
  ratings.middle = averages.midfielders();
  ratings.back = averages.defenders();
  return ratings;
}

void Squad::arrange(const std::map<int, long long>& idsByPosition, int formationId) {
  setFormation(formationId);
  // Collected before the moves, which change the positions it is found by. With A at 3, B at 5 and
  // a request for B at 3, A goes to 0, B to 3, and 5 stays empty.
  std::vector<Player*> before;  // players who held these positions
  for (auto [id, player] : players())
    if (idsByPosition.contains(positionOf(player))) before.push_back(&player);
  for (Player* player : before) place(*player, 0);
  for (const auto& [position, id] : idsByPosition)
    if (Player* player = players().at(id)) place(*player, position);
  recompute();
  for (Player* player : before)
    if (positionOf(*player) <= 0) rate(*player);
}

void Squad::swap(const Seat& first, const Seat& second, int number) {
  Player *one = players().at(first.id), *other = players().at(second.id);
  // Read before the moves: a player sent outside loses his number, and the one who comes in may
  // take it over.
  const int shirts[] = {one ? one->getNumber() : kNoShirt, other ? other->getNumber() : kNoShirt};
  const auto move = [&](Player* player, int position, int freeShirt) {
    if (!player) return;
    const int shirt = number != kNoShirt ? number : freeShirt;
    if (position <= 0)
      giveShirt(*player, kNoShirt);
    else if (positionOf(*player) <= 0 && shirt != kNoShirt)
      giveShirt(*player, shirt);
    place(*player, position);
  };
  // These hooks run before the moves, while the cards still show who was outside. A lone player
  // who leaves calls neither.
  if (first.position <= 0 || second.position <= 0) {
    if (one && other)
      replaced(*one, *other);
    else if (Player* alone = one ? one : other; alone && positionOf(*alone) <= 0)
      cameIn(*alone);
  }
  move(one, second.position, shirts[1]);
  move(other, first.position, shirts[0]);
  recompute();
  for (Player* player : {one, other})
    if (player && positionOf(*player) <= 0) rate(*player);
}

void Squad::takeOff(long long id) {
  Player* player = players().at(id);
  if (!player) return;
  place(*player, 0);
  giveShirt(*player, kNoShirt);
  // Unlike the hooks of swap(), this one finds the player already outside and without a shirt.
  tookOff(*player);
  recompute();
  rate(*player);
}
