namespace Tembra.Games.Challenge.Game600;

public enum Aliens
{
    GreenBoii,
    BlueBoii,
    PinkGurl,
}

/// <summary>
/// The child picks an alien, whose ship shoots down the asteroid that solves each equation, and sends it home.
/// </summary>
public sealed class Game_600_ChallengeController : ChallengeTapController
{
    public const int Challenges = 4;

    /// <summary>Seconds that the child has to choose an alien.</summary>
    private const double Patience = 6;
    private const double FadeTime = 0.75;
    private const double AimTime = 0.5;

    /// <summary>The saucers by alien. The first is also the ship in which the chosen one flies.</summary>
    public required Animator[] ufoAnimations;

    /// <summary>Each alien's figure in that ship.</summary>
    public required SceneObject[] aliens;
    public required Sprite[] equations;
    public required SpriteRenderer equation;
    public required Sprite[] answers;
    public required SpriteRenderer answer;

    /// <summary>By option.</summary>
    public required SceneObject[] rainbowPoof;
    public required SeekingTrail trailObject;
    public required AudioClip trailHitClip;
    public required KeyboardAccessiblitiyOverride_Game_600 keyboardAccessiblitiyOverride_;

    private static EndingWatch Watch => World.Find<EndingWatch>()!;

    public override PlayRules PlayRules => PlayRules.RewardAndSound;

    /// <summary>The game stands still for a tap on a saucer.</summary>
    public bool AwaitsSaucer { get; private set; }

    /// <summary>While a saucer is awaited there is no question to repeat.</summary>
    protected override bool TakesHostTap => !AwaitsSaucer && base.TakesHostTap;

    public override void IntroFinished()
    {
        base.IntroFinished();
        foreach (var saucer in ufoAnimations)
            saucer.Owner.Require<Collider>().Enabled = false;
    }

    public void HandleAlienSelect()
    {
        AwaitSaucer();
        After(Patience, () => OnAlienSelect(Aliens.GreenBoii));
    }

    public void OnAlienSelect(Aliens alien)
    {
        PlayRewardAt(ufoAnimations[(int)alien].Owner.Position);
        GoOn();
        foreach (var (index, saucer) in ufoAnimations.Index())
            saucer.SetTrigger(index == (int)alien ? "OnSelected" : "ExitScreen");
    }

    public void PlaceMainShipInCentre(int alienNumber)
    {
        foreach (var (index, alien) in aliens.Index())
            alien.Active = index == alienNumber;
        ufoAnimations[0].SetTrigger("GoToIdle");
        foreach (var saucer in ufoAnimations.Skip(1))
            saucer.Owner.Active = false;
    }

    public void DisplayAnswer()
    {
        trailObject.Hide();
        foreach (var (poof, option) in rainbowPoof.Zip(Options))
            if (option.IsCorrect)
                poof.Require<Animator>().SetTrigger(RainbowPoof.Trigger);
        FadeOptions(option => option.IsCorrect, FadeTime, 0);
        FadeAndAnimateAnswer();
    }

    public void FadeOutEquation() => FadeEach([equation, answer], 0, FadeTime);

    public void EnableSpaceShipCollider() => ufoAnimations[0].Owner.Require<Collider>().Enabled = true;

    public void HandleExitSpaceship()
    {
        AwaitSaucer();
        Watch.Await(StartSpaceshipExit);
    }

    public void StartSpaceshipExit()
    {
        GoOn();
        ufoAnimations[0].SetTrigger("Exit");
    }

    protected override void OnChallengeStarting(int challenge) => FadeInNewEquation();

    protected override void OnCorrect(Answer tapped)
    {
        base.OnCorrect(tapped);
        FadeOutIncorrectAnswers();
    }

    protected override async Task AfterTapScored(Answer tapped)
    {
        if (!tapped.IsCorrect)
            return;
        // The question may still be running, and its end would open the asteroids again.
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(AimTime);
        trailObject.FlyTo(tapped.Object.Position);
        audioManagerInstance.PlayAudioClip(trailHitClip);
    }

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        equation.Sprite = answers[ChallengeId - 1];
    }

    protected override void OnChallengeEnding(int challenge) => FadeOutEquation();

    private void FadeInNewEquation()
    {
        equation.Sprite = equations[ChallengeId - 1];
        Fade(equation, 1, FadeTime);
    }

    private void FadeAndAnimateAnswer()
    {
        // What it covers would show through it.
        equation.Sprite = answer.Sprite = answers[ChallengeId - 1];
        Fade(answer, 1, FadeTime);
        PlayRewardAt(answer.Owner.Position);
    }

    private void FadeOutIncorrectAnswers() => FadeOptions(option => !option.IsCorrect, FadeTime, 0);

    private void AwaitSaucer()
    {
        AwaitsSaucer = true;
        AcceptOptionInput();
        timeLineControllerInstance.Pause();
    }

    private void GoOn()
    {
        AwaitsSaucer = false;
        CancelCalls();
        Watch.Done();
        keyboardAccessiblitiyOverride_.ResetAccessiblity();
        CloseOptions();
        timeLineControllerInstance.Resume();
    }
}
