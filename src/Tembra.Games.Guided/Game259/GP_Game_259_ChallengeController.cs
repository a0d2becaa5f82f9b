namespace Tembra.Games.Guided.Game259;

/// <summary>
/// Each challenge has two boxes to tick: the host gives the first answer, option 0, and the child the second.
/// </summary>
public sealed class GP_Game_259_ChallengeController : GuidedController
{
    public const string WiggleTrigger = "Wiggle";
    public const string RestTrigger = "Default";

    private const double TickTime = 0.1;
    private const double OptionFadeIn = 0.5;

    // By challenge.
    public required SpriteRenderer[] demoCheckBox;
    public required SpriteRenderer[] givenAnswerCheckBox;

    /// <summary>Rocks the right answer of the hinted challenge.</summary>
    public required Animator WiggleController;

    /// <summary>Glitters round the host's answer.</summary>
    public required ParticleEmitter sparklesForDemo;

    private bool demoAnswerGiven;
    private bool firstAnsGiven;

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.BySignal,
            WrongWiggle = WiggleMoment.AfterJump,
        };

    private int currentOpportunity => ChallengeId - 1;

    /// <summary>The demonstration shows the host's answer only at the second call.</summary>
    public void FadeInOptions()
    {
        FadeOptions(option => !IsDemonstrating || (option == Options[0]) == firstAnsGiven, OptionFadeIn, 1);
        firstAnsGiven = true;
    }

    public void WiggleMiddleOption() => OptionWiggle(1);

    public void SetActiveCheckBox()
    {
        var tick = (demoAnswerGiven ? givenAnswerCheckBox : demoCheckBox)[currentOpportunity];
        tick.Owner.Active = demoAnswerGiven = true;
        Fade(tick, 1, TickTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        demoAnswerGiven = false;
        OptionObject(0).Require<Collider>().Enabled = false;
    }

    protected override void OpenChallenge(int challenge)
    {
        base.OpenChallenge(challenge);
        if (challenge == HintedChallenge)
            WiggleController.SetTrigger(WiggleTrigger);
    }

    protected override void OnAnswer(Answer answer)
    {
        if (ChallengeId == HintedChallenge)
            WiggleController.SetTrigger(RestTrigger);
    }

    protected override void OnCorrect(Answer answer)
    {
        SetActiveCheckBox();
        sparklesForDemo.Stop();
    }

    protected override void OnLost(int challenge) => sparklesForDemo.Stop();

    protected override async Task ShowAnswer()
    {
        await base.ShowAnswer();
        SetActiveCheckBox();
    }
}
