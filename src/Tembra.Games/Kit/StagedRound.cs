namespace Tembra.Games.Kit;

/// <summary>
/// One round of the lesson as this game plays it: its sections of the timeline, its options and its turns.
/// </summary>
public sealed class StagedRound
{
    private const double ArrivalTime = 0.3;

    /// <summary>
    /// Some games keep options in view until the next round brings its own, as a rule 0.8 seconds after this one closes.
    /// </summary>
    private const double LastLook = 0.5;

    /// <summary>For the question to come alone. Only answers that are named first come with it.</summary>
    private const double QuestionTime = 0.6;

    private readonly Stage stage;
    private readonly List<Action> preparations = [];
    private readonly List<Action> fillings = [];
    private readonly List<SceneObject> shared = [];
    private readonly List<SceneObject> reused = [];
    private readonly List<Section> otherPrompts = [];
    private Section? special;

    internal StagedRound(Stage stage, Round lesson, int number)
    {
        (this.stage, Lesson, Number) = (stage, lesson, number);
        Group = new SceneObject($"Round {number}", stage.Play) { Active = false };
        Progress = new Progress(this, stage.Play);
        Question = Section("question", game => game.QuestionFinished);
        Prompt = Section("prompt", game => game.PromptFinished);
        FailedPrompt = Section("prompt after a mistake", game => game.IncorrectAnswerFinished);
        Correct = Section("right answer", RightAnswerEnd);
        Skip = Section("skip", game => game.SkipAnimFinished);

        Question.Speech.Say(lesson.Question);
        Prompt.Speech.Say(stage.Rules.IsCheckUp ? lesson.Question : lesson.Question + lesson.Hint);
        FailedPrompt.Speech.Say(lesson.Hint);
        Correct.Speech.Say(stage.Rules.IsCheckUp ? Patter.Thanks(Turn) : Patter.Praise(Turn) + lesson.Explanation);
        Skip.Speech.Say(stage.Rules.IsCheckUp ? Patter.MoveOn : lesson.Explanation);

        var times = Data.challangeData;
        (times.challangeStartTime, times.challangePromptTime) = (Question.Start, Prompt.Start);
        (times.challangeFailedPromptTime, times.challangeSkiptTime) = (FailedPrompt.Start, Skip.Start);
        times.answerTime = Skip.Start;
    }

    /// <summary>The challenge's number, from 1.</summary>
    public int Number { get; }

    public int Index => Number - 1;
    public Round Lesson { get; }

    internal ChallengeController Game => stage.Game;

    /// <summary>What the controller is told of this round.</summary>
    public ChallengeDataContainer Data { get; } = new();

    /// <summary>
    /// On the stage during this round only. All that lies in it leaves as the round closes, won or lost.
    /// </summary>
    public SceneObject Group { get; }

    /// <summary>Its things stay until the next round opens, which goes on with them.</summary>
    public bool Stays
    {
        get => Data.keepsQuestion;
        set => Data.keepsQuestion = value;
    }

    public Section Question { get; }

    /// <summary>For a child who hesitates, or taps the host.</summary>
    public Section Prompt { get; }

    public Section FailedPrompt { get; }
    public Section Correct { get; }
    public Section Skip { get; }

    /// <summary>For what happens alike whether the child finds the answer or is shown it.</summary>
    public Outcome Solved => new(Correct, Skip);

    /// <summary>
    /// Plays between this round and the next in a game with a special animation. Made when asked for.
    /// </summary>
    public Section Special
    {
        get
        {
            special ??= Section("special", game => game.SpecialAnimationFinished);
            Data.challangeData.challengeSpecialAnimTime = special.Start;
            return special;
        }
    }

    public List<StagedOption> Options { get; } = [];

    /// <summary>The scene itself shows the answer while a round that is given up is explained.</summary>
    public bool ShowsOwnAnswer { get; set; }

    /// <summary>The first right option.</summary>
    public StagedOption Right => Options.First(option => option.IsRight);

