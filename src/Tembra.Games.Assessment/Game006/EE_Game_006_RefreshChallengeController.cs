namespace Tembra.Games.Assessment.Game006;

/// <summary>
/// Whatever is tapped, the ice of the right option cracks and a glowing trail bursts it. The avatar only looks up.
/// An option's first target is its ice, and that target's picture the rainbow.
/// </summary>
public sealed class EE_Game_006_RefreshChallengeController : CheckUpController
{
    private const double CrackDelay = 0.2;
    private const double TrailDelay = 0.7;
    private const double TrailSoundTail = 0.4;
    private const double BurstDelay = 0.1;
    private const double AfterBurst = 0.8;
    private const double ClosingDelay = 1;

    public required TrailRenderer TrailObject;
    public required AudioClip crackSound;
    public required AudioClip blastSound;
    public required AudioClip trailSound;
    public required ParticleEmitter iceBurst;
    public required Sprite wholeIce;
    public required Sprite brokenIce;

    /// <summary>What is left under the numeral once its block has burst.</summary>
    public required Sprite shards;

    /// <summary>The seconds that the trail may fly.</summary>
    public float time = 1.5f;

    /// <summary>Where the trail is flying, while it is.</summary>
    private Vector2? CorrectAnsPos;
    private float step;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            TimesOut = false,
            EveryAnswerCounts = true,
            LeavesWrongAt = 0.4f,
        };

    protected override void OnUpdate()
    {
        if (CorrectAnsPos is { } goal && step < time)
        {
            TrailObject.Owner.Position = Vector2.Lerp(TrailObject.Owner.Position, goal, step / time);
            step += Clock.Delta;
        }
        base.OnUpdate();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        (TrailObject.Owner.LocalPosition, TrailObject.Lifetime) = (Vector2.Zero, 1);
        foreach (var ice in Options.Select(IceOf))
            ice.Sprite = wholeIce;
    }

    public override void Celebrate()
    {
        ShowSideAvatar();
        PlayAvatarAnimation("LookUp");
    }

    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlayAudioClip(crackSound);

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override async Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        if (Options.FirstOrDefault(option => option.IsCorrect) is { } right)
            await BreakIce(right);
        FadeWrongOptions(true);
        await WaitForSecondAsync(AfterBurst);
        await PlayFeedback(answer);
    }

    public override void EECorrectAnswerFinished() =>
        Run(async () =>
        {
            CorrectAnsPos = null;
            FadeInAllOptionSprites();
            timeLineControllerInstance.Pause();
            await WaitForSecondAsync(ClosingDelay);
            TrailObject.Owner.Active = false;
            base.EECorrectAnswerFinished();
        });

    private static SpriteRenderer IceOf(OptionDataContainer option) => option.targetObjData[0].targetObject!.Picture();

    private async Task BreakIce(OptionDataContainer right)
    {
        await WaitForSecondAsync(CrackDelay);
        IceOf(right).Sprite = brokenIce;
        await WaitForSecondAsync(TrailDelay);
        StartTrail(right.interactionObject);
        audioManagerInstance.PlayAudioClip(trailSound);
        await WaitForSecondAsync(trailSound.Length - TrailSoundTail);
        right.targetObjData[0].spriteObject!.Require<Animator>().SetTrigger("RainbowPoof");
        IceOf(right).Sprite = shards;
        await WaitForSecondAsync(BurstDelay);
        iceBurst.PlayAt(right.interactionObject.Position);
        audioManagerInstance.PlayAudioClip(blastSound);
        // The star has done its work, and would hide the numeral.
        TrailObject.Owner.GoSoftly(BurstDelay);
    }

    private void StartTrail(SceneObject option) =>
        (TrailObject.Owner.Active, CorrectAnsPos, step) = (true, option.Position, 0);
}
