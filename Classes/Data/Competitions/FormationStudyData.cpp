#include "Data/Competitions/FormationStudyData.h"

namespace {

using Section = FormationSectionVo;
using Plot = FormationPlotVo;
constexpr Field kSection[] = {
    FIELDS(FormationSectionVo, Club, Id, MatchNumber, Icon, Name, Desc, OpenCondition, PreId, MatchPlot)};
constexpr Field kFormationStudyPlotFields[] = {
    FIELDS(FormationPlotVo, Id, Plot, Step, Dialog1, Icon1, Dialog2, Icon2, Type, NextStep, WinStep, FailStep, Status)};
const Table<Section> sections{Db::Cache, "common_formation_chapter_match", kSection};
const Table<Section> sectionList{Db::Cache, "common_formation_chapter_match", std::span(kSection).first(7)};
const Table<Plot> formationStudyPlots{Db::Cache, "common_formation_chapter_plot", kFormationStudyPlotFields};
// The football class knows neither clubs nor states.
const Table<Section> classSections{Db::Cache, "common_football_class_knowledge", std::span(kSection).subspan(1)};
const Table<Plot> classPlots{Db::Cache, "common_football_class_plot", std::span(kFormationStudyPlotFields).first(11)};

}  // namespace

void FormationStudyData::getSectionInfoById(int id, Section& section) { sections.one(section, "where id = ?", id); }

void FormationStudyData::getSectionList(Dictionary<Section>& all) { sectionList.all(all, &Section::mId); }

void FormationStudyData::getPlotInfo(int plot, int step, Plot& dialogue) {
  formationStudyPlots.one(dialogue, "where plot = ? and step = ?", plot, step);
}

void FormationStudyData::getFootballSectionInfoById(int id, Section& section) {
  if (classSections.one(section, "where id = ?", id)) section.setStatus(1);
}

void FormationStudyData::getFootballPlotInfo(int plot, int step, Plot& dialogue) {
  if (classPlots.one(dialogue, "where plot = ? and step = ?", plot, step)) dialogue.setStatus(1);
}
