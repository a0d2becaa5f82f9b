/*
 * Runs a game of pairs in which a round has two right options. The controller enlarges an option
 * when it is answered, and in the demonstration it starts the count one short of the total. The
 * other balloon of the first pair is therefore never answered, and Build has it swell and show its
 * mark by a step of its own. Once a round is solved, both balloons rise out of view, and the pairs
 * meet again at the end.
 */
namespace Tembra.Games.Guided.Game282;

/// <summary>
/// In the meadow, the child finds the two balloons with the same letter, which swell and float off together.
/// </summary>
public sealed class Game282Scene() : GuidedScene(282, Setting.Meadow, new LetterPairs(level: 2))
{
    private const double RiseTime = 1.3;

    public override Sprite Icon => Pictures.Balloon;

    protected override Line Story => new("These balloons only fly two by two!", "¡Estos globos solo vuelan en pareja!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_282_ChallengeController());
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Balloon,
                Layout = Layout.Scatter(new(new(-5.2f, -3.2f), new(5.2f, 3.4f)), optionHeight: 4.2f),
                Size = new(2.2f, 4),
                Motion = Motions.Bob,
                Mark = Marks.Star,
            }
        );
        // DemoHeadStart counts all but one right answer as found, which is one of two here. The
        // last right option is the one left over, so OnCorrect, which swells an answer, does not
        // run for it.
        var partner = stage.Rounds[0].Options.Last(option => option.IsRight);
        stage.Rounds[0].Correct.Before.Signal(() => game.Enlarge(partner.Object)).Show(partner.Mark);
        foreach (var round in stage.Rounds)
        {
            // The first right option goes to x -1 and the second to x 1, so the pair rises side by
            // side. The option's parent is moved, not the option alone.
            foreach (var (option, side) in round.Options.Where(option => option.IsRight).Zip([-1, 1]))
                round.Solved.After.Move(option.Object.Parent!, new Vector2(side, 7.5f), RiseTime);
            // One wait serves both balloons, as their moves start together.
            round.Solved.After.Sound(Sounds.SlideUp).Wait(RiseTime);
        }
        stage.ReunitesPairs(level: 1.2f);
    }
}
