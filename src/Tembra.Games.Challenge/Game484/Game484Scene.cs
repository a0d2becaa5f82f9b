/*
 * Builds the beach game in which a subtraction such as 7 − 2 = 5 is told with crabs. Build makes
 * the board and its controller first, then goes through the rounds, pairing each with its row of
 * Stories. For each round it offers the numbers, places a hidden poof at each option, sets out the
 * crabs and hangs the controller's methods on the timeline as signals. Stories is the shared
 * source: it picks the rounds through Suits, fills the boxes, and decides how many crabs appear
 * and how many are crossed out.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.EquationBoxes;
using Tembra.Games.Sets.SandyBoards;

namespace Tembra.Games.Challenge.Game484;

/// <summary>
/// On the beach, some of the crabs on a board are taken away, and the child writes that story with numbers.
/// </summary>
public sealed class Game484Scene()
    : ChallengeScene(484, Setting.Beach.Without("parasol"), new TakingAway(level: 4, Pictures.Crab))
{
    private const int PerRow = 5;
    private const float CrabSize = 0.95f;

    /// <summary>How pale a crab is that has been taken away.</summary>
    private const float Gone = 0.4f;
    private static readonly Vector2 Crabs = new(0, 2.45f);

    /// <summary>
    /// Each row is the number at first, the number taken away and the number left, so the first
    /// must equal the sum of the other two. SetOutCrabs relies on this, as it is given only the
    /// first and the last.
    /// </summary>
    private static readonly int[][] Stories =
    [
        [6, 1, 5],
        [7, 2, 5],
        [8, 5, 3],
        [9, 3, 6],
        [10, 6, 4],
    ];

    /// <summary>
    /// In the order of the three numbers in a story, because StillToDo looks up the line by the
    /// index of the next box.
    /// </summary>
    private static readonly Line[] Boxes =
    [
        new("First, how many there were.", "Primero, cuántos había."),
        new("Next, how many we take away.", "Luego, cuántos quitamos."),
        new("Last, how many are left.", "Al final, cuántos quedan."),
    ];

    private static readonly Sprite Cross = Drawn.Sprite(
        "cross over a crab",
        s =>
        {
            // The wider white stroke goes first, so that 2.5 pixels of it show on either side of
            // the steel one.
            s.Line("M-31-31L31 31M31-31L-31 31", Ink.White, 10);
            s.Line("M-31-31L31 31M31-31L-31 31", Paints.Steel, 5);
        }
    );

    public override Sprite Icon => Pictures.Crab;

    protected override Line Story =>
        new("The crabs are playing on the sand!", "¡Los cangrejos están jugando en la arena!");

    /// <summary>
    /// Challenges count from 1 and rows from 0. Challenge 2 therefore takes only a round whose
    /// groups count 7 and 2, in that order; the number left is not compared.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Select(group => group.Count).SequenceEqual(Stories[challenge - 1][..2]);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var board = new EquationBoard(
            stage,
            "−",
            () => new AnswerInteractionManager_Game_484(),
            new GreenButtonInteractionManager_Game_484()
        );
        var game = stage.Controller(
            new ChallengeController_Game_484
            {
                board = board,
                optionPoofGameObject = new SceneObject("Poofs", stage.Play),
            }
        );
        stage.Prop(SandyBoard.Of(stage, 540, 220), Crabs, order: -9).HeldUp(stage);
        foreach (var (round, story) in stage.Rounds.Zip(Stories))
        {
            // A number fits only the box with its own index, so equal numbers in one story, should
            // there be any, would not be interchangeable.
            board.Offer(round, story, (own, box) => own == box, () => new InteractionManager_Game_484());
            var poofs = new SceneObject("Poofs", game.optionPoofGameObject).ForRound(round.Number);
            // The options are switched on before the signals added below make their places grow,
            // since the controller has shrunk those places to zero.
            var opening = round.Question.Before.Signal(game.activateOption).Signal(game.updateGreenButtonTimmer);
            foreach (var place in round.Options.Select(option => option.Object.Parent!))
            {
                // Stays hidden until updateOptionOnChallengeComplete activates the children of
                // this round's holder.
                Fx.Poof.CreateHidden(poofs).Owner.Position = place.Position;
                opening.Signal(() => place.ScaleTo(1, 0.4).Ease(Ease.OutBack), "bring a number");
            }
            SetOutCrabs(stage, round, game, story[0], left: story[2]);
            Steps.Together([round.Prompt.Speech, round.FailedPrompt.Speech]).Clear().Say(Line.Join(Boxes));
            round.StillToDo = next => Boxes[next];
            // Turns the check of the green button on again after a wrong answer, and then takes
            // the pressed look off the button.
            round.FailedPrompt.Before.Signal(game.updateGreenButtonTimmer).Wait(0.4).Hide(board.Pressed);
            // The equation is cleared and the poofs start in one step. The last wait of 0.7
            // seconds leaves room for the options to shrink, which takes 0.2.
            round
                .Correct.After.Hide(board.Pressed)
                .Wait(0.4)
                .Signal(game.updateOptionOnChallengeComplete)
                .Signal(game.playPoofAudio)
                .Wait(0.7);
        }
        stage.Rounds[0].Question.After.Say(Line.Join(Boxes));
        stage.PutsUpSigns("−", Stories, level: -3.9f);
        // Those who are left in the last story, above its sign.
        stage.Reunites([Groups.Rows(Pictures.Crab, Stories[^1][2], perRow: 2)], level: -2.1f, size: 1.9f, middle: 3.8f);
    }

    private static void SetOutCrabs(
        Stage stage,
        StagedRound round,
        ChallengeController_Game_484 game,
        int count,
        int left
    )
    {
        // All of them are seen first, and in round 1 the story is told of them.
        var taking = round.Question.Reveal.Wait(1).Sound(Sounds.Whoosh);
        foreach (var index in Enumerable.Range(0, count))
        {
            // Lays the crabs in rows of five, 1.08 apart, around the middle of the board. Index 0
            // lands at (-2.16, 2.99) and index 7, third in the second row, at (0, 1.91). The two
            // rows are centred on the board, which holds for up to ten crabs.
            var at = Crabs + 1.08f * new Vector2(index % PerRow - 2, 0.5f - index / PerRow);
            var crab = stage.Prop(Pictures.Crab, at, CrabSize, round.Group).Animated(Motions.Sway);
            crab.Add(
                new PolygonCollider
                {
                    Points = [new(-0.54f, -0.54f), new(0.54f, -0.54f), new(0.54f, 0.54f), new(-0.54f, 0.54f)],
                }
            );
            crab.Add(new Game_484_InteractionManager());
            // The last crabs in the order go. In the story 8, 5, 3 these are indexes 3 to 7, which
            // makes five. Each loses its collider only when its signal comes, after it has begun
            // to fade and its cross is shown.
            if (index >= left)
                taking
                    .Fade(crab, Gone)
                    .Show(stage.Prop(Cross, at, parent: round.Group, order: 1).Hidden())
                    .Signal(() => game.DestroyCollider(crab));
        }
    }
}
