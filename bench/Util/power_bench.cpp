/*
 * Builds one large, well-equipped club from the sample tables and times the power calculation on
 * it, first for the whole squad and then for single players. grownClub sets everything up on its
 * first call, and both benchmarks share the result through user(). The full run restores the cards
 * after every round, while the single-player run calculates the same card again and again.
 */
#include <benchmark/benchmark.h>

#include <filesystem>

#include "Data/Items/FightSpiritData.h"
#include "Data/Players/PlayerData.h"
#include "Data/Records/EquipmentInstanceVo.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "host/desktop/places.h"
#include "sample/maker/maker.h"

// Calculates the powers of a large club with the sample's tables: 300 players, 30 of them in the lineup, and 400 pieces
// of equipment. After a login all of it may take 40 ms; one player after a change may take 50 us.
namespace {

constexpr int kPlayers = 300, kLineup = 30, kPieces = 400;

// Players 1 to 30 take the lineup position of their own number; the rest get 0.
void develop(PlayerInstanceVo& card, int number) {
  card.setId(number);
  card.setUid("1-2");
  card.setPosition(number <= kLineup ? number : 0);
  card.setLevel(60);
  card.setStar(5);
  card.setAddShemen(300);
  card.setAddPujiu(200);
  card.setRAtkLevel(3);
  card.setRDefLevel(2);
  card.setRGkLevel(1);
  card.setDAtkLevel(2);
  card.setSkillBreakLv(2);
  card.setReformLevel(3);
  card.setReformCount(1);
  card.setSkinAttr("1-1#2-2");
}

// Must run on the same numbering as the players, since pieces and spirits refer to them by
// instance id.
void equip(UserData& club) {
  for (int id = 1; id <= kPieces; ++id) {
    auto piece = make<EquipmentInstanceVo>();
    piece->setId(id);
    piece->setEid(id % 20 + 1);
    // Six pieces for each lineup player: ids 1 to 6 go to player 1, 7 to 12 to player 2, and 175
    // to 180 to player 30. Pieces 181 to 400 belong to nobody.
    piece->setPid(id <= kLineup * 6 ? (id - 1) / 6 + 1 : 0);
    // Six ids in a row give six different categories, so each lineup player wears one of each: ids
    // 1 to 6 yield 2, 3, 4, 5, 6, 1.
    piece->setCategory(id % 6 + 1);
    piece->setInitStar(5);
    piece->setStar(7);
    piece->setLevel(80);
    piece->setAddType1(5 + id % 6);
    piece->setAddBase1(100);
    piece->setAddGrow1(35);
    piece->setAddType2(100);
    piece->setAuthType(5 + id % 3);
    piece->setAuthValue(40);
    club.equipmentDic.set(id, piece);
    for (int slot = 1; slot <= 5; ++slot) {
      EquipRemouldVo& line = club.equipRemouldDic.need(id).need(slot);
      line.setAddLevel(2);
      line.setAddType(5 + slot);
      line.setAddValue(20);
    }
  }
  // Again six for each lineup player, two of each of the three types.
  for (int id = 1; id <= kLineup * 6; ++id) {
    auto spirit = make<FightSpiritVo>();
    spirit->setPlayerId((id - 1) / 6 + 1);
    spirit->setUid("1-2");
    spirit->setType(id % 3 + 1);
    spirit->setStar(6);
    spirit->setInitial("5-1-120|6-2-3");
    spirit->setEvolution("7-1-20");
    spirit->setTwoStars("5-2-1");
    spirit->setThreeStars("5-2-1");
    spirit->setFourStars("5-2-1");
    spirit->setFiveStars("5-2-1|8-1-30");
    spirit->setSixStars("5-2-1");
    club.fightSpiritDic.set(id, spirit);
  }
}

UserData& grownClub() {
  // The static makes this run once, however often the benchmarks are started or repeated.
  static const bool made = [] {
    const std::string world = std::filesystem::temp_directory_path() / "goalmere-bench-world";
    for (const std::string& fault : sample::makeWorld(places::sources() + "/sample", world))
      std::fprintf(stderr, "%s\n", fault.c_str());
    // The tables must be in place and reopened before the player list is read further down.
    files::setWritableDirectory(world + "/db");
    config::reopen();
    UserData& club = user();
    club.teamInfo.setformationId(1);
    club.teamInfo.setClub(2);
    club.teamInfo.setStadiumLevel(3);
    equip(club);
    for (int goal = 1; goal <= 40; ++goal) {
      GuideGloryAddVo& glory = club.gloryAddDic.need(pairKey(goal, 1));
      glory.setAddition("5-1-10@20-2-1");
      glory.setIsHomeTeam(1);
      glory.setMainPos(99);
      glory.setMainAddition("5-1-100");
    }
    PlayerData::Cards all;
    PlayerData::getInstance()->getAllPlayersNoLimit(all);
    const auto ids = all.keys();
    for (int number = 1; number <= kPlayers; ++number) {
      auto card = make<PlayerInstanceVo>();
      // Wraps around when the tables hold fewer than 300 players: with 120 of them, numbers 1 and
      // 121 share a player. At least one is required, or the remainder divides by zero.
      card->setPlayerId(static_cast<int>(ids[static_cast<size_t>(number) % ids.size()]));
      PlayerUtil::getInstance()->getPlayerInitData(*card, false);
      // Comes after the initial data, so that the values of the grown card are the ones that
      // remain.
      develop(*card, number);
      club.playerDic.set(number, card);
      club.playerFetterDic.need(card->getPlayerId()).setLevel(5);
    }
    return true;
  }();
  (void)made;
  return user();
}

void afterALogin(benchmark::State& state) {
  UserData& club = grownClub();
  for (auto _ : state) {
    state.PauseTiming();
    std::vector<PlayerInstanceVo> before;
    // Copies the cards themselves, outside the measured time, because the calculation below writes
    // to them.
    for (auto [id, card] : club.playerDic) before.push_back(card);
    state.ResumeTiming();
    for (auto [id, card] : club.playerDic) PlayerUtil::getInstance()->calcPlayerDataItem(card);
    // Marks the lineup as outdated, so that every round includes putting it together again, as
    // after a login.
    club.setPlayerBattleSyncFlag(1);
    club.updatePlayersZhanli();
    club.calcAllPlayerZhanli();
    state.PauseTiming();
    size_t at = 0;
    // Gives each card its old values back, so that all rounds start alike. It relies on the
    // dictionary being walked in the same order as when the copies were made.
    for (auto [id, card] : club.playerDic) card = before[at++];
    state.ResumeTiming();
  }
}
BENCHMARK(afterALogin)->Unit(benchmark::kMillisecond);

void onePlayer(benchmark::State& state) {
  UserData& club = grownClub();
  PlayerInstanceVo& card = *club.playerDic.at(state.range(0));
  for (auto _ : state) club.calcPlayerZhanli(card, true);
}
// The arguments are instance ids and must lie between 1 and 300. Players 5 and 25 are in the
// lineup with six pieces and six spirits each; player 100 has neither.
BENCHMARK(onePlayer)->Arg(5)->Arg(25)->Arg(100)->Unit(benchmark::kMicrosecond);

}  // namespace
