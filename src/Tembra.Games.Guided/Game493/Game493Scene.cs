/*
 * Builds three rounds in which two trays of buttons are written as a sum. The trays, boxes and
 * landed numbers are shared by all rounds, while each round has its own cards. Build creates the
 * controller from the shared objects, then gives each round its cards and the signals that reveal
 * the board step by step. SumOf sets the order used throughout: left part, right part, total,
 * matching boxes 0, 1 and 2. The first round is played by the host through Demonstrate.
 */
using Tembra.Games.Sets.AdditionBoxes;
using Tembra.Games.Sets.NumberSentences;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game493;

/// <summary>In the barn, the child writes the sum for two trays of the scarecrow's buttons.</summary>
public sealed class Game493Scene() : GuidedScene(493, Setting.Barn, new NameTheParts(level: 3))
{
    private const float TrayLevel = 2.22f;
    private const float SumLevel = -0.1f;
    private const float CardSize = 1.55f;
    private const float CardLevel = -2.8f;

    /// <summary>The colour of no button, so that a number does not seem to belong to a tray.</summary>
    private static readonly Hue CardHue = Hue.Red;

    /// <summary>
    /// Used both for the empty trays and as the backing of the filled ones in OnTray, so the two
    /// have the same size.
    /// </summary>
    private Sprite Tray => Setting.Furniture.Tray(252, 190);

    private static readonly Line WhereTheyGo = new(
        "Put each number under its buttons. In the last box, show how many there are in all.",
        "Pon cada número debajo de sus botones. En la última casilla, pon cuántos hay en total."
    );

    protected override Line Story =>
        new("I found some buttons for the scarecrow!", "¡Encontré unos botones para el espantapájaros!");

    protected override int RoundCount => 3;

    /// <summary>No blue button is in the left tray, from which the scarecrow gets one for his blue coat.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == 1 && round.Quantities is [var left, var right]
            ? round with
            {
                Quantities = [left with { Thing = right.Thing }, right with { Thing = left.Thing }],
            }
            : round;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        (stage.Rules.gameType, stage.Effects.shouldWrongAnswerFade) = (GameCategory.DragDrop, false);
        (stage.HowToPlay, stage.Keyboard) = (WhereTheyGo, new Game_GP_493_KeyboardAccessibility());
        // It is empty while a sum is explained.
        var tray = stage.Prop(Setting.Furniture.Tray(800, 180), new Vector2(0, CardLevel), order: -8);
        stage.Every(round => round.Question.Before).Fade(tray, 1);
        stage.Every(round => round.Solved.Story).Fade(tray, 0);
        var sum = new NumberSentence(stage, "+", SumLevel);
        // The grids take their places from the first two boxes of the sum, so each tray stands
        // right above the box for its number.
        SceneObject[] grids = [.. sum.Boxes[..2].Select(box => stage.Prop(Tray, box.Position with { Y = TrayLevel }))];
        var game = stage.Controller(
            new GP_Game_493_Challenge_Controller
            {
                rewardPostion = sum.Board.Position,
                equationSprite = sum.Board.Picture(),
                gridSpriteL = grids[0].Unseen().Picture(),
                gridSpriteR = grids[1].Unseen().Picture(),
                collidingObjects = sum.Boxes,
                targetPosObjects = sum.Numbers,
                gameObjectsToFade = stage.Each(round => new GameObjectsToFade([
                    .. SumOf(round).Select(number => NumberSentence.Card(number, CardHue)),
                ])),
            }
        );

