/*
 * Keeps ready-made effects as static fields, where an Effect holds a factory and builds no emitter
 * until it is created or played, so that emitters share no state. Many factories go through the
 * private builders at the end: Burst, Fountain (which alters what Burst returns), Rising and
 * Rings. Effects made through Celebrating go to the Celebration layer, and the rest keep the
 * default Effects layer. Static fields are filled from top to bottom, so Rewards must stay below
 * the effects it lists, or it would hold nulls.
 */
namespace Tembra.Art.Effects;

/// <summary>The effects of every game: <c>Fx.Sparkle.PlayAt(card.Position)</c>.</summary>
public static class Fx
{
    /// <summary>
    /// Seconds of emission for effects that throw everything at once: they set Burst and no Rate,
    /// whereas ConfettiRain sets a Rate and spreads it over 1.6 seconds.
    /// </summary>
    private const float Instant = 0.05f;

    /// <summary>
    /// The order matters. StarBurst takes the first two, Gold and Yellow, and AddTrail takes the
    /// last, the pale #FFF0A8, so a colour added at the end would change the ribbon.
    /// </summary>
    private static readonly Color[] Golden = [Palette.Gold, Palette.Yellow, Palette.White, Color.Hex("#FFF0A8")];
    private static readonly Color[] Watery = [Palette.White, Palette.Sky, Color.Hex("#BDEBFF")];
    private static readonly Color[] Rosy = [Palette.Red, Palette.Pink, Color.Hex("#FF5C8A")];
    /// <summary>
    /// Pairs of a point in the life and a size: a speck starts at a fifth, overshoots to 1.1 at 18%
    /// of its life, is back to 1 at 60% and shrinks to 0.3 at the end.
    /// </summary>
    private static readonly Curve PopIn = new((0, 0.2f), (0.18f, 1.1f), (0.6f, 1), (1, 0.3f));
    /// <summary>
    /// Quick at first and then slower: 0.57 is gained in the first 40% of the life, and the last
    /// 0.28 takes the other 60%. It ends at 1, so a ring is at the size given to Rings just as it
    /// vanishes.
    /// </summary>
    private static readonly Curve Widening = new((0, 0.15f), (0.4f, 0.72f), (1, 1));

    /// <summary>A right answer.</summary>
    public static readonly Effect Sparkle = Celebrating(
        "Sparkle",
        () => Burst(22, [Specks.Glint, Specks.Glint, Specks.Star], Golden, speed: 6.5f, size: 0.6f)
    );

    /// <summary>Glitters round something until it is stopped.</summary>
    public static readonly Effect Twinkle = new(
        "Twinkle",
        () =>
            new()
            {
                Sprites = [Specks.Glint],
                Colors = Golden,
                Rate = 11,
                Loops = true,
                Area = new(0.4f),
                Rim = 1.1f,
                Speed = (0, 0.3f),
                Size = (0.35f, 0.65f),
                SizeOverLife = new((0, 0), (0.5f, 1), (1, 0)),
            }
    );

    /// <summary>Hides something that appears or goes.</summary>
    public static readonly Effect Poof = new(
        "Poof",
        () =>
            new()
            {
                Sprites = [Specks.Puff],
                Burst = 16,
                Duration = Instant,
                Area = new(0.7f),
                Lifetime = (0.45f, 0.75f),
                Speed = (0.6f, 4),
                Drag = 4,
                Size = (0.8f, 1.25f),
                Spin = (-70, 70),
                SizeOverLife = new((0, 0.5f), (0.25f, 1), (1, 0.55f)),
            }
    );

    /// <summary>
    /// Burst halves the size for its lower bound, so the pieces range from 0.18 to 0.36. That is
    /// small beside StarBurst, which makes up for fewer pieces, 28 against 60, with a size of 0.7.
    /// </summary>
    public static readonly Effect Confetti = Celebrating(
        "Confetti",
        () => Fountain(60, [Specks.Paper, Specks.Dot, Specks.Streamer], Palette.Festive, size: 0.36f)
    );

