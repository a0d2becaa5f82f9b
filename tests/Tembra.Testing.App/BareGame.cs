/*
 * Builds a small playable scene in code and offers tests the moves of a child and a readable
 * record of the outcome. The constructor hands Build to the host's loading step, then lets the
 * test's arrange callback change the scene. Build lays all sections one after another on a single
 * timeline, and signals at their ends drive the controllers. Tests then call Tap or Drop, which
 * wait for the child's turn, and read Heard, Answers and Statuses.
 */
using Tembra.Headless;

namespace Tembra.Testing.App;

/// <summary>
/// A game without art or voice, for testing the rules: three challenges on three options, of which the first is
/// right. Every section lasts a second, and a drag game has a right and a wrong drop zone.
/// </summary>
public sealed class BareGame
{
    public const int Right = 0;
    public const int Wrong = 1;
    public const int Challenges = 3;

    private const int OptionCount = 3;
    private const double SectionLength = 1;

    private readonly TestHost host;
    /// <summary>
    /// Where the next section will start, in seconds. Section alone moves it on, so the order of
    /// the calls to Section is the layout of the timeline.
    /// </summary>
    private double nextSection;

    /// <param name="arrange">Changes the scene before it starts.</param>
    public BareGame(TestHost host, ChallengeController? controller = null, Action<BareGame>? arrange = null)
    {
        this.host = host;
        // Controller and Game have to be set before the scene is loaded, because Build passes them
        // to the rig and takes their methods as signals.
        Controller = controller ?? new ChallengeController();
        Game = new GameController { gameData = Rules };
        host.Load(() =>
        {
            Build();
            // Comes after Build, so the callback finds the cards, zones and challenges in place.
            // It can still set Rules.IsCheckUp, which is read when a feedback section ends.
            arrange?.Invoke(this);
        });
    }

    public GameData Rules { get; } = new() { gameNumber = 7, overrideCorrectIncorrectOptionCount = true };
    public VisualEffetManager Effects { get; } = new() { fadeSpeed = 0.3f, fadeValue = 0.4f };
    public ChallengeController Controller { get; }
    public GameController Game { get; }
    /// <summary>
    /// Null until Build has run, as are the two zones.
    /// </summary>
    public GameRig Rig { get; private set; } = null!;
    public List<SceneObject> Cards { get; } = [];
    public SceneObject RightZone { get; private set; } = null!;
    public SceneObject WrongZone { get; private set; } = null!;

    /// <summary>The sections that have played to their end, such as "question 2" or "wrong 2".</summary>
    public List<string> Heard { get; } = [];

    public GameProgressData Progress => Controller.gameProgressData;

    /// <summary>The answer records, each as "question:result:option".</summary>
    public string Answers =>
        string.Join(
            ' ',
            Progress.queAnsData.Select(answer => $"{answer.Name.Split('_')[1]}:{string.Join(':', answer.Values)}")
        );

    /// <summary>The challenge records, each as "question:status".</summary>
    public string Statuses =>
        string.Join(' ', Progress.oppProgress.Select(c => $"{c.ChallangeID}:{c.ChallengeStatus}"));

    /// <summary>
    /// The status is an empty string as long as the game runs.
    /// </summary>
    public bool IsOver => Progress.gameStatus != "";

    /// <summary>Makes it playable by keyboard; call it while arranging.</summary>
    /// <param name="extras">Other things that the child may use at any time.</param>
    public KeyboardAccessibilityManagerGenericScript AddKeyboard(
        KeyboardAccessibilityManagerGenericScript? manager = null,
        params IReadOnlyList<SceneObject> extras
    )
    {
        // The tags and the key hints depend on IsDragGame, so set that rule before calling this.
        foreach (var card in Cards)
            card.Tag = Rules.IsDragGame ? FocusTags.GameOptionsDD : FocusTags.GameOptionsOS;
        // The list has five entries: one before the challenges, one for each of the three, and one
        // after them. The cards can be reached in the middle three, the extras in all five.
        return KeyboardRig.Add(
            manager ?? new() { SkipsSpentOptions = true, isAnyColliderObjHasDiffScript = true },
            Rules.IsDragGame ? KeyHints.ForDragging : KeyHints.ForChoosing,
            [extras, .. Enumerable.Repeat(Cards.Concat(extras), Challenges), extras]
        );
    }

    /// <summary>
    /// Both conditions are needed: clicks must be allowed, and the timeline must have paused.
    /// </summary>
    public void AwaitTurn() =>
        host.RunUntil(() =>
            StaticGameValues.CanClickGameOptions && Controller.timeLineControllerInstance.isTimelinePaused
        );

    /// <summary>Taps the options one after another, each when it is the child's turn.</summary>
    public void Tap(params int[] options)
    {
        foreach (int option in options)
        {
            // Waits before each tap, since the feedback to the previous one may still be playing.
            AwaitTurn();
            host.Tap(Cards[option]);
        }
    }

    /// <param name="zone">Null lets the option go over nothing.</param>
    public void Drop(int option, SceneObject? zone)
    {
        AwaitTurn();
        // Without a zone the drag ends in the middle of the screen, away from the zones at the top
        // and the cards at the bottom.
        host.Drag(TestHost.PlaceOf(Cards[option]), zone is null ? Screen.Size / 2 : TestHost.PlaceOf(zone));
    }

