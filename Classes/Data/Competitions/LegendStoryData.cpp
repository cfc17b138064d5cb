/*
 * Reads one story category by id, or one step of a story's plot, into a record that the caller
 * owns.
 */
#include "Data/Competitions/LegendStoryData.h"

namespace {

// The match number is listed by hand because its column name differs from the member's name.
constexpr Field kCategory[] = {FIELDS(StoryCategoryVo, Id, Club, Icon, Name, Desc, OpenStatus, Icon1, IconDesc1, Icon2,
                                      IconDesc2, Icon3, IconDesc3, Status),
                               {"match_number", &StoryCategoryVo::mMatchNum}};
const Table<StoryCategoryVo> categories{Db::Cache, "common_legend_past_category", kCategory};

constexpr Field kPlot[] = {FIELDS(StoryPlotVo, Id, Plot, Step, BkgName, Bgm, ReportName, Dialog, Icon1, IsGrey1, Icon2,
                                  IsGrey2, IsRecord, PauseTime, NextStep, Status)};
const Table<StoryPlotVo> plots{Db::Cache, "common_legend_past_plot", kPlot};

}  // namespace

void LegendStoryData::getCategoryData(int id, StoryCategoryVo& category) {
  categories.one(category, "where id = ?", id);
}

void LegendStoryData::getStoryPlotData(int plot, int step, StoryPlotVo& story) {
  // A plot has many steps, so both numbers are needed; the record's NextStep holds the number of a
  // following step.
  plots.one(story, "where plot = ? and step = ?", plot, step);
}
