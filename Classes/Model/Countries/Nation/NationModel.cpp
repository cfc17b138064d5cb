/*
 * Reads the answers for the national squad's cup: main page, season, ladder match, group stage and
 * finals. The group stage and the finals also pass the phase of the cup to the shared
 * NationUserData, while the other results stay in this model. Entries that belong to a type are
 * stored in two levels, by type and then by a second key.
 */
#include "Model/Countries/Nation/NationModel.h"

#include "Util/Team/NationUserData.h"
#include "engine/base/text.h"

namespace {

constexpr FieldOf<NationMainVo> kNationMain[] = {FIELDS(NationMainVo, Fall, MaxFall, CountryId)};
constexpr FieldOf<NationFallVo> kFall[] = {FIELDS(NationFallVo, Rank, CountryIcon, Uid, TeamName, Sid, Channel)};
constexpr FieldOf<NationGroupVo> kCountry[] = {FIELDS(NationGroupVo, ContryId, CountryName)};
constexpr FieldOf<NationXiaoZuVo> kGroupStage[] = {FIELDS(NationXiaoZuVo, MatchType, MatchGroup, Type)};
constexpr FieldOf<NationTypeGroupVo> kTierGroup[] = {FIELDS(NationTypeGroupVo, Type, MatchGroup)};

// Sorts the entries by their "type". In each type they have their index in the whole list as key.
template <class R>
void readByType(Dictionary<Dictionary<R>>& into, const Json::Value& entries, FieldsOf<R> fields) {
  // The type is taken from the JSON because not every record has a field for it, as kCountry
  // shows. Entries of types 1, 2 and 1 give type 1 the keys 0 and 2, and type 2 the key 1. The
  // keys within a type can have gaps, so walk through them instead of counting up.
  Dictionary<R> all;
  readList(all, entries, fields);
  for (auto [place, record] : all)
    into.need(integer(entries[static_cast<int>(place)], "type")).set(place, Ref<R>(&record));
}

// Stores the phase of the cup, which decides what the screens of the national squad offer.
void takeStatus(const Json::Value& data) {
  NationUserData& nation = *NationUserData::getInstance();
  nation.setMyStatus(integer(data, "myStatus"));
  nation.setTimeStatus(integer(data, "timeStatus"));
}

}  // namespace

void NationModel::praseMainInfo(const Json::Value& data) {
  read(mainVo, data, kCupMain);
  // Both tables fill the same record: this one adds the fields that kCupMain is not used for.
  read(mainVo, data, kNationMain);
  readList(mainVo.fallDic, member(data, "fallList"), kFall);
  readList(mainVo.dayScoreDic, member(data, "dayLogList"), kCupDayScore);
  readByType(mainVo.groupDic, member(data, "groupList"), kCountry);
}

void NationModel::onGetSeasonInfoCb(const Json::Value& data) {
  setFall(integer(data, "fall"));
  // This is the model's own fallDic, separate from the one in mainVo that the main page fills.
  readList(fallDic, member(data, "fallList"), kFall);
}

void NationModel::onStartMatchCb(const Json::Value& data) {
  attacker = readLadderRole(data, "atk");
  defender = readLadderRole(data, "def");
}

void NationModel::onXiaozuInfoCb(const Json::Value& data) {
  takeStatus(data);
  read(xiaoZuVo, data, kGroupStage);
  // The rank is the key, so a lookup needs the position in the group and not the index in the
  // answer.
  readList(xiaoZuVo.groupDic, member(data, "groupList"), kCupGroup, &NationMatchGroupVo::mRank);
  for (const Json::Value& entry : list(data, "matchList")) {
    const auto match = make<NationMatchVo>();
    read(*match, entry, kCupMatch);
    xiaoZuVo.matchDic.need(match->getMatchType()).set(match->getMatchNumber(), match);
  }
  readByType(xiaoZuVo.typeGroupDic, member(data, "typGroupList"), kTierGroup);
}

void NationModel::onGetJueSaiInfoCb(const Json::Value& data) {
  takeStatus(data);
  for (int number = 1; number <= 2; ++number) {
    const Json::Value& match = member(data, formatted("matchvo%d", number));
    // A final that is not in the answer gets no new entry, so "matchvo2" alone fills only the key
    // 2.
    if (!match.isNull()) read(jueSaiDic.need(number), match, kCupMatch);
  }
}
