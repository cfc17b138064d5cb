/*
 * Reads one step of a club's opening story from the cache database.
 */
#include "Data/Campaigns/LegendStartData.h"

namespace {

constexpr FieldOf<LegendStartVo> kStep[] = {
    FIELDS(LegendStartVo, Id, ClubId, Step, BkgName, Bgm, AnimType, AnimName, ImgName, ReportName, Dialog, DialogType,
           IconType, IconName, IsRecord, PauseTime, NextStep),
    {"animproject", &LegendStartVo::mAnimproject}};
const Table<LegendStartVo> legendStartTable{Db::Cache, "common_legend_step_desc", kStep};

}  // namespace

void LegendStartData::getLegendStartData(int clubId, int step, LegendStartVo& story) {
  // Status is not among the columns above, so 1 can only mean that the row was found.
  if (legendStartTable.one(story, "where club_id = ? and step = ?", clubId, step)) story.setStatus(1);
}