    public void AwaitChallenge(int challenge) => host.RunUntil(() => Game.currentChallengeId == challenge);

    public void AwaitEnd() => host.RunUntil(() => IsOver, within: 120);

    private void Build()
    {
        // The rig comes first because Section adds its signals to it.
        Rig = new GameRig(AudioClip.Silence("music", 100));
        Rig.Assemble(Game, Controller, Effects);
        (Rules.avatarFront, Rules.avatarSide) = (Thing("Front", new(6.6f, -3.9f)), Thing("Side", new(6.6f, -3.9f)));
        Thing("Host", new(-6.5f, -3.9f)).Add(new HostController());
        (RightZone, WrongZone) = (Thing("Right zone", new(-2, 3)), Thing("Wrong zone", new(2, 3)));
        for (int index = 0; index < OptionCount; index++)
        {
            // Gives x = -3, 0 and 3. Colliders are 1.5 wide, so a gap of 1.5 stays between
            // neighbours and a tap can't hit two cards.
            var card = Thing($"Card {index}", new(3 * (index - 1), -3));
            card.Add(new SortingGroup());
            card.Add(new TransformAnimation());
            card.Add(new InteractionManager());
            Cards.Add(card);
        }

        Section("intro", Controller.IntroFinished);
        // Numbers start at 1, so challenge 1 is at index 0 of the holder.
        for (int challenge = 1; challenge <= Challenges; challenge++)
            Controller.challengeInfoHolder.Add(Challenge(challenge));
        // One intro and three times six sections come before it, so the ending starts at 19 × 1.25
        // = 23.75 seconds.
        Rules.endGameStartTimeOnTimeline = Section("ending", Game.EndGameAnimFinished);
    }

    /// <summary>
    /// Adds six sections in the order question, right, wrong, skip, prompt, special. For challenge
    /// 1 they start at 1.25, 2.5, 3.75, 5, 6.25 and 7.5, and challenge 2 follows at 8.75. Moving a
    /// call to Section moves these times.
    /// </summary>
    private ChallengeDataContainer Challenge(int number)
    {
        double question = Section($"question {number}", Controller.QuestionFinished);
        double right = Section($"right {number}", () => FinishFeedback(Controller.CorrectAnswerFinished));
        double wrong = Section($"wrong {number}", () => FinishFeedback(Controller.IncorrectAnswerFinished));
        double skip = Section($"skip {number}", Controller.SkipAnimFinished);
        // One hidden object for each challenge, shared by the right zone's entries of all three
        // cards.
        var placed = new SceneObject($"Placed {number}") { Active = false };
        placed.Add(new SpriteRenderer());
        // The skip section also serves as the one that shows the answer, so both times are equal.
        return new()
        {
            challangeData = new()
            {
                challangeStartTime = question,
                challangePromptTime = Section($"prompt {number}", Controller.PromptFinished),
                challangeSkiptTime = skip,
                answerTime = skip,
                challengeSpecialAnimTime = Section($"special {number}", Controller.SpecialAnimationFinished),
            },
            optionInfoHolder =
            [
                .. Cards.Select(
                    (card, index) =>
                        new OptionDataContainer
                        {
                            interactionObject = card,
                            interactionOptionData = new()
                            {
                                isCorrect = index == Right,
                                shouldStayVisible = true,
                                interactionTimeOnTimeline = index == Right ? right : wrong,
                            },
                            targetObjData =
                            [
                                new()
                                {
                                    targetObject = RightZone,
                                    isCorrectTarget = index == Right,
                                    spriteObject = placed,
                                    targetObjIntTime = wrong,
                                },
                                new() { targetObject = WrongZone, targetObjIntTime = wrong },
                            ],
                        }
                ),
            ],
        };
    }

    /// <summary>
    /// The rule is looked up when the signal fires, not when the section is built, so a test can
    /// turn the game into a check-up while arranging. In a check-up, right and wrong feedback end
    /// with the same signal.
    /// </summary>
    private void FinishFeedback(Action signal) => (Rules.IsCheckUp ? Controller.EECorrectAnswerFinished : signal)();

    /// <summary>
    /// Returns the start, which the challenge data use as the time to jump to. The name is added to
    /// Heard ahead of the signal for the same moment. The quarter second between sections keeps one
    /// section's end apart from the next one's start: the first ends at 1, the second begins at
    /// 1.25.
    /// </summary>
    private double Section(string name, Action signal)
    {
        double start = nextSection;
        Rig.Signals.Add(start + SectionLength, () => Heard.Add(name)).Add(start + SectionLength, signal);
        nextSection += SectionLength + 0.25;
        return start;
    }

    /// <summary>
    /// Everything gets a sprite and a square collider, which makes it visible to taps and drags.
    /// </summary>
    private static SceneObject Thing(string name, Vector2 position)
    {
        var thing = new SceneObject(name) { Position = position };
        thing.Add(new SpriteRenderer());
        thing.Add(new BoxCollider { Size = new Vector2(1.5f) });
        return thing;
    }
}