    /// <summary>Falls over the whole stage. Place it in the middle of the top edge.</summary>
    public static readonly Effect ConfettiRain = Celebrating(
        "Confetti rain",
        () =>
            new()
            {
                Sprites = [Specks.Paper, Specks.Dot, Specks.Streamer],
                Colors = Palette.Festive,
                Rate = 70,
                Duration = 1.6f,
                Area = new(16, 0),
                Direction = -90,
                Spread = 40,
                Lifetime = (2, 2.8f),
                Speed = (3, 5),
                Size = (0.22f, 0.38f),
                Spin = (-300, 300),
            }
    );

    /// <summary>Answers a touch.</summary>
    public static readonly Effect Ripple = new("Ripple", () => Rings(Specks.Ring, size: 1.7f, seconds: 0.5f));

    /// <summary>Spreads on water.</summary>
    public static readonly Effect WaterRipple = new(
        "Water ripple",
        () => Rings(Specks.WaterRing, size: 3.4f, seconds: 1.1f)
    );

    /// <summary>
    /// The area has no height, so drops start from a line, as from a surface. Leaving drag aside,
    /// one thrown straight up at 6.5 against a gravity of 14 turns after 6.5 / 14 = 0.46 seconds,
    /// and a life of 0.5 to 0.8 seconds lets it be seen falling back.
    /// </summary>
    public static readonly Effect Splash = new(
        "Splash",
        () =>
            new()
            {
                Sprites = [Specks.Drop, Specks.Dot],
                Colors = Watery,
                Burst = 22,
                Duration = Instant,
                Area = new(0.7f, 0),
                Spread = 90,
                Speed = (3, 6.5f),
                Gravity = new(0, -14),
                Lifetime = (0.5f, 0.8f),
            }
    );

    /// <summary>A bubble or balloon that bursts.</summary>
    public static readonly Effect Pop = new(
        "Pop",
        () => Burst(16, [Specks.Dot, Specks.Bubble], Watery, speed: 7, size: 0.34f, rim: 0)
    );

    /// <summary>Is left behind by what it is hung on, until it is stopped.</summary>
    public static readonly Effect SparkleTrail = new(
        "Sparkle trail",
        () =>
            new()
            {
                Sprites = [Specks.Glint, Specks.Star],
                Colors = Golden,
                Rate = 40,
                Loops = true,
                Area = new(0.3f),
                Lifetime = (0.35f, 0.65f),
                Speed = (0.1f, 0.8f),
                Spin = (-120, 120),
                SizeOverLife = new((0, 1), (1, 0.2f)),
            }
    );

    /// <summary>Little clouds behind an engine, until it is stopped.</summary>
    public static readonly Effect PuffTrail = new(
        "Puff trail",
        () =>
            new()
            {
                Sprites = [Specks.Puff],
                Rate = 14,
                Loops = true,
                Area = new(0.2f),
                Lifetime = (0.4f, 0.7f),
                Speed = (0.1f, 0.6f),
                Size = (0.3f, 0.5f),
                SizeOverLife = new((0, 0.5f), (1, 1)),
            }
    );

    /// <summary>
    /// The slice leaves out White and the pale gold, so the stars are plainly yellow. It is cut
    /// anew whenever an emitter is made.
    /// </summary>
    public static readonly Effect StarBurst = Celebrating(
        "Star burst",
        () => Fountain(28, [Specks.Star], Golden[..2], size: 0.7f)
    );

    public static readonly Effect FlowerBurst = Celebrating(
        "Flower burst",
        () => Fountain(28, [Specks.Flower], Palette.Festive, size: 0.6f)
    );

    /// <summary>
    /// The fastest use of Burst, with speeds from 3.85 to 11. Unlike Fountain it sets neither
    /// gravity nor lifetime, so those stay as a new emitter has them.
    /// </summary>
    public static readonly Effect Firework = Celebrating(
        "Firework",
        () => Burst(70, [Specks.Glint, Specks.Dot], Palette.Festive, speed: 11, size: 0.45f)
    );

    public static readonly Effect Hearts = Celebrating("Hearts", () => Rising(Specks.Heart, Rosy, size: 0.65f));

    public static readonly Effect Bubbles = Celebrating("Bubbles", () => Rising(Specks.Bubble, Watery, size: 0.85f));

    public static readonly Effect Balloons = Celebrating(
        "Balloons",
        () => Rising(Specks.Balloon, Palette.Festive, size: 1.5f)
    );

