using Tembra.App.Avatars;

namespace Tembra.Games.Named.Welcome;

/// <summary>A child's first game: open a present, catch the stars, choose a hat to keep, and tap a door.</summary>
public sealed class Welcome_To_Tembra_ChallengerController : ChallengeController
{
    public const int PresentRound = 1;
    public const int StarRound = 2;
    public const int HatRound = 3;
    public const int DoorRound = 4;
    public const float StarScale = 1.3f;
    public const string HandOut = "PH_OUT";

    private const int OnAvatar = 0;
    private const int Elsewhere = 1;

    // In seconds.
    private const double LandingTime = 0.4;
    private const double ArrivalCheer = 2.5;
    private const double StarPause = 1;
    private const double FadeOutTime = 0.3;

    /// <summary>The figures that show the look.</summary>
    public required AvatarCustomization[] avatars;

    /// <summary>Puts on the hat that the avatar wears, as soon as one has been chosen.</summary>
    public required WelcomeToTembraZuvoController zuvo;
    public required SceneObject avatarFront;
    public required SceneObject avatarSideRight;
    public required ParticleEmitter sparkle;

    /// <summary>By target: for the hat that reaches the avatar, and for the other.</summary>
    public required ParticleEmitter[] opp3Sparkles;
    public required SceneObject pinkHand;
    public required SceneObject opp4HandRefPosition;

    private int masterStyleID = WelcomeHat.All[0].StyleId;

    /// <summary>When the time-out began to count. Prompts and touches do not restart it; a wrong answer does.</summary>
    private double limitBegan;

    private bool hasAsked;

    private static AvatarDataObject avatarDataObj => AvatarDataObject.AvatarData2;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { RefreshesOptionsAfterCorrect = false };

    private bool UsesPinkHand => ChallengeId is PresentRound or DoorRound;

    public override void IntroFinished() =>
        Run(async () =>
        {
            PauseTimeline();
            await WaitForSecondAsync(LandingTime);
            AvatarSizeNormal();
            await WaitForSecondAsync(ArrivalCheer);
            base.IntroFinished();
        });

    protected override void OnChallengeStarting(int challenge)
    {
        hasAsked = false;
        if (challenge == DoorRound)
            pinkHand.Position = opp4HandRefPosition.Position;
        else if (challenge == HatRound)
            Rules.totalCorrectOptionsInEachChallenge = 1;
    }

    public override void QuestionFinished()
    {
        if (!hasAsked)
            (hasAsked, limitBegan) = (true, Clock.Time);
        base.QuestionFinished();
    }

    protected override void OnMistakeExplained(int challenge) => limitBegan = Clock.Time;

    protected override void OnLost(int challenge)
    {
        correctAnsGivenForCurrentChallenge = Rules.totalCorrectOptionsInEachChallenge;
        if (UsesPinkHand)
            DismissHand();
        else if (challenge == HatRound)
            ChooseHat(0);
    }

    /// <summary>What the child has left flies to its place, one thing after another.</summary>
    protected override async Task ShowAnswer()
    {
        if (UsesPinkHand)
        {
            await base.ShowAnswer();
            return;
        }
        foreach (var (index, option) in Options.Index().Where(entry => !entry.Item.tappedOnce).ToList())
        {
            option.tappedOnce = true;
            if (ChallengeId == StarRound && option.IsCorrect)
                Still(option.interactionObject);
            var isThere = false;
            CallMoveToFunction(
                index,
                moveWithScalingObj: ChallengeId != HatRound,
                option.IsCorrect,
                () => isThere = true
            );
            await Wait.Until(() => isThere);
        }
    }

    /// <summary>The avatar keeps the way it faces.</summary>
    public void AvatarSizeNormal() => avatarSideRight.Scale = new Vector2(Math.Sign(avatarSideRight.Scale.X), 1);

    public void StartfadeOut(SpriteRenderer SpriteTofade) => Fade(SpriteTofade, 0, FadeOutTime);

    /// <summary>Puts each star in its place in the sky. The round's last option is no star.</summary>
    public void Opp2StarResize()
    {
        foreach (var star in challengeInfoHolder[StarRound - 1].optionInfoHolder.SkipLast(1))
            (star.interactionObject.LocalPosition, star.interactionObject.Scale) = (Vector2.Zero, new(StarScale));
    }

    /// <summary>Shows a hat on the figures, even where no child plays whose look could take it.</summary>
    public void SetAvatarHelmet(int sequenceid)
    {
        Array.ForEach(avatars, avatar => avatar.PreviewHat(WelcomeHat.All[sequenceid].Hairdo));
        zuvo.Enabled = true;
    }