    /// <summary>
    /// The right answer as it was offered, with the card, shell or balloon that it was on. What is written there is as
    /// large as in the other rounds, so that all can stand in a row.
    /// </summary>
    public Sprite Answer
    {
        get
        {
            var look = Right.Look!;
            if (look.AtScale is null)
                return look.Whole;
            var others = stage.Rounds.SelectMany(round => round.Options).Where(option => option.IsRight);
            var written = others.Select(option => option.Look?.Drawn ?? default);
            return look.AtScale(written.Where(other => other.Height == look.Drawn.Height).Min(other => other.Scale));
        }
    }

    /// <summary>The same of all right answers, side by side.</summary>
    public Sprite Answers =>
        Groups.Line([.. Options.Where(option => option.IsRight).Select(option => option.Look!.Whole)]);

    /// <summary>What the child does in this round, in order. The options add a turn for each right answer.</summary>
    public List<Turn> Turns { get; } = [];

    /// <summary>
    /// What a child who has begun and pauses is asked for, by the place in <see cref="Turns"/> of the move that is due:
    /// the first that is still missing. Unless a scene says it, the kit asks what comes next, or for the others to
    /// find, or repeats the task.
    /// </summary>
    public Func<int, Line>? StillToDo { get; set; }

    internal Progress Progress { get; }

    /// <summary>The green button of this round, if there is one to press.</summary>
    internal HandInButton? GreenButton => HandInButton.Among(Turns, stage.GreenPictures);

    /// <summary>What ends the round with a tap. If all lies rightly, only this can be missing.</summary>
    internal SceneObject? LastTap => Turns is [.., { Right: { Way: null } last }] ? last.Thing : null;

    /// <summary>Varies the host's stock phrases from round to round and from game to game.</summary>
    private int Turn => stage.Scene.Number + Number;

    /// <summary>A further section of this round, which ends in the given signal.</summary>
    public Section Section(string name, Func<ChallengeController, Action>? end = null)
    {
        var section = stage.Script.Section($"round {Number} {name}");
        section.DefaultEnd = end is null ? null : () => end(stage.Game);
        return section;
    }

    /// <summary>
    /// A section that says what a wrong choice is, and points the way back unless the prompt does so right after it.
    /// </summary>
    public Section Correction(Line naming)
    {
        if (stage.Rules.IsCheckUp)
            return Correct;
        var section = Section("wrong answer", game => game.IncorrectAnswerFinished);
        section.Speech.SayLater(() =>
            stage.Rules.isPromptAfterWrongAnswer && stage.Game.PromptsAfterMistakesIn(Number)
                ? naming
                : naming + Lesson.Reminder
        );
        return section;
    }

    /// <summary>Has the prompt say something else while the child is past what it asks for.</summary>
    public void PromptsInstead(Line line, Func<bool> when)
    {
        var other = Section("other prompt", game => Prompt.End ?? game.PromptFinished);
        other.Speech.Say(line);
        otherPrompts.Add(other);
        Prompt.Lead.GoTo(other, when);
    }

    /// <summary>While this green button is lit, every prompt names it last.</summary>
    internal void NamesLast(HandInButton button)
    {
        var press = Section("press green", game => Prompt.End ?? game.PromptFinished);
        press.Speech.Say(Patter.PressGreen);
        foreach (var prompt in otherPrompts.Append(Prompt))
            prompt.Tail.GoTo(press, when: () => !prompt.NamesButton && button.IsLit);
    }

    /// <summary>Makes any object an option of this round. It needs a collider and an option script.</summary>
    public StagedOption Offer(SceneObject thing, Choice choice, bool isRight)
    {
        var option = new StagedOption(thing, choice, isRight, isRight ? Correct : Correction(choice.Naming));
        Options.Add(option);
        Data.optionInfoHolder.Add(option.Record);
        return option;
    }

    /// <summary>
    /// All right answers and enough wrong ones, in an order that is fixed for this round: for options of a scene's own.
    /// </summary>
    public List<Choice> Mixed(int count)
    {
        var dice = new Random(Turn);
        return [.. Lesson.Right.Concat(Lesson.Wrong).Take(count).OrderBy(_ => dice.Next())];
    }

    /// <summary>Runs as the round opens, before the controller starts it.</summary>
    public void Prepare(Action setUp) => preparations.Add(setUp);

