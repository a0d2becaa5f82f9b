namespace Tembra.Games.Guided.Sets.PageIntros;

/// <summary>
/// A card game that opens with pages, which the child turns with an arrow. The pages' times lie in fields of the
/// first two challenges that these do not use otherwise.
/// </summary>
public abstract class PageIntroController : GuidedController
{
    public bool notIntroFinished = true;

    /// <summary>How many pages have been turned.</summary>
    public int count;

    /// <summary>Seconds without a touch after which a waiting page asks again.</summary>
    public float timer = 15;

    public required Collider Arrow;

    /// <summary>Takes taps on the host, once the intro is over.</summary>
    public required Collider qaroWindow;

    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
        };

    protected override bool HasActivity => notIntroFinished && Arrow.Enabled;
    protected override double PromptDelay => notIntroFinished ? timer : base.PromptDelay;

    protected override void OnStart()
    {
        qaroWindow.Enabled = Arrow.Enabled = false;
        base.OnStart();
    }

    /// <summary>A page has been told, and waits for the arrow.</summary>
    public void NextPage()
    {
        Arrow.Enabled = true;
        PauseTimeline();
        ShowFrontAvatar();
        WaitForAnswer();
    }

    public void PlayIntroPrompt()
    {
        Arrow.Enabled = false;
        var times = challengeInfoHolder[1].challangeData;
        JumpToSpecificTime(
            count switch
            {
                0 => times.challangeSkiptTime,
                1 => times.challangeAutoCompleteTime,
                _ => times.challengeSpecialAnimTime,
            }
        );
    }

    public override void PlayMessagePrompt()
    {
        if (notIntroFinished)
            PlayIntroPrompt();
        else
            base.PlayMessagePrompt();
    }

    public void LoadNextPage()
    {
        if (!Arrow.Enabled)
            return;
        // The clock stands still until the page has been told, so that no prompt cuts a long page short.
        Arrow.Enabled = false;
        CloseOptions();
        var times = challengeInfoHolder[0].challangeData;
        hostTouchCount = 0;
        JumpToSpecificTime(
            ++count switch
            {
                1 => times.challangeFailedPromptTime,
                2 => times.challangeSkiptTime,
                _ => times.challangeAutoCompleteTime,
            }
        );
    }

    public void UpdateInactivityTime() => StaticGameValues.StampTouch();

    public override void IntroFinished()
    {
        qaroWindow.Enabled = true;
        notIntroFinished = false;
        CloseOptions();
        base.IntroFinished();
    }
}

/// <summary>The script of the options and, with <see cref="Arrow"/> set, of the arrow that turns the page.</summary>
public abstract class PageArrow<TGame> : GameOption<TGame>
    where TGame : PageIntroController
{
    public bool Arrow
    {
        init => instead = value ? game => game.LoadNextPage() : null;
    }
}
