#include "sample/tour/errands.h"

static const sample::Errands kErrands{
    {{"StoryPlotLayer",
      "SocietyLayer, legend_story, picture, section8, plot review, ok"}}};  // its pictures are fetched first
