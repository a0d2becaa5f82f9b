/*
 * Builds a game of writing times digit by digit: tapped number tiles fill the three boxes of a
 * digital display, and a green button hands the time in. Build makes the schedule, the display,
 * the button and ten tiles once for the whole game, while Row, AfterFilling and Offer add each
 * round's boxes, timeline section and expected moves. A solved time is copied into the schedule
 * before its row is hidden. EggHunt then adds its own play, and Build ends with a second, finished
 * schedule for the farewell.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.ClockFaces;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game603.Override_Game_603_ChallengeController;
using static Tembra.Games.Challenge.Game603.Override_Game_603_InteractionManager;

namespace Tembra.Games.Challenge.Game603;

/// <summary>
/// In the barn, the child writes each animal's feeding time into the schedule, and then gathers the hen's eggs.
/// </summary>
public sealed class Game603Scene()
    : ChallengeScene(603, Setting.Barn.Without("shelf", "lamp", "window"), new ReadTheClock(level: 4))
{
    /// <summary>
    /// Sets the number of tiles and also the limit on hours in Suits, so that an hour fits into one
    /// box. Hours 1 and 2 suit challenge 1, 3 and 4 suit challenge 2, and so on up to challenge 5,
    /// which is left with 9 alone.
    /// </summary>
    private const int Digits = 10;
    private const float TileSize = 1.3f;
    private const float BoxSize = 1.5f;
    private const float ColumnStep = 1.75f;
    private const double FilingTime = 0.6;

    /// <summary>Neither tiles nor boxes have the colour of a clock hand, or they would seem to belong to it.</summary>
    private static readonly Hue TileHue = Hue.Purple;

    /// <summary>
    /// The casing and the boxes of each row are placed from this point, so they move together.
    /// </summary>
    private static readonly Vector2 Display = new(1.9f, 0.45f);
    private static readonly Vector2 Schedule = new(1.3f, 3.35f);
    private static readonly Bounds Keypad = Bounds.Around(new Vector2(1.6f, -2.45f), new Vector2(7, 2.8f));
    /// <summary>
    /// Indexed by round, in step with Sizes, so both need an entry for each round and a change of
    /// order in one must be made in the other.
    /// </summary>
    private static readonly Thing[] Animals =
    [
        Pictures.Cow,
        Pictures.Pig,
        Pictures.Horse,
        Pictures.Sheep,
        Pictures.Hen,
    ];

    private static readonly float[] Sizes = [2.4f, 2, 2.5f, 2, 1.5f];

    private static readonly Line WriteIt = new(
        "Tap the numbers to write the time.",
        "Toca los números para escribir la hora."
    );

    private static readonly Line HalfAnHour = new("Half an hour is thirty minutes.", "Media hora son treinta minutos.");

    /// <summary>
    /// The resting clip holds the scale at 0, which keeps the button out of sight until ButtonIn
    /// lets it grow to full size in 0.3 seconds. AfterFilling waits a little longer than that.
    /// </summary>
    private static readonly AnimationSet Popping = new AnimationSet(
        new AnimationClip("away", 1, ClipEnd.Hold).Scale("", (0, 0), (1, 0))
    )
        .With(new AnimationClip(ButtonIn, 0.3f, ClipEnd.Hold).Eased(Ease.OutBack).Scale("", (0, 0), (0.3f, 1)))
        .OnTrigger(ButtonAway, null);

    public override Sprite Icon => Clocks.Digital(6, 30);

    protected override Line Story =>
        new("Help me write down when each animal eats.", "Ayúdame a anotar a qué hora come cada animal.");

    /// <summary>The feeding times come in order, and each hour has one digit.</summary>
    protected override bool Suits(Round round, int challenge) =>
        TimeOf(round) is { Hour: < Digits } time && (time.Hour + 1) / 2 == challenge;

    /// <summary>
    /// Names the animal of this challenge before the question, which makes the first one about the
    /// cow. The reminder gets the extra sentence only for half past, where the minutes to write are
    /// 30.
    /// </summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var animal = Animals[challenge - 1];
        return round with
        {
            Question =
                Wording.Says($"{animal.English.The} is eating now.", $"Ahora le toca comer {animal.Spanish.ToThe}.")
                + round.Question,
            Reminder = TimeOf(round).IsHalfPast ? round.Reminder + HalfAnHour : round.Reminder,
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.OwnSubjects();
        stage.NeedsOneAnswer();
        var keys = new Override_Game_603_KeyboardAccessibilityManagerGenericScript();
        (stage.Keyboard, stage.HowToPlay) = (keys, WriteIt);
        // The same ten tiles serve each box and round, so a digit that is wrong now may be the
        // right one next and has to stay.
        stage.Effects.shouldWrongAnswerFade = false;

        // Holds the board, casing, headings, trough and rows, so that the controller gets them as
        // one object in fadematerial.
        var schedule = new SceneObject("Schedule", stage.Play);
        stage.Board(730, 196, Schedule, parent: schedule, order: -12);
        var casing = stage.Prop(DigitalClock.Casing, Display, parent: schedule, order: -9).HeldUp(stage).Unseen();
        var button = stage.GreenButton().TappedLater(Script(OptionType.GreenButton));
        button.Add(new Animator { States = Popping });
        var (white, orange) = (
            Props.Frame(120, 120, Hue.Gray).Fitted(BoxSize, BoxSize),
            Props.Frame(120, 120, Hue.Orange).Fitted(BoxSize, BoxSize)
        );
        // The lists built with stage.Each are in round order. In headerScheduleObj the animals
        // come first and then the blank cards, so with five rounds a card's index is its animal's
        // plus 5. Row outlines box 0 in orange, which marks the hour as the first to write, and
        // the others in white.
        var game = stage.Controller(
            new Override_Game_603_ChallengeController
            {
                whiteSprite = white,
                orangeSprite = orange,
                whiteSpriteForOpt = TileIn(TileHue),
                orangeSpriteForOpt = TileIn(Hue.Orange),
                headerScheduleObj =
                [
                    .. stage.Each(round =>
                        stage.Prop(Animals[round.Index], Column(stage, round, 0.45f), size: 1.2f, schedule, order: -11)
                    ),
                    .. stage.Each(round =>
                        stage.Prop(
                            Cards.Blank(TileHue, 270, 124).Sprite,
                            Column(stage, round, -0.65f),
                            size: 1.68f,
                            schedule,
                            order: -11
                        )
                    ),
                ],
                fadematerial = schedule,
                activeAnimalList = stage.Each(round =>
                    stage
                        .Standing(Animals[round.Index], new(-3.6f, -3.7f), Sizes[round.Index], round.Group)
                        .Animated(Motions.Breathe, Motions.Hop)
                        .Hidden()
                ),
                game_603_Options_Data = stage.Each(round =>
                    Row(stage, round, schedule, box => box == 0 ? orange : white)
                ),
                jump_time_AfterFillingALlAns = stage.Each(AfterFilling),
                wrongPoofObj = [.. DigitalClock.BoxOffsets.Select(_ => new Poof())],
                poofObj = new(),
                greenbuttonpoof = new(button.Position),
                greenButtton = button,
                poofaudio = Sounds.Poof,
                greenbuttonadiuo = Sounds.Pop,
                overrideGame603Key = keys,
            }
        );
        stage.Prop(Trough, new Vector2(-4.1f, -3.75f), parent: schedule, order: 5);
        // The index of a tile is its digit, and Offer relies on that when it looks up
        // tiles[digit].
        SceneObject[] tiles =
        [
            .. Layout.Grid(Digits / 2, Keypad).Places(Digits, 0).Select((at, digit) => Tile(stage, digit, at)),
        ];
        // Belongs to the first round alone, because the schedule and the casing are shared and
        // stay for the later ones.
        stage.Rounds[0].Question.Before.Signal(() => game.FadeInSchedule(casing), "show the display");
        foreach (var round in stage.Rounds)
        {
            var clock = stage.Prop(round.Lesson.Shown[0], new Vector2(-3.3f, 0.4f), size: 3, round.Group).HeldUp(stage);
            round.Prompt.Before.Signal(() => game.MoveObjLeftRightMotion(clock), "point out the clock");
            round.Prompt.Speech.Say(WriteIt);
            // Once the hour is in box 0 the minutes are still to be written, so the prompt speaks
            // of the long hand. The test is a lambda because the box is empty while the stage is
            // being built.
            round.PromptsInstead(ClockFace.LongHand + WriteIt, when: () => game.Boxes[0].IsFilled);
            round
                .Correct.Before.Signal(game.PoofOutButton)
                .Play(game.activeAnimalList[round.Index], Motions.Hop)
                .Sound(Sounds.Munch);
            Offer(round, tiles, button);
        }
        EggHunt.Write(stage, game);
        // The farewell needs a schedule of its own, since the egg hunt signals FadeOutSchedule for
        // the one used in play.
        var (herd, finished) = (new SceneObject("Herd"), new SceneObject("Finished schedule").Hidden());
        stage.Board(730, 196, Schedule, parent: finished, order: -12);
        EggHunt.Keep(stage, finished);
        stage.Ending.Before.Show(finished);
        foreach (var round in stage.Rounds)
        {
            // The column and the lifts 0.45 and -0.65 are those of the schedule in play, so a
            // change there has to be made here too, or the finished copy will look different.
            stage.Prop(Animals[round.Index], Column(stage, round, 0.45f), size: 1.2f, finished, order: -11);
            stage.Prop(Written(round), Column(stage, round, -0.65f), parent: finished);
            var place = new Vector2(stage.InRow(round, step: 1.9f), -3.6f);
            var guest = stage.Standing(Animals[round.Index], place, 0.9f * Sizes[round.Index], herd).Hidden();
            stage.Ending.Before.Enters(guest);
        }
    }

    private static readonly Sprite Trough = Drawn.Sprite(
        "trough of grain",
        s =>
        {
            s.Solid(Puffs(-30, -40, 16, 0, -48, 18, 30, -40, 16, 0, -36, 30), Paints.Lemon, 3);
            s.Bold(Polygon(-62, -36, 62, -36, 50, 4, -50, 4).Rounded(3), Paints.Timber, 5);
        }
    );

    /// <summary>
    /// Takes the time from the first right answer, so a round needs at least one, with a TimeOfDay
    /// as its value; otherwise the index or the cast throws.
    /// </summary>
    private static TimeOfDay TimeOf(Round round) => (TimeOfDay)round.Right[0].Value;

    private static Sprite Written(StagedRound round)
    {
        var time = TimeOf(round.Lesson);
        // Minutes take two digits, so six o'clock is written 6:00, the same digits that DigitsOf
        // asks for.
        return Lettering.Of(FormattableString.Invariant($"{time.Hour}:{time.Minute:00}"), size: 48);
    }

    /// <summary>
    /// In the order of the boxes: 6:30 gives 6, 3, 0, and 7:05 gives 7, 0, 5. The hour is not
    /// split, so it must be below 10, which Suits sees to; it also serves as an index into the
    /// tiles.
    /// </summary>
    private static int[] DigitsOf(StagedRound round)
    {
        var time = TimeOf(round.Lesson);
        return [time.Hour, time.Minute / 10, time.Minute % 10];
    }

    /// <summary>
    /// The number is a digit for a tile and a place from 0 to 2 for a box, so its meaning depends
    /// on the type.
    /// </summary>
    private static Override_Game_603_InteractionManager Script(OptionType type, int number = 0) =>
        new()
        {
            optionType = type,
            optionID = number,
            numberHold = number,
        };

    private static Sprite TileIn(Hue hue) => Cards.Blank(hue).Sprite.Fitted(TileSize, TileSize);

    /// <summary>
    /// The lift is measured from the board's centre at height 3.35, so 0.45 puts an animal at 3.8
    /// and -0.65 puts its time at 2.7.
    /// </summary>
    private static Vector2 Column(Stage stage, StagedRound round, float lift) =>
        Schedule + new Vector2(stage.InRow(round, ColumnStep), lift);

    private static SceneObject Tile(Stage stage, int digit, Vector2 at)
    {
        var tile = stage
            .Prop(TileIn(TileHue), at)
            .OnPlate()
            .Unseen()
            .Hidden()
            .AsOption(Script(OptionType.Numerical, digit));
        // Named after OptionPart.Picture because Offer asks each tile for that part, so that the
        // digit fades along with its plate.
        stage.Prop(Lettering.Of(digit, size: 84), at, parent: tile, order: 1).Unseen().Name = nameof(
            OptionPart.Picture
        );
        return tile;
    }

    /// <summary>A round's boxes on the display. Once the round is over, the time is copied into the schedule.</summary>
    private static Game_603_Options Row(Stage stage, StagedRound round, SceneObject schedule, Func<int, Sprite> outline)
    {
        // The rows of all rounds lie at the same place on the display, so each starts hidden and
        // is made active only when its own round is prepared.
        var row = new SceneObject("Row", schedule) { Position = Display }.Hidden();
        round.Prepare(() => row.Active = true);
        var filed = stage.Prop(Written(round), Column(stage, round, -0.65f), parent: schedule).Hidden();
        // The time enters the schedule first, and the row goes after FilingTime, so the child can
        // see the one become the other. It has to be gone before the next round's row takes its
        // place.
        round.Solved.After.Sound(Sounds.Pop).Enters(filed).Wait(FilingTime).Hide(row);
        return new([.. DigitsOf(round).Select(Box)]);

        // Makes two objects at the same spot, an outline and a larger one over it for the number.
        // Both carry the box's place as their option number, so a tap on either tells which box is
        // meant.
        Game_603_BoxNumberData Box(int digit, int place)
        {
            var at = Display + Vector2.UnitX * DigitalClock.BoxOffsets[place];
            var number = stage
                .Prop(outline(place), at, parent: row)
                .TappedLater(Script(OptionType.ShowAnswers, place))
                .Hidden();
            (number.Tag, number.Scale) = (Scenery.PointerOnly, new Vector2(1.35f));
            // Scaling by 1.35 would enlarge the touch area as well, and dividing by it cancels
            // that: a width of 1.5 becomes about 1.11, which the scale brings back to 1.5.
            number.Require<BoxCollider>().Size /= number.Scale;
            return new(
                stage.Prop(outline(place), at, parent: row).Unseen().TappedLater(Script(OptionType.ShowAnswers, place)),
                number,
                place,
                digit
            );
        }
    }

    /// <summary>
    /// Adds the section that names the green button, and returns its start, which the controller
    /// gets for this round as jump_time_AfterFillingALlAns.
    /// </summary>
    private static double AfterFilling(StagedRound round)
    {
        var section = round.Section("ready to hand in", game => game.PromptFinished);
        // The button has popped in by the time that it is named.
        section.Before.Wait(0.4);
        section.Speech.Say(Patter.PressGreen + new Line("Tap a box to change it.", "Toca una casilla para cambiarla."));
        return section.Start;
    }

    /// <summary>
    /// Gives the round its options, its jump times and the moves that solve it. The tiles are the
    /// same objects in each round, so they are marked to stay visible.
    /// </summary>
    private static void Offer(StagedRound round, SceneObject[] tiles, SceneObject button)
    {
        round.Data.optionInfoHolder.AddRange(
            tiles.Select(tile => new OptionDataContainer
            {
                interactionObject = tile,
                interactionOptionData = new()
                {
                    shouldStayVisible = true,
                    overrideFadingSprites = [tile, tile.Part(OptionPart.Picture)],
                },
            })
        );
        // The times are read from the round's own sections, so they follow when speech or steps
        // before them change in length.
        var times = round.Data.challangeData;
        (times.challengeSpecialAnimTime, times.challangeAutoCompleteTime) = (
            round.Correct.Start,
            round.Correction(Patter.TryAgain).Start
        );

        // For 6:30 the turns are a tap on 6, a tap on 3, and a tap on 0 that is handed in with the
        // button.
        var (digits, handIn) = (DigitsOf(round), Move.Tap(button));
        round.Turns.AddRange(digits[..^1].Select(digit => new Turn(Move.Tap(tiles[digit]))));
        round.Turns.Add(new Turn(Move.Tap(tiles[digits[^1]]), Move.Tap(tiles[^1])) { HandIn = handIn });
        // A further turn offers the button by itself. Its condition is read during play, and holds
        // only while options can be clicked and the button's collider is on.
        round.Turns.Add(
            new Turn(handIn) { When = () => StaticGameValues.CanClickGameOptions && button.Require<Collider>().Enabled }
        );
    }
}
