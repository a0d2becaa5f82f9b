/*
 * Builds a rainbow band by band as the child finds the colour of each round. The colours of all
 * rounds are sorted into the order of Bands, and a set of those found so far is shared by the
 * signals that run when a round is solved. Each signal adds its colour and then has Rainbow draw
 * the whole picture again. The dragon changes between a calm and a puffing sprite along with it.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game436;

/// <summary>
/// In the glade, the child finds colours in a dragon's puffs of smoke, and each becomes a band of its rainbow.
/// </summary>
public sealed class Game436Scene() : ChallengeScene(436, Setting.MushroomGlade, new ColorNames(level: 4))
{
    /// <summary>From the outermost band on.</summary>
    private static readonly Hue[] Bands = [Hue.Red, Hue.Orange, Hue.Yellow, Hue.Green, Hue.Blue, Hue.Purple, Hue.Pink];

    public override Sprite Icon => Actor.Dragon.Portrait;

    protected override Line Story =>
        new("This dragon wants to puff a rainbow!", "¡Este dragón quiere soplar un arcoíris!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_436_ChallengeController { sparkle = Fx.Sparkle.Create() });
        var dragon = stage.Standing(Actor.Dragon.Portrait, new Vector2(2.8f, -3.7f), size: 3.2f);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Cloud,
                Size = new(3.4f, 2.4f),
                Layout = Layout.At(new(-3.6f, 0.4f), new(-1.5f, 2.9f), new(0.6f, 0.6f), new(3, 2.7f)),
                Motion = Motions.Bob,
            }
        );
        stage.RevealOptions = game.FadeInAnswerOptions;
        // It comes out of the dragon's mouth, and stays clear of its arm.
        Hue[] wanted = [.. stage.Each(ColorOf).OrderBy(hue => Array.IndexOf(Bands, hue))];
        // Filled while the game is played, not while the stage is built, so the first picture has
        // only white bands.
        HashSet<Hue> found = [];
        var rainbow = stage.Prop(Rainbow(wanted, found), new Vector2(1.5f, -1.95f), order: 2).Hidden();
        foreach (var round in stage.Rounds)
            round
                .Solved.Story.Sound(Sounds.Magic)
                .Signal(
                    () =>
                    {
                        // The colour has to be in the set before the redraw, or its band would
                        // stay white until the next round is solved.
                        found.Add(ColorOf(round));
                        rainbow.Picture().Sprite = Rainbow(wanted, found);
                    },
                    "puff the color"
                )
                .Show(rainbow)
                .Play(rainbow, Motions.Pulse);
        stage.Every(round => round.Question.Before).Sound(Sounds.Poof).Play(dragon, Motions.Squash);
        // Read here, while the dragon still has its first sprite, so that each round can go back
        // to it.
        var (calm, puffing) = (dragon.Picture().Sprite!, Actor.Dragon.In(Stance.Gasps));
        // The calm sprite's height over the portrait's is the scale at which the dragon stands,
        // and the gasping one needs the same to keep its size. A portrait 2 high that stands 3
        // high gives 1.5.
        puffing = Mounting.Resized(puffing, calm.Size.Y / Actor.Dragon.Portrait.Size.Y);
        foreach (var round in stage.Rounds)
        {
            // Nothing puts the calm sprite back when a round is solved, so the next one does so as
            // it is prepared.
            round.Prepare(() => dragon.Picture().Sprite = calm);
            round.Solved.Story.Signal(() => dragon.Picture().Sprite = puffing, "puff").Play(dragon, Motions.Squash);
        }
    }

    /// <summary>
    /// The lesson's value is a boxed pair of shape and hue, and the cast throws for any other type.
    /// The shape is ignored here.
    /// </summary>
    private static Hue ColorOf(StagedRound round) => (((Shape, Hue Hue))round.Lesson.Right[0].Value).Hue;

    /// <summary>The bands whose colours have still to be found are white.</summary>
    private static Sprite Rainbow(Hue[] wanted, HashSet<Hue> found) =>
        Composed
            .Drawn(
                $"rainbow with {string.Join(", ", wanted.Where(found.Contains))} of {string.Join(", ", wanted)}",
                300,
                190,
                s =>
                {
                    // The index counts inwards from the outermost band. Wanted colours blue, red
                    // and green arrive as red, green, blue and get the radii 122, 107 and 92.
                    foreach (var (band, hue) in wanted.Index())
                    {
                        // Bands are 15 apart but drawn 16 wide, so neighbours overlap by 1 and
                        // leave no gap.
                        var radius = 122 - 15 * band;
                        s.Line(
                            $"M{-radius} 58A{radius} {radius} 0 0 1 {radius} 58",
                            found.Contains(hue) ? new Ink(hue.Color) : Ink.White.Alpha(0.6f),
                            16
                        );
                    }
                    // Drawn after the bands, so that the white puffs lie over their lower ends.
                    s.Bold(Puffs(64, 64, 18, 92, 58, 25, 122, 65, 18).Paired, Ink.White, 3);
                }
            )
            .WithPivot(0.97f, 0.24f);
}
