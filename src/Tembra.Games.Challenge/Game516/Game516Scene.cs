/*
 * Builds the stage on which broken things are mended on a workbench. Build places one thing per
 * round at Middle, lays its breakage over it, and gives the controller the objects that it
 * animates itself. The loop then adds the common mending to the steps that run before a round's
 * solved part, and the leak and the torn cloth get extra steps afterwards. Sew and Hang draw both
 * the props on the bench and the reunion picture, so the two agree.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game516.Game_516_ChallengeController;
using static Tembra.Games.Kit.Pieces.Breakages;

namespace Tembra.Games.Challenge.Game516;

/// <summary>
/// At the tree house, one broken thing after another is put on the workbench, and the right tool mends it.
/// </summary>
public sealed class Game516Scene() : ChallengeScene(516, Setting.TreeHouse, new FixingThings(level: 1))
{
    private const float BenchTop = -1.9f;
    /// <summary>
    /// The middle lies 0.47 of a side above the bench line, not half, so the lower edge comes to
    /// BenchTop + 0.25 - 0.03 * ThingSize, a little way onto the bench top.
    /// </summary>
    private static readonly Vector2 Middle = new(0, BenchTop + 0.47f * ThingSize + 0.25f);
    private static readonly Vector2 Leak = Middle + Breakages.Leak;

    /// <summary>Deep enough for all the legs of a chair.</summary>
    private static readonly Sprite Bench = Drawn.Sprite(
        "deep bench top",
        s => s.Bold(Polygon(-158, 0, 158, 0, 132, -62, -132, -62).Rounded(4), Paints.Timber.Light(0.35f), 4)
    );

    private static readonly Sprite Stitches = Drawn.Sprite("stitches", Sew);

    /// <summary>On which the cloth hangs over the bench.</summary>
    private static readonly Sprite Rack = Drawn.Sprite("drying rack", Hang);

    protected override Line Story =>
        new("Some things in our tree house are broken!", "¡En la casa del árbol hay cosas rotas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.Prop(stage.Furniture.Table(330, 140).WithPivot(0.5f, 0.93f), new Vector2(0, BenchTop), order: -8);
        stage.Prop(Bench, new Vector2(0, BenchTop), order: -9);
        stage.Prop(Props.Shadow(200), new Vector2(0, BenchTop + 0.42f), order: -7);
        // The things are in the order of the rounds and are looked up by the zero-based Index. The
        // challenge constants count from 1, so LeakChallenge, 2, is Rounds[1].
        var things = stage.Each(round => stage.Prop(round.Lesson.Shown[0], Middle, ThingSize, round.Group));
        var (leaking, torn) = (stage.Rounds[LeakChallenge - 1], stage.Rounds[ClothChallenge - 1]);
        var bucket = things[leaking.Index];
        stage.Prop(Breakages.Hole, Leak, parent: bucket, order: 2);
        // Layers on the bucket: breakage 1, hole 2, mask 3, plug 4. The mask is the bucket's own
        // picture again, so once active it covers the damage and leaves the plug in view.
        var game = stage.Controller(
            new Game_516_ChallengeController
            {
                extra = new(
                    waterStopper: stage.Prop(Plug, Leak, PlugSize, bucket, order: 4).Unseen(),
                    waterStopperMask: stage.Prop(leaking.Lesson.Shown[0], Middle, ThingSize, bucket, order: 3).Hidden(),
                    redcloth: things[torn.Index],
                    optionPoofAnimator: [new(size: 1.5f), new(size: 1.5f)]
                ),
            }
        );
        stage.RevealOptions = game.FadeInAllOption;
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Crate,
                Size = new(2.6f),
                Layout = Layout.At(new(-3.7f, -3.6f), new(3.7f, -3.6f)) with { Anchor = 0 },
            }
        );
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WIggleRightOption);

        // The breakage is a child of its thing, so it pops in and squashes along with it. The
        // picture changes to the mended one before the squash.
        foreach (var (round, thing) in stage.Rounds.Zip(things))
        {
            var mended = Mended(round.Lesson).Fitted(ThingSize, ThingSize);
            round.Prepare(() => thing.Play(Motions.PopIn));
            Mending(round)
                .Fade(stage.Prop(Breakages.All[round.Index], Middle, parent: thing, order: 1), 0)
                .Signal(() => thing.Picture().Sprite = mended, "mend it")
                .Play(thing, Motions.Squash)
                .Sound(Sounds.Magic);
        }
        // The cloth's stitches and rack are separate props, which its mended sprite lacks, so it
        // needs a picture composed of all three.
        stage.Reunites(
            round => round == torn ? OnRack(round.Lesson.Shown[0]) : Standing(round),
            level: -3.3f,
            size: 2.1f,
            step: 2.1f,
            isToScale: true
        );
        var waterDropOutside = Drops.Falling(leaking.Group, Leak, width: 0, height: 1.2f);
        leaking.Question.Before.Signal(waterDropOutside.Play).Sound(Sounds.Drip);
        // OnCorrect has begun to fade the plug in already. StopLeak fades to the same alpha and
        // also turns the mask on.
        Mending(leaking).Signal(waterDropOutside.Stop).Signal(game.StopLeak);
        stage.Prop(Rack, Middle, parent: torn.Group, order: -1);
        Mending(torn).Show(stage.Prop(Stitches, Middle, parent: things[torn.Index], order: 2).Hidden());
    }

    /// <summary>A chair is taller than a bucket.</summary>
    private static Sprite Standing(StagedRound round) =>
        Mounting.Resized(Mended(round.Lesson).Fitted(ThingSize, ThingSize), round.Number == LeakChallenge ? 0.7f : 1);

    /// <summary>
    /// One long seam and four stitches across it, each 28 to the right of the last and 24 lower.
    /// </summary>
    private static void Sew(Sketch s) =>
        s.Line("M-60-50L56 52M-58-26L-36-50M-30-2L-8-26M-2 22L20-2M26 46L48 22", Paints.Linen, 5);

    private static void Hang(Sketch s) => s.Bold(Tube("M-142-136V132M142-136V132M-156-136H156", 12), Paints.Bark, 3);

    /// <summary>The cloth as it hung while it was sewn.</summary>
    private static Sprite OnRack(Sprite cloth) =>
        Composed.Painted(
            "sewn cloth on a rack",
            330,
            300,
            canvas =>
            {
                // Units become pixels here, so the cloth is as large as on the stage and the
                // stitches, drawn in pixels, fall on the same places.
                const float Side = ThingSize * Screen.PixelsPerUnit;
                var s = new Sketch(canvas);
                Hang(s);
                canvas.DrawFitted(cloth, Composed.Around(0, 0, Side, Side));
                Sew(s);
            }
        );

    /// <summary>
    /// The calls on these steps add to the round's own list, so what is added after the loop
    /// follows the common mending.
    /// </summary>
    private static Steps Mending(StagedRound round) => round.Solved.Before;
}
