namespace Tembra.Games.Challenge.Game128;

/// <summary>
/// The options sit on clouds. Once the right one has been explained, its cloud bursts, and it falls out of the sky.
/// </summary>
public sealed class Game_128_2A_ChallangeController : ChallengeTapController
{
    public const int ChallengeWithOwnClouds = 3;
    public const string PoofTrigger = "Poof_Anim";
    public const string RestTrigger = "Default";

    private const double CloudsInTime = 0.35;
    private const double CloudsOutTime = 0.5;
    private const double FallTime = 0.4;

    public required AudioClip whistleSfx;
    public required IReadOnlyList<SceneObject> clouds;
    public required IReadOnlyList<SceneObject> opp3Clouds;
    public required SceneObject poof;

    // Within an option's parent.
    public required Vector2 oldPos;
    public required Vector2 fallYPos;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            ThirdWrongAnswer = GiveUpRule.TimedOut with { TurnsAvatar = false },
            SkipFadeTime = 0.5,
        };

    private IReadOnlyList<SceneObject> Clouds => ChallengeId == ChallengeWithOwnClouds ? opp3Clouds : clouds;

    public override void StartChallenge()
    {
        foreach (var option in Options)
            option.interactionObject.LocalPosition = oldPos;
        base.StartChallenge();
        FadeEach(Clouds, 1, CloudsInTime);
        var animator = poof.Require<Animator>();
        poof.Active = animator.Enabled = false;
        animator.SetTrigger(RestTrigger);
    }

    public void FadeOutClouds() => FadeEach(Clouds, 0, CloudsOutTime);

    protected override void OnFeedbackOver(int challenge)
    {
        var letter = OptionObject(ansId);
        Burst(letter.Position);
        FadeOutClouds();
        audioManagerInstance.PlayAudioClip(whistleSfx);
        StartRoutine(() => FallDown(letter));
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        base.FadeRemainingOptions(answer);
        FadeEmptyClouds();
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override void OnLost(int challenge) => FadeEmptyClouds();

    protected override void OnChallengeEnding(int challenge) => FadeOutClouds();

    private void FadeEmptyClouds() => FadeEach(Clouds.Where((_, place) => !Options[place].IsCorrect), 0, CloudsOutTime);

    private void Burst(Vector2 place)
    {
        var animator = poof.Require<Animator>();
        poof.Position = place;
        poof.Active = animator.Enabled = true;
        animator.ResetTrigger(RestTrigger);
        animator.SetTrigger(PoofTrigger);
    }

    private Task FallDown(SceneObject letter)
    {
        var start = letter.LocalPosition;
        return VisualEffetManager.Blend(
            letter,
            FallTime,
            part => letter.LocalPosition = Vector2.Lerp(start, fallYPos, part)
        );
    }
}
