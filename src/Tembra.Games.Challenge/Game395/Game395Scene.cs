/*
 * Builds the stage and the timeline for rounds in which a neighbour lacks something until the
 * right option is tossed to the window. Build first stands the neighbours on the sill, then gives
 * each round its steps: the toss, a wait while it flies, the swap to the helped picture, and a
 * wobble with hearts. The tossed thing then vanishes or changes its look, as the table of things
 * in use decides. The scene reaches its controller through signals on the timeline, and a flower
 * is earned for each round.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Neighbours;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game395;

/// <summary>
/// Neighbours come to a cottage window by the park. The child brings each what they need, and a flower opens for every
/// kindness.
/// </summary>
public sealed class Game395Scene() : ChallengeScene(395, Setting.Park, new Helping(level: 2))
{
    private static readonly Vector2 Plot = new(0, -1.2f);
    private static readonly Vector2 Window = Plot + new Vector2(-0.7f, 2.05f);

    /// <summary>What the neighbours stand or lean on.</summary>
    private const float Sill = -0.17f;

    /// <summary>
    /// Indexed by round, so there must be at least as many flowers as rounds. The tulip may come
    /// twice, as nothing looks a flower up by its kind.
    /// </summary>
    private static readonly Thing[] Flowers =
    [
        Pictures.Tulip,
        Pictures.Daisy,
        Pictures.Sunflower,
        Pictures.Rose,
        Pictures.Tulip,
    ];

    /// <summary>The towel, once it has been taken off its rail.</summary>
    private static readonly Sprite RoundTheDog = Drawn.Sprite(
        "towel round a dog",
        s =>
        {
            Ink towel = 0x26C6DA;
            using var _ = s.At(0, 0, 0.9f);
            s.Bold(Curve("M-34-26Q2-10 36-24Q50 2 44 32Q0 44-42 32Q-48 0-34-26Z"), towel, 3);
            s.Line("M-42 20Q0 32 45 20", Ink.White, 4);
            s.Line("M2-14Q-6 8 0 36", towel.Dark(0.2f), 3);
        }
    );

    private static readonly Sprite Pouring = Composed.Painted(
        "watering can that pours",
        120,
        140,
        canvas =>
        {
            foreach (var (x, y) in ((float, float)[])[(-26, 14), (-18, 30), (-30, 44)])
                canvas.DrawFitted(Pictures.Drop, Composed.Around(x, y, 16, 16));
            // Turns only what is drawn from here on: the can tilts, while the drops above stay
            // upright.
            canvas.RotateDegrees(-30);
            canvas.DrawFitted(Pictures.WateringCan, Composed.Around(12, -10, 74, 74));
        }
    );

    /// <summary>
    /// What is still seen as it helps, and where from the middle of the window. Other things are worn or held.
    /// </summary>
    private static readonly Dictionary<Thing, (Vector2 Place, Sprite Look)> InUse = new()
    {
        [Pictures.WateringCan] = (new(0.6f, 0.52f), Pouring),
        [Pictures.Towel] = (new(0.03f, -0.49f), RoundTheDog),
    };

    protected override Line Story => new("Our neighbors could use some help!", "¡Nuestros vecinos necesitan ayuda!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_395_ChallengeController
            {
                optionScaleSpeed = 0.4f,
                particleSparkal = Fx.Twinkle.CreateHidden().Owner,
                skipAudio = Sounds.Whoosh,
            }
        );
        stage.Prop(Buildings.Cottage, Plot, order: -14);
        var neighbours = stage.Subjects(new() { IsBare = true, Area = Bounds.Around(Window, new Vector2(2)) });
        // This has to come before the loop over the rounds, which shifts a neighbour from the
        // place set here.
        foreach (var neighbour in neighbours)
            Stand(neighbour[0], neighbour[0].Sprite!);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Present,
                Size = new(2.2f, 2.4f),
                Layout = Layout.Ground(-3.85f),
            }
        );

        stage.Reunites(round => HelpedArt.Together(round.Lesson), level: -3.8f, step: 2.1f, size: 2.4f);
        stage.Every(round => round.Prompt.Before).Signal(game.SetVariablesForPrompt);
        foreach (var round in stage.Rounds)
        {
            var (neighbour, helped) = (neighbours[round.Index][0], HelpedArt.After(round.Lesson));
            // The crumbs lie on the sill itself, and not under the feet.
            if (round.Right.Choice.Value.Equals(Pictures.Broom))
                neighbour.Owner.Position -= 0.14f * Vector2.UnitY;
            // Without an entry, use.Place is left at zero, so the thing flies to the middle of the
            // window and its look is not read.
            var stays = InUse.TryGetValue((Thing)round.Right.Choice.Value, out var use);
            var help = stage.Toss(round.Correct.Before, round.Right, Window + use.Place, size: 1.1f, round.Group);
            round.Correct.Before.Wait(Tossing.Time);
            round.FillsGap(() =>
            {
                // Fitted into the box of the present sprite, so that the neighbour keeps its size.
                // Stand sets the whole position anew, which also undoes the 0.14 taken off for the
                // broom.
                Stand(neighbour, helped.Fitted(neighbour.Sprite!.Size.X, neighbour.Sprite.Size.Y));
                // An assignment, not a comparison: the thing stays visible if it has an entry, and
                // just then takes on its look in use.
                if (help.Active = stays)
                    help.Picture().Sprite = use.Look;
            });
            round.Correct.Before.Play(neighbour.Owner, Motions.Wobble).Effect(Fx.Hearts, Window);
        }
        // From left to right: the first flower stands 2.1 left of the plot, the fifth 4 * 0.62 -
        // 2.1 = 0.38 right of it.
        stage.Earns(
            round =>
                stage.Standing(
                    Flowers[round.Index],
                    Plot + new Vector2(0.62f * round.Index - 2.1f, -0.15f),
                    size: 0.8f,
                    order: -8
                ),
            Sounds.Giggle
        );
        stage.Ending.After.Signal(game.EndGameAvatarCelebration).Wait(1);
    }

    /// <summary>
    /// Puts the lowest painted point on the sill, whatever empty margin the sprite has. With a
    /// lower edge of -0.9, the height becomes -0.17 + 0.9 = 0.73. Margins differ between looks, so
    /// a new sprite has to be set through here.
    /// </summary>
    private static void Stand(SpriteRenderer neighbour, Sprite look) =>
        (neighbour.Sprite, neighbour.Owner.Position) = (look, new(Window.X, Sill - look.PaintedBounds.Min.Y));
}
