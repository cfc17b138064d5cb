#include "sample/tour/errands.h"

static const sample::Errands kErrands{{{"StoryPlotLayer",
                                        // The plot opens after its pictures were downloaded.
                                        "SocietyLayer, legend_story, picture, section8, plot review, ok"}}};
