/*
 * Builds the orchard and writes the timeline sections that BeeGameController plays. Build makes
 * the controller first, because the sections that Count writes for each round call back into it.
 * Count returns each round's section start times and its bees, and the controller uses those times
 * to jump between question, numbers, celebration and answer. WriteDeparture fills in the closing
 * section, which plays once the queen has reached her place and then hands over to the next round.
 */
namespace Tembra.Games.Named.Bees;

/// <summary>
/// In the orchard, the child counts the bees in order, and the queen leads them from flower to flower and home.
/// </summary>
public sealed class BeeScene() : ChallengeScene(960, Setting.Orchard, new CountingInOrder())
{
    private const double FlightTime = 1.8;
    private const double ClueTime = 0.7;

    /// <summary>
    /// PlayWarning allows this line clipLength seconds, which stays at its default of 3 here, so a
    /// longer wording needs a longer clipLength.
    /// </summary>
    private static readonly Line NotYet = new("Wait for the next number.", "Espera el siguiente número.");
    private static readonly Line NotThatOne = new("Not that one. Listen!", "Esa no. ¡Escucha!");
    private static readonly Line FollowTheQueen = new("Follow the queen!", "¡Sigan a la reina!");

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story => new("The queen is calling her bees.", "La reina está llamando a sus abejas.");

    protected override Line Farewell =>
        new("All the bees are home in their hive.", "Todas las abejas están en su colmena.");

    protected override void Build(Stage stage)
    {
        var garden = new Garden(stage);
        var game = stage.Loop(
            new BeeGameController
            {
                gameData = stage.Rules,
                correctClip = Sounds.Right,
                wrongClip = Sounds.Wrong,
                cancelClip = Sounds.Boing,
                warningClip = stage.Clip(NotYet),
                incorrectClip = stage.Clip(NotThatOne),
                numberClips = [.. Enumerable.Range(1, CountingInOrder.Most).Select(Patter.Count).Select(stage.Clip)],
                beeAudioSource = garden.Queen.Add(new AudioSource { Clip = Sounds.Bee, Loop = true }),
                characterAudioSource = stage.Rig.PausedVoice,
                beeObject = garden.Queen,
            }
        );
        // The controller's OnStart requires this component, so it has to be in place before the
        // game starts.
        stage.Rig.Root.Add(
            new BeeChallengeManager { ChallangeData = stage.Each(round => Count(stage, round, garden, game)) }
        );
        stage.OwnSubjects();
        stage.EndsWith(Kept.LastRound);
        // The bees come with the first question, which invites to count them.
        stage.Intro.Speech.Say(Story);
        stage.Intro.End = game.IntroFinish;
        stage.Ending.Before.Signal(garden.LookOut).Effect(Fx.Hearts, Garden.GoalOf(stage.Rounds[^1]));
        stage.Ending.End = game.TheEnd;
    }

