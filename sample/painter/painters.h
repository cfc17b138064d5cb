#pragma once
#include "sample/painter/canvas.h"
#include "sample/painter/picture.h"

// A painter for each family of pictures. Each fills the picture's own size.
namespace painter {

void paintButton(Canvas& canvas, const Picture& picture);
void paintTab(Canvas& canvas, const Picture& picture);
void paintPanel(Canvas& canvas, const Picture& picture);
void paintPop(Canvas& canvas, const Picture& picture);
void paintBar(Canvas& canvas, const Picture& picture);
void paintEntry(Canvas& canvas, const Picture& picture);
void paintItem(Canvas& canvas, const Picture& picture);
void paintWord(Canvas& canvas, const Picture& picture);
void paintBackground(Canvas& canvas, const Picture& picture);

}  // namespace painter
