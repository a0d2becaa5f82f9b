namespace Tembra.Games.Challenge.Game620;

/// <summary>
/// The child chooses an alien, whose saucer sends a rainbow to each right answer, and at last sends it home.
/// </summary>
public sealed class ChallengeController_Game620 : ChallengeTapController
{
    public const double ChosenTime = 16.1;
    public const double LeavingTime = 366.4689;

    // The saucers' triggers.
    public const string selectedUfo = "SelectedUFO";
    public const string flyOff = "FlyOff";
    public const string centerIdeal = "CenterIdeal";
    public const string gaCenterUfo = "GACenter";
    public const string gaExit = "GAExit";

    /// <summary>The part of a saucer that holds the pilots.</summary>
    public const string Cabin = "Cabin";

    /// <summary>The part of an answer that a right one shows.</summary>
    public const string Cloud = "Rainbow cloud";

    private const float trailTime = 3.5f;

    /// <summary>By then the trail has arrived.</summary>
    private const float ArrivalTime = 1.4f;
    private const double SwapTime = 0.1;
    private const double CloudDelay = 0.15;

    /// <summary>Where the rainbow leaves the saucer: at the top of its dome.</summary>
    private static readonly Vector2 TrailStart = new(0, 0.95f);

    /// <summary>It ends at the rim of the planet.</summary>
    private static readonly Vector2 BelowNumber = new(0, 0.75f);

    /// <summary>The first one flies on, with the pilot of the chosen one.</summary>
    public required SceneObject[] alienList;

    /// <summary>Those who may fly it, in the order of the saucers.</summary>
    public required SceneObject[] pilots;
    public required TrailRenderer trailRenderer;
    public required KeyboardAccessibilityManagerGenericScript_Game620 keyboardAccessibilityManagerInstance;

    public bool isAlienSelect;

    /// <summary>Clear while the last tap is awaited.</summary>
    public bool endGamePlayClick = true;

    private SceneObject? selectedAlien;
    private SceneObject? trailPosition;
    private bool isTrailActivate;
    private float step;

    public override void UpdateInteractionOptionData()
    {
        (isTrailActivate, trailRenderer.Enabled) = (false, false);
        base.UpdateInteractionOptionData();
    }

    public void SelectALienByTimeline()
    {
        if (!isAlienSelect)
            AutoAlienSelection(alienList[0]);
    }

    /// <summary>A choice that the child has made also cuts the intro short.</summary>
    public void AutoAlienSelection(SceneObject alien)
    {
        keyboardAccessibilityManagerInstance.ResetMethod();
        foreach (var saucer in alienList)
            Dismiss(saucer, saucer == alien ? selectedUfo : flyOff);
        if (isAlienSelect)
        {
            selectedAlien = alien;
            timeLineControllerInstance.PauseAndJumpToTime(ChosenTime);
        }
        isAlienSelect = true;
    }

    public void SwapAlien()
    {
        if (selectedAlien is not { } chosen || chosen == alienList[0])
            return;
        foreach (var (saucer, pilot) in alienList.Zip(pilots))
            pilot.Active = saucer == chosen;
        alienList[0].Require<Animator>().SetTrigger(centerIdeal);
        After(SwapTime, () => chosen.Active = false);
    }

    public void CenterTheUFO()
    {
        trailRenderer.Enabled = endGamePlayClick = false;
        alienList[0].Require<Animator>().SetTrigger(gaCenterUfo);
    }

    public void EndGamePlay(SceneObject alien)
    {
        keyboardAccessibilityManagerInstance.ResetMethod();
        if (endGamePlayClick)
            timeLineControllerInstance.PauseAndJumpToTime(LeavingTime);
        Dismiss(alien, gaExit);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        trailRenderer.Enabled = false;
    }

    /// <summary>Each frame closes a growing part of the way that the trail has left.</summary>
    protected override void OnUpdate()
    {
        if (isTrailActivate)
        {
            var trail = trailRenderer.Owner;
            trail.Position = Vector2.Lerp(trail.Position, trailPosition!.Position - BelowNumber, step / trailTime);
            step += Clock.Delta;
            isTrailActivate = trailRenderer.Enabled = step < ArrivalTime;
        }
        base.OnUpdate();
    }

    protected override void OnChallengeStarting(int challenge) =>
        (trailRenderer.Owner.LocalPosition, trailRenderer.Lifetime) = (TrailStart, 1);

    protected override void OnCorrect(Answer answer)
    {
        ActivateRainbowCloud(answer.Object.Part(Cloud));
        (trailPosition, trailRenderer.Enabled, isTrailActivate, step) = (answer.Object, true, true, 0);
    }

    /// <summary>The avatar keeps facing the child.</summary>
    protected override void ReactToWrongAnswer() { }

    private static void Dismiss(SceneObject saucer, string trigger)
    {
        saucer.Require<Collider>().Enabled = false;
        saucer.Require<Animator>().SetTrigger(trigger);
    }

    /// <summary>It is whole as the trail arrives.</summary>
    private void ActivateRainbowCloud(SceneObject cloud) =>
        After(
            CloudDelay,
            () =>
            {
                cloud.Active = true;
                cloud.Play(Motions.GrowUp(-1));
            }
        );
}
