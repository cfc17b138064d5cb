/*
 * Answers questions about posters from two cached tables and counts the poster pieces that the
 * club holds. The table data is filled by the lambdas handed to the Kept members, and the index by
 * piece is built from the poster dictionary, so both lead to the same poster objects. The held
 * pieces are separate, changeable state: they enter through addPropNum(), and getPartState()
 * combines their counts with a text of activated parts that the caller supplies.
 */
#include "Data/Items/PosterData.h"

namespace {

constexpr FieldOf<PosterDataVo> kPoster[] = {FIELDS(PosterDataVo, Id, Quality, Name, Pic, Part1, Part2, Part3, Part4)};
constexpr FieldOf<PosterQualityUpVo> kQuality[] = {FIELDS(PosterQualityUpVo, Id, BaseQuality, UpQuality, Cost, Part1Pos,
                                                          Part1Value, Part2Pos, Part2Value, Part3Pos, Part3Value,
                                                          Part4Pos, Part4Value)};
const Table<PosterDataVo> posterTable{Db::Cache, "common_poster_data", kPoster};
const Table<PosterQualityUpVo> qualityTable{Db::Cache, "common_poster_quality_up", kQuality};

constexpr int kPosterPiece = 3;

std::array<int, 4> piecesOf(const PosterDataVo& poster) {
  return {poster.getPart1(), poster.getPart2(), poster.getPart3(), poster.getPart4()};
}

}  // namespace

const Dictionary<PosterDataVo>& PosterData::getAllData() {
  return posters_.get([](auto& into) { posterTable.all(into, &PosterDataVo::mId); });
}

// Each poster is entered under its four piece ids, so a lookup by a piece gives the whole poster.
// The entries refer to the objects in getAllData() and are not copies.
const Dictionary<PosterDataVo>& PosterData::getAllPartData() {
  return parts_.get([this](auto& into) {
    for (auto [id, poster] : getAllData())
      for (const int piece : piecesOf(poster)) into.set(piece, Ref(&poster));
  });
}

const PosterDataVo* PosterData::getPosterDataById(int id) { return getAllData().at(id); }

const PosterDataVo* PosterData::getPosterDataByPartId(int itemId) { return getAllPartData().at(itemId); }

std::string PosterData::getPropIds() {
  std::string ids;
  // The separator is left out only while the text is still empty, so there is no dash at either
  // end.
  for (auto [id, poster] : getAllData())
    for (const int piece : piecesOf(poster)) ids += (ids.empty() ? "" : "-") + std::to_string(piece);
  return ids;
}

const Dictionary<PosterQualityUpVo>& PosterData::getAllQualityUpData() {
  return qualities_.get([](auto& into) { qualityTable.all(into, &PosterQualityUpVo::mId); });
}

// The dictionary is keyed by row id, not by the two qualities, hence the search. The result is
// null if no row raises exactly this base quality to this target.
const PosterQualityUpVo* PosterData::getQualityUpData(int baseQuality, int upQuality) {
  for (auto [id, quality] : getAllQualityUpData())
    if (quality.getBaseQuality() == baseQuality && quality.getUpQuality() == upQuality) return &quality;
  return nullptr;
}

int PosterData::getPropNum(int itemId) {
  const PropertyVo* piece = pieces_.at(itemId);
  return piece ? piece->getPropNum() : 0;
}

// Setting 0 keeps the entry, so a later addPropNum() for the same item still returns 0, not 1.
void PosterData::setPropNum(int itemId, int num) {
  if (PropertyVo* piece = pieces_.at(itemId)) piece->setPropNum(num);
}

int PosterData::addPropNum(int itemId, int num) {
  if (PropertyVo* piece = pieces_.at(itemId)) return piece->setPropNum(piece->getPropNum() + num), 0;
  auto piece = make<PropertyVo>();
  Property::getInstance()->getPropertyByType(itemId, *piece);
  // The id is set here because the table read only warns about an unknown item. The type must be
  // set too, since the item query does not read it.
  piece->setPropId(itemId);
  piece->setPropType(kPosterPiece);
  piece->setPropNum(num);
  piece->setBigNum(num);
  pieces_.set(itemId, piece);
  return 1;
}

// Activation is checked first and wins over the count. The search is for the digit anywhere in the
// text, which is enough for indexes 1 to 4: if the text contains "3", part 3 gives 2, while part 2
// gives 1 with five pieces held and 0 with none.
int PosterData::getPartState(std::string_view activatedParts, int partIndex, int itemId) {
  if (activatedParts.find(std::to_string(partIndex)) != activatedParts.npos) return 2;
  return getPropNum(itemId) > 0;
}
