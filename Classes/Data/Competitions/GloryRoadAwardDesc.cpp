/*
 * Reads award descriptions of the glory road for a story and match type, either one full record
 * for an award type or just the texts of type 4.
 */
#include "Data/Competitions/GloryRoadAwardDesc.h"

namespace {

using Vo = GloryNewRoadAwardDescVo;
constexpr Field kAward[] = {
    {"award_desc", &Vo::mDesc}, {"award_desc1", &Vo::mDesc1}, {"need_num", &Vo::mNeedNum}, {"need_tili", &Vo::mTili}};
const Table<Vo> awards{Db::Cache, "common_glory_road_award_desc", kAward};

}  // namespace

void GloryRoadAwardDesc::getGloryRoadAwardDesc(int storyId, int matchType, int awardType, Vo& award) {
  awards.one(award, "where drama_id = ? and match_type = ? and type = ?", storyId, matchType, awardType);
}

void GloryRoadAwardDesc::getGloryRoadAwardAllDesc(int storyId, int matchType, Dictionary<Box<std::string>>& texts) {
  texts.clear();
  // The current count serves as the next key, so the texts are numbered 0, 1, 2 as the rows
  // arrive. This relies on the clear above.
  awards.each([&](const Ref<Vo>& award) { texts.set(texts.count(), make<Box<std::string>>(award->getDesc())); },
              "where drama_id = ? and match_type = ? and type = 4", storyId, matchType);
}
