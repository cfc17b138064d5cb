#pragma once
#include "Net/BaseModel.h"

struct NewsInfoVo : BaseObject {
  FIELD(int, Id)  // below 1000: the news cannot be liked
  FIELD(int, Icon)
  FIELD(std::string, Desc)  // in the mark-up of RichStringParser
  FIELD(int, LikeCount)
  FIELD(int, LikeStatus)  // not 0: the player likes it
};

// News about the club, which the player can like.
class NewsCenterModel : public BaseModel {
 public:
  FIELD(int, HeadStatus)  // 1: there is new head news
  FIELD(int, LikeCount)   // number of likes that the player has left; only set by getNewsCenterList()
  // After a like: the liked news, its number of likes, and the number of likes that the player has left.
  FIELD(int, PraseId)
  FIELD(int, PraseLikeCount)
  FIELD(int, RemainCount)
  NewsInfoVo headNews;
  Dictionary<NewsInfoVo> newsDic;  // by index
  Dictionary<GoodsExVo> awardDic;

  bool getStadiumNewsList(Call<> done) { return post(1367, &NewsCenterModel::readNews, done, Unseen); }
  bool getNewsCenterList(Call<> done) { return post(1368, &NewsCenterModel::onCenterList, done); }
  bool praiseNewsInfo(int id, Call<> done) { return post(1369, {{"id", id}}, &NewsCenterModel::onPraise, done); }

 private:
  void readNews(const Json::Value& data);
  void onCenterList(const Json::Value& data);
  void onPraise(const Json::Value& data);
};
