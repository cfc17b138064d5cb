/*
 * Sends the requests that put together the squad of the nation or of the clan's melee, and stores
 * what comes back. The information is split: times and texts stay in this model, while statuses,
 * remoulds and candidates go into NationUserData. The remoulds have to be read before the
 * candidates, whose cards refer to them. Selecting and updating have no callback here, so call
 * getNationRequisitionInfo() afterwards to get the new candidates.
 */
#include "Model/Squads/NationRecruit/NationRecruitModel.h"

#include "Model/Readers/CardReader.h"
#include "Util/Helpers/JoinIds.h"
#include "Util/Team/NationUserData.h"
#include "engine/base/json.h"

namespace {

using Card = PlayerInstanceVo;
// Each entry of the list is read twice: these members go into the candidate, those of
// kCandidateCard into his card.
constexpr FieldOf<NationPlayerInfoVo> kCandidate[] = {
    FIELDS(NationPlayerInfoVo, IndexId, PlayerType, MyStatus, TeamName, Sid),
    {"channel", &NationPlayerInfoVo::mChannelId}};
// "power" is the stamina here, as in TiliModel, and "status" of the card is separate from the
// candidate's MyStatus.
constexpr FieldOf<Card> kCandidateCard[] = {
    FIELDS(Card, Id, PlayerId, Level, Star, Gradation, SkinId, Position, Wound, Uid, ReformLevel, ReformCount,
           ReformLevel7, ReformLevel8, ReformLevel9, ReformLevel10, ReformSenior),
    {"status", &Card::mZhuangTai},
    {"power", &Card::mTili},
    {"commBase", &Card::mZonghe},
    {"counterStage", &Card::mBreachLevel}};

// The nation's command comes first: either(1905, 2036) gives 2036 in the melee and 1905 otherwise.
// Swapped arguments would still compile.
int either(int nations, int melees) { return NationUserData::getInstance()->inMelee() ? melees : nations; }

void readCandidates(const Json::Value& entries, NationUserData& nation) {
  // Without a list the former candidates stay; an empty list removes them.
  if (!entries.isArray()) return;
  const CardForm form{.fields = kCandidateCard,
                      .specialClub = CardForm::kTablesClub,
                      .reforms = &nation.reformAddDic,
                      .attributes = false,
                      .nobody = ""};
  nation.playerNationDic.clear();
  for (const Json::Value& entry : entries) {
    const auto candidate = make<NationPlayerInfoVo>();
    read(*candidate, entry, kCandidate);
    candidate->playerInstanceVo = *readCard(entry, form);
    // The count is taken before the candidate is added, so the keys are 0, 1, 2 and so on, in the
    // order of the response.
    nation.playerNationDic.set(nation.playerNationDic.count(), candidate);
  }
}

}  // namespace

bool NationRecruitModel::getNationRequisitionInfo(Call<> done) {
  return post(either(1905, 2036), &NationRecruitModel::onGetNationRequisitionInfoCb, done);
}

bool NationRecruitModel::recommendPlayer(int type, long long playerId, Call<> done) {
  return post(either(1906, 2037), {{"type", type}, {"playerId", playerId}}, &NationRecruitModel::onRecommendPlayerCb,
              done);
}

bool NationRecruitModel::selectPlayer(const std::vector<long long>& indexIds, int type, Call<> done) {
  // Takes index ids, not player ids, and sends them as one text: 7, 8 and 9 become "7-8-9".
  return post(either(1907, 2044), {{"indexId", joinIds(indexIds, "-")}, {"type", type}}, done);
}

bool NationRecruitModel::sycnRecommendPlayer(Call<> done) { return post(either(1912, 2042), {}, done); }

void NationRecruitModel::onGetNationRequisitionInfoCb(const Json::Value& data) {
  NationUserData& nation = *NationUserData::getInstance();
  nation.setMatchStatus(integer(data, "matchStatus"));
  nation.setMyStatus(integer(data, "myStatus"));
  setRemainTime(integer(data, "remaingTime"));
  setTimeStatus(integer(data, "timeStatus"));
  setDateDesc(text(data, "timeDesc"));
  setRecruitData(text(data, "recruitDateDes"));
  setRecommendData(text(data, "recommendDataDesc"));
  // Has to come before readCandidates(). Without this section the remoulds already there stay in
  // use; the nation's lineup shares the same dictionary.
  if (const Json::Value& reforms = member(data, "playerReformAdd"); reforms.isArray())
    readReforms(reforms, nation.reformAddDic);
  readCandidates(member(data, "playerList"), nation);
}

void NationRecruitModel::onRecommendPlayerCb(const Json::Value& data) {
  // A response without the list is no failure and leaves the committed cards alone.
  if (hasList(data, "corpsList")) readCommittedCards(list(data, "corpsList"));
}
