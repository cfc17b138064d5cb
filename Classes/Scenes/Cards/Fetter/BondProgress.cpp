/*
 * Works out a bond's level, bar and bonuses from the team's record and the bond table. The
 * constructor fixes the level, the experience and the room up to the next cap. bar() adds pending
 * experience within that room and finds the level reached, and the gains are the differences
 * between a later row's bonuses and those of row_.
 */
#include "Scenes/Cards/Fetter/BondProgress.h"

#include "Data/Players/SkillData.h"
#include "Data/Records/TeamRecords.h"
#include "Util/Team/UserData.h"

namespace {

FetterGiftData& bondTable() { return *FetterGiftData::getInstance(); }

}  // namespace

float BondProgress::Bar::percent() const {
  if (level >= kTopLevel) return 100;
  return span > 0 ? std::clamp(static_cast<float>(filled) * 100 / static_cast<float>(span), 0.0f, 100.0f) : 0;
}

BondProgress::BondProgress(const PlayerInstanceVo& player)
    : favoured_(SkillData::getInstance()->getSkillAddTypeById(player.getSkillId1())) {
  if (const PlayerFetterItemVo* bond = user().playerFetterDic.at(player.getPlayerId())) {
    level_ = std::max(1, bond->getLevel());
    exp_ = bond->getExp();
  }
  // From level 69 on, experience beyond the total that completes level 69 is cut off.
  if (level_ >= kTopLevel - 1) exp_ = std::min(exp_, bondTable().getCurExpByLevel(kTopLevel - 1));
  bondTable().getPlayerFetterDataByLevel(level_, row_);
  PlayerFetterVo cap;
  bondTable().getNextExpByFetterLevel(level_, cap);
  expToCap_ = std::max(0LL, static_cast<long long>(cap.getExp()) - exp_);
}

BondProgress::Bar BondProgress::bar(long long pendingExp) const {
  // Experience above the cap is ignored: with room for 300, a pending 500 counts as 300.
  const long long added = std::min(pendingExp, expToCap_);
  const auto total = static_cast<int>(exp_ + added);
  PlayerFetterVo reached = row_;
  reached.setLevel(level_);
  // Reaching the cap exactly needs another lookup than stopping below it. With nothing added, the
  // current row and level stand.
  if (added > 0 && added == expToCap_)
    bondTable().getCanMaxLevelExpByExp(total, reached);
  else if (added > 0)
    bondTable().getCanMaxLevelExpByExpNext(total, reached);
  // A level starts at the total that completes the one before. With totals of 100 and 250, an
  // experience of 160 shows as 60 of 150.
  const long long start = bondTable().getCurExpByLevel(reached.getLevel() - 1);
  return {reached.getLevel(), total - start, reached.getExp() - start};
}

EightValues BondProgress::spread(int all, int single) const {
  EightValues values;
  std::ranges::transform(power::kShownKinds, values.begin(),
                         [&](int kind) { return kind == favoured_ ? all + single : all; });
  return values;
}

EightValues BondProgress::gainsAt(const PlayerFetterVo& later) const {
  return spread(later.getPropBonusAll() - row_.getPropBonusAll(),
                later.getPropBonusSingle() - row_.getPropBonusSingle());
}

EightValues BondProgress::gainsOfGifts(long long pendingExp) const {
  PlayerFetterVo reached = row_;
  bondTable().getCurFetterDataByLevel(bar(pendingExp).level, reached);
  return gainsAt(reached);
}

EightValues BondProgress::gainsOfBreak() const {
  PlayerFetterVo next = row_;
  bondTable().getCurFetterDataByLevel(level_ + 1, next);
  return gainsAt(next);
}
