/*
 * Shows a row of ice blocks per round, whose last block is the answer's place, and a pool with the
 * options. Build makes the rows, then an answer over each last block, then the controller, which
 * reads correctAnswer[Challenge - 1] and so needs the answers in round order. In a round the
 * blocks rock in turn after the prompt, and a right option flies to its place, which is then
 * enlarged.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game481;

/// <summary>On the ice, the child finds the number that comes next, and it flies into the row of ice blocks.</summary>
public sealed class Game481Scene() : GuidedScene(481, Setting.Ice, new MissingNumber(level: 1))
{
    private static readonly Sprite Pool = Drawn.Sprite(
        "pool in the ice",
        s =>
        {
            var water = Curve("M-430 4C-430-74-330-90 0-90S430-74 430 4S330 88 0 88S-430 76-430 4Z");
            s.Flat(water.Rounded(13).Moved(0, 6), 0xC3DCF2);
            s.Flat(water.Rounded(13), Ink.White);
            s.Fade(water, Paints.Water.Dark(0.12f), Paints.Water, Paints.Water.Light(0.35f));
            foreach (var (x, y, size) in Scatter.Over(9, -350, -70, 310, 76))
                s.Flat(Box(x, y, 50 * size, 4, 2), Ink.White.Alpha(0.4f));
        },
        Posture.Floats
    );

    public override Sprite Icon => Pictures.Seal;

    protected override Line Story =>
        new("The seal is lining up blocks of ice!", "¡La foca está poniendo en fila bloques de hielo!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var rows = stage.Subjects(new() { On = Holders.IceBlock, Area = new(new(-2.7f, -1.5f), new(4.9f, 0.9f)) });
        var answers = stage.Each(round =>
            stage.AnswerOver(rows[round.Index][^1], Holders.IceBlock.With(round.Lesson.Right[0].Picture))
        );
        var game = stage.Controller(new ChallengeController_GP_Game481_Override { correctAnswer = answers });
        Fixtures.SharedRewards();
        stage.Standing(Pictures.Seal, new Vector2(-4.1f, -1.2f), size: 2.3f);
        stage.Prop(Pool, new Vector2(0, -2.75f), order: -12);
        stage.Options(
            new()
            {
                OnHue = Holders.Fish,
                Size = new(3, 2.2f),
                Layout = Layout.Row(y: -2.7f),
                Motion = Motions.Bob,
                Children = [],
            }
        );

        stage.Exhibits(stage.Each(round => round.Answer), new Vector2(0, -2.75f), step: 1.6f);
        // The controller's OnCorrect requires this component on the option it flies into the row.
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Add(new TransformAnimation { speed = 12 });
        foreach (var (round, answer) in stage.Rounds.Zip(answers))
        {
            // Each block adds a wait of 0.6, so a row of four takes 2.4 in waits.
            foreach (var block in rows[round.Index])
                round
                    .Prompt.After.Signal(() => game.RockOnce(block.Owner), "rock a block")
                    .Sound(Sounds.Ding)
                    .Wait(0.6);
            round.Correct.After.Signal(() => game.Enlarge(answer)).Wait(0.6);
            // After a right answer the controller makes the place active when the flight lands; a
            // skip has no flight, so the answer is shown here.
            round.Skip.Before.Show(answer);
        }
        // Enlarge multiplies the scale by 1.2, so the last answer is set back to 1 for the ending.
        stage.Ending.Before.Signal(() => answers[^1].ScaleTo(1, 0.3), "back to its size");
    }
}
