/*
 * Reads the legend story from two tables of the cache database: chapters by their id, and the
 * steps of a plot by plot and step together. Each call fills one object of the caller.
 */
#include "Data/Campaigns/LegendStoryData.h"

namespace {

// The column match_number is listed by hand, since its name differs from that of the field
// MatchNum.
constexpr FieldOf<StoryCategoryVo> kLegendStoryCategoryFields[] = {
    FIELDS(StoryCategoryVo, Id, Club, Icon, Name, Desc, OpenStatus, Icon1, IconDesc1, Icon2, IconDesc2, Icon3,
           IconDesc3, Status),
    {"match_number", &StoryCategoryVo::mMatchNum}};
const Table<StoryCategoryVo> legendStoryCategories{Db::Cache, "common_legend_past_category",
                                                   kLegendStoryCategoryFields};

constexpr FieldOf<StoryPlotVo> kLegendStoryPlotFields[] = {FIELDS(StoryPlotVo, Id, Plot, Step, BkgName, Bgm, ReportName,
                                                                  Dialog, Icon1, IsGrey1, Icon2, IsGrey2, IsRecord,
                                                                  PauseTime, NextStep, Status)};
const Table<StoryPlotVo> legendStoryPlots{Db::Cache, "common_legend_past_plot", kLegendStoryPlotFields};

}  // namespace

void LegendStoryData::getCategoryData(int id, StoryCategoryVo& category) {
  legendStoryCategories.one(category, "where id = ?", id);
}

void LegendStoryData::getStoryPlotData(int plot, int step, StoryPlotVo& story) {
  // Step numbers are looked up within their plot, so both values are needed. The caller is not
  // told whether a row was found.
  legendStoryPlots.one(story, "where plot = ? and step = ?", plot, step);
}
