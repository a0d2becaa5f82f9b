/*
 * Runs a sharing game in which objects are dragged onto two children and the green button hands
 * the result in. Each release goes through CheckForDDCorrectAnswer, which notes in owners which
 * child has the object and in Carrier.isRight whether that is right; the button wakes once
 * something is given and dims when nothing is. A tap goes through CheckForCorrectAnswer, and
 * IsSolved decides from one of those two records, depending on the challenge. OnChallengeStarting
 * has to run before the first drop, because it stores the home positions that stray drops and
 * OnWrong send objects back to.
 */
namespace Tembra.Games.Challenge.Game564;

/// <summary>
/// Objects are dropped on two children, and the green button hands the sharing in. A wrong one starts over.
/// </summary>
public sealed class Override_Game_564_ChallengeController : HandInController
{
    public const int BunchesChallenge = 2;
    public const int WearingChallenge = 3;

    private const int LastChallenge = 5;
    private const float Dimmed = 0.5f;
    private const double FlashTime = 0.2;
    private const double SmileTime = 0.5;

    public required SharingChildren children;
    public required FigureMaterial AvatarSprites;

    /// <summary>By challenge. The green button is each challenge's last option, and has no entry.</summary>
    public required BoolCarrier[] boolCarrier;
    public required SceneObject greenButton;

