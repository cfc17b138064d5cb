/*
 * Finds the rules of a feature by its type, not by the row's id.
 */
#include "Data/Club/CommonRule.h"

namespace {

constexpr FieldOf<RuleVo> kRule[] = {FIELDS(RuleVo, Id, Type, Title, Desc, Status)};
const Table<RuleVo> ruleTable{Db::Cache, "common_rule", kRule};

}  // namespace

void CommonRule::getRuleById(int type, RuleVo& rule) { ruleTable.one(rule, "where type = ?", type); }
