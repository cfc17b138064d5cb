/*
 * Looks up why a player is in use and adds up what players would give as material. The answers
 * come straight from the player's record and the club's dictionaries, and nothing is stored here.
 * playsElsewhere, isBusy and busyText share one lookup, so a row that is locked as busy and the
 * reason shown in it rest on the same data.
 */
#include "Scenes/Cards/Reinforce/PlayerUse.h"

#include "Base/Texts.h"
#include "Model/Readers/AcademyReader.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "Util/Team/UserData.h"

namespace {

// Null if he has no entry. An entry alone makes him busy; its bits only choose the words in
// busyText.
const Box<int>* elsewhereOf(const PlayerInstanceVo& player) {
  return ClanUserData::getInstance()->corpsTypeDic.at(std::to_string(player.getId()));
}

}  // namespace

bool playsElsewhere(const PlayerInstanceVo& player) { return elsewhereOf(player); }

bool isBusy(const PlayerInstanceVo& player) {
  return player.getPosition() > 0 || player.getLockStatus() == 1 || playsElsewhere(player);
}

std::string busyText(const PlayerInstanceVo& player) {
  const Box<int>* places = elsewhereOf(player);
  const auto in = [places](int flag) { return places && (places->value & flag) != 0; };
  // The order here is the order in the text. A value of 5, for example, has bits 1 and 4 and gives
  // player_status1 and player_status4. Bit 16 maps to code 33, because code 16 already stands for
  // the club's own lineup.
  const std::pair<bool, int> reasons[] = {
      {player.getPosition() > 0, 16},    {in(1), 1},  {in(2), 2}, {in(4), 4}, {in(8), 8},
      {player.getLockStatus() == 1, 32}, {in(16), 33}};
  std::string text;
  for (const auto& [holds, code] : reasons) {
    if (!holds) continue;
    const std::string reason = texts::reinforce(formatted("player_status%d", code));
    text += text.empty() ? reason : texts::reinforce("player_status_desc2", reason);
  }
  return text;
}

bool isOfAcademy(const PlayerInstanceVo& player) {
  return player.getAcademyId() > 0 && player.getSign() != youthState::kRetired;
}

bool isEdible(const PlayerInstanceVo& player) {
  return !isOfAcademy(player) && PlayerUtil::getInstance()->getBindHonourPlayerId(player.getId()) <= 0;
}

// Ids that are no longer in the club add nothing.
long long providedExpOf(const std::vector<long long>& materials) {
  long long sum = 0;
  for (const long long id : materials)
    if (const PlayerInstanceVo* player = user().playerDic.at(id))
      sum += PlayerUtil::getInstance()->getProvidedExp(*player);
  return sum;
}
