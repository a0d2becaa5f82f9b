/*
 * Builds the smallest scene that can be painted on, for tests of lines, brushes and pages. Callers
 * give points from the middle of the page with y upwards. Draw turns them into stage positions and
 * strokes like a finger, MarksOf goes straight to the input controller, and At reads the painted
 * result back.
 */
using SkiaSharp;
using Tembra.Games.Drawing.Painting;
using Tembra.Games.Drawing.Painting.Brushes;
using Tembra.Games.Drawing.Painting.Input;
using Tembra.Games.Drawing.Painting.Pages;
using Tembra.Headless;

namespace Tembra.Games.Tests.Drawing;

/// <summary>
/// A bare white page of 400 by 320 in the middle of the stage, a page unit to a pixel, with a red line 10 wide.
/// </summary>
internal sealed class Sheet : TestHost
{
    /// <summary>
    /// Window, camera and pixel lookup all use this size, even when a page of another size is
    /// passed in.
    /// </summary>
    public static readonly Vector2 Size = new(400, 320);

    public Sheet(Brush? brush = null, PageConfig? page = null) =>
        Load(() =>
        {
            var window = new SceneObject("Window");
            var paper = new SceneObject("Canvas", window);
            // Dividing by the pixels per unit turns page units into world units, which keeps one
            // page unit to one pixel.
            window.Add(new BoxCollider { Size = Size / Screen.PixelsPerUnit });
            Input = window.Add(
                new ScreenCameraController
                {
                    Canvas = paper.Add(
                        new CanvasController
                        {
                            PageConfig = page ?? new BlankPageConfig { Size = Size },
                            DefaultBGColor = Color.White,
                            InputTresholdMargin = 0,
                            HistorySize = 4,
                        }
                    ),
                    Camera = window.Add(
                        new CanvasCamera
                        {
                            Page = paper,
                            WindowSize = Size / Screen.PixelsPerUnit,
                            Order = -9,
                        }
                    ),
                    LineConfig = window.Add(
                        new LineConfig { Brush = brush ?? StockBrushes.Paint(10), Color = { Color = new(1, 0, 0) } }
                    ),
                    brush = new SceneObject("Brush"),
                }
            );
        });

    /// <summary>
    /// Set inside the Load callback of the constructor, hence the null placeholder until then.
    /// </summary>
    public ScreenCameraController Input { get; private set; } = null!;

    public CanvasController Canvas => Input.Canvas;

    /// <summary>
    /// With the middle of the stage at (640, 400), the point (10, 20) becomes (650, 380).
    /// </summary>
    public static Vector2 OnStage(Vector2 point) => Screen.Size / 2 + point with { Y = -point.Y };

    public void Draw(params Vector2[] way) => Stroke([.. way.Select(OnStage)]);

    /// <summary>The marks that a line from the one point to the other makes, before they are painted.</summary>
    public List<Mark> MarksOf(Vector2 from, Vector2 to)
    {
        // No frame runs between the two calls, so the marks are still in the buffer. They are
        // copied into a list of their own.
        Input.BeginLine(Input.LineConfig, 0, checkInteraction: false, from);
        Input.EndLine(0, to);
        return [.. Canvas.CanvasCameraController.CommandBuffer];
    }

    /// <summary>
    /// The middle (0, 0) is pixel (200, 160) and (-200, 160) is the top left one. Each call takes a
    /// new snapshot, so it sees the latest painting.
    /// </summary>
    public SKColor At(float x, float y)
    {
        using var picture = Canvas.Snapshot();
        using var pixels = SKBitmap.FromImage(picture);
        return pixels.GetPixel((int)(x + Size.X / 2), (int)(Size.Y / 2 - y));
    }

    public bool IsRed(float x, float y) => At(x, y) == SKColors.Red;
}
