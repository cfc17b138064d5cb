/*
 * Stores the responses about the stories: the list of stories, the sections of one story, the
 * details of one section and the awards for stars. Flat fields are read through tables of keys,
 * and nested goods are added afterwards. Claiming an award and sweeping a section both write
 * AwardStatus and awardDic, so these belong to whichever response came last.
 */
#include "Model/Matches/Story/LegendStoryModel.h"

namespace {

constexpr FieldOf<CategoryListVo> kCategory[] = {
    FIELDS(CategoryListVo, CategoryId, MatchNumber, AwardStatus, Star, SumStar, OpenStatus, Number)};
constexpr FieldOf<StorySectionVo> kSection[] = {FIELDS(StorySectionVo, MatchNumber, MatchStatus, Star)};
constexpr FieldOf<StoryDetailVo> kDetail[] = {FIELDS(StoryDetailVo, Star, MatchName, Desc, MatchCondition1,
                                                     MatchCondition2, Step, BuyCount, BuyProp, Condition1, Condition2),
                                              {"icon", &StoryDetailVo::mMatchIcon},
                                              {"poltId", &StoryDetailVo::mPlotId}};
// One table serves the three prizes of a section, because their objects have the same keys.
constexpr FieldOf<GoodsExVo> kPrize[] = {
    {"type", &GoodsExVo::mGoodsType}, {"id", &GoodsExVo::mGoodsId}, {"num", &GoodsExVo::mGoodsNum}};
constexpr FieldOf<StoryAwardVo> kAward[] = {FIELDS(StoryAwardVo, Id, Star, AwardStatus)};

}  // namespace

void LegendStoryModel::onMainInfoCb(const Json::Value& data) {
  mainInfoVo = make<LegendStoryMainVo>();
  mainInfoVo->setMatchCount(integer(data, "matchCount"));
  readList(mainInfoVo->categoryList, member(data, "categoryList"), kCategory);
}

void LegendStoryModel::onCategoryInfoCb(const Json::Value& data) {
  setOpenImgLogStatus(integer(data, "openImgLogStatus"));
  readList(sectionList, member(data, "matchList"), kSection);
}

void LegendStoryModel::onSectionInfoCb(const Json::Value& data) {
  // A new object for each response, so no field of the section opened before remains. Its three
  // prize objects are made with it and can be filled at once.
  sectionDetailVo = make<StoryDetailVo>();
  read(*sectionDetailVo, data, kDetail);
  read(*sectionDetailVo->awardVo, member(data, "awardvo"), kPrize);
  read(*sectionDetailVo->addAwardVo, member(data, "addAwardvo"), kPrize);
  read(*sectionDetailVo->oneAwardVo, member(data, "oneAwardvo"), kPrize);
}

void LegendStoryModel::onAwardInfoCb(const Json::Value& data) {
  const Json::Value& awards = member(data, "awardList");
  readList(awardList, awards, kAward);
  // The second pass adds the goods that the table can't describe. It relies on readList()
  // numbering the awards from 0 in the order of the array: the award at place 2 gets its goods
  // from awards[2].
  for (auto [place, award] : awardList)
    parseCommonAward(member(awards[static_cast<int>(place)], "propList"), award.propList);
}

void LegendStoryModel::onAwardLingquCb(const Json::Value& data) {
  setAwardStatus(integer(data, "awardStatus"));
  // Here "awardList" has the goods themselves. In onAwardInfoCb() the same key has the awards,
  // each with its goods in "propList".
  parseCommonAward(member(data, "awardList"), awardDic);
}

void LegendStoryModel::onSweepCb(const Json::Value& data) {
  onAwardLingquCb(data);
  // The price and the count go to the model's own fields. Those in sectionDetailVo stay as the
  // last sectionInfo() left them.
  setBuyProp(integer(data, "buyProp"));
  setBuyCount(integer(data, "buyCount"));
}
