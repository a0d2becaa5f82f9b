using Tembra.Art.Sound;

namespace Tembra.App.Framework.Stars;

/// <summary>
/// Opens and closes a scene with a circle wipe, and after a game flies the child's new star into its slot.
/// </summary>
public sealed class StarProgressionManager : Component
{
    public const int totalStarsCount = 3;

    private const float FullWipe = 3500;
    private const double WipeCheckInterval = 0.6;

    public required CircleWipe blackMask;

    /// <summary>The seconds of a wipe.</summary>
    public float maskFadeInTimer = 1.5f;

    /// <summary>The star that the child wins; none in a scene that only uses the wipes.</summary>
    public FlyingStar? GoldenStarObject;

    // The sounds of the star as it rises, and as it lands in its slot.
    public AudioClip starStingerClip = Sounds.Fanfare;
    public AudioClip starShineClip = Sounds.Star;

    /// <summary>The slot that this game's star goes to.</summary>
    public int gameIndex;

    private StarSet? starSet;
    private Routine? wipe;
    private bool isFadeOutComplete;

    protected override void OnCreate()
    {
        if (World.Find<GameController>() is not null)
            GameController.ResetStaticGameValues();
        overlayController?.HideText();
        blackMask.Size = FullWipe;
    }

    protected override void OnEnable() => StarSetInstantiator.StarSetInstantiatedDelegate += SetStarSetAtStart;

    protected override void OnDisable() => StarSetInstantiator.StarSetInstantiatedDelegate -= SetStarSetAtStart;

    protected override void OnStart()
    {
        if (World.FindByTag(GameTags.HeaderPanel) is null)
            SetStarSetAtStart(isInvokedByDecouplingAssetManager: false);
    }

    /// <param name="isInvokedByDecouplingAssetManager">
    /// The scene has an avatar, which opens the wipe once it is dressed.
    /// </param>
    public void SetStarSetAtStart(bool isInvokedByDecouplingAssetManager)
    {
        starSet = World.FindByTag(GameTags.StarSet)?.Get<StarSet>();
        gameIndex = PlayContext.RewardCounter is { } won
            ? (won is >= 0 and < totalStarsCount ? won : 0)
            : (World.Find<GameController>()?.gameData.gameNumber ?? 0) % totalStarsCount;
        for (int slot = 0; slot < gameIndex; slot++)
            UpdateStar(slot);
        if (!isInvokedByDecouplingAssetManager)
            StartCircleWipeOutAnimation();
    }

    public void StartCircleWipeOutAnimation() => StartFadeInTransition();

    /// <summary>Opens the wipe.</summary>
    public void StartFadeInTransition() => StartWipe(StartFadeIn);

    /// <summary>Closes the wipe.</summary>
    /// <param name="isFadeForCameraTransition">
    /// The scene only changes its view: no night sky shows, and no star follows.
    /// </param>
    public void StartFadeOutTransition(bool isFadeForCameraTransition) =>
        StartWipe(async () =>
        {
            await StartFadeOut(showSky: !isFadeForCameraTransition);
            isFadeOutComplete |= !isFadeForCameraTransition;
        });

    public void StartStarSequence()
    {
        BackgroundMusic.SetLevel(1);
        StartFadeOutTransition(isFadeForCameraTransition: false);
        StartRoutine(AwardStar);
    }

    public void WelcomeToTembraEndSequence() => StartWipe(StartFadeOutWelcomeToTembra);

    public void UpdateStar(int starId) => starSet?.ShowWon(starId);

    /// <summary>Plays a clip once in the music's place.</summary>
    public static void PlayAudioClip(AudioClip clip)
    {
        if (BackgroundMusic.Source is not { } music)
            return;
        music.Loop = false;
        music.Play(clip);
    }

    private async Task AwardStar()
    {
        const double restAfterLanding = 1.65;

        // Off at once: a reminder that began under the closing wipe would stop the clock that the wipe runs on.
        // But the exit of a child who has already timed out may go ahead until the wipe has closed.
        var watch = World.Find<GameInactivityController>();
        watch?.isInactivityActivated = false;
        if (watch is { isUserTimeout: false })
            watch.StopInactivityTimer(shouldCallResumeDelegate: false);
        while (!isFadeOutComplete)
            await Delay(WipeCheckInterval);
        watch?.StopInactivityTimer(shouldCallResumeDelegate: false);

        if (GoldenStarObject is { } star && starSet is not null)
        {
            starSet.TakeCentreStage();
            PlayAudioClip(starStingerClip);
            await star.Rise();
            await star.FlyInto(starSet.gameStarContainer[gameIndex]);
            PlayAudioClip(starShineClip);
            UpdateStar(gameIndex);
            starSet.Cheer(gameIndex);
            await Delay(restAfterLanding);
        }
        Shell.KeepAwake(false);
        GameExit.WithResult();
    }

    private void StartWipe(Func<Task> steps)
    {
        wipe?.Stop();
        wipe = StartRoutine(steps);
    }

    private async Task StartFadeOutWelcomeToTembra()
    {
        await StartFadeOut(showSky: false);
        await Wait.NextFrame;
        GameExit.WithResult();
    }

    private Task StartFadeIn() => Wipe(FullWipe, 0, maskFadeInTimer);

    private Task StartFadeOut(bool showSky)
    {
        blackMask.ShowsSky = showSky;
        return Wipe(0, FullWipe, easeTime: 2 * maskFadeInTimer);
    }

    /// <summary>Each frame closes a growing part of what is left, so the wipe starts gently and lands softly.</summary>
    private Task Wipe(float from, float to, float easeTime)
    {
        blackMask.Size = from;
        return VisualEffetManager.Blend(
            Owner,
            maskFadeInTimer,
            part =>
            {
                if (Clock.Delta > 0)
                    blackMask.Size = part < 1 ? float.Lerp(blackMask.Size, to, part * maskFadeInTimer / easeTime) : to;
            }
        );
    }
}
