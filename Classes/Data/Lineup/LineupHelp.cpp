/*
 * Builds the formations once, in the constructor, by parsing an XML file into records keyed by
 * formation id and, within each, by position id. The XML document lives only during construction,
 * so the records hold their own copies of texts and numbers. If loading fails, the object still
 * exists but has no formations.
 */
#include "Data/Lineup/LineupHelp.h"

#include <tinyxml2.h>

#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/single.h"
#include "engine/base/text.h"

namespace {

using tinyxml2::XMLElement;

// A missing element and an element without text both give an empty string, because GetText()
// returns null for the latter.
std::string textOf(const XMLElement& parent, const char* name) {
  const XMLElement* element = parent.FirstChildElement(name);
  const char* text = element ? element->GetText() : nullptr;
  return text ? text : "";
}

Ref<FormationData> readFormation(const XMLElement& entry) {
  auto formation = make<FormationData>();
  formation->setFormationId(toInt(textOf(entry, "formationId")));
  formation->setDescription(textOf(entry, "description"));
  const XMLElement* rows = entry.FirstChildElement("rows");
  // Without a "rows" element the loop does not run, and the formation is kept with no positions.
  for (const XMLElement* row = rows ? rows->FirstChildElement("row") : nullptr; row;
       row = row->NextSiblingElement("row")) {
    auto place = make<PositionData>();
    place->setPosId(toInt(textOf(*row, "id")));
    place->setPosPoint(
        {static_cast<float>(toDouble(textOf(*row, "xpos"))), static_cast<float>(toDouble(textOf(*row, "ypos")))});
    place->setPosDesc(textOf(*row, "posStr"));
    formation->positionDic.set(place->getPosId(), place);
  }
  return formation;
}

}  // namespace

LineupHelp* LineupHelp::getInstance() { return single<LineupHelp>(); }

LineupHelp::LineupHelp() {
  constexpr const char* kFile = "newlineup2.xml";
  const auto bytes = files::read(kFile);
  tinyxml2::XMLDocument document;
  // The order of the tests matters: the bytes are dereferenced only if the file was read, and the
  // root is asked for only after parsing succeeded.
  if (!bytes || document.Parse(bytes->data(), bytes->size()) != tinyxml2::XML_SUCCESS || !document.RootElement()) {
    logWarnOnce(std::string("no formations in ") + kFile);
    return;
  }
  for (const XMLElement* entry = document.RootElement()->FirstChildElement("lineup"); entry;
       entry = entry->NextSiblingElement("lineup")) {
    const Ref<FormationData> formation = readFormation(*entry);
    formationDic.set(formation->getFormationId(), formation);
  }
}