    private static BeeChallengeManager.BeeChallengeData Count(
        Stage stage,
        StagedRound round,
        Garden garden,
        BeeGameController game
    )
    {
        // A choice's index in this mixed list is its bee's flower, while its index in Right is its
        // number. If Right is a, b, c and the mix is c, a, b, the first bee sits on flower 1.
        // Garden has six flowers, which limits a round to six bees.
        var flowers = round.Mixed(round.Lesson.Right.Count);
        var bees = new List<BeeInteractionManager>();
        foreach (var (turn, choice) in round.Lesson.Right.Index())
        {
            bees.Add(garden.Bee(round, turn, flowers.IndexOf(choice)));
            round.Question.Before.Move(bees[turn].Owner, Garden.PerchOf(flowers.IndexOf(choice)), FlightTime, hop: 1);
        }
        // The flying round gets neither signal: InitOpp sets its bees flying, and nothing in the
        // question brings them to rest.
        if (round.Index != BeeGameController.FlyingOpportunity)
        {
            round.Question.Before.Signal(() => game.ButterFly(false));
            round.Question.Speech.Signal(() => game.ButterFly(true));
        }
        round.Question.Before.Wait(FlightTime / 2);
        round.Question.Speech.Say(round.Lesson.Hint);

        List<Section> calls = [];
        foreach (var (turn, bee) in bees.Index())
        {
            var call = round.Section($"number {turn + 1}");
            call.Before.Signal(() => garden.ShowClue(round.Lesson.Shown[turn]))
                .Sound(Sounds.Count(turn + 1))
                .Wait(ClueTime);
            call.End = game.NumberStop;
            calls.Add(call);
            round.Turns.Add(new Turn(Move.Tap(bee.Owner), Move.Tap(bees[(turn + 1) % bees.Count].Owner)));
        }
        // Only the first number follows on from the question, so a round needs at least one bee.
        // CorrectClicked jumps to the later ones as each bee is counted.
        round.Question.Then(calls[0]);

        round.Correct.Before.Hide(garden.Bubble).Signal(() => game.ButterFly(false)).Signal(garden.GoIn);
        bees.ForEach(bee => round.Correct.Before.Effect(Fx.Sparkle, bee.Owner));
        round.Correct.End = game.CorrectBeePos;
        WriteDeparture(round, garden, game, bees, isLast: round == stage.Rounds[^1]);

        var answer = round.Section("answer");
        answer.Before.Hide(garden.Bubble).Signal(garden.GoIn);
        foreach (var (turn, bee) in bees.Index())
            answer.Speech.Play(bee.Owner, Motions.StandOut(ClueTime)).Say(Patter.Count(turn + 1));
        answer.Speech.Say(round.Lesson.Explanation);
        // The same ending as the celebration's, so a round that timed out also goes on to the
        // queen's flight and the departure.
        answer.End = game.CorrectBeePos;

        var prompt = stage.Clip(round.Lesson.Hint);
        // numberTiming and optionObject share one order, and each bee's myID is its index there;
        // CheckAnswer and the jumps between numbers rely on that.
        return new()
        {
            setUpTime = round.Question.Start,
            coTimeOnTL = round.Correct.Start,
            answerTime = answer.Start,
            skipTime = round.Skip.Start,
            promptClip = prompt,
            promptClipTime = prompt.Length,
            numberTiming = calls.ConvertAll(call => call.Start),
            optionObject = bees,
        };
    }

    /// <summary>One by one, the bees fly after the queen, into her flower or, at last, the hive.</summary>
    private static void WriteDeparture(
        StagedRound round,
        Garden garden,
        BeeGameController game,
        List<BeeInteractionManager> bees,
        bool isLast
    )
    {
        var (leaving, goal) = (round.Skip, Garden.GoalOf(round));
        leaving.Before.Hide(garden.Bubble).Signal(() => garden.ComeOut(isLast)).Signal(() => game.ButterFly(false));
        leaving.Speech.Clear().Say(FollowTheQueen);
        foreach (var bee in bees.Select(bee => bee.Owner))
            leaving
                .After.Move(bee, goal, FlightTime, hop: 1)
                .Signal(() => bee.ScaleTo(0, FlightTime).Ease(Ease.InCubic))
                .Wait(0.5);
        // The last bee's wait of 0.5 and this one of 1.3 seconds add up to FlightTime, 1.8, so the
        // burst comes as she arrives.
        leaving.After.Wait(FlightTime - 0.5).Effect(Fx.FlowerBurst, goal).Sound(Sounds.Sparkle).Wait(0.8);
        leaving.End = game.OppFinished;
        if (isLast)
            return;
        garden.GrowGoal(round);
        // The goal flower belongs to the round's group, so it fades together with the bees. The
        // last round returns before this, and the queen stays by the hive for the ending.
        leaving.After.Signal(garden.CallQueenBack).Fade(round.Group, 0).Wait(0.5);
    }
}
