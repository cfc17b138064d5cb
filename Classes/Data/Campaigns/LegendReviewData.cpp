/*
 * Reads single nodes and buffs of the legend review by the id of their row, which is not their
 * NodeId.
 */
#include "Data/Campaigns/LegendReviewData.h"

namespace {

constexpr FieldOf<LRNodeInfo> kNode[] = {
    FIELDS(LRNodeInfo, Id, NodeId, Level, Name, Desc, Image, RobotId, AfterId, Param, Status)};
const Table<LRNodeInfo> nodes{Db::Cache, "common_story_data_block", kNode};

constexpr FieldOf<LRNodeBuffInfo> kLegendReviewBuffFields[] = {
    FIELDS(LRNodeBuffInfo, Id, NodeId, Level, Type, Desc, Probability, Advance, NeedStar, Status)};
const Table<LRNodeBuffInfo> legendReviewBuffs{Db::Cache, "common_story_army_drive", kLegendReviewBuffFields};

}  // namespace

void LegendReviewData::getLRNodeData(int id, LRNodeInfo& node) {
  // State is set here and not read from the table, unlike Status. If no row is found, this method
  // does not touch it.
  if (nodes.one(node, "where id = ?", id)) node.setState(1);
}

void LegendReviewData::getLRNodeBuffData(int id, LRNodeBuffInfo& buff) {
  legendReviewBuffs.one(buff, "where id = ?", id);
}
