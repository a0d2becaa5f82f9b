/*
 * Sets up a listening game with two stalls below and a hayloft above that gathers the animals that
 * were right. The Stalls array ties the parts together: index 0 is left and 1 is right for the
 * options, the stall objects and the sparkles, which the controller picks by the answer's index.
 * Build makes the delivery, then the controller that loads it, then the options, and last the loft
 * with a place for each round's animal. Stall builds one side with a door for each hue, of which
 * one is active at the start.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.AnimalSizes;
using Tembra.Games.Sets.Choirs;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game272;

/// <summary>
/// In the barn, two animals look out of their stalls, and the one whose call is heard jumps up to the hayloft.
/// </summary>
public sealed class Game272Scene()
    : GuidedScene(272, Setting.Barn.Without("window", "shelf"), new AnimalSounds(level: 2))
{
    private const float Hayloft = 1.7f;
    private const float AnimalSize = 2.2f;
    /// <summary>
    /// The order matters: the first is handed to the controller as leftObj and the second as
    /// rightObj.
    /// </summary>
    private static readonly Vector2[] Stalls = [new(-2.5f, -3.6f), new(2.5f, -3.6f)];
    private static readonly Hue[] StallHues = [Hue.Red, Hue.Blue, Hue.Green];

    /// <summary>
    /// Values that get the smaller size in the hayloft. They are compared with the value of the
    /// round's right choice, so an animal missing here is drawn at 1.7.
    /// </summary>
    private static readonly object[] LittleOnes = [Pictures.Chick, Pictures.Frog, Pictures.Duck];

    private static readonly Sprite Straw = Drawn.Sprite(
        "stall straw",
        s =>
        {
            Ink straw = 0xF4CF5D;
            s.Solid(Curve("M-124 8Q-116-26-70-30Q0-42 70-30Q116-26 124 8Z"), straw, 4);
            s.Line(
                "M-104-6L-76-20M-60-2L-84-14M-44-22L-12-28M-30-4L2-14M22-26L52-20M36-2L66-12M84-4L106-14",
                straw.Dark(0.2f),
                4
            );
            s.Line("M-118-10L-134-22M-92-24L-104-40M92-24L106-38M118-10L136-20", straw, 5);
        }
    );

    /// <summary>
    /// From wall to wall on two posts, with a ladder between the stalls. Its origin is where things stand.
    /// </summary>
    private static readonly Sprite Loft = Drawn.Sprite(
        "hayloft",
        s =>
        {
            // The drawing's y grows downwards. Posts and ladder rails end where the shadows lie:
            // 10 + 234 and -46 + 290 both make 244. A change of height has to be made in all
            // three.
            s.Shadow(410, 244, 34);
            s.Shadow(-410, 244, 34);
            s.Bold(Box(398, 10, 24, 234, 4).Paired, Paints.Bark, 4);
            s.Bold(Box(22, -46, 10, 290, 4).Paired, Paints.Timber, 2);
            // Nine rungs, from -24 to 232. The next would be at 264, below the rails' end at 244.
            for (var rung = -24; rung < 240; rung += 32)
                s.Bold(Box(-28, rung, 56, 8, 3), Paints.Timber, 2);
            // Drawn last, so that the floor covers the posts and the rails where they cross it.
            s.Bold(Box(-650, -5, 1300, 30), Paints.Timber, 6);
        }
    );

    protected override Line Story =>
        new("The animals in the barn are calling!", "¡Los animales del establo nos llaman!");

    protected override Round Adapted(Round round, int challenge) => this.OffersNewSingers(round, challenge).WithSizes();

    protected override void Build(Stage stage)
    {
        var delivery = new Delivery(stage);
        // Each sparkle sits half an animal above the foot of its stall: -3.6 + 2.2 / 2 = -2.5.
        // They are made in the order of Stalls because SparkleFor looks them up by the answer's
        // index.
        var game = stage.Controller(
            new GP_Game_272_ChallengeController
            {
                birdOption = delivery.Load,
                leftObj = Stall(stage, Stalls[0]),
                rightObj = Stall(stage, Stalls[1]),
                sparkles = [.. Stalls.Select(foot => Fx.Sparkle.At(foot + Vector2.UnitY * AnimalSize / 2))],
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(AnimalSize),
                Layout = Layout.At(Stalls) with { Anchor = -0.1f },
                Motion = Motions.Breathe,
            }
        );
        stage.KeepsWhatFollows();
        stage.Prop(Loft, new Vector2(0, Hayloft), order: -12);
        foreach (var x in (float[])[-3.9f, -1.3f, 1.3f, 3.9f])
            stage.Prop(Straw, new Vector2(x, Hayloft), order: -7);
        foreach (var round in stage.Rounds)
        {
            // Half the size is added to the loft's level, so a larger animal gets a higher middle
            // and the feet stay level: 1.7 + 1.15 / 2 = 2.275 for a chick, 1.7 + 1.7 / 2 = 2.55
            // for a bigger animal.
            var size = LittleOnes.Contains(round.Right.Choice.Value) ? 1.15f : 1.7f;
            var place = new Vector2(round.FromMiddle(step: 1.9f), Hayloft + size / 2);
            delivery.Keeps(round, game.DeactivateCorrectOption, place, size);
        }
    }

    private static SceneObject Stall(Stage stage, Vector2 foot)
    {
        var stall = new SceneObject("Stall", stage.Play) { Position = foot };
        stage.Prop(Straw, foot, parent: stall, order: -5);
        // Round numbers start at 1 and the index at 0, hence index + 1: red belongs to round 1,
        // blue to round 2 and green to round 3. Only red is active at first. A further round would
        // need a further hue to have a door of its own.
        foreach (var (index, paint) in StallHues.Index())
            stage.Prop(Buildings.Stable(paint), foot, parent: stall, order: -6).ForRound(index + 1).Active = index == 0;
        return stall;
    }
}
