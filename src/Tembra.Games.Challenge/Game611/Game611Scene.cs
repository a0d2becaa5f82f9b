/*
 * Builds a game under the sea in which two of four cards make the number on the starfish. Each
 * round gets a starfish, a plate with the number and a row of shells, while the sea bed with its
 * board is shared. Answers are handled by Override_Game_611_ChallengeController, whose event also
 * stills the shells that the child has set rocking. The ending shows a second board with a shell
 * for each round and the right sums.
 */
namespace Tembra.Games.Challenge.Game611;

/// <summary>
/// Under the sea, the child finds both sums that make the starfish's number, with as many shells to count on.
/// </summary>
public sealed class Game611Scene() : ChallengeScene(611, Setting.UnderWater, new WaysToMake(level: 3))
{
    private const float ShellStep = 1.15f;
    private const float ShellLevel = -3.1f;

    private static readonly Vector2 Starfish = new(0, 2.95f);

    public override Sprite Icon => Pictures.Starfish;

    protected override Line Story =>
        new("The starfish has laid out her shells!", "¡La estrellita acomodó sus conchas de mar!");

    /// <summary>The last number comes again, with the two sums that have not been found yet.</summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount || round.Right.All(sum => sum.Value is (5, 3) or (3, 5) or (4, 4));

    protected override void Build(Stage stage)
    {
        var seaBed = new SceneObject("Starfish and shells", stage.Play);
        stage.Controller(new Override_Game_611_ChallengeController());
        Fixtures.SharedRewards();
        stage.OwnSubjects();
        stage.Keyboard = new Override_Game_611_KeyBoardAccessibility();
        stage.HowToPlay =
            new Line("The shells can help you count.", "Las conchas de mar te ayudan a contar.") + Patter.TapIt;
        stage.Board(640, 320, new Vector2(0, -0.3f), parent: seaBed, order: -9);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = hue => Cards.Blank(hue, 270, 130),
                Size = new(2.9f, 1.4f),
                Layout = Layout.Grid(2, new(new(-3.8f, -2.2f), new(3.8f, 1.6f))),
                Mark = Marks.Tick,
            }
        );

        foreach (var round in stage.Rounds)
        {
            round.Shows(seaBed);
            // The first right sum is enough to find the number, since the right sums of a round
            // make the same total: (5, 3) gives 8 for the plate and for the shells.
            var (things, (first, second)) = (stage.DuringOnly(round, seaBed), ((int, int))round.Lesson.Right[0].Value);
            var starfish = stage.Prop(Pictures.Starfish, Starfish, size: 2.8f, things);
            stage.Prop(Holders.Plate.With(first + second), Starfish - new Vector2(0, 0.1f), 1.3f, starfish, order: 1);
            // The row is centred on zero: 8 shells run from -4.025 to 4.025.
            for (var place = 0; place < first + second; place++)
                Shell(stage, ShellStep * (place - (first + second - 1) / 2f), Hue.At(round.Index), things);
            // Cards are found by their choice and listed in the lesson's order, which need not be
            // their order on the board.
            SceneObject[] sums =
            [
                .. round.Lesson.Right.Select(sum => round.Options.First(option => option.Choice == sum).Object),
            ];
            round.Solved.Speech.PicksOut(sums, round.Lesson.Explanation);
            round.Correct.Before.Play(starfish, Motions.Hop).Sound(Sounds.Bubbles).Effect(Fx.Bubbles, starfish);
        }
        var allFound = new SceneObject("All sums found").Hidden();
        stage.Board(640, 320, new Vector2(0, -0.3f), parent: allFound, order: -9);
        stage.Prop(Pictures.Starfish, Starfish, size: 2.8f, allFound);
        foreach (var round in stage.Rounds)
            Shell(stage, stage.InRow(round, ShellStep), Hue.At(round.Index), allFound);
        stage.Ending.Before.Show(allFound);
        var found = stage.Rounds.SelectMany(round => round.Options).Where(option => option.IsRight);
        // With two right sums to a round, a row of four holds two rounds. Rows go down by 0.9,
        // from 0.6 to -0.3 and on.
        foreach (var (row, sums) in found.Select(option => option.Look!.Whole).Chunk(4).Index())
            stage.Exhibits(sums, new Vector2(0, 0.6f - 0.9f * row), step: 1.5f);
    }

    private static void Shell(Stage stage, float x, Hue hue, SceneObject parent)
    {
        var shell = stage.Prop(SortingShells.Scallop(hue), new Vector2(x, ShellLevel), ShellStep, parent);
        // As wide as the distance between shells, so neighbouring touch areas meet without
        // overlapping.
        shell.Add(new BoxCollider { Size = new(ShellStep, Scenery.SmallestTarget) });
        shell.Add(new Override_Game_611_wiggleShells());
    }
}
