/*
 * Pairs screen names with functions that build a GuideFilterPop for different record types. One
 * template serves them all: record type and star flag are template arguments, so each
 * instantiation is a plain function without parameters whose address fits the table.
 */
#include "Scenes/Common/Catalogue/GuideFilterPop.h"
#include "sample/world/screen.h"

namespace {

template <class Record, bool hideStars = false>
Ref<GuideFilterPop> filterPop() {
  // Only the type of the record differs between screens; the object itself stays
  // default-constructed.
  Record record;
  return make<GuideFilterPop>(record, hideStars);
}

const Screen filters[] = {{"filter players", &filterPop<GuideFilterPlayer>},
                          {"filter players without stars", &filterPop<GuideFilterPlayer, true>},
                          {"filter lineup", &filterPop<GuideFilterLineupPlayer>},
                          {"filter equipment", &filterPop<GuideFilterEquip>},
                          {"filter coaches", &filterPop<GuideFilterCoach>},
                          {"filter clerks", &filterPop<GuideFilterClerk>},
                          {"filter jerseys", &filterPop<GuideFilterJersey>}};

}  // namespace
