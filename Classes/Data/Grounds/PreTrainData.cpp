/*
 * Fetches a single pre-season training or a single training award, each from its own table.
 */
#include "Data/Grounds/PreTrainData.h"

namespace {

constexpr FieldOf<PreTrainConInfo> kTraining[] = {
    FIELDS(PreTrainConInfo, Id, Type, Name, Desc, Icon, AttType, PreId, PreNum, PreDesc, RedueTili, RedueCoin, Rate)};
constexpr FieldOf<PreTrainAwardInfo> kAward[] = {FIELDS(PreTrainAwardInfo, Id, Type, Name, Desc, NeedNum, AddValue)};
const Table<PreTrainConInfo> trainings{Db::Cache, "common_pre_competition_train", kTraining};
const Table<PreTrainAwardInfo> awards{Db::Cache, "common_pre_competition_train_award", kAward};

}  // namespace

// The id is that of the row, not the Type. PreId holds such an id too, so the required training
// can be fetched with this method.
void PreTrainData::getPreTrainConInfo(int id, PreTrainConInfo& training) {
  trainings.one(training, "where id = ?", id);
}

void PreTrainData::getPreTrainAwardInfo(int id, PreTrainAwardInfo& award) { awards.one(award, "where id = ?", id); }
