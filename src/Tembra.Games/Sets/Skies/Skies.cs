/*
 * Puts weather over a scene for a round. CloudsOver compares the given sprite with the weather
 * sprites in Pictures and hangs gusts, or a tinted veil with falling rain or snow, on the round's
 * group. Over finds the weather that goes with an answer, and the sprite of that thing is one
 * CloudsOver recognizes. The drawings are static, so they are made once and shared between stages.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Skies;

/// <summary>
/// Lets the sky cloud over while a question speaks of rain, a storm or snow, and gusts blow when it is windy.
/// </summary>
public static class Skies
{
    /// <summary>
    /// Spans -680 to 680 and -440 to 440 around the origin, which is why the veils are placed at
    /// Vector2.Zero.
    /// </summary>
    private static readonly Form Everywhere = Box(-680, -440, 1360, 880);

    private static readonly Ink Drift = 0xE2EBF5;

    private static readonly Sprite Grey = Drawn.Sprite(
        "rainy sky",
        s => s.Flat(Everywhere, ((Ink)0x6F86A8).Alpha(0.42f))
    );

    private static readonly Sprite Snowed = Drawn.Sprite(
        "snowy sky and ground",
        s =>
        {
            // The veil is painted first and the drifts over it from far to near. They start at 4,
            // 120 and 330 and all reach down to 440, the lower edge of the veil.
            s.Flat(Everywhere, ((Ink)0xB4C6DC).Alpha(0.5f));
            s.Fade(Curve("M-680 4Q-450-10-290 14Q0 26 290 14Q450-10 680 4V440H-680Z"), Ink.White, Drift);
            s.Fade(Curve("M-680 120Q-300 60 60 128Q400 176 680 96V440H-680Z"), Ink.White, Drift);
            s.Fade(Curve("M-680 330Q-260 382 120 336Q460 300 680 352V440H-680Z"), Ink.White, Drift);
        }
    );

    public static readonly Sprite Gusts = Drawn.Sprite(
        "gusts of wind",
        s =>
        {
            const string Gust = "M-150 0H60a26 26 0 1 0-26-26M-110 22H116a22 22 0 1 1-22 22";
            foreach (
                var (x, y, size) in ((float, float, float)[])[(-250, -190, 0.9f), (-20, -250, 1), (330, -120, 0.8f)]
            )
                using (s.At(x, y, size))
                    s.Line(Gust, Ink.White.Alpha(0.9f), 9);
            foreach (var (x, y, lean) in ((float, float, float)[])[(-70, -150, 60), (210, -170, 110), (-340, -110, 80)])
                s.Flat(Leaf(x, y, 26, lean), Paints.Leaves);
        }
    );

    /// <summary>The weather in which we wear, carry or fly such a thing.</summary>
    public static Thing? Over(object answer) =>
        answer == Pictures.Sunglasses ? Pictures.Sun
        : answer == Pictures.Umbrella ? Pictures.Rain
        : answer == Pictures.Gloves ? Pictures.Snow
        : answer == Pictures.Kite ? Pictures.Wind
        : null;

    /// <param name="weather">The picture of it.</param>
    public static void CloudsOver(this Stage stage, StagedRound round, Sprite? weather)
    {
        // Wind only adds gusts: it matches none of the sprites tested below, so the method returns
        // there without a veil or drops.
        if (weather == Pictures.Wind.Sprite)
            stage.Prop(Gusts, Vector2.Zero, parent: round.Group, order: -13);
        var isSnow = weather == Pictures.Snow.Sprite;
        if (!isSnow && weather != Pictures.Rain.Sprite && weather != Pictures.Storm.Sprite)
            return;
        // Rain and storm share the grey veil. Its order is one less than that of the falling
        // drops, -12.
        stage.Prop(isSnow ? Snowed : Grey, Vector2.Zero, parent: round.Group, order: -13);
        var falling = Drops.Falling(round.Group, new Vector2(0, 5.2f), width: 16, height: 10);
        (falling.PlaysOnEnable, falling.Order, falling.Rate) = (true, -12, 60);
        // Replaces the rate of 60 set for rain just above, so this has to come after it.
        if (isSnow)
            (falling.Sprites, falling.Colors, falling.Rate, falling.Size, falling.Spin, falling.Spread) = (
                [Pictures.Snowflake.Sprite],
                [Palette.White],
                25,
                (0.3f, 0.5f),
                (-120, 120),
                30
            );
    }
}