        foreach (var round in stage.Rounds)
        {
            // Must come before the call to Demonstrate below, which drags the options made here.
            Offer(stage, round, sum);
            foreach (var (grid, buttons) in grids.Zip(round.Lesson.Quantities))
            {
                // The grids are shared, so the picture is set when the round is prepared. Set
                // directly here, the last round's buttons would show in every round.
                round.Prepare(() => grid.Picture().Sprite = OnTray(buttons));
                // The controller makes both grids transparent as a challenge starts; this signal
                // shows them again, one after the other.
                round
                    .Question.Before.Signal(() => game.TurnOnGameObject(grid))
                    .Play(grid, Motions.PinUp)
                    .Sound(Sounds.Pop)
                    .Wait(0.5);
            }
            // The first signal also makes the landed numbers active but transparent, so that each
            // appears only when its box is filled.
            round.Question.Before.Signal(() => game.TurnEquationSpriteOnOff(true)).Signal(game.FadeInOptionsSprites);
            round.Prompt.Speech.Say(WhereTheyGo);
            // Steps 0 and 1 are the parts, under the trays; step 2 is the total and has its own
            // line.
            round.StillToDo = next => next < grids.Length ? WhereTheyGo : NumberSentence.LastBox;
            // Input opens before the reminder is spoken, so the child need not wait for it to end.
            round.FailedPrompt.Speech.Clear().Signal(game.AcceptOptionInput).Say(round.Lesson.Reminder + WhereTheyGo);
            round.Correct.After.Wait(0.6).Signal(game.OnChallengeComplete);
        }
        Demonstrate(stage.Rounds[0], game, grids);
        stage.DressesScarecrow(new Vector2(3.3f, 0.98f));
        stage.ListsSums(new Vector2(-1.9f, 2), row: 0.67f);
    }

    private Sprite OnTray(Quantity buttons) =>
        Mounting.Compose(Tray, Groups.Rows(buttons.Thing, buttons.Count, perRow: 3), scale: 0.82f, Vector2.Zero);

    private static int[] SumOf(StagedRound round)
    {
        // Counts of 2 and 3 give 2, 3, 5.
        int[] parts = [.. round.Lesson.Quantities.Select(group => group.Count)];
        return [.. parts, parts.Sum()];
    }

    /// <summary>The three numbers of the sum and one that it has no use for, in a mixed row.</summary>
    private static void Offer(Stage stage, StagedRound round, NumberSentence sum)
    {
        var wanted = SumOf(round);
        // The extra card is the first wrong choice that is not already in the sum: with 2, 3, 5
        // wanted and 3, 4 on offer, it is 4. First throws if no such choice is left.
        int[] numbers = [.. wanted, round.Lesson.Wrong.Select(choice => (int)choice.Value).Except(wanted).First()];
        var (places, dice) = (Layout.Row(CardLevel, width: 9).Places(numbers.Length, 0), new Random(round.Number));
        // The places are shuffled, not the numbers, because the controller relies on option n
        // belonging in box n. The seed is the round number, so a round has the same layout each
        // time it is built.
        dice.Shuffle(places);
        foreach (var (index, number) in numbers.Index())
        {
            var card = stage.Prop(NumberSentence.Card(number, CardHue, CardSize), places[index], parent: round.Group);
            // The first three cards are right answers, each for the box with its own index; the
            // fourth fits none.
            var option = round.Offer(card.Unseen().AsOption(), Choices.Numeral(number), index < wanted.Length);
            (option.Data.shouldStayVisible, option.Record.targetObjData) = (
                false,
                sum.Targets(sum.Boxes, box => box == index)
            );
        }
        // The first round gets no turns, as the host plays it. In the others the last option, the
        // extra number, serves as the wrong move for each box.
        if (round.Number > 1)
            round.Turns.AddRange(
                sum.Boxes.Zip(
                    round.Options,
                    (box, option) => new Turn(Move.Drag(option.Object, box), Move.Drag(round.Options[^1].Object, box))
                )
            );
    }

    /// <summary>The host counts one tray while the other is dim, and places its number; then the total.</summary>
    private static void Demonstrate(StagedRound round, GP_Game_493_Challenge_Controller game, SceneObject[] grids)
    {
        var steps = round.Question.After;
        // Each pass must signal QuestionFinished once, since the controller places one number per
        // signal and counts them itself.
        foreach (var (box, number) in SumOf(round).Index())
        {
            var isPart = box < grids.Length;
            // 1 - box is the other tray: 1 while box 0 is counted, 0 while box 1 is. Neither is
            // dimmed for the total, which covers both.
            if (isPart)
                steps.Signal(() => game.FadeGameObject30Percent(grids[1 - box]));
            // Both trays are restored at the end of each step; otherwise the second step would
            // start with its own tray still dim from the first.
            steps
                .Say(
                    isPart
                        ? ThereAre(number, round.Lesson.Quantities[box].Thing)
                        : Says($"{English(number)} in all.", $"{Spanish(number)} en total.")
                )
                .Demonstrate(Move.Drag(round.Options[box].Object, game.collidingObjects[box]))
                .Sound(Sounds.Snap)
                .Signal(game.QuestionFinished)
                .Signal(() => Array.ForEach(grids, game.TurnOnGameObject), "show both trays")
                .Wait(0.5);
        }
    }
}
