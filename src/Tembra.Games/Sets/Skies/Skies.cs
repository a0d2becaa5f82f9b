using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Skies;

/// <summary>Lets it rain or snow while the child is asked what to wear or carry in such weather.</summary>
public static class Skies
{
    /// <summary>How far apart the same drops or flakes follow each other, in pixels.</summary>
    private const int Repeat = 160;

    private static readonly (int X, int Y)[] Specks =
    [
        (-590, 30),
        (-465, 110),
        (-350, 10),
        (-240, 85),
        (-110, 45),
        (20, 125),
        (135, 20),
        (250, 95),
        (370, 50),
        (480, 130),
        (600, 70),
    ];

    private static readonly Sprite Grey = Drawn.Sprite(
        "rainy sky",
        s => s.Flat(Box(-680, -440, 1360, 880), ((Ink)0x6F86A8).Alpha(0.42f))
    );

    private static readonly Sprite Snowed = Drawn.Sprite(
        "snowy sky and ground",
        s =>
        {
            s.Flat(Box(-680, -440, 1360, 880), ((Ink)0xB4C6DC).Alpha(0.5f));
            s.Flat(Curve("M-680 4Q-450-6-290 66Q0 84 290 66Q450-6 680 4V440H-680Z"), Ink.White.Alpha(0.82f));
        }
    );

    private static readonly Sprite Drops = Falling(
        "rain drops",
        (s, x, y) => s.Line($"M{x} {y}L{x - 4} {y + 30}", 0xDDF0FF, 5)
    );
    private static readonly Sprite Flakes = Falling(
        "snowflakes",
        (s, x, y) => s.Flat(Disc(x, y, 6 + x % 3), Ink.White)
    );

    /// <summary>The weather of a question whose answer is something to wear or carry.</summary>
    public static Thing? Over(object answer) =>
        answer == Pictures.Sunglasses ? Pictures.Sun
        : answer == Pictures.Umbrella ? Pictures.Rain
        : answer == Pictures.Gloves ? Pictures.Snow
        : null;

    /// <summary>Whether it rains or snows in this round.</summary>
    public static bool IsWet(this StagedRound round) =>
        Over(round.Right.Choice.Value) is { } weather && weather != Pictures.Sun;

    public static void BringsItsWeather(this Stage stage, StagedRound round)
    {
        if (!round.IsWet())
            return;
        var isSnow = Over(round.Right.Choice.Value) == Pictures.Snow;
        stage.Prop(isSnow ? Snowed : Grey, Vector2.Zero, parent: round.Group, order: -13);
        stage
            .Prop(isSnow ? Flakes : Drops, Vector2.Zero, parent: round.Group, order: -12)
            .Animated(
                new AnimationClip("fall", isSnow ? 4 : 0.8f, ClipEnd.Loop).Move(
                    "",
                    (0, 0, 0),
                    (isSnow ? 4 : 0.8f, 0, -Repeat / Screen.PixelsPerUnit)
                )
            );
    }

    private static Sprite Falling(string name, Action<Sketch, int, int> draw) =>
        Drawn.Sprite(
            name,
            s =>
            {
                for (var top = -4 * Repeat; top < 3 * Repeat; top += Repeat)
                    foreach (var (x, y) in Specks)
                        draw(s, x, top + y);
            }
        );
}
