/*
 * Builds the washing-day game: the line and the bench, seven socks for each round, the numbers to
 * tap, and the timeline sections between which the controller jumps. Build lays out the sections
 * first, then hands their start times to the controller, and last writes the speech of each round,
 * which calls back into the controller through signals and conditions. A round leads from hanging,
 * through a wait that a new sock can restart, to a completed line, the question and the numbers.
 * Arrays made here by round are read with round.Index, while the controller reads its own with
 * ChallengeId - 1.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Challenge.Game090.Game_090_ChallengeController;
using static Tembra.Games.Challenge.Game090.Game_090_InteractionManager;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game090;

/// <summary>
/// It is washing day on the farm: the child hangs up two lots of socks, and tells how many that makes.
/// </summary>
public sealed class Game090Scene() : ChallengeScene(90, Setting.Farm, new Adding(level: 2, Pictures.Sock))
{
    /// <summary>
    /// Counts both the places on the line and the socks that each round gets. As the two are equal,
    /// the line can be completed from the bench whatever the child has hung, provided that no sum
    /// exceeds this number.
    /// </summary>
    private const int Socks = 7;
    private const float RopeHeight = 2.8f;
    private const float SockSize = 1.35f;
    /// <summary>
    /// Leads from the place of a sock to its peg. The places lie at 2.8 - 0.65 = 2.15, so that the
    /// pegs come out at the height of the rope.
    /// </summary>
    private static readonly Vector2 Pin = new(0.12f, 0.65f);
    private static readonly Line HowManySocks = new("How many socks is that?", "¿Cuántos calcetines son?");

    public override Sprite Icon => Pictures.Socks;

    protected override Line Story => new("It is laundry day!", "¡Hoy hay que lavar la ropa!");

    /// <summary>
    /// The sum rises by one with the challenge: challenge 3 takes a round that adds up to 5, such
    /// as 2 + 3.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => Sum(round) == challenge + 2;

    /// <summary>
    /// The passage becomes the instruction to hang, the question is put once the line is complete,
    /// and the hint goes with the repeated asking. WriteRound puts each in its place.
    /// </summary>
    protected override Round Adapted(Round round, int challenge)
    {
        var (first, more) = (Counted(round.Quantities[0].Count, Pictures.Sock), round.Quantities[1].Count);
        return round with
        {
            Passage = new(
                $"Hang up {first.English}, and then {English(more)} more.",
                $"Cuelga {first.Spanish} y luego {Spanish(more)} más."
            ),
            Question =
                Says($"{first.English} and {English(more)} more.", $"{first.Spanish} y {Spanish(more)} más.")
                + HowManySocks,
            Hint = new("Count all the socks on the line.", "Cuenta los calcetines de la cuerda."),
        };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        // An idle child is reminded of the socks and then of the question, and yet no round outlasts the game's patience.
        stage.Rules.maxDurationForChallenge = 12;
        stage.HowToPlay = new Line("Drag the socks onto the line.", "Arrastra los calcetines a la cuerda.");
        var line = stage.Prop(
            Layout.WashingLine().Furniture!(stage.Scene.Setting),
            new Vector2(0, RopeHeight),
            order: -8
        );
        var bench = stage.Prop(
            stage.Furniture.Table(820, 60).WithPivot(0.5f, 0.93f),
            new Vector2(0, -3.15f),
            order: -8
        );
        stage.Ending.Before.Fade(bench, 0);
        // This is the zone on which a sock must be dropped. It is 1.6 high and centred 0.4 below
        // the rope, so it covers the hanging places too, and it takes no pointer, which leaves
        // presses to the socks that hang inside it.
        var reach = new SceneObject("Line", line) { LocalPosition = -Vector2.UnitY * 0.4f };
        reach.Add(new BoxCollider { Size = new(12, 1.6f), TakesPointer = false });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(2.1f),
                Layout = Layout.Row(y: -0.5f, width: 9),
                Motion = Motions.Bob,
                Input = () => new Game_090_InteractionManager { objetctInteractionType = interactionType.Tap },
            }
        );

        stage.Reunites(round => round.Answer.Resting(Posture.Floats), level: -3.4f, step: 1.95f, size: 1.7f);

        // A sock restarts the wait only from sections that lie before it, so the order of these matters.
        var firstSock = stage.Rounds[0].Section("first sock", game => game.QuestionFinished);
        // In the array of a round, index 0 is the section for one sock on the line, index 1 that
        // for two.
        var hangOthers = stage.Each(round => HangOthers(round, Sum(round.Lesson)));
        var waiting = stage.Each(round => round.Section("waiting and asking", game => game.PromptFinished));
        var repeats = stage.Each(round => round.Section("asking again", game => game.PromptFinished));
        // The pegs, the controller's targets and the cloths behind the lots all use these places,
        // so they move together when the row changes.
        var places = Layout.Row(RopeHeight - Pin.Y, width: 9.8f).Places(Socks, 0);
        Array.ForEach(places, place => stage.Prop(WashingDayArt.Peg, place + Pin, order: -7));
        // The controller steers by these times. If the wait of a later round starts at 40, its
        // reaction time is 43 and its prompt time 46: a sock hung by 43 sends the timeline back to
        // 43 - 3 = 40, while a later one changes nothing, since the wait is over by then. The
        // first round differs, as its first sock leads to the section of its own, and the next
        // ones to the start of the wait.
        var game = stage.Controller(
            new Game_090_ChallengeController
            {
                challenge1IntoPromptAfterDragging = waiting[0].Start + Patience,
                challenge1PromptAfterDragging = waiting[0].Start,
                tapReactionTimeOnTimeline =
                [
                    firstSock.Start,
                    .. waiting[1..].Select(section => section.Start + Patience),
                ],
                tapPromptTimeOnTimeline = [.. waiting.Select(section => section.Start + 2 * Patience)],
                repeatPromptTimeOnTimeline = [.. repeats.Select(section => section.Start)],
                noOfSocksEachOpportunity = stage.Each(round => Sum(round.Lesson)),
                targetPositions = [.. places.Select(place => new SceneObject("Hanging place") { Position = place })],
                targetColliderObj = reach,
                objPlacedAudioClip = Sounds.Snap,
            }
        );
        firstSock.Speech.Say(Patter.KeepGoing);
        // In the first round a sock on the line shuts the input and leaves it shut, so this
        // section has to open it, or no second sock could be hung.
        waiting[0].Before.Signal(game.AcceptOptionInput);

        var socks = stage.Each(round =>
            Layout.Row(y: -2.55f, width: 9.6f).Places(Socks, 0).Select(place => Sock(stage, round, place)).ToArray()
        );
        // The hand carries the first sock of the round to the line, and is put away once a sock of
        // the child's own hangs there.
        stage.Rules.tutorialHandObject = stage.CarryingHand(reach, round => socks[round.Index][0]).Hidden();
        stage.Rules.tutorialHandObject.Hand().Active = true;
        firstSock.Before.Hide(stage.Rules.tutorialHandObject.Hand());

        foreach (var round in stage.Rounds)
        {
            // The cloths rely on CompleteLine, which moves the socks side by side from the first
            // place. For 2 + 3 the yellow one lies behind places 0 and 1, and the pink one behind
            // places 2 to 4.
            var (first, all) = (round.Lesson.Quantities[0].Count, Sum(round.Lesson));
            SceneObject[] lots =
            [
                Behind(stage, round, places[..first], Hue.Yellow),
                Behind(stage, round, places[first..all], Hue.Pink),
            ];
            round.Solved.Before.Show(lots[0]).Wait(0.4).Show(lots[1]);
            if (round == stage.Rounds[^1])
                Array.ForEach(lots, lot => stage.Ending.Before.Fade(lot, 0));
            WriteRound(round, waiting[round.Index], repeats[round.Index], hangOthers[round.Index], game);
            if (round != stage.Rounds[^1])
                round.Correct.After.Sound(Sounds.Wind);
            // The turn for the answer is held back until the number has been asked for and the
            // timeline rests, because a tap on a number does not count before the asking.
            round.Turns[0] = round.Turns[0] with
            {
                When = () =>
                    game.isOptionSelectionStarted
                    && game.timeLineControllerInstance.isTimelinePaused
                    && !game.challengeCompleted,
            };

            // Hanging is only a help, and the first round locks the socks once it has asked.
            var hung = socks[round.Index][..(round.Number == 1 ? 2 : Sum(round.Lesson))];
            // The drags go before the answer's turn. Each is due only while its sock may be moved
            // and is not on the line yet.
            round.Turns.InsertRange(
                0,
                hung.Select(sock => new Turn(Move.Drag(sock, reach))
                {
                    When = () => sock.Require<Game_090_InteractionManager>() is { CanBeDragged: true, Hangs: false },
                })
            );
        }
    }

    /// <summary>Sets off one lot of socks from the other while both are added up.</summary>
    private static SceneObject Behind(Stage stage, StagedRound round, Vector2[] socks, Hue hue)
    {
        // The width grows with the lot, to 330 for three socks. The cloth is centred between the
        // first and the last sock, so a lot must hold at least one.
        var (width, height) = ((int)(110 * socks.Length), 124);
        var cloth = Drawn.Sprite(
            $"{hue} cloth {width}",
            s => s.Flat(Forms.Box(-width / 2, -height / 2, width, height, 24), new Ink(hue.Color).Light(0.5f))
        );
        return stage.Prop(cloth, (socks[0] + socks[^1]) / 2, parent: round.Group, order: -9).Hidden();
    }

    private static int Sum(Round round) => round.Quantities.Sum(group => group.Count);

    /// <summary>
    /// The peg is a child of the sock and travels with it, but stays unseen until the sock hangs.
    /// The round's number ties the sock to its challenge, so that it ignores moves meant for the
    /// socks of other rounds.
    /// </summary>
    private static SceneObject Sock(Stage stage, StagedRound round, Vector2 place)
    {
        var sock = stage.Prop(Pictures.Sock, place, SockSize, round.Group);
        var peg = stage.Prop(WashingDayArt.Peg, place + Pin, parent: sock, order: 1).Picture();
        peg.Enabled = false;
        return sock.AsOption(
            new Game_090_InteractionManager
            {
                objetctInteractionType = interactionType.Drag,
                opportunityID = round.Number,
                clothsPinRenderer = peg,
            }
        );
    }

    /// <summary>By how many hang already: asks a child who pauses for the others.</summary>
    private static Section[] HangOthers(StagedRound round, int socks) =>
        [
            .. Enumerable
                .Range(1, socks - 1)
                .Select(hung =>
                {
                    // It ends as a question does: PromptFinished would count the number as asked
                    // for while socks are still missing.
                    var section = round.Section($"{hung} hang", game => game.QuestionFinished);
                    section.Speech.Say(
                        Says($"Hang up {English(socks - hung)} more.", $"Cuelga {Spanish(socks - hung)} más.")
                    );
                    return section;
                }),
        ];

    /// <summary>The numbers are on the stage only while one may be tapped, or is about to be.</summary>
    private static void WriteRound(
        StagedRound round,
        Section waiting,
        Section repeat,
        Section[] hangOthers,
        Game_090_ChallengeController game
    )
    {
        // The holder is switched and not the option alone, so that the bubble comes and goes with
        // its number.
        var (hang, holders) = (round.Lesson.Passage!, round.Options.ConvertAll(option => option.Object.Parent!));
        void SetNumbers(bool areShown) => holders.ForEach(holder => holder.Active = areShown);
        round.Prepare(() => SetNumbers(false));

        round.Question.Speech.Clear().Say(hang);
        // This wait must last as long as the Patience that Build adds to the section's start.
        // Afterwards, from the second round on, a child who is short of socks is sent to the
        // matching section: with 4 wanted and 1 hung, Surplus is -3, which equals 0 + 1 - 4, so
        // index 0 is taken. With enough socks, or none, no condition holds and the question
        // follows.
        waiting.Speech.Wait(Patience);
        // The first round hangs up itself what is missing.
        if (round.Number > 1)
            foreach (var (hung, others) in hangOthers.Index())
                waiting.Speech.GoTo(others, when: () => game.Surplus == hung + 1 - Sum(round.Lesson));
        round.Prompt.Speech.Clear().Say(hang);
        // A child who has begun and waits gets the rest hung up, too.
        var completing = round.Section("the whole line", game => game.PromptFinished);
        // The jump comes before the prompt's own speech, so a child who has begun does not hear
        // the whole instruction again.
        round.Prompt.Before.GoTo(completing, when: () => game.HasBegun);
        // The three ways to the question end alike. The line is completed first, so that the socks
        // to be counted match the sum, and the numbers appear only when the question has been
        // said.
        Steps
            .Together([waiting.Speech, round.Prompt.Speech, completing.Speech])
            .Signal(game.CompleteLine)
            .Say(round.Lesson.Question)
            .Signal(() => SetNumbers(true), "show the numbers");
        repeat.Speech.Say(round.Lesson.Hint + HowManySocks);
        // After a wrong answer the hanging starts over, as the controller sends the socks home.
        // The numbers go once the tapped one has been named, and the instruction follows.
        foreach (var wrong in round.Options.Where(option => !option.IsRight))
            wrong
                .Feedback.Speech.Clear()
                .Say(wrong.Choice.Naming)
                .Signal(() => SetNumbers(false), "hide the numbers")
                .Say(hang);
        round.Special.Speech.Say(Patter.MoveOn);
    }
}
