#include "sample/tour/errands.h"

#include "engine/base/text.h"
#include "sample/tour/player.h"

namespace sample {
namespace {

constexpr Errand kErrands[] = {
    {"ClothNumberPop", "lineup001, kits, 顾长风"},
    {"DevelopPop", "lineup001, 顾长风, infoSheet>develop, develop 1"},
    {"SkillBreakLayer", "lineup001, 陈啸天, skillBreak"},
    {"SkinChoosePop", "lineup001, 陈啸天, skin, attributes"},
    {"FetterGiftPop", "lineup001, 陈啸天, fetter, tshg, btn_text_yjxz1, queding, tupo"},
    {"PlayerEquipListLayer", "lineup001, 陈啸天, <cardPages, slot 1, replace"},
    {"CoachNewTransferShowPop",
     "lineup001, head coach, coach hall, coach_chakan, coaches>coach 20000002, "
     "coach_chuancheng, target, coaches>coach 20000028, btn_yulang"},
    {"NewTransferShowPop",
     "ReinforceLayer, entry 4, source, picks>player 30/tick, queding, "
     "target, player 1/tick, queding, btn_yulang"},
    {"NewTransferEquipShowPop",
     "ReinforceLayer, entry 4, zbcc, source, equipment 1/tick, queding, bg3/btn1, btn_yulang"},
    {"RelationWashPop", "ReinforceLayer, entry 5, gxpy, bigCard, player 1/tick, queding, gbjc 1"},
    {"EquipIdentifyConfirmPop", "ReinforceLayer, entry 9, rzzh, bigCard, equipment 1/tick, queding, idty_rand"},
    {"SouvenirTradePop",
     "CardLayer, rooms>SouvenirLayer, jnps, jnp_jy, first, souvenir 3/tick, queding, "
     "second, souvenir 1/tick, queding, trade"},
    {"SettingPop", "help, guides, 常见问题, entry 3/go"},
    {"QualifyingLineupLayer", "match001, qualifying1, match"},  // when the time is up, the players are picked for him
    {"NewHaomenResult",                                         // six matches are left of his day
     "match001, modes>gf001, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "yjxr, next, kaishibisai, tiaoguo000, result jieshu000, "
     "kaishibisai, tiaoguo000, result jieshu000, cseg, kaishibisai, tiaoguo000, result jieshu000"},
};

void takeStep(Player& play, std::string step) {
  if (step.starts_with('<')) return play.turnBack(step.substr(1));
  std::string list;
  if (const size_t arrow = step.find('>'); arrow != std::string::npos) {
    list = step.substr(0, arrow);
    step.erase(0, arrow + 1);
  }
  const size_t slash = step.find('/');
  const std::string whole = step.substr(0, slash);
  if (!list.empty()) play.scrollTo(whole, list);
  slash == std::string::npos ? play.tap(whole) : play.tapPart(whole, step.substr(slash + 1));
}

}  // namespace

std::span<const Errand> errands() { return kErrands; }

std::string runErrand(Game& game, Album& album, const Errand& errand) {
  Player play(game, album);
  play.closeNotices();
  const std::string taps = errand.taps;
  for (size_t from = 0, to = 0; to != std::string::npos; from = to + 2) {
    to = taps.find(", ", from);
    takeStep(play, taps.substr(from, to - from));
  }
  play.arriveAt(errand.screen);
  return play.fault().empty() ? "" : format("on the way to %s: %s", errand.screen, play.fault());
}

}  // namespace sample
