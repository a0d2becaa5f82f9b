/*
 * Runs a level-2 missing-letter game on a drawn machine. Build puts up the casing once, then gives
 * each round its own picture and word, parented to that round's group. A right answer acts on two
 * paths: the round's gap swaps the word's sprite for the completed one, and a timeline joined from
 * the rounds' right answers spins both cogs. Casing, words, pictures and cogs are placed relative
 * to Machine, so changing it moves them together.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Readings;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game525;

/// <summary>On the space station, a word machine has lost a letter. The right one sets its cogs turning.</summary>
public sealed class Game525Scene() : GuidedScene(525, Setting.SpaceStation, new MissingLetter(level: 2))
{
    private static readonly Vector2 Machine = new(0, 2.1f);

    private static readonly Sprite Casing = Drawn.Sprite(
        "word machine",
        s =>
        {
            // Drawn first so that the body covers its lower end: it spans y -240 to -100, and the
            // body begins at -116.
            s.Bold(Box(130, -240, 28, 140).Paired, Paints.Steel, 4);
            s.Bold(Box(-260, -116, 520, 232, 36), Paints.Cobalt, 10);
            s.Bold(Box(-234, -92, 468, 184, 22), Paints.Linen, 0);
        }
    );

    protected override Line Story => new("The word machine is stuck!", "¡La máquina de palabras se atascó!");

    protected override void Build(Stage stage)
    {
        // Its last word stays on the machine, which works again.
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Prop(Casing, Machine, order: -12);
        var game = stage.Controller(new Override_GP_Game_525_ChallengeController { tutorialId = 2 });
        stage.FramedOptions(
            game,
            FrameProps.Monitor,
            new() { Layout = Layout.Ground(-3.6f) },
            OptionPart.Holder,
            OptionPart.HolderPerRound
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        // The last round is left out, since its word is still on the machine at the end and would
        // otherwise appear twice.
        stage.ReunitesSpelled([.. stage.Rounds.SkipLast(1)], level: -3.85f);
        foreach (var round in stage.Rounds)
        {
            stage.Prop(round.Lesson.Shown[0], Machine - new Vector2(1.75f, 0), size: 1.9f, round.Group);
            // Keeps the renderer rather than the object, because filling the gap replaces only its
            // sprite. Both sprites come from AsWord on the same 260 by 150 canvas, so the swap
            // does not change the picture's size.
            var word = stage
                .Prop(AsWord(round.Lesson.Shown[1]), Machine + new Vector2(1.05f, 0), parent: round.Group)
                .Picture();
            round.FillsGap(() => word.Sprite = AsWord(Lettering.Of(round.Lesson.Passage![Language])), at: word.Owner);
        }
        var rightAnswers = stage.Every(round => round.Correct.Before).Sound(Sounds.Spin);
        // The cogs stand at x -3.4 and 3.4, y 1.5, one order below the casing.
        foreach (var side in (int[])[-1, 1])
            rightAnswers.Play(
                stage.Prop(WorkshopArt.Cog, Machine + new Vector2(3.4f * side, -0.6f), size: 2, order: -13),
                Motions.Spin
            );
    }

    /// <summary>Only its gap is seen to change.</summary>
    private static Sprite AsWord(Sprite text) =>
        Composed.Painted(
            $"word machine with {text.Name}",
            260,
            150,
            canvas => canvas.DrawFitted(text, Composed.Around(0, 0, 260, 150))
        );
}
