/*
 * Stages rounds in which the time on a wall clock is written as three digits and handed in with a
 * green button. Build makes the clock, tiles, boxes and controller once for all rounds, and a
 * tile's index in its array is its digit. In each round DigitsOf turns the lesson's time into
 * digits, and OfferTiles registers the tiles and the moves that solve it. Round 1 then goes to
 * Demonstrate and the others to LetChildWrite. The eggs earned on the shelf come down with the hen
 * in the ending.
 */
using Tembra.Games.Sets.ClockFaces;
using static Tembra.Games.Guided.Game603.Override_GP_Game_603_ChallengeController;

namespace Tembra.Games.Guided.Game603;

/// <summary>In the barn, the child sets a digital clock by the wall clock, and the hen lays an egg each time.</summary>
public sealed class Game603Scene()
    : GuidedScene(603, Setting.Barn.Without("shelf", "window"), new ReadTheClock(level: 4))
{
    /// <summary>
    /// The number of tiles, and also the limit for hours: the hour has a single box, so it must
    /// stay below ten.
    /// </summary>
    private const int Digits = 10;
    private const float TileSize = 2;
    private const float BoxSize = 1.5f;
    private const double BlinkTime = 0.35;

    /// <summary>In the end the eggs lie over the times at which they were laid, in a row with this middle.</summary>
    private const float WrittenTimes = 0.9f;
    private const float TimeStep = 1.75f;

    private static readonly Vector2 Display = new(2.5f, 1.3f);

    /// <summary>Neither tiles nor boxes have the colour of a clock hand, or they would seem to belong to it.</summary>
    private static readonly Sprite EmptyBox = Props.Frame(120, 120, Hue.Gray).Fitted(BoxSize, BoxSize);

    private static readonly Line WriteIt = new(
        "Drag the numbers into the boxes to write the time.",
        "Arrastra los números a las casillas para escribir la hora."
    );
    private static readonly Line Thirty = new("That is thirty minutes.", "Son treinta minutos.");

    private static readonly Line HourGiven = new(
        "I'll write the hour. You write the minutes.",
        "Yo escribo la hora. Tú escribe los minutos."
    );

    private static readonly Line MinutesNext =
        ClockFace.LongHand + new Line("You write the minutes.", "Tú escribe los minutos.");

    public override Sprite Icon => Clocks.Digital(4, 30);

    protected override Line Story =>
        new("The hen lays her eggs right on time!", "¡La gallina siempre pone sus huevos a tiempo!");

    /// <summary>
    /// One more than are graded, since round 1 is demonstrated.
    /// </summary>
    protected override int RoundCount => GradedChallenges + 1;

    /// <summary>
    /// An hour such as 10 would need two digits, so it is turned down. The guided round also needs
    /// a half hour, because its speech says thirty minutes: 4:30 suits any round, but 4:00 does not
    /// suit that one.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        ClockFace.TimeOf(round) is { Hour: < Digits } time && (time.IsHalfPast || challenge != GuidedChallenge);

    protected override void Build(Stage stage)
    {
        (stage.Rules.gameType, stage.Demonstrates) = (GameCategory.DragDrop, true);
        stage.Key.RecordsThirdMistake = false;
        var clock = new ClockFace(stage, new Vector2(-3.1f, 1.8f), size: 4.4f);
        // The places are handed out in digit order, and the tiles, underlays and moves count on
        // it.
        var places = Layout.Grid(5, new Bounds(new(-4.1f, -3.95f), new(4.1f, -0.85f))).Places(Digits, 0);
        stage.Prop(stage.Furniture.Tray(820, 284), new Vector2(0, -2.4f), order: -9);
        SceneObject[] tiles = [.. places.Select((place, digit) => Tile(stage, digit, place))];
        // optionSprites is a flat list with two entries for each digit, the plate and then the
        // bare digit, so 3 has indexes 6 and 7. The boxes come in the order of DigitsOf: hour,
        // tens of minutes, ones.
        var game = stage.Controller(
            new Override_GP_Game_603_ChallengeController
            {
                greenButton = SubmitButton.On(stage),
                optionSprites = [.. places.SelectMany((place, digit) => Underlay(stage, digit, place))],
                optionBoxes =
                [
                    .. DigitalClock.BoxOffsets.Select(offset => Box(stage, Display + Vector2.UnitX * offset)),
                ],
                correctAnswerSequences = stage.Each(round => new AnswerSequence(DigitsOf(round))),
                redBox = Props.Frame(120, 120, Hue.Orange).Fitted(BoxSize, BoxSize),
                greyBox = EmptyBox,
                clockShortHand = clock.HourHand,
                clockLongHand = clock.MinuteHand,
                clockHandHighlightCycleCount = 2,
                clockHandFadeDuration = BlinkTime,
                numberSocketSound = Sounds.Snap,
                disappearingPoof = Sounds.Poof,
            }
        );
        stage.RevealOptions = game.EnableNumbers;
        stage.Prop(DigitalClock.Casing, Display, order: -9);
        foreach (var round in stage.Rounds)
        {
            OfferTiles(round, tiles, game);
            if (round.Number == 1)
                ClockFace.Explain(round.Question.Before, () => game.FadeClockHand(BlinkTime), game.FadeMinuteHand);
            if (round.Number == 1)
                Demonstrate(round, game);
            else
                LetChildWrite(round, tiles, game);
        }
        stage.KeepsWhatFollows();
        var shelf = stage.Shelf(420, new Vector2(2.5f, 3.05f), order: -12);
        var hen = stage.Standing(Pictures.Hen, new Vector2(0.9f, 3.05f), size: 1.6f);
        stage.Every(round => round.Correct.Before).Signal(game.Celebrate).Play(hen, Motions.Hop);
        // The shelf fades because the hen and the eggs leave it for the row below.
        stage.Ending.Before.Fade(shelf, 0);
        ComesDown(stage, hen, x: -3.7f);
        stage.Earns(
            round =>
            {
                // The eggs lie side by side, at x 2.25 for round 1 and 0.75 further on for each
                // later round. The way down is added to the ending here too, so each egg brings
                // its own.
                var egg = stage.Standing(Pictures.Egg, new Vector2(1.5f + 0.75f * round.Number, 3.05f), size: 0.8f);
                ComesDown(stage, egg, WrittenTimes + stage.InRow(round, TimeStep));
                return egg;
            },
            Sounds.Cluck
        );
        // The times stand in order of the hour and not of play. OrderBy is stable, so equal hours
        // keep the order of their rounds.
        stage.Reunites(
            stage
                .Rounds.OrderBy(round => ClockFace.TimeOf(round.Lesson).Hour)
                .Select(round => round.Lesson.Right[0].Picture),
            level: -3.9f,
            TimeStep,
            size: 1.6f,
            middle: WrittenTimes
        );
    }

    /// <summary>For the farewell.</summary>
    private static void ComesDown(Stage stage, SceneObject thing, float x) =>
        stage.Ending.Before.Scale(thing, 1.4f, 0.6).Move(thing, new Vector2(x, -2.5f), seconds: 0.6);

    /// <summary>
    /// Gives 4, 3, 0 for 4:30 and 7, 0, 0 for 7:00. Suits has made sure that the hour is one digit.
    /// </summary>
    private static int[] DigitsOf(StagedRound round)
    {
        var time = ClockFace.TimeOf(round.Lesson);
        return [time.Hour, time.Minute / 10, time.Minute % 10];
    }

    private static SceneObject Tile(Stage stage, int digit, Vector2 at)
    {
        // The sprite has the full size and only the object is scaled down, so a scale of 1 shows
        // the tile at TileSize.
        var tile = stage.Prop(Look(digit, TileSize).Whole, at).AsOption(new Override_GP_Game_603_InteractionManager());
        tile.Scale = new Vector2(Override_GP_Game_603_InteractionManager.RestingSize);
        return tile;
    }

    /// <summary>Lies exactly under a resting tile, and is seen once that has gone.</summary>
    private static SpriteRenderer[] Underlay(Stage stage, int digit, Vector2 at)
    {
        // The same product as in Tile, but built into the sprites instead of set as a scale. If
        // the two differ, the underlay no longer fits its tile.
        var look = Look(digit, TileSize * Override_GP_Game_603_InteractionManager.RestingSize);
        return
        [
            stage.Prop(look.Holder!, at, order: -2).OnPlate().Picture(),
            stage.Prop(look.Bare, at, order: -1).Picture(),
        ];
    }

    /// <summary>
    /// Tile and Underlay both take their look from here, so they match. The factor makes the plate
    /// with its digit as wide as the size asked for: one that is 4 wide is halved for a size of 2.
    /// </summary>
    private static Mounted Look(int digit, float size)
    {
        var look = Mounting.All([Lettering.Of(digit)], _ => Cards.Blank(Hue.Purple))[0];
        return look.Scaled(size / look.Whole.Size.X);
    }

    private static BoxHolder Box(Stage stage, Vector2 at)
    {
        // Made in the size of a tile and then scaled by 1.5 / 2 = 0.75, so that a picture of tile
        // size fits the frame. It starts unseen, and an empty box shows only the frame behind it.
        var number = stage.DropZone(at, size: TileSize).Unseen();
        number.Scale = new Vector2(BoxSize / TileSize);
        number.Require<Collider>().TakesPointer = true;
        number.Add(new WrittenNumber());
        return new(stage.Prop(EmptyBox, at, order: -7), number, new Poof(at));
    }

    /// <summary>
    /// Adds the ten tiles in digit order, so that an option's index is its digit, and then the
    /// turns that solve the round.
    /// </summary>
    private static void OfferTiles(
        StagedRound round,
        SceneObject[] tiles,
        Override_GP_Game_603_ChallengeController game
    )
    {
        foreach (var tile in tiles)
        {
            // Each tile has all the boxes as targets and none is marked as right, because the
            // answer is a sequence of digits. The controller holds it in correctAnswerSequences.
            var option = new OptionDataContainer
            {
                interactionObject = tile,
                targetObjData = [.. game.optionBoxes.Select(box => new TargetObjData { targetObject = box.numberBox })],
            };
            // The same for all tiles, since no single one answers the question.
            option.interactionOptionData.interactionTimeOnTimeline = round.Correct.Start;
            round.Data.optionInfoHolder.Add(option);
        }
        // The guided round's hour is written for the child, so its turns start at the second box.
        // For 4:30 they place 3 and 0, and in other rounds 4, 3 and 0.
        var (digits, given) = (DigitsOf(round), round.Number == GuidedChallenge ? 1 : 0);
        Move[] moves = [.. digits.Zip(game.optionBoxes, (digit, box) => Move.Drag(tiles[digit], box.numberBox))];
        var handIn = Move.Tap(game.greenButton.Owner);
        round.Turns.AddRange(moves[given..^1].Select(move => new Turn(move)));
        // The last digit also gets a wrong move, a 3 in the last box, where a time on the hour or
        // half hour needs 0. The tap on the green button goes with this turn and is the final turn
        // as well.
        round.Turns.Add(new Turn(moves[^1], Move.Drag(tiles[3], game.optionBoxes[^1].numberBox)) { HandIn = handIn });
        round.Turns.Add(new Turn(handIn));
    }

    private static void Demonstrate(StagedRound round, Override_GP_Game_603_ChallengeController game)
    {
        // One call for each box, in box order. The length of this array sets the number of steps,
        // and the step's index picks both the call and its digit.
        Action<int>[] place = [game.SetSequenceIdForFirst, game.SetSequenceIdForSecond, game.SetSequenceIdForThird];
        round.Question.Speech.Clear().Say(ClockFace.TimeOf(round.Lesson).Hands);
        round.WorksThrough(
            place.Length,
            (steps, _, box) => steps.Sound(Sounds.Snap).Signal(() => place[box](DigitsOf(round)[box]), "place a digit")
        );
        // The three digits have been placed by then, so the end of the question can hand them in.
        round.Question.End = game.HandInDemonstration;
    }

    private static void LetChildWrite(
        StagedRound round,
        SceneObject[] tiles,
        Override_GP_Game_603_ChallengeController game
    )
    {
        // Both sections are made before any speech is added, because the guided branch puts its
        // lines at the head of howTo. The question runs on into howTo, and the start of ready
        // becomes the round's auto-complete time.
        var (howTo, ready) = (
            round.Section("how to answer", _ => game.PromptFinished),
            round.Section("ready to hand in", _ => game.PromptFinished)
        );
        if (round.Number == GuidedChallenge)
        {
            // The drag is shown first, then a signal writes the hour, and only then is its box
            // closed, which leaves the minutes to the child.
            var hour = DigitsOf(round)[0];
            round
                .Question.After.Say(HourGiven)
                .Demonstrate(Move.Drag(tiles[hour], game.optionBoxes[0].numberBox))
                .Signal(() => game.SetSequenceIdForFourth(hour), "give the hour")
                .Signal(() => game.ToggleFirstTargetForOppTwo(false), "close the hour's box");
            // The child may write already.
            howTo.Speech.Say(ClockFace.TimeOf(round.Lesson).Hands + Thirty);
        }
        // Comes after the guided round's lines, so there the hands and the thirty minutes are
        // explained before the task.
        howTo.Speech.Say(WriteIt);
        // The button begins to pulse before the words that ask for it.
        ready.Speech.Signal(game.PulseGreenButton).Say(Patter.PressGreen);
        (round.Question.RunsOnInto, round.Data.challangeData.challangeAutoCompleteTime) = (howTo, ready.Start);
        // HasHour is passed as a function so that it can be read when a prompt is due. Read here,
        // it would tell nothing about what the child has written.
        round.PromptsInstead(MinutesNext, () => game.HasHour);
        round.FailedPrompt.Speech.Clear().Say(round.Lesson.Reminder);
    }
}
