namespace Tembra.App.Framework.Challenges;

// The game's challenges, and everything that can be done to the options of the current one.
public partial class ChallengeController
{
    /// <summary>The name of an option's mark.</summary>
    public const string OptionMark = "Mark";

    /// <summary>A picture below this opacity counts as faded.</summary>
    private const float FadedBelow = 0.9f;

    /// <summary>So quick that a touch is still answered at once, and that nothing comes in looking like a ghost.</summary>
    private const double MarkingTime = 0.12;

    /// <summary>The challenges in order: challenge n is entry n - 1.</summary>
    public List<ChallengeDataContainer> challengeInfoHolder = [];

    // Found beside the controller when it is created.
    public GameController uniGameControllerInstance = null!;
    public ChallengeView uniChallengeViewInstance = null!;
    public TimeLineManager timeLineControllerInstance = null!;
    public VisualEffetManager effectManagerInstance = null!;
    public AudioManager audioManagerInstance = null!;
    public GameProgressData gameProgressData = null!;

    private Wiggler? wiggler;

    public GameData Rules => uniGameControllerInstance.gameData;

    /// <summary>
    /// The current challenge, counted from 1; 0 during the intro, and while the scene is being built.
    /// </summary>
    public int ChallengeId => uniGameControllerInstance?.currentChallengeId ?? 0;

    public ChallengeDataContainer Challenge => challengeInfoHolder[ChallengeId - 1];
    public ChallangeData Times => Challenge.challangeData;

    /// <summary>The options of the current challenge; none during the intro.</summary>
    public IReadOnlyList<OptionDataContainer> Options =>
        ChallengeId > 0 && ChallengeId <= challengeInfoHolder.Count ? Challenge.optionInfoHolder : [];

    /// <summary>The seconds that the game's fades take.</summary>
    protected float FadeSpeed => effectManagerInstance.fadeSpeed;

    /// <summary>Wiggles objects once or without end, and stops them again.</summary>
    public Wiggler Wiggles => wiggler ??= new Wiggler(this);

    protected override void OnCreate()
    {
        uniGameControllerInstance = Owner.Require<GameController>();
        uniChallengeViewInstance = Owner.Require<ChallengeView>();
        timeLineControllerInstance = Owner.Require<TimeLineManager>();
        effectManagerInstance = Owner.Require<VisualEffetManager>();
        audioManagerInstance = Owner.Require<AudioManager>();
        gameProgressData = Owner.Require<GameProgressData>();
    }

    public SceneObject OptionObject(int index) => Options[index].interactionObject;

    /// <summary>Readies every option for the challenge that is about to start.</summary>
    public virtual void UpdateInteractionOptionData()
    {
        for (int index = 0; index < Options.Count; index++)
            SetUpOption(Options[index], index);
        ManageOptionColliderActivation(true);
    }

    protected virtual void SetUpOption(OptionDataContainer option, int index)
    {
        var data = option.interactionOptionData;
        if (option.interactionObject.Get<InteractionManager>() is { } input)
        {
            input.AbandonDrag();
            if (data.optionId >= 0)
                input.sequanceId = index;
        }
        if (data.optionSprite is not null && PictureOf(option) is { } picture)
            picture.Sprite = data.optionSprite;
    }

    /// <summary>The renderer that shows an option's sprite.</summary>
    protected virtual SpriteRenderer? PictureOf(OptionDataContainer option) =>
        option.interactionObject.Get<SpriteRenderer>();

    public void ManageOptionColliderActivation(bool isColliderActive)
    {
        foreach (var option in Options)
            if (option.interactionObject.IsAlive() && option.interactionObject.Get<Collider>() is { } collider)
                collider.Enabled = isColliderActive;
    }

    public void ResetInteractionOptionTapValue()
    {
        foreach (var option in Options)
            option.tappedOnce = false;
    }

    /// <summary>Fades a picture to an opacity, by default over the game's fade time.</summary>
    public void Fade(SpriteRenderer? picture, float alpha, double? seconds = null)
    {
        if (picture.IsAlive())
            StartRoutine(() => VisualEffetManager.FadeSprite(picture, seconds ?? FadeSpeed, alpha));
    }

