/*
 * Reads sections and dialogue steps for two features, the formation study and the football class,
 * into the same record types. The class tables lack some columns, so their descriptions are slices
 * of the full field lists. The class readers then set the status themselves.
 */
#include "Data/Competitions/FormationStudyData.h"

namespace {

using Section = FormationSectionVo;
using Plot = FormationPlotVo;
// The order matters because the slices below cut by position. Club must stay ahead of Id, and
// PreId and MatchPlot must stay last, or the slices would read other columns.
constexpr FieldOf<FormationSectionVo> kSection[] = {
    FIELDS(FormationSectionVo, Club, Id, MatchNumber, Icon, Name, Desc, OpenCondition, PreId, MatchPlot)};
// Status must stay last, since the class table's slice ends just before it.
constexpr FieldOf<FormationPlotVo> kFormationStudyPlotFields[] = {
    FIELDS(FormationPlotVo, Id, Plot, Step, Dialog1, Icon1, Dialog2, Icon2, Type, NextStep, WinStep, FailStep, Status)};
const Table<Section> sections{Db::Cache, "common_formation_chapter_match", kSection};
const Table<Section> sectionList{Db::Cache, "common_formation_chapter_match",
                                 Fields(kSection).before(&FormationSectionVo::mPreId)};
const Table<Plot> formationStudyPlots{Db::Cache, "common_formation_chapter_plot", kFormationStudyPlotFields};
// The tables of the football class have no columns for club and status.
const Table<Section> classSections{Db::Cache, "common_football_class_knowledge",
                                   Fields(kSection).from(&FormationSectionVo::mId)};
const Table<Plot> classPlots{Db::Cache, "common_football_class_plot",
                             Fields(kFormationStudyPlotFields).before(&FormationPlotVo::mStatus)};

}  // namespace

void FormationStudyData::getSectionInfoById(int id, Section& section) { sections.one(section, "where id = ?", id); }

void FormationStudyData::getSectionList(Dictionary<Section>& all) { sectionList.all(all, &Section::mId); }

void FormationStudyData::getPlotInfo(int plot, int step, Plot& dialogue) {
  formationStudyPlots.one(dialogue, "where plot = ? and step = ?", plot, step);
}

void FormationStudyData::getFootballSectionInfoById(int id, Section& section) {
  // The status is set only when a row was found; otherwise the caller's record keeps the status it
  // had.
  if (classSections.one(section, "where id = ?", id)) section.setStatus(1);
}

void FormationStudyData::getFootballPlotInfo(int plot, int step, Plot& dialogue) {
  if (classPlots.one(dialogue, "where plot = ? and step = ?", plot, step)) dialogue.setStatus(1);
}
