#pragma once
#include <array>

#include "Net/BaseModel.h"

// A node of the old glory road. The server sends its status, stars and texts; the rest comes from the fixed map.
struct GloryNodeVo : BaseObject {
  enum Status { Unreached = 0, Current = 1, Passed = 2 };
  enum Kind { Start = 1, BranchEnd = 2, Ordinary = 3, Final = 4 };

  FIELD(int, Id)
  FIELD(int, NodeStatus)
  FIELD(int, NodeType)
  FIELD(int, Star)
  FIELD(std::string, Name)  // the letter that marks the node
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, LeftId)  // the nodes to which a step can lead; 0: there is no such node
  FIELD(int, RightId)
  FIELD(int, PosX)  // measured from the middle of the map
  FIELD(int, PosY)
};

// One of the two old glory roads.
struct GloryInfoVo : BaseObject {
  struct Award {
    int status = 0;  // 0: not earned, 1: can be claimed, 2: claimed
    Dictionary<GoodsExVo> goods;
  };
  bool isOpen() const { return getOpenStatus() == 1; }

  FIELD(int, GloryType)
  FIELD(int, OpenStatus)
  std::array<Award, 3> awards;  // for the boss, the matches and the stars; a claim sends the award's index
  Dictionary<GloryNodeVo> nodeDic;
};

// One of the possible ways of a step.
struct GloryRoadVo : BaseObject {
  FIELD(std::string, Title)
  FIELD(std::string, Desc)
  FIELD(int, Choosed)  // 1: the step has taken this way
};

// The requests of the old glory road, except its matches. "type": the road, 0 or 1.
class GloryModel : public BaseModel {
 public:
  bool gloryInfo(Call<> done) { return post(1361, &GloryModel::onGloryInfoCb, done, Asking); }
  bool gloryStart(int type, Call<> done) { return post(1362, {{"type", type}}, done); }
  // Also stores the remaining stamina in the team's state.
  bool gloryForward(int type, Call<> done) { return post(1363, {{"type", type}}, &GloryModel::onGloryForwardCb, done); }
  bool gloryFangqi(int type, Call<> done) { return post(1364, {{"type", type}}, done); }
  bool gloryLingqu(int type, int awardType, Call<> done) {
    return post(1366, {{"type", type}, {"awardType", awardType}}, &GloryModel::onGloryLingquCb, done);
  }
  bool getNodeInfo(int nodeId, int type, Call<> done) {
    return post(1509, {{"nodeId", nodeId}, {"type", type}}, &GloryModel::onGetGloryNodeInfoCb, done, Asking);
  }

  FIELD(int, Huoli)        // price of a step, in stamina
  FIELD(int, GloryStatus)  // 1: a road is being played
  FIELD(int, GloryType)
  FIELD(int, NextNodeId)
  FIELD(int, DramaId)
  FIELD(std::string, StartTime)
  FIELD(std::string, EndTime)
  FIELD(std::string, NodeTitle)
  FIELD(std::string, NodeInProbability)
  FIELD(std::string, NodeCondition)

  Dictionary<GloryInfoVo> gloryInfoDic;  // by type of the road, which is its index in the response
  Dictionary<GloryRoadVo> roadDic;
  Dictionary<GoodsExVo> lingquDic, nodeAwardDic;

 private:
  void onGloryInfoCb(const Json::Value& data);
  void onGloryForwardCb(const Json::Value& data);
  void onGloryLingquCb(const Json::Value& data);
  void onGetGloryNodeInfoCb(const Json::Value& data);
};
