using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Skies;

/// <summary>Lets the sky cloud over while a question speaks of rain, a storm or snow.</summary>
public static class Skies
{
    private static readonly Form Everywhere = Box(-680, -440, 1360, 880);

    private static readonly Sprite Grey = Drawn.Sprite(
        "rainy sky",
        s => s.Flat(Everywhere, ((Ink)0x6F86A8).Alpha(0.42f))
    );

    private static readonly Sprite Snowed = Drawn.Sprite(
        "snowy sky and ground",
        s =>
        {
            s.Flat(Everywhere, ((Ink)0xB4C6DC).Alpha(0.5f));
            s.Flat(Curve("M-680 4Q-450-10-290 14Q0 26 290 14Q450-10 680 4V440H-680Z"), Ink.White.Alpha(0.82f));
        }
    );

    /// <summary>The weather in which we wear or carry such a thing.</summary>
    public static Thing? Over(object answer) =>
        answer == Pictures.Sunglasses ? Pictures.Sun
        : answer == Pictures.Umbrella ? Pictures.Rain
        : answer == Pictures.Gloves ? Pictures.Snow
        : null;

    /// <param name="weather">The picture of it.</param>
    public static void CloudsOver(this Stage stage, StagedRound round, Sprite? weather)
    {
        var isSnow = weather == Pictures.Snow.Sprite;
        if (!isSnow && weather != Pictures.Rain.Sprite && weather != Pictures.Storm.Sprite)
            return;
        stage.Prop(isSnow ? Snowed : Grey, Vector2.Zero, parent: round.Group, order: -13);
        var falling = Drops.Falling(round.Group, new Vector2(0, 5.2f), width: 16, height: 10);
        (falling.PlaysOnEnable, falling.Order, falling.Rate) = (true, -12, 60);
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
