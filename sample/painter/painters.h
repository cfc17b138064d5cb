/*
 * Lists the drawing functions that turn a Picture into shapes on a Canvas. They share one
 * signature, so they can be kept in a table of function pointers and picked by the picture's
 * family. The Picture comes in as const: size, state, caption and look are read from it. The
 * result is left on the Canvas and nothing is returned, so a caller gets no sign of failure.
 */
#pragma once
#include "sample/painter/drawing/canvas.h"
#include "sample/painter/picture.h"

// The painters for the families of pictures. Each fills the whole picture.
namespace painter {

void paintBackground(Canvas& canvas, const Picture& picture);
void paintBadge(Canvas& canvas, const Picture& picture);
void paintBar(Canvas& canvas, const Picture& picture);
void paintButton(Canvas& canvas, const Picture& picture);
void paintCard(Canvas& canvas, const Picture& picture);
void paintCrest(Canvas& canvas, const Picture& picture);
void paintDigits(Canvas& canvas, const Picture& picture);
void paintEntry(Canvas& canvas, const Picture& picture);
void paintEquip(Canvas& canvas, const Picture& picture);
void paintFigure(Canvas& canvas, const Picture& picture);
void paintFlag(Canvas& canvas, const Picture& picture);
void paintGlow(Canvas& canvas, const Picture& picture);
void paintHead(Canvas& canvas, const Picture& picture);
void paintItem(Canvas& canvas, const Picture& picture);
void paintKit(Canvas& canvas, const Picture& picture);
void paintMark(Canvas& canvas, const Picture& picture);
void paintPanel(Canvas& canvas, const Picture& picture);
void paintPop(Canvas& canvas, const Picture& picture);
void paintTab(Canvas& canvas, const Picture& picture);
void paintTown(Canvas& canvas, const Picture& picture);
void paintWord(Canvas& canvas, const Picture& picture);

}  // namespace painter
