/*
 * Stages a syllable count with a monkey, a drum and one listening elephant. For each round the
 * word is split once, and its syllable count sets both how often the drum is picked out in the
 * solved speech and how many beats follow a correct answer, so the two agree. The controller is
 * made first, since it supplies the reveal of the options and the end of each failed prompt.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game589;

/// <summary>
/// On the savanna, the child counts the parts of words, and the monkey beats each one out on its drum.
/// </summary>
public sealed class Game589Scene() : ChallengeScene(589, Setting.Savanna, new Syllables(level: 2))
{
    private const float Bandstand = -0.75f;
    private static readonly Ink Fur = 0xB68A5F;
    private static readonly Ink Palm = 0xFFD08A;

    /// <summary>With the arms of the monkey behind it, which hold the sticks.</summary>
    private static readonly Sprite PlayedDrum = Composed.Painted(
        "drum and the monkey's arms",
        200,
        200,
        canvas =>
        {
            // The drum has to be painted first, so that the arms and hands lie over it.
            canvas.DrawFitted(Pictures.Drum, Composed.Around(0, 0, 200, 200));
            var s = new Sketch(canvas);
            const string arms = "M2-50Q-30-42-64-64M44-50Q58-46 66-64";
            // The same path is stroked twice, dark at 30 and then lighter at 23, which leaves an
            // outline of 3.5 on either side.
            s.Line(arms, Fur.Dark(0.5f), 30);
            s.Line(arms, Fur, 23);
            s.Bold(Disc(66, -66, 17).Paired, Palm, 4);
        }
    );

    public override Sprite Icon => Pictures.Drum;
    protected override Line Story => new("The monkey is giving a drum concert!", "¡El mono da un concierto de tambor!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Game_589_ChallangeController());
        stage.RevealOptions = game.FadeInOption;
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new Vector2(0, 2.9f), new Vector2(4.4f, 3)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Signpost,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.85f, width: 9),
            }
        );

        // The monkey's arms are part of the PlayedDrum sprite, so move the two together. The drum
        // stands 0.38 to the left and 0.2 lower.
        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0.3f, Bandstand), size: 2.1f);
        var drum = stage.Standing(PlayedDrum, new Vector2(-0.08f, Bandstand - 0.2f), size: 1.15f);
        foreach (var round in stage.Rounds)
        {
            // The controller itself adds this prompt to every correction.
            round.FailedPrompt.End = game.PromptFinished;
            // The split depends on the stage's language, so the same picture can give another
            // count in Spanish than in English.
            var word = SplitWord.Of(round.Lesson.Shown[0], stage.Language);
            // The one drum is listed once per syllable, so a word of three gives three entries to
            // go with the spoken parts and the count.
            round.Solved.Speech.PicksOut(
                [.. Enumerable.Repeat(drum, word.Syllables)],
                word.Slowly + Patter.Count(word.Syllables)
            );
            // Each pass adds one beat to the timeline and does not play it now. Three syllables
            // give three beats, with waits of 1.5 seconds in all.
            for (var beat = 0; beat < word.Syllables; beat++)
                round
                    .Correct.After.Play(monkey, Motions.Squash)
                    .Play(drum, Motions.Squash)
                    .Sound(Sounds.Drum)
                    .Wait(0.5);
        }

        // There is only one listener, since a row of them would look like something to count.
        var listener = stage.Standing(Pictures.Elephant, new Vector2(3.5f, Bandstand + 0.1f), size: 2.9f);
        // The elephant hops before the correct step, ahead of the drum beats, which are placed
        // after it.
        stage.Every(round => round.Correct.Before).Play(listener, Motions.Hop).Sound(Sounds.Steps);
        stage.Ending.Before.Play(listener, Motions.Hop).Sound(Sounds.Applause);
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(Groups.Line(round.Lesson.Shown[0], round.Right.Choice.Picture))),
            new Vector2(0, 3),
            step: 2.2f
        );
    }
}
