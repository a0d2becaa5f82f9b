/*
 * Stages three repairs: a broken thing stands in the middle, and the right picture on one of two
 * easels mends it. SetOut prepares the thing of each round and registers how it is mended, before
 * the options are made. Build then ties the easels to the options and scripts the first round on
 * the timeline, where the controller's DemoPlay stands in for a tap. Size and position of a thing
 * both follow from Proportion, in play and in the closing row alike.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Game516;

/// <summary>
/// On the tree house deck, two pictures stand on easels, and the child taps what mends the broken thing between them.
/// </summary>
public sealed class Game516Scene() : GuidedScene(516, Setting.TreeHouse, new FixingThings(level: 1))
{
    /// <summary>
    /// In pixels, for the drawing of a frame; the options divide it by PixelsPerUnit to get their
    /// size on the stage.
    /// </summary>
    private const float Side = 240;

    private const float ThingSize = 2.9f;
    private const double MendingTime = 0.3;
    private static readonly Vector2 Broken = new(0, -2.2f);
    private static readonly Vector2[] Places = [new(-3.3f, 0.5f), new(3.3f, 0.5f)];

    private static readonly Sprite Easel = Drawn.Sprite("easel", s => s.Easel(0, 140, 312, 300, 166));

    protected override Line Story =>
        new("Some things in our tree house are broken!", "¡En la casa del árbol hay cosas rotas!");

    protected override int RoundCount => ChallengeController_GP_Game516.LastChallenge;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        foreach (var round in stage.Rounds)
            SetOut(stage, round);
        // Only the first round fixes its answer, in the second place, because DemoPlay fades out
        // the option in the first.
        stage.Options(
            new()
            {
                Count = 2,
                On = Frame(Hue.Blue),
                Layout = Layout.At(Places),
                Size = new(Side / Screen.PixelsPerUnit),
                Children = [OptionPart.Picture, OptionPart.Holder],
                RightAt = round => round == 1 ? 1 : null,
            }
        );

        var first = stage.Rounds[0];
        // The three frames are in the order of the challenges and must be as many as
        // LastChallenge.
        var game = stage.Controller(
            new ChallengeController_GP_Game516
            {
                demoAnswer = first.Right.Object,
                correctAnswerFrame = Frame(Hue.Green, isTicked: true),
                frame = [Frame(Hue.Blue), Frame(Hue.Orange), Frame(Hue.Purple)],
            }
        );

        foreach (var (place, option) in first.Options.Index())
        {
            // As a child of the option, the easel moves and rocks with it.
            var easel = stage.Prop(Easel, Vector2.Zero, parent: option.Object, order: -8);
            easel.LocalPosition = Vector2.Zero;
            // Every round has its own data for the same place, so the easel joins each list of
            // fading sprites. Left out of one, it would stay behind when that round's options
            // fade.
            foreach (var data in stage.Rounds.Select(round => round.Options[place].Data))
                data.overrideFadingSprites = [.. data.overrideFadingSprites, easel];
        }
        // The timeline plays the first round alone, and nothing of it is scored.
        stage.Demonstrates = true;
        // Question and answer play as one sequence, and its end reports to the controller that the
        // demonstration is over.
        first.Question.Then(first.Correct).End = game.SkipAnimFinished;
        first.Correct.Before.Signal(game.DemoPlay);
        // The wait of 0.6 outlasts the controller's fade of 0.35, so the options are gone before
        // the round moves on.
        first.Correct.After.Signal(game.FadeOutOptions).Wait(0.6);
        foreach (var round in stage.Rounds)
            round.Prompt.After.Signal(() => game.WiggleInfinite(round.Right.Object), "hint");
        stage.Reunites(AsLargeAsItIs, level: -3.3f, size: 2.6f, step: 2.9f, isToScale: true);
    }

    private static Sprite AsLargeAsItIs(StagedRound round) =>
        Mounting.Resized(Breakages.Mended(round.Lesson), Proportion(round));

    /// <summary>A chair is taller than a bucket.</summary>
    private static float Proportion(StagedRound round) => round.Lesson.Right[0].Value == FixingThings.Cork ? 0.7f : 1;

    /// <summary>Shows a broken thing, which is mended by the right answer.</summary>
    private static void SetOut(Stage stage, StagedRound round)
    {
        // A smaller thing is lowered to stand on the same ground. At 0.7 the size is 2.03 and the
        // centre drops by 0.435 to -2.635, so the bottom stays at -3.65. The scale turns offsets
        // within the drawing into distances on the stage.
        var size = ThingSize * Proportion(round);
        var (place, scale) = (Broken - Vector2.UnitY * (ThingSize - size) / 2, size / Breakages.ThingSize);
        var thing = stage.Prop(round.Lesson.Shown[0], place, size, round.Group);
        round.Prepare(() => thing.Play(Motions.PopIn));
        // Fitted to the size of the broken picture, so that nothing jumps when one replaces the
        // other.
        var mended = Breakages.Mended(round.Lesson).Fitted(size, size);
        // The breakages are looked up by round, so their order must be that of the lesson's
        // rounds.
        List<SceneObject> troubles = [Lay(Breakages.All[round.Index], Vector2.Zero, order: 1)];
        var spot = new SceneObject("Where it is broken", thing) { Position = place };
        if (round.Lesson.Right[0].Value == FixingThings.Cork)
        {
            // A leaking thing has a hole on top of its breakage, and the gap to be filled is there
            // and not at the thing's centre.
            troubles.Add(Lay(Breakages.Hole, Breakages.Leak, order: 2));
            spot.Position = troubles[^1].Position;
        }
        round.FillsGap(Mend, at: spot);

        void Mend()
        {
            // The mended picture appears at once beneath the troubles, which then fade off it.
            thing.Picture().Sprite = mended;
            troubles.ForEach(trouble => trouble.FadeTo(0, MendingTime));
        }

        SceneObject Lay(Sprite trouble, Vector2 at, int order)
        {
            // The offset is scaled along with the thing, so a trouble keeps its spot on a smaller
            // one.
            var layer = stage.Prop(trouble, place + scale * at, parent: thing, order: order);
            layer.Scale = new Vector2(scale);
            return layer;
        }
    }

    private static Holder Frame(Hue hue, bool isTicked = false)
    {
        // Drawn around the centre, from -120 to 120. The tick is centred at 92 and 56 wide, so it
        // just reaches the edge at 120.
        var picture = Composed.Painted(
            $"{hue} portrait frame{(isTicked ? " with a tick" : "")}",
            Side,
            Side,
            canvas =>
            {
                var s = new Sketch(canvas);
                s.Bold(Forms.Box(-116, -116, 232, 232, 10), new Ink(hue.Color), 6);
                s.Bold(Forms.Box(-96, -96, 192, 192, 4), new Ink(Palette.Paper), 0);
                if (isTicked)
                    canvas.DrawFitted(Controls.Tick, Composed.Around(92, -92, 56, 56));
            }
        );
        return new Holder(picture, Composed.Around(0, 0, 200, 200));
    }
}
