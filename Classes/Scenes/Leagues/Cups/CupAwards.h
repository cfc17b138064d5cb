/*
 * Gives each cup an award page that differs in its title key, its model and its mapping from level
 * to band. A page's request() hands the model call and band() to the base class together.
 */
#pragma once
#include "Model/Leagues/Cups/MatchCupGuanjunModel.h"
#include "Model/Leagues/Cups/MatchCupLianmengModel.h"
#include "Model/Leagues/Cups/MatchCupZuxieModel.h"
#include "Scenes/Common/Competition/AwardPage.h"

// The awards for the stages of the three cups.

class MatchCupGuanjunAward : public AwardPage {
 public:
  MatchCupGuanjunAward() : AwardPage("gjbjl") {}
  // Static, because request() passes it on as a plain function pointer; it can use nothing but the
  // level.
  static PrizeBand band(int level);

 private:
  void request() override { ask(model_, &MatchCupGuanjunModel::getGuanjunAward, &band); }
  Pending<MatchCupGuanjunModel> model_;
};

class MatchCupLianmengAward : public AwardPage {
 public:
  MatchCupLianmengAward() : AwardPage("lmbjl") {}
  static PrizeBand band(int level);

 private:
  void request() override { ask(model_, &MatchCupLianmengModel::getLianmengAward, &band); }
  Pending<MatchCupLianmengModel> model_;
};

class MatchCupZuxieAward : public AwardPage {
 public:
  MatchCupZuxieAward() : AwardPage("zxbjl") {}
  static PrizeBand band(int level);

 private:
  void request() override { ask(model_, &MatchCupZuxieModel::getZuxieAward, &band); }
  Pending<MatchCupZuxieModel> model_;
};