    /// <summary>Where a tapped answer goes by itself, if the story does not show it. A child may as well pull it there.</summary>
    public List<SceneObject> AlsoPulledTo { get; } = [];

    /// <summary>Whoever holds an answer, or dreams of it, may be tapped for it.</summary>
    public void AlsoTappedOn(StagedOption option, SceneObject figure) =>
        Prepare(() =>
        {
            var (box, at, other) = (
                option.Object.Require<BoxCollider>(),
                option.Object.Position,
                figure.Picture().Bounds
            );
            var area = box.LocalBounds.Union(new(other.Min - at, other.Max - at));
            (box.Size, box.Offset) = (area.Size, area.Center);
        });

    /// <summary>
    /// Completes what the question shows, as soon as the child has found the answer or has been shown it.
    /// </summary>
    /// <param name="at">
    /// What shows the gap. With it the answer travels there from where it was tapped, and fills it on arrival.
    /// </param>
    public void FillsGap(Action fill, SceneObject? at = null)
    {
        fillings.Add(() => AnswerFlight.Send(this, at, fill));
        Correct.Before.Signal(fillings[^1], "fill the gap");
        if (at is not null)
            AlsoPulledTo.Add(at);
    }

    internal void FillGaps() => fillings.ForEach(fill => fill());

    /// <summary>Has something that other rounds show too come and leave with this one.</summary>
    public void Shows(SceneObject thing) => shared.Add(thing);

    /// <summary>Has an option leave that later rounds use again for a choice of their own.</summary>
    internal void Reuses(SceneObject option)
    {
        reused.Add(option);
        Prepare(() => Restore(option));
    }

    /// <param name="goesOn">It shows what the last round has left on the stage, so nothing fades in.</param>
    internal void Open(bool goesOn)
    {
        foreach (var thing in shared.Prepend(Group))
            if (goesOn)
            {
                thing.Active = true;
                Restore(thing);
            }
            else
            {
                var coming = thing.Appear(ArrivalTime);
                if (BoardsOf(thing).Count > 0)
                    coming.Ease(Ease.OutCubic);
            }
        var answers = Options.ConvertAll(option => option.Object);
        var showsSomething =
            Lesson.Shown.Count > 0
            || Group.GetAllInChildren<SpriteRenderer>().Exists(picture => !answers.Exists(picture.Owner.IsWithin));
        if (showsSomething && Options.TrueForAll(option => option.Choice.Name is null))
            stage.Arrivals.Hold(QuestionTime);
        preparations.ForEach(setUp => setUp());
    }

    /// <summary>A special animation may need what the question was about, which therefore goes only after it.</summary>
    internal void ClosesAfterSpecial()
    {
        if (special is { End: null, RunsOnInto: null })
            special
                .Tail.Signal(() => Close(ChallengeController.AnswerOutTime), "clear the question")
                .Wait(ChallengeController.AnswerOutTime);
    }

    /// <summary>Shows it whole at once, even if it is fading.</summary>
    private static void Restore(SceneObject thing)
    {
        thing.Opacity = 1;
        thing.FadeTo(1, 0);
    }

    internal void Close(double seconds)
    {
        if (Number < stage.Rounds.Count && !Data.keepsOptions)
            foreach (var option in reused)
                option.FadeTo(0, ArrivalTime).After(LastLook);
        if (Stays)
            return;
        foreach (var thing in shared.Prepend(Group))
        {
            var going = thing.FadeTo(0, seconds);
            foreach (var board in BoardsOf(thing))
            {
                board.Sink(seconds);
                going.Ease(Ease.InCubic);
            }
        }
    }

    /// <summary>
    /// Those that come out of the ground and go back into it. What lies on a board of the scene's own would stay behind
    /// in the air.
    /// </summary>
    private static List<BoardPosts> BoardsOf(SceneObject thing) =>
        thing.GetAllInChildren<BoardPosts>().FindAll(posts => !posts.Hangs && posts.Owner.Parent != thing);

    private Action RightAnswerEnd(ChallengeController game) =>
        stage.Rules.IsCheckUp ? game.EECorrectAnswerFinished : game.CorrectAnswerFinished;
}
