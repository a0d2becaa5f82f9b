/*
 * Sets up a level-3 first-letter game that can be answered by tapping a pad or by carrying the
 * frog to one. CarriedFrog turns a drop on a pad into a tap, so both ways reach the same
 * controller. Each round's solved timeline then moves the frog to the right pad and back to Bank.
 * The hinted round starts and stops the rocking through signals to the controller.
 */
namespace Tembra.Games.Guided.Game528;

/// <summary>On the pond, the child finds a word's first letter, and the frog leaps over to that lily pad.</summary>
public sealed class Game528Scene() : GuidedScene(528, Setting.Pond, new FirstLetter(level: 3))
{
    private const double LeapTime = 0.6;
    private static readonly Vector2 Bank = new(3.6f, -1.1f);

    /// <summary>Where the frog does not hide the letter.</summary>
    private static readonly Vector2 BackOfPad = new(0, 0.5f);

    public override Sprite Icon => Pictures.Frog;

    protected override Line Story =>
        new("The frog wants to hop on letters!", "¡La rana quiere saltar sobre las letras!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = Bounds.Around(new Vector2(0, 2), new Vector2(3.6f)),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(new GP_Game_528_ChallengeController { tutorialId = 0 });
        Fixtures.SharedRewards();
        stage.HintedOptions(
            game,
            new()
            {
                On = Holders.LilyPad,
                Size = new(2.6f),
                Layout = Layout.Row(y: -2.6f, width: 9),
            }
        );

        stage.Reunites(round => round.Answer, level: -3.3f, size: 1.7f, step: 1.7f);
        stage.Exhibits(
            stage.Each(round => Holders.Bubble.With(round.Lesson.Shown[0])),
            new Vector2(0, 1.6f),
            step: 1.7f
        );
        // CarriedFrog remembers the frog's position when it starts as the place to leap back to,
        // so the frog has to begin at Bank, where the solved rounds also return it.
        var frog = stage.Standing(Pictures.Frog, Bank, size: 1.4f, order: 30).Touchable();
        frog.Add(new CarriedFrog());
        foreach (var round in stage.Rounds)
        {
            round.Solved.Before.Sound(Sounds.Ribbit).Move(frog, round.Right.Home + BackOfPad, LeapTime, hop: 1.6f);
            // The wait lasts as long as the leap home, so both use LeapTime and change together.
            round.Solved.After.Move(frog, Bank, LeapTime, hop: 1.6f).Wait(LeapTime);
        }
        stage.PointsOutAfterHint(game.WiggleOptions);
        var hinted = stage.Hinted();
        hinted.Question.After.Signal(game.RotateRightOption);
        // Ends the rocking that began after the question, before the right answer is celebrated.
        hinted.Correct.Before.Signal(game.StopRightOption);
    }
}