    /// <summary>Fades an object's own picture to an opacity, by default over the game's fade time.</summary>
    public void Fade(SceneObject? target, float alpha, double? seconds = null) =>
        Fade(target.IsAlive() ? target.Get<SpriteRenderer>() : null, alpha, seconds);

    public void FadeEach(IEnumerable<SpriteRenderer> pictures, float alpha, double? seconds = null)
    {
        foreach (var picture in pictures)
            Fade(picture, alpha, seconds);
    }

    public void FadeEach(IEnumerable<SceneObject> things, float alpha, double? seconds = null)
    {
        foreach (var thing in things)
            Fade(thing, alpha, seconds);
    }

    public virtual void FadeOutOptionSprites(OptionDataContainer option, double duration, float targetAlpha)
    {
        if (!Rules.optionHasMultipleSprites)
            Fade(option.interactionObject, targetAlpha, duration);
        else
            foreach (var picture in option.FadingSprites())
                Fade(picture, targetAlpha, duration);
    }

    public void FadeInOptionSprites(OptionDataContainer option)
    {
        foreach (var picture in PicturesToBringBack(option).Where(IsFaded))
            Fade(picture, 1, MarkingTime);
    }

    public void FadeInAllOptionSprites()
    {
        foreach (var option in Options)
            FadeInOptionSprites(option);
    }

    /// <summary>Brings the right options back into view, whatever has faded them.</summary>
    public void ShowRightOptions()
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
            FadeInOptionSprites(option);
    }

    public void FadeAllOptions(double duration) => FadeOptions(_ => true, duration, 0);

    public void FadeOtherOptions(int optionIndex)
    {
        if (effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(option => option != Options[optionIndex], FadeSpeed, effectManagerInstance.fadeValue);
    }

    public void FadeWrongOptions(bool wasCorrect)
    {
        if (wasCorrect && effectManagerInstance.shouldWrongOptionsFadesAfterCorrectAnswer)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, Math.Max(PlayRules.LeavesWrongAt, OthersBesideAnswer));
    }

    public void FadeOptions(Func<OptionDataContainer, bool> which, double duration, float targetAlpha)
    {
        foreach (var option in Options.Where(which))
            FadeOutOptionSprites(option, duration, targetAlpha);
    }

    /// <summary>What shows that an option was found, or chosen: a part of it, or of what holds it.</summary>
    protected static SceneObject? MarkOf(OptionDataContainer option) =>
        option.interactionObject.Child(OptionMark) ?? option.interactionObject.Parent?.Child(OptionMark);

    protected static void ShowMark(OptionDataContainer option, bool isShown = true) =>
        MarkOf(option)?.SwitchSoftly(isShown, MarkingTime);

    protected void HideMarks(Func<OptionDataContainer, bool> which)
    {
        foreach (var option in Options.Where(which))
            ShowMark(option, false);
    }

    /// <summary>Eases an object to a size.</summary>
    protected void Resize(SceneObject thing, float scale, double seconds) =>
        StartRoutine(() => VisualEffetManager.ScaleObject(thing, seconds, scale, scale));

    protected void ResizeOptions(float scale, double seconds)
    {
        foreach (var option in Options)
            Resize(option.interactionObject, scale, seconds);
    }

    /// <summary>
    /// A signal for timelines: takes any tint off the options, in a game that shows them again after a mistake.
    /// </summary>
    public void MakeColourNormal()
    {
        if (!effectManagerInstance.shouldWrongAnswerFade)
            return;
        foreach (var option in Options)
            option.interactionObject.Get<SpriteRenderer>()?.Color = Color.White;
    }

    /// <summary>Makes the options opaque at once, in a game whose effects can leave them faded.</summary>
    public void ShowSpriteImmediately()
    {
        if (effectManagerInstance.CanLeaveOptionsFaded)
            ShowSpriteImmediately(0);
    }

    public void ShowSpriteImmediately(double duration)
    {
        foreach (var picture in Options.SelectMany(PicturesToBringBack))
            Fade(picture, 1, duration);
    }

    private IEnumerable<SpriteRenderer> PicturesToBringBack(OptionDataContainer option) =>
        !Rules.optionHasMultipleSprites && option.interactionObject.Get<SpriteRenderer>() is { } own && IsFaded(own)
            ? [own]
            : option.FadingSprites();

    private static bool IsFaded(SpriteRenderer picture) => picture.Color.A < FadedBelow;
}
