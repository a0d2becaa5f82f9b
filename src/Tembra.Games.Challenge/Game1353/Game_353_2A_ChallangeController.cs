namespace Tembra.Games.Challenge.Game1353;

/// <summary>Each option is frozen in ice. A right one cracks, and bursts once the trail has reached it.</summary>
public sealed class Game_353_2A_ChallangeController : HomingTrailController
{
    // An option's children.
    public const int Cover = 0;
    public const int Content = 1;
    public const int Crack = 2;

    private const double CrackingTime = 1.8;
    private const double BurstTime = 0.5;
    private const double CoverFadeTime = 0.1;
    private const double DimTime = 0.35;
    private const double SkipEndDelay = 0.2;
    private const float Dimmed = 0.5f;

    public required AudioClip iceCrack;
    public required AudioClip iceBlast;
    public required AudioClip trailHitClip;

    // By option.
    public required IReadOnlyList<Sprite> iceSprite;
    public required IReadOnlyList<Sprite> iceCrackSprite;
    public required IReadOnlyList<SceneObject> iceBlastParticle;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            await WaitForSecondAsync(SkipEndDelay);
            base.SkipAnimFinished();
        });

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        var parts = option.interactionObject.Children;
        parts[Cover].Picture().Sprite = iceSprite[index];
        Fade(parts[Cover], 1, CoverFadeTime);
        parts[Crack].Active = iceBlastParticle[index].Active = false;
    }

    protected override SpriteRenderer? PictureOf(OptionDataContainer option) =>
        option.interactionObject.Children[Content].Picture();

    protected override async Task Show(Answer answer)
    {
        var parts = answer.Object.Children;
        (parts[Cover].Picture().Sprite, parts[Crack].Active) = (iceCrackSprite[answer.Index], true);
        audioManagerInstance.PlayAudioClip(iceCrack);
        audioManagerInstance.PlayAudioClip(trailHitClip);
        ShowSideAvatar();
        PlayAvatarAnimation("LookUp");
        await WaitForSecondAsync(CrackingTime);

        Fade(parts[Cover], 0, CoverFadeTime);
        FadeOptions(option => option != answer.Option, DimTime, Dimmed);
        audioManagerInstance.PlayAudioClip(iceBlast);
        iceBlastParticle[answer.Index].Active = true;
        await WaitForSecondAsync(BurstTime);
    }

    /// <summary>The bursting ice has been the reward, so there is neither sound nor cheer.</summary>
    protected override void ScoreCorrectTap(Answer answer)
    {
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
    }

    protected override void OnWrong(Answer answer) => Wiggles.Shake(answer.Object);
}