    /// <summary>Flies an option to the first target that is right for it, if it has one.</summary>
    public void CallMoveToFunction(int SequenceId, bool moveWithScalingObj, bool isCorrectanswer, Action? then = null)
    {
        var (option, isHat) = (Options[SequenceId], ChallengeId == HatRound);
        var place = Array.FindIndex(option.targetObjData, target => target.isCorrectTarget);
        if (option.targetObjData.ElementAtOrDefault(place)?.targetObject is not { } zone)
        {
            then?.Invoke();
            return;
        }
        TransformAnimation.Fly(option.interactionObject, zone.Position, moveWithScalingObj, Arrive);

        void Arrive(SceneObject flown)
        {
            if (isHat)
            {
                opp3Sparkles[place].Play();
                flown.Active = false;
                if (isCorrectanswer)
                    PutOn(WelcomeHat.All[SequenceId]);
                else
                    zone.Active = true;
            }
            then?.Invoke();
        }
    }

    /// <summary>Writes the chosen hat into the playing child's look.</summary>
    public void AttachStyleItems_OnClick()
    {
        if (
            dataController?.play_child_avatar is null
            || dataController.masterAvatarCollection?.getMasterAvatarStyle(masterStyleID) is not { } style
        )
            return;
        avatarDataObj.SetAvatarObj(style, style.masterAvatarSubStyle.FirstOrDefault());
        UpdateAvatarStanding();
    }

    /// <summary>The store runs the save, so that one which fails after the game has closed is still queued.</summary>
    public void SaveAvatarItemSelectedData()
    {
        if (dataController is { play_child_id_login: > 0 and var childId, explore_game_mode: false } store)
            store.Run(async () => OnSetAvatar(await AvatarSaving.Save(avatarDataObj, childId)));
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (TembraGameController.Instance.IsAlive())
            TembraGameController.Instance.justPlayedWelcomeToTembraGame = true;
    }

    protected override void OnUpdate()
    {
        if (!IsWaiting)
            return;
        if (Clock.Time - limitBegan > Rules.maxDurationForChallenge)
            TimeOut();
        else if (IdleTime > Rules.firstPromptDuration)
            PromptIdleChild();
    }

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge == PresentRound)
            sparkle.PlayAt(answer.Object.Position);
        else if (answer.Challenge == StarRound)
        {
            Still(answer.Object);
            avatarFront.Require<AvatarController>().PlayAnimation(StageCharacter.Celebration);
        }
    }

    /// <summary>
    /// A right answer does not turn the avatar here: the scene has it cheer when there is something to see.
    /// </summary>
    public override void Celebrate() { }

    /// <summary>
    /// The next star can be caught while one still waits to fly, and while a reminder is still being spoken.
    /// </summary>
    protected override async Task FollowUp(Answer answer)
    {
        if (!answer.IsCorrect || answer.Challenge != StarRound || HasAllCorrectAnswers)
        {
            await base.FollowUp(answer);
            return;
        }
        WaitForAnswer();
        await WaitForSecondAsync(FeedbackDelay + StarPause);
        CallMoveToFunction(answer.Index, moveWithScalingObj: true, isCorrectanswer: true);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect && UsesPinkHand)
            DismissHand();
        else if (answer is { IsCorrect: true, Challenge: HatRound })
        {
            ChooseHat(answer.Index);
            foreach (var (index, hat) in Options.Index())
                CallMoveToFunction(index, moveWithScalingObj: false, hat.IsCorrect);
        }
        else if (answer.IsCorrect)
        {
            await WaitForSecondAsync(StarPause);
            CallMoveToFunction(answer.Index, moveWithScalingObj: true, isCorrectanswer: true);
        }
        await base.PlayFeedback(answer);
    }

    private static void OnSetAvatar(ChildAvatar? saved)
    {
        if (saved is null)
            uiController?.GoToNoInternetState(NoInternetState.UserType.Child);
    }

    private static void Still(SceneObject star)
    {
        var bobbing = star.Parent!.Require<Animator>();
        bobbing.Reset();
        bobbing.Enabled = false;
        star.GetInChildren<ParticleEmitter>(includeInactive: true)!.Stop();
    }

    private void DismissHand() => pinkHand.Require<Animator>().SetTrigger(HandOut);

    /// <summary>
    /// Leaves each hat one target: the avatar for the chosen one, and the second place for the other.
    /// </summary>
    private void ChooseHat(int chosen)
    {
        foreach (var (index, hat) in Options.Index())
        {
            hat.interactionOptionData.isCorrect = index == chosen;
            hat.targetObjData[index == chosen ? Elsewhere : OnAvatar].isCorrectTarget = false;
        }
    }

    private void PutOn(WelcomeHat hat)
    {
        masterStyleID = hat.StyleId;
        AttachStyleItems_OnClick();
        KeepLook();
    }

    /// <summary>From now on the hat is the child's, even if she is called away before the ending.</summary>
    private static void KeepLook()
    {
        if (dataController is not { play_child_id_login: > 0 and var childId, explore_game_mode: false } store)
            return;
        var queue = store.transactionControllerAvatar;
        queue.AddAndSave(avatarDataObj.ToRecord(childId, store.masterAvatarCollection ?? new()));
        queue.FlushData();
    }

    private void UpdateAvatarStanding() => Array.ForEach(avatars, avatar => avatar.UpdateAvatar());
}