    /// <summary>The bursts that reward a child in a game.</summary>
    public static readonly IReadOnlyList<Effect> Rewards =
    [
        StarBurst,
        Confetti,
        Hearts,
        Firework,
        Balloons,
        FlowerBurst,
        Bubbles,
    ];

    /// <summary>Gives a moving object a golden ribbon.</summary>
    public static TrailRenderer AddTrail(SceneObject mover) =>
        mover.Add(
            new TrailRenderer
            {
                Color = Golden[^1],
                Width = 0.35f,
                SortingLayer = SortingLayer.Effects,
                Order = -1,
            }
        );

    /// <summary>It never hides what was learned, nor a face.</summary>
    private static Effect Celebrating(string name, Func<ParticleEmitter> make) =>
        new(name, make, SortingLayer.Celebration);

    /// <summary>
    /// Speeds start at 35% of the given one, so that specks fill the space instead of flying out as
    /// a hollow ring: 6.5 for Sparkle gives 2.275 to 6.5, and its size of 0.6 gives 0.3 to 0.6.
    /// Fountain builds on this, so a change here also reaches Confetti, StarBurst and FlowerBurst,
    /// except where Fountain sets its own value.
    /// </summary>
    private static ParticleEmitter Burst(
        int count,
        Sprite[] sprites,
        IReadOnlyList<Color> colors,
        float speed,
        float size,
        float rim = 0.8f
    ) =>
        new()
        {
            Sprites = sprites,
            Colors = colors,
            Burst = count,
            Duration = Instant,
            Rim = rim,
            Speed = (speed * 0.35f, speed),
            Drag = 3,
            Size = (size * 0.5f, size),
            Spin = (-160, 160),
            SizeOverLife = PopIn,
        };

    /// <summary>
    /// A burst that is thrown hard, pulled back by gravity and tumbles for longer. It keeps the
    /// Duration, Rim, size range and PopIn curve of Burst, and replaces its Drag and Spin.
    /// </summary>
    private static ParticleEmitter Fountain(int count, Sprite[] sprites, IReadOnlyList<Color> colors, float size)
    {
        // The emitter is new on each call, so changing it below touches no other effect. Speeds
        // run from 4.2 to 12.
        var fountain = Burst(count, sprites, colors, speed: 12, size);
        (fountain.Spread, fountain.Gravity, fountain.Drag) = (100, new Vector2(0, -7), 1.7f);
        (fountain.Lifetime, fountain.Spin) = ((1.2f, 1.8f), (-360, 360));
        return fountain;
    }

    /// <summary>
    /// Five come at once and 16 a second follow for 0.7 seconds, about 11 more, so some 16 in all
    /// drift from a wide, low area. The size curve has no later point that shrinks them after a
    /// fifth of their life.
    /// </summary>
    private static ParticleEmitter Rising(Sprite sprite, IReadOnlyList<Color> colors, float size) =>
        new()
        {
            Sprites = [sprite],
            Colors = colors,
            Burst = 5,
            Rate = 16,
            Duration = 0.7f,
            Area = new(3.4f, 0.8f),
            Spread = 60,
            Lifetime = (1.1f, 1.6f),
            Speed = (1.6f, 3.4f),
            Size = (size * 0.6f, size),
            SizeOverLife = new((0, 0.2f), (0.2f, 1)),
        };

    /// <summary>
    /// The seconds cancel out in the count: 4 / seconds over 0.55 * seconds is 2.2, so about two
    /// rings follow the first, whether for Ripple at 0.5 or WaterRipple at 1.1. With no speed they
    /// stay where they start and grow, fading from 30% of their life. The seconds must be above
    /// zero, as they divide.
    /// </summary>
    private static ParticleEmitter Rings(Sprite ring, float size, float seconds) =>
        new()
        {
            Sprites = [ring],
            Burst = 1,
            Rate = 4 / seconds,
            Duration = seconds * 0.55f,
            Lifetime = (seconds, seconds),
            Speed = (0, 0),
            Size = (size, size),
            SizeOverLife = Widening,
            AlphaOverLife = new((0.3f, 1), (1, 0)),
        };
}
