/*
 * Reads the youth academy's training items, contracts, assessments and target resets into records
 * or dictionaries of the caller. Assessments and resets come from different tables but share one
 * record type, each filling only its own columns. Queries that take a position also accept rows
 * for position 0, which apply to everyone. For goalkeepers, the requirements of a single
 * assessment are lowered after reading.
 */
#include "Data/Items/TeensData.h"

#include <cmath>

namespace {

constexpr FieldOf<TeensTrialProVo> kProp[] = {FIELDS(TeensTrialProVo, Id, Type, PropId, Text, Value)};
const Table<TeensTrialProVo> propTable{Db::Cache, "common_academy_player_train_prop", kProp};

constexpr FieldOf<TeensContractVo> kContract[] = {
    FIELDS(TeensContractVo, Id, Type, Icon, Title, Text, Year, Coin, Diamond)};
const Table<TeensContractVo> contractTable{Db::Cache, "common_academy_player_contract", kContract};

constexpr FieldOf<TeensPlayerAssessVo> kAssessment[] = {FIELDS(TeensPlayerAssessVo, Id, AssessmentId, Position, Level,
                                                               LevelName, AttType, NeedCount, NeedValue, NeedBase,
                                                               MinType, AssessmentValue, PreId, Prop, Coin)};
const Table<TeensPlayerAssessVo> teensDataTable{Db::Cache, "common_academy_reassessment", kAssessment};
constexpr FieldOf<TeensPlayerAssessVo> kReset[] = {
    FIELDS(TeensPlayerAssessVo, Id, MinId, MaxId, MinType, TypeDesc, AssessmentValue, Prop, Coin, Position)};
const Table<TeensPlayerAssessVo> resetTable{Db::Cache, "common_academy_reassessment_reset", kReset};

}  // namespace

void TeensData::getTrainPropDic(Dictionary<TeensTrialProVo>& props) {
  propTable.all(props, &TeensTrialProVo::mPropId, "order by id asc");
}

void TeensData::getTeensContract(Dictionary<TeensContractVo>& contracts) {
  contractTable.all(contracts, &TeensContractVo::mId, "order by id asc");
}

// The mode only changes which column the id is compared with: its own assessment_id, or pre_id to
// find the successor. Rows whose level is above the player's quality are left out in both cases.
void TeensData::getPlayrAssesssData(int position, int id, int quality, int mode, TeensPlayerAssessVo& assessment) {
  const bool found = teensDataTable.one(assessment,
                                        mode >= 1 ? "where position in (0, ?) and assessment_id = ? and level <= ?"
                                                  : "where position in (0, ?) and pre_id = ? and level <= ?",
                                        position, id, quality);
  if (!found || position != 8) return;
  // Position 8 needs nine tenths of the table's values, rounded down, and its base is computed
  // from the reduced sum instead of being read. A sum of 400 becomes 360, which gives a base of 80
  // (3.65 * 360^0.515 + 5 is about 80.6), and a main value of 50 becomes 45.
  const int count = static_cast<int>(assessment.getNeedCount() * 0.9);
  assessment.setNeedBase(static_cast<int>(std::floor(3.65 * std::pow(count, 0.515) + 5)));
  assessment.setNeedValue(static_cast<int>(assessment.getNeedValue() * 0.9));
  assessment.setNeedCount(count);
}

// The last id is included. The entries are keyed by assessment id, not by row id.
void TeensData::getPlayerAssessDataById(Assessments& assessments, int lastId, int position, int quality) {
  teensDataTable.all(assessments, &TeensPlayerAssessVo::mAssessmentId,
                     "where position in (0, ?) and assessment_id <= ? and level <= ?", position, lastId, quality);
}

void TeensData::getPlayerAssessDataByPos(Assessments& assessments) {
  teensDataTable.all(assessments, &TeensPlayerAssessVo::mAssessmentId, "where position = 1");
}

// The id is passed twice because it is tested against both limits. With MinId 10 and MaxId 20, a
// reset fits ids 10 to 19, so adjoining ranges do not overlap.
void TeensData::getPlayrResetAssesssData(int id, int position, Assessments& resets) {
  resetTable.all(resets, &TeensPlayerAssessVo::mId, "where position in (0, ?) and ? >= min_id and ? < max_id", position,
                 id, id);
}

// Chooses the source of the names by the kind of target; some kinds share a source. For a kind
// that is not listed here, nothing is added.
void TeensData::getReformItemName(std::string_view ids, int kind, Dictionary<ReformItemVo>& names) {
  switch (kind) {
    case 1:
      return addNames(NamesOf::Clubs, ids, names);
    case 30:
      return addNames(NamesOf::Skills, ids, names);
    case 40:
      return addNames(NamesOf::GrowTypes, ids, names);
    case 70:
    case 90:
      return addNames(NamesOf::Equipment, ids, names);
    case 80:
    case 100:
      return addNames(NamesOf::DataItems, ids, names);
  }
}