    /// <summary>By challenge and object: the place among its targets of the child who has it.</summary>
    private readonly Dictionary<int, int>[] owners =
    [
        [],
        [],
        [],
        [],
        [],
    ];
    private Vector2[] initialPosin = [];
    /// <summary>
    /// The pick areas as they were before Reach first changed them, so that each new size is worked
    /// out from the original and not from an area already enlarged.
    /// </summary>
    private readonly Dictionary<SceneObject, Bounds> areas = [];
    private Routine? waking;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            TimesOut = false,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
            RefreshesOptionsAfterCorrect = false,
            JudgesEveryRelease = true,
        };

    /// <summary>
    /// ChallengeId counts from 1, the array from 0.
    /// </summary>
    private BoolCarrier Carrier => boolCarrier[ChallengeId - 1];
    private bool correctCheck => Carrier.isRight.All(isRight => isRight);
    private Dictionary<int, int> Owners => owners[ChallengeId - 1];
    /// <summary>
    /// How many objects the first and the second target have, in that order. An object on the
    /// blanket has no entry in Owners and counts for neither.
    /// </summary>
    private int[] objEachChildrenHave =>
        [Owners.Values.Count(child => child == 0), Owners.Values.Count(child => child == 1)];
    /// <summary>
    /// The green button, as the last option, is left out, so a place in this list is also the
    /// object's place in isRight, finalScale and initialPosin.
    /// </summary>
    private IEnumerable<SceneObject> Objects => Options.SkipLast(1).Select(option => option.interactionObject);

    /// <summary>Nothing is left to give: the sharing can only be handed in.</summary>
    public bool HasGivenAll => Owners.Count == Carrier.isRight.Length;

    public bool HasGivenSome => Owners.Count > 0;

    public static bool SharesEqually(int challenge) => challenge is 1 or 4;

    public void ChildHandUp() => children.RaiseHands(ChallengeId);

    public void ChildHandDown() => children.LowerHands(ChallengeId);

    public void ChildSmile() => children.ChildAnimationPlay(SharingChildren.Smile(ChallengeId));

    public void FadeAvatar(bool fadeout) => FigureMaterial.Fade(this, fadeout, AvatarSprites);

    public void FadeInAllOptions() =>
        FadeEach(ChallengeId == BunchesChallenge ? Objects.SelectMany(bunch => bunch.Children) : Objects, 1);

    public void EndGameAnimationPlay() => FadeOutGreenButton();

    public void FadeInGreenButton() =>
        waking = Run(async () =>
        {
            Fade(greenButton, 1);
            await WaitForSecondAsync(FadeSpeed);
            // Read only after the wait, so a challenge that is completed during the fade leaves
            // the button untappable.
            greenButton.Require<Collider>().Enabled = !challengeCompleted;
        });

    /// <summary>The objects that a child was given in a challenge.</summary>
    public IEnumerable<int> GivenTo(int child, int challenge) =>
        owners[challenge - 1].Where(entry => entry.Value == child).Select(entry => entry.Key).Order();

    public void FadeOutGreenButton() => PutAwayGreenButton(Dimmed);

    public void GreenButtonEffect() =>
        Run(async () =>
        {
            greenButton.Part(Controls.GreenButtonPressed.Name).Active = true;
            await WaitForSecondAsync(FlashTime);
            greenButton.Part(Controls.GreenButtonPressed.Name).Active = false;
        });

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var answer = DropAnswer(sequenceId, collidingObj);
        Carrier.isRight[sequenceId] = answer.IsCorrect;
        // The old owner is struck out before the new target is looked at, so an object that lands
        // on no child stops counting for the one who had it.
        Owners.Remove(sequenceId);
        if (answer.Target is not { } child)
        {
            // What is taken off a table goes back to the blanket, wherever it falls.
            (effectManagerInstance.initialObjPos, effectManagerInstance.initialObjScale) = (
                initialPosin[sequenceId],
                Vector2.One
            );
            // The object goes back to full size, so its pick area returns to the one for scale 1.
            Reach(optionObj, 1);
            ShowButton();
            SendHome(optionObj, reopenInput: true);
            return;
        }
        Owners[sequenceId] = answer.Option.IndexOfTarget(collidingObj);
        ShowButton();
        children.RaiseHands(ChallengeId, collidingObj);
        ScaleAnswers(optionObj, Carrier.finalScale[sequenceId]);
        PauseTimeline();
        // Input is accepted again only in the callback, once the object has landed and its layer
        // is reset.
        TransformAnimation.Fly(
            optionObj,
            child.spriteObject!.Position,
            withScaling: false,
            placed =>
            {
                effectManagerInstance.ResetLayerOfOption(placed);
                AcceptOptionInput();
            }
        );
    }

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            timeLineControllerInstance.Pause();
            // Drags still under way are given up first, so that no object is in the hand while
            // others are swapped for their set figures or sent home.
            foreach (var thing in Objects)
                thing.Require<InteractionManager>().AbandonDrag();
            // For a right sharing, the set figures, the dimmed button and the smile come first,
            // and the base class gets the tap half a second later. A wrong one goes to it at once.
            if (IsCorrectTap(itemSeqId))
            {
                InternalObjActivate();
                FadeOutGreenButton();
                ChildSmile();
                await WaitForSecondAsync(SmileTime);
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void OnQuestionAsked(int challenge) => greenButton.Require<ObjPulse>().StopPulsing();

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        // The collider is on only while the button is awake, so a dim button is not made to pulse.
        if (greenButton.Require<Collider>().Enabled)
            greenButton.Require<ObjPulse>().StartPulsing();
    }

    protected override void OnMistakeExplained(int challenge)
    {
        ManageOptionColliderActivation(true);
        // Comes last so that the button's collider follows what has been given, whatever the line
        // before did to it.
        ShowButton();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        PutAwayGreenButton(0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        initialPosin = [.. Objects.Select(thing => thing.LocalPosition)];
        // Only the current challenge's entries are cleared, so GivenTo can still tell who had what
        // in earlier ones.
        Owners.Clear();
    }

    /// <summary>
    /// In challenges 1 and 4 only the counts matter, not which object went where: 3 and 3 is
    /// solved, 3 and 2 is not, and 0 and 0 fails because the first count must be above zero. In the
    /// others, each object must be with its right child.
    /// </summary>
    protected override bool IsSolved =>
        SharesEqually(ChallengeId)
            ? objEachChildrenHave is [> 0 and var first, var second] && first == second
            : correctCheck;

    protected override void OnCorrect(Answer answer) => PlayRewardAt(greenButton.Position);

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void OnWrong(Answer answer)
    {
        // In challenges 3 and 5 the hands stay up after a wrong sharing. SharingChildren remembers
        // that, so the next drop does not raise them a second time.
        if (ChallengeId is not (WearingChallenge or LastChallenge))
            ChildHandDown();
        ResetAllObjPositions();
        ResetBoolCarrier();
        // Owners is empty by now, so this dims the button; before the reset it would have woken
        // it.
        ShowButton();
    }

    protected override void ReactToWrongAnswer() { }

    protected override double UnsolvedTime => Options[ansId].targetObjData[0].targetObjIntTime;

    /// <summary>The button has nothing more to hand in, and stays dim.</summary>
    protected override void OnLost(int challenge) => Options[^1].tappedOnce = true;

    /// <summary>Both children get what they should have.</summary>
    protected override async Task ShowAnswer()
    {
        children.RaiseHands(ChallengeId);
        foreach (var (thing, scale) in Options.SkipLast(1).Zip(Carrier.finalScale))
        {
            var place = thing.targetObjData.First(child => child.isCorrectTarget).spriteObject!;
            MoveAnswer(thing.interactionObject, place.LocalPosition);
            ScaleAnswers(thing.interactionObject, scale);
        }
        // The moves and scalings all run side by side for FadeSpeed, so the swap to the set
        // figures waits until the objects have arrived.
        await WaitForSecondAsync(FadeSpeed);
        InternalObjActivate();
        ChildSmile();
    }

    /// <summary>
    /// The friends keep their last toys. The first option lists everything that belongs to its challenge.
    /// </summary>
    protected override void FadeCorrectOptions()
    {
        if (ChallengeId != LastChallenge)
            FadeEach(Options[0].FadingSprites(), 0);
    }

    protected override void OnChallengeEnding(int challenge) => ChildHandDown();

    private void InternalObjActivate()
    {
        foreach (var (thing, shown) in Objects.Zip(Carrier.targetObj))
            (thing.Active, shown.Active) = (false, true);
        if (ChallengeId != BunchesChallenge)
            return;
        // A bunch is shown through its children, so these are swapped too, without any fade time:
        // those of the dragged bunch vanish as those at the right target appear.
        foreach (var option in Options.SkipLast(1))
        {
            FadeEach(option.interactionObject.Children, 0, seconds: 0);
            var landed = option.targetObjData.First(child => child.isCorrectTarget).spriteObject!;
            landed.Active = true;
            FadeEach(landed.Children, 1, seconds: 0);
        }
    }

    private void ResetAllObjPositions()
    {
        foreach (var (thing, home) in Objects.Zip(initialPosin))
        {
            MoveAnswer(thing, home);
            ScaleAnswers(thing, Vector2.One);
        }
        Owners.Clear();
    }

    private void ResetBoolCarrier() => Array.Clear(Carrier.isRight);

    private void ScaleAnswers(SceneObject thing, Vector2 scale)
    {
        Reach(thing, scale.X);
        StartRoutine(() => VisualEffetManager.ScaleObject(thing, FadeSpeed, scale.X, scale.Y));
    }

    /// <summary>
    /// What is small on a table is still as easy to take. Its area grows to the left, where the thing beside it lies
    /// on top, and so covers none.
    /// </summary>
    private void Reach(SceneObject thing, float scale)
    {
        var area = thing.Require<BoxCollider>();
        if (!areas.TryGetValue(thing, out var own))
            areas[thing] = own = area.LocalBounds;
        // The area shrinks with its object, so the smallest size is divided by the scale: at half
        // scale it must be twice as large in local units. Moving the centre by half the surplus
        // keeps the right and lower edges where they were; 0.6 more width, for example, moves it
        // 0.3 to the left.
        var more = Vector2.Max(Vector2.Zero, new Vector2(Scenery.SmallestTarget / scale) - own.Size);
        (area.Size, area.Offset) = (own.Size + more, own.Center + new Vector2(-more.X, more.Y) / 2);
    }

    /// <summary>
    /// Each step blends from the place reached so far, not from the start, so the thing runs ahead
    /// of part and is exactly at its goal when part is 1.
    /// </summary>
    private void MoveAnswer(SceneObject thing, Vector2 position) =>
        StartRoutine(() =>
            VisualEffetManager.Blend(
                thing,
                FadeSpeed,
                part => thing.LocalPosition = Vector2.Lerp(thing.LocalPosition, position, part)
            )
        );

    private void ShowButton()
    {
        if (HasGivenSome)
            FadeInGreenButton();
        else
            FadeOutGreenButton();
    }

    private void PutAwayGreenButton(float alpha)
    {
        // The fade-in has to be stopped first, since its last step would turn the collider on
        // again after it is turned off here.
        waking?.Stop();
        Fade(greenButton, alpha);
        greenButton.Require<Collider>().Enabled = false;
    }
}
